/*
 * Holds two code puzzles of the metro case as data that is built once, when the module loads. Each
 * scene joins a talk, a drawn map with a goal, and a starter program that runs but cannot finish;
 * the hint names the missing piece and the solution holds the whole program. Map rows run from top
 * to bottom and are split by slashes, with > as the start facing right, # as wall and * as the
 * target. The talk and the hint speak about the same map and the same gap, so a change to one
 * puzzle has to be carried through all of its texts and both programs.
 */
import { drawnMap } from '../../../../../engine/drawn-map.ts';
import { makeText } from '../../../../../kit/text.ts';
import type { StoryScene } from '../../../story.ts';
import { journeyProgram, starter } from '../../program.ts';
import { DETECTIVE_ACT } from '../act.ts';

/**
 * These det2- scenes take their act number from the same DETECTIVE_ACT as the det- scenes of the
 * stopped clocks. The number therefore cannot tell the two cases apart; the id prefix does.
 */
const ACT = DETECTIVE_ACT.number;

/**
 * In det2-g09 siding() turns right 1 + 2 + 1 = 4 times, so Bexi leaves it on the tile and heading
 * she had before, which the main loop's forward() relies on. Sidings open below columns 2, 4 and
 * 6, counted from 0; the third is empty, so on_item must guard pick_up(). The second while stops
 * at the map's top edge, which has to count as not clear. In det2-g10 the turn comes before
 * forward(): red turns her from east to north, yellow to south, red again to east, and blue to
 * south, where the target lies.
 */
export const TRAIN_DEPOT_SCENES: readonly StoryScene[] = [
  {
    id: 'det2-g09',
    act: ACT,
    kind: 'codeChallenge',
    background: 'sprites/story/night-lawn.svg',
    title: makeText('پارکینگ قطارها — تابع جست‌وجو', 'The train depot — a search function'),
    dialogue: [
      {
        speaker: 'narrator',
        fa: 'از خط اصلی، خط‌های فرعی جدا می‌شن. توی بعضی‌هاشون یه چیزی هست.',
        en: 'Sidings branch off from the main line. In some of them lies something.',
      },
      {
        speaker: 'bexi',
        fa: 'تابع siding یکی از این خط‌ها رو می‌گرده. هر جا راست باز بود، صداش می‌کنم.',
        en: 'My function siding searches one of them. I call it wherever the right is clear.',
      },
      {
        speaker: 'beep',
        fa: 'می‌ره تو و دیگه درنمیاد! راه برگشت ننوشتی! بیپ! من برگشت رو دوست دارم!',
        en: 'It goes in and never comes out! Nobody wrote the way back! Beep! I like the way back!',
      },
    ],
    challenge: {
      world: drawnMap('>......* / ##.#.#.# / ##a#.### / ####a###', { signs: { a: 'acorn' } }),
      goal: { kind: 'reachTargetAndCollect' },
      starterCode: starter(`
        def siding {
          right()
          while front_is_clear {
            forward()
          }
          if on_item {
            pick_up()
          }
        }

        while not on_target {
          if right_is_clear {
            siding()
          }
          forward()
        }
      `),
      hint: makeText(
        'ته siding راه برگشت بذار: right() right()، همون while، و آخرش right().',
        'End siding with the way back: right() right(), the same while, and a last right().',
      ),
      solution: journeyProgram(
        `
        def siding {
          right()
          while front_is_clear {
            forward()
          }
          if on_item {
            pick_up()
          }
          right()
          right()
          while front_is_clear {
            forward()
          }
          right()
        }

        while not on_target {
          if right_is_clear {
            siding()
          }
          forward()
        }
      `,
        { siding: 'خط_فرعی' },
      ),
    },
    outro: [
      {
        speaker: 'narrator',
        fa: 'دو تا بلوط، تر و تمیز ته دو تا خط. یه نفر برای زمستونش انبار کرده.',
        en: 'Two acorns, neatly put away. Somebody is getting ready for winter.',
      },
      {
        speaker: 'bexi',
        fa: 'تابعی که برمی‌گرده سر جاش رو می‌شه هزار بار صدا کرد.',
        en: 'A function that comes back to where it began can be called a thousand times.',
      },
    ],
  },
  {
    id: 'det2-g10',
    act: ACT,
    kind: 'codeChallenge',
    background: 'sprites/story/stormy-night.svg',
    title: makeText('برج سوزن‌بان — نقشه‌ی رنگ‌ها', 'The switch tower — the colour map'),
    dialogue: [
      {
        speaker: 'narrator',
        fa: 'روی نقشه‌ی سوزن‌بان هر رنگ یه پیچه: قرمز چپ، آبی راست، زرد دور بزن.',
        en: 'On the switch map each colour is a turn: red left, blue right, yellow turn round.',
      },
      {
        speaker: 'beep',
        fa: 'برنامه فقط قرمز رو بلده! بعدش می‌خوره به ته دنیا! دنیا ته داره؟!',
        en: 'The program only knows red! Then it bumps into the end of the world! The world has an end?!',
      },
      {
        speaker: 'bexi',
        fa: 'از قرمز دو بار رد می‌شم. چپ یعنی چپِ خودم، از هر طرف که بیام.',
        en: 'I cross the red one twice. Left means my own left, wherever I come from.',
      },
    ],
    challenge: {
      world: drawnMap('##Y## / ##.## / >.R.B / ####. / ####*', {
        signs: { Y: 'yellow', R: 'red', B: 'blue' },
      }),
      goal: { kind: 'reachTarget' },
      starterCode: starter(`
        while not on_target {
          if on_red {
            left()
          }
          forward()
        }
      `),
      hint: makeText(
        'دو تا رنگ مونده: elif on_blue با right() و elif on_yellow با right() right().',
        'Two colours are missing: elif on_blue with right(), and elif on_yellow with right() right().',
      ),
      solution: journeyProgram(`
        while not on_target {
          if on_red {
            left()
          }
          elif on_blue {
            right()
          }
          elif on_yellow {
            right()
            right()
          }
          forward()
        }
      `),
    },
    outro: [
      {
        speaker: 'narrator',
        fa: 'سوزن‌ها تق‌تق جابه‌جا می‌شن. همه به یه جا می‌رسن: واگن‌های کهنه.',
        en: 'The points click over. They all lead to one place: the old carriages.',
      },
      {
        speaker: 'bexi',
        fa: 'هر رنگ یه شاخه‌ی خودش رو داره. نقشه شد برنامه.',
        en: 'Each colour has a branch of its own. The map became a program.',
      },
    ],
  },
];
