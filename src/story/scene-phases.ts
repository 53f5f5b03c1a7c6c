/** The phases of a scene: talk, briefing, task, talk, end. */
import type { DialogueLine, StoryScene } from '../content/story/story.ts';

export type ScenePhase = 'intro' | 'briefing' | 'challenge' | 'outro' | 'done';

export interface SceneStep {
  readonly phase: ScenePhase;
  /** The line that is being said. */
  readonly line: number;
  /** The task has been solved in this visit. */
  readonly isSolved: boolean;
}

export const SCENE_START: SceneStep = { phase: 'intro', line: 0, isSolved: false };

export const hasTask = ({ kind, challenge, quiz }: StoryScene): boolean =>
  kind === 'quiz' ? Boolean(quiz) : kind !== 'cinematic' && Boolean(challenge);

/** What is said in a phase. */
export const linesOf = (scene: StoryScene, phase: ScenePhase): readonly DialogueLine[] =>
  (phase === 'intro' ? scene.dialogue : phase === 'outro' ? scene.outro : undefined) ?? [];

/** The next line, or what follows the last one. */
export function advanceTalk(step: SceneStep, scene: StoryScene): SceneStep {
  const { phase, line } = step;
  if (phase !== 'intro' && phase !== 'outro') return step;
  if (line < linesOf(scene, phase).length - 1) return { ...step, line: line + 1 };
  return { ...step, phase: phase === 'intro' && hasTask(scene) ? 'briefing' : 'done' };
}

/** From a solved task to the talk after it, if any. A second call changes nothing. */
export function finishTask(step: SceneStep, scene: StoryScene): SceneStep {
  if (step.phase !== 'challenge') return step;
  return { ...step, line: 0, phase: linesOf(scene, 'outro').length > 0 ? 'outro' : 'done' };
}
