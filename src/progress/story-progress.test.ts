/*
 * Runs the story progress functions against one fake storage whose map the tests share, so what
 * one test leaves behind is still there for the next. Each test therefore overwrites or clears the
 * keys it depends on.
 */
import { expect, test } from 'vitest';
import { fakeStorage } from '../kit/fake-storage.ts';
import {
  completedScenes,
  countPieces,
  journeyKey,
  loadJourneyIndex,
  loadStoryIndex,
  markSceneCompleted,
  resetStoryProgress,
  storyProgressKey,
} from './story-progress.ts';

const { stored } = fakeStorage();

test('a scene is worth one piece, once', () => {
  for (const id of ['s1', 's2', 's1']) markSceneCompleted(id);
  // Only s1 counts: s3 is not completed, and s2 is completed but not in this list.
  expect(countPieces([{ id: 's1' }, { id: 's3' }], completedScenes())).toBe(1);
  expect(stored.get('vorel-dune:story-completed')).toBe('["s1","s2"]');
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

test('a story and its map open where they were left, a new map on the first unfinished scene', () => {
  const scenes = ['a', 'b', 'c', 'd', 'e'].map((id) => ({ id }));
  const key = storyProgressKey('bexi-ch2');
  expect([key, storyProgressKey('main')]).toEqual([
    'vorel-dune:story-progress:bexi-ch2',
    'vorel-dune:story-progress',
  ]);
  const map = journeyKey('main');
  const done = new Set(['a', 'b']);
  // Each case holds the stored text, the story's place and the map's place. With five scenes, '7'
  // is clamped to 4 in the story, but names no scene on the map, which falls back to 2, the first
  // scene outside done.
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
  // With every scene done, findIndex gives -1, which is raised to 0.
  expect(loadJourneyIndex(map, scenes, new Set('abcde'))).toBe(0);
});
