import {
  facingToward,
  isSameCell,
  type Position,
  pathToCommands,
  teamDistanceField,
} from '../teams/grid.ts';
import { type ArrivalFrame, runToArrival } from '../teams/round.ts';
import { makeTeamRng } from '../teams/seeded-random.ts';
import { offeredNumber } from '../teams/setup.ts';
import type { TeamPrograms } from '../teams/team-game.ts';
import { sharedRanks } from '../teams/winners.ts';
import { createPath, type Draw } from './path.ts';
import { blinkSetup } from './setup.ts';
import type { BlinkWorld } from './state.ts';

/** How many of the cells get a wall, if the path leaves them free. */
const WALL_SHARE = 0.08;

/** The path is shown this much longer than the seconds that were chosen. */
const REVEAL_EXTRA_MS = 400;

/** Experience points for the exact path, and one more for each of its cells up to a limit. */
const EXACT_XP = 30;
const MOST_CELL_XP = 20;
/** Experience points for any other program, by whether half of it is right. */
const HALF_RIGHT_XP = 15;
const LOWEST_XP = 8;

export const revealMs = ({ seconds }: BlinkWorld): number => seconds * 1000 + REVEAL_EXTRA_MS;

/** All lists are by slot. A robot arrives at the end of the path, if it has never left the path. */
export interface BlinkFrame extends ArrivalFrame {
  /** False for good once the robot has left the path. */
  readonly onPath: readonly boolean[];
  /** How many cells of the path the robot has walked in their order, the first one included. */
  readonly walked: readonly number[];
}

export function createBlinkWorld(seed: number, wantedSize: number, seconds: number): BlinkWorld {
  const size = offeredNumber(blinkSetup, 'size', wantedSize);
  const random = makeTeamRng(seed);
  const draw: Draw = (count) => Math.floor(random() * count);

  const path = createPath(size, random, draw);
  const walls = Array.from({ length: size }, () => new Array<boolean>(size).fill(false));
  for (let left = Math.floor(size * size * WALL_SHARE); left > 0; left--) {
    const cell = { x: draw(size), y: draw(size) };
    if (!path.some((walked) => isSameCell(walked, cell)))
      (walls[cell.y] as boolean[])[cell.x] = true;
  }

  const first = path[0] as Position;
  const dir = path[1] ? facingToward(first, path[1]) : 0;
  return {
    size,
    walls,
    start: { ...first, dir },
    target: path.at(-1) as Position,
    path,
    answer: pathToCommands(path, dir),
    seconds: offeredNumber(blinkSetup, 'seconds', seconds),
  };
}

export function runBlink({ path, start, walls }: BlinkWorld, programs: TeamPrograms): BlinkFrame[] {
  const onPath = programs.map(() => true);
  const walked = programs.map(() => 1);
  return runToArrival(
    programs.map(() => start),
    walls,
    programs,
    blinkSetup.maxCmds,
    (slot, { bot, moved }, events) => {
      if (!moved || !onPath[slot]) return false;
      const place = path.findIndex((cell) => isSameCell(cell, bot));
      if (place === -1) {
        onPath[slot] = false;
        events.push({ slot, kind: 'wrong' });
      } else if (place === walked[slot]) walked[slot] = place + 1;
      return place === path.length - 1;
    },
    () => ({ onPath: [...onPath], walked: [...walked] }),
  );
}

export interface BlinkRank {
  readonly slot: number;
  /** The whole path, in its order, and nothing else. */
  readonly exact: boolean;
  /** How many commands are right before the first wrong one. */
  readonly correctSteps: number;
  /** Steps from the robot's last cell to the flag. */
  readonly distance: number;
  /** From 1; players who tie share it. */
  readonly rank: number;
}

export function commonPrefixLength(
  answer: readonly string[],
  program: readonly string[] | undefined,
): number {
  if (!program) return 0;
  const end = answer.findIndex((command, index) => command !== program[index]);
  return end === -1 ? answer.length : end;
}

const UNREACHABLE = 9999;

export function rankBlink(
  world: BlinkWorld,
  last: BlinkFrame,
  programs: TeamPrograms,
): BlinkRank[] {
  const field = teamDistanceField(world.walls, world.target);
  const entries = last.bots.map((bot, slot) => {
    const steps = field[bot.y]?.[bot.x] ?? -1;
    return {
      slot,
      // A short cut along the path's own cells, filled up with idle turns, doesn't count.
      exact:
        last.arrived[slot] !== -1 &&
        last.walked[slot] === world.path.length &&
        programs[slot]?.length === world.answer.length,
      correctSteps: commonPrefixLength(world.answer, programs[slot]),
      distance: steps === -1 ? UNREACHABLE : steps,
    };
  });
  const ranks = sharedRanks(
    entries,
    (one, other) =>
      Number(other.exact) - Number(one.exact) ||
      other.correctSteps - one.correctSteps ||
      one.distance - other.distance,
  );
  return entries.map((entry, index) => ({ ...entry, rank: ranks[index] as number }));
}

export function blinkXp(
  { exact, correctSteps }: Pick<BlinkRank, 'exact' | 'correctSteps'>,
  pathCells: number,
): number {
  if (exact) return EXACT_XP + Math.min(MOST_CELL_XP, pathCells);
  return correctSteps >= pathCells / 2 ? HALF_RIGHT_XP : LOWEST_XP;
}
