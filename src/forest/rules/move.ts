import { countDown } from '../../gamekit/frame-steps.ts';
import { TILE } from '../levels/level.ts';
import type { ForestInput, ForestState } from '../state.ts';
import { climb } from './climb.ts';
import { resolveHorizontal, resolveVertical } from './collide.ts';
import { emitEvent, shakeView } from './events.ts';
import { fallOut } from './hurt.ts';
import { COYOTE_SECONDS, jumpOrFall, pressJump } from './jump.ts';
import { riddenMover } from './moving-platforms.ts';
import { cellAt, cellOf } from './queries.ts';
import { runPlayer } from './speed.ts';
import { bodyRow, currentAt, isWater, swim } from './swim.ts';

/** For so long a landing is seen on the player. */
export const LANDING_SECONDS = 0.16;

/** Everything that moves the player in a step. */
export function movePlayer(state: ForestState, input: ForestInput, dt: number, cx: number): void {
  countTimers(state, dt);
  pressJump(state, input);
  lookAround(state, input, cx);
  runPlayer(state, input, dt, cx);
  risePlayer(state, input, dt, cx);
  go(state, input, dt, cx);
  fallOut(state, cx);
}

function countTimers(state: ForestState, dt: number): void {
  const { player } = state;
  player.coyote = countDown(player.coyote, dt);
  player.jumpBuf = countDown(player.jumpBuf, dt);
  player.landTimer = countDown(player.landTimer, dt);
  player.invuln = countDown(player.invuln, dt);
  player.skid = countDown(player.skid, dt);
  player.bump = countDown(player.bump, dt);
  player.fireCooldown = countDown(player.fireCooldown, dt);
  state.shake = countDown(state.shake, dt);
}

/** Climbing, swimming, jumping and falling change the speed up and down. */
function risePlayer(state: ForestState, input: ForestInput, dt: number, cx: number): void {
  const { player } = state;
  if (player.climbing) climb(state, input, dt, cx);
  else if (player.inWater) swim(state, input, dt, cx);
  else jumpOrFall(state, input, dt, cx);
}

/** Finds out what the player stands on and what it is in. */
function lookAround(state: ForestState, { up, down }: ForestInput, cx: number): void {
  const { player, level } = state;
  const feet = player.y + player.h;
  const column = cellOf(cx);
  const underfoot = cellAt(level, column, cellOf(feet + 2));
  const around = cellAt(level, column, bodyRow(player));

  const wasInWater = player.inWater;
  player.inWater = isWater(around);
  if (player.inWater && !wasInWater && player.vy > 200) emitEvent(state, 'splash', cx, feet);
  player.onIce = player.onGround && underfoot === 'i';
  player.onMud = player.onGround && underfoot === 'm';

  const isAtLadder = around === 'H' || cellAt(level, column, cellOf(feet - 4)) === 'H';
  if (!isAtLadder) player.climbing = false;
  else if ((up || down) && !player.inWater) player.climbing = true;
}

function go(state: ForestState, { down }: ForestInput, dt: number, cx: number): void {
  const { player } = state;
  const wasOnGround = player.onGround;
  const ridden = riddenMover(state);

  // All that carries the player is part of its move, so that none of it can end inside a wall.
  const move = (player.vx + currentAt(state, cx)) * dt + (ridden?.dx ?? 0);
  player.x += move;
  resolveHorizontal(state, move);

  // A player on a platform moves up and down with it, and doesn't land on it anew.
  const fall = player.vy;
  player.y += fall * dt + (ridden?.dy ?? 0);
  player.onGround = false;
  resolveVertical(state, down);

  if (player.onGround) {
    if (!wasOnGround) land(state, fall, cx);
    player.walkPhase += (Math.abs(player.vx) * dt) / TILE;
  } else if (wasOnGround && player.vy >= 0) player.coyote = COYOTE_SECONDS;
}

function land(state: ForestState, fall: number, cx: number): void {
  const { player } = state;
  player.landTimer = LANDING_SECONDS;
  player.landImpact = Math.min(1, fall / 1000 + 0.3);
  if (fall > 700) shakeView(state, 0.12);
  emitEvent(state, 'land', cx, player.y + player.h);
}
