/*
 * Keeps a running star total as text under one key and doubles what is added at the weekend.
 */
import { readText, writeText } from '../kit/storage.ts';
import type { Lang } from '../kit/text.ts';
import { starMultiplier } from './weekend-stars.ts';

const STAR_WALLET_KEY = 'bitvale:starWallet:v1';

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
  // Fractions are dropped before doubling: 2.5 stars at the weekend add 4, and a negative count
  // adds 0.
  const added = Math.max(0, Math.floor(stars)) * multiplier;
  const total = loadStarWallet() + added;
  writeText(STAR_WALLET_KEY, String(total));
  return { added, multiplier, total };
}
