import type { Position } from './grid.ts';

/** A maze that is being carved: true is a wall. The functions here change it in place. */
type Walls = boolean[][];

const isOpen = (walls: Walls, x: number, y: number): boolean => walls[y]?.[x] === false;
const open = (walls: Walls, x: number, y: number): void => {
  (walls[y] as boolean[])[x] = false;
};

/** Joins all rooms (every second cell from (1, 1) on) without loops. `dirs` orders the choice. */
export function carveRooms(
  walls: Walls,
  isInside: (cell: Position) => boolean,
  dirs: readonly Position[],
  random: () => number,
): void {
  open(walls, 1, 1);
  const way: Position[] = [{ x: 1, y: 1 }];
  for (let room = way.at(-1); room; room = way.at(-1)) {
    const { x, y } = room;
    const next = dirs
      .map((step) => ({ x: x + 2 * step.x, y: y + 2 * step.y }))
      .filter((cell) => isInside(cell) && !isOpen(walls, cell.x, cell.y));
    if (next.length === 0) {
      way.pop();
      continue;
    }
    const chosen = next[Math.floor(random() * next.length)] as Position;
    open(walls, (x + chosen.x) / 2, (y + chosen.y) / 2);
    open(walls, chosen.x, chosen.y);
    way.push(chosen);
  }
}

/** Opens some of the walls between two open cells, from (1, 1) to (`last`, `last`). */
export function openLoops(walls: Walls, last: number, chance: number, random: () => number): void {
  for (let y = 1; y <= last; y++) {
    for (let x = 1; x <= last; x++) {
      if (isOpen(walls, x, y)) continue;
      const parts =
        (isOpen(walls, x - 1, y) && isOpen(walls, x + 1, y)) ||
        (isOpen(walls, x, y - 1) && isOpen(walls, x, y + 1));
      if (parts && random() < chance) open(walls, x, y);
    }
  }
}
