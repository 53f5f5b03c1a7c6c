import type { CollectedPiece } from '../../progress/won-chess-pieces.ts';
import { ALL_LEVELS } from '../levels/all-levels.ts';

/** The levels of the road that give a piece back, by their ids. */
const GIVING = new Set(ALL_LEVELS.filter(({ pieces }) => pieces.length > 0).map(({ id }) => id));

/** How many pieces there are on the road. */
export const ROAD_PIECES = GIVING.size;

/** How many of them are won. Those of bonus levels and of the child's own map don't count. */
export const roadPieces = (pieces: readonly CollectedPiece[]): number =>
  new Set(pieces.map(({ level }) => level.split(':')[0]!).filter((id) => GIVING.has(id))).size;
