import RAPIER from '@dimforge/rapier3d-compat';
import type { CourseRun, Point } from '../state.ts';
import { followBody } from './track.ts';

/** How long the pieces of a crate lie about. */
const DEBRIS_SECONDS = 1.6;
const CORNERS = [-1, 1].flatMap((x) => [-1, 1].flatMap((y) => [-1, 1].map((z) => [x, y, z])));

/** The eight pieces into which a crate breaks. */
export function layDebris(run: CourseRun, middle: Point, color: string, size: number): void {
  const edge = 0.26 * size;
  const { world } = run.track;
  CORNERS.forEach(([x, y, z], index) => {
    const pos = {
      x: middle.x + (x! * edge) / 2,
      y: middle.y + (y! * edge) / 2,
      z: middle.z + (z! * edge) / 2,
    };
    const body = world.createRigidBody(
      RAPIER.RigidBodyDesc.dynamic().setTranslation(pos.x, pos.y, pos.z),
    );
    const shape = RAPIER.ColliderDesc.cuboid(edge / 2, edge / 2, edge / 2);
    world.createCollider(shape.setMass(0.2).setRestitution(0.3).setFriction(0.9), body);
    const angle = (Math.PI * index) / 4 + Math.random();
    const push = 0.6 * size;
    body.applyImpulse(
      { x: push * Math.cos(angle), y: 1.2 + size * Math.random(), z: push * Math.sin(angle) },
      true,
    );
    const twist = () => 0.3 * Math.random();
    // On so light a cube, this makes for a few turns a second.
    body.applyTorqueImpulse({ x: 0.01 * twist(), y: 0.01 * twist(), z: 0.01 * twist() }, true);
    run.debris.push({
      body,
      color,
      size: edge,
      pos,
      was: { ...pos },
      until: run.time + DEBRIS_SECONDS,
    });
  });
}

export function stepDebris({ debris, time, track }: CourseRun): void {
  // The oldest come first in the list.
  while (debris[0] && debris[0].until <= time) track.world.removeRigidBody(debris.shift()!.body);
  for (const piece of debris) followBody(piece, piece.body);
}
