import { makeCell } from '../cell.ts';
import { seededPick } from '../question.ts';
import { ERROR } from '../writing-helpers.ts';

/** How many rounds a loop goes. */
export const rounds = makeCell({
  league1: [
    (seed) => {
      const count = seededPick(seed, 3, 4);
      return {
        q: [
          `${'🐚'.repeat(count * 2)}\nبکسی توی هر دور دو تا صدف برمی‌داره. بعد از چند دور صدفی نمی‌مونه؟`,
          `${'🐚'.repeat(count * 2)}\nBexi picks up two shells a round. After how many rounds are they all gone?`,
        ],
        ok: `${count}`,
        wrong: [`${count * 2}`, '2', `${count + 1}`],
        hint: [
          'با انگشتت دو تا دو تا بردار و دورها رو بشمار.',
          'Take them away in twos with your finger and count the rounds.',
        ],
      };
    },
    {
      q: [
        'سه تا موج میاد. کدوم برنامه درست سه بار می‌پره؟',
        'Three waves are coming. Which program jumps exactly three times?',
      ],
      ok: ['تکرار 3 { بپر }', 'repeat 3 { jump }'],
      wrong: [
        ['تکرار 3 { بپر بپر }', 'repeat 3 { jump jump }'],
        ['تکرار 2 { بپر بپر }', 'repeat 2 { jump jump }'],
        ['تکرار 1 { بپر }', 'repeat 1 { jump }'],
      ],
      hint: [
        'هم عدد رو ببین، هم بشمار توی آکولاد چند تا «بپر» هست.',
        'Look at the number, and count the jumps inside the braces as well.',
      ],
    },
    {
      q: [
        'خرچنگ می‌رقصه: «تکرار 4 { دست بزن بچرخ }». چند بار دست می‌زنه؟',
        'The crab dances: "repeat 4 { clap spin }". How often does it clap?',
      ],
      ok: 4,
      wrong: [8, 1, 2],
      hint: [
        'هر دور یه بار دست می‌زنه و یه بار می‌چرخه.',
        'In each round it claps once and spins once.',
      ],
    },
  ],
  league2: [
    (seed) => {
      const rounds = seededPick(seed, 3, 5);
      return {
        code: ['for i in range(___):', '  swim()', '  swim()'],
        q: [
          `جزیره ${rounds * 2} تا شنا فاصله داره. جای خالی چی می‌خواد؟`,
          `The island is ${rounds * 2} strokes away. What goes in the gap?`,
        ],
        ok: `${rounds}`,
        wrong: [`${rounds * 2}`, `${rounds + 2}`, `${rounds - 1}`],
        hint: [
          'هر دور دو تا شناست. پس دور کم‌تری لازمه.',
          'Each round is two strokes. So you need fewer rounds.',
        ],
      };
    },
    {
      code: ['for boat in range(2):', '  for fish in range(3):', '    print(fish)'],
      ok: '0 1 2 0 1 2',
      wrong: ['0 1 2', '0 1 2 3 4 5', '0 0 1 1 2 2'],
      hint: [
        'هر قایق شمردن ماهی‌ها رو از اول شروع می‌کنه.',
        'Each boat starts counting its fish anew.',
      ],
    },
    {
      code: ['for i in range(5):', '  if i == 3: break', '  print(i)'],
      ok: '0 1 2',
      wrong: ['0 1 2 3', '0 1 2 4', '3'],
      hint: ['«`break`» یعنی بپر بیرون، همین الان.', '"`break`" means: jump out, right now.'],
    },
  ],
  league3: [
    (seed) => {
      const outer = seededPick(seed, 2, 4);
      const inner = outer + 2;
      return {
        code: [`for i in range(${outer}):`, `  for j in range(${inner}):`, '    print("🐚")'],
        q: ['چند تا صدف؟', 'How many shells?'],
        ok: `${outer * inner}`,
        wrong: [`${outer + inner}`, `${inner}`, `${(outer + 1) * (inner + 1)}`],
        hint: [
          'توی هر دور بیرونی، همه‌ی دورهای داخلی از اول می‌رن.',
          'Each outer round goes through all the inner ones again.',
        ],
      };
    },
    {
      code: ['n = 0', 'for i in range(1, 11):', '  if i % 3 == 0: n += 1', 'print(n)'],
      ok: '3',
      wrong: ['18', '4', '10'],
      hint: [
        '«`n`» می‌شماره چند بار شده، نه این‌که «`i`» چند بوده.',
        '"`n`" counts how often it happened, not how big "`i`" was.',
      ],
    },
    {
      code: ['for depth in range(1, 10, 4):', '  print("Ping")'],
      q: ['چند تا «`Ping`»؟', 'How many "`Ping`"?'],
      ok: '3',
      wrong: ['2', '4', '9'],
      hint: [
        'عددها رو بنویس: از 1، هر بار 4 تا جلوتر، زیر 10.',
        'Write down the numbers: from 1, always 4 further, below 10.',
      ],
    },
  ],
  league4: [
    (seed) => {
      const start = seededPick(seed, 3, 5);
      const end = start % 2 === 0 ? 10 : 11;
      return {
        code: [`tide = ${start}`, 'while tide < 10:', '  tide += 2', 'print(tide)'],
        ok: `${end}`,
        wrong: [`${21 - end}`, `${end - 2}`, `${end + 2}`],
        hint: [
          'زوج یا فرد بودن با قدم‌های دوتایی عوض نمی‌شه.',
          'Steps of two never turn an odd number into an even one.',
        ],
      };
    },
    {
      code: ['for wave in range(5):', '  pass', 'print(wave)'],
      ok: '4',
      wrong: ['5', '0', ERROR],
      hint: [
        'بعد از حلقه، متغیرش همون عدد دور آخر رو نگه می‌داره.',
        'After the loop, its variable still holds the number of the last round.',
      ],
    },
    {
      code: ['for i in range(2):', '  print("Row")', 'else:', '  print("Land")'],
      ok: 'Row Row Land',
      wrong: ['Row Row', 'Row Land Row Land', 'Land'],
      hint: [
        'حلقه هم «`else`» داره: وقتی تا تهش رفته باشه.',
        'A loop can have an "`else`", too: for when it has run to its end.',
      ],
    },
  ],
});
