import type { GridPos } from '../../engine/world-config.ts';

/** How many points of a pointer's way are looked at for each cell that it crosses. */
const LOOKS = 4;

/**
 * The cells a pointer has entered since it was last heard of, both points measured in cells: a
 * quick hand crosses several between two events.
 */
export function cellsOnWay(from: GridPos, to: GridPos): GridPos[] {
  const dx = to.x - from.x;
  const dy = to.y - from.y;
  const steps = Math.ceil(LOOKS * Math.max(Math.abs(dx), Math.abs(dy)));
  const cells: GridPos[] = [];
  let last = { x: Math.floor(from.x), y: Math.floor(from.y) };
  for (let step = 1; step <= steps; step++) {
    const x = Math.floor(from.x + (dx * step) / steps);
    const y = Math.floor(from.y + (dy * step) / steps);
    if (x === last.x && y === last.y) continue;
    last = { x, y };
    cells.push(last);
  }
  return cells;
}
