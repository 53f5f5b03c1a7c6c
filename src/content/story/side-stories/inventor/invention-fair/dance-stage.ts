/** Colour blueprints: patterns painted from a plan, and one wrong turn. */
import { drawnMap } from '../../../../../engine/drawn-map.ts';
import { makeText } from '../../../../../kit/text.ts';
import type { StoryScene } from '../../../story.ts';
import { journeyProgram, starter } from '../../program.ts';
import { INVENTOR_ACT } from '../act.ts';

/**
 * Taken from the act's own definition, so the three painting scenes below cannot disagree with it
 * about which act they belong to.
 */
const ACT = INVENTOR_ACT.number;

/**
 * The goals fix where each program ends. In inv2-g07 the third stripe() stands outside the loop,
 * because another next() would drive from column 4 off a map five wide. In inv2-g08 y % 2 shifts
 * odd rows by one: 0, 2, 4, then 5, 3, 1 on the way back. Only four rows are painted; the fifth
 * gives the last u_left() room to turn. The starter of inv2-g09 differs from its solution in one
 * turn: at (5, 2) it goes right, towards the map's edge, not left to the lamp at (5, 0).
 * INVENTOR_CH2_SECTIONS repeats the id inv2-g07, so change both together.
 */
export const DANCE_STAGE_SCENES: readonly StoryScene[] = [
  {
    id: 'inv2-g07',
    act: ACT,
    kind: 'codeChallenge',
    background: 'sprites/story/garden-village.svg',
    title: makeText('سایبان راه‌راه — نقشه‌ی رنگی', 'The striped awning — a colour blueprint'),
    dialogue: [
      {
        speaker: 'narrator',
        fa: 'بارون راه‌راهِ سایبان رو شسته. نقشه می‌گه: یه نوار آبی، یه نوار خالی.',
        en: 'The rain has washed the stripes off the awning. The plan says: one blue, one bare.',
      },
      {
        speaker: 'bexi',
        fa: 'من رو به پایینم. stripe() تا پایین رنگ می‌کنه و عقب‌عقب برمی‌گرده.',
        en: "I'm facing down. stripe() paints all the way down and backs up again.",
      },
      {
        speaker: 'beep',
        fa: 'راه‌راه خیلی شیکه. من رو هم راه‌راه کن! …نه، نکن. قلقلکم میاد.',
        en: "Stripes are smart. Paint me some! …No, don't. It tickles.",
      },
    ],
    challenge: {
      world: drawnMap('v.... / ..... / .....'),
      goal: {
        kind: 'paintTilesAt',
        positions: [0, 2, 4].flatMap((x) => [0, 1, 2].map((y) => ({ x, y }))),
        color: 'blue',
      },
      starterCode: starter(`
        def stripe {
          start_paint("blue")
          forward(2)
          stop_paint()
          backward(2)
        }

        stripe()
      `),
      hint: makeText(
        'یه تابع next() بنویس که بره سر نوار بعدی. آخرش بکسی باز رو به پایین باشه.',
        'Write a function next() that leads to the following stripe. At its end Bexi should face down again.',
      ),
      solution: journeyProgram(
        `
        def stripe {
          start_paint("blue")
          forward(2)
          stop_paint()
          backward(2)
        }

        def next {
          left()
          forward(2)
          right()
        }

        repeat 2 {
          stripe()
          next()
        }
        stripe()
      `,
        { stripe: 'نوار', next: 'بعدی' },
      ),
    },
    outro: [
      {
        speaker: 'narrator',
        fa: 'سه تا نوار آبی. همه میان توی سایه، حتی یکی با کت طلایی.',
        en: 'Three blue stripes. Everybody comes into the shade, even somebody in a golden coat.',
      },
      {
        speaker: 'beep',
        fa: 'دکتر پیچ بود! گفت «کجه». بعد یه ساعت زیرش نشست.',
        en: 'It was Dr. Screw! He said “Crooked”. Then he sat under it for an hour.',
      },
    ],
  },
  {
    id: 'inv2-g08',
    act: ACT,
    kind: 'codeChallenge',
    background: 'sprites/story/festival-night.svg',
    title: makeText('صحنه‌ی رقص — طرح شطرنجی', 'The dance stage — a checkerboard pattern'),
    dialogue: [
      {
        speaker: 'narrator',
        fa: 'کف صحنه خال‌خالی بود: یه خونه صورتی، یکی نه. حالا خال‌ها رفتن و همه پای هم رو لگد می‌کنن.',
        en: "The dance floor was dotted: one tile pink, one not. Now the dots are gone, and everybody treads on everybody's toes.",
      },
      {
        speaker: 'beep',
        fa: 'من همیشه پای خودم رو لگد می‌کنم. عادت دارم.',
        en: "I always tread on my own. I'm used to it.",
      },
      {
        speaker: 'bexi',
        fa: 'یه ردیف می‌رم، یه ردیف برمی‌گردم. بعد باید بپیچم اون‌وری و از نو.',
        en: 'One row there, one row back. Then I have to turn the other way and start again.',
      },
    ],
    challenge: {
      world: drawnMap('>..... / ...... / ...... / ...... / ......'),
      goal: {
        kind: 'paintTilesAt',
        positions: [0, 1, 2, 3].flatMap((y) => [0, 2, 4].map((x) => ({ x: x + (y % 2), y }))),
        color: 'pink',
      },
      starterCode: starter(`
        def dots {
          repeat 2 {
            paint("pink")
            forward(2)
          }
          paint("pink")
        }

        def u_right {
          forward()
          right()
          forward()
          right()
        }

        def u_left {
          forward()
          left()
          forward()
          left()
        }

        dots()
        u_right()
        dots()
      `),
      hint: makeText('dots() u_right() dots() u_left()', 'dots() u_right() dots() u_left()'),
      solution: journeyProgram(
        `
        def dots {
          repeat 2 {
            paint("pink")
            forward(2)
          }
          paint("pink")
        }

        def u_right {
          forward()
          right()
          forward()
          right()
        }

        def u_left {
          forward()
          left()
          forward()
          left()
        }

        repeat 2 {
          dots()
          u_right()
          dots()
          u_left()
        }
      `,
        { dots: 'خال‌خالی', u_right: 'پیچ_راست', u_left: 'پیچ_چپ' },
      ),
    },
    outro: [
      {
        speaker: 'narrator',
        beat: 'laugh',
        fa: 'همه می‌رقصن. جارو هم می‌رقصه. راستش جارو از همه بهتره.',
        en: 'Everybody dances. Even the broom dances. To be honest, the broom is the best.',
      },
      {
        speaker: 'beep',
        fa: 'جیرینگ، جیرینگ… این آهنگ از کجا میاد؟ …اِ، کلاه خودمه!',
        en: "Jingle, jingle… where's that music from? …Oh, it's my hat!",
      },
    ],
  },
  {
    id: 'inv2-g09',
    act: ACT,
    kind: 'codeChallenge',
    background: 'sprites/story/maze-dark.svg',
    title: makeText('قطار ارواح — فقط یه باگ', 'The ghost train — just one bug'),
    dialogue: [
      {
        speaker: 'narrator',
        fa: 'قطار ارواح توی تونل مونده. هفت تا چراغ باید روشن بشه، ولی یه پیچ برنامه اشتباهه.',
        en: 'The ghost train is stuck in its tunnel. Seven lamps should light up, but one turn in the program is wrong.',
      },
      {
        speaker: 'beep',
        beat: 'whisper',
        fa: 'یه پیچ؟ من یه کلاه پر از پیچ دارم. …آها. از اون پیچ‌ها نه.',
        en: 'A wrong turn, in the dark, with ghosts… Who is driving this train? …Nobody?',
      },
      {
        speaker: 'bexi',
        fa: 'همه‌اش رو عوض نمی‌کنیم. اجراش کن و ببین کدوم چراغ جای اشتباهی روشن می‌شه.',
        en: "We won't change all of it. Run it and see which lamp lights in the wrong place.",
      },
    ],
    challenge: {
      world: drawnMap('>..##... / ##.##.#. / ##....#. / ####....'),
      goal: {
        kind: 'paintTilesAt',
        positions: [
          { x: 2, y: 0 },
          { x: 2, y: 2 },
          { x: 5, y: 2 },
          { x: 5, y: 0 },
          { x: 7, y: 0 },
          { x: 7, y: 3 },
          { x: 4, y: 3 },
        ],
        color: 'yellow',
      },
      starterCode: starter(`
        def lamp(n) {
          forward(n)
          paint("yellow")
        }

        lamp(2)
        right()
        lamp(2)
        left()
        lamp(3)
        right()
        lamp(2)
        right()
        lamp(2)
        right()
        lamp(3)
        right()
        lamp(3)
      `),
      hint: makeText(
        'بعد از اولین lamp(3) تونل به کدوم طرف می‌ره؟ پیچ همون‌جا رو ببین.',
        'Which way does the tunnel go after the first lamp(3)? Look at the turn there.',
      ),
      solution: journeyProgram(
        `
        def lamp(n) {
          forward(n)
          paint("yellow")
        }

        lamp(2)
        right()
        lamp(2)
        left()
        lamp(3)
        left()
        lamp(2)
        right()
        lamp(2)
        right()
        lamp(3)
        right()
        lamp(3)
      `,
        { lamp: 'چراغ' },
      ),
    },
    outro: [
      {
        speaker: 'narrator',
        fa: 'هفت تا چراغ روشن شد. روح‌ها ملافه بودن. یکیشون هنوز خیسه.',
        en: 'Seven lamps are lit. The ghosts were bed sheets. One of them is still wet.',
      },
      {
        speaker: 'beep',
        beat: 'laugh',
        fa: 'من از اول می‌دونستم! برای همین زیر صندلی بودم.',
        en: "I knew it all along! That's why I was under the seat.",
      },
    ],
  },
];
