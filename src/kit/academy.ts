import type { BilingualText } from './text.ts';

/** The name shown beside Bexi on the first pages. */
export const ACADEMY: BilingualText = { fa: 'آکادمی بکسی', en: 'Bexi Zidedir' };
