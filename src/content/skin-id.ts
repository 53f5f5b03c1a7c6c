/** The worlds that a lesson can be shown in, by the id that lessons hold. */
export const SKIN_IDS = ['none', 'city', 'farm', 'ocean', 'space', 'forest', 'snow'] as const;

export type SkinId = (typeof SKIN_IDS)[number];

/** The skins that lessons are given by their week or chapter, in this order. */
export const THEMED_SKIN_IDS = SKIN_IDS.filter((id) => id !== 'none');

export const isSkinId = (value: unknown): value is SkinId =>
  SKIN_IDS.some((skinId) => skinId === value);
