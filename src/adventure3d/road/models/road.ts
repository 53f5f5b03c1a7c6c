import type { Part } from '../../../models3d/parts/part.ts';
import type { LevelStatus } from '../open-levels.ts';

/** What the child walks on, and what tells how far it has come. */

export const STATUS_COLORS: Readonly<Record<LevelStatus, string>> = {
  done: '#34d399',
  current: '#fb923c',
  locked: '#475569',
};

const pad = (status: LevelStatus): readonly Part[] => [
  {
    tube: [0.95, 1.05, 0.3],
    sides: 28,
    color: STATUS_COLORS[status],
    rough: 0.65,
    // Only the goal shines.
    glow: status === 'current' ? 0.45 : 0.04,
  },
];

export const PADS: Readonly<Record<LevelStatus, readonly Part[]>> = {
  done: pad('done'),
  current: pad('current'),
  locked: pad('locked'),
};

/** One cell long: each place stretches it to the length it needs. */
export const BOARD: readonly Part[] = [{ box: [1.1, 0.12, 1], color: '#d9b88a', rough: 0.95 }];

const PLANKS = [-2, -1.2, -0.4, 0.4, 1.2, 2];

export const BRIDGE: readonly Part[] = [
  ...PLANKS.map(
    (z): Part => ({ box: [2.4, 0.14, 0.55], at: [0, 0.04, z], color: '#b27a42', rough: 0.9 }),
  ),
  { box: [0.12, 0.5, 5], at: [1.2, 0.3, 0], color: '#8a5a2b', rough: 0.85, paired: true },
];
