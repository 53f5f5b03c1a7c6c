/*
 * Supplies two playable scenes about choosing between three cases on every pass of a counted loop.
 * Each solution is an if / elif / else chain that performs a single action per pass, either one
 * step or one turn, so the number after repeat has to cover the steps and turns of the whole
 * route. The starter has the same loop and count but lacks branches, which the hint names.
 * Lengthening a path or adding a bend on a map therefore means recounting the passes in both
 * programs, and checking that the rule Bexi speaks in the dialogue still matches the chain.
 */
import { drawnMap } from '../../../../../engine/drawn-map.ts';
import { makeText } from '../../../../../kit/text.ts';
import type { StoryScene } from '../../../story.ts';
import { journeyProgram, starter } from '../../program.ts';
import { DETECTIVE_ACT } from '../act.ts';

/**
 * Read from the act, so the scenes below cannot disagree with it about the number they belong to.
 */
const ACT = DETECTIVE_ACT.number;

/**
 * In det-g07 the solution takes two steps, turns right, takes two steps, turns left and takes two
 * more: the target is reached on pass 8 of 10. Passes 9 and 10 merely turn right there, ending
 * westward. An eleventh pass would see yellow ahead and drive back off the target, so the count
 * must not simply be raised. In det-g08 the route is one step, left at the water, two steps, right
 * at the wall, two steps: seven passes, with one to spare. The starter has no wall case, so at
 * that wall its else branch calls forward() against it.
 */
export const STATION_AND_CANAL_SCENES: readonly StoryScene[] = [
  {
    id: 'det-g07',
    act: ACT,
    kind: 'codeChallenge',
    background: 'sprites/story/festival-night.svg',
    title: makeText('ایستگاه قطار — رد زرد', 'The train station — the yellow trail'),
    dialogue: [
      {
        speaker: 'beep',
        fa: 'یه چیز زرد ریخته روی زمین! خون طلا؟! …روغن ساعته.',
        en: "Something yellow on the floor! Golden blood?! …It's clock oil.",
      },
      {
        speaker: 'bexi',
        fa: 'از چرخ‌دنده چکیده. جلو زرده؟ می‌رم. چپ زرده؟ می‌پیچم به چپ. وگرنه راست.',
        en: 'It dripped from the gears. Yellow ahead? I go. Yellow on my left? I turn left. Else, right.',
      },
      {
        speaker: 'beep',
        fa: 'الان برنامه فقط سؤال اول رو بلده. سر پیچ گیج می‌شه، مثل من.',
        en: 'So far the program knows only the first question. At the bend it gets lost, like me.',
      },
    ],
    challenge: {
      world: drawnMap('>YY.. / ..Y.. / ..YYE', {
        signs: { Y: 'yellow', E: ['yellow', 'target'] },
      }),
      goal: { kind: 'reachTarget' },
      starterCode: starter(`
        repeat 10 {
          if front_is_yellow {
            forward()
          }
        }
      `),
      hint: makeText(
        'دو تا شاخه کمه: elif left_is_yellow و else.',
        'Two branches are missing: elif left_is_yellow, and else.',
      ),
      solution: journeyProgram(`
        repeat 10 {
          if front_is_yellow {
            forward()
          }
          elif left_is_yellow {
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
        fa: 'تابلوی ایستگاه روشن می‌شه: «قطار نصفه‌شب، تأخیر: تا ابد».',
        en: 'The station board lights up: “Midnight train, delayed: for ever”.',
      },
      {
        speaker: 'bexi',
        fa: 'رد روغن می‌ره طرف کانال. جلو، چپ، وگرنه راست: رد رو گم نمی‌کنیم.',
        en: "The oil leads to the canal. Ahead, left, else right: we won't lose it.",
      },
    ],
  },
  {
    id: 'det-g08',
    act: ACT,
    kind: 'codeChallenge',
    background: 'sprites/story/stormy-night.svg',
    title: makeText('پل کانال — آب یا دیوار', 'The canal bridge — water or wall'),
    dialogue: [
      {
        speaker: 'narrator',
        fa: 'کنار کانال یه راه باریکه. یه طرفش آبه، یه طرفش دیوار.',
        en: 'A narrow path runs along the canal. Water on one side, walls on the other.',
      },
      {
        speaker: 'beep',
        fa: 'آب! من با آب حرف نمی‌زنم، آب هم با من حرف نزنه!',
        en: "Water! I don't speak to water, and water shouldn't speak to me!",
      },
      {
        speaker: 'bexi',
        fa: 'جلوم آبه؟ به چپ. دیواره؟ به راست. وگرنه صاف می‌رم.',
        en: 'Water ahead? Left. A wall? Right. Else straight on.',
      },
    ],
    challenge: {
      world: drawnMap('###. / #..* / #.~# / >.~~'),
      goal: { kind: 'reachTarget' },
      starterCode: starter(`
        repeat 8 {
          if front_is_water {
            left()
          }
          else {
            forward()
          }
        }
      `),
      hint: makeText(
        'برنامه از دیوار خبر نداره. بین دو تا شاخه یه elif front_is_wall بذار.',
        'The program knows nothing of walls. Put elif front_is_wall between the two branches.',
      ),
      solution: journeyProgram(`
        repeat 8 {
          if front_is_water {
            left()
          }
          elif front_is_wall {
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
        fa: 'پل پایین میاد. وسطش یه دریچه‌ست و از زیرش صدا میاد: هو… هو…',
        en: 'The bridge comes down. In its middle is a hatch, and from below comes: hoo… hoo…',
      },
      {
        speaker: 'beep',
        beat: 'shock',
        fa: 'روح! روحِ پردار! …روح‌ها پر دارن؟',
        en: 'A ghost! A ghost with feathers! …Do ghosts have feathers?',
      },
    ],
  },
];
