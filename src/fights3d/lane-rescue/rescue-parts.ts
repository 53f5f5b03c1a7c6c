import type { Part } from '../../models3d/parts/part.ts';
import type { LanePalette } from './themes.ts';

/** The road of a rescue, and what stands on it. */
export const laneRoad = ({ base, path, stripes, verge, pebbles }: LanePalette): readonly Part[] => [
  { box: [10.8, 0.22, 30], at: [0, 0, -6], color: base, rough: 0.9 },
  { box: [8.8, 0.12, 28.6], at: [0, 0.12, -6], color: path, rough: 0.9 },
  ...Array.from(
    { length: 9 },
    (_, index): Part => ({
      box: [8.6, 0.02, 0.16],
      at: [0, 0.185, 2 - 3 * index],
      color: stripes[index % 2],
    }),
  ),
  { box: [6, 0.2, 30], at: [7.6, -0.02, -6], color: verge, rough: 1, paired: true },
  ...(
    [
      [-7, -1.5],
      [7.4, -7.5],
      [-7.8, -12.5],
      [6.9, -14.5],
    ] as const
  ).map(
    ([x, z], index): Part => ({
      lump: 0.22,
      flat: true,
      at: [x, 0.18, z],
      color: pebbles[index],
    }),
  ),
];

export const CAGE_POSTS: readonly Part[] = [
  ...[-0.7, 0.7].map(
    (z): Part => ({
      tube: [0.05, 0.05, 1.4],
      at: [0.7, 0.7, z],
      paired: true,
      color: '#3b2f4a',
    }),
  ),
  // Open above, so that the captive is seen from where the player stands.
  { box: [0.1, 0.1, 1.5], at: [0.7, 1.42, 0], paired: true, corner: 0.03, color: '#3b2f4a' },
  ...[-0.7, 0.7].map(
    (z): Part => ({ box: [1.5, 0.1, 0.1], at: [0, 1.42, z], corner: 0.03, color: '#3b2f4a' }),
  ),
];

/** Around the captive's feet. */
export const CAPTIVE_RING: readonly Part[] = [
  { ring: [0.46, 0.05], turn: [Math.PI / 2, 0, 0], color: '#fde047', glow: 1, opacity: 0.8 },
];

export const NOISE_RING: readonly Part[] = [
  { ring: [0.56, 0.05], turn: [Math.PI / 2, 0, 0], color: '#fb7185', glow: 1, opacity: 0.6 },
];

/** The silly red hat of the False King's guards. */
const hat = (color: string): readonly Part[] => [
  { cone: [0.2, 0.26], at: [0, 0.78, 0], color },
  { tube: [0.21, 0.21, 0.03], at: [0, 0.66, 0], color: '#7f1d1d' },
];
export const CALM_HAT = hat('#dc2626');
export const ALERTED_HAT = hat('#ef4444');

const lamp = (color: string, glow: number): readonly Part[] => [{ ball: 0.07, color, glow }];
export const CALM_LAMP = lamp('#fbbf24', 0.7);
export const ALERTED_LAMP = lamp('#ef4444', 1.8);
export const KING_ORB: readonly Part[] = [
  { ball: 0.1, at: [0, 1.1, 0], color: '#a21caf', glow: 1.4 },
];
