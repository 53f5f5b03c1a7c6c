import type { PaintColorId } from '../customize/paint-colors.ts';

/** A cell: x grows eastward, y southward, (0, 0) is the north-west corner. */
export interface GridPos {
  readonly x: number;
  readonly y: number;
}

export const DIRECTIONS = ['north', 'east', 'south', 'west'] as const;
export type Direction = (typeof DIRECTIONS)[number];

export type TileType = 'empty' | 'wall' | 'tree' | 'snow' | 'crate' | 'rock' | 'target' | 'water';

/**
 * A thing on a cell or in the robot's hand. The known types are the `ItemType` of tables.ts; an
 * unknown one is allowed, and then simply lies there.
 */
export interface GridItem {
  readonly type: string;
}

/** A companion that steps into the cell the robot has just left. */
export interface FollowerConfig {
  readonly position: GridPos;
  /** What it looks like. */
  readonly item: GridItem;
  /** Meeting it ends a run, on the screens that ask. */
  readonly hostile?: boolean;
  /** It leaves a bomb on the cells it comes from. */
  readonly dropsBombs?: boolean;
}

/** The plain record a world is built from. A missing list counts as empty. */
export interface WorldConfig {
  readonly width: number;
  readonly height: number;
  readonly robot: { readonly position: GridPos; readonly direction: Direction };
  readonly walls?: readonly GridPos[];
  readonly trees?: readonly GridPos[];
  readonly snow?: readonly GridPos[];
  readonly crates?: readonly GridPos[];
  readonly rocks?: readonly GridPos[];
  readonly targets?: readonly GridPos[];
  readonly water?: readonly GridPos[];
  readonly items?: readonly { readonly position: GridPos; readonly item: GridItem }[];
  /** Cells painted at the start. */
  readonly paint?: readonly { readonly position: GridPos; readonly color: PaintColorId }[];
  readonly mines?: readonly GridPos[];
  /** Whether the mines are drawn from the start; false when absent. */
  readonly minesVisible?: boolean;
  readonly follower?: FollowerConfig;
}
