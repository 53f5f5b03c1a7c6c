export type TileType = 'empty' | 'wall' | 'tree' | 'snow' | 'crate' | 'rock' | 'target' | 'water';

/**
 * The tiles that the robot cannot enter. Water is not among them, though it stops the robot, too:
 * each rule checks it separately.
 */
export const BLOCKING_TILE_TYPES: ReadonlySet<TileType | undefined> = new Set<TileType>([
  'wall',
  'tree',
  'snow',
  'crate',
  'rock',
]);

/** False for a missing tile: callers handle cells outside the grid first. */
export const isBlockingTile = (type: TileType | undefined): boolean =>
  BLOCKING_TILE_TYPES.has(type);
