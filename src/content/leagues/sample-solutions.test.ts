import { expect, test } from 'vitest';
import {
  league3Solution,
  league4Solution,
  leagueSolution,
  withNewLine,
} from './sample-solutions.ts';

test('one program gives both languages, in the style of its league', () => {
  const program = `
    # the long wall
    gems = 0
    repeat 12:
      forward(); put_down()

    for side in range(4):
      if onItem:
        gems = 1
      elif front_is_wall:
        print("gems so far", gems)
  `;
  const own = {
    'the long wall': 'دیوار دراز',
    gems: 'جواهر',
    'gems so far': 'جواهرها تا حالا',
  };
  const { fa, en } = leagueSolution(program, own);
  expect(en.split('\n').slice(0, 7)).toEqual([
    ...['# the long wall', 'gems = 0', 'repeat 12:', '  forward()', '  put_down()', ''],
    'for side in range(4):',
  ]);
  expect(fa.split('\n')).toEqual([
    ...['# دیوار دراز', 'جواهر = 0', 'تکرار 12:', '  جلو()', '  بگذار()', '', 'تکرار(4):'],
    ...['  اگر روی_آیتم:', '    جواهر = 1', '  وگرنه اگر جلو_دیوار:'],
    '    چاپ("جواهرها تا حالا", جواهر)',
  ]);
  expect(league3Solution(program, own).fa).toContain('تکرار ۱۲:');
  expect(league4Solution(program, own).fa).toContain('تکرار(۱۲):');
  expect(league4Solution('repeat 12 {').fa).toBe('تکرار ۱۲ {');
  expect(withNewLine(leagueSolution('steps = 1'))).toEqual({
    fa: '?steps = 1\n',
    en: 'steps = 1\n',
  });
});
