import { sampleSolution } from '../../content/lessons/sample-solution.ts';
import type { Lang } from '../../kit/text.ts';

/** The programs' own functions and variables; hints mention them, so they aren't translated. */
const OWN_NAMES = Object.fromEntries(
  ['n', 'step', 'fish', 'post', 'climb', 'square', 'carry', 'grab', 'next'].map((name) => [
    name,
    name,
  ]),
);

/** Puts a program from the tables, which are in English, into the child's language. */
export const programIn = (program: string, lang: Lang): string =>
  program && sampleSolution(program, OWN_NAMES)[lang];

/** A program over several lines, without the indentation it has in the source. */
export const program = (text: string): string => sampleSolution(text, OWN_NAMES).en;

/** Leads out of every maze whose walls are connected. */
export const RIGHT_HAND_RULE_PROGRAM = program(`
  while not front_is_beacon:
    if right_is_clear:
      right()
      forward()
    elif front_is_clear:
      forward()
    else:
      left()
  pick_up()
`);

/** Follows a line on the floor to the item at its end. */
export const lineProgram = (color: string): string =>
  program(`
    while not front_is_beacon:
      if front_is_${color}:
        forward()
      elif left_is_${color}:
        left()
      else:
        right()
    pick_up()
  `);
