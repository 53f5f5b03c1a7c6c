import { TEAM_COMMANDS } from '../teams/commands.ts';
import {
  facingToward,
  isSameCell,
  isWallAt,
  type Position,
  stepTeamBot,
  TEAM_DIRS,
  type TeamBot,
  teamDistanceField,
  type WallGrid,
} from '../teams/grid.ts';
import { type ArrivalFrame, runToArrival } from '../teams/round.ts';
import { makeTeamRng } from '../teams/seeded-random.ts';
import { offeredNumber } from '../teams/setup.ts';
import type { TeamPrograms } from '../teams/team-game.ts';
import { sharedRanks } from '../teams/winners.ts';
import { generateSymmetricMaze } from './maze.ts';
import { treasureSetup } from './setup.ts';
import type { TreasureWorld } from './state.ts';

/** Experience points. */
const XP = { first: 40, arrived: 25, onTheWay: 10 };

/** The cells one step inside the border, clockwise from the top left. */
function innerRing(size: number): Position[] {
  const far = size - 2;
  const side = Array.from({ length: far - 1 }, (_, index) => index + 1);
  return [
    ...side.map((place) => ({ x: place, y: 1 })),
    ...side.map((place) => ({ x: far, y: place })),
    ...side.map((place) => ({ x: far + 1 - place, y: far })),
    ...side.map((place) => ({ x: 1, y: far + 1 - place })),
  ];
}

/** Starts for more than four robots: one in each arc of the ring, all about equally far to go. */
export function fairStarts(
  walls: WallGrid,
  distances: readonly (readonly number[])[],
  robots: number,
): Position[] {
  const ring = innerRing(walls.length);
  const arc = ring.length / robots;
  const distanceOf = ({ x, y }: Position) => distances[y]?.[x] ?? -1;
  const arcs: Position[][] = Array.from({ length: robots }, () => []);
  for (const [index, cell] of ring.entries()) {
    if (walls[cell.y]?.[cell.x] !== false || distanceOf(cell) < 0) continue;
    const place = Math.floor(((index + arc / 2) % ring.length) / arc);
    (arcs[Math.min(robots - 1, place)] as Position[]).push(cell);
  }
  const nearest = arcs.filter((cells) => cells.length > 0).map((cells) => cells.map(distanceOf));
  const goal = Math.max(...nearest.map((steps) => Math.min(...steps)));
  return arcs.map(
    (cells, place) =>
      // The sort is stable, so of equal cells the first on the ring stays first.
      cells.toSorted(
        (one, other) =>
          Math.abs(distanceOf(one) - goal) - Math.abs(distanceOf(other) - goal) ||
          distanceOf(other) - distanceOf(one),
      )[0] ?? (ring[Math.floor(place * arc)] as Position),
  );
}

/** The length of the shortest program from each start to the treasure, turns counted. */
function shortestPrograms({ walls, target, starts }: TreasureWorld): number[] {
  // Every command can be undone by another one, so the search may start at the treasure.
  const key = ({ x, y, dir }: TeamBot) => (y * walls.length + x) * TEAM_DIRS.length + dir;
  const queue: TeamBot[] = [...TEAM_DIRS.keys()].map((dir) => ({ ...target, dir }));
  const steps = new Map(queue.map((bot) => [key(bot), 0]));
  const isBlocked = isWallAt(walls);
  for (const bot of queue) {
    for (const command of TEAM_COMMANDS) {
      const next = stepTeamBot(bot, command, isBlocked).bot;
      if (steps.has(key(next))) continue;
      steps.set(key(next), (steps.get(key(bot)) as number) + 1);
      queue.push(next);
    }
  }
  return starts.map((start) => steps.get(key(start)) ?? Number.POSITIVE_INFINITY);
}

function drawWorld(size: number, robots: number, random: () => number): TreasureWorld {
  const walls = generateSymmetricMaze(size, random);
  const centre = Math.floor(size / 2);
  const target = { x: centre, y: centre };
  const far = size - 2;
  const corners = [
    { x: 1, y: 1 },
    { x: far, y: far },
    { x: far, y: 1 },
    { x: 1, y: far },
  ];
  const cells =
    robots <= corners.length
      ? corners.slice(0, robots)
      : fairStarts(walls, teamDistanceField(walls, target), robots);
  for (const { x, y } of cells) (walls[y] as boolean[])[x] = false;
  const starts = cells.map((cell) => ({ ...cell, dir: facingToward(cell, target) }));
  return { size, walls, target, starts, dist: teamDistanceField(walls, target) };
}

export function createTreasureWorld(
  seed: number,
  wantedSize: number,
  players: number,
): TreasureWorld {
  const size = offeredNumber(treasureSetup, 'size', wantedSize);
  const robots = Math.min(treasureSetup.maxPlayers, Math.max(1, players));
  const random = makeTeamRng(seed);
  // Many large mazes can't be solved with the commands that a program may have.
  for (;;) {
    const world = drawWorld(size, robots, random);
    if (Math.max(...shortestPrograms(world)) <= treasureSetup.maxCmds) return world;
  }
}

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
