/*
 * Mixes the earlier topics: printing, deciding, gluing texts, adding numbers and turning one into
 * the other. Each league opens with a seeded entry, built on a word in the first and on a number
 * in the others, and goes on with two fixed ones. Many of the fixed answers hang on quote marks:
 * `"2" + "3"` prints 23, while 10 and 4 without quotes add up to 14, and `"7" == 7` is false
 * because a text doesn't equal a number.
 */
import { makeCell } from '../cell.ts';
import { seededPick } from '../question.ts';
import { quizWord } from '../words.ts';

/** Printing, deciding, texts and numbers. */
export const review = makeCell({
  league1: [
    (seed) => {
      const word = quizWord(seed);
      // The single line of code is a pair as well, because the printed word differs between the
      // two languages. The echo doubles what is printed and not the command, so the right answer
      // is the word twice without quotes. The wrong ones forget the echo, echo the command or keep
      // the quotes.
      return {
        code: [[`print("${word.fa}")`, `print("${word.en}")`]],
        q: [
          'توی کوه هر چاپی پژواک داره و دو بار میاد. چی می‌بینی؟',
          'In the mountains every print has an echo, so it comes twice. What do you see?',
        ],
        ok: [`${word.fa} ${word.fa}`, `${word.en} ${word.en}`],
        wrong: [
          [word.fa, word.en],
          ['print print', 'print print'],
          [`"${word.fa}" "${word.fa}"`, `"${word.en}" "${word.en}"`],
        ],
        hint: [
          'گیومه‌ها چاپ نمی‌شن. پس توی پژواک هم نیستن.',
          'Quote marks aren’t printed. So they aren’t in the echo.',
        ],
      };
    },
    {
      q: [
        '«اگه چراغ 🔴 بود، صبر کن.» چراغ 🔴 شده و پشمک عجله داره. چی‌کار کنه؟',
        '“If the light is 🔴, wait.” The light is 🔴, and Didirud is in a hurry. What should he do?',
      ],
      ok: ['صبر کنه', 'wait'],
      wrong: [
        ['تندتر رد شه', 'cross faster'],
        ['یواش رد شه', 'cross slowly'],
        ['چشم‌هاش رو ببنده و بره', 'close his eyes and go'],
      ],
      hint: [
        'شرط از چراغ می‌پرسه، نه از عجله‌ی پشمک.',
        'The condition asks about the light, not about his hurry.',
      ],
    },
    {
      q: [
        'یتی می‌خواد اسمش رو روی صفحه ببینه. کدوم دستور پایتون کمکش می‌کنه؟',
        'The Yeti wants to see his name on the screen. Which Python command helps him?',
      ],
      ok: 'print',
      wrong: ['if', 'else', 'not'],
      hint: [
        'سه تاشون تصمیم می‌گیرن. فقط یکی می‌نویسه.',
        'Three of them help to decide. Only one writes.',
      ],
    },
  ],
  league2: [
    (seed) => {
      const fish = seededPick(seed, 2, 5);
      // Strict, as in the Python text: 3 is few, 4 is not.
      const few = fish < 4;
      // The Nap line stands after both branches, so it is printed either way. 3 prints `Fish Nap`,
      // and the wrong answers take the other branch, leave out the nap or run both branches.
      return {
        code: [
          `fish = ${fish}`,
          'if fish < 4: print("Fish")',
          'else: print("Cook")',
          'print("Nap")',
        ],
        ok: few ? 'Fish Nap' : 'Cook Nap',
        wrong: [few ? 'Cook Nap' : 'Fish Nap', few ? 'Fish' : 'Cook', 'Fish Cook Nap'],
        hint: [
          'یکی از دو راه، و بعد از هر دو راه، چرت.',
          'One of the two ways, and after either of them, a nap.',
        ],
      };
    },
    {
      code: ['print("2" + "3")'],
      q: [
        'یتی گلوله‌برفی‌هاش رو جمع می‌زنه. چی چاپ می‌شه؟',
        'The Yeti adds up his snowballs. What does it print?',
      ],
      ok: '23',
      wrong: ['5', '2 + 3', '2 3'],
      hint: [
        'هرچی توی گیومه‌ست، نوشته‌ست. «`+`» نوشته‌ها رو به هم می‌چسبونه.',
        'In quotes it’s text, and "`+`" glues texts together.',
      ],
    },
    {
      code: ['a = 10', 'b = 4', 'print(a + b)'],
      ok: '14',
      wrong: ['104', 'a + b', '10 4'],
      hint: [
        'این‌ها گیومه ندارن، پس عددن و جمع می‌شن.',
        'These have no quote marks, so they are numbers and add up.',
      ],
    },
  ],
  league3: [
    (seed) => {
      const steps = seededPick(seed, 3, 5);
      // Adds the 3 before testing, since the Python changes steps ahead of its `if`. 5 becomes 8,
      // which isn't above 8, so it prints Climb; 6 becomes 9 and prints Top, although 6 itself
      // would fail the test.
      const up = steps + 3 > 8;
      // The last wrong answer is the raised number, which the condition sees but no line prints.
      return {
        code: [
          `steps = ${steps}`,
          'steps = steps + 3',
          'if steps > 8: print("Top")',
          'else: print("Climb")',
        ],
        ok: up ? 'Top' : 'Climb',
        wrong: [up ? 'Climb' : 'Top', 'Top Climb', `${steps + 3}`],
        hint: [
          'شرط عدد تازه رو می‌بینه، نه اونی که اول بود.',
          'The condition sees the new number, not the one from the start.',
        ],
      };
    },
    {
      code: ['name = "Yeti"', 'if len(name) > 4: print("Long")', 'else: print("Short")'],
      ok: 'Short',
      wrong: ['Long', '4', 'Yeti'],
      hint: [
        '«`len`» حرف‌ها رو می‌شماره. گیومه‌ها حرف نیستن.',
        '"`len`" counts the letters. Quote marks aren’t letters.',
      ],
    },
    {
      code: ['print(type("7") == int)'],
      ok: 'False',
      wrong: ['True', 'int', '7'],
      hint: [
        '«`int`» یعنی عدد. یه عدد توی گیومه، نوشته‌ست.',
        '"`int`" means a number. A number in quote marks is text.',
      ],
    },
  ],
  league4: [
    (seed) => {
      const a = seededPick(seed, 2, 5);
      // The gap of 3 keeps the two numbers apart. If they were equal, the swap wouldn't show and
      // all four answers would read the same.
      const b = a + 3;
      // Python takes both values on the right before it changes either name. From 2 and 5 it
      // prints `5 2`. The wrong answers are `2 5`, with no swap at all, and the two results of
      // assigning one after the other: `5 5` if a is changed first, `2 2` if b is.
      return {
        code: [`a = ${a}`, `b = ${b}`, 'a, b = b, a', 'print(a, b)'],
        ok: `${b} ${a}`,
        wrong: [`${a} ${b}`, `${b} ${b}`, `${a} ${a}`],
        hint: [
          'پایتون اول هر دو عدد سمت راست رو برمی‌داره، بعد می‌ذاردشون.',
          'Python first picks up both numbers on the right, then puts them down.',
        ],
      };
    },
    {
      code: ['key = "7"', 'if key == 7: print("Open")', 'else: print("Locked")'],
      ok: 'Locked',
      wrong: ['Open', '7', 'False'],
      hint: [
        'نوشته‌ی «`"7"`» و عدد 7 شبیه همن، ولی یکی نیستن.',
        'The text `"7"` and the number 7 look alike, but they aren’t equal.',
      ],
    },
    {
      code: ['print(int("3") * 2)'],
      ok: '6',
      wrong: ['33', '32', '3 * 2'],
      hint: [
        '«`int`» از نوشته عدد می‌سازه. بعدش ضرب، ضرب معمولیه.',
        '"`int`" makes a number of a text. After that, times is just times.',
      ],
    },
  ],
});
