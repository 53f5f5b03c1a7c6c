import type { ConditionNode, Program } from '../../engine/syntax.ts';
import type { BilingualText } from '../../kit/text.ts';
import { TURRET_MISTAKES } from './texts.ts';
import {
  normalizeTurretWord,
  TURRET_COMMAND_WORDS,
  TURRET_FALSE_WORDS,
  TURRET_SENSOR_WORDS,
  TURRET_TRUE_WORDS,
  type TurretSide,
} from './words.ts';

/**
 * The turret's own interpreter of the shared language. It runs one step at a time, whenever the
 * fight is ready for one, and its sensors see the fight as it is at that moment.
 */

/** One step, and the line of the program that it comes from. A tick only waits. */
export interface TurretAction {
  readonly kind: 'shoot' | 'left' | 'right' | 'tick';
  readonly line: number;
}

/** Something that this turret doesn't understand. */
export class TurretError extends Error {
  readonly line: number;
  readonly text: BilingualText;

  constructor(line: number, text: BilingualText) {
    super(text.en);
    this.line = line;
    this.text = text;
  }
}

interface TurretRunContext {
  readonly sense: (side: TurretSide) => boolean;
  /** The child's functions by their folded names. */
  readonly fns: Map<string, Program>;
  /** How many calls enclose the statements. */
  readonly depth: number;
  readonly counts: {
    /** Commands carried out so far. */
    commands: number;
    /** Calls since the last step. */
    calls: number;
  };
}

const MOST_NESTED_CALLS = 24;
/** Without a limit, functions that call one another could block a frame for seconds. */
const MOST_CALLS_A_STEP = 1000;

export const newRunContext = (sense: TurretRunContext['sense']): TurretRunContext => ({
  sense,
  fns: new Map(),
  depth: 0,
  counts: { commands: 0, calls: 0 },
});

export function* runTurretStatements(
  program: Program,
  context: TurretRunContext,
): Generator<TurretAction, void> {
  const { fns, counts } = context;
  for (const node of program) {
    const { line } = node;
    switch (node.kind) {
      case 'Command': {
        const name = normalizeTurretWord(node.name);
        const kind = TURRET_COMMAND_WORDS.get(name);
        if (kind) {
          counts.commands++;
          counts.calls = 0;
          yield { kind, line };
          break;
        }
        const body = fns.get(name);
        if (!body) throw new TurretError(line, TURRET_MISTAKES.command(node.name));
        if (context.depth > MOST_NESTED_CALLS) {
          throw new TurretError(line, TURRET_MISTAKES.endless(node.name));
        }
        counts.calls++;
        if (counts.calls > MOST_CALLS_A_STEP) {
          counts.calls = 0;
          yield { kind: 'tick', line };
        }
        yield* runTurretStatements(body, { ...context, depth: context.depth + 1 });
        break;
      }
      case 'Repeat':
        for (let round = 0; round < node.count; round++) {
          yield* loopRound(node.body, line, context);
        }
        break;
      case 'While':
        while (evalTurretCondition(node.condition, context)) {
          yield* loopRound(node.body, line, context);
        }
        break;
      case 'If':
        if (evalTurretCondition(node.condition, context)) {
          yield* runTurretStatements(node.thenBody, context);
        } else if (node.elseBody) {
          yield* runTurretStatements(node.elseBody, context);
        }
        break;
      case 'Def':
        fns.set(normalizeTurretWord(node.name), node.body);
        break;
      case 'Assign':
        throw new TurretError(line, TURRET_MISTAKES.variable);
    }
  }
}

/** A round without a command still takes time, or a loop would never let the fight go on. */
function* loopRound(
  body: Program,
  line: number,
  context: TurretRunContext,
): Generator<TurretAction, void> {
  const { counts } = context;
  const before = counts.commands;
  yield* runTurretStatements(body, context);
  if (counts.commands !== before) return;
  counts.calls = 0;
  yield { kind: 'tick', line };
}

export function evalTurretCondition(node: ConditionNode, context: TurretRunContext): boolean {
  switch (node.kind) {
    case 'Not':
      return !evalTurretCondition(node.expr, context);
    case 'And':
      return evalTurretCondition(node.left, context) && evalTurretCondition(node.right, context);
    case 'Or':
      return evalTurretCondition(node.left, context) || evalTurretCondition(node.right, context);
    case 'Sensor': {
      const name = normalizeTurretWord(node.name);
      if (TURRET_TRUE_WORDS.includes(name)) return true;
      if (TURRET_FALSE_WORDS.includes(name)) return false;
      const side = TURRET_SENSOR_WORDS.get(name);
      if (!side) throw new TurretError(node.line, TURRET_MISTAKES.sensor(node.name));
      return context.sense(side);
    }
    default:
      throw new TurretError(node.line, TURRET_MISTAKES.comparison);
  }
}
