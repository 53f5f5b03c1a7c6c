/*
 * Supplies questions in which steps are carried out one by one, from numbered stories to snippets
 * that reassign variables. Four entries, one in each league, are functions that draw a single
 * number from the seed and derive the right answer and the wrong ones from it. The right answer is
 * a formula, not the result of running the snippet, so whoever edits a Python line must work the
 * formula out again. Fixed entries spell their answers out: in the forked path, ok is 4 because
 * two splits give 2 times 2 ends.
 */
import { makeCell } from '../cell.ts';
import { seededPick } from '../question.ts';

/** Doing what the steps say, one after the other. */
export const following = makeCell({
  league1: [
    {
      q: [
        'باد کارهای جغد رو قاطی کرد:\n۲. غذا  ۴. چرت  ۱. بیداری  ۳. خمیازه\nآخر از همه چی‌کار می‌کنه؟',
        'The wind has mixed up the owl’s day:\n2. eat  4. nap  1. wake up  3. yawn\nWhat does it do last?',
      ],
      ok: ['چرت می‌زنه', 'it naps'],
      wrong: [
        ['خمیازه می‌کشه', 'it yawns'],
        ['غذا می‌خوره', 'it eats'],
        ['بیدار می‌شه', 'it wakes up'],
      ],
      hint: [
        'شماره‌ها ترتیب رو می‌گن، نه جای نوشته‌ها.',
        'The numbers tell the order, not the places on the page.',
      ],
    },
    (seed) => {
      // Has to be at least 3 for four different options. With 3 they are 3, 1, 4 and 2; a draw of
      // 2 would make the one-less answer another 1, and a draw of 1 would put the right answer
      // among the wrong ones.
      const knocks = seededPick(seed, 3, 5);
      return {
        q: [
          `روی در جغد نوشته: «در بزن(${knocks})». چند بار در می‌زنی؟`,
          `The owl’s door says: "knock(${knocks})". How many times do you knock?`,
        ],
        ok: `${knocks}`,
        wrong: ['1', `${knocks + 1}`, `${knocks - 1}`],
        hint: ['عدد توی پرانتز می‌گه چند بار.', 'The number in the brackets says how many times.'],
      };
    },
    {
      q: [
        '🌉🌳🍄⛺💎\nبکسی از پل می‌ره تا گنج. درست وسط راه به چی می‌رسه؟',
        '🌉🌳🍄⛺💎\nBexi goes from the bridge to the treasure. What is right in the middle?',
      ],
      ok: '🍄',
      wrong: ['🌳', '⛺', '💎'],
      hint: [
        'وسط یعنی قبلش همون‌قدر هست که بعدش.',
        'In the middle there is as much before you as after you.',
      ],
    },
  ],
  league2: [
    (seed) => {
      // Both middle lines add 1 to the value just stored, hence the + 2 in ok. With 4 the snippet
      // goes 4, 5, 6. The wrong answers stand for typical slips: 4 ignores both additions, 5
      // counts only one of them, and 8 doubles the start.
      const nuts = seededPick(seed, 1, 5);
      return {
        code: [`nuts = ${nuts}`, 'nuts = nuts + 1', 'nuts = nuts + 1', 'print(nuts)'],
        ok: `${nuts + 2}`,
        wrong: [`${nuts}`, `${nuts + 1}`, `${nuts * 2}`],
        hint: [
          'هر خط با عددی کار می‌کنه که خط بالایی ساخته.',
          'Each line goes on with the number that the line above made.',
        ],
      };
    },
    {
      q: [
        '🤖⬜⬜⬜🧱\nبکسی می‌ره جلو تا برسه به دیوار. کِی وایمیسته؟',
        '🤖⬜⬜⬜🧱\nBexi goes forward until she gets to the wall. When does she stop?',
      ],
      ok: ['بعد از ۳ قدم', 'after 3 steps'],
      wrong: [
        ['بعد از ۱ قدم', 'after 1 step'],
        ['بعد از ۴ قدم', 'after 4 steps'],
        ['هیچ‌وقت', 'never'],
      ],
      hint: [
        '«تا» می‌گه کِی بسه: وقتی دیوار جلوشه.',
        '“Until” says when it’s enough: with the wall in front of her.',
      ],
    },
    {
      q: [
        'کدوم نمی‌تونه اولین دستور یه برنامه باشه؟',
        'Which of these can’t be the first command of a program?',
      ],
      ok: ['همون کار رو دوباره بکن', 'do the same thing again'],
      wrong: [
        ['بپیچ به چپ', 'turn left'],
        ['تا پنج بشمار', 'count to five'],
        ['صبر کن تا بارون بند بیاد', 'wait until the rain stops'],
      ],
      hint: [
        'بعضی قدم‌ها به قدم قبلی تکیه می‌دن. اول کار، قبلی نداریم.',
        'Some steps lean on the one before. At the start there is none.',
      ],
    },
  ],
  league3: [
    (seed) => {
      // The steps shrink to one formula: (x + 1) * 2 - 1 is 2x + 1. With 3 the value goes 3, 4, 8,
      // 7, so ok is 7. The wrong answers each skip something: 4 stops after the first addition, 2
      // does only the subtraction, and 5 doubles and subtracts without adding first.
      const start = seededPick(seed, 3, 5);
      return {
        code: [`x = ${start}`, 'x = x + 1', 'x = x * 2', 'x = x - 1', 'print(x)'],
        ok: `${start * 2 + 1}`,
        wrong: [`${start + 1}`, `${start - 1}`, `${start * 2 - 1}`],
        hint: [
          'هر خط اول حساب می‌کنه، بعد جواب رو می‌ذاره توی «`x`».',
          'Each line does its sum, then puts the answer back into "`x`".',
        ],
      };
    },
    {
      q: ['کدوم بازی حتماً تموم می‌شه؟', 'Which of these games is sure to end?'],
      ok: ['فندق بخور تا کاسه خالی بشه', 'eat nuts until the bowl is empty'],
      wrong: [
        ['سکه بنداز تا شیر بیاد', 'toss a coin until it’s heads'],
        ['بشمار تا بزرگ‌ترین عدد', 'count until the biggest number'],
        ['دور درخت بچرخ تا برسی به تهش', 'run round a tree until the end'],
      ],
      hint: [
        'حتماً یعنی هر دور یه‌ذره به آخرش نزدیک‌تر بشی.',
        'It’s only sure if every round brings you closer to the end.',
      ],
    },
    {
      q: [
        'راه جنگل دو شاخه می‌شه. هر شاخه هم دوباره دو شاخه می‌شه. به چند جا می‌شه رسید؟',
        'The path splits in two. Then each branch splits in two again. How many ends are there?',
      ],
      ok: 4,
      wrong: [2, 3, 6],
      hint: [
        'هر دوراهی، همه‌ی راه‌های قبلی رو دو برابر می‌کنه.',
        'Each choice doubles all the ways there were before.',
      ],
    },
  ],
  league4: [
    (seed) => {
      // The start goes through two additions of 3, because b is added to the already changed a.
      // With 4, a becomes 7 and b becomes 10, which is a + 6. The wrong answers are 7, from using
      // the old a for the last sum, 3, from leaving b as it was, and 13, from adding 3 once too
      // often. Swapping the two assignments in the snippet would make b 7, which is listed as
      // wrong.
      const a = seededPick(seed, 4, 5);
      return {
        code: [`a = ${a}`, 'b = 3', 'a = a + b', 'b = a + b', 'print(b)'],
        ok: `${a + 6}`,
        wrong: [`${a + 3}`, '3', `${a + 9}`],
        hint: [
          'وقتی نوبت «`b`» می‌رسه، «`a`» دیگه عوض شده.',
          'By the time "`b`" has its turn, "`a`" has already changed.',
        ],
      };
    },
    {
      code: ['for nut in nuts:', '  total = total + nut'],
      q: [
        'سنجاب فندق‌ها رو جمع می‌زنه. جای «`total = 0`» کجاست؟',
        'The squirrel adds up its nuts. Where does "`total = 0`" belong?',
      ],
      ok: ['قبل از حلقه', 'before the loop'],
      wrong: [
        ['اول هر دور', 'at the start of each round'],
        ['آخر هر دور', 'at the end of each round'],
        ['بعد از حلقه', 'after the loop'],
      ],
      hint: [
        'صفر کردن یه بار کافیه. توی حلقه، هر دور همه‌چی پاک می‌شه.',
        'One zero is enough. In the loop it would wipe out every round.',
      ],
    },
    {
      code: ['A: print(n * 2)', 'B: n = int(n)', 'C: n = input()'],
      q: [
        'عددی که می‌نویسی باید دو برابر بشه. ترتیب درست کدومه؟',
        'The number you type should be doubled. Which order is right?',
      ],
      ok: 'C B A',
      wrong: ['A B C', 'C A B', 'B C A'],
      hint: [
        'اول بگیر، بعد آماده کن، آخر سر نشون بده.',
        'First take it in, then make it ready, then show it.',
      ],
    },
  ],
});
