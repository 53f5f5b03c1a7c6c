import { createFighter, type Fighter } from '../fighter.ts';
import { makeShotPool, type ShotPool } from '../shots.ts';
import { GUARD_Z, LANE_GUARD_COUNT, LANE_GUARD_HP, LANE_HEARTS } from './rules.ts';

export interface LaneGuard {
  alive: boolean;
  hp: number;
  x: number;
  z: number;
  /** It has noticed the player, follows it and shoots. */
  alerted: boolean;
  readonly patrolPhase: number;
  shootT: number;
  flash: number;
  /** Seconds until it has risen from the ground. */
  spawnT: number;
}

export interface LaneFightState extends Fighter {
  started: boolean;
  hearts: number;
  /** How far the player has walked up the lane: 0 at the start, negative beyond it. */
  pAdvance: number;
  sneaking: boolean;
  /** Seconds left of the ring that spreads from the last shot. */
  noise: number;
  /** Which guard is on the lane; -1 for none. */
  active: number;
  spawned: number;
  killed: number;
  /** A shot was heard: every guard to come knows it, too. */
  alertAll: boolean;
  endT: number;
  readonly fakes: readonly LaneGuard[];
  readonly pShots: ShotPool;
  readonly eShots: ShotPool;
  over: 'none' | 'won' | 'lost';
}

export const createLaneGuards = (): LaneGuard[] =>
  Array.from({ length: LANE_GUARD_COUNT }, (_, index) => ({
    alive: false,
    hp: LANE_GUARD_HP,
    x: 0,
    z: GUARD_Z,
    alerted: false,
    patrolPhase: 1.7 * index,
    shootT: 1.4,
    flash: 0,
    spawnT: 0,
  }));

export const createLaneFightState = (): LaneFightState => ({
  ...createFighter(),
  started: false,
  hearts: LANE_HEARTS,
  pAdvance: 0,
  sneaking: false,
  noise: 0,
  active: -1,
  spawned: 0,
  killed: 0,
  alertAll: false,
  endT: 0,
  fakes: createLaneGuards(),
  pShots: makeShotPool(20),
  eShots: makeShotPool(24),
  over: 'none',
});
