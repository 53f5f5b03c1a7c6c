import { groundDistance, type Spot } from './shots.ts';

/** What the player's robot has in common in all fights: it jumps, blinks after a hit, and fires. */
export interface Fighter {
  px: number;
  /** Height above the ground. */
  py: number;
  pvy: number;
  ground: boolean;
  /** Seconds left of the wobble after a hit, and of being safe from the next one. */
  pflash: number;
  invuln: number;
  fireCd: number;
}

export const createFighter = (): Fighter => ({
  px: 0,
  py: 0,
  pvy: 0,
  ground: true,
  pflash: 0,
  invuln: 0,
  fireCd: 0,
});

export const GRAVITY = 24;
export const JUMP_SPEED = 9;

/** Lifts off when told to, and comes down again. True while the fighter stands. */
export function jumpAndLand(
  fighter: Fighter,
  wantsJump: boolean,
  dt: number,
  jumpSpeed = JUMP_SPEED,
  gravity = GRAVITY,
): boolean {
  if (wantsJump && fighter.ground) {
    fighter.pvy = jumpSpeed;
    fighter.ground = false;
  }
  fighter.pvy -= gravity * dt;
  fighter.py += fighter.pvy * dt;
  if (fighter.py > 0) return false;
  fighter.py = 0;
  fighter.pvy = 0;
  fighter.ground = true;
  return true;
}

/** A hit throws the fighter up a little, and for a moment nothing else can hurt it. */
export function knock(fighter: Fighter, safeFor: number): void {
  fighter.pflash = 0.5;
  fighter.invuln = safeFor;
  fighter.pvy = Math.max(fighter.pvy, 3);
  fighter.ground = false;
}

/** Whether a thing within `reach` hits the fighter; a jump above `height` clears it. */
export const isHitBy = (
  { px, py, invuln }: Fighter,
  depth: number,
  thing: Spot,
  reach = 0.8,
  height = 1,
): boolean => invuln <= 0 && py < height && groundDistance(thing, { x: px, z: depth }) < reach;

/** Whether the trigger fires now; held, it fires again and again. */
export function isTriggered(fighter: Fighter, isHeld: boolean, dt: number, every: number): boolean {
  fighter.fireCd -= dt;
  if (!isHeld || fighter.fireCd > 0) return false;
  fighter.fireCd = every;
  return true;
}
