/*
 * Practises joining conditions with `and`, `or` and `not`, first with hats and gloves, then in
 * Python. Only the two entries that open the third league depend on a seed; they work out in
 * TypeScript what the Python text would print. The fixed answers rest on Python's rules: `True or
 * False and False` is True because `and` is done first, where reading from left to right would
 * give False, and `"" or "Yeti"` yields the text itself and not True.
 */
import { makeCell } from '../cell.ts';
import { seededPick } from '../question.ts';
import { ERROR, NOTHING, truth } from '../writing-helpers.ts';

/** And, or, not. */
export const logic = makeCell({
  league1: [
    {
      q: [
        'هر کی 🧢 و 🧤 داره، بیاد برف‌بازی. کی میاد؟',
        'You need 🧢 and 🧤 to play in the snow. Who may come?',
      ],
      ok: ['نُقره 🧤🧢', 'Noghreh 🧤🧢'],
      wrong: [
        ['پشمک 🧢', 'Didirud 🧢'],
        ['بیپ 🧤', 'Beep 🧤'],
        ['کلاغ 🧢🧣', 'the crow 🧢🧣'],
      ],
      hint: ['«و» یعنی هر دو تاش.', '“And” means both of them.'],
    },
    {
      q: [
        'هر کی 🎿 یا 🛷 داره، بیاد بالای کوه. کی جا می‌مونه؟',
        'You need 🎿 or 🛷 to come up the mountain. Who has to stay?',
      ],
      ok: ['پشمک ☂️', 'Didirud ☂️'],
      wrong: [
        ['نُقره 🛷', 'Noghreh 🛷'],
        ['بیپ 🎿', 'Beep 🎿'],
        ['بکسی 🎿🛷', 'Bexi 🎿🛷'],
      ],
      hint: [
        '«یا» یعنی یکی بسه. دو تا هم عیبی نداره.',
        '“Or” means one will do. Two are fine as well.',
      ],
    },
    {
      q: [
        'مادربزرگ: «دست‌هات رو بشور و بشین، بعد شام.» پشمک سر میزه، با پنجه‌های گِلی. شام می‌خوره؟',
        'Grandma: “Wash your hands and sit down, then there’s supper.” Didirud sits there with muddy paws. Does he get any?',
      ],
      ok: ['نه، پنجه‌هاش گِلیه', 'no, his paws are muddy'],
      wrong: [
        ['آره، سر جاشه', 'yes, he’s sitting down'],
        ['آره، نصف شام', 'yes, half a supper'],
        ['نه، باید بلند شه', 'no, he must stand up'],
      ],
      hint: ['وقتی «و» میاد، نصف کار حساب نیست.', 'With an “and”, doing half of it doesn’t count.'],
    },
  ],
  league2: [
    {
      code: ['cold = True', 'hungry = False', 'print(cold and hungry)'],
      ok: 'False',
      wrong: ['True', 'True False', 'cold and hungry'],
      hint: [
        '«`and`» سخت‌گیره: هر دو باید «`True`» باشن.',
        '"`and`" is strict: both have to be "`True`".',
      ],
    },
    {
      code: ['print(2 > 6 or 5 > 1)'],
      ok: 'True',
      wrong: ['False', 'False True', '5 > 1'],
      hint: [
        '«`or`» راضیه وقتی دست‌کم یه طرفش درست باشه.',
        '"`or`" is happy as soon as one side is true.',
      ],
    },
    {
      code: ['print(not True)'],
      q: [
        'طوطی یتی همه‌چی رو برعکس می‌گه. چی چاپ می‌شه؟',
        'The Yeti’s parrot always says the opposite. What does it print?',
      ],
      ok: 'False',
      wrong: ['True', 'not True', NOTHING],
      hint: [
        '«`not`» آره رو نه می‌کنه و نه رو آره.',
        '"`not`" turns a yes into a no, and a no into a yes.',
      ],
    },
  ],
  league3: [
    (seed) => {
      const x = seededPick(seed, 2, 8);
      // Leaves out both ends: 4 to 7 are inside, 3 and 8 are not.
      const inside = x > 3 && x < 8;
      // The second wrong answer gives each half its own truth value, as if `and` didn't join them
      // into one. For 9 it reads `True False`, while the right answer is False. For 5 it reads
      // `True True`, against a single True. The last one is x itself, the number that was tested
      // and not printed.
      return {
        code: [`x = ${x}`, 'print(x > 3 and x < 8)'],
        ok: truth(inside),
        wrong: [truth(!inside), `${truth(x > 3)} ${truth(x < 8)}`, `${x}`],
        hint: [
          'این شرط یه راه باریکه: بالای 3 و زیر 8.',
          'This condition is a narrow path: above 3 and below 8.',
        ],
      };
    },
    (seed) => {
      const wind = seededPick(seed, 2, 8);
      // For whole numbers this is the exact opposite of the narrow path in the entry before: 3 and
      // 8 are closed, 4 and 7 are open. Both halves can't be true at once, so one of them decides.
      const closed = wind < 4 || wind > 7;
      // The number is called wind here but x in the Python text, so the bounds 4 and 7 have to be
      // kept equal under both names. A wind of 8 fails `x < 4`, passes `x > 7` and prints Wait; a
      // wind of 5 fails both and prints Ride. `Wait Ride` is for those who run both branches.
      return {
        code: [`x = ${wind}`, 'if x < 4 or x > 7:', '  print("Wait")', 'else:', '  print("Ride")'],
        ok: closed ? 'Wait' : 'Ride',
        wrong: [closed ? 'Ride' : 'Wait', 'Wait Ride', NOTHING],
        hint: [
          'با «`or`» یکی از دو طرف کافیه. فقط عددهای وسط می‌مونن.',
          'With "`or`" either end will do. Only the numbers in the middle are left.',
        ],
      };
    },
    {
      code: [
        'awake = True',
        'busy = True',
        'if awake and not busy:',
        '  print("Play")',
        'else:',
        '  print("Later")',
      ],
      ok: 'Later',
      wrong: ['Play', 'Play Later', 'True'],
      hint: [
        'اول «`not busy`» رو حساب کن، بعد برو سراغ «`and`».',
        'Work out "`not busy`" first, then go on to "`and`".',
      ],
    },
  ],
  league4: [
    {
      code: ['print(not (5 > 3 and 2 > 4))'],
      ok: 'True',
      wrong: ['False', 'False True', ERROR],
      hint: [
        'از داخلی‌ترین پرانتز شروع کن. «`not`» آخر همه میاد.',
        'Start inside the brackets. "`not`" comes last.',
      ],
    },
    {
      code: ['name = ""', 'print(name or "Yeti")'],
      ok: 'Yeti',
      wrong: ['True', 'False', NOTHING],
      hint: [
        '«`or`» خودِ اولین چیزی رو می‌ده که خالی نیست.',
        '"`or`" hands you the first thing that isn’t empty, as it is.',
      ],
    },
    {
      code: ['print(True or False and False)'],
      ok: 'True',
      wrong: ['False', 'True False', ERROR],
      hint: [
        '«`and`» زودتر از «`or`» حساب می‌شه، مثل ضرب قبل از جمع.',
        '"`and`" goes before "`or`", as times goes before plus.',
      ],
    },
  ],
});
