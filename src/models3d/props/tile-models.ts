import type { Part } from '../parts/part.ts';
import { BUSH, CRYSTALS, HOUSE, MUSHROOM, ROCK, WALL, WATER } from './props.ts';
import { TREES } from './trees.ts';

interface TileModel {
  readonly parts: readonly Part[];
  /** How high above the board it stands. */
  readonly height?: number;
  readonly scale?: number;
}

/** What stands on a map's cell, by its kind; the seed varies shape and size. */
const KINDS: Readonly<Record<string, (seed: number) => TileModel>> = {
  tree: (seed) => ({ parts: TREES[seed % 3]!, scale: 1 + 0.1 * (seed % 4) }),
  rock: (seed) => ({ parts: ROCK, height: 0.1, scale: 0.85 + 0.22 * (seed % 3) }),
  wall: () => ({ parts: WALL }),
  // Its surface just above the board: higher, it would be a blue wall.
  water: () => ({ parts: WATER, height: -0.16 }),
  bush: (seed) => ({ parts: BUSH, scale: 0.95 + 0.12 * (seed % 3) }),
  crystal: (seed) => ({ parts: CRYSTALS, height: 0.05, scale: 0.9 + 0.2 * (seed % 2) }),
  mushroom: (seed) => ({ parts: MUSHROOM, scale: 0.9 + 0.15 * (seed % 3) }),
  // As large as its cell: the robot passes close by.
  house: () => ({ parts: HOUSE, scale: 0.85 }),
};

/** The model of one cell; none for a kind that has none. */
export const tileModel = (kind: string, seed = 0): TileModel | undefined =>
  Object.hasOwn(KINDS, kind) ? KINDS[kind]!(seed) : undefined;
