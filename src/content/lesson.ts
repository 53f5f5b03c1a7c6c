import type { Goal, SolutionConstraints } from '../engine/goal-types.ts';
import type { ActionId } from '../engine/program-words.ts';
import type { WorldConfig } from '../engine/world-config.ts';
import type { BilingualText } from '../kit/text.ts';
import type { SkinId } from './skin-id.ts';

/** The level a lesson belongs to; it selects the lesson list, the page look and the palette. */
export type LessonMode = 'firstStep' | 'primary' | 'secondary';

export const LEVEL_NAMES: Readonly<Record<LessonMode, BilingualText>> = {
  firstStep: { fa: 'تازه‌وارد', en: 'First steps' },
  primary: { fa: 'پرایمری', en: 'Primary' },
  secondary: { fa: 'متوسطه', en: 'Secondary' },
};

/**
 * One task to solve by a program. Level lessons, league lessons, special levels and mine levels
 * are all such records; they are constant data.
 */
export interface Lesson {
  /** Stars, attempts, records and routes refer to a lesson by it. */
  readonly id: string;
  /** The place in its list, and the number the child sees. */
  readonly order: number;
  /** The heading under which the lesson is listed, counted from 1. */
  readonly chapter: number;
  readonly mode: LessonMode;
  readonly title: BilingualText;
  /** The idea the lesson teaches, in one line. */
  readonly concept?: BilingualText;
  /** The task in one to three sentences. */
  readonly description: BilingualText;
  /**
   * A sample solution: the same program once with Persian and once with English words. Its size
   * is the par of the star rating; without a hint every solution earns three stars.
   */
  readonly hint?: BilingualText;
  /** What the editor holds at first; empty when absent. */
  readonly starterCode?: BilingualText;
  readonly world: WorldConfig;
  readonly goal: Goal;
  /** Absent: any program that meets the goal passes. */
  readonly constraints?: SolutionConstraints;
  /** What the lesson is about. No screen limits a child's program by it. */
  readonly allowedCommands?: readonly ActionId[];
  /** The look of the world; when absent it follows from the lesson's texts or chapter. */
  readonly skin?: SkinId;
}
