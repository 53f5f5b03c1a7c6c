import fc from 'fast-check';
import { describe, expect, test } from 'vitest';
import { LexError } from './lexer.ts';
import { ParseError, parseProgram } from './parser.ts';
import { completeBareCommands } from './python-style.ts';
import type { ConditionNode, Program, ValueNode } from './syntax.ts';

/** A tree as a short text. */
const outline = (program: Program): string => program.map(statement).join(' ');

function statement(node: Program[number]): string {
  switch (node.kind) {
    case 'Command':
      return `${node.name}(${node.args.map(value).join(' ')})`;
    case 'Assign':
      return `${node.name}=${value(node.value)}`;
    case 'Repeat':
      return `${node.count}*[${outline(node.body)}]`;
    case 'While':
      return `while ${condition(node.condition)} [${outline(node.body)}]`;
    case 'If': {
      const rest = node.elseBody ? `:[${outline(node.elseBody)}]` : '';
      return `if ${condition(node.condition)} [${outline(node.thenBody)}]${rest}`;
    }
    case 'Def':
      return `def ${node.name}(${node.params}) [${outline(node.body)}]`;
  }
}

function condition(node: ConditionNode): string {
  switch (node.kind) {
    case 'Not':
      return `!${condition(node.expr)}`;
    case 'And':
    case 'Or':
      return `(${condition(node.left)} ${node.kind} ${condition(node.right)})`;
    case 'Compare':
      return `${node.name}${node.op}${node.value}`;
    case 'Equals':
      return `${node.name}=${value(node.value)}`;
    case 'Sensor':
      return node.name;
  }
}

const value = (node: ValueNode): string =>
  node.kind === 'String' ? `'${node.value}'` : String(node.value);

describe('one tree for every way to write it', () => {
  test.each<[tree: string, ...programs: string[]]>([
    [
      '3*[go()]',
      'repeat 3 { go }',
      'تکرار ۳ { go() }',
      'repeat 3:\n  go',
      'for i in range(3):\n\tgo()',
      'تکرار(٣):\n go',
    ],
    [
      'if a [x()]:[if b [y()]:[z()]]',
      'if a { x } elif b { y } else { z }',
      'اگر a { x } وگرنه اگه b { y } وگرنه { z }',
      'if a:\n x\nelif (b):\n y\nelse:\n z',
      'اگه a:\n x\nوگرنه_اگر b:\n y\nوگرنه:\n z',
    ],
    ['while !!a [] z()', 'while not not a { } z', 'تا_وقتی نه نه a {} z', 'وقتی نه NOT a:\nz'],
    ["def f(a,b) [] f(1 'x' y)", "def f(a, b) { } f(1, 'x', y)", 'تعریف f(a b) {} f(۱، "x"، y)'],
    ['if ((!a Or b) And c) []', 'if not a or b and c { }', 'اگر نه a یا b و c {}'],
    ["if a>=3 [] if b=x [] c='z' else=1", "if a >= 3 {} if b = x {} c = 'z'\nelse=1"],
    ['', '', '# nothing\n\n// here'],
  ])('%s', (tree, ...programs) => {
    for (const program of programs) expect(outline(parseProgram(program))).toBe(tree);
  });
});

test('every node knows its line', () => {
  const program = parseProgram('\nif a and b:\n  go(\n    1)\nelif c = d:\n  x = 2');
  expect(program).toMatchObject([
    {
      line: 2,
      condition: { line: 2, left: { line: 2 }, right: { line: 2 } },
      thenBody: [{ line: 3, args: [{ line: 4 }] }],
      elseBody: [{ line: 5, condition: { line: 5 }, thenBody: [{ line: 6, value: { line: 6 } }] }],
    },
  ]);
});

const blocks = (count: number) => 'repeat 1 { '.repeat(count) + '}'.repeat(count);
const elifs = (count: number) => `if a { }${' elif a { }'.repeat(count)}`;
const ands = (count: number) => `if ${'not a and '.repeat(count / 2)}a { }`;

describe('mistakes are reported with their line in both languages', () => {
  test.each<[msgEn: string, msgFa: string, line: number, program: string]>([
    ['Expected a command but got "3"', 'یک دستور انتظار می‌رفت ولی «3» اومد', 2, '\nforward 3'],
    ['Expected a command but got "}"', 'یک دستور انتظار می‌رفت ولی «}» اومد', 2, 'left\n}'],
    ['Expected a number after "repeat"', 'بعد از «repeat» باید یک عدد بیاد', 2, 'repeat\nx { }'],
    ['Expected a number after "=="', 'بعد از «==» باید یک عدد بیاد', 1, 'if x == y { }'],
    ['Expected a function name after "تعریف"', 'بعد از «تعریف» باید اسمِ تابع بیاد', 1, 'تعریف 3'],
    [
      'After repeat add ":" and indent the next line with spaces',
      'بعد از تکرار باید « : » بذاری و خط بعد رو با چند فاصله جلو ببری',
      2,
      'repeat 2\nleft',
    ],
    [
      'After the condition add ":" and indent the next line',
      'بعد از شرط باید « : » بذاری و خط بعد رو indent کنی',
      1,
      'if a() { }',
    ],
    [
      'After the condition add ":" and indent the next line',
      'بعد از شرط باید « : » بذاری و خط بعد رو indent کنی',
      1,
      'while a left',
    ],
    [
      'After else add ":" and indent the next line',
      'بعد از else باید « : » بذاری و خط بعد رو indent کنی',
      1,
      'if a { } else left',
    ],
    [
      'After the function name add ":" and indent the next line',
      'بعد از اسمِ تابع باید « : » بذاری و خط بعد رو با چند فاصله جلو ببری',
      1,
      'def f(a) left',
    ],
    [
      "Block body isn't complete — check the indent of inner lines",
      'بدنه‌ی بلوک کامل نیست — indent خط‌های داخل بلوک رو چک کن',
      2,
      'repeat 2 {\nleft',
    ],
    ['Missing ")"', '« ) » بسته نشده', 1, 'f(a b)'],
    ['Missing ")"', '« ) » بسته نشده', 1, 'def f(a, 3) { }'],
    ['Expected a sensor or condition', 'یک شرط یا حسگر انتظار می‌رفت', 1, 'if a and { }'],
    ['Invalid value', 'مقدار نامعتبر', 1, 'f(a,)'],
    [
      'This number is too large! Write a smaller one.',
      'این عدد خیلی بزرگه! یک عدد کوچک‌تر بنویس.',
      1,
      'x = 9007199254740992',
    ],
    [
      'More than 100 blocks inside one another. Split the program into functions with "def".',
      'بیش از 100 بلوک توی هم رفته. با «تعریف» برنامه رو به تابع‌های کوچک‌تر تقسیم کن.',
      1,
      blocks(101),
    ],
    [
      'This condition is too long: it has more than 100 "not", "and" or "or".',
      'این شرط خیلی طولانیه: بیش از 100 «نه»، «و» یا «یا» داره.',
      1,
      ands(102),
    ],
  ])('%s', (msgEn, msgFa, line, program) => {
    expect(() => parseProgram(program)).toThrow(ParseError);
    expect(() => parseProgram(program)).toThrow(expect.objectContaining({ line, msgEn, msgFa }));
  });

  test('the bounds leave room for every real program', () => {
    for (const program of [blocks(100), elifs(99), ands(100), 'x = 9007199254740991']) {
      expect(parseProgram(`${program}\n${program}`)).toHaveLength(2);
    }
  });
});

describe('no text breaks the parser', () => {
  const read = (text: string): void => {
    try {
      parseProgram(completeBareCommands(text));
    } catch (error) {
      if (!(error instanceof LexError || error instanceof ParseError)) throw error;
    }
  };

  test('whatever is typed', () => {
    fc.assert(fc.property(fc.string({ unit: 'binary' }), read), { numRuns: 500 });
  });

  const words =
    'if elif else while repeat def تکرار اگر وگرنه تعریف نه و or x f 3 ۴ = == < " \' # // ( ) , { } :';
  const piece = fc.constantFrom(...words.split(' '), ' ', '\n', '\n  ', '\n\t', '\u200c');
  test('however its own words are combined', () => {
    const text = fc.array(piece, { maxLength: 60 }).map((pieces) => pieces.join(' '));
    fc.assert(fc.property(text, read), { numRuns: 2000 });
  });

  test('however long it goes on', () => {
    // A rule that keeps rereading the same text would never finish here.
    const endless = [
      ...words.split(' '),
      ' ',
      '\n',
      'if x:\n',
      'if x {',
      'f(',
      'not ',
      'a and ',
      ') ',
    ];
    for (const start of ['', 'if (', 'def f', 'repeat (', 'for i in range(']) {
      for (const word of endless) read(`${start}${word.repeat(5_000)}:`);
    }
  });
});
