import { beforeEach, expect, test, vi } from 'vitest';
import { fakeStorage } from '../kit/fake-storage.ts';
import * as session from './session.ts';

const device = fakeStorage();
const { stored } = device;

const NOW = 1_800_000_000_000;

beforeEach(() => {
  vi.setSystemTime(NOW);
  return () => vi.useRealTimers();
});

const signIn = (changes: object = {}) =>
  stored.set(
    'bexi:session:v1',
    JSON.stringify({
      id: 'u1',
      deviceId: session.getDeviceId(),
      token: 'secret',
      exp: NOW + 1,
      role: '',
      name: 'Sara',
      classes: [{ id: 'c1' }],
      identifier: 'sara7',
      ...changes,
    }),
  );

test('a session is valid only on its own device, until it expires', () => {
  expect([session.isSignedIn(), session.currentAccount()]).toEqual([false, null]);

  signIn();
  expect(session.isSignedIn()).toBe(true);
  expect(session.sessionAuth()).toEqual({
    accountId: 'u1',
    deviceId: session.getDeviceId(),
    exp: NOW + 1,
    token: 'secret',
  });
  expect(session.myClasses()).toHaveLength(1);
  expect(session.accountIdentifier()).toEqual({ identifier: 'sara7', canRename: false });

  for (const changes of [{ exp: NOW }, { exp: 0 }, { exp: 'never' }, { deviceId: 'other' }]) {
    signIn(changes);
    expect(session.isSignedIn(), JSON.stringify(changes)).toBe(false);
    expect([session.sessionAuth(), session.sessionToken(), session.sessionExpiry()]).toEqual([
      null,
      null,
      null,
    ]);
    expect(session.myClasses()).toEqual([]);
    expect(session.currentAccount()).toEqual({ id: 'u1', name: 'Sara', role: '' });
  }

  session.forgetSession();
  expect(session.currentAccount()).toBe(null);
});

test('role and approval are read from the session', () => {
  const rights = (changes: object) => {
    signIn(changes);
    return { teacher: session.isTeacher(), active: session.isActiveAccount() };
  };
  expect(rights({})).toEqual({ teacher: false, active: true });
  expect(rights({ role: 'teacher' })).toEqual({ teacher: true, active: true });
  expect(rights({ role: 'admin', approved: false })).toEqual({ teacher: true, active: false });
  expect(rights({ role: 'admin', exp: 0 })).toEqual({ teacher: false, active: false });
});

test('new classes are stored even in an expired session, but never create one', () => {
  session.setMyClasses([]);
  expect(session.loadSession()).toBe(null);
  signIn({ exp: 0 });
  session.setMyClasses([]);
  expect(session.loadSession()).toMatchObject({ id: 'u1', classes: [] });
});

test('the device keeps one id, and damaged or missing storage means signed out', () => {
  const id = session.getDeviceId();
  expect(id).toMatch(/^[0-9a-f]{8}-[0-9a-f]{4}-4[0-9a-f]{3}-[89ab][0-9a-f]{3}-[0-9a-f]{12}$/);
  expect(session.getDeviceId()).toBe(id);

  for (const text of ['{', 'null', '[]', '"x"', '{"classes":7}']) {
    stored.set('bexi:session:v1', text);
    expect([session.isSignedIn(), session.myClasses()], text).toEqual([false, []]);
  }

  stored.clear();
  device.canStore = false;
  expect(session.getDeviceId()).toBe('no-storage');
  vi.stubGlobal('localStorage', undefined);
  expect([session.getDeviceId(), session.isSignedIn()]).toEqual(['no-storage', false]);
});
