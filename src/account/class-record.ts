import { LEAGUE_IDS, type LeagueId } from '../content/leagues/league-id.ts';
import { LAST_WEEK } from '../content/leagues/league-week.ts';
import { asRecordList } from '../kit/storage.ts';

/** A class as the session of one of its students keeps it. */
export interface ClassRecord {
  id: string;
  name: string;
  league: LeagueId;
  /** The week up to which the teacher has opened the programme, 1 to 36; 0 opens every week. */
  currentWeek: number;
  /** Whether the teacher has locked the pace. */
  lockPace: boolean;
  teacherName: string;
  /** How many students the class has. */
  students: number;
  questions: ClassQuestion[];
}

/** A teacher's question, with this student's answer. */
export interface ClassQuestion {
  id: string;
  text: string;
  /** The answers to choose from; empty for a free answer. */
  options: string[];
  week: string;
  /** When it was asked, in milliseconds. */
  createdAt: number;
  answered: boolean;
  /** The index of the chosen option, or the typed text. */
  myAnswer?: number | string;
  /** The service's verdict on the answer. */
  ok?: boolean;
  /** The index of the right option. */
  correct?: number;
}

const textOf = (value: unknown): string => String(value ?? '');

const numberOf = (value: unknown): number => Number(value) || 0;

const countOf = (value: unknown): number => Math.max(0, Math.floor(numberOf(value)));

/** The classes of a reply or a stored session; anything else is left out. */
export const normalizeClasses = (value: unknown): ClassRecord[] =>
  asRecordList(value).flatMap((entry) => {
    if (typeof entry.id !== 'string') return [];
    const league = textOf(entry.league);
    return {
      id: entry.id,
      name: textOf(entry.name),
      league: LEAGUE_IDS.find((id) => id === league) ?? 'league2',
      currentWeek: Math.min(LAST_WEEK, countOf(entry.currentWeek)),
      lockPace: entry.lockPace === true,
      teacherName: textOf(entry.teacherName),
      students: countOf(entry.students),
      questions: normalizeClassQuestions(entry.questions),
    };
  });

/** The questions of such a class; anything else is left out. */
export const normalizeClassQuestions = (value: unknown): ClassQuestion[] =>
  asRecordList(value).flatMap((entry) => {
    if (typeof entry.id !== 'string' || typeof entry.text !== 'string') return [];
    return {
      id: entry.id,
      text: entry.text,
      options: Array.isArray(entry.options) ? entry.options.map(String) : [],
      week: textOf(entry.week),
      createdAt: numberOf(entry.createdAt),
      answered: entry.answered === true,
      myAnswer: isAnswer(entry.myAnswer) ? entry.myAnswer : undefined,
      ok: typeof entry.ok === 'boolean' ? entry.ok : undefined,
      correct: typeof entry.correct === 'number' ? entry.correct : undefined,
    };
  });

const isAnswer = (value: unknown): value is number | string =>
  typeof value === 'number' || typeof value === 'string';
