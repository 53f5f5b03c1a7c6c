import { drawnMap } from '../../../engine/drawn-map.ts';
import { columnRun, makeCell, rectOutline, rowRun } from '../../lessons/shapes.ts';
import type { LeagueLesson } from '../league-lesson.ts';
import { leagueSolution } from '../sample-solutions.ts';

/** Projects, the largest maps, and blocks with a colon in place of braces. */
export const CHAPTER_6: readonly LeagueLesson[] = [
  {
    id: 'w2-59',
    title: { fa: 'فانوس دریایی', en: 'The lighthouse' },
    concept: {
      fa: 'طراحی — قبل از نوشتن، شکل رو به خط‌های صاف تقسیم کن.',
      en: 'Planning — cut the shape into straight lines before you write anything.',
    },
    description: {
      fa: 'ملوان‌ها توی تاریکی گم می‌شن! اول یه سکوی خاکستری بکش، بعد برج رو روی خونه‌ی دومش ببر بالا.',
      en: 'Sailors get lost in the dark! First paint a grey base. Then build the tower on its second tile, all the way up.',
    },
    hint: leagueSolution(`
      repeat 3 {
        paint("gray")
        forward()
      }
      paint("gray")
      left(); left(); forward(); forward(); right()
      repeat 5 {
        forward()
        paint("gray")
      }
    `),
    world: drawnMap(`
      ....
      ....
      ....
      ....
      ....
      >...
    `),
    goal: {
      kind: 'paintTilesAt',
      positions: [...rowRun(0, 5, 4), ...columnRun(1, 0, 5)],
      color: 'gray',
    },
    constraints: { requiresLoop: true },
    allowedCommands: ['forward', 'turnLeft', 'turnRight', 'paint'],
  },
  {
    id: 'w2-60',
    title: { fa: 'سه تا اژدها، سه تا برج', en: 'Three towers for dragons' },
    concept: {
      fa: 'چالش هفته — یه برج رو درست بنویس؛ حلقه دو تای دیگه رو می‌سازه.',
      en: 'Challenge of the week — write one tower well, and the loop builds the others.',
    },
    description: {
      fa: 'سه تا اژدها هر کدوم یه برج می‌خوان و ساختنشون چالش توئه: یه دیوار خاکستری با سه تا برج. اژدهاها رنگ طلایی رو برات نگه داشتن.',
      en: 'Three dragons want a tower each, and building them is your challenge: a grey wall with three towers. The dragons have a gold tint waiting for you.',
    },
    // The loop ends with the way to the next tower, so the last round runs into the edge.
    hint: leagueSolution(`
      repeat 6 {
        paint("gray")
        forward()
      }
      paint("gray")
      left()
      repeat 3 {
        repeat 3 {
          forward()
          paint("gray")
        }
        left(); left(); forward(3)
        right(); forward(3); right()
      }
    `),
    world: drawnMap(`
      .......
      .......
      .......
      >......
    `),
    goal: {
      kind: 'paintTilesAt',
      positions: [...rowRun(0, 3, 7), ...[0, 3, 6].flatMap((x) => columnRun(x, 0, 3))],
      color: 'gray',
    },
    constraints: { requiresLoop: true },
    allowedCommands: ['forward', 'turnLeft', 'turnRight', 'paint'],
  },
  {
    id: 'w2-61',
    title: { fa: 'گردنه‌ی کوه', en: 'The mountain pass' },
    concept: {
      fa: 'نقشه‌ی بزرگ — برنامه رو پیچ‌ها دراز می‌کنن، نه خونه‌ها.',
      en: 'Large maps — it is the turns that make a program long, not the tiles.',
    },
    description: {
      fa: 'این نقشه ۹ در ۹ خونه‌ست و کوه فقط یه گردنه داره. پیداش که کنی، برنامه‌ات خیلی کوتاه می‌شه.',
      en: 'This map is 9 by 9 tiles, and the mountains have only one pass. Once you have found it, your program will be very short.',
    },
    hint: leagueSolution(`
      forward(4)
      left(); forward(8)
      right(); forward(4)
    `),
    world: drawnMap(`
      ........*
      .........
      .........
      ####.....
      ...#.#...
      .....####
      .........
      .........
      >........
    `),
    goal: { kind: 'reachTarget' },
    allowedCommands: ['forward', 'turnLeft', 'turnRight'],
  },
  {
    id: 'w2-62',
    title: { fa: 'معجون جادوگر', en: "The wizard's potion" },
    concept: {
      fa: 'چالش هفته — هر جواهر یه مرحله‌ست و مرحله‌ی بعد از همون‌جا شروع می‌شه.',
      en: 'Challenge of the week — every gem is a stage, and the next one begins there.',
    },
    description: {
      fa: 'جادوگر یه چالش سخت برات داره: چهار تا جواهر معجونش کنار برج‌ها افتاده. ببرشون به گوشه‌ی آخر؛ کلاه جادوگر اون‌جا منتظرته.',
      en: 'The wizard has a hard challenge for you: the four gems for his potion lie by the towers. Take them to the far corner, where a wizard hat is waiting.',
    },
    hint: leagueSolution(`
      left(); forward(7); pick_up()
      right(); forward(3); right(); forward(); pick_up()
      forward(5); left(); forward(3); left(); forward(2); pick_up()
      forward(3); pick_up()
      right(); forward(2); right(); forward(6)
    `),
    world: drawnMap(`
      .........
      g........
      ...g#.g..
      ....#....
      ....#..#.
      ....#.g#.
      ....#..#.
      .......#.
      >......#*
    `),
    goal: { kind: 'reachTargetAndCollect' },
    allowedCommands: ['forward', 'turnLeft', 'turnRight', 'pickUp'],
  },
  {
    id: 'w2-63',
    title: { fa: 'تمساح دراز', en: 'A very long crocodile' },
    concept: {
      fa: 'برنامه‌ی کوتاه — خطی که دو بار نوشتیش، جاش توی حلقه‌ست.',
      en: 'Short programs — a line that you have written twice belongs in a loop.',
    },
    description: {
      fa: 'این تمساح سبز رو می‌شه با ۱۵ تا دستور کشید. چهار تا هم کافیه. با کمتر هم می‌تونی؟',
      en: 'You can paint this green crocodile with 15 commands. Four are enough. Can you do it with even fewer?',
    },
    hint: leagueSolution(`
      repeat 7 {
        paint("green")
        forward()
      }
      paint("green")
    `),
    world: drawnMap('>.......'),
    goal: { kind: 'paintTilesAt', positions: rowRun(0, 0, 8), color: 'green' },
    allowedCommands: ['forward', 'paint'],
  },
  {
    id: 'w2-64',
    title: { fa: 'کیسه‌ی آبنبات پاره شد', en: 'The torn bag of sweets' },
    concept: {
      fa: 'گشتن یا دونستن — اگه جای چیزی رو می‌بینی، لازم نیست بگردی.',
      en: 'Searching or knowing — where you can see things, you need not search.',
    },
    description: {
      fa: 'آبنبات‌ها ریختن زمین! برنامه‌ای که همه‌ی خونه‌ها رو بگرده، ۲۴ تا دستور داره. تو جاشون رو می‌بینی؛ با چند تا می‌تونی؟',
      en: 'The sweets are all over the floor! A program that searches every tile has 24 commands. You can see where they are: how few do you need?',
    },
    hint: leagueSolution(`
      if on_item {
        pick_up()
      }
      repeat 7 {
        forward()
        if on_item {
          pick_up()
        }
      }
      right(); forward()
      if on_item {
        pick_up()
      }
      right()
      repeat 7 {
        forward()
        if on_item {
          pick_up()
        }
      }
      left(); forward()
      if on_item {
        pick_up()
      }
      left()
      repeat 7 {
        forward()
        if on_item {
          pick_up()
        }
      }
    `),
    world: drawnMap(
      `
      >...c...
      ..c....c
      .....c..
      `,
      { signs: { c: 'candy' } },
    ),
    goal: { kind: 'collectAllItems' },
    allowedCommands: ['forward', 'turnLeft', 'turnRight', 'pickUp'],
  },
  {
    id: 'w2-65',
    title: { fa: 'تشک کشتی روی مریخ', en: 'Wrestling on Mars' },
    concept: {
      fa: 'چالش هفته — شکل بزرگ‌تر عدد بزرگ‌تر می‌خواد، نه برنامه‌ی درازتر.',
      en: 'Challenge of the week — a larger shape takes a larger number, not more lines.',
    },
    description: {
      fa: 'مریخی‌ها امشب کشتی می‌گیرن و تشکشون حاشیه نداره! چالش فضایی: ۲۴ تا خونه‌ی قرمز با پنج تا دستور. رنگ کهکشانی منتظر برنده‌ست.',
      en: 'The Martians wrestle tonight, and their mat has no edge yet! A space challenge: 24 red tiles with five commands. A galaxy tint is waiting for the winner.',
    },
    hint: leagueSolution(`
      repeat 4 {
        repeat 6 {
          paint("red")
          forward()
        }
        left()
      }
    `),
    world: drawnMap(`
      .......
      .......
      .......
      .......
      .......
      .......
      >......
    `),
    goal: { kind: 'paintTilesAt', positions: rectOutline(0, 0, 7, 7), color: 'red' },
    constraints: { requiresLoop: true },
    allowedCommands: ['forward', 'turnLeft', 'paint'],
  },
  {
    id: 'w2-66',
    title: { fa: 'زیر چتر', en: 'Under the umbrella' },
    concept: {
      fa: 'شکل تازه — «تکرار(5):» و زیرش یه خط تورفته، بدون { }.',
      en: 'The new form — "repeat(5):" with an indented line below, and no { }.',
    },
    description: {
      fa: 'بارون میاد! دونقطه مثل چتره: خطی که زیرش تو رفته، تکرار می‌شه. با این چتر پنج قدم برو تا هدف.',
      en: 'It is raining! A colon is like an umbrella: the lines indented under it get repeated. Take it along for five steps, to the target.',
    },
    hint: leagueSolution(`
      repeat(5):
          forward()
    `),
    world: drawnMap('>....*'),
    goal: { kind: 'reachTarget' },
    constraints: { requiresLoop: true },
    allowedCommands: ['forward'],
  },
  {
    id: 'w2-67',
    title: { fa: 'گاری هندونه', en: 'The watermelon cart' },
    concept: {
      fa: 'تورفتگی — خطی که تو نرفته، دیگه مال «اگر» نیست.',
      en: 'Indentation — a line that is not indented does not belong to the "if".',
    },
    description: {
      fa: 'گاری هندونه وسط کوچه گیر کرده. اگه جلوی بکسی بسته بود، ببرش ردیف بالا. این بار بدون آکولاد بنویس.',
      en: "A watermelon cart is stuck in the lane. If Bexi's way is blocked, take her to the upper row. This time, write it without braces.",
    },
    hint: leagueSolution(`
      forward(3)
      if front_is_obstacle:
          left(); forward(); right()
      forward(3)
    `),
    world: drawnMap(`
      ......*
      >...#..
    `),
    goal: { kind: 'reachTarget' },
    constraints: { requiresIf: true },
    allowedCommands: ['forward', 'turnLeft', 'turnRight'],
  },
  {
    id: 'w2-68',
    title: { fa: 'آسمون‌خراش‌های آبی', en: 'Blue skyscrapers' },
    concept: {
      fa: 'پروژه‌ی برج‌ها — قبل از رنگ زدن به پایین، برو هم‌قد برج بعدی.',
      en: 'The tower project — get level with the next tower before you paint it down.',
    },
    description: {
      fa: 'چهار تا برج شیشه‌ای بساز: سه، چهار، چهار و سه طبقه. یکی رو موقع بالا رفتن بکش، بعدی رو موقع پایین اومدن.',
      en: 'Build four glass towers: three, four, four and three storeys high. Paint one on your way up and the next on your way down.',
    },
    hint: leagueSolution(`
      left()
      repeat(2):
          paint("blue")
          forward()
      paint("blue")
      forward(); right(); forward(2); right()
      repeat(3):
          paint("blue")
          forward()
      paint("blue")
      left(); forward(2); left()
      repeat(3):
          paint("blue")
          forward()
      paint("blue")
      right(); forward(2); right(); forward()
      repeat(2):
          paint("blue")
          forward()
      paint("blue")
    `),
    world: drawnMap(`
      ........
      ........
      ........
      ........
      >.......
    `),
    goal: {
      kind: 'paintTilesAt',
      positions: [
        ...columnRun(0, 2, 3),
        ...columnRun(2, 1, 4),
        ...columnRun(4, 1, 4),
        ...columnRun(6, 2, 3),
      ],
      color: 'blue',
    },
    constraints: { requiresLoop: true },
    allowedCommands: ['forward', 'turnLeft', 'turnRight', 'paint'],
  },
  {
    id: 'w2-69',
    title: { fa: 'یه دسته‌گل', en: 'A bunch of flowers' },
    concept: {
      fa: 'پروژه‌ی پارک — اول گشتت رو روی نقشه بکش، بعد بنویسش.',
      en: 'The park project — draw your tour on the map first, then write it.',
    },
    description: {
      fa: 'باغبون پارک سه تا گل برات چیده و گذاشته کنار بوته‌ها. هر سه رو بردار و برو دم در، سر هدف.',
      en: 'The park keeper has picked three flowers for you and put them by the hedges. Collect them all and go to the target at the gate.',
    },
    hint: leagueSolution(`
      forward(); left(); forward(3); pick_up()
      forward(); right(); forward(); pick_up()
      forward(2); right(); forward(2); left(); forward(2); pick_up()
      forward(2); right(); forward(2)
    `),
    world: drawnMap(
      `
      .........
      ..f...##.
      .f.#.....
      ...#..f..
      .........
      >.......*
      `,
      { signs: { f: 'flower' } },
    ),
    goal: { kind: 'reachTargetAndCollect' },
    allowedCommands: ['forward', 'turnLeft', 'turnRight', 'pickUp'],
  },
  {
    id: 'w2-70',
    title: { fa: 'سکوی قهرمان‌ها', en: "The winners' podium" },
    concept: {
      fa: 'چالش هفته — از زرد تا زرد سه قدمه، ولی تا اولی فقط یه قدم.',
      en: 'Challenge of the week — three steps from yellow to yellow, but one to the first.',
    },
    description: {
      fa: 'سه تا قهرمان جای زرد خودشون رو می‌خوان، با دو تا خونه فاصله. چالش: بدون آکولاد بنویسش. روی سکو یه بدنه‌ی الماسی منتظرته.',
      en: 'Three winners need a yellow place each, with two tiles in between. The challenge: use no braces. On the podium, a gem body is waiting for you.',
    },
    hint: leagueSolution(`
      forward()
      paint("yellow")
      repeat(2):
          forward(3)
          paint("yellow")
    `),
    world: drawnMap(`
      .........
      >........
      .........
    `),
    goal: {
      kind: 'paintTilesAt',
      positions: [makeCell(1, 1), makeCell(4, 1), makeCell(7, 1)],
      color: 'yellow',
    },
    constraints: { requiresLoop: true },
    allowedCommands: ['forward', 'paint'],
  },
  {
    id: 'w2-71',
    title: { fa: 'زنگ آخر', en: 'The last bell' },
    concept: {
      fa: 'امتحان اول — پنج تا راهرو، پنج تا حلقه و هیچ عددی.',
      en: 'The first test — five corridors, five loops and not one number.',
    },
    description: {
      fa: 'زنگ آخر سال خورده و این اولین امتحانه! راهروهای مدرسه درازن. هر کدوم رو تا تهش برو، بدون شمردن.',
      en: 'The last bell of the year has rung, and here is your first test! The school corridors are long. Drive each one to its end, without counting.',
    },
    hint: leagueSolution(`
      while front_is_clear:
          forward()
      left()
      while front_is_clear:
          forward()
      left()
      while front_is_clear:
          forward()
      right()
      while front_is_clear:
          forward()
      right()
      while front_is_clear:
          forward()
    `),
    world: drawnMap(`
      v.#......
      ..#..#...
      ..#..#...
      ..#..#...
      ..#..#...
      ..#..#...
      .....#..*
    `),
    goal: { kind: 'reachTarget' },
    constraints: { requiresWhile: true },
    allowedCommands: ['forward', 'turnLeft', 'turnRight'],
  },
  {
    id: 'w2-72',
    title: { fa: 'جواهرهای تاج تو', en: 'Gems for your own crown' },
    concept: {
      fa: 'امتحان آخر — «تا_وقتی نه روی_آیتم:» درست روی جواهر تموم می‌شه.',
      en: 'The last test — "while not on_item:" ends exactly on the gem.',
    },
    description: {
      fa: 'آخرین امتحان سال: بدون شمردن، چهار تا جواهر بردار و برو سر هدف. هر تکه رو تا جواهر یا تا دیوار برو. تاج پادشاهی منتظرته!',
      en: 'The last test of the year: get four gems and reach the target without counting. Drive each part up to a gem or a wall. A royal crown is waiting for you!',
    },
    hint: leagueSolution(`
      while front_is_clear:
          forward()
      right()
      while not on_item:
          forward()
      pick_up()

      while front_is_clear:
          forward()
      right()
      while not on_item:
          forward()
      pick_up()

      while front_is_clear:
          forward()
      right()
      while not on_item:
          forward()
      pick_up()

      while front_is_clear:
          forward()
      right()
      while not on_item:
          forward()
      pick_up()

      right()
      while front_is_clear:
          forward()
      left()
      while not on_target:
          forward()
    `),
    world: drawnMap(`
      >........
      ###......
      .....g...
      .........
      g.......g
      .........
      ...g.....
      ......###
      ........*
    `),
    goal: { kind: 'reachTargetAndCollect' },
    allowedCommands: ['forward', 'turnLeft', 'turnRight', 'pickUp'],
  },
];
