/** The yearly programmes, by age; a class follows one of them. */
export const LEAGUE_IDS = ['league1', 'league2', 'league3', 'league4'] as const;

export type LeagueId = (typeof LEAGUE_IDS)[number];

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
