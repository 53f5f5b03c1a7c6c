/*
 * Defines the questions about if, from judging a picture in league1 to an elif chain, not and and
 * in league4. Fixed puzzles are plain objects; three entries are functions that draw a number from
 * a seed and evaluate in TypeScript the same condition that the Python snippet shows. Snippet and
 * evaluation are written separately, so a changed threshold must be changed in both, or a wrong
 * option ends up in ok. Where an entry has no q, ok is what its code prints, with NOTHING for no
 * output.
 */
import { makeCell } from '../cell.ts';
import { seededPick } from '../question.ts';
import { NOTHING, takenFirst } from '../writing-helpers.ts';

/** First decisions: if something is so. */
export const conditions = makeCell({
  league1: [
    {
      q: [
        '🌧️🐱🍄🍄\nپشمک چهار تا چیز می‌گه. کدوم درست نیست؟',
        '🌧️🐱🍄🍄\nDidirud says four things. Which one isn’t true?',
      ],
      ok: ['سه تا قارچ هست', 'there are three mushrooms'],
      wrong: [
        ['داره بارون میاد', 'it’s raining'],
        ['یه گربه اون‌جاست', 'there’s a cat'],
        ['سگی اون‌جا نیست', 'there’s no dog'],
      ],
      hint: [
        'هر حرف رو با عکس مقایسه کن: آره یا نه؟',
        'Hold each sentence against the picture: yes or no?',
      ],
    },
    {
      q: [
        'جغد می‌گه: «اگه تاریک بشه، بیدار می‌شم.» کِی بیدار می‌شه؟',
        'The owl says: “If it gets dark, I wake up.” When does it wake up?',
      ],
      ok: '🌙⭐',
      wrong: ['☀️🌻', '🌈☁️', '☀️⛄'],
      hint: [
        'دنبال عکسی بگرد که «اگه» توش درست باشه.',
        'Look for the picture in which the “if” comes true.',
      ],
    },
    {
      q: [
        'مادربزرگ می‌گه: «اگه بارون اومد، بیا تو.» بارون نمیاد. بکسی چی‌کار می‌کنه؟',
        'Grandma says: “If it rains, come inside.” It isn’t raining. What does Bexi do?',
      ],
      ok: ['بازیش رو ادامه می‌ده', 'plays on'],
      wrong: [
        ['می‌ره تو', 'goes inside'],
        ['چترش رو باز می‌کنه', 'opens her umbrella'],
        ['منتظر بارون می‌مونه', 'waits for the rain'],
      ],
      hint: [
        'بعد از «اگه» یه شرطه. تا درست نشه، دستورش می‌مونه.',
        'After “if” comes a condition. Until it’s true, there’s nothing to do.',
      ],
    },
  ],
  league2: [
    (seed) => {
      // Drawn once and reused, so the number in the snippet is the number that gets tested below.
      const bugs = seededPick(seed, 3, 5);
      // Strict, like the snippet: 5 gives NOTHING and 6 gives Run. The outcome that doesn't happen
      // becomes the first wrong answer, so both are on offer whatever the draw.
      const many = bugs > 5;
      return {
        code: [`bugs = ${bugs}`, 'if bugs > 5:', '  print("Run")'],
        ok: many ? 'Run' : NOTHING,
        wrong: [many ? NOTHING : 'Run', `${bugs}`, 'bugs > 5'],
        hint: [
          'اول شرط رو بخون. اگه درست نباشه، خط زیرش جا می‌مونه.',
          'Read the condition first. If it isn’t true, the line below is left out.',
        ],
      };
    },
    {
      code: ['if key ___ 3:', '  print("Open")'],
      q: [
        'در فقط با کلید 3 باز می‌شه. جای خالی چی می‌خواد؟',
        'Only key 3 opens the door. What goes in the gap?',
      ],
      ok: '==',
      wrong: ['=', '>', '!='],
      hint: [
        'دو تا خط کنار هم می‌پرسن: این با اون یکیه؟',
        'Two lines side by side ask: is this the same as that?',
      ],
    },
    {
      q: [
        'بارون نصف تابلو رو شسته: «اگه … بپر.» جای نقطه‌ها چی بوده؟',
        'The rain has washed out half a sign: “If …, jump.” What could have stood there?',
      ],
      ok: ['چاله دیدی', 'you see a gap'],
      wrong: [
        ['برو جلو', 'go forward'],
        ['سه بار', 'three times'],
        ['یه وزغ سبز', 'a green toad'],
      ],
      hint: [
        'بعد از «اگه» چیزی میاد که بشه گفت درسته یا نه.',
        'After “if” comes something that can be true or not.',
      ],
    },
  ],
  league3: [
    (seed) => {
      // Has to be zero or more: for a negative odd number JavaScript's remainder is -1 and
      // Python's is 1, and the last wrong answer shows that remainder.
      const socks = seededPick(seed, 4, 8);
      // Takes the same test as the snippet. With 7 the remainder is 1, so ok is One lost, and the
      // wrong answers are Pairs, both words together, and 1.
      const even = socks % 2 === 0;
      return {
        code: [
          `socks = ${socks}`,
          'if socks % 2 == 0:',
          '  print("Pairs")',
          'else:',
          '  print("One lost")',
        ],
        ok: even ? 'Pairs' : 'One lost',
        wrong: [even ? 'One lost' : 'Pairs', 'Pairs One lost', `${socks % 2}`],
        hint: [
          '«`% 2`» می‌گه بعد از جفت کردن چند تا می‌مونه.',
          '"`% 2`" says how many are left once all are in pairs.',
        ],
      };
    },
    {
      code: ['if keys ___ 3:', '  print("Open")'],
      q: [
        'برای غار دست‌کم سه تا کلید لازمه. جای خالی چی می‌خواد؟',
        'The cave takes at least three keys. What goes in the gap?',
      ],
      ok: '>=',
      wrong: ['>', '<=', '=='],
      hint: [
        '«دست‌کم سه تا» یعنی خودِ سه تا هم قبوله.',
        '“At least three” means that exactly three will do.',
      ],
    },
    {
      code: ['bugs = 0', 'if bugs > 0:', '  print("Run")', '  print("Hide")', 'print("Nap")'],
      ok: 'Nap',
      wrong: ['Hide Nap', 'Run Hide Nap', NOTHING],
      hint: [
        'همه‌ی خط‌های تورفته مال «`if`»ن. خط آخر آزاده.',
        'All the indented lines belong to "`if`". The last line is free.',
      ],
    },
  ],
  league4: [
    (seed) => {
      // Draws must fall on both sides of 4 and 8 for all three words to turn up: 3 walks, 6
      // glides, 9 flies.
      const wind = seededPick(seed, 2, 10);
      // Position of the branch that Python would take. The higher limit is tested first; the other
      // way round, 9 would stop at 1 instead of 0. Both limits are strict, so 8 still gives 1 and
      // 4 gives 2.
      const taken = wind > 8 ? 0 : wind > 4 ? 1 : 2;
      // The words are listed in branch order so that taken can point at one. For wind 6 it points
      // at Glide, which goes to ok and leaves Fly and Walk as wrong answers. Fly Glide can't be
      // right, since an elif chain runs a single branch.
      const [ok, other, another] = takenFirst(['Fly', 'Glide', 'Walk'], taken);
      return {
        code: [
          `wind = ${wind}`,
          'if wind > 8: print("Fly")',
          'elif wind > 4: print("Glide")',
          'else: print("Walk")',
        ],
        ok,
        wrong: [other, another, 'Fly Glide'],
        hint: [
          'از بالا بیا پایین و سر اولین شرط درست وایسا.',
          'Come down from the top and stop at the first true condition.',
        ],
      };
    },
    {
      code: ['print(not 5 > 7)'],
      ok: 'True',
      wrong: ['False', 'not False', '5'],
      hint: [
        'اول مقایسه، بعد «`not`» جواب رو برمی‌گردونه.',
        'First comes the comparison, then "`not`" turns the answer round.',
      ],
    },
    {
      code: [
        'coins = 5',
        'hearts = 0',
        'if coins > 3 and hearts > 0:',
        '  print("Go")',
        'else:',
        '  print("Rest")',
      ],
      ok: 'Rest',
      wrong: ['Go', 'Go Rest', NOTHING],
      hint: [
        '«`and`» وقتی درسته که هر دو طرفش درست باشه.',
        '"`and`" is true only if both its sides are.',
      ],
    },
  ],
});
