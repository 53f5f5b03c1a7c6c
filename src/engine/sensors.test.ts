/*
 * Checks the sensors through the names that programs use, so the name tables and their normalizing
 * are tested along with the sensors themselves. Small worlds come from two sources: a 3 by 3 grid
 * with one thing placed relative to the robot, and maps drawn as text, with rows separated by
 * slashes. Each sensor is looked up by name and then called with such a world. The last test
 * compares the readout of the panel with the same kind of world.
 */
import { expect, test } from 'vitest';
import { drawnWorld } from './drawn-map.ts';
import {
  findBooleanSensor,
  findNumericSensor,
  findStringSensor,
  type RobotSide,
  sensorSnapshot,
} from './sensors.ts';
import { GridWorld } from './world.ts';
import { DIRECTIONS, type Direction, type WorldConfig } from './world-config.ts';

type Thing = 'wall' | 'water' | 'item' | 'target' | 'red' | 'mine' | 'nothing';

/** The middle cell and its neighbours, clockwise from the north. */
const HERE = { x: 1, y: 1 };
/**
 * The order has to match that of DIRECTIONS, since worldWith uses an index of DIRECTIONS to pick a
 * cell here.
 */
const RING = [
  { x: 1, y: 0 },
  { x: 2, y: 1 },
  { x: 1, y: 2 },
  { x: 0, y: 1 },
];
/**
 * The index of a side is the number of quarter turns clockwise from the robot's facing.
 */
const CLOCKWISE: RobotSide[] = ['front', 'right', 'back', 'left'];

/** A world of 3 by 3 with the robot in the middle and one thing beside or under it. */
function worldWith(thing: Thing, side: RobotSide | 'here', direction: Direction): GridWorld {
  // Adding the two indexes turns a side of the robot into a cell of the grid. Direction index 3
  // with 'left', also 3, gives 6 % 4 = 2, the cell { x: 1, y: 2 }; without the remainder the index
  // would run past the ring.
  const position =
    side === 'here'
      ? HERE
      : RING[(DIRECTIONS.indexOf(direction) + CLOCKWISE.indexOf(side)) % RING.length];
  const contents: Record<Thing, Partial<WorldConfig>> = {
    wall: { walls: [position] },
    water: { water: [position] },
    item: { items: [{ position, item: { type: 'basket' } }] },
    target: { targets: [position] },
    red: { paint: [{ position, color: 'red' }] },
    mine: { mines: [position] },
    nothing: {},
  };
  return new GridWorld({
    width: 3,
    height: 3,
    robot: { position: HERE, direction },
    ...contents[thing],
  });
}

test('every name finds the sensor of its thing on its side, whichever way the robot faces', () => {
  // Names stand here with and without underscores and in mixed case, because the lookup has to
  // bring them all to one form.
  const cases: [thing: Thing, side: RobotSide | 'here', names: string][] = [
    ['wall', 'front', 'جلو_دیوار جلو_مانع wall_ahead iswallahead front_is_wall frontisobstacle'],
    ['wall', 'left', 'چپ_دیوار چپ_مانع wall_left iswallleft left_is_wall leftisobstacle'],
    ['wall', 'right', 'راست_دیوار راست_مانع wall_right iswallright right_is_wall rightisobstacle'],
    ['water', 'front', 'جلو_آب water_ahead iswaterahead front_is_water frontiswater'],
    ['water', 'left', 'چپ_آب water_left iswaterleft leftiswater'],
    ['water', 'right', 'راست_آب water_right iswaterright rightiswater'],
    ['item', 'front', 'جلو_نشونه frontisbeacon frontisdiamond frontisitem'],
    ['item', 'left', 'چپ_نشونه leftisbeacon leftisdiamond leftisitem'],
    ['item', 'right', 'راست_نشونه rightisbeacon rightisdiamond rightisitem'],
    ['item', 'here', 'روی_آیتم on_item isonitem'],
    ['target', 'front', 'frontistarget'],
    ['target', 'left', 'leftistarget'],
    ['target', 'right', 'rightistarget'],
    ['target', 'here', 'روی_هدف on_target isontarget'],
    ['red', 'front', 'frontispaint frontispainted fronthascolor frontIsRed front_is_red جلو_قرمز'],
    ['red', 'left', 'leftispaint leftispainted lefthascolor leftIsRed چپ_قرمز'],
    ['red', 'right', 'rightispaint rightispainted righthascolor right_is_red راست_قرمز'],
    ['red', 'here', 'روی_رنگ on_paint isonpaint ispainted hascolor on_red isRed روی_قرمز'],
    ['mine', 'front', 'جلو_مین جلو_بمب mine_ahead frontismine frontisbomb bomb_ahead'],
    ['mine', 'left', 'چپ_مین چپ_بمب mine_left leftismine leftisbomb'],
    ['mine', 'right', 'راست_مین راست_بمب mine_right rightismine rightisbomb'],
    ['mine', 'back', 'عقب_مین mine_behind backismine'],
  ];
  for (const direction of DIRECTIONS) {
    for (const [thing, side, names] of cases) {
      for (const name of names.split(' ')) {
        // Each name is tried with its thing in all five places, so a sensor that looks to a wrong
        // side fails twice: once where it should be true and once where it should be false. An
        // unknown name gives undefined, which fails too, even where false is expected.
        for (const place of ['here', ...CLOCKWISE] as const) {
          expect(
            findBooleanSensor(name)?.(worldWith(thing, place, direction)),
            `${name}, facing ${direction}, ${thing} at ${place}`,
          ).toBe(place === side);
        }
      }
    }
  }
});

test('a side is clear unless a wall, water or the edge is there', () => {
  // The escapes put zero-width non-joiners into the name, which the lookup has to ignore.
  for (const [side, names] of [
    ['front', 'جلو_باز frontisclear Front_Is_Clear FRONTISCLEAR front\u200C_is\u200Cclear'],
    ['left', 'چپ_باز leftIsClear'],
    ['right', 'راست_باز right_is_clear'],
  ] as const) {
    for (const name of names.split(' ')) {
      const isClear = findBooleanSensor(name)!;
      const clear = (thing: Thing) => isClear(worldWith(thing, side, 'east'));
      expect(
        ['nothing', 'item', 'mine', 'target', 'red'].map((thing) => clear(thing as Thing)),
        name,
      ).toEqual([true, true, true, true, true]);
      // On a map of a single cell the front, left and right all lie beyond the edge, so one world
      // serves the three sides.
      expect([clear('wall'), clear('water'), isClear(drawnWorld('^'))], name).toEqual([
        false,
        false,
        false,
      ]);
    }
  }
});

test('the edge of the grid is a wall, not water', () => {
  // The robot stands in the top row and faces up, so the cell ahead does not exist.
  const world = drawnWorld('.^./...');
  const values = ['wall_ahead', 'water_ahead', 'front_is_item', 'front_is_painted'].map((name) =>
    findBooleanSensor(name)?.(world),
  );
  expect(values).toEqual([true, false, false, false]);
  expect(['front', 'bumperfront'].map((name) => findNumericSensor(name)?.(world))).toEqual([0, 1]);
});

test('a colour sensor sees its own colour only, by any of its words', () => {
  // The robot stands on rainbow and faces gray, so a sensor that mixes up the two cells gives a
  // wrong answer.
  const world = drawnWorld('.>.', {
    paint: [
      { position: { x: 1, y: 0 }, color: 'rainbow' },
      { position: { x: 2, y: 0 }, color: 'gray' },
    ],
  });
  // The undefined rows are names without a sensor: an unknown colour, a Persian prefix with an
  // English colour word, and a property name that plain objects inherit.
  const cases: [name: string, value: boolean | undefined][] = [
    ['frontIsGray', true],
    ['front_is_grey', true],
    ['جلو_طوسی', true],
    ['front_is_red', false],
    ['on_rainbow', true],
    ['روی_رنگین\u200Cکمان', true],
    ['روی_رنگینکمان', true],
    ['is_gray', false],
    ['front_is_mauve', undefined],
    ['جلو_red', undefined],
    ['constructor', undefined],
  ];
  for (const [name, value] of cases) expect(findBooleanSensor(name)?.(world), name).toBe(value);
});

test('number sensors give free cells, the position from the bottom row and mines', () => {
  const long = drawnWorld(`>${'.'.repeat(30)}`);
  // The robot is at x 1, y 1 and faces right. Ahead, the cells at x 2, 3 and 4 are free and x 5 is
  // water, which gives 3; to its right the mine in the bottom row does not block, which gives 2.
  // With four rows, y 1 counts as 4 - 1 - 1 = 2 from the bottom.
  const room = drawnWorld('......./.>.g.~./m....../.m.....');
  const mines = drawnWorld('m../.>m/...');
  // Defusing the mine ahead separates the two counts: it still belongs to the 2 mines around the
  // robot, but only 1 live mine is left.
  mines.defuseMine(2, 1);
  const cases: [world: GridWorld, names: string, value: number][] = [
    [long, 'front', 30],
    [long, 'distancefront distance_front', 20],
    [long, 'back distanceback left distanceleft', 0],
    [drawnWorld(`>${'.'.repeat(120)}`), 'front', 99],
    [room, 'front جلو_فاصله distancefront', 3],
    [room, 'back distanceback left distanceleft', 1],
    [room, 'right distanceright', 2],
    [room, 'positionx', 1],
    [room, 'positiony', 2],
    [room, 'bumperfront', 0],
    [mines, 'مین_اطراف مین_دور minesaround bombsaround mine_count', 2],
    [mines, 'مین_مونده مین_مانده minesleft bombsleft', 1],
  ];
  for (const [world, names, value] of cases) {
    for (const name of names.split(' ')) {
      expect(findNumericSensor(name)?.(world), name).toBe(value);
    }
  }
  expect(findNumericSensor('constructor')).toBeUndefined();

  const near = findBooleanSensor('mine_near');
  expect(near).toBe(findBooleanSensor('مین_نزدیک'));
  // In the first world the closest mine touches the robot only at a corner, in the second the mine
  // ahead is defused, and in the third a live one lies behind.
  expect([near?.(room), near?.(mines), near?.(drawnWorld('m>'))]).toEqual([false, false, true]);
});

test('the readout shows the sensors of the same names', () => {
  // The wall ahead gives distance 0 and bumper 1, the top edge on the left gives 0, and the robot
  // in the upper of two rows has positionY 2 - 1 - 0 = 1.
  const world = drawnWorld('.>#/...');
  expect(sensorSnapshot(world)).toEqual({
    positionX: 1,
    positionY: 1,
    distanceFront: 0,
    distanceBack: 1,
    distanceLeft: 0,
    distanceRight: 1,
    bumperFront: 1,
    colorSensor: 'none',
  });
  // The snapshot is taken anew on each call, so it shows paint that was added after the first one.
  world.setPaint(1, 0, 'red');
  expect(sensorSnapshot(world).colorSensor).toBe('red');
  expect(findStringSensor('colorSensor')?.(world)).toBe('red');

  const holding = findBooleanSensor('دست_پر')!;
  expect(holding(world)).toBe(false);
  world.robot.carrying = { type: 'gem' };
  for (const name of ['دست_پر', 'holding', 'isCarryingItem']) {
    expect(findBooleanSensor(name)?.(world), name).toBe(true);
  }
});
