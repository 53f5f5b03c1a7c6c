import { describe, expect, test } from 'vitest';
import { referenceProgramSize } from '../../engine/stars.ts';
import type { Lesson } from '../lesson.ts';
import { attempt } from '../trial-run.ts';
import * as generators from './generators.ts';
import { ALL_SPECIAL_LEVELS, bossTargetTime, nextInPack } from './packs.ts';

/** Both programs of the sample solution solve the level, in the size that earns all stars. */
async function expectSolved(level: Lesson) {
  const par = referenceProgramSize(level.hint);
  for (const program of Object.values(level.hint!)) {
    const result = await attempt(level, program);
    expect(result, program).toMatchObject({ size: par, troubles: [], bumps: 0 });
  }
}

test.each(ALL_SPECIAL_LEVELS)('$id is solved by its sample solution', expectSolved);

describe('generated levels are solvable in every size', () => {
  const title = { fa: '', en: '' };
  const {
    makeDiagonalLevel,
    makeEdgePaintLevel,
    makeFourGemsLevel,
    makeGemLineLevel,
    makeSnakeMazeLevel,
    makeThreeCornersLevel,
    makeTwoRowsLevel,
  } = generators;

  test.each([3, 4, 9, 12])('%i', async (n) => {
    await expectSolved(makeThreeCornersLevel('', 1, n, title));
    await expectSolved(makeEdgePaintLevel('', 1, n, 'red', title));
    await expectSolved(makeFourGemsLevel('', 1, n, title));
    await expectSolved(makeDiagonalLevel('', 1, n, 'green', title));
    await expectSolved(makeSnakeMazeLevel('', 1, n, title));
    await expectSolved(makeTwoRowsLevel('', 1, n, 'purple', title));
    await expectSolved(makeGemLineLevel('', 1, n, title));
  });
});

test('a generated task names its size and colour', () => {
  const orbit = ALL_SPECIAL_LEVELS.find(({ id }) => id === 'sp2-03')!;
  expect(orbit.description).toEqual({
    fa: 'دور تا دور میدان 6×6 رو بنفش کن.',
    en: 'Paint the whole edge of the 6×6 field purple.',
  });
  expect(orbit.hint!.fa.split('\n').slice(1, 4)).toEqual([
    '  تکرار 5:',
    '    رنگ_کن("بنفش")',
    '    جلو()',
  ]);
});

test('a level leads on inside its pack only', () => {
  const next = ['sp-01', 'sp-08', 'boss-01', 'boss-06', 'fs-01'].map((id) => nextInPack(id)?.id);
  expect(next).toEqual(['sp-02', undefined, 'boss-02', undefined, undefined]);
});

test('exactly the boss levels have a target time', () => {
  for (const { id } of ALL_SPECIAL_LEVELS) {
    expect(bossTargetTime(id) !== undefined, id).toBe(id.startsWith('boss-'));
  }
});
