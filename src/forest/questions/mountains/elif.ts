/*
 * Shows that in a chain of tests the first true one wins and the rest aren't asked. The seeded
 * entries that open the leagues after the first all go the same way: pick a number, turn it into
 * the index of the branch that runs, and let takenFirst put that branch's label in front, so the
 * first item is the right answer and the rest become wrong ones. This holds only while three
 * things share one order: the tests in TypeScript, the list of labels and the branches in the
 * Python text.
 */
import { makeCell } from '../cell.ts';
import { seededPick } from '../question.ts';
import { NOTHING, takenFirst } from '../writing-helpers.ts';

/** More than two ways: elif. */
export const elif = makeCell({
  league1: [
    {
      q: [
        'یتی می‌گه: «🍕 هست؟ می‌خورم. نشد، 🍌 هست؟ می‌خورم. نشد، 🥕.»\nتوی سبد: 🥕🍌\nچی می‌خوره؟',
        'The Yeti says: “Is there 🍕? I’ll have it. No? Is there 🍌? I’ll have it. No? Then 🥕.”\nIn the basket: 🥕🍌\nWhat does he eat?',
      ],
      ok: '🍌',
      wrong: ['🍕', '🥕', '🥕🍌'],
      hint: [
        'سؤال‌ها رو به ترتیب بپرس و سر اولین آره وایسا.',
        'Ask the questions in order and stop at the first yes.',
      ],
    },
    {
      q: [
        'تا قله: «نزدیکه؟ 🚶. نشد، باد نمیاد؟ 🎈. نشد، 🚠.»\nقله دوره و باد میاد. بکسی با چی می‌ره؟',
        'To the top: “Is it near? 🚶. No? Is there no wind? 🎈. No? 🚠.”\nIt’s far, and it’s windy. How does Bexi go?',
      ],
      ok: '🚠',
      wrong: ['🎈', '🚶', '🚶🎈🚠'],
      hint: [
        'وقتی همه‌ی جواب‌ها نه باشه، آخری می‌مونه.',
        'When every answer is no, the last one is left.',
      ],
    },
    {
      q: [
        'یتی می‌گه: «اگه ☕ هست، ☕ بیار. `elif` 🥛 هست، 🥛 بیار.» هر دو هست. چی براش میاری؟',
        'The Yeti says: “If there’s ☕, bring ☕. `elif` there’s 🥛, bring 🥛.” There’s both. What do you bring?',
      ],
      ok: '☕',
      wrong: ['🥛', '☕🥛', NOTHING],
      hint: [
        '«`elif`» یعنی «نشد؟ پس این چی؟» ولی این‌جا شد!',
        '"`elif`" means “No? How about this?” But the answer was yes!',
      ],
    },
  ],
  league2: [
    (seed) => {
      const foot = seededPick(seed, 3, 8);
      // Asks from the top, as the Python does. 8 gives 0. 7 fails the first test and passes the
      // second, so it gives 1, as do 5 and 6. From 4 downwards it is 2, the `else` branch.
      const taken = foot > 7 ? 0 : foot > 4 ? 1 : 2;
      // taken is a position in this list, so moving a label here without moving its Python branch
      // would mark a wrong answer as right. For a foot of 6 taken is 1: M becomes ok, and L and S
      // are left over.
      const [ok, other, another] = takenFirst(['L', 'M', 'S'], taken);
      // The last wrong answer is the number itself, for those who take the tested value for the
      // printed one.
      return {
        code: [
          `foot = ${foot}`,
          'if foot > 7: print("L")',
          'elif foot > 4: print("M")',
          'else: print("S")',
        ],
        ok,
        wrong: [other, another, `${foot}`],
        hint: [
          'از بالا بپرس. اولین آره جوابه و بقیه رو نمی‌خونی.',
          'Ask from the top. The first yes is it, and you leave out the rest.',
        ],
      };
    },
    {
      q: [
        'یتی ده تا کلاه رو یکی‌یکی امتحان می‌کنه: «`if`»، «`elif`»، «`elif`»… چند تا «`elif`» مجازه؟',
        'The Yeti tries on ten hats: "`if`", "`elif`", "`elif`"… How many "`elif`" may he use?',
      ],
      ok: ['هر چند تا بخواد', 'as many as he likes'],
      wrong: [
        ['فقط یکی', 'only one'],
        ['حداکثر دو تا', 'two at most'],
        ['حداکثر سه تا', 'three at most'],
      ],
      hint: [
        'یه اول داریم و یه آخر. وسط هرقدر بخوای جا داره.',
        'There’s one start and one end. The middle has room for any number.',
      ],
    },
    {
      q: [
        'بهمن سه تا کلمه رو قاطی کرده. کدوم ترتیب درسته؟',
        'An avalanche has mixed up three words. Which order is right?',
      ],
      ok: 'if, elif, else',
      wrong: ['if, else, elif', 'elif, if, else', 'else, elif, if'],
      hint: [
        'اول می‌پرسی، بعد یه چیز دیگه می‌پرسی، آخر دیگه نمی‌پرسی.',
        'First you ask, then you ask something else, and in the end you don’t ask.',
      ],
    },
  ],
  league3: [
    (seed) => {
      const score = seededPick(seed, 50, 50);
      // These bounds belong to the better grade, unlike the strict ones for the foot: 90 gives 0
      // and 89 gives 1, 70 gives 1 and 69 gives 2.
      const taken = score >= 90 ? 0 : score >= 70 ? 1 : 2;
      const [ok, other, another] = takenFirst(['A', 'B', 'C'], taken);
      // A score of 93 passes both tests, yet only A is printed, because `elif` isn't asked after a
      // yes. So B is a wrong answer there, although its condition is true.
      return {
        code: [
          `score = ${score}`,
          'if score >= 90: print("A")',
          'elif score >= 70: print("B")',
          'else: print("C")',
        ],
        ok,
        wrong: [other, another, `${score}`],
        hint: [
          'کسی که به خط دوم می‌رسه، حتماً زیر 90 گرفته.',
          'Whoever gets to the second line has surely scored less than 90.',
        ],
      };
    },
    {
      code: [
        'cold = 9',
        'if cold > 3: print("Hat")',
        'elif cold > 5: print("Scarf")',
        'elif cold > 7: print("Coat")',
      ],
      ok: 'Hat',
      wrong: ['Hat Scarf Coat', 'Coat', 'Scarf'],
      hint: [
        'اولین شرط درست برنده‌ست، حتی اگه بعدی‌ها هم درست باشن.',
        'The first true condition wins, even if later ones are true as well.',
      ],
    },
    {
      code: ['coins = 9', 'if coins > 5:', '  print("A")', 'if coins > 3:', '  print("B")'],
      q: [
        'به‌جای «`if`» دوم بذار «`elif`». کدوم دیگه چاپ نمی‌شه؟',
        'Turn the second "`if`" into "`elif`". What is no longer printed?',
      ],
      ok: 'B',
      wrong: ['A', ['هر دو', 'both'], ['هیچ‌کدوم', 'neither']],
      hint: [
        '«`elif`» فقط وقتی نوبتش می‌شه که بالایی درست نباشه.',
        '"`elif`" gets its turn only if the one above is false.',
      ],
    },
  ],
  league4: [
    (seed) => {
      const date = seededPick(seed, 14, 8);
      // What is left after whole weeks, from 0 to 6: 14 and 21 give 0, 16 gives 2, 20 gives 6. The
      // tests look at this remainder and not at the date.
      const day = date % 7;
      // Zero has to be asked for first, since it is below 3 as well and would otherwise end up
      // with Ski. 1 and 2 give index 1, and 3 to 6 give index 2.
      const taken = day === 0 ? 0 : day < 3 ? 1 : 2;
      const [ok, other, another] = takenFirst(['Sledge', 'Ski', 'School'], taken);
      // The code shows the date with its `% 7` still to be worked out, and the remainder alone is
      // offered as a wrong answer. A date of 17 leaves 3, so School is right and Sledge, Ski and 3
      // are wrong.
      return {
        code: [
          `day = ${date} % 7`,
          'if day == 0: print("Sledge")',
          'elif day < 3: print("Ski")',
          'else: print("School")',
        ],
        ok,
        wrong: [other, another, `${day}`],
        hint: [
          '«`% 7`» هفته‌های کامل رو برمی‌داره و روزهای باقی‌مونده رو می‌ده.',
          '"`% 7`" takes away the whole weeks and leaves the days.',
        ],
      };
    },
    {
      code: [
        'n = 9',
        'if n % 2 == 0: print("two")',
        'elif n % 3 == 0: print("three")',
        'elif n % 9 == 0: print("nine")',
      ],
      ok: 'three',
      wrong: ['nine', 'three nine', 'two'],
      hint: [
        'هر عددی که به 9 بخش‌پذیره، به 3 هم هست. 3 زودتر می‌پرسه.',
        'What can be divided by 9 can be divided by 3, too, and 3 asks first.',
      ],
    },
    {
      code: ['if score >= 50: print("Good")', 'elif score >= 90: print("Great")'],
      q: [
        'یتی 95 گرفته، ولی «`Great`» نمیاد. چی‌کار کنیم؟',
        'The Yeti scored 95, but never sees "`Great`". What will help?',
      ],
      ok: ['جای دو تا شرط رو عوض کنیم', 'swapping the two tests'],
      wrong: [
        ['«`elif`» رو بکنیم «`else`»', 'turning "`elif`" into "`else`"'],
        ['یه «`else`» بذاریم تهش', 'adding an "`else`" at the end'],
        ['90 رو بکنیم 95', 'turning 90 into 95'],
      ],
      hint: [
        'شرط سخت‌تر باید بالاتر باشه، وگرنه نوبتش نمی‌شه.',
        'The stricter test belongs on top, or it never has its turn.',
      ],
    },
  ],
});
