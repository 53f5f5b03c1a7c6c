import { describe, expect, test } from 'vitest';
import {
  type EditorKey,
  editBetween,
  handleEditorKey,
  type TextEdit,
  wordEdge,
} from './editor-keys.ts';

const applyEdit = (text: string, { from, to, insert }: TextEdit) =>
  text.slice(0, from) + insert + text.slice(to);

/** "|" marks the caret, "[" and "]" a selection. */
function read(marked: string) {
  const text = marked.replace(/[|[\]]/g, '');
  const start = marked.search(/[|[]/);
  const end = marked.includes(']') ? marked.indexOf(']') - 1 : start;
  return { text, start, end };
}

function mark(text: string, start: number, end: number): string {
  if (start === end) return `${text.slice(0, start)}|${text.slice(start)}`;
  return `${text.slice(0, start)}[${text.slice(start, end)}]${text.slice(end)}`;
}

function press(key: EditorKey, marked: string): string {
  const { text, start, end } = read(marked);
  const edit = handleEditorKey(key, text, start, end);
  return edit ? mark(applyEdit(text, edit), ...edit.select) : 'left to the input';
}

const ENTER = { key: 'Enter' };
const TAB = { key: 'Tab' };
const BACK_TAB = { key: 'Tab', shiftKey: true };
const BACKSPACE = { key: 'Backspace' };
const NOTHING = 'left to the input';

describe('keys at the caret', () => {
  test.each<[string, EditorKey, string, string]>([
    ['a header opens an indented line', ENTER, '    تکرار 3:|', '    تکرار 3:\n        |'],
    ['a comment after the header too', ENTER, 'repeat 3: # go|', 'repeat 3: # go\n    |'],
    ['a brace keeps the indentation', ENTER, '  repeat 3 {|', '  repeat 3 {\n  |'],
    ['a line is split at the caret', ENTER, '\tif a:| left', '\tif a:\n\t    | left'],
    ['the selection gives way', ENTER, '  for[ward]', '  for\n  |'],
    ['Shift+Enter is a plain line break', { key: 'Enter', shiftKey: true }, 'a:|', NOTHING],
    ['Tab puts four spaces', TAB, 'a|b', 'a    |b'],
    ['Tab indents the lines touched', TAB, 'a\nb[c\nd]e\nf', 'a\n[    bc\n    de]\nf'],
    ['and back: spaces, a tab, or nothing', BACK_TAB, '[    a\n\tb\n  c]', '[a\nb\n  c]'],
    ['a line is outdented with its caret', BACK_TAB, '        go|', '    go|'],
    ['a short indentation stays', BACK_TAB, '  go|', '  go|'],
    ['Backspace takes a whole step', BACKSPACE, '        |go', '    |go'],
    ['but not from six spaces', BACKSPACE, '      |go', NOTHING],
    ['nor after letters', BACKSPACE, 'go    |', NOTHING],
    ['nor at the start', BACKSPACE, '|go', NOTHING],
    ['letters are typed as ever', { key: 'ج' }, '|', NOTHING],
  ])('%s', (_name, key, before, after) => {
    expect(press(key, before)).toBe(after);
  });
});

test.each([
  ['aa', 'aaa', 'a'],
  ['abab', 'ab', ''],
  ['left\nup\n', 'left()\nup()\n', '()\nup()'],
  ['', 'چپ()', 'چپ()'],
  ['same', 'same', ''],
])('from %j to %j only %j is written', (before, after, written) => {
  const edit = editBetween(before, after);
  expect([applyEdit(before, edit), edit.insert]).toEqual([after, written]);
});

test('the caret moves word by word through a line, forward and back', () => {
  const line = 'می‌رود(12) + go';
  const edges = (forward: boolean, caret: number): number[] => {
    const next = wordEdge(line, caret, forward);
    return next === caret ? [] : [next, ...edges(forward, next)];
  };
  expect(edges(true, 0)).toEqual([6, 9, 15]);
  expect(edges(false, line.length)).toEqual([13, 7, 0]);
});
