import type { ForestInput, ForestState } from '../state.ts';
import { JUMP_SPEED, leap } from './jump.ts';

const CLIMB_SPEED = 160;
/** A jump off a ladder, as a share of one from the ground. */
const JUMP_OFF = 0.8;

/** On a ladder, Up and Down move the player. */
export function climb(state: ForestState, { up, down }: ForestInput, dt: number, cx: number): void {
  const { player } = state;
  player.vy = CLIMB_SPEED * (Number(down) - Number(up));
  player.vx *= 0.6;
  player.walkPhase += (Math.abs(player.vy) * dt) / 40;
  if (player.jumpBuf > 0) {
    player.climbing = false;
    leap(state, JUMP_OFF * JUMP_SPEED, cx);
  }
}
