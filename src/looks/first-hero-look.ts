/** The 3D hero until a child changes it. `models3d/hero/look.ts` says what else it can wear. */
export const FIRST_HERO_LOOK = {
  body: '#38bdf8',
  eyes: '#2b2150',
  heart: '#ff5c8a',
  hat: 'none',
  arms: '#ffd23f',
} as const;
