import type { BilingualText } from '../../kit/text.ts';

/** Bexi points at the code, which stands on the other side in each language. */
export const POINTING_BEXI: BilingualText = {
  fa: 'sprites/bexi-chalk-left.svg',
  en: 'sprites/bexi-chalk-right.svg',
};
