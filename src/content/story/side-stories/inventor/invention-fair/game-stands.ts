/** The game stands: functions that pass their number on, or repeat. */
import { drawnMap } from '../../../../../engine/drawn-map.ts';
import { makeText } from '../../../../../kit/text.ts';
import type { StoryScene } from '../../../story.ts';
import { rectBorder } from '../../cells.ts';
import { journeyProgram, starter } from '../../program.ts';
import { INVENTOR_ACT } from '../act.ts';

/**
 * The scenes in this array take their act from this one constant, so a change in act.ts reaches
 * them together. The inv2- prefix in the scene ids is plain text and doesn't follow it: a new act
 * number leaves the ids as they are.
 */
const ACT = INVENTOR_ACT.number;

/**
 * Each starter leaves its goal unmet, and the solution adds the idea in the title. In inv2-g04, n
 * counts steps, not tiles, so a 4 by 4 border needs frame(3). In inv2-g05 the four turns bring the
 * walker back to (0,0) facing east; forward, right, forward, left then lead to (1,1), again facing
 * east, where frame(2) draws the 3 by 3 ring. A new world size has to change both numbers. In
 * inv2-g06 one row() collects (1,0) to (3,0), the turn leads to (3,1), and the second row()
 * collects (2,1) to (0,1), six balls in all.
 */
export const GAME_STAND_SCENES: readonly StoryScene[] = [
  {
    id: 'inv2-g04',
    act: ACT,
    kind: 'codeChallenge',
    background: 'sprites/story/city-plaza.svg',
    title: makeText('باجه‌ی عکس — عدد رو رد کن', 'The photo booth — pass the number on'),
    dialogue: [
      {
        speaker: 'narrator',
        fa: 'باجه عکس می‌گیره، ولی قابش فقط یه ضلع داره. عکس‌ها لیز می‌خورن بیرون.',
        en: 'The booth takes photos, but its frame has only one side. The pictures slide out.',
      },
      {
        speaker: 'bexi',
        fa: 'یه frame(n) می‌خوایم. عددش رو رد می‌کنه به side(n) و خودش هیچی نمی‌شمره.',
        en: "We want a frame(n). It hands its number on to side(n) and doesn't count a thing itself.",
      },
      {
        speaker: 'beep',
        fa: 'عدد رو دست‌به‌دست می‌کنن؟ مواظب باشین! اگه بیفته، لب‌پر می‌شه.',
        en: 'They pass a number around? Be careful! It might get chipped.',
      },
    ],
    challenge: {
      world: drawnMap('>... / .... / .... / ....'),
      goal: { kind: 'paintTilesAt', positions: rectBorder(0, 0, 4, 4), color: 'pink' },
      starterCode: starter(`
        def side(n) {
          forward(n)
          right()
        }

        start_paint("pink")
        side(3)
      `),
      hint: makeText(
        'def frame(n) رو بنویس. قاب چند تا ضلع داره؟ همون‌قدر side(n) بذار توش.',
        'Write def frame(n). How many sides has a frame? Put as many side(n) into it.',
      ),
      solution: journeyProgram(
        `
        def side(n) {
          forward(n)
          right()
        }

        def frame(n) {
          side(n)
          side(n)
          side(n)
          side(n)
        }

        start_paint("pink")
        frame(3)
      `,
        { side: 'ضلع', frame: 'قاب' },
      ),
    },
    outro: [
      {
        speaker: 'narrator',
        fa: 'چیلیک! توی عکس بکسی می‌خنده، بیپ چشم‌هاش بسته‌ست و پشت سرشون یکی با آچار در می‌ره.',
        en: 'Click! In the photo Bexi laughs, Beep has his eyes shut, and behind them somebody sneaks off with a spanner.',
      },
      {
        speaker: 'beep',
        beat: 'laugh',
        fa: 'چه عکس خوبی! ببین چقدر قشنگ چشم‌هام رو بستم.',
        en: "What a good one! Look how nicely I've shut my eyes.",
      },
    ],
  },
  {
    id: 'inv2-g05',
    act: ACT,
    kind: 'codeChallenge',
    background: 'sprites/story/festival-night.svg',
    title: makeText('چرخ‌وفلک — حلقه توی تابع', 'The Ferris wheel — a loop inside a function'),
    dialogue: [
      {
        speaker: 'narrator',
        fa: 'چرخ‌وفلک دو دور چراغ داره، یکی توی اون یکی. همه‌شون خاموشن.',
        en: 'The Ferris wheel has two rings of lamps, one inside the other. All of them are dark.',
      },
      {
        speaker: 'beep',
        fa: 'من سوار نمی‌شم. از اون بالا سرم گیج می‌ره. از این پایین هم.',
        en: "I'm not getting on. It makes me dizzy up there. Down here, too.",
      },
      {
        speaker: 'bexi',
        fa: 'توی frame(n) یه repeat هست که خالیه. پرش کنیم، هم دور بزرگ رو می‌کشه، هم کوچیک رو.',
        en: 'In frame(n) there is a repeat with nothing in it. Fill it, and it draws the big ring and the small one.',
      },
    ],
    challenge: {
      world: drawnMap('>.... / ..... / ..... / ..... / .....'),
      goal: {
        kind: 'paintTilesAt',
        positions: [...rectBorder(0, 0, 5, 5), ...rectBorder(1, 1, 3, 3)],
        color: 'yellow',
      },
      starterCode: starter(`
        def frame(n) {
          repeat 4 {

          }
        }

        start_paint("yellow")
        frame(4)
        stop_paint()
        forward()
        right()
        forward()
        left()
        start_paint("yellow")
        frame(2)
      `),
      hint: makeText(
        'هر دور repeat یه ضلعه: برو و بپیچ. چند قدم؟ همون n.',
        'Each round of the repeat is one side: go, then turn. How far? Just n.',
      ),
      solution: journeyProgram(
        `
        def frame(n) {
          repeat 4 {
            forward(n)
            right()
          }
        }

        start_paint("yellow")
        frame(4)
        stop_paint()
        forward()
        right()
        forward()
        left()
        start_paint("yellow")
        frame(2)
      `,
        { frame: 'قاب' },
      ),
    },
    outro: [
      {
        speaker: 'narrator',
        fa: 'چراغ‌ها روشن می‌شن و چرخ‌وفلک می‌چرخه. بیپ اون بالاست. کسی نمی‌دونه چه‌جوری.',
        en: 'The lamps come on and the wheel turns. Beep is at the top. Nobody knows how.',
      },
      {
        speaker: 'beep',
        beat: 'laugh',
        fa: 'من دارم پرواز می‌کنم! …آها. من همیشه پرواز می‌کنم.',
        en: "I'm flying! …Oh. I always do.",
      },
    ],
  },
  {
    id: 'inv2-g06',
    act: ACT,
    kind: 'codeChallenge',
    background: 'sprites/story/toy-room.svg',
    title: makeText('پرتاب توپ — حلقه توی تابع', 'The ball toss — a loop inside a function'),
    dialogue: [
      {
        speaker: 'narrator',
        fa: 'ماشین پرتاب قاطی کرده و توپ‌ها رو می‌زنه به مردم. دو ردیف توپ روی زمینه.',
        en: 'The ball toss is muddled and throws at the people. Two rows of balls lie on the floor.',
      },
      {
        speaker: 'beep',
        fa: 'یکی خورد به من! …نه، نخورد. ولی می‌تونست بخوره.',
        en: 'One hit me! …No, it missed. But it could have.',
      },
      {
        speaker: 'bexi',
        fa: 'row() فقط یه توپ برمی‌داره. هر ردیف سه تا داره.',
        en: 'row() picks up one ball only. There are three in every row.',
      },
    ],
    challenge: {
      world: drawnMap('>ooo / ooo.', { signs: { o: 'ball' } }),
      goal: { kind: 'collectAllItems' },
      starterCode: starter(`
        def row {
          forward()
          pick_up()
        }

        row()
        right()
        forward()
        right()
        row()
      `),
      hint: makeText(
        'توی row() چی باید سه بار بشه؟ یه repeat بنداز دورش.',
        'What has to happen three times in row()? Put a repeat round it.',
      ),
      solution: journeyProgram(
        `
        def row {
          repeat 3 {
            forward()
            pick_up()
          }
        }

        row()
        right()
        forward()
        right()
        row()
      `,
        { row: 'ردیف' },
      ),
    },
    outro: [
      {
        speaker: 'narrator',
        beat: 'laugh',
        fa: 'شش تا توپ رفتن توی جعبه. هفتمی بیپه.',
        en: 'Six balls are in the box. The seventh is Beep.',
      },
      {
        speaker: 'beep',
        fa: 'خب، من هم گِردم. پیش میاد.',
        en: "Well, I'm round too. These things happen.",
      },
    ],
  },
];
