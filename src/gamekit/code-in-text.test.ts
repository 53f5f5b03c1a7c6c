import { expect, test } from 'vitest';
import { withCode } from './code-in-text.ts';

test.each([
  ['تا jump() بیفته', 'تا [jump()] بیفته'],
  ['کریستالِ «tir = 10» رو', 'کریستالِ «[tir\u00a0=\u00a010]» رو'],
  ['«repeat 3 { jump() }» و F', '«[repeat\u00a03\u00a0{\u00a0jump()\u00a0}]» و F'],
  ['۳ تیر دیگه', '۳ تیر دیگه'],
])('code in %s is isolated from the text around it', (text, marked) => {
  expect(withCode(text)).toBe(marked.replace('[', '\u2066').replace(']', '\u2069'));
});
