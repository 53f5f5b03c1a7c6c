import { afterEach, expect, test, vi } from 'vitest';
import { CrashRoom } from './crash-ball-room.ts';
import type { Member } from './room-base.ts';

afterEach(() => void vi.useRealTimers());

interface Heard {
  t: string;
  started?: boolean;
  over?: { reason: string } | null;
  k?: number[][];
}

/** A child whose connection may be too slow for fleeting messages. */
function child(id: string, isSlow = false) {
  const heard: Heard[] = [];
  const member: Member = {
    id,
    name: id,
    send: (text, fleeting) => void ((fleeting && isSlow) || heard.push(JSON.parse(text))),
  };
  return { member, heard };
}

test('a whole game ends for everybody, and the host can start the next', () => {
  vi.useFakeTimers();
  const room = CrashRoom.open('CODE', { t: 'create', diff: 'normal', challenge: 'crystal' })!;
  const [host, slow] = [child('host'), child('slow', true)];
  room.join(host.member, { t: 'create' });
  room.join(slow.member, { t: 'join' });
  room.hear(host.member, { t: 'start' });
  // A second start does nothing.
  room.hear(host.member, { t: 'again' });
  vi.advanceTimersByTime(1000);
  expect(host.heard.filter(({ t }) => t === 'state')).toHaveLength(20);
  // The crystal challenge takes the turbo from children, even from one who joins later.
  const canKick = () => host.heard.findLast(({ k }) => k)!.k!.map((row) => row[8]);
  expect(canKick()).toEqual([0, 1, 0, 1]);
  const late = child('late');
  room.join(late.member, { t: 'join' });
  vi.advanceTimersByTime(50);
  expect(canKick()).toEqual([0, 0, 0, 1]);
  room.leave(late.member);

  vi.advanceTimersByTime(100_000);
  for (const { heard } of [host, slow]) {
    const [state, after] = heard.slice(-2);
    expect(state?.over).toBeTruthy();
    expect(after).toMatchObject({ t: 'room', started: false });
  }
  expect(slow.heard.filter(({ t }) => t === 'state')).toHaveLength(1);

  room.hear(host.member, { t: 'again' });
  vi.advanceTimersByTime(50);
  expect(host.heard.at(-1)).toMatchObject({ t: 'state', over: null, time: 0.05 });

  // Nothing goes on in a room that everybody has left.
  room.leave(host.member);
  room.leave(slow.member);
  vi.advanceTimersByTime(50);
  expect(vi.getTimerCount()).toBe(0);
});
