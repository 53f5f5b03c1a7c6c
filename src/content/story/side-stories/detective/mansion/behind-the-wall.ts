/*
 * Supplies the two coding scenes set behind the mansion walls, from writing a wall-following
 * function to repairing one that moves too little. A scene pairs a drawn world and a goal with
 * starter code, a hint and a full solution, framed by dialogue before and after. World, starter
 * and solution depend on one another: a moved wall can break the solution or remove the mistake
 * that the starter is meant to show.
 */
import { drawnMap } from '../../../../../engine/drawn-map.ts';
import { makeText } from '../../../../../kit/text.ts';
import type { StoryScene } from '../../../story.ts';
import { journeyProgram, starter } from '../../program.ts';
import { DETECTIVE_ACT } from '../act.ts';
import { HUG_WALL, NAMES } from './tasks.ts';

/**
 * Read from act.ts while the module loads. Taking it from detective.ts instead would close an
 * import loop, since that file reaches this one through mansion.ts, and the value could then be
 * read before it is set.
 */
const ACT = DETECTIVE_ACT.number;

/**
 * In det3-g08 the right-hand rule enters both dead ends before the exit, so it meets the three
 * balls on the way: one at the foot of each side passage, then one in the top corridor. The item
 * check follows each hug_wall call because a call moves at most one tile. In det3-g09 the while
 * version runs 3 tiles right, 3 up, 3 right and 2 down to the target. With if, the first call
 * stops after one tile, the upward call meets a wall, and Bexi ends two tiles from the start. Map
 * edges must count as blocked for these runs to stop.
 */
export const BEHIND_THE_WALL_SCENES: readonly StoryScene[] = [
  {
    id: 'det3-g08',
    act: ACT,
    kind: 'codeChallenge',
    background: 'sprites/story/maze-dark.svg',
    title: makeText(
      'راه پشت دیوار — تابع رو خودت بنویس',
      'The passage behind the wall — write the function yourself',
    ),
    dialogue: [
      {
        speaker: 'narrator',
        fa: 'پشت دیوار راه‌های باریکه، با کلی بن‌بست. توی بن‌بست‌ها گلوله‌ی کامواست.',
        en: 'Behind the wall run narrow passages with many dead ends. In them lie balls of wool.',
      },
      {
        speaker: 'beep',
        fa: 'hug_wall خالیه! یکی همه‌ی خط‌هاش رو خورده! …شاید همون روح.',
        en: 'hug_wall is empty! Somebody ate all its lines! …The ghost, perhaps.',
      },
      {
        speaker: 'bexi',
        fa: 'توی زیرزمین یادش گرفتیم. سه تا سؤال بود: راست؟ جلو؟ وگرنه؟',
        en: 'We learned it in the cellar. It had three questions: right? Ahead? Else?',
      },
    ],
    challenge: {
      world: drawnMap('>...o. / #.#.#. / #.#o#. / #o###*', { signs: { o: 'ball' } }),
      goal: { kind: 'reachTargetAndCollect' },
      starterCode: starter(`
        def hug_wall {
        }

        while not on_target {
          hug_wall()
          if on_item {
            pick_up()
          }
        }
      `),
      hint: makeText(
        'همون سه شاخه‌ی زیرزمین: راست بازه، جلو بازه، وگرنه بپیچ به چپ.',
        'The three branches from the cellar: right is clear, front is clear, else turn left.',
      ),
      solution: journeyProgram(
        `${HUG_WALL}

        while not on_target {
          hug_wall()
          if on_item {
            pick_up()
          }
        }
      `,
        NAMES,
      ),
    },
    outro: [
      {
        speaker: 'narrator',
        fa: 'سه تا گلوله کاموا. یکی هنوز یواش قل می‌خوره.',
        en: 'Three balls of wool. One of them is still rolling a little.',
      },
      {
        speaker: 'bexi',
        fa: 'یکی همین الان این‌جا بازی می‌کرد. و از ما فرار کرد.',
        en: 'Somebody was playing here just now. And ran away from us.',
      },
    ],
  },
  {
    id: 'det3-g09',
    act: ACT,
    kind: 'codeChallenge',
    background: 'sprites/story/toy-room.svg',
    title: makeText('برنامه‌ی بیپ — اگر یا تا وقتی؟', "Beep's program — if or while?"),
    dialogue: [
      {
        speaker: 'beep',
        beat: 'laugh',
        fa: 'این یکی رو خودم نوشتم! تا دیوار برو، بپیچ، تا دیوار برو! من برنامه‌نویسم!',
        en: 'I wrote this one myself! Go to the wall, turn, go to the wall! I am a programmer!',
      },
      {
        speaker: 'narrator',
        fa: 'برنامه‌ی بیپ اجرا می‌شه. یه قدم می‌ره و همون‌جا می‌پیچه.',
        en: "Beep's program runs. Bexi takes a single step, and then she turns.",
      },
      {
        speaker: 'bexi',
        fa: 'خیلی خوبه، بیپ. فقط یه کلمه‌اش یه بار می‌پرسه، ولی باید هی بپرسه.',
        en: 'Very good, Beep. Only one word asks once, and it should keep asking.',
      },
    ],
    challenge: {
      world: drawnMap('####### / ####### / ###.... / ###.##. / ###.##* / >...###'),
      goal: { kind: 'reachTarget' },
      starterCode: starter(`
        def to_wall {
          if front_is_clear {
            forward()
          }
        }

        to_wall()
        left()
        to_wall()
        right()
        to_wall()
        right()
        to_wall()
      `),
      hint: makeText(
        'if یه بار می‌پرسه. کدوم کلمه تا آخر راه می‌پرسه؟',
        'if asks once. Which word asks all the way?',
      ),
      solution: journeyProgram(
        `
        def to_wall {
          while front_is_clear {
            forward()
          }
        }

        to_wall()
        left()
        to_wall()
        right()
        to_wall()
        right()
        to_wall()
      `,
        { to_wall: 'تا_دیوار' },
      ),
    },
    outro: [
      {
        speaker: 'beep',
        fa: 'کار کرد! برنامه‌ی من! با یه کلمه‌ی تو! شریک شدیم!',
        en: 'It works! My program! With one word of yours! We are partners!',
      },
      {
        speaker: 'narrator',
        fa: 'در مخفی باز می‌شه. پشتش بوی کتاب کهنه و شیر تازه میاد.',
        en: 'A secret door opens. It smells of old books and fresh milk.',
      },
    ],
  },
];
