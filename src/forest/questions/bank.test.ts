/*
 * Runs the question generators over a range of seeds and checks what a player would see: four
 * distinct options, lengths within limits, and text that suits Persian and English. A cell is one
 * chapter, slot and league; the first two tests walk all cells, the third pins worked answers of
 * chosen generators, and the last covers a slot past the end.
 */
import { expect, it } from 'vitest';
import { LEAGUE_IDS, type LeagueId } from '../../content/leagues/league-id.ts';
import { FOREST_QUESTIONS, pickQuestion } from './bank.ts';
import { dedupeWrong, type QuestionGenerator } from './question.ts';

const SLOTS = [0, 1, 2, 3, 4, 5];
const cells = Object.keys(FOREST_QUESTIONS).flatMap((chapter) =>
  SLOTS.flatMap((slot) => LEAGUE_IDS.map((league) => ({ chapter: Number(chapter), slot, league }))),
);

/**
 * Three generators share a cell and seed % 3 picks one, so the 7 added by a miss moves on to the
 * next: seed 3 uses generator 0, seed 10 generator 1. The caller then passes the full seed in,
 * which varies the question within one generator.
 */
const generatorOf = (chapter: number, slot: number, league: LeagueId, seed: number) =>
  FOREST_QUESTIONS[chapter]?.[slot]?.[league][seed % 3] as QuestionGenerator;

/** The seeds that ten levels can use: a wrong answer and a second gate each add 7. */
const seedsOf = (slot: number): number[] =>
  Array.from({ length: 10 }, (_, level) => slot + 3 * (level + 1)).flatMap((first) =>
    Array.from({ length: 6 }, (_, asked) => first + 7 * asked),
  );

it.each(cells)('asks sound questions in chapter $chapter, slot $slot, $league', (cell) => {
  const { chapter, slot, league } = cell;
  for (const seed of seedsOf(slot)) {
    const { q, codeLines, options, answer, hint } = pickQuestion(chapter, slot, league, seed);
    expect(options[answer]).toEqual(generatorOf(chapter, slot, league, seed)(seed).ok);
    for (const lang of ['fa', 'en'] as const) {
      const shown = options.map((option) => option[lang]);
      // Trimmed first, so options that differ only in outer spaces count as the same.
      expect(new Set(shown.map((text) => text.trim())).size, `${seed}: ${shown}`).toBe(4);
      // The card of a phone held sideways.
      expect(Math.max(...shown.map((text) => text.length)), `${shown}`).toBeLessThanOrEqual(36);
      expect(q[lang].split('\n').length, q[lang]).toBeLessThanOrEqual(7);
      expect(q[lang].length, q[lang]).toBeLessThanOrEqual(170);
      const code = q[lang].split('\n').slice(0, codeLines);
      expect(Math.max(0, ...code.map((line) => line.length)), q[lang]).toBeLessThanOrEqual(34);
      expect(hint[lang].length, hint[lang]).toBeLessThanOrEqual(80);
      expect([q[lang], ...shown, hint[lang]].join(), 'a mark of code is left').not.toContain('`');
    }
    // Matches a right-to-left mark at the very start only if a line break follows, so a one-line
    // question may begin with one.
    expect(q.fa, 'code above a question runs from the left').not.toMatch(/^\u200f.*\n/);
    // The first letter or mark must be Arabic script or U+200F; digits and punctuation before it
    // are skipped.
    expect(hint.fa, 'runs from the right').toMatch(/^[^\p{L}\u200f]*[\p{Script=Arabic}\u200f]/u);
    expect([q.en, ...options.map(({ en }) => en), hint.en].join()).not.toMatch(
      /\p{Script=Arabic}/u,
    );
  }
});

it('asks nothing twice', () => {
  const asked = cells.flatMap(({ chapter, slot, league }) =>
    [0, 1, 2].map((seed) => generatorOf(chapter, slot, league, seed)(seed).q.en),
  );
  // 96 cells with three generators each; a new chapter, slot or league changes this number.
  expect(new Set(asked).size).toBe(288);
});

it.each<[chapter: number, slot: number, league: LeagueId, seed: number, answers: string[]]>([
  [1, 1, 'league2', 0, ['6', '4', '5', '8']],
  [1, 1, 'league2', 9, ['4', '2', '3', '5']],
  [1, 4, 'league1', 3, ['code', 'print', 'nothing', '""']],
  [1, 4, 'league2', 0, ['8', '5 + 3', '15', '9']],
  [2, 2, 'league3', 0, ['C', 'A', 'B', '53']],
  [2, 2, 'league3', 3, ['B', 'A', 'C', '74']],
  [2, 2, 'league3', 6, ['A', 'B', 'C', '95']],
  [3, 0, 'league4', 3, ['3 2 1', '1 2 3', '3 2 1 0', '3']],
  [3, 1, 'league3', 0, ['4', '5', '8', '6']],
  [3, 1, 'league3', 3, ['5', '4', '9', '6']],
  [3, 4, 'league4', 0, ['24', '10', '4', '16']],
  [3, 5, 'league4', 0, ['6 12', '3 6 9 12', '2 4 6 8 10 12', '0 6 12']],
  [4, 0, 'league2', 3, ['40', '10', '30', '3']],
  [4, 3, 'league4', 0, ['9', '2', '4', '15']],
])('works out the answers of %i.%i, %s, from seed %i', (chapter, slot, league, seed, answers) => {
  // Rows list the right answer first, then the wrong ones that dedupeWrong keeps.
  const { ok, wrong } = dedupeWrong(generatorOf(chapter, slot, league, seed)(seed));
  expect([ok, ...wrong].map(({ en }) => en)).toEqual(answers);
});

it('starts over after the last slot', () => {
  // With six slots, 7 wraps to 7 - 6 = 1.
  expect(pickQuestion(3, 7, 'league1', 10)).toEqual(pickQuestion(3, 1, 'league1', 10));
});
