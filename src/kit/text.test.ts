import { expect, test } from 'vitest';
import { isolateCode, isolated } from './text.ts';

test('code in a sentence stands by itself, calls that belong together as one piece', () => {
  const sentence = (first: string, second: string) => `بعد ${first} رو بذار، مثل ${second}.`;
  const cases = [
    [sentence('side()', 'lane(4)'), sentence(isolated('side()'), isolated('lane(4)'))],
    ['dots() u_right()', isolated('dots() u_right()')],
    ['سلام، n (خجالتیه)', 'سلام، n (خجالتیه)'],
  ];
  expect(cases.map(([text = '']) => isolateCode(text))).toEqual(cases.map(([, shown]) => shown));
});
