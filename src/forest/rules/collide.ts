import { TILE } from '../levels/level.ts';
import type { ForestState } from '../state.ts';
import { emitEvent } from './events.ts';
import { bounce } from './jump.ts';
import { isOver } from './moving-platforms.ts';
import { cellAt, cellOf, centreX, FOREST_STEP, isBlocked, slopeY } from './queries.ts';

/** Between the player and what has stopped it. */
const GAP = 0.01;
/** The player walks onto steps up to this height without a jump. */
const HIGHEST_STEP = 27;
/** Faster players bounce off a wall. */
const HARD_BUMP_SPEED = 170;
/**
 * How far above a slope the player is still pulled down to it. One foot may stand on the step
 * above: with less, a player running over stairs would take off and land at each step.
 */
const SLOPE_REACH = 14;

/** Stops the player at walls after it has gone `move` sideways, or lifts it onto a low step. */
export function resolveHorizontal(state: ForestState, move: number): void {
  if (move === 0) return;
  const { player } = state;
  const direction = Math.sign(move);
  const feet = player.y + player.h;
  const top = cellOf(player.y + 2);
  const bottom = cellOf(feet - 3);
  const column = cellOf(direction > 0 ? player.x + player.w : player.x);
  let row = top;
  while (row <= bottom && !isBlocked(state, column, row)) row++;
  if (row > bottom) return;

  const isLowStep =
    row === bottom &&
    top < bottom &&
    feet - bottom * TILE <= HIGHEST_STEP &&
    cellAt(state.level, column, bottom) !== 'M';
  if (player.onGround && isLowStep) {
    player.y = bottom * TILE - player.h - GAP;
    return;
  }

  const wall = direction > 0 ? column * TILE : (column + 1) * TILE;
  player.x = direction > 0 ? wall - player.w - GAP : wall + GAP;
  // A current can press the player against a wall from which it is already running away.
  if (player.vx * direction <= 0) return;
  if (Math.abs(player.vx) <= HARD_BUMP_SPEED) {
    player.vx = 0;
    return;
  }
  player.vx *= -0.2;
  player.bump = 0.2;
  emitEvent(state, 'bump', wall, player.y + player.h / 2);
}

/** Lets the player stand, bounce or hit its head after it has gone up or down. */
export function resolveVertical(state: ForestState, down: boolean): void {
  const { player } = state;
  const first = cellOf(player.x + 3);
  const last = cellOf(player.x + player.w - 4);
  if (player.vy < 0) hitCeiling(state, first, last);
  else if (bounceOrStand(state, first, last, down)) {
    player.onGround = true;
    player.climbing = false;
    player.vy = 0;
  }
}

function hitCeiling(state: ForestState, first: number, last: number): void {
  const { player } = state;
  const row = cellOf(player.y);
  for (let column = first; column <= last; column++) {
    if (!isBlocked(state, column, row)) continue;
    player.y = (row + 1) * TILE + GAP;
    player.vy = 0;
    return;
  }
}

/** Whether anything holds the player; a mushroom throws it up instead. */
function bounceOrStand(state: ForestState, first: number, last: number, down: boolean): boolean {
  const { player, level, movers } = state;
  const feetBefore = player.y + player.h - player.vy * FOREST_STEP;
  const row = cellOf(player.y + player.h);
  const top = row * TILE;
  const canLandOnPlatform = !down && !player.climbing && feetBefore <= top + 6;
  let stands = false;

  for (let column = first; column <= last && !stands; column++) {
    const cell = cellAt(level, column, row);
    stands = isBlocked(state, column, row) || (cell === '=' && canLandOnPlatform);
    if (!stands) continue;
    player.y = top - player.h;
    if (cell === 'M') {
      bounce(state, column, top);
      return false;
    }
  }

  const middle = centreX(player);
  for (let slopeRow = row + 1; slopeRow >= row - 1; slopeRow--) {
    const surface = slopeY(level, middle, slopeRow);
    if (surface === undefined || player.y + player.h < surface - SLOPE_REACH) continue;
    player.y = surface - player.h;
    stands = true;
  }

  for (const mover of movers) {
    const isCaught = player.y + player.h >= mover.y && feetBefore - mover.dy <= mover.y + 8;
    if (down || !isCaught || !isOver(player, mover)) continue;
    player.y = mover.y - player.h;
    stands = true;
  }
  return stands;
}
