/*
 * Supplies three puzzles about choosing a move by what lies next to the player: collecting tokens
 * straight ahead, following a bending trail of stars, and turning away from red tiles as well as
 * walls. The first is a gridChallenge, which lists the allowed blocks and has no starting program;
 * the other two are codeChallenges, which begin with a program that falls short and list no
 * blocks. Each solution asks its questions anew in every round of a loop, so moving one sign on a
 * map can change which branch answers and where the walk ends.
 */
import { drawnMap } from '../../../../../engine/drawn-map.ts';
import { makeText } from '../../../../../kit/text.ts';
import type { StoryScene } from '../../../story.ts';
import { journeyProgram, starter } from '../../program.ts';
import { DETECTIVE_ACT } from '../act.ts';

/**
 * Read from act.ts, so a new act number there reaches these three scenes without an edit here. The
 * scene ids are separate text: metro.ts starts a section at det2-g03 by that very spelling.
 */
const ACT = DETECTIVE_ACT.number;

/**
 * In det2-g03 the target is the last tile, so the edge behind it ends the loop; a coin ahead still
 * counts as clear. In det2-g04 a turn branch only turns, and the next round finds the star ahead
 * and takes it. The target has no star, so the last step falls to else. In det2-g05 each round is
 * one step or one turn, and the way needs 10 steps and 4 turns, exactly the 14 rounds. Any change
 * to that map's route means counting again. The starting program, which asks about walls alone,
 * follows the outer edge and ends in the bottom left corner.
 */
export const BRIDGE_AND_TUNNEL_SCENES: readonly StoryScene[] = [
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
];
