import { offeredConditions } from '../../editor/block-conditions.ts';
import { parseProgram } from '../../engine/parser.ts';
import {
  COMMAND_ALIASES,
  lowerLatin,
  normalizeSensorName,
  START_PAINT_WORDS,
} from '../../engine/program-words.ts';
import type { ConditionNode, Program, ProgramNode } from '../../engine/syntax.ts';
import type { PuzzleMap } from '../levels/level.ts';

/** What a level's program can be built from, and how it is shown at first. */
interface ProgramOffer {
  readonly allowedBlocks: readonly string[];
  /** If missing, the child's own choice applies. */
  readonly initialView?: 'code';
}

const MOVES = ['forward', 'turnLeft', 'turnRight'];
const HANDS = ['pickUp', 'putDown'];

/** Offers the blocks that the level's sample needs; what they can't say is written as text. */
export function programOffer(
  { paintGoal, starterCode = '' }: PuzzleMap,
  solution = '',
): ProgramOffer {
  const sample = everyNode(parseProgram(solution));
  const more = [
    sample.some((node) => node.kind === 'While') && 'while',
    sample.some((node) => node.kind === 'Command' && isBackward(node.name)) && 'backward',
  ].filter((id) => id !== false);
  const starter = parseProgram(starterCode);
  const isGivenMore = starter.some((node) => !switchesPaint(node));
  return {
    allowedBlocks: [...MOVES, ...(paintGoal ? ['paint'] : HANDS), 'repeat', 'if', ...more],
    ...((isGivenMore || !sample.every(fitsBlock)) && { initialView: 'code' }),
  };
}

const isBackward = (name: string) => COMMAND_ALIASES.get(lowerLatin(name)) === 'backward';

const switchesPaint = (node: ProgramNode) =>
  node.kind === 'Command' && START_PAINT_WORDS.has(lowerLatin(node.name));

/** All statements, those inside others too. */
const everyNode = (program: Program): ProgramNode[] =>
  program.flatMap((node) => {
    switch (node.kind) {
      case 'Command':
      case 'Assign':
        return [node];
      case 'If':
        return [node, ...everyNode(node.thenBody), ...everyNode(node.elseBody ?? [])];
      default:
        return [node, ...everyNode(node.body)];
    }
  });

const BLOCK_SENSORS = new Set(offeredConditions().map(normalizeSensorName));

function fitsCondition(condition: ConditionNode): boolean {
  const asked = condition.kind === 'Not' ? condition.expr : condition;
  return asked.kind === 'Sensor' && BLOCK_SENSORS.has(normalizeSensorName(asked.name));
}

/** Whether a block can express a statement, whatever is inside it. */
function fitsBlock(node: ProgramNode): boolean {
  switch (node.kind) {
    case 'Command':
      return node.args.every(({ kind }) => kind !== 'Ident');
    case 'If':
    case 'While':
      return fitsCondition(node.condition);
    case 'Repeat':
      return true;
    default:
      return false;
  }
}
