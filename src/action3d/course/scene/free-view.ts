import { Box3, Ray, Vector3 } from 'three';
import { COURSE_CRATE_KINDS } from '../crates.ts';
import { type CourseDef, itemsOf } from '../level-record.ts';
import { PLATFORM, VERGE } from '../rules/track.ts';
import type { Point } from '../state.ts';

const ROAD = 1.6;
/** Half the hero's width: more than its middle has to be seen. */
const ASIDE = 0.35;

const block = (x: number, top: number, z: number, size: readonly [number, number, number]) =>
  new Box3()
    .setFromCenterAndSize(new Vector3(x, top - size[1] / 2, z), new Vector3(...size))
    .expandByVector(new Vector3(ASIDE, 0, 0));

/** Everything fixed that can hide the hero; crates count as part of what carries them. */
export function blocksOf(level: CourseDef): Box3[] {
  const crates = itemsOf(level, 'crate');
  const carrier = (
    x: number,
    top: number,
    z: number,
    [w, h, l]: readonly [number, number, number],
  ) => {
    const carried = crates.filter(
      (crate) => crate.y === top && Math.abs(crate.x - x) < w / 2 && Math.abs(crate.z - z) < l / 2,
    );
    const more = Math.max(0, ...carried.map(({ kind }) => COURSE_CRATE_KINDS[kind].size));
    return block(x, top + more, z, [w, h + more, l]);
  };
  return [
    ...itemsOf(level, 'ground').map(({ z, l, w = 8, y = 0 }) =>
      block(0, y, z, [w + 2 * VERGE, ROAD, l]),
    ),
    ...itemsOf(level, 'wall').map(({ x, z, w, h, l, y = 0 }) => carrier(x, y + h, z, [w, h, l])),
    ...itemsOf(level, 'platform').flatMap(
      ({ x, y, z, w = PLATFORM.side, l = PLATFORM.side, move }) =>
        move ? [] : [carrier(x, y, z, [w, PLATFORM.thickness, l])],
    ),
  ];
}

/** The hero has to be seen from this height up. */
export const SHINS = 0.3;
/** The height on the hero towards which the camera moves in. */
const HEAD = 1.2;
/** How far the camera keeps from anything solid. */
const ROOM = 0.5;
/** The least share of its way that it keeps. It may then be inside a block, which hides nothing. */
const NEAREST = 0.3;
/** How far the camera may rise to look over something, in the order of trying. */
const LIFTS = [0, 0.5, 1, 1.5, 2, 2.5, 3, 3.5];

const from = new Vector3();
const to = new Vector3();
const hit = new Vector3();
const ray = new Ray();
const roomy = new Box3();

/** How much of the way from the hero to the camera is free of a block. */
function freeShare(one: Box3): number {
  if (one.containsPoint(from)) return 1;
  const length = from.distanceTo(to);
  ray.set(from, hit.copy(to).sub(from).normalize());
  const distance = ray.intersectBox(one, hit) ? hit.distanceTo(from) : length;
  if (distance < length) return Math.max(0, distance - ROOM) / length;
  roomy.copy(one).expandByScalar(ROOM);
  if (!roomy.containsPoint(to) || !ray.intersectBox(roomy, hit)) return 1;
  return Math.min(1, hit.distanceTo(from) / length);
}

/** How the camera gets to see the hero. */
interface View {
  /** How far it rises to look over what stands between them. */
  readonly lift: number;
  /** If rising doesn't help: the share of its distance from the hero that it keeps. */
  readonly share: number;
}

export function freeView(
  blocks: readonly Box3[],
  { x, y, z }: Readonly<Point>,
  eye: Readonly<Point>,
): View {
  from.set(x, y + SHINS, z);
  const shareAt = (lift: number) => {
    to.set(eye.x, eye.y + lift, eye.z);
    return Math.min(...blocks.map(freeShare));
  };
  const lift = LIFTS.find((height) => shareAt(height) === 1);
  if (lift !== undefined) return { lift, share: 1 };
  return { lift: 0, share: Math.max(NEAREST, shareAt(0)) };
}

/** Puts the camera where a view wants it, instead of at `eye`. */
export function takeView(
  camera: Vector3,
  { x, y, z }: Readonly<Point>,
  eye: Vector3,
  { lift, share }: View,
): Vector3 {
  camera.set(x, y + HEAD, z).lerp(eye, share);
  return camera.setY(camera.y + lift);
}
