import { makeCell } from '../cell.ts';
import { seededPick } from '../question.ts';
import { countUp, ERROR } from '../writing-helpers.ts';

/** A number that remembers what came before. */
export const totals = makeCell({
  league1: [
    (seed) => {
      const coins = seededPick(seed, 3, 5);
      return {
        q: [
          `کاپیتان برای هر سکه دو تا بستنی می‌ده. نبات ${coins} تا سکه میاره. چند تا بستنی می‌گیره؟`,
          `The captain gives two ice creams for each coin. Nabat brings ${coins} coins. How many ice creams does she get?`,
        ],
        ok: `${coins * 2}`,
        wrong: [`${coins + 2}`, `${coins}`, '2'],
        hint: [
          'سکه‌ها رو یکی‌یکی بده و هر بار دو تا بستنی بشمار.',
          'Hand over the coins one by one and count two ice creams each time.',
        ],
      };
    },
    {
      q: [
        'توی سطل ۲ تا صدفه. بکسی ۳ تا می‌ندازه توش، بعد ۱ دونه دیگه. حالا چند تاست؟',
        'There are 2 shells in the bucket. Bexi puts in 3, then 1 more. How many now?',
      ],
      ok: 6,
      wrong: [4, 5, 1],
      hint: [
        'سطل یادش می‌مونه. تازه‌ها میان روی قبلی‌ها.',
        'The bucket remembers. New ones go on top.',
      ],
    },
    {
      q: [
        'توی صندوق ۵ تا سکه‌ست. هشت‌پا می‌گه «`coins += 3`». حالا چند تاست؟',
        'There are 5 coins in the chest. The octopus says `coins += 3`. How many now?',
      ],
      ok: 8,
      wrong: [3, 5, 53],
      hint: [
        '«`+=`» یعنی این‌ها رو بذار روی قبلی‌ها.',
        '"`+=`" means: put these on top of what is there.',
      ],
    },
  ],
  league2: [
    (seed) => {
      const dives = seededPick(seed, 3, 5);
      return {
        code: ['pearls = 0', `for i in range(${dives}):`, '  pearls += 2', 'print(pearls)'],
        ok: `${dives * 2}`,
        wrong: [`${dives + 2}`, `${dives}`, '2'],
        hint: [
          'هر دور دو تا دیگه میاد روی قبلی‌ها.',
          'Each round puts two more on top of the others.',
        ],
      };
    },
    {
      code: ['total = 0', 'for fish in [2, 3, 4]:', '  total += fish', 'print(total)'],
      ok: '9',
      wrong: ['4', '3', '234'],
      hint: [
        '«`total`» هیچی رو یادش نمی‌ره: هر عدد میاد روی قبلی‌ها.',
        '"`total`" forgets nothing. Every number goes on top.',
      ],
    },
    {
      code: ['total = 0', 'for i in range(4):', '  total += i', 'print(total)'],
      ok: '6',
      wrong: ['10', '4', '3'],
      hint: [
        'اول عددهای «`range(4)`» رو بنویس، بعد جمعشون بزن.',
        'First write down the numbers of "`range(4)`", then add them up.',
      ],
    },
  ],
  league3: [
    (seed) => {
      const rounds = seededPick(seed, 3, 5);
      return {
        code: ['fish = 1', `for i in range(${rounds}):`, '  fish *= 2', 'print(fish)'],
        ok: `${2 ** rounds}`,
        wrong: [`${rounds * 2}`, `${2 ** (rounds + 1)}`, '2'],
        hint: [
          'هر دور، همه‌ی ماهی‌ها دو برابر می‌شن، نه فقط اولی.',
          'Each round doubles all the fish, not just the first.',
        ],
      };
    },
    {
      code: ['total = 0', 'for i in range(1, 7):', '  if i % 2 == 0: total += i', 'print(total)'],
      ok: '12',
      wrong: ['21', '9', '3'],
      hint: [
        'شرط مثل تور ماهیگیریه: فقط زوج‌ها توش می‌مونن.',
        'The condition is like a net: only even numbers stay in it.',
      ],
    },
    {
      code: [
        'top = 0',
        'for jump in [4, 2, 7, 9]:',
        '  if jump > top:',
        '    top = jump',
        '    print(top)',
      ],
      ok: '4 7 9',
      wrong: ['9', '4 2 7 9', '7 9'],
      hint: ['هر بار که رکورد می‌شکنه، چاپ می‌شه.', 'It prints every time there’s a new record.'],
    },
  ],
  league4: [
    (seed) => {
      const n = seededPick(seed, 4, 3);
      const product = countUp(1, n).reduce((a, b) => a * b);
      return {
        code: ['x = 1', `for i in range(1, ${n + 1}):`, '  x *= i', 'print(x)'],
        ok: `${product}`,
        wrong: [`${(n * (n + 1)) / 2}`, `${n}`, `${n * n}`],
        hint: [
          'هر دور، حاصل قبلی در عدد بعدی ضرب می‌شه.',
          'Each round multiplies what there is by the next number.',
        ],
      };
    },
    {
      code: ['print(sum(range(5)))'],
      ok: '10',
      wrong: ['15', '5', ERROR],
      hint: [
        '«`sum`» جمع می‌زنه، ولی 5 اصلاً توی «`range(5)`» نیست.',
        '"`sum`" adds up, but there is no 5 in "`range(5)`".',
      ],
    },
    {
      code: ['a, b = 0, 1', 'for i in range(5):', '  a, b = b, a + b', 'print(a)'],
      ok: '5',
      wrong: ['8', '3', '16'],
      hint: [
        'هر دو طرف با عددهای قدیمی حساب می‌شه، بعد جاشون عوض می‌شه.',
        'Both sums use the old numbers. Only then do the new ones go in.',
      ],
    },
  ],
});
