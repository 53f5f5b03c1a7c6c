import RAPIER from '@dimforge/rapier3d-compat';
import { HERO_PALETTE } from '../../../models3d/hero/look.ts';
import type { CourseRun, Shot } from '../state.ts';
import { STEP } from './clock.ts';
import { burst } from './effects.ts';
import { forEachTouchableNear, hitPiece } from './pieces.ts';
import { followBody } from './track.ts';

const { bubble, mint, grape, sky } = HERO_PALETTE;
export const SHOT_COLORS = [bubble, mint, grape, sky] as const;
export const MOST_SHOTS = 11;
const SPEED = 22;
const FLIGHT_SECONDS = 2.5;

/** A ball of paint in the direction in which the hero looks. */
export function shootPaint(run: CourseRun): void {
  const { hero, track, shots } = run;
  const [dx, dz] = [Math.sin(hero.yaw), Math.cos(hero.yaw)];
  const pos = { x: hero.pos.x + 0.7 * dx, y: hero.pos.y + 1, z: hero.pos.z + 0.7 * dz };
  const body = track.world.createRigidBody(
    RAPIER.RigidBodyDesc.dynamic()
      .setTranslation(pos.x, pos.y, pos.z)
      .setLinvel(SPEED * dx, 2.5, SPEED * dz)
      .setGravityScale(0.6)
      .setCcdEnabled(true),
  );
  track.world.createCollider(RAPIER.ColliderDesc.ball(0.22).setMass(0.3).setRestitution(0.7), body);
  if (shots.length === MOST_SHOTS) track.world.removeRigidBody(shots.shift()!.body);
  const taken = new Set(shots.map(({ slot }) => slot));
  const free = Array.from({ length: MOST_SHOTS }, (_, slot) => slot).filter(
    (slot) => !taken.has(slot),
  );
  const slot = free[Math.floor(free.length * Math.random())]!;
  shots.push({ body, slot, age: 0, pos, was: { ...pos } });
}

export function stepShots(run: CourseRun): void {
  for (const shot of [...run.shots]) {
    followBody(shot, shot.body);
    shot.age += STEP;
    const isOver = shot.age > FLIGHT_SECONDS || shot.pos.y < -5;
    if (hitsSomething(run, shot) || isOver) endShot(run, shot);
  }
}

function hitsSomething(run: CourseRun, { pos }: Shot): boolean {
  let hasHit = false;
  forEachTouchableNear(run, pos, 0.35, (piece) => {
    if (hasHit || (piece.kind !== 'crate' && piece.kind !== 'hazard')) return;
    hasHit = true;
    hitPiece(run, piece, 'paint');
  });
  return hasHit;
}

function endShot(run: CourseRun, shot: Shot): void {
  run.shots.splice(run.shots.indexOf(shot), 1);
  run.track.world.removeRigidBody(shot.body);
  burst(run, shot.pos, SHOT_COLORS[shot.slot % SHOT_COLORS.length]!, 10, 2.5, 3);
}
