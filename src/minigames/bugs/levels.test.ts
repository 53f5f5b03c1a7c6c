import { expect, test } from 'vitest';
import { attempt } from '../../content/trial-run.ts';
import { BUG_LEVELS, borderWalls, nextBugLevel, programText, withIndent } from './levels.ts';

const cases = BUG_LEVELS.flatMap((level) =>
  (['fa', 'en'] as const).map((lang) => ({ name: `${level.id} ${lang}`, level, lang })),
);

test.each(cases)('$name: only the first choice mends the program', async ({ level, lang }) => {
  const solves = async (text?: string) => {
    const program = programText(level, lang, text && withIndent(level, lang, text));
    return (await attempt(level, program)).troubles.length === 0;
  };
  expect(await solves()).toBe(false);
  const outcomes = await Promise.all(level.choices.map((choice) => solves(choice[lang])));
  expect(outcomes).toEqual([true, false, false]);
});

test('every line and choice is translated into Persian', () => {
  const texts = BUG_LEVELS.flatMap(({ lines, choices }) => [...lines, ...choices]);
  expect(texts.map(({ fa }) => fa).filter((line) => /[?a-z]/i.test(line))).toEqual([]);
});

test('a world is walled in, and levels follow one another', () => {
  expect(borderWalls(6, 3)).toHaveLength(14);
  expect(borderWalls(6, 3).slice(-2)).toEqual([
    { x: 0, y: 1 },
    { x: 5, y: 1 },
  ]);
  expect(nextBugLevel('bug-01')?.id).toBe('bug-02');
  expect(nextBugLevel('bug-12') ?? nextBugLevel('none')).toBeUndefined();
});
