import { makeCell } from '../cell.ts';
import { seededPick } from '../question.ts';

/** Going on as long as something is true. */
export const whileLoops = makeCell({
  league1: [
    {
      q: [
        'پشمک افتاده توی آب! «تا وقتی خیسه، حوله بکش.» کِی بس می‌کنی؟',
        'Didirud fell into the water! “While he’s wet, rub him dry.” When do you stop?',
      ],
      ok: ['وقتی خشک شد', 'when he’s dry'],
      wrong: [
        ['وقتی خیس شد', 'when he’s wet'],
        ['بعد از یه بار', 'after one rub'],
        ['وقتی میو کرد', 'when he says meow'],
      ],
      hint: [
        '«تا وقتی» یعنی ادامه بده، تا دیگه درست نباشه.',
        '“While” means: go on until it’s no longer true.',
      ],
    },
    {
      q: [
        '🤖🦀🦀🦀🏖️\n«تا وقتی خرچنگ جلوته، از روش بپر.» بکسی چند بار می‌پره؟',
        '🤖🦀🦀🦀🏖️\n“While there’s a crab in front of you, jump over it.” How often does Bexi jump?',
      ],
      ok: 3,
      wrong: [1, 4, 2],
      hint: [
        'بعد از هر پرش دوباره بپرس: هنوز خرچنگ هست؟',
        'After every jump, ask again: is there still a crab?',
      ],
    },
    {
      q: [
        '«تا وقتی بستنی داری، لیس بزن.» وای، مرغ دریایی بستنی نبات رو برد! نبات چی‌کار می‌کنه؟',
        '“While you have an ice cream, lick it.” Oh no, a seagull has taken Nabat’s! What does she do?',
      ],
      ok: ['دیگه لیس نمی‌زنه', 'stops licking'],
      wrong: [
        ['باز هم لیس می‌زنه', 'licks on'],
        ['مرغ دریایی رو لیس می‌زنه', 'licks the seagull'],
        ['از اول شروع می‌کنه', 'starts again'],
      ],
      hint: [
        'یه چیزی عوض شد: دیگه بستنی نداره.',
        'Something has changed: she has no ice cream any more.',
      ],
    },
  ],
  league2: [
    (seed) => {
      const end = seededPick(seed, 3, 5);
      return {
        code: ['fish = 0', `while fish < ${end}:`, '  fish = fish + 1', 'print(fish)'],
        ok: `${end}`,
        wrong: [`${end - 1}`, `${end + 1}`, '0'],
        hint: [
          '«`print`» صبر می‌کنه تا شرط دیگه درست نباشه.',
          '"`print`" waits until the condition is no longer true.',
        ],
      };
    },
    {
      code: ['n = 1', 'while n > 0:', '  n = n + 1'],
      q: ['این کِی تموم می‌شه؟', 'When does this end?'],
      ok: ['هیچ‌وقت', 'never'],
      wrong: [
        ['همون اول', 'at once'],
        ['بعد از یه دور', 'after one round'],
        ['وقتی «`n`» بشه 0', 'when "`n`" is 0'],
      ],
      hint: [
        '«`n`» هی بزرگ‌تر می‌شه، پس شرط درست می‌مونه.',
        '"`n`" keeps growing, so the condition stays true.',
      ],
    },
    {
      q: [
        'مرغ دریایی توی یه «`while`» گیر کرده و هی دور می‌زنه. کِی میاد بیرون؟',
        'A seagull is stuck in a "`while`" and flies round and round. When does it get out?',
      ],
      ok: ['وقتی شرط دیگه درست نیست', 'once the condition is false'],
      wrong: [
        ['وقتی شرط درست می‌شه', 'once the condition is true'],
        ['بعد از ده دور', 'after ten rounds'],
        ['وقتی خسته بشه', 'once it gets tired'],
      ],
      hint: [
        'اول هر دور، «`while`» دوباره شرطش رو می‌پرسه.',
        'Before every round, "`while`" asks its condition again.',
      ],
    },
  ],
  league3: [
    (seed) => {
      const shells = seededPick(seed, 5, 5);
      const rounds = Math.ceil(shells / 2);
      return {
        code: [`shells = ${shells}`, 'while shells > 0:', '  shells -= 2'],
        q: ['حلقه چند دور می‌زنه؟', 'How many rounds does the loop go?'],
        ok: `${rounds}`,
        wrong: [`${Math.floor(shells / 2)}`, `${shells}`, `${rounds + 1}`],
        hint: [
          'اگه یه صدف هم مونده باشه، یه دور دیگه می‌زنه.',
          'Even one last shell is enough for another round.',
        ],
      };
    },
    {
      code: ['air = 10', 'while air > 3:', '  air -= 4', 'print(air)'],
      ok: '2',
      wrong: ['3', '6', '-2'],
      hint: [
        'شرط فقط اول هر دور پرسیده می‌شه. وسطش ممکنه ازش رد بشی.',
        'The condition is only asked before a round. Inside, you may go past it.',
      ],
    },
    {
      code: ['___', '  pick_shell()'],
      q: [
        'بکسی تا شروع بارون صدف جمع می‌کنه. خط اول چیه؟',
        'Bexi picks shells until it rains. What is line 1?',
      ],
      ok: 'while not rain:',
      wrong: ['while rain:', 'if not rain:', 'for i in range(10):'],
      hint: [
        'کسی نمی‌دونه چند تا صدف می‌شه. فقط می‌دونیم کِی بسه.',
        'Nobody knows how many shells it will be. We only know when to stop.',
      ],
    },
  ],
  league4: [
    (seed) => {
      const start = seededPick(seed, 3, 5);
      let fish = start;
      while (fish < 25) fish *= 2;
      return {
        code: [`fish = ${start}`, 'while fish < 25:', '  fish *= 2', 'print(fish)'],
        ok: `${fish}`,
        wrong: [`${fish / 2}`, '25', `${fish * 2}`],
        hint: [
          'آخرین دور هنوز زیر 25 شروع می‌شه، ولی ازش رد می‌شه.',
          'The last round still starts below 25, but ends beyond it.',
        ],
      };
    },
    {
      code: ['n = 0', 'while True:', '  n += 1', '  if n == 4: break', 'print(n)'],
      ok: '4',
      wrong: ['3', '5', ['هیچی، تا ابد می‌چرخه', 'nothing, it runs forever']],
      hint: [
        '«`while True`» خودش تموم نمی‌شه. «`break`» درِ خروجشه.',
        '"`while True`" won’t end by itself. "`break`" is its way out.',
      ],
    },
    {
      code: ['n = 0', 'while n < 5:', '  if n == 3:', '    continue', '  n += 1'],
      q: ['این حلقه چی‌کار می‌کنه؟', 'What does this loop do?'],
      ok: ['تا ابد روی 3 می‌مونه', 'sticks at 3 forever'],
      wrong: [
        ['از روی 3 می‌پره و می‌ره تا 5', 'skips 3 and goes on to 5'],
        ['روی 3 تموم می‌شه', 'ends at 3'],
        ['تا ابد می‌شماره', 'counts forever'],
      ],
      hint: [
        '«`continue`» بقیه‌ی دور رو رد می‌کنه، خط «`n += 1`» رو هم.',
        '"`continue`" skips the rest of the round, and "`n += 1`" with it.',
      ],
    },
  ],
});
