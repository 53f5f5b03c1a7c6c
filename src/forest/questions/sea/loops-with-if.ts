/*
 * Asks what happens when a condition is checked in every round of a loop, from rows of emoji to
 * Python with `break` and a loop’s `else`. The first question of leagues 2 to 4 is a function that
 * draws the end of the range from the seed; the others are fixed. Nothing runs the Python here:
 * the answer is worked out separately in TypeScript, so a change to a printed program needs the
 * same change in its calculation. Outputs that take several lines are written as one, with spaces
 * between.
 */
import { makeCell } from '../cell.ts';
import { seededPick } from '../question.ts';
import { countUp, ERROR, NOTHING } from '../writing-helpers.ts';

/**
 * Counts how many multiples fit and scales 1, 2, 3… by `of`, which relies on `countUp` including
 * its upper bound. For 6 up to 13, two fit, giving “6 12”. Starting from 1 keeps 0 out, just as
 * the printed `range` does.
 */
const multiples = (of: number, to: number): string =>
  countUp(1, Math.floor(to / of))
    .map((i) => i * of)
    .join(' ');

/** Loops that decide in every round. */
export const loopsWithIf = makeCell({
  league1: [
    {
      q: [
        '🐟🐚🐟🐟\n«برای هر کدوم: اگه ماهیه، دست بزن. وگرنه، سوت بزن.» چند بار سوت می‌زنی؟',
        '🐟🐚🐟🐟\n“For each one: if it’s a fish, clap. Else, whistle.” How often do you whistle?',
      ],
      ok: 1,
      wrong: [3, 4, 0],
      hint: [
        'انگشتت رو بذار روی هر کدوم و بپرس: ماهیه؟',
        'Put your finger on each one and ask: is it a fish?',
      ],
    },
    {
      q: [
        '🐚🥤🥤🐚🥤\n«هر قدم: اگه آشغال دیدی، بردار.» بکسی از کل ساحل چند تا چیز برمی‌داره؟',
        '🐚🥤🥤🐚🥤\n“At every step: if you see litter, pick it up.” How many things does Bexi pick up on the beach?',
      ],
      ok: 3,
      wrong: [5, 1, 2],
      hint: [
        'هر قدم می‌پرسه، ولی فقط گاهی جوابش آره‌ست.',
        'She asks at every step, but the answer isn’t always yes.',
      ],
    },
    {
      q: [
        '«تکرار 5 { جلو، اگه صدف هست بردار }»\nکدوم کلمه تصمیم می‌گیره بکسی خم بشه یا نه؟',
        '"repeat 5 { forward, if shell: pick up }"\nWhich word decides whether Bexi bends down?',
      ],
      ok: ['اگه', 'if'],
      wrong: [
        ['تکرار', 'repeat'],
        ['جلو', 'forward'],
        ['بردار', 'pick up'],
      ],
      hint: [
        'یکی از کلمه‌ها سؤال می‌پرسه. بقیه فقط دستور می‌دن.',
        'One of the words asks a question. The others just give orders.',
      ],
    },
  ],
  league2: [
    (seed) => {
      // Gives 4 to 8, so the loop may end before 5 or get past it. Seed 0 gives 7 and seed 1 gives
      // 4.
      const end = seededPick(seed, 4, 5);
      // `range(end)` stops at `end - 1`, so an end of 5 only gets to 4 and prints nothing; 6 is
      // the first end that reaches the crab. The 5 must stay the same as in the printed condition
      // and the hint.
      const reached = end > 5;
      return {
        code: [`for i in range(${end}):`, '  if i == 5:', '    print("Crab")'],
        ok: reached ? 'Crab' : NOTHING,
        wrong: [reached ? NOTHING : 'Crab', '5', ERROR],
        hint: [
          'ببین «`i`» اصلاً به 5 می‌رسه یا قبلش تموم می‌شه.',
          'See if "`i`" ever gets to 5, or stops before that.',
        ],
      };
    },
    {
      code: ['for i in range(6):', '  if i % 2 == 0:', '    print(i)'],
      ok: '0 2 4',
      wrong: ['2 4 6', '1 3 5', '0 2 4 6'],
      hint: [
        '0 هم زوجه و «`range`» از همون شروع می‌شه.',
        '0 is even, too, and that’s where "`range`" begins.',
      ],
    },
    {
      code: ['for i in range(3):', '  if i == 1:', '    print("Splash")', '  print("Row")'],
      ok: 'Row Splash Row Row',
      wrong: ['Row Splash Row', 'Splash Row', 'Splash Row Row Row'],
      hint: [
        '«`Row`» زیر «`if`» نیست. پس هر دور میاد.',
        '"`Row`" isn’t inside the "`if`". So it comes every round.',
      ],
    },
  ],
  league3: [
    (seed) => {
      // Gives 5 to 9. The lower limit keeps the answers apart: an end of 4 would make both `end`
      // and `odd * odd` come to 4.
      const end = seededPick(seed, 5, 5);
      // Counting starts at 0, so every second number is odd and a last even one adds nothing. An
      // end of 8 holds 1, 3, 5 and 7, which makes 4; an end of 9 adds only the 8 and stays at 4.
      const odd = Math.floor(end / 2);
      // The slips are the number of rounds, one too many, and the sum of the odd numbers instead
      // of their count. For an end of 7 the count is 3, beside 7, 4 and 1 + 3 + 5 = 9.
      return {
        code: ['odd = 0', `for i in range(${end}):`, '  if i % 2 == 1: odd += 1', 'print(odd)'],
        ok: `${odd}`,
        wrong: [`${end}`, `${odd + 1}`, `${odd * odd}`],
        hint: [
          'عددها رو از 0 بنویس و دور فردها خط بکش.',
          'Write the numbers from 0 and circle the odd ones.',
        ],
      };
    },
    {
      code: ['a = ["sea", "crab", "net", "fish"]', 'for w in a:', '  if len(w) > 3: print(w)'],
      ok: 'crab fish',
      wrong: ['sea net', 'sea crab net fish', 'crab'],
      hint: [
        'هر کلمه جدا اندازه گرفته می‌شه. سه حرف، بیشتر از سه نیست.',
        'Each word is measured by itself. Three letters aren’t more than three.',
      ],
    },
    {
      code: ['for depth in [2, 5, 8, 11]:', '  if depth > 3 and depth < 10:', '    print(depth)'],
      ok: '5 8',
      wrong: ['5 8 11', '2 5 8', '2 5 8 11'],
      hint: ['هر عدد باید از هر دو در رد بشه.', 'Each number has to get through both gates.'],
    },
  ],
  league4: [
    (seed) => {
      // Gives 10 to 19, so at least one multiple of 6 is always printed and never more than three.
      const end = seededPick(seed, 10, 10);
      // The printed bound is `end + 1` because Python leaves it out, while `multiples` takes `end`
      // itself. With 12 the loop must still reach 12 and print “6 12”. Two slips apply only one
      // half of the condition, and the third adds a 0 that a range from 1 never visits.
      return {
        code: [`for i in range(1, ${end + 1}):`, '  if i % 2 == 0 and i % 3 == 0:', '    print(i)'],
        ok: multiples(6, end),
        wrong: [multiples(3, end), multiples(2, end), '0 6 12'],
        hint: [
          'عددی که هم به 2 و هم به 3 بخش‌پذیره، به 6 هم هست.',
          'What can be divided by 2 and by 3 can be divided by 6.',
        ],
      };
    },
    {
      code: [
        'found = False',
        'for x in [3, 8, 5]:',
        '  if x == 8: found = True',
        '  else: found = False',
        'print(found)',
      ],
      ok: 'False',
      wrong: ['True', 'False True False', '8'],
      hint: [
        'پیداش کرد، ولی دور بعدی یادش رفت.',
        'It did find it, but the next round made it forget.',
      ],
    },
    {
      code: [
        'for x in [3, 8, 5]:',
        '  if x == 8:',
        '    print("found")',
        '    break',
        'else:',
        '  print("none")',
      ],
      ok: 'found',
      wrong: ['found none', 'none found', 'none'],
      hint: [
        '«`else`» حلقه فقط وقتی میاد که «`break`» نیومده باشه.',
        'A loop’s "`else`" comes only if no "`break`" did.',
      ],
    },
  ],
});
