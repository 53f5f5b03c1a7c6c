import { TEAM_COMMANDS } from '../teams/commands.ts';
import {
  facingToward,
  isWallAt,
  type Position,
  stepTeamBot,
  TEAM_DIRS,
  type TeamBot,
  teamDistanceField,
  type WallGrid,
} from '../teams/grid.ts';
import { makeTeamRng } from '../teams/seeded-random.ts';
import { offeredNumber } from '../teams/setup.ts';
import { generateSymmetricMaze } from './maze.ts';
import { treasureSetup } from './setup.ts';

export interface TreasureWorld {
  readonly size: number;
  readonly walls: WallGrid;
  /** The treasure, in the middle. */
  readonly target: Position;
  /** By slot. */
  readonly starts: readonly TeamBot[];
  /** Steps from each cell to the treasure. */
  readonly dist: readonly (readonly number[])[];
}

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
