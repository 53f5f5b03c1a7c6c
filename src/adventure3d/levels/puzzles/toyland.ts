import { levelTitle } from '../level.ts';
import { lineProgram, program, RIGHT_HAND_RULE_PROGRAM } from '../programs.ts';
import { type ChapterPuzzles, drawnBoard, outlineCells, WINDING_MAZE } from '../puzzle-record.ts';

/** Repeats inside repeats, conditions that ask two things at once, and a bug to find. */
export const CHAPTER4_PUZZLES: ChapterPuzzles = [
  null,
  {
    title: levelTitle(2, 'ربات‌های کوکی', 'Wind-up robots'),
    theme: 'toyland',
    ...drawnBoard(`
      >...#
      .....
      ###.o
      ...#.
    `),
    question: {
      fa: 'ربات‌های کوکی از بین دیوارها رد می‌شن. تو هم برو و باتری رو بردار.',
      en: 'The wind-up robots find their way between the walls. So can you: get the battery.',
    },
    hint: {
      fa: 'جلوت دیواره و راستت بازه؟ راست. فقط دیواره؟ چپ. وگرنه جلو. هفت بار، بعد بردار.',
      en: 'A wall ahead and free on the right? Right. Only a wall? Left. If not, forward. Seven times, then pick up.',
    },
    solution: program(`
      repeat 7:
        if wall_ahead and right_is_clear:
          right()
        elif wall_ahead:
          left()
        else:
          forward()
      pick_up()
    `),
  },
  {
    title: levelTitle(3, 'کارخانه‌ی عروسک', 'The doll factory'),
    theme: 'toyland',
    ...drawnBoard(`
      >.........
      ..........
      ..........
    `),
    paintGoal: {
      color: 'red',
      positions: [0, 3, 6].flatMap((left) => outlineCells(left, 0, 3, 3)),
    },
    autoPaint: 'red',
    starterCode: program('start_paint("red")'),
    question: {
      fa: 'برای سه تا عروسک سه تا قاب قرمز بکش.',
      en: 'Paint three red frames for three dolls.',
    },
    hint: {
      fa: 'یه قاب: چهار بار دو قدم و راست. بعد سه قدم تا قاب بعدی. همه‌اش سه بار.',
      en: 'One frame: four times two steps and right. Then three steps to the next. All of it three times.',
    },
    solution: program(`
      start_paint("red")
      repeat 3:
        repeat 4:
          forward(2)
          right()
        forward(3)
    `),
  },
  {
    title: levelTitle(4, 'کدِ خراب', 'The broken code'),
    theme: 'toyland',
    ...drawnBoard(`
      ..o.o.o.
      >.......
      ........
    `),
    starterCode: program(`
      repeat 2:
        forward(2)
        left()
        pick_up()
        right()
    `),
    question: {
      fa: 'این کد یه باتری رو جا می‌ذاره. باگ رو پیدا کن.',
      en: 'This code leaves one battery behind. Find the bug.',
    },
    hint: {
      fa: 'سه تا باتری داریم. عدد تکرار چنده؟',
      en: 'There are three batteries. What does the repeat say?',
    },
    solution: program(`
      repeat 3:
        forward(2)
        left()
        pick_up()
        right()
    `),
  },
  null,
  {
    title: levelTitle(6, 'باتری‌های گمشده', 'The lost batteries'),
    theme: 'toyland',
    ...drawnBoard(`
      ....m.......
      >.o....o...o
      .........c..
    `),
    question: {
      fa: 'سه تا باتری قِل خورده‌ن. همه رو پیدا کن و بردار.',
      en: 'Three batteries have rolled away. Find them all and pick them up.',
    },
    hint: {
      fa: 'تا وقتی باتری جلوت نیست، برو جلو. بعد بردار. سه بار.',
      en: 'Until a battery is ahead, go forward. Then pick up. Three times.',
    },
    solution: program(`
      repeat 3:
        while not front_is_beacon:
          forward()
        pick_up()
    `),
  },
  {
    title: levelTitle(7, 'مازِ آینه‌ای', 'The mirror maze'),
    theme: 'toyland',
    ...WINDING_MAZE,
    question: {
      fa: 'این‌جا همه‌ی دیوارها مثل همن. راه باتری رو پیدا کن.',
      en: 'All the walls look the same here. Find the way to the battery.',
    },
    hint: {
      fa: 'یه دست روی دیوار راست: راستت بازه؟ بپیچ و برو. وگرنه جلو، وگرنه چپ.',
      en: 'A hand on the right wall: free on the right? Turn and go. If not, forward. If not, left.',
    },
    solution: RIGHT_HAND_RULE_PROGRAM,
  },
  null,
  {
    title: levelTitle(9, 'مربع‌های تودرتو', 'Nested squares'),
    theme: 'toyland',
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
      color: 'blue',
      positions: [...outlineCells(0, 0, 7, 7), ...outlineCells(1, 1, 5, 5)],
    },
    autoPaint: 'blue',
    starterCode: program('start_paint("blue")'),
    question: {
      fa: 'دو تا مربع آبی بکش، یکی توی اون یکی.',
      en: 'Paint two blue squares, one inside the other.',
    },
    hint: {
      fa: 'مربع بزرگ: چهار بار شش قدم و راست. برو تو: جلو، راست، جلو، چپ. مربع کوچیک چهار قدمیه.',
      en: 'The big square: four times six steps and right. Go in: forward, right, forward, left. The small one has four steps a side.',
    },
    solution: program(`
      start_paint("blue")
      repeat 4:
        forward(6)
        right()
      forward()
      right()
      forward()
      left()
      repeat 4:
        forward(4)
        right()
    `),
  },
  {
    title: levelTitle(10, 'ریلِ سیاه', 'The black rail'),
    theme: 'toyland',
    ...drawnBoard(
      `
      v.....
      +.....
      +.....
      +++++.
      ....+.
      ....+.
      ....o.
    `,
      'black',
    ),
    question: {
      fa: 'ریل سیاه تا باتری می‌ره. از ریل بیرون نرو.',
      en: 'The black rail runs to the battery. Stay on it.',
    },
    hint: {
      fa: 'تا وقتی باتری جلوت نیست: جلوت سیاهه؟ جلو. سمت چپت سیاهه؟ چپ. وگرنه راست.',
      en: 'Until the battery is ahead: black ahead? Forward. Black on the left? Left. If not, right.',
    },
    solution: lineProgram('black'),
  },
  null,
  null,
];
