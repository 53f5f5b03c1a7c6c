import type { ForestInput, ForestPlayer, ForestState } from '../state.ts';
import { JUMP_SPEED, leap } from './jump.ts';
import { cellAt, cellOf, isBlocked } from './queries.ts';
import { directionHeld } from './speed.ts';

/** The speed at which flowing water carries the player along. */
const CURRENT_SPEED = 110;
const SWIM_SPEED = 230;
const STROKE_SPEED = 150;
const FASTEST_SINKING = 150;
/** A leap out of the water, as a share of a jump from the ground. */
const LEAP_OUT = 0.85;
const BANK_REACH = 8;

export const isWater = (cell: string): boolean => cell === '~' || cell === '{' || cell === '}';

/** The row of the player's chest, which decides whether it is in water or on a ladder. */
export const bodyRow = ({ y, h }: ForestPlayer): number => cellOf(y + 0.55 * h);

/** The speed at which a current carries the player sideways. */
export function currentAt({ player, level }: ForestState, cx: number): number {
  const around = cellAt(level, cellOf(cx), bodyRow(player));
  return around === '}' ? CURRENT_SPEED : around === '{' ? -CURRENT_SPEED : 0;
}

/** In water the player sinks slowly, and Up and Jump make it rise. */
export function swim(state: ForestState, input: ForestInput, dt: number, cx: number): void {
  const { player, level } = state;
  const pushesUp = input.up || input.jump;
  player.vy += 420 * dt;
  // A player rising faster than it swims keeps that speed, or no leap would leave the water.
  if (pushesUp && player.vy > -SWIM_SPEED) player.vy = Math.max(-SWIM_SPEED, player.vy - 1400 * dt);
  player.vy = Math.min(FASTEST_SINKING, player.vy);
  // Small children tap instead of holding: each tap is a stroke, or they would sink for good.
  if (player.jumpBuf > 0) player.vy = Math.min(-STROKE_SPEED, player.vy);

  if (player.vy > 0 || isWater(cellAt(level, cellOf(cx), bodyRow(player) - 1))) return;
  const isLeaving = isAtBank(state, input);
  if (player.jumpBuf === 0 && !(pushesUp && isLeaving)) return;
  leap(state, LEAP_OUT * JUMP_SPEED, cx);
  // A short tap has to be enough to get out.
  if (isLeaving) player.jumpHeld = false;
}

/** Whether the player swims against something solid; a current may keep it a little away. */
function isAtBank(state: ForestState, input: ForestInput): boolean {
  const { player } = state;
  const direction = directionHeld(input);
  const ahead = direction > 0 ? player.x + player.w + BANK_REACH : player.x - BANK_REACH;
  return direction !== 0 && isBlocked(state, cellOf(ahead), bodyRow(player));
}
