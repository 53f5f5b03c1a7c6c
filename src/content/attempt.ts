import { Interpreter } from '../engine/interpreter.ts';
import { checkConstraints, isGoalMet } from '../engine/judge.ts';
import { parseProgram } from '../engine/parser.ts';
import { completeBareCommands } from '../engine/preprocess.ts';
import { programSize } from '../engine/stars.ts';
import { GridWorld } from '../engine/world.ts';
import { NULL_RENDERER } from '../engine/world-renderer.ts';
import type { Lesson } from './lesson.ts';

/**
 * Runs a program on a lesson as its player does, but without a view: for tests and measures. A
 * program that solves the lesson, and runs against nothing on the way, has no troubles.
 */
export async function attempt(
  { world: config, goal, constraints }: Pick<Lesson, 'world' | 'goal' | 'constraints'>,
  text: string,
): Promise<{ size: number; troubles: string[] }> {
  const program = parseProgram(completeBareCommands(text));
  const world = new GridWorld(config);
  const troubles: string[] = [];
  const note = (message: { en: string }, line: number) =>
    troubles.push(`line ${line}: ${message.en}`);
  await new Interpreter(world, NULL_RENDERER, { onError: note, onBump: note }).run(program);
  if (!isGoalMet(world, goal)) troubles.push('goal missed');
  const rules = checkConstraints(program, constraints);
  if (!rules.ok) troubles.push(rules.reason.en);
  return { size: programSize(program), troubles };
}
