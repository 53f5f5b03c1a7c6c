import type { Fighter } from '../fighter.ts';
import type { ShotPool } from '../shots.ts';

export interface ArenaState extends Fighter {
  started: boolean;
  bhp: number;
  php: number;
  pvx: number;
  hasGun: boolean;
  ammo: number;
  shield: number;
  canJump: boolean;
  bx: number;
  bz: number;
  bflash: number;
  bShootT: number;
  phase2: boolean;
  /** The roar that opens the second phase, the wait for a dash, and the wind-up before it. */
  roarT: number;
  dashT: number;
  windT: number;
  dashing: boolean;
  dashP: number;
  dashFromX: number;
  dashToX: number;
  /** The twin is there while this lies between 0 and `TWIN_SECONDS`. */
  splitT: number;
  darkK: number;
  lightK: number;
  unscrewed: number;
  /** For each plate: 0 on the boss, below 0 about to fly off, above 0 the seconds in flight. */
  popT: [number, number, number];
  allyT: [number, number, number, number];
  finale: 'none' | 'waiting' | 'done';
  endT: number;
  readonly pShots: ShotPool;
  readonly bShots: ShotPool;
  readonly aShots: ShotPool;
  over: 'none' | 'won' | 'lost';
}
