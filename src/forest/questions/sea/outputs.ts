/*
 * Turns short loops into questions about their exact result: how often, in what order and on which
 * line things come out. The first entry of each league is a function whose seed sets the length of
 * the loop; the other two are fixed. From league 2 on, these functions write the Python and its
 * expected output side by side without running anything, so both halves have to be edited
 * together. Output lines are joined by a space, or by a bar where a line has spaces of its own.
 */
import { makeCell } from '../cell.ts';
import { seededPick } from '../question.ts';
import { countUp } from '../writing-helpers.ts';

/** What a loop leaves on the screen. */
export const outputs = makeCell({
  league1: [
    (seed) => {
      // Gives 3 to 7. Staying above 2 keeps the slip “2” different from the slip that repeats
      // `times`.
      const times = seededPick(seed, 3, 5);
      // The “fish” said before the repeat adds one to the count. With 6 repeats the answer is 7; 6
      // forgets the first call, 2 counts the word as often as it is written, and 8 is one too
      // many.
      return {
        q: [
          `مرغ دریایی می‌گه «ماهی»، بعد «تکرار ${times} { بگو ماهی }». روی هم چند بار می‌گه «ماهی»؟`,
          `The seagull says “fish”, and then "repeat ${times} { say fish }". How many times does it say “fish” in all?`,
        ],
        ok: `${times + 1}`,
        wrong: [`${times}`, '2', `${times + 2}`],
        hint: [
          'اولی بیرون تکرار بود، ولی اون هم حسابه.',
          'The first one came before the repeat, but it counts.',
        ],
      };
    },
    {
      q: [
        'قایق روی موج: «تکرار 2 { بالا پایین }». چطوری تکون می‌خوره؟',
        'A boat on the waves: "repeat 2 { up down }". How does it move?',
      ],
      ok: ['بالا پایین بالا پایین', 'up down up down'],
      wrong: [
        ['بالا بالا پایین پایین', 'up up down down'],
        ['بالا پایین پایین', 'up down down'],
        ['بالا پایین', 'up down'],
      ],
      hint: ['تا تهش برو، بعد کلش رو از اول بگو.', 'Go to the end, then say all of it again.'],
    },
    {
      q: [
        'لاک‌پشت می‌گه: «تکرار 3 { جلو جلو }». چند خونه شنا می‌کنه؟',
        'The turtle says: "repeat 3 { forward forward }". How many tiles does it swim?',
      ],
      ok: 6,
      wrong: [5, 3, 2],
      hint: [
        'یه دور چند قدمه؟ همون رو چند بار بشمار.',
        'How many steps are in one round? Count them once for each round.',
      ],
    },
  ],
  league2: [
    (seed) => {
      // Gives 3 for even seeds and 2 for odd ones. It must not drop to 1, where the slip “Splash
      // Brrr” would equal the right answer, and `dedupeWrong` can only replace numbers.
      const jumps = seededPick(seed, 2, 2);
      const splashes = (count: number) => Array(count).fill('Splash').join(' ');
      // “Brrr” isn’t indented, so it comes once, after the loop. For 2 jumps the answer is “Splash
      // Splash Brrr”; the first slip puts “Brrr” inside the loop, the second forgets the repeat
      // and the third runs a round too many.
      return {
        code: [`for i in range(${jumps}):`, '  print("Splash")', 'print("Brrr")'],
        ok: `${splashes(jumps)} Brrr`,
        wrong: [
          Array(jumps).fill('Splash Brrr').join(' '),
          'Splash Brrr',
          `${splashes(jumps + 1)} Brrr`,
        ],
        hint: ['فقط خط تورفته تکرار می‌شه.', 'Only the indented line is repeated.'],
      };
    },
    {
      code: ['for i in range(3):', '  print(i * 10)'],
      ok: '0 10 20',
      wrong: ['10 20 30', '0 1 2', '30'],
      hint: [
        'اول بنویس «`i`» چی می‌شه، بعد هر کدوم رو ضرب کن.',
        'First write down what "`i`" will be, then do the sum for each.',
      ],
    },
    {
      code: ['for fish in [1, 4, 7]:', '  print(fish + 1)'],
      ok: '2 5 8',
      wrong: ['1 4 7 1', '1 4 8', '13'],
      hint: [
        'هر عدد نوبت خودش رو داره و یه دونه بیشتر می‌شه.',
        'Each number has its own turn and gets one more.',
      ],
    },
  ],
  league3: [
    (seed) => {
      // Gives 3 or 4, which means two or three printed lines, as the range starts at 1 and leaves
      // the end out.
      const end = seededPick(seed, 3, 2);
      // Writes one “i value” pair for each round, with the second number left to the caller. The
      // answer and the slips can then differ in just the bounds or the sum.
      const lines = (from: number, to: number, second: (i: number) => number) =>
        countUp(from, to)
          .map((i) => `${i} ${second(i)}`)
          .join(' | ');
      // For an end of 3 the answer is “1 1 | 2 4”. Doubling instead of squaring gives “1 2 | 2 4”,
      // which differs only in the round for 1, since 2 * 2 is the same either way. The other slips
      // include the end or start from 0.
      return {
        code: [`for i in range(1, ${end}):`, '  print(i, i * i)'],
        ok: lines(1, end - 1, (i) => i * i),
        wrong: [
          lines(1, end - 1, (i) => i * 2),
          lines(1, end, (i) => i * i),
          lines(0, end - 1, (i) => i * i),
        ],
        hint: [
          'هر دور یه خط: «`i`» و «`i`» ضربدر خودش.',
          'One line a round: "`i`", and "`i`" times itself.',
        ],
      };
    },
    {
      code: ['s = ""', 'for c in "pool":', '  s = c + s', 'print(s)'],
      ok: 'loop',
      wrong: ['pool', 'l', 'p o o l'],
      hint: [
        'هر حرف تازه می‌ره اول صف، جلوی بقیه.',
        'Every new letter goes to the front, before the others.',
      ],
    },
    {
      code: ['for i in range(4):', '  if i == 2:', '    continue', '  print(i)'],
      ok: '0 1 3',
      wrong: ['0 1', '0 1 2 3', '1 3 4'],
      hint: ['«`continue`» فقط همین دور رو رد می‌کنه.', '"`continue`" skips this round only.'],
    },
  ],
  league4: [
    (seed) => {
      // Gives 4 or 5, so the last row has three or four digits.
      const end = seededPick(seed, 4, 2);
      // The values that the outer loop takes. The first slip cuts its rows from this list and
      // needs it to start at 1, so that the first `i` items are the numbers 1 to `i`.
      const rounds = countUp(1, end - 1);
      // `end=""` keeps a round’s digits together and the bare `print()` closes the row. For an end
      // of 4 the answer is “1 22 333”. The slips count up within a row, “1 12 123”, make all rows
      // equally long, “111 222 333”, or leave out the inner loop, “1 2 3”.
      return {
        code: [
          `for i in range(1, ${end}):`,
          '  for j in range(i):',
          '    print(i, end="")',
          '  print()',
        ],
        ok: rounds.map((i) => `${i}`.repeat(i)).join(' '),
        wrong: [
          rounds.map((i) => rounds.slice(0, i).join('')).join(' '),
          rounds.map((i) => `${i}`.repeat(end - 1)).join(' '),
          rounds.join(' '),
        ],
        hint: [
          'حلقه‌ی داخلی «`i`» بار می‌چرخه و هر بار خودِ «`i`» رو می‌نویسه.',
          'The inner loop goes "`i`" rounds and writes "`i`" itself each time.',
        ],
      };
    },
    {
      code: ['print([i * i for i in range(4)])'],
      ok: '[0, 1, 4, 9]',
      wrong: ['[1, 4, 9, 16]', '[0, 2, 4, 6]', '[0, 1, 2, 3]'],
      hint: [
        'این یه حلقه توی لیسته: برای هر «`i`»، یه خونه.',
        'It’s a loop inside a list: one place for each "`i`".',
      ],
    },
    {
      code: ['for i, c in enumerate("sea"):', '  print(i, c)'],
      ok: '0 s | 1 e | 2 a',
      wrong: ['1 s | 2 e | 3 a', 's 0 | e 1 | a 2', '0 sea | 1 sea | 2 sea'],
      hint: [
        '«`enumerate`» به هر حرف شماره‌ی جاش رو می‌ده.',
        '"`enumerate`" gives each letter the number of its place.',
      ],
    },
  ],
});
