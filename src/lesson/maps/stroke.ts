import type { GridPos } from '../../engine/world-config.ts';

/** How many points of a pointer's path are checked for each cell that it crosses. */
const CHECKS_PER_CELL = 4;

/**
 * The cells that a pointer has entered since its last event: a quick hand crosses several. Both
 * points are measured in cells.
 */
export function cellsOnWay(from: GridPos, to: GridPos): GridPos[] {
  const dx = to.x - from.x;
  const dy = to.y - from.y;
  const steps = Math.ceil(CHECKS_PER_CELL * Math.max(Math.abs(dx), Math.abs(dy)));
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
