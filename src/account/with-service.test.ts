import { beforeEach, expect, test, vi } from 'vitest';
import { startService } from '../../service/test-service.ts';
import { recordAttempt } from '../progress/lesson-attempts.ts';
import { changePassword, changeUsername, register } from './account-calls.ts';
import {
  addStudentToClass,
  answerClassQuestion,
  createClass,
  getTeacherClass,
  joinClass,
  leaveClass,
  removeStudentFromClass,
  saveClassQuestion,
  updateClass,
} from './class-calls.ts';
import {
  fetchCommunityLevel,
  fetchModerationQueue,
  moderateItem,
  postComment,
  shareCode,
} from './community-calls.ts';
import { fakeDevice } from './fake-device.ts';
import { fetchLeaderboard } from './leaderboard-calls.ts';
import { syncProgress } from './record-win.ts';
import { refreshSession } from './refresh-session.ts';
import { getDeviceId, loadSession, myClasses, saveSession } from './session.ts';
import type { ServiceResult } from './session-request.ts';
import { awardXp, fetchXp } from './xp-calls.ts';

const device = fakeDevice();
const service = await startService();

beforeEach(() => {
  vi.useRealTimers();
  device.answer = async ({ method, path, fields }) => {
    const fieldsOf = method === 'GET' ? { query: fields as never } : { payload: fields };
    const { statusCode, body } = await service.server.inject({ method, url: path, ...fieldsOf });
    return { status: statusCode, body: JSON.parse(body) };
  };
});

const OK = { ok: true };
const signUp = (name: string) => register(name, name, 'pass', '09123456789');

function dataOf<Data>(result: ServiceResult<Data, string>): Data {
  if (!result.ok) throw new Error(result.error);
  return result.data;
}

test('what a child achieves reaches the leaderboard, through every change of the account', async () => {
  expect(await signUp('sara')).toEqual(OK);
  recordAttempt('fs-01', true, 3);
  syncProgress();
  await expect.poll(() => device.stored.has('bitvale:progress-sent:v1')).toBe(true);
  expect(await awardXp('party', 30)).toMatchObject({ xp: 30, gained: 30 });
  expect(await changePassword('pass', 'new pass')).toEqual(OK);
  expect(await changeUsername('bexi_star')).toEqual(OK);
  expect(await changeUsername('bexi_moon')).toEqual({ ok: false, error: 'used' });
  expect(await refreshSession()).toBe(true);
  expect(loadSession()).toMatchObject({ name: 'sara', identifier: 'bexi_star', canRename: false });

  const me = { name: 'sara', rank: 1, score: 40, streak: 1, bestStreak: 1, badges: 1 };
  expect(await fetchLeaderboard()).toMatchObject({
    total: 1,
    me,
    badgeList: [{ id: 'first-win' }],
  });
  expect(await fetchXp()).toMatchObject({ xp: 30, byGame: { party: 30 }, rank: 1 });
});

test('a teacher and a child meet in a class and on a level', async () => {
  const { accountId, token, exp } = await service.signUp('Omid', 'teacher', getDeviceId());
  device.signIn({ id: accountId, token, exp });
  const teacher = loadSession()!;
  const { cls } = dataOf(await createClass('5B', 'league2'));
  const question = { text: 'Which way?', options: ['left', 'right'], correct: 1 };
  const [asked] = dataOf(await saveClassQuestion(cls.id, question)).questions;
  dataOf(await updateClass(cls.id, { currentWeek: 3 }));

  expect(await signUp('nima')).toEqual(OK);
  const child = loadSession()!;
  expect(await joinClass('none')).toEqual({ ok: false, error: 'no-class' });
  expect(dataOf(await joinClass(` ${cls.code.toLowerCase()} `)).cls.name).toBe('5B');
  dataOf(await answerClassQuestion(cls.id, asked!.id, 1));
  expect(myClasses()).toMatchObject([
    { currentWeek: 3, teacherName: 'Omid', questions: [{ answered: true, ok: true, correct: 1 }] },
  ]);
  dataOf(await shareCode('lesson:fs-01', 'Hello', 'forward 2', 'mine'));
  dataOf(await postComment('lesson:fs-01', 'Hello', 'So easy!'));

  saveSession(teacher);
  const { students, questions } = dataOf(await getTeacherClass(cls.id));
  expect(students).toMatchObject([{ id: child.id, name: 'nima', identifier: 'nima' }]);
  expect(questions).toMatchObject([{ answers: [{ name: 'nima', a: 1, ok: true }] }]);
  const { items } = dataOf(await fetchModerationQueue());
  expect(items.map(({ kind, code, text }) => [kind, code ?? text])).toEqual([
    ['share', 'forward 2'],
    ['comment', 'So easy!'],
  ]);
  dataOf(await moderateItem('share', items[0]!.id, true));
  expect(dataOf(await fetchCommunityLevel('lesson:fs-01'))).toMatchObject({
    shares: [{ name: 'nima', code: 'forward 2', note: 'mine' }],
    comments: [],
  });
  dataOf(await removeStudentFromClass(cls.id, child.id));
  expect(await addStudentToClass(cls.id, 'nobody')).toEqual({ ok: false, error: 'no-user' });
  dataOf(await addStudentToClass(cls.id, 'nima'));

  saveSession(child);
  dataOf(await leaveClass(cls.id));
  expect(myClasses()).toEqual([]);
});
