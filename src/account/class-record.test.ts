import { expect, test } from 'vitest';
import { normalizeClasses } from './class-record.ts';

test('damaged classes in a reply are repaired or left out', () => {
  const question = { id: 'q', text: '?', options: [1, 2], week: 3, answered: 1, ok: 'yes' };
  const [cls, other, ...more] = normalizeClasses([
    { id: 'a', league: 'league9', currentWeek: '7.8', lockPace: 'true', students: -2 },
    { id: 'b', league: 'league4', currentWeek: 40, questions: [question, { id: 'q' }, null] },
    { name: 'without an id' },
    null,
  ]);
  expect(more).toEqual([]);
  expect(cls).toEqual({
    ...{ id: 'a', name: '', league: 'league2', currentWeek: 7, lockPace: false },
    ...{ teacherName: '', students: 0, questions: [] },
  });
  expect(other).toMatchObject({ league: 'league4', currentWeek: 36 });
  expect(other!.questions).toEqual([
    { id: 'q', text: '?', options: ['1', '2'], week: '3', createdAt: 0, answered: false },
  ]);
  expect(normalizeClasses({ a: 1 })).toEqual([]);
});
