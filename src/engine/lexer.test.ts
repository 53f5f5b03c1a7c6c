/*
 * Pins down how program text is cut into tokens, where each token is placed, and which texts are
 * refused. Tokens are compared as one string of `kind:value` pairs, which keeps the rows readable.
 */
import { describe, expect, test } from 'vitest';
import { LexError, tokenize } from './lexer.ts';

describe('a text is cut into', () => {
  test.each<[text: string, tokens: string]>([
    [
      'جلو(۳) forward(٣);fd(3)؛',
      'IDENT:جلو LPAREN:( NUMBER:3 RPAREN:) IDENT:forward LPAREN:( NUMBER:3 RPAREN:) IDENT:fd LPAREN:( NUMBER:3 RPAREN:)',
    ],
    ['x۱ x1 می\u200cرود 3x', 'IDENT:x۱ IDENT:x1 IDENT:می\u200cرود NUMBER:3 IDENT:x'],
    ['\ufeffجلو\u200f(3)\u00a0چپ', 'IDENT:جلو LPAREN:( NUMBER:3 RPAREN:) IDENT:چپ'],
    [`x = 'a#b' # note\n"it's" // more`, "IDENT:x ASSIGN:= STRING:a#b STRING:it's"],
    [
      'a=b==c = =<=>=<>!={}،,',
      'IDENT:a ASSIGN:= IDENT:b EQ:== IDENT:c ASSIGN:= ASSIGN:= LE:<= GE:>= LT:< GT:> NEQ:!= LBRACE:{ RBRACE:} COMMA:, COMMA:,',
    ],
  ])('%s', (text, tokens) => {
    const found = tokenize(text);
    // Takes the closing EOF off the list, so the comparison below sees only tokens that come from
    // the text.
    expect(found.pop()?.kind).toBe('EOF');
    expect(found.map(({ kind, value }) => `${kind}:${value}`).join(' ')).toBe(tokens);
  });
});

test('every token knows its place', () => {
  // The tab and the space take a column each, so `b` is at 3. The empty string still yields a
  // token, and EOF lands on the line after the last break.
  const places = tokenize('a\n\t b ""(\r\n').map(({ line, col }) => [line, col]);
  expect(places).toEqual([
    [1, 1],
    [2, 3],
    [2, 5],
    [2, 7],
    [3, 1],
  ]);
});

test.each([
  ['forward:', 1, 'Unexpected character: ":"', 'کاراکتر ناشناخته: «:»'],
  ['x\n!y', 2, 'Unexpected character: "!"', 'کاراکتر ناشناخته: «!»'],
  ['a 😀', 1, 'Unexpected character: "😀"', 'کاراکتر ناشناخته: «😀»'],
  ['\n\u200cx', 2, 'Unexpected character: "\u200c"', 'کاراکتر ناشناخته: «\u200c»'],
  ['\nprint("a\n")', 2, 'Unterminated string', 'رشته بسته نشده'],
])('%j is no program', (text, line, msgEn, msgFa) => {
  // The class is checked first, then the line and both messages.
  expect(() => tokenize(text)).toThrow(LexError);
  expect(() => tokenize(text)).toThrow(
    expect.objectContaining({ line, msgEn, msgFa, message: msgEn }),
  );
});
