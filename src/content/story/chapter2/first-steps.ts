/**
 * The house breaks again, and nobody minds: by hand first, then with blocks.
 */

import { storySolution } from '../sample-solutions.ts';
import { MOVE_BLOCKS } from './block-sets.ts';
import type { ChapterScene } from './tasks.ts';
import { deliveryTask, goalTask, paintTask } from './tasks.ts';

/**
 * Holds the chapter's opening scenes as plain data, in story order: one cinematic with dialogue
 * only, then arcade scenes steered by buttons, then grid challenges solved with blocks. A task
 * builder turns a goal, a text map and a legend for its symbols into the base of a challenge, and
 * the scene spreads that first, so a key written after it wins over one of the same name. Block
 * scenes also carry allowed blocks and a worked solution, which must change together with the map:
 * in r1-blocks-intro the start is column 0 and the star column 5, hence five forwards.
 */
export const FIRST_STEPS_SCENES: readonly ChapterScene[] = [
  {
    id: 'r1-shatter',
    kind: 'cinematic',
    background: 'sprites/story/r1-shatter.svg',
    title: { fa: 'خونه‌تکونی', en: 'A good shake' },
    inlineCast: true,
    dialogue: [
      {
        speaker: 'narrator',
        beat: 'pause',
        fa: 'دو هفته مونده به عید و هفت تا مهمون تو راهن. مادربزرگ داره خونه رو می‌تکونه.',
        en: 'New Year comes in spring here. In two weeks there will be seven guests, so Grandma is shaking the house clean.',
      },
      {
        speaker: 'grandma',
        fa: 'فرش، پرده، بالش… همه رو خوب بتکون، عزیزم.',
        en: 'Carpets, curtains, cushions… shake them all well, dear.',
      },
      { speaker: 'grandma', fa: 'پشمک هم می‌ره حموم.', en: 'And Didirud gets a bath.' },
      {
        speaker: 'narrator',
        beat: 'pause',
        fa: 'یه چیز خاکستری یواش از در می‌ره بیرون. یه بالش سفت و یه کیسه نُقل هم باهاشه.',
        en: 'Something grey slips out of the door. It has a hard cushion with it, and a bag of sugared almonds.',
      },
      {
        speaker: 'narrator',
        beat: 'shock',
        fa: 'خونه‌شون یه صفحه‌ی شطرنجه. مادربزرگ گوشه‌اش رو می‌گیره. یک، دو، سه… تَق! باز هم ریخت.',
        en: 'Their home is a chess board. Grandma takes it by the corner. One, two, three… crack! It has come apart. Again.',
      },
      {
        speaker: 'grandma',
        fa: 'اِ. زیادی تکوندم. عینکم کو؟',
        en: 'Oh. I shook too hard. Where are my glasses?',
      },
      {
        speaker: 'bexi',
        fa: 'غصه نخورید، مادربزرگ. این دفعه دیگه بلدیم!',
        en: "Don't worry, Grandma. This time we know how it goes!",
      },
    ],
  },
  {
    id: 'r1-carrot',
    kind: 'arcade',
    background: 'sprites/story/garden-day.svg',
    title: { fa: 'یه هویج برای خرگوش', en: 'A carrot for the rabbit' },
    dialogue: [
      {
        speaker: 'narrator',
        beat: 'pause',
        fa: 'تکه‌های خونه همه‌جا پخشن. یکی‌شون کنار هویج خرگوشه.',
        en: "The pieces of the house lie everywhere. One is beside the rabbit's carrot.",
      },
      {
        speaker: 'rabbit',
        fa: 'اون هویج منه. ولی توی علف‌ها گم می‌شم.',
        en: 'That carrot is mine. But I get lost in the grass.',
      },
      {
        speaker: 'bexi',
        fa: 'من می‌رم سراغش. تو دکمه‌ها رو بزن!',
        en: "I'll go and find it. You press the buttons!",
      },
      {
        speaker: 'rabbit',
        fa: 'از هر طرف که دوست داری. راه زیاده.',
        en: 'Go any way you like. There are plenty.',
      },
    ],
    challenge: {
      ...goalTask(
        'reachTarget',
        `
        ........
        ........
        ........
        ........
        ........
        ........
        .......C
        ^A......
      `,
        { C: ['carrot', 'target'], A: 'rabbit' },
      ),
      hint: {
        fa: 'از روی علف‌ها برو تا هویج. دیواری سر راه نیست.',
        en: 'Cross the grass to the carrot. There are no walls in the way.',
      },
    },
    outro: [
      {
        speaker: 'bexi',
        fa: 'این هم هویجت. زیرش یه تکه از خونه‌ی ما بود!',
        en: "Here's your carrot. And under it was a piece of our house!",
      },
      {
        speaker: 'rabbit',
        fa: 'پس اون چیز سفت این بود. نزدیک بود گازش بزنم.',
        en: 'So that was the hard thing. I nearly bit it.',
      },
      {
        speaker: 'narrator',
        beat: 'pause',
        fa: 'یه تکه پیدا شد. بقیه کجان؟',
        en: 'One piece is back. Where are the others?',
      },
    ],
  },
  {
    id: 'r1-puddle',
    kind: 'arcade',
    background: 'sprites/story/river-bridge.svg',
    title: { fa: 'دور چاله‌ی آب', en: 'Around the puddle' },
    dialogue: [
      {
        speaker: 'snail',
        fa: 'منم عید دعوتم؟ پس بهتره عجله کنم.',
        en: "I'm invited for New Year, too? Then I'd better hurry.",
      },
      {
        speaker: 'bexi',
        fa: 'منم می‌رم سراغ اون تکه. ولی نه از توی آب!',
        en: "And I'll fetch that piece. But not through the water!",
      },
    ],
    challenge: {
      ...goalTask(
        'reachTarget',
        `
        ........
        ........
        ........
        ........
        >..~~~.*
        ........
        ........
        ........
      `,
      ),
      hint: {
        fa: 'آب رو دور بزن: یه ردیف برو بالا یا پایین، بعد برگرد.',
        en: 'Go round the water: one row up or down, and back again behind it.',
      },
    },
    outro: [
      {
        speaker: 'narrator',
        beat: 'pause',
        fa: 'تکه زیر یه برگ خیس بود. حلزون هم راه افتاده. تا حالا اندازه‌ی یه کفش رفته.',
        en: 'The piece was under a wet leaf. The snail is on his way, too. So far he has come the length of one shoe.',
      },
    ],
  },
  {
    id: 'r1-flower',
    kind: 'arcade',
    background: 'sprites/story/garden-day.svg',
    title: { fa: 'یه گل برای گلدون', en: 'A flower for the vase' },
    dialogue: [
      {
        speaker: 'butterfly',
        fa: 'این گلدون روی یه تکه‌ی سیاه وایساده. طفلکی خالیه.',
        en: "That vase stands on a black piece. It's empty, poor thing.",
      },
      {
        speaker: 'bexi',
        fa: 'پس اول گل رو برمی‌دارم، بعد می‌برم براش.',
        en: "Then first I'll pick the flower up, and then I'll take it there.",
      },
    ],
    challenge: {
      ...goalTask(
        'reachTargetAndCollect',
        `
        ........
        ........
        ........
        ........
        ........
        >.F....V
      `,
        { F: 'flower', V: ['vase', 'target'] },
      ),
      hint: {
        fa: 'روی گل وایسا و «بردار» رو بزن. بعد برو پیش گلدون.',
        en: 'Stand on the flower and press Pick. Then go to the vase.',
      },
    },
    outro: [
      {
        speaker: 'butterfly',
        fa: 'گلدون خوشحاله و خودش رفت کنار. تکه‌ات رو بردار!',
        en: 'The vase is happy, and has moved over by itself. Take your piece!',
      },
    ],
  },
  {
    id: 'r1-apple',
    kind: 'arcade',
    background: 'sprites/story/forest-dark.svg',
    title: { fa: 'یه سیب برای سبد', en: 'An apple for the basket' },
    dialogue: [
      {
        speaker: 'bird',
        fa: 'سیب رو بذار توی سبد تا بگم چی دیدم.',
        en: "Put the apple into the basket, and I'll tell you what I saw.",
      },
    ],
    challenge: {
      ...goalTask(
        'reachTargetAndCollect',
        `
        ........
        .......B
        .A......
        ...#....
        ...#....
        ^.......
      `,
        { A: 'apple', B: ['basket', 'target'] },
      ),
      hint: {
        fa: 'اول سیب، بعد سبد. دیوار رو از بالا دور بزن.',
        en: 'First the apple, then the basket. Go round the top of the wall.',
      },
    },
    outro: [
      {
        speaker: 'bird',
        fa: 'یه گربه‌ی خاکستری دیدم که یه بالش سفت زیر بغلش بود. راستی، زیر سبد هم یه تکه هست!',
        en: "I saw a grey cat with a hard cushion under its arm. Oh, and there's a piece under the basket!",
      },
    ],
  },
  {
    id: 'r1-farmer-egg',
    kind: 'arcade',
    background: 'sprites/story/farm-sunset.svg',
    title: { fa: 'تخم‌مرغ کشاورز', en: "The farmer's egg" },
    dialogue: [
      {
        speaker: 'farmer',
        fa: 'یه تخم‌مرغ اون‌جا جا مونده. کلاهم رو هم باد برد.',
        en: "There's an egg left over there. And the wind has taken my hat.",
      },
      {
        speaker: 'bexi',
        fa: 'تخم‌مرغ رو میارم. کلاه رو هم، اگه ببینمش.',
        en: "I'll fetch the egg. And the hat, if I see it.",
      },
    ],
    challenge: {
      ...goalTask(
        'reachTargetAndCollect',
        `
        ........
        ........
        ....E...
        ........
        ........
        >......B
      `,
        { E: 'egg', B: ['basket', 'target'] },
      ),
      hint: {
        fa: 'برو بالا سراغ تخم‌مرغ، برش دار و بیا پایین تا سبد.',
        en: 'Go up to the egg, pick it up and come down to the basket.',
      },
    },
    outro: [
      {
        speaker: 'farmer',
        fa: 'کلاه نبود؟ عیب نداره. بیا، این تکه لای در بود که بسته نشه.',
        en: 'No hat? Never mind. Here, this piece was holding my door open.',
      },
    ],
  },
  {
    id: 'r1-farmer-eggs',
    kind: 'arcade',
    background: 'sprites/story/farm-sunset.svg',
    title: { fa: 'یه سبد تخم‌مرغ', en: 'A basket of eggs' },
    dialogue: [
      {
        speaker: 'farmer',
        fa: 'حالا شد دو تا! مرغ‌هام هم خونه‌تکونی کرده‌ن.',
        en: 'Now there are two! My hens have been cleaning, too.',
      },
      {
        speaker: 'bexi',
        beat: 'pause',
        fa: 'پس یکی‌یکی. توی دستم فقط یکی جا می‌شه.',
        en: 'One at a time, then. My hand only holds one.',
      },
    ],
    challenge: {
      ...goalTask(
        'reachTargetAndCollect',
        `
        ........
        .....E..
        ..E.....
        ........
        ........
        >......B
      `,
        { E: 'egg', B: ['basket', 'target'] },
      ),
      hint: {
        fa: 'یکی رو ببر تا سبد، بعد برگرد سراغ اون یکی.',
        en: 'Take one to the basket, then go back for the other.',
      },
    },
    outro: [
      {
        speaker: 'narrator',
        beat: 'pause',
        fa: 'هر دو تا سالم رسیدن. یکی‌شون داره تکون می‌خوره.',
        en: 'Both arrive in one piece. One of them is moving.',
      },
      {
        speaker: 'farmer',
        fa: 'اون یکی رو خودم نگه می‌دارم. تو هم تکه‌ات رو بگیر.',
        en: "I'll look after that one. You take your piece.",
      },
    ],
  },
  {
    id: 'r1-cat-rescue',
    kind: 'arcade',
    background: 'sprites/story/river-bridge.svg',
    title: { fa: 'نجات نبات', en: 'Rescuing Nabat' },
    dialogue: [
      {
        speaker: 'cat',
        beat: 'cry',
        fa: 'کمک! همه‌جا آبه. گربه هم که شنا بلد نیست.',
        en: "Help! There's water everywhere. And cats can't swim.",
      },
      {
        speaker: 'bexi',
        fa: 'منم بلد نیستم! صبر کن، از دورش میام.',
        en: "Nor can I! Wait, I'm coming the long way round.",
      },
      {
        speaker: 'cat',
        beat: 'pause',
        fa: 'عجله نکن. این‌جا آفتابه.',
        en: "No hurry. It's sunny here.",
      },
    ],
    challenge: {
      ...goalTask(
        'reachTarget',
        `
        ........
        .......C
        ........
        .~~~~~~.
        ........
        >.......
      `,
        { C: ['cat', 'target'] },
      ),
      hint: {
        fa: 'آب دو تا سر داره. از هر کدوم رد شی، می‌رسی بالا.',
        en: 'The water has two ends. Go round either of them, and up to her.',
      },
    },
    outro: [
      {
        speaker: 'bexi',
        fa: 'نجاتت دادم! عجیبه، اصلاً خیس نشدی.',
        en: "I saved you! Funny, you aren't wet at all.",
      },
      { speaker: 'cat', fa: 'چون خیلی خوب نجاتم دادی.', en: "That's how well you saved me." },
      {
        speaker: 'narrator',
        beat: 'pause',
        fa: 'نبات روی یه تکه‌ی گرم نشسته بود. انگار از صبح.',
        en: 'Nabat was sitting on a nice warm piece. Since morning, by the look of it.',
      },
    ],
  },
  {
    id: 'r1-cat-fish',
    kind: 'arcade',
    background: 'sprites/story/garden-day.svg',
    title: { fa: 'یه ماهی برای نبات', en: 'A fish for Nabat' },
    dialogue: [
      {
        speaker: 'cat',
        fa: 'نجات پیدا کردن آدم رو گشنه می‌کنه. اون ماهی مال کسیه؟',
        en: "Being saved makes one hungry. Is that anybody's fish?",
      },
      { speaker: 'bexi', fa: 'نمی‌دونم. برات میارمش.', en: "I don't know. I'll bring it to you." },
    ],
    challenge: {
      ...goalTask(
        'reachTargetAndCollect',
        `
        ........
        ......F.
        ........
        ........
        ........
        .C>.....
      `,
        { F: 'fish', C: ['cat', 'target'] },
      ),
      hint: {
        fa: 'ماهی رو بردار و برش گردون پیش نبات.',
        en: 'Pick the fish up and bring it back to Nabat.',
      },
    },
    outro: [
      {
        speaker: 'cat',
        beat: 'pause',
        fa: 'مال کسی بود؟ حیف شد.',
        en: "Anybody's fish? Not any more.",
      },
      {
        speaker: 'narrator',
        fa: 'زیر بشقاب ماهی یه تکه‌ی سفید بود. برق می‌زد، از بس یکی لیسش زده بود.',
        en: 'Under the plate lay a white piece. Somebody had licked it until it shone.',
      },
    ],
  },
  {
    id: 'r1-blocks-intro',
    kind: 'gridChallenge',
    background: 'sprites/story/forest-dark.svg',
    title: { fa: 'حالا با بلوک', en: 'Now with blocks' },
    dialogue: [
      {
        speaker: 'narrator',
        beat: 'pause',
        fa: 'غروب شده. بکسی خسته‌ست و انگشت تو هم همین‌طور.',
        en: "It's evening. Bexi is tired, and so is your finger.",
      },
      {
        speaker: 'butterfly',
        fa: 'چرا هر قدم رو جدا می‌گی؟ همه رو یه‌جا بچین!',
        en: 'Why tell her one step at a time? Line them all up first!',
      },
      { speaker: 'bexi', fa: 'بچینه؟ با چی؟', en: 'Line them up? What with?' },
      {
        speaker: 'butterfly',
        fa: 'با بلوک. زیر هم بذارشون، بعد «اجرا» رو بزن.',
        en: 'Blocks. Put them one under another, then press "Run".',
      },
      {
        speaker: 'bexi',
        fa: 'پس تو می‌چینی و من می‌رم. هر بلوک یه قدم.',
        en: 'So you build and I drive. One block, one step.',
      },
      {
        speaker: 'narrator',
        beat: 'pause',
        fa: 'تکه پنج قدم اون‌طرف‌تره.',
        en: 'The piece is five steps away.',
      },
    ],
    challenge: {
      ...goalTask(
        'reachTarget',
        `
        ........
        ........
        >....*..
        ........
      `,
      ),
      allowedBlocks: ['forward'],
      hint: {
        fa: 'پنج تا بلوک «جلو» زیر هم بذار.',
        en: 'Put five "forward" blocks one under another.',
      },
      solution: storySolution(`
        forward; forward; forward; forward; forward
      `),
    },
    outro: [
      {
        speaker: 'bexi',
        fa: 'پنج تا بلوک، پنج قدم! انگار فکر تو اومد توی چرخ‌های من.',
        en: 'Five blocks, five steps! It feels as if your thoughts got into my wheels.',
      },
    ],
  },
  {
    id: 'r1-blocks-turn',
    kind: 'gridChallenge',
    background: 'sprites/story/garden-day.svg',
    title: { fa: 'اولین پیچ', en: 'The first turn' },
    dialogue: [
      {
        speaker: 'butterfly',
        fa: 'گل اون بالاست، یه کم به راست.',
        en: 'The flower is up there, a little to the right.',
      },
      { speaker: 'bexi', fa: 'راستِ من؟ یا راستِ تو؟', en: 'My right? Or yours?' },
    ],
    challenge: {
      ...goalTask(
        'reachTarget',
        `
        ......
        ......
        ....F.
        ......
        ......
        ^.....
      `,
        { F: ['flower', 'target'] },
      ),
      allowedBlocks: ['forward', 'turnRight'],
      hint: {
        fa: 'برو بالا تا گل کنارت باشه. بعد بپیچ به راست.',
        en: 'Drive up until the flower is beside Bexi. Then turn right.',
      },
      solution: storySolution(`
        forward; forward; forward; right; forward; forward
        forward; forward
      `),
    },
    outro: [
      {
        speaker: 'butterfly',
        fa: 'راستِ تو. همیشه راستِ همونی که می‌پیچه. تکه هم پشت گل بود!',
        en: "Yours. It's always the right of whoever turns. And behind the flower was a piece!",
      },
    ],
  },
  {
    id: 'r1-blocks-zigzag',
    kind: 'gridChallenge',
    background: 'sprites/story/forest-dark.svg',
    title: { fa: 'زیگزاگ بین درخت‌ها', en: 'Zigzag between the trees' },
    dialogue: [
      {
        speaker: 'snail',
        fa: 'من زیگزاگ از بین درخت‌ها می‌رم. وقت زیاد دارم.',
        en: 'I zigzag between the trees. I have plenty of time.',
      },
      {
        speaker: 'bexi',
        fa: 'پس منم زیگزاگ میام. فقط یه کم تندتر.',
        en: 'Then so will I. Only a little faster.',
      },
    ],
    challenge: {
      ...goalTask(
        'reachTarget',
        `
        .......
        .......
        >.t.t.*
        .......
        .......
      `,
      ),
      allowedBlocks: ['forward', 'turnLeft', 'turnRight'],
      hint: {
        fa: 'از بالای درخت‌ها برو: یکی بالا، جلو، بعد یکی پایین.',
        en: 'Go above the trees: one step up, along, then one down again.',
      },
      solution: storySolution(`
        forward; left; forward; right; forward; forward
        forward; forward; right; forward; left; forward
      `),
    },
    outro: [
      {
        speaker: 'snail',
        fa: 'رسیدی؟ من هنوز سر درخت اولم. اون تکه مال تو.',
        en: "There already? I'm still at the first tree. The piece is yours.",
      },
    ],
  },
  {
    id: 'r1-blocks-pickup',
    kind: 'gridChallenge',
    background: 'sprites/story/farm-sunset.svg',
    title: { fa: 'باز هم تخم‌مرغ', en: 'The egg again, with blocks' },
    dialogue: [
      {
        speaker: 'farmer',
        fa: 'باز یه تخم‌مرغ! این دفعه بلوک «بردار» هم بذار.',
        en: 'Another egg! This time use the "pick up" block, too.',
      },
      {
        speaker: 'bexi',
        beat: 'pause',
        fa: 'اول می‌رسم، بعد برمی‌دارم. برعکسش نمی‌شه.',
        en: "First I get there, then I pick up. The other way round won't do.",
      },
    ],
    challenge: {
      ...goalTask(
        'reachTargetAndCollect',
        `
        .......
        >.E...B
        .......
      `,
        { E: 'egg', B: ['basket', 'target'] },
      ),
      allowedBlocks: ['forward', 'pickUp', 'putDown'],
      hint: {
        fa: 'تا تخم‌مرغ چند قدمه؟ اون‌جا «بردار». پیش سبد هم «بگذار».',
        en: 'How many steps to the egg? Pick it up there, and put it down at the basket.',
      },
      solution: storySolution(`
        forward; forward; pick_up; forward; forward; forward
        forward; put_down
      `),
    },
    outro: [
      {
        speaker: 'farmer',
        fa: 'دستت درد نکنه. این تکه زیر پایه‌ی کوتاه صندلیم بود. حالا لق می‌زنه. بزنه.',
        en: "Thank you. This piece was under my chair's short leg. Now it wobbles. Let it.",
      },
    ],
  },
  {
    id: 'r1-blocks-deliver',
    kind: 'gridChallenge',
    background: 'sprites/story/garden-day.svg',
    title: { fa: 'هویج بالا، سبد پایین', en: 'Carrot up, basket down' },
    dialogue: [
      {
        speaker: 'rabbit',
        fa: 'هویج اون بالاست، سبد این پایین، و من وسط چرتم.',
        en: "The carrot is up there. The basket is down here. And I'm in the middle of a nap.",
      },
    ],
    challenge: {
      ...goalTask(
        'reachTargetAndCollect',
        `
        ......
        ..C...
        ......
        ......
        ......
        ^....B
      `,
        { C: 'carrot', B: ['basket', 'target'] },
      ),
      allowedBlocks: ['forward', 'turnLeft', 'turnRight', 'pickUp', 'putDown'],
      hint: {
        fa: 'اول هویج، بعد سبد. دو بار که به راست بپیچی، رو به پایینی.',
        en: 'First the carrot, then the basket. After two right turns Bexi faces down.',
      },
      solution: storySolution(`
        forward; forward; forward; forward; right; forward
        forward; pick_up; right; forward; forward; forward
        forward; left; forward; forward; forward; put_down
      `),
    },
    outro: [
      {
        speaker: 'rabbit',
        fa: 'بیدار که شدم، سبد پر بود. چه چرت خوبی! بالشم هم مال تو، خیلی سفته.',
        en: "When I woke up, the basket was full. What a good nap! You can have my pillow. It's very hard.",
      },
    ],
  },
  {
    id: 'r1-blocks-paint',
    kind: 'gridChallenge',
    background: 'sprites/story/garden-day.svg',
    title: { fa: 'اولین رنگ', en: 'The first paint' },
    dialogue: [
      {
        speaker: 'butterfly',
        fa: 'این یه خونه قرمز بود. مادربزرگ زیادی سابیدش.',
        en: 'This tile was red. Grandma scrubbed it too well.',
      },
      {
        speaker: 'bexi',
        fa: 'می‌رم روش وایمیستم و رنگش می‌کنم.',
        en: "I'll stand on it and paint it.",
      },
    ],
    challenge: {
      ...paintTask(
        'red',
        `
        .....
        >.*..
        .....
      `,
        { '*': ['target', 'mark'] },
      ),
      allowedBlocks: ['forward', 'paint'],
      hint: {
        fa: 'رنگ همون‌جایی می‌شینه که وایسادی. پس اول برو اون‌جا.',
        en: 'Paint lands on the tile under Bexi. So go there first.',
      },
      solution: storySolution(`
        forward; forward; paint("red")
      `),
    },
    outro: [
      {
        speaker: 'butterfly',
        fa: 'همون قرمز! یه تکه هم از این بالا می‌بینم، پشت قوطی رنگ.',
        en: 'The very same red! And from up here I see a piece, behind the paint pot.',
      },
    ],
  },
  {
    id: 'r1-blocks-trail',
    kind: 'gridChallenge',
    background: 'sprites/story/garden-day.svg',
    title: { fa: 'یه راه سبز', en: 'A green trail' },
    dialogue: [
      {
        speaker: 'grandma',
        fa: 'این همه آدم از روی چمن رد می‌شن! یه راه سبز بکش، عزیزم.',
        en: 'So many feet on my lawn! Paint them a green path, dear.',
      },
    ],
    challenge: {
      ...paintTask(
        'green',
        `
        ......
        .>**..
        ......
      `,
        { '>': ['east', 'target', 'mark'], '*': ['target', 'mark'] },
      ),
      allowedBlocks: ['forward', 'paint'],
      hint: {
        fa: 'اول همون‌جا که وایسادی رو رنگ کن. بعد از هر قدم هم یه رنگ.',
        en: 'First paint where you stand. Then paint again after each step.',
      },
      solution: storySolution(`
        paint("green"); forward; paint("green"); forward; paint("green")
      `),
    },
    outro: [
      {
        speaker: 'grandma',
        beat: 'pause',
        fa: 'حالا همه از روی راه میان. حتی کلاغ، که پرواز بلده. سر راه هم یه تکه بود.',
        en: 'Now they all keep to the path. Even the crow, and he can fly. There was a piece on the way, too.',
      },
    ],
  },
  {
    id: 'r1-blocks-corner',
    kind: 'gridChallenge',
    background: 'sprites/story/home-rebuilt.svg',
    title: { fa: 'گوشه‌ی زرد', en: 'The yellow corner' },
    dialogue: [
      {
        speaker: 'grandma',
        fa: 'خونه از یه گوشه شروع می‌شه. گوشه‌ی زرد، کنار پنجره.',
        en: 'A home begins with a corner. The yellow one, by the window.',
      },
    ],
    challenge: {
      ...paintTask(
        'yellow',
        `
        ......
        ......
        ...*..
        .>**..
        ......
      `,
        { '>': ['east', 'target', 'mark'], '*': ['target', 'mark'] },
      ),
      allowedBlocks: ['forward', 'turnLeft', 'paint'],
      hint: {
        fa: 'سه تا خونه‌ی کنار هم رو رنگ کن، بعد چپ و یکی بالا.',
        en: 'Paint three tiles in a row, then turn left and paint one more above.',
      },
      solution: storySolution(`
        paint("yellow"); forward; paint("yellow"); forward; paint("yellow"); left
        forward; paint("yellow")
      `),
    },
    outro: [
      {
        speaker: 'bexi',
        fa: 'یه گوشه داریم! فقط بقیه‌ی خونه مونده.',
        en: 'We have a corner! Now only the rest of the house is missing.',
      },
    ],
  },
  {
    id: 'r1-blocks-weeds',
    kind: 'gridChallenge',
    background: 'sprites/story/garden-day.svg',
    title: { fa: 'علف‌های بی‌ادب', en: 'Rude weeds' },
    dialogue: [
      {
        speaker: 'grandma',
        fa: 'گوشه‌مون لق می‌زنه. علف‌ها از زیر هُلش می‌دن.',
        en: 'Our corner wobbles. Weeds are pushing it up from below.',
      },
      {
        speaker: 'bexi',
        fa: 'پس بیاید بیرون، بی‌ادب‌ها!',
        en: 'Out you come, then, you rude things!',
      },
    ],
    challenge: {
      ...goalTask(
        'collectAllItems',
        `
        ......
        ......
        ...W..
        >W4W..
      `,
        { W: ['weed', 'yellow'] },
      ),
      allowedBlocks: MOVE_BLOCKS,
      hint: {
        fa: 'هر علف: برو روش و «بردار». برای سومی بپیچ به چپ.',
        en: 'Drive onto each weed and pick it up. For the third, turn left.',
      },
      solution: storySolution(`
        forward; pick_up; forward; forward; pick_up; left
        forward; pick_up
      `),
    },
    outro: [
      {
        speaker: 'narrator',
        fa: 'زیر علف سوم یه تکه بود. روش پر از موی گربه‌ست.',
        en: 'Under the third weed lay a piece. It is covered in cat hair.',
      },
    ],
  },
  {
    id: 'r1-blocks-bath',
    kind: 'gridChallenge',
    background: 'sprites/story/garden-day.svg',
    title: { fa: 'آب گرمه، گربه کو؟', en: 'One bath, no cat' },
    dialogue: [
      {
        speaker: 'rabbit',
        fa: 'یه کپه علف که تمیزی نیست. بیارشون، من مرتبشون می‌کنم.',
        en: "A heap of weeds isn't clean. Bring them here, I'll tidy them.",
      },
      { speaker: 'bexi', fa: 'با چی؟', en: 'What with?' },
      { speaker: 'rabbit', fa: 'با دندون.', en: 'With my teeth.' },
    ],
    challenge: {
      ...deliveryTask(
        `
        ......
        >.W~.A
        ...~..
        ......
      `,
        { W: 'weed', A: ['rabbit', 'target'] },
      ),
      allowedBlocks: MOVE_BLOCKS,
      hint: {
        fa: 'علف رو بردار، آب رو از بالا دور بزن و بذارش پیش خرگوش.',
        en: 'Pick the weed up and go round the top of the water. Put it down by the rabbit.',
      },
      solution: storySolution(`
        forward; forward; pick_up; left; forward; right
        forward; forward; right; forward; left; forward
        put_down
      `),
    },
    outro: [
      {
        speaker: 'grandma',
        fa: 'حیاط تمیز شد و آب هم گرمه. پشمک! پشمک؟',
        en: 'The yard is clean and the water is warm. Didirud! Didirud?',
      },
      {
        speaker: 'narrator',
        beat: 'pause',
        fa: 'از تشت بخار بلند می‌شه. هیچ‌کس توش نمی‌ره. تهش فقط یه تکه‌ی خونه‌ست.',
        en: "The tub steams. Nobody gets in. There's only a piece of the house at the bottom.",
      },
    ],
  },
  {
    id: 'r1-blocks-pawprints',
    kind: 'gridChallenge',
    background: 'sprites/story/garden-village.svg',
    title: { fa: 'رد پای خاکستری', en: 'Grey paw prints' },
    dialogue: [
      {
        speaker: 'grandma',
        fa: 'کی با پای خاکستری از حیاط تمیز من رد شده؟',
        en: 'Who has walked across my clean yard with grey paws?',
      },
      {
        speaker: 'bexi',
        fa: 'نمی‌دونم. ولی می‌تونم سبزشون کنم.',
        en: "I don't know. But I can paint them green.",
      },
    ],
    challenge: {
      ...deliveryTask(
        `
        ...A.
        ...G.
        >GW..
      `,
        { G: ['gray', 'mark'], W: ['weed', 'gray', 'mark'], A: ['basket', 'target'] },
        'green',
      ),
      allowedBlocks: MOVE_BLOCKS,
      hint: {
        fa: 'هر رد پا رو رنگ کن. علف رو سر راه بردار و آخرش بذار توی سبد.',
        en: 'Paint each paw print. Pick the weed up on the way. It goes into the basket.',
      },
      solution: storySolution(`
        forward; paint("green"); forward; pick_up; paint("green"); forward
        left; forward; paint("green"); forward; put_down
      `),
    },
    outro: [
      {
        speaker: 'bexi',
        fa: 'رد پاها از در می‌رن بیرون. و اون بیرون… نگاه کن!',
        en: 'The prints go out by the gate. And out there… look!',
      },
      {
        speaker: 'narrator',
        beat: 'shock',
        fa: 'نصف روستا سیاه و سفید برق می‌زنه.',
        en: 'Half the village glints black and white.',
      },
    ],
  },
];
