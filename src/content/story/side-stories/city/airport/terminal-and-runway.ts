/*
 * Opens the airport story with a cinematic scene and then defines three puzzles about conditions,
 * nested loops and functions that call functions. The worlds are drawn as text, and the programs
 * depend on their exact size: repeat counts match the number of steps and turns, so widening a map
 * means recounting its solution. The runway puzzle builds its starter code from plain strings,
 * while the baggage puzzle passes its code through starter. Numbers spoken in dialogue and hints,
 * such as lamps, lines and wagons, repeat facts of these worlds and have to follow any change.
 */
import { drawnMap } from '../../../../../engine/drawn-map.ts';
import { makeText } from '../../../../../kit/text.ts';
import type { StoryScene } from '../../../story.ts';
import { ringCells } from '../../cells.ts';
import { journeyProgram, starter } from '../../program.ts';
import { CITY_ACT } from '../act.ts';
import { NAMES } from './tasks.ts';

/**
 * Used by the cinematic scene as well as by the puzzles, so the opening and the challenges carry
 * the same act number.
 */
const ACT = CITY_ACT.number;

/**
 * Both commands share one line, so a lamp counts as one of the 20 lines that the starter code
 * announces: 4 sides of 4 lamps or moves plus a turn. The paint comes before the step, so a side
 * lights its first 4 tiles and leaves the corner to the next side. On the third side, which runs
 * left from 4,4, the second entry only moves, and 3,4 stays dark. That bare forward() still keeps
 * the walk in step, so the later lamps land on their tiles and the round closes at 0,0.
 */
const LAMP = 'paint("yellow"); forward()';

/** The border of the runway, line by line. One lamp of the third side stays dark. */
const RUNWAY_BY_HAND = `${[
  '# توی این ۲۰ خط یکی غلطه.',
  '# همه‌اش رو توی ۷ خط بنویس!',
  '# One of these 20 lines is wrong.',
  '# Write it all in 7, with repeat!',
  ...[LAMP, LAMP, LAMP, LAMP, 'right()'],
  ...[LAMP, LAMP, LAMP, LAMP, 'right()'],
  ...[LAMP, 'forward()', LAMP, LAMP, 'right()'],
  ...[LAMP, LAMP, LAMP, LAMP, 'right()'],
].join('\n')}\n`;

/**
 * The door puzzle needs exactly 9 rounds: 3 steps, a turn, 2 steps, a turn and 2 steps, ending on
 * 1,2. It relies on the map edge counting as a wall, since both turns happen there. The runway
 * solution lights 4 times 4 tiles, the 16 border tiles of the 5 by 5 map, in the 7 lines its
 * starter text asks for. In the baggage puzzle, unload steps back and turns left again, so the
 * next trolley starts in the row of bags facing right; the three boxes at x = 2, 4 and 6 match two
 * grabs each. Its empty paintPositions leaves no tile to paint.
 */
export const TERMINAL_AND_RUNWAY_SCENES: readonly StoryScene[] = [
  {
    id: 'city3-intro',
    act: ACT,
    kind: 'cinematic',
    background: 'sprites/story/city-plaza.svg',
    title: makeText('فرودگاه بعد از طوفان', 'The airport after the storm'),
    dialogue: [
      {
        speaker: 'narrator',
        beat: 'pause',
        fa: 'فرودگاه تاریکه. بالای ابرها یه هواپیما دور می‌زنه، پر از مهمون‌های جشن.',
        en: 'The airport is dark. Above the clouds a plane goes round and round, full of festival guests.',
      },
      {
        speaker: 'pigeon',
        fa: 'دور هفتمشه. خلبان نوشته: «مسافرها بیسکویت‌ها رو تموم کردن.»',
        en: 'This is its seventh round. The pilot writes: “The passengers have finished the biscuits.”',
      },
      {
        speaker: 'bird',
        fa: 'من چهل سال بدون باند نشستم! روی میله! …ولی من چرخ ندارم.',
        en: 'For forty years I have landed without a runway! On a pole! …But then I have no wheels.',
      },
      {
        speaker: 'bexi',
        beat: 'laugh',
        fa: 'پس یه باند روشن می‌خوایم، چمدون‌های مرتب و درهایی که باز بشن. بریم!',
        en: 'So we need a bright runway, tidy luggage and doors that open. Off we go!',
      },
      {
        speaker: 'beep',
        fa: 'دریچه‌های هوا فوت می‌کنن! من رو برد بالا! …باحاله. دوباره!',
        en: 'The air vents are blowing! They took me up! …That was fun. Again!',
      },
      {
        speaker: 'narrator',
        fa: 'در ترمینال بسته‌ست. باید بهش یاد داد کِی باز بشه.',
        en: 'The door of the terminal is shut. Somebody has to teach it when to open.',
      },
    ],
  },
  {
    id: 'city3-g01',
    act: ACT,
    kind: 'gridChallenge',
    background: 'sprites/story/city-plaza.svg',
    title: makeText('درهای خودکار — اگر، وگرنه', 'Automatic doors — if, else'),
    dialogue: [
      {
        speaker: 'narrator',
        fa: 'راهروی ترمینال دو بار می‌پیچه و ته هر تکه یه دیوار شیشه‌ایه.',
        en: 'The hall of the terminal bends twice, and each stretch ends at a wall of glass.',
      },
      {
        speaker: 'pigeon',
        fa: 'شیشه رو نمی‌بینی، تا وقتی بخوری بهش. من می‌دونم. دو بار می‌دونم.',
        en: "You don't see glass until you hit it. I know that. I know it twice.",
      },
    ],
    challenge: {
      world: drawnMap('>... / ###. / #*..'),
      goal: { kind: 'reachTarget' },
      allowedBlocks: ['forward', 'turnRight', 'repeat', 'if'],
      hint: makeText(
        'جلو دیواره؟ بپیچ. وگرنه برو. هر پیچ هم یه دور از تکرار می‌خواد.',
        'A wall ahead? Turn. Else go. Each turn takes one round of the repeat, too.',
      ),
      solution: journeyProgram(`
        repeat 9 {
          if front_is_wall {
            right()
          } else {
            forward()
          }
        }
      `),
    },
    outro: [
      {
        speaker: 'narrator',
        fa: 'درها باز می‌شن، بسته می‌شن و دوباره باز می‌شن. خوششون اومده.',
        en: 'The doors open, close and open again. They like it.',
      },
      {
        speaker: 'bexi',
        fa: 'هر در خودکاری همین رو بلده: اگه یکی اومد، باز. وگرنه بسته.',
        en: 'That is all an automatic door knows: if somebody comes, open. Else, shut.',
      },
    ],
  },
  {
    id: 'city3-g02',
    act: ACT,
    kind: 'codeChallenge',
    background: 'sprites/story/stormy-night.svg',
    title: makeText('چراغ‌های باند — کوتاه‌ترین برنامه', 'Runway lights — the shortest program'),
    dialogue: [
      {
        speaker: 'narrator',
        fa: 'دور باند باید شونزده تا چراغ زرد روشن بشه. یه جاش همیشه خاموش می‌مونه.',
        en: 'Sixteen yellow lamps have to shine round the runway. One of them always stays dark.',
      },
      {
        speaker: 'bird',
        fa: 'بیست خط! توی بیست خط یه باگ مثل یه ماهی توی دریاست. پیداش کن، اگه تونستی.',
        en: 'Twenty lines! A bug in twenty lines is a fish in the sea. Find it if you can.',
      },
      {
        speaker: 'bexi',
        fa: 'نمی‌گردم. از نو می‌نویسم، این‌قدر کوتاه که باگ جا نشه.',
        en: "I won't look for it. I'll write it anew, so short that no bug fits in.",
      },
    ],
    challenge: {
      world: drawnMap('>.... / ..... / ..... / ..... / .....'),
      goal: { kind: 'paintTilesAt', positions: ringCells(0, 0, 5), color: 'yellow' },
      paintColor: 'yellow',
      starterCode: RUNWAY_BY_HAND,
      hint: makeText(
        'یه ضلع: repeat 4 با paint و forward، بعد right(). دور همه‌اش یه repeat 4 دیگه.',
        'One side: repeat 4 with paint and forward, then right(). Around it all another repeat 4.',
      ),
      solution: journeyProgram(`
        repeat 4 {
          repeat 4 {
            paint("yellow")
            forward()
          }
          right()
        }
      `),
    },
    outro: [
      {
        speaker: 'narrator',
        fa: 'باند مثل یه گردنبند زرد برق می‌زنه. هواپیما بال تکون می‌ده.',
        en: 'The runway shines like a yellow necklace. The plane waves with its wings.',
      },
      {
        speaker: 'pigeon',
        fa: 'هفت خط. همه‌اش رو توی یه نامه جا کردم و هنوز جای تمبر مونده.',
        en: 'Seven lines. They fit into one letter, and there is still room for the stamp.',
      },
    ],
  },
  {
    id: 'city3-g03',
    act: ACT,
    kind: 'codeChallenge',
    background: 'sprites/story/city-plaza.svg',
    title: makeText('قطارِ چمدان — تابع توی تابع', 'The baggage train — functions in functions'),
    dialogue: [
      {
        speaker: 'narrator',
        fa: 'شش تا چمدون روی خطه و سه تا واگن منتظرن.',
        en: 'Six bags lie on the line, and three wagons are waiting.',
      },
      {
        speaker: 'pigeon',
        fa: 'grab برمی‌داره، unload خالی می‌کنه. برای یه واگن: دو تا grab و یه unload.',
        en: 'grab picks up, unload puts away. One wagon takes two grabs and one unload.',
      },
      {
        speaker: 'bexi',
        beat: 'laugh',
        fa: 'پس trolley این دو تا رو صدا می‌کنه، و من trolley رو. من رئیس رئیس‌ها شدم!',
        en: 'So trolley calls those two, and I call trolley. I am the boss of the bosses!',
      },
    ],
    challenge: {
      world: drawnMap('>gggggE / ..B.B.B', { signs: { B: 'box', E: ['gem', 'target'] } }),
      goal: { kind: 'deliverAndPaint', paintPositions: [], paintColor: 'yellow' },
      starterCode: starter(`
        def grab {
          forward()
          pick_up()
        }

        def unload {
          right()
          forward()
          put_down()
          backward()
          left()
        }

        grab()
        grab()
        unload()
      `),
      hint: makeText(
        'سه خط آخر رو بذار توی def trolley { … } و بعد repeat 3.',
        'Put the last three lines into def trolley { … }, then repeat 3.',
      ),
      solution: journeyProgram(
        `
        def grab {
          forward()
          pick_up()
        }

        def unload {
          right()
          forward()
          put_down()
          backward()
          left()
        }

        def trolley {
          grab()
          grab()
          unload()
        }

        repeat 3 {
          trolley()
        }
      `,
        NAMES,
      ),
    },
    outro: [
      {
        speaker: 'narrator',
        fa: 'قطار چمدون راه می‌افته. از یه چمدون صدای عطسه میاد.',
        en: 'The baggage train sets off. One of the bags sneezes.',
      },
      {
        speaker: 'bexi',
        fa: 'کار بزرگ، از کارهای کوچیک درست شده. هر کدوم هم یه اسم خوب داره.',
        en: 'A big job is made of small ones, and each has a good name.',
      },
    ],
  },
];
