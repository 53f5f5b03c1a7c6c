/*
 * Gives the questions on numbering from zero, on replacing an item, and on nested lists, slices
 * and the letters of a text. Each league opens with a function of the seed, followed by two fixed
 * entries. The functions compute the wrong options from the same numbers as the right one, so that
 * a typical slip, such as counting from 1, lands on an option. After changing a formula, check
 * that its four results still differ for each value the seed can give.
 */
import { makeCell } from '../cell.ts';
import { seededPick } from '../question.ts';
import { QUIZ_FRUITS } from '../words.ts';
import { ERROR, NOTHING, tightList } from '../writing-helpers.ts';

/** Lists, and where things are in them. */
export const indexes = makeCell({
  league1: [
    (seed) => {
      // This gives an odd place, 1 or 3, so there is a neighbour on both sides. For 1 the wrong
      // places are 0, 2 and 3; for 3 they are 2, 4 and 1. An even place would break this: at 2, 4
      // - index is 2 again, the right answer.
      const index = 1 + 2 * seededPick(seed, 0, 2);
      // The cast hides a missing fruit. Place 3 also asks for place 4, so QUIZ_FRUITS needs at
      // least five entries, and they have to differ or two options would look alike.
      const fruitAt = (place: number) => QUIZ_FRUITS[place] as string;
      return {
        q: [
          `\`🚂${QUIZ_FRUITS.join('')}\`\nواگن‌ها از صفر شماره دارن. توی واگن ${index} چیه؟`,
          `🚂${QUIZ_FRUITS.join('')}\nThe carriages are numbered from zero. What’s in carriage ${index}?`,
        ],
        ok: fruitAt(index),
        wrong: [fruitAt(index - 1), fruitAt(index + 1), fruitAt(4 - index)],
        hint: [
          'انگشتت رو بذار روی واگن پشت 🚂 و بگو: صفر.',
          'Put your finger on the carriage behind the 🚂 and say: zero.',
        ],
      };
    },
    {
      q: [
        'مگاربات لیستش رو می‌خونه: «۱، بیپ. ۲، پیکسل.» ولی نبات جلوتر از بیپه. شماره‌ش چنده؟',
        'Mega Bot reads out his list: “1, Beep. 2, Pixel.” But Nabat comes before Beep. What is her number?',
      ],
      ok: 0,
      wrong: [1, 2, 3],
      hint: [
        'لیست‌ها، مثل آسانسور، یه شماره زودتر از ۱ شروع می‌کنن.',
        'Lists are like lifts. They start one below 1.',
      ],
    },
    {
      q: [
        'مادربزرگ یه لیست خرید داد دست بکسی. کدوم لیسته؟',
        'Grandma gave Bexi a shopping list. Which one is it?',
      ],
      ok: ['شیر، نون، سیب', 'milk, bread, apples'],
      wrong: [
        ['زود برگرد، عزیزم', 'come home soon, dear'],
        ['سه تا', 'three'],
        ['سیب داریم؟', 'do we have apples?'],
      ],
      hint: ['لیست یعنی چند تا چیز پشت سر هم.', 'A list is several things, one after the other.'],
    },
  ],
  league2: [
    (seed) => {
      // These repeat the numbers in the code line below as data for the options. Change both
      // together, or the answer no longer fits the list shown.
      const floors = [10, 20, 30, 40];
      // pickQuestion runs this first entry for seeds that divide by 3, and 0, 3, 6, 9 give places
      // 0, 3, 2, 1, so each place still gets its turn. In the options, + 3 steps one place back
      // without going below zero: from place 0 it reaches 40, and + 1 reaches 20.
      const index = seed % 4;
      return {
        code: ['a = [10, 20, 30, 40]', `print(a[${index}])`],
        ok: `${floors[index]}`,
        wrong: [`${floors[(index + 1) % 4]}`, `${floors[(index + 3) % 4]}`, `${index}`],
        hint: [
          'عدد توی «`[]`» جای خونه‌ست، نه چیزی که توشه. از 0 بشمار.',
          'The number in "`[]`" is the place, not what’s in it. Count from 0.',
        ],
      };
    },
    {
      code: ['floors = ["Shop", "Gym", "Roof"]'],
      q: [
        'بکسی می‌ره ورزش. کدوم کد «`Gym`» رو می‌ده؟',
        'Bexi wants some exercise. Which code gives "`Gym`"?',
      ],
      ok: 'floors[1]',
      wrong: ['floors[2]', 'floors(1)', 'floors["Gym"]'],
      hint: [
        'از 0 بشمار و شماره رو بذار توی کروشه.',
        'Count from 0 and put the number in square brackets.',
      ],
    },
    {
      q: [
        'مگاربات فقط لیست پایتون قبول می‌کنه. کدوم رو بهش می‌دی؟',
        'Mega Bot accepts nothing but Python lists. Which one do you hand him?',
      ],
      ok: '[3, 5, 8]',
      wrong: ['"3, 5, 8"', '{3, 5, 8}', '3 + 5 + 8'],
      hint: [
        'لیست توی کروشه می‌شینه، با ویرگول بین چیزهاش.',
        'A list sits in square brackets, with commas between its things.',
      ],
    },
  ],
  league3: [
    (seed) => {
      // With n = 4 the code shows [[4, 5], [6, 7]], and a[1][0] is 6. The wrong options are the
      // other three numbers: 5 comes from swapping the two indexes, 4 from taking the first list,
      // and 7 from taking the second place.
      const n = seededPick(seed, 4, 5);
      return {
        code: [
          `a = ${tightList([tightList([n, n + 1]), tightList([n + 2, n + 3])])}`,
          'print(a[1][0])',
        ],
        ok: `${n + 2}`,
        wrong: [`${n + 1}`, `${n}`, `${n + 3}`],
        hint: [
          '«`[1]`» لیست داخلی رو انتخاب می‌کنه و «`[0]`» خونه‌ی توش رو.',
          '"`[1]`" chooses the inner list, and "`[0]`" the place in it.',
        ],
      };
    },
    {
      code: ['a = [1, 2, 3]', 'a[1] = 9', 'print(a)'],
      ok: '[1, 9, 3]',
      wrong: ['[9, 2, 3]', '[1, 9, 2, 3]', '[1, 2, 3, 9]'],
      hint: [
        'چیز تازه جای قبلی رو می‌گیره. لیست درازتر نمی‌شه.',
        'The new thing takes the place of the old. The list gets no longer.',
      ],
    },
    {
      code: ['lift = ["up", "down"]', 'print(lift[2])'],
      ok: ERROR,
      wrong: ['down', 'up', NOTHING],
      hint: ['دو تا چیز یعنی شماره‌های 0 و 1.', 'Two things have the numbers 0 and 1.'],
    },
  ],
  league4: [
    (seed) => {
      // With n = 2 the list is [2, 3, 4, 5], and a[1:3] gives [3, 4]. The wrong options include
      // the stop place, [3, 4, 5], start at place 0 as well, [2, 3, 4], or read 1:3 as “places 1
      // and 3”, [3, 5].
      const n = seededPick(seed, 2, 5);
      return {
        code: [`a = ${tightList([n, n + 1, n + 2, n + 3])}`, 'print(a[1:3])'],
        ok: tightList([n + 1, n + 2]),
        wrong: [
          tightList([n + 1, n + 2, n + 3]),
          tightList([n, n + 1, n + 2]),
          tightList([n + 1, n + 3]),
        ],
        hint: [
          'از شماره‌ی اول ببر تا قبل از دومی، مثل «`range`».',
          'Cut from the first number to just before the second, as with "`range`".',
        ],
      };
    },
    {
      code: ['print("stressed"[::-1])'],
      ok: 'desserts',
      wrong: ['stressed', 'd', ERROR],
      hint: [
        '«`[::-1]`» از ته شروع می‌کنه. گاهی آخرش شیرینه!',
        '"`[::-1]`" starts at the end. Sometimes that’s sweet!',
      ],
    },
    {
      code: ['print("laser"[2])'],
      ok: 's',
      wrong: ['a', 'la', ERROR],
      hint: [
        'حرف‌های یه نوشته هم از 0 شماره دارن.',
        'The letters of a text have numbers, too, and they start at 0.',
      ],
    },
  ],
});
