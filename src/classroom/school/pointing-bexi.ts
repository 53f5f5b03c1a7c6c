import type { BilingualText } from '../../kit/text.ts';

/** Bexi points at the code, which is on a different side of her in each language. */
export const POINTING_BEXI: BilingualText = {
  fa: 'sprites/bexi-chalk-left.svg',
  en: 'sprites/bexi-chalk-right.svg',
};
