/*
 * Collects questions on putting steps in order and on what an algorithm needs: clear steps, a
 * result so far, an end. Two entries, in league3 and league4, are functions that work a drawn
 * number into their texts; the other ten are fixed stories. In the stories the right answer
 * follows from what each step depends on: the treasure needs the open door and the door needs the
 * key, so key, treasure, door fails although it starts well. A new story has to leave just one
 * option that respects such dependencies, or two answers could be defended.
 */
import { makeCell } from '../cell.ts';
import { seededPick } from '../question.ts';

/** An algorithm is steps in an order. */
export const order = makeCell({
  league1: [
    {
      q: [
        'بکسی برای پدربزرگ لقمه‌ی پنیر می‌گیره. اول چی‌کار می‌کنه؟',
        'Bexi makes Grandpa a cheese wrap. What does she do first?',
      ],
      ok: ['نون برمی‌داره', 'takes some bread'],
      wrong: [
        ['پنیر می‌ذاره روش', 'puts cheese on it'],
        ['لقمه رو می‌پیچه', 'rolls it up'],
        ['می‌ده به پدربزرگ', 'gives it to Grandpa'],
      ],
      hint: ['بقیه‌ی کارها نون می‌خوان.', 'Everything else needs the bread.'],
    },
    {
      q: [
        'پدربزرگ جورابش رو کشیده روی کفشش! کدوم رو باید اول می‌پوشید؟',
        'Grandpa has pulled his socks over his shoes! What should have gone on first?',
      ],
      ok: ['جوراب', 'the socks'],
      wrong: [
        ['کفش', 'the shoes'],
        ['هر دو با هم', 'both at once'],
        ['فرقی نداره', 'it makes no difference'],
      ],
      hint: ['هرچی زیرتره، زودتر میاد.', 'What goes underneath comes first.'],
    },
    {
      q: [
        'کلاغ الگوریتم املت مادربزرگ رو می‌خواد. یعنی چی می‌خواد؟',
        'The crow asks for Grandma’s omelette algorithm. What does he want?',
      ],
      ok: ['قدم‌های پختنش، به ترتیب', 'how to cook it, step by step'],
      wrong: [
        ['یه املت داغ', 'a hot omelette'],
        ['چند تا تخم‌مرغ', 'some eggs'],
        ['اسم املت', 'what it’s called'],
      ],
      hint: [
        'الگوریتم می‌گه چی‌کار کنی و به چه ترتیبی.',
        'An algorithm says what to do, and in which order.',
      ],
    },
  ],
  league2: [
    {
      q: [
        '💎🚪🔑\nگنج پشت یه در قفله. بکسی به چه ترتیبی بره سراغشون؟',
        '💎🚪🔑\nThe treasure is behind a locked door. In which order does Bexi need these?',
      ],
      ok: ['کلید، در، گنج', 'key, door, treasure'],
      wrong: [
        ['گنج، کلید، در', 'treasure, key, door'],
        ['در، گنج، کلید', 'door, treasure, key'],
        ['کلید، گنج، در', 'key, treasure, door'],
      ],
      hint: [
        'از آخر بپرس: برای این، قبلش چی لازمه؟',
        'Start from the end and ask: what does this need first?',
      ],
    },
    {
      q: [
        'کنار رودخونه چهار نفر حرف می‌زنن. کدوم حرف یه الگوریتمه؟',
        'Four friends talk by the river. Who says an algorithm?',
      ],
      ok: ['«تا سه بشمار، بعد بپر»', '“Count to three, then jump”'],
      wrong: [
        ['«وای، چه پرش بلندی»', '“Wow, what a long jump”'],
        ['«کی از همه بهتر پرید؟»', '“Who jumped best of all?”'],
        ['«من از پریدن می‌ترسم»', '“I’m scared of jumping”'],
      ],
      hint: [
        'الگوریتم رو می‌شه قدم‌به‌قدم انجام داد.',
        'An algorithm is something you can do, step by step.',
      ],
    },
    {
      q: [
        'صبح پدربزرگ:\n۱. مسواکش رو برمی‌داره.\n۲. ؟\n۳. مسواک می‌زنه.\nقدم ۲ چیه؟',
        'Grandpa’s morning:\n1. He takes his toothbrush.\n2. ?\n3. He brushes his teeth.\nWhat is step 2?',
      ],
      ok: ['خمیردندون می‌زنه روش', 'puts toothpaste on it'],
      wrong: [
        ['دهنش رو خشک می‌کنه', 'dries his mouth'],
        ['مسواکش رو می‌ذاره سر جاش', 'puts his toothbrush back'],
        ['می‌ره بخوابه', 'goes to bed'],
      ],
      hint: [
        'قدم وسط باید چیزی رو آماده کنه که قدم بعدی لازم داره.',
        'The middle step gets ready what the next one needs.',
      ],
    },
  ],
  league3: [
    (seed) => {
      // The number goes into the question and into both languages of the options, so all of them
      // must use this one draw. With 6, ok is forward(6) right(1). The wrong programs each break
      // one thing: right(1) forward(6) has the order reversed, forward(1) right(6) has the numbers
      // swapped, and forward(5) right(1) stops a step short. The draw has to be above 1, since
      // with 1 the swapped program would read forward(1) right(1), the same as the right one.
      // Persian comes first in each pair and uses the Persian command names with the same numbers.
      const steps = seededPick(seed, 4, 5);
      return {
        q: [
          `بکسی باید ${steps} قدم بره و بعد بپیچه به راست. کدوم برنامه؟`,
          `Bexi has to go ${steps} steps and then turn right. Which program does it?`,
        ],
        ok: [`جلو(${steps}) راست(1)`, `forward(${steps}) right(1)`],
        wrong: [
          [`راست(1) جلو(${steps})`, `right(1) forward(${steps})`],
          [`جلو(1) راست(${steps})`, `forward(1) right(${steps})`],
          [`جلو(${steps - 1}) راست(1)`, `forward(${steps - 1}) right(1)`],
        ],
        hint: [
          'هر دستور عدد خودش رو داره و سر نوبتش اجرا می‌شه.',
          'Each command has its own number and waits for its turn.',
        ],
      };
    },
    {
      q: [
        'الگوریتم کلاغ برای لونه: «چند تا چوب بیار، بعد یه‌جوری درستش کن.» ایرادش چیه؟',
        'The crow’s nest algorithm: “Get some sticks, then sort of build it.” What’s wrong with it?',
      ],
      ok: ['قدم‌هاش روشن نیستن', 'its steps aren’t clear'],
      wrong: [
        ['قدم‌هاش شماره ندارن', 'its steps have no numbers'],
        ['با کامپیوتر نوشته نشده', 'it isn’t written on a computer'],
        ['چیزی رو تکرار نمی‌کنه', 'it doesn’t repeat anything'],
      ],
      hint: [
        'هر کی الگوریتم رو بخونه، باید همون کار رو بکنه.',
        'Whoever reads an algorithm should end up doing the same thing.',
      ],
    },
    {
      q: [
        'بکسی نوشت «این هم عکسم!»، ولی عکسی نرسید. کدوم کار دیر شد؟',
        'Bexi wrote “Here’s my photo!”, but no photo came. Which step came too late?',
      ],
      ok: ['گذاشتن عکس', 'adding the photo'],
      wrong: [
        ['نوشتن پیام', 'writing the message'],
        ['زدن دکمه‌ی فرستادن', 'pressing “send”'],
        ['انتخاب گیرنده', 'choosing who gets it'],
      ],
      hint: [
        'پیام با هرچی همون لحظه توشه می‌ره.',
        'A message leaves with what is in it at that moment.',
      ],
    },
  ],
  league4: [
    (seed) => {
      // The hidden rule is doubling, and the two fixed examples are chosen to pin it down. Adding
      // 2 or squaring explains magic(2) = 4 but not magic(5) = 10, while adding 5 explains the
      // second and not the first; these three half-fitting rules make the wrong answers. With 7,
      // ok is 14 and the others are 9, 12 and 49. The draw must stay away from 2 and 5: at 2,
      // adding 2 and squaring also give 4, and at 5, adding 5 also gives 10, so a wrong option
      // would equal the right one.
      const given = seededPick(seed, 6, 5);
      return {
        code: ['magic(2) = 4', 'magic(5) = 10', `magic(${given}) = ?`],
        q: ['درخت جادویی جواب سوم رو چی می‌ده؟', 'What does the magic tree answer to the third?'],
        ok: `${given * 2}`,
        wrong: [`${given + 2}`, `${given + 5}`, `${given * given}`],
        hint: [
          'قانون باید با هر دو مثال جور دربیاد، نه فقط با یکی.',
          'The rule has to fit both examples, not just one.',
        ],
      };
    },
    {
      q: [
        'بکسی قارچ‌ها رو یکی‌یکی می‌بینه و دنبال بلندترینه. با اولی چی‌کار می‌کنه؟',
        'Bexi sees one mushroom after another and wants the tallest. What does she do with the first?',
      ],
      ok: ['یادش می‌مونه: فعلاً بلندترینه', 'remembers it: tallest so far'],
      wrong: [
        ['ردش می‌کنه: هنوز زوده', 'skips it: too early to tell'],
        ['برش می‌داره: کار تمومه', 'picks it: job done'],
        ['با بعدی عوضش می‌کنه: تازه‌تره', 'swaps it for the next: it’s newer'],
      ],
      hint: [
        'برای مقایسه همیشه یه «بهترین تا حالا» لازم داری.',
        'To compare, you always need a “best so far”.',
      ],
    },
    {
      q: [
        'جغد می‌گه: «الگوریتم چرت زدن من پایان‌پذیره.» چه قولی می‌ده؟',
        'The owl says: “My nap algorithm terminates.” What does it promise?',
      ],
      ok: ['یه وقتی تموم می‌شه', 'it will end at some point'],
      wrong: [
        ['خیلی زود تموم می‌شه', 'it will end very soon'],
        ['همیشه درست کار می‌کنه', 'it will always be right'],
        ['هر روز تکرار می‌شه', 'it will repeat every day'],
      ],
      hint: [
        '«پایان‌پذیر» نمی‌گه کِی. فقط می‌گه بی‌پایان نیست.',
        '“Terminates” doesn’t say when. It only says: not never.',
      ],
    },
  ],
});
