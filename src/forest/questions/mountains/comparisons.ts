/*
 * Teaches the comparison signs, from who has more snowballs to chained comparisons and the order
 * of texts. The leagues after the first open with a seeded entry that compares its numbers in
 * TypeScript and hands the outcome to truth, because Python prints True with a capital while a
 * JavaScript boolean turned into text is lowercase. The fixed entries carry hand-written answers
 * that rest on Python's own rules: `"10" < "9"` is True, as texts are compared character by
 * character and 1 comes before 9.
 */
import { makeCell } from '../cell.ts';
import { seededPick } from '../question.ts';
import { ERROR, truth } from '../writing-helpers.ts';

/** Bigger, smaller, the same. */
export const comparisons = makeCell({
  league1: [
    {
      q: [
        'یتی ۹ تا گلوله‌برفی داره و بکسی ۱۲ تا. کی بیشتر داره؟',
        'The Yeti has 9 snowballs, Bexi has 12. Who has more?',
      ],
      ok: ['بکسی', 'Bexi'],
      wrong: [
        ['یتی', 'the Yeti'],
        ['مساوی‌ان', 'they have the same'],
        ['هر کی قدش بلندتره', 'whoever is taller'],
      ],
      hint: ['بشمار و برو بالا: کدوم عدد دیرتر میاد؟', 'Count upwards. Which number comes later?'],
    },
    {
      q: [
        'تمساح دهنش رو برای عدد بزرگ‌تر باز می‌کنه. کدوم درسته؟',
        'The crocodile opens its mouth for the bigger number. Which one is right?',
      ],
      ok: '3 < 8',
      wrong: ['3 > 8', '8 < 3', '3 = 8'],
      hint: [
        'طرف باز همیشه به بزرگ‌تره نگاه می‌کنه.',
        'The open side always looks at the bigger one.',
      ],
    },
    {
      q: [
        'جواب «`🧤 == 🧤`» آره‌ست. جواب «`🧤 == 🧦`» نه. «`==`» چی می‌پرسه؟',
        '`🧤 == 🧤` is a yes. `🧤 == 🧦` is a no. What does "`==`" ask?',
      ],
      ok: ['مثل همن؟', 'Are they the same?'],
      wrong: [
        ['چند تان؟', 'How many are there?'],
        ['کدوم گرم‌تره؟', 'Which is warmer?'],
        ['مال کیه؟', 'Whose are they?'],
      ],
      hint: [
        'دو تا دستکش؟ آره. یه دستکش و یه جوراب؟ نه.',
        'Two gloves? Yes. A glove and a sock? No.',
      ],
    },
  ],
  league2: [
    (seed) => {
      const a = seededPick(seed, 2, 5);
      // Uses seed + 1 because the same seed with the same bounds would ask for the same pick
      // again.
      const b = seededPick(seed + 1, 2, 5);
      // a <= b is the exact opposite of a > b, equal numbers included, so one of the two truth
      // values is right and the other wrong. For 4 and 4 the answer is False, beside True, 4 and
      // `4 > 4`. The backticks in the hint are escaped because they belong to the text and would
      // otherwise end the template.
      return {
        code: [`print(${a} > ${b})`],
        ok: truth(a > b),
        wrong: [truth(a <= b), `${Math.max(a, b)}`, `${a} > ${b}`],
        hint: [
          `بپرس: ${a} از ${b} بزرگ‌تره؟ آره می‌شه «\`True\`»، نه می‌شه «\`False\`».`,
          `Ask: is ${a} bigger than ${b}? A yes is "\`True\`", a no is "\`False\`".`,
        ],
      };
    },
    {
      q: [
        'روی سورتمه نوشته: «`age >= 5`». کوچیک‌ترین مسافرش چند ساله‌ست؟',
        'The sledge says: `age >= 5`. How old is the youngest who may ride?',
      ],
      ok: 5,
      wrong: [6, 4, 1],
      hint: ['«`>=`» یعنی بزرگ‌تر، یا درست همون‌قدر.', '"`>=`" means bigger, or exactly as big.'],
    },
    {
      code: ['if key != 7:', '  print("Alarm")'],
      q: ['کدوم کلیدها آژیر رو روشن می‌کنن؟', 'Which keys set off the alarm?'],
      ok: ['همه جز 7', 'all but 7'],
      wrong: [
        ['فقط 7', 'only 7'],
        ['از 7 کوچیک‌ترها', 'those below 7'],
        ['از 7 بزرگ‌ترها', 'those above 7'],
      ],
      hint: [
        'توی «`!=`» علامت تعجب یعنی: این یکی نه!',
        'The exclamation mark in "`!=`" says: not this one!',
      ],
    },
  ],
  league3: [
    (seed) => {
      const n = seededPick(seed, 3, 5);
      // Both sides are the same number, so `>=` holds and `>` fails whatever n is. That is why the
      // answers can be fixed while the seed only changes the number shown.
      return {
        code: [`print(${n} >= ${n}, ${n} > ${n})`],
        ok: 'True False',
        wrong: ['False False', 'True True', 'False True'],
        hint: [
          'مساوی بودن برای «`>=`» کافیه، برای «`>`» نه.',
          'Being equal is enough for "`>=`", but not for "`>`".',
        ],
      };
    },
    {
      code: ['print("Yeti" == "yeti")'],
      ok: 'False',
      wrong: ['True', 'Yeti', ERROR],
      hint: [
        'برای پایتون «`Y`» و «`y`» یکی نیستن.',
        'To Python, "`Y`" and "`y`" are two different letters.',
      ],
    },
    {
      code: ['print(1 < 8 < 5)'],
      ok: 'False',
      wrong: ['True', '1 < 5', ERROR],
      hint: [
        'هر دو تکه باید درست باشن: «`1 < 8`» و «`8 < 5`».',
        'Both parts have to be true: "`1 < 8`" and "`8 < 5`".',
      ],
    },
  ],
  league4: [
    (seed) => {
      const x = seededPick(seed, 1, 4);
      // Turns true from 3 on, with 9 against 6. At 2 both sides are 4, and a tie isn't bigger; at
      // 1 it is 1 against 2.
      const bigger = x ** 2 > x * 2;
      // Besides the opposite truth value, the wrong answers stop halfway: for 3 they are `9 > 6`,
      // worked out but not decided, and 9, the left side alone.
      return {
        code: [`x = ${x}`, 'print(x ** 2 > x * 2)'],
        ok: truth(bigger),
        wrong: [truth(!bigger), `${x ** 2} > ${x * 2}`, `${x ** 2}`],
        hint: [
          '«`** 2`» عدد رو در خودش ضرب می‌کنه. هر دو طرف رو حساب کن.',
          '"`** 2`" multiplies a number by itself. Work out both sides.',
        ],
      };
    },
    {
      code: ['print(6 / 2 == 3)'],
      ok: 'True',
      wrong: ['False', '3.0', ERROR],
      hint: [
        '«`/`» می‌ده 3.0. نوشتنش فرق داره، ولی همون‌قدره.',
        '"`/`" gives 3.0. It’s written differently, but it’s just as much.',
      ],
    },
    {
      code: ['print("10" < "9")'],
      ok: 'True',
      wrong: ['False', '9', ERROR],
      hint: [
        'نوشته‌ها مثل لغت‌نامه مرتب می‌شن: اول، حرف اول.',
        'Texts are sorted as in a dictionary: the first character first.',
      ],
    },
  ],
});
