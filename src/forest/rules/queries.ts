import { FOREST_ROWS, FOREST_SOLID_CELLS, type ForestLevel, TILE } from '../levels/level.ts';
import type { Box, ForestState } from '../state.ts';

/** One step of play, in seconds. */
export const FOREST_STEP = 1 / 60;

/** The column or row in which a place lies. */
export const cellOf = (place: number): number => Math.floor(place / TILE);

export const centreX = ({ x, w }: Box): number => x + w / 2;

/** The level's left edge is a wall; all else around it is air. */
export function cellAt(level: ForestLevel, column: number, row: number): string {
  if (column < 0) return '#';
  return level.rows[row]?.[column] ?? '.';
}

const isSolidCell = (cell: string): boolean => FOREST_SOLID_CELLS.includes(cell);

export function isSolid(state: ForestState, column: number, row: number): boolean {
  const cell = cellAt(state.level, column, row);
  return cell === 'D' ? !state.doorOpen : isSolidCell(cell);
}

/** How far the arena's wall stands from the boss's anchor. */
export const ARENA_WALL = 3;

/**
 * Whether something stands in the player's way there. Closed gates and the arena's wall reach to the
 * sky, or a running jump would clear them. Behind the level's last column there is nothing to run on.
 */
export function isBlocked(state: ForestState, column: number, row: number): boolean {
  const { level, gatesOpen, boss } = state;
  if (column >= level.width || isSolid(state, column, row)) return true;
  for (let index = 0; index < level.gates.length; index++) {
    if (level.gates[index]!.x === column && !gatesOpen.has(index)) return true;
  }
  return boss !== undefined && boss.mode !== 'dead' && column === level.boss!.x + ARENA_WALL;
}

/** The first row from the top with something to stand on; below the level when there is none. */
export function groundRow(level: ForestLevel, column: number): number {
  let row = 0;
  while (row < FOREST_ROWS && !isSolidCell(cellAt(level, column, row))) row++;
  return row;
}

/** How high a slope is at `x`; nothing where there is no slope. */
export function slopeY(level: ForestLevel, x: number, row: number): number | undefined {
  const column = cellOf(x);
  const cell = cellAt(level, column, row);
  if (cell !== '/' && cell !== '\\') return undefined;
  const along = x / TILE - column;
  return (row + 1 - (cell === '/' ? along : 1 - along)) * TILE;
}

export const boxesOverlap = (a: Box, b: Box): boolean =>
  a.x < b.x + b.w && a.x + a.w > b.x && a.y < b.y + b.h && a.y + a.h > b.y;
