import { levelTitle } from '../level.ts';
import { program } from '../programs.ts';
import { type ChapterPuzzles, drawnBoard, outlineCells } from '../puzzle-record.ts';

/** Repeats, corners and carrying; then the first decision and the first loop with a condition. */
export const CHAPTER2_PUZZLES: ChapterPuzzles = [
  null,
  {
    title: levelTitle(2, 'جاده‌ی آبنباتی', 'Candy road'),
    theme: 'candy',
    ...drawnBoard(`
      ..m.....
      >......o
      .....c..
    `),
    question: {
      fa: 'آبنبات چوبی ته جاده رو بردار.',
      en: 'Pick up the lollipop at the end of the road.',
    },
    hint: {
      fa: '«جلو» رو شش بار تکرار کن، بعد بردار.',
      en: 'Repeat "forward" six times, then pick up.',
    },
    solution: program(`
      repeat 6:
        forward()
      pick_up()
    `),
  },
  {
    title: levelTitle(3, 'پیچِ نانوایی', 'The bakery corner'),
    theme: 'candy',
    ...drawnBoard(`
      ...o..
      .h....
      ......
      .....t
      >.....
    `),
    question: {
      fa: 'آبنبات پشت پیچ نانواییه. برو برش دار.',
      en: 'The lollipop is round the bakery corner. Go and get it.',
    },
    hint: {
      fa: 'سه قدم جلو، بپیچ به چپ، سه قدم دیگه. بعد بردار.',
      en: 'Three steps forward, turn left, three more steps. Then pick up.',
    },
    solution: program(`
      forward(3)
      left()
      forward(3)
      pick_up()
    `),
  },
  {
    title: levelTitle(4, 'سه آبنبات', 'Three candies'),
    theme: 'candy',
    ...drawnBoard(`
      ..o.o.o.
      >.......
      ........
    `),
    question: {
      fa: 'سه تا آبنبات سمت چپ جاده‌ست. همه رو بردار.',
      en: 'Three lollipops lie to the left of the road. Pick them all up.',
    },
    hint: {
      fa: 'برای هر آبنبات: دو قدم جلو، چپ، بردار، راست. سه بار تکرارش کن.',
      en: 'For each lollipop: two steps forward, left, pick up, right. Repeat three times.',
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
    title: levelTitle(6, 'دورِ کیک', 'Around the cake'),
    theme: 'candy',
    ...drawnBoard(`
      >....
      .....
      ..h..
      .....
      .....
    `),
    paintGoal: { color: 'pink', positions: outlineCells(0, 0, 5, 5) },
    autoPaint: 'pink',
    starterCode: program('start_paint("pink")'),
    question: {
      fa: 'دور کیک یه جاده‌ی صورتی بکش.',
      en: 'Paint a pink road around the cake.',
    },
    hint: {
      fa: 'هر طرف کیک چهار قدمه و بعد یه پیچ به راست. کیک چند تا طرف داره؟',
      en: 'Each side is four steps and then a right turn. How many sides does the cake have?',
    },
    solution: program(`
      start_paint("pink")
      repeat 4:
        forward(4)
        right()
    `),
  },
  {
    title: levelTitle(7, 'شیشه‌ی مربا', 'The jam jar'),
    theme: 'candy',
    ...drawnBoard(`
      ..b..c
      ......
      >..o..
      ......
    `),
    question: {
      fa: 'آبنبات رو بذار توی شیشه‌ی مربا.',
      en: 'Put the lollipop into the jam jar.',
    },
    hint: {
      fa: 'دو قدم جلو و بردار. بعد چپ، یه قدم جلو، و روبه‌روی شیشه بگذار.',
      en: 'Two steps forward and pick up. Then left, one step, and put down facing the jar.',
    },
    solution: program(`
      forward(2)
      pick_up()
      left()
      forward()
      put_down()
    `),
  },
  null,
  {
    title: levelTitle(9, 'ردِّ پای آبی', 'Blue paw prints'),
    theme: 'candy',
    ...drawnBoard(`
      >....
      .....
      .....
      o....
      .....
    `),
    prePaint: [
      { x: 3, y: 0, color: 'blue' },
      { x: 3, y: 3, color: 'blue' },
    ],
    question: {
      fa: 'هر رد پای آبی یعنی بپیچ. آبنبات رو بردار.',
      en: 'Each blue paw print means a turn. Get the lollipop.',
    },
    hint: {
      fa: 'هشت بار: جلو، و اگه زیر پات آبیه، راست. آخرش بردار.',
      en: "Eight times: forward, and if it's blue under Bexi, right. Then pick up.",
    },
    solution: program(`
      repeat 8:
        forward()
        if on_blue:
          right()
      pick_up()
    `),
  },
  {
    title: levelTitle(10, 'کوچه‌ی مه', 'The foggy alley'),
    theme: 'candy',
    ...drawnBoard(`
      ########o#
      >........#
      ##########
    `),
    question: {
      fa: 'توی مه نمی‌شه شمرد. آبنبات ته کوچه رو بردار.',
      en: "In fog you can't count. Get the lollipop at the alley's end.",
    },
    hint: {
      fa: 'تا وقتی جلوت بازه، برو جلو. بعد بپیچ به چپ و بردار.',
      en: 'While the way ahead is free, go forward. Then turn left and pick up.',
    },
    solution: program(`
      while front_is_clear:
        forward()
      left()
      pick_up()
    `),
  },
  null,
  null,
];
