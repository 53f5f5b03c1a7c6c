import { DIRECTION_DELTA, TURN_RIGHT } from '../../engine/directions.ts';
import { isBlockingTile } from '../../engine/tile-types.ts';
import type { GridWorld } from '../../engine/world.ts';
import { DIRECTIONS, type Direction, type GridPos } from '../../engine/world-config.ts';
import { cellKey, cellOf } from '../levels/level.ts';
import type { PuzzleGame, PuzzleState } from './puzzle-flow.ts';
import { frontCell } from './rules.ts';

/** The levels that lead the child by the hand. */
export const TUTORIALS = ['c1-1', 'c1-2'];

/** The next press that leads to the piece, or with the piece to its slot. */
export interface TutorialStep {
  readonly next: 'forward' | 'turnLeft' | 'turnRight' | 'pickUp' | 'putDown';
  readonly goal: GridPos;
  readonly isCarrying: boolean;
}

export function nextTutorialStep(
  slots: PuzzleGame['slots'],
  { world, carried, delivered }: Pick<PuzzleState, 'world' | 'carried' | 'delivered'>,
): TutorialStep | undefined {
  const isCarrying = carried !== null;
  const goal = isCarrying
    ? cellsOf(slots.keys()).find(({ x, y }) => !delivered.some(({ key }) => key === cellKey(x, y)))
    : nearest(cellsOf(world.items.keys()), world.robot.position);
  if (!goal) return undefined;
  const front = frontCell(world);
  const isReached = front.x === goal.x && front.y === goal.y;
  const next = isReached ? (isCarrying ? 'putDown' : 'pickUp') : stepTowards(world, goal);
  return { next, goal, isCarrying };
}

const cellsOf = (keys: Iterable<string>): GridPos[] => [...keys].map(cellOf);

const distance = (a: GridPos, b: GridPos) => Math.abs(a.x - b.x) + Math.abs(a.y - b.y);

const nearest = (cells: readonly GridPos[], from: GridPos): GridPos | undefined =>
  cells.toSorted((a, b) => distance(a, from) - distance(b, from))[0];

function stepTowards(world: GridWorld, goal: GridPos): 'forward' | 'turnLeft' | 'turnRight' {
  const { position, direction: facing } = world.robot;
  const isOpen = (direction: Direction): boolean => {
    const { x, y } = DIRECTION_DELTA[direction];
    const cell = { x: position.x + x, y: position.y + y };
    if (cell.x === goal.x && cell.y === goal.y) return true;
    const tile = world.getTile(cell.x, cell.y);
    return tile !== undefined && !isBlockingTile(tile.type) && tile.type !== 'water';
  };
  const [dx, dy] = [goal.x - position.x, goal.y - position.y];
  const across: Direction[] = dx === 0 ? [] : [dx > 0 ? 'east' : 'west'];
  const along: Direction[] = dy === 0 ? [] : [dy > 0 ? 'south' : 'north'];
  const wanted = Math.abs(dx) >= Math.abs(dy) ? [...across, ...along] : [...along, ...across];
  // If the direct ways are blocked, any other will do, preferably without a turn.
  const way = [...wanted, facing, ...DIRECTIONS].find(isOpen);
  if (way === facing) return 'forward';
  return !way || way === TURN_RIGHT[facing] ? 'turnRight' : 'turnLeft';
}
