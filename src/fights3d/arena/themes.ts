import type { AdventureTheme } from '../../models3d/adventure-theme.ts';

/** The colours of an arena; duels are fought in the same places. */
export interface ArenaTheme {
  readonly bg: string;
  readonly fog: string;
  readonly hemi: readonly [sky: string, ground: string];
  readonly sun: string;
  /** The slab under the floor, the floor, and what lies on it. */
  readonly frame: string;
  readonly floor: string;
  readonly tiles: string;
  /** The ring under the boss. */
  readonly accent: string;
  /** The boss's bar, from left to right. */
  readonly bar: readonly [string, string];
}

export type ArenaThemeId = Exclude<AdventureTheme, 'forest' | 'trash'>;

export const ARENA_THEMES: Readonly<Record<ArenaThemeId, ArenaTheme>> = {
  candy: {
    bg: '#7a3b63',
    fog: '#8e4a72',
    hemi: ['#ffd9ec', '#5a2c49'],
    sun: '#fff0d6',
    frame: '#f5b8cf',
    floor: '#fff1e6',
    tiles: '#fbcfe8',
    accent: '#f472b6',
    bar: ['#f472b6', '#fb7185'],
  },
  mountain: {
    bg: '#6fb1e6',
    fog: '#8cc4ee',
    hemi: ['#e0f2fe', '#4a5b6d'],
    sun: '#fffaf0',
    frame: '#5b3b1f',
    floor: '#8b5a2b',
    tiles: '#a06a36',
    accent: '#7dd3fc',
    bar: ['#38bdf8', '#22d3ee'],
  },
  toyland: {
    bg: '#5eb3f5',
    fog: '#8fcbf8',
    hemi: ['#fff7cc', '#2563eb'],
    sun: '#fffbe6',
    frame: '#ef4444',
    floor: '#fef3c7',
    tiles: '#3b82f6',
    accent: '#facc15',
    bar: ['#facc15', '#ef4444'],
  },
  ice: {
    bg: '#bfe3f7',
    fog: '#e8f4fb',
    hemi: ['#ffffff', '#7fb8d9'],
    sun: '#fffdf5',
    frame: '#f8fafc',
    floor: '#bae6fd',
    tiles: '#e0f2fe',
    accent: '#38bdf8',
    bar: ['#7dd3fc', '#cffafe'],
  },
  sea: {
    bg: '#0b4f5c',
    fog: '#12707f',
    hemi: ['#67e8f9', '#083344'],
    sun: '#a5f3fc',
    frame: '#c88a7a',
    floor: '#fde68a',
    tiles: '#f5d778',
    accent: '#2dd4bf',
    bar: ['#14b8a6', '#a5f3fc'],
  },
  scrap: {
    bg: '#c2691e',
    fog: '#d98a3a',
    hemi: ['#fde68a', '#7c2d12'],
    sun: '#ffe4b5',
    frame: '#7c2d12',
    floor: '#c98a3f',
    tiles: '#b45309',
    accent: '#fb923c',
    bar: ['#f97316', '#fbbf24'],
  },
  moon: {
    bg: '#04040c',
    fog: '#0a0a18',
    hemi: ['#cbd5e1', '#0f172a'],
    sun: '#e2e8f0',
    frame: '#475569',
    floor: '#94a3b8',
    tiles: '#7d8a9c',
    accent: '#a5f3fc',
    bar: ['#94a3b8', '#a5f3fc'],
  },
};
