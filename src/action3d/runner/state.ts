import { hasKnives, type RunnerLevelConfig } from './level-record.ts';
import { ENEMY_HP, heartsOf, START_Z, TANK_SECONDS } from './rules.ts';

/** Springs let the cat jump once more in the air, for which it has a heart less. */
export type RunnerCharacter = 'bexi' | 'cat';

export interface RunnerEnemy {
  /** Beaten at 0 or below. */
  hp: number;
  shootT: number;
  x: number;
  y: number;
  z: number;
  readonly kind: 'melee' | 'shooter';
}

export interface RunnerBolt {
  x: number;
  y: number;
  z: number;
  /** -1 flies ahead, 1 towards the runner. */
  dir: number;
  vx: number;
  live: boolean;
}

export interface KnifeShot {
  x: number;
  y: number;
  z: number;
  vy: number;
  life: number;
  spin: number;
  live: boolean;
}

export interface RunnerFollower {
  readonly cage: number;
  fx: number;
  fz: number;
}

export type RunnerPhase = 'intro' | 'play' | 'boss' | 'down';

/** One play of a run, changed in place. Times are in seconds; a countdown is over at 0. */
export interface RunnerState {
  /** The rules only run in "play"; "boss" means won, "down" out of hearts. */
  phase: RunnerPhase;
  readonly char: RunnerCharacter;
  px: number;
  /** The height of the feet. */
  py: number;
  pz: number;
  vy: number;
  grounded: boolean;
  /** Since the last landing. */
  jumps: number;
  lean: number;
  hp: number;
  invuln: number;
  respawnZ: number;
  readonly coins: boolean[];
  readonly freed: boolean[];
  readonly followers: RunnerFollower[];
  readonly enemies: readonly RunnerEnemy[];
  doorOpen: boolean;
  /** How far the gate has risen, up to 1. */
  doorT: number;
  /** Springs; on the moon the jetpack. */
  canJump: boolean;
  hasGun: boolean;
  ammo: number;
  hasKnife: boolean;
  knives: number;
  knifeT: number;
  friendT: number;
  friendX: number;
  friendY: number;
  friendZ: number;
  friendShootT: number;
  readonly pBolts: readonly RunnerBolt[];
  readonly eBolts: readonly RunnerBolt[];
  readonly kniveProj: readonly KnifeShot[];
  /** Whether the jump key was already held in the last step. */
  jumpLatch: boolean;
  fireT: number;
  bossHp: number;
  bossX: number;
  bossY: number;
  bossT: number;
  bossHitT: number;
  speed: number;
  /** The total distance run ahead, repeated stretches included. */
  dist: number;
  burstT: number;
  burstCd: number;
  burstLatch: boolean;
  turboT: number;
  turboCd: number;
  turboUsed: boolean;
  hasFins: boolean;
  /** Seconds of thrust. */
  fuel: number;
  fuelMax: number;
  fuelBoosted: boolean;
  thrusting: boolean;
}

export const makeBoltPool = (count: number): RunnerBolt[] =>
  Array.from({ length: count }, () => ({ x: 0, y: 0, z: 0, dir: -1, vx: 0, live: false }));

export const makeKnifePool = (count: number): KnifeShot[] =>
  Array.from({ length: count }, () => ({
    x: 0,
    y: 0,
    z: 0,
    vy: 0,
    life: 0,
    spin: 0,
    live: false,
  }));

export const newRunnerState = (char: RunnerCharacter, cfg: RunnerLevelConfig): RunnerState => ({
  phase: 'play',
  char,
  px: 0,
  py: 0,
  pz: START_Z,
  vy: 0,
  grounded: true,
  jumps: 0,
  lean: 0,
  hp: heartsOf(char),
  invuln: 0,
  respawnZ: START_Z,
  coins: cfg.coins.map(() => false),
  freed: cfg.rescues.map(() => false),
  followers: [],
  enemies: cfg.enemies.map(
    ({ x, z, y = 0, kind }): RunnerEnemy => ({
      hp: ENEMY_HP,
      shootT: 1.2,
      x,
      y,
      z,
      kind: kind ?? 'shooter',
    }),
  ),
  doorOpen: !cfg.gate,
  doorT: cfg.gate ? 0 : 1,
  canJump: false,
  hasGun: false,
  ammo: 0,
  hasKnife: false,
  knives: 0,
  knifeT: 0,
  friendT: 0,
  friendX: 2,
  friendY: 0,
  friendZ: START_Z,
  friendShootT: 0,
  pBolts: makeBoltPool(14),
  eBolts: makeBoltPool(16),
  kniveProj: makeKnifePool(hasKnives(cfg) ? 8 : 0),
  jumpLatch: false,
  fireT: 0,
  bossHp: cfg.boss.hp,
  bossX: 0,
  bossY: 0,
  bossT: 1.4,
  bossHitT: 0,
  speed: 0,
  dist: 0,
  burstT: 0,
  burstCd: 0,
  burstLatch: false,
  turboT: 0,
  turboCd: 0,
  turboUsed: false,
  hasFins: false,
  fuel: TANK_SECONDS,
  fuelMax: TANK_SECONDS,
  fuelBoosted: false,
  thrusting: false,
});
