import { toAsciiDigits } from '../kit/digits.ts';
import type { BilingualText } from '../kit/text.ts';
import { PROGRAM_ERRORS } from './program-errors.ts';
import { lowerLatin } from './program-words.ts';
import { findBooleanSensor, findNumericSensor, findStringSensor } from './sensors.ts';
import type { CompareOperator, ConditionNode, ValueNode } from './syntax.ts';
import type { GridWorld } from './world.ts';

/** What a variable holds. */
export type Value = number | string;

/** What names in a running program can stand for. */
export interface Scope {
  readonly world: GridWorld;
  readonly variables: ReadonlyMap<string, Value>;
  /** Whether the last movement hit something: the sensor `bumper`. */
  readonly bumped: boolean;
  fail(message: BilingualText, line: number): void;
}

/**
 * Whether a condition holds; nothing when it names something unknown, which is then reported. Both
 * sides of and/or are always read, so that a wrong name shows up on the first run.
 */
export function evalBool(scope: Scope, condition: ConditionNode): boolean | undefined {
  switch (condition.kind) {
    case 'Not': {
      const holds = evalBool(scope, condition.expr);
      return holds === undefined ? undefined : !holds;
    }
    case 'And':
    case 'Or': {
      const left = evalBool(scope, condition.left);
      if (left === undefined) return undefined;
      const right = evalBool(scope, condition.right);
      if (right === undefined) return undefined;
      return condition.kind === 'And' ? left && right : left || right;
    }
    case 'Compare': {
      const { name, op, value, line } = condition;
      const number = resolveNumber(scope, name);
      if (number !== undefined) return compare(number, op, value);
      scope.fail(PROGRAM_ERRORS.unknownNumber(name), line);
      return undefined;
    }
    case 'Equals': {
      const { name, value } = condition;
      const left =
        findStringSensor(name)?.(scope.world) ??
        readNumericSensor(scope, name) ??
        scope.variables.get(name);
      const right = comparedValue(scope, value);
      // An unset variable equals only another unset one. The rest compares as text: 5 equals "5".
      if (left === undefined || right === undefined) return left === right;
      return String(left) === String(right);
    }
    case 'Sensor':
      return evalName(scope, condition.name, condition.line);
  }
}

/** A name alone as a condition. */
function evalName(scope: Scope, name: string, line: number): boolean | undefined {
  const word = lowerLatin(name);
  if (word === 'true' || word === 'false') return word === 'true';
  const sensor = findBooleanSensor(name);
  if (sensor) return sensor(scope.world);
  const number = readNumericSensor(scope, name);
  if (number !== undefined) return number > 0;
  const variable = scope.variables.get(name);
  if (variable !== undefined) return variable !== 0 && variable !== '';
  scope.fail(PROGRAM_ERRORS.unknownSensor(name), line);
  return undefined;
}

function compare(left: number, op: CompareOperator, right: number): boolean {
  switch (op) {
    case '<':
      return left < right;
    case '>':
      return left > right;
    case '<=':
      return left <= right;
    case '>=':
      return left >= right;
    case '==':
      return left === right;
    case '!=':
      return left !== right;
  }
}

/** The right side of a single `=`, where `none` is what `colorsensor` reads on a bare floor. */
function comparedValue(scope: Scope, { kind, value }: ValueNode): Value | undefined {
  if (kind !== 'Ident') return value;
  return /^(?:none|null)$/i.test(value) ? 'none' : scope.variables.get(value);
}

/** A sensor takes precedence over a variable of the same name. */
export const resolveNumber = (scope: Scope, name: string): number | undefined =>
  readNumericSensor(scope, name) ?? asNumber(scope.variables.get(name));

export function readNumericSensor(scope: Scope, name: string): number | undefined {
  if (/^(?:bumper|bumped|bump)$/i.test(name)) return scope.bumped ? 1 : 0;
  return findNumericSensor(name)?.(scope.world);
}

/** A text counts as the decimal number it holds, in any digits; an empty one as 0. */
function asNumber(value: Value | undefined): number | undefined {
  if (typeof value !== 'string') return value;
  const text = toAsciiDigits(value).trim();
  return /^(?:[+-]?(?:\d+(?:\.\d*)?|\.\d+))?$/.test(text) ? Number(text) : undefined;
}
