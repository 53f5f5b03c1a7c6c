/*
 * Builds the questions on doing the same work with fewer commands, from counted steps up to
 * `range`, joined calls and functions. makeCell gets one object with four league lists, and each
 * list opens with a function of a seed, followed by two fixed entries. A seeded entry picks its
 * number once and derives both the question and the answers from it, so they can't disagree. In a
 * pair of texts the Persian one comes first and the English one second; an answer that reads the
 * same in both is a single value.
 */
import { makeCell } from '../cell.ts';
import { seededPick } from '../question.ts';

/** The same work with less to write. */
export const shortening = makeCell({
  league1: [
    (seed) => {
      // Has to be 2 or more, because one wrong answer offers steps - 1, which would be a walk of 0
      // steps for a pick of 1.
      const steps = seededPick(seed, 3, 5);
      // With 3 steps, 4 forward and one back also ends at the hat but costs 5 moves, so that
      // answer checks for the shortest way and not just for arriving. 2 forward stops one step
      // short, and 3 back leads away from the hat.
      return {
        q: [
          `باد کلاه پدربزرگ رو ${steps} قدم برده جلو. کوتاه‌ترین راه بکسی تا کلاه کدومه؟`,
          `The wind blew Grandpa’s hat ${steps} steps ahead. What is Bexi’s shortest way to it?`,
        ],
        ok: [`${steps} قدم جلو`, `${steps} steps forward`],
        wrong: [
          [`${steps + 1} قدم جلو، یکی عقب`, `${steps + 1} steps forward, one back`],
          [`${steps - 1} قدم جلو`, `${steps - 1} steps forward`],
          [`${steps} قدم عقب`, `${steps} steps back`],
        ],
        hint: [
          'کوتاه‌ترین راه باید به کلاه هم برسه!',
          'The shortest way still has to get to the hat!',
        ],
      };
    },
    {
      q: [
        'شیرینی ۲ قدم جلوتره.\nپشمک: «جلو، عقب، جلو، جلو.»\nبیپ: «جلو، جلو.»\nکی کوتاه‌تر گفت؟',
        'The cake is 2 steps ahead.\nDidirud: “Forward, back, forward, forward.”\nBeep: “Forward, forward.”\nWhose way is shorter?',
      ],
      ok: ['بیپ', 'Beep’s'],
      wrong: [
        ['پشمک', 'Didirud’s'],
        ['هر دو یه‌اندازه‌ان', 'they’re the same'],
        ['هیچ‌کدوم نمی‌رسه', 'neither gets there'],
      ],
      hint: ['هر دو می‌رسن. حالا دستورها رو بشمار.', 'Both get there. Now count the commands.'],
    },
    {
      q: [
        'بکسی ۵ قدم می‌ره جلو، بعد ۲ قدم عقب. حالا چند قدم از جای اولش دوره؟',
        'Bexi goes 5 steps forward, then 2 back. How far is she from the start?',
      ],
      ok: 3,
      wrong: [7, 5, 2],
      hint: ['هر قدم عقب، یه قدم جلو رو پاک می‌کنه.', 'Each step back undoes one step forward.'],
    },
  ],
  league2: [
    (seed) => {
      // Has to be above 1. With a single hop, the doubled body and the hops + 1 count would both
      // mean two jumps.
      const hops = seededPick(seed, 4, 4);
      // fill is needed before join: a bare Array(4) has only empty slots, which join to nothing
      // but spaces. With 4 hops the question shows four jumps, while the wrong programs make 3, 8
      // and 5.
      return {
        q: [
          `${Array(hops).fill('بپر').join(' ')}\nکدوم برنامه همین کار رو می‌کنه؟`,
          `${Array(hops).fill('jump').join(' ')}\nWhich program does the same?`,
        ],
        ok: [`تکرار ${hops} { بپر }`, `repeat ${hops} { jump }`],
        wrong: [
          [`تکرار ${hops - 1} { بپر }`, `repeat ${hops - 1} { jump }`],
          [`تکرار ${hops} { بپر بپر }`, `repeat ${hops} { jump jump }`],
          [`تکرار ${hops + 1} { بپر }`, `repeat ${hops + 1} { jump }`],
        ],
        hint: [
          'بشمار «بپر» چند بار اومده. «تکرار» همون عدد رو می‌خواد.',
          'Count how often "jump" is there. "repeat" wants that number.',
        ],
      };
    },
    {
      q: [
        'حلزون فقط بلده بپیچه به چپ: چپ، چپ، چپ. بکسی با کدوم دستور همون کار رو می‌کنه؟',
        'The snail can only turn left: left, left, left. Which one command does the same for Bexi?',
      ],
      ok: ['راست', 'right'],
      wrong: [
        ['چپ', 'left'],
        ['عقب', 'back'],
        ['جلو', 'forward'],
      ],
      hint: ['پاشو و امتحان کن: سه بار بپیچ به چپ.', 'Stand up and try it: turn left three times.'],
    },
    {
      q: [
        'پشمک روی فرش مربعی خوابیده. بکسی یواش دورش می‌گرده. «جلو(3) راست» رو چند بار بگه؟',
        'Didirud sleeps on a square rug. Bexi tiptoes all round it. How many times is it "forward(3) right"?',
      ],
      ok: 4,
      wrong: [3, 8, 1],
      hint: ['هر ضلع یه «جلو» می‌خواد و یه پیچ.', 'Each side takes one "forward" and one turn.'],
    },
  ],
  league3: [
    (seed) => {
      const snores = seededPick(seed, 4, 5);
      // The gap in the code stays a gap, so only the question tells the number. For 4 snores,
      // range(4) counts 0, 1, 2, 3. Both range(3) and range(1, 4) give three rounds, the second
      // because it starts at 1 and still stops before 4. range(5) gives one too many.
      return {
        code: ['for i in ___:', '  print("Zzz")'],
        q: [
          `جغد باید ${snores} بار خروپف کنه. جای خالی چی می‌خواد؟`,
          `The owl has to snore ${snores} times. What goes in the gap?`,
        ],
        ok: `range(${snores})`,
        wrong: [`range(${snores - 1})`, `range(${snores + 1})`, `range(1, ${snores})`],
        hint: [
          'عدد تنها توی «`range`» همون تعداد دورهاست.',
          'A single number in "`range`" is the number of rounds.',
        ],
      };
    },
    {
      q: [
        'بکسی نوشته: «جلو(2) جلو(3) راست(1) جلو(4)». همین راه، کوتاه‌تر؟',
        'Bexi wrote: "forward(2) forward(3) right(1) forward(4)". What is the same way, but shorter?',
      ],
      ok: ['جلو(5) راست(1) جلو(4)', 'forward(5) right(1) forward(4)'],
      wrong: [
        ['جلو(9) راست(1)', 'forward(9) right(1)'],
        ['راست(1) جلو(9)', 'right(1) forward(9)'],
        ['جلو(2) راست(1) جلو(7)', 'forward(2) right(1) forward(7)'],
      ],
      hint: [
        'فقط قدم‌هایی یکی می‌شن که بینشون پیچی نباشه.',
        'Steps can only be joined if there is no turn between them.',
      ],
    },
    {
      code: ['for i in range(20):', '  print("Meow")'],
      q: [
        'نبات می‌گه همه‌ی «`Meow`»ها بشن «`Purr`». چند جای کد عوض می‌شه؟',
        'Nabat wants every "`Meow`" to be a "`Purr`". How many places in the code change?',
      ],
      ok: 1,
      wrong: [20, 19, 2],
      hint: [
        'کد کوتاه رو راحت‌تر عوض می‌کنی و کم‌تر اشتباه می‌شه.',
        'Short code is easier to change, and there’s less to get wrong.',
      ],
    },
  ],
  league4: [
    (seed) => {
      // A pick of 1 would make hops + 1 and hops * 2 both 2, so two wrong answers would coincide.
      const hops = seededPick(seed, 5, 5);
      // The last hop() stands after the loop, so the gap takes one less than the hops asked for.
      // With 5 hops, 4 rounds give four hops and four claps, and the last line adds the fifth hop
      // with no clap behind it. Filling in 5 would make 6 hops.
      return {
        code: ['for i in range(___):', '  hop()', '  clap()', 'hop()'],
        q: [
          `بکسی باید ${hops} بار بپره و بین پرش‌ها دست بزنه. جای خالی چی می‌خواد؟`,
          `Bexi should hop ${hops} times and clap between the hops. What goes in the gap?`,
        ],
        ok: `${hops - 1}`,
        wrong: [`${hops}`, `${hops + 1}`, `${hops * 2}`],
        hint: [
          'پرش آخر بیرون حلقه‌ست. بعدش کسی دست نمی‌زنه.',
          'The last hop is outside the loop. Nobody claps after it.',
        ],
      };
    },
    {
      q: [
        'یه سلام سه‌خطی، اول و وسط و آخر برنامه اومده. با چی فقط یه بار می‌نویسیش؟',
        'The same three lines say hello at the start, in the middle and at the end. What lets you write them once?',
      ],
      ok: ['یه تابع', 'a function'],
      wrong: [
        ['یه حلقه', 'a loop'],
        ['یه شرط', 'a condition'],
        ['یه لیست', 'a list'],
      ],
      hint: [
        'حلقه یه‌جا تکرار می‌کنه. تابع رو از هرجا صدا می‌زنی.',
        'A loop repeats in one place. A function can be called from anywhere.',
      ],
    },
    {
      code: ['coins = 5', 'coins *= 2 + 1', 'print(coins)'],
      ok: '15',
      wrong: ['11', '10', '3'],
      hint: [
        'اول سمت راست حساب می‌شه، بعد نوبت «`*=`»ه.',
        'The right side is worked out first. Then "`*=`" has its turn.',
      ],
    },
  ],
});
