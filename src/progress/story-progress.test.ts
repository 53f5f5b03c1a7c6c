import { expect, test } from 'vitest';
import { fakeStorage } from '../kit/fake-storage.ts';
import {
  completedScenes,
  countPieces,
  crossedMilestone,
  markSceneCompleted,
  resetStoryProgress,
} from './story-progress.ts';

const { stored } = fakeStorage();

test('a scene is worth one piece once, and milestones are met on the way', () => {
  for (const id of ['s1', 's2', 's1']) markSceneCompleted(id);
  expect(countPieces([{ id: 's1' }, { id: 's3' }], completedScenes())).toBe(1);
  expect(stored.get('vorel-dune:story-completed')).toBe('["s1","s2"]');
  const steps = [
    [9, 10, 10],
    [10, 11, undefined],
    [24, 26, 25],
    [25, 26, undefined],
  ] as const;
  for (const [before, after, pieces] of steps) {
    expect(crossedMilestone(before, after)?.pieces, `${before} to ${after}`).toBe(pieces);
  }
});

test('starting the story again forgets where the main track stood, and only that track', () => {
  const main = [
    'vorel-dune:story-completed',
    'vorel-dune:story-progress',
    'vorel-dune:journey-bexi-idx:main',
  ];
  const others = ['vorel-dune:story-progress:bexi-ch2', 'vorel-dune:journey-bexi-idx:bexi-ch2'];
  for (const key of [...main, ...others]) stored.set(key, '3');
  resetStoryProgress();
  expect([...stored.keys()]).toEqual(others);
});
