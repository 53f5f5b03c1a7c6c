import { expect, test } from 'vitest';
import type { StoryScene } from '../content/story/story.ts';
import { fakeStorage } from '../kit/fake-storage.ts';
import { advanceTalk, finishTask, lessonsOf, SCENE_START, type SceneStep } from './scene-phases.ts';
import { journeyKey, loadJourneyIndex, loadStoryIndex, storyProgressKey } from './story-places.ts';

const { stored } = fakeStorage();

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

test('a task is finished once, whoever asks first', () => {
  const played = scene({ challenge: {}, outro: [line, line] });
  const outro = finishTask({ phase: 'challenge', line: 1, isSolved: true }, played);
  expect(outro).toEqual({ phase: 'outro', line: 0, isSolved: true });
  const second = advanceTalk(outro, played);
  expect(finishTask(second, played)).toBe(second);
});

test('scenes of one number make one lesson, in the order of their first scenes', () => {
  const scenes = [2, undefined, 1, 2, undefined].map((lesson, index) =>
    scene({ id: `s${index}`, lesson }),
  );
  expect(lessonsOf(scenes).map((lesson) => lesson.map(({ id }) => id).join())).toEqual([
    's0,s3',
    's1',
    's2',
    's4',
  ]);
});

test('a story opens where it was left, and its map on the first scene to be done', () => {
  const scenes = ['a', 'b', 'c', 'd', 'e'].map((id) => ({ id }));
  const key = storyProgressKey('bexi-ch2');
  expect([key, storyProgressKey('main')]).toEqual([
    'vorel-dune:story-progress:bexi-ch2',
    'vorel-dune:story-progress',
  ]);
  const map = journeyKey('main');
  const done = new Set(['a', 'b']);
  const cases: [string | undefined, number, number][] = [
    [undefined, 0, 2],
    ['', 0, 2],
    ['well', 0, 2],
    ['3', 3, 3],
    ['7', 4, 2],
    ['-2', 0, 2],
  ];
  for (const [text, place, chosen] of cases) {
    stored.clear();
    if (text !== undefined) [key, map].forEach((name) => void stored.set(name, text));
    expect([loadStoryIndex(key, scenes), loadJourneyIndex(map, scenes, done)], text).toEqual([
      place,
      chosen,
    ]);
  }
  expect(loadJourneyIndex(map, scenes, new Set('abcde'))).toBe(0);
});
