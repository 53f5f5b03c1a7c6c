/*
 * Asks which of two ways is taken, first in everyday sentences, then in Python with `if` and
 * `else`, a one-line conditional and values tested without a comparison. The leagues after the
 * first open with a seeded entry, which repeats in TypeScript the test that its Python text shows
 * and uses the result to tell right answers from wrong ones. The Python is only text here and
 * isn't run, so a threshold changed in one of the two has to be changed in the other.
 */
import { makeCell } from '../cell.ts';
import { seededPick } from '../question.ts';
import { ERROR, NOTHING } from '../writing-helpers.ts';

/** One way or the other: if and else. */
export const branches = makeCell({
  league1: [
    {
      q: [
        'مادربزرگ: «اگه برف میاد، با 🛷 برو. وگرنه، با 🚲.»\nبیرون: 🌨️🌨️\nبکسی با چی می‌ره؟',
        'Grandma: “If it’s snowing, take the 🛷. Else, take the 🚲.”\nOutside: 🌨️🌨️\nWhat does Bexi take?',
      ],
      ok: '🛷',
      wrong: ['🚲', '🛷🚲', '🚶'],
      hint: ['اول بیرون رو نگاه کن، بعد انتخاب کن.', 'Look outside first, then choose.'],
    },
    {
      q: [
        '«اگه یتی خوابه، یواش رد شو. وگرنه، سلام کن.» یتی داره می‌رقصه! چی‌کار می‌کنی؟',
        '“If the Yeti is asleep, tiptoe past. Else, say hello.” The Yeti is dancing! What do you do?',
      ],
      ok: ['سلام می‌کنی', 'say hello'],
      wrong: [
        ['یواش رد می‌شی', 'tiptoe past'],
        ['یواش سلام می‌کنی', 'tiptoe and say hello'],
        ['باهاش می‌رقصی', 'dance with him'],
      ],
      hint: [
        'کسی که می‌رقصه خواب نیست. پس نوبت «وگرنه»ست.',
        'Dancers aren’t asleep. So it’s the turn of “else”.',
      ],
    },
    {
      q: [
        'دم تله‌کابین نوشته: «اگه بلیت داری، سوار شو. وگرنه، پیاده برو.» کی پیاده می‌ره؟',
        'At the cable car: “If you have a ticket, get in. Else, walk.” Who walks?',
      ],
      ok: ['هر کی بلیت نداره', 'who has no ticket'],
      wrong: [
        ['هر کی بلیت داره', 'who has a ticket'],
        ['همه، بعد از سواری', 'everybody, after the ride'],
        ['هر کی دیر برسه', 'who comes late'],
      ],
      hint: ['«وگرنه» مال وقتیه که «اگه» درست نباشه.', '“Else” is for when the “if” isn’t true.'],
    },
  ],
  league2: [
    (seed) => {
      const snow = seededPick(seed, 3, 5);
      // Same test as in the Python text below. It is strict, so 5 counts as not deep and prints
      // Walk, while 6 prints Ski.
      const deep = snow > 5;
      // The word from the branch not taken is offered as a wrong answer whichever way the test
      // goes. `Ski Walk` is for those who run both branches, NOTHING for those who run neither.
      return {
        code: [`snow = ${snow}`, 'if snow > 5:', '  print("Ski")', 'else:', '  print("Walk")'],
        ok: deep ? 'Ski' : 'Walk',
        wrong: [deep ? 'Walk' : 'Ski', 'Ski Walk', NOTHING],
        hint: [
          'شرط درسته؟ خط زیر «`if`». نیست؟ خط زیر «`else`».',
          'Is the condition true? The line below "`if`". Is it not? The one below "`else`".',
        ],
      };
    },
    {
      q: [
        '«`if`» می‌گه برو چپ، «`else`» می‌گه برو راست. حرف چند تاشون انجام می‌شه؟',
        '"`if`" says go left, "`else`" says go right. How many of them get their way?',
      ],
      ok: ['همیشه یکی', 'always one'],
      wrong: [
        ['همیشه هر دو', 'always both'],
        ['گاهی هر دو', 'sometimes both'],
        ['گاهی هیچ‌کدوم', 'sometimes neither'],
      ],
      hint: [
        'شرط یا درسته یا نیست. راه سومی نداره.',
        'The condition is true or it isn’t. There’s no third way.',
      ],
    },
    {
      code: ['if cold:', '  print("Coat")', '___', '  print("Hat")'],
      q: [
        'سرد نباشه، کلاه بسه. جای خالی چی می‌خواد؟',
        'If it isn’t cold, a hat is enough. What goes in the gap?',
      ],
      ok: 'else:',
      wrong: ['else cold:', 'else not cold:', 'if else:'],
      hint: [
        '«`else`» خودش یعنی «هر وقت نشد». چیز دیگه‌ای نمی‌پرسه.',
        '"`else`" already means “whenever it isn’t so”. It asks nothing more.',
      ],
    },
  ],
  league3: [
    (seed) => {
      const snow = seededPick(seed, 3, 5);
      // Looks at the starting value only, as the Python tests just once: a snow of 6 becomes 3 and
      // isn't sent on to the `else` line.
      const deep = snow > 5;
      // What the branch that runs leaves behind: 6 gives 3, 5 gives 8.
      const right = deep ? snow - 3 : snow + 3;
      // What the skipped branch would have left: 6 gives 9, 5 gives 2. The two results lie 6
      // apart, so this one can't match the right answer.
      const other = deep ? snow + 3 : snow - 3;
      // The other wrong answers are snow unchanged, as if neither sum was done, and both results
      // side by side. For 5 the right answer is 8, and the wrong ones are 2, 5 and `2 8`.
      return {
        code: [
          `snow = ${snow}`,
          'if snow > 5:',
          '  snow = snow - 3',
          'else:',
          '  snow = snow + 3',
          'print(snow)',
        ],
        ok: `${right}`,
        wrong: [`${other}`, `${snow}`, `${snow - 3} ${snow + 3}`],
        hint: [
          'فقط یکی از دو خط حساب می‌شه. «`print`» آخر میاد.',
          'Only one of the two lines does its sum. "`print`" comes after that.',
        ],
      };
    },
    {
      code: ['snowing = False', 'if snowing:', '  print("Sledge")', 'else:', '  print("Swim")'],
      ok: 'Swim',
      wrong: ['Sledge', 'False', ERROR],
      hint: [
        'شرط می‌تونه فقط یه اسم باشه. مهم اینه که توش چیه.',
        'A condition can be just a name. What matters is what’s in it.',
      ],
    },
    {
      code: ['if windy:', '  print("Hold on")'],
      q: ['حالا یه «`else`» می‌خوایم. کجا می‌شینه؟', 'Now we want an "`else`". Where does it sit?'],
      ok: ['توی خط جدید، هم‌ستون با «`if`»', 'on a new line, lined up with "`if`"'],
      wrong: [
        ['توی خط جدید، هم‌ستون با «`print`»', 'on a new line, lined up with "`print`"'],
        ['ته خط «`print`»', 'at the end of the "`print`" line'],
        ['ته خط «`if`»', 'at the end of the "`if`" line'],
      ],
      hint: [
        '«`if`» و «`else`» هم‌قدن: هر دو از یه ستون شروع می‌شن.',
        '"`if`" and "`else`" are partners. They start in the same column.',
      ],
    },
  ],
  league4: [
    (seed) => {
      // Mustn't be 1, where x * 2 and x + 1 are both 2 and the right answer would also stand among
      // the wrong ones. At 0, two wrong answers would be the same, since x * 2 is then x itself.
      const x = seededPick(seed, 4, 5);
      const big = x > 5;
      // Python writes the value for true before the condition and the one for false after `else`.
      // 6 prints 12 and has 7 as the side not taken; 4 prints 5 and has 8. The last wrong answer
      // is the outcome of the test itself, True for 6 and False for 4.
      return {
        code: [`x = ${x}`, 'print(x * 2 if x > 5 else x + 1)'],
        ok: `${big ? x * 2 : x + 1}`,
        wrong: [`${big ? x + 1 : x * 2}`, `${x}`, big ? 'True' : 'False'],
        hint: [
          'اول شرط وسط رو بخون. درسته؟ سمت چپ. نیست؟ سمت راست.',
          'Read the condition in the middle first. True? Take the left. False? The right.',
        ],
      };
    },
    {
      code: ['snowballs = 0', 'if snowballs:', '  print("Throw")', 'else:', '  print("Duck")'],
      ok: 'Duck',
      wrong: ['Throw', '0', ERROR],
      hint: [
        'برای «`if`»، صفر یعنی نه و هر عدد دیگه‌ای یعنی آره.',
        'To "`if`", zero is a no and any other number a yes.',
      ],
    },
    {
      code: ['if ___:', '  print("Yodel")'],
      q: ['با کدوم جواب، یتی ساکت می‌مونه؟', 'Which of these keeps the Yeti quiet?'],
      ok: '""',
      wrong: ['" "', '"0"', '"False"'],
      hint: [
        'فقط نوشته‌ی خالی یعنی نه. یه فاصله هم خالی نیست.',
        'Only an empty text is a no. Even one space isn’t empty.',
      ],
    },
  ],
});
