import { levelTitle } from '../level.ts';
import { program } from '../programs.ts';
import { type ChapterPuzzles, drawnBoard, outlineCells } from '../puzzle-record.ts';

/** Functions that take a number. */
export const CHAPTER6_PUZZLES: ChapterPuzzles = [
  null,
  {
    title: levelTitle(2, 'پله‌های مرجانی', 'Coral stairs'),
    theme: 'sea',
    ...drawnBoard(`
      ...o.
      .....
      .r...
      .....
      .....
      .....
      ....c
      ^....
    `),
    starterCode: program(`
      def climb(n):
        forward(n)
        right()
        forward()
        left()
    `),
    question: {
      fa: 'هر پله از قبلی بلندتره. مروارید رو بردار.',
      en: 'Each stair is higher than the last. Get the pearl.',
    },
    hint: {
      fa: 'climb(1) یه خونه می‌ره بالا، climb(2) دو تا. سومی چی می‌شه؟ آخرش بردار.',
      en: 'climb(1) goes up one tile, climb(2) two. What comes third? Then pick up.',
    },
    solution: program(`
      def climb(n):
        forward(n)
        right()
        forward()
        left()
      climb(1)
      climb(2)
      climb(3)
      pick_up()
    `),
  },
  {
    title: levelTitle(3, 'مربع‌های مروارید', 'Pearl squares'),
    theme: 'sea',
    ...drawnBoard(`
      >......
      .......
      .......
      .......
      .......
      .......
      .......
    `),
    paintGoal: {
      color: 'cyan',
      positions: [...outlineCells(0, 0, 7, 7), ...outlineCells(1, 1, 5, 5)],
    },
    autoPaint: 'cyan',
    starterCode: program(`
      start_paint("cyan")
      def square(n):
        repeat 4:
          forward(n)
          right()
    `),
    question: {
      fa: 'دو تا مربع فیروزه‌ای بکش، یکی توی اون یکی.',
      en: 'Paint two cyan squares, one inside the other.',
    },
    hint: {
      fa: 'square(6) مربع بزرگ رو می‌کشه. برو تو: جلو، راست، جلو، چپ. عدد مربع کوچیک چنده؟',
      en: 'square(6) paints the big one. Go in: forward, right, forward, left. Which number does the small one need?',
    },
    solution: program(`
      start_paint("cyan")
      def square(n):
        repeat 4:
          forward(n)
          right()
      square(6)
      forward()
      right()
      forward()
      left()
      square(4)
    `),
  },
  null,
  {
    title: levelTitle(5, 'جریانِ آب', 'The current'),
    theme: 'sea',
    ...drawnBoard(`
      ##...o
      #.....
      >..~..
      ...~~.
      ...~~.
    `),
    question: {
      fa: 'جریان آب راه رو بسته. دورش بزن و مروارید رو بردار.',
      en: 'The current blocks the way. Go round it and get the pearl.',
    },
    hint: {
      fa: 'یه تابع بساز به اسم step: آب جلوته؟ چپ. دیوار؟ راست. هیچ‌کدوم؟ جلو. هشت بار صداش بزن، بعد بردار.',
      en: 'Make a function called step: water ahead? Left. A wall? Right. Neither? Forward. Call it eight times, then pick up.',
    },
    solution: program(`
      def step():
        if water_ahead:
          left()
        elif wall_ahead:
          right()
        else:
          forward()
      repeat 8:
        step()
      pick_up()
    `),
  },
  null,
  {
    title: levelTitle(7, 'سه مرواریدِ دور', 'Three far pearls'),
    theme: 'sea',
    ...drawnBoard(`
      ..o..o...o.
      >..........
      ...........
    `),
    question: {
      fa: 'سه تا مروارید سمت چپه، هر کدوم دورتر از قبلی. همه رو بردار.',
      en: 'Three pearls lie on the left, each farther on than the last. Get them all.',
    },
    hint: {
      fa: 'grab(n) بساز: n قدم جلو، چپ، بردار، راست. با 2 و 3 و 4 صداش بزن.',
      en: 'Make grab(n): n steps forward, left, pick up, right. Call it with 2, 3 and 4.',
    },
    solution: program(`
      def grab(n):
        forward(n)
        left()
        pick_up()
        right()
      grab(2)
      grab(3)
      grab(4)
    `),
  },
  {
    title: levelTitle(8, 'صدف‌های گمشده', 'The lost shells'),
    theme: 'sea',
    ...drawnBoard(`
      b>o
      b.o
      b.o
    `),
    question: {
      fa: 'صدف‌ها مرواریدشون رو می‌خوان. هر کدوم رو بذار توی صدف روبه‌روش.',
      en: 'The shells want their pearls back. Put each pearl into the shell opposite.',
    },
    hint: {
      fa: 'یه تابع بساز به اسم carry که یه مروارید رو ببره: بردار، چپ، چپ، بگذار، چپ، جلو، چپ. سه بار صداش بزن.',
      en: 'Make a function called carry that takes one pearl across: pick up, left, left, put down, left, forward, left. Call it three times.',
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
