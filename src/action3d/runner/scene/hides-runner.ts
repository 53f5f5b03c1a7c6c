import type { Vector3 } from 'three';
import type { RunnerLevelConfig } from '../level-record.ts';
import { runnerFloorAt } from '../road.ts';
import { runnerGravity } from '../rules.ts';
import type { RunnerState } from '../state.ts';

const RUNNER_HEIGHT = 1.2;
const PLATFORM_DEPTH = 0.4;

/**
 * Whether a platform lies between the camera and the runner, or the ground below the runner. The one
 * that the runner stands on, or jumps up to, doesn't count: it has to be seen.
 */
export function hidesRunner(
  { z, y, w }: RunnerLevelConfig['platforms'][number],
  { py, pz, vy }: Pick<RunnerState, 'py' | 'pz' | 'vy'>,
  cfg: RunnerLevelConfig,
  camera: Pick<Vector3, 'y' | 'z'>,
): boolean {
  const [near, far] = [z + w / 2, z - w / 2];
  if (pz > near || camera.z < far) return false;
  const highest = py + Math.max(0, vy) ** 2 / (2 * runnerGravity(cfg));
  if (runnerFloorAt(cfg, pz, highest) === y) return false;
  /** How high over a place the child looks at this height of the runner. */
  const sightAt = (place: number, height: number) =>
    height + ((camera.y - height) * Math.max(0, place - pz)) / (camera.z - pz);
  return sightAt(far, 0) < y && sightAt(near, py + RUNNER_HEIGHT) > y - PLATFORM_DEPTH;
}
