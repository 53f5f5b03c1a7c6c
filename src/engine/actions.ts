import { DIRECTION_DELTA, TURN_LEFT, TURN_RIGHT } from './directions.ts';
import { isPickable } from './item-types.ts';
import type { PaintColorId } from './paint-colors.ts';
import type { ActionError } from './program-errors.ts';
import { isBlockingTile } from './tile-types.ts';
import type { GridWorld } from './world.ts';
import type { GridPos } from './world-config.ts';

/** A failed action has changed nothing. */
export type ActionResult =
  { readonly ok: true } | { readonly ok: false; readonly error: ActionError };

// The results are shared, so a run allocates none of its own.
const DONE: ActionResult = { ok: true };
const fail = (error: ActionError): ActionResult => ({ ok: false, error });
const WALL_AHEAD = fail('WALL_AHEAD');
const WATER_AHEAD = fail('WATER_AHEAD');
const OUT_OF_BOUNDS = fail('OUT_OF_BOUNDS');
const NO_MINE_AHEAD = fail('NO_MINE_AHEAD');
const NO_ITEM_HERE = fail('NO_ITEM_HERE');
const NOT_CARRYING = fail('NOT_CARRYING');
const TILE_OCCUPIED = fail('TILE_OCCUPIED');

/** Why the robot cannot stand on a cell. Items, mines and the follower never stop it. */
function refusal(world: GridWorld, x: number, y: number): ActionResult | undefined {
  const tile = world.getTile(x, y);
  if (!tile) return OUT_OF_BOUNDS;
  if (isBlockingTile(tile.type)) return WALL_AHEAD;
  return tile.type === 'water' ? WATER_AHEAD : undefined;
}

/** What every successful step does, whichever way it went. */
function land(world: GridWorld, x: number, y: number): ActionResult {
  const previous = world.robot.position;
  world.robot.position = { x, y };
  world.markVisited(x, y);
  stepFollower(world, previous);
  return DONE;
}

/** Steps along the facing: 1 forward, -1 backward, 2 a jump over the cell between. */
function moveAlong(world: GridWorld, cells: number): ActionResult {
  const { position, direction } = world.robot;
  const delta = DIRECTION_DELTA[direction];
  const x = position.x + cells * delta.x;
  const y = position.y + cells * delta.y;
  return refusal(world, x, y) ?? land(world, x, y);
}

export const moveForward = (world: GridWorld): ActionResult => moveAlong(world, 1);

/** A step backward; the robot keeps its facing. */
export const moveBackward = (world: GridWorld): ActionResult => moveAlong(world, -1);

/** Only the landing cell counts: the cell jumped over may hold anything and stays unvisited. */
export const jumpForward = (world: GridWorld): ActionResult => moveAlong(world, 2);

/** A diagonal step: along the facing (1 or -1) and to the robot's right (1 or -1). */
export function moveOffset(world: GridWorld, forward: 1 | -1, right: 1 | -1): ActionResult {
  const { position, direction } = world.robot;
  const ahead = DIRECTION_DELTA[direction];
  const aside = DIRECTION_DELTA[TURN_RIGHT[direction]];
  const straight = { x: position.x + forward * ahead.x, y: position.y + forward * ahead.y };
  const sideways = { x: position.x + right * aside.x, y: position.y + right * aside.y };
  const x = straight.x + sideways.x - position.x;
  const y = straight.y + sideways.y - position.y;
  const refused = refusal(world, x, y);
  if (refused) return refused;
  // The robot slips past one corner, but not between two.
  if (isClosed(world, straight) && isClosed(world, sideways)) return WALL_AHEAD;
  return land(world, x, y);
}

function isClosed(world: GridWorld, cell: GridPos): boolean {
  const tile = world.getTile(cell.x, cell.y);
  return !tile || isBlockingTile(tile.type);
}

export function turnLeft(world: GridWorld): ActionResult {
  world.robot.direction = TURN_LEFT[world.robot.direction];
  return DONE;
}

export function turnRight(world: GridWorld): ActionResult {
  world.robot.direction = TURN_RIGHT[world.robot.direction];
  return DONE;
}

/** Takes the cell's item. An item already in the hand is replaced and leaves the world. */
export function pickUp(world: GridWorld): ActionResult {
  const { x, y } = world.robot.position;
  const item = world.getItem(x, y);
  if (!item || !isPickable(item)) return NO_ITEM_HERE;
  world.robot.carrying = item;
  world.setItem(x, y, undefined);
  return DONE;
}

/** Lays the held item on an empty cell. On a basket or an animal, the item leaves the world. */
export function putDown(world: GridWorld): ActionResult {
  const { position, carrying } = world.robot;
  if (!carrying) return NOT_CARRYING;
  const receiver = world.getItem(position.x, position.y);
  if (receiver && isPickable(receiver)) return TILE_OCCUPIED;
  if (!receiver) world.setItem(position.x, position.y, carrying);
  world.robot.carrying = undefined;
  return DONE;
}

export function defuseAhead(world: GridWorld): ActionResult {
  const { position, direction } = world.robot;
  const delta = DIRECTION_DELTA[direction];
  return world.defuseMine(position.x + delta.x, position.y + delta.y) ? DONE : NO_MINE_AHEAD;
}

export function paintCurrentCell(world: GridWorld, color: PaintColorId): ActionResult {
  world.setPaint(world.robot.position.x, world.robot.position.y, color);
  return DONE;
}

export function eraseCurrentCell(world: GridWorld): ActionResult {
  world.setPaint(world.robot.position.x, world.robot.position.y, undefined);
  return DONE;
}

/** Brings the follower into the cell the robot has left; nothing on the way stops it. */
export function stepFollower(world: GridWorld, robotCameFrom: GridPos): void {
  const { follower } = world;
  if (!follower) return;
  const { x, y } = follower.position;
  follower.position = { ...robotCameFrom };
  const moved = x !== robotCameFrom.x || y !== robotCameFrom.y;
  if (follower.dropsBombs && moved && !world.getItem(x, y)) world.setItem(x, y, { type: 'bomb' });
}
