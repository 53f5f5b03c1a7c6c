import { beforeEach, vi } from 'vitest';
import { fakeStorage } from '../../kit/fake-storage.ts';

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
