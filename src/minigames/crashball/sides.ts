/**
 * The square arena and its four sides. It lies in the plane of x and z around the origin; each side
 * is seen from behind its own goal: depth grows towards the goal, lateral places grow to the right.
 */

export const SIDES = [0, 1, 2, 3] as const;
export type Side = (typeof SIDES)[number];

export const isSide = (value: unknown): value is Side => SIDES.some((side) => side === value);

interface Vector {
  readonly x: number;
  readonly z: number;
}

/** Where each side's goal lies, and which way is right for its keeper. */
const AXES: readonly { readonly out: Vector; readonly right: Vector }[] = [
  { out: { x: 0, z: 1 }, right: { x: 1, z: 0 } },
  { out: { x: 1, z: 0 }, right: { x: 0, z: -1 } },
  { out: { x: 0, z: -1 }, right: { x: -1, z: 0 } },
  { out: { x: -1, z: 0 }, right: { x: 0, z: 1 } },
];

/** A place or a speed as a side sees it. */
interface SideView {
  readonly depth: number;
  readonly lateral: number;
}

const dot = (one: Vector, other: Vector) => one.x * other.x + one.z * other.z;

export function seenFrom(side: Side, vector: Vector): SideView {
  const { out, right } = AXES[side]!;
  return { depth: dot(vector, out), lateral: dot(vector, right) };
}

/** The inverse of `seenFrom`. */
export function inArena(side: Side, { depth, lateral }: SideView): Vector {
  const { out, right } = AXES[side]!;
  return { x: out.x * depth + right.x * lateral, z: out.z * depth + right.z * lateral };
}
