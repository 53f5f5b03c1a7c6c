import { expect, test } from 'vitest';
import type { WorldConfig } from '../../engine/world-config.ts';
import {
  clearMap,
  type EditorState,
  resizeMap,
  toEditorState,
  toWorldConfig,
} from './editor-state.ts';
import { clearCell, type EditorTool, paintCell } from './editor-tools.ts';
import { DEFAULT_MAP } from './map-sizes.ts';

/** All that a cell holds, as "target gem robot". */
function contentOf(state: EditorState, x: number, y: number): string {
  const key = `${x},${y}`;
  const { walls, water, targets, blockers, items, robotPos } = state;
  return [
    walls.has(key) && 'wall',
    water.has(key) && 'water',
    targets.has(key) && 'target',
    blockers.get(key),
    items.get(key),
    robotPos.x === x && robotPos.y === y && 'robot',
  ]
    .filter(Boolean)
    .join(' ');
}

test.each<[EditorTool[], string]>([
  [['wall', 'wall'], ''],
  [['tree', 'rock'], 'rock'],
  [['tree', 'tree'], ''],
  [['water', 'target', 'gem'], 'target gem'],
  [['target', 'gem', 'gem'], 'target'],
  [['target', 'gem', 'egg'], 'target egg'],
  [['target', 'gem', 'target'], 'gem'],
  [['target', 'gem', 'snow'], 'snow'],
  [['target', 'gem', 'water'], 'water'],
  [['target', 'gem', 'wall', 'wall'], ''],
  [['wall', 'robot'], 'robot'],
  [['target', 'gem', 'robot', 'wall', 'water', 'crate'], 'target gem robot'],
  [['target', 'gem', 'robot', 'eraser'], 'robot'],
  [['rock', 'eraser'], ''],
])('the tools %j leave "%s"', (tools, content) => {
  const empty = toEditorState(DEFAULT_MAP);
  const painted = tools.reduce((state, tool) => paintCell(state, tool, 2, 1), empty);
  expect(contentOf(painted, 2, 1)).toBe(content);
  expect(contentOf(clearCell(painted, 2, 1), 2, 1)).toBe(content.includes('robot') ? 'robot' : '');
  expect(empty).toEqual(toEditorState(DEFAULT_MAP));
});

const FULL: WorldConfig = {
  width: 8,
  height: 6,
  robot: { position: { x: 6, y: 2 }, direction: 'north' },
  ...{ walls: [{ x: 3, y: 2 }], water: [{ x: 4, y: 2 }], targets: [{ x: 3, y: 3 }] },
  ...{ trees: [{ x: 0, y: 0 }], snow: [{ x: 0, y: 5 }], crates: [], rocks: [{ x: 7, y: 0 }] },
  items: [
    { position: { x: 1, y: 1 }, item: { type: 'zombie' } },
    { position: { x: 5, y: 5 }, item: { type: 'gem' } },
  ],
};

test('a map comes back from the board unchanged, except for what has no tool', () => {
  expect(toWorldConfig(toEditorState(FULL))).toEqual(FULL);
  const extra: WorldConfig = { ...FULL, mines: [{ x: 1, y: 1 }], minesVisible: true };
  expect(toWorldConfig(toEditorState(extra))).toEqual(FULL);
});

test('shrinking drops what lies outside and takes the robot to the corner', () => {
  expect(toWorldConfig(resizeMap(toEditorState(FULL), 4, 3))).toEqual({
    ...{ width: 4, height: 3, robot: { position: { x: 0, y: 0 }, direction: 'north' } },
    ...{ walls: [{ x: 3, y: 2 }], water: [], targets: [] },
    ...{ trees: [{ x: 0, y: 0 }], snow: [], crates: [], rocks: [] },
    items: [{ position: { x: 1, y: 1 }, item: { type: 'zombie' } }],
  });
  const { width, height } = toEditorState({ ...FULL, width: 64, height: 64 });
  expect([width, height]).toEqual([30, 20]);
  const smallest = resizeMap(toEditorState(FULL), 0, 0);
  expect([smallest.width, smallest.height]).toEqual([2, 1]);
});

test('clearing the map leaves its size and the robot', () => {
  const { width, height, robot } = FULL;
  expect(toWorldConfig(clearMap(toEditorState(FULL)))).toEqual(
    toWorldConfig(toEditorState({ width, height, robot })),
  );
});
