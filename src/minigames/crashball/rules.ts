import { clampValue } from '../../kit/clamp-number.ts';
import { inArena, SIDES, type Side, seenFrom } from './sides.ts';
import type {
  BallState,
  CrashEvent,
  CrashOptions,
  CrashResult,
  CrashState,
  KeeperState,
} from './state.ts';

const FULL_SCORE = 15;
const ROUND_SECONDS = 90;
export const FIRST_BALL_AT = 1.5;

/** Seconds per step, wherever the game runs. */
export const CRASH_STEP = 1 / 120;

/** Half of the arena's width; its middle is at 0. */
export const ARENA_HALF = 10;
/** How much of each end of a side is wall; the goal lies between the two walls. */
const CORNER_WIDTH = 2.2;
export const GOAL_HALF = ARENA_HALF - CORNER_WIDTH;

export const PADDLE_LENGTH = 3.4;
export const PADDLE_DEPTH = 1.8;
/** The depth at which a paddle meets the balls. */
const PADDLE_FACE = ARENA_HALF - PADDLE_DEPTH;
export const BALL_RADIUS = 0.7;
/** How far a keeper gets from the middle: its paddle then ends where the goal does. */
export const KEEPER_RANGE = ARENA_HALF - CORNER_WIDTH - PADDLE_LENGTH / 2;

export const KEEPER_SPEED = 11;
/** How much faster a keeper is with turbo. */
const DASH_FACTOR = 2.1;
/** The share of the missing speed that a keeper gains in a second. */
const GRIP = 14;

/** How long a turbo lasts, and when the next one may start. */
export const DASH_SECONDS = 0.45;
export const DASH_EVERY_SECONDS = 0.55;
/** By what factor a turbo widens the gap beside the paddle in which balls are still caught. */
const DASH_REACH = 1.3;
/** What a hit with turbo adds to a ball's speed. */
const DASH_PUSH = 6;

/** How long the visible effects of a turbo and of a hit last. */
const KICK_SECONDS = 0.25;
const FLASH_SECONDS = 0.25;
export const RECOIL_SECONDS = 0.35;

export const MOST_BALLS = 5;
/** Another ball is allowed each time this many seconds have passed. */
const EXTRA_BALL_SECONDS = 18;
/** How long after a ball, and after a goal, the next ball may come. */
const NEXT_BALL_SECONDS = 5;
const AFTER_GOAL_SECONDS = 1.2;

/** How fast a new ball is: at first, and what each second of the game adds, up to a limit. */
const FIRST_BALL_SPEED = 7;
const SPEED_GAIN_PER_SECOND = 0.09;
const MOST_SPEED_GAIN = 7;
/** By what factor each hit speeds a ball up. */
const HIT_FACTOR = 1.04;
const TOP_BALL_SPEED = 20;
/** How far aside a paddle sends a ball: by its very end, and for each unit of its own speed. */
const AIM_AT_END = 0.75;
const AIM_BY_SPEED = 0.04;

export const createCrashState = ({
  scores = [],
  noKickFor = [],
  roundSeconds = ROUND_SECONDS,
}: CrashOptions = {}): CrashState => ({
  time: 0,
  roundSeconds,
  keepers: SIDES.map((side) => ({
    side,
    t: 0,
    vt: 0,
    conceded: 0,
    score: scores[side] ?? FULL_SCORE,
    alive: true,
    dash: 0,
    cool: 0,
    hitFlash: 0,
    kick: 0,
    recoil: 0,
    kickCool: 0,
    canKick: !noKickFor.includes(side),
  })),
  balls: [],
  nextBall: 1,
  spawnAt: FIRST_BALL_AT,
  over: null,
  events: [],
});

interface KeeperFrame {
  /** The keeper's point on its goal line. */
  readonly x: number;
  readonly z: number;
  /** The way to its right. */
  readonly tx: number;
  readonly tz: number;
}

export function keeperFrame({ side, t }: { readonly side: Side; readonly t: number }): KeeperFrame {
  const { x, z } = inArena(side, { depth: ARENA_HALF, lateral: t });
  const right = inArena(side, { depth: 0, lateral: 1 });
  return { x, z, tx: right.x, tz: right.z };
}

/** What a keeper does in a step: `dir` is -1 to its left, 1 to its right. */
export interface KeeperInput {
  readonly dir: number;
  readonly dash: boolean;
  readonly kick: boolean;
}

export const NO_INPUT: KeeperInput = { dir: 0, dash: false, kick: false };

/** A ball leaves the centre in a random direction, faster the longer the game has lasted. */
export function spawnBall(state: CrashState): void {
  const angle = 2 * Math.PI * Math.random();
  const speed = FIRST_BALL_SPEED + Math.min(MOST_SPEED_GAIN, SPEED_GAIN_PER_SECOND * state.time);
  const id = state.nextBall++;
  state.balls.push({
    id,
    x: 0,
    z: 0,
    vx: speed * Math.cos(angle),
    vz: speed * Math.sin(angle),
    color: (id - 1) % MOST_BALLS,
  });
  state.events.push({ kind: 'spawn', ball: id });
}

/** Advances the game by `dt` seconds; a finished game stays as it is. */
export function stepCrashBall(
  state: CrashState,
  inputs: readonly (KeeperInput | undefined)[],
  dt: number,
): void {
  if (state.over) return;
  state.events = [];
  state.time += dt;
  for (const keeper of state.keepers) {
    if (keeper.alive) stepKeeper(state, keeper, inputs[keeper.side] ?? NO_INPUT, dt);
  }
  if (secondsToNextBall(state) <= 0) spawnBall(state);
  const inPlay = state.balls.filter((ball) => !hasScored(state, ball, dt));
  if (inPlay.length < state.balls.length) state.balls = inPlay;
  for (const event of state.events) state.spawnAt = spawnAtAfter(event, state);
  partBalls(state.balls);
  state.over = resultOf(state);
}

const TIMERS = ['cool', 'hitFlash', 'kickCool', 'kick', 'recoil'] as const;

function stepKeeper(state: CrashState, keeper: KeeperState, input: KeeperInput, dt: number): void {
  for (const timer of TIMERS) keeper[timer] = Math.max(0, keeper[timer] - dt);
  if ((input.dash || input.kick) && keeper.cool === 0 && keeper.canKick) {
    keeper.dash = DASH_SECONDS;
    keeper.cool = DASH_EVERY_SECONDS;
    keeper.kick = KICK_SECONDS;
    const { x, z } = keeperFrame(keeper);
    state.events.push({ kind: 'kick', side: keeper.side, x, z });
  }
  keeper.dash = Math.max(0, keeper.dash - dt);
  const wanted = input.dir * KEEPER_SPEED * (keeper.dash > 0 ? DASH_FACTOR : 1);
  keeper.vt += (wanted - keeper.vt) * Math.min(1, GRIP * dt);
  keeper.t = clampValue(keeper.t + keeper.vt * dt, -KEEPER_RANGE, KEEPER_RANGE);
}

/** Seconds until the next ball, as far as is known: infinite while there is no room for one. */
export function secondsToNextBall({ time, spawnAt, balls }: CrashState): number {
  const allowed = Math.min(MOST_BALLS, 1 + Math.floor(time / EXTRA_BALL_SECONDS));
  return balls.length < allowed ? spawnAt - time : Number.POSITIVE_INFINITY;
}

/** When the next ball may come, after an event. */
export function spawnAtAfter(
  { kind }: CrashEvent,
  { spawnAt, time }: Pick<CrashState, 'spawnAt' | 'time'>,
): number {
  if (kind === 'spawn') return time + NEXT_BALL_SECONDS;
  return kind === 'goal' ? Math.min(spawnAt, time + AFTER_GOAL_SECONDS) : spawnAt;
}

/** Moves a ball and lets paddles and walls send it back; tells whether it went into a goal. */
function hasScored(state: CrashState, ball: BallState, dt: number): boolean {
  ball.x += ball.vx * dt;
  ball.z += ball.vz * dt;
  for (const side of SIDES) {
    const keeper = state.keepers[side]!;
    const { depth, lateral } = seenFrom(side, ball);
    if (depth + BALL_RADIUS < PADDLE_FACE) continue;
    const isOpen = keeper.alive && Math.abs(lateral) <= GOAL_HALF;
    if (isOpen && isCaught(keeper, ball)) {
      strike(keeper, ball);
      state.events.push({ kind: 'hit', side, x: ball.x, z: ball.z });
      return false;
    }
    if (depth + BALL_RADIUS <= ARENA_HALF) continue;
    if (!isOpen) turnBack(side, ball, ARENA_HALF - BALL_RADIUS);
    else if (depth >= ARENA_HALF) {
      concede(state, keeper, ball);
      return true;
    }
  }
  return false;
}

/** Also catches balls behind the paddle's face, while they are in reach and not yet in the goal. */
function isCaught(keeper: KeeperState, ball: BallState): boolean {
  const { depth, lateral } = seenFrom(keeper.side, ball);
  const isComing = seenFrom(keeper.side, speedOf(ball)).depth > 0;
  const reach = PADDLE_LENGTH / 2 + BALL_RADIUS * (keeper.dash > 0 ? DASH_REACH : 1);
  return isComing && depth < ARENA_HALF && Math.abs(lateral - keeper.t) <= reach;
}

const speedOf = ({ vx, vz }: BallState) => ({ x: vx, z: vz });

/** Puts a ball at a depth of a side and sends it away from there, as fast as it came. */
function turnBack(side: Side, ball: BallState, depth: number): void {
  const { lateral } = seenFrom(side, ball);
  const speed = seenFrom(side, speedOf(ball));
  const { x, z } = inArena(side, { depth, lateral });
  const { x: vx, z: vz } = inArena(side, { ...speed, depth: -Math.abs(speed.depth) });
  Object.assign(ball, { x, z, vx, vz });
}

/** A paddle sends a ball back: towards the centre, and aside by where it was hit. */
function strike(keeper: KeeperState, ball: BallState): void {
  const off = seenFrom(keeper.side, ball).lateral - keeper.t;
  const aim = (off / (PADDLE_LENGTH / 2)) * AIM_AT_END + keeper.vt * AIM_BY_SPEED;
  const speed = Math.min(
    TOP_BALL_SPEED,
    HIT_FACTOR * Math.hypot(ball.vx, ball.vz) + (keeper.dash > 0 ? DASH_PUSH : 0),
  );
  turnBack(keeper.side, ball, PADDLE_FACE - BALL_RADIUS);
  const { x, z, tx, tz } = keeperFrame(keeper);
  const wayX = aim * tx - x / ARENA_HALF;
  const wayZ = aim * tz - z / ARENA_HALF;
  const length = Math.hypot(wayX, wayZ) || 1;
  ball.vx = (wayX / length) * speed;
  ball.vz = (wayZ / length) * speed;
  keeper.hitFlash = FLASH_SECONDS;
  keeper.recoil = RECOIL_SECONDS;
}

function concede(state: CrashState, keeper: KeeperState, ball: BallState): void {
  const { side } = keeper;
  keeper.conceded++;
  keeper.score = Math.max(0, keeper.score - 1);
  state.events.push({ kind: 'goal', side, ball: ball.id });
  if (keeper.score > 0) return;
  keeper.alive = false;
  state.events.push({ kind: 'out', side });
}

/** Balls that touch are pushed apart and swap their speeds along the line between them. */
function partBalls(balls: readonly BallState[]): void {
  for (let index = 0; index < balls.length; index++) {
    for (let next = index + 1; next < balls.length; next++) part(balls[index]!, balls[next]!);
  }
}

function part(one: BallState, other: BallState): void {
  const dx = other.x - one.x;
  const dz = other.z - one.z;
  const distance = Math.hypot(dx, dz);
  if (distance === 0 || distance >= 2 * BALL_RADIUS) return;
  const nx = dx / distance;
  const nz = dz / distance;
  const push = (2 * BALL_RADIUS - distance) / 2;
  const swap = (other.vx - one.vx) * nx + (other.vz - one.vz) * nz;
  one.x -= push * nx;
  one.z -= push * nz;
  other.x += push * nx;
  other.z += push * nz;
  one.vx += swap * nx;
  one.vz += swap * nz;
  other.vx -= swap * nx;
  other.vz -= swap * nz;
}

function resultOf({ keepers, time, roundSeconds }: CrashState): CrashResult | null {
  const left = keepers.filter(({ alive }) => alive);
  if (left.length <= 1) return { winner: left[0]?.side ?? null, reason: 'last' };
  if (time < roundSeconds) return null;
  const best = Math.max(...left.map(({ score }) => score));
  const leaders = left.filter(({ score }) => score === best);
  return { winner: leaders.length === 1 ? leaders[0]!.side : null, reason: 'time' };
}
