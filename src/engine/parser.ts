/**
 * The grammar of the language, one method per rule. It checks only the shape of a program: whether
 * a word is a command, a sensor or a variable is decided when it runs.
 */
import type { BilingualText } from '../kit/text.ts';
import { type Token, type TokenKind, tokenize } from './lexer.ts';
import { PROGRAM_ERRORS, ProgramTextError } from './program-errors.ts';
import { type Keyword, LANGUAGE_KEYWORDS, lowerLatin } from './program-words.ts';
import { indentToBraces } from './python-style.ts';
import type {
  CommandNode,
  CompareOperator,
  ConditionNode,
  DefNode,
  IfNode,
  Program,
  ProgramNode,
  ValueNode,
} from './syntax.ts';

/**
 * Bounds far beyond any child's program. They keep every walk over a tree, here and in the judge,
 * within the call stack. An elif counts as a block inside the one before.
 */
const MAX_BLOCK_DEPTH = 100;
const MAX_CONDITION_WORDS = 100;

/** Words that do not make a program. */
export class ParseError extends ProgramTextError {
  override readonly name = 'ParseError';
}

/** Reads a program as the child wrote it; throws a `LexError` or a `ParseError`. */
export const parseProgram = (text: string): Program => parseTokens(indentToBraces(text));

/** Reads a program in brace form. */
export const parseTokens = (text: string): Program => new Parser(tokenize(text)).program();

const COMPARISONS: ReadonlySet<TokenKind> = new Set(['LT', 'GT', 'LE', 'GE', 'EQ', 'NEQ']);

class Parser {
  private readonly tokens: readonly Token[];
  /** The place of the current token. */
  private at = 0;
  /** How many blocks are open around the current token. */
  private depth = 0;
  /** How many nots, ands and ors the current condition has so far. */
  private conditionWords = 0;

  constructor(tokens: readonly Token[]) {
    this.tokens = tokens;
  }

  program(): Program {
    const statements: ProgramNode[] = [];
    while (this.token.kind !== 'EOF') statements.push(this.statement());
    return statements;
  }

  private statement(): ProgramNode {
    const { kind, value, line } = this.token;
    if (kind !== 'IDENT') throw this.error(PROGRAM_ERRORS.noCommand(value));
    switch (this.keyword()) {
      case 'repeat':
        this.next();
        return {
          kind: 'Repeat',
          line,
          count: this.number(value),
          body: this.block(PROGRAM_ERRORS.noRepeatBlock),
        };
      case 'if':
        return this.ifStatement();
      case 'while':
        this.next();
        return {
          kind: 'While',
          line,
          condition: this.condition(),
          body: this.block(PROGRAM_ERRORS.noConditionBlock),
        };
      case 'def':
        return this.definition();
      default:
        this.next();
        return this.skip('ASSIGN')
          ? { kind: 'Assign', line, name: value, value: this.value() }
          : this.command(value, line);
    }
  }

  /** Starts at the if, elif or second word of an else if. */
  private ifStatement(): IfNode {
    const { line } = this.next();
    const condition = this.condition();
    const thenBody = this.block(PROGRAM_ERRORS.noConditionBlock);
    return { kind: 'If', line, condition, thenBody, elseBody: this.elsePart() };
  }

  private elsePart(): Program | null {
    const word = this.keyword();
    if (word !== 'else' && word !== 'elif') return null;
    if (word === 'else') this.next();
    if (word === 'elif' || this.keyword() === 'if') return this.nested(() => [this.ifStatement()]);
    return this.block(PROGRAM_ERRORS.noElseBlock);
  }

  private definition(): DefNode {
    const { value: word, line } = this.next();
    if (this.token.kind !== 'IDENT') throw this.error(PROGRAM_ERRORS.noFunctionName(word));
    const name = this.next().value;
    const params: string[] = [];
    if (this.skip('LPAREN')) {
      while (this.token.kind === 'IDENT') {
        params.push(this.next().value);
        this.skip('COMMA');
      }
      this.expect('RPAREN', PROGRAM_ERRORS.openParenthesis);
    }
    return { kind: 'Def', line, name, params, body: this.block(PROGRAM_ERRORS.noFunctionBlock) };
  }

  /** Robot commands, print, the paint modes and the child's own functions all look the same. */
  private command(name: string, line: number): CommandNode {
    const args: ValueNode[] = [];
    if (this.skip('LPAREN') && !this.skip('RPAREN')) {
      do args.push(this.value());
      while (this.skip('COMMA'));
      this.expect('RPAREN', PROGRAM_ERRORS.openParenthesis);
    }
    return { kind: 'Command', line, name, args };
  }

  private block(missing: BilingualText): Program {
    return this.nested(() => {
      this.expect('LBRACE', missing);
      const body: ProgramNode[] = [];
      while (this.token.kind !== 'RBRACE') {
        if (this.token.kind === 'EOF') throw this.error(PROGRAM_ERRORS.openBlock);
        body.push(this.statement());
      }
      this.next();
      return body;
    });
  }

  private nested(read: () => Program): Program {
    if (this.depth === MAX_BLOCK_DEPTH) {
      throw this.error(PROGRAM_ERRORS.blocksTooDeep(MAX_BLOCK_DEPTH));
    }
    this.depth++;
    const body = read();
    this.depth--;
    return body;
  }

  /** And/or have equal precedence and group from the left: `a or b and c` is `(a or b) and c`. */
  private condition(): ConditionNode {
    this.conditionWords = 0;
    let left = this.operand();
    for (;;) {
      const word = this.keyword();
      if (word !== 'and' && word !== 'or') return left;
      const { line } = this.conditionWord();
      left = { kind: word === 'and' ? 'And' : 'Or', line, left, right: this.operand() };
    }
  }

  private operand(): ConditionNode {
    if (this.keyword() !== 'not') return this.test();
    const { line } = this.conditionWord();
    return { kind: 'Not', line, expr: this.operand() };
  }

  /** Takes a `not`, `and` or `or`. */
  private conditionWord(): Token {
    if (++this.conditionWords > MAX_CONDITION_WORDS) {
      throw this.error(PROGRAM_ERRORS.conditionTooLong(MAX_CONDITION_WORDS));
    }
    return this.next();
  }

  /** A name alone, compared with a number, or (with a single `=`) with any value. */
  private test(): ConditionNode {
    if (this.token.kind !== 'IDENT') throw this.error(PROGRAM_ERRORS.noCondition);
    const { value: name, line } = this.next();
    if (COMPARISONS.has(this.token.kind)) {
      const op = this.next().value as CompareOperator;
      return { kind: 'Compare', line, name, op, value: this.number(op) };
    }
    if (this.skip('ASSIGN')) return { kind: 'Equals', line, name, value: this.value() };
    return { kind: 'Sensor', line, name };
  }

  private value(): ValueNode {
    const { kind, value, line } = this.token;
    switch (kind) {
      case 'STRING':
        this.next();
        return { kind: 'String', line, value };
      case 'NUMBER':
        return { kind: 'Number', line, value: this.number('') };
      case 'IDENT':
        this.next();
        return { kind: 'Ident', line, value };
      default:
        throw this.error(PROGRAM_ERRORS.noValue);
    }
  }

  private number(after: string): number {
    if (this.token.kind !== 'NUMBER') throw this.error(PROGRAM_ERRORS.noNumber(after));
    const value = Number(this.token.value);
    if (!Number.isSafeInteger(value)) throw this.error(PROGRAM_ERRORS.numberTooLarge);
    this.next();
    return value;
  }

  private get token(): Token {
    return this.tokens[this.at]!;
  }

  /** Takes the current token; the last one, the end of the text, is never taken. */
  private next(): Token {
    return this.tokens[this.at++]!;
  }

  private skip(kind: TokenKind): boolean {
    if (this.token.kind !== kind) return false;
    this.at++;
    return true;
  }

  private expect(kind: TokenKind, missing: BilingualText): void {
    if (!this.skip(kind)) throw this.error(missing);
  }

  private keyword(): Keyword | undefined {
    const { kind, value } = this.token;
    return kind === 'IDENT' ? LANGUAGE_KEYWORDS.get(lowerLatin(value)) : undefined;
  }

  private error(message: BilingualText): ParseError {
    return new ParseError(message, this.token.line);
  }
}
