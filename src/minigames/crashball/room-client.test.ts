import { expect, test } from 'vitest';
import { fakeService, Line } from '../rooms/fake-service.ts';
import { moment, ROOM } from './fake-room.ts';
import { CrashBallNet, type CrashNetEvent } from './room-client.ts';

const clock = fakeService();

async function enter() {
  const net = new CrashBallNet();
  const heard: CrashNetEvent[] = [];
  net.on((event) => heard.push(event));
  const connected = net.connect();
  const line = Line.last!;
  line.onopen!();
  line.say({ t: 'welcome', id: 'mina', name: 'Mina' });
  expect(await connected).toBeUndefined();
  line.say(ROOM);
  return { net, line, heard };
}

test('nobody goes online while signed out, and a refused account is told so', async () => {
  const net = new CrashBallNet();
  const connected = net.connect();
  Line.last!.say({ t: 'error', msg: 'auth' });
  expect(await connected).toBe('auth');
  localStorage.removeItem('bexi:session:v1');
  Line.last = undefined;
  expect(await new CrashBallNet().connect()).toBe('login');
  expect(Line.last).toBeUndefined();
});

test('input is sent only when it changes, but every kick is sent', async () => {
  const { net, line } = await enter();
  line.sent = [];
  net.join(' kx7m ');
  for (const dash of [false, false, true, true]) net.input(1, false, dash);
  net.input(1, true, true);
  expect(line.sent).toEqual([
    { t: 'join', code: 'KX7M' },
    { t: 'input', dir: 1, kick: false, dash: false },
    { t: 'input', dir: 1, kick: false, dash: true },
    { t: 'input', dir: 1, kick: true, dash: true },
  ]);
});

test('the game is drawn between two updates, the child’s own keeper ahead of them', async () => {
  const { net, line } = await enter();
  line.say({ ...ROOM, started: true });
  expect(net.mySide).toBe(2);
  for (const [at, t, balls] of [
    [0, 0, []],
    [50, 1, [[1, 0, 0, 10, 0, 0]]],
    [
      100,
      2,
      [
        [1, 0.5, 0, 10, 0, 0],
        [2, 0, 0, 0, 10, 1],
      ],
    ],
  ] as const) {
    clock.now = at;
    line.say(
      moment(
        t,
        balls.map((row) => [...row]),
      ),
    );
  }
  clock.now = 155;
  const state = net.render(0.1, 0, false);
  // Drawn 80 ms late, the game is half way between the last two moments.
  expect(state.keepers.map(({ t }) => t)).toEqual([1.5, -1.5, expect.closeTo(0.8), 1.5]);
  expect(state.balls[0]!.x).toBeCloseTo(0.25);
  expect(state.balls[1]!.z).toBeCloseTo(0.55);

  clock.now = 500;
  expect(net.render(0, 0, false).balls[0]!.x).toBe(0.5);
  // Malformed messages are dropped.
  line.say({ ...moment(3), k: [[1]] });
  line.say({ ...moment(3), b: [[1, 'x']] });
  expect(net.render(0, 0, false).keepers[0]!.t).toBe(2);
});

test('a turbo speeds up only a keeper that has one', async () => {
  for (const canKick of [false, true]) {
    const { net, line } = await enter();
    line.say({ ...ROOM, started: true });
    line.say(moment(0, [], canKick));
    const { t } = net.render(0.05, 1, true).keepers[2]!;
    expect(t).toBeCloseTo((canKick ? 1.9 : 1) * 11 * 0.05 * 0.8);
  }
});

test('a game starts only once, even as players come and go', async () => {
  const { net, line, heard } = await enter();
  line.say({ ...ROOM, started: true });
  line.say({ ...moment(2), over: { winner: 2, reason: 'last' } });
  expect(net.render(0.1, 0, false).over).toEqual({ winner: 2, reason: 'last' });
  line.say({ ...ROOM, started: true, players: ROOM.players.slice(0, 1) });
  expect(net.state.over).not.toBeNull();
  line.say(ROOM);
  line.say({ ...ROOM, started: true });
  expect(net.render(0.1, 0, false).over).toBeNull();
  line.say({ ...ROOM, players: [{ id: 'mina', side: 9 }] });
  const starts = heard.flatMap((event) => (event.t === 'room' ? [event.isStart] : []));
  expect(starts).toEqual([false, true, false, false, true]);
});
