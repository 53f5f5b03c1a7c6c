import type { Fighter } from '../fighter.ts';
import type { ShotPool } from '../shots.ts';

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
