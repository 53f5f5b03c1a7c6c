import type { Spot } from '../shots.ts';

/** Three lanes meet at the turret: 0 on the left, 1 in front, 2 on the right. They form a ring. */
export type Lane = 0 | 1 | 2;

export const LANES: readonly Lane[] = [0, 1, 2];

export const TURRET_LANE_DIRECTIONS: Readonly<Record<Lane, Spot>> = {
  0: { x: -1, z: 0 },
  1: { x: 0, z: -1 },
  2: { x: 1, z: 0 },
};

/** The barrel's angle for each lane, in radians. */
export const TURRET_LANE_YAWS: Readonly<Record<Lane, number>> = {
  0: Math.PI / 2,
  1: 0,
  2: -Math.PI / 2,
};

export const turretLaneOffset = (lane: Lane, distance: number): Spot => {
  const { x, z } = TURRET_LANE_DIRECTIONS[lane];
  return { x: x * distance, z: z * distance };
};

export const positiveModulo = (value: number, by: number): number => ((value % by) + by) % by;

export const turretLaneLeftOf = (lane: Lane): Lane => positiveModulo(lane + 2, 3) as Lane;
export const turretLaneRightOf = (lane: Lane): Lane => positiveModulo(lane + 1, 3) as Lane;
