import { levelTitle } from '../level.ts';
import { program } from '../programs.ts';
import { type ChapterPuzzles, drawnBoard, filledCells, WINDING_MAZE } from '../puzzle-record.ts';

/** Functions: first one to call, then the child's own. */
export const CHAPTER5_PUZZLES: ChapterPuzzles = [
  null,
  {
    title: levelTitle(2, 'پله‌های یخی', 'Icy stairs'),
    theme: 'ice',
    ...drawnBoard(`
      .....o.
      .......
      r......
      .......
      .......
      ......c
      ^.r....
    `),
    starterCode: program(`
      def step():
        forward()
        right()
        forward()
        left()
    `),
    question: {
      fa: 'ماهی بالای پله‌های یخی رو بردار.',
      en: 'Get the fish at the top of the icy stairs.',
    },
    hint: {
      fa: 'step() یه تابعه: یه پله می‌ره بالا. پنج بار صداش بزن، بعد بردار.',
      en: 'step() is a function: it climbs one stair. Call it five times, then pick up.',
    },
    solution: program(`
      def step():
        forward()
        right()
        forward()
        left()
      repeat 5:
        step()
      pick_up()
    `),
  },
  {
    title: levelTitle(3, 'تسمه‌ی ماهی', 'The fish belt'),
    theme: 'ice',
    ...drawnBoard(`
      ....c......
      >.o...o...o
      ........r..
    `),
    question: {
      fa: 'سه تا ماهی روی تسمه‌ست. همه رو بردار.',
      en: 'Three fish lie on the belt. Pick them all up.',
    },
    hint: {
      fa: 'یه تابع بساز به اسم fish: تا وقتی ماهی جلوت نیست، جلو، بعد بردار. سه بار صداش بزن.',
      en: 'Make a function called fish: until a fish is ahead, forward, then pick up. Call it three times.',
    },
    solution: program(`
      def fish():
        while not front_is_beacon:
          forward()
        pick_up()
      repeat 3:
        fish()
    `),
  },
  null,
  {
    title: levelTitle(5, 'حصارِ یخی', 'The ice fence'),
    theme: 'ice',
    ...drawnBoard(`
      .....
      .....
      .....
      .....
      ^....
    `),
    paintGoal: { color: 'blue', positions: filledCells(0, 1, 4, 4) },
    autoPaint: 'blue',
    starterCode: program('start_paint("blue")'),
    question: {
      fa: 'حصار یخی چهار تا ستون آبی می‌خواد. بکششون.',
      en: 'The ice fence needs four blue posts. Paint them.',
    },
    hint: {
      fa: 'یه ستون رو بذار توی تابع post: سه قدم جلو، سه قدم عقب، راست، جلو، چپ. چهار بار صداش بزن.',
      en: 'Put one post into a function called post: three steps forward, three back, right, forward, left. Call it four times.',
    },
    solution: program(`
      start_paint("blue")
      def post():
        forward(3)
        backward(3)
        right()
        forward()
        left()
      repeat 4:
        post()
    `),
  },
  null,
  {
    title: levelTitle(7, 'مهِ برفی', 'The snow fog'),
    theme: 'ice',
    ...WINDING_MAZE,
    question: {
      fa: 'توی مه برفی فقط کنار دستت رو می‌بینی. ماهی رو پیدا کن.',
      en: 'In the snow fog you see no farther than your hand. Find the fish.',
    },
    hint: {
      fa: 'قانون دست راست رو بذار توی تابع step. تا وقتی ماهی جلوت نیست، صداش بزن. آخرش بردار.',
      en: 'Put the right-hand rule into a function called step. Call it until the fish is ahead. Then pick up.',
    },
    solution: program(`
      def step():
        if right_is_clear:
          right()
          forward()
        elif front_is_clear:
          forward()
        else:
          left()
      while not front_is_beacon:
        step()
      pick_up()
    `),
  },
  {
    title: levelTitle(8, 'قصرِ یخ', 'The ice palace'),
    theme: 'ice',
    ...drawnBoard(`
      b>o
      b.o
      b.o
    `),
    question: {
      fa: 'هر ماهی رو بذار توی سطل روبه‌روش.',
      en: 'Put each fish into the bucket opposite.',
    },
    hint: {
      fa: 'یه تابع بساز به اسم carry: بردار، چپ، چپ، بگذار، چپ، جلو، چپ. سه بار صداش بزن.',
      en: 'Make a function called carry: pick up, left, left, put down, left, forward, left. Call it three times.',
    },
    solution: program(`
      def carry():
        pick_up()
        left()
        left()
        put_down()
        left()
        forward()
        left()
      repeat 3:
        carry()
    `),
  },
  null,
  null,
];
