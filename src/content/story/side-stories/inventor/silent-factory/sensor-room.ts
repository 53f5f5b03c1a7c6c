/*
 * Three grid puzzles that bring in asking with if, repeating with while, and a repeat inside a
 * repeat, held as plain scene data. Each scene ties a drawn map, a goal and a short list of blocks
 * to one sample program, which journeyProgram turns into the text for both languages. Map, goal,
 * hint, dialogue and sample program agree by position and count, so a change to one of them has to
 * be carried through the others. Pixel's numbered rules run on from the tool room: five and six
 * are here, and the crane scene has none.
 */
import { drawnMap } from '../../../../../engine/drawn-map.ts';
import { makeText } from '../../../../../kit/text.ts';
import type { StoryScene } from '../../../story.ts';
import { journeyProgram } from '../../program.ts';
import { INVENTOR_ACT } from '../act.ts';

/**
 * Read once, while the module loads, so act.ts must have been evaluated by then. The three scenes
 * share this value, which keeps them in the same act if its number changes.
 */
const ACT = INVENTOR_ACT.number;

/**
 * In '>.# / .*.' the first step ends at (1,0) with the wall ahead at (2,0), so the question is
 * true, right() faces down and the last step lands on (1,1). In '>....*#' the wall stands directly
 * behind the target, so the loop stops there after five steps. The crane paints x 0, 1, 2 in row
 * 0, turns through (3,0) to (3,1), then paints x 3, 2, 1 in row 1; (3,0) and (0,1) stay unpainted.
 * Its blue is named in the goal, in paintColor and in the program, and these must match.
 */
export const SENSOR_ROOM_SCENES: readonly StoryScene[] = [
  {
    id: 'inv-g06',
    act: ACT,
    kind: 'gridChallenge',
    background: 'sprites/story/mountain-lab.svg',
    title: makeText('اتاق حسگرها — اگر', 'The sensor room — if'),
    dialogue: [
      {
        speaker: 'pixel',
        fa: 'قانون پنج: اول بپرس، بعد بپیچ. حسگر جواب می‌ده.',
        en: 'Rule five: ask first, then turn. The sensor answers.',
      },
      {
        speaker: 'beep',
        fa: 'حسگر جون، من چند درصد دارم؟ …نه، نگو!',
        en: "Dear sensor, how much battery do I have? …No, don't tell me!",
      },
    ],
    challenge: {
      world: drawnMap('>.# / .*.'),
      goal: { kind: 'reachTarget' },
      allowedBlocks: ['forward', 'turnLeft', 'turnRight', 'if'],
      hint: makeText(
        'یه قدم برو. حالا «اگر» جلوت دیوار بود، چی کار می‌کنی؟',
        'Take a step. Now "if" there\'s a wall ahead, what do you do?',
      ),
      solution: journeyProgram(`
        forward()
        if front_is_wall {
          right()
        }
        forward()
      `),
    },
    outro: [
      {
        speaker: 'bexi',
        fa: 'دیوار نگفت «مواظب باش». خودم پرسیدم!',
        en: "The wall didn't say “look out”. I asked it myself!",
      },
      {
        speaker: 'pixel',
        fa: 'دیوارها کم حرف می‌زنن. من ازشون خوشم میاد.',
        en: 'Walls say little. I like them.',
      },
    ],
  },
  {
    id: 'inv-g07',
    act: ACT,
    kind: 'gridChallenge',
    background: 'sprites/story/mountain-lab.svg',
    title: makeText('راهروی دراز — تا وقتی', 'The long hall — while'),
    dialogue: [
      {
        speaker: 'beep',
        fa: 'این راهرو تهش پیدا نیست! اگه اصلاً ته نداشته باشه چی؟',
        en: "I can't see the end of this hall! What if it hasn't got one?",
      },
      {
        speaker: 'pixel',
        fa: 'قانون شش: کسی که تهش رو نمی‌بینه، لازم نیست بشمره. تا دیوار برو.',
        en: "Rule six: if you can't see the end, you needn't count. Go on until the wall.",
      },
    ],
    challenge: {
      world: drawnMap('>....*#'),
      goal: { kind: 'reachTarget' },
      allowedBlocks: ['forward', 'while'],
      hint: makeText(
        '«تا وقتی» جلوت دیوار نیست، برو جلو.',
        'Go on "while" there is no wall ahead.',
      ),
      solution: journeyProgram(`
        while not front_is_wall {
          forward()
        }
      `),
    },
    outro: [
      {
        speaker: 'narrator',
        fa: 'راهرو یه ته داره. روش نوشته «ته».',
        en: 'The hall does have an end. A sign on it says “End”.',
      },
      {
        speaker: 'bexi',
        fa: 'چند قدم شد؟ نمی‌دونم! چه کیفی داره ندونی و برسی.',
        en: "How many steps was that? No idea! It's lovely to get there without knowing.",
      },
    ],
  },
  {
    id: 'inv-g08',
    act: ACT,
    kind: 'gridChallenge',
    background: 'sprites/story/mountain-lab.svg',
    title: makeText('جرثقیل — تکرار توی تکرار', 'The crane — repeat inside repeat'),
    dialogue: [
      {
        speaker: 'pixel',
        fa: 'جرثقیل از روی دو ردیف خونه‌ی آبی رد می‌شه: سه تا رفت، سه تا برگشت.',
        en: 'The crane needs two rows of blue tiles: three there and three back.',
      },
      {
        speaker: 'beep',
        fa: 'رفت و برگشت مثل همن؟ پس یکیش رو بنویس، من اون یکی رو تصور می‌کنم!',
        en: "There and back are alike? Then write one of them, and I'll imagine the other!",
      },
    ],
    challenge: {
      world: drawnMap('>... / ....'),
      goal: {
        kind: 'paintTilesAt',
        positions: [
          { x: 0, y: 0 },
          { x: 1, y: 0 },
          { x: 2, y: 0 },
          { x: 3, y: 1 },
          { x: 2, y: 1 },
          { x: 1, y: 1 },
        ],
        color: 'blue',
      },
      allowedBlocks: ['forward', 'turnRight', 'paint', 'repeat'],
      paintColor: 'blue',
      hint: makeText(
        'یه ردیف سه تایی رو بنویس، بعد دور زدن رو. همه‌اش رو دو بار بگو.',
        'Write a row of three, then the turn round. Say all of that twice.',
      ),
      solution: journeyProgram(`
        repeat 2 {
          repeat 3 {
            paint("blue")
            forward()
          }
          right()
          forward()
          right()
        }
      `),
    },
    outro: [
      {
        speaker: 'narrator',
        fa: 'جرثقیل قلابش رو پایین میاره و بیپ رو از روی زمین برمی‌داره. یواش.',
        en: 'The crane lowers its hook and picks Beep off the floor. Gently.',
      },
      {
        speaker: 'beep',
        beat: 'laugh',
        fa: 'وای! وای… اِ، دارم پرواز می‌کنم! بدون باتری!',
        en: "Help! Hel… oh, I'm flying! On no battery at all!",
      },
    ],
  },
];
