/** Cargo for a festival, broken cranes, and a grumpy old seagull whom the harbour calls its skipper. */
import { drawnMap } from '../../../../engine/drawn-map.ts';
import { makeText } from '../../../../kit/text.ts';
import type { StoryChapter, StoryScene, StorySection } from '../../story.ts';
import { parseCells } from '../cells.ts';
import { journeyProgram, starter } from '../program.ts';
import { CITY_CH2_LEVEL } from '../scrollers/harbor.ts';
import { CITY_ACT } from './sleepy-city.ts';

const ACT = CITY_ACT.number;

/** What the children's own functions are called in Persian. */
const NAMES = { trip: 'سفر', crane: 'جرثقیل', deliver: 'تحویل', stairs: 'پلکان' };

/** The goal of tasks that bring everything to its place. */
const DELIVERED = { kind: 'deliverAndPaint', paintPositions: [], paintColor: 'yellow' } as const;

export const CITY_CH2_SCENES: readonly StoryScene[] = [
  {
    id: 'city2-intro',
    act: ACT,
    kind: 'cinematic',
    background: 'sprites/story/river-bridge.svg',
    title: makeText('کشتیِ باری', 'The cargo ship'),
    dialogue: [
      {
        speaker: 'narrator',
        beat: 'pause',
        fa: 'صبح بندر. یه کشتی باری وسط مه بوق می‌زنه و هیچ‌کس جوابش رو نمی‌ده.',
        en: 'Morning in the harbour. A cargo ship honks in the fog, and nobody answers.',
      },
      {
        speaker: 'pigeon',
        fa: 'نامه از همون کشتیه. نوشته: «بار جشن رو آوردیم. جرثقیل‌ها خرابن. زود بیاین، بستنی‌ها آب می‌شن.»',
        en: "It's from that ship: “The festival cargo is here, the cranes are broken, and the ice cream is melting.”",
      },
      {
        speaker: 'boatman',
        fa: 'صاعقه خورد به بندر هم. من فقط یه پارو دارم. با پارو کانتینر خالی نمی‌کنن.',
        en: "Lightning hit the harbour, too. All I have is an oar. You can't unload containers with an oar.",
      },
      {
        speaker: 'narrator',
        fa: 'روی بلندترین میله یه مرغ دریایی پیر نشسته، با یه کلاه کج.',
        en: 'On the tallest pole sits an old seagull in a crooked cap.',
      },
      {
        speaker: 'bird',
        fa: '⚓ من مرغ دریایی‌ام و توی این بندر ناخدا منم! ربات‌ها فقط بلدن زنگ بزنن. برین خونه‌تون!',
        en: '⚓ I am a seagull, and in this harbour I am the skipper! Robots only know how to rust. Go home!',
      },
      {
        speaker: 'bexi',
        beat: 'laugh',
        fa: 'چه ناخدای بداخلاق قشنگی! یه چیز کوچیک رو درست کنیم، بعد دوباره بپرسیم.',
        en: "What a lovely grumpy skipper! Let's mend one small thing and then ask again.",
      },
      {
        speaker: 'beep',
        fa: 'آب! همه‌جا آبه! …آها، بندره. بندرها همین‌جوری‌ان.',
        en: 'Water! Water everywhere! …Oh, a harbour. Harbours are like that.',
      },
    ],
  },
  {
    id: 'city2-g01',
    act: ACT,
    kind: 'gridChallenge',
    background: 'sprites/story/river-flood.svg',
    title: makeText('فانوس‌های حوضچه — گرم کردن', 'The basin lamps — warm-up'),
    dialogue: [
      {
        speaker: 'narrator',
        fa: 'چهار گوشه‌ی حوضچه چهار تا فانوسه، همه خاموش.',
        en: 'At the four corners of the basin stand four lamps, all dark.',
      },
      {
        speaker: 'pigeon',
        fa: 'هر گوشه که زرد بشه، فانوسش روشن می‌شه. وسط نرو، خیس می‌شی.',
        en: "Paint a corner yellow and its lamp lights up. Keep out of the middle, it's wet.",
      },
      {
        speaker: 'bird',
        fa: 'هه! تا شب هم تموم نمی‌شه.',
        en: "Ha! You won't be done by nightfall.",
      },
    ],
    challenge: {
      world: drawnMap('>.. / .~. / ...'),
      goal: {
        kind: 'paintTilesAt',
        positions: parseCells(['2,0', '2,2', '0,2', '0,0']),
        color: 'yellow',
      },
      allowedBlocks: ['forward', 'turnRight', 'paint', 'repeat'],
      paintColor: 'yellow',
      hint: makeText(
        'از یه گوشه تا گوشه‌ی بعدی: دو قدم، رنگ، پیچ. بعد چهار بار همون.',
        'From one corner to the next: two steps, paint, turn. Then the same four times.',
      ),
      solution: journeyProgram(`
        repeat 4 {
          forward()
          forward()
          paint("yellow")
          right()
        }
      `),
    },
    outro: [
      {
        speaker: 'narrator',
        fa: 'چهار تا فانوس روشن می‌شن. کشتی کم‌کم راهش رو توی مه پیدا می‌کنه.',
        en: 'Four lamps glow. Slowly the ship finds its way through the fog.',
      },
      {
        speaker: 'bird',
        fa: 'شانسی بود. فانوس‌ها خودشون می‌خواستن روشن بشن.',
        en: 'Pure luck. Those lamps wanted to light up anyway.',
      },
    ],
  },
  {
    id: 'city2-g02',
    act: ACT,
    kind: 'gridChallenge',
    background: 'sprites/story/city-plaza.svg',
    title: makeText('جعبه‌های ماهی — واحدِ تحویل', 'Fish crates — the delivery unit'),
    dialogue: [
      {
        speaker: 'narrator',
        fa: 'بازار ماهی. سه تا ماهی، سه تا سبد و یه صف مشتری گرسنه.',
        en: 'The fish market. Three fish, three baskets, and a line of hungry customers.',
      },
      {
        speaker: 'beep',
        fa: 'اون ماهی به من چشمک زد! …نه. ماهی‌ها پلک ندارن.',
        en: 'That fish winked at me! …No. Fish have no eyelids.',
      },
      {
        speaker: 'bexi',
        fa: 'اول یه تحویل کامل: ماهی رو بردار، ببر، بذار توی سبد. بعد همون رو سه بار.',
        en: 'First one whole delivery: pick up the fish, carry it, put it in the basket. Then the same, three times.',
      },
    ],
    challenge: {
      world: drawnMap('>f.bf.bf.E', { signs: { f: 'fish', E: ['basket', 'target'] } }),
      goal: DELIVERED,
      allowedBlocks: ['forward', 'pickUp', 'putDown', 'repeat'],
      hint: makeText(
        'ماهی یه قدم جلوتره و سبد دو قدم بعدش. یه دور رو بنویس و تکرارش کن.',
        'The fish is one step ahead, and the basket two steps after it. Write one round and repeat it.',
      ),
      solution: journeyProgram(`
        repeat 3 {
          forward()
          pick_up()
          forward()
          forward()
          put_down()
        }
      `),
    },
    outro: [
      {
        speaker: 'narrator',
        fa: 'سبدها پرن و بازار باز می‌شه. یکی داد می‌زنه: «ماهی تازه، ربات تازه!»',
        en: 'The baskets are full and the market opens. Somebody shouts: “Fresh fish! Fresh robots!”',
      },
      {
        speaker: 'bird',
        fa: 'یکی از اون ماهی‌ها مال من بود. معمولاً.',
        en: 'One of those fish was mine. Usually.',
      },
    ],
  },
  {
    id: 'city2-g03',
    act: ACT,
    kind: 'codeChallenge',
    background: 'sprites/story/river-bridge.svg',
    title: makeText('لیفتراک — یه روال، سه سفر', 'The forklift — one routine, three trips'),
    dialogue: [
      {
        speaker: 'narrator',
        fa: 'انبار سه تا ردیف داره. بار ردیف اول درست زیر پای بکسیه.',
        en: 'The warehouse has three rows. The cargo of the first lies right under Bexi.',
      },
      {
        speaker: 'boatman',
        fa: 'من هم هر روز همون رفت‌وبرگشت رو دارم. اسمش رو گذاشتم سفر.',
        en: 'I go there and back every day, too. I call it a trip.',
      },
      {
        speaker: 'bexi',
        fa: 'پس این چهار خط می‌شن trip. سه بار، و بین سفرها یه ردیف پایین‌تر.',
        en: 'So these four lines become trip. Three times, and one row down in between.',
      },
    ],
    challenge: {
      world: drawnMap('S....B / g....B / E....B', {
        signs: { S: ['east', 'gem'], B: 'box', E: ['gem', 'target'] },
      }),
      goal: DELIVERED,
      starterCode: starter(`
        pick_up()
        forward(5)
        put_down()
        backward(5)
      `),
      hint: makeText(
        'زیر بکسی یه بار هست. چهار خط رو بذار توی def trip { … }، بعد repeat 3 و بین سفرها یه ردیف پایین.',
        'There is cargo under Bexi. Put the four lines into def trip { … }, then repeat 3, with one row down in between.',
      ),
      solution: journeyProgram(
        `
        def trip {
          pick_up()
          forward(5)
          put_down()
          backward(5)
        }

        repeat 3 {
          trip()
          right()
          forward()
          left()
        }
      `,
        NAMES,
      ),
    },
    outro: [
      {
        speaker: 'narrator',
        fa: 'سه تا صندوق سر جاشونن. لیفتراک عقب‌عقب می‌ره و بوق می‌زنه: بوق، بوق.',
        en: 'Three crates are in place. The forklift backs away: beep, beep, beep.',
      },
      {
        speaker: 'pigeon',
        fa: 'توی سفر دوم اشتباه نکردی، چون دوباره ننوشتیش.',
        en: 'You made no mistake on the second trip, because you never wrote it again.',
      },
    ],
  },
  {
    id: 'city2-g04',
    act: ACT,
    kind: 'codeChallenge',
    background: 'sprites/story/rescue-hq.svg',
    title: makeText('مهرِ گمرک — تکرار توی تکرار', 'Customs stamps — repeat inside repeat'),
    dialogue: [
      {
        speaker: 'narrator',
        fa: 'گمرک: شونزده تا کانتینر توی چهار ردیف. همه مهر سبز می‌خوان.',
        en: 'Customs: sixteen containers in four rows. All of them need a green stamp.',
      },
      {
        speaker: 'pigeon',
        fa: 'یه ردیف می‌ری، یه ردیف برمی‌گردی. مثل من توی باد.',
        en: 'One row there, one row back. Like me in the wind.',
      },
      {
        speaker: 'bexi',
        fa: 'رفت رو داریم. برگشت همونه، فقط به چپ می‌پیچه. بعد هر دو با هم، دو بار.',
        en: 'We have the way there. The way back is the same but turns left. Then both together, twice.',
      },
    ],
    challenge: {
      world: drawnMap('>.... / ..... / ..... / .....'),
      goal: {
        kind: 'paintTilesAt',
        positions: parseCells(
          '0,0 1,0 2,0 3,0 4,1 3,1 2,1 1,1 0,2 1,2 2,2 3,2 4,3 3,3 2,3 1,3'.split(' '),
        ),
        color: 'green',
      },
      paintColor: 'green',
      starterCode: starter(`
        repeat 4 {
          paint("green")
          forward()
        }
        right()
        forward()
        right()
      `),
      hint: makeText(
        'زیرش برگشت رو بنویس، با left() به جای right(). بعد repeat 2 دور همه‌اش.',
        'Write the way back below, with left() for right(). Then repeat 2 around it all.',
      ),
      solution: journeyProgram(`
        repeat 2 {
          repeat 4 {
            paint("green")
            forward()
          }
          right()
          forward()
          right()
          repeat 4 {
            paint("green")
            forward()
          }
          left()
          forward()
          left()
        }
      `),
    },
    outro: [
      {
        speaker: 'narrator',
        fa: 'شونزده تا مهر سبز. مأمور گمرک هفدهمی رو می‌زنه روی خود بکسی.',
        en: 'Sixteen green stamps. The customs officer puts a seventeenth on Bexi.',
      },
      {
        speaker: 'bexi',
        fa: 'حالا من هم رسمی‌ام! می‌تونم از مرز رد بشم، یا حداقل از در.',
        en: 'Now I am official! I may cross a border, or at least a doorstep.',
      },
    ],
  },
  {
    id: 'city2-g05',
    act: ACT,
    kind: 'codeChallenge',
    background: 'sprites/story/river-bridge.svg',
    title: makeText('جرثقیل — تابع با عدد', 'The crane — a function with a number'),
    dialogue: [
      {
        speaker: 'narrator',
        fa: 'سه تا چاله‌ی انبار کشتی، هر کدوم یه عمق. جرثقیل همیشه دو تا پایین می‌ره.',
        en: 'Three shafts in the hold, each as deep as it likes. The crane always goes down two.',
      },
      {
        speaker: 'boatman',
        fa: 'پدربزرگم طناب رو گره می‌زد: دو گره، چهار گره، یه گره.',
        en: 'My grandpa tied knots in the rope: two knots, four knots, one knot.',
      },
      {
        speaker: 'bexi',
        fa: 'گره‌ها می‌شن n. به جرثقیل فقط می‌گم چقدر.',
        en: 'The knots become n. I only tell the crane how deep.',
      },
    ],
    challenge: {
      world: drawnMap('>B.B.B* / #.#.#g# / #g#.#.# / #.#.#.# / #.#g#.#', {
        signs: { B: 'box' },
      }),
      goal: DELIVERED,
      starterCode: starter(`
        def crane {
          right()
          forward(2)
          pick_up()
          backward(2)
          put_down()
          left()
        }

        forward()
        crane()
        forward(2)
        crane()
        forward(2)
        crane()
        forward()
      `),
      hint: makeText(
        'بنویس def crane(n) و توش forward(n) و backward(n). بعد عمق هر چاله رو بشمر.',
        'Write def crane(n), with forward(n) and backward(n) inside. Then count how deep each shaft is.',
      ),
      solution: journeyProgram(
        `
        def crane(n) {
          right()
          forward(n)
          pick_up()
          backward(n)
          put_down()
          left()
        }

        forward()
        crane(2)
        forward(2)
        crane(4)
        forward(2)
        crane(1)
        forward()
      `,
        NAMES,
      ),
    },
    outro: [
      {
        speaker: 'narrator',
        fa: 'جرثقیل بالا میاد، با سه تا صندوق… و یه مرغ دریایی که روی قلابش چرت می‌زد.',
        en: 'Up comes the crane with three crates… and a seagull who was napping on its hook.',
      },
      {
        speaker: 'bird',
        beat: 'shock',
        fa: 'من خواب نبودم! داشتم بازرسی می‌کردم! از نزدیک!',
        en: 'I was not asleep! I was inspecting! From close up!',
      },
      {
        speaker: 'bexi',
        beat: 'laugh',
        fa: 'بازرسی با چشم بسته. خیلی دقیق، ناخدا!',
        en: 'An inspection with your eyes shut. Very thorough, Skipper!',
      },
    ],
  },
  {
    id: 'city2-g06',
    act: ACT,
    kind: 'codeChallenge',
    background: 'sprites/story/river-bridge.svg',
    title: makeText('اسکله‌ها — حس کن، نشمار', "The piers — sense, don't count"),
    dialogue: [
      {
        speaker: 'narrator',
        fa: 'سه تا اسکله، سه تا طول. جعبه‌ی اول زیر پای بکسیه، بقیه سر اسکله‌هان.',
        en: 'Three piers of three lengths. The first crate is under Bexi, the others where the piers begin.',
      },
      {
        speaker: 'pigeon',
        fa: 'deliver تا ته اسکله می‌ره و جعبه رو می‌ذاره. بعد برمی‌گرده… نه. بعد همون‌جا می‌مونه.',
        en: 'deliver goes to the end of the pier and puts the crate down. Then it comes back… No. Then it stays there.',
      },
      {
        speaker: 'bexi',
        fa: 'رفتن رو حس می‌کنه، تا وقتی جلو بازه. برگشتن هم باید همین رو بکنه.',
        en: 'It senses its way out, while the front is clear. It should come back the same way.',
      },
    ],
    challenge: {
      world: drawnMap('S..B### / .###### / g.....B / .###### / E...B##', {
        signs: { S: ['east', 'gem'], B: 'box', E: ['gem', 'target'] },
      }),
      goal: DELIVERED,
      starterCode: starter(`
        def deliver {
          pick_up()
          while front_is_clear {
            forward()
          }
          put_down()
          left()
          left()
        }

        repeat 3 {
          deliver()
          left()
          forward(2)
          left()
        }
      `),
      hint: makeText(
        'جعبه‌ی اول زیر بکسیه. ته deliver دوباره همون while رو بذار، برای برگشت.',
        'The first crate is under Bexi. End deliver with the same while again, for the way back.',
      ),
      solution: journeyProgram(
        `
        def deliver {
          pick_up()
          while front_is_clear {
            forward()
          }
          put_down()
          left()
          left()
          while front_is_clear {
            forward()
          }
        }

        repeat 3 {
          deliver()
          left()
          forward(2)
          left()
        }
      `,
        NAMES,
      ),
    },
    outro: [
      {
        speaker: 'narrator',
        fa: 'همه‌ی جعبه‌ها ته اسکله‌هان. قایق‌ها صف می‌کشن.',
        en: 'All the crates are at the ends of the piers. The boats line up.',
      },
      {
        speaker: 'bird',
        fa: 'هوم. حتی نشمردی. من هم هیچ‌وقت نمی‌شمرم. فقط حس می‌کنم.',
        en: "Hmph. You didn't even count. I never count either. I sense.",
      },
      {
        speaker: 'bexi',
        beat: 'laugh',
        fa: 'ناخدا ازمون تعریف کرد! تقریباً!',
        en: 'The skipper praised us! Almost!',
      },
    ],
  },
  {
    id: 'city2-g07',
    act: ACT,
    kind: 'codeChallenge',
    background: 'sprites/story/rescue-hq.svg',
    title: makeText('قرمز یا آبی — مرتب کن', 'Red or blue — sort it'),
    dialogue: [
      {
        speaker: 'narrator',
        fa: 'سالن مرتب‌سازی. بسته‌های روی قرمز می‌رن چپ، بسته‌های روی آبی می‌رن راست.',
        en: 'The sorting hall. Parcels on red go left, parcels on blue go right.',
      },
      {
        speaker: 'pigeon',
        fa: 'ربات قبلی همه رو چپ می‌ذاشت. یه کوه چپ، یه هیچ راست.',
        en: 'The last robot put them all on the left. A mountain here, nothing there.',
      },
      {
        speaker: 'beep',
        beat: 'laugh',
        fa: 'مثل جوراب‌های من! البته من جوراب ندارم.',
        en: 'Like my socks! Not that I have any.',
      },
    ],
    challenge: {
      world: drawnMap('.B..B / >RUUE / ..BB.', {
        signs: { B: 'box', R: ['red', 'gem'], U: ['blue', 'gem'], E: ['red', 'gem', 'target'] },
      }),
      goal: DELIVERED,
      starterCode: starter(`
        repeat 4 {
          forward()
          pick_up()
          left()
          forward()
          put_down()
          backward()
          right()
        }
      `),
      hint: makeText(
        'بعد از pick_up() بپرس: if on_red چپ، else راست. آخر هر کدوم بکسی باید دوباره رو به جلو باشه.',
        'After pick_up() ask: if on_red left, else right. At the end of each, Bexi should face ahead again.',
      ),
      solution: journeyProgram(`
        repeat 4 {
          forward()
          pick_up()
          if on_red {
            left()
            forward()
            put_down()
            backward()
            right()
          } else {
            right()
            forward()
            put_down()
            backward()
            left()
          }
        }
      `),
    },
    outro: [
      {
        speaker: 'narrator',
        fa: 'دو تا قرمز این طرف، دو تا آبی اون طرف. سالن نفس راحت می‌کشه.',
        en: 'Two reds on this side, two blues on that. The hall breathes again.',
      },
      {
        speaker: 'boatman',
        fa: 'کاش قلاب‌های ماهی‌گیریم رو هم یکی مرتب می‌کرد.',
        en: 'I wish somebody would sort my fishing hooks.',
      },
    ],
  },
  {
    id: 'city2-g08',
    act: ACT,
    kind: 'codeChallenge',
    background: 'sprites/story/rescue-hq.svg',
    title: makeText('سوزن‌بانی — اگر، وگرنه اگر', 'The switch yard — if, elif'),
    dialogue: [
      {
        speaker: 'narrator',
        fa: 'ریل‌های بندر دو جور علامت دارن: آبی و قرمز.',
        en: 'The rails of the harbour have two kinds of signs: blue and red.',
      },
      {
        speaker: 'pigeon',
        fa: 'آبی یعنی راست، قرمز یعنی چپ. برنامه فقط نصفش رو می‌دونه.',
        en: 'Blue means right, red means left. The program knows half of it.',
      },
      {
        speaker: 'bexi',
        fa: 'سؤال دوم رو با elif می‌پرسم: فقط وقتی اولی «نه» بود.',
        en: 'I ask the second question with elif: only when the first was a no.',
      },
    ],
    challenge: {
      world: drawnMap('>.U... / ...... / ..R.U. / ...... / ....R*', {
        signs: { U: 'blue', R: 'red' },
      }),
      goal: { kind: 'reachTarget' },
      starterCode: starter(`
        while not on_target {
          if on_blue {
            right()
          }
          forward()
        }
      `),
      hint: makeText(
        'برای قرمز یه شاخه کمه: elif on_red و توش left().',
        'Red has no branch yet: elif on_red, and left() inside.',
      ),
      solution: journeyProgram(`
        while not on_target {
          if on_blue {
            right()
          } elif on_red {
            left()
          }
          forward()
        }
      `),
    },
    outro: [
      {
        speaker: 'narrator',
        fa: 'قطار باری سوت می‌زنه و راه می‌افته. از زیر یه واگن صدای ریزی میاد: جیک.',
        en: 'The goods train whistles and sets off. From under a wagon comes a small sound: cheep.',
      },
      {
        speaker: 'bird',
        beat: 'whisper',
        fa: 'اون صدا… هیچی. باد بود.',
        en: 'That sound… Nothing. It was the wind.',
      },
    ],
  },
  {
    id: 'city2-g09',
    act: ACT,
    kind: 'codeChallenge',
    background: 'sprites/story/river-bridge.svg',
    title: makeText('جوجه‌ی گمشده — یه قدم جلوتر', 'The lost chick — one step ahead'),
    dialogue: [
      {
        speaker: 'narrator',
        fa: 'یه جوجه‌ی خاکستری گم شده. هر جا بکسی می‌ره، یه قدم پشت سرش میاد.',
        en: 'A grey chick is lost. Wherever Bexi goes, it comes one step behind.',
      },
      {
        speaker: 'bird',
        fa: 'اون… نوه‌ی منه. پرواز بلد نیست. من هم پیرم. لونه اون پایینه.',
        en: "That is… my grandchild. It can't fly yet, and I am old. The nest is down there.",
      },
      {
        speaker: 'bexi',
        fa: 'اگه من توی لونه وایسم، اون هنوز بیرونه. پس یه قدم جلوتر می‌رم.',
        en: 'If I stop at the nest, the chick is still outside. So I go one step further.',
      },
    ],
    challenge: {
      world: drawnMap('.>.... / #####. / #####. / #.E...', {
        signs: { E: ['nest', 'target'] },
        follower: { position: { x: 0, y: 0 }, item: { type: 'chick' } },
      }),
      goal: { kind: 'followerReachTarget' },
      starterCode: starter(`
        while front_is_clear {
          forward()
        }
        right()
      `),
      hint: makeText(
        'راه سه تا تکه داره. همین سه خط و پیچ رو با repeat 3 تکرار کن.',
        'The way has three stretches. Repeat the loop and the turn with repeat 3.',
      ),
      solution: journeyProgram(`
        repeat 3 {
          while front_is_clear {
            forward()
          }
          right()
        }
      `),
    },
    outro: [
      {
        speaker: 'narrator',
        beat: 'pause',
        fa: 'جوجه می‌پره توی لونه، سه بار می‌چرخه و خوابش می‌بره.',
        en: 'The chick hops into the nest, turns round three times and falls asleep.',
      },
      {
        speaker: 'bird',
        beat: 'cry',
        fa: 'چیزی توی چشمم رفته. نمکه. دریا پر از نمکه.',
        en: 'There is something in my eye. Salt. The sea is full of it.',
      },
    ],
  },
  {
    id: 'city2-g10',
    act: ACT,
    kind: 'codeChallenge',
    background: 'sprites/story/river-flood.svg',
    title: makeText('صبحانه‌ی ناخدا — اشکال‌زدایی', "The Skipper's breakfast — debugging"),
    dialogue: [
      {
        speaker: 'narrator',
        fa: 'سه تا ماهی از تور افتادن. آخری درست دم آبه.',
        en: 'Three fish fell out of the net. The last lies right by the water.',
      },
      {
        speaker: 'bird',
        fa: 'این برنامه رو خودم نوشتم. همیشه یه ماهی جا می‌ذاره. همیشه آخری.',
        en: 'I wrote this program myself. It always leaves one fish behind. Always the last.',
      },
      {
        speaker: 'bexi',
        fa: 'اول نگاه می‌کنه و بعد می‌ره. ته خط می‌رسه روی ماهی و دیگه نگاه نمی‌کنه.',
        en: 'It looks first and moves after. At the end it gets to the fish and never looks again.',
      },
    ],
    challenge: {
      world: drawnMap('>.ff...f', { signs: { f: 'fish' } }),
      goal: { kind: 'collectAllItems' },
      starterCode: starter(`
        while front_is_clear {
          if on_item {
            pick_up()
          }
          forward()
        }
      `),
      hint: makeText(
        'چیزی کم نیست، فقط ترتیبش غلطه. forward() باید اول باشه.',
        'Nothing is missing, only the order is wrong. forward() has to come first.',
      ),
      solution: journeyProgram(`
        while front_is_clear {
          forward()
          if on_item {
            pick_up()
          }
        }
      `),
    },
    outro: [
      {
        speaker: 'narrator',
        fa: 'ناخدا دو تا ماهی می‌خوره و سومی رو یواشکی می‌ذاره کنار لونه.',
        en: 'The skipper eats two fish. The third he quietly puts by the nest.',
      },
      {
        speaker: 'bexi',
        fa: 'یه خط رفت بالاتر و باگ رفت. هیچی اضافه نکردیم!',
        en: 'One line moved up and the bug was gone. We added nothing!',
      },
    ],
  },
  {
    id: 'city2-g11',
    act: ACT,
    kind: 'codeChallenge',
    background: 'sprites/story/stormy-night.svg',
    title: makeText('فانوسِ دریایی — عددهای ناخدا', "The lighthouse — the Skipper's numbers"),
    dialogue: [
      {
        speaker: 'narrator',
        fa: 'پله‌های فانوس دریایی مارپیچن و سر هر پیچ یه چراغه.',
        en: 'The stairs of the lighthouse wind inward, with a lamp at each turn.',
      },
      {
        speaker: 'bird',
        fa: 'چهل سال از این پله‌ها بالا رفتم: شش، شش، شش، چهار، چهار، دو، دو. بنویس.',
        en: 'For forty years I climbed these stairs: six, six, six, four, four, two, two. Write it down.',
      },
      {
        speaker: 'bexi',
        fa: 'stairs(n) می‌ره، چراغ رو روشن می‌کنه و می‌پیچه. عددها رو ناخدا داد!',
        en: 'stairs(n) goes, lights the lamp and turns. And the numbers are from the skipper!',
      },
    ],
    challenge: {
      world: drawnMap(`
        >......
        ######.
        .....#.
        .###.#.
        .#...#.
        .#####.
        .......
      `),
      goal: {
        kind: 'paintTilesAt',
        positions: parseCells(['6,0', '6,6', '0,6', '0,2', '4,2', '4,4', '2,4']),
        color: 'yellow',
      },
      paintColor: 'yellow',
      starterCode: starter(`
        def stairs(n) {
          forward(n)
          paint("yellow")
          right()
        }

        stairs(6)
      `),
      hint: makeText(
        'هفت تا عدد، هفت بار stairs. اولی رو داری. ناخدا بقیه‌اش رو گفت.',
        'Seven numbers, seven times stairs. You have the first. The skipper told you the rest.',
      ),
      solution: journeyProgram(
        `
        def stairs(n) {
          forward(n)
          paint("yellow")
          right()
        }

        stairs(6)
        stairs(6)
        stairs(6)
        stairs(4)
        stairs(4)
        stairs(2)
        stairs(2)
      `,
        NAMES,
      ),
    },
    outro: [
      {
        speaker: 'narrator',
        fa: 'فانوس دریایی روشن می‌شه. نورش دور بندر می‌چرخه و روی هر موج یه لحظه می‌مونه.',
        en: 'The lighthouse shines. Its light turns round the harbour and rests on each wave.',
      },
      {
        speaker: 'pigeon',
        fa: 'ناخدا داره لبخند می‌زنه. به کسی نگو، نوکش درد می‌گیره.',
        en: "The skipper is smiling. Don't tell anybody, it hurts his beak.",
      },
    ],
  },
  {
    id: 'city2-g12',
    act: ACT,
    kind: 'codeChallenge',
    background: 'sprites/story/river-bridge.svg',
    title: makeText('قطارِ جشن — همه با هم', 'The festival train — all together'),
    dialogue: [
      {
        speaker: 'narrator',
        fa: 'بار جشن ته چهار تا چاله‌ست. رنگ سر هر چاله می‌گه چقدر گوده.',
        en: 'The festival cargo lies in four shafts. The colour above each tells how deep it is.',
      },
      {
        speaker: 'bird',
        fa: 'قرمز یک، آبی دو، سبز سه. این رو من یاد نوه‌ام دادم. حالا یاد تو می‌دم.',
        en: 'Red one, blue two, green three. I taught my grandchild that. Now I teach you.',
      },
      {
        speaker: 'bexi',
        fa: 'جرثقیل با عدد، رنگ‌ها با elif، و تا هدف. همه‌ی بندر توی یه برنامه!',
        en: 'A crane with a number, colours with elif, and on to the target. The whole harbour in one program!',
      },
    ],
    challenge: {
      world: drawnMap('>R.GU.RE / #s#..#s# / #.#.s#.# / #.#s.#.#', {
        signs: { R: 'red', G: 'green', U: 'blue', s: 'star', E: ['box', 'target'] },
      }),
      goal: DELIVERED,
      starterCode: starter(`
        def crane(n) {
          right()
          forward(n)
          pick_up()
          backward(n)
          left()
        }

        # قرمز red: 1، آبی blue: 2، سبز green: 3
        while not on_target {
          forward()
        }
        put_down()
      `),
      hint: makeText(
        'بعد از هر forward() رنگ زیر پات رو بپرس: if on_red با crane(1)، و elif برای بقیه.',
        'After each forward() ask about the colour below: if on_red, crane(1), and elif for the others.',
      ),
      solution: journeyProgram(
        `
        def crane(n) {
          right()
          forward(n)
          pick_up()
          backward(n)
          left()
        }

        while not on_target {
          forward()
          if on_red {
            crane(1)
          } elif on_blue {
            crane(2)
          } elif on_green {
            crane(3)
          }
        }
        put_down()
      `,
        NAMES,
      ),
    },
    outro: [
      {
        speaker: 'narrator',
        fa: 'قطار جشن پر می‌شه: ستاره، چراغ، طبل و چهل تا بستنی که هنوز آب نشده.',
        en: 'The festival train is full: stars, lamps, drums and forty ice creams, not yet melted.',
      },
      {
        speaker: 'boatman',
        fa: 'سی و نه تا. یکی رو من… امتحان کردم.',
        en: 'Thirty-nine. I… tested one.',
      },
    ],
  },
  {
    id: 'city2-finale',
    act: ACT,
    kind: 'cinematic',
    background: 'sprites/story/river-bridge.svg',
    title: makeText('غروبِ بندر', 'Sunset over the harbor'),
    dialogue: [
      {
        speaker: 'narrator',
        beat: 'pause',
        fa: 'خورشید می‌ره توی آب. جرثقیل‌ها مثل زرافه گردن کشیدن و تماشا می‌کنن.',
        en: 'The sun sinks into the water. The cranes stretch their necks like giraffes and watch.',
      },
      {
        speaker: 'bird',
        fa: 'من گفته بودم ربات‌ها فقط بلدن زنگ بزنن. من… اشتباه کردم. یه کم.',
        en: 'I said that robots only know how to rust. I was… wrong. A little.',
      },
      {
        speaker: 'bexi',
        beat: 'laugh',
        fa: 'ما هم اشتباه کردیم! فکر کردیم بداخلاقی. فقط گرسنه بودی.',
        en: 'So were we! We thought you were grumpy. You were only hungry.',
      },
      {
        speaker: 'pigeon',
        beat: 'shock',
        fa: 'یه تلگراف! از فرودگاه! هواپیمای مهمون‌های جشن بالای شهره و باند خاموشه!',
        en: "A telegram! From the airport! The festival guests' plane is over the city, and the runway is dark!",
      },
      {
        speaker: 'bird',
        fa: 'پس منتظر چی هستین؟ من جلو پرواز می‌کنم. آروم. پیرم.',
        en: 'What are you waiting for? I will fly ahead. Slowly. I am old.',
      },
      {
        speaker: 'beep',
        fa: 'هواپیما! بزرگه! بالاست! …من هم پرواز می‌کنم. پس ما فامیلیم؟',
        en: 'A plane! It is big! It is high up! …I fly, too. So are we family?',
      },
      {
        speaker: 'narrator',
        beat: 'silence',
        fa: '⚓ پایان «بندر». قسمت بعد توی آسمونه.',
        en: '⚓ The end of “The Harbor”. The next part is up in the air.',
      },
    ],
  },
];

export const CITY_CH2_SECTIONS: readonly StorySection[] = [
  {
    startId: 'city2-intro',
    title: makeText('صبح بندر', 'Harbor morning'),
    emoji: '⚓',
    themeColor: '#0c4a6e',
    accentColor: '#38bdf8',
  },
  {
    startId: 'city2-g03',
    title: makeText('لیفتراک و جرثقیل', 'Forklifts & cranes'),
    emoji: '🏗️',
    themeColor: '#78350f',
    accentColor: '#fbbf24',
  },
  {
    startId: 'city2-g06',
    title: makeText('حس کن و مرتب کن', 'Sense & sort'),
    emoji: '📦',
    themeColor: '#14532d',
    accentColor: '#4ade80',
  },
  {
    startId: 'city2-g09',
    title: makeText('دوستِ ناخدا', "The Captain's friend"),
    emoji: '🐦',
    themeColor: '#4c1d95',
    accentColor: '#c4b5fd',
  },
];

export const CITY_CH2: StoryChapter = {
  id: 'ch2',
  title: makeText('بندر', 'The Harbor'),
  blurb: makeText(
    'کشتی باری با بار جشن رسیده، جرثقیل‌ها خرابن و ناخدا یه مرغ دریایی بداخلاقه',
    'The cargo ship has brought the festival cargo, the cranes are broken, and the skipper is a grumpy seagull',
  ),
  emoji: '⚓',
  level: CITY_CH2_LEVEL,
};
