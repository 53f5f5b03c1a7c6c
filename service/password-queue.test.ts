import { availableParallelism } from 'node:os';
import { expect, test } from 'vitest';
import { deriveKey, type Turn } from './password-queue.ts';

test('who yields comes last, and who isn’t let in keeps nobody waiting', async () => {
  const begun: string[] = [];
  const call = (name: string, turn: Turn = {}) => {
    const input = { password: name, salt: Buffer.alloc(16), bytes: 32, cost: { N: 2, r: 1, p: 1 } };
    return deriveKey(input, { begin: () => void begun.push(name), ...turn });
  };
  // As many as begin at once on this machine.
  const first = Array.from({ length: availableParallelism() }, () => call('first'));
  const guesser = call('guesser', { yields: () => true });
  const refused = call('refused', {
    begin: () => {
      throw new Error('too many');
    },
  });
  const others = [call('other'), call('other')];
  await expect(refused).rejects.toThrow('too many');
  await Promise.all([...first, guesser, ...others]);
  expect(begun.slice(first.length)).toEqual(['other', 'other', 'guesser']);
});
