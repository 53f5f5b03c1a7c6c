/*
 * Builds the cell on append and its relatives insert, extend and +, with list names that share one
 * list as the hardest case. League 1 has fixed questions only, while the other leagues begin with
 * a function that works out its numbers from the seed. makeCell turns fixed entries into text
 * once, when this module loads, and calls a function again for each question. An entry with code
 * and no q asks what the code prints, so its ok has to match what exactly those lines put out.
 */
import { makeCell } from '../cell.ts';
import { seededPick } from '../question.ts';
import { countUp, ERROR, NOTHING, tightList } from '../writing-helpers.ts';

/** Lists that grow. */
export const adding = makeCell({
  league1: [
    {
      q: [
        '`🚂🍎🍌`\nمگاربات می‌گه: «`append(🍇)`». قطار چه شکلی می‌شه؟',
        '🚂🍎🍌\nMega Bot says: `append(🍇)`. What does the train look like now?',
      ],
      ok: '🚂🍎🍌🍇',
      wrong: ['🚂🍇🍎🍌', '🚂🍎🍇🍌', '🚂🍇'],
      hint: ['واگن تازه به ته قطار وصل می‌شه.', 'A new carriage is hooked on at the end.'],
    },
    {
      q: [
        'پشمک توی صف سرسره هل می‌ده. مگاربات داد می‌زنه: «`append`!» پشمک کجا باید وایسته؟',
        'Didirud pushes in at the slide. Mega Bot shouts: “`append`!” Where does Didirud have to stand?',
      ],
      ok: ['ته صف', 'at the back'],
      wrong: [
        ['اول صف', 'at the front'],
        ['وسط صف', 'in the middle'],
        ['بیرون صف', 'outside the queue'],
      ],
      hint: [
        '«`append`» مؤدبه: کسی رو جلو نمی‌زنه.',
        '"`append`" is polite. It never jumps the queue.',
      ],
    },
    {
      q: [
        'سبد بکسی خالیه. «`append(🍎)`»، بعد «`append(🍌)`». حالا چی توی سبده؟',
        'Bexi’s basket is empty. `append(🍎)`, then `append(🍌)`. What’s in the basket now?',
      ],
      ok: '🍎🍌',
      wrong: ['🍌', '🍎', NOTHING],
      hint: [
        '«`append`» اضافه می‌کنه و چیزی رو برنمی‌داره.',
        '"`append`" puts something in and takes nothing out.',
      ],
    },
  ],
  league2: [
    (seed) => {
      // With n = 4 the list becomes [1, 2, 4]. The wrong options are three ways to misread append:
      // putting 4 in front, letting it replace the 2, and adding it to the 2, which gives [1, 6].
      const n = seededPick(seed, 4, 5);
      return {
        code: ['a = [1, 2]', `a.append(${n})`, 'print(a)'],
        ok: `[1, 2, ${n}]`,
        wrong: [`[${n}, 1, 2]`, `[1, ${n}]`, `[1, ${n + 2}]`],
        hint: [
          'قبلی‌ها سر جاشون می‌مونن. تازه میاد ته لیست.',
          'The others stay where they are. The new one goes to the end.',
        ],
      };
    },
    {
      code: ['queue = []', 'queue.append("Beep")', 'queue.append("Bexi")', 'print(queue[0])'],
      ok: 'Beep',
      wrong: ['Bexi', 'Beep Bexi', NOTHING],
      hint: ['هر کی زودتر اومده، جلوتره.', 'Whoever came first is in front.'],
    },
    {
      q: [
        'بکسی می‌خواد بره توی صف. کدوم درست نوشته شده؟',
        'Bexi wants to join the queue. Which one is written correctly?',
      ],
      ok: 'queue.append("Bexi")',
      wrong: ['"Bexi".append(queue)', 'append.queue("Bexi")', 'queue.append = "Bexi"'],
      hint: [
        'اول بگو کدوم لیست، بعد چی‌کار کنه، آخر با کی.',
        'First say which list, then what it should do, then with whom.',
      ],
    },
  ],
  league3: [
    (seed) => {
      // With end = 3 the rounds give 0, 2 and 4. The wrong options start counting at 1, [2, 4, 6],
      // forget to double, [0, 1, 2], or keep just the last round, [4]. An end of 1 would make that
      // last option equal to the right answer, [0].
      const end = seededPick(seed, 3, 2);
      // Python's range stops before end, while countUp is used here as including its last number,
      // hence the - 1. The right answer and the first two wrong ones are all mapped from this one
      // list, so they stay in step with the loop shown.
      const numbers = countUp(0, end - 1);
      return {
        code: ['a = []', `for i in range(${end}):`, '  a.append(i * 2)', 'print(a)'],
        ok: tightList(numbers.map((i) => i * 2)),
        wrong: [
          tightList(numbers.map((i) => (i + 1) * 2)),
          tightList(numbers),
          tightList([(end - 1) * 2]),
        ],
        hint: [
          'هر دور یه عدد میاد ته لیست. اولیش می‌شه 0 ضربدر 2.',
          'Each round adds one number at the end. The first is 0 times 2.',
        ],
      };
    },
    {
      code: ['a = [1, 2]', 'a.append([3, 4])', 'print(a)'],
      ok: '[1, 2, [3, 4]]',
      wrong: ['[1, 2, 3, 4]', '[4, 6]', '[[1, 2], [3, 4]]'],
      hint: [
        '«`append`» همیشه یه چیز اضافه می‌کنه، حتی اگه اون چیز لیست باشه.',
        '"`append`" always adds one thing, even if that thing is a list.',
      ],
    },
    {
      code: ['queue = ["Beep", "Pixel"]', 'queue.insert(0, "Bexi")', 'print(queue[1])'],
      ok: 'Beep',
      wrong: ['Pixel', 'Bexi', ERROR],
      hint: [
        'بکسی رفت اول صف. بقیه یه قدم رفتن عقب.',
        'Bexi went to the front. All the others took a step back.',
      ],
    },
  ],
  league4: [
    (seed) => {
      // Both names stand for one list, so with n = 1 appending through b makes a print as [1, 9].
      // The option [1] is what a copy would have left. Keep n away from 9, because then the first
      // two wrong options would both read [9].
      const n = seededPick(seed, 1, 5);
      return {
        code: [`a = [${n}]`, 'b = a', 'b.append(9)', 'print(a)'],
        ok: `[${n}, 9]`,
        wrong: [`[${n}]`, '[9]', `[${n}, ${n}, 9]`],
        hint: [
          '«`b = a`» کپی نمی‌کنه. یه لیسته با دو تا اسم.',
          '"`b = a`" makes no copy. It’s one list with two names.',
        ],
      };
    },
    {
      code: ['a = ["B"]', 'a.extend("ot")', 'print(len(a))'],
      ok: '3',
      wrong: ['2', '1', ERROR],
      hint: [
        '«`extend`» بسته رو باز می‌کنه و چیزهاش رو یکی‌یکی می‌ذاره.',
        '"`extend`" unpacks what you give it and adds the pieces one by one.',
      ],
    },
    {
      code: ['a = [1, 2]', 'b = a', 'a = a + [3]', 'print(b)'],
      ok: '[1, 2]',
      wrong: ['[1, 2, 3]', '[3]', '[1, 2, [3]]'],
      hint: [
        '«`+`» یه لیست تازه می‌سازه. «`b`» هنوز قبلی رو داره.',
        '"`+`" makes a new list. "`b`" still has the old one.',
      ],
    },
  ],
});
