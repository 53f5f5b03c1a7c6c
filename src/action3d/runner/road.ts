import type { RunnerLevelConfig } from './level-record.ts';

/** Where a run has ground to stand on, and where its boss stands. */

export const bossZ = ({ endZ }: RunnerLevelConfig): number => endZ - 1.5;

/** The edges of a pit are road. */
export const isOverPit = ({ pits }: RunnerLevelConfig, z: number): boolean =>
  pits.some(([near, far]) => far < z && z < near);

/** The runner can stand a little beyond the ends of a platform. */
const platformsAt = ({ platforms }: RunnerLevelConfig, z: number): number[] =>
  platforms.filter((one) => Math.abs(z - one.z) <= one.w / 2 + 0.25).map(({ y }) => y);

const FEET_TOLERANCE = 0.001;

/** The highest floor that isn't above the feet; minus infinity over open air. */
export function runnerFloorAt(cfg: RunnerLevelConfig, z: number, y: number): number {
  const floors = isOverPit(cfg, z) ? platformsAt(cfg, z) : [0, ...platformsAt(cfg, z)];
  return Math.max(...floors.filter((floor) => floor <= y + FEET_TOLERANCE));
}

/** Under water platforms are a raised ground. */
export const runnerSwimFloorAt = (cfg: RunnerLevelConfig, z: number): number =>
  Math.max(0, ...platformsAt(cfg, z));
