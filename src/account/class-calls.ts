import type { LeagueId } from '../content/leagues/league-id.ts';
import { toAsciiDigits } from '../kit/digits.ts';
import { asRecordList, isRecord } from '../kit/storage.ts';
import type { StudentWeek } from '../progress/weekly-progress.ts';
import { type ClassRecord, normalizeClasses } from './class-record.ts';
import { myClasses, sessionAuth, sessionOf, setMyClasses } from './session.ts';
import {
  getWithSession,
  postLimited,
  postWithSession,
  reading,
  type ServiceResult,
} from './session-request.ts';

/** A class as its teacher lists and edits it. */
export interface TeacherClass {
  id: string;
  name: string;
  /** What students type to join. */
  code: string;
  league: LeagueId;
  /** The week up to which the programme is open, 1 to 36; 0 opens every week. */
  currentWeek: number;
  lockPace: boolean;
  students?: number;
}

/** One member of a class, and what the child's devices have uploaded. */
export interface ClassStudent {
  id: string;
  name: string;
  /** The name the child signs in with. */
  identifier: string;
  team?: string;
  weeksDone: number;
  currentWeek: number;
  /** When progress last arrived, in milliseconds; 0 when never. */
  lastSeen: number;
  lessonsDone: number;
  challengesDone: number;
  quizzesDone: number;
  /** The sum of the stars, and the number of lessons that have some. */
  stars: number;
  starred: number;
  badges?: number;
  stuck?: { id: string; fails: number };
  last?: { id: string; at: number };
  /** What the child has done in each week, by week number. */
  weekly: Record<string, StudentWeek>;
}

export interface TeacherQuestion {
  id: string;
  text: string;
  /** The answers to choose from; empty for a free answer. */
  options: string[];
  createdAt: number;
  /** How many students were asked. */
  total: number;
  answers: QuestionAnswer[];
}

export interface QuestionAnswer {
  studentId: string;
  name: string;
  /** The index of the chosen option, or the typed text. */
  a: number | string;
  ok?: boolean;
}

export interface NewClassQuestion {
  text: string;
  options: string[];
  /** The index of the right option; null for a free answer. */
  correct: number | null;
}

type Classes = { classes: ClassRecord[] };

/** How many changes the service has confirmed. */
let changes = 0;

/**
 * Stores the classes of a reply in the session that asked for them. A reading that began before the
 * last change is dropped: on a slow line it would remove a class just joined.
 */
async function storingClasses<Data extends Classes, Failure>(
  call: () => Promise<ServiceResult<Data, Failure>>,
  isReading = false,
): Promise<ServiceResult<Data, Failure>> {
  const auth = sessionAuth();
  const begun = changes;
  const result = await call();
  if (!result.ok || (isReading && changes !== begun)) return result;
  if (!isReading) changes += 1;
  if (auth && sessionOf(auth)) setMyClasses(normalizeClasses(result.data.classes));
  return result;
}

export const joinClass = (code: string) =>
  storingClasses(() =>
    postLimited<Classes & { cls: ClassRecord }>('/api/class/join', {
      code: toAsciiDigits(code.trim()).toUpperCase(),
    }),
  );

export const leaveClass = (id: string) =>
  storingClasses(() => postWithSession<Classes>('/api/class/leave', { id }));

/** The child's classes, brought up to date if the service answers. */
export async function refreshMyClasses(): Promise<ClassRecord[]> {
  await storingClasses(() => getWithSession<Classes>('/api/class/mine'), true);
  return myClasses();
}

/** `answer` is the index of the chosen option, or the typed text. */
export const answerClassQuestion = (classId: string, qid: string, answer: number | string) =>
  storingClasses(() => postWithSession<Classes>('/api/class/answer', { classId, qid, answer }));

export const listTeacherClasses = () =>
  reading(getWithSession<{ classes: unknown }>('/api/teacher/classes'), ({ classes }) => ({
    classes: asRecordList(classes) as unknown as TeacherClass[],
  }));

export const createClass = (name: string, league: LeagueId) =>
  postWithSession<{ cls: TeacherClass }>('/api/teacher/classes', { name, league });

/** A teacher's change to a class, one setting at a time. */
export type ClassChange = { newCode: true } | { currentWeek: number } | { lockPace: boolean };

export const updateClass = (id: string, change: ClassChange) =>
  postWithSession<{ cls: TeacherClass }>('/api/teacher/classes/update', { id, ...change });

export const deleteClass = (id: string) => postWithSession('/api/teacher/classes/delete', { id });

const studentsOf = (value: unknown): ClassStudent[] =>
  asRecordList(value).map((student) => ({
    ...{ name: '', identifier: '', weeksDone: 0, currentWeek: 0, lastSeen: 0 },
    ...{ lessonsDone: 0, challengesDone: 0, quizzesDone: 0, stars: 0, starred: 0 },
    ...(student as unknown as ClassStudent),
    weekly: isRecord(student.weekly) ? (student.weekly as ClassStudent['weekly']) : {},
  }));

const questionsOf = (value: unknown): TeacherQuestion[] =>
  asRecordList(value).map((question) => ({
    ...(question as unknown as TeacherQuestion),
    options: Array.isArray(question.options) ? question.options : [],
    answers: asRecordList(question.answers) as unknown as QuestionAnswer[],
  }));

/** A class as its teacher follows it. */
export interface TeacherClassDetail {
  cls: TeacherClass;
  students: ClassStudent[];
  questions: TeacherQuestion[];
}

export const getTeacherClass = (classId: string) =>
  reading(
    getWithSession<Record<keyof TeacherClassDetail, unknown>>('/api/teacher/class', { classId }),
    ({ cls, students, questions }): TeacherClassDetail => ({
      cls: cls as TeacherClass,
      students: studentsOf(students),
      questions: questionsOf(questions),
    }),
  );

export const addStudentToClass = (id: string, identifier: string) =>
  postLimited('/api/teacher/classes/add', { id, identifier });

export const removeStudentFromClass = (id: string, studentId: string) =>
  postWithSession('/api/teacher/classes/remove', { id, studentId });

const changeQuestions = (path: string, fields: object) =>
  reading(postWithSession<{ questions: unknown }>(path, fields), ({ questions }) => ({
    questions: questionsOf(questions),
  }));

export const saveClassQuestion = (id: string, { text, options, correct }: NewClassQuestion) =>
  changeQuestions('/api/teacher/classes/question', { id, text, options, correct });

export const deleteClassQuestion = (id: string, qid: string) =>
  changeQuestions('/api/teacher/classes/question/delete', { id, qid });
