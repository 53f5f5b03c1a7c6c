import type { Fighter } from '../fighter.ts';
import type { ShotPool } from '../shots.ts';

/** A pawn that helps until the king throws it off the board. */
export interface BossAlly {
  x: number;
  y: number;
  z: number;
  vx: number;
  vy: number;
  vz: number;
  rot: number;
  vrot: number;
  thrown: boolean;
  /** Seconds until it fires again. */
  shootT: number;
}

export interface BossFightState extends Fighter {
  started: boolean;
  hp: number;
  hearts: number;
  pz: number;
  bx: number;
  bz: number;
  /** The king's height on its flight away. */
  by: number;
  bflash: number;
  bShootT: number;
  chargeT: number;
  /** Seconds left of the current charge. */
  charging: number;
  escapeT: number;
  rageOn: boolean;
  rageT: number;
  readonly allies: readonly [BossAlly, BossAlly];
  readonly pShots: ShotPool;
  readonly bShots: ShotPool;
  readonly aShots: ShotPool;
  over: 'none' | 'won' | 'lost';
}
