/** Into the fair: functions that take a number, and one that calls others. */
import { drawnMap } from '../../../../../engine/drawn-map.ts';
import { makeText } from '../../../../../kit/text.ts';
import type { StoryScene } from '../../../story.ts';
import { rectBorder } from '../../cells.ts';
import { journeyProgram, starter } from '../../program.ts';
import { INVENTOR_ACT } from '../act.ts';

/**
 * Shared by the opening cinematic and the three challenges below, and read from the act's
 * definition so that a renumbered act needs no edit here.
 */
const ACT = INVENTOR_ACT.number;

/**
 * The numbers in the programs come from the maps. In inv2-g01 lanes of 4, 3, 2 and 1 lead through
 * (4, 0), (4, 3) and (2, 3) to the target at (2, 2). In inv2-g02 a 5 by 3 border takes build(4)
 * and build(2), one less than each side, since the corner tile is already under the robot. In
 * inv2-g03 give() must back up and turn left again, so that the next grab() starts in the star row
 * facing east; three serves end at column 3, one step before the target. The empty paintPositions
 * asks for no painted tile. INVENTOR_CH2_SECTIONS starts at the id inv2-intro.
 */
export const ENTRANCE_SCENES: readonly StoryScene[] = [
  {
    id: 'inv2-intro',
    act: ACT,
    kind: 'cinematic',
    background: 'sprites/story/city-plaza.svg',
    title: makeText('نمایشگاه اختراعات', 'The Invention Fair'),
    dialogue: [
      {
        speaker: 'narrator',
        beat: 'pause',
        fa: 'نمایشگاه اختراعات باز شده. بوی ذرت بوداده میاد، و یه کم هم بوی سیم سوخته.',
        en: 'The invention fair is open. It smells of popcorn, and a little of burnt wire.',
      },
      {
        speaker: 'beep',
        fa: 'چقدر آدم! اگه گم بشم چی؟ …جوراب شانسم رو سرم کردم. از دور پیدام.',
        en: "So many people! What if I get lost? …I'm wearing my lucky sock as a hat. You can't miss me.",
      },
      {
        speaker: 'bexi',
        beat: 'laugh',
        fa: 'جوراب کارخونه‌ست! بیست سال دور زده، حالا اومده دنیا رو ببینه.',
        en: "The factory's sock! It went round for twenty years, and now it wants to see the world.",
      },
      {
        speaker: 'narrator',
        fa: 'روی صحنه جایزه می‌درخشه: یه چرخ‌دنده‌ی طلایی. قلب کارخونه یه جای خالی داره، درست همین اندازه.',
        en: "On the stage shines the prize, a golden gear. The factory's heart has a gap of exactly that size.",
      },
      {
        speaker: 'pich',
        fa: 'من دکتر پیچم! ده ساله این جایزه مال منه. اون‌وقت شما با یه جوراب اومدین؟',
        en: 'I am Dr. Screw! For ten years that prize has been mine. And you have brought a sock?',
      },
      {
        speaker: 'narrator',
        beat: 'shock',
        fa: 'تق! تق، تق… غرفه‌ها یکی‌یکی از کار می‌افتن. زیر هر کدوم یه پیچ شل افتاده.',
        en: 'Clonk! Clonk, clonk… one by one the stands break down. Under each of them lies a loose screw.',
      },
      {
        speaker: 'beep',
        beat: 'whisper',
        fa: 'بکسی… یکی همه‌ی پیچ‌ها رو شل کرده. می‌شه مال من رو هم نگاه کنی؟',
        en: 'Bexi… somebody has loosened all the screws. Would you check mine, please?',
      },
      {
        speaker: 'bexi',
        fa: 'مال تو سفته. بیا غرفه‌ها رو راه بندازیم. هر کدوم یه برنامه‌ی درست می‌خواد.',
        en: "Yours are tight. Let's get the stands going. Each of them wants the right program.",
      },
    ],
  },
  {
    id: 'inv2-g01',
    act: ACT,
    kind: 'codeChallenge',
    background: 'sprites/story/city-plaza.svg',
    title: makeText('دروازه‌ی بلیت — تابع با یه عدد', 'The ticket gate — a function with a number'),
    dialogue: [
      {
        speaker: 'narrator',
        fa: 'راه دروازه‌ی بلیت مثل حلزون پیچیده. هر تکه از قبلی یه قدم کوتاه‌تره.',
        en: "The way to the ticket gate winds like a snail's shell. Each stretch is one step shorter than the last.",
      },
      {
        speaker: 'beep',
        fa: 'چهار، بعد سه، بعد… سرم گیج رفت. هنوز راه هم نیفتادم!',
        en: "Four, then three, then… I'm dizzy. And I haven't even moved!",
      },
      {
        speaker: 'bexi',
        fa: 'lane(n) جلو می‌ره و می‌پیچه. عدد توی پرانتز می‌گه چند قدم.',
        en: 'lane(n) goes ahead and turns. The number in the brackets says how many steps.',
      },
    ],
    challenge: {
      world: drawnMap('>.... / ####. / ##*#. / ##...'),
      goal: { kind: 'reachTarget' },
      starterCode: starter(`
        def lane(n) {
          forward(n)
          right()
        }

        lane(4)
      `),
      hint: makeText(
        'lane(4) تکه‌ی اول بود. تکه‌ی بعدی چند قدمه؟',
        'lane(4) was the first stretch. How many steps has the next one?',
      ),
      solution: journeyProgram(
        `
        def lane(n) {
          forward(n)
          right()
        }

        lane(4)
        lane(3)
        lane(2)
        lane(1)
      `,
        { lane: 'راهرو' },
      ),
    },
    outro: [
      {
        speaker: 'narrator',
        fa: 'دروازه یه بلیت تف می‌کنه بیرون. روش نوشته: «یه ربات، یه پهپاد، یه جوراب».',
        en: 'The gate spits out a ticket. It says “One robot, one drone, one sock”.',
      },
      {
        speaker: 'beep',
        beat: 'laugh',
        fa: 'جوراب نصفه‌بها حساب شده! چون یه لنگه‌ست.',
        en: "The sock gets in for half price! It's only half a pair.",
      },
    ],
  },
  {
    id: 'inv2-g02',
    act: ACT,
    kind: 'codeChallenge',
    background: 'sprites/story/toy-room.svg',
    title: makeText(
      'قطار اسباب‌بازی — عدد توی تابع',
      'The toy train — the number inside the function',
    ),
    dialogue: [
      {
        speaker: 'narrator',
        fa: 'قطار اسباب‌بازی سوت می‌زنه، ولی راه نمی‌افته. ریل نداره.',
        en: 'The toy train whistles but stays where it is. It has no rails.',
      },
      {
        speaker: 'beep',
        fa: 'من هم بی‌ریل راه نمی‌افتم! …من پرواز می‌کنم. ولی اگه قطار بودم، نمی‌افتادم.',
        en: "I wouldn't go without rails either! …I fly. But if I were a train, I wouldn't.",
      },
      {
        speaker: 'bexi',
        fa: 'build(n) یه دور می‌زنه و هیچی نمی‌سازه. باید پشت سرش ریل زرد بمونه.',
        en: 'build(n) drives round and builds nothing. It should leave yellow rails behind.',
      },
    ],
    challenge: {
      world: drawnMap('>.... / ..... / .....'),
      goal: { kind: 'paintTilesAt', positions: rectBorder(0, 0, 5, 3), color: 'yellow' },
      starterCode: starter(`
        def build(n) {
          forward(n)
          right()
        }

        build(4)
        build(2)
        build(4)
        build(2)
      `),
      hint: makeText(
        'توی build(n)، قبل از راه افتادن start_paint("yellow") لازمه. کِی باید رنگ قطع بشه؟',
        'build(n) needs start_paint("yellow") before it sets off. When should the paint stop?',
      ),
      solution: journeyProgram(
        `
        def build(n) {
          start_paint("yellow")
          forward(n)
          stop_paint()
          right()
        }

        build(4)
        build(2)
        build(4)
        build(2)
      `,
        { build: 'بساز' },
      ),
    },
    outro: [
      {
        speaker: 'narrator',
        fa: 'قطار دور می‌زنه. تنها مسافرش یه پیچ شله. بیپ می‌ذارتش توی کلاهش.',
        en: 'Round goes the train. Its only passenger is a loose screw. Beep puts it in his hat.',
      },
      {
        speaker: 'beep',
        fa: 'نترس، پیچ کوچولو. صاحبت رو پیدا می‌کنیم.',
        en: "Don't be afraid, little screw. We'll find out whose you are.",
      },
    ],
  },
  {
    id: 'inv2-g03',
    act: ACT,
    kind: 'codeChallenge',
    background: 'sprites/story/toy-room.svg',
    title: makeText(
      'غرفه‌ی جایزه — تابع‌ها توی یه تابع',
      'The prize stand — functions inside a function',
    ),
    dialogue: [
      {
        speaker: 'narrator',
        fa: 'سه تا ستاره، سه تا سبد. ماشین بلده برداره و بلده بده، ولی نه پشت هم.',
        en: 'Three stars, three baskets. The machine can take and it can give, but not one after the other.',
      },
      {
        speaker: 'beep',
        fa: 'من هم همین‌جوری‌ام. بستنی رو می‌گیرم… و دیگه نمی‌دم.',
        en: "I'm just the same. I take the ice cream… and then I don't give it.",
      },
      {
        speaker: 'bexi',
        fa: 'یه تابع تازه می‌خوایم: def serve { grab() give() }',
        en: 'We want a new function for both: def serve { grab() give() }',
      },
    ],
    challenge: {
      world: drawnMap('..... / >sss* / .bbb.', { signs: { s: 'star' } }),
      goal: { kind: 'deliverAndPaint', paintPositions: [], paintColor: 'yellow' },
      starterCode: starter(`
        def grab {
          forward()
          pick_up()
        }

        def give {
          right()
          forward()
          put_down()
          backward()
          left()
        }

        grab()
        give()
      `),
      hint: makeText(
        'هر serve() یه ستاره رو می‌رسونه. چند تا لازمه؟ بعدش هدف یه forward() جلوتره.',
        'Each serve() hands out one star. How many do you need? After that, the target is one forward() away.',
      ),
      solution: journeyProgram(
        `
        def grab {
          forward()
          pick_up()
        }

        def give {
          right()
          forward()
          put_down()
          backward()
          left()
        }

        def serve {
          grab()
          give()
        }

        serve()
        serve()
        serve()
        forward()
      `,
        { grab: 'بگیر', give: 'بده', serve: 'پذیرایی' },
      ),
    },
    outro: [
      {
        speaker: 'narrator',
        fa: 'سه تا ستاره توی سه تا سبد. زیر ماشین باز هم یه پیچ شل بود.',
        en: 'Three stars in three baskets. And under the machine, yet another loose screw.',
      },
      {
        speaker: 'beep',
        fa: 'کلاهم جیرینگ‌جیرینگ می‌کنه. حالا دیگه محاله گم بشم.',
        en: 'My hat jingles now. Nobody can lose me any more.',
      },
    ],
  },
];
