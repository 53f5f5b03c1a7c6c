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
