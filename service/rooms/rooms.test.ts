import type { AddressInfo } from 'node:net';
import { expect, test, vi } from 'vitest';
import { WebSocket } from 'ws';
import { type Session, startService } from '../test-service.ts';

const service = await startService();
await service.server.listen({ port: 0 });
const { port } = service.server.server.address() as AddressInfo;

type Message = { t: string; [field: string]: unknown };

/** A child's page: it sends messages and waits for the next one of a kind. */
async function openLine(session: Partial<Session>, path = '/ws/teams') {
  const socket = new WebSocket(`ws://localhost:${port}${path}`);
  const heard: Message[] = [];
  const waiting: (() => void)[] = [];
  const wake = () => {
    for (const go of waiting.splice(0)) go();
  };
  let closedWith: number | undefined;
  socket.on('message', (data) => {
    heard.push(JSON.parse(`${data}`));
    wake();
  });
  socket.on('close', (code) => {
    closedWith = code;
    wake();
  });
  socket.on('error', () => {});
  const line = {
    socket,
    say: (message: object) => socket.send(JSON.stringify(message)),
    /** Takes the next message of a kind out of what was heard. */
    async next(t: string): Promise<Message> {
      for (;;) {
        const index = heard.findIndex((message) => message.t === t);
        if (index !== -1) return heard.splice(index, 1)[0]!;
        if (closedWith !== undefined) throw new Error(`closed (${closedWith}) before “${t}”`);
        await new Promise<void>((go) => waiting.push(go));
      }
    },
    async closed(): Promise<number> {
      while (closedWith === undefined) await new Promise<void>((go) => waiting.push(go));
      return closedWith;
    },
    /** What else was heard so far, once the service has answered everything before. */
    async rest(): Promise<string[]> {
      line.say({ t: 'signal', data: '👏' });
      await line.next('signal');
      return heard.splice(0).map(({ t }) => t);
    },
  };
  await new Promise((go) => socket.once('open', go).once('close', go));
  line.say({ t: 'hello', auth: session });
  return line;
}

async function enter(name: string, path?: string) {
  const session = await service.signUp(name);
  const line = await openLine(session, path);
  expect(await line.next('welcome')).toEqual({ t: 'welcome', id: session.accountId, name });
  return Object.assign(line, { session, id: session.accountId });
}

test('only approved accounts are let in, and only at addresses that exist', async () => {
  const stranger = await openLine({ accountId: 'x', deviceId: 'y', exp: 1, token: 'z' });
  expect(await stranger.next('error')).toEqual({ t: 'error', msg: 'auth' });
  expect(await stranger.closed()).toBe(1008);
  const lost = new WebSocket(`ws://localhost:${port}/ws/elsewhere`);
  const status = new Promise((tell) =>
    lost.on('unexpected-response', (_, { statusCode }) => tell(statusCode)),
  );
  expect(await status).toBe(404);
});

test('a game of football, from the code to the last round', async () => {
  const [mina, sam] = [await enter('Mina'), await enter('Sam')];
  mina.say({ t: 'create', game: 'football', opts: { rounds: 6, size: 99 } });
  const room = await mina.next('room');
  expect(room).toMatchObject({ host: mina.id, game: 'football', max: 4, opts: { rounds: 6 } });
  expect(room.opts).not.toHaveProperty('size');
  expect(room.code).toMatch(/^[BCDFGHJKMNPQRTVWXYZ2346789]{4}$/);

  // Nobody can start alone; the code also works in small letters, but only in its own game.
  mina.say({ t: 'start' });
  sam.say({ t: 'join', code: room.code, game: 'paint' });
  expect(await sam.next('error')).toMatchObject({ msg: 'no-room' });
  sam.say({ t: 'join', code: ` ${`${room.code}`.toLowerCase()} `, game: 'football' });
  expect((await sam.next('room')).players).toEqual([
    { id: mina.id, name: 'Mina', slot: 0 },
    { id: sam.id, name: 'Sam', slot: 1 },
  ]);

  // Only the host can change anything.
  sam.say({ t: 'opts', opts: { rounds: 12 } });
  sam.say({ t: 'start' });
  mina.say({ t: 'start' });
  const start = await sam.next('start');
  expect(start).toEqual(await mina.next('start'));
  expect(start).toMatchObject({ round: 1, opts: { rounds: 6 } });
  expect(start.seed).toBeGreaterThan(0);

  const late = await enter('Late');
  late.say({ t: 'join', code: room.code });
  expect(await late.next('error')).toMatchObject({ msg: 'started' });

  for (let round = 1; round <= 6; round++) {
    mina.say({ t: 'submit', round, data: ['F', 'x', 'L', 'F', 'F', 'F'] });
    mina.say({ t: 'submit', round, data: ['B'] });
    expect(await sam.next('ready')).toEqual({ t: 'ready', round, ids: [mina.id] });
    if (round === 6) mina.say({ t: 'force' });
    else {
      sam.say({ t: 'submit', round, data: ['R'] });
      await sam.next('ready');
    }
    const subs = { [mina.id]: ['F', 'L', 'F', 'F'], ...(round < 6 && { [sam.id]: ['R'] }) };
    expect(await sam.next('round')).toEqual({ t: 'round', round, subs });
  }

  // Now others can join for the next game, which the new host starts.
  late.say({ t: 'join', code: room.code });
  await late.next('room');
  mina.say({ t: 'leave' });
  await mina.next('left');
  sam.say({ t: 'again' });
  expect((await late.next('start')).players).toMatchObject([{ name: 'Sam' }, { name: 'Late' }]);
});

test('a round closes without those who have left', async () => {
  const [mina, sam] = [await enter('Mina 2'), await enter('Sam 2')];
  mina.say({ t: 'create', game: 'blink' });
  const { code } = await mina.next('room');
  sam.say({ t: 'join', code });
  await sam.next('room');
  mina.say({ t: 'start' });
  await sam.next('start');
  sam.say({ t: 'submit', round: 1, data: [] });
  await sam.next('ready');
  mina.socket.terminate();
  expect(await sam.next('round')).toEqual({ t: 'round', round: 1, subs: { [sam.id]: [] } });
});

test('a child is in one room at a time, however many pages it has open', async () => {
  const mina = await enter('Mina 3');
  mina.say({ t: 'create', game: 'paint' });
  const { code } = await mina.next('room');
  const other = await openLine(mina.session);
  await other.next('welcome');
  other.say({ t: 'join', code });
  expect((await other.next('room')).players).toHaveLength(1);
  await mina.next('left');
  // The old page closes; the seat stays with the new one.
  mina.socket.close();
  await mina.closed();
  expect(await other.rest()).toEqual([]);
});

test('crash ball is played by the service, with the computer in the free goals', async () => {
  const [mina, sam] = [
    await enter('Mina 5', '/ws/crashball'),
    await enter('Sam 5', '/ws/crashball'),
  ];
  mina.say({ t: 'create', diff: 'easy', challenge: 'nothing' });
  mina.say({ t: 'create', diff: 'easy', challenge: 'trophy' });
  const { code } = await mina.next('room');
  sam.say({ t: 'join', code });
  expect(await sam.next('room')).toMatchObject({
    host: mina.id,
    started: false,
    players: [
      { id: mina.id, side: 0 },
      { id: sam.id, side: 2 },
    ],
  });
  // Only the host chooses the settings and starts.
  sam.say({ t: 'start' });
  sam.say({ t: 'settings', diff: 'hard', challenge: 'gem' });
  mina.say({ t: 'settings', diff: 'normal', challenge: 'gem' });
  expect(await sam.next('room')).toMatchObject({ diff: 'normal', challenge: 'gem' });
  sam.say({ t: 'input', dir: 1, kick: true, dash: false });
  sam.say({ t: 'input', dir: 7, kick: 'no' });
  mina.say({ t: 'start' });
  expect(await sam.next('room')).toMatchObject({ started: true });

  // The challenge applies to the children; Sam's keeper does what Sam sent before the game.
  const first = await sam.next('state');
  const keepers = first.k as number[][];
  expect(keepers.map((row) => row[2])).toEqual([9, 15, 9, 15]);
  expect(first).toMatchObject({ over: null, events: [{ kind: 'kick', side: 2 }] });
  expect(keepers[2]![0]).toBeGreaterThan(0);
  expect(keepers[0]![0]).toBe(0);

  sam.say({ t: 'leave' });
  expect(await mina.next('room')).toMatchObject({ code });
  const late = await enter('Late 5', '/ws/crashball');
  late.say({ t: 'join', code });
  expect(await late.next('room')).toMatchObject({
    started: true,
    players: [{ side: 0 }, { id: late.id, side: 2 }],
  });
  await late.next('state');
});

test('an account that is closed leaves its room with the next ping', async () => {
  vi.useFakeTimers({ toFake: ['setInterval', 'clearInterval'] });
  const [mina, sam] = [await enter('Mina 6'), await enter('Sam 6')];
  mina.say({ t: 'create', game: 'blink' });
  const { code } = await mina.next('room');
  sam.say({ t: 'join', code });
  await sam.next('room');
  await service.db.execute({
    sql: 'UPDATE accounts SET disabled = 1 WHERE id = ?',
    args: [mina.id],
  });
  vi.advanceTimersByTime(25_000);
  vi.useRealTimers();
  expect(await mina.next('error')).toEqual({ t: 'error', msg: 'auth' });
  expect(await mina.closed()).toBe(1008);
  expect(await sam.next('room')).toMatchObject({ host: sam.id });
});

test('nobody finds a room by trying codes', async () => {
  const [host, thief] = [await enter('Host'), await enter('Thief')];
  host.say({ t: 'create', game: 'blink' });
  const { code } = await host.next('room');
  for (let tries = 0; tries < 20; tries++) {
    thief.say({ t: 'join', code: 'AAAA' });
    await thief.next('error');
  }
  thief.say({ t: 'join', code });
  expect(await thief.next('error')).toMatchObject({ msg: 'no-room' });
});

test('nonsense is ignored, and a flood of messages closes the connection', async () => {
  const mina = await enter('Mina 4');
  mina.say({ t: 'create', game: 'constructor' });
  mina.say({ t: 'create', game: 'blink', opts: 'none' });
  await mina.next('room');
  for (const nonsense of [
    '{',
    'null',
    '[]',
    '{"t":5}',
    '{"t":"submit"}',
    '{"t":"join","code":7}',
  ]) {
    mina.socket.send(nonsense);
  }
  mina.say({ t: 'signal', data: 'a free text' });
  expect(await mina.rest()).toEqual([]);
  for (let count = 0; count < 100; count++) mina.say({ t: 'signal', data: '👏' });
  expect(await mina.closed()).toBe(1008);
  const shouter = await enter('Shouter');
  shouter.socket.send('x'.repeat(5000));
  expect(await shouter.closed()).toBe(1009);
});

test('the service can shut down while children are playing', async () => {
  const other = await startService();
  await other.server.listen({ port: 0 });
  const address = other.server.server.address() as AddressInfo;
  const socket = new WebSocket(`ws://localhost:${address.port}/ws/teams`);
  await new Promise((go) => socket.once('open', go));
  const closed = new Promise((tell) => socket.once('close', tell));
  await other.server.close();
  expect(await closed).toBe(1001);
});
