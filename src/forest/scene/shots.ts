import type { ProjectileKind } from '../chapters.ts';
import type { ForestState } from '../state.ts';
import { type Brush, body, line, placed, shade } from './brush.ts';
import { drawThing } from './things.ts';

/** The block of wood that the boss throws. */
function drawThrow(c: Brush): void {
  const wood = '#78350f';
  body(c, wood, () => c.roundRect(-12, -12, 24, 24, 6), 3, 4);
  line(c, 2.4, shade(wood, 0.4), [-6, -6], [6, 6]);
  line(c, 2.4, shade(wood, 0.4), [6, -6], [-6, 6]);
}

export function drawShots(c: Brush, { shots, time }: ForestState, look: ProjectileKind): void {
  for (const { x, y, hostile } of shots) {
    placed(c, x, y, () => (hostile ? drawThrow(c) : drawThing(c, look)), {
      angle: time * (hostile ? 8 : 6),
    });
  }
}
