import type { Point, Size } from './camera.ts';

/** From this distance on, as a share of the view's longer side, the eyes turn all the way. */
const FULL_LOOK = 0.45;

/**
 * Where the robot's eyes turn to follow the pointer: a direction in the robot's own frame, at most
 * 1 long. Both points are pixels of the page.
 */
export function lookToward(pointer: Point, robot: Point, view: Size, heading: number): Point {
  const dx = pointer.x - robot.x;
  const dy = pointer.y - robot.y;
  const distance = Math.hypot(dx, dy) || 1;
  const reach = Math.min(1, distance / (FULL_LOOK * Math.max(view.width, view.height)));
  const x = (dx / distance) * reach;
  const y = (dy / distance) * reach;
  const cos = Math.cos(-heading);
  const sin = Math.sin(-heading);
  return { x: x * cos - y * sin, y: x * sin + y * cos };
}

/** Reports the pointer's place on the page, or nothing once it leaves. Call the result to stop. */
export function watchPointer(report: (pointer: Point | undefined) => void): () => void {
  const watching = new AbortController();
  const { signal } = watching;
  const onPointer = ({ clientX, clientY }: PointerEvent) => report({ x: clientX, y: clientY });
  window.addEventListener('pointermove', onPointer, { passive: true, signal });
  window.addEventListener('pointerdown', onPointer, { passive: true, signal });
  document.documentElement.addEventListener('mouseleave', () => report(undefined), { signal });
  return () => watching.abort();
}
