/*
 * Opens the chapter with a scene of pure dialogue and then three puzzles about repetition, going
 * from blocks to written code. The two grid puzzles have no starter code but a list of allowed
 * blocks, while the third gives a program to extend. A block list has to cover the commands its
 * solution uses, so changing a route may mean changing the list as well. All three solutions rest
 * on the same idea: a loop body must leave Bexi in the position and direction from which the next
 * round can begin.
 */
import { drawnMap } from '../../../../../engine/drawn-map.ts';
import { makeText } from '../../../../../kit/text.ts';
import type { StoryScene } from '../../../story.ts';
import { journeyProgram, starter } from '../../program.ts';
import { CITY_ACT } from '../act.ts';

/**
 * Used by the opening scene and the puzzles alike, which keeps the whole array in one act.
 */
const ACT = CITY_ACT.number;

/**
 * In city-g02 a round of forward, right, forward, left moves one tile east and one south and ends
 * facing east, so three rounds lead from (0,0) to (3,3). In city-g03 Bexi starts facing south. The
 * inner loop paints y 0 to 2 and stops at y 3, which is why the map has a fourth row. backward(3)
 * returns to the top without a turn, then left, forward(2) and right move on to the next stripe.
 * The rounds paint x 0, 2 and 4, and the last one still walks on to x 6, so the map needs seven
 * columns.
 */
export const MAYORS_OFFICE_SCENES: readonly StoryScene[] = [
  {
    id: 'city-intro',
    act: ACT,
    kind: 'cinematic',
    background: 'sprites/story/stormy-night.svg',
    title: makeText('شهر زیر بارون', 'The city in the rain'),
    dialogue: [
      {
        speaker: 'narrator',
        beat: 'pause',
        fa: 'قطار توی ایستگاه وایمیسته. بارون میاد و هیچ چراغی روشن نیست.',
        en: 'The train pulls into the station. It is raining, and not one light is on.',
      },
      {
        speaker: 'beep',
        fa: 'اون رباته خروپف می‌کنه! اون یکی هم! توی شهر همه با هم خوابیدن؟!',
        en: 'That robot is snoring! So is that one! Is the whole city having a nap?!',
      },
      {
        speaker: 'pigeon',
        fa: 'صاعقه زد به کامپیوتر مرکزی. فِششش! من کبوتر پستم. از دیروز همه‌ی نامه‌ها رو خودم می‌برم.',
        en: 'Lightning hit the central computer. Fizzz! I am the mail pigeon. Since yesterday I carry every letter myself.',
      },
      {
        speaker: 'narrator',
        beat: 'pause',
        fa: 'فردا جشن روز بارونیه. بدون ربات‌ها نه نون هست، نه اتوبوس، نه چراغ.',
        en: 'Tomorrow is the rainy-day festival. Without the robots there is no bread, no bus and no light.',
      },
      {
        speaker: 'bexi',
        beat: 'laugh',
        fa: 'پس بیدارشون می‌کنیم! یکی‌یکی. یواش، شاید یکی‌شون بداخلاق باشه.',
        en: "Then we'll wake them! One by one. Gently, one of them may be grumpy.",
      },
      {
        speaker: 'pigeon',
        fa: 'من راه هر دری رو بلدم. تو برنامه بنویس. اول، دفتر شهردار.',
        en: "I know the way to every door. You write the programs. First, the mayor's office.",
      },
    ],
  },
  {
    id: 'city-g01',
    act: ACT,
    kind: 'gridChallenge',
    background: 'sprites/story/city-plaza.svg',
    title: makeText('دفتر شهردار — گرم کردن', "The mayor's office — warm-up"),
    dialogue: [
      {
        speaker: 'narrator',
        fa: 'ربات منشی جلوی در خوابیده، با مهر توی دستش.',
        en: 'The secretary robot sleeps by the door with a stamp in its hand.',
      },
      {
        speaker: 'pigeon',
        fa: 'سه قدم صاف، یه پیچ، یه قدم دیگه. من هر روز همین راه رو پرواز می‌کنم.',
        en: 'Three steps straight on, one turn, one step. I fly it every day.',
      },
    ],
    challenge: {
      world: drawnMap('>... / ...*'),
      goal: { kind: 'reachTarget' },
      allowedBlocks: ['forward', 'turnRight', 'repeat'],
      hint: makeText(
        'سه قدم اول یه شکلن. اون‌ها رو بذار توی «تکرار».',
        'The first three steps are the same. Put them in a "repeat".',
      ),
      solution: journeyProgram(`
        repeat 3 {
          forward()
        }
        right()
        forward()
      `),
    },
    outro: [
      {
        speaker: 'narrator',
        fa: 'ربات منشی یه چشمش رو باز می‌کنه و مهر رو می‌زنه روی دماغ بیپ.',
        en: "The secretary robot opens one eye and stamps Beep's nose.",
      },
      {
        speaker: 'beep',
        fa: 'چی نوشته؟! «تأیید شد»؟ …خب، خوبه که تأیید شدم.',
        en: 'What does it say?! “Approved”? …Well, good to know.',
      },
    ],
  },
  {
    id: 'city-g02',
    act: ACT,
    kind: 'gridChallenge',
    background: 'sprites/story/city-fire.svg',
    title: makeText('کوچه‌ی بسته‌ها — الگو رو پیدا کن', 'Parcel alley — find the pattern'),
    dialogue: [
      {
        speaker: 'narrator',
        fa: 'بسته‌ها تا سقف چیده شدن و فقط یه راه پله‌پله مونده.',
        en: 'Parcels are piled to the roof. Only a path in steps is left.',
      },
      {
        speaker: 'pigeon',
        fa: 'هر پله مثل قبلیه. پستچی‌ها راه رو حفظ نمی‌کنن، الگو رو حفظ می‌کنن.',
        en: 'Each step is like the last. Postmen learn the pattern, not the way.',
      },
      {
        speaker: 'bexi',
        fa: 'جلو، راست، جلو، چپ… و دوباره همون.',
        en: 'Forward, right, forward, left… and the same again.',
      },
    ],
    challenge: {
      world: drawnMap('>.## / #..# / ##.. / ###*'),
      goal: { kind: 'reachTarget' },
      allowedBlocks: ['forward', 'turnLeft', 'turnRight', 'repeat'],
      hint: makeText(
        'یه پله رو بنویس، طوری که آخرش بکسی مثل اولش وایسه. بعد تکرارش کن.',
        'Write one step so that Bexi ends up facing as she began. Then repeat it.',
      ),
      solution: journeyProgram(`
        repeat 3 {
          forward()
          right()
          forward()
          left()
        }
      `),
    },
    outro: [
      {
        speaker: 'narrator',
        fa: 'ربات بسته‌بر بیدار می‌شه و می‌پرسه: «امضا می‌کنین؟»',
        en: 'The parcel robot wakes up and asks: “Sign here, please?”',
      },
      {
        speaker: 'beep',
        beat: 'laugh',
        fa: 'یه بسته برای من! توش چیه؟ …یه بسته‌ی کوچیک‌تر!',
        en: "A parcel for me! What's in it? …A smaller parcel!",
      },
    ],
  },
  {
    id: 'city-g03',
    act: ACT,
    kind: 'codeChallenge',
    background: 'sprites/story/stormy-night.svg',
    title: makeText('خط عابر — تکرار توی تکرار', 'The crosswalk — repeat inside repeat'),
    dialogue: [
      {
        speaker: 'narrator',
        fa: 'بارون خط‌های عابر رو شسته. بچه‌ها اون طرف خیابون وایسادن.',
        en: 'The rain has washed the crosswalk away. Children wait on the far side.',
      },
      {
        speaker: 'pigeon',
        fa: 'سه تا خط سفید، هر کدوم سه خونه. بدون خط، من هم رد نمی‌شم. و من پرواز می‌کنم.',
        en: 'Three white stripes, three tiles each. Without them not even I would cross. And I can fly.',
      },
      {
        speaker: 'bexi',
        fa: 'برنامه یه خط رو بلده و بعد می‌ره سر خط بعدی. پس همه‌اش رو تکرار می‌کنم.',
        en: 'The program paints one stripe and goes on to the next. So I repeat all of it.',
      },
    ],
    challenge: {
      world: drawnMap('v...... / ....... / ....... / .......'),
      goal: {
        kind: 'paintTilesAt',
        positions: [0, 2, 4].flatMap((x) => [0, 1, 2].map((y) => ({ x, y }))),
        color: 'white',
      },
      paintColor: 'white',
      starterCode: starter(`
        repeat 3 {
          paint("white")
          forward()
        }
        backward(3)
        left()
        forward(2)
        right()
      `),
      hint: makeText(
        'یه تکرار دیگه دور همه‌ی خط‌ها بذار: repeat 3.',
        'Put another loop around all the lines: repeat 3.',
      ),
      solution: journeyProgram(`
        repeat 3 {
          repeat 3 {
            paint("white")
            forward()
          }
          backward(3)
          left()
          forward(2)
          right()
        }
      `),
    },
    outro: [
      {
        speaker: 'narrator',
        fa: 'خط‌ها برق می‌زنن. بچه‌ها از روی سفیدها می‌پرن، هیچ‌کس روی سیاه پا نمی‌ذاره.',
        en: 'The stripes shine. The children hop from white to white, and nobody steps on black.',
      },
      {
        speaker: 'child',
        beat: 'laugh',
        fa: 'سیاه‌ها گدازه‌ان! بدو، بکسی!',
        en: 'The black bits are lava! Run, Bexi!',
      },
    ],
  },
];
