import { countDown, eased } from '../../gamekit/frame-steps.ts';
import { pushOf } from '../../gamekit/held-flags.ts';
import { clampValue } from '../../kit/clamp-number.ts';
import { hasKnives, isFlyingMode, type RunnerLevelConfig, runnerMode } from './level-record.ts';
import { bossZ, isOverPit, runnerFloorAt, runnerSwimFloorAt } from './road.ts';
import type {
  KnifeShot,
  RunnerBolt,
  RunnerCharacter,
  RunnerEnemy,
  RunnerPhase,
  RunnerState,
} from './state.ts';

export const RUNNER_FLAGS = ['left', 'right', 'fwd', 'back', 'jump', 'fire', 'knife'] as const;
export type RunnerInput = Readonly<Record<(typeof RUNNER_FLAGS)[number], boolean>>;

const START_Z = 6;
const GRAVITY = 22;
const MOON_GRAVITY_FACTOR = 0.55;
/** How long nothing else can hurt after a hit. */
const SAFE_SECONDS = 1.3;
const TANK_SECONDS = 3;
/** How far to the side the runner and its chasers can go. */
const SIDE = 4.2;
const SIDE_SPEED = 5.2;
const RUN_SPEED = 6;
/** Where it goes by itself: the speed at the start, the gain with every cell, and the most gained. */
const SPEED_AHEAD = {
  autoRun: { first: 6, gain: 0.03, most: 3.5 },
  swim: { first: 5, gain: 0.018, most: 2 },
  jetpack: { first: 7, gain: 0, most: 0 },
  drive: { first: 9, gain: 0.03, most: 3 },
};
/** The pedals: how long a burst lasts, the wait for the next, and how much faster or slower it goes. */
const BURST = { seconds: 0.7, wait: 2.5, factor: 1.3 };
const BRAKE_FACTOR = 0.6;
const TURBO_FACTOR = 1.5;
/** The speed of a jump with springs; without them it is a small hop. */
const JUMP_SPEED = { foot: 9, drive: 6.75, hover: 8.1 };
const HOP_FACTOR = 0.85;
/** How fast a swimmer goes up and down, and how much faster with fins. */
const DIVE_SPEED = 3;
const FINS_FACTOR = 1.6;
const SWIM_TOP = 4.5;
const JET_TOP = 6.5;
const FALLEN = -4;
const BOLT_REACH = 26;
/** How often held keys fire and throw, and how many hit points each takes. */
const FIRE_SECONDS = 0.26;
const KNIFE_SECONDS = 0.45;
const DAMAGE = { bolt: 1, knife: 2 };
const ENEMY_HP = 2;
/** How far an enemy sees the runner: one that stands and shoots, and one that chases. */
const SIGHT = { shooter: 11, chaser: 9 };
const CHASE_SPEED = 3.6;
/** How often they fire. */
const ENEMY_FIRE_SECONDS = 1.5;
const BOSS_FIRE_SECONDS = 1.35;
const FRIEND_FIRE_SECONDS = 1;
/** How far before the finish the boss bars the way, and how near to it a run is won. */
const BARRIER = 2.4;
const FINISH = 2;
export const BOSS_RANGE = 20;

/** What the console gives. The first ones come with the gun and the pouch. */
export const FIRST_BULLETS = 6;
export const MOST_BULLETS = 99;
export const FIRST_KNIVES = 5;
export const MOST_KNIVES = 30;
export const TURBO_SECONDS = 4;
export const TURBO_WAIT_SECONDS = 12;
export const FRIEND_SECONDS = 25;
export const BIG_TANK_SECONDS = 6;
/** The gate only hears a runner this near. */
export const CALL_REACH = 8;

export const heartsOf = (char: RunnerCharacter): number => (char === 'cat' ? 4 : 5);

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

type OnPhase = (phase: RunnerPhase) => void;

/**
 * One step of a run. `time` is that of the scene's clock, by which the boss sways. Steps are short; a
 * long frame takes several.
 */
export function stepRunner(
  g: RunnerState,
  cfg: RunnerLevelConfig,
  input: RunnerInput,
  dt: number,
  time: number,
  onPhase?: OnPhase,
): void {
  if (g.phase !== 'play') return;
  goAhead(g, cfg, input, dt);
  if (g.bossHp <= 0 && g.pz <= cfg.endZ + FINISH) {
    // Nothing in this step can take the victory away any more.
    g.phase = 'boss';
    onPhase?.('boss');
    return;
  }
  stepBoss(g, cfg, dt, time);
  riseAndFall(g, cfg, input, dt);
  if (g.py < FALLEN) {
    backToFlag(g);
    hurtRunner(g, onPhase);
  }
  // A runner falling into a pit still moves ahead, but flags and cages don't count below the road.
  if (g.py >= 0) passFlagsAndCages(g, cfg);
  collectCoins(g, cfg);
  shoot(g, cfg, input, dt);
  throwKnives(g, cfg, input, dt);
  for (const enemy of g.enemies) if (enemy.hp > 0) stepEnemy(g, cfg, enemy, dt, onPhase);
  flyAtRunner(g, dt, onPhase);
  g.invuln = countDown(g.invuln, dt);
  stepFriend(g, cfg, dt);
  if (g.doorOpen) g.doorT = Math.min(1, g.doorT + 0.8 * dt);
  g.followers.forEach((follower, place) => {
    const share = Math.min(1, 4.5 * dt);
    const side = place % 2 === 0 ? 0.5 : -0.5;
    follower.fz += (g.pz + 1.3 * (place + 1) - follower.fz) * share;
    follower.fx += (0.7 * g.px + side - follower.fx) * share;
  });
}

/** The runner's speed ahead; below 0 it goes backwards. */
function speedAhead(g: RunnerState, cfg: RunnerLevelConfig, input: RunnerInput, dt: number) {
  const mode = runnerMode(cfg);
  if (mode === 'run') return RUN_SPEED * pushOf(input.back, input.fwd);
  const { first, gain, most } = SPEED_AHEAD[mode];
  const gained = Math.min(most, gain * g.dist);
  return mode === 'drive' ? (first + gained) * pedals(g, input, dt) : (cfg.speed ?? first) + gained;
}

/** Each press of the pedal is one burst, and the next one takes a while. */
function pedals(g: RunnerState, input: RunnerInput, dt: number): number {
  if (input.fwd && !g.burstLatch && g.burstCd <= 0) {
    g.burstT = BURST.seconds;
    g.burstCd = BURST.wait;
  }
  g.burstLatch = input.fwd;
  g.burstT = countDown(g.burstT, dt);
  g.burstCd = countDown(g.burstCd, dt);
  const factor = g.burstT > 0 ? BURST.factor : input.back ? BRAKE_FACTOR : 1;
  return factor * (g.turboT > 0 ? TURBO_FACTOR : 1);
}

function leanOf({ vehicle, mode }: RunnerLevelConfig): number {
  if (vehicle) return vehicle === 'hover' ? 0.5 : 0.24;
  return mode === 'swim' ? 0.3 : 0.18;
}

function goAhead(g: RunnerState, cfg: RunnerLevelConfig, input: RunnerInput, dt: number): void {
  const ahead = speedAhead(g, cfg, input, dt);
  g.speed = Math.abs(ahead);
  g.turboT = countDown(g.turboT, dt);
  g.turboCd = countDown(g.turboCd, dt);

  const before = g.pz;
  g.pz = clampValue(before - ahead * dt, cfg.endZ + 1, 8);
  g.dist += Math.max(0, before - g.pz);
  const aside = pushOf(input.left, input.right);
  const sideSpeed = SIDE_SPEED * (cfg.mode === 'drive' ? 1.4 : 1);
  g.px = clampValue(g.px + aside * sideSpeed * dt, -SIDE, SIDE);
  g.lean = eased(g.lean, aside * leanOf(cfg), 0.15, dt);

  if (cfg.gate && !g.doorOpen) g.pz = Math.max(g.pz, cfg.gate.z + 1.1);
  if (g.bossHp > 0) g.pz = Math.max(g.pz, cfg.endZ + BARRIER);
}

function fire(pool: readonly RunnerBolt[], bolt: Omit<RunnerBolt, 'live'>): void {
  const free = pool.find(({ live }) => !live);
  if (free) Object.assign(free, bolt, { live: true });
}

function stepBoss(g: RunnerState, cfg: RunnerLevelConfig, dt: number, time: number): void {
  if (g.bossHp > 0) {
    g.bossX = 3.1 * Math.sin(0.85 * time);
    g.bossY = isFlyingMode(runnerMode(cfg)) ? 1.1 + 1.1 * Math.sin(0.6 * time) : 0;
    if (g.pz < cfg.endZ + BOSS_RANGE) {
      g.bossT -= dt;
      if (g.bossT <= 0) {
        g.bossT = BOSS_FIRE_SECONDS;
        const vx = clampValue(0.35 * (g.px - g.bossX), -2.6, 2.6);
        fire(g.eBolts, { x: g.bossX, y: g.bossY + 1, z: bossZ(cfg), dir: 1, vx });
      }
    }
  }
  g.bossHitT = countDown(g.bossHitT, dt);
}

function riseAndFall(g: RunnerState, cfg: RunnerLevelConfig, input: RunnerInput, dt: number): void {
  g.thrusting = false;
  if (cfg.mode === 'swim') {
    swim(g, cfg, input, dt);
    return;
  }
  if (cfg.mode === 'jetpack' && g.canJump) thrust(g, input, dt);
  else jump(g, cfg, input);

  if (g.grounded) {
    const floor = runnerFloorAt(cfg, g.pz, g.py + 0.01);
    if (floor < g.py - 0.02) {
      g.grounded = false;
      g.vy = 0;
    } else {
      g.py = floor;
    }
  }
  if (!g.grounded) fall(g, cfg, dt);
  if (cfg.mode !== 'jetpack') return;
  if (g.py > JET_TOP) {
    g.py = JET_TOP;
    g.vy = Math.min(0, g.vy);
  }
  if (g.grounded && !g.thrusting) g.fuel = Math.min(g.fuelMax, g.fuel + 2 * dt);
}

function swim(g: RunnerState, cfg: RunnerLevelConfig, input: RunnerInput, dt: number): void {
  const wanted = pushOf(input.back, input.fwd) * DIVE_SPEED * (g.hasFins ? FINS_FACTOR : 1);
  g.vy = eased(g.vy, wanted, 0.2, dt);
  g.py = Math.max(clampValue(g.py + g.vy * dt, 0, SWIM_TOP), runnerSwimFloorAt(cfg, g.pz));
  g.grounded = g.py <= 0.001;
  // A trench pulls down a runner that swims too low over it.
  if (g.py < 0.6 && isOverPit(cfg, g.pz)) g.py = FALLEN - 1;
}

function thrust(g: RunnerState, input: RunnerInput, dt: number): void {
  g.thrusting = input.jump && g.fuel > 0;
  if (!g.thrusting) return;
  g.fuel = Math.max(0, g.fuel - dt);
  g.vy = Math.min(8.5, g.vy + 34 * dt);
  if (!g.grounded) return;
  g.grounded = false;
  g.py += 0.02;
}

function jumpSpeed({ canJump }: RunnerState, { mode, vehicle }: RunnerLevelConfig): number {
  const full = JUMP_SPEED[vehicle === 'hover' ? 'hover' : mode === 'drive' ? 'drive' : 'foot'];
  return canJump ? full : HOP_FACTOR * full;
}

function jump(g: RunnerState, cfg: RunnerLevelConfig, input: RunnerInput): void {
  const isFresh = input.jump && !g.jumpLatch;
  g.jumpLatch = input.jump;
  if (!isFresh) return;
  if (g.grounded) {
    g.vy = jumpSpeed(g, cfg);
    g.grounded = false;
    g.jumps = 1;
  } else if (g.jumps < (g.char === 'cat' && g.canJump ? 2 : 1)) {
    // Also for a runner that has run off an edge without a jump.
    g.vy = 0.92 * jumpSpeed(g, cfg);
    g.jumps++;
  }
}

export const runnerGravity = ({ theme }: RunnerLevelConfig): number =>
  GRAVITY * (theme === 'moon' ? MOON_GRAVITY_FACTOR : 1);

function fall(g: RunnerState, cfg: RunnerLevelConfig, dt: number): void {
  g.vy -= runnerGravity(cfg) * dt;
  const height = g.py + g.vy * dt;
  const floor = runnerFloorAt(cfg, g.pz, g.py);
  if (g.vy <= 0 && height <= floor) {
    g.py = floor;
    g.vy = 0;
    g.grounded = true;
    g.jumps = 0;
  } else {
    g.py = height;
  }
}

function passFlagsAndCages(g: RunnerState, cfg: RunnerLevelConfig): void {
  for (const z of cfg.checkpoints) if (g.pz <= z && g.respawnZ > z) g.respawnZ = z;
  if (g.py >= 1) return;
  cfg.rescues.forEach(({ x, z }, cage) => {
    if (g.freed[cage] || Math.hypot(g.px - x, g.pz - z) >= 1.35) return;
    g.freed[cage] = true;
    g.followers.push({ cage, fx: x, fz: z });
  });
}

function collectCoins(g: RunnerState, { coins }: RunnerLevelConfig): void {
  coins.forEach(({ x, y, z }, coin) => {
    const isNear = Math.abs(g.px - x) < 0.85 && Math.abs(g.pz - z) < 0.85;
    if (isNear && Math.abs(g.py + 0.6 - y) < 1) g.coins[coin] = true;
  });
}

function shoot(g: RunnerState, cfg: RunnerLevelConfig, input: RunnerInput, dt: number): void {
  g.fireT -= dt;
  if (input.fire && g.hasGun && g.ammo > 0 && g.fireT <= 0) {
    g.fireT = FIRE_SECONDS;
    g.ammo--;
    fire(g.pBolts, { x: g.px + 0.42, y: g.py + 0.8, z: g.pz - 0.9, dir: -1, vx: 0 });
  }
  for (const bolt of g.pBolts) {
    if (!bolt.live) continue;
    bolt.z += 15 * bolt.dir * dt;
    const isGone = Math.abs(bolt.z - g.pz) > BOLT_REACH;
    if (isGone || runnerHitTest(g, bossZ(cfg), bolt, DAMAGE.bolt, 1.5)) bolt.live = false;
  }
}

function throwKnives(g: RunnerState, cfg: RunnerLevelConfig, input: RunnerInput, dt: number): void {
  g.knifeT -= dt;
  if (hasKnives(cfg) && input.knife && g.hasKnife && g.knives > 0 && g.knifeT <= 0) {
    g.knifeT = KNIFE_SECONDS;
    g.knives--;
    const free = g.kniveProj.find(({ live }) => !live);
    const start = { x: g.px, y: g.py + 0.9, z: g.pz - 0.6, vy: 5, life: 1.2, spin: 0 };
    if (free) Object.assign(free, start, { live: true });
  }
  for (const knife of g.kniveProj) {
    if (!knife.live) continue;
    knife.life -= dt;
    knife.vy -= 14 * dt;
    knife.y += knife.vy * dt;
    knife.z -= 12 * dt;
    knife.spin += 14 * dt;
    const isGone = knife.life <= 0 || knife.y < -0.2;
    if (isGone || runnerHitTest(g, bossZ(cfg), knife, DAMAGE.knife, 2.2)) knife.live = false;
  }
}

function stepEnemy(
  g: RunnerState,
  cfg: RunnerLevelConfig,
  enemy: RunnerEnemy,
  dt: number,
  onPhase?: OnPhase,
): void {
  /** Above 0 while the enemy is ahead. */
  const away = g.pz - enemy.z;
  if (enemy.kind === 'melee') {
    if (away > 0.4 && away < SIGHT.chaser) chase(g, cfg, enemy, dt);
  } else if (away > 0.5 && away < SIGHT.shooter) {
    enemy.shootT -= dt;
    if (enemy.shootT <= 0) {
      enemy.shootT = ENEMY_FIRE_SECONDS;
      fire(g.eBolts, { x: enemy.x, y: enemy.y + 0.8, z: enemy.z, dir: 1, vx: 0 });
    }
  }
  const touches = Math.hypot(g.px - enemy.x, g.pz - enemy.z) < 0.8 && Math.abs(g.py - enemy.y) < 1;
  if (touches && g.invuln <= 0) hurtRunner(g, onPhase);
}

function chase(g: RunnerState, cfg: RunnerLevelConfig, enemy: RunnerEnemy, dt: number): void {
  const flies = isFlyingMode(runnerMode(cfg));
  const next = enemy.z + CHASE_SPEED * dt;
  if (flies || !isOverPit(cfg, next)) enemy.z = next;
  const aside = g.px - enemy.x;
  const step = 2.16 * dt;
  // A limited step, or the enemy would shake from side to side when right in front.
  enemy.x = clampValue(enemy.x + clampValue(aside, -step, step), -SIDE, SIDE);
  if (flies) {
    const rise = clampValue(g.py - enemy.y, -1.8 * dt, 1.8 * dt);
    enemy.y = clampValue(enemy.y + rise, 0, SWIM_TOP);
  }
}

function flyAtRunner(g: RunnerState, dt: number, onPhase?: OnPhase): void {
  for (const bolt of g.eBolts) {
    if (!bolt.live) continue;
    bolt.z += 7.2 * bolt.dir * dt;
    bolt.x += bolt.vx * dt;
    if (Math.abs(bolt.z - g.pz) > BOLT_REACH) {
      bolt.live = false;
      continue;
    }
    const meets =
      Math.abs(bolt.z - g.pz) < 0.55 &&
      Math.abs(bolt.x - g.px) < 0.6 &&
      Math.abs(bolt.y - (g.py + 0.8)) < 0.9;
    if (!meets || g.invuln > 0) continue;
    bolt.live = false;
    hurtRunner(g, onPhase);
  }
}

/** The friend runs along and shoots at the next enemy. */
function stepFriend(g: RunnerState, cfg: RunnerLevelConfig, dt: number): void {
  if (g.friendT <= 0) return;
  g.friendT -= dt;
  const share = Math.min(1, 6 * dt);
  const height = isFlyingMode(runnerMode(cfg)) ? g.py : 0;
  g.friendX += (g.px + 1.8 - g.friendX) * share;
  g.friendY += (height - g.friendY) * share;
  g.friendZ += (g.pz - 0.4 - g.friendZ) * share;
  g.friendShootT -= dt;
  if (g.friendShootT > 0) return;
  const isInSight = g.enemies.some(
    ({ hp, z }) => hp > 0 && g.friendZ - z > 0 && g.friendZ - z < 14,
  );
  g.friendShootT = isInSight ? FRIEND_FIRE_SECONDS : 0.5;
  if (!isInSight) return;
  fire(g.pBolts, {
    x: g.friendX,
    y: g.friendY + 0.8,
    z: g.friendZ - 0.6,
    dir: -1,
    vx: 0,
  });
}

/** Takes one heart. The caller decides whether the runner can be hurt. */
export function hurtRunner(g: RunnerState, onPhase?: OnPhase): void {
  g.hp = Math.max(0, g.hp - 1);
  g.invuln = SAFE_SECONDS;
  if (g.hp > 0) return;
  g.phase = 'down';
  onPhase?.('down');
}

/** Back to where the last flag stands, on the road. */
const backToFlag = (g: RunnerState): void => {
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

/** Hurts the boss or an enemy if something flying has hit it; returns whether it has. */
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
