/*
 * Supplies the last four coding puzzles of the chapter and the closing dialogue. The puzzles lean
 * on where the robot stands when a loop or routine ends: one step past a nest, on the last fish,
 * at a stair corner, or back on top of a shaft. Each starter holds most of the solution and lacks
 * one idea, namely a surrounding repeat, the right order of two steps, the remaining calls, or the
 * colour branches. Map, goal, hint and spoken clues carry the same distances, so a changed map
 * usually means changing the dialogue in both languages too.
 */
import { drawnMap } from '../../../../../engine/drawn-map.ts';
import { makeText } from '../../../../../kit/text.ts';
import type { StoryScene } from '../../../story.ts';
import { parseCells } from '../../cells.ts';
import { journeyProgram, starter } from '../../program.ts';
import { CITY_ACT } from '../act.ts';
import { DELIVERED, NAMES } from './tasks.ts';

/**
 * Gives the four puzzles and the finale one common act number.
 */
const ACT = CITY_ACT.number;

/**
 * In g09 the last stretch runs past the nest at 2,3 to 1,3, where the wall stops it with the chick
 * on the nest; that spare cell is essential. In g10 the fish lie at 2, 3 and 7. Checking before
 * moving ends the loop on 7 without a look, so forward() comes first. In g11 the lengths 6, 6, 6,
 * 4, 4, 2, 2 end at 6,0, 6,6, 0,6, 0,2, 4,2, 4,4 and 2,4, matching the goal. In g12 the colours
 * ask for depths 1, 3, 2 and 1, and crane(n) restores place and heading so the walk can go on.
 */
export const LIGHTHOUSE_SCENES: readonly StoryScene[] = [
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
