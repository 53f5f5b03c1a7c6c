/*
 * Builds the debugging questions, three for each of four leagues, and hands them to makeCell when
 * the module loads. An entry is a finished object or, once in league4, a function that makes the
 * object from a seed. Texts are [Persian, English] pairs, and their order must hold because
 * nothing but position tells the languages apart. A bare string or number, such as 3 for the
 * forward(4) puzzle, serves where both languages share an answer. Each entry has one ok, three
 * wrong answers and a hint; code is present only where there is a program to look at.
 */
import { makeCell } from '../cell.ts';
import { seededPick } from '../question.ts';

/** Finding what went wrong. */
export const bugs = makeCell({
  league1: [
    {
      q: [
        '🤖🕳️🍓\nبکسی گفت «جلو، جلو» و… آخ! باید چی‌کار می‌کرد؟',
        '🤖🕳️🍓\nBexi said “forward, forward” and… ouch! What should she have done?',
      ],
      ok: ['می‌پرید', 'jumped'],
      wrong: [
        ['تندتر می‌رفت', 'gone faster'],
        ['سه بار می‌گفت «جلو»', 'said “forward” three times'],
        ['چشم‌هاش رو می‌بست', 'closed her eyes'],
      ],
      hint: [
        'برنامه رو با انگشتت برو و ببین کجا گیر می‌کنه.',
        'Follow the program with your finger and see where it goes wrong.',
      ],
    },
    {
      q: [
        'بیپ برنامه رو می‌خونه و جیغ می‌زنه: «باگ!» چی پیدا کرده؟',
        'Beep reads the program and screams: “A bug!” What has he found?',
      ],
      ok: ['یه اشتباه توی برنامه', 'a mistake in the program'],
      wrong: [
        ['یه سوسک روی صفحه', 'a beetle on the screen'],
        ['یه دستور تازه', 'a new command'],
        ['یه ربات خراب', 'a broken robot'],
      ],
      hint: [
        'باگ پا نداره. با درست کردن برنامه می‌ره.',
        'This kind has no legs. It goes when you mend the program.',
      ],
    },
    {
      q: [
        'جلوی بکسی دیواره و لونه‌ی مرغ سمت راستشه. گفتیم «جلو» و… بوم! اول چی باید می‌گفتیم؟',
        'There’s a wall in front of Bexi, and the hen house is to her right. We said “forward”… bump! What should come first?',
      ],
      ok: ['بپیچ به راست', 'turn right'],
      wrong: [
        ['بپیچ به چپ', 'turn left'],
        ['برو عقب', 'go back'],
        ['دوباره برو جلو', 'forward again'],
      ],
      hint: ['«جلو» یعنی همون‌طرفی که صورت بکسیه.', '“Forward” is wherever Bexi is facing.'],
    },
  ],
  league2: [
    {
      code: ['print("Hello)'],
      q: ['پایتون گیج شده! چی کمه؟', 'Python is confused! What’s missing?'],
      ok: ['یه گیومه', 'a quote mark'],
      wrong: [
        ['یه پرانتز', 'a bracket'],
        ['یه دونقطه', 'a colon'],
        ['یه فاصله', 'a space'],
      ],
      hint: [
        'گیومه‌ها مثل جورابن: همیشه دو تا.',
        'Quote marks are like socks: there are always two.',
      ],
    },
    {
      code: ['Print("Hoot")'],
      q: ['جغد ساکته و پایتون غر می‌زنه. چرا؟', 'The owl is silent and Python grumbles. Why?'],
      ok: ['«`P`» باید کوچیک باشه', 'the "`P`" should be small'],
      wrong: [
        ['«`H`» باید کوچیک باشه', 'the "`H`" should be small'],
        ['گیومه لازم نداره', 'it needs no quote marks'],
        ['تهش نقطه می‌خواد', 'it needs a full stop'],
      ],
      hint: [
        'پایتون فقط «`print`» رو می‌شناسه، با همین حرف‌ها.',
        'Python only knows "`print`", letter for letter.',
      ],
    },
    {
      q: [
        '🤖⬜⬜💎🌊\nبکسی گفت «جلو(4)» و… شلپ! چه عددی درست بود؟',
        '🤖⬜⬜💎🌊\nBexi said "forward(4)" and… splash! Which number would have been right?',
      ],
      ok: 3,
      wrong: [2, 1, 5],
      hint: [
        'خونه‌ای که بکسی روشه، قدم حساب نمی‌شه.',
        'The tile that Bexi stands on doesn’t count as a step.',
      ],
    },
  ],
  league3: [
    {
      code: ['for i in range(3)', '  print("Hop")'],
      q: ['کسی نمی‌پره. چی کمه؟', 'Nobody hops. What’s missing?'],
      ok: ['«`:`» ته خط ۱', '"`:`" at the end of line 1'],
      wrong: [
        ['«`;`» ته خط ۱', '"`;`" at the end of line 1'],
        ['«`)`» ته خط ۲', '"`)`" at the end of line 2'],
        ['«`i`» توی خط ۲', '"`i`" in line 2'],
      ],
      hint: [
        'خطی که خط زیرش تو رفته، آخرش «`:`» می‌خواد.',
        'If the next line is indented, this one ends in "`:`".',
      ],
    },
    {
      code: ['for bee in hive:', 'print("Buzz")'],
      q: ['زنبورها وزوز نمی‌کنن. چی کمه؟', 'The bees don’t buzz. What’s missing?'],
      ok: ['فاصله‌ی اول خط ۲', 'spaces before line 2'],
      wrong: [
        ['یه خط خالی بینشون', 'an empty line between them'],
        ['«`:`» ته خط ۲', '"`:`" at the end of line 2'],
        ['«`bee`» توی پرانتز', '"`bee`" in the brackets'],
      ],
      hint: ['خط تورفته می‌گه: من مال حلقه‌ام.', 'An indented line says: I belong to the loop.'],
    },
    {
      code: ['acorns = 5', 'print(acorn)'],
      q: ['سنجاب خطا می‌گیره. چرا؟', 'The squirrel gets an error. Why?'],
      ok: ['اسم‌ها یکی نیستن', 'the names don’t match'],
      wrong: [
        ['5 گیومه می‌خواد', '5 needs quote marks'],
        ['5 تا خیلی کمه', '5 isn’t enough'],
        ['خط‌ها جابه‌جان', 'the lines are swapped'],
      ],
      hint: [
        'برای پایتون یه حرف کم یعنی یه اسم دیگه.',
        'To Python, one letter less is another name.',
      ],
    },
  ],
  league4: [
    (seed) => {
      const coins = seededPick(seed, 3, 8);
      return {
        code: [`if coins = ${coins}:`, '  print("Toll paid")'],
        q: [
          'پایتون خط اول رو قبول نمی‌کنه. درستش کدومه؟',
          'Python rejects line 1. What should it be?',
        ],
        ok: `if coins == ${coins}:`,
        wrong: [`if (coins = ${coins}):`, `if coins => ${coins}:`, `if coins = "${coins}":`],
        hint: [
          '«`=`» یه چیزی رو می‌ذاره توی اسم. «`==`» می‌پرسه.',
          '"`=`" puts something into a name. "`==`" asks a question.',
        ],
      };
    },
    {
      code: ['hops = 0', 'while hops < 3:', '  print("Hop")'],
      q: [
        'وزغ هنوز داره می‌پره! کدوم خط توی حلقه کمه؟',
        'The toad is still hopping! Which line does the loop lack?',
      ],
      ok: 'hops += 1',
      wrong: ['hops = 0', 'hops == 3', 'print(hops)'],
      hint: [
        'اگه چیزی توی شرط عوض نشه، حلقه هم تموم نمی‌شه.',
        'If nothing in the condition changes, the loop can’t end.',
      ],
    },
    {
      code: ['a = [4, 7, 9]', 'for i in range(len(a) + 1):', '  print(a[i])'],
      q: ['وقتی اجراش کنی چی می‌شه؟', 'What happens when you run it?'],
      ok: ['`4 7 9`، بعد خطا', '`4 7 9`, then an error'],
      wrong: [
        ['`4 7`، بعد خطا', '`4 7`, then an error'],
        ['همون اول خطا', 'an error at once'],
        ['`4 7 9` و تمام', '`4 7 9`, and that’s it'],
      ],
      hint: [
        'پایتون خط‌به‌خط می‌ره. خطا فقط وقتی میاد که بهش برسه.',
        'Python goes line by line. An error comes only when it gets there.',
      ],
    },
  ],
});
