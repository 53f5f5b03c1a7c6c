/** A new friend: a condition with two halves, shorter programs, and two bugs at once. */
import { drawnMap } from '../../../../../engine/drawn-map.ts';
import { makeText } from '../../../../../kit/text.ts';
import type { StoryScene } from '../../../story.ts';
import { rectBorder } from '../../cells.ts';
import { journeyProgram, starter } from '../../program.ts';
import { INVENTOR_ACT } from '../act.ts';

/**
 * Shared by the three scenes below, which keeps them in the same act as the rest of the chapter.
 * Their position is fixed elsewhere: INVENTOR_CH3_SCENES spreads this list after the rainbow
 * scenes and before the assembly line, and INVENTOR_CH3_SECTIONS opens "A new friend" at the id
 * 'inv3-g07'. That scene therefore has to stay first here, under that id, or the section would
 * begin at the wrong place.
 */
const ACT = INVENTOR_ACT.number;

/**
 * In inv3-g07 the test looks at the tile ahead, so fly() halts at column 3, before the red, and
 * later on the target, with red below it. In inv3-g08 wing() returns to its starting corner facing
 * east; paint is off during forward(5), which keeps column 4 bare between the wings at columns 0
 * to 3 and 5 to 8. The dialogue's "sixteen lines" counts starterCode, so keep them equal. In
 * inv3-g09 both bugs matter: with only bring(2) mended, put_down() happens at the second stone;
 * with only the loop mended, Bexi reaches the basket without either stone.
 */
export const HANGAR_SCENES: readonly StoryScene[] = [
  {
    id: 'inv3-g07',
    act: ACT,
    kind: 'codeChallenge',
    background: 'sprites/story/stormy-night.svg',
    title: makeText('نجات دکتر پیچ — و', 'Rescuing Dr. Screw — and'),
    dialogue: [
      {
        speaker: 'narrator',
        fa: 'بوم! دکتر پیچ سقوط کرده و زیر ابر طوفانی گیر افتاده. خونه‌های قرمز پر از رعدوبرقن.',
        en: 'Boom! Dr. Screw has crashed, and sits stuck below the storm cloud. The red tiles are full of lightning.',
      },
      {
        speaker: 'bexi',
        fa: 'می‌ریم بیاریمش! جلو می‌ریم تا وقتی راه بازه «و» قرمز نیست.',
        en: 'We\'re going to get him! On we go while the way is clear "and" not red.',
      },
      {
        speaker: 'beep',
        fa: 'من از رعد می‌ترسم. فکر کنم اون هم می‌ترسه. …پس زود باش.',
        en: "I'm scared of thunder. I think he is, too. …So hurry.",
      },
    ],
    challenge: {
      world: drawnMap('>...R. / ###.## / ###*## / ###R##', { signs: { R: 'red' } }),
      goal: { kind: 'reachTarget' },
      starterCode: starter(`
        def fly {
          while front_is_clear {
            forward()
          }
        }

        fly()
        right()
        fly()
      `),
      hint: makeText(
        'fly() روی قرمز هم می‌ره. با «and» یه شرط دیگه بهش بده: چی نباید جلوش باشه؟',
        'fly() drives onto red as well. Use "and" to add a condition: what must not be ahead?',
      ),
      solution: journeyProgram(
        `
        def fly {
          while front_is_clear and not front_is_red {
            forward()
          }
        }

        fly()
        right()
        fly()
      `,
        { fly: 'پرواز' },
      ),
    },
    outro: [
      {
        speaker: 'narrator',
        beat: 'whisper',
        fa: 'یکی با کت طلایی خیس نشسته اون‌جا. یه پاش جوراب نداره و یخ کرده.',
        en: 'There sits somebody in a wet golden coat. One of his feet has no sock, and is freezing.',
      },
      {
        speaker: 'pich',
        beat: 'cry',
        fa: 'گفتم به کسی احتیاج ندارم… و کسی هم نیومد. جز شما.',
        en: 'I said that I needed nobody… and nobody came. Except you.',
      },
      {
        speaker: 'bexi',
        fa: 'ولی ما به تو احتیاج داریم. هیچ‌کس اندازه‌ی تو پیچ نمی‌شناسه.',
        en: 'But we need you. Nobody knows as much about screws.',
      },
    ],
  },
  {
    id: 'inv3-g08',
    act: ACT,
    kind: 'codeChallenge',
    background: 'sprites/story/mountain-lab.svg',
    title: makeText('آشیانه‌ی بال‌ها — کوتاه‌تر بنویس', 'The wing hangar — write it shorter'),
    dialogue: [
      {
        speaker: 'narrator',
        fa: 'ماشین پرنده دو تا بال سفید می‌خواد. این برنامه شونزده خطه و فقط یکی می‌کشه.',
        en: 'The flying machine needs two white wings. This program is sixteen lines long and draws only one.',
      },
      {
        speaker: 'pich',
        fa: 'این رو من نوشتم. شونزده خط! …مگه کمتر هم می‌شه؟',
        en: 'I wrote that. Sixteen lines! …Do people write fewer?',
      },
      {
        speaker: 'bexi',
        fa: 'یه بال رو می‌ذاریم توی یه تابع. دومی دیگه مجانیه.',
        en: "We'll put one wing into a function. After that, the second one is free.",
      },
    ],
    challenge: {
      world: drawnMap('>........ / ......... / .........'),
      goal: {
        kind: 'paintTilesAt',
        positions: [...rectBorder(0, 0, 4, 3), ...rectBorder(5, 0, 4, 3)],
        color: 'white',
      },
      starterCode: starter(`
        start_paint("white")
        forward()
        forward()
        forward()
        right()
        forward()
        forward()
        right()
        forward()
        forward()
        forward()
        right()
        forward()
        forward()
        right()
        stop_paint()
      `),
      hint: makeText(
        'بال یعنی دو بار: یه ضلع بلند، یه ضلع کوتاه. با repeat بذارش توی یه تابع به اسم wing.',
        'A wing is twice the same: a long side, then a short one. Put it into a function called wing, with a repeat.',
      ),
      solution: journeyProgram(
        `
        def wing {
          start_paint("white")
          repeat 2 {
            forward(3)
            right()
            forward(2)
            right()
          }
          stop_paint()
        }

        wing()
        forward(5)
        wing()
      `,
        { wing: 'بال' },
      ),
    },
    outro: [
      {
        speaker: 'narrator',
        fa: 'دو تا بال سفید، عین هم. دکتر پیچ خط‌ها رو می‌شمره. بعد دوباره می‌شمره.',
        en: 'Two white wings, exactly alike. Dr. Screw counts the lines. Then he counts them again.',
      },
      {
        speaker: 'pich',
        beat: 'whisper',
        fa: 'می‌شه… یه بار دیگه نشونم بدی؟ یواش.',
        en: 'Could you… show me that again? Slowly.',
      },
    ],
  },
  {
    id: 'inv3-g09',
    act: ACT,
    kind: 'codeChallenge',
    background: 'sprites/story/rescue-hq.svg',
    title: makeText('موتورخونه — دو تا باگ', 'The engine room — two bugs'),
    dialogue: [
      {
        speaker: 'narrator',
        fa: 'موتور جرقه نداره. دو تا سنگ جرقه سر راهه. جاشون توی سبده.',
        en: 'The engine has no spark. Two spark stones lie on the way. They belong in the basket.',
      },
      {
        speaker: 'pixel',
        fa: 'این برنامه دو باگ داره. اولی رو که پیدا کردی، دست نکش.',
        en: 'This program has two bugs. When you have found the first, do not stop.',
      },
      {
        speaker: 'beep',
        fa: 'باگ‌ها جفتی میان؟ مثل جوراب؟ …مثل بعضی جوراب‌ها.',
        en: 'Do bugs come in pairs? Like socks? …Like some socks.',
      },
    ],
    challenge: {
      world: drawnMap('>.g... / ...... / ...... / ..g..T', { signs: { T: ['basket', 'target'] } }),
      goal: { kind: 'deliverAndPaint', paintPositions: [], paintColor: 'yellow' },
      starterCode: starter(`
        def bring(n) {
          forward(n)
          pick_up()
        }

        bring(3)
        right()
        bring(3)
        left()
        while front_is_wall {
          forward()
        }
        put_down()
      `),
      hint: makeText(
        'تا سنگ اول چند قدمه؟ بعد به «while» نگاه کن: با دیوار می‌ره جلو یا با راه باز؟',
        'How many steps is it to the first stone? Then look at "while": should it go on at a wall, or when the way is clear?',
      ),
      solution: journeyProgram(
        `
        def bring(n) {
          forward(n)
          pick_up()
        }

        bring(2)
        right()
        bring(3)
        left()
        while front_is_clear {
          forward()
        }
        put_down()
      `,
        { bring: 'بیار' },
      ),
    },
    outro: [
      {
        speaker: 'narrator',
        fa: 'موتور سرفه می‌کنه و روشن می‌شه. پیکسل یه کارت چاپ کرده: «دکتر پیچ، از تیم مخترع‌ها».',
        en: 'The engine coughs and starts. Pixel has printed a card: “Dr. Screw, of the inventor team”.',
      },
      {
        speaker: 'pich',
        beat: 'cry',
        fa: 'ننوشته «برنده». نوشته «تیم». …این بهتره.',
        en: "It doesn't say “winner”. It says “team”. …That's better.",
      },
      {
        speaker: 'bexi',
        beat: 'laugh',
        fa: 'دکتر، اشکت داره می‌ریزه روی موتور!',
        en: "Doctor, you're dripping on the engine!",
      },
    ],
  },
];
