import type { Triple } from '../parts/part.ts';

const WOBBLE_SECONDS = 0.5;

/** How a bin shakes when something falls into it: its stretch and its tilt after some seconds. */
export function binWobble(age: number): { scale: Triple; tilt: number } {
  if (age >= WOBBLE_SECONDS) return { scale: [1, 1, 1], tilt: 0 };
  const swing = Math.sin(26 * age) * (1 - age / WOBBLE_SECONDS) ** 2;
  const across = 1 - 0.14 * swing;
  return { scale: [across, 1 + 0.18 * swing, across], tilt: 0.12 * swing };
}
