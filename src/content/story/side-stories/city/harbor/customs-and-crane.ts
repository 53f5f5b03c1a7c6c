/*
 * Supplies three coding puzzles that lead from a named routine, through nested loops, to a routine
 * with a parameter. Each starter program is a piece of the answer that the player extends: one
 * trip of three, one direction of a zigzag, or a crane with a fixed depth. The model solution must
 * stay reachable from that starter and agree with the map, the goal and the hint. Solutions that
 * define their own routine pass NAMES to journeyProgram as well, while the nested loop, which
 * defines none, goes without. On the maps with a box sign, the box marks where cargo is put down,
 * not what is picked up.
 */
import { drawnMap } from '../../../../../engine/drawn-map.ts';
import { makeText } from '../../../../../kit/text.ts';
import type { StoryScene } from '../../../story.ts';
import { parseCells } from '../../cells.ts';
import { journeyProgram, starter } from '../../program.ts';
import { CITY_ACT } from '../act.ts';
import { DELIVERED, NAMES } from './tasks.ts';

/**
 * Shared by the three scenes below, so the act number is never typed by hand.
 */
const ACT = CITY_ACT.number;

/**
 * In g03 backward(5) returns to column 0 still facing east, so right, forward, left reaches the
 * next row ready for another trip. In g04 the robot paints before it moves: row 0 gets columns 0
 * to 3 and the robot stops on 4, which stays bare. It drops to 4,1 and paints 4 down to 1, hence
 * the shifted goal cells in odd rows. In g05 the shafts at columns 1, 3 and 5 hold cargo at depths
 * 2, 4 and 1. Two of them run on below their cargo, so a number is needed; going down until
 * blocked would overshoot.
 */
export const CUSTOMS_AND_CRANE_SCENES: readonly StoryScene[] = [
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
];
