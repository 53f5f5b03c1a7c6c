import { expect, test } from 'vitest';
import type { StoryAct, StoryScene, StorySection } from '../content/story/story.ts';
import { lessonsOf, sectionOfLevel, sectionRanges, storyBooks } from './books.ts';

const text = { fa: '', en: '' };
const scenes = Array.from(
  { length: 40 },
  (_, index) => ({ id: `s${index + 1}`, act: index < 4 ? 0 : 2 }) as StoryScene,
);
const section = (startId: string): StorySection => ({
  startId,
  title: text,
  emoji: '',
  themeColor: '#000000',
  accentColor: '#ffffff',
});
const act = (number: number): StoryAct => ({
  number,
  title: text,
  description: text,
  emoji: '',
  themeColor: '#000000',
});

test('sections cover the levels up to the next one, whatever their order in the list', () => {
  const ranges = sectionRanges(['s26', 'gone', 's1', 's11'].map(section), scenes);
  expect(ranges.map(({ from, to }) => [from, to])).toEqual([
    [1, 10],
    [11, 25],
    [26, 40],
  ]);
  expect(sectionOfLevel(ranges, 25)?.startId).toBe('s11');
  expect(sectionOfLevel(ranges, 41)).toBeUndefined();
});

test('the books are the sections, or the acts if there are none', () => {
  const books = storyBooks(scenes, [act(0)], [section('s1'), section('s11')]);
  expect(books.map(({ key, subtitle }) => [key, subtitle])).toEqual([
    ['sec-0', { fa: 'مرحله‌های ۱ تا ۱۰', en: 'Levels 1–10' }],
    ['sec-1', { fa: 'مرحله‌های ۱۱ تا ۴۰', en: 'Levels 11–40' }],
  ]);
  expect(books[1]!.entries[0]).toEqual({ scene: scenes[10], level: 11 });

  const acts = storyBooks(scenes, [act(0), act(1), act(2)], [section('gone')]);
  expect(acts.map(({ key, entries }) => [key, entries.length])).toEqual([
    ['act-0', 4],
    ['act-1', 0],
    ['act-2', 36],
  ]);
  expect(acts[2]!.entries[0]!.level).toBe(5);
});

test('scenes with the same number make one lesson, in the order of their first scenes', () => {
  const told = [2, undefined, 1, 2, undefined].map(
    (lesson, index) => ({ id: `s${index}`, lesson }) as StoryScene,
  );
  expect(lessonsOf(told).map((lesson) => lesson.map(({ id }) => id).join())).toEqual([
    's0,s3',
    's1',
    's2',
    's4',
  ]);
});
