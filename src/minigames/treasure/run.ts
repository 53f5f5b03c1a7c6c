import { isSameCell, stepTeamBot } from '../teams/grid.ts';
import { commandAt, isWallAt, sharedRanks, stepKind, stepsOfRound } from '../teams/round.ts';
import type { TeamEvent, TeamFrame, TeamPrograms } from '../teams/team-game.ts';
import type { TreasureWorld } from './maze.ts';
import { treasureSetup } from './setup.ts';

export interface TreasureFrame extends TeamFrame {
  /** By slot: the step at which the robot reached the treasure, from 1; else -1. */
  readonly arrived: readonly number[];
}

/** The robots don't stand in each other's way. */
export function runTreasure(world: TreasureWorld, programs: TeamPrograms): TreasureFrame[] {
  const isBlocked = isWallAt(world.walls);
  const bots = [...world.starts];
  const arrived = bots.map(() => -1);
  const picture = (events: TeamEvent[]): TreasureFrame => ({
    bots: [...bots],
    arrived: [...arrived],
    events,
  });
  const frames = [picture([])];
  for (let step = 0; step < stepsOfRound(programs, treasureSetup.maxCmds); step++) {
    const events: TeamEvent[] = [];
    for (const [slot, bot] of bots.entries()) {
      const command = commandAt(programs, slot, step);
      if (!command || arrived[slot] !== -1) {
        events.push({ slot, kind: 'idle' });
        continue;
      }
      const result = stepTeamBot(bot, command, isBlocked);
      bots[slot] = result.bot;
      events.push({ slot, kind: stepKind(result) });
      if (!isSameCell(result.bot, world.target)) continue;
      arrived[slot] = step + 1;
      events.push({ slot, kind: 'arrive' });
    }
    frames.push(picture(events));
  }
  return frames;
}

export interface TreasureRank {
  readonly slot: number;
  readonly arrivedAt: number;
  /** From where the robot ended to the treasure. */
  readonly distance: number;
  /** From 1; players who tie share it. */
  readonly rank: number;
}

const UNREACHABLE = 9999;

export function rankTreasure(world: TreasureWorld, last: TreasureFrame): TreasureRank[] {
  const entries = last.bots.map((bot, slot) => {
    const steps = world.dist[bot.y]?.[bot.x] ?? -1;
    return {
      slot,
      arrivedAt: last.arrived[slot] as number,
      distance: steps === -1 ? UNREACHABLE : steps,
    };
  });
  const lateness = (entry: (typeof entries)[number]) =>
    entry.arrivedAt === -1 ? Number.MAX_SAFE_INTEGER : entry.arrivedAt;
  const ranks = sharedRanks(
    entries,
    (one, other) => lateness(one) - lateness(other) || one.distance - other.distance,
  );
  return entries.map((entry, index) => ({ ...entry, rank: ranks[index] as number }));
}

/** Who plays alone is always the nearest: there only the treasure itself counts. */
export function treasureXp(
  { rank, arrivedAt }: Pick<TreasureRank, 'rank' | 'arrivedAt'>,
  isAlone = false,
): number {
  if (isAlone && arrivedAt === -1) return 10;
  if (rank === 1) return 40;
  return arrivedAt === -1 ? 10 : 25;
}
