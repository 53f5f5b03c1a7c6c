import type { BilingualText } from '../../kit/text.ts';
import { codeText } from '../code-text.ts';

/** Makes the spaces within a board's lines unbreakable, so that it breaks only between lines. */
const boardLines = (text: string): string =>
  text
    .split(' / ')
    .map((line) => line.replaceAll(' ', '\u00a0'))
    .join(' ');

/** The text on a board; “/” separates its lines. */
const board = (fa: string, en: string): BilingualText => codeText(boardLines(fa), boardLines(en));

export interface LevelSigns {
  /** The board at the start; a boss level has none. */
  readonly sign?: BilingualText;
  /** The two lines of the owl's bubble. */
  readonly owl: readonly [BilingualText, BilingualText];
}

/** By chapter and level. */
export const FOREST_SIGNS = {
  '1-1': {
    sign: board('اول جوراب، / بعد کفش', 'Socks first, / then shoes'),
    owl: [
      codeText('من خوابم. ولی ترتیبش اینه:', "I'm asleep. But here's the order:"),
      codeText('اول بدو، بعد بپر.', 'first a run-up, then the jump.'),
    ],
  },
  '1-2': {
    sign: board('دستورها توی صفن: / بپر، وایسا، بپر', 'One by one: / hop, stop, hop'),
    owl: [
      codeText('اول این چاله، بعد اون یکی.', 'First this gap, then the next.'),
      codeText('بپر و دکمه رو ول نکن: دورتر می‌ری.', 'Hold jump to fly further.'),
    ],
  },
  '1-3': {
    sign: board('ده تا پله؟ / یه قارچ بسه', 'Why ten steps? / Bounce once'),
    owl: [
      codeText('کد کوتاه‌تر، خواب بیشتر.', 'Short program, long nap.'),
      codeText('روی قارچ هم دکمه‌ی پرش رو ول نکن.', 'Hold jump on a mushroom, too.'),
    ],
  },
  '1-4': {
    sign: board('باگ یعنی اشتباه. / بپر روش!', 'Bug = mistake. / Hop on it!'),
    owl: [
      codeText('باگ‌ها رو یکی‌یکی، مثل پسته.', 'One bug at a time, like peanuts.'),
      codeText('«X» یا دکمه‌ی برگ رو بزن.', 'Press X or the leaf button.'),
    ],
  },
  '1-5': {
    sign: board('«`print`» می‌گه: / شنا؟ پرش رو نگه دار', '"`print`" says: hold / jump to swim'),
    owl: [
      codeText('`print("Zzz")`', '`print("Zzz")`'),
      codeText('می‌نویسه Zzz. ببخشید، خوابم برد.', 'It writes Zzz. Sorry, dozed off.'),
    ],
  },
  '1-6': {
    sign: board(
      'اگه نردبون بود، / فلش بالا رو نگه دار',
      "If there's a ladder, / hold the up arrow",
    ),
    owl: [
      codeText('نزدیکه؟ بپر. دوره؟ اول بدو.', 'Near? Jump. Far? Take a run-up.'),
      codeText('تصمیم با تو، خواب با من.', "You decide, I'll nap."),
    ],
  },
  '1-7': {
    sign: board('«`if`» یعنی اگه: / اگه تاریکه، یواش', '`if dark: go slowly`'),
    owl: [
      codeText('صبح به‌خیر! چه تاریکی خوبی.', 'Good morning! Lovely and dark.'),
      codeText('اگه لبه رو دیدی، بپر.', 'If you see an edge, jump.'),
    ],
  },
  '1-8': {
    sign: board('اگه بو می‌ده، بپر. / وگرنه، بدو', 'If it smells, hop. / Else, run'),
    owl: [
      codeText('`else: print("گِل")`', '`else: print("Mud")`'),
      codeText('بپر، وگرنه کفشت جا می‌مونه.', 'Hop, or else you lose a shoe.'),
    ],
  },
  '1-9': {
    sign: board('اول کلید، بعد در. / با کله نه!', 'Key, then door. / Not your head!'),
    owl: [
      codeText('«`print`» می‌نویسه. «`if`» تصمیم می‌گیره.', '"`print`" writes. "`if`" decides.'),
      codeText('من می‌خوابم. هر کی یه کاری داره.', 'I nap. Everyone has a job.'),
    ],
  },
  '1-10': {
    owl: [
      codeText('اون درخت سه تا سؤال داره.', 'That tree has three questions.'),
      codeText('اول ستاره بزن بهش، بعد جواب بده.', 'Hit it with stars, then answer.'),
    ],
  },
  '2-1': {
    sign: board('اگه یخه، ترمز کن. / وگرنه، بدو', "If it's ice, brake. / Else, run"),
    owl: [
      codeText('اگه رسیدی لبه، بپر. وگرنه، بدو.', 'At the edge? Jump. Else, run on.'),
      codeText('اگه شبه، بیدارم. وگرنه، خوابم.', "Is it day? I sleep. Else, I don't."),
    ],
  },
  '2-2': {
    sign: board('تمساح بزرگه رو / می‌خوره: `5 > 3`', 'The croc eats the / bigger one: `5 > 3`'),
    owl: [
      codeText('از قندیل تندتری؟ پس بدو.', 'Faster than an icicle? Run.'),
      codeText('من نیستم. برای همین نشسته‌م.', "I'm not. That's why I'm sitting."),
    ],
  },
  '2-3': {
    sign: board('«`elif`» یعنی: نشد؟ / پس این چی؟', '"`elif`" means: No? / How about this?'),
    owl: [
      codeText(
        'اول «`if`»، نشد «`elif`»، نشد «`else`».',
        'Try "`if`". No? "`elif`". No? "`else`".',
      ),
      codeText('باز هم نشد؟ یه چرت بزن.', 'Still no? Have a nap.'),
    ],
  },
  '2-4': {
    sign: board(
      '«`and`» یعنی هر دو، / «`or`» یعنی یکی بسه',
      '"`and`": both. / "`or`": one will do',
    ),
    owl: [
      codeText('دست `and` پا: هر دو لازمه.', 'Hands `and` feet: you need both.'),
      codeText('بال `or` نردبون: یکی بسه.', 'Wings `or` ladder: one will do.'),
    ],
  },
  '2-5': {
    sign: board('`if` یخ بود، / `print` کن: ویژژژ', '`if ice:` / `print("Wheee")`'),
    owl: [
      codeText('`if cold: print("Brrr")`', '`if cold: print("Brrr")`'),
      codeText('این بالا «`else`» نداره.', `There's no "\`else\`" up here.`),
    ],
  },
  '2-6': {
    sign: board('یخ داغه؟ `False` / یخ سرده؟ `True`', 'Ice is hot? `False` / Ice is cold? `True`'),
    owl: [
      codeText('صبح به‌خیر! تاریکه: `True`.', "Good morning! It's dark: `True`."),
      codeText('چاله جلوته: اون هم `True`.', "There's a gap ahead: also `True`."),
    ],
  },
  '2-7': {
    sign: board('`==` همون کلید، / `!=` یه کلید دیگه', '`==` this key, / `!=` another key'),
    owl: [
      codeText('`if` الان `==` شب، پرواز.', '`if` now `==` night, I fly.'),
      codeText('`elif` الان `==` روز… حدس بزن.', '`elif` now `==` day… guess.'),
    ],
  },
  '2-8': {
    sign: board(
      '«`if`» توی «`if`»: مثل / جوراب توی کفش',
      'An "`if`" in an "`if`": / a sock in a shoe',
    ),
    owl: [
      codeText('اگه اون بالا برف هست:', "If there's snow up there:"),
      codeText('اگه من هم خوابم: هیس!', "if I'm asleep, too: shh!"),
    ],
  },
  '2-9': {
    sign: board('تا قله سه تا پله: / `if`، `elif`، `else`', 'To the top: / `if`, `elif`, `else`'),
    owl: [
      codeText('اگه خسته‌ای بشین، وگرنه برو.', "If you're tired, sit. Else, go on."),
      codeText('من همیشه خسته‌م.', "I'm always tired."),
    ],
  },
  '2-10': {
    owl: [
      codeText('یتی سه تا سؤال داره. داد می‌زنه.', 'The Yeti has three loud questions.'),
      codeText('اول جرقه بزن بهش، بعد جواب بده.', 'Hit him with sparks, then answer.'),
    ],
  },
  '3-1': {
    sign: board('یه بار بگو، / سه بار می‌شه', 'Say it once, / get it three times'),
    owl: [
      codeText('سه بار: موج بیاد، موج بره.', 'Three times: wave in, wave out.'),
      codeText('من به دومی نرسیده خوابم برد.', 'I was asleep by the second.'),
    ],
  },
  '3-2': {
    sign: board('«`range(3)`» یعنی / `0, 1, 2`', '"`range(3)`" is / `0, 1, 2`'),
    owl: [
      codeText('`for i in range(6): swim()`', '`for i in range(6): swim()`'),
      codeText('شش بار شنا. حوله با من.', "Six strokes. I'll hold the towel."),
    ],
  },
  '3-3': {
    sign: board('«`range(4)`» به 4 / نمی‌رسه', '"`range(4)`" never / gets to 4'),
    owl: [
      codeText('«`range(2, 5)`» یعنی 2، 3، 4.', '"`range(2, 5)`" is 2, 3, 4.'),
      codeText('5 رو آب برد.', 'The sea took the 5.'),
    ],
  },
  '3-4': {
    sign: board('«`while`»: تا وقتی / خرچنگ هست، بپر', '`while crabs:` / `keep hopping`'),
    owl: [
      codeText('`while tired: nap()`', '`while tired: nap()`'),
      codeText('من همیشه خسته‌م. تمومی نداره.', "I'm always tired. It never ends."),
    ],
  },
  '3-5': {
    sign: board(
      'هر دور یه «`print`»: / بلوپ، بلوپ، بلوپ',
      'One "`print`" a lap: / blub, blub, blub',
    ),
    owl: [
      codeText('`for i in range(3): print("Z")`', '`for i in range(3): print("Z")`'),
      codeText('می‌شه Z Z Z. هیس، خوابم.', "Z Z Z. Shh, I'm asleep."),
    ],
  },
  '3-6': {
    sign: board('هر قدم بپرس: / مرجانه؟ پس بپر', 'Each step, ask: / coral? Then hop'),
    owl: [
      codeText('صبح به‌خیر! هر قدم: چاله‌ست؟', 'Good morning! Each step: a gap?'),
      codeText('اگه آره بپر، وگرنه صبحونه.', 'If so, jump. Else, breakfast.'),
    ],
  },
  '3-7': {
    sign: board('هر دور، یه سکه‌ی / دیگه توی صندوق', 'Each lap, a coin / into the chest'),
    owl: [
      codeText('هر سکه: `coins += 1`', 'Each coin: `coins += 1`'),
      codeText('هشت‌پا همیشه `+= 8` می‌زنه.', 'The octopus always does `+= 8`.'),
    ],
  },
  '3-8': {
    sign: board('«`break`»: بسه، / بپر بیرون', '"`break`": enough, / jump out'),
    owl: [
      codeText('شنا، شنا، شنا… خشکی؟ `break`', 'Swim, swim, swim… Land? `break`'),
      codeText('خواب، خواب، خواب… تو؟ `break`', 'Nap, nap, nap… You? `break`'),
    ],
  },
  '3-9': {
    sign: board('روشن، خاموش، / از اول: تکرار', "On, off, on, off: / that's a loop"),
    owl: [
      codeText('فانوس چشمک زد: 0، 1، 2.', 'The lamp blinked: 0, 1, 2.'),
      codeText('کی با چراغ روشن می‌خوابه؟ من.', 'Who sleeps with the light on? Me.'),
    ],
  },
  '3-10': {
    owl: [
      codeText('هشت تا دست، سه تا سؤال.', 'Eight arms, three questions.'),
      codeText('اول برگ بزن بهش، بعد جواب بده.', 'Hit him with leaves, then answer.'),
    ],
  },
  '4-1': {
    sign: board('لیست یعنی صفی / که اسم داره', 'A list is a queue / with a name'),
    owl: [
      codeText('این‌جا همیشه شبه! لیست کارهام:', 'Always night here! My list:'),
      codeText('[بدو، بپر، شام]. سه تا کار.', '[run, jump, supper]. Three things.'),
    ],
  },
  '4-2': {
    sign: board('لیست و آسانسور / از 0 می‌شمارن', 'Lists and lifts / start at 0'),
    owl: [
      codeText('«`a[0]`» اولیه، «`a[1]`» دومی.', '"`a[0]`" is first, "`a[1]`" second.'),
      codeText('طبقه‌ی 0 هم طبقه‌ست. پرسیدم.', 'Floor 0 is a floor too. I asked.'),
    ],
  },
  '4-3': {
    sign: board('«`len`» می‌گه چند تا / جعبه روی نواره', '"`len`" counts the / boxes on the belt'),
    owl: [
      codeText('`len(["🍎", "🍌"])` می‌شه 2.', '`len(["🍎", "🍌"])` is 2.'),
      codeText('شامم بود. حالا می‌شه 0.', "That was my supper. Now it's 0."),
    ],
  },
  '4-4': {
    sign: board('«`append`» یعنی: / برو ته صف', '"`append`": to the / end of the queue'),
    owl: [
      codeText('`queue.append("Bexi")`', '`queue.append("Bexi")`'),
      codeText('بکسی بره ته صف. هل نده!', 'To the back. Wait your turn, Bexi!'),
    ],
  },
  '4-5': {
    sign: board('«`for`» مثل قطاره: / همه‌ی ایستگاه‌ها!', '"`for`" is a train: / all stations!'),
    owl: [
      codeText('`for stop in stops: wave()`', '`for stop in stops: wave()`'),
      codeText('به همه بای‌بای کن، حتی به کوچیکه.', 'Wave to them all, even the tiny one.'),
    ],
  },
  '4-6': {
    sign: board('«`[-1]`» یعنی / آخرین نفر صف', '"`[-1]`" is the last / one in the queue'),
    owl: [
      codeText('«`robots[-1]`» آخر از همه می‌ره.', '"`robots[-1]`" is the last to leave.'),
      codeText('کاش چراغ رو خاموش کنه.', 'I hope he turns off the light.'),
    ],
  },
  '4-7': {
    sign: board('لیست طبقه‌ها: / یکی‌یکی برو بالا', 'A list of floors: / up, one by one'),
    owl: [
      codeText('صبح به‌خیر! آخری خاموشش کرد:', 'Good morning! The last one did it:'),
      codeText('`for lamp in city: lamp.off()`', '`for lamp in city: lamp.off()`'),
    ],
  },
  '4-8': {
    sign: board('یه «`append`»: / یه نفر بیشتر', '"`append`" again: / the queue grows'),
    owl: [
      codeText('صف سرسره: «`len`» چهار بود.', 'The slide queue: "`len`" was 4.'),
      codeText('من هم اومدم، شد پنج.', "Then I joined. Now it's 5."),
    ],
  },
  '4-9': {
    sign: board('سه تا دکمه. / اولی: `[0]`', 'Three buttons. / The first: `[0]`'),
    owl: [
      codeText('`for` هر دکمه: بزن. شوخی کردم!', '`for` each button: press. Joking!'),
      codeText('یکیش دکمه‌ی صبحه.', 'One of them is morning.'),
    ],
  },
  '4-10': {
    owl: [
      codeText('سه تا سؤال آخر، بعدش لالا.', 'Last three questions, then bed.'),
      codeText('اول برف بزن بهش، بعد جواب بده.', 'Hit him with snow, then answer.'),
    ],
  },
} as const satisfies Readonly<Record<string, LevelSigns>>;
