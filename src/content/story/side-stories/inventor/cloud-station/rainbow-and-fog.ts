/** The rainbow trail: lines to follow, and clouds that have moved. */
import { drawnMap } from '../../../../../engine/drawn-map.ts';
import { makeText } from '../../../../../kit/text.ts';
import type { StoryScene } from '../../../story.ts';
import { journeyProgram, starter } from '../../program.ts';
import { INVENTOR_ACT } from '../act.ts';

/**
 * Read from the shared act definition instead of being typed as a number, so the three scenes
 * below stay in step with the act if its number changes.
 */
const ACT = INVENTOR_ACT.number;

/** Goes round one blocked cell on its left, then faces the same way as before. */
const AROUND_SNIPPET = `${starter(`
        def around {
          left()
          forward()
          right()
          forward()
          forward()
          right()
          forward()
          left()
        }
`)}\n`;

/** Follows a blue line to its end: the answer of one scene, and where the next one starts. */
const FOLLOW_BLUE = `
        while not on_target {
          if front_is_blue {
            forward()
          } elif left_is_blue {
            left()
          } elif right_is_blue {
            right()
          }
        }
`;

/**
 * Each starter stalls where its lesson begins. In inv3-g04 the target is blue too, or the loop
 * would never step onto it, and the bare columns 3 and 5 keep the side sensors off the
 * neighbouring strand. FOLLOW_BLUE solves that scene and opens inv3-g05, where the first tile
 * ahead is yellow and no branch fires, so an edit to it changes both. In inv3-g06 around() must
 * begin right before a cloud and gains two columns: 1 to 3, then 4 to 6. Called from column 0, as
 * the starter does, it comes down on the cloud in column 2.
 */
export const RAINBOW_SCENES: readonly StoryScene[] = [
  {
    id: 'inv3-g04',
    act: ACT,
    kind: 'codeChallenge',
    background: 'sprites/story/garden-bloom.svg',
    title: makeText('رد آبی — خط رو دنبال کن', 'The blue trail — follow the line'),
    dialogue: [
      {
        speaker: 'narrator',
        fa: 'یه رد آبی روی ابرهاست. یکی با یه سطل سوراخ از این‌جا گذشته.',
        en: 'A blue trail runs over the clouds. Somebody has passed with a leaky bucket.',
      },
      {
        speaker: 'beep',
        fa: 'چرا جلوم دیگه آبی نیست؟ رنگ تموم شد؟ …آسمون تموم شد؟',
        en: "Why isn't it blue ahead any more? Are we out of paint? …Out of sky?",
      },
      {
        speaker: 'bexi',
        fa: 'خط پیچیده، همین. چپ و راست رو هم نگاه می‌کنیم.',
        en: "The line turns, that's all. We'll look left and right as well.",
      },
    ],
    challenge: {
      world: drawnMap('SBB.BBB / ..B.B.B / ..B.B.B / ..BBB.T', {
        signs: { S: ['east', 'blue'], B: 'blue', T: ['target', 'blue'] },
      }),
      goal: { kind: 'reachTarget' },
      starterCode: starter(`
        while not on_target {
          if front_is_blue {
            forward()
          }
        }
      `),
      hint: makeText(
        'خط فقط جلو نمی‌ره. بپرس «elif left_is_blue» و به همون طرف بپیچ. و راست؟',
        'The line does not only run ahead. Ask "elif left_is_blue" and turn that way. And the right?',
      ),
      solution: journeyProgram(FOLLOW_BLUE),
    },
    outro: [
      {
        speaker: 'narrator',
        fa: 'ته خط یه سطله. روش نوشته: «مال دکتر پیچ. دنبالم نیاین.»',
        en: "At the end stands a bucket. It says: “Dr. Screw's. Do not follow me.”",
      },
      {
        speaker: 'bexi',
        fa: 'دنبالش اومدیم! خودش راه رو برامون کشیده بود.',
        en: 'We did follow him! He drew us the way himself.',
      },
    ],
  },
  {
    id: 'inv3-g05',
    act: ACT,
    kind: 'codeChallenge',
    background: 'sprites/story/garden-bloom.svg',
    title: makeText('پل رنگین‌کمون — این یا اون', 'The rainbow bridge — this or that'),
    dialogue: [
      {
        speaker: 'narrator',
        fa: 'پل رنگین‌کمون یه خونه آبیه، یه خونه زرد. برنامه‌ی قبلی روش یه قدم هم نمی‌ره.',
        en: "The rainbow bridge goes blue, yellow, blue, yellow. The last program won't take one step on it.",
      },
      {
        speaker: 'beep',
        fa: 'فقط دو تا رنگ؟ رنگین‌کمونشون هم یه لنگه‌ست.',
        en: 'Only two colours? Even the rainbow is half a pair.',
      },
      {
        speaker: 'pixel',
        fa: 'قانون ده: «یا» یعنی یکی کافیه.',
        en: 'Rule ten: "or" means that one is enough.',
      },
    ],
    challenge: {
      world: drawnMap('BYBY.YT / Y..B.B. / B..YBY. / Y...... / S......', {
        signs: { S: ['north', 'blue'], B: 'blue', Y: 'yellow', T: ['target', 'blue'] },
      }),
      goal: { kind: 'reachTarget' },
      starterCode: starter(FOLLOW_BLUE),
      hint: makeText(
        'خونه‌ی بعدی ممکنه زرد باشه. با «or» یه حسگر دیگه هم کنار front_is_blue بذار. چپ و راست هم.',
        'The next tile may be yellow. Use "or" to put a second sensor beside front_is_blue. The same for left and right.',
      ),
      solution: journeyProgram(`
        while not on_target {
          if front_is_blue or front_is_yellow {
            forward()
          } elif left_is_blue or left_is_yellow {
            left()
          } elif right_is_blue or right_is_yellow {
            right()
          }
        }
      `),
    },
    outro: [
      {
        speaker: 'narrator',
        fa: 'بکسی از روی رنگین‌کمون رد می‌شه. چرخ‌هاش تا شب دورنگ می‌مونن.',
        en: 'Bexi crosses the rainbow. Her wheels stay two-coloured until evening.',
      },
      {
        speaker: 'bexi',
        fa: 'بیپ پرسید: «چای یا بیسکویت؟» گفتم بله!',
        en: 'Beep asked: “Tea or biscuits?” I said yes!',
      },
    ],
  },
  {
    id: 'inv3-g06',
    act: ACT,
    kind: 'codeChallenge',
    background: 'sprites/story/stormy-night.svg',
    title: makeText('ابرهای مه‌آلود — حس کن، نشمر', "The foggy clouds — sense, don't count"),
    dialogue: [
      {
        speaker: 'narrator',
        fa: 'طوفان نزدیکه و باد ابرها رو جابه‌جا کرده. برنامه هنوز قدم‌های دیروز رو می‌شمره.',
        en: "A storm is near, and the wind has moved the clouds. The program still counts yesterday's steps.",
      },
      {
        speaker: 'beep',
        beat: 'cry',
        fa: 'باد جورابم رو برد! اون‌جاست، پشت ابرها، کنار اون چیز براق.',
        en: 'The wind has taken my sock! There it is, behind the clouds, next to that shiny thing.',
      },
      {
        speaker: 'pixel',
        fa: 'قانون یازده: چیزی رو که جابه‌جا می‌شه نشمر. حسش کن.',
        en: 'Rule eleven: do not count what moves about. Sense it.',
      },
    ],
    challenge: {
      world: drawnMap('......... / >.#..#..S / .........', { signs: { S: 'star' } }),
      goal: { kind: 'collectAllItems' },
      starterCode:
        AROUND_SNIPPET +
        starter(`
        around()
        forward()
        around()
        forward()
        forward()
        pick_up()
      `),
      hint: makeText(
        'هر بار بپرس: جلوش بازه، یا around() لازمه؟ همین رو تکرار کن تا front_is_item.',
        'Ask each time: is the way clear, or does it take an around()? Go on like that until front_is_item.',
      ),
      solution: journeyProgram(
        AROUND_SNIPPET +
          starter(`
        while not front_is_item {
          if front_is_clear {
            forward()
          } else {
            around()
          }
        }
        forward()
        pick_up()
      `),
        { around: 'دور_بزن' },
      ),
    },
    outro: [
      {
        speaker: 'narrator',
        fa: 'جوراب به یه ستاره‌ی براق گیر کرده. ستاره چراغ جلوی ماشین پرنده‌ست.',
        en: "The sock has caught on a shining star. The star is the flying machine's headlamp.",
      },
      {
        speaker: 'beep',
        beat: 'laugh',
        fa: 'جورابم زودتر از ما پیداش کرد! ببخشید که گریه کردم، جوراب.',
        en: 'My sock found it before we did! Sorry I cried, sock.',
      },
    ],
  },
];
