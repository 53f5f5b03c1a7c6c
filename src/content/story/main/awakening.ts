/** The first steps: the board breaks, and Bexi learns to speak and to steer. */
import type { StoryScene } from '../story.ts';
import { paintTask } from './tasks.ts';
import { mainWorld } from './world.ts';

export const AWAKENING_SCENES: readonly StoryScene[] = [
  {
    id: 'op-00a',
    act: 0,
    kind: 'cinematic',
    background: 'sprites/story/opening-peaceful.svg',
    title: { fa: 'خونه‌ی شطرنجی', en: 'The board home' },
    dialogue: [
      {
        speaker: 'narrator',
        beat: 'pause',
        fa: 'یکی بود، یکی نبود. یه خونه بود که کف اتاقش صفحه‌ی شطرنج بود.',
        en: 'Once upon a time there was a house, and its floor was a chess board.',
      },
      {
        speaker: 'grandma',
        fa: 'بیا پیشم بشین، بکسی جان. چای ریختم، دو تا استکان.',
        en: 'Come and sit with me, Bexi dear. I have poured the tea. Two glasses.',
      },
      {
        speaker: 'bexi',
        beat: 'whisper',
        fa: 'دو تا؟ اون یکی... مال کی؟',
        en: 'Two? The other one... whose?',
      },
      {
        speaker: 'grandma',
        beat: 'silence',
        fa: 'عینکم کو، عزیزم؟ آها، روی سرمه.',
        en: 'Where are my glasses, dear? Ah. On my head.',
      },
      {
        speaker: 'narrator',
        fa: 'به این سؤال جواب نمی‌ده. هیچ‌وقت نمی‌ده.',
        en: "She doesn't answer that question. She never does.",
      },
      {
        speaker: 'narrator',
        beat: 'pause',
        fa: 'بکسی امروز شمردن یاد گرفته. امشب می‌خواد تا بیست بشمره.',
        en: 'Today Bexi has learned to count. Tonight she wants to get to twenty.',
      },
    ],
  },
  {
    id: 'op-00b',
    act: 0,
    kind: 'cinematic',
    background: 'sprites/story/opening-shatter.svg',
    title: { fa: 'صفحه شکست…', en: 'The board shattered…' },
    dialogue: [
      {
        speaker: 'narrator',
        beat: 'pause',
        fa: 'شب شده. بکسی تنها وسط صفحه نشسته.',
        en: 'It is night. Bexi sits in the middle of the board, all by herself.',
      },
      {
        speaker: 'bexi',
        beat: 'whisper',
        fa: '...هجده، نوزده، بیست.',
        en: '...eighteen, nineteen, twenty.',
      },
      {
        speaker: 'narrator',
        beat: 'shock',
        fa: 'ترق! یه چیزی از زیر صفحه می‌پره بیرون.',
        en: 'Crack! Something jumps up from under the board.',
      },
      {
        speaker: 'narrator',
        beat: 'cry',
        fa: 'خونه هشتاد تکه می‌شه. تکه‌ها می‌پرن توی باغ، توی ده، تا پشت کوه.',
        en: 'Home bursts into eighty pieces. They fly into the garden, into the village, behind the mountain.',
      },
      {
        speaker: 'narrator',
        beat: 'silence',
        fa: 'بعد همه‌جا ساکت می‌شه.',
        en: 'Then everything is quiet.',
      },
      {
        speaker: 'didirud',
        beat: 'whisper',
        fa: 'تموم شد؟ می‌شه از زیر فرش بیام بیرون؟',
        en: 'Is it over? May I come out from under the carpet?',
      },
      {
        speaker: 'didirud',
        fa: 'غصه نخور. تکه‌ها گم نشدن، فقط جای دیگه‌ان. با هم جمعشون می‌کنیم!',
        en: "Don't be sad. The pieces aren't lost, they are just somewhere else. We'll gather them up together!",
      },
      {
        speaker: 'narrator',
        beat: 'pause',
        fa: 'بکسی که کاری نکرده. فقط شمرده.',
        en: 'And all that Bexi did was count.',
      },
    ],
  },
  {
    id: 'sc-00b',
    act: 1,
    kind: 'cinematic',
    background: 'sprites/story/opening-shatter.svg',
    title: { fa: 'اولین نگاه', en: 'First sight' },
    dialogue: [
      {
        speaker: 'narrator',
        beat: 'pause',
        fa: 'بکسی سرش رو بلند می‌کنه. از خونه فقط یه در مونده.',
        en: 'Bexi looks up. All that is left of the house is its door.',
      },
      { speaker: 'bexi', beat: 'whisper', fa: 'خونه... کو؟', en: 'Home... where?' },
      {
        speaker: 'didirud',
        fa: 'دیدی؟ داری حرف می‌زنی! روزی چند تا کلمه، کم‌کم قصه هم می‌گی.',
        en: "Hear that? You're talking! A few more words a day, and you'll soon be telling stories.",
      },
      {
        speaker: 'didirud',
        fa: 'من راه رو نشونت می‌دم. فقط نذار دنبال پروانه‌ها برم.',
        en: "I'll show you the way. Just don't let me run after butterflies.",
      },
      {
        speaker: 'narrator',
        fa: 'هر بار به یکی کمک کنن، یه تکه از خونه برمی‌گرده.',
        en: 'Each time they help somebody, a piece of home comes back.',
      },
    ],
  },
  {
    id: 'sc-A1',
    act: 1,
    kind: 'arcade',
    background: 'sprites/story/garden-day.svg',
    title: { fa: 'اولین قدم — راهت رو پیدا کن', en: 'First move — find your path' },
    dialogue: [
      {
        speaker: 'butterfly',
        fa: 'سلام! من ته باغم. حواست به پیچ‌های راه باشه.',
        en: "Hello! I'm at the end of the garden. Mind the bends.",
      },
      {
        speaker: 'didirud',
        fa: 'دکمه‌ی «جلو» رو بزن. یه بار، یه قدم.',
        en: 'Press "Fwd". One press, one step.',
      },
      {
        speaker: 'didirud',
        fa: '«چپ» و «راست» فقط می‌چرخوننت. بعدش باز باید بری جلو.',
        en: '"Left" and "Right" only turn you. After that you still have to go forward.',
      },
      {
        speaker: 'butterfly',
        fa: 'اگه به دیوار خوردی، عیب نداره. دیوارها عادت دارن.',
        en: 'Bumped into a wall? Never mind. The walls are used to it.',
      },
    ],
    challenge: {
      world: mainWorld(`
        >.#.
        .#..
        ...*
      `),
      goal: { kind: 'reachTarget' },
    },
    outro: [
      {
        speaker: 'butterfly',
        fa: 'رسیدی! این‌ها اولین قدم‌هات بود.',
        en: 'You made it! Those were your first steps.',
      },
      {
        speaker: 'didirud',
        fa: 'این هم اولین تکه! زیر یه گلدون بود، برای این‌که کج نشه.',
        en: "And there's the first piece! It was under a flower pot, to keep it straight.",
      },
    ],
  },
  {
    id: 'sc-A2',
    act: 1,
    kind: 'arcade',
    background: 'sprites/story/garden-day.svg',
    title: { fa: '🦋 برو پیش پروانه', en: '🦋 Go to the butterfly' },
    dialogue: [
      {
        speaker: 'butterfly',
        fa: 'بال‌هام خیس شبنمه. یه کم پیشم می‌مونی تا خشک بشن؟',
        en: 'My wings are wet with dew. Will you stay with me till they are dry?',
      },
      {
        speaker: 'didirud',
        fa: 'من هم میام! نه، من... جلوی خودم رو می‌گیرم. تو برو.',
        en: "I'll come too! No. I'm being... strong. You go.",
      },
    ],
    challenge: {
      world: mainWorld(`
        >.#.
        ....
        ...*
      `),
      goal: { kind: 'reachTarget' },
    },
    outro: [
      {
        speaker: 'butterfly',
        fa: 'چه گرمی! کنار تو آدم زود خشک می‌شه.',
        en: 'How warm you are! Next to you, one dries in no time.',
      },
    ],
  },
  {
    id: 'sc-A3',
    act: 1,
    kind: 'arcade',
    background: 'sprites/story/garden-day.svg',
    title: { fa: '🐌 حلزون خوش‌شانس', en: '🐌 Lucky the snail' },
    dialogue: [
      {
        speaker: 'narrator',
        fa: 'ته باغ یه نفر داره یه چیز مهم می‌گه. خیلی یواش.',
        en: 'At the end of the garden somebody is saying something important. Very slowly.',
      },
      { speaker: 'snail', fa: 'من... یه... تکه... پیدا...', en: 'I... have... found... a...' },
      {
        speaker: 'didirud',
        fa: 'تا برسی، شاید جمله‌اش هم برسه به آخر!',
        en: 'By the time you get there, he may have got to the end of his sentence!',
      },
    ],
    challenge: {
      world: mainWorld(`
        >.#.
        .#..
        ...*
      `),
      goal: { kind: 'reachTarget' },
    },
    outro: [
      {
        speaker: 'snail',
        fa: '...کردم. وای، چه زود رسیدی!',
        en: '...piece. My, that was quick of you!',
      },
    ],
  },
  {
    id: 'sc-A4',
    act: 1,
    kind: 'arcade',
    background: 'sprites/story/garden-day.svg',
    title: { fa: '🌷 سه تا گل قشنگ', en: '🌷 Three pretty flowers' },
    dialogue: [
      {
        speaker: 'didirud',
        fa: 'سه تا گل افتاده روی راه. یکی‌یکی برو روشون و «بردار» رو بزن.',
        en: 'Three flowers have fallen on the path. Go to each of them and press "Pick".',
      },
      {
        speaker: 'didirud',
        fa: 'من هم می‌شمرم. یک، دو... پروانه!',
        en: "I'll count. One, two... butterfly!",
      },
    ],
    challenge: {
      world: mainWorld(`
        >gg
        ..g
      `),
      goal: { kind: 'collectAllItems' },
    },
    outro: [
      {
        speaker: 'butterfly',
        fa: 'سه تا! حالا بوشون تا خونه‌ی من هم میاد.',
        en: 'Three! Just enough for me to smell them from home.',
      },
    ],
  },
  {
    id: 'sc-Ai1',
    act: 1,
    kind: 'cinematic',
    background: 'sprites/story/garden-day.svg',
    title: { fa: 'یه نفس عمیق', en: 'A deep breath' },
    dialogue: [
      {
        speaker: 'didirud',
        fa: 'یه کم بشینیم؟ من همیشه بعد از راه رفتن خسته می‌شم. قبلش هم.',
        en: 'Shall we sit down? I always get tired after a walk. Before one, too.',
      },
      { speaker: 'bexi', fa: 'این‌جا... قشنگه.', en: "It's nice... here." },
      {
        speaker: 'didirud',
        beat: 'whisper',
        fa: 'هیس. گوش کن. باغ هم داره نفس می‌کشه.',
        en: 'Shh. Listen. The garden is breathing, too.',
      },
    ],
  },
  {
    id: 'sc-A5',
    act: 1,
    kind: 'arcade',
    background: 'sprites/story/garden-day.svg',
    title: { fa: '🐦 پرنده‌ی نقاش', en: '🐦 The painter bird' },
    dialogue: [
      {
        speaker: 'bird',
        fa: 'چهار تا خونه می‌خوام، بنفش! نقاش‌ها هیچ‌وقت نمی‌گن چرا.',
        en: 'I need four tiles, in purple! Painters never say why.',
      },
      {
        speaker: 'didirud',
        fa: 'هر جا وایسادی، دکمه‌ی «رنگ» همون‌جا رو رنگ می‌کنه.',
        en: 'The "Paint" button paints the tile you stand on.',
      },
    ],
    challenge: {
      ...paintTask(
        'purple',
        `
        @pp
        ..p
      `,
      ),
    },
    outro: [
      {
        speaker: 'bird',
        fa: 'شاهکاره! حالا از بالا می‌بینم خونه‌ام کجاست.',
        en: 'A masterpiece! Now I can see from above where I live.',
      },
    ],
  },
  {
    id: 'sc-A6',
    act: 1,
    kind: 'arcade',
    background: 'sprites/story/garden-day.svg',
    title: { fa: '🐰 یه هویج برای خرگوش', en: '🐰 A carrot for the rabbit' },
    dialogue: [
      {
        speaker: 'rabbit',
        fa: 'هویجم قل خورد و رفت! من ته راه منتظرم، با قاشق.',
        en: "My carrot has rolled away! I'm waiting at the end of the path, with a spoon.",
      },
      {
        speaker: 'didirud',
        fa: 'اول هویج رو بردار، بعد برو پیشش. گازش هم نزن.',
        en: 'Pick up the carrot first, then go to him. And no nibbling.',
      },
    ],
    challenge: {
      world: mainWorld(`
        >#..
        ..g.
        ...*
      `),
      goal: { kind: 'reachTargetAndCollect' },
    },
    outro: [
      {
        speaker: 'rabbit',
        fa: 'ممنون! این تکه رو بگیر. روش هویج خرد می‌کردم.',
        en: 'Thank you! Take this piece. It was my chopping board.',
      },
    ],
  },
  {
    id: 'sc-A7',
    act: 1,
    kind: 'arcade',
    background: 'sprites/story/garden-day.svg',
    title: { fa: '🌳 جنگل کوچولو', en: '🌳 The little forest' },
    dialogue: [
      {
        speaker: 'didirud',
        fa: 'این‌جا جنگله. خب، یه درخته. ولی خیلی جدیه.',
        en: "This is the forest. All right, it's one tree. But a very serious one.",
      },
      {
        speaker: 'didirud',
        fa: 'از کنارش رد شو، من پشتت میام.',
        en: "Go round it. I'm right behind you.",
      },
    ],
    challenge: {
      world: mainWorld(`
        >#.
        ...
        ..*
      `),
      goal: { kind: 'reachTarget' },
    },
    outro: [
      {
        speaker: 'didirud',
        fa: 'نترسیدیم! یعنی... تو نترسیدی.',
        en: "We weren't scared! I mean... you weren't.",
      },
    ],
  },
  {
    id: 'sc-A8',
    act: 1,
    kind: 'arcade',
    background: 'sprites/story/garden-day.svg',
    title: { fa: '🌊 پل زیگزاگ', en: '🌊 The zigzag bridge' },
    dialogue: [
      {
        speaker: 'narrator',
        fa: 'یه جوی آب وسط راهه. بکسی یه قدم عقب می‌ره.',
        en: 'There is a little stream across the path. Bexi takes one step back.',
      },
      {
        speaker: 'didirud',
        fa: 'لازم نیست نگاهش کنی. فقط جای خشک رو نگاه کن.',
        en: "You don't have to look at it. Just look at the part that is dry.",
      },
    ],
    challenge: {
      world: mainWorld(`
        ..~..
        >.~.*
        .....
      `),
      goal: { kind: 'reachTarget' },
    },
    outro: [
      {
        speaker: 'didirud',
        fa: 'دیدی؟ آب همون‌جا موند که بود.',
        en: 'See? The water stayed where it was.',
      },
    ],
  },
  {
    id: 'sc-Ai2',
    act: 1,
    kind: 'cinematic',
    background: 'sprites/story/garden-day.svg',
    title: { fa: 'صدای آبشار', en: 'Waterfall sound' },
    dialogue: [
      {
        speaker: 'narrator',
        beat: 'pause',
        fa: 'پشت باغ یه آبشاره. بکسی خیلی عقب‌تر از بقیه وایمیسته.',
        en: 'Behind the garden there is a waterfall. Bexi stays well behind the others.',
      },
      {
        speaker: 'bexi',
        fa: 'از این‌جا هم... خوب می‌شنوم.',
        en: 'I can hear it very well... from here.',
      },
      {
        speaker: 'didirud',
        fa: 'خیس نشدن که عیب نیست. من تمام عمرم همین کار رو کردم.',
        en: "There's nothing wrong with staying dry. I've done it all my life.",
      },
    ],
  },
  {
    id: 'sc-A9',
    act: 1,
    kind: 'arcade',
    background: 'sprites/story/garden-day.svg',
    title: { fa: '🍎 دو تا سیب برای مادربزرگ', en: '🍎 2 apples for grandma' },
    dialogue: [
      {
        speaker: 'grandma',
        fa: 'دو تا سیب از سبدم افتاده، عزیزم. می‌بینی‌شون؟ عینکم پیدا نیست.',
        en: "Two apples fell out of my basket, dear. Can you see them? I can't find my glasses.",
      },
      { speaker: 'bexi', fa: 'روی... سرتونه.', en: 'On your... head.' },
    ],
    challenge: {
      world: mainWorld(`
        >g.
        ..g
      `),
      goal: { kind: 'collectAllItems' },
    },
    outro: [
      {
        speaker: 'grandma',
        fa: 'سیب‌ها؟ نه، عینک! تو از همه‌مون بهتر می‌بینی.',
        en: 'The apples? No, the glasses! You have better eyes than all of us.',
      },
    ],
  },
  {
    id: 'sc-A10',
    act: 1,
    kind: 'arcade',
    background: 'sprites/story/garden-day.svg',
    title: { fa: '🎨 خونه‌ی حلزون', en: '🎨 The snail’s house' },
    dialogue: [
      { speaker: 'snail', fa: 'خونه‌ام... رنگ... می‌خواد.', en: 'My house... needs... paint.' },
      {
        speaker: 'didirud',
        fa: 'چهار تا خونه، نارنجی. زود باش، قبل از این‌که جمله‌ی بعدی رو شروع کنه!',
        en: 'Four tiles, in orange. Quick, before he starts another sentence!',
      },
    ],
    challenge: {
      ...paintTask(
        'orange',
        `
        @p
        pp
      `,
      ),
    },
    outro: [
      {
        speaker: 'snail',
        fa: 'حالا... از دور... هم پیداش می‌کنم.',
        en: "Now... I'll find it... from far away.",
      },
    ],
  },
  {
    id: 'sc-A11',
    act: 1,
    kind: 'arcade',
    background: 'sprites/story/garden-day.svg',
    title: { fa: '🎉 جشن دوست‌ها', en: '🎉 Friends’ celebration' },
    dialogue: [
      {
        speaker: 'rabbit',
        fa: 'امشب جشن داریم! سه تا شیرینی سر راهه، بیارشون.',
        en: "We're having a party tonight! There are three cakes on the way. Bring them along.",
      },
      {
        speaker: 'bird',
        fa: 'من هم آواز می‌خونم. از همین حالا ببخشید.',
        en: "And I'll sing. Sorry in advance.",
      },
    ],
    challenge: {
      world: mainWorld(`
        >ggg
        ...*
      `),
      goal: { kind: 'reachTargetAndCollect' },
    },
    outro: [
      {
        speaker: 'rabbit',
        fa: 'به افتخار بکسی! اولین جمله‌ی کاملش رو گفت: «من هم شیرینی می‌خوام.»',
        en: 'To Bexi! She has just said her first whole sentence: “I want some cake, too.”',
      },
      {
        speaker: 'didirud',
        fa: 'من یه جای نشستن پیدا کردم! چهارگوش، یه کم سفت، روی گاری نونوا. خُررر... پُف...',
        en: "I've found a seat! Square, a bit hard, on the baker's cart. Snore...",
      },
    ],
  },
];
