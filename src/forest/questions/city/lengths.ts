/*
 * Makes the questions on len, for lists, texts, nested lists and slices, and on the gap between
 * the length and the last place. Each league opens with a function of the seed, and its range of
 * numbers has to be kept in mind, because small counts make options coincide. An answer given as a
 * number gets Persian digits in the Persian text, while one given as a string looks the same in
 * both languages.
 */
import { makeCell } from '../cell.ts';
import { seededPick } from '../question.ts';
import { QUIZ_FRUITS } from '../words.ts';
import { countUp, ERROR, tightList } from '../writing-helpers.ts';

/** How long a list is. */
export const lengths = makeCell({
  league1: [
    (seed) => {
      // With count = 3 the options are 3, 2, 4 and 1. A count of 2 would give the wrong option 1
      // twice, so 3 is the least that works.
      const count = seededPick(seed, 3, 2);
      // slice stops quietly at the end of the fruits. A count above their number would show a
      // shorter list than the answer claims.
      const list = `[${QUIZ_FRUITS.slice(0, count).join(', ')}]`;
      return {
        q: [
          `این لیست ناهار میمون‌هاست: «\`${list}\`». «\`len\`» می‌شماره. چند می‌گه؟`,
          `This is the monkeys’ lunch list: ${list}. "\`len\`" counts it. What does it say?`,
        ],
        ok: `${count}`,
        wrong: [`${count - 1}`, `${count + 1}`, '1'],
        hint: [
          'شماره‌ها از 0 شروع می‌شن، ولی شمردن از 1.',
          'Places start at 0, but counting starts at 1.',
        ],
      };
    },
    {
      q: ['کدوم صف «`len`» بزرگ‌تری داره؟', 'Which queue has the biggest "`len`"?'],
      ok: '🐜🐜🐜🐜',
      wrong: ['🐘🐘🐘', '🚌🚌', '🦕'],
      hint: [
        '«`len`» می‌گه چند تان، نه چقدر بزرگن.',
        '"`len`" says how many there are, not how big they are.',
      ],
    },
    {
      q: [
        'توی جعبه ۳ تا ماهی بود. پشمک همه رو خورد. حالا «`len`» جعبه چنده؟',
        'There were 3 fish in the box. Didirud ate them all. What’s the "`len`" of the box now?',
      ],
      ok: 0,
      wrong: [3, 1, 2],
      hint: [
        'جعبه هنوز هست، ولی «`len`» خودِ جعبه رو نمی‌شماره.',
        'The box is still there, but "`len`" doesn’t count the box.',
      ],
    },
  ],
  league2: [
    (seed) => {
      // With count = 4 the wrong options are 3, the last item, 6, the sum 0 + 1 + 2 + 3, and 1,
      // the list taken as one thing. At 3 the sum would be 3 too, the same as the right answer, so
      // count must start at 4.
      const count = seededPick(seed, 4, 4);
      // Starting at 0 makes the last item one less than the length, which is the slip that the
      // first wrong option catches.
      const items = countUp(0, count - 1);
      return {
        code: [`print(len(${tightList(items)}))`],
        ok: `${count}`,
        wrong: [`${count - 1}`, `${(count * (count - 1)) / 2}`, '1'],
        hint: [
          'مهم نیست چه عددهایی هستن. فقط بشمار چند تان.',
          'It doesn’t matter which numbers they are. Just count them.',
        ],
      };
    },
    {
      code: ['print(len("Bexi"))'],
      ok: '4',
      wrong: ['1', '6', 'Bexi'],
      hint: [
        '«`len`» حرف‌های بین گیومه‌ها رو می‌شماره.',
        '"`len`" counts the letters between the quote marks.',
      ],
    },
    {
      q: [
        '«`len(bots)`» می‌شه 5. آخرین ربات صف کدومه؟',
        '"`len(bots)`" is 5. Which is the last robot in the queue?',
      ],
      ok: 'bots[4]',
      wrong: ['bots[5]', 'bots[0]', 'bots[6]'],
      hint: [
        'اولی شماره‌ی 0 رو برداشته. پس آخری یکی کم‌تر از «`len`»ه.',
        'The first one took number 0. So the last is one below "`len`".',
      ],
    },
  ],
  league3: [
    (seed) => {
      // Two items are there before the loop, so more = 3 gives 5. The wrong options forget those
      // two, 3, count a round too many, 6, or leave out the loop, 2. If more were 2, the first and
      // the last of these would be the same.
      const more = seededPick(seed, 3, 5);
      return {
        code: ['a = [7, 7]', `for i in range(${more}):`, '  a.append(i)', 'print(len(a))'],
        ok: `${more + 2}`,
        wrong: [`${more}`, `${more + 3}`, '2'],
        hint: [
          'هر دور یه خونه به ته لیست اضافه می‌شه. قبلی‌ها هم هستن.',
          'Each round adds one place. Those from before are still there.',
        ],
      };
    },
    {
      code: ['train = [["Bexi", "Beep"],', '  ["Pixel", "Crow"], []]', 'print(len(train))'],
      ok: '3',
      wrong: ['4', '2', '1'],
      hint: [
        '«`len`» واگن‌ها رو می‌شماره. واگن خالی هم واگنه.',
        '"`len`" counts the carriages, empty ones too.',
      ],
    },
    {
      code: ['a = [4, 5, 6]', 'a[len(a)] = 7', 'print(a)'],
      ok: ERROR,
      wrong: ['[4, 5, 6, 7]', '[4, 5, 7]', '[7, 5, 6]'],
      hint: [
        'خونه‌ی شماره‌ی «`len(a)`» هنوز وجود نداره. «`append`» می‌سازدش.',
        'There is no place number "`len(a)`" yet. "`append`" would make one.',
      ],
    },
  ],
  league4: [
    (seed) => {
      // Below 5 this breaks down: counts of 3 and 4 have a half of 2, which is also a fixed wrong
      // option. For 5 the options are 3, 5, 2 and 4.
      const count = seededPick(seed, 5, 5);
      // Rounded up because [::2] begins with the first item, so an odd length keeps one more than
      // it skips: 5 items leave places 0, 2 and 4, which is 3, and 6 items leave 3 as well.
      const half = Math.ceil(count / 2);
      return {
        code: [`a = list(range(${count}))`, 'print(len(a[::2]))'],
        ok: `${half}`,
        wrong: [`${count}`, '2', `${half + 1}`],
        hint: [
          '«`[::2]`» یکی رو برمی‌داره و یکی رو رد می‌کنه، از اولی.',
          '"`[::2]`" takes one and skips one, beginning with the first.',
        ],
      };
    },
    {
      code: ['a = [5, 6, 7, 8]', 'x = a.pop()', 'print(len(a), x)'],
      ok: '3 8',
      wrong: ['4 8', '3 5', '4 5'],
      hint: [
        '«`pop`» آخری رو از لیست درمیاره و می‌ده دستت.',
        '"`pop`" takes the last one out of the list and hands it to you.',
      ],
    },
    {
      code: ['print(len("go home"))'],
      ok: '7',
      wrong: ['6', '2', '9'],
      hint: ['فاصله دیده نمی‌شه، ولی جا می‌گیره.', 'You can’t see a space, but it takes up room.'],
    },
  ],
});
