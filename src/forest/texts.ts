import { makeText } from '../kit/text.ts';
import type { ProjectileKind } from './chapters.ts';

export const TEXTS = {
  title: makeText('🌲 بکسی و داستان جنگل', '🌲 Bexi’s Forest Story'),
  back: makeText('بازگشت', 'back'),
  chapter: makeText('فصل', 'Chapter'),
  levels: makeText('۱۰ مرحله', '10 levels'),
  stars: makeText('ستاره', 'stars'),
  hearts: makeText('جان', 'hearts'),
  coins: makeText('سکه', 'coins'),
  gems: makeText('جواهر', 'gems'),
  key: makeText('کلید', 'key'),
  left: makeText('چپ', 'left'),
  right: makeText('راست', 'right'),
  fire: makeText('شلیک', 'fire'),
  jump: makeText('پرش', 'jump'),
  guard: makeText('نگهبان سؤال', 'Question guard'),
  retry: makeText('دوباره', 'retry'),
  map: makeText('نقشه', 'map'),
  next: makeText('بعدی', 'next'),
  lost: makeText('جان‌هات تموم شد', 'Out of hearts'),
  isWon: makeText('برده‌ای', 'won'),
  isOpen: makeText('بازه', 'open'),
  isLocked: makeText('قفله', 'locked'),
} as const;

export const SHOT_NAMES = {
  bubble: makeText('حباب', 'bubbles'),
  leaf: makeText('برگ', 'leaves'),
  drop: makeText('قطره', 'drops'),
  star: makeText('ستاره', 'stars'),
  snowflake: makeText('دونه‌ی برف', 'snowflakes'),
  bolt: makeText('جرقه', 'sparks'),
} as const satisfies Record<ProjectileKind, unknown>;
