import { levelTitle } from '../level.ts';
import { lineProgram, program, RIGHT_HAND_RULE_PROGRAM } from '../programs.ts';
import { type ChapterPuzzles, drawnBoard, filledCells, gapWallColumns } from '../puzzle-record.ts';

/** The first variable, looking in place of counting, and two rules that lead out of a maze. */
export const CHAPTER3_PUZZLES: ChapterPuzzles = [
  null,
  {
    title: levelTitle(2, 'پله‌های کوه', 'Mountain stairs'),
    theme: 'mountain',
    ...drawnBoard(`
      .....o.
      .......
      r......
      .......
      .......
      ......c
      ^.r....
    `),
    question: {
      fa: 'سکه بالای پله‌های کوهه. برو برش دار.',
      en: 'The coin is at the top of the mountain stairs. Go and get it.',
    },
    hint: {
      fa: 'هر پله: جلو، راست، جلو، چپ. پنج تا پله داریم، بعدش بردار.',
      en: 'Each stair: forward, right, forward, left. There are five, then pick up.',
    },
    solution: program(`
      repeat 5:
        forward()
        right()
        forward()
        left()
      pick_up()
    `),
  },
  {
    title: levelTitle(3, 'دو راهرو', 'Two corridors'),
    theme: 'mountain',
    ...drawnBoard(`
      >.......
      ######.#
      .....#.#
      .....#.#
      .....#.#
      .....#.#
      .....#.#
      .....#o#
    `),
    starterCode: program(`
      n = 3
      forward(n)
      right()
      forward(n)
      pick_up()
    `),
    question: {
      fa: 'بکسی زود می‌پیچه. n رو درست کن تا به سکه برسه.',
      en: 'Bexi turns too soon. Mend n to get to the coin.',
    },
    hint: {
      fa: 'n یه متغیره. بذارش 6، هر دو راهرو با هم درست می‌شن.',
      en: 'n is a variable. Make it 6, and both corridors come right.',
    },
    solution: program(`
      n = 6
      forward(n)
      right()
      forward(n)
      pick_up()
    `),
  },
  {
    title: levelTitle(4, 'حصارِ چوبی', 'The wooden fence'),
    theme: 'mountain',
    ...drawnBoard(`
      ....
      ....
      ....
      ....
      ^...
    `),
    paintGoal: { color: 'brown', positions: filledCells(0, 1, 3, 4) },
    autoPaint: 'brown',
    starterCode: program('start_paint("brown")'),
    question: {
      fa: 'حصار رو قهوه‌ای کن: سه تا تخته‌ی بلند کنار هم.',
      en: 'Paint the fence brown: three tall boards side by side.',
    },
    hint: {
      fa: 'سه قدم برو بالا و با «عقب» برگرد. بعد راست، جلو، چپ تا تخته‌ی بعدی. سه بار تکرارش کن.',
      en: 'Go up three steps and come back with "backward". Then right, forward, left to the next board. Repeat three times.',
    },
    solution: program(`
      start_paint("brown")
      repeat 3:
        forward(3)
        backward(3)
        right()
        forward()
        left()
    `),
  },
  null,
  {
    title: levelTitle(6, 'سه گنج', 'Three treasures'),
    theme: 'mountain',
    ...drawnBoard(`
      .r.........
      >..o..o...o
      ........c..
    `),
    question: {
      fa: 'سه تا سکه سر راهه. همه رو بردار.',
      en: 'Three coins lie on the way. Pick them all up.',
    },
    hint: {
      fa: 'فاصله‌ها یکی نیست، پس نشمر. تا وقتی سکه جلوت نیست، برو جلو. بعد بردار. سه بار.',
      en: "The gaps differ, so don't count. Until a coin is ahead, go forward. Then pick up. Three times.",
    },
    solution: program(`
      repeat 3:
        while not front_is_beacon:
          forward()
        pick_up()
    `),
  },
  {
    title: levelTitle(7, 'آبشار', 'The waterfall'),
    theme: 'mountain',
    ...drawnBoard(`
      ##...o
      #.....
      >..~..
      ...~~.
      ...~~.
    `),
    question: {
      fa: 'آبشار رو دور بزن و سکه رو بردار.',
      en: 'Go round the waterfall and pick up the coin.',
    },
    hint: {
      fa: 'آب جلوته؟ چپ. دیوار جلوته؟ راست. هیچ‌کدوم؟ جلو. هشت بار، بعد بردار.',
      en: 'Water ahead? Left. Wall ahead? Right. Neither? Forward. Eight times, then pick up.',
    },
    solution: program(`
      repeat 8:
        if water_ahead:
          left()
        elif wall_ahead:
          right()
        else:
          forward()
      pick_up()
    `),
  },
  null,
  {
    title: levelTitle(9, 'دستِ راست', 'Right hand on the wall'),
    theme: 'mountain',
    ...drawnBoard(`
      ......o
      .......
      .......
      .......
      .......
      .......
      >......
    `),
    walls: gapWallColumns([
      { x: 1, gapY: 6 },
      { x: 3, gapY: 0 },
      { x: 5, gapY: 6 },
    ]),
    question: {
      fa: 'دستت رو بذار روی دیوار سمت راست و تا خود سکه ازش جدا نشو.',
      en: "Keep a hand on the wall to Bexi's right, all the way to the coin.",
    },
    hint: {
      fa: 'راستت بازه؟ بپیچ و یه قدم برو. وگرنه جلو. اون هم بسته‌ست؟ چپ.',
      en: 'Free on the right? Turn and take a step. If not, forward. Blocked, too? Left.',
    },
    solution: RIGHT_HAND_RULE_PROGRAM,
  },
  {
    title: levelTitle(10, 'نقشه‌ی گنج', 'The treasure map'),
    theme: 'mountain',
    ...drawnBoard(
      `
      v....
      +....
      +....
      +....
      ++++o
    `,
      'yellow',
    ),
    question: {
      fa: 'خط زرد نقشه به گنج می‌رسه. دنبالش برو و سکه رو بردار.',
      en: 'The yellow line on the map leads to the treasure. Follow it and get the coin.',
    },
    hint: {
      fa: 'تا وقتی سکه جلوت نیست: جلوت زرده؟ جلو. سمت چپت زرده؟ چپ. وگرنه راست.',
      en: 'Until the coin is ahead: yellow ahead? Forward. Yellow on the left? Left. If not, right.',
    },
    solution: lineProgram('yellow'),
  },
  null,
  null,
];
