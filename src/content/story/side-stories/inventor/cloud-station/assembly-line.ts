/** Flying home: numbers for what is known, sensors for the rest, and an autopilot of both. */
import { drawnMap } from '../../../../../engine/drawn-map.ts';
import { makeText } from '../../../../../kit/text.ts';
import type { StoryScene } from '../../../story.ts';
import { journeyProgram, starter } from '../../program.ts';
import { INVENTOR_ACT } from '../act.ts';

/**
 * Each scene below, the closing cinematic included, takes its act from this number, so renumbering
 * the act needs no edit here. The ids are different: 'inv3-g10' is repeated as a startId in
 * INVENTOR_CH3_SECTIONS, where it opens the section "Flying home", and renaming it in one place
 * would break that match. Order counts as well. These scenes are spread last into
 * INVENTOR_CH3_SCENES, so the last entry here, 'inv3-finale', also ends the chapter.
 */
const ACT = INVENTOR_ACT.number;

/**
 * In inv3-g10 climb(n) measures the width by sensor and ends facing east, ready for the next step;
 * widths are 3, 1, 2 and 1. In inv3-g11 the colour check follows forward(), so the basket on the
 * last tile is served before the loop ends. In inv3-g12 storms must be tested before
 * front_is_clear, because a coloured tile can be driven onto. From row 4, column 2, climb(2) leads
 * to row 2 and its star; from row 2, column 4, it leads to row 0 and the other. The starter drives
 * through red along row 4 and misses both stars.
 */
export const ASSEMBLY_LINE_SCENES: readonly StoryScene[] = [
  {
    id: 'inv3-g10',
    act: ACT,
    kind: 'codeChallenge',
    background: 'sprites/story/birds-hills.svg',
    title: makeText('پله‌های ابری — عدد و حسگر', 'The cloud steps — numbers and sensors'),
    dialogue: [
      {
        speaker: 'narrator',
        fa: 'سکان بالای پله‌های ابریه. روی هر پله نوشته چقدر بلنده، ولی نه چقدر پهنه.',
        en: 'The rudder lies at the top of the cloud steps. Each step says how high it is, but not how wide.',
      },
      {
        speaker: 'pich',
        fa: 'من همیشه حدس می‌زدم. برای همین هم سقوط کردم.',
        en: "I always used to guess. That's also how I crashed.",
      },
      {
        speaker: 'bexi',
        fa: 'چیزی که می‌دونیم عدده، مثل climb(2). چیزی که نمی‌دونیم رو از حسگر می‌پرسیم.',
        en: "What we know is a number, as in climb(2). What we don't know, we ask the sensor.",
      },
    ],
    challenge: {
      world: drawnMap('######.* / ######.# / ######.# / ####...# / ###..### / ###.#### / >...####'),
      goal: { kind: 'reachTarget' },
      starterCode: starter(`
        def climb(n) {
          forward(2)
          left()
          forward(n)
          right()
        }

        climb(2)
        climb(1)
        climb(3)
        forward()
      `),
      hint: makeText(
        'forward(2) پهنای پله رو حدس می‌زنه. با چه حلقه‌ای خودش می‌فهمه؟ قدم آخر هم یه حدسه.',
        'forward(2) only guesses how wide a step is. Which loop would find out? The very last step is a guess, too.',
      ),
      solution: journeyProgram(
        `
        def climb(n) {
          while front_is_clear {
            forward()
          }
          left()
          forward(n)
          right()
        }

        climb(2)
        climb(1)
        climb(3)
        while front_is_clear {
          forward()
        }
      `,
        { climb: 'صعود' },
      ),
    },
    outro: [
      {
        speaker: 'narrator',
        fa: 'سکان روی پله‌ی آخره. دکتر پیچ می‌بندتش و هر پیچ رو سه بار سفت می‌کنه.',
        en: 'There is the rudder, on the top step. Dr. Screw fits it and tightens each screw three times.',
      },
      {
        speaker: 'pich',
        fa: 'سفت کردن چه کیفی داره. چرا همیشه شل می‌کردم؟',
        en: 'Tightening is so much nicer. Why did I always loosen them?',
      },
    ],
  },
  {
    id: 'inv3-g11',
    act: ACT,
    kind: 'codeChallenge',
    background: 'sprites/story/mountain-lab.svg',
    title: makeText('خط مونتاژ — اگر / وگرنه اگر', 'The assembly line — if / elif'),
    dialogue: [
      {
        speaker: 'narrator',
        fa: 'روی خط مونتاژ قطعه‌ها روی خونه‌های قرمزن. سبدهاشون روی خونه‌های آبیه.',
        en: 'On the assembly line the parts lie on red tiles. Their baskets stand on blue ones.',
      },
      {
        speaker: 'pich',
        fa: 'می‌شه من دکمه رو بزنم؟ لطفاً. قول می‌دم چیزی رو شل نکنم.',
        en: 'May I press the button? Please. I promise not to loosen anything.',
      },
      {
        speaker: 'beep',
        fa: 'برنامه فقط قرمز رو می‌شناسه! با دست پر از جلوی همه‌ی سبدها رد می‌شه.',
        en: 'The program only knows red! It runs past all the baskets with its hands full.',
      },
    ],
    challenge: {
      world: drawnMap('>RB.R.BR.T', {
        signs: { R: ['red', 'gem'], B: ['blue', 'basket'], T: ['blue', 'basket', 'target'] },
      }),
      goal: { kind: 'deliverAndPaint', paintPositions: [], paintColor: 'yellow' },
      starterCode: starter(`
        while front_is_clear {
          forward()
          if on_red {
            pick_up()
          }
        }
      `),
      hint: makeText(
        'برای سبدها یه «elif» کم داره. اون‌ها روی چه رنگی‌ان و اون‌جا چی کار باید کرد؟',
        'The baskets want an "elif". On which colour do they stand, and what is to be done there?',
      ),
      solution: journeyProgram(`
        while front_is_clear {
          forward()
          if on_red {
            pick_up()
          } elif on_blue {
            put_down()
          }
        }
      `),
    },
    outro: [
      {
        speaker: 'narrator',
        fa: 'ماشین پرنده سر هم شد. حتی یه پیچ هم اضافه نیومد.',
        en: 'The flying machine is put together. Not one screw is left over.',
      },
      {
        speaker: 'beep',
        beat: 'laugh',
        fa: 'جورابم رو بستم به دُمش! حالا می‌بینیم باد از کدوم طرفه.',
        en: "I've tied my sock to the tail! Now we can see where the wind blows.",
      },
    ],
  },
  {
    id: 'inv3-g12',
    act: ACT,
    kind: 'codeChallenge',
    background: 'sprites/story/opening-peaceful.svg',
    title: makeText('پرواز به خونه — چالش آخر', 'Flying home — the final challenge'),
    dialogue: [
      {
        speaker: 'narrator',
        fa: 'وقت برگشتنه. سر راه یه دیواره، دو تا طوفان و دو تا ستاره.',
        en: 'Time to go home. On the way there are a wall, two storms and two stars.',
      },
      {
        speaker: 'pixel',
        fa: 'خلبان خودکار طوفان رو نمی‌شناسه. یادش بده. من چراغ باند رو روشن می‌کنم.',
        en: 'The autopilot knows nothing of storms. Teach it. I will light the runway.',
      },
      {
        speaker: 'pich',
        fa: 'طوفان قرمز و طوفان سیاه: از بالاشون برین. من از وسطشون رفتم. پیشنهاد نمی‌کنم.',
        en: "The red storm and the black one: go over them. I went through. I don't recommend it.",
      },
      {
        speaker: 'beep',
        fa: 'این دفعه پایین رو نگاه می‌کنم. …اِ. چقدر قشنگه.',
        en: "This time I'm looking down. …Oh. It's beautiful.",
      },
    ],
    challenge: {
      world: drawnMap(
        `
        .......S.*
        .....K....
        ...S.K....
        ...R......
        ...R......
        >.#.......
        `,
        { signs: { S: 'star', R: 'red', K: 'black' } },
      ),
      goal: { kind: 'reachTargetAndCollect' },
      starterCode: starter(`
        def climb(n) {
          left()
          forward(n)
          right()
        }

        while not on_target {
          if on_item {
            pick_up()
          }
          if front_is_clear {
            forward()
          } else {
            climb(1)
          }
        }
      `),
      hint: makeText(
        'اول از همه باید طوفان رو بپرسه: جلوش قرمزه یا سیاه؟ اون‌جا چند خونه باید بالا بره؟',
        'It should ask about storms first: is it red or black ahead? How many tiles must it climb there?',
      ),
      solution: journeyProgram(
        `
        def climb(n) {
          left()
          forward(n)
          right()
        }

        while not on_target {
          if on_item {
            pick_up()
          }
          if front_is_red or front_is_black {
            climb(2)
          } elif front_is_clear {
            forward()
          } elif front_is_wall and left_is_clear {
            climb(1)
          }
        }
      `,
        { climb: 'اوج' },
      ),
    },
    outro: [
      {
        speaker: 'narrator',
        beat: 'shock',
        fa: 'ماشین از روی طوفان‌ها می‌گذره و از آخرین ابر می‌زنه بیرون. اون پایین خونه‌ست!',
        en: 'The machine clears both storms and bursts out of the last cloud. There, below, is home!',
      },
      {
        speaker: 'bexi',
        beat: 'laugh',
        fa: 'هیچ‌کس فرمون رو نگرفته! خودش می‌پرسه و خودش می‌ره.',
        en: 'Nobody is steering! It asks, and then it flies, all by itself.',
      },
    ],
  },
  {
    id: 'inv3-finale',
    act: ACT,
    kind: 'cinematic',
    background: 'sprites/story/home-rebuilt.svg',
    title: makeText('تیم مخترع‌ها', 'The inventor team'),
    dialogue: [
      {
        speaker: 'narrator',
        beat: 'pause',
        fa: 'ماشین پرنده جلوی کارخونه می‌شینه. دکتر پیچ زل زده به جوراب روی دُمش.',
        en: 'The flying machine lands in front of the factory. Dr. Screw stares at the sock on its tail.',
      },
      {
        speaker: 'pich',
        fa: 'اون جوراب… لنگه‌ی دیگه‌اش پای منه.',
        en: "That sock… I'm wearing the other one.",
      },
      {
        speaker: 'bexi',
        beat: 'laugh',
        fa: 'بیست سال دور خودش چرخید تا تو برگردی!',
        en: 'It went round for twenty years, waiting for you!',
      },
      {
        speaker: 'pixel',
        fa: 'از بایگانی: «پیچ، شاگرد مادربزرگ. رفت که برنده بشه. جورابش موند.» خوش برگشتی.',
        en: "From the files: “Screw, Grandma's apprentice. Left to win prizes. Forgot a sock.” Welcome home.",
      },
      {
        speaker: 'beep',
        beat: 'laugh',
        fa: 'پس کلاه من مال توئه! …می‌شه گاهی قرضش بگیرم؟ گوش‌هام یخ می‌کنه.',
        en: 'So my hat is yours! …May I borrow it sometimes? My ears get cold.',
      },
      {
        speaker: 'bexi',
        fa: 'مادربزرگ هم با چای اومد! گفته بود پنج دقیقه طول می‌کشه.',
        en: 'And here comes Grandma with the tea! She did say it would take five minutes.',
      },
      {
        speaker: 'narrator',
        beat: 'silence',
        fa: 'یه ماشین پرنده، یه تیم و یه جفت جوراب. قصه‌ی بکسی مخترع می‌شینه تا چایش رو بخوره.',
        en: 'One flying machine, one team and one pair of socks. The story of Bexi the Inventor sits down to its tea.',
      },
    ],
  },
];
