import { Interpreter } from '../engine/interpreter.ts';
import { checkConstraints, isGoalMet } from '../engine/judge.ts';
import { parseProgram } from '../engine/parser.ts';
import { completeBareCommands } from '../engine/python-style.ts';
import { programSize } from '../engine/stars.ts';
import { GridWorld } from '../engine/world.ts';
import { NULL_RENDERER } from '../engine/world-renderer.ts';
import type { Lesson } from './lesson.ts';

interface Attempt {
  /** The program's size, as the stars count it. */
  readonly size: number;
  /** Whatever keeps the program from passing; none when it solves the lesson. */
  readonly troubles: readonly string[];
  /** How often the robot ran into something, which doesn't end a run. */
  readonly bumps: number;
  readonly printed: readonly string[];
  /** As the program left it. */
  readonly world: GridWorld;
}

/** Runs a program on a lesson as its player does, but without a view: for tests and measures. */
export async function attempt(
  { world: config, goal, constraints }: Pick<Lesson, 'world' | 'goal' | 'constraints'>,
  text: string,
): Promise<Attempt> {
  const program = parseProgram(completeBareCommands(text));
  const world = new GridWorld(config);
  const troubles: string[] = [];
  const printed: string[] = [];
  let bumps = 0;
  const interpreter = new Interpreter(world, NULL_RENDERER, {
    onError: (message, line) => void troubles.push(`line ${line}: ${message.en}`),
    onBump: () => void bumps++,
    onPrint: (line) => void printed.push(line),
  });
  await interpreter.run(program);
  if (!isGoalMet(world, goal)) troubles.push('goal missed');
  const rules = checkConstraints(program, constraints);
  if (!rules.ok) troubles.push(rules.reason.en);
  return { size: programSize(program), troubles, bumps, printed, world };
}
