import { drawnMap } from '../../engine/drawn-map.ts';
import type { Lesson } from '../lesson.ts';
import { sampleSolution } from './sample-solution.ts';
import {
  checkerCells,
  columnRun,
  diagonalCells,
  makeCell,
  rectFill,
  rectOutline,
  rowRun,
  uniqueCells,
  withColor,
} from './shapes.ts';

/** Chapter 2: pictures of coloured tiles, drawn with loops. */
export const PATTERN_LESSONS: readonly Lesson[] = [
  {
    id: 'sc-06',
    order: 17,
    chapter: 2,
    mode: 'secondary',
    title: { fa: 'رومیزی چهارخونه', en: 'The picnic tablecloth' },
    concept: {
      fa: 'دو تا ردیف رو با هم توی یه حلقه بنویس و سه بار تکرارش کن.',
      en: 'Write two rows inside one loop and repeat the pair three times.',
    },
    description: {
      fa: 'ناهار توی باغه! یه رومیزی ۸ در ۶ بکش: یکی قرمز، یکی آبی. ردیف دوم با آبی شروع می‌شه. بقیه‌ش کار حلقه‌ست.',
      en: 'Lunch is in the garden today! Paint a tablecloth of 8 by 6 tiles: red, blue, red, blue. The second row begins with blue. Loops do the rest.',
    },
    hint: sampleSolution(`
      repeat 3:
        repeat 4:
          paint("red"); forward()
          paint("blue"); forward()
        right(); forward(); right(); forward(8); left(); left()
        repeat 4:
          paint("blue"); forward()
          paint("red"); forward()
        right(); forward(); right(); forward(8); left(); left()
    `),
    world: drawnMap(`
      >........
      .........
      .........
      .........
      .........
      .........
      .........
    `),
    goal: { kind: 'paintPattern', cells: checkerCells(0, 0, 8, 6, 'red', 'blue'), exact: true },
    constraints: { requiresLoop: true },
    allowedCommands: ['forward', 'turnLeft', 'turnRight', 'paint'],
  },
  {
    id: 'sc-07',
    order: 18,
    chapter: 2,
    mode: 'secondary',
    title: { fa: 'سه تا حلقه دور چاه', en: 'Three rings around the well' },
    concept: {
      fa: 'هر سه تا حلقه یه برنامه دارن؛ فقط رنگ و تعداد قدم‌ها عوض می‌شه.',
      en: 'All three rings have the same program. Only the colour and the number of steps change.',
    },
    description: {
      fa: 'با «تکرار» دور چاه مزرعه سه تا حلقه بکش: بیرونی چمن سبز، وسطی گل زرد، آخری گل قرمز. خود چاه رو رنگ نکن!',
      en: 'Use "repeat" to draw three rings around the well of the farm. Green grass outside, then yellow flowers, then red ones. Leave the well itself unpainted!',
    },
    hint: sampleSolution(`
      repeat 4:
        repeat 6:
          forward(); paint("green")
        right()
      forward(); right(); forward(); left()
      repeat 4:
        repeat 4:
          forward(); paint("yellow")
        right()
      forward(); right(); forward(); left()
      repeat 4:
        repeat 2:
          forward(); paint("red")
        right()
    `),
    world: drawnMap(`
      >......
      .......
      .......
      .......
      .......
      .......
      .......
    `),
    goal: {
      kind: 'paintPattern',
      cells: [
        ...withColor(rectOutline(0, 0, 7, 7), 'green'),
        ...withColor(rectOutline(1, 1, 5, 5), 'yellow'),
        ...withColor(rectOutline(2, 2, 3, 3), 'red'),
      ],
      exact: true,
    },
    constraints: { requiresLoop: true },
    allowedCommands: ['forward', 'turnLeft', 'turnRight', 'paint'],
  },
  {
    id: 'sc-08',
    order: 19,
    chapter: 2,
    mode: 'secondary',
    title: { fa: 'چوب‌های بادبادک', en: 'The sticks of the kite' },
    concept: {
      fa: 'خط کج هم پله‌ست: جلو، راست، جلو، چپ.',
      en: 'A slanting line is a stair, too: forward, right, forward, left.',
    },
    description: {
      fa: 'بادبادکت دو تا چوب ضربدری می‌خواد. با یه حلقه چوب نارنجی رو بکش، از این گوشه تا گوشه‌ی روبه‌رو. بعد چوب آبی رو بکش، ولی وسطش نارنجی بمونه.',
      en: 'Your kite needs two crossed sticks. Use a loop to paint the orange one, from corner to corner. Then paint the blue one, but keep the middle orange.',
    },
    hint: sampleSolution(`
      repeat 4:
        paint("orange"); forward(); right(); forward(); left()
      paint("orange")
      right(); right(); forward(4); paint("blue"); right()
      forward(); right(); forward(); left(); paint("blue")
      forward(); right(); forward(); left()
      forward(); right(); forward(); left(); paint("blue")
      forward(); right(); forward(); left(); paint("blue")
    `),
    world: drawnMap(`
      >....
      .....
      .....
      .....
      .....
    `),
    goal: {
      kind: 'paintPattern',
      cells: uniqueCells([
        ...withColor(diagonalCells(0, 0, 5), 'orange'),
        ...withColor(diagonalCells(0, 4, 5, 1, -1), 'blue'),
      ]),
      exact: true,
    },
    constraints: { requiresLoop: true },
    allowedCommands: ['forward', 'turnLeft', 'turnRight', 'paint'],
  },
  {
    id: 'sc-09',
    order: 20,
    chapter: 2,
    mode: 'secondary',
    title: { fa: 'نُه تا بنفشه', en: 'Nine violets' },
    concept: {
      fa: 'یه حلقه به درد هر سه تا ردیف می‌خوره؛ فقط جای شروعش فرق می‌کنه.',
      en: 'One loop does for all three rows. Only the place where it begins is different.',
    },
    description: {
      fa: 'با حلقه سه ردیف سه‌تایی بنفشه بکار. بینشون یه خونه جا بذار، هم کنار هم، هم زیر هم. ردیف وسط یه خونه جلوتره تا آفتاب بگیره.',
      en: 'Use loops to plant three rows of three purple violets. Leave one free tile between them, across and down. Move the middle row over by one tile, for more sun.',
    },
    hint: sampleSolution(`
      repeat 2:
        paint("purple"); forward(2)
      paint("purple")
      forward(); right(); forward(2); right()
      repeat 2:
        paint("purple"); forward(2)
      paint("purple")
      forward(); left(); forward(2); left()
      repeat 2:
        paint("purple"); forward(2)
      paint("purple")
    `),
    world: drawnMap(`
      >.....
      ......
      ......
      ......
      ......
      ......
    `),
    goal: {
      kind: 'paintPattern',
      cells: [
        ...diagonalCells(0, 0, 3, 2, 0),
        ...diagonalCells(1, 2, 3, 2, 0),
        ...diagonalCells(0, 4, 3, 2, 0),
      ],
      color: 'purple',
      exact: true,
    },
    constraints: { requiresLoop: true },
    allowedCommands: ['forward', 'turnLeft', 'turnRight', 'paint'],
  },
  {
    id: 'sc-10',
    order: 21,
    chapter: 2,
    mode: 'secondary',
    title: { fa: 'قلب پیکسلی', en: 'A heart made of pixels' },
    concept: {
      fa: 'عکس‌های کامپیوتر از خونه‌های کوچیک رنگی درست می‌شن: ردیف به ردیف.',
      en: 'Computer pictures are made of little coloured tiles, row by row.',
    },
    description: {
      fa: 'روی تابلوی بزرگ شهر یه قلب قرمز روشن کن! هر ردیف رو از چپ به راست رنگ کن و بعد برو سر ردیف بعدی. برنامه‌ت دراز می‌شه؛ اگه خواستی، حلقه هم بنویس.',
      en: 'Draw a red heart on the big screen in the city! Paint each row from left to right, then go back for the next one. Your program will be long. Use loops if you like.',
    },
    hint: sampleSolution(`
      right(); forward(); left(); forward()
      paint("red"); forward(); paint("red"); forward(2); paint("red"); forward(); paint("red")
      right(); forward(); right(); forward(5); left(); left()
      paint("red"); forward(); paint("red"); forward(); paint("red"); forward(); paint("red")
      forward(); paint("red"); forward(); paint("red"); forward(); paint("red")
      right(); forward(); right(); forward(6); left(); left()
      paint("red"); forward(); paint("red"); forward(); paint("red"); forward(); paint("red")
      forward(); paint("red"); forward(); paint("red"); forward(); paint("red")
      right(); forward(); right(); forward(5); left(); left()
      paint("red"); forward(); paint("red"); forward(); paint("red"); forward(); paint("red")
      forward(); paint("red")
      right(); forward(); right(); forward(3); left(); left()
      paint("red"); forward(); paint("red"); forward(); paint("red")
      right(); forward(); right(); forward(); left(); left()
      paint("red")
    `),
    world: drawnMap(`
      >......
      .......
      .......
      .......
      .......
      .......
      .......
    `),
    goal: {
      kind: 'paintPattern',
      cells: [
        ...rowRun(1, 1, 2),
        ...rowRun(4, 1, 2),
        ...rectFill(0, 2, 7, 2),
        ...rowRun(1, 4, 5),
        ...rowRun(2, 5, 3),
        makeCell(3, 6),
      ],
      color: 'red',
      exact: true,
    },
    allowedCommands: ['forward', 'turnLeft', 'turnRight', 'paint'],
  },
  {
    id: 'sc-12',
    order: 22,
    chapter: 2,
    mode: 'secondary',
    title: { fa: 'جاده‌ی دور قلعه', en: 'A road around the castle' },
    concept: {
      fa: 'یه ضلع دراز و یه ضلع کوتاه بنویس و هر دو رو با هم دو بار تکرار کن.',
      en: 'Write one long side and one short side, then repeat the pair two times.',
    },
    description: {
      fa: 'بچه‌ها یه قلعه‌ی کاهی ساخته‌ن! با «تکرار» یه جاده‌ی زرد دورش بکش، ۷ خونه پهنا و ۵ خونه بلندی. آخرش برگرد روی هدف، همین‌جا که الان هستی.',
      en: 'The children have built a castle of straw! Use "repeat" to paint a yellow road around it, 7 by 5 tiles. Finish on the target, right where you are now.',
    },
    hint: sampleSolution(`
      repeat 2:
        repeat 6:
          forward(); paint("yellow")
        right()
        repeat 4:
          forward(); paint("yellow")
        right()
    `),
    world: drawnMap(
      `
      >......
      ..###..
      ..#.#..
      ..###..
      .......
      `,
      { signs: { '>': ['east', 'target'] } },
    ),
    goal: {
      kind: 'paintPattern',
      cells: rectOutline(0, 0, 7, 5),
      color: 'yellow',
      exact: true,
      reachTarget: true,
    },
    constraints: { requiresLoop: true },
    allowedCommands: ['forward', 'turnLeft', 'turnRight', 'paint'],
  },
  {
    id: 'sc-21',
    order: 23,
    chapter: 2,
    mode: 'secondary',
    title: { fa: 'سه به‌علاوه‌ی دو', en: 'Three plus two' },
    concept: {
      fa: 'دو تا خط هم‌اندازه یعنی دو بار همون حلقه. سخت‌ترین جاش رفتن از این خط به اون خطه.',
      en: 'Two equal lines are the same loop two times. The tricky part is the way between them.',
    },
    description: {
      fa: 'روی تابلوی کشاورز نوشته «۳ سیب ۲ گلابی»، ولی علامت جمعش پاک شده! یه به‌علاوه‌ی قرمز بکش: دو تا خط، دو تا حلقه، هر کدوم پنج تا خونه.',
      en: "The farmer's sign says: 3 apples 2 pears. The plus between them is gone! Paint a new red one: two lines, two loops, five tiles each.",
    },
    hint: sampleSolution(`
      repeat 4:
        paint("red"); forward()
      paint("red")
      right(); right(); forward(2); right(); forward(2); right(); right()
      repeat 4:
        paint("red"); forward()
      paint("red")
    `),
    world: drawnMap(`
      .....
      .....
      >....
      .....
      .....
    `),
    goal: {
      kind: 'paintPattern',
      cells: uniqueCells([...rowRun(0, 2, 5), ...columnRun(2, 0, 5)]),
      color: 'red',
      exact: true,
    },
    constraints: { requiresLoop: true },
    allowedCommands: ['forward', 'turnLeft', 'turnRight', 'paint'],
  },
  {
    id: 'sc-22',
    order: 24,
    chapter: 2,
    mode: 'secondary',
    title: { fa: 'گنج این‌جاست!', en: 'X marks the spot' },
    concept: {
      fa: 'اگه بکسی اولش رو به بالا وایسه، همون حلقه خط دوم رو هم می‌کشه.',
      en: 'If Bexi faces up at the beginning, the very same loop draws the second line.',
    },
    description: {
      fa: 'بکسی توی باغ یه گنج پیدا کرده، ولی بیل نداره! برای فردا یه ضربدر آبی روش بکش، از گوشه تا گوشه‌ی یه زمین ۵ در ۵. هر خطش یه حلقه می‌خواد.',
      en: 'Bexi has found a treasure in the garden but has no spade! For tomorrow, mark it with a blue X: corner to corner, 5 by 5 tiles. Each line needs a loop.',
    },
    hint: sampleSolution(`
      repeat 4:
        paint("blue"); forward(); right(); forward(); left()
      paint("blue")
      right(); right(); forward(4); right()
      repeat 4:
        paint("blue"); forward(); right(); forward(); left()
      paint("blue")
    `),
    world: drawnMap(`
      >....
      .....
      .....
      .....
      .....
    `),
    goal: {
      kind: 'paintPattern',
      cells: uniqueCells([...diagonalCells(0, 0, 5), ...diagonalCells(0, 4, 5, 1, -1)]),
      color: 'blue',
      exact: true,
    },
    constraints: { requiresLoop: true },
    allowedCommands: ['forward', 'turnLeft', 'turnRight', 'paint'],
  },
  {
    id: 'sc-23',
    order: 25,
    chapter: 2,
    mode: 'secondary',
    title: { fa: 'تپه‌ی چای', en: 'The tea hill' },
    concept: {
      fa: 'هر ردیف یکی درازتره، پس عدد حلقه‌ش هم یکی بیشتره.',
      en: 'Every row is longer by one, and so is the number of its loop.',
    },
    description: {
      fa: 'کشاورز روی تپه بوته‌ی چای می‌کاره: یکی توی ردیف اول، دو تا توی دومی و همین‌جور تا ردیف ششم. همه رو با حلقه سبز کن.',
      en: 'The farmer grows tea on this hill. The first row has one bush, the second two, and so on up to the sixth. Use loops to paint them all green.',
    },
    hint: sampleSolution(`
      paint("green"); right(); forward(); left()
      repeat 1:
        paint("green"); forward()
      paint("green"); right(); forward(); right(); forward(1); left(); left()
      repeat 2:
        paint("green"); forward()
      paint("green"); right(); forward(); right(); forward(2); left(); left()
      repeat 3:
        paint("green"); forward()
      paint("green"); right(); forward(); right(); forward(3); left(); left()
      repeat 4:
        paint("green"); forward()
      paint("green"); right(); forward(); right(); forward(4); left(); left()
      repeat 5:
        paint("green"); forward()
      paint("green")
    `),
    world: drawnMap(`
      >.....
      ......
      ......
      ......
      ......
      ......
    `),
    goal: {
      kind: 'paintPattern',
      cells: columnRun(0, 0, 6).flatMap(({ y }) => rowRun(0, y, y + 1)),
      color: 'green',
      exact: true,
    },
    constraints: { requiresLoop: true },
    allowedCommands: ['forward', 'turnLeft', 'turnRight', 'paint'],
  },
  {
    id: 'sc-24',
    order: 26,
    chapter: 2,
    mode: 'secondary',
    title: { fa: 'قاب عکس مادربزرگ', en: "Grandma's picture frame" },
    concept: {
      fa: 'توی ضلعی که شش تا خونه داره، پنج قدم می‌ری. حلقه قدم‌ها رو می‌شمره، نه خونه‌ها رو.',
      en: 'On a side of six tiles you take five steps. Your loop counts the steps, not the tiles.',
    },
    description: {
      fa: 'این عکس مادربزرگ و مرغ‌هاشه و هنوز قاب نداره. با «تکرار» یه قاب نارنجی دورش بکش، ۶ خونه پهنا و ۵ خونه بلندی.',
      en: 'This photo of Grandma and her hens still has no frame. Use "repeat" to paint an orange one around it, 6 tiles wide and 5 tiles high.',
    },
    hint: sampleSolution(`
      repeat 2:
        repeat 5:
          forward(); paint("orange")
        right()
        repeat 4:
          forward(); paint("orange")
        right()
    `),
    world: drawnMap(`
      >.....
      ......
      ......
      ......
      ......
    `),
    goal: { kind: 'paintPattern', cells: rectOutline(0, 0, 6, 5), color: 'orange', exact: true },
    constraints: { requiresLoop: true },
    allowedCommands: ['forward', 'turnLeft', 'turnRight', 'paint'],
  },
  {
    id: 'sc-25',
    order: 27,
    chapter: 2,
    mode: 'secondary',
    title: { fa: 'دوازده تا ستاره', en: 'Twelve stars' },
    concept: {
      fa: 'یه خونه در میون رنگ کردن یعنی توی هر دور حلقه دو قدم رفتن.',
      en: 'To paint every second tile, take two steps in each round of the loop.',
    },
    description: {
      fa: 'شب شده! با حلقه سه ردیف ستاره‌ی بنفش بکش، توی هر ردیف چهار تا. بین هر دو تا ستاره یه خونه تاریک می‌مونه، هم کنار هم، هم زیر هم.',
      en: 'It is night! Let a loop paint three rows of purple stars, four in each row. There is always one dark tile between two stars, both across and down.',
    },
    hint: sampleSolution(`
      repeat 3:
        paint("purple"); forward(2)
      paint("purple"); right(); forward(2); right()
      repeat 3:
        paint("purple"); forward(2)
      paint("purple"); left(); forward(2); left()
      repeat 3:
        paint("purple"); forward(2)
      paint("purple")
    `),
    world: drawnMap(`
      >......
      .......
      .......
      .......
      .......
    `),
    goal: {
      kind: 'paintPattern',
      cells: rectFill(0, 0, 7, 5).filter(({ x, y }) => x % 2 === 0 && y % 2 === 0),
      color: 'purple',
      exact: true,
    },
    constraints: { requiresLoop: true },
    allowedCommands: ['forward', 'turnLeft', 'turnRight', 'paint'],
  },
  {
    id: 'sc-27',
    order: 28,
    chapter: 2,
    mode: 'secondary',
    title: { fa: 'آفتابگردون دور کپه‌ی کاه', en: 'Sunflowers around the hay' },
    concept: {
      fa: 'برنامه‌ی قاب رو از قبل بلدی؛ فقط عددهاش رو عوض کن.',
      en: 'You know how to program a frame already. Just change its numbers.',
    },
    description: {
      fa: 'وسط زمین یه کپه کاه مونده. با «تکرار» یه قاب ۸ در ۶ از آفتابگردون زرد دورش بکار.',
      en: 'There is some hay in the middle of the field. Use "repeat" to plant a frame of yellow sunflowers around it, 8 by 6 tiles.',
    },
    hint: sampleSolution(`
      repeat 2:
        repeat 7:
          forward(); paint("yellow")
        right()
        repeat 5:
          forward(); paint("yellow")
        right()
    `),
    world: drawnMap(`
      >.......
      ........
      ...##...
      ...##...
      ........
      ........
    `),
    goal: { kind: 'paintPattern', cells: rectOutline(0, 0, 8, 6), color: 'yellow', exact: true },
    constraints: { requiresLoop: true },
    allowedCommands: ['forward', 'turnLeft', 'turnRight', 'paint'],
  },
];
