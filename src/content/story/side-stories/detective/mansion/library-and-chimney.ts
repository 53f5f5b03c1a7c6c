/*
 * Closes the mansion chapter with three challenges and a finale: searching shelves of known depth
 * at unknown places, choosing a door by two clues at once, and a last program that combines
 * earlier functions. SHELF and HUG_WALL are source text, not functions of this module; they are
 * pasted into starters and solutions, so a learner begins with the same helpers that the solution
 * uses. SHELF guards pick_up with on_item because a library shelf can be empty, and it ends on the
 * tile and heading it started from, which the loops around it rely on.
 */
import { drawnMap } from '../../../../../engine/drawn-map.ts';
import { makeText } from '../../../../../kit/text.ts';
import type { StoryScene } from '../../../story.ts';
import { journeyProgram, starter } from '../../program.ts';
import { DETECTIVE_ACT } from '../act.ts';
import { HUG_WALL, NAMES } from './tasks.ts';

/**
 * Shared by the three challenges and the finale. Because it is evaluated at import, before the
 * scene list below is built, act.ts must not import anything that leads back here.
 */
const ACT = DETECTIVE_ACT.number;

/** Looks into a shelf on the left, n deep, and comes back. */
const SHELF = `
        def shelf(n) {
          left()
          forward(n)
          if on_item {
            pick_up()
          }
          backward(n)
          right()
        }`;

/**
 * In det3-g10 shelves open at columns 1, 4 and 6, counting from 0, and the middle one is empty;
 * the starter searches columns 1 and 3, where 3 is wall. In det3-g11 the first door is green
 * without milk, the second has milk but is yellow, and the third has both, so neither clue alone
 * is enough. In det3-g12 the fish lies to the left, where right-hand following would not look, so
 * it is fetched first. E marks cat and target together, since a cell holds one letter. The empty
 * paintPositions leaves no tile to paint, and put_down comes last.
 */
export const LIBRARY_AND_CHIMNEY_SCENES: readonly StoryScene[] = [
  {
    id: 'det3-g10',
    act: ACT,
    kind: 'codeChallenge',
    background: 'sprites/story/old-house.svg',
    title: makeText(
      'کتابخونه — عدد برای عمق، حسگر برای جا',
      'The library — a number for the depth, sensing for the place',
    ),
    dialogue: [
      {
        speaker: 'captain',
        fa: 'مدال‌هام توی این قفسه‌هان. کدوم‌ها؟ یادم نیست. همه‌شون دو خونه گودن.',
        en: "My medals are in these shelves. Which ones? I forget. They're all two tiles deep.",
      },
      {
        speaker: 'bexi',
        fa: 'عمق رو می‌دونم، پس عدد می‌دم. جاشون رو نمی‌دونم، پس حس می‌کنم: چپ بازه؟',
        en: "I know the depth, so I give a number. I don't know the places, so I sense: clear on my left?",
      },
      {
        speaker: 'beep',
        fa: 'برنامه جاها رو حفظ کرده، اون هم غلط! من هم اسمم رو یه بار غلط حفظ کردم.',
        en: 'The program learned the places by heart, and got them wrong! I once did that with my name.',
      },
    ],
    challenge: {
      world: drawnMap('#m##.#m# / #.##.#.# / >......*', { signs: { m: 'medal' } }),
      goal: { kind: 'reachTargetAndCollect' },
      starterCode: starter(`${SHELF}

        forward()
        shelf(2)
        forward(2)
        shelf(2)
      `),
      hint: makeText(
        'تا وقتی جلو بازه برو، و هر جا چپ باز بود، قفسه رو بگرد.',
        'Go on while the way is clear, and search the shelf wherever the left is clear.',
      ),
      solution: journeyProgram(
        `${SHELF}

        while front_is_clear {
          forward()
          if left_is_clear {
            shelf(2)
          }
        }
      `,
        NAMES,
      ),
    },
    outro: [
      {
        speaker: 'narrator',
        fa: 'پشت مدال‌ها یه عکس کهنه‌ست: کاپیتان جوون، و یه گربه‌ی نارنجی روی شونه‌اش.',
        en: 'Behind the medals is an old photo: the captain, young, with an orange cat on his shoulder.',
      },
      {
        speaker: 'captain',
        beat: 'cry',
        fa: 'زنجبیل… یه شب گم شد. هنوز هر شب براش شیر می‌ذارم. صبح‌ها خالیه. فکر کردم موشه.',
        en: 'Ginger… One night he was gone. I still put out milk for him. By morning it is empty. Mice, I thought.',
      },
    ],
  },
  {
    id: 'det3-g11',
    act: ACT,
    kind: 'codeChallenge',
    background: 'sprites/story/old-house.svg',
    title: makeText('کدوم در؟ — و', 'Which door? — and'),
    dialogue: [
      {
        speaker: 'narrator',
        fa: 'راهروی بالا سه تا در داره. جلوی بعضی‌ها پادری سبزه، جلوی بعضی‌ها یه نعلبکی شیر.',
        en: 'Upstairs are three doors. Some have a green doormat, some a saucer of milk.',
      },
      {
        speaker: 'captain',
        fa: 'زنجبیل پادری سبز دوست داشت. و شیر. هر دوش با هم، وگرنه قهر می‌کرد.',
        en: 'Ginger liked green doormats. And milk. Both together, or he would sulk.',
      },
      {
        speaker: 'bexi',
        fa: 'پس یه سرنخ بس نیست. سبز باشه و شیر هم باشه. شیر رو هم برنمی‌دارم، مال اونه.',
        en: "So one clue isn't enough. It must be green and have milk. And I leave the milk, it is his.",
      },
    ],
    challenge: {
      world: drawnMap('#.#.#*## / #G#Y#M## / >.......', {
        signs: { G: 'green', Y: ['yellow', 'milk'], M: ['green', 'milk'] },
      }),
      goal: { kind: 'reachTarget' },
      starterCode: starter(`
        while not on_target {
          if left_is_green {
            left()
          }
          forward()
        }
      `),
      hint: makeText(
        'در اول سبزه، ولی شیر نداره. شرط باید هر دو رو بپرسه.',
        'The first door is green but has no milk. The condition has to ask about both.',
      ),
      solution: journeyProgram(`
        while not on_target {
          if left_is_green and left_is_item {
            left()
          }
          forward()
        }
      `),
    },
    outro: [
      {
        speaker: 'narrator',
        fa: 'در باز می‌شه. اتاق خالیه. ولی از دودکش یه دم نارنجی آویزونه.',
        en: 'The door opens. The room is empty. But out of the chimney hangs an orange tail.',
      },
      {
        speaker: 'beep',
        beat: 'shock',
        fa: 'روح دم داره! دمش تکون می‌خوره! دمش قشنگه!',
        en: 'The ghost has a tail! It twitches! It is a nice tail!',
      },
    ],
  },
  {
    id: 'det3-g12',
    act: ACT,
    kind: 'codeChallenge',
    background: 'sprites/story/stormy-night.svg',
    title: makeText('نجات زنجبیل — نتیجه‌گیری بزرگ', 'Rescuing Ginger — the big deduction'),
    dialogue: [
      {
        speaker: 'bexi',
        fa: 'پنجه، موی نارنجی، کاموا، شیر، میو. روح نیست، زنجبیله! توی لوله‌های دودکش گیر کرده.',
        en: 'Paws, orange hair, wool, milk, meow. No ghost, it is Ginger! He is stuck in the chimney pipes.',
      },
      {
        speaker: 'bexi',
        fa: 'یه ماهی از قفسه برمی‌دارم، دست به دیوار تا بالا می‌رم و می‌ذارمش جلوش.',
        en: 'I take a fish from the shelf, follow the wall all the way up and put it down before him.',
      },
      {
        speaker: 'beep',
        fa: 'هر دو تا تابع آماده‌ان! فقط برنامه‌ی اصلی نیست. یکی باید بنویسدش. من ماهی رو بو می‌کشم.',
        en: "Both functions are ready! Only the main program is missing. Somebody has to write it. I'll smell the fish.",
      },
    ],
    challenge: {
      world: drawnMap('####E..# / ######.# / ####.... / ##f#.##. / ##.####. / >.......', {
        signs: { f: 'fish', E: ['cat', 'target'] },
      }),
      goal: { kind: 'deliverAndPaint', paintPositions: [], paintColor: 'yellow' },
      starterCode: starter(`${SHELF}
${HUG_WALL}
      `),
      hint: makeText(
        'اول تا جایی برو که چپ بازه و قفسه رو بگرد. بعد تا ته راهرو، بعد دست به دیوار تا هدف. آخرش ماهی رو بذار.',
        'Go until the left is clear and search the shelf. Then to the end, then along the wall to the target. Last, put the fish down.',
      ),
      solution: journeyProgram(
        `${SHELF}
${HUG_WALL}

        while not left_is_clear {
          forward()
        }
        shelf(2)
        while front_is_clear {
          forward()
        }
        while not on_target {
          hug_wall()
        }
        put_down()
      `,
        NAMES,
      ),
    },
    outro: [
      {
        speaker: 'narrator',
        fa: 'یه دماغ. یه سبیل پر از دوده. زنجبیل میاد بیرون و ماهی رو با یه لقمه می‌خوره.',
        en: 'A nose. Whiskers full of soot. Ginger comes out and eats the fish in one bite.',
      },
      {
        speaker: 'narrator',
        fa: 'بعد می‌ره روی شونه‌ی کاپیتان، درست همون‌جا که توی عکس بود.',
        en: "Then he climbs onto the captain's shoulder, just where he sat in the photo.",
      },
      {
        speaker: 'beep',
        fa: 'من گریه نمی‌کنم. دوده رفته توی چشمم. بیپ.',
        en: 'I am not crying. There is soot in my eye. Beep.',
      },
    ],
  },
  {
    id: 'det3-finale',
    act: ACT,
    kind: 'cinematic',
    background: 'sprites/story/home-rebuilt.svg',
    title: makeText('روح عمارت یه گربه بود', "The mansion's ghost was a cat"),
    dialogue: [
      {
        speaker: 'captain',
        beat: 'cry',
        fa: 'این همه سال… توی دیوارهای خودم بودی، وروجک؟',
        en: 'All this time… inside my own walls, you rascal?',
      },
      {
        speaker: 'narrator',
        fa: 'زنجبیل دنبال یه موش رفته بود پشت دیوار و راه برگشت رو گم کرده بود. شب‌ها برای شیر میومد.',
        en: 'Ginger had followed a mouse behind the wall and lost the way back. At night he came for the milk.',
      },
      {
        speaker: 'bexi',
        fa: 'پس روح عمارت گرسنه بود. روح‌ها معمولاً ماهی نمی‌خورن.',
        en: "So the mansion's ghost was hungry. Ghosts don't usually eat fish.",
      },
      {
        speaker: 'captain',
        beat: 'laugh',
        fa: 'هوم. فردا هم بیاین. چای می‌خرم. سه تا فنجون… نه، چهار تا.',
        en: "Hmph. Come again tomorrow. I'll buy tea. Three cups… No, four.",
      },
      {
        speaker: 'beep',
        beat: 'laugh',
        fa: 'من از روح نترسیدم! فقط از صدا، تاریکی، پله و صدف!',
        en: 'I was not afraid of the ghost! Only of the noise, the dark, the stairs and the shell!',
      },
      {
        speaker: 'moon',
        beat: 'whisper',
        fa: 'امشب از عمارت فقط یه صدا میاد: خرخر.',
        en: 'Tonight only one sound comes from the mansion: purring.',
      },
      {
        speaker: 'bexi',
        fa: 'تابع با عدد، حس کردن به جای شمردن، و «و» برای وقتی یه سرنخ بس نیست.',
        en: 'Functions with numbers, sensing in place of counting, and "and" for when one clue is not enough.',
      },
      {
        speaker: 'narrator',
        beat: 'silence',
        fa: '🔍 سه تا پرونده، سه تا دوست تازه. ذره‌بین دم دست می‌مونه.',
        en: '🔍 Three cases, three new friends. The magnifying glass stays within reach.',
      },
    ],
  },
];
