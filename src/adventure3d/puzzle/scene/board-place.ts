import type { GridPos } from '../../../engine/world-config.ts';
import type { Triple } from '../../../models3d/parts/part.ts';

/** Where in the scene a cell of the board lies, at a height above it. */
export type CellPlace = (cell: GridPos, height?: number) => Triple;

export const cellPlace =
  (half: GridPos): CellPlace =>
  ({ x, y }, height = 0) => [x - half.x, height, y - half.y];
