import { createFighter, type Fighter } from '../fighter.ts';
import { makeShotPool, type ShotPool } from '../shots.ts';
import { KING_HEARTS, KING_HEIGHT, KING_HOME_Z, KING_HP, START_Z } from './rules.ts';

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

const makeBossAlly = (x: number, shootT: number): BossAlly => ({
  x,
  y: 0,
  z: 3.2,
  vx: 0,
  vy: 0,
  vz: 0,
  rot: 0,
  vrot: 0,
  thrown: false,
  shootT,
});

export const createBossFightState = (): BossFightState => ({
  ...createFighter(),
  started: false,
  hp: KING_HP,
  hearts: KING_HEARTS,
  pz: START_Z,
  bx: 0,
  bz: KING_HOME_Z,
  by: KING_HEIGHT,
  bflash: 0,
  bShootT: 1.4,
  chargeT: 4,
  charging: 0,
  escapeT: 0,
  rageOn: false,
  rageT: 0,
  allies: [makeBossAlly(-2.6, 0.7), makeBossAlly(2.6, 1.4)],
  pShots: makeShotPool(28),
  bShots: makeShotPool(36),
  aShots: makeShotPool(10),
  over: 'none',
});
