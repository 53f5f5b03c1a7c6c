import { clampNumber } from '../kit/clamp-number.ts';
import { readText, writeText } from '../kit/storage.ts';

/** How fast programs run, 1 being normal: the animations' lengths are divided by it. */

/** The speeds to choose from. */
export const RUN_SPEED_STEPS = [1, 2, 5, 10, 50] as const;

const STORAGE_KEY = 'bexi:run-speed:v1';
const NORMAL = 1;
const SLOWEST = 0.25;
const FASTEST = 50;

/** The limits of the animations in the 2D world: a program at 50 runs there as fast as one at 10. */
export const SLOWEST_IN_WORLD = 0.1;
export const FASTEST_IN_WORLD = 10;

/** The speed to store for a value; anything unusable, zero or less gives the normal one. */
export const clampRunSpeed = (value: unknown): number =>
  typeof value === 'number' && value <= 0 ? NORMAL : clampNumber(value, SLOWEST, FASTEST, NORMAL);

export const loadRunSpeed = (): number =>
  clampRunSpeed(Number.parseFloat(readText(STORAGE_KEY) ?? ''));

export const saveRunSpeed = (speed: number): void => {
  writeText(STORAGE_KEY, String(clampRunSpeed(speed)));
};
