/*
 * Supplies the two scenes in which fixed counts give way to sensing: first corridors whose lengths
 * no longer fit the numbers, then a maze followed with the right hand on the wall. Both starters
 * are unfinished on purpose, as the hints show, and the solutions replace a fixed number of calls
 * with a loop that runs until the target. The cellar solution takes its wall-following function
 * from HUG_WALL in tasks.ts, which the scenes behind the wall and in the chimney share, so an edit
 * to that text changes those puzzles too.
 */
import { drawnMap } from '../../../../../engine/drawn-map.ts';
import { makeText } from '../../../../../kit/text.ts';
import type { StoryScene } from '../../../story.ts';
import { journeyProgram, starter } from '../../program.ts';
import { DETECTIVE_ACT } from '../act.ts';
import { HUG_WALL, NAMES } from './tasks.ts';

/**
 * The act number is copied into both scenes at load time. Reading it from the act record keeps
 * them in step if the act is renumbered.
 */
const ACT = DETECTIVE_ACT.number;

/**
 * The corridors in det3-g03 measure 5, 4, 5, 2 and 3 tiles, while the starter passes 3, 2, 3, 1
 * and 2. The solution tests for the target just between hall calls, so the target must stay at the
 * end of a corridor; placed midway, it would be walked past. In det3-g04 the starter's six calls
 * bring Bexi to the left end of the middle row, facing the edge with a wall on her right. That is
 * the first spot where neither branch applies, so a seventh call needs the missing else that turns
 * left.
 */
export const CORRIDORS_AND_CELLAR_SCENES: readonly StoryScene[] = [
  {
    id: 'det3-g03',
    act: ACT,
    kind: 'codeChallenge',
    background: 'sprites/story/old-house.svg',
    title: makeText(
      'راهروهای جابه‌جاشونده — حس کن، نشمر',
      "The shifting corridors — sense, don't count",
    ),
    dialogue: [
      {
        speaker: 'narrator',
        fa: 'راهروهای بال شرقی با دیروز فرق دارن. عددهای دیروز به درد امروز نمی‌خورن.',
        en: "The corridors of the east wing have changed since yesterday. Yesterday's numbers are no good.",
      },
      {
        speaker: 'beep',
        beat: 'shock',
        fa: 'دیوارها راه می‌رن! شب‌ها! با پا! …پاشون کو؟',
        en: 'The walls walk! At night! On feet! …Where are their feet?',
      },
      {
        speaker: 'bexi',
        fa: 'پس نمی‌شمرم. تا وقتی بازه می‌رم، بعد می‌پیچم. این هر روز درسته.',
        en: "Then I don't count. While it is clear I go, then I turn. That is right on any day.",
      },
    ],
    challenge: {
      world: drawnMap('>..... / #####. / ...*#. / .####. / ......'),
      goal: { kind: 'reachTarget' },
      starterCode: starter(`
        def hall(n) {
          forward(n)
          right()
        }

        hall(3)
        hall(2)
        hall(3)
        hall(1)
        hall(2)
      `),
      hint: makeText(
        'hall عدد لازم نداره، اگه توش while front_is_clear باشه. بعد تا هدف صداش کن.',
        'hall needs no number if it has while front_is_clear inside. Then call it until the target.',
      ),
      solution: journeyProgram(
        `
        def hall {
          while front_is_clear {
            forward()
          }
          right()
        }

        while not on_target {
          hall()
        }
      `,
        NAMES,
      ),
    },
    outro: [
      {
        speaker: 'narrator',
        fa: 'ته راهرو در زیرزمینه. لاش یه کم بازه، اندازه‌ی یه گربه… یا یه روح لاغر.',
        en: 'At the end is the cellar door. It stands open a little, wide enough for a cat… or a thin ghost.',
      },
      {
        speaker: 'bexi',
        fa: 'راهروها که عوض شدن، برنامه همون موند. خوشم اومد.',
        en: 'The corridors changed and the program did not. I like that.',
      },
    ],
  },
  {
    id: 'det3-g04',
    act: ACT,
    kind: 'codeChallenge',
    background: 'sprites/story/cave-dark.svg',
    title: makeText(
      'زیرزمین تاریک — دست به دیوار، توی تابع',
      'The dark cellar — hand on the wall, inside a function',
    ),
    dialogue: [
      {
        speaker: 'narrator',
        fa: 'زیرزمین مثل هزارتوئه و چراغش سوخته.',
        en: 'The cellar is a maze, and its lamp is dead.',
      },
      {
        speaker: 'bexi',
        fa: 'این رو از فاضلاب یادمه: دست راست به دیوار. این بار یه اسم داره، hug_wall.',
        en: 'I remember this from the sewer: right hand on the wall. Now it has a name, hug_wall.',
      },
      {
        speaker: 'beep',
        fa: 'شش بار بسه؟ بس نیست! و اگه همه‌جا بسته بود چی؟ هیچ‌کس ننوشته!',
        en: 'Is six times enough? No! And what if every way is shut? Nobody wrote that!',
      },
    ],
    challenge: {
      world: drawnMap('>..#. / ##.#. / ..... / .###. / ...#*'),
      goal: { kind: 'reachTarget' },
      starterCode: starter(`
        def hug_wall {
          if right_is_clear {
            right()
            forward()
          }
          elif front_is_clear {
            forward()
          }
        }

        repeat 6 {
          hug_wall()
        }
      `),
      hint: makeText(
        'اگه راست و جلو بسته‌ان، else باید بپیچه به چپ. و به جای شش بار، تا هدف.',
        'If right and front are shut, else has to turn left. And go on until the target, not six times.',
      ),
      solution: journeyProgram(
        `${HUG_WALL}

        while not on_target {
          hug_wall()
        }
      `,
        NAMES,
      ),
    },
    outro: [
      {
        speaker: 'narrator',
        fa: 'روی خاک زیرزمین جای پنجه‌ست. روی یه میخ هم یه دسته موی نارنجی.',
        en: 'There are paw prints in the cellar dust. And on a nail hangs a tuft of orange fur.',
      },
      {
        speaker: 'beep',
        beat: 'whisper',
        fa: 'روح‌ها سفیدن. این نارنجیه. یعنی… روحِ پرتقال؟',
        en: 'Ghosts are white. This one is orange. So it is… the ghost of an orange?',
      },
    ],
  },
];
