import type { Lesson } from './lesson.ts';
import { isSkinId, type SkinId, THEMED_SKIN_IDS } from './skin-id.ts';

/** Ends a word: «ماه», the moon, also begins «ماهی», a fish. */
const END = '(?!\\p{L})';

/**
 * What a lesson's texts name, by the world that shows it; the first group with a match counts. The
 * words are also found inside longer ones, so "stars" are in space, but so is every "start".
 */
const SKIN_KEYWORDS: readonly (readonly [skin: SkinId, fa: string, en: string])[] = [
  ['farm', 'مزرعه|برنج|کشاورز|هویج|گندم|خوشه|حصار|گله', 'farm|rice|carrot|wheat|glean|fence'],
  [
    'ocean',
    `دریا|اقیانوس|ماهی|جزیره|ساحل|رودخانه|دریاچه|پل${END}|قایق`,
    'ocean|sea|fish|island|shore|river|lake|bridge|boat',
  ],
  ['space', `فضا|ستاره|سیاره|مریخ|ماه${END}|کهکشان|مدار`, 'space|planet|mars|orbit|galaxy|star'],
  ['forest', 'جنگل|درخت|مه‌آلود|کوه', 'forest|tree|foggy|mountain'],
  ['snow', 'برف|یخ|قطب|زمستان', 'snow|ice|polar|winter'],
  [
    'city',
    'شهر|خیابان|چهارراه|چراغ|پیک|راه‌آهن|ریل|انبار|موزه',
    'city|street|crossroad|light|rider|rail|train|warehouse|museum',
  ],
];

const SKIN_PATTERNS = SKIN_KEYWORDS.map(
  ([skin, fa, en]) => [skin, new RegExp(`${fa}|${en}`, 'iu')] as const,
);

/** The weeks that each of the themed worlds lasts. */
const WEEKS_A_SKIN = 6;

/**
 * The world that a lesson is shown in: its own, or the one its texts name, or the one whose turn it
 * is in the given week of a league, or that of its chapter.
 */
export function lessonSkin(
  { skin, title, description, chapter }: Pick<Lesson, 'skin' | 'title' | 'description' | 'chapter'>,
  week = 0,
): SkinId {
  if (isSkinId(skin)) return skin;
  const texts = [title.fa, title.en, description.fa, description.en].join(' ');
  const named = SKIN_PATTERNS.find(([, pattern]) => pattern.test(texts));
  if (named) return named[0];
  const turn = week >= 1 ? Math.ceil(week / WEEKS_A_SKIN) : chapter;
  return turn >= 1 ? THEMED_SKIN_IDS[Math.min(turn, THEMED_SKIN_IDS.length) - 1] : 'none';
}
