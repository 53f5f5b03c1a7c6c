import { isSameCell, neighbour, type Position, turnLeft, turnRight } from '../teams/grid.ts';

/** How many moves a path should have, by grid size. */
const MOVES: Readonly<Record<number, number>> = { 7: 6, 9: 9, 11: 13 };
const MOST_WALKS = 60;

/** Gives a whole number from 0 on, below `count`. */
export type Draw = (count: number) => number;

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

/** The path that the children have to remember. */
export function createPath(size: number, random: () => number, draw: Draw): Position[] {
  const moves = MOVES[size] as number;
  // A walk one cell short of the full way is long enough.
  let path: Position[] = [];
  for (let tries = 0; tries < MOST_WALKS && path.length < moves; tries++) {
    const found = walk(size, moves + 1, random, draw);
    if (found.length > path.length) path = found;
  }
  return path;
}
