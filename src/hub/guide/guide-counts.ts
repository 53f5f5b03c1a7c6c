import { formatFaNumber } from '../../kit/digits.ts';

/**
 * How many there are of everything, so that the guide needs no lessons to tell it. A test compares
 * these numbers with the tables.
 */
export const GUIDE_COUNTS = {
  firstStep: 26,
  primary: 38,
  secondary: 37,
  mainScenes: 142,
  chapter2Scenes: 90,
  readyMaps: 7,
  badges: 27,
} as const;

export const countOf = (what: keyof typeof GUIDE_COUNTS): string =>
  formatFaNumber(GUIDE_COUNTS[what]);
