import { type BilingualText, makeText } from '../../kit/text.ts';
import type { CritterKind } from '../../models3d/critters/kinds.ts';
import type { ArenaThemeId } from './themes.ts';

/** What the beaten boss waits for: an answer in code. */
export interface ArenaFinale {
  /** The Persian answer, the English one, and whatever else is right. */
  readonly word: readonly [fa: string, en: string, ...others: string[]];
  readonly mode?: 'word' | 'variable' | 'unscrew';
  /** How many plates have to come off. */
  readonly count?: number;
  readonly effect?: 'lightsUp' | 'whiteBot';
  readonly prompt: BilingualText;
  readonly reply?: BilingualText;
  readonly miss?: BilingualText;
  /** What the boss says to the right answer. */
  readonly done: BilingualText;
}

export interface ArenaBossConfig {
  readonly id: string;
  readonly kind: CritterKind;
  readonly scale: number;
  readonly hp: number;
  readonly theme: ArenaThemeId;
  /** How much larger the boss is in its second phase. */
  readonly phase2Grow?: number;
  /** How many bolts it fires at once in its second phase. */
  readonly phase2Bolts?: number | true;
  /** In its second phase it has a twin, in the dark. */
  readonly phase2Split?: boolean;
  readonly allies?: readonly CritterKind[];
  readonly title: BilingualText;
  readonly subtitle: BilingualText;
  readonly intro: BilingualText;
  readonly taunt: BilingualText;
  readonly phase2Line: BilingualText;
  readonly finale?: ArenaFinale;
  /** How the whole journey ends. */
  readonly epilogue?: readonly BilingualText[];
  readonly winTitle: BilingualText;
  readonly winLine: BilingualText;
  readonly winNote: BilingualText;
  readonly loseLine: BilingualText;
}

type Pair = readonly [fa: string, en: string];

/** Every intro ends with what to do first. */
const intro = (fa: string, en: string): BilingualText =>
  makeText(`${fa} اول وسایلت رو با کد صدا بزن.`, `${en} First call your gear by code.`);

const taunt = ([faName, enName]: Pair, fa: string, en: string): BilingualText =>
  makeText(`${faName}: «${fa}»`, `${enName}: “${en}”`);

const quoted = (fa: string, en: string): BilingualText => makeText(`«${fa}»`, `“${en}”`);

const restored = (fa: string, en: string, [faNext, enNext]: Pair): BilingualText =>
  makeText(`${fa} بعدی: ${faNext}.`, `${en} Next: ${enNext}.`);

const lost = (fa: string, en: string): BilingualText =>
  makeText(
    `جان‌هات تموم شد. فقط همین مرحله از اول شروع می‌شه. ${fa}`,
    `Out of hearts. Only this phase starts again. ${en}`,
  );

const WOLF: ArenaBossConfig = {
  id: 'c2-wolf',
  kind: 'wolf',
  scale: 1.6,
  hp: 16,
  theme: 'candy',
  title: makeText('گرگِ شکمو', 'The Greedy Wolf'),
  subtitle: makeText('باسِ دهکده‌ی آبنباتی', 'Candy Village boss'),
  intro: intro(
    'همه‌ی آبنبات‌ها پیش گرگه و شکمش قاروقور می‌کنه.',
    'The wolf has all the candy, and his tummy rumbles.',
  ),
  taunt: taunt(['گرگ', 'Wolf'], 'فقط بوشون کردم!', 'I only smelled them!'),
  phase2Line: makeText('آی دلم! حالا دیگه عصبانی شدم.', "Ow, my tummy! Now I'm really cross."),
  winTitle: makeText('🎉 گرگِ شکمو شکست خورد!', '🎉 The Greedy Wolf is beaten!'),
  winLine: quoted(
    'خب… از خیلی نزدیک بوشون کردم. ببخشید.',
    'All right… I smelled them from very close. Sorry.',
  ),
  winNote: restored('آبنبات‌ها برگشتن به دهکده.', 'The candy is back in the village.', [
    'کوهستانِ معلق',
    'the Floating Mountains',
  ]),
  loseLine: lost('سپر بگیر و از روی تیرها بپر.', 'Grab a shield and jump over the shots.'),
};

const CAPTAIN: ArenaBossConfig = {
  id: 'c3-captain',
  kind: 'captain',
  scale: 1.7,
  hp: 18,
  theme: 'mountain',
  title: makeText('کاپیتانِ دزدانِ آسمانی', 'The Sky Pirate Captain'),
  subtitle: makeText('باس روی عرشه‌ی کشتی', 'Boss on the ship deck'),
  intro: intro(
    'گنج کوهستان توی کشتیه. کاپیتان پایین رو نگاه نمی‌کنه.',
    "The treasure is on board. The captain won't look down.",
  ),
  taunt: taunt(
    ['کاپیتان', 'Captain'],
    'من از هیچی نمی‌ترسم! این‌جا چند متره؟',
    'I fear nothing! How high are we?',
  ),
  phase2Line: makeText('کلاهم! کلاهم افتاد پایین.', 'My hat! It went overboard.'),
  winTitle: makeText('🎉 کاپیتان تسلیم شد!', '🎉 The Captain surrenders!'),
  winLine: quoted(
    'از بلندی می‌ترسم. طلا کشتی رو پایین نگه می‌داشت. ببخشید.',
    "I'm scared of heights. The gold kept the ship low. Sorry.",
  ),
  winNote: restored(
    'گنج برگشت و کشتی روی زمین پارکه.',
    'The treasure is back, the ship is on the ground.',
    ['دهکده‌ی اسباب‌بازی', 'Toy Village'],
  ),
  loseLine: lost('تفنگ رو پر کن و سپر بگیر.', 'Load bullets and grab a shield.'),
};

const BEAR: ArenaBossConfig = {
  id: 'c4-bear',
  kind: 'bear',
  scale: 1.7,
  hp: 20,
  theme: 'toyland',
  title: makeText('خرسِ بدخلق', 'The Grumpy Bear'),
  subtitle: makeText('باسِ دهکده‌ی اسباب‌بازی', 'Toy Village boss'),
  intro: intro(
    'خرس این همه اسباب‌بازی داره، ولی هم‌بازی نداره.',
    'The bear has all the toys, and nobody to play with.',
  ),
  taunt: taunt(
    ['خرس', 'Bear'],
    'تنهایی قایم‌باشک بازی می‌کنم. همیشه هم می‌برم!',
    'I play hide-and-seek alone. And I always win!',
  ),
  phase2Line: makeText('خوابم نمیاد! اصلاً هم خوابم نمیاد.', "I'm not tired! Not tired at all."),
  finale: {
    word: ['دوست', 'friend', 'بازی', 'play'],
    prompt: makeText(
      'خرس نشسته و قهر کرده. یه حرف مهربون بهش بزن:  print("دوست")',
      'The bear sits and sulks. Tell him something kind:  print("friend")',
    ),
    done: makeText(
      'با من؟ راست می‌گی؟ پس این دفعه تو چشم بذار!',
      'With me? Really? Then this time you count!',
    ),
  },
  winTitle: makeText('🎉 خرس دوستِ ما شد!', '🎉 The bear is our friend!'),
  winLine: quoted(
    'ببخشید. بلد نبودم بگم «منم بازی؟»',
    'Sorry. I never dared to ask, ‘Can I play, too?’',
  ),
  winNote: restored(
    'اسباب‌بازی‌ها آزادن و خرس هم بازیه.',
    'The toys are free, and the bear may join in.',
    ['سرزمینِ یخ', 'Ice Land'],
  ),
  loseLine: lost('پرش رو باز کن. حمله که کرد، جاخالی بده.', 'Unlock the jump to dodge his charge.'),
};

const PENGUIN_KING: ArenaBossConfig = {
  id: 'c5-penguin',
  kind: 'penguinKing',
  scale: 2.4,
  hp: 22,
  theme: 'ice',
  title: makeText('شاه‌پنگوئنِ مغرور', 'The Proud Penguin King'),
  subtitle: makeText('باسِ سرزمینِ یخ', 'Ice Land boss'),
  intro: intro(
    'ماهی‌ها زیر یخ گیر کرده‌ن و شاه روش نمایش می‌ده. مواظب باش، لیزه!',
    "The fish are stuck under the king's ice show. Careful, it's slippery!",
  ),
  taunt: taunt(
    ['شاه‌پنگوئن', 'Penguin King'],
    'ممنون، ممنون! هنوز شروع نکرده‌م؟',
    "Thank you, thank you! Haven't I begun yet?",
  ),
  phase2Line: makeText('بهترین حرکتم رو ببین!', 'And now, my best trick!'),
  finale: {
    word: ['آفرین', 'bravo', 'clap', 'دست'],
    prompt: makeText(
      'شاه غمگینه. تا حالا صدای دست نشنیده. براش دست بزن:  print("آفرین")',
      'The king is sad. He has never heard a clap. Clap for him:  print("bravo")',
    ),
    reply: makeText('👏👏👏 دست زدی!', '👏👏👏 You clapped!'),
    miss: makeText(
      'این که دست زدن نبود… امتحان کن: print("آفرین")',
      'That wasn’t a clap… try: print("bravo")',
    ),
    done: makeText(
      'شنیدم، شنیدم! بیا، این هم رودخونه‌تون.',
      'I heard it! Here, have the river back.',
    ),
  },
  winTitle: makeText('🎉 رودخونه دوباره آب شد!', '🎉 The river flows again!'),
  winLine: quoted(
    'فکر می‌کردم کسی نمایشم رو دوست نداره. ببخشید.',
    'I thought nobody liked my show. Sorry.',
  ),
  winNote: restored('یخ آب شد و ماهی‌ها آزادن.', 'The ice has melted, the fish are free.', [
    'شهرِ زیرِ آب',
    'the Underwater City',
  ]),
  loseLine: lost('زمین لیزه، زودتر ترمز کن.', 'The floor is slippery, stop early.'),
};

const OCTOPUS: ArenaBossConfig = {
  id: 'c6-octopus',
  kind: 'octopus',
  scale: 2.2,
  hp: 20,
  theme: 'sea',
  phase2Bolts: 3,
  title: makeText('اختاپوسِ فراموشکار', 'The Forgetful Octopus'),
  subtitle: makeText('باسِ شهرِ زیرِ آب', 'Underwater City boss'),
  intro: intro(
    'اختاپوس چراغ‌های شهر رو برد که برق بندازه، ولی گمشون کرد.',
    'The octopus took the lights to polish them, and lost them.',
  ),
  taunt: taunt(
    ['اختاپوس', 'Octopus'],
    'چراغ؟ کدوم چراغ؟ تو کی بودی؟',
    'Lights? What lights? Who are you again?',
  ),
  phase2Line: makeText(
    'حباب، حباب، حباب! چند تا شد؟',
    'Bubble, bubble, bubble! How many was that?',
  ),
  finale: {
    word: ['چراغ = 3', 'light = 3'],
    mode: 'variable',
    effect: 'lightsUp',
    prompt: makeText(
      'اختاپوس گیج شده. یه متغیر بهش بده تا یادش بمونه:  چراغ = 3',
      'The octopus is muddled. Give him a variable to remember:  light = 3',
    ),
    reply: makeText('💡 یادش اومد!', '💡 He remembers!'),
    miss: makeText(
      'این که یه متغیر نبود… امتحان کن: چراغ = 3  یا  light = 3',
      'That wasn’t a variable… try: light = 3',
    ),
    done: makeText('یادم اومد! توی دست‌های خودم بودن.', 'I remember! They were in my own arms.'),
  },
  winTitle: makeText('🎉 شهرِ زیرِ آب روشن شد!', '🎉 The underwater city is bright again!'),
  winLine: quoted(
    'ببخشید. این رو گفته بودم؟ پس دوباره ببخشید.',
    'Sorry. Did I say that? Then sorry again.',
  ),
  winNote: restored('شهر دوباره روشنه.', 'The city is bright again.', [
    'بیابانِ آهن‌قراضه',
    'the Scrapyard Desert',
  ]),
  loseLine: lost(
    'حباب‌ها سه‌تایی میان. از وسطشون بپر.',
    'The bubbles come in threes. Jump through the gap.',
  ),
};

const RUSTY: ArenaBossConfig = {
  id: 'c7-rusty',
  kind: 'rustyRobot',
  scale: 2.6,
  hp: 24,
  theme: 'scrap',
  phase2Grow: 1.4,
  title: makeText('ربات‌ِ زنگ‌زده‌ی غول‌پیکر', 'The Rusty Giant Robot'),
  subtitle: makeText('باسِ بیابانِ آهن‌قراضه', 'Scrap Desert boss'),
  intro: intro(
    'قطعه‌های ربات‌کوچولوها رو به خودش پیچ کرده تا قیژقیژ نکنه.',
    "He wears the tiny bots' parts, so as not to squeak.",
  ),
  taunt: taunt(['ربات', 'Robot'], 'قیژ. من نبودم!', "Squeak. That wasn't me!"),
  phase2Line: makeText('حالا بزرگ‌ترم! قیییژ.', "Now I'm bigger! Squeeeak."),
  finale: {
    word: ['repeat 3 { باز_کن }', 'repeat 3 { unscrew }'],
    mode: 'unscrew',
    count: 3,
    prompt: makeText(
      'وایساد، ولی سه تا قطعه هنوز بهش وصله. بازشون کن:  repeat 3 { باز_کن }',
      'He has stopped. Three plates are still screwed on. Take them off:  repeat 3 { unscrew }',
    ),
    reply: makeText('🔧 همه‌ی قطعه‌ها باز شدن!', '🔧 All the plates are off!'),
    miss: makeText(
      'پیچ‌گوشتی این‌جوری کار نمی‌کنه… امتحان کن: repeat 3 { باز_کن }',
      'That’s not how the screwdriver works… try: repeat 3 { unscrew }',
    ),
    done: makeText(
      'قطعه‌ها رفتن پیش صاحب‌هاشون! گوش کن… هیچ صدایی نمیاد.',
      'The parts fly home! And listen… no squeak.',
    ),
  },
  winTitle: makeText('🎉 قطعه‌ها برگشتن!', '🎉 The parts are back!'),
  winLine: quoted(
    'هرچی قطعه بیشتر، قیژقیژ بیشتر! ببخشید. روغن داری؟',
    'The more parts, the more squeak. Sorry. Got any oil?',
  ),
  winNote: restored('ربات‌کوچولوها قطعه‌هاشون رو پس گرفتن.', 'The tiny bots have their parts back.', [
    'ایستگاهِ ماه',
    'the Moon Station',
  ]),
  loseLine: lost(
    'وقتی بزرگ می‌شه، حمله می‌کنه. از روش بپر.',
    'When he grows he charges. Jump over him.',
  ),
};

const SHADOW: ArenaBossConfig = {
  id: 'c8-shadow',
  kind: 'shadow',
  scale: 2.6,
  hp: 30,
  theme: 'moon',
  phase2Split: true,
  allies: ['wolf', 'captain', 'bear', 'penguinKing'],
  title: makeText('سایه‌ی بزرگ', 'The Big Shadow'),
  subtitle: makeText('باسِ آخر — ایستگاهِ ماه', 'Final boss — the Moon Station'),
  intro: intro(
    'همه از این سایه می‌ترسیدن. حالا دوست‌های قدیمیت اومدن کمکت.',
    'They all feared this shadow. Now your old friends are here to help.',
  ),
  taunt: taunt(
    ['سایه', 'Shadow'],
    'جلو نیا، من ترسناکم! فکر کنم.',
    "Stay away, I'm scary! I think.",
  ),
  phase2Line: makeText('چراغ‌ها خاموش! حالا دو تا شدم.', 'Lights out! Now there are two of me.'),
  finale: {
    word: ['تنها نیستی', 'not alone', 'دوست', 'friend'],
    effect: 'whiteBot',
    prompt: makeText(
      'سایه کوچیک شده و گریه می‌کنه. بهش بگو:  print("تنها نیستی")',
      'The Shadow has shrunk and is crying. Tell it:  print("not alone")',
    ),
    reply: makeText('💛 سایه سرش رو بلند کرد…', '💛 The Shadow looked up…'),
    miss: makeText(
      'سایه هنوز گریه می‌کنه… امتحان کن: print("تنها نیستی")',
      'The Shadow is still crying… try: print("not alone")',
    ),
    done: makeText(
      'راست می‌گی؟ چراغ پشتم بود. خودم همین‌قدرم.',
      'Really? The lamp was behind me. This is all I am.',
    ),
  },
  epilogue: [
    makeText('بکسی برمی‌گرده به برجش.', 'Bexi goes home to her tower.'),
    makeText(
      'همه هدیه آورده‌ن، شاهِ قلابی هم فلفل. همه عطسه می‌کنن، اون تعظیم می‌کنه. ربات سفید کوچولو هم وسطشونه.',
      'They all bring presents. The False King brings pepper. They sneeze, he bows. In the middle sits the small white robot.',
    ),
    makeText('دیگه هیچ‌کس توی تاریکی تنها نمی‌مونه.', 'Nobody is left alone in the dark again.'),
  ],
  winTitle: makeText('🎉 پایانِ ماجرا: تنها نیستی!', '🎉 The end: you are not alone!'),
  winLine: quoted(
    'من فقط دست تکون می‌دادم. ببخشید که ترسیدید.',
    'I was only waving. Sorry I scared you.',
  ),
  winNote: makeText(
    'مأموریت تموم شد. همه با هم برمی‌گردیم.',
    "Mission complete. We're all going home together.",
  ),
  loseLine: lost(
    'توی تاریکی دو تا سایه شلیک می‌کنن. روی ماه بلندتر می‌پری.',
    'In the dark two shadows shoot. On the moon you jump higher.',
  ),
};

/** By the scene id of their level. */
export const ARENA_BOSSES: Readonly<Record<string, ArenaBossConfig>> = Object.fromEntries(
  [WOLF, CAPTAIN, BEAR, PENGUIN_KING, OCTOPUS, RUSTY, SHADOW].map((boss) => [boss.id, boss]),
);
