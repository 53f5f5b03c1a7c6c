/** The Moon Jewel vanishes into the night metro, with a passenger whom nobody sees. */
import { drawnMap } from '../../../../engine/drawn-map.ts';
import { makeText } from '../../../../kit/text.ts';
import type { StoryChapter, StoryScene, StorySection } from '../../story.ts';
import { journeyProgram, starter } from '../program.ts';
import { DETECTIVE_CH2_LEVEL } from '../scrollers/metro.ts';
import { DETECTIVE_ACT } from './stopped-clocks.ts';

const ACT = DETECTIVE_ACT.number;

export const DETECTIVE_CH2_SCENES: readonly StoryScene[] = [
  {
    id: 'det2-intro',
    act: ACT,
    kind: 'cinematic',
    background: 'sprites/story/city-plaza.svg',
    title: makeText('جواهر ماه نیست', 'The Moon Jewel is gone'),
    dialogue: [
      {
        speaker: 'narrator',
        beat: 'shock',
        fa: 'یه هفته بعد. توی موزه بالش مخملی هست، جواهر ماه نیست!',
        en: 'A week later. In the museum the velvet cushion is there. The Moon Jewel is not!',
      },
      {
        speaker: 'moon',
        fa: 'اون آبیه که شکل منه! این بار پشت ابر نبودم. فقط پلک زدم.',
        en: 'The blue one that looks like me! I was behind no cloud this time. I only blinked.',
      },
      {
        speaker: 'bird',
        fa: '🦉 جغد برج همه‌چی رو می‌بینه: یه سایه‌ی خیلی کوچولو، با یه چیز براق. رفت توی مترو.',
        en: '🦉 The tower owl sees everything: a very small shadow with something shiny. It went down into the metro.',
      },
      {
        speaker: 'bexi',
        beat: 'laugh',
        fa: 'سایه‌ی کوچولو، جواهر گنده. حتماً هن‌هن هم می‌کرده!',
        en: 'A small shadow and a big jewel. It must have puffed a good deal!',
      },
      {
        speaker: 'beep',
        fa: 'زیر زمین؟! تاریکه! …چراغ داره؟ خب، از اول می‌گفتی.',
        en: 'Underground?! It is dark there! …It has lights? You could have said so.',
      },
      {
        speaker: 'narrator',
        beat: 'pause',
        fa: 'متروی شبانه دوازده تا در داره، با پرتوهای قرمز. هر در وقتی باز می‌شه که برنامه‌اش درست باشه.',
        en: 'The night metro has twelve doors behind red beams. Each opens when its program is right.',
      },
    ],
  },
  {
    id: 'det2-g01',
    act: ACT,
    kind: 'gridChallenge',
    background: 'sprites/story/city-plaza.svg',
    title: makeText('کرکره‌ی مترو — تا وقتی نه', 'The metro shutter — while not'),
    dialogue: [
      {
        speaker: 'beep',
        fa: 'خط زرد رو می‌بینی؟ از خط زرد رد نشو! همیشه همین رو می‌گن!',
        en: "See the yellow line? Mind the yellow line! That's what they always say!",
      },
      {
        speaker: 'bexi',
        fa: 'پس می‌رم تا وقتی جلوم زرد نیست.',
        en: 'So I go on while it is not yellow ahead.',
      },
      {
        speaker: 'beep',
        fa: 'تیک بلوک «تا وقتی» رو بزن که بشه «نه». بعد از فهرستش frontIsYellow رو بردار.',
        en: 'Tap the ✓ on the "while" block so that it reads "not". Then pick frontIsYellow from its list.',
      },
    ],
    challenge: {
      world: drawnMap('>...*Y..', { signs: { Y: 'yellow' } }),
      goal: { kind: 'reachTarget' },
      allowedBlocks: ['forward', 'while'],
      hint: makeText('تا_وقتی نه frontIsYellow { جلو }', 'while not frontIsYellow { forward }'),
      solution: journeyProgram(
        `
        while not frontIsYellow {
          forward()
        }
      `,
        { frontIsYellow: 'frontIsYellow' },
      ),
    },
    outro: [
      {
        speaker: 'narrator',
        fa: 'کرکره بالا می‌ره. پشتش یه ژتون مترو افتاده، هنوز داره می‌چرخه.',
        en: 'The shutter goes up. Behind it lies a metro token, still spinning.',
      },
      {
        speaker: 'bexi',
        fa: '«نه» شرط رو برعکس می‌کنه: زرد نیست؟ پس برو.',
        en: '"not" turns a condition round: not yellow? Then go.',
      },
    ],
  },
  {
    id: 'det2-g02',
    act: ACT,
    kind: 'gridChallenge',
    background: 'sprites/story/festival-night.svg',
    title: makeText('گیت‌های بلیت — تا وقتی نه + اگر', 'The ticket gates — while not + if'),
    dialogue: [
      {
        speaker: 'narrator',
        fa: 'گیت‌ها بسته‌ان. تنها راه، دور سالن می‌پیچه تا یه کاشی آبی.',
        en: 'The gates are shut. The only way winds round the hall to a blue tile.',
      },
      {
        speaker: 'beep',
        fa: 'کاشی آبی! نکنه گاز بگیره؟ …کاشی‌ها گاز نمی‌گیرن. پرسیدم.',
        en: "A blue tile! Does it bite? …Tiles don't bite. I asked.",
      },
      {
        speaker: 'bexi',
        fa: 'تا وقتی جلوم آبی نیست: اگه بازه می‌رم، وگرنه می‌پیچم به راست.',
        en: 'While it is not blue ahead: if the way is clear I go, else I turn right.',
      },
    ],
    challenge: {
      world: drawnMap('>.... / ####. / *B.#. / .....', { signs: { B: 'blue' } }),
      goal: { kind: 'reachTarget' },
      allowedBlocks: ['forward', 'turnRight', 'while', 'if'],
      hint: makeText(
        'تا_وقتی نه frontIsBlue { اگر جلو_باز { جلو } وگرنه { راست } }',
        'while not frontIsBlue { if frontIsClear { forward } else { right } }',
      ),
      solution: journeyProgram(
        `
        while not frontIsBlue {
          if frontIsClear {
            forward()
          }
          else {
            right()
          }
        }
      `,
        { frontIsBlue: 'frontIsBlue' },
      ),
    },
    outro: [
      {
        speaker: 'narrator',
        fa: 'گیت باز می‌شه. روی دستگاه بلیت نوشته: «آخرین مسافر: قد، خیلی کوتاه».',
        en: 'The gate opens. The ticket machine says: “Last passenger: height, very short”.',
      },
      {
        speaker: 'beep',
        beat: 'shock',
        fa: 'از من کوتاه‌تر؟! مگه می‌شه؟',
        en: 'Shorter than me?! Can anybody be?',
      },
    ],
  },
  {
    id: 'det2-g03',
    act: ACT,
    kind: 'gridChallenge',
    background: 'sprites/story/festival-night.svg',
    title: makeText('پل ژتونی — بگرد، نشمر', "The token bridge — search, don't count"),
    dialogue: [
      {
        speaker: 'narrator',
        fa: 'روی پل چند تا ژتون ریخته، یه جا دو تا، یه جا یکی.',
        en: 'Tokens lie scattered on the bridge, here one, there two.',
      },
      {
        speaker: 'bexi',
        fa: 'نمی‌شمرم. هر بار می‌پرسم: جلوم چیزی هست؟ اگه بود، می‌رم روش و برش می‌دارم.',
        en: "I won't count. Each time I ask: is there something ahead? If so, I go there and pick it up.",
      },
      {
        speaker: 'beep',
        fa: 'من شمردم: سه تا! یا دو تا؟ …خب، نشمریم.',
        en: "I counted: three! Or two? …All right, let's not count.",
      },
    ],
    challenge: {
      world: drawnMap('>.cc..c.*', { signs: { c: 'coin' } }),
      goal: { kind: 'reachTargetAndCollect' },
      allowedBlocks: ['forward', 'pickUp', 'while', 'if'],
      hint: makeText(
        'تا_وقتی جلو_باز { اگر جلو_نشونه { جلو، بردار } وگرنه { جلو } }',
        'while frontIsClear { if frontIsBeacon { forward, pick up } else { forward } }',
      ),
      solution: journeyProgram(`
        while frontIsClear {
          if frontIsBeacon {
            forward()
            pick_up()
          }
          else {
            forward()
          }
        }
      `),
    },
    outro: [
      {
        speaker: 'narrator',
        fa: 'پل کامل می‌شه. روی نرده یه رد اکلیله، با جای پنجه‌های ریز.',
        en: 'The bridge is whole. Along its rail runs a trail of glitter with tiny claw prints.',
      },
      {
        speaker: 'bexi',
        beat: 'whisper',
        fa: 'ریز، اندازه‌ی یه نخود. دزد ما توی جیب جا می‌شه.',
        en: 'Tiny, the size of a pea. Our thief fits in a pocket.',
      },
    ],
  },
  {
    id: 'det2-g04',
    act: ACT,
    kind: 'codeChallenge',
    background: 'sprites/story/cave-dark.svg',
    title: makeText('تونل تاریک — زنجیر elif', 'The dark tunnel — a chain of elif'),
    dialogue: [
      {
        speaker: 'narrator',
        fa: 'توی تونل فقط اکلیل‌ها برق می‌زنن، مثل ستاره روی زمین.',
        en: 'In the tunnel only the glitter shines, like stars on the ground.',
      },
      {
        speaker: 'beep',
        fa: 'برنامه جلو رو نگاه می‌کنه و بس! سر پیچ می‌خوره به دیوار! …به دماغ من هم.',
        en: 'The program looks ahead and nowhere else! At the bend it bumps into the wall! …And my nose.',
      },
      {
        speaker: 'bexi',
        fa: 'می‌پرسم: جلو؟ چپ؟ راست؟ اولین «آره» کار رو انجام می‌ده، بقیه ساکت می‌مونن.',
        en: 'I ask: ahead? Left? Right? The first yes does the work, and the others keep quiet.',
      },
    ],
    challenge: {
      world: drawnMap('####* / ####S / ##SSS / ##S## / >SS##', { signs: { S: 'star' } }),
      goal: { kind: 'reachTargetAndCollect' },
      starterCode: starter(`
        while not on_target {
          if front_is_item {
            forward()
            pick_up()
          }
          else {
            forward()
          }
        }
      `),
      hint: makeText(
        'بین if و else دو تا شاخه بذار: elif left_is_item با left() و elif right_is_item با right().',
        'Between if and else put two branches: elif left_is_item with left(), and elif right_is_item with right().',
      ),
      solution: journeyProgram(`
        while not on_target {
          if front_is_item {
            forward()
            pick_up()
          }
          elif left_is_item {
            left()
          }
          elif right_is_item {
            right()
          }
          else {
            forward()
          }
        }
      `),
    },
    outro: [
      {
        speaker: 'narrator',
        fa: 'ته تونل یه بیسکویت گاززده‌ست. گازش اندازه‌ی یه عدسه.',
        en: 'At the end of the tunnel lies a biscuit with one bite gone. The bite is the size of a lentil.',
      },
      {
        speaker: 'bexi',
        fa: 'مسافر ما وسط فرار خوراکی هم می‌خوره. ازش خوشم میاد.',
        en: 'Our passenger stops for a snack while running away. I like them.',
      },
    ],
  },
  {
    id: 'det2-g05',
    act: ACT,
    kind: 'codeChallenge',
    background: 'sprites/story/maze-dark.svg',
    title: makeText('شبکه‌ی لیزری — یا', 'The laser grid — or'),
    dialogue: [
      {
        speaker: 'narrator',
        fa: 'کاشی‌های قرمز زیر نور لیزرن. دیوار فقط دور تا دور اتاقه.',
        en: 'The red tiles lie under lasers. Walls stand only around the room.',
      },
      {
        speaker: 'beep',
        beat: 'shock',
        fa: 'برنامه فقط از دیوار می‌ترسه! از لیزر نمی‌ترسه! من به جاش می‌ترسم!',
        en: 'The program only minds walls! It does not mind lasers! I mind them for it!',
      },
      {
        speaker: 'bexi',
        fa: 'جلوم دیواره یا قرمزه؟ فرقی نداره کدوم. می‌پیچم.',
        en: 'A wall ahead, or red? No matter which. I turn.',
      },
    ],
    challenge: {
      world: drawnMap('>...R / .RR.R / R.*.R / R...R', { signs: { R: 'red' } }),
      goal: { kind: 'reachTarget' },
      starterCode: starter(`
        repeat 14 {
          if front_is_wall {
            right()
          }
          else {
            forward()
          }
        }
      `),
      hint: makeText('به شرط اضافه کن: or front_is_red.', 'Add to the condition: or front_is_red.'),
      solution: journeyProgram(`
        repeat 14 {
          if front_is_wall or front_is_red {
            right()
          }
          else {
            forward()
          }
        }
      `),
    },
    outro: [
      {
        speaker: 'narrator',
        fa: 'لیزرها خاموش می‌شن. روی کف اتاق جای پنجه‌های آبیه. یکی توی رنگ دویده.',
        en: 'The lasers go out. Blue paw prints cross the floor. Somebody ran through paint.',
      },
      {
        speaker: 'bexi',
        fa: 'برای «یا» یکی بسه. برای گیر افتادن هم یکی بسه!',
        en: 'For "or", one is enough. For getting caught, too!',
      },
    ],
  },
  {
    id: 'det2-g06',
    act: ACT,
    kind: 'codeChallenge',
    background: 'sprites/story/festival-night.svg',
    title: makeText('اتاق علامت — رد دوشاخه', 'The signal room — a forked trail'),
    dialogue: [
      {
        speaker: 'narrator',
        fa: 'خط زرد ایمنی صاف می‌ره. وسط راه، پنجه‌های آبی ازش جدا می‌شن.',
        en: 'The yellow safety line runs straight on. Half way along, the blue prints leave it.',
      },
      {
        speaker: 'beep',
        fa: 'برنامه دنبال زرد می‌ره و می‌رسه به… هیچ‌جا! بن‌بست! آخ!',
        en: 'The program follows the yellow and gets… nowhere! A dead end! Ouch!',
      },
      {
        speaker: 'bexi',
        fa: 'خط زرد رو همه می‌بینن. ولی رد پنجه مال دزده. پس اول آبی رو می‌پرسم.',
        en: "Anybody may follow a yellow line. The prints are the thief's. So I ask about blue first.",
      },
    ],
    challenge: {
      world: drawnMap('...Y / ...Y / EBBY / ...Y / >YYY', {
        signs: { Y: 'yellow', B: 'blue', E: ['blue', 'target'] },
      }),
      goal: { kind: 'reachTarget' },
      starterCode: starter(`
        while not on_target {
          if front_is_yellow {
            forward()
          }
          elif left_is_yellow {
            left()
          }
          elif right_is_yellow {
            right()
          }
        }
      `),
      hint: makeText(
        'اول آبی رو بپرس: if front_is_blue و elif left_is_blue. بعد if قدیمی می‌شه elif.',
        'Ask about blue first: if front_is_blue, then elif left_is_blue. The old if becomes elif.',
      ),
      solution: journeyProgram(`
        while not on_target {
          if front_is_blue {
            forward()
          }
          elif left_is_blue {
            left()
          }
          elif front_is_yellow {
            forward()
          }
          elif left_is_yellow {
            left()
          }
          elif right_is_yellow {
            right()
          }
        }
      `),
    },
    outro: [
      {
        speaker: 'narrator',
        fa: 'چراغ علامت سبز می‌شه. پنجه‌ها می‌رن طرف انبار نگهبان.',
        en: "The signal turns green. The prints lead to the guard's storeroom.",
      },
      {
        speaker: 'bexi',
        fa: 'ترتیب سؤال‌ها مهمه. سرنخ مطمئن‌تر، اول.',
        en: 'The order of the questions matters. The surer clue comes first.',
      },
    ],
  },
  {
    id: 'det2-g07',
    act: ACT,
    kind: 'codeChallenge',
    background: 'sprites/story/rescue-hq.svg',
    title: makeText('سگ نگهبان — کد خواب‌آلود', 'The guard dog — the sleepy code'),
    dialogue: [
      {
        speaker: 'dog',
        fa: 'هاپ… من بیدار بودم! تمام شب! فقط چشم‌هام بسته بود.',
        en: 'Woof… I was awake! All night! Only my eyes were shut.',
      },
      {
        speaker: 'dog',
        fa: 'برنامه‌ی گشتم رو خودم نوشتم. نصفش رو توی خواب.',
        en: 'I wrote the program for my rounds myself. Half of it asleep.',
      },
      {
        speaker: 'bexi',
        fa: 'حلقه اصلاً شروع نمی‌شه، چون هنوز روی هدف نیستیم. خونه‌ی قرمز هم باز حساب می‌شه.',
        en: 'The loop never starts, as we are not on the target yet. And a red tile counts as clear, too.',
      },
      {
        speaker: 'beep',
        fa: 'پس یه «نه» گم شده و جای دو تا سؤال عوض شده! …کی سگ رو بیدار کرد؟ من نه!',
        en: 'So one "not" is missing and two questions have swapped places! …Who woke the dog? Not me!',
      },
    ],
    challenge: {
      world: drawnMap('>...R / .*... / ..... / R.... / ...R.', { signs: { R: 'red' } }),
      goal: { kind: 'reachTarget' },
      starterCode: starter(`
        while on_target {
          if front_is_clear {
            forward()
          }
          elif front_is_red {
            right()
          }
        }
      `),
      hint: makeText(
        '۱. while not on_target. ۲. اول front_is_red، بعد front_is_clear.',
        '1. while not on_target. 2. First front_is_red, then front_is_clear.',
      ),
      solution: journeyProgram(`
        while not on_target {
          if front_is_red {
            right()
          }
          elif front_is_clear {
            forward()
          }
        }
      `),
    },
    outro: [
      {
        speaker: 'narrator',
        fa: 'در انبار باز می‌شه. توش یه لونه‌ی نصفه‌ست، از دستمال کاغذی و پوست تخمه.',
        en: 'The storeroom opens. Inside is half a nest, made of tissues and sunflower shells.',
      },
      {
        speaker: 'dog',
        beat: 'laugh',
        fa: 'اِ، تخمه‌های من! فکر کردم خودم خوردمشون.',
        en: 'Oh, my sunflower seeds! I thought I had eaten them.',
      },
      {
        speaker: 'bexi',
        beat: 'whisper',
        fa: 'یکی این‌جا خونه می‌سازه. این دزدی معمولی نیست.',
        en: 'Somebody is building a home here. This is no ordinary theft.',
      },
    ],
  },
  {
    id: 'det2-g08',
    act: ACT,
    kind: 'codeChallenge',
    background: 'sprites/story/rescue-hq.svg',
    title: makeText('اشیای گمشده — و', 'Lost and found — and'),
    dialogue: [
      {
        speaker: 'narrator',
        fa: 'قفسه‌ی اشیای گمشده: چتر، دندون مصنوعی، یه لنگه دستکش. و چند تا خونه‌ی آبی.',
        en: 'The lost and found: an umbrella, false teeth, one glove. And some blue tiles.',
      },
      {
        speaker: 'beep',
        fa: 'برنامه روی هر آبی دست دراز می‌کنه. روی اولی هیچی نیست! هوا رو برداشت!',
        en: 'The program reaches out on every blue tile. The first one is empty! It picked up air!',
      },
      {
        speaker: 'bexi',
        fa: 'دو تا شرط لازمه: روی آبی باشم، و چیزی زیرم باشه.',
        en: 'It takes two things: I am on blue, and something lies there.',
      },
    ],
    challenge: {
      world: drawnMap('>.BxCBxC*', { signs: { B: 'blue', x: 'box', C: ['blue', 'coin'] } }),
      goal: { kind: 'reachTargetAndCollect' },
      starterCode: starter(`
        while not on_target {
          forward()
          if on_blue {
            pick_up()
          }
        }
      `),
      hint: makeText('به شرط اضافه کن: and on_item.', 'Add to the condition: and on_item.'),
      solution: journeyProgram(`
        while not on_target {
          forward()
          if on_blue and on_item {
            pick_up()
          }
        }
      `),
    },
    outro: [
      {
        speaker: 'narrator',
        fa: 'روی سکه‌ها جای دندونه، دو تا نقطه‌ی ریز کنار هم.',
        en: 'There are tooth marks on the coins, two tiny dots side by side.',
      },
      {
        speaker: 'beep',
        beat: 'laugh',
        fa: 'سکه رو گاز زده! فکر کرده شکلاته! من هم یه بار… ولش کن.',
        en: 'It bit the coins! It thought they were chocolate! I once, too… Never mind.',
      },
    ],
  },
  {
    id: 'det2-g09',
    act: ACT,
    kind: 'codeChallenge',
    background: 'sprites/story/night-lawn.svg',
    title: makeText('پارکینگ قطارها — تابع جست‌وجو', 'The train depot — a search function'),
    dialogue: [
      {
        speaker: 'narrator',
        fa: 'از خط اصلی، خط‌های فرعی جدا می‌شن. توی بعضی‌هاشون یه چیزی هست.',
        en: 'Sidings branch off from the main line. In some of them lies something.',
      },
      {
        speaker: 'bexi',
        fa: 'تابع siding یکی از این خط‌ها رو می‌گرده. هر جا راست باز بود، صداش می‌کنم.',
        en: 'My function siding searches one of them. I call it wherever the right is clear.',
      },
      {
        speaker: 'beep',
        fa: 'می‌ره تو و دیگه درنمیاد! راه برگشت ننوشتی! بیپ! من برگشت رو دوست دارم!',
        en: 'It goes in and never comes out! Nobody wrote the way back! Beep! I like the way back!',
      },
    ],
    challenge: {
      world: drawnMap('>......* / ##.#.#.# / ##a#.### / ####a###', { signs: { a: 'acorn' } }),
      goal: { kind: 'reachTargetAndCollect' },
      starterCode: starter(`
        def siding {
          right()
          while front_is_clear {
            forward()
          }
          if on_item {
            pick_up()
          }
        }

        while not on_target {
          if right_is_clear {
            siding()
          }
          forward()
        }
      `),
      hint: makeText(
        'ته siding راه برگشت بذار: right() right()، همون while، و آخرش right().',
        'End siding with the way back: right() right(), the same while, and a last right().',
      ),
      solution: journeyProgram(
        `
        def siding {
          right()
          while front_is_clear {
            forward()
          }
          if on_item {
            pick_up()
          }
          right()
          right()
          while front_is_clear {
            forward()
          }
          right()
        }

        while not on_target {
          if right_is_clear {
            siding()
          }
          forward()
        }
      `,
        { siding: 'خط_فرعی' },
      ),
    },
    outro: [
      {
        speaker: 'narrator',
        fa: 'دو تا بلوط، تر و تمیز ته دو تا خط. یه نفر برای زمستونش انبار کرده.',
        en: 'Two acorns, neatly put away. Somebody is getting ready for winter.',
      },
      {
        speaker: 'bexi',
        fa: 'تابعی که برمی‌گرده سر جاش رو می‌شه هزار بار صدا کرد.',
        en: 'A function that comes back to where it began can be called a thousand times.',
      },
    ],
  },
  {
    id: 'det2-g10',
    act: ACT,
    kind: 'codeChallenge',
    background: 'sprites/story/stormy-night.svg',
    title: makeText('برج سوزن‌بان — نقشه‌ی رنگ‌ها', 'The switch tower — the colour map'),
    dialogue: [
      {
        speaker: 'narrator',
        fa: 'روی نقشه‌ی سوزن‌بان هر رنگ یه پیچه: قرمز چپ، آبی راست، زرد دور بزن.',
        en: 'On the switch map each colour is a turn: red left, blue right, yellow turn round.',
      },
      {
        speaker: 'beep',
        fa: 'برنامه فقط قرمز رو بلده! بعدش می‌خوره به ته دنیا! دنیا ته داره؟!',
        en: 'The program only knows red! Then it bumps into the end of the world! The world has an end?!',
      },
      {
        speaker: 'bexi',
        fa: 'از قرمز دو بار رد می‌شم. چپ یعنی چپِ خودم، از هر طرف که بیام.',
        en: 'I cross the red one twice. Left means my own left, wherever I come from.',
      },
    ],
    challenge: {
      world: drawnMap('##Y## / ##.## / >.R.B / ####. / ####*', {
        signs: { Y: 'yellow', R: 'red', B: 'blue' },
      }),
      goal: { kind: 'reachTarget' },
      starterCode: starter(`
        while not on_target {
          if on_red {
            left()
          }
          forward()
        }
      `),
      hint: makeText(
        'دو تا رنگ مونده: elif on_blue با right() و elif on_yellow با right() right().',
        'Two colours are missing: elif on_blue with right(), and elif on_yellow with right() right().',
      ),
      solution: journeyProgram(`
        while not on_target {
          if on_red {
            left()
          }
          elif on_blue {
            right()
          }
          elif on_yellow {
            right()
            right()
          }
          forward()
        }
      `),
    },
    outro: [
      {
        speaker: 'narrator',
        fa: 'سوزن‌ها تق‌تق جابه‌جا می‌شن. همه به یه جا می‌رسن: واگن‌های کهنه.',
        en: 'The points click over. They all lead to one place: the old carriages.',
      },
      {
        speaker: 'bexi',
        fa: 'هر رنگ یه شاخه‌ی خودش رو داره. نقشه شد برنامه.',
        en: 'Each colour has a branch of its own. The map became a program.',
      },
    ],
  },
  {
    id: 'det2-g11',
    act: ACT,
    kind: 'codeChallenge',
    background: 'sprites/story/cave-dark.svg',
    title: makeText('قطار ماری — بگرد، نشمر', "The snake train — search, don't count"),
    dialogue: [
      {
        speaker: 'narrator',
        fa: 'واگن‌ها مثل مار پیچیدن. روی زمین کاغذ شکلات ریخته، چند تاش هنوز پره.',
        en: 'The carriages lie coiled like a snake. Sweet wrappers everywhere, some still full.',
      },
      {
        speaker: 'beep',
        fa: 'برنامه ته واگن اول وایمیسته و فکر می‌کنه. من هم همین‌طورم وقتی می‌ترسم.',
        en: 'The program stops at the end of the first carriage and thinks. So do I when I am afraid.',
      },
      {
        speaker: 'bexi',
        fa: 'اول: چیزی زیرم هست؟ برش می‌دارم. بعد: جلو بازه؟ چپ بازه؟ وگرنه راست.',
        en: 'First: is something under me? I pick it up. Then: clear ahead? Clear on the left? Else right.',
      },
    ],
    challenge: {
      world: drawnMap('....c* / c##### / ...c.. / #####c / >.c...', { signs: { c: 'candy' } }),
      goal: { kind: 'reachTargetAndCollect' },
      starterCode: starter(`
        while not on_target {
          if front_is_clear {
            forward()
          }
        }
      `),
      hint: makeText(
        'اول if on_item با pick_up()، و بعد از front_is_clear: elif left_is_clear و else.',
        'Begin with if on_item and pick_up(), and after front_is_clear add elif left_is_clear and else.',
      ),
      solution: journeyProgram(`
        while not on_target {
          if on_item {
            pick_up()
          }
          if front_is_clear {
            forward()
          }
          elif left_is_clear {
            left()
          }
          else {
            right()
          }
        }
      `),
    },
    outro: [
      {
        speaker: 'narrator',
        fa: 'در واگن آخر بازه. از توش یه صدای ریز میاد: جیر.',
        en: 'The door of the last carriage stands open. From inside comes a very small sound: squeak.',
      },
      {
        speaker: 'beep',
        beat: 'whisper',
        fa: 'هیولاست. یه هیولای خیلی خیلی کوچولو.',
        en: 'A monster. A very, very small monster.',
      },
    ],
  },
  {
    id: 'det2-g12',
    act: ACT,
    kind: 'codeChallenge',
    background: 'sprites/story/cave-dark.svg',
    title: makeText('واگن کهنه — نتیجه‌گیری آخر', 'The old carriage — the final deduction'),
    dialogue: [
      {
        speaker: 'bexi',
        fa: 'کوتاه. پنجه‌ی ریز. تخمه، بلوط، شکلات. و عاشق چیزهای براق. کیه؟',
        en: 'Short. Tiny claws. Seeds, acorns, sweets. And fond of shiny things. Who is it?',
      },
      {
        speaker: 'beep',
        beat: 'shock',
        fa: 'یه… موش؟! موش! موش!! …موش‌ها از من می‌ترسن، نه؟',
        en: 'A… mouse?! A mouse! A mouse!! …Mice are afraid of me, right?',
      },
      {
        speaker: 'narrator',
        fa: 'لونه‌اش پشت ردیف صندلی‌هاست. سر ردیف‌هایی که باید گشت یه علامت آبیه.',
        en: 'Its nest is behind the rows of seats. The rows worth searching have a blue mark.',
      },
      {
        speaker: 'bexi',
        fa: 'تابع row آماده‌ست: می‌ره تو، برمی‌داره، برمی‌گرده. فقط جایی صداش می‌کنم که راستم آبیه.',
        en: 'The function row is ready: in, pick up, back out. I call it only where my right is blue.',
      },
    ],
    challenge: {
      world: drawnMap('>...... / #B#.##. / #.#.#.. / #c####. / ###g.B. / ######E', {
        signs: { B: 'blue', c: 'coin', E: ['nest', 'target'] },
      }),
      goal: { kind: 'reachTargetAndCollect' },
      starterCode: `${starter(`
        def row {
          right()
          while front_is_clear {
            forward()
          }
          pick_up()
          right()
          right()
          while front_is_clear {
            forward()
          }
          right()
        }
      `)}\n`,
      hint: makeText(
        'while not on_target، و توش if right_is_blue با row()، بعد if front_is_clear و else.',
        'while not on_target, and inside it if right_is_blue with row(), then if front_is_clear and else.',
      ),
      solution: journeyProgram(
        `
        def row {
          right()
          while front_is_clear {
            forward()
          }
          pick_up()
          right()
          right()
          while front_is_clear {
            forward()
          }
          right()
        }

        while not on_target {
          if right_is_blue {
            row()
          }
          if front_is_clear {
            forward()
          }
          else {
            right()
          }
        }
      `,
        { row: 'ردیف' },
      ),
    },
    outro: [
      {
        speaker: 'narrator',
        fa: 'یه موش کوچولو، با یه نورافکن از قوطی کبریت. دور و برش سکه، دکمه و جواهر ماه.',
        en: 'A little mouse with a spotlight made from a matchbox. Around it coins, buttons and the Moon Jewel.',
      },
      {
        speaker: 'narrator',
        beat: 'cry',
        fa: 'موش می‌گه: «موزه می‌ساختم. از موزه‌ی بزرگ بیرونم کردن. گفتن ورود موش ممنوع.»',
        en: 'The mouse says: “I was making a museum. They sent me out of the big one. No mice, they said.”',
      },
      {
        speaker: 'beep',
        fa: 'یه موزه با یه بازدیدکننده… من دومی‌ام! بلیت چنده؟',
        en: "A museum with one visitor… I'll be the second! How much is a ticket?",
      },
    ],
  },
  {
    id: 'det2-finale',
    act: ACT,
    kind: 'cinematic',
    background: 'sprites/story/celebration.svg',
    title: makeText('موزه‌ی کوچولوی موش', "The mouse's tiny museum"),
    dialogue: [
      {
        speaker: 'bexi',
        fa: 'جواهر باید برگرده. ولی موزه‌ی تو هم باید بمونه. یه جای بهتر.',
        en: 'The jewel has to go back. But your museum should stay. In a better place.',
      },
      {
        speaker: 'narrator',
        beat: 'whisper',
        fa: 'موش یواش می‌پرسه: «جایی که مردم هم ببینن؟»',
        en: 'The mouse asks softly: “Where people can see it?”',
      },
      {
        speaker: 'bexi',
        beat: 'laugh',
        fa: 'کنار گیت‌ها یه ویترین خالیه. هر روز هزار نفر از جلوش رد می‌شن!',
        en: 'There is an empty glass case by the gates. A thousand people pass it every day!',
      },
      {
        speaker: 'beep',
        fa: 'من هم یه پیچ براق هدیه می‌دم! …امیدوارم لازمش نداشته باشم. بیپ؟',
        en: "I'll give a shiny screw! …I hope I don't need it. Beep?",
      },
      {
        speaker: 'narrator',
        beat: 'laugh',
        fa: 'موزه‌ی موش باز می‌شه. سگ نگهبان، نگهبانشه. بیدارِ بیدار، با چشم بسته.',
        en: "The mouse's museum opens. The guard dog guards it. Wide awake, with his eyes shut.",
      },
      {
        speaker: 'moon',
        fa: 'جواهر من برگشت سر جاش. امشب دو تا ماه داریم.',
        en: 'My jewel is back in its place. Tonight there are two moons.',
      },
      {
        speaker: 'bexi',
        fa: '«تا وقتی نه»، زنجیر elif، «و»، «یا» و تابع جست‌وجو. ولی قبل از قضاوت، خوب نگاه کن.',
        en: '"While not", the elif chain, "and", "or" and a search function. But look well before you judge.',
      },
      {
        speaker: 'narrator',
        beat: 'silence',
        fa: '🔍 پرونده بسته شد. ولی از عمارت بالای تپه صداهای عجیبی میاد…',
        en: '🔍 Case closed. But strange noises come from the mansion on the hill…',
      },
    ],
  },
];

export const DETECTIVE_CH2_SECTIONS: readonly StorySection[] = [
  {
    startId: 'det2-intro',
    title: makeText('ورودیِ مترو', 'The metro entrance'),
    emoji: '🚇',
    themeColor: '#0f172a',
    accentColor: '#22d3ee',
  },
  {
    startId: 'det2-g03',
    title: makeText('سکو و تونل', 'The platform and the tunnel'),
    emoji: '🚉',
    themeColor: '#1e1b4b',
    accentColor: '#f87171',
  },
  {
    startId: 'det2-g06',
    title: makeText('اتاقِ علامت و انبار', 'The signal room and the storeroom'),
    emoji: '🚦',
    themeColor: '#422006',
    accentColor: '#facc15',
  },
  {
    startId: 'det2-g09',
    title: makeText('پارکینگِ قطارها', 'The train depot'),
    emoji: '🛤️',
    themeColor: '#14532d',
    accentColor: '#4ade80',
  },
  {
    startId: 'det2-g11',
    title: makeText('واگن‌های کهنه', 'The old carriages'),
    emoji: '🐭',
    themeColor: '#3b0764',
    accentColor: '#e879f9',
  },
];

export const DETECTIVE_CH2: StoryChapter = {
  id: 'ch2',
  title: makeText('مسافرِ ناپیدای مترو', 'The Invisible Passenger'),
  blurb: makeText(
    'جواهرِ ماه توی متروی شبانه گم شده — یه مسافرِ خیلی کوچولو بردتش. مواظبِ لیزرها باش!',
    'The Moon Jewel vanished into the night metro — a very small passenger took it. Mind the lasers!',
  ),
  emoji: '💎',
  level: DETECTIVE_CH2_LEVEL,
};
