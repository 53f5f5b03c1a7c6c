import { expect, test } from 'vitest';
import {
  addStudentToClass,
  answerClassQuestion,
  getTeacherClass,
  joinClass,
  refreshMyClasses,
} from './class-calls.ts';
import { fetchCommunityLevel } from './community-calls.ts';
import { fakeDevice, NOW } from './fake-device.ts';
import { myClasses } from './session.ts';

const device = fakeDevice();

test('the child’s classes follow every reply, except a late one to another session', async () => {
  expect(await joinClass('abc123')).toEqual({ ok: false, error: 'auth' });
  expect([await refreshMyClasses(), device.sent]).toEqual([[], []]);

  device.signIn();
  device.answer = async () => ({ ok: true, cls: { name: '5B' }, classes: [{ id: 'c1' }] });
  expect(await joinClass(' abc123 ')).toMatchObject({ ok: true, data: { cls: { name: '5B' } } });
  expect(device.sent[0]!.fields).toMatchObject({ app: 'bexi', exp: NOW + 1e9, code: 'ABC123' });
  expect(myClasses()).toMatchObject([{ id: 'c1' }]);

  device.answer = async () => ({ status: 429, body: { ok: false, error: 'limit' } });
  expect(await answerClassQuestion('c1', 'q1', ' my answer')).toEqual({
    ok: false,
    error: 'limit',
  });
  expect(await refreshMyClasses()).toMatchObject([{ id: 'c1' }]);

  device.answer = async () => {
    device.signIn({ id: 'omid', token: 'other' });
    return { ok: true, classes: [{ id: 'c2' }] };
  };
  expect(await refreshMyClasses()).toEqual([]);
});

test('a class joined while the list is loading stays in it', async () => {
  device.signIn();
  let answerReading = (_: object) => {};
  device.answer = () => new Promise((resolve) => (answerReading = resolve));
  const reading = refreshMyClasses();
  device.answer = async () => ({ ok: true, cls: {}, classes: [{ id: 'c1' }] });
  await joinClass('ABC123');
  answerReading({ ok: true, classes: [] });
  expect(await reading).toMatchObject([{ id: 'c1' }]);
});

test.each([
  ['no-user', 'no-user', 'network'],
  ['not-found', 'not-found', 'not-found'],
  ['disabled', 'auth', 'auth'],
  ['rate', 'network', 'network'],
  [undefined, 'network', 'network'],
])(
  'the refusal %s means "%s" to a teacher and "%s" on a level',
  async (error, forClass, onLevel) => {
    device.signIn();
    device.answer = async () => ({ ok: false, error });
    expect(await getTeacherClass('c1')).toEqual({ ok: false, error: forClass });
    expect(await fetchCommunityLevel('lesson:fs-01')).toEqual({ ok: false, error: onLevel });
    const [teacher, level] = device.sent.map(({ fields }) => fields);
    expect(teacher).toMatchObject({ exp: `${NOW + 1e9}`, classId: 'c1' });
    expect(level).toMatchObject({ levelKey: 'lesson:fs-01' });
  },
);

test.each([
  ['codes', () => joinClass('ABC123')],
  ['identifiers', () => addStudentToClass('c1', 'sara')],
])('too many wrong %s don’t look like a lost connection', async (_, send) => {
  device.signIn();
  device.answer = async () => ({ ok: false, error: 'rate' });
  expect(await send()).toEqual({ ok: false, error: 'rate' });
});
