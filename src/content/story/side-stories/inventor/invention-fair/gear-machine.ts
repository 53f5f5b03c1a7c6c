/** The Golden Gear: an old function in a new place, a bug inside one, and everything together. */
import { drawnMap } from '../../../../../engine/drawn-map.ts';
import { makeText } from '../../../../../kit/text.ts';
import type { StoryScene } from '../../../story.ts';
import { parseCells, rectBorder } from '../../cells.ts';
import { journeyProgram, starter } from '../../program.ts';
import { INVENTOR_ACT } from '../act.ts';

/**
 * Used by the challenges and by the closing cinematic alike, which keeps the finale in the same
 * act as the machines it follows.
 */
const ACT = INVENTOR_ACT.number;

/**
 * World, goal and solution must agree tile by tile. In inv2-g10, three build(4) reach (4,0), (4,4)
 * and (0,4), then two build(2) reach (0,2) and (2,2): 5+4+4+2+2 = 17 cells, the very list given to
 * parseCells. In inv2-g11 the fourth round closes the frame and also restores the eastward
 * heading, so forward(4) lands on (4,0); stop_paint() keeps column 3 bare. In inv2-g12, rim(4)
 * ends at (0,0) facing east, corner(2) goes by (2,0) to the star at (2,2), and the next corner(2),
 * now starting southward, goes by (2,4) to the basket at (0,4).
 */
export const GEAR_MACHINE_SCENES: readonly StoryScene[] = [
  {
    id: 'inv2-g10',
    act: ACT,
    kind: 'codeChallenge',
    background: 'sprites/story/garden-village.svg',
    title: makeText(
      'رژه‌ی ربات‌ها — تابع قدیمی، کار تازه',
      'The robot parade — an old function, a new job',
    ),
    dialogue: [
      {
        speaker: 'narrator',
        fa: 'ربات‌های رژه خوردن به هم و کپه شدن. یه راه زرد می‌خوان که بپیچه و بره تا وسط.',
        en: 'The parade robots have walked into a heap. They need a yellow path that winds to the middle.',
      },
      {
        speaker: 'bexi',
        fa: 'build(n) یادته؟ برای قطار ریل می‌ساخت. حالا راه رژه می‌سازه.',
        en: 'Remember build(n)? It built rails for the train. Now it builds a path for a parade.',
      },
      {
        speaker: 'beep',
        fa: 'یه تابع با دو تا شغل! من یکی هم ندارم. …ترسیدن شغله؟',
        en: "One function with two jobs! I haven't even got one. …Is being scared a job?",
      },
    ],
    challenge: {
      world: drawnMap('>.... / ..... / ..... / ..... / .....'),
      goal: {
        kind: 'paintTilesAt',
        positions: parseCells(
          '0,0 1,0 2,0 3,0 4,0 4,1 4,2 4,3 4,4 3,4 2,4 1,4 0,4 0,3 0,2 1,2 2,2'.split(' '),
        ),
        color: 'yellow',
      },
      starterCode: starter(`
        def build(n) {
          start_paint("yellow")
          forward(n)
          stop_paint()
          right()
        }

        build(4)
      `),
      hint: makeText(
        'سه تا build(4) راه بیرونی رو می‌سازه. ضلع‌های تو چند قدمن؟',
        'Three build(4) make the outer part. How long are the sides further in?',
      ),
      solution: journeyProgram(
        `
        def build(n) {
          start_paint("yellow")
          forward(n)
          stop_paint()
          right()
        }

        repeat 3 {
          build(4)
        }
        repeat 2 {
          build(2)
        }
      `,
        { build: 'بساز' },
      ),
    },
    outro: [
      {
        speaker: 'narrator',
        beat: 'laugh',
        fa: 'ربات‌ها رژه می‌رن تا وسط. تازه اون‌جا می‌پرسن: «راه برگشت کو؟»',
        en: 'The robots march to the middle. Only there do they ask: “And how do we get out?”',
      },
      {
        speaker: 'beep',
        fa: 'دارن دور خودشون می‌چرخن. جورابم هم همین‌جوری شروع کرد.',
        en: "They're going round and round. That's how my sock began.",
      },
    ],
  },
  {
    id: 'inv2-g11',
    act: ACT,
    kind: 'codeChallenge',
    background: 'sprites/story/mountain-lab.svg',
    title: makeText('غرفه‌ی دکتر پیچ — باگ توی تابع', "Dr. Screw's stand — a bug inside a function"),
    dialogue: [
      {
        speaker: 'narrator',
        fa: 'غرفه‌ی دکتر پیچ هم خرابه. باید دو تا قاب سبز بسازه، ولی قاب‌هاش یه ضلع کم دارن.',
        en: "Dr. Screw's own stand has broken down. It should make two green frames, but they come out a side short.",
      },
      {
        speaker: 'pich',
        fa: 'خراب نیست، هنر مدرنه! …می‌شه یکی زود درستش کنه؟ داور داره میاد.',
        en: "It isn't broken, it's modern art! …Could somebody mend it, quickly? The judge is coming.",
      },
      {
        speaker: 'bexi',
        fa: 'باگ توی تابعه. یه بار درستش کنیم، هر دو تا قاب درست می‌شن.',
        en: 'The bug is inside the function. Mend it once, and both frames are right.',
      },
    ],
    challenge: {
      world: drawnMap('>...... / ....... / .......'),
      goal: {
        kind: 'paintTilesAt',
        positions: [...rectBorder(0, 0, 3, 3), ...rectBorder(4, 0, 3, 3)],
        color: 'green',
      },
      starterCode: starter(`
        def frame(n) {
          start_paint("green")
          repeat 3 {
            forward(n)
            right()
          }
          stop_paint()
        }

        frame(2)
        forward(4)
        frame(2)
      `),
      hint: makeText(
        'هر دور repeat یه ضلعه. قاب چند تا ضلع داره؟',
        'Each round of the repeat is one side. How many sides has a frame?',
      ),
      solution: journeyProgram(
        `
        def frame(n) {
          start_paint("green")
          repeat 4 {
            forward(n)
            right()
          }
          stop_paint()
        }

        frame(2)
        forward(4)
        frame(2)
      `,
        { frame: 'قاب' },
      ),
    },
    outro: [
      {
        speaker: 'narrator',
        fa: 'دو تا قاب سبز، درسته و کامل. دکتر پیچ به کفش‌هاش نگاه می‌کنه. فقط یه لنگه جوراب پاشه.',
        en: 'Two green frames, whole and neat. Dr. Screw looks at his shoes. He is wearing only one sock.',
      },
      {
        speaker: 'pich',
        beat: 'whisper',
        fa: 'من پیچ همه رو شل کردم. اون‌وقت شما مال من رو درست کردین؟',
        en: "I loosened everybody's screws. And you went and mended mine?",
      },
      {
        speaker: 'beep',
        beat: 'laugh',
        fa: 'پس این‌ها رو تو شل کردی؟ بیا، یه کلاه پُر! یکیش مال غرفه‌ی خودت بود.',
        en: 'So that was you? Here, a whole hatful! One of them was from your own stand.',
      },
    ],
  },
  {
    id: 'inv2-g12',
    act: ACT,
    kind: 'codeChallenge',
    background: 'sprites/story/celebration.svg',
    title: makeText('ماشین چرخ‌دنده‌ی طلایی — همه با هم', 'The Golden Gear machine — all together'),
    dialogue: [
      {
        speaker: 'narrator',
        fa: 'آخرین ماشین. لبه‌اش باید نارنجی بشه و ستاره‌ی وسط بره توی سبد. چرخ‌دنده‌ی طلایی اون توئه.',
        en: 'The last machine. Its rim must turn orange, and the star in the middle goes into the basket. The Golden Gear is inside.',
      },
      {
        speaker: 'beep',
        fa: 'اگه اشتباه بشه چی؟ …اجراش می‌کنیم و نگاه می‌کنیم. دیدی؟ یاد گرفتم.',
        en: "What if it goes wrong? …Then we run it and look. See? I've learnt something.",
      },
      {
        speaker: 'bexi',
        fa: 'rim(n) هنوز خالیه. برای ستاره هم یه corner(n) می‌سازم: یه ضلع، بعد صاف تا تهش.',
        en: 'rim(n) is still empty. And for the star I want a corner(n): one side, then straight on.',
      },
    ],
    challenge: {
      world: drawnMap('>.... / ..... / ..s.. / ..... / B....', {
        signs: { s: 'star', B: ['basket', 'target'] },
      }),
      goal: {
        kind: 'deliverAndPaint',
        paintPositions: rectBorder(0, 0, 5, 5),
        paintColor: 'orange',
      },
      starterCode: starter(`
        def side(n) {
          forward(n)
          right()
        }

        def rim(n) {
          start_paint("orange")

          stop_paint()
        }

        rim(4)
      `),
      hint: makeText(
        'جای خالی rim(n) چهار تا side(n) می‌خواد. بعد corner(2) تا ستاره می‌ره. از اون‌جا تا سبد چی؟',
        'The gap in rim(n) wants four side(n). Then corner(2) leads to the star. And from there to the basket?',
      ),
      solution: journeyProgram(
        `
        def side(n) {
          forward(n)
          right()
        }

        def rim(n) {
          start_paint("orange")
          repeat 4 {
            side(n)
          }
          stop_paint()
        }

        def corner(n) {
          side(n)
          forward(n)
        }

        rim(4)
        corner(2)
        pick_up()
        corner(2)
        put_down()
      `,
        { side: 'ضلع', rim: 'لبه', corner: 'گوشه' },
      ),
    },
    outro: [
      {
        speaker: 'narrator',
        beat: 'shock',
        fa: 'ماشین می‌لرزه، سوت می‌کشه و… هیچی. بعد یه چیز طلایی قِل می‌خوره بیرون.',
        en: 'The machine shakes, whistles and… nothing. Then something golden rolls out.',
      },
      {
        speaker: 'beep',
        beat: 'laugh',
        fa: 'گرفتمش! …نه، اون من رو گرفته. سنگینه.',
        en: "I've got it! …No, it's got me. It's heavy.",
      },
    ],
  },
  {
    id: 'inv2-finale',
    act: ACT,
    kind: 'cinematic',
    background: 'sprites/story/celebration.svg',
    title: makeText('چرخ‌دنده‌ی طلایی', 'The Golden Gear'),
    dialogue: [
      {
        speaker: 'narrator',
        beat: 'pause',
        fa: 'داور عینکش رو پاک می‌کنه. دوازده تا ماشین خراب شد و دوازده تاش راه افتاد.',
        en: 'The judge cleans her glasses. Twelve machines broke down, and twelve are running.',
      },
      {
        speaker: 'narrator',
        fa: 'جایزه می‌رسه به بکسی، بیپ و یه جوراب. اولین کسی که دست می‌زنه دکتر پیچه. یواش.',
        en: 'The prize goes to Bexi, Beep and a sock. The first to clap is Dr. Screw. Quietly.',
      },
      {
        speaker: 'beep',
        fa: 'چرخ‌دنده‌ی به این سنگینی رو چه‌جوری ببریم خونه؟ …آها. خودش چرخه!',
        en: "It's so heavy! How will we ever get it home? …Oh. It rolls.",
      },
      {
        speaker: 'bexi',
        beat: 'whisper',
        fa: 'دیدی؟ دکتر پیچ تنها رفت. هیچ‌کس بهش نگفت خداحافظ.',
        en: 'Did you see? Dr. Screw left on his own. Nobody said goodbye to him.',
      },
      {
        speaker: 'pixel',
        fa: 'این‌جا کارخونه. چرخ‌دنده رسید و جا افتاد. قلب کارخونه می‌زنه. بایگانی شد.',
        en: 'Factory calling. The gear has arrived, and it fits. The heart is beating. Filed.',
      },
      {
        speaker: 'narrator',
        beat: 'silence',
        fa: '🎪 چراغ‌های نمایشگاه خاموش می‌شن. بالای ابرها یکی تازه روشن شده.',
        en: '🎪 The lights of the fair go out. Above the clouds, one has just come on.',
      },
    ],
  },
];
