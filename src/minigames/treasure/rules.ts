import { isSameCell } from '../teams/grid.ts';
import { type ArrivalFrame, runToArrival } from '../teams/round.ts';
import type { TeamPrograms } from '../teams/team-game.ts';
import { sharedRanks } from '../teams/winners.ts';
import { treasureSetup } from './setup.ts';
import type { TreasureWorld } from './state.ts';

/** Experience points. */
const XP = { first: 40, arrived: 25, onTheWay: 10 };

export type TreasureFrame = ArrivalFrame;

export const runTreasure = (world: TreasureWorld, programs: TeamPrograms): TreasureFrame[] =>
  runToArrival(
    world.starts,
    world.walls,
    programs,
    treasureSetup.maxCmds,
    (_, { bot }) => isSameCell(bot, world.target),
    () => ({}),
  );

export interface TreasureRank {
  readonly slot: number;
  readonly arrivedAt: number;
  /** Steps from the robot's last cell to the treasure. */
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

/** A single player always ranks first, so only reaching the treasure counts. */
export function treasureXp(
  { rank, arrivedAt }: Pick<TreasureRank, 'rank' | 'arrivedAt'>,
  isAlone = false,
): number {
  if (isAlone && arrivedAt === -1) return XP.onTheWay;
  if (rank === 1) return XP.first;
  return arrivedAt === -1 ? XP.onTheWay : XP.arrived;
}
