/*
 * Supplies twelve questions, three for each of four leagues, about which branch of an “if … else”
 * is taken, first in everyday sentences and later in Python too. They go to `makeCell` as plain
 * objects or, where a number varies, as functions of a seed. Such a function draws its number
 * once, works out the branch it leads to, and builds the question text, the right answer and the
 * slips around that number, so that they agree. Paired texts hold the Persian first and the
 * English second; a lone string serves where an answer is code or output.
 */
import { makeCell } from '../cell.ts';
import { seededPick } from '../question.ts';
import { takenFirst } from '../writing-helpers.ts';

/** The same decision in words and in code. */
export const wording = makeCell({
  league1: [
    {
      q: [
        'پل یخی فقط با یه حرف راست باز می‌شه. کدوم رو می‌گی؟',
        'The ice bridge opens only for a true sentence. Which one do you say?',
      ],
      ok: ['کوه از خونه بلندتره', 'a mountain is taller than a house'],
      wrong: [
        ['تابستون از زمستون سردتره', 'summer is colder than winter'],
        ['مورچه از گربه سنگین‌تره', 'an ant is heavier than a cat'],
        ['۹ از ۱۱ بیشتره', '9 is more than 11'],
      ],
      hint: [
        'هر شرط یا راسته یا نه. یکی‌یکی بپرس.',
        'A condition is true or it isn’t. Ask them one by one.',
      ],
    },
    {
      q: [
        '«اگه آفتابی بود، بستنی. وگرنه، شکلات داغ.» بکسی شکلات داغ گرفت. هوا چطوره؟',
        '“If it’s sunny, ice cream. Else, hot chocolate.” Bexi got hot chocolate. What’s the weather like?',
      ],
      ok: ['آفتابی نیست', 'not sunny'],
      wrong: [
        ['آفتابیه', 'sunny'],
        ['خیلی داغه', 'boiling hot'],
        ['شکلاتیه', 'chocolatey'],
      ],
      hint: [
        'به «وگرنه» فقط وقتی می‌رسی که «اگه» درست نباشه.',
        'You only get to “else” if the “if” isn’t true.',
      ],
    },
    {
      q: [
        '⛄⛄⛄🐧\nیتی می‌گه: «اگه پنگوئن‌ها از آدم‌برفی‌ها بیشترن، می‌رقصم.» می‌رقصه؟',
        '⛄⛄⛄🐧\nThe Yeti says: “If there are more penguins than snowmen, I’ll dance.” Does he?',
      ],
      ok: ['نه، پنگوئن‌ها کم‌ترن', 'no, there are fewer penguins'],
      wrong: [
        ['آره، پنگوئن‌ها بیشترن', 'yes, there are more penguins'],
        ['آره، سه تا آدم‌برفی هست', 'yes, there are three snowmen'],
        ['نه، مساوی‌ان', 'no, there are as many of both'],
      ],
      hint: [
        'بشمار، بعد ببین حرف بعد از «اگه» درست دراومد یا نه.',
        'Count, then see if what comes after “if” is true.',
      ],
    },
  ],
  league2: [
    (seed) => {
      // For whole seeds from 0 up this gives 3 to 6, so both branches come up: seed 0 gives 3 + 3
      // % 4 = 6, and seed 2 gives 3 + 17 % 4 = 4.
      const guests = seededPick(seed, 3, 4);
      // Four guests still get the small table, since the rule says “more than four”. The 4 here is
      // tied to the words of the question and to the hint, which starts at five; change all of
      // them together.
      const many = guests > 4;
      // `as const` keeps each pair a fixed tuple of two texts. Without it the type would widen to
      // an array of any length.
      const big = ['میز بزرگ', 'the big table'] as const;
      const small = ['میز کوچیک', 'the small table'] as const;
      // The table that isn’t right becomes the first slip, so both tables are on offer whatever
      // the seed. With 4 guests, the small table is right and the big one is wrong.
      return {
        q: [
          `یتی می‌گه: «اگه بیشتر از چهار مهمون اومد، میز بزرگ. وگرنه، میز کوچیک.» ${guests} تا مهمون اومد. کدوم میز؟`,
          `The Yeti says: “If more than four guests come, the big table. Else, the small one.” ${guests} guests come. Which table?`,
        ],
        ok: many ? big : small,
        wrong: [many ? small : big, ['هر دو تا میز', 'both tables'], ['روی زمین', 'the floor']],
        hint: ['«بیشتر از چهار» یعنی از پنج به بالا.', '“More than four” starts at five.'],
      };
    },
    {
      q: [
        '«اگه راه چپ برف داره، برو راست. وگرنه، برو چپ.» راه چپ تمیزه. از کدوم راه می‌ری؟',
        '“If there’s snow on the left path, go right. Else, go left.” The left path is clear. Which way do you go?',
      ],
      ok: ['چپ', 'left'],
      wrong: [
        ['راست', 'right'],
        ['اول راست، بعد چپ', 'first right, then left'],
        ['برمی‌گردی', 'back home'],
      ],
      hint: [
        'تمیزه یعنی برف نداره. پس «اگه» درست نیست.',
        'Clear means no snow. So the “if” isn’t true.',
      ],
    },
    {
      code: ['if ice:', '  slide()', '___', '  run()'],
      q: [
        'یخ بود، سر بخور، وگرنه بدو. جای خالی چی می‌خواد؟',
        'If there’s ice, slide. Otherwise, run. What goes in the gap?',
      ],
      ok: 'else:',
      wrong: ['if ice:', 'and:', 'if run:'],
      hint: [
        '«وگرنه» توی پایتون یه کلمه‌ست و یه «`:`».',
        'In Python, “otherwise” is one word and a "`:`".',
      ],
    },
  ],
  league3: [
    (seed) => {
      // Gives 5 to 12. Any eight seeds in a row reach all eight numbers, because 7 and 8 share no
      // factor, so odd and even come up equally often.
      const yetis = seededPick(seed, 5, 8);
      // Seed 0 gives 8 Yetis, who make four pairs, so nobody drums. Seed 1 gives 7, who make three
      // pairs and leave one for the drum.
      const even = yetis % 2 === 0;
      const nobody = ['هیچ‌کی', 'nobody'] as const;
      const one = ['یه یتی', 'one Yeti'] as const;
      // Only “nobody” and “one Yeti” can be right, and they trade places with the parity. The
      // other two slips are wrong for every number drawn.
      return {
        q: [
          `یتی‌ها جفت‌جفت می‌رقصن. اگه عددشون زوج نباشه، یکی طبل می‌زنه. ${yetis} تا اومدن. کی طبل می‌زنه؟`,
          `Yetis dance in pairs. If their number isn’t even, one plays the drum. ${yetis} have come. Who plays the drum?`,
        ],
        ok: even ? nobody : one,
        wrong: [even ? one : nobody, ['دو تا یتی', 'two Yetis'], ['همه‌ی یتی‌ها', 'all the Yetis']],
        hint: [
          'زوج یعنی همه جفت دارن و کسی تنها نمی‌مونه.',
          'Even means that everybody has a partner and nobody is left over.',
        ],
      };
    },
    {
      code: ['t = -7', 'if t < 0:', '  t = -t', 'print(t)'],
      ok: '7',
      wrong: ['-7', '0', '-t'],
      hint: ['منفیِ یه عدد منفی، مثبته.', 'The minus of a minus number is a plus.'],
    },
    {
      code: ['if t > 0: print("Water")', 'elif t < 0: print("Ice")', 'else: print("Slush")'],
      q: ['کِی «`Slush`» چاپ می‌شه؟', 'When does it print "`Slush`"?'],
      ok: ['وقتی «`t`» صفره', 'when "`t`" is 0'],
      wrong: [
        ['وقتی «`t`» منفیه', 'when "`t`" is below 0'],
        ['همیشه، آخر کار', 'always, at the end'],
        ['هیچ‌وقت', 'never'],
      ],
      hint: [
        'ببین بعد از دو تا نه، چه عددی باقی می‌مونه.',
        'After two noes, see which number is left.',
      ],
    },
  ],
  league4: [
    (seed) => {
      // Gives 3 to 10, on both sides of the limit of five and, above it, with odd and even
      // numbers. That way each of the three outcomes can be the right one.
      const players = seededPick(seed, 3, 8);
      // An index into the list below: 0 for 3 to 5 children, 1 for 6, 8 or 10, and 2 for 7 or 9.
      // The size has to be tested before the parity: 5 is odd, but it gets no referee, because the
      // inner question isn’t asked for so few.
      const taken = players < 6 ? 0 : players % 2 === 0 ? 1 : 2;
      // The order of the list must match the indexes that `taken` can hold. The first item of the
      // result is used as the right answer and the other two as slips, so 7 children, with index
      // 2, need the referee to come out first.
      const [ok, other, another] = takenFirst(
        [
          ['آدم‌برفی می‌سازن', 'they build a snowman'],
          ['دو تیم می‌شن', 'they make two teams'],
          ['دو تیم می‌شن و یه داور', 'two teams and a referee'],
        ] as const,
        taken,
      );
      // “Three teams” is a slip for every number, as no branch leads there. It fills the fourth
      // place beside the three real outcomes.
      return {
        q: [
          `«بیشتر از پنج نفر؟ دو تیم، و اگه عددشون فرده، یکی هم داور. بیشتر نیست؟ آدم‌برفی.» ${players} نفرن. چی‌کار می‌کنن؟`,
          `“More than five children? Two teams, and if their number is odd, a referee. Not more? A snowman.” ${players} come. What do they do?`,
        ],
        ok,
        wrong: [other, another, ['سه تیم می‌شن', 'they make three teams']],
        hint: [
          'سؤال داخلی رو فقط وقتی می‌پرسی که بیرونی آره باشه.',
          'You ask the inner question only if the outer one was a yes.',
        ],
      };
    },
    {
      code: ['print("Tea" if cold else "Juice")'],
      q: ['یتی چی گفته؟', 'What has the Yeti said?'],
      ok: ['اگه سرده، چای. وگرنه، آب‌میوه', 'if it’s cold, tea; else, juice'],
      wrong: [
        ['اگه چای سرده، آب‌میوه', 'if the tea is cold, juice'],
        ['اگه سرده، آب‌میوه. وگرنه، چای', 'if it’s cold, juice; else, tea'],
        ['چای، و اگه سرده، آب‌میوه هم', 'tea, and if it’s cold, juice as well'],
      ],
      hint: [
        'این «`if`» هم شرط داره. فقط جواب آره جلوتر از شرط اومده.',
        'This "`if`" has a condition, too. Only the yes comes before it.',
      ],
    },
    {
      code: ['if ice:', '  if steep:', '    print("Sit")'],
      q: ['کدوم خط جای هر دو «`if`» رو می‌گیره؟', 'Which line can replace both "`if`" lines?'],
      ok: 'if ice and steep:',
      wrong: ['if ice or steep:', 'if ice == steep:', 'if steep:'],
      hint: [
        'به «`if`» داخلی فقط از بیرونی می‌رسی.',
        'You get to the inner "`if`" only through the outer one.',
      ],
    },
  ],
});
