import { createFighter, type Fighter } from '../fighter.ts';
import { makeShotPool, type ShotPool } from '../shots.ts';
import type { ArenaBossConfig } from './bosses.ts';
import { ARENA_HEARTS, HOME_Z, halfHp } from './rules.ts';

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

export const newArenaState = ({ hp }: ArenaBossConfig): ArenaState => ({
  ...createFighter(),
  started: false,
  bhp: hp,
  php: ARENA_HEARTS,
  pvx: 0,
  hasGun: false,
  ammo: 0,
  shield: 0,
  canJump: false,
  bx: 0,
  bz: HOME_Z,
  bflash: 0,
  bShootT: 1.6,
  phase2: false,
  roarT: 0,
  dashT: 4,
  windT: 0,
  dashing: false,
  dashP: 0,
  dashFromX: 0,
  dashToX: 0,
  splitT: 0,
  darkK: 0,
  lightK: 0,
  unscrewed: 0,
  popT: [0, 0, 0],
  allyT: [0.8, 1.5, 2.2, 2.9],
  finale: 'none',
  endT: 0,
  pShots: makeShotPool(24),
  bShots: makeShotPool(30),
  aShots: makeShotPool(12),
  over: 'none',
});

/** A new try after a loss keeps the phase and all gear except the shield. */
export function retryArenaState(old: ArenaState, config: ArenaBossConfig): ArenaState {
  const { hasGun, ammo, canJump, phase2 } = old;
  const state = { ...newArenaState(config), started: true, hasGun, ammo, canJump, phase2 };
  return phase2 ? { ...state, bhp: halfHp(config), dashT: 3.2 } : state;
}
