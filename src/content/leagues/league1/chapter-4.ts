import { drawnMap } from '../../../engine/drawn-map.ts';
import {
  checkerCells,
  columnCells,
  makeCell,
  rectFill,
  rectOutline,
  rowCells,
  uniqueCells,
} from '../../lessons/shapes.ts';
import type { LeagueLesson } from '../league-lesson.ts';
import { leagueSolution } from '../sample-solutions.ts';

/** Painted patterns and shapes. */
export const CHAPTER_4: readonly LeagueLesson[] = [
  {
    id: 'w1-19a',
    title: { fa: 'توت‌فرنگی، موز', en: 'Strawberry, banana' },
    concept: {
      fa: 'الگو — دو تا رنگ که نوبتی میان.',
      en: 'A pattern — two colours that take turns.',
    },
    description: {
      fa: 'بیا یه سیخ میوه درست کنیم: توت‌فرنگی، موز، توت‌فرنگی، موز. توت‌فرنگی قرمزه و موز زرد.',
      en: "Let's make a fruit stick: strawberry, banana, strawberry, banana. Strawberries are red and bananas are yellow.",
    },
    hint: leagueSolution(`
      paint("red"); forward()
      paint("yellow"); forward()
      paint("red"); forward()
      paint("yellow")
    `),
    world: drawnMap('>...'),
    goal: { kind: 'paintPattern', cells: checkerCells(0, 0, 4, 1, 'red', 'yellow'), exact: true },
    allowedCommands: ['forward', 'paint'],
  },
  {
    id: 'w1-19c',
    title: { fa: 'شال‌گردن راه‌راه', en: 'The striped scarf' },
    concept: {
      fa: 'چالش هفته — بعد از آبی آخر دیگه قدمی نیست.',
      en: 'Challenge of the week — after the last blue there is no step to take.',
    },
    description: {
      fa: 'چالش این هفته بافتنیه: یه شال‌گردن! قرمز، آبی، و باز از اول، تا شش تا خونه پر بشه.',
      en: 'The challenge of the week is a piece of knitting: a scarf! Red, blue, and over again, until all six tiles are full.',
    },
    hint: leagueSolution(`
      repeat 2:
        paint("red"); forward()
        paint("blue"); forward()
      paint("red"); forward()
      paint("blue")
    `),
    world: drawnMap('>.....'),
    goal: { kind: 'paintPattern', cells: checkerCells(0, 0, 6, 1, 'red', 'blue'), exact: true },
    constraints: { requiresLoop: true },
    allowedCommands: ['forward', 'paint'],
  },
  {
    id: 'w1-20a',
    title: { fa: 'چمن نقاشی', en: 'Grass for the picture' },
    concept: {
      fa: 'یه ردیف — چهار تا خونه داره، ولی «تکرار 3» بسه.',
      en: 'One row — it has four tiles, but "repeat 3" is enough.',
    },
    description: {
      fa: 'نقاشی بکسی آسمون داره، ولی چمن نه! ردیف پایین رو از این سر تا اون سر سبز کن.',
      en: "Bexi's picture has a sky but no grass! Paint the bottom row green, from one end to the other.",
    },
    hint: leagueSolution(`
      paint("green")
      repeat 3:
        forward(); paint("green")
    `),
    world: drawnMap(`
      ....
      >...
    `),
    goal: { kind: 'paintTilesAt', positions: rowCells(1, 0, 3), color: 'green' },
    constraints: { requiresLoop: true },
    allowedCommands: ['forward', 'paint'],
  },
  {
    id: 'w1-21a',
    title: { fa: 'پنجره‌ی نارنجی', en: 'The orange window' },
    concept: {
      fa: 'مستطیل — یه طرف دراز، یه طرف کوتاه، و باز همون‌ها.',
      en: 'A rectangle — one long side, one short side, then the same again.',
    },
    description: {
      fa: 'این پنجره هنوز قاب نداره. دورتادورش رو نارنجی کن.',
      en: 'This window has no frame yet. Give it an orange one.',
    },
    hint: leagueSolution(`
      repeat 2:
        repeat 3:
          paint("orange"); forward()
        left()
        repeat 2:
          paint("orange"); forward()
        left()
    `),
    world: drawnMap(`
      ....
      ....
      >...
    `),
    goal: { kind: 'paintTilesAt', positions: rectOutline(0, 0, 4, 3), color: 'orange' },
    allowedCommands: ['forward', 'turnLeft', 'paint'],
  },
  {
    id: 'w1-21b',
    title: { fa: 'تیرهای دروازه', en: 'The goalposts' },
    concept: {
      fa: 'دو طرف — بین دو تا تیر فقط برو و رنگ نکن.',
      en: 'Two sides — between the posts, drive without painting.',
    },
    description: {
      fa: 'بچه‌ها می‌خوان فوتبال بازی کنن، ولی دروازه تیر نداره! دو تا تیر آبی بکش، یکی این‌ور و یکی اون‌ور.',
      en: 'The children want to play football, but there are no goalposts! Paint two blue ones, one on each side.',
    },
    hint: leagueSolution(`
      paint("blue")
      repeat 2:
        forward(); paint("blue")
      left()
      repeat 4:
        forward()
      paint("blue"); left()
      repeat 2:
        forward(); paint("blue")
    `),
    world: drawnMap(`
      v....
      .....
      .....
    `),
    goal: {
      kind: 'paintTilesAt',
      positions: [...columnCells(0, 0, 2), ...columnCells(4, 0, 2)],
      color: 'blue',
    },
    allowedCommands: ['forward', 'turnLeft', 'paint'],
  },
  {
    id: 'w1-21c',
    title: { fa: 'لبه‌ی پیتزا', en: 'The pizza crust' },
    concept: {
      fa: 'چالش هفته — طرف دراز چهار قدمه، طرف کوتاه سه قدم.',
      en: 'Challenge of the week — a long side takes four steps, a short side three.',
    },
    description: {
      fa: 'چالش هفته تازه از فر دراومده: یه سینی پیتزا! لبه‌اش رو دورتادور زرد کن.',
      en: 'Fresh from the oven, here is your challenge: a whole tray of pizza! Paint its crust yellow, all the way around.',
    },
    hint: leagueSolution(`
      repeat 2:
        repeat 4:
          paint("yellow"); forward()
        left()
        repeat 3:
          paint("yellow"); forward()
        left()
    `),
    world: drawnMap(`
      .....
      .....
      .....
      >....
    `),
    goal: { kind: 'paintTilesAt', positions: rectOutline(0, 0, 5, 4), color: 'yellow' },
    constraints: { requiresLoop: true },
    allowedCommands: ['forward', 'turnLeft', 'paint'],
  },
  {
    id: 'w1-22a',
    title: { fa: 'ناودون', en: 'The drainpipe' },
    concept: {
      fa: 'شروع مارپیچ — یه خط، یه پیچ، یه خط دیگه.',
      en: 'How a spiral begins — a line, a turn, another line.',
    },
    description: {
      fa: 'بارون روی پشت‌بوم مونده و راه پایین نداره! یه لوله‌ی خاکستری براش بکش: تا ته ردیف بالا، بعد تا پایین.',
      en: 'The rain on the roof cannot get down! Paint a grey pipe for it: along the top, then all the way down.',
    },
    hint: leagueSolution(`
      paint("gray")
      repeat 4:
        forward(); paint("gray")
      right()
      repeat 4:
        forward(); paint("gray")
    `),
    world: drawnMap(`
      >....
      .....
      .....
      .....
      .....
    `),
    goal: {
      kind: 'paintTilesAt',
      positions: uniqueCells([...rowCells(0, 0, 4), ...columnCells(4, 0, 4)]),
      color: 'gray',
    },
    allowedCommands: ['forward', 'turnRight', 'paint'],
  },
  {
    id: 'w1-22b',
    title: { fa: 'آهن‌ربای قرمز', en: 'The red magnet' },
    concept: {
      fa: 'خط بعدی — از همون‌جا راه بیفت که خط قبلی تموم شده.',
      en: 'The next line — it begins where the last one ended.',
    },
    description: {
      fa: 'این آهن‌ربا به پهلو خوابیده. با سه تا خط قرمز بکشش: بالا، کنار و پایین.',
      en: 'This magnet is lying on its side. Paint it red in three lines: along the top, down the side and back along the bottom.',
    },
    hint: leagueSolution(`
      paint("red")
      repeat 4:
        forward(); paint("red")
      right()
      repeat 4:
        forward(); paint("red")
      right()
      repeat 4:
        forward(); paint("red")
    `),
    world: drawnMap(`
      >....
      .....
      .....
      .....
      .....
    `),
    goal: {
      kind: 'paintTilesAt',
      positions: uniqueCells([...rowCells(0, 0, 4), ...columnCells(4, 0, 4), ...rowCells(4, 0, 4)]),
      color: 'red',
    },
    allowedCommands: ['forward', 'turnRight', 'paint'],
  },
  {
    id: 'w1-23a',
    title: { fa: 'T مثل تاکسی', en: 'T is for taxi' },
    concept: {
      fa: 'دو تا خط — خط ایستاده از وسط خط خوابیده شروع می‌شه.',
      en: 'Two lines — the tall one begins in the middle of the flat one.',
    },
    description: {
      fa: 'این تاکسی یه T زرد می‌خواد. اول خط بالا رو بکش، بعد برگرد تا وسطش و برو پایین.',
      en: 'This taxi needs a yellow T. Paint the top line first, then go back to its middle and paint down.',
    },
    hint: leagueSolution(`
      paint("yellow")
      repeat 4:
        forward(); paint("yellow")
      right(); right(); forward(); forward()
      left()
      repeat 3:
        forward(); paint("yellow")
    `),
    world: drawnMap(`
      >....
      .....
      .....
      .....
    `),
    goal: {
      kind: 'paintTilesAt',
      positions: uniqueCells([...rowCells(0, 0, 4), ...columnCells(2, 0, 3)]),
      color: 'yellow',
    },
    allowedCommands: ['forward', 'turnLeft', 'turnRight', 'paint'],
  },
  {
    id: 'w1-23b',
    title: { fa: 'یک به‌علاوه‌ی یک', en: 'One plus one' },
    concept: {
      fa: 'دو تا خط روی هم — خونه‌ی وسط مال هر دوتاست.',
      en: 'Lines that cross — the tile in the middle belongs to both.',
    },
    description: {
      fa: 'بکسی می‌خواد یک رو با یک جمع کنه، ولی علامت به‌علاوه نداره! یه دونه بزرگ و بنفش براش بکش.',
      en: 'Bexi wants to add one and one, but she has no plus sign! Paint her a big purple one.',
    },
    hint: leagueSolution(`
      paint("purple")
      repeat 4:
        forward(); paint("purple")
      right(); right(); forward(); forward()
      right(); forward(); forward(); paint("purple")
      right(); right()
      repeat 4:
        forward(); paint("purple")
    `),
    world: drawnMap(`
      .....
      .....
      >....
      .....
      .....
    `),
    goal: {
      kind: 'paintTilesAt',
      positions: uniqueCells([...rowCells(2, 0, 4), ...columnCells(2, 0, 4)]),
      color: 'purple',
    },
    allowedCommands: ['forward', 'turnRight', 'paint'],
  },
  {
    id: 'w1-24a',
    title: { fa: 'فرش خونه‌ی عروسک', en: "A rug for the doll's house" },
    concept: {
      fa: 'ردیف به ردیف — بعد از ردیف اول بپیچ به راست، بعد از دومی به چپ.',
      en: 'Row by row — turn right after the first row and left after the second.',
    },
    description: {
      fa: 'اتاق عروسک هنوز فرش نداره. هر نُه تا خونه رو صورتی کن.',
      en: "The doll's room has no rug yet. Paint all nine tiles pink.",
    },
    hint: leagueSolution(`
      paint("pink"); forward(); paint("pink"); forward(); paint("pink")
      right(); forward(); right()
      paint("pink"); forward(); paint("pink"); forward(); paint("pink")
      left(); forward(); left()
      paint("pink"); forward(); paint("pink"); forward(); paint("pink")
    `),
    world: drawnMap(`
      >..
      ...
      ...
    `),
    goal: { kind: 'paintTilesAt', positions: rectFill(0, 0, 3, 3), color: 'pink' },
    allowedCommands: ['forward', 'turnLeft', 'turnRight', 'paint'],
  },
  {
    id: 'w1-24b',
    title: { fa: 'میخ‌های چادر', en: 'Four tent pegs' },
    concept: {
      fa: 'چهار گوشه — اگه درست بری، آخرش برمی‌گردی سر جای اولت.',
      en: 'Four corners — if all goes well, Bexi ends where she began.',
    },
    description: {
      fa: 'باد داره چادر رو می‌بره! چهار تا میخ نارنجی بکش، توی هر گوشه یکی.',
      en: 'The wind is blowing the tent away! Paint four orange pegs, one in each corner.',
    },
    hint: leagueSolution(`
      repeat 4:
        paint("orange")
        forward(); forward(); forward(); forward()
        right()
    `),
    world: drawnMap(`
      >....
      .....
      .....
      .....
      .....
    `),
    goal: {
      kind: 'paintTilesAt',
      positions: [makeCell(0, 0), makeCell(4, 0), makeCell(4, 4), makeCell(0, 4)],
      color: 'orange',
    },
    allowedCommands: ['forward', 'turnRight', 'paint'],
  },
];
