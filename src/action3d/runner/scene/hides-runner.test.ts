/*
 * Checks `hidesRunner` against the first platform of a real level, with the runner before, under,
 * on and behind it.
 */
import { expect, test } from 'vitest';
import { RUNNER_LEVELS } from '../levels.ts';
import { hidesRunner } from './hides-runner.ts';

/**
 * Gravity and floor come from this level too, so the two jump speeds below depend on it.
 */
const RUN = RUNNER_LEVELS['c2-dogs']!;
/** It reaches from z -22.3 to -25.7, at height 1.4. */
const PLATFORM = RUN.platforms[0]!;

test.each([
  ['before it', { pz: -22, py: 0, vy: 0 }, false],
  ['under it', { pz: -23, py: 0, vy: 0 }, true],
  ['under it, with a hop that is too low', { pz: -23, py: 0, vy: 7.65 }, true],
  ['jumping up through it', { pz: -23, py: 0.5, vy: 7.7 }, false],
  ['landing on it', { pz: -24, py: 1.5, vy: -3 }, false],
  ['on its very end', { pz: -25.9, py: 1.4, vy: 0 }, false],
  ['behind it', { pz: -27, py: 0, vy: 0 }, true],
  ['in a jump behind it', { pz: -27, py: 1.8, vy: 0 }, true],
  ['far beyond it', { pz: -32, py: 0, vy: 0 }, false],
])('a platform hides the runner, or where it lands: %s', (_, runner, isHidden) => {
  // At `py` 0 and `pz` -23 the camera is at height 3.4 and z -15.6.
  const camera = { y: 3.4 + 0.4 * runner.py, z: runner.pz + 7.4 };
  expect(hidesRunner(PLATFORM, runner, RUN, camera)).toBe(isHidden);
});
