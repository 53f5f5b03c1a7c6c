import type { AdventureTheme } from '../../models3d/adventure-theme.ts';

export type LaneThemeId = Exclude<AdventureTheme, 'trash'>;

export interface LanePalette {
  readonly bg: string;
  readonly fog: string;
  readonly hemi: readonly [sky: string, ground: string];
  readonly sun: string;
  /** The lane's bed, the walkway on it, the stripes across, and the land at its sides. */
  readonly base: string;
  readonly path: string;
  readonly stripes: readonly [string, string];
  readonly verge: string;
  readonly pebbles: readonly [string, string, string, string];
}

type PaletteRow = readonly [
  bg: string,
  fog: string,
  sky: string,
  ground: string,
  sun: string,
  base: string,
  path: string,
  stripe: string,
  otherStripe: string,
  verge: string,
  ...pebbles: [string, string, string, string],
];

const palette = ([
  bg,
  fog,
  sky,
  ground,
  sun,
  base,
  path,
  stripe,
  otherStripe,
  verge,
  ...pebbles
]: PaletteRow): LanePalette => ({
  bg,
  fog,
  hemi: [sky, ground],
  sun,
  base,
  path,
  stripes: [stripe, otherStripe],
  verge,
  pebbles,
});

// biome-ignore format: each palette reads like a row of paints
export const LANE_PALETTES: Readonly<Record<LaneThemeId, LanePalette>> = {
  forest: palette([
    '#0f1f16', '#17321f', '#a7e0b8', '#0f1f16', '#fff4d6', '#3f3a2f', '#6b6152', '#5b5244', '#7a6f5c',
    '#2f6b3a', '#86efac', '#9ca3af', '#4ade80', '#d1d5db',
  ]),
  candy: palette([
    '#7a3b63', '#8e4a72', '#ffd9ec', '#5a2c49', '#fff0d6', '#f5b8cf', '#fff1e6', '#f9a8d4', '#fda4af',
    '#b7ecd2', '#c4b5fd', '#fcd34d', '#7dd3fc', '#fda4af',
  ]),
  mountain: palette([
    '#6fb1e6', '#8cc4ee', '#e0f2fe', '#4a5b6d', '#fffaf0', '#6b7684', '#9aa6b3', '#7f8b99', '#b4bfcc',
    '#dbe7f1', '#94a3b8', '#bae6fd', '#cbd5e1', '#7dd3fc',
  ]),
  toyland: palette([
    '#5eb3f5', '#8fcbf8', '#fff7cc', '#2563eb', '#fffbe6', '#f59e0b', '#fef3c7', '#ef4444', '#3b82f6',
    '#4ade80', '#ef4444', '#3b82f6', '#facc15', '#22c55e',
  ]),
  ice: palette([
    '#bfe3f7', '#e8f4fb', '#ffffff', '#7fb8d9', '#fffdf5', '#7dd3fc', '#bae6fd', '#a5dcf8', '#dbeffb',
    '#f8fafc', '#e0f2fe', '#7dd3fc', '#f8fafc', '#bae6fd',
  ]),
  sea: palette([
    '#0b4f5c', '#12707f', '#67e8f9', '#083344', '#a5f3fc', '#d9b96b', '#fde68a', '#f5d778', '#fff0b3',
    '#c88a7a', '#fb7185', '#c084fc', '#fb923c', '#22c55e',
  ]),
  scrap: palette([
    '#c2691e', '#d98a3a', '#fde68a', '#7c2d12', '#ffe4b5', '#9a5b2b', '#c98a3f', '#b45309', '#7c2d12',
    '#fcd34d', '#9ca3af', '#7c2d12', '#4b5563', '#b45309',
  ]),
  moon: palette([
    '#04040c', '#0a0a18', '#cbd5e1', '#0f172a', '#e2e8f0', '#64748b', '#94a3b8', '#7d8a9c', '#a8b4c4',
    '#475569', '#cbd5e1', '#94a3b8', '#e2e8f0', '#64748b',
  ]),
};
