import { availableParallelism } from 'node:os';
import { beforeEach, expect, test } from 'vitest';
import { deriveKey, type Turn } from './password-queue.ts';

/** How many passwords are worked on at once on this machine. */
const AT_ONCE = Math.max(1, availableParallelism() - 1);
const CHEAP = { N: 2, r: 1, p: 1 };

let begun: string[];
beforeEach(() => {
  begun = [];
});

/** Sends a password from an address, under which `begun` lists it. */
const send = (line: string, turn: Turn = {}, cost = CHEAP) =>
  deriveKey(
    { password: line, salt: Buffer.alloc(16), bytes: 32, cost },
    { line, begin: () => void begun.push(line), ...turn },
  );

test('addresses take turns, one that yields comes last, and a refused one holds nobody up', async () => {
  const school = Array.from({ length: AT_ONCE + 3 }, () => send('school'));
  const guesser = send('guesser', { yields: () => true });
  const refused = send('refused', {
    begin: () => {
      throw new Error('too many');
    },
  });
  const others = [send('home'), send('home'), send('library')];
  await expect(refused).rejects.toThrow('too many');
  await Promise.all([...school, guesser, ...others]);
  expect(begun.slice(AT_ONCE)).toEqual([
    ...['school', 'home', 'library'],
    ...['school', 'home'],
    ...['school', 'guesser'],
  ]);
});

test('an address that has to rest holds nobody up, and continues afterwards', async () => {
  let isResting = true;
  const flood = send('flood', { rests: () => isResting });
  await send('home');
  isResting = false;
  await flood;
  expect(begun).toEqual(['home', 'flood']);
});

test('a thread that breaks fails only its own request', async () => {
  const impossible = { ...CHEAP, N: 3 };
  const broken = Array.from({ length: AT_ONCE }, () => send('broken', {}, impossible));
  const sound = Array.from({ length: AT_ONCE }, () => send('sound'));
  for (const { status } of await Promise.allSettled(broken)) expect(status).toBe('rejected');
  await Promise.all(sound);
});
