import { ARENA_THEMES, type ArenaTheme } from '../arena/themes.ts';

type DuelPalette = Omit<ArenaTheme, 'accent' | 'bar'>;

/** Mini-bosses are met in the forest and in the places of the arenas. */
export const MINI_BOSS_PALETTES: Readonly<
  Record<'forest' | keyof typeof ARENA_THEMES, DuelPalette>
> = {
  forest: {
    bg: '#140a26',
    fog: '#1e1038',
    hemi: ['#b794f6', '#140a26'],
    sun: '#e9d5ff',
    frame: '#3a2a1a',
    floor: '#cdb38a',
    tiles: '#5b4a6b',
  },
  ...ARENA_THEMES,
};
