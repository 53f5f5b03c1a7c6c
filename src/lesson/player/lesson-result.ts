import { celebrateAndSync } from '../../celebration/after-win.ts';
import type { Lesson } from '../../content/lesson.ts';
import { programSize, type Stars, starRating } from '../../engine/stars.ts';
import type { GridWorld } from '../../engine/world.ts';
import type { Lang } from '../../kit/text.ts';
import { recordAttempt } from '../../progress/lesson-attempts.ts';
import type { PlayModeId } from '../../progress/play-modes.ts';
import { addNoHintWin, recordTime } from '../../progress/play-records.ts';
import { getStars, saveBestStars } from '../../progress/star-store.ts';
import { addStars } from '../../progress/star-wallet.ts';
import type { RunEnd, RunStatus } from '../run/run-status.ts';
import { failureOf } from '../run/verdict.ts';
import type { SpeedClock } from './speed-clock.ts';

/** What the success card tells. */
export interface LessonWin {
  readonly stars: Stars;
  /** How many statements the program has, and the sample solution where there is one. */
  readonly size: number;
  readonly par: number | undefined;
  /** The best stars that the lesson ever earned here, this run included. */
  readonly best: Stars;
  /** Whether the device had room to keep them. */
  readonly isKept: boolean;
  /** The time of a speed run and the best one, in milliseconds. */
  readonly speed?: { readonly ms: number; readonly best: number; readonly isRecord: boolean };
  /** Solved without hints; fresh when that is new for this lesson. */
  readonly noHint?: { readonly fresh: boolean };
}

export type LessonStatus = RunStatus<LessonWin>;

interface LessonInPlay {
  lesson: Lesson;
  par: number | undefined;
  playMode: PlayModeId;
  clock: SpeedClock;
  lang: Lang;
}

/** Whether the robot has met something that ends the run: a mine, or a hostile item. */
export const meetsDanger = (world: GridWorld): boolean =>
  world.isOnLiveMine() || world.isOnHostileItem();

/** Judges a run of a lesson and keeps all that it earned on this device. */
export function finishLesson(end: RunEnd, { lesson, par, lang, ...play }: LessonInPlay) {
  const failure: LessonStatus | undefined = end.lost ? { kind: 'lost' } : failureOf(end, lesson);
  if (failure) {
    recordAttempt(lesson.id, false);
    return failure;
  }
  const size = programSize(end.program);
  const stars = starRating(size, par);
  recordAttempt(lesson.id, true, stars);
  const best = saveBestStars(lesson.id, stars);
  const isKept = getStars(lesson.id) === best;
  addStars(stars, new Date(), lang);
  const extras = recordPlayMode(lesson.id, play);
  // The card comes first; what follows may take longer than a frame.
  setTimeout(celebrateAndSync);
  return { kind: 'success', stars, size, par, best, isKept, ...extras } satisfies LessonStatus;
}

function recordPlayMode(
  id: string,
  { playMode, clock }: Pick<LessonInPlay, 'playMode' | 'clock'>,
): Pick<LessonWin, 'speed' | 'noHint'> {
  if (playMode === 'speed' && !clock.isStopped) {
    const ms = clock.stop();
    return { speed: { ms, ...recordTime(id, ms) } };
  }
  return playMode === 'noHint' ? { noHint: { fresh: addNoHintWin(id) } } : {};
}
