import { countDown } from '../../gamekit/frame-steps.ts';
import type { ForestInput, ForestPlayer, ForestState } from '../state.ts';
import { emitEvent } from './events.ts';
import { cellAt, cellOf } from './queries.ts';

/** The speed at the first step. */
const START_SPEED = 200;
const FULL_SPEED = 330;
/** How long it takes to get from one to the other. */
const BUILD_UP_SECONDS = 0.8;
/** The share of its speed that is left to the player there. */
const SLOWED = { inMud: 0.45, inWater: 0.7 } as const;
const BELT_PUSH = 1200;
/** A player who brakes from a higher speed raises dust. */
const DUST_SPEED = 180;

interface Grip {
  readonly push: number;
  readonly brake: number;
  /** Multiplies `push` while the player turns round. */
  readonly turn: number;
}
const GROUND: Grip = { push: 1900, brake: 2300, turn: 1.6 };
const AIR: Grip = { push: 1300, brake: 650, turn: 1.6 };
const ICE: Grip = { push: 500, brake: 260, turn: 1 };

const gripOf = ({ onGround, onIce }: ForestPlayer): Grip => (onIce ? ICE : onGround ? GROUND : AIR);

const towards = (from: number, to: number, most: number): number =>
  from < to ? Math.min(to, from + most) : Math.max(to, from - most);

const runSpeed = ({ runHold, onMud, inWater }: ForestPlayer): number =>
  (START_SPEED + ((FULL_SPEED - START_SPEED) * runHold) / BUILD_UP_SECONDS) *
  (onMud ? SLOWED.inMud : 1) *
  (inWater ? SLOWED.inWater : 1);

/** 1 right, -1 left, 0 for neither or both. */
export const directionHeld = ({ left, right }: ForestInput): number => Number(right) - Number(left);

/** Left and Right change the speed; so does a belt underfoot. */
export function runPlayer(state: ForestState, input: ForestInput, dt: number, cx: number): void {
  const { player } = state;
  const feet = player.y + player.h;
  const direction = directionHeld(input);
  const grip = gripOf(player);

  if (direction === 0) {
    player.runHold = countDown(player.runHold, 2 * dt);
    if (player.onGround && Math.abs(player.vx) > DUST_SPEED) emitEvent(state, 'dust', cx, feet);
    player.vx = towards(player.vx, 0, grip.brake * dt);
  } else {
    player.facing = direction;
    if (player.onGround) player.runHold = Math.min(BUILD_UP_SECONDS, player.runHold + dt);
    const isTurning = player.vx * direction < 0;
    if (player.onGround && player.vx * direction < -140 && player.skid === 0) {
      player.skid = 0.18;
      emitEvent(state, 'skid', cx, feet);
    }
    const before = Math.abs(player.vx);
    const most = grip.push * (isTurning ? grip.turn : 1) * dt;
    player.vx = towards(player.vx, direction * runSpeed(player), most);
    if (player.onGround && before < 60 && Math.abs(player.vx) >= 60) {
      emitEvent(state, 'dust', cx, feet);
    }
  }

  if (player.onGround) {
    const underfoot = cellAt(state.level, cellOf(cx), cellOf(feet + 2));
    if (underfoot === '>') player.vx += BELT_PUSH * dt;
    if (underfoot === '<') player.vx -= BELT_PUSH * dt;
  }
}
