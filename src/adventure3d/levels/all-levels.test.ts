/*
 * Checks the finished road as data and then plays its puzzles. The first tests pin counts, ids,
 * places and titles, so a change in a chapter's tables shows up as a changed number. The last
 * group runs the real PuzzleGame on each board that has a sample solution, under fake timers, and
 * expects the sample to win while an empty program and the starter code do not.
 */
import { afterEach, beforeEach, describe, expect, test, vi } from 'vitest';
import { PuzzleGame } from '../puzzle/puzzle-flow.ts';
import { JOURNEY_BOUNDS } from '../road/rules.ts';
import { ALL_LEVELS, BONUS_LEVELS, CHAPTER_PUZZLES } from './all-levels.ts';
import { chapterOneMap, chapterOneTitle } from './chapter-one.ts';
import { generateWallMaze, isLevelMapSolvable } from './chapter-one-maps.ts';
import { BRIDGES, CHAPTERS, chapterLevelCount, chapterRegionAt } from './chapters.ts';
import { CHAPTER_ACTIONS } from './fights-and-runs.ts';
import { type AdventureLevel, type PuzzleMap, pickLevelVariant } from './level.ts';
import { programIn } from './programs.ts';

const idsOf = (levels: readonly AdventureLevel[]) => levels.map(({ id }) => id);
const levelOf = (id: string) => ALL_LEVELS.find((level) => level.id === id)!;

test('the road has 92 levels that give back 84 pieces, each in its chapter', () => {
  // Ids go through a Set, so two levels with the same id would bring the size below 92.
  expect(new Set(idsOf(ALL_LEVELS)).size).toBe(92);
  // 92 levels less the 8 chapter bosses, which give nothing back, leaves 84 pieces.
  expect(ALL_LEVELS.flatMap(({ pieces }) => pieces)).toHaveLength(84);
  const lengths = CHAPTERS.map(({ id }) => ALL_LEVELS.filter((it) => it.chapter === id).length);
  expect(lengths).toEqual([16, 12, 12, 12, 10, 10, 10, 10]);
  expect(idsOf(ALL_LEVELS.filter(({ boss }) => boss))).toEqual(
    CHAPTERS.map(({ id }) => `c${id}-boss`),
  );
  for (const [chapter, puzzles] of Object.entries(CHAPTER_PUZZLES)) {
    expect(puzzles).toHaveLength(chapterLevelCount(Number(chapter)));
    // An index without a puzzle must have an action and the other way round. The indexes become
    // strings because Object.keys returns strings, with whole-number keys in rising order.
    const empty = puzzles.flatMap((record, index) => (record ? [] : [`${index}`]));
    expect(Object.keys(CHAPTER_ACTIONS[Number(chapter)]!)).toEqual(empty);
  }
});

test('levels name their game, their boss and the pieces they give back', () => {
  expect(levelOf('c2-8')).toMatchObject({ miniBoss: 'jellyDog', pieces: [{ type: 'knight' }] });
  expect(levelOf('c2-8')).not.toHaveProperty('action');
  expect(levelOf('c7-5')).toMatchObject({ action: 'turret', sceneId: 'c7-turret', boss: false });
  expect(levelOf('c1-9')).toMatchObject({
    miniBoss: 'rook',
    pieces: [{ type: 'rook', tone: 'dark' }],
  });
  expect(levelOf('c1-boss')).toMatchObject({ index: 15, node: { x: 0, z: -51 }, pieces: [] });
  expect(BONUS_LEVELS.map(({ pieces }) => pieces[0]!.type)).toEqual([
    ...Array(4).fill('pawn'),
    'queen',
  ]);
  expect(chapterOneTitle({ type: 'pawn', tone: 'dark' }, 0)).toEqual({
    fa: 'مرحله 1 — سربازِ تیره (ساده)',
    en: 'Level 1 — Dark pawn (Basics)',
  });
});

test('the road curves the same way through every chapter, with a bridge between chapters', () => {
  // Places come from repeated steps of a fractional spacing, so they are compared with closeTo and
  // not exactly.
  expect(levelOf('c2-1').node.z).toBeCloseTo(-59);
  expect(levelOf('c8-boss').node).toMatchObject({ x: 0, z: expect.closeTo(-341.6) });
  expect(JOURNEY_BOUNDS.zFar).toBeCloseTo(-346.6);
  expect(BRIDGES.map(({ z }) => Math.round(z))).toEqual([-55, -100, -146, -191, -230, -268, -307]);
  // Regions count from 0, and a bridge's own place still belongs to the chapter before it: -55
  // gives 0, -55.1 gives 1.
  expect([0, -55, -55.1, -300, -310].map(chapterRegionAt)).toEqual([0, 0, 1, 6, 7]);
});

test('a longer first chapter would still get solvable mazes', () => {
  const pawn = { type: 'pawn', tone: 'dark' } as const;
  // Index 20 gives six walls on a board 13 wide and 8 high. The last wall is open in the bottom
  // row, which puts the piece at 12,7.
  expect(generateWallMaze(20, pawn)).toMatchObject({
    width: 13,
    height: 8,
    cells: { '12,7': { kind: 'piece' }, '1,4': { kind: 'target' }, '12,0': { kind: 'crystal' } },
  });
  for (let index = 20; index < 60; index++) {
    expect(isLevelMapSolvable(chapterOneMap(index, pawn)), `${index}`).toBe(true);
  }
  // Puts the robot inside the first wall, at x 2, which is open only in row 0. The search must
  // refuse such a start.
  const closedIn: PuzzleMap = {
    ...generateWallMaze(20, pawn),
    robot: { x: 2, y: 4, dir: 'east' },
  };
  expect(isLevelMapSolvable(closedIn)).toBe(false);
});

test('a level with several boards plays each of them', () => {
  const level = ALL_LEVELS.find(({ variants }) => variants)!;
  // One call draws one board, so many draws are needed for each to turn up. The comparison fails
  // if a board is missing and also if a foreign one appears.
  const drawn = new Set(Array.from({ length: 200 }, () => pickLevelVariant(level)));
  expect(drawn).toEqual(new Set([level.map, ...level.variants!]));
});

describe('every board', () => {
  beforeEach(() => void vi.useFakeTimers());
  afterEach(() => void vi.useRealTimers());

  async function isWonBy(map: PuzzleMap, code: string): Promise<boolean> {
    const game = new PuzzleGame({ map, awardPrefix: 'test' });
    game.setSpeed(50);
    // The promise is kept and awaited only after the timers have run; awaiting it first would wait
    // for fake time that nothing moves on.
    const end = game.start(code);
    await vi.runAllTimersAsync();
    await end;
    return game.state.isWon;
  }

  // Levels without a sample drop out here. Variants share their level's sample, and the number in
  // the name counts from 1, so (1) is the main map.
  const boards = [...ALL_LEVELS, ...BONUS_LEVELS].flatMap(({ id, map, variants = [], solution }) =>
    solution
      ? [map, ...variants].map((board, index) => [`${id} (${index + 1})`, board, solution] as const)
      : [],
  );

  test('is there', () => {
    // Guards the table below: if boards were lost from it, the remaining cases would still pass.
    expect(boards).toHaveLength(63);
  });

  test.each(boards)(
    '%s is solved by its sample, not by doing nothing',
    async (_, map, solution) => {
      expect(await isWonBy(map, programIn(solution, 'fa'))).toBe(true);
      expect(await isWonBy(map, programIn(solution, 'en'))).toBe(true);
      expect(await isWonBy(map, '')).toBe(false);
      expect(await isWonBy(map, programIn(map.starterCode ?? '', 'fa'))).toBe(false);
    },
  );
});
