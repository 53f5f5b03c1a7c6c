import { beforeEach, vi } from 'vitest';
import { fakeStorage } from '../../kit/fake-storage.ts';
import { keeperRow } from './room-messages.ts';
import { createCrashState } from './state.ts';

/** For tests: the service's end of a line. */
export class Line {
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

/** Mina is signed in, sockets lead to the test, and the clock moves only when the test moves it. */
export function fakeService(): { now: number } {
  const device = fakeStorage();
  const clock = { now: 0 };
  beforeEach(() => {
    Line.last = undefined;
    clock.now = 0;
    vi.stubGlobal('WebSocket', Line);
    vi.spyOn(performance, 'now').mockImplementation(() => clock.now);
    const exp = Date.now() + 1e6;
    const session = { id: 'mina', deviceId: 'tablet', token: 'x', exp, name: 'Mina' };
    device.stored.set('bexi:device:v1', 'tablet');
    device.stored.set('bexi:session:v1', JSON.stringify(session));
  });
  return clock;
}

export const ROOM = {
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

/** A moment in which the keepers are at `t`, that of side 1 at the other end, with some balls. */
export const moment = (t: number, balls: readonly (readonly number[])[] = [], canKick = true) => ({
  t: 'state',
  time: 1,
  k: createCrashState().keepers.map((keeper) =>
    keeperRow({ ...keeper, t: keeper.side === 1 ? -t : t, canKick }),
  ),
  b: balls,
  over: null,
});
