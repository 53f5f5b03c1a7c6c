/** What all fights say in the same words. */
export const FIGHT_TEXTS = {
  hearts: { fa: 'جانِ تو', en: 'Your HP' },
  begin: { fa: 'شروعِ نبرد ▶', en: 'Begin the fight ▶' },
  toMap: { fa: 'بازگشت به نقشه', en: 'Back to map' },
  map: { fa: 'نقشه', en: 'Map' },
  restart: { fa: 'شروعِ دوباره', en: 'Restart' },
  tryAgain: { fa: 'دوباره امتحان کن!', en: 'Try again!' },
} as const;
