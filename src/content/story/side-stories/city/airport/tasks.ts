import { parseCells } from '../../cells.ts';
import { journeyProgram } from '../../program.ts';

/** What the children's own functions are called in Persian. */
export const NAMES = {
  grab: 'بگیر',
  unload: 'خالی_کن',
  trolley: 'واگن',
  check: 'بازرسی',
  arm: 'بازو',
  follow: 'دنبال_خط',
  step: 'قدم',
};

export const cells = (path: string) => path.split(' ');

export const whiteLine = (path: readonly string[]) =>
  parseCells(path).map((position) => ({ position, color: 'white' as const }));

/** Finds the way through any corridor one tile wide, whatever its bends. */
export const WALL_FOLLOWER_PROGRAM = journeyProgram(`
  while not on_target {
    if front_is_clear {
      forward()
    } elif left_is_clear {
      left()
    } else {
      right()
    }
  }
`);
