import { TILE } from '../levels/level.ts';
import type { ForestInput, ForestState } from '../state.ts';
import { emitEvent, shakeView } from './events.ts';

const GRAVITY = 2050;
const FASTEST_FALL = 1000;
export const JUMP_SPEED = 780;
const SHORT_HOP_SPEED = 260;
/** How fast a mushroom throws the player up; faster while Jump is held. */
const MUSHROOM_BOUNCE = { usual: 1050, held: 1176 } as const;
/** How long a press of Jump waits for the ground. */
const JUMP_BUFFER_SECONDS = 0.12;
/** How long a jump still counts after walking off an edge. */
export const COYOTE_SECONDS = 0.1;

export function pressJump({ player }: ForestState, { jump }: ForestInput): void {
  if (jump && !player.wasJump) player.jumpBuf = JUMP_BUFFER_SECONDS;
  player.wasJump = jump;
}

export function leap(state: ForestState, speed: number, cx: number): void {
  const { player } = state;
  player.vy = -speed;
  player.jumpBuf = 0;
  player.jumpHeld = true;
  emitEvent(state, 'jump', cx, player.y + player.h);
}

/** On the ground and in the air: a jump, or the fall after it. */
export function jumpOrFall(
  state: ForestState,
  { jump }: ForestInput,
  dt: number,
  cx: number,
): void {
  const { player } = state;
  if (player.jumpBuf > 0 && (player.onGround || player.coyote > 0)) {
    player.coyote = 0;
    player.onGround = false;
    leap(state, JUMP_SPEED, cx);
  }
  if (!jump) {
    if (player.jumpHeld) player.vy = Math.max(-SHORT_HOP_SPEED, player.vy);
    player.jumpHeld = false;
  }
  player.vy = Math.min(FASTEST_FALL, player.vy + GRAVITY * dt);
}

/** A mushroom in this column, with its top at this height, throws the player up. */
export function bounce(state: ForestState, column: number, top: number): void {
  const { player } = state;
  const isHeld = player.jumpHeld || player.jumpBuf > 0;
  player.vy = -MUSHROOM_BOUNCE[isHeld ? 'held' : 'usual'];
  player.jumpBuf = 0;
  shakeView(state, 0.1);
  emitEvent(state, 'bounce', (column + 0.5) * TILE, top);
}
