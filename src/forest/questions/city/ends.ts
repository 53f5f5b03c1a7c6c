/*
 * Supplies the questions on reading a list or a text from the back: -1, -2, negative slices, and
 * an index that runs past the front. League 1 asks with pictures and stories. The other leagues
 * show code and leave q out, so toRaw adds the usual question about what is printed, and each ok
 * is the result of running the lines. ERROR is the right answer just once, for a[-4] on three
 * items; elsewhere it is a wrong option.
 */
import { makeCell } from '../cell.ts';
import { seededPick } from '../question.ts';
import { ERROR, NOTHING, tightList } from '../writing-helpers.ts';

/** Counting from the end: index -1. */
export const ends = makeCell({
  league1: [
    {
      q: [
        '`🚂🍌🍇🍎`\nواگن آخر خوشمزه‌ترینه. توش چیه؟',
        '🚂🍌🍇🍎\nThe last carriage is the tastiest. What’s in it?',
      ],
      ok: '🍎',
      wrong: ['🍌', '🍇', '🚂'],
      hint: ['آخری از 🚂 از همه دورتره.', 'The last one is furthest from the 🚂.'],
    },
    {
      q: [
        'روی بلیت بکسی نوشته: واگن «`-1`». کجا باید بشینه؟',
        'Bexi’s ticket says: carriage -1. Where does she have to sit?',
      ],
      ok: ['توی واگن آخر', 'in the last carriage'],
      wrong: [
        ['توی واگن اول', 'in the first carriage'],
        ['توی واگن دوم', 'in the second carriage'],
        ['بیرون قطار', 'outside the train'],
      ],
      hint: [
        'منهای یک یعنی از ته شروع کن: اولین واگن از آخر.',
        'Minus one starts at the back: the first carriage from the end.',
      ],
    },
    {
      q: [
        'شب شده. لیست خواب: «`[👵, 🐱, 🤖]`». «`[-1]`» چراغ رو خاموش می‌کنه. اون کیه؟',
        'Bedtime! The list says [👵, 🐱, 🤖], and `[-1]` turns off the light. Who is that?',
      ],
      ok: '🤖',
      wrong: ['👵', '🐱', ['هیچ‌کی', 'nobody']],
      hint: ['«`[-1]`» همیشه آخرین نفر لیسته.', '"`[-1]`" is always the last one on the list.'],
    },
  ],
  league2: [
    (seed) => {
      // With n = 3 the list is [3, 6, 4], and a[-1] is 4. The last number lies between the other
      // two in size, so picking the biggest or the smallest doesn't work. The option -1 is for a
      // child who takes the index for the answer.
      const n = seededPick(seed, 3, 5);
      return {
        code: [`a = [${n}, ${n + 3}, ${n + 1}]`, 'print(a[-1])'],
        ok: `${n + 1}`,
        wrong: [`${n + 3}`, `${n}`, '-1'],
        hint: [
          'منفی یعنی از ته. این‌جا چیزی کم نمی‌شه.',
          'The minus means from the end. Nothing is taken away here.',
        ],
      };
    },
    {
      code: ['bots = ["Beep", "Pixel", "Bexi"]', 'print(bots[-2])'],
      ok: 'Pixel',
      wrong: ['Bexi', 'Beep', ERROR],
      hint: ['از ته بشمار: «`-1`»، «`-2`».', 'Count from the end: "`-1`", "`-2`".'],
    },
    {
      code: ['a = [7]', 'print(a[0], a[-1])'],
      ok: '7 7',
      wrong: ['7 -7', '7 0', ERROR],
      hint: [
        'کسی که تنها توی صفه، هم اوله هم آخر.',
        'Alone in the queue, you are both first and last.',
      ],
    },
  ],
  league3: [
    (seed) => {
      // With n = 3 the sum is 2 + 3 = 5. The wrong options are 11 from the last two numbers, 12
      // from the first two, and 2 from reading a[-1] as plain -1. The options clash if n is 2,
      // where n + 9 is 11 as well, or 9, where the right answer itself is 11.
      const n = seededPick(seed, 3, 5);
      return {
        code: [`a = [${n}, 9, 2]`, 'print(a[-1] + a[0])'],
        ok: `${n + 2}`,
        wrong: ['11', `${n + 9}`, `${n - 1}`],
        hint: [
          'اول دو تا عدد رو پیدا کن، یکی از ته و یکی از سر.',
          'First find both numbers, one at the back and one at the front.',
        ],
      };
    },
    {
      code: ['queue = ["Beep", "Pixel"]', 'queue[-1] = "Owl"', 'print(queue)'],
      ok: '["Beep", "Owl"]',
      wrong: ['["Owl", "Pixel"]', '["Beep", "Pixel", "Owl"]', '["Owl", "Beep", "Pixel"]'],
      hint: [
        'با «`=`» یکی جاش رو می‌ده به یکی دیگه. صف درازتر نمی‌شه.',
        'With "`=`" one gives up its place to another. The queue gets no longer.',
      ],
    },
    {
      code: ['print("robots"[:-1])'],
      ok: 'robot',
      wrong: ['s', 'robots', 'stobor'],
      hint: [
        '«`:-1`» می‌گه همه، تا قبل از آخری.',
        '"`:-1`" says all of it, up to just before the last.',
      ],
    },
  ],
  league4: [
    (seed) => {
      // With n = 2 the list is [2, 3, 4, 5] and the slice gives [4, 5]. The wrong options take the
      // item at -2 alone, [4], the first two instead of the last two, [2, 3], or the right two
      // while walking backwards, [5, 4].
      const n = seededPick(seed, 2, 5);
      return {
        code: [`a = ${tightList([n, n + 1, n + 2, n + 3])}`, 'print(a[-2:])'],
        ok: tightList([n + 2, n + 3]),
        wrong: [tightList([n + 2]), tightList([n, n + 1]), tightList([n + 3, n + 2])],
        hint: [
          'از دومی از آخر شروع کن و تا ته برو. ترتیب عوض نمی‌شه.',
          'Start at the last but one and go on to the end. The order stays.',
        ],
      };
    },
    {
      code: ['a = [4, 5, 6]', 'print(a[-4])'],
      ok: ERROR,
      wrong: ['4', '6', NOTHING],
      hint: [
        'از ته هم فقط سه تا خونه هست: «`-1`»، «`-2`» و «`-3`».',
        'From the end, too, there are only three places: "`-1`", "`-2`" and "`-3`".',
      ],
    },
    {
      code: ['w = "taxi"', 'print(w[-1] + w[0])'],
      ok: 'it',
      wrong: ['ti', 'xt', 'i t'],
      hint: [
        'حرف آخر، بعد حرف اول، و «`+`» به هم می‌چسبوندشون.',
        'The last letter, then the first, and "`+`" glues them together.',
      ],
    },
  ],
});
