import { around, type Part } from '../../../models3d/parts/part.ts';
import { FISH } from '../../../models3d/pickups/collectibles.ts';
import type { RunnerThemeId } from '../level-record.ts';
import type { RunnerTheme } from '../themes.ts';

/** What is collected on the way; the origin of each is its middle. */

const PEARL: readonly Part[] = [
  { ball: 0.24, color: '#fdf4ff', rough: 0.1, glow: 0.35, glowColor: '#a5f3fc' },
  {
    dome: 0.34,
    open: true,
    twoSided: true,
    at: [0, -0.06, 0],
    turn: [Math.PI + 0.3, 0, 0],
    scale: [1, 0.6, 1],
    color: '#f9a8d4',
  },
];

const GEAR: readonly Part[] = [
  {
    parts: [
      { tube: [0.24, 0.24, 0.1], sides: 20, color: '#d1d5db', rough: 0.4 },
      {
        parts: around(8, { box: [0.1, 0.1, 0.12], at: [0, 0, 0.27] }),
        color: '#d1d5db',
        rough: 0.4,
      },
      { tube: [0.09, 0.09, 0.12], color: '#4b5563' },
    ],
    turn: [Math.PI / 2, 0, 0],
  },
];

const STAR_GEM: readonly Part[] = [
  { gem: 0.3, turn: [0, 0, Math.PI / 4], color: '#fde047', glow: 1.6, glowColor: '#facc15' },
  { ball: 0.42, color: '#fef9c3', opacity: 0.18, glow: 1 },
];

const plain = (theme: RunnerThemeId, { coin, coinEmissive }: RunnerTheme): Part => {
  const paint = { color: coin, glow: 0.35, glowColor: coinEmissive, rough: 0.3 };
  if (theme === 'mountain') {
    return { tube: [0.28, 0.28, 0.08], turn: [Math.PI / 2, 0, 0], ...paint };
  }
  return theme === 'toyland' ? { gem: 0.3, ...paint } : { ball: 0.27, ...paint };
};

/** The two twists of a sweet's wrapping. */
const WRAPPING: Part = {
  cone: [0.17, 0.22],
  at: [0.36, 0, 0],
  turn: [0, 0, Math.PI / 2],
  paired: true,
  color: '#fde68a',
};

export function coinParts(theme: RunnerThemeId, colors: RunnerTheme): readonly Part[] {
  switch (theme) {
    case 'sea':
      return PEARL;
    case 'scrap':
      return GEAR;
    case 'moon':
      return STAR_GEM;
    case 'ice':
      return [{ parts: FISH, at: [0, -0.3, 0] }];
    case 'candy':
      return [plain(theme, colors), WRAPPING];
    default:
      return [plain(theme, colors)];
  }
}
