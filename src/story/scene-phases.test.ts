import { expect, test } from 'vitest';
import type { StoryScene } from '../content/story/story.ts';
import { advanceTalk, finishTask, SCENE_START, type SceneStep } from './scene-phases.ts';

const line = { speaker: 'bexi', fa: '', en: '' } as const;
const scene = (fields: Partial<StoryScene>): StoryScene => ({
  id: 's',
  act: 1,
  kind: 'gridChallenge',
  background: '',
  title: { fa: '', en: '' },
  dialogue: [line, line],
  ...fields,
});

/** The phases a child passes through, solving the task where there is one. */
function phasesOf(played: StoryScene): string[] {
  let step: SceneStep = SCENE_START;
  const phases: string[] = [step.phase];
  while (step.phase !== 'done' && phases.length < 9) {
    if (step.phase === 'briefing') step = { ...step, phase: 'challenge' };
    else if (step.phase === 'challenge') step = finishTask(step, played);
    else step = advanceTalk(step, played);
    phases.push(step.phase);
  }
  return phases;
}

test('a scene goes from talk to task to talk; what it lacks is left out', () => {
  const quiz = { question: { fa: '', en: '' }, options: [] };
  expect(phasesOf(scene({ challenge: {}, outro: [line] }))).toEqual(
    'intro intro briefing challenge outro done'.split(' '),
  );
  expect(phasesOf(scene({ kind: 'quiz', quiz, outro: [] }))).toEqual(
    'intro intro briefing challenge done'.split(' '),
  );
  for (const kind of ['cinematic', 'quiz', 'arcade'] as const) {
    expect(phasesOf(scene({ kind })), kind).toEqual(['intro', 'intro', 'done']);
  }
});

test('finishing a task again changes nothing', () => {
  const played = scene({ challenge: {}, outro: [line, line] });
  const outro = finishTask({ phase: 'challenge', line: 1, isSolved: true }, played);
  expect(outro).toEqual({ phase: 'outro', line: 0, isSolved: true });
  const second = advanceTalk(outro, played);
  expect(finishTask(second, played)).toBe(second);
});
