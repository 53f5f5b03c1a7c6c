import { drawnMap } from '../../../engine/drawn-map.ts';
import {
  columnRun,
  makeCell,
  rectOutline,
  rowRun,
  uniqueCells,
  withColor,
} from '../../lessons/shapes.ts';
import type { LeagueLesson } from '../league-lesson.ts';
import { leagueSolution } from '../sample-solutions.ts';

/** Several jobs in one program, messages and named numbers. */
export const CHAPTER_5: readonly LeagueLesson[] = [
  {
    id: 'w2-45',
    title: { fa: 'گنج‌بازی تولد', en: 'The birthday treasure hunt' },
    concept: {
      fa: 'سه تا کار — برو، نگاه کن، بردار؛ همیشه به همین ترتیب.',
      en: 'Three jobs — drive, look, pick up, always in this order.',
    },
    description: {
      fa: 'سه جا جواهر قایم کردیم، ولی شاید یکی زودتر پیداش کرده باشه! هر جا رسیدی اول نگاه کن. آخرش برو سر هدف.',
      en: 'We hid gems in three places, but somebody may have been there before you! Look before you pick up, and finish on the target.',
    },
    hint: leagueSolution(`
      forward(2); left(); forward(2)
      if on_item {
        pick_up()
      }
      forward(2); right(); forward(2)
      if on_item {
        pick_up()
      }
      forward(2); right(); forward(3)
      if on_item {
        pick_up()
      }
      forward()
    `),
    world: drawnMap(`
      ....g..
      .......
      ..g....
      ......g
      >.....*
    `),
    goal: { kind: 'reachTargetAndCollect' },
    constraints: { requiresIf: true },
    allowedCommands: ['forward', 'turnLeft', 'turnRight', 'pickUp'],
  },
  {
    id: 'w2-46',
    title: { fa: 'لونه‌ی هاپو', en: "Doggo's kennel" },
    concept: {
      fa: 'چالش هفته — رنگ به رنگ: اول دیوارهای قهوه‌ای، بعد سقف قرمز.',
      en: 'Challenge of the week — one colour at a time: first the walls, then the roof.',
    },
    description: {
      fa: 'هاپو زیر بارونه و چالش امروز لونه‌سازیه: دیوارهای قهوه‌ای، سقف قرمز و وسط خالی. هاپو رنگ نقره‌ای رو برات نگه داشته.',
      en: 'Doggo is out in the rain, and your challenge is to build him a kennel: brown, with a red roof and room inside. He has a silver tint waiting for you.',
    },
    hint: leagueSolution(`
      repeat 4 {
        repeat 3 {
          paint("brown")
          forward()
        }
        left()
      }
      left(); forward(4); right()
      repeat 3 {
        paint("red")
        forward()
      }
      paint("red")
    `),
    world: drawnMap(`
      ......
      ......
      ......
      ......
      .>....
      ......
    `),
    goal: {
      kind: 'paintPattern',
      cells: [...withColor(rectOutline(1, 1, 4, 4), 'brown'), ...withColor(rowRun(1, 0, 4), 'red')],
      exact: true,
    },
    allowedCommands: ['forward', 'turnLeft', 'turnRight', 'paint'],
  },
  {
    id: 'w2-47',
    title: { fa: 'خرگوش عجول', en: 'A rabbit in a hurry' },
    concept: {
      fa: 'ترتیب — اگه هر بار بری سراغ نزدیک‌ترین هویج، راهت درازتر می‌شه.',
      en: 'The order — if you always take the nearest carrot, your way gets longer.',
    },
    description: {
      fa: 'چهار تا هویج توی مزرعه‌ست و باغبون داره میاد! کوتاه‌ترین گشت رو پیدا کن: کدوم هویج اول، کدوم آخر؟',
      en: 'There are four carrots in the field, and the gardener is coming! Find the shortest tour: which carrot is first, and which is last?',
    },
    hint: leagueSolution(`
      forward(4); pick_up()
      right(); forward(2); right(); forward(); pick_up()
      right(); forward(); left(); forward(); pick_up()
      forward(); left(); forward(2); pick_up()
    `),
    world: drawnMap(
      `
      >...c.
      ..c...
      ...c..
      .c....
      `,
      { signs: { c: 'carrot' } },
    ),
    goal: { kind: 'collectAllItems' },
    allowedCommands: ['forward', 'turnLeft', 'turnRight', 'pickUp'],
  },
  {
    id: 'w2-48',
    title: { fa: 'چسب زخم خرس', en: 'A plaster for Teddy' },
    concept: {
      fa: 'چالش هفته — بعد از خط اول، بی‌رنگ برو تا سر خط دوم.',
      en: 'Challenge of the week — go to the end of the second line before you paint it.',
    },
    description: {
      fa: 'خرس عروسکی خورده زمین! چالش پرستارها: دو تا چسب نارنجی روی هم بزن، یکی ایستاده و یکی خوابیده. حلقه‌ی نور منتظر یه پرستار مهربونه.',
      en: 'Teddy fell over! A challenge for nurses: two long orange plasters that cross, one standing and one lying down. A halo is waiting for the kindest nurse.',
    },
    hint: leagueSolution(`
      repeat 4 {
        paint("orange")
        forward()
      }
      paint("orange")
      left(); left(); forward(2)
      right(); forward(2)
      right(); right()
      repeat 4 {
        paint("orange")
        forward()
      }
      paint("orange")
    `),
    world: drawnMap(`
      .....
      .....
      .....
      .....
      ..^..
    `),
    goal: {
      kind: 'paintTilesAt',
      positions: uniqueCells([...columnRun(2, 0, 5), ...rowRun(0, 2, 5)]),
      color: 'orange',
    },
    constraints: { requiresLoop: true },
    allowedCommands: ['forward', 'turnLeft', 'turnRight', 'paint'],
  },
  {
    id: 'w2-49',
    title: { fa: 'موشک آتیش‌بازی', en: 'The firework' },
    concept: {
      fa: 'پیام — «چاپ» عین همون نوشته‌ی توی گیومه رو نشون می‌ده.',
      en: 'Messages — "print" shows exactly what stands in the quotation marks.',
    },
    description: {
      fa: 'یه خط بنفش تا بالای آسمون بکش. اون بالا بکسی با «چاپ» یه پیام می‌ده. چی بگه؟',
      en: 'Paint a purple streak all the way up the sky. At the top, Bexi has a message for everybody. Write it with "print".',
    },
    hint: leagueSolution(
      `
      repeat 4 {
        paint("purple")
        forward()
      }
      paint("purple")
      print("hurrah")
      `,
      { hurrah: 'سال نو مبارک' },
    ),
    world: drawnMap(`
      .....
      .....
      .....
      .....
      ..^..
    `),
    goal: { kind: 'paintTilesAt', positions: columnRun(2, 0, 5), color: 'purple' },
    allowedCommands: ['forward', 'paint'],
  },
  {
    id: 'w2-50',
    title: { fa: 'پشت مبل‌ها', en: 'Behind the sofas' },
    concept: {
      fa: 'جای تنگ — اول جواهر رو بردار، بعد دنبال راه بیرون بگرد.',
      en: 'Tight corners — pick up the gem first, then look for the way out.',
    },
    description: {
      fa: 'سه تا جواهر قل خوردن پشت مبل‌ها! همه رو از اون پشت دربیار و بعد برو سر هدف.',
      en: 'Three gems have rolled behind the sofas! Get them all out of there and then go to the target.',
    },
    hint: leagueSolution(`
      forward(); right(); forward(2); pick_up()
      forward(); left(); forward(); pick_up()
      forward(5); left(); forward(); pick_up()
      left(); forward(2)
      right(); forward(2)
      right(); forward(2)
    `),
    world: drawnMap(`
      >......*
      ..#...##
      .g#....g
      ..g.....
    `),
    goal: { kind: 'reachTargetAndCollect' },
    allowedCommands: ['forward', 'turnLeft', 'turnRight', 'pickUp'],
  },
  {
    id: 'w2-51',
    title: { fa: 'یه کوچه چند قدمه؟', en: 'How long is a lane?' },
    concept: {
      fa: 'عدد و اسمش — اسم همون می‌مونه، حتی وقتی عددش عوض بشه.',
      en: 'A number with a name — the name stays, even when the number changes.',
    },
    description: {
      fa: 'از امروز «یه کوچه» یعنی هفت قدم. مادربزرگ می‌گه: «یه کوچه برو جلو، هدف همون‌جاست!» برنامه‌اش رو بنویس.',
      en: 'From today on, “one lane” means seven steps. Grandma says: “Drive one lane, and there is your target!” Write that program.',
    },
    hint: leagueSolution(`
      repeat 7 {
        forward()
      }
    `),
    world: drawnMap('>......*'),
    goal: { kind: 'reachTarget' },
    allowedCommands: ['forward'],
  },
  {
    id: 'w2-52',
    title: { fa: 'قلک بکسی', en: "Bexi's piggy bank" },
    concept: {
      fa: 'شمردن توی ذهن — عدد «سکه‌ها» با هر «بردار» یکی بیشتر می‌شه.',
      en: 'Counting in your head — every "pick_up" makes the number of coins one more.',
    },
    description: {
      fa: 'چهار تا سکه برای قلک جمع کن. موقع اجرا بلند بشمر: بعد از هر سکه، عدد «سکه‌ها» چنده؟',
      en: 'Collect four coins for the piggy bank. Count aloud while your program runs: how many are there after each coin?',
    },
    hint: leagueSolution(`
      forward(); pick_up()
      forward(2); right(); forward(); pick_up()
      left(); forward(2); pick_up()
      forward(); left(); forward(); pick_up()
    `),
    world: drawnMap(
      `
      >o....o
      ...o.o.
      `,
      { signs: { o: 'coin' } },
    ),
    goal: { kind: 'collectAllItems' },
    allowedCommands: ['forward', 'turnLeft', 'turnRight', 'pickUp'],
  },
  {
    id: 'w2-53',
    title: { fa: 'غار یخی', en: 'The ice cave' },
    concept: {
      fa: 'چالش هفته — یه عدد رو یادت نگه دار: چند تا جواهر مونده؟',
      en: 'Challenge of the week — keep one number in mind: how many gems are still there?',
    },
    description: {
      fa: 'یه ستون یخ از سقف غار آویزونه و یکی از کفش دراومده. چالش غار: سه تا جواهر و بعد خروجی. اون بیرون، رنگ یخی منتظرته.',
      en: 'One pillar of ice hangs from the roof of the cave, one grows from its floor. The challenge: three gems, then the exit. Outside, an ice tint is waiting.',
    },
    hint: leagueSolution(`
      forward(); right(); forward(); pick_up()
      forward(2); left(); forward(2)
      left(); forward(2); right(); forward(); pick_up()
      forward(); right(); forward(2); pick_up()
      forward(2); left(); forward(2)
    `),
    world: drawnMap(`
      >.#.....
      .g#.g...
      ..#.....
      ....#g..
      ....#...
      ....#..*
    `),
    goal: { kind: 'reachTargetAndCollect' },
    allowedCommands: ['forward', 'turnLeft', 'turnRight', 'pickUp'],
  },
  {
    id: 'w2-54',
    title: { fa: 'طناب غارنوردها', en: "The cavers' rope" },
    concept: {
      fa: 'علامت گذاشتن — خونه‌ی رنگی یعنی: از این‌جا رد شدم.',
      en: 'Leaving marks — a painted tile says: I have been here.',
    },
    description: {
      fa: 'غارنوردها از این سر غار تا اون سرش طناب می‌کشن تا راه برگشت رو گم نکنن. یه طناب نارنجی بکش، با یه حلقه.',
      en: 'Cavers lay a rope from one end of a cave to the other, so that they can find their way back. Paint an orange one with a single loop.',
    },
    hint: leagueSolution(`
      repeat 8 {
        paint("orange")
        forward()
      }
      paint("orange")
    `),
    world: drawnMap(`
      .........
      >........
      .........
    `),
    goal: { kind: 'paintTilesAt', positions: rowRun(0, 1, 9), color: 'orange' },
    constraints: { requiresLoop: true },
    allowedCommands: ['forward', 'paint'],
  },
  {
    id: 'w2-55',
    title: { fa: 'سه تا فلامینگو', en: 'Three flamingos' },
    concept: {
      fa: 'چالش هفته — بکسی با رنگ زدن نمی‌چرخه؛ هنوز رو به همون طرفه.',
      en: 'Challenge of the week — painting does not turn Bexi. She still faces the same way.',
    },
    description: {
      fa: 'سه تا فلامینگو بین سنگ‌ها وایسادن. می‌تونی بهشون برسی و جای هر کدوم رو صورتی کنی؟ این چالش کاشف‌هاست و کلاه وایکینگ منتظرته.',
      en: 'Three flamingos are standing among the rocks. Can you reach each of them and paint its place pink? It is a challenge for explorers, and a Viking helm is waiting.',
    },
    hint: leagueSolution(`
      right(); forward(); left(); forward(); paint("pink")
      forward(); right(); forward(); left(); forward(2); paint("pink")
      right(); forward(2); paint("pink")
    `),
    world: drawnMap(`
      >.....
      ....#.
      .#....
      ......
      ...#..
    `),
    goal: {
      kind: 'paintTilesAt',
      positions: [makeCell(1, 1), makeCell(4, 2), makeCell(4, 4)],
      color: 'pink',
    },
    allowedCommands: ['forward', 'turnLeft', 'turnRight', 'paint'],
  },
  {
    id: 'w2-56',
    title: { fa: 'از دره بیا بیرون', en: 'Out of the gorge' },
    concept: {
      fa: 'راه دراز — یه تکه رو بنویس و اجرا کن، بعد برو سراغ تکه‌ی بعدی.',
      en: 'A long way — write one leg and run it, then go on with the next.',
    },
    description: {
      fa: 'بکسی ته یه دره‌ی تنگه و باید پیچ به پیچ بیاد بالا. بعدش دشت بازه و هدف اون گوشه‌ست.',
      en: 'Bexi is at the bottom of a narrow gorge and has to come up bend by bend. After that the plain is open, with the target in the far corner.',
    },
    hint: leagueSolution(`
      left(); forward(); right(); forward()
      left(); forward(); right(); forward()
      left(); forward(); right(); forward()
      left(); forward(3); right(); forward(5)
    `),
    world: drawnMap(`
      ........*
      .........
      ..#......
      .#.......
      #..#.....
      ..#......
      >#.......
    `),
    goal: { kind: 'reachTarget' },
    allowedCommands: ['forward', 'turnLeft', 'turnRight'],
  },
  {
    id: 'w2-57',
    title: { fa: 'ستاره‌های آرزو', en: 'Three wishes' },
    concept: {
      fa: 'الگوی کار — هر ستاره همون سه تا رو می‌خواد: پیچ، راه، نگاه.',
      en: 'The same plan — every star needs a turn, a drive and a look.',
    },
    description: {
      fa: 'سه تا ستاره‌ی آرزو افتاده زمین! از دور همه‌چی برق می‌زنه؛ پس هر جا رسیدی اول نگاه کن، بعد بردار.',
      en: 'Three wishing stars have fallen to the ground! From afar, everything glitters. So look when you get there, and only then pick up.',
    },
    hint: leagueSolution(`
      right(); forward(2)
      if on_item {
        pick_up()
      }
      left(); forward(5)
      if on_item {
        pick_up()
      }
      left(); forward(2)
      if on_item {
        pick_up()
      }
    `),
    world: drawnMap(
      `
      >....s.
      .......
      s....s.
      `,
      { signs: { s: 'star' } },
    ),
    goal: { kind: 'collectAllItems' },
    constraints: { requiresIf: true },
    allowedCommands: ['forward', 'turnLeft', 'turnRight', 'pickUp'],
  },
  {
    id: 'w2-58',
    title: { fa: 'روز اسباب‌کشی', en: 'Moving day' },
    concept: {
      fa: 'چالش هفته — راه دراز رو جواهر به جواهر ببُر.',
      en: 'Challenge of the week — cut the long way into pieces, from gem to gem.',
    },
    description: {
      fa: 'روز اسباب‌کشی خودش یه چالشه! سه تا جواهر رو از بین جعبه‌ها بردار و برو سر هدف. توی یکی از جعبه‌ها بدنه‌ی مکعبی منتظرته.',
      en: 'Moving day is a challenge in itself! Fetch three gems from among the boxes and go to the target. In one of the boxes, a box body is waiting for you.',
    },
    hint: leagueSolution(`
      forward(2); left(); forward(2); left(); forward(); pick_up()
      right(); forward(); right(); forward(7); right(); forward(); pick_up()
      right(); forward(2); left(); forward(); right(); forward(2); pick_up()
      left(); forward(); left(); forward(4)
    `),
    world: drawnMap(`
      .........
      .........
      .g.##...g
      ##..g..##
      >.......*
    `),
    goal: { kind: 'reachTargetAndCollect' },
    allowedCommands: ['forward', 'turnLeft', 'turnRight', 'pickUp'],
  },
];
