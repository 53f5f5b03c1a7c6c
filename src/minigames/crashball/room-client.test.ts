import { beforeEach, expect, test, vi } from 'vitest';
import { fakeStorage } from '../../kit/fake-storage.ts';
import { CrashBallNet, type CrashNetEvent } from './room-client.ts';
import { keeperRow } from './room-messages.ts';
import { createCrashState } from './state.ts';

const device = fakeStorage();

/** The service's end of the line. */
class Line {
  static OPEN = 1;
  static last: Line | undefined;
  readyState = 1;
  sent: { t: string; [field: string]: unknown }[] = [];
  onopen?: () => void;
  onmessage?: (event: { data: string }) => void;
  onclose?: () => void;
  constructor(readonly url: string) {
    Line.last = this;
  }
  send(text: string) {
    this.sent.push(JSON.parse(text));
  }
  close() {
    this.onclose?.();
  }
  say(message: object) {
    this.onmessage?.({ data: JSON.stringify(message) });
  }
}

let now = 0;

beforeEach(() => {
  Line.last = undefined;
  now = 0;
  vi.stubGlobal('WebSocket', Line);
  vi.spyOn(performance, 'now').mockImplementation(() => now);
  device.stored.set('bexi:device:v1', 'tablet');
  const session = {
    id: 'mina',
    deviceId: 'tablet',
    token: 'x',
    exp: Date.now() + 1e6,
    name: 'Mina',
  };
  device.stored.set('bexi:session:v1', JSON.stringify(session));
});

const ROOM = {
  t: 'room',
  code: 'KX7M',
  host: 'mina',
  players: [
    { id: 'mina', name: 'Mina', side: 2 },
    { id: 'sam', name: 'Sam', side: 0 },
  ],
  started: false,
  diff: 'easy',
  challenge: 'trophy',
};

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

/** A moment in which the keeper of side 2 is at `t`, and perhaps a ball is in play. */
const moment = (t: number, balls: number[][] = [], canKick = 1) => ({
  t: 'state',
  time: 1,
  k: createCrashState().keepers.map((keeper) =>
    keeperRow({ ...keeper, t: keeper.side === 1 ? -t : t, canKick: canKick === 1 }),
  ),
  b: balls,
  over: null,
});

test('nobody goes online signed out, and a refused account is told', async () => {
  const net = new CrashBallNet();
  const connected = net.connect();
  Line.last!.say({ t: 'error', msg: 'auth' });
  expect(await connected).toBe('auth');
  device.stored.delete('bexi:session:v1');
  Line.last = undefined;
  expect(await new CrashBallNet().connect()).toBe('login');
  expect(Line.last).toBeUndefined();
});

test('only changes of what the keeper does are sent, and every kick', async () => {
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

test('the game is drawn between two moments, the own keeper ahead of them', async () => {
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
    now = at;
    line.say(
      moment(
        t,
        balls.map((row) => [...row]),
      ),
    );
  }
  now = 155;
  const state = net.render(0.1, 0, false);
  // 80 ms late it is half way between the last two.
  expect(state.keepers.map(({ t }) => t)).toEqual([1.5, -1.5, expect.closeTo(0.8), 1.5]);
  expect(state.balls[0]!.x).toBeCloseTo(0.25);
  expect(state.balls[1]!.z).toBeCloseTo(0.55);

  now = 500;
  expect(net.render(0, 0, false).balls[0]!.x).toBe(0.5);
  // What breaks the form is dropped.
  line.say({ ...moment(3), k: [[1]] });
  line.say({ ...moment(3), b: [[1, 'x']] });
  expect(net.render(0, 0, false).keepers[0]!.t).toBe(2);
});

test('a turbo that the keeper doesn’t have takes it nowhere', async () => {
  for (const canKick of [0, 1]) {
    const { net, line } = await enter();
    line.say({ ...ROOM, started: true });
    line.say(moment(0, [], canKick));
    const { t } = net.render(0.05, 1, true).keepers[2]!;
    expect(t).toBeCloseTo((canKick ? 1.9 : 1) * 11 * 0.05 * 0.8);
  }
});

test('a game starts once, whoever comes and goes in it', async () => {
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
