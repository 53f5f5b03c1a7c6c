import { countDown, eased } from '../../gamekit/frame-steps.ts';
import { pushOf } from '../../gamekit/held-flags.ts';
import { clampValue } from '../../kit/clamp-number.ts';
import {
  createFighter,
  type Fighter,
  isHitBy,
  isTriggered,
  jumpAndLand,
  knock,
} from '../fighter.ts';
import {
  flyShots,
  groundDistance,
  makeShotPool,
  type ShotPool,
  shoot,
  speedTowards,
} from '../shots.ts';

/** The rules of a rescue: ten guards come down a lane, one by one, and a shot wakes them all. */

export const LANE_HEARTS = 4;
export const LANE_GUARD_COUNT = 10;
const LANE_GUARD_HP = 2;
export const LANE_HALF_WIDTH = 4.2;
export const LANE_CAGE_Z = -13.5;
export const LANE_VILLAIN_Z = -17;
const START_Z = 4;
const GUARD_Z = -9.5;

export const LANE_FLAGS = ['left', 'right', 'up', 'down', 'jump', 'fire', 'sneak'] as const;
export type LaneInput = Readonly<Record<(typeof LANE_FLAGS)[number], boolean>>;

export interface LaneGuard {
  alive: boolean;
  hp: number;
  x: number;
  z: number;
  /** It knows of the player: it comes after it and shoots. */
  alerted: boolean;
  readonly patrolPhase: number;
  shootT: number;
  flash: number;
  /** What is left of its way out of the ground. */
  spawnT: number;
}

export interface LaneFightState extends Fighter {
  started: boolean;
  hearts: number;
  /** How far the player has walked on, 0 or less. */
  pAdvance: number;
  sneaking: boolean;
  /** What is left of the ring that the last shot has sent out. */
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

export type LaneEvent = 'guardDown' | 'hurt' | 'alerted' | 'cleared' | 'fled';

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

export const lanePlayerZ = ({ pAdvance }: LaneFightState): number => START_Z + pAdvance;

const SPAWN_SECONDS = 0.5;
export const NOISE_SECONDS = 0.5;
/** Then the villain is out of sight. */
export const FLIGHT_SECONDS = 4.2;
const SHOT_HEIGHT = 0.55;

export function spawnNextGuard(g: LaneFightState): void {
  const guard = g.fakes[g.spawned];
  if (!guard) return;
  Object.assign(guard, {
    alive: true,
    hp: LANE_GUARD_HP,
    x: -2.6 + 5.2 * ((0.37 * g.spawned) % 1),
    z: GUARD_Z,
    alerted: g.alertAll,
    shootT: 1.4,
    flash: 0,
    spawnT: SPAWN_SECONDS,
  });
  g.active = g.spawned;
  g.spawned++;
}

export function updateLaneFight(
  g: LaneFightState,
  input: LaneInput,
  dt: number,
  time: number,
  tell: (event: LaneEvent) => void,
): void {
  const isActive = () => g.started && g.over === 'none';
  if (isActive()) {
    walk(g, input, dt);
    if (isTriggered(g, input.fire, dt, 0.26)) fire(g, tell);
    if (!g.fakes[g.active]?.alive) {
      if (g.spawned < LANE_GUARD_COUNT) spawnNextGuard(g);
      else g.active = -1;
    }
  } else {
    jumpAndLand(g, false, dt);
  }
  g.noise = countDown(g.noise, dt);
  g.pflash = countDown(g.pflash, dt);

  const guard = g.fakes[g.active];
  if (guard?.alive && isActive()) moveGuard(g, guard, dt, time);

  flyShots(
    g.pShots,
    dt,
    (shot) => {
      if (!guard?.alive || groundDistance(shot, guard) >= 0.95) return false;
      guard.flash = 0.16;
      guard.hp--;
      if (guard.hp > 0) return true;
      guard.alive = false;
      g.killed++;
      tell('guardDown');
      if (g.killed === LANE_GUARD_COUNT && g.over === 'none') {
        g.over = 'won';
        tell('cleared');
      }
      return true;
    },
    ({ z }) => z < GUARD_Z - 4,
  );

  flyShots(
    g.eShots,
    dt,
    (shot) => {
      if (!isActive() || !isHitBy(g, lanePlayerZ(g), shot)) return false;
      knock(g, 0.7);
      g.hearts--;
      if (g.hearts === 0) g.over = 'lost';
      tell('hurt');
      return true;
    },
    ({ x, z }) => Math.abs(x) > 12 || z > 9 || z < GUARD_Z - 4,
  );

  if (g.over === 'won') {
    const before = g.endT;
    g.endT += dt;
    if (before <= FLIGHT_SECONDS && g.endT > FLIGHT_SECONDS) tell('fled');
  }
}

function walk(g: LaneFightState, input: LaneInput, dt: number): void {
  g.sneaking = input.sneak;
  const way = (g.sneaking ? 2.6 : 6.4) * dt;
  g.px = clampValue(
    g.px + pushOf(input.left, input.right) * way,
    -LANE_HALF_WIDTH,
    LANE_HALF_WIDTH,
  );
  g.pAdvance = clampValue(g.pAdvance + pushOf(input.up, input.down) * way, -2.6, 0);
  jumpAndLand(g, input.jump, dt);
  g.invuln = countDown(g.invuln, dt);
}

/** A shot is heard even when there was none left to fly. */
function fire(g: LaneFightState, tell: (event: LaneEvent) => void): void {
  shoot(g.pShots, { x: g.px, y: g.py + SHOT_HEIGHT, z: lanePlayerZ(g), vx: 0, vz: -22 });
  g.noise = NOISE_SECONDS;
  for (const guard of g.fakes) {
    if (guard.alive) guard.alerted = true;
  }
  if (!g.alertAll) tell('alerted');
  g.alertAll = true;
}

function moveGuard(g: LaneFightState, guard: LaneGuard, dt: number, time: number): void {
  guard.spawnT = countDown(guard.spawnT, dt);
  guard.flash = countDown(guard.flash, dt);
  if (!guard.alerted) {
    guard.z = eased(guard.z, 0.2, 0.02, dt);
    guard.x = eased(guard.x, 2.4 * Math.sin(0.8 * time + guard.patrolPhase), 0.02, dt);
    return;
  }
  const player = { x: g.px, z: lanePlayerZ(g) };
  guard.z = eased(guard.z, Math.min(player.z - 1.7, 2.2), 0.045, dt);
  guard.x = eased(guard.x, g.px + 1.2 * Math.sin(2.2 * time + guard.patrolPhase), 0.06, dt);
  guard.shootT -= dt;
  if (guard.shootT > 0) return;
  guard.shootT = 1.15;
  const speed = speedTowards(guard, player, 7.4);
  shoot(g.eShots, { x: guard.x, y: SHOT_HEIGHT, z: guard.z, ...speed });
}
