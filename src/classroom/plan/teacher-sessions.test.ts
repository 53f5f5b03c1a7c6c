import { expect, test } from 'vitest';
import { LEAGUE_IDS } from '../../content/leagues/league-id.ts';
import { LEAGUE_WEEKS } from '../../content/leagues/programme.ts';
import { buildTeacherSessions, sessionWeeks } from './teacher-sessions.ts';

test('thirty sessions cover the 36 weeks, the first twelve two at a time', () => {
  const sessions = Array.from({ length: 30 }, (_, index) => sessionWeeks(index + 1));
  expect(sessions.flat()).toEqual(Array.from({ length: 36 }, (_, index) => index + 1));
  expect([sessions[5], sessions[6]]).toEqual([[11, 12], [13]]);
});

test.each(LEAGUE_IDS)('the sessions of %s ask what their weeks teach', (league) => {
  const weeks = LEAGUE_WEEKS[league];
  const sessions = buildTeacherSessions(league);
  expect(sessions.flatMap((session) => session.weeks)).toEqual(weeks.map(({ week }) => week));
  expect(sessions[0]!.warmup).toBeUndefined();
  // The review question is the first one of the last week before.
  expect(sessions[1]?.warmup?.q).toBe(weeks[1]?.quiz[0]?.question.fa);
  for (const { n, quiz, lessons, challenges, outcome } of sessions) {
    expect(quiz, `${n}`).toHaveLength(3);
    expect(
      quiz.every(({ answer }) => answer),
      `${n}`,
    ).toBe(true);
    expect(lessons.length * challenges.length, `${n}`).toBeGreaterThan(0);
    expect(outcome.at(-2)).toContain(`«${challenges[0]}»`);
  }
});

test('a goal is worded for the class, its outcome for one child', () => {
  const { goal, outcome } = buildTeacherSessions('league1')[15]!;
  expect(goal).toBe('هر خط را از ته خط قبلی شروع کنیم و خط به خط مارپیچ بکشیم.');
  expect(outcome[0]).toBe('هر خط را از ته خط قبلی شروع کند و خط به خط مارپیچ بکشد');
  // Words that only end like such a verb stay as they are.
  expect(buildTeacherSessions('league1')[16]!.outcome[0]).toContain('تقسیم کند');
});
