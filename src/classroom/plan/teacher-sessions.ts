import type { LeagueId } from '../../content/leagues/league-id.ts';
import type { LeagueWeek } from '../../content/leagues/league-week.ts';
import { LEAGUE_WEEKS } from '../../content/leagues/programme.ts';
import type { Lesson } from '../../content/lesson.ts';
import { findLesson } from '../../content/lesson-index.ts';

/** The yearly plan of a league as thirty sessions of a class. The plan is Persian in every language. */

export interface QuizAnswer {
  readonly q: string;
  /** The right option; empty where none is marked. */
  readonly answer: string;
}

export interface TeacherSession {
  /** 1 to 30. */
  readonly n: number;
  /** The weeks it covers, one or two. */
  readonly weeks: readonly number[];
  readonly title: string;
  readonly goal: string;
  readonly concepts: readonly string[];
  /** The titles of what the children solve, in that order. */
  readonly lessons: readonly string[];
  readonly challenges: readonly string[];
  /** A question from the session before, asked again. */
  readonly warmup?: QuizAnswer;
  readonly quiz: readonly QuizAnswer[];
  /** What a child can do afterwards. */
  readonly outcome: readonly string[];
}

const SESSIONS = 30;
/** The first sessions take two weeks each, so that 36 weeks fit. */
const DOUBLE_SESSIONS = 6;

/** How long the steps of every session take; they add up to 45 minutes. */
export const STEP_TIMES = {
  review: '۵ دقیقه',
  teaching: '۱۰ دقیقه',
  practice: '۲۰ دقیقه',
  challenge: '۷ دقیقه',
  closing: '۳ دقیقه',
} as const;

export const sessionWeeks = (n: number): readonly number[] =>
  n <= DOUBLE_SESSIONS ? [2 * n - 1, 2 * n] : [n + DOUBLE_SESSIONS];

export const weekQuizAnswers = ({ quiz }: LeagueWeek, count: number): QuizAnswer[] =>
  quiz.slice(0, count).map(({ question, options }) => ({
    q: question.fa,
    answer: options.find(({ correct }) => correct)?.fa ?? '',
  }));

export const withoutEnd = (sentence: string): string => sentence.replace(/[.!؟\s]+$/u, '');

/**
 * The goals speak as the whole class, «بشماریم»; about one child, the same verbs end as in
 * «بشمارد». Two nouns have the same ending and keep it.
 */
const ofOneChild = (goal: string): string =>
  goal.replace(/(تقس|تصم)?یم(?![\p{L}\u200c])/gu, (ending, noun) => (noun ? ending : 'د'));

export const quoted = (titles: readonly string[]): string =>
  titles.map((title) => `«${title}»`).join(' و ');

const lessonsOf = (ids: readonly string[]): Lesson[] => ids.flatMap((id) => findLesson(id) ?? []);

const titlesOf = (lessons: readonly Lesson[]): string[] => lessons.map(({ title }) => title.fa);

function buildSession(
  n: number,
  weeks: readonly LeagueWeek[],
  before?: LeagueWeek,
): TeacherSession {
  const exercises = weeks.flatMap(({ exerciseIds }) => lessonsOf(exerciseIds));
  const challenges = titlesOf(lessonsOf(weeks.map(({ challengeId }) => challengeId)));
  const [first, second] = weeks as [LeagueWeek, LeagueWeek?];
  return {
    n,
    weeks: weeks.map(({ week }) => week),
    title: weeks.map(({ title }) => title.fa).join(' + '),
    goal: weeks.map(({ goal }) => goal.fa).join(' — '),
    concepts: [...new Set(exercises.flatMap(({ concept }) => concept?.fa ?? []))],
    lessons: titlesOf(exercises),
    challenges,
    warmup: before && weekQuizAnswers(before, 1)[0],
    quiz: second
      ? [...weekQuizAnswers(first, 2), ...weekQuizAnswers(second, 1)]
      : weekQuizAnswers(first, 3),
    outcome: [
      ...weeks.map(({ goal }) => ofOneChild(withoutEnd(goal.fa))),
      `چالش ${quoted(challenges)} را خودش، بدون کمک، حل کند`,
      'به هر ۳ سوال آزمونک پایان جلسه درست جواب بدهد',
    ],
  };
}

/** Weeks and lessons that aren't there are passed over; the others keep their numbers. */
export function buildTeacherSessions(league: LeagueId): TeacherSession[] {
  const byWeek = new Map((LEAGUE_WEEKS[league] ?? []).map((week) => [week.week, week]));
  const sessions: TeacherSession[] = [];
  let before: LeagueWeek | undefined;
  for (let n = 1; n <= SESSIONS; n++) {
    const weeks = sessionWeeks(n).flatMap((week) => byWeek.get(week) ?? []);
    if (weeks.length === 0) continue;
    sessions.push(buildSession(n, weeks, before));
    before = weeks.at(-1);
  }
  return sessions;
}
