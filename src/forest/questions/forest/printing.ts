/*
 * Gathers questions on what print writes, from a single quoted word to f-strings and sep. Seven
 * entries are functions that put a drawn word or number into the Python text and work out the
 * expected output in TypeScript; the rest are fixed. The answers must match Python's output to the
 * character, because several wrong options differ from it only by a space, a comma or quote marks.
 */
import { makeCell } from '../cell.ts';
import { seededPick } from '../question.ts';
import { quizWord } from '../words.ts';
import { ERROR, NOTHING } from '../writing-helpers.ts';

/** What appears on the screen. */
export const printing = makeCell({
  league1: [
    (seed) => {
      // One word supplies both the snippet and ok. The inner array in code is a single program
      // line in two languages, Persian first, so that each child reads and answers in the same
      // one.
      const word = quizWord(seed);
      return {
        code: [[`print("${word.fa}")`, `print("${word.en}")`]],
        ok: [word.fa, word.en],
        wrong: ['print', NOTHING, '""'],
        hint: [
          '«`print`» هرچی رو که توی گیومه‌ست می‌نویسه.',
          '"`print`" writes what stands between the quote marks.',
        ],
      };
    },
    {
      q: [
        'توی برنامه نوشته: «`print("Boo!")`». چی می‌شه؟',
        'A program says: `print("Boo!")`. What happens?',
      ],
      ok: ['روی صفحه میاد «`Boo!`»', '“Boo!” shows on the screen'],
      wrong: [
        ['یکی داد می‌زنه «`Boo!`»', 'somebody shouts “Boo!”'],
        ['یه کاغذ از چاپگر میاد', 'paper comes out of a printer'],
        ['بکسی از ترس می‌پره', 'Bexi jumps with fright'],
      ],
      hint: ['«`print`» فقط می‌نویسه، یواش و بی‌صدا.', '"`print`" only writes, without a sound.'],
    },
    {
      q: [
        'جغد خواب‌آلود چهار بار نوشته. فقط یکی کار می‌کنه. کدوم؟',
        'The sleepy owl has tried four times. Only one of them works. Which?',
      ],
      ok: 'print("Zzz")',
      wrong: ['print"Zzz"', '"print(Zzz)"', 'print("Zzz'],
      hint: [
        'اول اسم دستور، بعد پرانتز، و توی پرانتز گیومه.',
        'First the command, then brackets, and inside them quote marks.',
      ],
    },
  ],
  league2: [
    (seed) => {
      // First operand; with 4 here and 3 below, ok is 7 and the wrong answers are 4 + 3, 12 and 8.
      const a = seededPick(seed, 2, 5);
      // Uses the next seed so that b has a draw of its own.
      const b = seededPick(seed + 1, 1, 4);
      return {
        code: [`print(${a} + ${b})`],
        ok: `${a + b}`,
        wrong: [`${a} + ${b}`, `${a * b}`, `${a + b + 1}`],
        hint: [
          'بدون گیومه، پایتون اول حساب می‌کنه و بعد می‌نویسه.',
          'Without quote marks, Python does the sum first and then writes.',
        ],
      };
    },
    (seed) => {
      // Here the quotes keep the sum as text: 4 and 3 print 4 + 3, spaces included.
      const a = seededPick(seed, 2, 5);
      // For 4 and 3 the wrong answers are the sum 7, the text with its quote marks, and 43.
      const b = seededPick(seed + 1, 1, 4);
      return {
        code: [`print("${a} + ${b}")`],
        ok: `${a} + ${b}`,
        wrong: [`${a + b}`, `"${a} + ${b}"`, `${a}${b}`],
        hint: ['توی گیومه کسی جمع نمی‌زنه.', 'Nobody does sums inside quotes.'],
      };
    },
    {
      code: ['print("Bexi", 7)'],
      ok: 'Bexi 7',
      wrong: ['Bexi, 7', 'Bexi7', '"Bexi" 7'],
      hint: [
        'ویرگول دو تا چیز رو جدا می‌کنه. موقع چاپ، جاش یه فاصله میاد.',
        'The comma keeps two things apart. On the screen it becomes a space.',
      ],
    },
  ],
  league3: [
    (seed) => {
      // With 4, ok is 12. The last wrong answer joins digits instead of multiplying, giving 43.
      const nests = seededPick(seed, 4, 5);
      return {
        code: [`nests = ${nests}`, 'print(nests * 3)'],
        ok: `${nests * 3}`,
        wrong: [`${nests + 3}`, 'nests * 3', `${nests}3`],
        hint: ['به‌جای اسم، عددی رو بذار که توشه.', 'Put the number in place of its name.'],
      };
    },
    {
      code: ['print("ha" * 3)'],
      ok: 'hahaha',
      wrong: ['ha ha ha', 'ha3', ERROR],
      hint: [
        'پایتون نوشته رو هم ضرب می‌کنه: پشت هم، بدون فاصله.',
        'Python can multiply text, too: one after the other, without spaces.',
      ],
    },
    (seed) => {
      // print puts a space between its two arguments, so 5 gives bugs 5; the wrong answers mix up
      // word and value or keep the quotes.
      const bugs = seededPick(seed, 3, 5);
      return {
        code: [`bugs = ${bugs}`, 'print("bugs", bugs)'],
        ok: `bugs ${bugs}`,
        wrong: ['bugs bugs', `${bugs} ${bugs}`, `"bugs" ${bugs}`],
        hint: [
          'با گیومه: خود کلمه. بدون گیومه: چیزی که توشه.',
          'With quote marks: the word itself. Without: what is in it.',
        ],
      };
    },
  ],
  league4: [
    (seed) => {
      // The f-string line is in ordinary quotes, so TypeScript leaves its braces for Python. With
      // 3, ok is 4 eggs, and the wrong answers leave the sum undone.
      const eggs = seededPick(seed, 3, 5);
      return {
        code: [`n = ${eggs}`, 'print(f"{n + 1} eggs")'],
        ok: `${eggs + 1} eggs`,
        wrong: ['n + 1 eggs', `${eggs} + 1 eggs`, '{n + 1} eggs'],
        hint: [
          'توی «`f"…"`»، هرچی بین آکولادهاست حساب می‌شه.',
          'After an f, whatever stands in braces is worked out.',
        ],
      };
    },
    {
      code: ['nuts = 17', 'print(nuts // 5, nuts % 5)'],
      ok: '3 2',
      wrong: ['3.4 0', '2 3', '4 3'],
      hint: [
        '«`//`» می‌گه به هر کی چند تا می‌رسه، «`%`» می‌گه چند تا می‌مونه.',
        '"`//`" says how many each one gets, "`%`" how many are left over.',
      ],
    },
    {
      code: ['print("tick", "tock", sep="-")'],
      ok: 'tick-tock',
      wrong: ['tick tock -', 'tick - tock', 'ticktock-'],
      hint: [
        '«`sep`» خودش چاپ نمی‌شه. جای فاصله رو می‌گیره.',
        '"`sep`" isn’t one more thing to print. It replaces the space.',
      ],
    },
  ],
});
