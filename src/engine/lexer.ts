import { toAsciiDigits } from '../kit/digits.ts';
import { PROGRAM_ERRORS, ProgramTextError } from './program-errors.ts';

/** The signs of the language; a Persian keyboard gives its own comma. */
const SIGNS = {
  '{': 'LBRACE',
  '}': 'RBRACE',
  '(': 'LPAREN',
  ')': 'RPAREN',
  ',': 'COMMA',
  '،': 'COMMA',
  '<': 'LT',
  '<=': 'LE',
  '>': 'GT',
  '>=': 'GE',
  '==': 'EQ',
  '!=': 'NEQ',
  '=': 'ASSIGN',
} as const;

type Sign = keyof typeof SIGNS;

export type TokenKind = (typeof SIGNS)[Sign] | 'STRING' | 'NUMBER' | 'IDENT' | 'EOF';

export interface Token {
  readonly kind: TokenKind;
  /** The sign or name as written, the text between the quotes, or a number in ASCII digits. */
  readonly value: string;
  /** Line and column count from 1, every character as one column. */
  readonly line: number;
  readonly col: number;
}

/** A character or an open quote that no program can hold. */
export class LexError extends ProgramTextError {
  override readonly name = 'LexError';
}

/**
 * Invisible characters that come with pasted text: the byte order mark, marks of the writing
 * direction and non-breaking spaces. A program treats them as blanks.
 */
export const UNSEEN_BLANKS =
  '\\ufeff\\u061c\\u200e\\u200f\\u202a-\\u202e\\u2066-\\u2069\\u00a0\\u202f';

/**
 * Everything a program text is made of, tried in this order at every position. What no group
 * captures only separates.
 */
const LEXEME = new RegExp(
  [
    new RegExp(`[ \\t\\r;؛${UNSEEN_BLANKS}]+`), // blanks and both semicolons only separate
    /(?:#|\/\/)[^\n]*/, // and so do comments
    /([\p{L}_][\p{L}\p{Nd}_\u200c]*)/u, // a name in any script, with digits and half-spaces
    /([<>=!]=|[{}(),،<>=])/, // a sign
    /(\n)/, // a line break
    /([0-9٠-٩۰-۹]+)/, // a number in ASCII, Arabic or Persian digits
    /("[^"\n]*"|'[^'\n]*')/, // a string on one line, without escapes
    /(.)/s, // anything else is an error
  ]
    .map(({ source }) => source)
    .join('|'),
  'gsu',
);

/** Cuts a program in brace form into its names, numbers, strings and signs. */
export function tokenize(text: string): Token[] {
  const tokens: Token[] = [];
  let line = 1;
  let lineStart = 0;
  for (const match of text.matchAll(LEXEME)) {
    const [, name, sign, lineBreak, number, string, other] = match;
    const col = match.index - lineStart + 1;
    if (name) {
      tokens.push({ kind: 'IDENT', value: name, line, col });
    } else if (sign) {
      tokens.push({ kind: SIGNS[sign as Sign], value: sign === '،' ? ',' : sign, line, col });
    } else if (lineBreak) {
      line++;
      lineStart = match.index + 1;
    } else if (number) {
      tokens.push({ kind: 'NUMBER', value: toAsciiDigits(number), line, col });
    } else if (string) {
      tokens.push({ kind: 'STRING', value: string.slice(1, -1), line, col });
    } else if (other) {
      const isQuote = other === '"' || other === "'";
      throw new LexError(
        isQuote ? PROGRAM_ERRORS.openString : PROGRAM_ERRORS.unknownCharacter(other),
        line,
      );
    }
  }
  tokens.push({ kind: 'EOF', value: '', line, col: text.length - lineStart + 1 });
  return tokens;
}
