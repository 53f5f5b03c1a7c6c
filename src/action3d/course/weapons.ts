/** The hero's weapons, as the child sees them; `rules/player.ts` says what they do. */
export const COURSE_WEAPONS = {
  spin: { name: 'چرخشِ توربو', emoji: '🌀', hint: 'E یا کلیک: بچرخ' },
  paint: { name: 'رنگ‌پاشِ حبابی', emoji: '🔫', hint: 'E یا کلیک: شلیک رنگ' },
  hammer: { name: 'چکشِ لاستیکی', emoji: '🔨', hint: 'تو هوا E: کوبش زمین' },
} as const;
export type CourseWeapon = keyof typeof COURSE_WEAPONS;
