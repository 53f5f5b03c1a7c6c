/*
 * Lists small puzzles as records, each with a board drawn as text and a sample program that solves
 * it. `drawnBoard` reads the size, robot, items and scenery from the drawing, so the drawing and
 * the program must be changed together. An item blocks its cell until it is picked up from the
 * cell before it, which sets the rhythm of the programs. In the first puzzle the robot starts at x
 * = 0 with items at 2, 4 and 6: it steps to 1, takes the item at 2, steps onto 2, and two more
 * rounds end at 6.
 */
import { toPersianDigits } from '../../../kit/digits.ts';
import { type BilingualText, makeText } from '../../../kit/text.ts';
import { program } from '../programs.ts';
import { drawnBoard, type PuzzleRecord } from '../puzzle-record.ts';

/**
 * Builds the title in both languages, with Persian digits only in the Persian one: number 1 with
 * "The star row" gives "Bonus 1 — The star row" in English. The number is passed by hand and isn't
 * tied to the place in the list, so moving or inserting a puzzle means renumbering the titles
 * after it.
 */
const bonusTitle = (number: number, fa: string, en: string): BilingualText =>
  makeText(`جایزه ${toPersianDigits(number)} — ${fa}`, `Bonus ${number} — ${en}`);

/** Short puzzles beside the road, open from the start. */
export const BONUS_PUZZLES: readonly PuzzleRecord[] = [
  {
    title: bonusTitle(1, 'ردیفِ ستاره‌ها', 'The star row'),
    theme: 'moon',
    ...drawnBoard(`
      ...c....
      >.o.o.o.
      .....c..
    `),
    question: {
      fa: 'همه‌ی ستاره‌های این ردیف رو بردار.',
      en: 'Pick up all the stars in this row.',
    },
    hint: {
      fa: 'جلو، بردار، جلو. سه بار تکرارش کن.',
      en: 'Forward, pick up, forward. Repeat three times.',
    },
    solution: program(`
      repeat 3:
        forward()
        pick_up()
        forward()
    `),
  },
  {
    title: bonusTitle(2, 'میدانِ ماه', 'Moon square'),
    theme: 'moon',
    ...drawnBoard(`
      >...o
      .....
      ..c..
      .....
      o...o
    `),
    question: {
      fa: 'سه گوشه‌ی میدون ستاره داره. همه رو بردار.',
      en: 'Three corners of the square hold a star. Get them all.',
    },
    hint: {
      fa: 'سه قدم جلو، بردار، یه قدم دیگه و راست. سه بار تکرارش کن.',
      en: 'Three steps forward, pick up, one more step and right. Repeat three times.',
    },
    solution: program(`
      repeat 3:
        forward(3)
        pick_up()
        forward()
        right()
    `),
  },
  {
    title: bonusTitle(3, 'پله‌های برفی', 'Snowy stairs'),
    theme: 'ice',
    ...drawnBoard(`
      ......
      ...o..
      ..o.#.
      .o.##.
      >.###.
    `),
    question: {
      fa: 'روی هر پله یه ماهی افتاده. همه رو بردار.',
      en: 'There is a fish on each stair. Pick them all up.',
    },
    hint: {
      fa: 'هر پله: جلو، چپ، بردار، جلو، راست. سه بار تکرارش کن.',
      en: 'Each stair: forward, left, pick up, forward, right. Repeat three times.',
    },
    solution: program(`
      repeat 3:
        forward()
        left()
        pick_up()
        forward()
        right()
    `),
  },
  {
    title: bonusTitle(4, 'دنباله‌دارِ دور', 'The far comet'),
    theme: 'sea',
    ...drawnBoard(`
      ....u....
      >.......o
      ......m..
    `),
    question: {
      fa: 'یه دنباله‌دار افتاده ته دریا و مروارید شده. برو برش دار.',
      en: 'A comet fell into the sea and became a pearl. Go and get it.',
    },
    hint: {
      fa: 'خیلی دوره، پس نشمر. تا وقتی مروارید جلوت نیست، برو جلو. بعد بردار.',
      en: "It's far, so don't count. Until the pearl is ahead, go forward. Then pick up.",
    },
    solution: program(`
      while not front_is_beacon:
        forward()
      pick_up()
    `),
  },
  {
    title: bonusTitle(5, 'باغِ دو ردیفه', 'The two-row garden'),
    theme: 'toyland',
    ...drawnBoard(`
      >.o.o
      o.o.o
    `),
    question: {
      fa: 'توی این باغ باتری سبز می‌شه! هر دو ردیف رو جمع کن.',
      en: 'Batteries grow in this garden! Pick both rows.',
    },
    hint: {
      fa: 'یه ردیف: جلو، بردار، جلو، دو بار. آخرش راست، بردار، جلو، راست و باز همون ردیف.',
      en: 'One row: forward, pick up, forward, twice. At the end right, pick up, forward, right, and the same row again.',
    },
    solution: program(`
      repeat 2:
        forward()
        pick_up()
        forward()
      right()
      pick_up()
      forward()
      right()
      repeat 2:
        forward()
        pick_up()
        forward()
    `),
  },
];
