import { carveRooms, openLoops } from '../teams/carve-maze.ts';
import { type Position, TEAM_DIRS } from '../teams/grid.ts';

/** How often a wall between two cells is opened, so that more than one way leads to the treasure. */
const LOOP_CHANCE = 0.14;

type Walls = boolean[][];

/** Carves one quarter of the maze and mirrors it, so that all corners are equally far away. */
export function generateSymmetricMaze(size: number, random: () => number): Walls {
  const centre = Math.floor(size / 2);
  const walls: Walls = Array.from({ length: size }, () => new Array<boolean>(size).fill(true));
  const isOpen = (x: number, y: number) => walls[y]?.[x] === false;
  const open = (x: number, y: number) => {
    (walls[y] as boolean[])[x] = false;
  };
  const isInQuarter = ({ x, y }: Position) => x > 0 && y > 0 && x < centre && y < centre;

  carveRooms(walls, isInQuarter, TEAM_DIRS, random);
  openLoops(walls, centre - 1, LOOP_CHANCE, random);

  const lastRoom = centre % 2 === 0 ? centre - 1 : centre - 2;
  for (let cell = lastRoom; cell <= centre; cell++) {
    open(cell, lastRoom);
    open(lastRoom, cell);
  }

  const mirrored = (place: number) => Math.min(place, size - 1 - place);
  const maze = walls.map((row, y) => row.map((_, x) => !isOpen(mirrored(x), mirrored(y))));
  for (let y = centre - 1; y <= centre + 1; y++)
    for (let x = centre - 1; x <= centre + 1; x++) (maze[y] as boolean[])[x] = false;
  return maze;
}
