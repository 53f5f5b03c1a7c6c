import type { BilingualText } from '../../kit/text.ts';
import type { QuizQuestion } from '../quiz.ts';

/** How many weeks a programme has. */
export const LAST_WEEK = 36;

/** The lessons of one week, of the league itself or of the three levels. */
export interface WeekLessons {
  /** 1 to 36, each once in a league. */
  readonly week: number;
  /** In playing order. */
  readonly exerciseIds: readonly string[];
  /** The lesson that ends the week. */
  readonly challengeId: string;
}

/** One week of a league's plan. */
export interface LeagueWeek extends WeekLessons {
  readonly title: BilingualText;
  /** What the child learns that week, in one sentence; in Persian as the class says it: «بشماریم». */
  readonly goal: BilingualText;
  /** The right answer is the first option. */
  readonly quiz: readonly QuizQuestion[];
}

/** Reads one line a week: the exercises, a `|`, the challenge. */
export const weekLessons = (table: string): readonly WeekLessons[] =>
  table
    .trim()
    .split('\n')
    .map((line, index) => {
      const [exercises, challengeId] = line.trim().split(' | ');
      return { week: index + 1, exerciseIds: exercises.split(' '), challengeId };
    });

/** By week number. */
export type Quizzes = Readonly<Record<number, LeagueWeek['quiz']>>;

/** The plan of a league, with the title and the goal of each week under its number. */
export const joinWeeks = (
  lessons: readonly WeekLessons[],
  quizzes: Quizzes,
  texts: Readonly<Record<number, Pick<LeagueWeek, 'title' | 'goal'>>>,
): readonly LeagueWeek[] =>
  Object.entries(texts).map(([week, text]) => ({
    ...lessons[Number(week) - 1],
    ...text,
    quiz: quizzes[Number(week)],
  }));
