import { hasKnives, type RunnerLevelConfig } from './level.ts';

export const START_Z = 6;
export const GRAVITY = 22;
const MOON_GRAVITY = 0.55;
/** For a moment after a hit nothing else can hurt. */
export const SAFE_SECONDS = 1.3;
export const TANK_SECONDS = 3;

/** Springs let the cat jump once more in the air, for which it has a heart less. */
export type RunnerCharacter = 'bexi' | 'cat';

export const heartsOf = (char: RunnerCharacter): number => (char === 'cat' ? 4 : 5);

export interface RunnerEnemy {
  /** Beaten from 0 down. */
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

/** One play of a run, changed in place. Times are in seconds; what counts down ends at 0. */
export interface RunnerState {
  /** The rules rest but in "play"; "boss" is won, "down" is out of hearts. */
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
  /** The jump that is held has been taken. */
  jumpLatch: boolean;
  fireT: number;
  bossHp: number;
  bossX: number;
  bossY: number;
  bossT: number;
  bossHitT: number;
  speed: number;
  /** How far ahead the runner has come, all ways together. */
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
      hp: 2,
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

export const runnerGravity = ({ theme }: RunnerLevelConfig): number =>
  GRAVITY * (theme === 'moon' ? MOON_GRAVITY : 1);

export const bossZ = ({ endZ }: RunnerLevelConfig): number => endZ - 1.5;

/** The edges of a pit are road. */
export const isOverPit = ({ pits }: RunnerLevelConfig, z: number): boolean =>
  pits.some(([near, far]) => far < z && z < near);

/** A platform carries a little beyond its ends. */
const platformsAt = ({ platforms }: RunnerLevelConfig, z: number): number[] =>
  platforms.filter((one) => Math.abs(z - one.z) <= one.w / 2 + 0.25).map(({ y }) => y);

const FEET_TOLERANCE = 0.001;

/** The highest floor that isn't above the feet; minus infinity over open air. */
export function runnerFloorAt(cfg: RunnerLevelConfig, z: number, y: number): number {
  const floors = isOverPit(cfg, z) ? platformsAt(cfg, z) : [0, ...platformsAt(cfg, z)];
  return Math.max(...floors.filter((floor) => floor <= y + FEET_TOLERANCE));
}

/** Under water platforms are a raised ground. */
export const runnerSwimFloorAt = (cfg: RunnerLevelConfig, z: number): number =>
  Math.max(0, ...platformsAt(cfg, z));

export type OnPhase = (phase: RunnerPhase) => void;

/** Takes one heart. Whoever calls it has asked whether the runner can be hurt. */
export function hurtRunner(g: RunnerState, onPhase?: OnPhase): void {
  g.hp = Math.max(0, g.hp - 1);
  g.invuln = SAFE_SECONDS;
  if (g.hp > 0) return;
  g.phase = 'down';
  onPhase?.('down');
}

/** Back to where the last flag stands, on the road. */
export const backToFlag = (g: RunnerState): void => {
  Object.assign(g, {
    px: 0,
    py: 0,
    pz: g.respawnZ,
    vy: 0,
    grounded: true,
    jumps: 0,
    invuln: SAFE_SECONDS,
  });
};

/** Goes on with all hearts and all gear. */
export function respawnAtFlag(g: RunnerState): void {
  backToFlag(g);
  g.hp = heartsOf(g.char);
  g.phase = 'play';
}

/** Whether something flying at a place meets the boss or an enemy, which it then hurts. */
export function runnerHitTest(
  g: RunnerState,
  bossAt: number,
  { x, y, z }: { readonly x: number; readonly y: number; readonly z: number },
  damage: number,
  reach: number,
): boolean {
  const meetsBoss =
    g.bossHp > 0 &&
    Math.abs(z - bossAt) < 1.1 &&
    Math.abs(x - g.bossX) < 1.15 &&
    g.bossY - 0.4 < y &&
    y < g.bossY + 2.6;
  if (meetsBoss) {
    g.bossHp -= damage;
    g.bossHitT = 0.18;
    return true;
  }
  const enemy = g.enemies.find(
    (one) =>
      one.hp > 0 &&
      Math.abs(z - one.z) < 0.6 &&
      Math.abs(x - one.x) < 0.85 &&
      one.y - 0.4 < y &&
      y < one.y + reach,
  );
  if (enemy) enemy.hp -= damage;
  return enemy !== undefined;
}
