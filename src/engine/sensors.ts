import { DIRECTION_DELTA, TURN_LEFT, TURN_RIGHT } from './directions.ts';
import { COLOR_NAME_TO_ID, type PaintColorId } from './paint-colors.ts';
import { normalizeSensorName, normalizeSensorTable } from './program-words.ts';
import { isBlockingTile } from './tile-types.ts';
import type { GridTile, GridWorld } from './world.ts';
import type { GridPos } from './world-config.ts';

/**
 * What the robot can tell about its surroundings. Sensors only look; programs reach them by the
 * names in the three tables below.
 */

/** How far the robot sees: `front`, `back`, `left` and `right`, in cells. */
const FAR_DISTANCE_CAP = 99;
/** The `distance...` sensors and the sensors panel see less far. */
export const DISTANCE_CAP = 20;

export type RobotSide = 'front' | 'left' | 'right' | 'back';
/** The sides on which the robot sees things; behind it, it feels only mines and distances. */
type VisibleSide = Exclude<RobotSide, 'back'>;

type BooleanSensor = (world: GridWorld) => boolean;
type NumericSensor = (world: GridWorld) => number;
type StringSensor = (world: GridWorld) => string;

/** The unit step towards a side of the robot. */
export function sideDelta(world: GridWorld, side: RobotSide): GridPos {
  const { direction } = world.robot;
  switch (side) {
    case 'front':
      return DIRECTION_DELTA[direction];
    case 'left':
      return DIRECTION_DELTA[TURN_LEFT[direction]];
    case 'right':
      return DIRECTION_DELTA[TURN_RIGHT[direction]];
    case 'back':
      return DIRECTION_DELTA[TURN_LEFT[TURN_LEFT[direction]]];
  }
}

function cellAt(world: GridWorld, side: RobotSide): GridPos {
  const { x, y } = world.robot.position;
  const delta = sideDelta(world, side);
  return { x: x + delta.x, y: y + delta.y };
}

function tileAt(world: GridWorld, side: RobotSide): GridTile | undefined {
  const { x, y } = cellAt(world, side);
  return world.getTile(x, y);
}

const tileHere = (world: GridWorld): GridTile | undefined =>
  world.getTile(world.robot.position.x, world.robot.position.y);

// The grid's edge is a wall; water is neither a wall nor clear.
const isClear = (tile: GridTile | undefined): boolean =>
  tile !== undefined && tile.type !== 'water' && !isBlockingTile(tile.type);
const isWall = (tile: GridTile | undefined): boolean => !tile || isBlockingTile(tile.type);
const isWater = (tile: GridTile | undefined): boolean => tile?.type === 'water';

/** Any paint counts when no colour is asked for. */
const hasPaint = (tile: GridTile | undefined, color?: PaintColorId): boolean =>
  tile?.paint !== undefined && (color === undefined || tile.paint === color);

export const frontIsClear: BooleanSensor = (world) => isClear(tileAt(world, 'front'));
export const leftIsClear: BooleanSensor = (world) => isClear(tileAt(world, 'left'));
export const rightIsClear: BooleanSensor = (world) => isClear(tileAt(world, 'right'));
export const wallAhead: BooleanSensor = (world) => isWall(tileAt(world, 'front'));
export const wallLeft: BooleanSensor = (world) => isWall(tileAt(world, 'left'));
export const wallRight: BooleanSensor = (world) => isWall(tileAt(world, 'right'));
export const waterAhead: BooleanSensor = (world) => isWater(tileAt(world, 'front'));
export const waterLeft: BooleanSensor = (world) => isWater(tileAt(world, 'left'));
export const waterRight: BooleanSensor = (world) => isWater(tileAt(world, 'right'));

export const onTarget: BooleanSensor = (world) => tileHere(world)?.type === 'target';
export const onPaint = (world: GridWorld, color?: PaintColorId): boolean =>
  hasPaint(tileHere(world), color);
export const isCarrying: BooleanSensor = (world) => world.robot.carrying !== undefined;

/** An item lies on the robot's cell; baskets and animals count as well as what can be picked up. */
export const itemHere: BooleanSensor = (world) =>
  world.getItem(world.robot.position.x, world.robot.position.y) !== undefined;

export function itemAt(world: GridWorld, side: VisibleSide): boolean {
  const { x, y } = cellAt(world, side);
  return world.isInBounds(x, y) && world.getItem(x, y) !== undefined;
}

export const targetAt = (world: GridWorld, side: VisibleSide): boolean =>
  tileAt(world, side)?.type === 'target';

export const paintAt = (world: GridWorld, side: VisibleSide, color?: PaintColorId): boolean =>
  hasPaint(tileAt(world, side), color);

/** A live mine lies on that side; a defused one does not count. */
export function mineAt(world: GridWorld, side: RobotSide): boolean {
  const { x, y } = cellAt(world, side);
  return world.hasLiveMine(x, y);
}

const mineNear: BooleanSensor = (world) =>
  mineAt(world, 'front') ||
  mineAt(world, 'left') ||
  mineAt(world, 'right') ||
  mineAt(world, 'back');

/** The mines on the eight cells around the robot, defused ones included. */
export const minesAroundRobot: NumericSensor = (world) =>
  world.minesAround(world.robot.position.x, world.robot.position.y);

export const liveMinesLeft: NumericSensor = (world) => world.liveMineCount;

/** How many steps of (dx, dy) are free before a wall, water or the grid's edge; `cap` at most. */
export function freeCellsAlong(
  world: GridWorld,
  dx: number,
  dy: number,
  cap = FAR_DISTANCE_CAP,
): number {
  let { x, y } = world.robot.position;
  for (let free = 0; free < cap; free++) {
    x += dx;
    y += dy;
    if (!isClear(world.getTile(x, y))) return free;
  }
  return cap;
}

/** The free cells towards a side of the robot. */
export function freeDistanceToward(world: GridWorld, side: RobotSide, cap?: number): number {
  const delta = sideDelta(world, side);
  return freeCellsAlong(world, delta.x, delta.y, cap);
}

const positionX: NumericSensor = (world) => world.robot.position.x;
/** Children count rows from the ground up: the bottom row is 0. */
const positionY: NumericSensor = (world) => world.height - 1 - world.robot.position.y;
const bumperFront: NumericSensor = (world) => (wallAhead(world) ? 1 : 0);
const colorSensor = (world: GridWorld): PaintColorId | 'none' => tileHere(world)?.paint ?? 'none';

/** A sensor and its names, separated by blanks. */
type SensorRow<Sensor> = readonly [sensor: Sensor, names: string];

const byName = <Sensor>(rows: readonly SensorRow<Sensor>[]): [name: string, sensor: Sensor][] =>
  rows.flatMap(([sensor, names]) =>
    names.split(' ').map((name): [string, Sensor] => [name, sensor]),
  );

/** Hebrew, Arabic and Persian words begin with this letter or a later one. */
const FIRST_EASTERN_LETTER = '\u0590';

/** Every colour word makes sensors of its own: `frontIsRed`, `on_blue`, «جلو_قرمز». */
export const colorSensors = (): [name: string, sensor: BooleanSensor][] =>
  Array.from(COLOR_NAME_TO_ID).flatMap(([word, color]) => {
    const persian = (prefix: string) => (word >= FIRST_EASTERN_LETTER ? ` ${prefix}${word}` : '');
    return byName<BooleanSensor>([
      [(w) => paintAt(w, 'front', color), `frontis${word}${persian('جلو_')}`],
      [(w) => paintAt(w, 'left', color), `leftis${word}${persian('چپ_')}`],
      [(w) => paintAt(w, 'right', color), `rightis${word}${persian('راست_')}`],
      [(w) => onPaint(w, color), `on${word} is${word}${persian('روی_')}`],
    ]);
  });

export const BOOLEAN_SENSORS = normalizeSensorTable<BooleanSensor>([
  ...byName<BooleanSensor>([
    [wallAhead, 'جلو_دیوار جلو_مانع'],
    [wallAhead, 'wall_ahead is_wall_ahead front_is_wall front_is_obstacle'],
    [wallLeft, 'چپ_دیوار چپ_مانع'],
    [wallLeft, 'wall_left is_wall_left left_is_wall left_is_obstacle'],
    [wallRight, 'راست_دیوار راست_مانع'],
    [wallRight, 'wall_right is_wall_right right_is_wall right_is_obstacle'],
    [waterAhead, 'جلو_آب water_ahead is_water_ahead front_is_water'],
    [waterLeft, 'چپ_آب water_left is_water_left left_is_water'],
    [waterRight, 'راست_آب water_right is_water_right right_is_water'],
    [frontIsClear, 'جلو_باز front_is_clear'],
    [leftIsClear, 'چپ_باز left_is_clear'],
    [rightIsClear, 'راست_باز right_is_clear'],
    [onTarget, 'روی_هدف on_target is_on_target'],
    [(w) => targetAt(w, 'front'), 'front_is_target'],
    [(w) => targetAt(w, 'left'), 'left_is_target'],
    [(w) => targetAt(w, 'right'), 'right_is_target'],
    [isCarrying, 'دست_پر holding is_carrying_item'],
    [itemHere, 'روی_آیتم on_item is_on_item'],
    [(w) => itemAt(w, 'front'), 'جلو_نشونه front_is_item front_is_beacon front_is_diamond'],
    [(w) => itemAt(w, 'left'), 'چپ_نشونه left_is_item left_is_beacon left_is_diamond'],
    [(w) => itemAt(w, 'right'), 'راست_نشونه right_is_item right_is_beacon right_is_diamond'],
    [(w) => onPaint(w), 'روی_رنگ on_paint is_on_paint is_painted has_color'],
    [(w) => paintAt(w, 'front'), 'front_is_paint front_is_painted front_has_color'],
    [(w) => paintAt(w, 'left'), 'left_is_paint left_is_painted left_has_color'],
    [(w) => paintAt(w, 'right'), 'right_is_paint right_is_painted right_has_color'],
    [(w) => mineAt(w, 'front'), 'جلو_مین جلو_بمب'],
    [(w) => mineAt(w, 'front'), 'mine_ahead bomb_ahead front_is_mine front_is_bomb'],
    [(w) => mineAt(w, 'left'), 'چپ_مین چپ_بمب mine_left left_is_mine left_is_bomb'],
    [(w) => mineAt(w, 'right'), 'راست_مین راست_بمب mine_right right_is_mine right_is_bomb'],
    [(w) => mineAt(w, 'back'), 'عقب_مین mine_behind back_is_mine'],
    [mineNear, 'مین_نزدیک mine_near'],
  ]),
  ...colorSensors(),
]);

export const NUMERIC_SENSORS = normalizeSensorTable<NumericSensor>(
  byName<NumericSensor>([
    [(w) => freeDistanceToward(w, 'front'), 'جلو_فاصله front'],
    [(w) => freeDistanceToward(w, 'back'), 'back'],
    [(w) => freeDistanceToward(w, 'left'), 'left'],
    [(w) => freeDistanceToward(w, 'right'), 'right'],
    [(w) => freeDistanceToward(w, 'front', DISTANCE_CAP), 'distance_front'],
    [(w) => freeDistanceToward(w, 'back', DISTANCE_CAP), 'distance_back'],
    [(w) => freeDistanceToward(w, 'left', DISTANCE_CAP), 'distance_left'],
    [(w) => freeDistanceToward(w, 'right', DISTANCE_CAP), 'distance_right'],
    [positionX, 'position_x'],
    [positionY, 'position_y'],
    [bumperFront, 'bumper_front'],
    [minesAroundRobot, 'مین_اطراف مین_دور mines_around bombs_around mine_count'],
    [liveMinesLeft, 'مین_مونده مین_مانده mines_left bombs_left'],
  ]),
);

export const STRING_SENSORS = normalizeSensorTable<StringSensor>([['color_sensor', colorSensor]]);

export const findBooleanSensor = (name: string): BooleanSensor | undefined =>
  BOOLEAN_SENSORS.get(normalizeSensorName(name));
export const findNumericSensor = (name: string): NumericSensor | undefined =>
  NUMERIC_SENSORS.get(normalizeSensorName(name));
export const findStringSensor = (name: string): StringSensor | undefined =>
  STRING_SENSORS.get(normalizeSensorName(name));

/** The readout of the sensors panel; every value is that of the sensor of the same name. */
export interface SensorSnapshot {
  readonly positionX: number;
  readonly positionY: number;
  readonly distanceFront: number;
  readonly distanceBack: number;
  readonly distanceLeft: number;
  readonly distanceRight: number;
  readonly bumperFront: number;
  readonly colorSensor: PaintColorId | 'none';
}

export const sensorSnapshot = (world: GridWorld): SensorSnapshot => ({
  positionX: positionX(world),
  positionY: positionY(world),
  distanceFront: freeDistanceToward(world, 'front', DISTANCE_CAP),
  distanceBack: freeDistanceToward(world, 'back', DISTANCE_CAP),
  distanceLeft: freeDistanceToward(world, 'left', DISTANCE_CAP),
  distanceRight: freeDistanceToward(world, 'right', DISTANCE_CAP),
  bumperFront: bumperFront(world),
  colorSensor: colorSensor(world),
});
