import type { Lang } from '../kit/text.ts';

/** The days off, by the interface language; 0 is Sunday. */
const WEEKEND: Record<Lang, readonly number[]> = { fa: [4, 5], en: [6, 0] };

export const isWeekend = (date: Date, lang: Lang = 'fa'): boolean =>
  WEEKEND[lang].includes(date.getDay());

/** Stars count double at the weekend. */
export const starMultiplier = (date = new Date(), lang: Lang = 'fa'): 1 | 2 =>
  isWeekend(date, lang) ? 2 : 1;
