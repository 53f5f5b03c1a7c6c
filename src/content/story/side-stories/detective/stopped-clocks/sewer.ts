/*
 * Supplies two playable scenes in which a program steers Bexi by asking about the tiles around her
 * instead of counting steps. Each scene is plain data: dialogue first, then a challenge, then an
 * outro. Inside a challenge the map, starter program, hint and solution depend on one another: the
 * starter lacks a condition or some branches, the hint names them, and the solution adds just
 * those to the same loop. After a change to a map, both programs have to be traced over it again,
 * and the spoken lines that describe it must still fit, in Persian and in English.
 */
import { drawnMap } from '../../../../../engine/drawn-map.ts';
import { makeText } from '../../../../../kit/text.ts';
import type { StoryScene } from '../../../story.ts';
import { journeyProgram, starter } from '../../program.ts';
import { DETECTIVE_ACT } from '../act.ts';

/**
 * Taken from the act itself, so that both scenes follow if the act is renumbered. Their ids are
 * written out by hand and do not follow.
 */
const ACT = DETECTIVE_ACT.number;

/**
 * Columns and rows count from 0. In det-g09 the condition is tested before each step: red at
 * column 2 does not stop the loop, blue at column 4 does, while the starter runs on to column 5,
 * before the wall. In det-g10 the right side is blocked at the start, so the starter's loop
 * repeats without moving. The solution goes down column 2, west along row 2, down column 0 and
 * east along row 4 to the target. Each right() needs its forward(): after turning south at row 0,
 * column 2, the next check would otherwise find the way back west clear.
 */
export const SEWER_SCENES: readonly StoryScene[] = [
  {
    id: 'det-g09',
    act: ACT,
    kind: 'codeChallenge',
    background: 'sprites/story/cave-dark.svg',
    title: makeText('دریچه‌ی فاضلاب — و، نه', 'The sewer hatch — and / not'),
    dialogue: [
      {
        speaker: 'beep',
        fa: 'دو تا دریچه‌ست! قرمز بوی جوراب می‌ده. آبی بوی هیچی.',
        en: 'Two hatches! The red one smells of socks. The blue one smells of nothing.',
      },
      {
        speaker: 'bexi',
        fa: 'پس آبی. می‌رم تا وقتی راه بازه، و هنوز روی آبی نیستم.',
        en: 'Blue, then. I go while the way is clear and I am not on blue.',
      },
      {
        speaker: 'beep',
        fa: 'برنامه‌ی الان از روی هر دو رد می‌شه. دماغم هم با من موافقه.',
        en: 'As it stands, the program drives over both. My nose agrees with me.',
      },
    ],
    challenge: {
      world: drawnMap('>.R.E.#', { signs: { R: 'red', E: ['blue', 'target'] } }),
      goal: { kind: 'reachTarget' },
      starterCode: starter(`
        while front_is_clear {
          forward()
        }
      `),
      hint: makeText(
        'شرط یه تکه‌ی دیگه می‌خواد: and not on_blue.',
        'The condition needs another piece: and not on_blue.',
      ),
      solution: journeyProgram(`
        while front_is_clear and not on_blue {
          forward()
        }
      `),
    },
    outro: [
      {
        speaker: 'narrator',
        fa: 'دریچه‌ی آبی بالا می‌پره. روی نردبونش یه پر خیسه.',
        en: 'The blue hatch pops up. A wet feather sticks to its ladder.',
      },
      {
        speaker: 'bexi',
        fa: 'با «و» باید هر دو درست باشن. یکی غلط شد، وایمیستم.',
        en: 'With "and", both must be true. As soon as one isn\'t, I stop.',
      },
    ],
  },
  {
    id: 'det-g10',
    act: ACT,
    kind: 'codeChallenge',
    background: 'sprites/story/maze-dark.svg',
    title: makeText(
      'هزارتوی فاضلاب — دست راست به دیوار',
      'The sewer maze — right hand on the wall',
    ),
    dialogue: [
      {
        speaker: 'narrator',
        fa: 'لوله‌ها پیچ‌درپیچن. هیچ‌کس نقشه‌شون رو نداره، حتی موش‌ها.',
        en: 'The pipes twist and turn. Nobody has a map of them, not even the rats.',
      },
      {
        speaker: 'bexi',
        fa: 'یه حقه بلدم: دست راستم رو از دیوار برنمی‌دارم. راست بازه؟ می‌رم راست.',
        en: 'I know a trick: my right hand never leaves the wall. Right is clear? I go right.',
      },
      {
        speaker: 'beep',
        fa: 'و اگه راست بسته بود؟ صاف! صاف هم بسته بود؟ به چپ! من دست ندارم، بالم رو می‌ذارم.',
        en: "And if right is shut? Straight on! Shut, too? Turn left! I have no hands. I'll use a wing.",
      },
    ],
    challenge: {
      world: drawnMap('>..#. / ##.#. / ..... / .###. / ....*'),
      goal: { kind: 'reachTarget' },
      starterCode: starter(`
        while not on_target {
          if right_is_clear {
            right()
            forward()
          }
        }
      `),
      hint: makeText(
        'راست بسته بود چی؟ elif front_is_clear و بعدش else.',
        'What if right is shut? elif front_is_clear, and after it else.',
      ),
      solution: journeyProgram(`
        while not on_target {
          if right_is_clear {
            right()
            forward()
          }
          elif front_is_clear {
            forward()
          }
          else {
            left()
          }
        }
      `),
    },
    outro: [
      {
        speaker: 'narrator',
        fa: 'نور ماه. یه نردبون. یه حیاط کوچیک با یه کلبه‌ی خواب‌آلود.',
        en: 'Moonlight. A ladder. A little yard with a sleepy hut.',
      },
      {
        speaker: 'bexi',
        fa: 'دست راست به دیوار، و از هر هزارتویی مثل این درمیای. فقط بعدش دستت رو بشور.',
        en: 'Right hand on the wall gets you out of a maze like this. Just wash it afterwards.',
      },
    ],
  },
];
