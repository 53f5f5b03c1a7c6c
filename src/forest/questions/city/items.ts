/*
 * Asks about the for loop over a list: whose turn it is, what the loop variable holds, and later
 * running totals, the biggest number, enumerate and a filtered list. Right answers put the lines
 * of several prints on one row, parted by spaces, or by a bar where a line has spaces of its own,
 * as in "Hi Beep | Hi Bexi". Wrong options keep to that style, so the form alone doesn't give the
 * answer away. Leagues 2 to 4 each start with an entry filled in from the seed.
 */
import { makeCell } from '../cell.ts';
import { seededPick } from '../question.ts';
import { tightList } from '../writing-helpers.ts';

/** Going through a list, one after the other. */
export const items = makeCell({
  league1: [
    {
      q: [
        'مگاربات برای هر نفر توی لیست یه بستنی درست می‌کنه: پشمک، بیپ، نبات. دومین بستنی مال کیه؟',
        'Mega Bot makes an ice cream for everyone on his list: Didirud, Beep, Nabat. Who gets the second one?',
      ],
      ok: ['بیپ', 'Beep'],
      wrong: [
        ['پشمک', 'Didirud'],
        ['نبات', 'Nabat'],
        ['هر سه تا با هم', 'all three together'],
      ],
      hint: [
        'مگاربات از اول لیست شروع می‌کنه و کسی رو جا نمی‌ندازه.',
        'Mega Bot starts at the top of the list and skips nobody.',
      ],
    },
    {
      q: [
        '🤖👵🐱🤖\n«برای هر کی توی صف: دست تکون بده.» چند بار دست تکون می‌دی؟',
        '🤖👵🐱🤖\n“For everyone in the queue: wave.” How often do you wave?',
      ],
      ok: 4,
      wrong: [1, 2, 3],
      hint: ['«برای هر کی» یعنی همه، حتی گربه.', '“For everyone” means all of them, even the cat.'],
    },
    {
      q: [
        '`[🍎, 🍌, 🍇]`\n«برای هر میوه: چاپش کن.» روی صفحه چی میاد؟',
        '[🍎, 🍌, 🍇]\n“For each fruit: print it.” What comes on the screen?',
      ],
      ok: '🍎 🍌 🍇',
      wrong: ['🍎 🍎 🍎', '🍇', ['میوه میوه میوه', 'fruit fruit fruit']],
      hint: [
        '«میوه» هر دور اسم یه چیز دیگه‌ست.',
        'In each round, “fruit” is the name of another thing.',
      ],
    },
  ],
  league2: [
    (seed) => {
      // The numbers are out of order on purpose of the answer: with a = 3 the loop prints 3 6 4,
      // which can't be reached by sorting or by counting up. The option 0 1 2 is for mixing up
      // items and their places.
      const a = seededPick(seed, 3, 5);
      // The same text stands in the code line and serves as the wrong option where the whole list
      // is printed at once. Its brackets set it apart from the right answer, which has the same
      // numbers.
      const list = tightList([a, a + 3, a + 1]);
      return {
        code: [`for x in ${list}:`, '  print(x)'],
        ok: `${a} ${a + 3} ${a + 1}`,
        wrong: ['0 1 2', 'x x x', list],
        hint: [
          'هر دور، «`x`» می‌شه عدد بعدی لیست.',
          'Each round, "`x`" is the next number in the list.',
        ],
      };
    },
    {
      code: ['for bot in ["Beep", "Bexi"]:', '  print("Hi", bot)'],
      ok: 'Hi Beep | Hi Bexi',
      wrong: ['Hi bot | Hi bot', 'Hi Beep Bexi', 'Hi | Beep | Bexi'],
      hint: [
        'هر ربات سلام خودش رو می‌گیره، توی خط خودش.',
        'Every robot gets its own hello, on its own line.',
      ],
    },
    {
      code: ['for x in [1, 5, 3]:', '  print(x * 2)'],
      ok: '2 10 6',
      wrong: ['1 5 3 1 5 3', '0 2 4', '18'],
      hint: ['«`x`» فقط یه عدده، نه همه‌ی لیست.', '"`x`" is just one number, not the whole list.'],
    },
  ],
  league3: [
    (seed) => {
      // With first = 3 the total is printed as 3, 5 and 10. The wrong options show 10 alone, as if
      // print stood after the loop, the plain items 3 2 5, and 0 3 5, which is the total before
      // each addition instead of after it.
      const first = seededPick(seed, 3, 5);
      return {
        code: ['total = 0', `for x in [${first}, 2, 5]:`, '  total += x', '  print(total)'],
        ok: `${first} ${first + 2} ${first + 7}`,
        wrong: [`${first + 7}`, `${first} 2 5`, `0 ${first} ${first + 2}`],
        hint: [
          '«`print`» توی حلقه‌ست. هر دور جمع تا اون‌جا رو می‌بینی.',
          '"`print`" is inside the loop. You see the total so far, every round.',
        ],
      };
    },
    {
      code: ['bots = ["Beep", "Bexi", "Pixel"]', 'for i in range(len(bots)):', '  print(i)'],
      ok: '0 1 2',
      wrong: ['Beep Bexi Pixel', '1 2 3', '3'],
      hint: [
        '«`i`» شماره‌ی خونه‌ست. خودِ ربات «`bots[i]`»ه.',
        '"`i`" is the number of the place. The robot itself is "`bots[i]`".',
      ],
    },
    {
      code: ['for w in ["big", "old", "tin"]:', '  print(w[0])'],
      ok: 'b o t',
      wrong: ['big', 'g d n', 'big old tin'],
      hint: [
        '«`w`» یه کلمه‌ست و «`w[0]`» حرف اولش.',
        '"`w`" is a word, and "`w[0]`" is its first letter.',
      ],
    },
  ],
  league4: [
    (seed) => {
      // In each list the biggest number, the smallest, the first and the sum are four different
      // values, as the options need. For [4, 9, 2] they are 9, 2, 4 and 15. A new list must not
      // begin with its biggest or smallest number, or two options would be the same.
      const lists = [
        [4, 9, 2],
        [7, 3, 8],
        [6, 12, 5],
      ] as const;
      // The code line and the four options all read this one list, so they can't drift apart.
      // Because of `as const` its items have literal types such as 4 or 9, which is why reduce
      // below is told that its sum is a plain number.
      const list = lists[seed % 3] as (typeof lists)[number];
      return {
        code: [
          `a = [${list.join(', ')}]`,
          'm = a[0]',
          'for x in a:',
          '  if x > m: m = x',
          'print(m)',
        ],
        ok: `${Math.max(...list)}`,
        wrong: [
          `${Math.min(...list)}`,
          `${list[0]}`,
          `${list.reduce<number>((sum, x) => sum + x, 0)}`,
        ],
        hint: [
          '«`m`» فقط وقتی عوض می‌شه که عدد بزرگ‌تری بیاد.',
          '"`m`" changes only when a bigger number comes along.',
        ],
      };
    },
    {
      code: ['bots = ["Beep", "Bexi"]', 'for n, bot in enumerate(bots, 1):', '  print(n, bot)'],
      ok: '1 Beep | 2 Bexi',
      wrong: ['0 Beep | 1 Bexi', '1 Bexi', '1 Beep | 1 Bexi'],
      hint: [
        'عدد آخر می‌گه شمردن از کجا شروع بشه.',
        'The last number says where the counting starts.',
      ],
    },
    {
      code: ['a = [3, 8, 5, 9]', 'print([x for x in a if x > 4])'],
      ok: '[8, 5, 9]',
      wrong: ['[5, 8, 9]', '[False, True, True, True]', '[3, 8, 5, 9]'],
      hint: [
        '«`if`» بعضی‌ها رو راه نمی‌ده. ترتیب بقیه همونه که بود.',
        '"`if`" keeps some of them out. The rest stay in their order.',
      ],
    },
  ],
});
