import type { TeamCommand } from './commands.ts';
import type { BotStep, TeamBot, WallGrid } from './grid.ts';
import type { TeamEventKind, TeamPrograms } from './team-game.ts';

/** How many steps a round has: as many as the longest program, of which `max` commands count. */
export const stepsOfRound = (programs: TeamPrograms, max: number): number =>
  Math.min(max, Math.max(0, ...programs.map((program) => program?.length ?? 0)));

/** What a robot does at a step of the round. */
export const commandAt = (
  programs: TeamPrograms,
  slot: number,
  step: number,
): TeamCommand | undefined => programs[slot]?.[step];

/** How a command shows in the replay. */
export function stepKind({ moved, bumped }: BotStep<TeamBot>): TeamEventKind {
  if (bumped) return 'bump';
  return moved ? 'step' : 'turn';
}

/** Outside the grid is wall. */
export const isWallAt =
  (walls: WallGrid) =>
  (x: number, y: number): boolean =>
    walls[y]?.[x] !== false;

/**
 * The ranks of all entries, in their own order. Who can't be told apart from the one before shares
 * its rank, and the next one's rank counts them: 1, 1, 3.
 */
export function sharedRanks<Entry>(
  entries: readonly Entry[],
  compare: (one: Entry, other: Entry) => number,
): number[] {
  const order = [...entries.keys()].sort(
    (one, other) => compare(entries[one] as Entry, entries[other] as Entry) || one - other,
  );
  const ranks = new Array<number>(entries.length);
  for (const [place, index] of order.entries()) {
    const before = order[place - 1];
    const isTied =
      before !== undefined && compare(entries[before] as Entry, entries[index] as Entry) === 0;
    ranks[index] = isTied ? (ranks[before] as number) : place + 1;
  }
  return ranks;
}
