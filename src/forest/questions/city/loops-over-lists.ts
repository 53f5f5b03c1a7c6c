/*
 * Brings the loop forms together in one cell: for over a list or a range, while, continue, nested
 * lists, a dictionary that counts, and changing a list in place. League 1 asks about repeating in
 * words alone, and its number answers get Persian digits in Persian. The other leagues show code,
 * each starting with an entry built from the seed. Output that takes several lines is written on
 * one row with spaces, so the order of the words or numbers is what tells the options apart.
 */
import { makeCell } from '../cell.ts';
import { seededPick } from '../question.ts';
import { countUp, ERROR, tightList } from '../writing-helpers.ts';

/** All about loops once more, now with lists. */
export const loopsOverLists = makeCell({
  league1: [
    {
      q: [
        'توی این شهر چراغ‌ها همیشه روشنن: «تکرار 0 { چراغ رو خاموش کن }». چند بار خاموش می‌شن؟',
        'The lights in this city are always on: "repeat 0 { turn them off }". How often are they turned off?',
      ],
      ok: 0,
      wrong: [1, 2, 10],
      hint: [
        'عدد می‌گه چند بار. صفر یعنی حتی یه بار هم نه.',
        'The number says how often. Zero means not even once.',
      ],
    },
    {
      q: [
        '🤖🤖🤖\nهر ربات که رد می‌شه، یه خط می‌نویسه «بیپ» و یه خط «بوپ». چند خط می‌شه؟',
        '🤖🤖🤖\nEach robot that comes past writes a line “beep” and a line “boop”. How many lines are there?',
      ],
      ok: 6,
      wrong: [5, 3, 2],
      hint: ['برای هر ربات دو تا انگشت باز کن.', 'Hold up two fingers for each robot.'],
    },
    {
      q: [
        'مگاربات باید به ۱۰۰ تا ربات سلام کنه. «تکرار» چه کمکی بهش می‌کنه؟',
        'Mega Bot has to greet 100 robots. How does "repeat" help him?',
      ],
      ok: ['«سلام» رو یه بار می‌نویسه', 'he writes “hello” only once'],
      wrong: [
        ['«سلام» رو ۱۰۰ بار می‌نویسه', 'he writes “hello” 100 times'],
        ['فقط به یکی سلام می‌کنه', 'he greets only one of them'],
        ['ربات‌ها کم‌تر می‌شن', 'there will be fewer robots'],
      ],
      hint: ['یه بار می‌نویسی، بارها انجام می‌شه.', 'You write it once, and it’s done many times.'],
    },
  ],
  league2: [
    (seed) => {
      // The list is count nines, so that the items say nothing about the number of rounds. With
      // count = 3 the answer is 3, and the wrong options are 9, the item itself, 27, the sum of
      // the items, and 1. A count of 9 would clash with the fixed option. This entry sets its own
      // q because it asks how often, not what is printed.
      const count = seededPick(seed, 3, 4);
      return {
        code: [`for x in ${tightList(Array(count).fill(9))}:`, '  print("Beep")'],
        q: ['چند تا «`Beep`» چاپ می‌شه؟', 'How many times does it print "`Beep`"?'],
        ok: `${count}`,
        wrong: ['9', `${count * 9}`, '1'],
        hint: [
          'هر چیز توی لیست یه دور می‌گیره، هر عددی که باشه.',
          'Each thing in the list gets one round, whatever number it is.',
        ],
      };
    },
    {
      code: ['n = 3', 'while n > 0:', '  print(n)', '  n = n - 1'],
      ok: '3 2 1',
      wrong: ['3 2 1 0', '1 2 3', '3 3 3'],
      hint: [
        'وقتی «`n`» می‌شه 0، شرط دیگه راهش نمی‌ده.',
        'Once "`n`" is 0, the condition won’t let it in.',
      ],
    },
    {
      code: ['for x in ["Ding", "Dong"]:', '  print(x)', '  print(x)'],
      ok: 'Ding Ding Dong Dong',
      wrong: ['Ding Dong Ding Dong', 'Ding Dong', 'Ding Dong Dong'],
      hint: [
        'اول هر دو خط با اولی، بعد هر دو خط با دومی.',
        'First both lines with the first word, then both with the second.',
      ],
    },
  ],
  league3: [
    (seed) => {
      // With end = 3, i is 1 and then 2, so the list holds "z" and "zz". The wrong options run one
      // round too far, up to "zzz", begin at 0 with an empty snore, or never grow, "z" and "z". At
      // end = 2 that last option would equal the right answer, so end has to be at least 3.
      const end = seededPick(seed, 3, 2);
      // Both ends count here, unlike in Python's range, so the right answer passes end - 1. Each
      // snore is wrapped in quotes, which keeps the one of length 0 visible as an empty pair.
      const snores = (from: number, to: number) =>
        tightList(countUp(from, to).map((i) => `"${'z'.repeat(i)}"`));
      return {
        code: ['a = []', `for i in range(1, ${end}):`, '  a.append("z" * i)', 'print(a)'],
        ok: snores(1, end - 1),
        wrong: [snores(1, end), snores(0, end - 1), tightList(Array(end - 1).fill('"z"'))],
        hint: [
          'هر دور خروپف یه «`z`» درازتره و می‌ره ته لیست.',
          'Each round the snore is one "`z`" longer and goes to the end of the list.',
        ],
      };
    },
    {
      code: [
        'total = 0',
        'for x in [3, 4, 5, 6]:',
        '  if x % 2 == 0: continue',
        '  total += x',
        'print(total)',
      ],
      ok: '8',
      wrong: ['10', '18', '3'],
      hint: [
        'زوج‌ها فقط دور خودشون رو از دست می‌دن. بقیه جمع می‌شن.',
        'Even numbers only miss their own round. The others add up.',
      ],
    },
    {
      code: ['floor = 1', 'while floor < 8:', '  print(floor)', '  floor += 2'],
      ok: '1 3 5 7',
      wrong: ['1 3 5 7 9', '3 5 7', '2 4 6 8'],
      hint: [
        'اول چاپ می‌شه، بعد آسانسور دو طبقه می‌ره بالا.',
        'First it prints, then the lift goes up two floors.',
      ],
    },
  ],
  league4: [
    (seed) => {
      // With size = 3 the loop prints 3 1 0. The wrong options are 3, the number of boxes, 4, the
      // number of things in all of them, and 3 1, which skips the empty box. A size of 2 would
      // make size + 1 equal to the fixed 3.
      const size = seededPick(seed, 3, 4);
      // Running from 0 to size - 1 gives exactly size items. What they are doesn't matter, since
      // only the length of each box is printed.
      const first = tightList(countUp(0, size - 1));
      return {
        code: [`for box in [${first},[5],[]]:`, '  print(len(box))'],
        ok: `${size} 1 0`,
        wrong: ['3', `${size + 1}`, `${size} 1`],
        hint: [
          'هر دور یه جعبه رو می‌گیری و چیزهای توش رو می‌شماری.',
          'Each round you take one box and count what’s inside.',
        ],
      };
    },
    {
      code: ['n = {}', 'for c in "robot":', '  n[c] = n.get(c, 0) + 1', 'print(n["o"])'],
      ok: '2',
      wrong: ['1', '5', ERROR],
      hint: [
        'دیکشنری برای هر حرف یه شمارنده‌ی جدا داره.',
        'The dictionary keeps a counter for each letter.',
      ],
    },
    {
      code: ['a = [1, 2, 3]', 'for i in range(len(a)):', '  a[i] *= 2', 'print(a)'],
      ok: '[2, 4, 6]',
      wrong: ['[1, 2, 3]', '[0, 2, 4]', '[1, 2, 3, 1, 2, 3]'],
      hint: [
        '«`a[i]`» خودِ اون خونه‌ی لیسته، نه کپیش.',
        '"`a[i]`" is the place in the list itself, not a copy.',
      ],
    },
  ],
});
