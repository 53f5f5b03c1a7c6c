/*
 * Checks MineLayer by reading back the children it leaves in its container, with no renderer
 * involved. Each test builds a small GridWorld, changes it by hand and calls draw again, since the
 * layer keeps its drawing while the world and decor stay the same. Helpers turn the children into
 * texts, coordinates and columns to compare.
 */
import { type Container, Text } from 'pixi.js';
import { beforeEach, expect, test, vi } from 'vitest';
import { GridWorld } from '../engine/world.ts';
import { DEFAULT_MAP_CUSTOMIZATION } from '../looks/map-customization.ts';
import { MineLayer } from './mines.ts';
import { MODE_PALETTES } from './theme-colors.ts';
import type { WorldDecor } from './world-decor.ts';

// PixiJS reads `navigator` as it loads, and the counts read the screen's pixel ratio.
vi.hoisted(() => {
  vi.stubGlobal('navigator', { userAgent: '' });
  vi.stubGlobal('devicePixelRatio', 1);
});

/**
 * One object serves every draw, because the layer compares the decor by identity and an equal copy
 * would make it start over.
 */
const DECOR: WorldDecor = {
  theme: MODE_PALETTES.firstStep,
  sticker: false,
  ink: 0,
  skin: 'none',
  map: DEFAULT_MAP_CUSTOMIZATION,
};

/** Two mines in a row of six cells; the robot starts between them. */
const makeWorld = (minesVisible = false) =>
  new GridWorld({
    width: 6,
    height: 1,
    robot: { position: { x: 1, y: 0 }, direction: 'east' },
    mines: [
      { x: 0, y: 0 },
      { x: 2, y: 0 },
    ],
    minesVisible,
  });

/**
 * draw needs both: the position picks the count that moves to the corner, the visited cells decide
 * which counts exist.
 */
const step = (world: GridWorld, x: number) => {
  world.robot.position = { x, y: 0 };
  world.markVisited(x, 0);
};

let layer: MineLayer;

beforeEach(() => {
  layer = new MineLayer();
});

/**
 * A count cell holds a square and a text, while a mine is a Graphics without children.
 */
const isCount = (child: Container) => child.children.length > 0;

/** Each count as its text and its place in the layer. */
const shownCounts = () =>
  layer.container.children.filter(isCount).map((cell) => {
    const text = cell.children.find((child) => child instanceof Text)!;
    return [text.text, cell.x + text.x, cell.y + text.y];
  });

/** The columns of the flags and mines in sight. */
const shownMines = () =>
  layer.container.children
    .filter((child) => !isCount(child) && child.visible)
    .map(({ x }) => Math.floor(x / 72));

test('counts follow the robot and make room where it stands', () => {
  const world = makeWorld();
  layer.draw(world, DECOR, false);
  // Cell 1 has a mine on either side; its corner is at 72 + 0.78 * 72 = 128.16 and 0.22 * 72 =
  // 15.84.
  expect(shownCounts()).toEqual([['2', 128.16, 15.84]]);

  step(world, 2);
  step(world, 3);
  step(world, 4);
  layer.draw(world, DECOR, false);
  // Cell 2 was visited too, but it holds a mine and so gets no count.
  expect(shownCounts()).toEqual([
    ['2', 108, 36],
    ['1', 252, 36],
    ['✓', 344.16, 15.84],
  ]);
});

test('a defused mine shows as a flag, a live one only when exposed or visible from the start', () => {
  const world = makeWorld();
  layer.draw(world, DECOR, false);
  expect(shownMines()).toEqual([]);
  world.defuseMine(0, 0);
  layer.draw(world, DECOR, false);
  expect(shownMines()).toEqual([0]);
  // The defused one still counts.
  expect(shownCounts()[0]![0]).toBe('2');
  layer.draw(world, DECOR, true);
  expect(shownMines()).toEqual([0, 2]);

  layer.draw(makeWorld(), DECOR, false);
  expect(shownMines()).toEqual([]);
  layer.draw(makeWorld(true), DECOR, false);
  expect(shownMines()).toEqual([0, 2]);
});

test('a step keeps what is drawn, and a world without mines shows nothing', () => {
  const world = makeWorld();
  layer.draw(world, DECOR, false);
  const before = [...layer.container.children];
  step(world, 3);
  layer.draw(world, DECOR, false);
  // The new count slips in at index 1, below both mines, so membership is compared and not order.
  expect(layer.container.children).toEqual(expect.arrayContaining(before));
  expect(layer.container.children).toHaveLength(before.length + 1);

  const { width, height, robot } = makeWorld();
  // The old drawing is cleared before draw returns early for want of mines.
  layer.draw(new GridWorld({ width, height, robot }), DECOR, false);
  expect(layer.container.children).toEqual([]);
  expect(before.every((child) => child.destroyed)).toBe(true);
});
