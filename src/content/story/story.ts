import type { Goal } from '../../engine/goal-types.ts';
import type { PaintColorId } from '../../engine/paint-colors.ts';
import type { WorldConfig } from '../../engine/world-config.ts';
import type { BilingualText, Lang } from '../../kit/text.ts';
import type { QuizQuestion } from '../quiz.ts';
import type { ScrollerLevel } from './scroller.ts';
import type { SpeakerId } from './speakers.ts';

/** The mood of a line, which moves the portrait of its speaker. */
export type DialogueBeat = 'pause' | 'shock' | 'whisper' | 'cry' | 'laugh' | 'silence';

export interface DialogueLine extends BilingualText {
  readonly speaker: SpeakerId;
  readonly beat?: DialogueBeat;
}

export type SceneKind = 'cinematic' | 'gridChallenge' | 'codeChallenge' | 'arcade' | 'quiz';

/**
 * The task of a scene. With a `world` the program, or the child itself, steers Bexi until the goal
 * is met; without one, the program has to print something.
 */
export interface StoryChallenge {
  readonly world?: WorldConfig;
  /** Every task with a world has one. */
  readonly goal?: Goal;
  /** What the editor holds at first. */
  readonly starterCode?: string;
  /** The first lines that the program must print; without them, any run without error will do. */
  readonly expectedOutput?: readonly string[];
  /** Replaces these two for English children where they are Persian. */
  readonly inEnglish?: Pick<StoryChallenge, 'starterCode' | 'expectedOutput'>;
  /** The blocks on offer, by their ids; painting and diagonal ones always join them. */
  readonly allowedBlocks?: readonly string[];
  /** The colour that new paint blocks carry. */
  readonly paintColor?: PaintColorId;
  /** A nudge in words. */
  readonly hint?: BilingualText;
  /** A program that solves the task. */
  readonly solution?: BilingualText;
}

/** The task as it is set in the child's language. */
export const taskIn = (task: StoryChallenge, lang: Lang): StoryChallenge =>
  lang === 'en' ? { ...task, ...task.inEnglish } : task;

export interface StoryScene {
  /** Unique among all stories: what a child has completed is one list of ids. */
  readonly id: string;
  /** The number of its act. */
  readonly act: number;
  /** Scenes of one number make one lesson; a scene without a number is a lesson of its own. */
  readonly lesson?: number;
  readonly kind: SceneKind;
  /** The path of its picture. */
  readonly background: string;
  readonly title: BilingualText;
  /** Nobody is on the stage; the speaker shows only beside the words. */
  readonly inlineCast?: true;
  readonly dialogue: readonly DialogueLine[];
  readonly challenge?: StoryChallenge;
  readonly quiz?: QuizQuestion;
  /** What is said when the task is solved. */
  readonly outro?: readonly DialogueLine[];
}

export interface StoryAct {
  readonly number: number;
  readonly title: BilingualText;
  readonly description: BilingualText;
  readonly emoji: string;
  readonly themeColor: string;
}

/** A book of a story: it runs from its first scene to that of the next book. */
export interface StorySection {
  readonly startId: string;
  readonly title: BilingualText;
  readonly emoji: string;
  readonly themeColor: string;
  readonly accentColor: string;
}

/** A chapter that can also be run through, as a long level from the left to the right. */
export interface StoryChapter {
  readonly id: string;
  readonly title: BilingualText;
  readonly blurb: BilingualText;
  readonly emoji: string;
  readonly level: ScrollerLevel;
}

/** A whole story, its scenes in the order of play. */
export interface StoryTrack {
  readonly id: string;
  readonly acts: readonly StoryAct[];
  readonly scenes: readonly StoryScene[];
  readonly sections?: readonly StorySection[];
  readonly scroller?: ScrollerLevel;
  readonly chapters?: readonly StoryChapter[];
}
