import { formatFaNumber } from '../../kit/digits.ts';

/**
 * How much there is of everything. The guide tells it without loading a single lesson; a test holds
 * these numbers against the tables.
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
