/*
 * Asks how many rounds a counted loop makes and which values it passes through, from a spoken
 * “repeat” to Python’s `range` with a start, a step and a loop inside a loop. Five questions are
 * functions of a seed and the other seven are fixed. Python leaves out the end of a range, while
 * `countUp` is relied on to include its own, so the right answers count to `end - 1` and several
 * slips to `end`. Moving one of these bounds means moving the other.
 */
import { makeCell } from '../cell.ts';
import { seededPick } from '../question.ts';
import { countUp, ERROR } from '../writing-helpers.ts';

/** Doing something a counted number of times. */
export const repeats = makeCell({
  league1: [
    (seed) => {
      // Gives 3 to 7. From 3 up, `jumps - 1` is at least 2 and can’t meet the slip “1”.
      const jumps = seededPick(seed, 3, 5);
      // The slip “1” counts how often “jump” is written, not how often it is done. The other two
      // miss by one on either side: 6 jumps stand beside 7 and 5.
      return {
        q: [
          `موج اومد! «تکرار ${jumps} { بپر }» چند تا پرش می‌شه؟`,
          `A wave! How many jumps is "repeat ${jumps} { jump }"?`,
        ],
        ok: `${jumps}`,
        wrong: ['1', `${jumps + 1}`, `${jumps - 1}`],
        hint: [
          'عدد می‌گه چند بار. «بپر» رو یه بار می‌نویسی.',
          'The number says how often. You write "jump" once.',
        ],
      };
    },
    {
      q: [
        'کاپیتان هی می‌گه: «پارو بزن، باز هم، باز هم، باز هم…» کدوم کلمه کارش رو راحت می‌کنه؟',
        'The captain keeps calling: “Row, and again, and again, and again…” Which word would save his voice?',
      ],
      ok: ['تکرار', 'repeat'],
      wrong: [
        ['اگه', 'if'],
        ['وگرنه', 'else'],
        ['بردار', 'pick up'],
      ],
      hint: [
        'وقتی هی می‌گی «باز هم»، یه کلمه داریم که جای همه‌شون رو می‌گیره.',
        'When you keep saying “again”, there is one word for it.',
      ],
    },
    {
      q: ['🐟🦀🐟🦀🐟🦀\nکدوم برنامه این رو می‌چینه؟', '🐟🦀🐟🦀🐟🦀\nWhich program lays this row?'],
      ok: ['تکرار 3 { 🐟🦀 }', 'repeat 3 { 🐟🦀 }'],
      wrong: [
        ['تکرار 6 { 🐟🦀 }', 'repeat 6 { 🐟🦀 }'],
        ['تکرار 3 { 🐟 }', 'repeat 3 { 🐟 }'],
        ['تکرار 2 { 🐟🦀 }', 'repeat 2 { 🐟🦀 }'],
      ],
      hint: [
        'اول تکه‌ای رو پیدا کن که هی برمی‌گرده.',
        'First find the piece that keeps coming back.',
      ],
    },
  ],
  league2: [
    (seed) => {
      const waves = seededPick(seed, 3, 5);
      // The rounds are numbered from 0 to `waves - 1`, yet there are `waves` of them. For 3, `i`
      // is 0, 1 and 2, and “Wave” comes three times; 4 and 2 are the slips of a miscounted end.
      return {
        code: [`for i in range(${waves}):`, '  print("Wave")'],
        q: ['چند تا «`Wave`» چاپ می‌شه؟', 'How many times does it print "`Wave`"?'],
        ok: `${waves}`,
        wrong: ['1', `${waves + 1}`, `${waves - 1}`],
        hint: ['عدد توی «`range`» می‌گه چند دور.', 'The number in "`range`" says how many rounds.'],
      };
    },
    {
      code: ['for i in range(3):', '  print(i)'],
      ok: '0 1 2',
      wrong: ['1 2 3', '0 1 2 3', '3 3 3'],
      hint: [
        'پایتون از 0 می‌شماره. سه تا عدد می‌شه، ولی به 3 نمی‌رسه.',
        'Python counts from 0. That makes three numbers, but never a 3.',
      ],
    },
    {
      code: ['___ i in range(4):', '  swim()'],
      q: [
        'اردک می‌خواد چهار بار پا بزنه. جای خالی چی می‌خواد؟',
        'The duck wants to kick four times. What goes in the gap?',
      ],
      ok: 'for',
      wrong: ['if', 'while', 'repeat'],
      hint: [
        '«`for`» یعنی برای هر کدوم: برای 0، برای 1، برای 2…',
        'Read it aloud: for each number in the range, swim.',
      ],
    },
  ],
  league3: [
    (seed) => {
      // Gives 5 to 8, so at least three numbers are printed, starting from 2.
      const end = seededPick(seed, 5, 4);
      const numbers = (from: number, to: number) => countUp(from, to).join(' ');
      // For an end of 5 the answer is “2 3 4”. The slips include the end, “2 3 4 5”, ignore the
      // given start, “0 1 2 3 4”, or take the two bounds for the output, “2 5”.
      return {
        code: [`for i in range(2, ${end}):`, '  print(i)'],
        ok: numbers(2, end - 1),
        wrong: [numbers(2, end), numbers(0, end - 1), `2 ${end}`],
        hint: [
          '«`range`» از عدد اول شروع می‌کنه و قبل از دومی وایمیسته.',
          '"`range`" starts at the first number and stops before the second.',
        ],
      };
    },
    {
      code: ['for i in range(0, 10, 3):', '  print(i)'],
      ok: '0 3 6 9',
      wrong: ['0 10 3', '3 6 9', '0 3 6 9 12'],
      hint: ['عدد سوم اندازه‌ی قدمه.', 'The third number is how long each step is.'],
    },
    (seed) => {
      // Gives 4 or 5, which makes three or four rows of stars.
      const end = seededPick(seed, 4, 2);
      // Returns the rows as a list, not as one text, so that a slip can turn their order round
      // before joining. Each call builds a new list, so reversing one leaves the right answer
      // alone.
      const stars = (from: number, to: number) => countUp(from, to).map((i) => '*'.repeat(i));
      // For an end of 4 the answer is “* ** ***”. The slips shrink instead of growing, go one row
      // too far, or print a single star in every round.
      return {
        code: [`for i in range(1, ${end}):`, '  print("*" * i)'],
        ok: stars(1, end - 1).join(' '),
        wrong: [
          stars(1, end - 1)
            .reverse()
            .join(' '),
          stars(1, end).join(' '),
          Array(end - 1)
            .fill('*')
            .join(' '),
        ],
        hint: [
          'هر دور «`i`» یکی بزرگ‌تره، پس یه ستاره بیشتر میاد.',
          'Each round, "`i`" is one more, and so are the stars.',
        ],
      };
    },
  ],
  league4: [
    (seed) => {
      // Gives 3 to 6. A start of 1 would make counting up and counting down look the same.
      const start = seededPick(seed, 3, 4);
      const up = countUp(1, start);
      // `reverse` changes the list it is called on, so it works on a copy. Without the copy, `up`
      // would be turned round too, and the slip that counts up would equal the right answer.
      const down = [...up].reverse();
      // Going down, the range still stops before its end, so 0 isn’t printed. From 3 the answer is
      // “3 2 1”, beside “1 2 3”, “3 2 1 0” with the end included, and a lone “3”.
      return {
        code: [`for i in range(${start}, 0, -1):`, '  print(i)'],
        ok: down.join(' '),
        wrong: [up.join(' '), [...down, 0].join(' '), `${start}`],
        hint: [
          'قدم «`-1`» یعنی عقب‌عقب. آخرش هم، مثل همیشه، حساب نیست.',
          'A step of "`-1`" goes backwards. The end is left out, as always.',
        ],
      };
    },
    {
      code: ['for i in range(3):', '  for j in range(2):', '    print(i, j)'],
      q: ['خط سوم چی چاپ می‌شه؟', 'What is the third line that it prints?'],
      ok: '1 0',
      wrong: ['0 2', '2 0', '1 1'],
      hint: [
        'حلقه‌ی داخلی تا تهش می‌ره، بعد بیرونی یه قدم میاد جلو.',
        'The inner loop runs to its end. Then the outer one takes a step.',
      ],
    },
    {
      code: ['for c in "sea":', '  print(c)'],
      ok: 's e a',
      wrong: ['sea', '0 1 2', ERROR],
      hint: [
        'یه نوشته مثل صفیه از حرف‌ها. «`for`» یکی‌یکی می‌گیردشون.',
        'A text is a queue of letters, and "`for`" takes them one by one.',
      ],
    },
  ],
});
