/**
 * The rules about text and caret that the code editor adds to its text input, without a page: what
 * Enter, Tab and Backspace do, where a word ends, what has changed between two texts.
 */

const STEP = '    ';

/** Replaces the text from `from` to `to`, then selects `select` of the new text. */
export interface TextEdit {
  readonly from: number;
  readonly to: number;
  readonly insert: string;
  readonly select: readonly [start: number, end: number];
}

export interface EditorKey {
  readonly key: string;
  readonly shiftKey?: boolean;
  readonly altKey?: boolean;
  readonly metaKey?: boolean;
}

/** Puts text in place of the selection, the caret `back` characters before its end. */
export function insertText(start: number, end: number, insert: string, back = 0): TextEdit {
  const caret = start + insert.length - back;
  return { from: start, to: end, insert, select: [caret, caret] };
}

const lineStart = (text: string, position: number): number =>
  text.lastIndexOf('\n', position - 1) + 1;

/** A header that ends in ":" opens a block; a comment after it doesn't count. */
const opensBlock = (line: string): boolean =>
  line
    .split(/#|\/\//, 1)[0]
    .trimEnd()
    .endsWith(':');

function newLine(text: string, start: number, end: number): TextEdit {
  const line = text.slice(lineStart(text, start), start);
  const indent = /^[ \t]*/.exec(line)?.[0] ?? '';
  return insertText(start, end, `\n${indent}${opensBlock(line) ? STEP : ''}`);
}

const outdented = (line: string): string => line.replace(/^(?: {4}|\t)/, '');

function shiftLines(text: string, start: number, end: number, outdent: boolean): TextEdit {
  const from = lineStart(text, start);
  const lineBreak = text.indexOf('\n', end);
  const to = lineBreak < 0 ? text.length : lineBreak;
  const insert = text
    .slice(from, to)
    .split('\n')
    .map((line) => (outdent ? outdented(line) : STEP + line))
    .join('\n');
  return { from, to, insert, select: [from, from + insert.length] };
}

function outdentLine(text: string, caret: number): TextEdit {
  const from = lineStart(text, caret);
  const width = text.slice(from, caret).startsWith(STEP) ? STEP.length : 0;
  return { from, to: from + width, insert: '', select: [caret - width, caret - width] };
}

/** The edit that a key makes at the selection; undefined leaves the key to the text input. */
export function handleEditorKey(
  { key, shiftKey, altKey, metaKey }: EditorKey,
  text: string,
  start: number,
  end: number,
): TextEdit | undefined {
  switch (key) {
    case 'Enter':
      return shiftKey || altKey || metaKey ? undefined : newLine(text, start, end);
    case 'Tab':
      if (start !== end) return shiftLines(text, start, end, shiftKey === true);
      return shiftKey ? outdentLine(text, start) : insertText(start, end, STEP);
    case 'Backspace': {
      const before = text.slice(lineStart(text, start), start);
      const wholeSteps = /^(?: {4})+$/.test(before);
      return start === end && wholeSteps ? insertText(start - STEP.length, start, '') : undefined;
    }
    default:
      return undefined;
  }
}

/** The edit that turns one text into another and touches nothing that they share at either end. */
export function editBetween(before: string, after: string): TextEdit {
  const shorter = Math.min(before.length, after.length);
  let from = 0;
  while (from < shorter && before[from] === after[from]) from++;
  let shared = 0;
  while (shared < shorter - from && before.at(-1 - shared) === after.at(-1 - shared)) shared++;
  return insertText(from, before.length - shared, after.slice(from, after.length - shared));
}

/** Where the next word ends or, backwards, where the one before begins. */
export function wordEdge(text: string, caret: number, forward: boolean): number {
  const words = [...text.matchAll(/[\p{L}\p{M}\p{Nd}_\u200c]+/gu)];
  const starts = words.map(({ index }) => index);
  const ends = words.map((word) => word.index + word[0].length);
  return forward
    ? (ends.find((end) => end > caret) ?? text.length)
    : (starts.findLast((start) => start < caret) ?? 0);
}
