import { countDown, eased } from '../../gamekit/frame-steps.ts';
import { pushOf } from '../../gamekit/held-flags.ts';
import { clampValue } from '../../kit/clamp-number.ts';
import {
  createFighter,
  GRAVITY,
  isHitBy,
  isTriggered,
  JUMP_SPEED,
  jumpAndLand,
  knock,
} from '../fighter.ts';
import {
  clearShots,
  flyShots,
  groundDistance,
  makeShotPool,
  type ShotSlot,
  type Spot,
  shoot,
  speedTowards,
} from '../shots.ts';
import type { ArenaBossConfig } from './bosses.ts';
import { ALLY_SPOTS } from './spots.ts';
import type { ArenaState } from './state.ts';

/**
 * The rules of an arena: the boss sways along its row, the player along the other. Gear comes only
 * from the console, which changes the same state.
 */

export const ARENA_HEARTS = 5;
/** What the console gives: bullets at most, bullets with the gun, and the hits a shield takes. */
export const MOST_BULLETS = 60;
export const FIRST_BULLETS = 20;
export const SHIELD_HITS = 3;
export const PLAYER_Z = 3;
export const HOME_Z = -3.4;
const HALF_WIDTH = 4.6;
const RUN_SPEED = 6.2;
/** On the moon things fall more slowly, and jumps begin faster. */
const MOON = { gravity: 0.8, jump: 1.35 };
/** On ice the robot gathers speed and stops little by little. */
const ICE = { start: 0.14, stop: 0.06 };
/** How long the player is safe after a hit. */
const SAFE_SECONDS = 0.8;
/** How often a held trigger fires. */
const FIRE_SECONDS = 0.28;
/** How often the boss fires, and how fast its bolts fly, in each of its two phases. */
const BOSS_FIRE_SECONDS = { first: 1.4, second: 0.9 };
const BOLT_SPEED = { first: 7.5, second: 8.5 };
/** The angle between bolts that are fired at once. */
const SPREAD = 0.38;
/** The roar with which the second phase begins, and how long the twin stays after it. */
const ROAR_SECONDS = 2;
export const TWIN_SECONDS = 8;
/** In its second phase the boss dashes at the player: the waits, the wind-up, the dash itself. */
const DASH_WAIT_SECONDS = { first: 2.4, next: 4 };
const WIND_UP_SECONDS = 0.55;
const DASH_SECONDS = 1.35;
/** How often the friends on the left and on the right fire. */
const FRIEND_FIRE_SECONDS = [2.6, 2.9];
/** How long the beaten boss speaks. */
export const ENDING_SECONDS = 2.6;
const SHOT_HEIGHT = 0.6;

export const ARENA_FLAGS = ['left', 'right', 'jump', 'fire'] as const;
export type ArenaInput = Readonly<Record<(typeof ARENA_FLAGS)[number], boolean>>;

type ArenaEvent = 'hit' | 'hurt' | 'shield' | 'phase2' | 'defeated' | 'ended';
type Tell = (event: ArenaEvent) => void;

/** With this much left, the boss enters its second phase. */
const halfHp = ({ hp }: ArenaBossConfig): number => Math.ceil(hp / 2);

export const grownBy = ({ phase2Grow = 1.25 }: ArenaBossConfig, { phase2 }: ArenaState): number =>
  phase2 ? phase2Grow : 1;

export const isTwinThere = ({ splitT }: ArenaState): boolean => splitT > 0 && splitT < TWIN_SECONDS;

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

export function stepArena(
  state: ArenaState,
  config: ArenaBossConfig,
  input: ArenaInput,
  dt: number,
  time: number,
  tell: Tell,
): void {
  const wasUp = state.bhp > 0;
  const isActive = state.started && state.over === 'none' && state.finale === 'none';
  if (isActive) movePlayer(state, config, input, dt);
  else jumpAndLand(state, false, dt, 0, gravityOf(config));

  const radius = 1.2 * grownBy(config, state);
  const hitsBoss = (shot: ShotSlot): boolean => {
    if (!isActive || state.bhp <= 0) return false;
    if (groundDistance(shot, { x: state.bx, z: state.bz }) >= radius) return false;
    hitBoss(state, config, tell);
    return true;
  };
  flyShots(state.pShots, dt, hitsBoss, ({ z }) => z < -10);
  flyShots(state.aShots, dt, hitsBoss, ({ x, z }) => Math.abs(x) > 12 || z < -10 || z > 8);

  if (isActive && wasUp) {
    if (state.roarT <= 0) helpFrom(state, config, dt);
    moveBoss(state, config, dt, time, tell);
    state.splitT = countDown(state.splitT, dt);
  }
  dimAndLight(state, config, wasUp, dt);

  flyShots(
    state.bShots,
    dt,
    (bolt) => {
      if (!isActive || state.over !== 'none' || !isHitBy(state, PLAYER_Z, bolt)) return false;
      hurtArenaPlayer(state, tell);
      return true;
    },
    ({ x, z }) => Math.abs(x) > 10 || z > 8 || z < -10,
  );

  settle(state, config, dt, tell);
  state.pflash = countDown(state.pflash, dt);
  state.bflash = countDown(state.bflash, dt);
}

const gravityOf = ({ theme }: ArenaBossConfig): number =>
  theme === 'moon' ? MOON.gravity * GRAVITY : GRAVITY;

function movePlayer(
  state: ArenaState,
  config: ArenaBossConfig,
  input: ArenaInput,
  dt: number,
): void {
  const direction = pushOf(input.left, input.right);
  const wanted = RUN_SPEED * direction;
  if (config.theme === 'ice') {
    state.pvx = eased(state.pvx, wanted, direction ? ICE.start : ICE.stop, dt);
    if (Math.abs(state.pvx) < 0.02) state.pvx = 0;
  } else {
    state.pvx = wanted;
  }
  const x = state.px + state.pvx * dt;
  state.px = clampValue(x, -HALF_WIDTH, HALF_WIDTH);
  if (state.px !== x) state.pvx = 0;
  const jumpSpeed = config.theme === 'moon' ? MOON.jump * JUMP_SPEED : JUMP_SPEED;
  jumpAndLand(state, input.jump && state.canJump, dt, jumpSpeed, gravityOf(config));
  state.invuln = countDown(state.invuln, dt);
  const canFire = state.hasGun && state.ammo > 0;
  if (!isTriggered(state, input.fire && canFire, dt, FIRE_SECONDS)) return;
  const start = { x: state.px, y: state.py + 0.55, z: PLAYER_Z, vx: 0, vz: -20 };
  if (shoot(state.pShots, start)) state.ammo--;
}

function hitBoss(state: ArenaState, config: ArenaBossConfig, tell: Tell): void {
  state.bflash = 0.16;
  state.bhp--;
  tell('hit');
  if (state.phase2 || state.bhp <= 0 || state.bhp > halfHp(config)) return;
  state.phase2 = true;
  state.roarT = ROAR_SECONDS;
  state.dashT = DASH_WAIT_SECONDS.first;
  if (config.phase2Split) state.splitT = ROAR_SECONDS + TWIN_SECONDS;
  tell('phase2');
}

/** The friends at the sides shoot, too. */
function helpFrom(state: ArenaState, { allies = [] }: ArenaBossConfig, dt: number): void {
  allies.forEach((_, index) => {
    state.allyT[index]! -= dt;
    if (state.allyT[index]! > 0) return;
    state.allyT[index] = FRIEND_FIRE_SECONDS[index % 2]!;
    const spot = ALLY_SPOTS[index % ALLY_SPOTS.length]!;
    const speed = speedTowards(spot, { x: state.bx, z: state.bz }, 6);
    shoot(state.aShots, { ...spot, y: SHOT_HEIGHT, ...speed });
  });
}

function moveBoss(
  state: ArenaState,
  config: ArenaBossConfig,
  dt: number,
  time: number,
  tell: Tell,
): void {
  state.roarT = countDown(state.roarT, dt);
  const roars = state.roarT > 0;
  if (state.phase2 && !roars && !state.dashing) prepareDash(state, dt);
  if (state.dashing) {
    dash(state, dt, tell);
    return;
  }
  const sway = 3 * Math.sin((state.phase2 ? 1.5 : 1.1) * time) + 0.2 * state.px;
  state.bx = eased(state.bx, sway, 0.05, dt);
  if (state.windT > 0) state.bx += 0.12 * Math.sin(50 * time) * 60 * dt;
  state.bz = eased(state.bz, HOME_Z, 0.1, dt);
  if (roars || state.windT > 0) return;
  state.bShootT -= dt;
  if (state.bShootT > 0) return;
  state.bShootT = BOSS_FIRE_SECONDS[state.phase2 ? 'second' : 'first'];
  fireVolley(state, config, { x: state.bx, z: state.bz });
  if (isTwinThere(state)) fireVolley(state, config, { x: -state.bx, z: state.bz });
}

function prepareDash(state: ArenaState, dt: number): void {
  if (state.windT > 0) {
    state.windT -= dt;
    if (state.windT > 0) return;
    state.windT = 0;
    state.dashing = true;
    state.dashP = 0;
    state.dashFromX = state.bx;
    state.dashToX = clampValue(state.px, -HALF_WIDTH, HALF_WIDTH);
    return;
  }
  state.dashT -= dt;
  if (state.dashT <= 0) state.windT = WIND_UP_SECONDS;
}

/** The boss dashes to the player's row, stays for a moment and returns. */
function dash(state: ArenaState, dt: number, tell: Tell): void {
  state.dashP += dt / DASH_SECONDS;
  const { dashP, dashFromX, dashToX } = state;
  const there = Math.min(1, dashP / 0.4);
  state.bx = dashFromX + (dashToX - dashFromX) * there;
  const depth = dashP < 0.4 ? there ** 2 : dashP < 0.55 ? 1 : 1 - (dashP - 0.55) / 0.45;
  state.bz = HOME_Z + (PLAYER_Z - HOME_Z) * Math.max(0, depth);
  const boss = { x: state.bx, z: state.bz };
  if (dashP < 0.45 && isHitBy(state, PLAYER_Z, boss, 1.25, 0.6)) hurtArenaPlayer(state, tell);
  if (dashP < 1) return;
  state.dashing = false;
  state.bz = HOME_Z;
  state.dashT = DASH_WAIT_SECONDS.next;
}

function fireVolley(state: ArenaState, { phase2Bolts = 1 }: ArenaBossConfig, from: Spot): void {
  const wanted = phase2Bolts === true ? 3 : Number(phase2Bolts) || 1;
  const count = state.phase2 ? wanted : 1;
  const speed = BOLT_SPEED[state.phase2 ? 'second' : 'first'];
  const aim = speedTowards(from, { x: state.px, z: PLAYER_Z }, speed);
  for (let bolt = 0; bolt < count; bolt++) {
    const angle = (bolt - (count - 1) / 2) * SPREAD;
    const [cos, sin] = [Math.cos(angle), Math.sin(angle)];
    const turned = { vx: aim.vx * cos - aim.vz * sin, vz: aim.vx * sin + aim.vz * cos };
    if (!shoot(state.bShots, { ...from, y: SHOT_HEIGHT, ...turned })) return;
  }
}

function dimAndLight(
  state: ArenaState,
  { phase2Split, finale }: ArenaBossConfig,
  wasUp: boolean,
  dt: number,
): void {
  const { phase2, over } = state;
  const isDark = phase2Split && phase2 && wasUp && state.finale === 'none' && over === 'none';
  state.darkK = eased(state.darkK, Number(isDark ?? false), 0.04, dt);
  const isLit = finale?.effect === 'lightsUp' && state.finale === 'done';
  state.lightK = eased(state.lightK, Number(isLit), 0.03, dt);
}

/** One hit on the player, which the shield takes while it lasts. */
export function hurtArenaPlayer(state: ArenaState, tell: Tell): void {
  knock(state, SAFE_SECONDS);
  if (state.shield > 0) {
    state.shield--;
    tell('shield');
    return;
  }
  state.php = Math.max(0, state.php - 1);
  if (state.php === 0 && state.over === 'none') state.over = 'lost';
  tell('hurt');
}

function settle(state: ArenaState, config: ArenaBossConfig, dt: number, tell: Tell): void {
  const isUndecided = state.started && state.over === 'none';
  if (isUndecided && state.finale === 'none' && state.bhp <= 0) {
    Object.assign(state, { dashing: false, windT: 0, splitT: 0, endT: 0 });
    clearShots(state.bShots);
    clearShots(state.aShots);
    if (config.finale) state.finale = 'waiting';
    else state.over = 'won';
    tell('defeated');
  }
  if (state.over === 'won') {
    const before = state.endT;
    state.endT += dt;
    if (before <= ENDING_SECONDS && state.endT > ENDING_SECONDS) tell('ended');
  } else if (state.finale === 'done' && state.over === 'none') {
    state.endT += dt;
    if (state.endT > ENDING_SECONDS) Object.assign(state, { over: 'won', endT: 0 });
  }
}
