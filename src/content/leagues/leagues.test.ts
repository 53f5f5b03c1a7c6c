/*
 * Checks the content of all leagues against the real engine and against itself. For each league
 * and each of its six chapters, the sample solutions are run in both languages, the weekly plan is
 * compared with the lessons that exist, and the quizzes are checked for shape. Texts are then
 * compared across a whole league, and titles across all lessons. The tables at the top hold the
 * expected exceptions and sizes, so a changed sample or quiz may need its entry changed too.
 */
import { describe, expect, test } from 'vitest';
import { isGoalMet, walkStatements } from '../../engine/judge.ts';
import { parseProgram } from '../../engine/parser.ts';
import { type ActionId, COMMAND_ALIASES } from '../../engine/program-words.ts';
import { GridWorld } from '../../engine/world.ts';
import { findLesson, LESSON_INDEX } from '../lesson-index.ts';
import { attempt } from '../trial-run.ts';
import { LEAGUE_IDS } from './league-id.ts';
import { LEAGUE_LESSONS, LEAGUE_WEEKS } from './programme.ts';
import { WEEK_LESSONS } from './week-lessons.ts';

/**
 * `as const` keeps the two names as literal types, so that `text[lang]` type-checks as a lookup.
 */
const LANGS = ['fa', 'en'] as const;

/** The sizes of sample solutions where the stars depend on them, by the end of the lesson's id. */
const PARS = {
  league1: `
    01a:4 01c:6 02c:10 03c:10 04c:19 06c:20
    07a:7 07c:10 09a:6 09b:8 09c:11 10c:12 11a:5 11b:9 11c:18 12b:7 12c:20
    13a:2 13c:5 14a:4 14c:9 15a:4 16a:5 16c:5 17a:5 17b:8 18a:5 18b:6 18c:11
    19a:7 19c:8 20a:4 21c:9
    25a:13 25c:23 27a:10 27b:7 27c:24 29b:6 29c:29 30b:10 30c:23
    31a:4 31c:9 32c:18 33a:6 33b:12 33c:23 34a:3 34b:11 34c:22 35c:23 36a:5 36c:28
  `,
  league2: `
    01:10 02:6 03:2 04:4 05:5 06:4 07:4 08:11 09:5 10:2 11:10 12:17
    13:8 14:5 15:9 16:20 17:11 18:18 19:15 20:23 21:15
    22:6 23:12 24:4 25:17 26:9 27:17 28:18 29:2 30:17 31:10 32:23
    33:2 34:5 35:3 36:15 37:6 38:6 39:4 40:24 41:4 42:5 43:7 44:15
    45:16 46:12 47:16 48:15 49:5 50:18 51:2 52:13 53:19 54:4 55:14 56:16 57:12 58:24
    59:12 60:15 61:5 62:20 63:4 64:24 65:5 66:2 67:6 68:28 69:17 70:5 71:14 72:30
  `,
  league3: `
    01a:7 01b:8 01c:7 02a:12 02b:6 02c:16 03a:2 03b:5 03c:7 04a:9 04b:11 04c:13 05a:7 05b:6 05c:8 06a:7 06b:8 06c:11
    07a:7 07b:9 07c:9 08a:5 08b:5 08c:10 09a:7 09b:6 09c:7 10a:9 10b:11 10c:10 11a:4 11b:13 11c:5 12a:12 12b:22
    13a:10 13b:4 13c:4 14a:2 14b:4 14c:4 15a:2 15b:5 15c:8 16a:4 16b:4 16c:5 17a:3 17b:6 17c:9 18a:4 18b:5 18c:4
    19a:4 19b:6 19c:6 20a:4 20b:6 20c:8 21a:5 21b:6 21c:9 22a:6 22b:6 22c:8 23a:8 23b:8 23c:5 24a:7 24b:7 24c:9
    25a:9 25b:15 25c:16 26a:12 26b:20 27a:4 27b:12 27c:18 28a:11 28b:8 28c:30 29a:12 29b:7 29c:30 30a:15 30b:24
    31a:3 31b:5 31c:14 32a:6 32b:7 32c:8 33a:4 33b:7 33c:9 34a:11 34c:10 35a:11 35b:15 36a:15 36b:19 36c:28
  `,
  league4: '',
};

/** These samples run into the edge on their way; that doesn't end a run. */
const BUMPING = new Set(
  'w2-19 w2-21 w2-60 w3-31a w3-34a w3-35a w3-35b w3-36b w3-36c w4-10a w4-11c w4-22a'.split(' '),
);

/** How many options each question has, a digit each, a number a week; elsewhere always three. */
const LEAGUE3_OPTIONS =
  '333 333 333 333 333 333 434 433 434 444 444 444 443 444 444 444 444 333 ' +
  '433 444 444 333 444 333 333 333 333 333 333 333 444 444 444 444 444 444';

/** All commands in a program, whether or not a run reaches them. */
function commandsOf(program: string): ActionId[] {
  // The parsed program is walked instead of run, so a command in a branch that is never taken
  // counts as well. Cutting `start_` lets the starting form of a command count as the command
  // itself, and names without an alias are passed over. Repeats stay in the list, which does no
  // harm, as callers only ask what it includes.
  const commands: ActionId[] = [];
  walkStatements(parseProgram(program), (statement) => {
    if (statement.kind !== 'Command') return;
    const command = COMMAND_ALIASES.get(statement.name.replace('start_', ''));
    if (command) commands.push(command);
  });
  return commands;
}

describe.each(LEAGUE_IDS)('%s', (league) => {
  // The last character of the league name gives the id prefix: `league4` becomes `w4-`. This
  // relies on league numbers having one digit.
  const prefix = `w${league.at(-1)}-`;
  const ownLessons = LEAGUE_LESSONS.filter(({ id }) => id.startsWith(prefix));
  // Maps the end of an id to its whole entry, so `01a` leads to `01a:4`. Keeping the id in the
  // value makes a failed comparison name the lesson.
  const pars = new Map(PARS[league].split(/\s+/).map((par) => [par.split(':')[0], par]));

  for (const chapter of [1, 2, 3, 4, 5, 6]) {
    const lessons = ownLessons.filter((lesson) => lesson.chapter === chapter);
    // Six weeks make a chapter: week 6 gives 6 / 6 = 1, and week 7 rounds up to 2.
    const inChapter = ({ week }: { week: number }) => Math.ceil(week / 6) === chapter;

    describe(`chapter ${chapter}`, () => {
      test.each(lessons)('$id is solved by its sample, not by doing nothing', async (lesson) => {
        const { id, hint, world, goal, allowedCommands: allowed } = lesson;
        const [fa, en] = [await attempt(lesson, hint!.fa), await attempt(lesson, hint!.en)];
        expect([fa.troubles, en.troubles]).toEqual([[], []]);
        // Both translations have to leave the same world behind, not merely both reach the goal.
        expect(fa.world.snapshot()).toEqual(en.world.snapshot());
        expect([fa.size, fa.printed.length]).toEqual([en.size, en.printed.length]);
        // Works in both directions: a sample that bumps without being listed fails, and so does a
        // listed one that no longer bumps.
        expect(en.bumps > 0).toBe(BUMPING.has(id));
        // A fresh world must not meet the goal yet, or an empty program would solve the lesson.
        expect(isGoalMet(new GridWorld(world), goal)).toBe(false);

        const shortId = id.slice(prefix.length);
        // For `w1-01a` with four commands this compares `01a:4` with the entry from the table. A
        // lesson without an entry is compared with its own size and passes, so only listed sizes
        // are pinned.
        expect(`${shortId}:${en.size}`).toBe(pars.get(shortId) ?? `${shortId}:${en.size}`);
        expect(hint!.fa, 'a word without its Persian').not.toContain('?');

        // Without a list of allowed commands there is nothing to compare the sample with.
        if (!allowed) return;
        const used = commandsOf(hint!.en);
        expect(used.filter((command) => !allowed.includes(command))).toEqual([]);
        // The sample may not use a command the lesson withholds. The other way round is looser:
        // only `pickUp`, `putDown` and `paint` must be used once they are offered, while other
        // commands may be on offer and stay idle.
        const idle = allowed.filter((command) => !used.includes(command));
        expect(idle.filter((command) => /^(pickUp|putDown|paint)$/.test(command))).toEqual([]);
      });

      test('the plan names every lesson once, in its week', () => {
        const named = WEEK_LESSONS[league]
          .filter(inChapter)
          .flatMap(({ exerciseIds, challengeId }) => [...exerciseIds, challengeId]);
        // Borrowed ids need only exist. The league's own are sorted and compared with the
        // chapter's lessons as they stand, so a missing id, a doubled one or one placed in another
        // chapter fails, and the lessons themselves must be listed in the order of their ids.
        expect(named.filter((id) => !findLesson(id))).toEqual([]);
        expect(named.filter((id) => id.startsWith(prefix)).sort()).toEqual(
          lessons.map(({ id }) => id),
        );
      });

      test('every week asks three questions, whose first option is the right one', () => {
        const weeks = LEAGUE_WEEKS[league].filter(inChapter);
        expect(weeks).toHaveLength(6);
        for (const { week, quiz } of weeks) {
          // Weeks count from 1 and the array from 0. Week 7 of league 3 reads index 6, `434`: four
          // options, then three, then four.
          const counts = league === 'league3' ? LEAGUE3_OPTIONS.split(' ')[week - 1] : '333';
          // Joining the lengths checks the number of questions too, since a fourth question would
          // add a fourth digit.
          expect(quiz.map(({ options }) => options.length).join(''), `week ${week}`).toBe(counts);
          for (const { question, options } of quiz) {
            // The right option carries `correct: true` and the others leave the field out; an
            // explicit `false` would fail here.
            expect(
              options.map(({ correct }) => correct),
              question.en,
            ).toEqual(options.map((_, index) => (index === 0 ? true : undefined)));
            for (const lang of LANGS) {
              // A set drops equal texts, so two options that read the same in one language make it
              // smaller than the list.
              const texts = new Set(options.map((option) => option[lang]));
              expect(texts.size, question[lang]).toBe(options.length);
            }
          }
        }
      });
    });
  }

  test('no text comes twice, and each is in the letters and digits of its language', () => {
    const weeks = LEAGUE_WEEKS[league];
    // Lesson and week texts go into one list, so a week title that equals a lesson title counts as
    // a repeat too.
    const texts = [
      ...ownLessons.flatMap(({ title, concept, description }) => [title, concept!, description]),
      ...weeks.flatMap(({ title, goal, quiz }) => [title, goal, ...quiz.map((q) => q.question)]),
    ];
    for (const lang of LANGS) {
      const all = texts.map((text) => text[lang]);
      // `indexOf` finds the first occurrence, so just the later copies remain: in a, b, a the last
      // one has 0 < 2 and is reported.
      expect(all.filter((text, index) => all.indexOf(text) < index)).toEqual([]);
    }
    // The code in a Persian text may have digits of its own.
    expect(texts.filter(({ fa }) => /[0-9]/.test(fa.replace(/«.*?»/g, '')))).toEqual([]);
    expect(texts.filter(({ en }) => /[\u0600-\u06ff]/.test(en))).toEqual([]);
    // League 4 is held to a stricter rule: its Persian options and programs, quoted code included,
    // may hold no Latin letters or digits 0 to 9 either.
    if (league !== 'league4') return;
    const options = weeks.flatMap(({ quiz }) => quiz.flatMap((question) => question.options));
    // A lesson without starter code puts its hint in twice, which changes nothing in the search
    // below.
    const programs = ownLessons.flatMap(({ hint, starterCode }) => [hint!, starterCode ?? hint!]);
    const persian = [...texts, ...options, ...programs].map(({ fa }) => fa);
    expect(persian.filter((text) => /[a-z0-9]/i.test(text))).toEqual([]);
  });
});

test('a league lesson shares its title with no other lesson, whatever its league or level', () => {
  const lessons = [...LESSON_INDEX.values()];
  for (const lang of LANGS) {
    const titles = lessons.map(({ title }) => title[lang]);
    // A title is shared when its first and last places in the full list differ. The list covers
    // lessons outside the leagues as well, but only league titles are reported.
    const isShared = (title: string) => titles.indexOf(title) !== titles.lastIndexOf(title);
    expect(LEAGUE_LESSONS.map(({ title }) => title[lang]).filter(isShared)).toEqual([]);
  }
});

// Order follows a lesson's place among the league's own lessons, not its week: `w1-06c` has 113,
// thirteen after `w1-01a`, where three lessons in each week would have given 117. The size of 5 by
// 1 would come out larger if a margin were added around the world.
test('lessons are numbered through a league, and their worlds get no margin', () => {
  expect(findLesson('w1-01a')).toMatchObject({
    ...{ order: 100, chapter: 1, mode: 'firstStep' },
    world: { width: 5, height: 1 },
  });
  expect(findLesson('w1-06c')!.order).toBe(113);
});
