import type { PaintColorId } from '../../engine/paint-colors.ts';
import type { Direction, GridPos } from '../../engine/world-config.ts';
import { toPersianDigits } from '../../kit/digits.ts';
import { type BilingualText, makeText } from '../../kit/text.ts';
import type { AdventureTheme } from '../../models3d/adventure-theme.ts';
import type { PieceTone, PieceType } from '../../progress/won-chess-pieces.ts';

/** The chess piece that a level gives back. */
export interface LevelPiece {
  readonly type: PieceType;
  readonly tone: PieceTone;
}

/** A target is where a carried piece belongs: a slot, a box, a bin. */
export const MAP_CELL_KINDS = [
  'wall',
  'water',
  'target',
  'piece',
  'tree',
  'house',
  'bush',
  'rock',
  'crystal',
  'mushroom',
] as const;
export type MapCellKind = (typeof MAP_CELL_KINDS)[number];

/** The robot can't go there. Water stops it, too, but a program can tell it from a wall. */
export const WALL_KINDS: readonly MapCellKind[] = ['tree', 'wall', 'bush', 'house', 'piece'];

/** Whether the robot has to go round it. It can move over everything else. */
export const isBlockingKind = (kind: MapCellKind): boolean =>
  kind === 'water' || WALL_KINDS.includes(kind);

/** What stands on one cell; the piece's fields belong to a piece, `file` to a target. */
export interface MapCell {
  readonly kind: MapCellKind;
  readonly pieceType?: PieceType;
  /** Dark when it is missing. */
  readonly tone?: PieceTone;
  /** The column of the chessboard that a pawn put down here fills. */
  readonly file?: number;
}

/** The board of one puzzle, and the form of the child's own map. */
export interface PuzzleMap {
  readonly width: number;
  readonly height: number;
  readonly robot: { readonly x: number; readonly y: number; readonly dir: Direction };
  /** All that isn't plain floor, by `cellKey`. */
  readonly cells: Readonly<Record<string, MapCell>>;
  readonly theme?: AdventureTheme;
  readonly paintGoal?: { readonly color: PaintColorId; readonly positions: readonly GridPos[] };
  /** The paint colour of a program that never starts painting by itself. */
  readonly autoPaint?: PaintColorId;
  readonly prePaint?: readonly (GridPos & { readonly color: PaintColorId })[];
  readonly starterCode?: string;
  readonly question?: BilingualText;
  readonly hint?: BilingualText;
}

/** The games that play levels of the road, besides the puzzles. */
export type LevelAction = 'runner' | 'lane' | 'arena' | 'turret';

export interface AdventureLevel {
  /** "c2-5", "c2-boss", "bonus-1". */
  readonly id: string;
  /** 9 holds the bonus levels. */
  readonly chapter: number;
  /** Within its chapter, from 0. */
  readonly index: number;
  readonly title: BilingualText;
  /** One, or none where a boss waits. */
  readonly pieces: readonly LevelPiece[];
  readonly boss?: boolean;
  readonly action?: LevelAction;
  /** With an action: which of the game's records it plays. */
  readonly sceneId?: string;
  /** Names the skin of a duel; "rook" is the first chapter's. */
  readonly miniBoss?: string;
  /** Where its pad stands on the road. */
  readonly node: { readonly x: number; readonly z: number };
  /** The board of a puzzle; another game's level only plays it if that game's screen is missing. */
  readonly map: PuzzleMap;
  /** Other boards: each time the level opens, one of these or `map` is picked. */
  readonly variants?: readonly PuzzleMap[];
  readonly solution?: string;
}

/** "Level 3 — The bakery corner". */
export const levelTitle = (number: number, fa: string, en: string): BilingualText =>
  makeText(`مرحله ${toPersianDigits(number)} — ${fa}`, `Level ${number} — ${en}`);

/** The key of a cell in `PuzzleMap.cells`. */
export const cellKey = (x: number, y: number): string => `${x},${y}`;

export function cellOf(key: string): GridPos {
  const [x, y] = key.split(',').map(Number);
  return { x: x!, y: y! };
}

interface PlacedCell extends GridPos {
  readonly cell: MapCell;
}

export const placedCells = ({ cells }: Pick<PuzzleMap, 'cells'>): PlacedCell[] =>
  Object.entries(cells).map(([key, cell]) => ({ ...cellOf(key), cell }));

/** One of a level's boards, each as likely as the others. */
export function pickLevelVariant({ map, variants = [] }: AdventureLevel): PuzzleMap {
  const boards = [map, ...variants];
  return boards[Math.floor(Math.random() * boards.length)]!;
}
