import type { Fighter } from '../fighter.ts';
import type { ShotPool } from '../shots.ts';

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
