/*
 * Holds what the island's screen says in Persian and English, and builds the texts that contain
 * numbers. Numbers go through `toPersianDigits` for the Persian text and stay as they are in the
 * English one. `hintText` chooses between a fixed text for a task and a count of the lines found.
 */
import { toPersianDigits } from '../../kit/digits.ts';
import type { BilingualText } from '../../kit/text.ts';
import { ISLAND_ITEMS } from './code-lines.ts';
import type { IslandTask } from './goal.ts';

/**
 * `satisfies` makes sure that each entry has both languages, while the exact keys stay known to
 * whoever uses them.
 */
export const TEXTS = {
  title: { fa: 'جزیره‌ی متغیرها', en: 'Variable Island' },
  region: { fa: 'منطقه‌ی ۱ — ساحلِ شروع', en: 'Region 1 — Starting beach' },
  exit: { fa: 'خروج', en: 'Exit' },
  jump: { fa: 'پرش', en: 'JUMP' },
  keys: {
    fa: 'WASD یا ◄►▲▼ حرکت · Space پرش · F تیر',
    en: 'WASD / arrows move · Space jump · F shoot',
  },
  program: { fa: 'کوله‌ی کد — برنامه‌ی تو', en: 'Code bag — your program' },
  close: { fa: 'بستن', en: 'Close' },
  empty: {
    fa: 'هنوز هیچ خطی پیدا نکردی. برو بگرد!',
    en: 'No lines yet. Go explore!',
  },
  now: { fa: 'الان:', en: 'Now:' },
} as const satisfies Record<string, BilingualText>;

/**
 * For 3 lines the English text is "Code bag (3)".
 */
export const bagText = (lines: number): BilingualText => ({
  fa: `کوله‌ی کد (${toPersianDigits(lines)})`,
  en: `Code bag (${lines})`,
});

export const shootText = (arrows: number): BilingualText => ({
  fa: `تیر ${toPersianDigits(arrows)}`,
  en: `shoot ${arrows}`,
});

/**
 * Every task but `roam` must have an entry, so a new one doesn't compile until it gets its text
 * here.
 */
const TASK_TEXTS: Readonly<Record<Exclude<IslandTask, 'roam'>, BilingualText>> = {
  arrows: {
    fa: 'آزاد بگرد! کریستالِ «tir = 10» رو پیدا کن',
    en: 'Roam! Find the «tir = 10» crystal',
  },
  boulder: {
    fa: 'صخره‌ی بزرگ رو با تیر بشکن تا jump() بیفته پایین',
    en: 'Shoot the big boulder so jump() drops',
  },
  gate: { fa: 'ساحل تمام شد! برو سمت دروازه', en: 'Beach complete! Head for the gate' },
};

export function hintText(task: IslandTask, found: number): BilingualText {
  // Also rules out `roam` for the compiler, without which the lookup would not type-check.
  if (task !== 'roam') return TASK_TEXTS[task];
  const total = ISLAND_ITEMS.length;
  return {
    fa: `${toPersianDigits(found)} از ${toPersianDigits(total)} خط کد پیدا شد`,
    en: `${found} / ${total} lines found`,
  };
}
