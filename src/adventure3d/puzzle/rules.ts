import { DIRECTION_DELTA } from '../../engine/directions.ts';
import { isPickable } from '../../engine/item-types.ts';
import { lowerLatin, START_PAINT_WORDS } from '../../engine/program-words.ts';
import type { Program } from '../../engine/syntax.ts';
import type { GridWorld } from '../../engine/world.ts';
import type { GridPos, WorldConfig } from '../../engine/world-config.ts';
import {
  cellKey,
  type LevelPiece,
  type MapCellKind,
  type PuzzleMap,
  placedCells,
  WALL_KINDS,
} from '../levels/level.ts';

/**
 * What the puzzles add to the rules of the grid: pieces are taken from the cell in front of the robot
 * and put down there, and a painted goal is painted all at once.
 * `PuzzleGame` judges when a puzzle is solved.
 */

/** A piece stands in the way like a wall, and is taken from the cell beside it. */
export function mapToWorldConfig(map: PuzzleMap): WorldConfig {
  const placed = placedCells(map);
  const cellsOf = (...kinds: MapCellKind[]): GridPos[] =>
    placed.filter(({ cell }) => kinds.includes(cell.kind)).map(({ x, y }) => ({ x, y }));
  return {
    width: map.width,
    height: map.height,
    robot: { position: { x: map.robot.x, y: map.robot.y }, direction: map.robot.dir },
    walls: cellsOf(...WALL_KINDS),
    water: cellsOf('water'),
    targets: cellsOf('target'),
    items: cellsOf('piece').map((position) => ({ position, item: { type: 'gem' } })),
    ...(map.prePaint && {
      paint: map.prePaint.map(({ x, y, color }) => ({ position: { x, y }, color })),
    }),
  };
}

/** The slots of a map, each with the column of the chessboard that a pawn in it fills. */
export const targetFiles = (map: PuzzleMap): Map<string, number> =>
  new Map(
    placedCells(map)
      .filter(({ cell }) => cell.kind === 'target')
      .map(({ x, y, cell }) => [cellKey(x, y), cell.file ?? Math.min(7, Math.max(0, x))]),
  );

export const piecesByCell = (map: PuzzleMap): Map<string, LevelPiece> =>
  new Map(
    placedCells(map).flatMap(({ x, y, cell }) =>
      cell.kind === 'piece' && cell.pieceType
        ? [[cellKey(x, y), { type: cell.pieceType, tone: cell.tone ?? 'dark' }] as const]
        : [],
    ),
  );

export function frontCell({ robot }: GridWorld): GridPos {
  const { x, y } = DIRECTION_DELTA[robot.direction];
  return { x: robot.position.x + x, y: robot.position.y + y };
}

/**
 * Brings the piece in front of the robot under its hand, where `pickUp` takes it, and unblocks the
 * cell in front. Returns that cell, or undefined if there was no piece to bring.
 */
export function pickUpFromFront(
  world: GridWorld,
  refuseWhileCarrying: boolean,
): GridPos | undefined {
  const { position, carrying } = world.robot;
  if ((refuseWhileCarrying && carrying) || world.getItem(position.x, position.y)) return undefined;
  const front = frontCell(world);
  const item = world.getItem(front.x, front.y);
  if (!item || !isPickable(item)) return undefined;
  world.setItem(position.x, position.y, item);
  world.setItem(front.x, front.y, undefined);
  world.setTileType(front.x, front.y, 'empty');
  return front;
}

interface PutDown {
  /** Into a slot, onto free floor, or nowhere: then the robot holds the piece again. */
  readonly kind: 'slot' | 'loose' | 'blocked';
  readonly front: GridPos;
  readonly frontKey: string;
}

/** Moves what `putDown` left under the robot to the front cell. A piece blocks it like a wall. */
export function putDownInFront(world: GridWorld, isFreeSlot: (key: string) => boolean): PutDown {
  const front = frontCell(world);
  const frontKey = cellKey(front.x, front.y);
  const isFree =
    world.getTile(front.x, front.y)?.type === 'empty' && !world.getItem(front.x, front.y);
  const kind = isFreeSlot(frontKey) ? 'slot' : isFree ? 'loose' : 'blocked';

  const { x, y } = world.robot.position;
  world.setItem(x, y, undefined);
  if (kind === 'blocked') world.robot.carrying = { type: 'gem' };
  else world.setTileType(front.x, front.y, 'wall');
  if (kind === 'loose') world.setItem(front.x, front.y, { type: 'gem' });
  return { kind, front, frontKey };
}

const startsPainting = (program: Program): boolean =>
  program.some((node) => {
    switch (node.kind) {
      case 'Command':
        return START_PAINT_WORDS.has(lowerLatin(node.name));
      case 'If':
        return startsPainting(node.thenBody) || startsPainting(node.elseBody ?? []);
      case 'Assign':
        return false;
      default:
        return startsPainting(node.body);
    }
  });

/** If the map has a paint colour, a program that never starts painting does so from its start. */
export const withAutoPaint = ({ autoPaint }: PuzzleMap, program: Program): Program =>
  !autoPaint || startsPainting(program)
    ? program
    : [
        {
          kind: 'Command',
          line: 1,
          name: 'start_paint',
          args: [{ kind: 'String', line: 1, value: autoPaint }],
        },
        ...program,
      ];

/** Gives every cell of the goal its colour; false where nothing is to be painted. */
export function paintWholeGoal(world: GridWorld, { paintGoal }: PuzzleMap): boolean {
  if (!paintGoal) return false;
  for (const { x, y } of paintGoal.positions) world.setPaint(x, y, paintGoal.color);
  return true;
}

/** On a map with cells to paint, only those cells can be painted. */
export function makeCanPaintAt({ paintGoal }: PuzzleMap): (x: number, y: number) => boolean {
  if (!paintGoal) return () => true;
  const cells = new Set(paintGoal.positions.map(({ x, y }) => cellKey(x, y)));
  return (x, y) => cells.has(cellKey(x, y));
}
