import type { GridPos } from '../../../engine/world-config.ts';
import type { Triple } from '../../../models3d/parts/part.ts';
import { type PuzzleMap, placedCells } from '../../levels/level.ts';

/** The middle of a board, from which its scene is measured. */
export const boardHalf = ({ width, height }: { width: number; height: number }): GridPos => ({
  x: (width - 1) / 2,
  y: (height - 1) / 2,
});

/** Where in the scene a cell of the board lies, at a height above it. */
export type CellPlace = (cell: GridPos, height?: number) => Triple;

export const cellPlace =
  (half: GridPos): CellPlace =>
  ({ x, y }, height = 0) => [x - half.x, height, y - half.y];

/** What lies on the squares of a board, for the scene to lay. */
export function boardTiles(map: PuzzleMap) {
  const placeOf = cellPlace(boardHalf(map));
  return placedCells(map).map(({ x, y, cell: { kind } }) => ({
    kind,
    position: placeOf({ x, y }),
    seed: 7 * x + y,
  }));
}
