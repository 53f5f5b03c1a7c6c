/**
 * The tree that the parser makes of a program and that the interpreter, the judge and the star
 * rating read. Every node carries the line of its first word, counted from 1; for and/or it is the
 * line of the operator. Names are kept as the child wrote them: whether they mean a command, a
 * sensor or a variable is decided when the program runs.
 */

/** A program, and the body of every block. */
export type Program = readonly ProgramNode[];

export type ProgramNode =
  | CommandNode
  | {
      readonly kind: 'Repeat';
      readonly line: number;
      readonly count: number;
      readonly body: Program;
    }
  | IfNode
  | WhileNode
  | DefNode
  | {
      readonly kind: 'Assign';
      readonly line: number;
      readonly name: string;
      readonly value: ValueNode;
    };

/** `forward`, `forward(3)`, `print("hi", x)` and calls of the child's own functions. */
export interface CommandNode {
  readonly kind: 'Command';
  readonly line: number;
  readonly name: string;
  readonly args: readonly ValueNode[];
}

export interface IfNode {
  readonly kind: 'If';
  readonly line: number;
  readonly condition: ConditionNode;
  readonly thenBody: Program;
  /** An elif is an else part that holds exactly one If. */
  readonly elseBody: Program | null;
}

export interface WhileNode {
  readonly kind: 'While';
  readonly line: number;
  readonly condition: ConditionNode;
  readonly body: Program;
}

export interface DefNode {
  readonly kind: 'Def';
  readonly line: number;
  readonly name: string;
  readonly params: readonly string[];
  readonly body: Program;
}

export type CompareOperator = '<' | '>' | '<=' | '>=' | '==' | '!=';

export type ConditionNode =
  | { readonly kind: 'Not'; readonly line: number; readonly expr: ConditionNode }
  | {
      readonly kind: 'And' | 'Or';
      readonly line: number;
      readonly left: ConditionNode;
      readonly right: ConditionNode;
    }
  | {
      readonly kind: 'Compare';
      readonly line: number;
      readonly name: string;
      readonly op: CompareOperator;
      readonly value: number;
    }
  /** A single `=` in a condition: compares with a text, a number or another name. */
  | {
      readonly kind: 'Equals';
      readonly line: number;
      readonly name: string;
      readonly value: ValueNode;
    }
  /** A name alone: a sensor, `true`, `false` or a variable. */
  | { readonly kind: 'Sensor'; readonly line: number; readonly name: string };

export type ValueNode =
  | { readonly kind: 'String'; readonly line: number; readonly value: string }
  | { readonly kind: 'Number'; readonly line: number; readonly value: number }
  | { readonly kind: 'Ident'; readonly line: number; readonly value: string };
