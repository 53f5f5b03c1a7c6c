/**
 * Whoever has found a piece sits on it. So Grandma cooks: dishes never go home empty. Repeat comes along.
 */

import { storySolution } from '../solution.ts';
import { CHAPTER2_BLOCKS, MOVE_BLOCKS } from './blocks.ts';
import type { ChapterScene } from './tasks.ts';
import { deliveryTask, goalTask, leadTask, paintTask } from './tasks.ts';

export const FRIENDS_SCENES: readonly ChapterScene[] = [
  {
    id: 'r1-pigeon-eggs',
    kind: 'gridChallenge',
    background: 'sprites/story/village-day.svg',
    title: { fa: 'کبوتر توی کلاه', en: 'A hatful of eggs' },
    dialogue: [
      {
        speaker: 'narrator',
        fa: 'همه‌ی روستا با هم خونه تکونده‌ن، و باد همه‌چی رو قاطی کرده.',
        en: 'The whole village shook its houses at once, and the wind has mixed everything up.',
      },
      {
        speaker: 'pigeon',
        fa: 'این لونه؟ یه کلاهه. روی یه تکه‌ی گرم. بلند نمی‌شم، مگه تخم‌هام هم بیان.',
        en: "This nest? It's a hat, on a nice warm piece. I'm not getting up, unless my eggs come too.",
      },
    ],
    challenge: {
      ...deliveryTask(
        `
        ......
        >E.N.E
        ......
      `,
        { E: 'egg', N: ['nest', 'target'] },
      ),
      allowedBlocks: MOVE_BLOCKS,
      hint: {
        fa: 'تخم اول رو ببر تا لونه. بعد برو سراغ دومی و برگرد.',
        en: 'Take the first egg to the nest. Then fetch the second and come back.',
      },
      solution: storySolution(`
        forward; pick_up; forward; forward; put_down; forward
        forward; pick_up; left; left; forward; forward
        put_down
      `),
    },
    outro: [
      {
        speaker: 'pigeon',
        fa: 'یه لونه‌ی درست‌وحسابی! بیا، کلاه کشاورز و اون تکه مال تو.',
        en: "A proper nest! Here, the farmer's hat and that piece are yours.",
      },
    ],
  },
  {
    id: 'r1-hat-lane',
    kind: 'gridChallenge',
    background: 'sprites/story/village-day.svg',
    title: { fa: 'کی چراغ رو خاموش کرد؟', en: 'Who turned the light off?' },
    dialogue: [
      {
        speaker: 'bexi',
        fa: 'پس کلاه رو می‌برم… اِ! کی چراغ رو خاموش کرد؟',
        en: "So I'll take the hat home… oh! Who turned the light off?",
      },
      {
        speaker: 'pigeon',
        fa: 'کلاه اومده روی چشمت. نُه قدم مستقیم برو. بشمر!',
        en: 'The hat is over your eyes. Nine steps straight on. Count!',
      },
    ],
    challenge: {
      ...goalTask(
        'reachTarget',
        `
        tttttttttt
        >........*
        tttttttttt
      `,
      ),
      allowedBlocks: CHAPTER2_BLOCKS,
      hint: {
        fa: 'به جای نُه تا «جلو»، یه «تکرار» بذار و بنویس ۹.',
        en: 'In place of nine forwards, take one repeat and make it 9.',
      },
      solution: storySolution(`
        repeat 9 {
          forward
        }
      `),
    },
    outro: [
      {
        speaker: 'bexi',
        fa: '«تکرار» به جای من شمرد. و پام به یه تکه خورد، وسط کوچه!',
        en: '"Repeat" did the counting for me. And my wheel hit a piece, in the middle of the lane!',
      },
    ],
  },
  {
    id: 'r1-dog-bone',
    kind: 'gridChallenge',
    background: 'sprites/story/farm-sunset.svg',
    title: { fa: 'کلاه یا کاسه؟', en: 'Hat or bowl?' },
    dialogue: [
      { speaker: 'farmer', fa: 'کلاهم؟ من که کلاه دارم.', en: "My hat? I've got one." },
      { speaker: 'bexi', fa: 'اون کاسه‌ی سگه!', en: "That's the dog's bowl!" },
      { speaker: 'dog', fa: 'هاپ! استخونم هم توش بود.', en: 'Woof! My bone was in it, too.' },
    ],
    challenge: {
      ...deliveryTask(
        `
        >...O
        cccc.
        cccc.
        cccc.
        ccccA
      `,
        { O: 'bone', A: ['dog', 'target'] },
      ),
      allowedBlocks: CHAPTER2_BLOCKS,
      hint: {
        fa: 'چهار قدم، بردار، بپیچ، و باز چهار قدم.',
        en: 'Four steps, pick up, turn, and four steps again.',
      },
      solution: storySolution(`
        repeat 4 {
          forward
        }
        pick_up; right
        repeat 4 {
          forward
        }
        put_down
      `),
    },
    outro: [
      {
        speaker: 'dog',
        fa: 'کاسه و استخون! روی این تکه می‌خوابیدم. حالا دیگه لازمش ندارم. هاپ!',
        en: "Bowl and bone! I used to sleep on this piece. I shan't need it now. Woof!",
      },
    ],
  },
  {
    id: 'r1-carrot-fence',
    kind: 'gridChallenge',
    background: 'sprites/story/farm-sunset.svg',
    title: { fa: 'کی بود، کی بود؟ من نبودم', en: 'Who, me?' },
    dialogue: [
      { speaker: 'farmer', fa: 'کی کل پرچینم رو کنده؟', en: 'Who has dug up my whole fence?' },
      {
        speaker: 'dog',
        fa: 'من؟ این هویج‌ها رو تا حالا ندیدم.',
        en: "Me? I've never seen these carrots before.",
      },
      { speaker: 'narrator', beat: 'pause', fa: 'دیده.', en: 'He has.' },
    ],
    challenge: {
      ...goalTask(
        'collectAllItems',
        `
        cccccc
        >CCCCC
      `,
        { C: 'carrot' },
      ),
      allowedBlocks: CHAPTER2_BLOCKS,
      hint: {
        fa: 'هر بار همون دو تا کار: جلو و بردار. هر دو رو بذار توی تکرار.',
        en: 'Each time the same two things: forward and pick up. Put both into the repeat.',
      },
      solution: storySolution(`
        repeat 5 {
          forward; pick_up
        }
      `),
    },
    outro: [
      {
        speaker: 'bexi',
        fa: 'پنج تا هویج. زیر آخری هم یه تکه‌ی خونه بود. خوب کندی، هاپو!',
        en: 'Five carrots. And under the last one, a piece of the house. Well dug, Doggo!',
      },
    ],
  },
  {
    id: 'r1-burrow',
    kind: 'gridChallenge',
    background: 'sprites/story/garden-day.svg',
    title: { fa: 'دنده‌عقب', en: 'Forwards in, backwards out' },
    dialogue: [
      {
        speaker: 'rabbit',
        fa: 'هویج‌های من! بیارشون تو. ولی خونه‌ام تنگه.',
        en: 'My carrots! Bring them in. But my home is narrow.',
      },
      {
        speaker: 'bexi',
        fa: 'چه‌جوری برگردم؟ جای پیچیدن که نیست.',
        en: "How do I get out? There's no room to turn.",
      },
    ],
    challenge: {
      ...deliveryTask(
        `
        rrrrrr
        >....A
        rrrrrr
      `,
        { A: 'rabbit', '>': ['east', 'carrot', 'target'] },
      ),
      allowedBlocks: CHAPTER2_BLOCKS,
      hint: {
        fa: 'پنج قدم برو تو و بگذار. بعد پنج بار «عقب».',
        en: 'Five steps in and put down. Then five times "backward".',
      },
      solution: storySolution(`
        pick_up
        repeat 5 {
          forward
        }
        put_down
        repeat 5 {
          backward
        }
      `),
    },
    outro: [
      {
        speaker: 'rabbit',
        fa: 'مهمون‌های من همیشه عقب‌عقب می‌رن. سرت رو به اون تکه‌ی سقف نزن… خب، حالا مال تو.',
        en: "My guests always leave backwards. Mind your head on that piece in the ceiling… well, now it's yours.",
      },
    ],
  },
  {
    id: 'r1-wet-socks',
    kind: 'gridChallenge',
    background: 'sprites/story/birds-hills.svg',
    title: { fa: 'جوراب‌های خیس', en: 'Wet socks' },
    dialogue: [
      {
        speaker: 'bexi',
        fa: 'تخت تو که دمپایی خرسه! پس باید ببریمش بالا.',
        en: "Your bed is a bear's slipper! Then up it must go.",
      },
      {
        speaker: 'narrator',
        fa: 'سر راه سه جفت جوراب خیس افتاده.',
        en: 'On the way lie three wet pairs of socks.',
      },
    ],
    challenge: {
      ...goalTask(
        'collectAllItems',
        `
        .......
        >.S.S.S
        .......
      `,
        { S: 'ball' },
      ),
      allowedBlocks: CHAPTER2_BLOCKS,
      hint: {
        fa: 'دو قدم و بردار. این سه تا دستور رو سه بار تکرار کن.',
        en: 'Two steps and pick up. Repeat these three commands three times.',
      },
      solution: storySolution(`
        repeat 3 {
          forward; forward; pick_up
        }
      `),
    },
    outro: [
      {
        speaker: 'narrator',
        fa: 'بکسی که فکر می‌کنه، گرم می‌شه. جوراب‌ها روش خشک شدن.',
        en: 'When Bexi thinks, she gets warm. The socks have dried on her.',
      },
      {
        speaker: 'bexi',
        fa: 'توی جوراب سوم یه تکه بود!',
        en: 'There was a piece in the third sock!',
      },
    ],
  },
  {
    id: 'r1-wrong-cub',
    kind: 'gridChallenge',
    background: 'sprites/story/birds-hills.svg',
    title: { fa: 'این که بچه‌ی من نیست', en: "That's not my cub" },
    dialogue: [
      {
        speaker: 'bear',
        fa: 'دمپایی؟ الان وقت ندارم، دارم بچه‌ام رو می‌شورم. صبح قهوه‌ای‌تر بود.',
        en: "A slipper? No time, I'm washing my little one. He was browner this morning.",
      },
      { speaker: 'bexi', fa: 'این که پانداست!', en: "That's a panda!" },
      {
        speaker: 'bear',
        fa: 'پس بچه‌ی من کو؟ یواش بیارش، تازه شام خورده.',
        en: "Then where's mine? Carry him gently, he has just eaten.",
      },
    ],
    challenge: {
      ...deliveryTask(
        `
        >....
        ttttK
      `,
        { K: 'bearCub', '>': ['east', 'bearMom', 'target'] },
      ),
      allowedBlocks: CHAPTER2_BLOCKS,
      hint: {
        fa: 'برو و بچه رو بردار. بعد همون راه رو عقب‌عقب برگرد: هر پیچ برعکس.',
        en: 'Go and pick the cub up. Then come back the same way in reverse, each turn the other way.',
      },
      solution: storySolution(`
        repeat 4 {
          forward
        }
        right; forward; pick_up; backward; left
        repeat 4 {
          backward
        }
        put_down
      `),
    },
    outro: [
      {
        speaker: 'bear',
        fa: 'این یکی قهوه‌ایه! بیا، زیرپایی حموم رو ببر. مثل این‌که یه تکه از خونه‌تونه.',
        en: "This one is brown! Here, take my bath mat. I believe it's a piece of your house.",
      },
    ],
  },
  {
    id: 'r1-panda-steps',
    kind: 'gridChallenge',
    background: 'sprites/story/birds-hills.svg',
    title: { fa: 'یه قدم عقب‌تر', en: 'One step behind' },
    dialogue: [
      {
        speaker: 'panda',
        fa: 'من فقط جایی می‌رم که تو بودی.',
        en: 'I only go where you have been.',
      },
      {
        speaker: 'bexi',
        fa: 'پس اگه دم در خونه‌ات وایسم، تو کجایی؟',
        en: 'So if I stop at your door, where are you?',
      },
      { speaker: 'panda', fa: 'یه قدم عقب‌تر.', en: 'One step behind.' },
    ],
    challenge: {
      ...leadTask(
        'pandaCub',
        `
        ttttt.
        ttttt*
        @>....
      `,
      ),
      allowedBlocks: CHAPTER2_BLOCKS,
      hint: {
        fa: 'پاندا یه قدم عقب‌تره. پس تو از در رد شو و یکی دیگه برو.',
        en: 'The panda is one step behind. So pass the door, and take one more step.',
      },
      solution: storySolution(`
        repeat 4 {
          forward
        }
        left; forward; forward
      `),
    },
    outro: [
      {
        speaker: 'panda',
        fa: 'رسیدم! روی این تکه وایمیسادم تا دستم به زنگ برسه. بیا، بزرگ شدم.',
        en: "I'm home! I used to stand on this piece to reach the bell. Here, I've grown.",
      },
    ],
  },
  {
    id: 'r1-door-line',
    kind: 'gridChallenge',
    background: 'sprites/story/birds-hills.svg',
    title: { fa: 'خط قهوه‌ای', en: 'The brown line' },
    dialogue: [
      {
        speaker: 'bear',
        fa: 'یه خط بکش تا در خونه‌ی ما، که دیگه بچه‌ی عوضی نشورم.',
        en: 'Paint a line to our door, so that I never wash the wrong child again.',
      },
      {
        speaker: 'bexi',
        fa: 'خط قهوه‌ای، برای خرس‌های قهوه‌ای.',
        en: 'A brown line, for brown bears.',
      },
    ],
    challenge: {
      ...paintTask(
        'brown',
        `
        ......
        >+++++
        ......
      `,
      ),
      allowedBlocks: CHAPTER2_BLOCKS,
      hint: { fa: 'جلو و رنگ، پنج بار.', en: 'Forward and paint, five times.' },
      solution: storySolution(`
        repeat 5 {
          forward; paint("brown")
        }
      `),
    },
    outro: [
      {
        speaker: 'panda',
        fa: 'ما هم خط می‌خوایم! سیاه، سفید، سیاه… این تکه چه خوش‌رنگه. باشه، ببرش.',
        en: 'We want stripes, too! Black, white, black… this piece has lovely colours. All right, take it.',
      },
    ],
  },
  {
    id: 'r1-soup-herbs',
    kind: 'gridChallenge',
    background: 'sprites/story/garden-village.svg',
    title: { fa: 'علف‌های باادب', en: 'Polite weeds' },
    dialogue: [
      {
        speaker: 'grandma',
        fa: 'این‌جوری تا تابستون طول می‌کشه. بیا سؤال نکنیم، آش بپزیم.',
        en: "At this rate it will take till summer. Let's stop asking, and cook.",
      },
      { speaker: 'bexi', fa: 'با علف؟', en: 'With weeds?' },
      {
        speaker: 'grandma',
        fa: 'سبزیه، عزیزم. علفیه که تربیت شده.',
        en: 'Herbs, dear. Weeds with good manners.',
      },
    ],
    challenge: {
      ...goalTask(
        'collectAllItems',
        `
        >HHH
        ...H
        ...H
        ...H
      `,
        { H: 'weed' },
      ),
      allowedBlocks: CHAPTER2_BLOCKS,
      hint: {
        fa: 'یه ردیف، یه پیچ، یه ردیف دیگه. هر ردیف یه تکرار.',
        en: 'One row, one turn, another row. A repeat for each row.',
      },
      solution: storySolution(`
        repeat 3 {
          forward; pick_up
        }
        right
        repeat 3 {
          forward; pick_up
        }
      `),
    },
    outro: [
      {
        speaker: 'grandma',
        fa: 'شش دسته سبزی، و یه تکه که باغچه رو نگه داشته بود. قابلمه‌ی بزرگ کو؟ روی سرم؟ نه، اون عینکمه.',
        en: "Six bunches, and a piece that was holding up the bed. Where's the big pot? On my head? No, those are my glasses.",
      },
    ],
  },
  {
    id: 'r1-salty-soup',
    kind: 'gridChallenge',
    background: 'sprites/story/garden-village.svg',
    title: { fa: 'آشپز که دو تا شد…', en: 'Too many cooks' },
    dialogue: [
      { speaker: 'grandma', fa: 'نمکش رو زدم.', en: "I've salted it." },
      { speaker: 'farmer', fa: 'منم زدم.', en: 'So have I.' },
      { speaker: 'narrator', fa: 'کلاغ هم زده. دو بار.', en: 'So has the crow. Twice.' },
      {
        speaker: 'bexi',
        fa: 'پس آب لازم داریم! از دور حوض می‌برم.',
        en: "Then we need water! I'll carry it round the pond.",
      },
    ],
    challenge: {
      ...deliveryTask(
        `
        >..
        #~.
        A..
      `,
        { A: ['vase', 'target'], '>': ['east', 'wateringCan'] },
      ),
      allowedBlocks: CHAPTER2_BLOCKS,
      hint: {
        fa: 'آبپاش رو بردار. دو قدم و یه پیچ به راست، سه بار، و حوض دور زده شد.',
        en: "Pick up the can. Two steps and a right turn, three times, and you're round the pond.",
      },
      solution: storySolution(`
        pick_up
        repeat 3 {
          forward; forward; right
        }
        put_down
      `),
    },
    outro: [
      {
        speaker: 'cat',
        fa: 'من چشیدمش. به منم آب بدید. این تکه؟ درِ قابلمه بود.',
        en: "I've tasted it. Give me some water, too. That piece? It was the pot's lid.",
      },
    ],
  },
  {
    id: 'r1-shell-soup',
    kind: 'gridChallenge',
    background: 'sprites/story/village-day.svg',
    title: { fa: 'آش توی صدف', en: 'Soup in shells' },
    dialogue: [
      {
        speaker: 'grandma',
        fa: 'آش آماده‌ست. ولی همه‌ی کاسه‌هام خونه‌ی همسایه‌هاست!',
        en: "The soup is ready. But all my bowls are at the neighbours'!",
      },
      {
        speaker: 'bexi',
        fa: 'صدف‌های بزرگ که داریم. هر خونه یکی.',
        en: "We've got big shells. One for each house.",
      },
    ],
    challenge: {
      ...deliveryTask(
        `
        .......
        >SASBSC
        .......
      `,
        { S: 'shell', A: 'rabbit', B: 'dog', C: ['cow', 'target'] },
      ),
      allowedBlocks: CHAPTER2_BLOCKS,
      hint: {
        fa: 'جلو، بردار، جلو، بگذار. همین چهار تا، برای هر خونه یه بار.',
        en: 'Forward, pick up, forward, put down. These four, once for each house.',
      },
      solution: storySolution(`
        repeat 3 {
          forward; pick_up; forward; put_down
        }
      `),
    },
    outro: [
      {
        speaker: 'rabbit',
        fa: 'آش با صدف! صدای دریا هم می‌ده. بیا، این تکه آستانه‌ی در من بود.',
        en: 'Soup in a shell! It even sounds like the sea. Here, this piece was my doorstep.',
      },
    ],
  },
  {
    id: 'r1-never-empty',
    kind: 'gridChallenge',
    background: 'sprites/story/village-day.svg',
    title: { fa: 'کاسه‌ی همسایه', en: 'Never empty' },
    dialogue: [
      {
        speaker: 'narrator',
        fa: 'ظرف همسایه هیچ‌وقت خالی برنمی‌گرده.',
        en: "A neighbour's dish never goes home empty.",
      },
      {
        speaker: 'bexi',
        fa: 'نگاه کن! صبح جلوی هر در یه صدف پره.',
        en: "Look! This morning there's a full shell at every door.",
      },
    ],
    challenge: {
      ...goalTask(
        'collectAllItems',
        `
        ccGcG
        >....
        ccGcG
      `,
        { G: 'shell' },
      ),
      allowedBlocks: CHAPTER2_BLOCKS,
      hint: {
        fa: 'دو تا در روبه‌روی همن. برو توی یکی، بردار، عقب‌عقب برو توی اون یکی. بعد همه رو تکرار کن.',
        en: 'Two doors face each other. Go into one, pick up, back into the other. Then repeat it all.',
      },
      solution: storySolution(`
        repeat 2 {
          forward; forward; left; forward; pick_up; backward
          backward; pick_up; forward; right
        }
      `),
    },
    outro: [
      {
        speaker: 'bexi',
        fa: 'گردو، یه بِه، یه دکمه‌ی قرمز… و یه تکه! از هیچ‌کس هم چیزی نخواستیم.',
        en: 'Walnuts, a quince, a red button… and a piece! And we never had to ask.',
      },
      {
        speaker: 'grandma',
        fa: 'دیدی، عزیزم؟ این‌جوری سؤال می‌کنن.',
        en: "You see, dear? That's how one asks.",
      },
    ],
  },
  {
    id: 'r1-snail-road',
    kind: 'gridChallenge',
    background: 'sprites/story/garden-village.svg',
    title: { fa: 'حلزون عجله داره', en: 'The snail is in a hurry' },
    dialogue: [
      { speaker: 'grandma', fa: 'یه صدف کمه.', en: 'One shell is missing.' },
      {
        speaker: 'snail',
        fa: 'من خودم میارمش. برای عید می‌رسم. اگه همین الان راه بیفتم.',
        en: "I'll bring it myself. I'll be there for New Year. If I start right now.",
      },
      {
        speaker: 'bexi',
        fa: 'پس برات یه جاده می‌کشم. یه بار «شروع رنگ» و بعد فقط برو.',
        en: 'Then I’ll paint you a road. "Start painting" once, and then just drive.',
      },
    ],
    challenge: {
      ...paintTask(
        'white',
        `
        ....+
        ....+
        ....+
        >++++
      `,
        { '>': ['east', 'mark'] },
      ),
      allowedBlocks: CHAPTER2_BLOCKS,
      hint: {
        fa: '«شروع رنگ» رو یه بار بذار. بعدش هر جا بری، رنگ می‌شه.',
        en: 'Put "start painting" once. After it, wherever Bexi goes gets painted.',
      },
      solution: storySolution(`
        start_paint("white")
        repeat 4 {
          forward
        }
        left
        repeat 3 {
          forward
        }
      `),
    },
    outro: [
      {
        speaker: 'snail',
        fa: 'چه جاده‌ی صافی. این تکه رو هم بردار، سر بالایی بود. خداحافظ، دو هفته‌ی دیگه.',
        en: 'What a smooth road. Do take that piece away, it was quite a hill. See you in two weeks.',
      },
    ],
  },
  {
    id: 'r1-four-doors',
    kind: 'gridChallenge',
    background: 'sprites/story/village-day.svg',
    title: { fa: 'تعارف نکن', en: 'No, you have it' },
    dialogue: [
      {
        speaker: 'grandma',
        fa: 'ظرفِ پر رو که نمی‌شه نگه داشت. پسش ببر، پُر!',
        en: "But I can't keep a full dish. Take it back, full!",
      },
      {
        speaker: 'narrator',
        fa: 'اون‌ها هم پس میارن، پر. مادربزرگ هم پس می‌ده، پر…',
        en: 'They bring it back, full. Grandma sends it back, full…',
      },
      { speaker: 'bexi', fa: 'بسه! چهار بار، و تموم.', en: "Stop! Four times, and that's that." },
    ],
    challenge: {
      ...deliveryTask(
        `
        ..A..
        .....
        D.^.B
        .....
        ..E..
      `,
        { A: 'apple', B: 'cherry', E: 'milk', D: 'candy', '^': ['north', 'basket', 'target'] },
      ),
      allowedBlocks: CHAPTER2_BLOCKS,
      hint: {
        fa: 'برای یه در: دو قدم، بردار، دو قدم عقب، بگذار، راست. درها چهار تان.',
        en: 'For one door: two steps, pick up, two back, put down, right. There are four doors.',
      },
      solution: storySolution(`
        repeat 4 {
          forward; forward; pick_up; backward; backward; put_down
          right
        }
      `),
    },
    outro: [
      {
        speaker: 'grandma',
        fa: 'چهار تا؟ باشه. پنجمی رو فردا می‌فرستم. توی ظرف آخر هم یه تکه بود.',
        en: "Four? Very well. I'll send the fifth tomorrow. And in the last dish there was a piece.",
      },
    ],
  },
  {
    id: 'r1-red-button',
    kind: 'gridChallenge',
    background: 'sprites/story/city-plaza.svg',
    title: { fa: 'دکمه‌ی قرمز', en: 'The red button' },
    dialogue: [
      {
        speaker: 'bexi',
        fa: 'همه‌چی صاحبش رو پیدا کرد، جز این دکمه.',
        en: 'Everything has found its owner but this button.',
      },
      {
        speaker: 'bexi',
        fa: 'روی هر کت امتحانش می‌کنم و زمین رو علامت می‌زنم، که یکی رو دو بار نپوشم.',
        en: "I'll try it on every coat, and mark the floor, so as to try none twice.",
      },
    ],
    challenge: {
      ...paintTask(
        'red',
        `
        >.+..
        .....
        +...+
        .....
        ..+..
      `,
      ),
      allowedBlocks: CHAPTER2_BLOCKS,
      hint: {
        fa: 'یه طرف حیاط: دو قدم، رنگ، دو قدم، راست. حیاط چهار طرف داره.',
        en: 'One side of the yard: two steps, paint, two steps, right. The yard has four sides.',
      },
      solution: storySolution(`
        repeat 4 {
          forward; forward; paint("red"); forward; forward; right
        }
      `),
    },
    outro: [
      {
        speaker: 'narrator',
        fa: 'چهار تا کت، چهار تا علامت قرمز. دکمه به هیچ‌کدوم نخورد. ولی توی جیب کت سوم یه تکه بود.',
        en: "Four coats, four red marks. The button fits none. But in the third coat's pocket there was a piece.",
      },
    ],
  },
  {
    id: 'r1-roof-cat',
    kind: 'gridChallenge',
    background: 'sprites/story/village-day.svg',
    title: { fa: 'بالش گوش‌دار', en: 'A cushion with ears' },
    dialogue: [
      {
        speaker: 'bexi',
        fa: 'روی بوم یه بالش خاکستریه. بالش گوش داره؟',
        en: "There's a grey cushion on the roof. Do cushions have ears?",
      },
      { speaker: 'grandma', fa: 'پشمک! آب هنوز گرمه!', en: 'Didirud! The water is still warm!' },
    ],
    challenge: {
      ...goalTask(
        'reachTarget',
        `
        .....
        ..*..
        rrrr.
        rrrr.
        >....
      `,
      ),
      allowedBlocks: CHAPTER2_BLOCKS,
      hint: {
        fa: 'خونه رو دور بزن: چهار تا جلو، چپ، سه تا بالا، چپ و دو تا تا بالش.',
        en: 'Go round the house: four along, left, three up, left and two to the cushion.',
      },
      solution: storySolution(`
        repeat 4 {
          forward
        }
        left
        repeat 3 {
          forward
        }
        left; forward; forward
      `),
    },
    outro: [
      {
        speaker: 'bexi',
        fa: 'دیگه بالشی نیست. فقط یه جای گرم، و یه تکه که به جای آجر بود.',
        en: 'No more cushion. Only a warm spot, and a piece that was filling in for a brick.',
      },
    ],
  },
  {
    id: 'r1-clothes-peg',
    kind: 'gridChallenge',
    background: 'sprites/story/night-lawn.svg',
    title: { fa: 'گیره‌ی لباس', en: 'The clothes peg' },
    dialogue: [
      {
        speaker: 'narrator',
        beat: 'pause',
        fa: 'هوا داره تاریک می‌شه. ژاکت مادربزرگ با یه گیره‌ی لباس بسته‌ست.',
        en: "It's getting dark. Grandma's cardigan is held shut by a clothes peg.",
      },
      {
        speaker: 'bexi',
        fa: 'مادربزرگ، دکمه‌ات چه رنگی بود؟',
        en: 'Grandma, what colour was your button?',
      },
    ],
    challenge: {
      ...deliveryTask(
        `
        >..tt
        tt.tt
        tt..A
      `,
        { A: ['mother', 'target'], '>': ['east', 'coin'] },
      ),
      allowedBlocks: CHAPTER2_BLOCKS,
      hint: {
        fa: 'دکمه رو بردار. دو قدم، راست، دو قدم، چپ، دو قدم.',
        en: 'Pick the button up. Two steps, right, two steps, left, two steps.',
      },
      solution: storySolution(`
        pick_up; forward; forward; right; forward; forward
        left; forward; forward; put_down
      `),
    },
    outro: [
      {
        speaker: 'grandma',
        fa: 'دکمه‌ام! همه‌جا رو گشته بودم، جز پایین.',
        en: "My button! I'd looked everywhere but down.",
      },
      {
        speaker: 'narrator',
        beat: 'silence',
        fa: 'یه کم کنار هم می‌شینن. زیر نیمکت یه تکه‌ست. تا صبح هم همون‌جا می‌مونه.',
        en: 'They sit together for a while. Under the bench lies a piece. It can wait there till morning.',
      },
    ],
  },
  {
    id: 'r1-shoe-places',
    kind: 'gridChallenge',
    background: 'sprites/story/garden-village.svg',
    title: { fa: 'هشت جفت کفش', en: 'Eight pairs of shoes' },
    dialogue: [
      {
        speaker: 'grandma',
        fa: 'همه دارن میان جشن. کفش‌ها دم در!',
        en: 'Everybody is coming to celebrate. Shoes off at the door!',
      },
      {
        speaker: 'bexi',
        fa: 'خونه که فقط یه دره. باشه، هشت تا جای کفش می‌کشم.',
        en: "The house is nothing but a door. All right, I'll paint eight places.",
      },
    ],
    challenge: {
      ...paintTask(
        'blue',
        `
        >+++.
        ++++.
      `,
        { '>': ['east', 'mark'] },
      ),
      allowedBlocks: CHAPTER2_BLOCKS,
      hint: {
        fa: 'ردیف اول: رنگ، بعد جلو. برای ردیف دوم اول جلو، بعد رنگ.',
        en: 'First row: paint, then forward. For the second row, forward first, then paint.',
      },
      solution: storySolution(`
        repeat 4 {
          paint("blue"); forward
        }
        right; forward; right
        repeat 4 {
          forward; paint("blue")
        }
      `),
    },
    outro: [
      {
        speaker: 'narrator',
        fa: 'هفت جفت کفش و یه تکه‌ی خونه. کلاغ گفت اون کفش اونه.',
        en: "Seven pairs of shoes, and one piece of the house. The crow says it's his shoe.",
      },
    ],
  },
  {
    id: 'r1-lantern-round',
    kind: 'gridChallenge',
    background: 'sprites/story/festival-night.svg',
    title: { fa: 'خبر! یه دونه', en: 'News! Just the one' },
    dialogue: [
      {
        speaker: 'crow',
        fa: 'خبر! یه تکه پیدا کردم. فقط یه دونه!',
        en: "News! I've found a piece. Just the one!",
      },
      {
        speaker: 'bexi',
        fa: 'همه گفته بودن اغراق نکن. حالا شد چند تا؟',
        en: 'Everybody told you not to exaggerate. So how many is that now?',
      },
      {
        speaker: 'narrator',
        fa: 'می‌شمرن. چهل تا. راست می‌گفت، همیشه. ولی تاریک شده و راه معلوم نیست.',
        en: "They count. Forty. He was right all along. But it's dark, and the path can't be seen.",
      },
    ],
    challenge: {
      ...deliveryTask(
        `
        ....A
        ....+
        ..Q+G
        ..+..
        >+G..
      `,
        {
          G: ['star', 'mark'],
          Q: ['basket', 'mark'],
          A: ['basket', 'target', 'mark'],
          '>': ['east', 'mark'],
        },
        'yellow',
      ),
      allowedBlocks: CHAPTER2_BLOCKS,
      hint: {
        fa: 'دو قدم، چراغ رو بردار، چپ، دو قدم و آویزونش کن، راست. دو بار.',
        en: 'Two steps, pick up the lantern, left, two steps and hang it up, right. Twice.',
      },
      solution: storySolution(`
        start_paint("yellow")
        repeat 2 {
          forward; forward; pick_up; left; forward; forward
          put_down; right
        }
      `),
    },
    outro: [
      {
        speaker: 'narrator',
        fa: 'همه با چراغ برگشتن خونه، هر کدوم با کفش یکی دیگه.',
        en: "They all go home by lantern light, each in somebody else's shoes.",
      },
    ],
  },
];
