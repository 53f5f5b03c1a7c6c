import { Vector3 } from 'three';
import { STEP } from '../rules/clock.ts';
import type { CourseRun, Mover } from '../state.ts';

const place = new Vector3();

/** Where something is drawn between two steps of the rules. The same vector each time: copy it. */
export function between({ clock }: CourseRun, { was, pos }: Mover): Vector3 {
  const share = clock.left / STEP;
  return place.set(
    was.x + (pos.x - was.x) * share,
    was.y + (pos.y - was.y) * share,
    was.z + (pos.z - was.z) * share,
  );
}
