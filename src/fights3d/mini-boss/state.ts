import { createFighter, type Fighter } from '../fighter.ts';
import { makeShotPool, type ShotPool } from '../shots.ts';
import { DUEL_HEARTS, DUEL_HP } from './rules.ts';

/** One duel, changed in place. Times are in seconds. */
export interface MiniBossDuelState extends Fighter {
  started: boolean;
  hp: number;
  hearts: number;
  bx: number;
  bflash: number;
  bShootT: number;
  /** How long ago the guard was beaten. */
  escapeT: number;
  readonly pShots: ShotPool;
  readonly bShots: ShotPool;
  over: 'none' | 'won' | 'lost';
}

export const createMiniBossState = (): MiniBossDuelState => ({
  ...createFighter(),
  started: false,
  hp: DUEL_HP,
  hearts: DUEL_HEARTS,
  bx: 0,
  bflash: 0,
  bShootT: 1.2,
  escapeT: 0,
  pShots: makeShotPool(16),
  bShots: makeShotPool(16),
  over: 'none',
});
