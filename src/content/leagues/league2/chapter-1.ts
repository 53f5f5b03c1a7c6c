import { drawnMap } from '../../../engine/drawn-map.ts';
import { makeCell, rectFill, rectOutline, rowCells } from '../../lessons/shapes.ts';
import type { LeagueLesson } from '../league-lesson.ts';
import { leagueSolution } from '../sample-solutions.ts';

/** Moving and picking up once more, then the counted loop. */
export const CHAPTER_1: readonly LeagueLesson[] = [
  {
    id: 'w2-01',
    title: { fa: 'قایق بین صخره‌ها', en: 'A boat between the rocks' },
    concept: {
      fa: 'چالش هفته — «جلو(3)» سه قدم می‌ره، ولی فقط یه دستوره.',
      en: 'Challenge of the week — "forward(3)" takes three steps, but it is one command.',
    },
    description: {
      fa: 'اولین چالش سال مثل قایق‌رونیه: از بالای صخره‌ی اول رد شو و از پایین دومی. اون طرف صخره‌ها رنگ اقیانوسی منتظرته.',
      en: 'The first challenge of the year is a boat trip: pass above the first rock and below the second. Behind them, an ocean tint is waiting for you.',
    },
    hint: leagueSolution(`
      left(); forward(3)
      right(); forward(2)
      right(); forward(2)
      left(); forward(3)
      left(); forward(3)
    `),
    world: drawnMap(`
      ...#.*
      ...#..
      .#.#..
      .#....
      >#....
    `),
    goal: { kind: 'reachTarget' },
    allowedCommands: ['forward', 'turnLeft', 'turnRight'],
  },
  {
    id: 'w2-02',
    title: { fa: 'تاج بی‌جواهر', en: 'A crown without gems' },
    concept: {
      fa: 'برداشتن — «بردار» روی خونه‌ی خالی، برنامه رو نگه می‌داره.',
      en: 'Picking up — on an empty tile, "pick_up" stops the program.',
    },
    description: {
      fa: 'سه تا جواهر از تاج ملکه افتاده! برو و برشون دار. حواست باشه، فاصله‌هاشون یکی نیست.',
      en: "Three gems have fallen out of the queen's crown! Pick them up, but mind the gaps: they are not all the same.",
    },
    hint: leagueSolution(`
      forward(2); pick_up()
      forward(); pick_up()
      forward(3); pick_up()
    `),
    world: drawnMap('>.gg..g'),
    goal: { kind: 'collectAllItems' },
    allowedCommands: ['forward', 'pickUp'],
  },
  {
    id: 'w2-03',
    title: { fa: 'تیک، تیک، تیک', en: 'Tick, tick, tick' },
    concept: {
      fa: 'حلقه — کاری که توی { } نوشتی، به اندازه‌ی عدد تکرار می‌شه.',
      en: 'Loops — whatever stands in { } runs as often as the number says.',
    },
    description: {
      fa: 'عقربه‌ی ساعت با هر تیک همون یه کار رو می‌کنه. تو هم «جلو» رو فقط یه بار بنویس و بکسی رو برسون به هدف.',
      en: 'With every tick, the hand of a clock does the same thing again. Write "forward" only once and get Bexi to the target.',
    },
    hint: leagueSolution(`
      repeat 6 {
        forward()
      }
    `),
    world: drawnMap('>.....*'),
    goal: { kind: 'reachTarget' },
    constraints: { requiresLoop: true },
    allowedCommands: ['forward'],
  },
  {
    id: 'w2-04',
    title: { fa: 'هفت تا نرگس زرد', en: 'Seven daffodils' },
    concept: {
      fa: 'چالش هفته — هفت تا گل داریم، ولی بینشون فقط شش قدمه.',
      en: 'Challenge of the week — seven flowers, but only six steps between them.',
    },
    description: {
      fa: 'وقت چالشه! با یه حلقه هفت تا نرگس زرد بکار و هیچ خونه‌ای رو جا ننداز. نقشه‌ی چمنزار منتظر باغبونشه.',
      en: 'Time for a challenge! Plant seven yellow daffodils with a single loop and leave no gap. A meadow map is waiting for its gardener.',
    },
    hint: leagueSolution(`
      paint("yellow")
      repeat 6 {
        forward()
        paint("yellow")
      }
    `),
    world: drawnMap('>......'),
    goal: { kind: 'paintTilesAt', positions: rowCells(0, 0, 6), color: 'yellow' },
    constraints: { requiresLoop: true },
    allowedCommands: ['forward', 'paint'],
  },
  {
    id: 'w2-05',
    title: { fa: 'مارمولک روی دیوار', en: 'A gecko on the wall' },
    concept: {
      fa: 'دو تا حلقه — پیچ توی هیچ‌کدوم نیست؛ بینشون میاد.',
      en: 'Two loops — the turn is in neither of them. It comes in between.',
    },
    description: {
      fa: 'مارمولک کف اتاق می‌دوه و بعد صاف از دیوار می‌ره بالا، تا هدف. برای هر تکه‌ی راه یه حلقه بنویس.',
      en: 'A gecko runs across the floor and then straight up the wall, to the target. Write one loop for each part of the way.',
    },
    hint: leagueSolution(`
      repeat 4 {
        forward()
      }
      left()
      repeat 4 {
        forward()
      }
    `),
    world: drawnMap(`
      ....*
      .....
      .....
      .....
      >....
    `),
    goal: { kind: 'reachTarget' },
    constraints: { requiresLoop: true },
    allowedCommands: ['forward', 'turnLeft', 'turnRight'],
  },
  {
    id: 'w2-06',
    title: { fa: 'ضرب طبل', en: 'The drumbeat' },
    concept: {
      fa: 'چی تکرار می‌شه؟ — از هر جواهر تا بعدی، همون دستورها میان.',
      en: 'What repeats? — from each gem to the next, it is the same commands.',
    },
    description: {
      fa: 'جواهرها مثل ضرب طبل منظمن: یک، دو، بوم! این ریتم رو با حلقه بنویس. هدف یه کم بعد از بوم آخره.',
      en: 'The gems are as regular as a drum: one, two, boom! Write this rhythm as a loop. The target comes a little after the last boom.',
    },
    hint: leagueSolution(`
      repeat 3 {
        forward(2)
        pick_up()
      }
      forward(2)
    `),
    world: drawnMap('>.g.g.g.*'),
    goal: { kind: 'reachTargetAndCollect' },
    constraints: { requiresLoop: true },
    allowedCommands: ['forward', 'pickUp'],
  },
  {
    id: 'w2-07',
    title: { fa: 'رزها جا می‌خوان', en: 'Roses need room' },
    concept: {
      fa: 'الگوی رنگی — خونه‌ی خالی هم مال الگوست؛ فقط از روش رد شو.',
      en: 'Painted patterns — the empty tile is part of it, too. Just drive across.',
    },
    description: {
      fa: 'چهار تا بوته‌ی رز قرمز بکار، اولی همین زیر پات. بین بوته‌ها یه خونه خالی بذار تا جا برای بزرگ شدن باشه.',
      en: 'Plant four red rose bushes, the first one under Bexi. Leave a tile free between two bushes, so that they can grow.',
    },
    hint: leagueSolution(`
      paint("red")
      repeat 3 {
        forward(2)
        paint("red")
      }
    `),
    world: drawnMap('>.......'),
    goal: {
      kind: 'paintTilesAt',
      positions: [makeCell(0, 0), makeCell(2, 0), makeCell(4, 0), makeCell(6, 0)],
      color: 'red',
    },
    constraints: { requiresLoop: true },
    allowedCommands: ['forward', 'paint'],
  },
  {
    id: 'w2-08',
    title: { fa: 'شلوار جین', en: 'A pair of jeans' },
    concept: {
      fa: 'رفت و برگشت — ردیف دوم رو از همون سری شروع کن که بکسی هست.',
      en: 'There and back — begin the second row at the end where Bexi already is.',
    },
    description: {
      fa: 'یادشون رفته این شلوار جین رو رنگ کنن! هر پاچه‌اش پنج تا خونه‌ست. هر دو رو آبی کن.',
      en: 'Somebody forgot to dye these jeans! Each leg is five tiles long. Paint them both blue.',
    },
    hint: leagueSolution(`
      repeat 4 {
        paint("blue")
        forward()
      }
      paint("blue")
      right(); forward(); right()
      repeat 4 {
        paint("blue")
        forward()
      }
      paint("blue")
    `),
    world: drawnMap(`
      >....
      .....
    `),
    goal: { kind: 'paintTilesAt', positions: rectFill(0, 0, 5, 2), color: 'blue' },
    allowedCommands: ['forward', 'turnLeft', 'turnRight', 'paint'],
  },
  {
    id: 'w2-09',
    title: { fa: 'دور گودال شن', en: 'The edge of the sandpit' },
    concept: {
      fa: 'چالش هفته — حلقه‌ی تویی یه طرف رو می‌کشه و حلقه‌ی بیرونی هر چهار تا رو.',
      en: 'Challenge of the week — the inner loop paints one side, the outer loop all four.',
    },
    description: {
      fa: 'می‌تونی جلوی باد رو بگیری؟ چالشت یه لبه‌ی سبز دورتادور گودال شنه. برای سروصدای باد هم هدفون منتظرته.',
      en: 'Can you stop the wind? Your challenge is a green edge all around the sandpit. Against the noise, headphones are waiting for you.',
    },
    hint: leagueSolution(`
      repeat 4 {
        repeat 3 {
          paint("green")
          forward()
        }
        left()
      }
    `),
    world: drawnMap(`
      ....
      ....
      ....
      >...
    `),
    goal: { kind: 'paintTilesAt', positions: rectOutline(0, 0, 4, 4), color: 'green' },
    constraints: { requiresLoop: true },
    allowedCommands: ['forward', 'turnLeft', 'paint'],
  },
  {
    id: 'w2-10',
    title: { fa: 'نور ته تونل', en: 'Light at the end' },
    concept: {
      fa: 'راه دراز — هر چقدر هم دراز بشه، فقط عدد حلقه عوض می‌شه.',
      en: 'A long way — however long it gets, only the number of the loop changes.',
    },
    description: {
      fa: 'توی تونل تاریکه و نمی‌شه قدم‌ها رو شمرد. پس قبل از راه افتادن از روی نقشه بشمر و یه حلقه بنویس.',
      en: 'Inside the tunnel it is too dark to count. So count the steps on the map before you set off, and write one loop.',
    },
    hint: leagueSolution(`
      repeat 7 {
        forward()
      }
    `),
    world: drawnMap(`
      ..###...
      >......*
      ..###...
    `),
    goal: { kind: 'reachTarget' },
    constraints: { requiresLoop: true },
    allowedCommands: ['forward'],
  },
  {
    id: 'w2-11',
    title: { fa: 'تخت دوطبقه', en: 'The bunk bed' },
    concept: {
      fa: 'ردیف بالا — یه پیچ قبل از قدم و یه پیچ بعدش، تا باز رو به جلو باشی.',
      en: 'The row above — turn before the step and again after it, to face ahead.',
    },
    description: {
      fa: 'دو تا جواهر روی تخت بالایی جا مونده. برو بالا و برشون دار، بعد بیا پایین سر هدف.',
      en: 'Two gems were forgotten on the top bunk. Go up and get them, then come down to the target.',
    },
    hint: leagueSolution(`
      left(); forward(); right()
      forward(2); pick_up()
      forward(2); pick_up()
      forward(); right(); forward()
    `),
    world: drawnMap(`
      ..g.g.
      >....*
    `),
    goal: { kind: 'reachTargetAndCollect' },
    allowedCommands: ['forward', 'turnLeft', 'turnRight', 'pickUp'],
  },
  {
    id: 'w2-12',
    title: { fa: 'لگوهای کف اتاق', en: 'Lego on the floor' },
    concept: {
      fa: 'چالش هفته — اول با انگشت از جواهر به جواهر برو، بعد بنویس.',
      en: 'Challenge of the week — go from gem to gem with your finger, then write.',
    },
    description: {
      fa: 'چالش آخر فصل: پات نره روی لگوها! سه تا جواهر رو بردار و برو سر هدف. اون‌جا یه بدنه‌ی لگویی منتظرته.',
      en: 'The last challenge of this chapter: mind the bricks on the floor! Collect three gems and go to the target, where a Lego body is waiting for you.',
    },
    hint: leagueSolution(`
      forward(2); left(); forward(2); pick_up()
      forward(); right(); forward(2); pick_up()
      forward(); right(); forward(3); left(); forward(); pick_up()
      forward(); left(); forward(5)
    `),
    world: drawnMap(`
      .......*
      ........
      ....g...
      ..g...#.
      ........
      >...#.g.
    `),
    goal: { kind: 'reachTargetAndCollect' },
    allowedCommands: ['forward', 'turnLeft', 'turnRight', 'pickUp'],
  },
];
