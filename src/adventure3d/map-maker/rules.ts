import { DIRECTIONS, type GridPos } from '../../engine/world-config.ts';
import type { PieceTone, PieceType } from '../../progress/won-chess-pieces.ts';
import { cellKey, type MapCell, type PuzzleMap, placedCells } from '../levels/level.ts';

/** What the tools of the map maker do. If nothing changes, they return the very same map. */

/** How many squares a side of the child's map may have. */
export const SMALLEST_SIDE = 2;
export const LARGEST_SIDE = 12;

export type ToolKind =
  | 'robot'
  | 'target'
  | 'tree'
  | 'bush'
  | 'rock'
  | 'crystal'
  | 'mushroom'
  | 'water'
  | 'wall'
  | 'eraser';

export type EditorTool =
  | { readonly kind: 'robot' }
  | { readonly kind: 'eraser' }
  | { readonly kind: Exclude<ToolKind, 'robot' | 'eraser'> }
  | { readonly kind: 'piece'; readonly pieceType: PieceType; readonly tone: PieceTone };

/** The robot couldn't start in the middle of one. */
const SHUTS_IN: readonly EditorTool['kind'][] = ['tree', 'wall', 'water'];

const withoutCell = (map: PuzzleMap, key: string): PuzzleMap => {
  if (!Object.hasOwn(map.cells, key)) return map;
  const { [key]: _, ...cells } = map.cells;
  return { ...map, cells };
};

const isSameCell = (a: MapCell | undefined, b: MapCell): boolean =>
  a?.kind === b.kind && a.pieceType === b.pieceType && a.tone === b.tone;

/** Uses a tool on a square. */
export function paintEditorCell(map: PuzzleMap, tool: EditorTool, x: number, y: number): PuzzleMap {
  const key = cellKey(x, y);
  const isStart = map.robot.x === x && map.robot.y === y;
  if (tool.kind === 'eraser') return withoutCell(map, key);
  if (tool.kind === 'robot') {
    const cleared = withoutCell(map, key);
    return isStart ? cleared : { ...cleared, robot: { ...map.robot, x, y } };
  }
  if (isStart && SHUTS_IN.includes(tool.kind)) return map;
  return isSameCell(map.cells[key], tool) ? map : { ...map, cells: { ...map.cells, [key]: tool } };
}

const withinSides = (cells: number): number =>
  Math.min(LARGEST_SIDE, Math.max(SMALLEST_SIDE, cells));

/** What lies beyond the new edge is gone; the robot steps back onto the board. */
export function resizeMap(map: PuzzleMap, toWidth: number, toHeight: number): PuzzleMap {
  const [width, height] = [withinSides(toWidth), withinSides(toHeight)];
  if (width === map.width && height === map.height) return map;
  const { x, y, dir } = map.robot;
  const isInside = (place: GridPos) => place.x < width && place.y < height;
  const { prePaint, paintGoal } = map;
  return {
    ...map,
    width,
    height,
    robot: { x: Math.min(x, width - 1), y: Math.min(y, height - 1), dir },
    cells: Object.fromEntries(
      placedCells(map)
        .filter(isInside)
        .map((placed) => [cellKey(placed.x, placed.y), placed.cell]),
    ),
    ...(prePaint && { prePaint: prePaint.filter(isInside) }),
    ...(paintGoal && {
      paintGoal: { ...paintGoal, positions: paintGoal.positions.filter(isInside) },
    }),
  };
}

/** A quarter turn to the right. */
export const turnRobot = (map: PuzzleMap): PuzzleMap => {
  const next = DIRECTIONS[(DIRECTIONS.indexOf(map.robot.dir) + 1) % DIRECTIONS.length]!;
  return { ...map, robot: { ...map.robot, dir: next } };
};

export const clearMap = (map: PuzzleMap): PuzzleMap =>
  Object.keys(map.cells).length === 0 ? map : { ...map, cells: {} };

export const countPieces = (map: PuzzleMap): number =>
  Object.values(map.cells).filter(({ kind }) => kind === 'piece').length;
