import type { ForestInput, ForestPlayer, ForestState } from '../state.ts';
import { cellAt, cellOf, emitEvent, isBlocked } from './queries.ts';
import { directionHeld } from './run.ts';

const GRAVITY = 2050;
const FASTEST_FALL = 1000;
const JUMP = 780;
const SHORT_HOP = 260;
const CLIMB = 160;
const SWIM_UP = 230;
const STROKE = 150;
const BANK_REACH = 8;

export const isWater = (cell: string): boolean => cell === '~' || cell === '{' || cell === '}';

/** The row of the player's chest, which decides whether it is in water or on a ladder. */
export const bodyRow = ({ y, h }: ForestPlayer): number => cellOf(y + 0.55 * h);

/** Climbing, swimming, jumping and falling change the speed up and down. */
export function risePlayer(state: ForestState, input: ForestInput, dt: number, cx: number): void {
  const { player } = state;
  if (player.climbing) climb(state, input, dt, cx);
  else if (player.inWater) swim(state, input, dt, cx);
  else jumpOrFall(state, input, dt, cx);
}

function leap(state: ForestState, speed: number, cx: number): void {
  const { player } = state;
  player.vy = -speed;
  player.jumpBuf = 0;
  player.jumpHeld = true;
  emitEvent(state, 'jump', cx, player.y + player.h);
}

function climb(state: ForestState, { up, down }: ForestInput, dt: number, cx: number): void {
  const { player } = state;
  player.vy = CLIMB * (Number(down) - Number(up));
  player.vx *= 0.6;
  player.walkPhase += (Math.abs(player.vy) * dt) / 40;
  if (player.jumpBuf > 0) {
    player.climbing = false;
    leap(state, 0.8 * JUMP, cx);
  }
}

function swim(state: ForestState, input: ForestInput, dt: number, cx: number): void {
  const { player, level } = state;
  const pushesUp = input.up || input.jump;
  player.vy += 420 * dt;
  // A player rising faster than it swims keeps that speed, or no leap would leave the water.
  if (pushesUp && player.vy > -SWIM_UP) player.vy = Math.max(-SWIM_UP, player.vy - 1400 * dt);
  player.vy = Math.min(150, player.vy);
  // Small children tap instead of holding: each tap is a stroke, or they would sink for good.
  if (player.jumpBuf > 0) player.vy = Math.min(-STROKE, player.vy);

  if (player.vy > 0 || isWater(cellAt(level, cellOf(cx), bodyRow(player) - 1))) return;
  const isLeaving = isAtBank(state, input);
  if (player.jumpBuf === 0 && !(pushesUp && isLeaving)) return;
  leap(state, 0.85 * JUMP, cx);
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

function jumpOrFall(state: ForestState, { jump }: ForestInput, dt: number, cx: number): void {
  const { player } = state;
  if (player.jumpBuf > 0 && (player.onGround || player.coyote > 0)) {
    player.coyote = 0;
    player.onGround = false;
    leap(state, JUMP, cx);
  }
  if (!jump) {
    if (player.jumpHeld) player.vy = Math.max(-SHORT_HOP, player.vy);
    player.jumpHeld = false;
  }
  player.vy = Math.min(FASTEST_FALL, player.vy + GRAVITY * dt);
}
