/** The colours of the place where a turret stands. */
export const TURRET_THEMES = {
  scrap: {
    sky: '#f6d38b',
    fog: '#ecc98c',
    hemi: ['#fff3d6', '#8a5a2b'],
    sun: '#fff5e0',
    sand: '#d9a85a',
    sandDark: '#c48f45',
    lane: '#b07a3a',
    rust: '#9a3412',
    rustLight: '#c2410c',
    steel: '#6b7280',
    steelDark: '#374151',
    bolt: '#fde047',
    boltGlow: '#f59e0b',
  },
} as const;
