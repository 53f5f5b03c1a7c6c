import { ARENA_HALF, type KeeperInput, keeperFrame, NO_INPUT, PADDLE_DEPTH } from './rules.ts';
import type { CrashDifficulty } from './settings.ts';
import type { Side } from './sides.ts';
import type { CrashState, KeeperState } from './state.ts';

/** What a computer keeper remembers between steps. The code that steps the game stores it. */
export interface BotMemory {
  /** By how much it misjudges where the ball comes. */
  err: number;
  /** Steps until it judges anew. */
  tick: number;
}

export const newBotMemory = (): BotMemory => ({ err: 0, tick: 0 });

interface Skill {
  /** In steps. */
  readonly judgesEvery: number;
  /** How far its errors are spread. */
  readonly spread: number;
  /** It stays where it is when its aim is nearer than this. */
  readonly rest: number;
  readonly hasTurbo: boolean;
}

const SKILLS: Readonly<Record<CrashDifficulty, Skill>> = {
  easy: { judgesEvery: 20, spread: 3, rest: 0.35, hasTurbo: false },
  normal: { judgesEvery: 12, spread: 1.6, rest: 0.35, hasTurbo: true },
  hard: { judgesEvery: 6, spread: 0.6, rest: 0.15, hasTurbo: true },
};

/** It uses its turbo for a ball that comes within this time, farther away than this. */
const TURBO_SECONDS = 0.45;
const TURBO_WAY = 1.5;

/** Slower balls don't count as coming. */
const SLOWEST_COMING = 0.5;

/** The ball that reaches the keeper first: in how many seconds, and where along its side. */
function nextThreat(state: CrashState, keeper: KeeperState) {
  const { x, z, tx, tz } = keeperFrame(keeper);
  const nx = -x / ARENA_HALF;
  const nz = -z / ARENA_HALF;
  let first: { readonly eta: number; readonly along: number } | undefined;
  for (const ball of state.balls) {
    const approach = ball.vx * nx + ball.vz * nz;
    if (approach >= -SLOWEST_COMING) continue;
    const eta = ((ball.x - x) * nx + (ball.z - z) * nz - PADDLE_DEPTH) / -approach;
    if (first && eta >= first.eta) continue;
    const hitX = ball.x + eta * ball.vx;
    const hitZ = ball.z + eta * ball.vz;
    first = { eta, along: (hitX - x) * tx + (hitZ - z) * tz + keeper.t };
  }
  return first;
}

/** What a computer keeper does in this step. */
export function botInput(
  state: CrashState,
  side: Side,
  difficulty: CrashDifficulty,
  memory: BotMemory,
): KeeperInput {
  const keeper = state.keepers[side]!;
  if (!keeper.alive) return NO_INPUT;
  const { judgesEvery, spread, rest, hasTurbo } = SKILLS[difficulty];
  const threat = nextThreat(state, keeper);
  if (--memory.tick <= 0) {
    memory.tick = judgesEvery;
    memory.err = (Math.random() - 0.5) * spread;
  }
  const way = (threat ? threat.along + memory.err : 0) - keeper.t;
  return {
    dir: Math.abs(way) > rest ? Math.sign(way) : 0,
    dash:
      hasTurbo && threat !== undefined && threat.eta < TURBO_SECONDS && Math.abs(way) > TURBO_WAY,
    kick: false,
  };
}
