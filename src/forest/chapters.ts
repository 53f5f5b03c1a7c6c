import { type BilingualText, makeText } from '../kit/text.ts';

export type ProjectileKind = 'bubble' | 'leaf' | 'drop' | 'star' | 'snowflake' | 'bolt';

export interface ForestChapterTheme {
  /** 1 to 4. */
  readonly id: number;
  readonly name: BilingualText;
  readonly emoji: string;
  readonly bossName: BilingualText;
  readonly bossEmoji: string;
  /** The sky from top to bottom. */
  readonly sky: readonly [string, string];
  /** The three layers of the background. */
  readonly far: string;
  readonly mid: string;
  readonly near: string;
  readonly groundTop: string;
  readonly ground: string;
  /** The edge of the question card. */
  readonly accent: string;
  /** What the player shoots: levels 1 to 3, 4 to 6, 7 to 9, and the boss. */
  readonly projectiles: readonly [ProjectileKind, ProjectileKind, ProjectileKind, ProjectileKind];
}

export const FOREST_CHAPTER_THEMES: readonly ForestChapterTheme[] = [
  {
    id: 1,
    name: makeText('جنگل', 'Forest'),
    emoji: '🌲',
    bossName: makeText('غول جنگل', 'Forest Giant'),
    bossEmoji: '🌳',
    sky: ['#8fd3ff', '#dff6e8'],
    far: '#7fb98a',
    mid: '#4f9a5e',
    near: '#2f6f3c',
    groundTop: '#6bbf59',
    ground: '#8a5a3c',
    accent: '#22c55e',
    projectiles: ['bubble', 'leaf', 'drop', 'star'],
  },
  {
    id: 2,
    name: makeText('کوهستان', 'Mountains'),
    emoji: '🏔️',
    bossName: makeText('یتی برفی', 'Snow Yeti'),
    bossEmoji: '❄️',
    sky: ['#4c6fb3', '#dbeafe'],
    far: '#b8c9e8',
    mid: '#8ea7d6',
    near: '#5f7bb3',
    groundTop: '#f1f5f9',
    ground: '#64748b',
    accent: '#38bdf8',
    projectiles: ['snowflake', 'bubble', 'star', 'bolt'],
  },
  {
    id: 3,
    name: makeText('دریا و ساحل', 'Sea & Shore'),
    emoji: '🏖️',
    bossName: makeText('هشت‌پای غول', 'Giant Octopus'),
    bossEmoji: '🐙',
    sky: ['#38bdf8', '#fef3c7'],
    far: '#7dd3fc',
    mid: '#0ea5e9',
    near: '#0369a1',
    groundTop: '#fde68a',
    ground: '#d97706',
    accent: '#06b6d4',
    projectiles: ['drop', 'bubble', 'star', 'leaf'],
  },
  {
    id: 4,
    name: makeText('شهر ربات‌ها', 'Robot City'),
    emoji: '🤖',
    bossName: makeText('مگاربات', 'Mega Bot'),
    bossEmoji: '🦾',
    sky: ['#1e1b4b', '#7c3aed'],
    far: '#4c1d95',
    mid: '#6d28d9',
    near: '#312e81',
    groundTop: '#a5b4fc',
    ground: '#3730a3',
    accent: '#a78bfa',
    projectiles: ['bolt', 'star', 'bubble', 'snowflake'],
  },
];

/** What the player's shots look like on a level. */
export function projectileFor(chapter: number, index: number): ProjectileKind {
  const theme = FOREST_CHAPTER_THEMES[chapter - 1] as ForestChapterTheme;
  return theme.projectiles[Math.min(3, Math.floor((index - 1) / 3))] as ProjectileKind;
}
