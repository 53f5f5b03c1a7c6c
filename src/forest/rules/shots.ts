import { FOREST_ROWS, TILE } from '../levels/level.ts';
import type { Box, ForestInput, ForestShot, ForestState } from '../state.ts';
import { emitEvent } from './events.ts';
import { hurtForestPlayer } from './hurt.ts';
import { cellOf, centreX, isSolid } from './queries.ts';

/** How many shots the player can carry, and how many a pickup gives. */
const MOST_AMMO = 9;
export const AMMO_IN_PICKUP = 3;
/** How long the player has to wait for its next shot. */
const RELOAD_SECONDS = 0.22;
const SHOT_SPEED = 540;
const SHOT_SECONDS = 1.1;
/** What the boss throws. */
const THROW_SIZE = 24;

export function addAmmo({ player }: ForestState, shots: number): void {
  player.ammo = Math.min(MOST_AMMO, player.ammo + shots);
}

/** Each press of Fire is one shot. */
export function fire(state: ForestState, input: ForestInput): void {
  const { player, shots } = state;
  const isPressed = input.fire && !player.wasFire;
  player.wasFire = input.fire;
  if (!isPressed || player.ammo === 0 || player.fireCooldown > 0 || player.climbing) return;
  player.ammo--;
  player.fireCooldown = RELOAD_SECONDS;
  const x = centreX(player) + player.facing * 18;
  const y = player.y + 0.45 * player.h;
  // It flies level: most targets are lower than the player.
  const vx = player.facing * SHOT_SPEED + 0.3 * player.vx;
  shots.push({ x, y, vx, vy: 0, life: SHOT_SECONDS, hostile: false });
  emitEvent(state, 'shoot', x, y);
}

export function moveShots(state: ForestState, _: ForestInput, dt: number): void {
  for (const shot of state.shots) {
    shot.life -= dt;
    shot.vy += (shot.hostile ? 1230 : 30 * Math.sin(state.time * 20)) * dt;
    shot.x += shot.vx * dt;
    shot.y += shot.vy * dt;
    if (shot.hostile) hitPlayer(state, shot);
    else if (isSolid(state, cellOf(shot.x), cellOf(shot.y))) shot.life = 0;
  }
}

function hitPlayer(state: ForestState, shot: ForestShot): void {
  const { player } = state;
  const isHit = isInside(shot, player, THROW_SIZE / 2);
  if (isHit) hurtForestPlayer(state, shot.x);
  if (isHit || shot.y > FOREST_ROWS * TILE) shot.life = 0;
}

/** Whether a shot's centre is inside a box that is larger by `margin` on every side. */
const isInside = ({ x, y }: ForestShot, box: Box, margin: number): boolean =>
  x > box.x - margin &&
  x < box.x + box.w + margin &&
  y > box.y - margin &&
  y < box.y + box.h + margin;

/** Uses up one of the player's shots that is in the box, and returns it. */
export function shotIn(state: ForestState, box: Box, margin = 0): ForestShot | undefined {
  for (const shot of state.shots) {
    if (shot.hostile || shot.life <= 0 || !isInside(shot, box, margin)) continue;
    shot.life = 0;
    return shot;
  }
  return undefined;
}

export function removeSpentShots({ shots }: ForestState): void {
  for (let index = shots.length - 1; index >= 0; index--) {
    if (shots[index]!.life <= 0) shots.splice(index, 1);
  }
}
