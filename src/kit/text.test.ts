import { expect, test } from 'vitest';
import { isolated, textWithCode } from './text.ts';

test('code in a Persian sentence is isolated, calls in a row as one piece', () => {
  const sentence = (first: string, second: string) => `بعد ${first} رو بذار، مثل ${second}.`;
  const cases = [
    [sentence('side()', 'lane(4)'), sentence(isolated('side()'), isolated('lane(4)'))],
    ['dots() u_right()', isolated('dots() u_right()')],
    ['سلام، n (خجالتیه)', 'سلام، n (خجالتیه)'],
  ];
  const shown = cases.map(([fa = '']) => textWithCode({ fa, en: '' }, 'fa'));
  expect(shown).toEqual(cases.map(([, wanted]) => wanted));
  expect(textWithCode({ fa: '', en: 'Call side() again.' }, 'en')).toBe('Call side() again.');
});
