import { type ForestMoverKind, TILE } from '../levels/level.ts';
import type { Box, ForestMover, ForestState } from '../state.ts';

/** In tiles a second. */
export const FOREST_MOVER_SPEEDS: Readonly<Record<ForestMoverKind, number>> = {
  log: 1,
  elevator: 1.5,
  train: 2,
  cloud: 0.8,
};

/** Moves every platform to its place at the current time. */
export function updateMovers({ movers, time }: ForestState): void {
  for (const mover of movers) {
    const { x, y, axis, range, speed, phase = 0 } = mover.def;
    const period = range === 0 ? 1 : (2 * Math.abs(range)) / speed;
    const turns = time / period + phase;
    const cycle = turns - Math.floor(turns);
    const way = (cycle < 0.5 ? 2 * cycle : 2 - 2 * cycle) * range * TILE;
    const nextX = x * TILE + (axis === 'x' ? way : 0);
    const nextY = y * TILE + (axis === 'y' ? way : 0);
    mover.dx = nextX - mover.x;
    mover.dy = nextY - mover.y;
    mover.x = nextX;
    mover.y = nextY;
  }
}

/** Whether more than the edge of a box is over a platform that begins at `left`. */
export const isOver = ({ x, w }: Box, mover: ForestMover, left = mover.x): boolean =>
  x + w > left + 2 && x < left + mover.w - 2;

/** The moving platform on which the player has stood since the last step. */
export function riddenMover({ player, movers }: ForestState): ForestMover | undefined {
  if (!player.onGround) return undefined;
  const feet = player.y + player.h;
  for (const mover of movers) {
    const isAtTop = Math.abs(feet - (mover.y - mover.dy)) < 0.5;
    if (isAtTop && isOver(player, mover, mover.x - mover.dx)) return mover;
  }
  return undefined;
}
