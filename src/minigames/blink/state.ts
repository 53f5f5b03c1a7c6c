import type { TeamCommand } from '../teams/commands.ts';
import {
  facingToward,
  isSameCell,
  makeTeamRng,
  neighbour,
  type Position,
  pathToCommands,
  type TeamBot,
  turnLeft,
  turnRight,
  type WallGrid,
} from '../teams/grid.ts';

export interface BlinkWorld {
  readonly size: number;
  readonly walls: WallGrid;
  /** Where all robots start. */
  readonly start: TeamBot;
  /** The flag: the last cell of the path. */
  readonly target: Position;
  readonly path: readonly Position[];
  /** The program that walks the path. */
  readonly answer: readonly TeamCommand[];
  /** How long the path is shown. */
  readonly seconds: number;
}

/** How many moves a path should have, by grid size. */
const MOVES: Readonly<Record<number, number>> = { 7: 6, 9: 9, 11: 13 };
const DEFAULT_SIZE = 9;
const SECONDS = [1, 2, 3, 5];
const DEFAULT_SECONDS = 3;
const MOST_WALKS = 60;
const WALL_SHARE = 0.08;

type Draw = (count: number) => number;

/** A winding walk that never meets itself; it ends early where it is shut in. */
function walk(size: number, cells: number, random: () => number, draw: Draw): Position[] {
  const path: Position[] = [{ x: draw(size), y: draw(size) }];
  const isFree = (cell: Position) =>
    cell.x >= 0 &&
    cell.y >= 0 &&
    cell.x < size &&
    cell.y < size &&
    !path.some((walked) => isSameCell(walked, cell));
  let dir = draw(4);
  let straight = 0;
  while (path.length < cells) {
    const last = path.at(-1) as Position;
    const longest = 1 + draw(3);
    if (straight >= longest) {
      dir = random() < 0.5 ? turnRight(dir) : turnLeft(dir);
      straight = 0;
    }
    const next = neighbour(last, dir);
    if (isFree(next)) {
      path.push(next);
      straight++;
      continue;
    }
    const ways = [0, 1, 2, 3].filter((way) => isFree(neighbour(last, way)));
    if (ways.length === 0) break;
    dir = ways[draw(ways.length)] as number;
    straight = 0;
  }
  return path;
}

export function createBlinkWorld(seed: number, wantedSize: number, seconds: number): BlinkWorld {
  const size = wantedSize in MOVES ? wantedSize : DEFAULT_SIZE;
  const moves = MOVES[size] as number;
  const random = makeTeamRng(seed);
  const draw: Draw = (count) => Math.floor(random() * count);

  // A walk one cell short of the full way is long enough.
  let path: Position[] = [];
  for (let tries = 0; tries < MOST_WALKS && path.length < moves; tries++) {
    const found = walk(size, moves + 1, random, draw);
    if (found.length > path.length) path = found;
  }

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
    seconds: SECONDS.includes(seconds) ? seconds : DEFAULT_SECONDS,
  };
}
