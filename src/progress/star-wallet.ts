import { readText, writeText } from '../kit/storage.ts';
import type { Lang } from '../kit/text.ts';

const STAR_WALLET_KEY = 'bitvale:starWallet:v1';

/** The days off, by the interface language; 0 is Sunday. */
const WEEKEND: Record<Lang, readonly number[]> = { fa: [4, 5], en: [6, 0] };

export const isWeekend = (date: Date, lang: Lang = 'fa'): boolean =>
  WEEKEND[lang].includes(date.getDay());

/** Stars count double at the weekend. */
export const starMultiplier = (date = new Date(), lang: Lang = 'fa'): 1 | 2 =>
  isWeekend(date, lang) ? 2 : 1;

export function loadStarWallet(): number {
  const stars = Number(readText(STAR_WALLET_KEY));
  return Number.isFinite(stars) && stars > 0 ? Math.floor(stars) : 0;
}

/** Puts the stars of a solved lesson into the wallet. */
export function addStars(
  stars: number,
  date = new Date(),
  lang: Lang = 'fa',
): { added: number; multiplier: 1 | 2; total: number } {
  const multiplier = starMultiplier(date, lang);
  const added = Math.max(0, Math.floor(stars)) * multiplier;
  const total = loadStarWallet() + added;
  writeText(STAR_WALLET_KEY, String(total));
  return { added, multiplier, total };
}
