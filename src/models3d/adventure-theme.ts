/** The looks of the adventure's worlds, in the order of its chapters; "trash" is on one map alone. */
export const ADVENTURE_THEMES = [
  'forest',
  'candy',
  'mountain',
  'toyland',
  'ice',
  'sea',
  'scrap',
  'moon',
  'trash',
] as const;

export type AdventureTheme = (typeof ADVENTURE_THEMES)[number];
