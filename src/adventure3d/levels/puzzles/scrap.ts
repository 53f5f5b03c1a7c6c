import { levelTitle } from '../level.ts';
import { program, RIGHT_HAND_RULE_PROGRAM } from '../programs.ts';
import { type ChapterPuzzles, drawnBoard, WINDING_MAZE } from '../puzzle-record.ts';

/** Old ideas in new functions, and two bugs at once. */
export const CHAPTER7_PUZZLES: ChapterPuzzles = [
  null,
  {
    title: levelTitle(2, 'انبارِ قطعه‌ها', 'The parts depot'),
    theme: 'scrap',
    ...drawnBoard(`
      >...#
      .....
      ###.o
      ...#.
    `),
    question: {
      fa: 'از بین قفسه‌های انبار رد شو و چرخ‌دنده رو بردار.',
      en: 'Find the way between the shelves of the depot and get the gear.',
    },
    hint: {
      fa: 'یه تابع بساز به اسم step: دیوار جلوته و راستت بازه؟ راست. فقط دیواره؟ چپ. وگرنه جلو. هفت بار، بعد بردار.',
      en: 'Make a function called step: a wall ahead and free on the right? Right. Only a wall? Left. If not, forward. Seven times, then pick up.',
    },
    solution: program(`
      def step():
        if wall_ahead and right_is_clear:
          right()
        elif wall_ahead:
          left()
        else:
          forward()
      repeat 7:
        step()
      pick_up()
    `),
  },
  {
    title: levelTitle(3, 'دو باگ', 'Two bugs'),
    theme: 'scrap',
    ...drawnBoard(`
      ..o.o.o.
      >.......
      ........
    `),
    starterCode: program(`
      def grab():
        forward(2)
        right()
        pick_up()
        right()
      repeat 2:
        grab()
    `),
    question: {
      fa: 'این کد دو تا باگ داره. درستشون کن و هر سه تا چرخ‌دنده رو بردار.',
      en: 'This code has two bugs. Mend them and get all three gears.',
    },
    hint: {
      fa: 'چرخ‌دنده‌ها کدوم طرف راهن؟ و چند تا هستن؟',
      en: 'On which side of the road are the gears? And how many are there?',
    },
    solution: program(`
      def grab():
        forward(2)
        left()
        pick_up()
        right()
      repeat 3:
        grab()
    `),
  },
  null,
  null,
  null,
  {
    title: levelTitle(7, 'تسمه‌ی قطعه‌ها', 'The parts belt'),
    theme: 'scrap',
    ...drawnBoard(`
      ............
      >..o...o...o
      ............
    `),
    question: {
      fa: 'سه تا چرخ‌دنده روی تسمه گیر کرده‌ن. همه رو بردار.',
      en: 'Three gears are stuck on the belt. Pick them all up.',
    },
    hint: {
      fa: 'یه تابع بساز به اسم next که تا چرخ‌دنده‌ی بعدی بره و برش داره. بعد سه بار صداش بزن.',
      en: 'Make a function called next that goes to the next gear and picks it up. Then call it three times.',
    },
    solution: program(`
      def next():
        while not front_is_beacon:
          forward()
        pick_up()
      repeat 3:
        next()
    `),
  },
  {
    title: levelTitle(8, 'هزارتوی زنگ‌زده', 'The rusty maze'),
    theme: 'scrap',
    ...WINDING_MAZE,
    question: {
      fa: 'هزارتو زنگ زده، ولی راهش هنوز باز می‌شه. چرخ‌دنده رو بردار.',
      en: "The maze is rusty, but there's still a way through. Get the gear.",
    },
    hint: {
      fa: 'همون قانون دست راست: راستت بازه؟ بپیچ و برو. وگرنه جلو، وگرنه چپ.',
      en: 'The right-hand rule again: free on the right? Turn and go. If not, forward. If not, left.',
    },
    solution: RIGHT_HAND_RULE_PROGRAM,
  },
  null,
  null,
];
