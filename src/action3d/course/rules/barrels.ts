/*
 * Sends barrels and cans towards the hero, moves them step by step and takes them away once they
 * are broken or have gone too far. The spawners add to run.pieces first, then everything rolling
 * in that list is moved. A barrel is driven by its physics body and its position is read back from
 * there; a can has no body and its position is computed. Both copy pos to their own x, y and z,
 * which the touch checks read.
 */
import RAPIER from '@dimforge/rapier3d-compat';
import { HERO_PALETTE } from '../../../models3d/hero/look.ts';
import type { CourseItem } from '../level-record.ts';
import type { CourseRun, Piece, Rolling, Spawner } from '../state.ts';
import { isCourseBlocked, STEP } from './clock.ts';
import { burst, play } from './effects.ts';
import { followBody } from './track.ts';

const { bubble, sky, grape, orange } = HERO_PALETTE;
/**
 * The slot picks the color, so slot 5 of 16 gets index 1, sky, and keeps it when it breaks.
 */
export const ROLLING_COLORS = [bubble, sky, grape, orange] as const;
/** The most barrels, and the most cans, under way at once. */
export const ROLLING_SLOTS = 16;
/** Barrels and cans are only sent while the hero's distance to their start is between these. */
const SENDING_DISTANCE = { least: 8, most: 60 } as const;
/** How far they go. */
const RANGE = { roll: 46, fly: 30 } as const;
const BARREL = { radius: 0.68, length: 1.1 } as const;

/**
 * The first one comes sooner than the rest: with an interval of 5 seconds it waits 3.
 */
export const makeSpawner = (item: CourseItem<'barrels'>): Spawner => ({
  item,
  wait: 0.6 * item.every,
  spawned: 0,
});

const isRolling = (piece: Piece): piece is Rolling =>
  piece.kind === 'hazard' && piece.type !== 'bar';

/**
 * The filter makes a new list, so pieces can be removed from run.pieces while this one is being
 * walked through.
 */
export const rollingOf = (run: Pick<CourseRun, 'pieces'>): Rolling[] =>
  run.pieces.filter(isRolling);

export function stepRolling(run: CourseRun): void {
  const isBlocked = isCourseBlocked(run);
  if (!isBlocked) for (const spawner of run.spawners) stepSpawner(run, spawner);
  for (const one of rollingOf(run)) {
    if (one.body) stepBarrel(run, one, one.body, isBlocked);
    else stepCan(run, one, isBlocked);
  }
}

/**
 * The hero runs towards lower z, so the distance is positive until the start is passed. Outside
 * the sending range the wait stands still instead of running down.
 */
function stepSpawner(run: CourseRun, spawner: Spawner): void {
  const { z, every, count, lanes, kind } = spawner.item;
  const ahead = run.hero.pos.z - z;
  const { least, most } = SENDING_DISTANCE;
  if (ahead < least || ahead > most || spawner.spawned >= count) return;
  spawner.wait -= STEP;
  if (spawner.wait > 0) return;
  // Slots are counted per kind: a barrel and a can may both have slot 0.
  const taken = new Set(rollingOf(run).flatMap(({ type, slot }) => (type === kind ? [slot] : [])));
  const slot = Array.from({ length: ROLLING_SLOTS }, (_, index) => index).find(
    (index) => !taken.has(index),
  );
  // The wait stays at or below zero here, so the next step tries again at once.
  if (slot === undefined) return;
  spawner.wait = every;
  spawner.spawned++;
  run.pieces.push(send(run, spawner.item, lanes[Math.floor(lanes.length * Math.random())]!, slot));
}

function send(run: CourseRun, from: CourseItem<'barrels'>, lane: number, slot: number): Rolling {
  const { kind: type, z, y: floor = 0, speed } = from;
  const isBarrel = type === 'roll';
  const place = { x: lane, y: floor + (isBarrel ? 0.9 : 1.45), z };
  // pos and was need separate copies, or moving one would move the other.
  const common = { ...place, pos: { ...place }, was: { ...place }, from, lane, slot, alive: true };
  if (!isBarrel) return { kind: 'hazard', type, r: 0.5, ...common, minY: floor + 0.8 };
  const { world } = run.track;
  const body = world.createRigidBody(
    RAPIER.RigidBodyDesc.dynamic()
      .setTranslation(place.x, place.y, place.z)
      .setLinvel(0, 0, speed)
      .setAngularDamping(0.2),
  );
  const shape = RAPIER.ColliderDesc.cylinder(BARREL.length / 2, BARREL.radius);
  // A quarter turn about z lays the cylinder's axis, upright by default, along x, so that it rolls
  // along z.
  const lying = { x: 0, y: 0, z: Math.SQRT1_2, w: Math.SQRT1_2 };
  world.createCollider(
    shape.setRotation(lying).setMass(6).setFriction(0.9).setRestitution(0.1),
    body,
  );
  return { kind: 'hazard', type, r: 0.75, ...common, body };
}

function stepBarrel(
  run: CourseRun,
  barrel: Rolling,
  body: RAPIER.RigidBody,
  isBlocked: boolean,
): void {
  followBody(barrel, body);
  Object.assign(barrel, barrel.pos);
  const { x, y, z } = body.linvel();
  const { speed, z: start, y: floor = 0 } = barrel.from;
  if (isBlocked) {
    // The vertical speed is kept, so a barrel in the air still falls while the hero waits.
    body.setLinvel({ x: 0, y, z: 0 }, true);
    return;
  }
  // A slowed barrel regains at most 0.5 a step: from 3 to a speed of 5 takes four steps. Sideways
  // drift fades by a tenth each time.
  if (z < speed) body.setLinvel({ x: 0.9 * x, y, z: Math.min(speed, z + 0.5) }, true);
  body.setAngvel({ x: speed / 0.7, y: 0, z: 0 }, true);
  if (barrel.z > start + RANGE.roll || barrel.y < floor - 6) removeRolling(run, barrel);
}

function stepCan(run: CourseRun, can: Rolling, isBlocked: boolean): void {
  Object.assign(can.was, can.pos);
  const { speed, z: start, y: floor = 0 } = can.from;
  if (!isBlocked) can.pos.z += speed * STEP;
  // The can bobs between 1.3 and 1.6 above its floor; the lane shifts the wave, so cans in
  // different lanes don't move in unison.
  can.pos.y = floor + 1.45 + 0.15 * Math.sin(9 * run.time + can.lane);
  Object.assign(can, can.pos);
  if (can.z > start + RANGE.fly) removeRolling(run, can);
}

/**
 * The piece must still be in the list: for a missing one indexOf gives -1, and splice would take
 * out the last piece. Clearing alive also makes a touch check that walks a copy of the list skip
 * it.
 */
function removeRolling({ pieces, track }: CourseRun, one: Rolling): void {
  one.alive = false;
  pieces.splice(pieces.indexOf(one), 1);
  if (one.body) track.world.removeRigidBody(one.body);
}

export function breakRolling(run: CourseRun, one: Rolling): void {
  removeRolling(run, one);
  play(run, 'crate');
  const color = ROLLING_COLORS[one.slot % ROLLING_COLORS.length]!;
  if (one.body) burst(run, one, color, 16, 4, 6);
  else burst(run, one, color, 12, 3, 5);
  run.state.coins++;
}

/** A spin only throws a barrel back. */
export function knockBarrel(run: CourseRun, barrel: Rolling): void {
  // Needs a body, so it is for barrels only. The sideways push grows with the offset from the
  // hero: 0.5 to the right gives 1.
  barrel.body!.applyImpulse({ x: 2 * (barrel.x - run.hero.pos.x), y: 3, z: -8 }, true);
  play(run, 'pop');
}
