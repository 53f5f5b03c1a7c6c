import { drawnMap } from '../../../engine/drawn-map.ts';
import { columnCells, makeCell, rectOutline, rowCells, uniqueCells } from '../../lessons/shapes.ts';
import type { LeagueLesson } from '../league-lesson.ts';
import { leagueSolution } from '../sample-solutions.ts';

/** Projects, and the end of the year. */
export const CHAPTER_6: readonly LeagueLesson[] = [
  {
    id: 'w1-31a',
    title: { fa: 'خیابون تازه', en: 'The new street' },
    concept: {
      fa: 'کار بزرگ — شهر رو تکه‌تکه می‌سازیم. این اولین تکه‌ست.',
      en: 'A big project — we build our city bit by bit. This is the first bit.',
    },
    description: {
      fa: 'شهر ما هنوز خیابون نداره و ماشین‌ها منتظرن! هر هشت تا خونه رو خاکستری کن.',
      en: 'Our city has no street yet, and the cars are waiting! Paint all eight tiles grey.',
    },
    hint: leagueSolution(`
      paint("gray")
      repeat 7:
        forward(); paint("gray")
    `),
    world: drawnMap('>.......'),
    goal: { kind: 'paintTilesAt', positions: rowCells(0, 0, 7), color: 'gray' },
    allowedCommands: ['forward', 'paint'],
  },
  {
    id: 'w1-31b',
    title: { fa: 'سقف‌های قرمز', en: 'Red roofs' },
    concept: {
      fa: 'فاصله — از هر سقف تا سقف بعدی دو قدمه.',
      en: 'Gaps — from each roof to the next it is two steps.',
    },
    description: {
      fa: 'کنار خیابون سه تا ساختمون بی‌سقف هست. تا بارون نیومده، براشون سقف قرمز بکش!',
      en: 'Three houses in this street have no roofs yet. Paint them red ones before it rains!',
    },
    hint: leagueSolution(`
      paint("red")
      repeat 2:
        forward(); forward(); paint("red")
    `),
    world: drawnMap(`
      >.....
      ......
    `),
    goal: {
      kind: 'paintTilesAt',
      positions: [makeCell(0, 0), makeCell(2, 0), makeCell(4, 0)],
      color: 'red',
    },
    allowedCommands: ['forward', 'paint'],
  },
  {
    id: 'w1-31c',
    title: { fa: 'دیوار دور شهر', en: 'The city wall' },
    concept: {
      fa: 'چالش هفته — یه طرف دراز و یه طرف کوتاه بساز. بعد هر دو رو تکرار کن.',
      en: 'Challenge of the week — build one long side and one short side. Then repeat both.',
    },
    description: {
      fa: 'خیابون داریم، سقف داریم. چالش آخر شهر، دیوارشه: دورتادور رو فیروزه‌ای کن.',
      en: "We have a street and we have roofs. The city's last challenge is its wall: paint it cyan, all the way around.",
    },
    hint: leagueSolution(`
      repeat 2:
        repeat 5:
          paint("cyan"); forward()
        left()
        repeat 3:
          paint("cyan"); forward()
        left()
    `),
    world: drawnMap(`
      ......
      ......
      ......
      >.....
    `),
    goal: { kind: 'paintTilesAt', positions: rectOutline(0, 0, 6, 4), color: 'cyan' },
    allowedCommands: ['forward', 'turnLeft', 'paint'],
  },
  {
    id: 'w1-32a',
    title: { fa: 'الف قدبلند', en: 'A tall letter I' },
    concept: {
      fa: 'حرف یه‌خطی — بکسی رو به پایینه، پس پیچی لازم نیست.',
      en: 'A letter of one line — Bexi is already facing down, so there is no turn.',
    },
    description: {
      fa: 'اسم ایلیا با «الف» شروع می‌شه. یه الف آبی و بلند براش بکش.',
      en: "Ilia's name begins with an I. Paint him a tall blue one.",
    },
    hint: leagueSolution(`
      paint("blue")
      repeat 5:
        forward(); paint("blue")
    `),
    world: drawnMap(`
      .v.
      ...
      ...
      ...
      ...
      ...
    `),
    goal: { kind: 'paintTilesAt', positions: columnCells(1, 0, 5), color: 'blue' },
    allowedCommands: ['forward', 'paint'],
  },
  {
    id: 'w1-32b',
    title: { fa: '«ن» مثل کاسه', en: 'U looks like a cup' },
    concept: {
      fa: 'حرف سه‌خطی — دو تا پیچ داره و هر دو به چپن.',
      en: 'A letter of three lines — it has two turns, and both are left turns.',
    },
    description: {
      fa: 'حرف «ن» مثل یه کاسه‌ست. کاسه رو بنفش بکش. اگه دلت خواست، نقطه‌اش رو هم رنگ کن.',
      en: 'The letter U looks like a cup. Paint it purple: down, along and up again.',
    },
    hint: leagueSolution(`
      paint("purple")
      repeat 3:
        forward(); paint("purple")
      left()
      repeat 3:
        forward(); paint("purple")
      left()
      repeat 3:
        forward(); paint("purple")
    `),
    world: drawnMap(`
      v...
      ....
      ....
      ....
    `),
    goal: {
      kind: 'paintTilesAt',
      positions: uniqueCells([
        ...columnCells(0, 0, 3),
        ...rowCells(3, 0, 3),
        ...columnCells(3, 0, 3),
      ]),
      color: 'purple',
    },
    allowedCommands: ['forward', 'turnLeft', 'paint'],
  },
  {
    id: 'w1-32c',
    title: { fa: 'B، حرف اول بکسی', en: 'B is for Bexi' },
    concept: {
      fa: 'چالش هفته — اول دور حرف رو بکش و خط وسط رو بذار برای آخر.',
      en: 'Challenge of the week — paint the outline first and the middle line last.',
    },
    description: {
      fa: 'این چالش یه هدیه برای بکسیه! اسمش به انگلیسی با B شروع می‌شه. یه B بزرگ و صورتی براش بکش.',
      en: 'This challenge is a present for Bexi: the first letter of her name! Paint her a big pink B.',
    },
    hint: leagueSolution(`
      repeat 2:
        repeat 3:
          paint("pink"); forward()
        left()
        repeat 4:
          paint("pink"); forward()
        left()
      repeat 3:
        forward()
      left(); forward(); forward()
      left()
      repeat 2:
        forward(); paint("pink")
    `),
    world: drawnMap(`
      ....
      ....
      ....
      ....
      >...
    `),
    goal: {
      kind: 'paintTilesAt',
      positions: [...rectOutline(0, 0, 4, 5), ...rowCells(2, 1, 2)],
      color: 'pink',
    },
    allowedCommands: ['forward', 'turnLeft', 'paint'],
  },
  {
    id: 'w1-33a',
    title: { fa: 'اولین بسته', en: 'The first parcel' },
    concept: {
      fa: 'دست پر — بکسی با بسته هم مثل همیشه راه می‌ره.',
      en: 'Hands full — with a parcel, Bexi drives just as before.',
    },
    description: {
      fa: 'بکسی از امروز پیکه و بسته‌ی اولش یه جواهره! برش دار و بذارش توی سبد.',
      en: 'From today on Bexi is a courier, and her first parcel is a gem! Pick it up and put it into the basket.',
    },
    hint: leagueSolution(`
      forward(); forward(); pick_up()
      repeat 3:
        forward()
      put_down()
    `),
    world: drawnMap(
      `
      ......
      >.g..B
      `,
      { signs: { B: ['target', 'basket'] } },
    ),
    goal: { kind: 'reachTargetAndCollect' },
    allowedCommands: ['forward', 'pickUp', 'putDown'],
  },
  {
    id: 'w1-33b',
    title: { fa: 'گل برای گربه', en: 'A flower for the cat' },
    concept: {
      fa: 'یکی‌یکی — گل دوم رو که برداری، گل اول دیگه نیست.',
      en: 'One at a time — when Bexi takes the second flower, the first one is gone.',
    },
    description: {
      fa: 'گربه یه گل می‌خواد و سر راه دو تا گل هست. هر دو رو بردار و آخری رو بده بهش.',
      en: 'The cat would like a flower, and there are two on the way. Pick up both and give her the last one.',
    },
    hint: leagueSolution(`
      forward(); pick_up()
      forward(); forward(); pick_up()
      forward()
      left(); forward(); forward()
      right(); forward(); put_down()
    `),
    world: drawnMap(
      `
      .....C
      ......
      >f.f..
      `,
      { signs: { f: 'flower', C: ['target', 'cat'] } },
    ),
    goal: { kind: 'reachTargetAndCollect' },
    allowedCommands: ['forward', 'turnLeft', 'turnRight', 'pickUp', 'putDown'],
  },
  {
    id: 'w1-33c',
    title: { fa: 'آخرین بسته‌ی روز', en: 'The last parcel of the day' },
    concept: {
      fa: 'چالش هفته — جواهر ته بن‌بسته. اول برگرد بالا، بعد برو پیش خرگوش.',
      en: 'Challenge of the week — the gem is in a dead end. Come back up before you look for the rabbit.',
    },
    description: {
      fa: 'شب شده و خرگوش هنوز منتظر بسته‌اشه. این چالش رو زود تموم کن تا بخوابه! جواهر رو بردار و از لای دیوارها برسون بهش.',
      en: 'It is late, and the rabbit is still waiting for his parcel. Finish this challenge, so that he can go to bed! Pick up the gem and take it to him, past both walls.',
    },
    hint: leagueSolution(`
      forward()
      right(); forward(); forward(); forward(); pick_up()
      right(); right(); forward(); forward(); forward()
      right(); forward(); forward()
      right(); forward(); forward(); forward()
      left(); forward(); forward(); forward(); put_down()
    `),
    world: drawnMap(
      `
      >....#.
      ..#..#.
      ..#..#.
      .g#...R
      `,
      { signs: { R: ['target', 'rabbit'] } },
    ),
    goal: { kind: 'reachTargetAndCollect' },
    allowedCommands: ['forward', 'turnLeft', 'turnRight', 'pickUp', 'putDown'],
  },
  {
    id: 'w1-34a',
    title: { fa: 'نخودهای توی غلاف', en: 'Peas in a pod' },
    concept: {
      fa: 'ردیف پر — هر دور «تکرار» یه جواهر برمی‌داره.',
      en: 'A full row — each round of the repeat takes one gem.',
    },
    description: {
      fa: 'شش تا جواهر کنار هم نشستن، مثل نخود توی غلاف. همه رو جمع کن!',
      en: 'Six gems are sitting side by side, like peas in a pod. Collect them all!',
    },
    hint: leagueSolution(`
      repeat 6:
        forward(); pick_up()
    `),
    world: drawnMap('>gggggg.'),
    goal: { kind: 'collectAllItems' },
    constraints: { requiresLoop: true },
    allowedCommands: ['forward', 'pickUp'],
  },
  {
    id: 'w1-34b',
    title: { fa: 'جاروی گوشه‌ها', en: 'Sweeping the corners' },
    concept: {
      fa: 'طرف‌های مثل هم — از هر گوشه تا گوشه‌ی بعدی چهار قدمه.',
      en: 'Equal sides — from each corner to the next it is four steps.',
    },
    description: {
      fa: 'بکسی داره اتاق رو جارو می‌زنه! توی سه تا گوشه جواهر افتاده. همه رو جمع کن.',
      en: 'Bexi is sweeping the room! There are gems in three of the corners. Collect them all.',
    },
    hint: leagueSolution(`
      repeat 4:
        forward()
      pick_up(); right()
      repeat 4:
        forward()
      pick_up(); right()
      repeat 4:
        forward()
      pick_up()
    `),
    world: drawnMap(`
      >...g
      .....
      .....
      .....
      g...g
    `),
    goal: { kind: 'collectAllItems' },
    constraints: { requiresLoop: true },
    allowedCommands: ['forward', 'turnRight', 'pickUp'],
  },
  {
    id: 'w1-34c',
    title: { fa: 'شکار بزرگ جواهر', en: 'The great gem hunt' },
    concept: {
      fa: 'چالش هفته — دو تا از جواهرها توی یه ردیفن. صاف از یکی برو به اون یکی.',
      en: 'Challenge of the week — two of the gems are in the same row. Drive straight from one to the other.',
    },
    description: {
      fa: 'برای این چالش باید همه‌ی نقشه رو بگردی! هر طرفش یه جواهر هست. همه رو جمع کن و برو روی هدف.',
      en: 'For this challenge, you have to search the whole map! There is a gem on every side. Collect all four and finish on the target.',
    },
    hint: leagueSolution(`
      forward(); forward(); pick_up()
      repeat 5:
        forward()
      right(); forward(); forward(); pick_up()
      right()
      repeat 7:
        forward()
      pick_up(); left()
      repeat 3:
        forward()
      left()
      repeat 4:
        forward()
      pick_up()
      repeat 3:
        forward()
    `),
    world: drawnMap(`
      >.g.....
      ........
      g......g
      ........
      ........
      ....g..*
    `),
    goal: { kind: 'reachTargetAndCollect' },
    allowedCommands: ['forward', 'turnLeft', 'turnRight', 'pickUp'],
  },
  {
    id: 'w1-35a',
    title: { fa: 'رومیزی صورتی', en: 'The pink tablecloth' },
    concept: {
      fa: 'برنامه‌ی کوتاه — با «تکرار»، دو تا «رنگ_کن» کار پنج تا رو می‌کنه.',
      en: 'A short program — with a repeat, two "paint" commands do the work of five.',
    },
    description: {
      fa: 'جشن آخر سال نزدیکه! برای میز یه رومیزی صورتی بکش، از این سر تا اون سر.',
      en: 'The end-of-year party is coming! Paint a pink cloth for the table, from one end to the other.',
    },
    hint: leagueSolution(`
      paint("pink")
      repeat 4:
        forward(); paint("pink")
    `),
    world: drawnMap(`
      >....
      .....
    `),
    goal: { kind: 'paintTilesAt', positions: rowCells(0, 0, 4), color: 'pink' },
    allowedCommands: ['forward', 'paint'],
  },
  {
    id: 'w1-35b',
    title: { fa: 'بادکنک‌های قرمز', en: 'Three red balloons' },
    concept: {
      fa: 'رو به پایین — «جلو» یعنی همون طرفی که بکسی نگاه می‌کنه.',
      en: 'Facing down — "forward" always means the way Bexi is looking.',
    },
    description: {
      fa: 'سه تا بادکنک قرمز به این نخ بکش: یکی بالا، یکی وسط و یکی پایین.',
      en: 'Paint three red balloons on this string: one at the top, one in the middle and one at the bottom.',
    },
    hint: leagueSolution(`
      paint("red")
      repeat 2:
        forward(); forward(); paint("red")
    `),
    world: drawnMap('v/./././.'),
    goal: {
      kind: 'paintTilesAt',
      positions: [makeCell(0, 0), makeCell(0, 2), makeCell(0, 4)],
      color: 'red',
    },
    allowedCommands: ['forward', 'paint'],
  },
  {
    id: 'w1-35c',
    title: { fa: 'چراغ‌های جشن', en: 'Party lights' },
    concept: {
      fa: 'چالش هفته — بعد از هر ردیف چراغ، یه ردیف خالی میاد.',
      en: 'Challenge of the week — after each row of lights comes an empty one.',
    },
    description: {
      fa: 'هوا داره تاریک می‌شه و چالش این هفته نُه تا چراغ زرده! اون‌ها رو توی سه ردیف روشن کن، هر ردیف سه تا.',
      en: 'It is getting dark, and this challenge is all about light! Paint nine yellow lights: three rows of three.',
    },
    hint: leagueSolution(`
      paint("yellow")
      repeat 2:
        forward(); forward(); paint("yellow")
      right(); forward(); forward(); right()
      paint("yellow")
      repeat 2:
        forward(); forward(); paint("yellow")
      left(); forward(); forward(); left()
      paint("yellow")
      repeat 2:
        forward(); forward(); paint("yellow")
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
      positions: [0, 2, 4].flatMap((y) => [makeCell(0, y), makeCell(2, y), makeCell(4, y)]),
      color: 'yellow',
    },
    allowedCommands: ['forward', 'turnLeft', 'turnRight', 'paint'],
  },
  {
    id: 'w1-36a',
    title: { fa: 'دور افتخار', en: 'The lap of honour' },
    concept: {
      fa: 'یه عدد، دو بار — هر دو راه صاف یه اندازه‌ان.',
      en: 'One number, two times — both straight runs are equally long.',
    },
    description: {
      fa: 'یه سال برنامه ساختی! حالا با بکسی از کنار تماشاچی‌ها رد شو: تا ته ردیف، بعد تا بالای زمین.',
      en: 'You have been building programs for a whole year! Now drive past the crowd with Bexi: to the end of the row, then all the way up.',
    },
    hint: leagueSolution(`
      repeat 7:
        forward()
      left()
      repeat 7:
        forward()
    `),
    world: drawnMap(`
      .......*
      ........
      ........
      ........
      ........
      ........
      ........
      >.......
    `),
    goal: { kind: 'reachTarget' },
    constraints: { requiresLoop: true },
    allowedCommands: ['forward', 'turnLeft'],
  },
  {
    id: 'w1-36b',
    title: { fa: 'ستاره و مدال', en: 'A star and a medal' },
    concept: {
      fa: 'جایزه‌ها — ستاره و مدال رو هم با «بردار» برمی‌داری.',
      en: 'Prizes — "pick_up" works for stars and medals, too.',
    },
    description: {
      fa: 'دو تا جایزه توی ردیف وسط منتظرتن: یه ستاره و یه مدال. هر دو رو بردار!',
      en: 'Two prizes are waiting for you in the middle row: a star and a medal. Pick up both!',
    },
    hint: leagueSolution(`
      forward(); forward(); pick_up()
      repeat 4:
        forward()
      pick_up()
    `),
    world: drawnMap(
      `
      .......
      >.S...M
      .......
      `,
      { signs: { S: 'star', M: 'medal' } },
    ),
    goal: { kind: 'collectAllItems' },
    allowedCommands: ['forward', 'pickUp'],
  },
  {
    id: 'w1-36c',
    title: { fa: 'دور دنیا', en: 'Around the world' },
    concept: {
      fa: 'چالش هفته — همه‌ی طرف‌ها مثل همن: سه قدم، یه جواهر، چهار قدم.',
      en: 'Challenge of the week — all the sides are alike: three steps, a gem, four steps.',
    },
    description: {
      fa: 'آخرین چالش سال یه سفر دور دنیاست! از هر طرف یه جواهر بردار و آخر سر برو روی هدف.',
      en: 'The last challenge of the year is a trip around the world! Pick up a gem on every side and finish on the target.',
    },
    hint: leagueSolution(`
      repeat 3:
        forward()
      pick_up()
      repeat 4:
        forward()
      right()
      repeat 3:
        forward()
      pick_up()
      repeat 4:
        forward()
      right()
      repeat 3:
        forward()
      pick_up()
      repeat 4:
        forward()
      right()
      repeat 3:
        forward()
      pick_up(); right(); right()
      repeat 3:
        forward()
      left()
      repeat 7:
        forward()
    `),
    world: drawnMap(`
      >..g....
      ........
      ........
      .......g
      g.......
      ........
      ........
      ....g..*
    `),
    goal: { kind: 'reachTargetAndCollect' },
    constraints: { requiresLoop: true },
    allowedCommands: ['forward', 'turnLeft', 'turnRight', 'pickUp'],
  },
];
