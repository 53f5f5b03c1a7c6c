import { expect, test, vi } from 'vitest';
import type { ClassStudent } from '../../account/class-calls.ts';
import { levelTitle } from './level-title.ts';
import { EMPTY_DRAFT, finishedQuestion, removeOption } from './question-draft.ts';
import { completesWeeks, isActive, isBehind, sortStudents } from './student-status.ts';

const student = (changes: Partial<ClassStudent>) =>
  ({
    name: '',
    weeksDone: 0,
    currentWeek: 1,
    lessonsDone: 0,
    lastSeen: 0,
    ...changes,
  }) as ClassStudent;

test('one week behind is still on time, and nobody is behind in a free class', () => {
  const late = (weeksDone: number, openWeek: number) => isBehind(student({ weeksDone }), openWeek);
  expect([late(3, 5), late(4, 5), late(0, 0), late(0, 1)]).toEqual([true, false, false, false]);
  expect(completesWeeks([student({}), student({ weeksDone: 1 })])).toBe(true);
});

test('a student who was here within seven days is active', () => {
  vi.useFakeTimers({ now: 1_800_000_000_000 });
  const seen = (days: number) => isActive(student({ lastSeen: Date.now() - days * 86_400_000 }));
  expect([seen(6), seen(7)]).toEqual([true, false]);
  vi.useRealTimers();
});

test('students are sorted by weeks, lessons, Persian names or last visits', () => {
  const students = [
    student({ name: 'یاسمن', lessonsDone: 2, lastSeen: 1 }),
    student({ name: 'پارسا', lessonsDone: 9, lastSeen: 3 }),
    student({ name: 'آوا', weeksDone: 1, lastSeen: 2 }),
  ];
  const order = (key: 'week' | 'name' | 'seen') =>
    sortStudents(students, key).map(({ name }) => name);
  expect(order('week')).toEqual(['آوا', 'پارسا', 'یاسمن']);
  expect(order('name')).toEqual(['آوا', 'پارسا', 'یاسمن']);
  expect(order('seen')).toEqual(['پارسا', 'آوا', 'یاسمن']);
});

test.each([
  ['fs-01', 'Hello, Bexi!'],
  ['sp-01', 'The spiral'],
  ['mine-01', 'The first mine'],
  ['bug-01', 'One step short'],
  ['gone-01', 'gone-01'],
])('a teacher reads the title of %s', (id, title) => {
  expect(levelTitle(id, 'en')).toBe(title);
});

test('a question is sent with its filled-in options and the place of the right one', () => {
  const draft = { ...EMPTY_DRAFT, text: ' چند؟ ', options: ['A', ' ', 'C'], right: 2 };
  expect(finishedQuestion(draft)).toEqual({ text: 'چند؟', options: ['A', 'C'], correct: 1 });
  expect(finishedQuestion({ ...draft, kind: 'free' })).toEqual({
    text: 'چند؟',
    options: [],
    correct: null,
  });
  expect(finishedQuestion({ ...draft, right: 1 })).toBeUndefined();
  expect(finishedQuestion({ ...draft, text: '  ' })).toBeUndefined();
  expect(finishedQuestion({ ...draft, options: ['A', ''], right: 0 })).toBeUndefined();
});

test.each([
  [2, 2, 1],
  [0, 0, 0],
  [0, 2, 1],
  [3, 1, 1],
])('removing option %i when %i is right leaves %i right', (index, right, left) => {
  const draft = { ...EMPTY_DRAFT, options: ['a', 'b', 'c', 'd'], right };
  expect(removeOption(draft, index).right).toBe(left);
});
