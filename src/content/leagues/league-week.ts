import type { BilingualText } from '../../kit/text.ts';
import type { QuizQuestion } from '../quiz.ts';

/** One week of a league's plan. */
export interface LeagueWeek {
  /** 1 to 36, each once in a league. */
  readonly week: number;
  readonly title: BilingualText;
  /** What the child learns that week, in one sentence. */
  readonly goal: BilingualText;
  /** The lessons of the week, in playing order. */
  readonly exerciseIds: readonly string[];
  /** The lesson that ends it. */
  readonly challengeId: string;
  readonly quiz: readonly QuizQuestion[];
}

/** The yearly plan of each league, in the order of its weeks. */
export const LEAGUE_WEEKS: Readonly<Record<string, readonly LeagueWeek[]>> = {};
