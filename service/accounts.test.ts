import { describe, expect, test } from 'vitest';
import { PASSWORD, type Session, startService } from './test-service.ts';

const service = await startService();

const SARA = {
  name: ' سارا\u202e  محمدی ',
  identifier: 'Sara',
  password: 'گل۱۲',
  phone: '09123456789',
  deviceId: 'tablet',
};

describe('a new account', () => {
  test.each([
    ['a landline', { phone: '02112345678' }, 400, 'phone'],
    ['no mobile number', { phone: '' }, 400, 'phone'],
    ['a short password', { password: '123' }, 400, 'invalid'],
    ['a short identifier', { identifier: 'ab ' }, 400, 'invalid'],
    ['a name that shows nothing', { name: ' \u202e\u0007\u200c\u3164 ' }, 400, 'invalid'],
    ['a name that tells a phone number', { name: 'سارا ۰۹۱۲ ۳۴۵' }, 400, 'invalid'],
    ['a device without storage', { deviceId: 'no-storage' }, 400, 'invalid'],
    ['no name', { name: undefined }, 400, 'invalid'],
    ['a record in place of a text', { identifier: { $ne: '' } }, 400, 'invalid'],
  ])('is refused for %s', async (_what, fields, status, error) => {
    const reply = await service.post('/api/register', null, { ...SARA, ...fields });
    expect(reply).toEqual({ status, ok: false, error });
  });

  test('signs in with its identifier and password as other keyboards write them', async () => {
    expect(await service.post('/api/register', null, SARA)).toEqual({ status: 200, ok: true });
    const login = { identifier: ' SA RA', password: 'گل12', deviceId: 'tablet' };
    const reply = await service.post('/api/login', null, login);
    expect(reply).toEqual({
      status: 200,
      ok: true,
      id: expect.stringMatching(/^[0-9a-f-]{36}$/),
      token: expect.stringMatching(/^[\w-]{43}$/),
      exp: expect.any(Number),
      role: '',
      name: 'سارا محمدی',
      approved: true,
      classes: [],
      identifier: 'Sara',
      canRename: true,
      badges: [],
    });
    expect(reply.exp).toBeGreaterThan(Date.now());
  });

  test('is refused when the identifier is taken, also by a request at the same moment', async () => {
    const again = await service.post('/api/register', null, { ...SARA, identifier: 'sara' });
    expect(again).toEqual({ status: 409, ok: false, error: 'duplicate' });
    const both = await Promise.all(
      ['۰۹۱۲۳۴۵۶۷۸۹', '09123456789'].map((identifier) =>
        service.post('/api/register', null, { ...SARA, identifier }),
      ),
    );
    expect(both.map(({ status }) => status).sort()).toEqual([200, 409]);
  });
});

describe('signing in', () => {
  const login = (identifier: string, password = PASSWORD, deviceId = 'tablet') =>
    service.post('/api/login', null, { identifier, password, deviceId });

  test('tells nobody whether an account exists', async () => {
    await service.signUp('known');
    const refused = { status: 400, ok: false, error: 'invalid' };
    expect(await login('known', 'wrong')).toEqual(refused);
    expect(await login('unknown')).toEqual(refused);
  });

  /** As if the sessions of an account had last been used so long ago. */
  const rest = ({ accountId }: Session, minutes: number) =>
    service.db.execute({
      sql: 'UPDATE sessions SET used = ? WHERE account_id = ?',
      args: [Date.now() - minutes * 60_000, accountId],
    });

  test('is refused from a second device while the first one is in use', async () => {
    const session = await service.signUp('oneplace', '', 'tablet');
    await rest(session, 29);
    expect(await login('oneplace', PASSWORD, 'phone')).toMatchObject({ error: 'device' });
    await rest(session, 31);
    expect(await service.get('/api/session', session)).toMatchObject({ ok: true });
    expect(await login('oneplace', PASSWORD, 'phone')).toMatchObject({ error: 'device' });
    expect(await login('oneplace', PASSWORD, 'tablet')).toMatchObject({ ok: true });
    expect(await service.get('/api/session', session)).toMatchObject({ error: 'device' });
  });

  test('moves the account from a device that was left, which then hears of it', async () => {
    const school = await service.signUp('moving', '', 'school');
    await rest(school, 31);
    const { id: accountId, token, exp } = await login('moving', PASSWORD, 'home');
    const home = { accountId, token, exp, deviceId: 'home' };
    expect(await service.get('/api/session', home)).toMatchObject({ ok: true });
    const refused = { status: 401, ok: false, error: 'device' };
    expect(await service.get('/api/session', school)).toEqual(refused);
    expect(await login('moving', PASSWORD, 'school')).toEqual(refused);
  });

  test('from two devices at once lets one of them in', async () => {
    await rest(await service.signUp('racing'), 31);
    const replies = await Promise.all(['a', 'b'].map((id) => login('racing', PASSWORD, id)));
    expect(replies.map(({ status }) => status).sort()).toEqual([200, 401]);
  });

  test('works for a teacher on several devices', async () => {
    const school = await service.signUp('teacher1', 'teacher');
    expect(await login('teacher1', PASSWORD, 'home')).toMatchObject({ ok: true, role: 'teacher' });
    expect(await service.get('/api/session', school)).toMatchObject({ ok: true });
  });

  test('is limited: after ten wrong passwords the right one is refused too', async () => {
    await service.signUp('guessed');
    const guesses = await Promise.all(Array.from({ length: 12 }, () => login('guessed', 'guess')));
    expect(guesses.filter(({ error }) => error === 'invalid')).toHaveLength(10);
    expect(await login('guessed')).toEqual({ status: 429, ok: false, error: 'rate' });
  });
});

test('behind a proxy each address has tries of its own, whatever it claims to be', async () => {
  const proxied = await startService({ proxies: 1 });
  const register = async (address: string) => {
    const headers = { 'x-forwarded-for': address };
    return (await proxied.post('/api/register', null, SARA, headers)).status;
  };
  const statuses = await Promise.all(
    Array.from({ length: 201 }, (_, claim) => register(`10.0.0.${claim}, 192.0.2.1`)),
  );
  expect(statuses.filter((status) => status === 429)).toHaveLength(1);
  expect(await register('192.0.2.1')).toBe(429);
  expect(await register('192.0.2.2')).toBe(409);
});

describe('an account changes', () => {
  test('its password, which signs its other devices out', async () => {
    const first = await service.signUp('teacher2', 'teacher', 'school');
    const login = { identifier: 'teacher2', password: PASSWORD, deviceId: 'home' };
    const { id: accountId, token, exp } = await service.post('/api/login', null, login);
    const home = { accountId, token, exp, deviceId: 'home' };
    const change = (current: string, password = 'new password') =>
      service.post('/api/account/password', home, { current, password });

    expect(await change('wrong')).toEqual({ status: 403, ok: false, error: 'wrong-current' });
    expect(await change(PASSWORD, '123')).toEqual({ status: 400, ok: false, error: 'invalid' });
    const changed = await change(PASSWORD);
    expect(changed.ok).toBe(true);

    for (const old of [first, home]) {
      expect(await service.get('/api/session', old)).toMatchObject({ error: 'device' });
    }
    const renewed = { ...home, token: changed.token, exp: changed.exp };
    expect(await service.get('/api/session', renewed)).toMatchObject({ ok: true });
    expect(await service.post('/api/login', null, login)).toMatchObject({ error: 'invalid' });
  });

  test('its user name, once', async () => {
    await service.signUp('taken.name');
    const session = await service.signUp('09120000001');
    const rename = (identifier: string) =>
      service.post('/api/account/username', session, { identifier });

    expect(await rename('1star')).toEqual({ status: 400, ok: false, error: 'invalid' });
    expect(await rename('Taken.Name')).toEqual({ status: 409, ok: false, error: 'duplicate' });
    expect(await rename('bexi_star')).toMatchObject({ ok: true, identifier: 'bexi_star' });
    expect(await rename('bexi_moon')).toEqual({ status: 409, ok: false, error: 'used' });
    expect(await service.get('/api/session', session)).toMatchObject({
      identifier: 'bexi_star',
      canRename: false,
    });
  });
});

test('passwords and tokens are nowhere in the data', async () => {
  const { token } = await service.signUp('secretive');
  await service.post('/api/register', null, {
    ...SARA,
    identifier: 'reza',
    password: 'open sesame',
  });
  const tables = await Promise.all(
    ['accounts', 'sessions'].map((table) => service.db.execute(`SELECT * FROM ${table}`)),
  );
  const data = JSON.stringify(tables.map(({ rows }) => rows));
  expect(data).toContain('reza');
  expect(data).not.toContain('open sesame');
  expect(data).not.toContain(token);
});

describe('where accounts need approval', async () => {
  const careful = await startService({ requireApproval: true });

  test('a new one signs in, but sees no other children', async () => {
    await careful.post('/api/register', null, SARA);
    const login = { identifier: 'sara', password: SARA.password, deviceId: 'tablet' };
    const { id: accountId, token, exp, approved } = await careful.post('/api/login', null, login);
    expect(approved).toBe(false);
    const session = { accountId, token, exp, deviceId: 'tablet' };
    expect(await careful.get('/api/session', session)).toMatchObject({ ok: true, approved: false });
    for (const path of ['/api/leaderboard', '/api/class/mine']) {
      expect(await careful.get(path, session)).toEqual({
        status: 403,
        ok: false,
        error: 'disabled',
      });
    }
  });
});
