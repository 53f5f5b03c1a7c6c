import { describe, expect, test } from 'vitest';
import { levelOf } from '../rules/fake-play.ts';
import { getForestLevel } from './get-level.ts';
import { FOREST_LEVEL_SOURCES } from './written-levels.ts';

const LEVELS = [
  ['1-1', 111, 34, 3],
  ['1-2', 131, 42, 3],
  ['1-3', 122, 30, 3],
  ['1-4', 115, 18, 3],
  ['1-5', 114, 23, 3],
  ['1-6', 129, 28, 3],
  ['1-7', 117, 26, 3],
  ['1-8', 105, 15, 3],
  ['1-9', 134, 23, 3],
  ['1-10', 78, 14, 0],
  ['2-1', 94, 18, 3],
  ['2-2', 99, 11, 3],
  ['2-3', 103, 16, 3],
  ['2-4', 108, 20, 3],
  ['2-5', 111, 26, 3],
  ['2-6', 96, 15, 3],
  ['2-7', 88, 11, 3],
  ['2-8', 110, 12, 3],
  ['2-9', 126, 20, 3],
  ['2-10', 83, 14, 0],
  ['3-1', 97, 21, 3],
  ['3-2', 101, 19, 3],
  ['3-3', 93, 18, 3],
  ['3-4', 106, 15, 3],
  ['3-5', 103, 16, 3],
  ['3-6', 97, 18, 3],
  ['3-7', 94, 14, 3],
  ['3-8', 105, 17, 3],
  ['3-9', 118, 21, 3],
  ['3-10', 83, 13, 0],
  ['4-1', 90, 18, 3],
  ['4-2', 93, 12, 3],
  ['4-3', 95, 17, 3],
  ['4-4', 93, 13, 3],
  ['4-5', 107, 12, 3],
  ['4-6', 91, 11, 3],
  ['4-7', 94, 12, 3],
  ['4-8', 94, 11, 3],
  ['4-9', 107, 12, 3],
  ['4-10', 83, 14, 0],
] as const;

describe.each(LEVELS)('%s', (key, width, coins, gems) => {
  const [chapter, index] = key.split('-').map(Number) as [number, number];
  const level = getForestLevel(chapter, index);

  test(`has ${width} columns, ${coins} coins and ${gems} gems`, () => {
    expect(level).toMatchObject({ width, coins, gems, start: { x: 1, y: 11 } });
    expect(level.rows.map((row) => row.length)).toEqual(Array(16).fill(width));
    expect(getForestLevel(chapter, index)).toBe(level);
  });

  test('has the gates and signs it should', () => {
    const isBoss = index === 10;
    expect(level.gates).toHaveLength(isBoss ? 0 : index === 9 ? 3 : 2);
    expect(level.boss?.slots.length).toBe(isBoss ? 3 : undefined);
    expect(level.signs.map(({ kind }) => kind)).toEqual(isBoss ? ['owl'] : ['sign', 'owl']);
    expect(FOREST_LEVEL_SOURCES[chapter]![index - 1]!.segments.at(-1)).toEqual({ t: 'goal' });
  });
});

const flagOf = ({ rows }: { rows: readonly string[] }) => {
  const y = rows.findIndex((row) => row.includes('G'));
  return { x: rows[y]!.indexOf('G'), y };
};

test('things appear where the level’s source puts them', () => {
  const first = getForestLevel(1, 1);
  expect(first.gates).toEqual([
    { x: 59, slot: 0 },
    { x: 94, slot: 1 },
  ]);
  expect(flagOf(first)).toEqual({ x: 107, y: 9 });

  const boss = getForestLevel(1, 10);
  expect(boss.boss).toEqual({ x: 66, slots: [5, 4, 3] });
  expect(boss.rows[9]!.slice(50, 72)).toBe('.....==........==.....');
  expect(flagOf(boss)).toEqual({ x: 74, y: 11 });
});

/** The surface of the ground, column by column. */
const groundOf = (way: string) => {
  const { rows, width } = levelOf(way);
  return Array.from({ length: width }, (_, x) => rows.findIndex((row) => '#~^'.includes(row[x]!)));
};

test.each([
  ['a pit is three columns at most', 'gap 4', 4, [-1, -1, -1, 12]],
  ['so are spikes', 'spikes 4', 4, [12, 12, 12, 12]],
  ['a train has six', 'train 4', 9, [-1, 12]],
  ['stairs end at the lowest ground', 'stairs -4', 4, [13, 13, 13]],
  ['stairs climb', 'stairs 3', 4, [12, 11, 10, 9]],
  ['nothing rises out of sight', 'ladder 9, ladder 9, run 1', 12, [4, 4]],
  ['low water is one row deep', 'stairs -1, water 1', 6, [14, 13]],
])('%s', (_, way, from, rows) => {
  expect(groundOf(way).slice(from, from + rows.length)).toEqual(rows);
});

test('icicles hang from rock, seven rows above the ground', () => {
  const { rows, enemies } = levelOf('stairs 2, icicles 3');
  expect(enemies.map(({ x, y }) => [x, y])).toEqual([
    [7, 3],
    [9, 3],
  ]);
  expect(rows[2]!.slice(6, 11)).toBe('.###.');
});

test('a level without a flag gets one', () => {
  expect(levelOf('run 1')).toEqual(levelOf('run 1, goal'));
});
