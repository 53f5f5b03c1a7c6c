import { drawnMap } from '../../../engine/drawn-map.ts';
import { makeCell, rectOutline } from '../../lessons/shapes.ts';
import type { LeagueLesson } from '../league-lesson.ts';
import { league3Solution, withNewLine } from '../sample-solutions.ts';

/** Sensors inside loops, chains of conditions and the way along a wall. */
export const CHAPTER_4: readonly LeagueLesson[] = [
  {
    id: 'w3-19a',
    title: { fa: 'گنج‌یاب', en: 'The treasure detector' },
    concept: {
      fa: 'حسگر زیر پا — «روی_آیتم» فقط همون خونه‌ای رو می‌بینه که بکسی روشه.',
      en: 'The sensor underneath — "on_item" sees only the tile that Bexi is on.',
    },
    description: {
      fa: 'سه تا جواهر روی این راه افتاده. فرض کن جاشون رو نمی‌دونی و بعد از هر قدم بپرس چیزی زیر پات هست یا نه. روی خونه‌ی خالی، «بردار» خطا می‌ده.',
      en: 'Three gems lie on this path, but pretend that you do not know where. After every step, ask whether there is something under Bexi. On an empty tile, "pick_up" is an error.',
    },
    hint: league3Solution(`
      for step in range(8):
          forward()
          if on_item:
              pick_up()
    `),
    world: drawnMap(`
      ~~~~~~~~~
      >.g..g.g.
      ~~~~~~~~~
    `),
    goal: { kind: 'collectAllItems' },
    constraints: { requiresLoop: true, requiresIf: true },
    allowedCommands: ['forward', 'turnLeft', 'turnRight', 'pickUp'],
  },
  {
    id: 'w3-19b',
    title: { fa: 'دست خالی نرو', en: 'Not empty-handed' },
    concept: {
      fa: 'حسگر دست — «دست_پر» از وقتی درسته که بکسی چیزی برداشته.',
      en: 'The sensor of the hand — "holding" is true from the moment Bexi has picked something up.',
    },
    description: {
      fa: 'قراره یه جواهر هدیه ببری به هدف، ولی معلوم نیست کجای راه افتاده. تا وقتی دستت خالیه بگرد. بعدش دیگه لازم نیست زیر پات رو نگاه کنی.',
      en: 'You are to bring a gem to the target, but nobody knows where on the way it lies. Look for it while Bexi is holding nothing. After that, she need not look under herself any more.',
    },
    hint: league3Solution(`
      while not holding:
          forward()
          if on_item:
              pick_up()
      while not on_target:
          forward()
    `),
    world: drawnMap(
      `
      C.~~~~..
      >...g..*
      ..~~~~..
      `,
      { signs: { C: 'cat' } },
    ),
    goal: { kind: 'reachTargetAndCollect' },
    constraints: { requiresLoop: true, requiresWhile: true, requiresIf: true },
    allowedCommands: ['forward', 'turnLeft', 'turnRight', 'pickUp'],
  },
  {
    id: 'w3-19c',
    title: { fa: 'گم‌شده‌های حیاط مدرسه', en: 'Lost in the schoolyard' },
    concept: {
      fa: 'چالش هفته — سه تا حسگر توی یه حلقه، هر کدوم برای یه سؤال.',
      en: 'Challenge of the week — three sensors in one loop, each for a question of its own.',
    },
    description: {
      fa: 'سه تا جواهر توی حیاط مدرسه گم شده. حلقه‌ای که برشون می‌داره آماده‌ست، ولی هنوز از جاش تکون نمی‌خوره. کار تو اینه که راهش بندازی دور حیاط.',
      en: 'Three gems got lost in the schoolyard. The loop that picks them up is there, but it does not move yet. Your part is to get it going around the yard.',
    },
    hint: league3Solution(`
      while not on_target:
          if on_item:
              pick_up()
          if front_is_clear:
              forward()
          else:
              right()
    `),
    starterCode: withNewLine(
      league3Solution(
        `
        while not on_target:
            if on_item:
                pick_up()
            # write here how Bexi moves on
        `,
        { 'write here how Bexi moves on': 'این‌جا بنویس بکسی چه‌جوری راه بره' },
      ),
    ),
    world: drawnMap(`
      >.g...
      ......
      .####g
      ......
      *..g..
    `),
    goal: { kind: 'reachTargetAndCollect' },
    constraints: { requiresLoop: true, requiresIf: true },
    allowedCommands: ['forward', 'turnLeft', 'turnRight', 'pickUp'],
  },
  {
    id: 'w3-20a',
    title: { fa: 'نوار نقاله', en: 'The conveyor belt' },
    concept: {
      fa: 'شرط توی حلقه — حلقه می‌گه تا کجا بری، شرط می‌گه روی هر خونه چی کار کنی.',
      en: 'An if inside a while — the loop says how far to go, the if what to do on each tile.',
    },
    description: {
      fa: 'روی بعضی خونه‌های نوار جواهره و روی بعضی هیچی. تا ته نوار برو و همه رو جمع کن، ولی نه تعدادشون رو بنویس، نه جاشون رو.',
      en: 'Some tiles of the belt hold a gem, others nothing. Go to the end and collect them all, but write down neither how many there are nor where.',
    },
    hint: league3Solution(`
      while front_is_clear:
          forward()
          if on_item:
              pick_up()
    `),
    world: drawnMap('>g.g.g.'),
    goal: { kind: 'collectAllItems' },
    constraints: { requiresLoop: true, requiresWhile: true, requiresIf: true },
    allowedCommands: ['forward', 'pickUp'],
  },
  {
    id: 'w3-20b',
    title: { fa: 'بین درخت‌ها و آب', en: 'Between trees and water' },
    concept: {
      fa: 'خونه‌ی آخر — وقتی راه بسته می‌شه حلقه تموم شده، پس اون خونه «اگر» خودش رو می‌خواد.',
      en: 'The last tile — the loop is over when the way is blocked, so that tile needs its own "if".',
    },
    description: {
      fa: 'این بار برعکس بنویس: توی هر دور اول زیر پات رو نگاه کن، بعد یه قدم برو. یکی از سه تا جواهر جا می‌مونه. کدوم، و چه‌جوری برش می‌داری؟',
      en: 'This time, do it the other way round: look under Bexi first, then take a step. The loop will miss one of the three gems. Which one, and how do you get it?',
    },
    hint: league3Solution(`
      while front_is_clear:
          if on_item:
              pick_up()
          forward()
      if on_item:
          pick_up()
    `),
    world: drawnMap(`
      tttttt
      >.gg.g
      ~~~~~~
    `),
    goal: { kind: 'collectAllItems' },
    constraints: { requiresLoop: true, requiresIf: true },
    allowedCommands: ['forward', 'pickUp'],
  },
  {
    id: 'w3-20c',
    title: { fa: 'نصف دور استخر', en: 'Half around the pool' },
    concept: {
      fa: 'چالش هفته — جواهر سر گوشه رو ضلع دوم برمی‌داره، نه ضلع اول.',
      en: 'Challenge of the week — the gem on the corner is found by the second side, not the first.',
    },
    description: {
      fa: 'چالش این هفته دو تا ضلع داره و چهار تا جواهر، یکی درست سر گوشه. یه ضلع رو بنویس، دو بار تکرارش کن و ببین آخرش چی مونده.',
      en: 'The challenge has two sides and four gems, one of them exactly on the corner. Write one side, repeat it, and then see what is still lying there.',
    },
    hint: league3Solution(`
      for side in range(2):
          while front_is_clear:
              if on_item:
                  pick_up()
              forward()
          right()
      if on_item:
          pick_up()
    `),
    world: drawnMap(`
      >.g.g
      .....
      .~~.g
      .~~..
      ....g
    `),
    goal: { kind: 'collectAllItems' },
    constraints: { requiresLoop: true, requiresWhile: true, requiresIf: true },
    allowedCommands: ['forward', 'turnLeft', 'turnRight', 'pickUp'],
  },
  {
    id: 'w3-21a',
    title: { fa: 'پادری آبی', en: 'The blue doormat' },
    concept: {
      fa: 'برو تا نشونه — نه فقط دیوار، رنگ کف زمین هم می‌تونه حلقه رو تموم کنه.',
      en: 'Go until the sign — not only a wall, the paint on the floor can end a loop, too.',
    },
    description: {
      fa: 'روی پادری آبی بپیچ به راست و تا جایی برو که راه بازه. بعد از پادری دیواری نیست که نگهت داره، پس بکسی باید خود رنگ رو ببینه.',
      en: 'Turn right on the blue doormat and go on while the way is clear. No wall stops Bexi at the mat, so she has to see the paint itself.',
    },
    hint: league3Solution(`
      while not on_paint:
          forward()
      right()
      while front_is_clear:
          forward()
    `),
    world: drawnMap(
      `
      >...B..
      .......
      ......~
      ......~
      ....*..
      `,
      { signs: { B: 'blue' } },
    ),
    goal: { kind: 'reachTarget' },
    constraints: { requiresWhile: true },
    allowedCommands: ['forward', 'turnLeft', 'turnRight'],
  },
  {
    id: 'w3-21b',
    title: { fa: 'یه سفارش از انبار', en: 'An order from the warehouse' },
    concept: {
      fa: 'جای «بردار» — حلقه فقط تو رو می‌رسونه؛ برداشتن کار خط بعد از حلقه‌ست.',
      en: 'A place for "pick_up" — the loop only takes Bexi there. The line after it takes the gem.',
    },
    description: {
      fa: 'سفارش امروز یه جواهره، جایی توی ردیف اول انبار. پیداش کن، برش دار و صاف ببرش پایین تا هدف. دنبال نشونه‌ها برو، نه عددها.',
      en: "Today's order is a gem, somewhere in the first row of the warehouse. Find it, pick it up and take it straight down to the target. Go by signs, not by numbers.",
    },
    hint: league3Solution(`
      while not on_item:
          forward()
      pick_up()
      right()
      while not on_target:
          forward()
    `),
    world: drawnMap(`
      >..g..
      ......
      cc....
      c.....
      ...*..
    `),
    goal: { kind: 'reachTargetAndCollect' },
    constraints: { requiresWhile: true },
    allowedCommands: ['forward', 'turnLeft', 'turnRight', 'pickUp'],
  },
  {
    id: 'w3-21c',
    title: { fa: 'سه تا سرنخ', en: 'Three clues' },
    concept: {
      fa: 'چالش هفته — شرط هر حلقه اسم سرنخ بعدی رو می‌بره.',
      en: 'Challenge of the week — the condition of each loop names the next clue.',
    },
    description: {
      fa: 'برای این چالش دنبال سه تا سرنخ برو: جواهر، خونه‌ی آبی، هدف. سر هر کدوم از دو تای اول بپیچ به راست.',
      en: 'For this challenge, follow three clues: the gem, the blue tile and the target. At each of the first two, turn right.',
    },
    hint: league3Solution(`
      while not on_item:
          forward()
      pick_up()
      right()
      while not on_paint:
          forward()
      right()
      while not on_target:
          forward()
    `),
    world: drawnMap(
      `
      >...g.
      ......
      ......
      .*..B.
      ~~....
      ~~....
      `,
      { signs: { B: 'blue' } },
    ),
    goal: { kind: 'reachTargetAndCollect' },
    constraints: { requiresLoop: true },
    allowedCommands: ['forward', 'turnLeft', 'turnRight', 'pickUp'],
  },
  {
    id: 'w3-22a',
    title: { fa: 'انباری تاریک', en: 'The dark storeroom' },
    concept: {
      fa: 'شرط تودرتو — توی «وگرنه» می‌شه یه سؤال تازه پرسید.',
      en: 'An if inside an if — an "else" has room for another question.',
    },
    description: {
      fa: 'راه انباری یه بار به راست می‌پیچه و یه بار به چپ. وقتی جلوت بسته‌ست، بپرس راست بازه یا نه. جعبه و سبد جلوت رو نمی‌گیرن.',
      en: 'The way through the storeroom turns right once and left once. When it is blocked ahead, ask whether the right side is clear. The box and the basket will not stop Bexi.',
    },
    hint: league3Solution(`
      while not on_target:
          if front_is_clear:
              forward()
          else:
              if right_is_clear:
                  right()
              else:
                  left()
    `),
    world: drawnMap(
      `
      >X.##
      ##.##
      ##B.*
      #####
      `,
      { signs: { X: 'box', B: 'basket' } },
    ),
    goal: { kind: 'reachTarget' },
    constraints: { requiresIf: true },
    allowedCommands: ['forward', 'turnLeft', 'turnRight'],
  },
  {
    id: 'w3-22b',
    title: { fa: 'گاو سر راه', en: 'A cow on the path' },
    concept: {
      fa: 'زنجیره‌ی شرط‌ها — اولین شرط درست اجرا می‌شه و از بقیه دیگه سؤال نمی‌شه.',
      en: 'Chains of conditions — the first true one wins, and the rest are not asked any more.',
    },
    description: {
      fa: 'توی هر دور سه تا حالت هست: جلو بازه، راست بازه، یا هیچ‌کدوم. برای هر حالت یه شاخه بنویس. گاو هم کنار می‌ره تا رد بشی.',
      en: 'Every round is one of three cases: the way ahead is clear, the right side is clear, or neither. Write a branch for each case. The cow will let you pass.',
    },
    hint: league3Solution(`
      while not on_target:
          if front_is_clear:
              forward()
          elif right_is_clear:
              right()
          else:
              left()
    `),
    world: drawnMap(
      `
      ~~~~#*
      ~~~~#.
      >.##..
      #.##.#
      #...C#
      `,
      { signs: { C: 'cow' } },
    ),
    goal: { kind: 'reachTarget' },
    constraints: { requiresIf: true },
    allowedCommands: ['forward', 'turnLeft', 'turnRight'],
  },
  {
    id: 'w3-22c',
    title: { fa: 'پله‌های معدن', en: 'Down into the mine' },
    concept: {
      fa: 'چالش هفته — جواهر سؤال جداییه، پس «اگر»ش بیرون زنجیره می‌مونه.',
      en: 'Challenge of the week — the gem is a separate question, so its "if" stays out of the chain.',
    },
    description: {
      fa: 'زنجیره‌ای که این هفته نوشتی راه معدن رو بلده. حالا امتحان واقعی: سر راه دو تا جواهر رو هم برداره و راه رو گم نکنه.',
      en: 'The chain you wrote this week knows the way down the mine. Now for the real test: let it pick up two gems as well, without losing the way.',
    },
    hint: league3Solution(`
      while not on_target:
          if on_item:
              pick_up()
          if front_is_clear:
              forward()
          elif right_is_clear:
              right()
          else:
              left()
    `),
    world: drawnMap(`
      >.####
      #.g###
      ##..##
      ###.g#
      ####..
      #####*
    `),
    goal: { kind: 'reachTargetAndCollect' },
    constraints: { requiresLoop: true, requiresIf: true },
    allowedCommands: ['forward', 'turnLeft', 'turnRight', 'pickUp'],
  },
  {
    id: 'w3-23a',
    title: { fa: 'خروجی پارکینگ', en: 'Out of the car park' },
    concept: {
      fa: 'حلقه‌های پشت هم — هر حلقه تا یه دیوار می‌ره؛ پیچ بینشون با خودته.',
      en: 'Loops in a row — each one runs up to a wall. The turn between them is up to you.',
    },
    description: {
      fa: 'تا خروجی سه تا تکه‌ی صاف مونده که هر کدوم به یه دیوار می‌رسه. با حسگر برو جلو و پیچ‌ها رو از روی نقشه پیدا کن.',
      en: 'Three straight stretches lead to the exit, and each of them ends at a wall. Let a sensor do the driving and find the turns on the map.',
    },
    hint: league3Solution(`
      while front_is_clear:
          forward()
      right()
      while front_is_clear:
          forward()
      left()
      while front_is_clear:
          forward()
    `),
    world: drawnMap(`
      >...#..
      .#...#.
      ..#..#.
      ......*
      ...#...
    `),
    goal: { kind: 'reachTarget' },
    constraints: { requiresLoop: true, requiresWhile: true },
    allowedCommands: ['forward', 'turnLeft', 'turnRight'],
  },
  {
    id: 'w3-23b',
    title: { fa: 'هشت تا صندوق پستی', en: 'Eight letter boxes' },
    concept: {
      fa: 'یا این یا اون — با «وگرنه» هر خونه فقط یکی از دو تا کار رو می‌گیره.',
      en: 'One job or the other — with "else", every tile gets exactly one of two.',
    },
    description: {
      fa: 'صندوق‌ها رو یکی‌یکی باز کن: اگه جواهر داشت بردار، اگه خالی بود قرمزش کن. با رسیدن به صندوق آخر حلقه تموم می‌شه. با اون یکی چی کار می‌کنی؟',
      en: 'Open the boxes one by one: if there is a gem, take it; if the box is empty, paint it red. The loop is over when Bexi gets to the last box. What do you do about that one?',
    },
    hint: league3Solution(`
      while front_is_clear:
          if on_item:
              pick_up()
          else:
              paint("red")
          forward()
      if on_item:
          pick_up()
      else:
          paint("red")
    `),
    world: drawnMap('>g..g.g.'),
    goal: {
      kind: 'paintTilesAt',
      positions: [0, 2, 3, 5, 7].map((x) => makeCell(x, 0)),
      color: 'red',
    },
    constraints: { requiresLoop: true, requiresIf: true },
    allowedCommands: ['forward', 'pickUp', 'paint'],
  },
  {
    id: 'w3-23c',
    title: { fa: 'نوار زرد کارآگاه', en: "The detective's yellow tape" },
    concept: {
      fa: 'چالش هفته — هر ضلع خونه‌ی آخرش رو می‌ذاره برای ضلع بعدی، و چهارمی دور رو می‌بنده.',
      en: 'Challenge of the week — each side hands its last tile to the next, and the fourth closes the ring.',
    },
    description: {
      fa: 'کارآگاه نمی‌خواد کسی بیاد توی صحنه. دور تا دورش نوار زرد بکش. شاید صحنه‌ی فردا بزرگ‌تر باشه؛ برنامه‌ات باید اون‌جا هم کار کنه.',
      en: 'The detective wants nobody to enter the scene. Run yellow tape all the way around it. The next scene may be bigger, and your program has to work there, too.',
    },
    hint: league3Solution(`
      for side in range(4):
          while front_is_clear:
              paint("yellow"); forward()
          right()
    `),
    world: drawnMap(`
      >....
      .....
      .....
      .....
      .....
    `),
    goal: { kind: 'paintTilesAt', positions: rectOutline(0, 0, 5, 5), color: 'yellow' },
    constraints: { requiresLoop: true, requiresWhile: true },
    allowedCommands: ['forward', 'turnLeft', 'turnRight', 'paint'],
  },
  {
    id: 'w3-24a',
    title: { fa: 'برق رفته', en: 'A power cut' },
    concept: {
      fa: 'قانون دست راست — اول راست، بعد جلو، و اگه هر دو بسته بودن بپیچ به چپ.',
      en: 'The right-hand rule — first the right side, then ahead; if both are blocked, turn left.',
    },
    description: {
      fa: 'راهرو تاریکه و نقشه به درد نمی‌خوره. دست راستت رو بذار روی دیوار و تا خود هدف برندار. هر دور سه تا حالت داره.',
      en: 'The corridor is dark, and a map is of no use. Keep your right hand on the wall all the way to the target. There are three cases in every round.',
    },
    hint: league3Solution(`
      while not on_target:
          if right_is_clear:
              right(); forward()
          elif front_is_clear:
              forward()
          else:
              left()
    `),
    world: drawnMap(`
      v#...#
      .#.#.#
      ...#.#
      ####.#
      ####.*
    `),
    goal: { kind: 'reachTarget' },
    constraints: { requiresIf: true },
    allowedCommands: ['forward', 'turnLeft', 'turnRight'],
  },
  {
    id: 'w3-24b',
    title: { fa: 'گلدون ته بن‌بست', en: 'Dead end with a vase' },
    concept: {
      fa: 'بن‌بست — قانون دست راست واردش می‌شه و خودش هم راه برگشت رو پیدا می‌کنه.',
      en: 'Dead ends — the right-hand rule goes into them and also finds its way out again.',
    },
    description: {
      fa: 'همون برنامه‌ی راهروی تاریک این‌جا هم کار می‌کنه. قبل از اجرا با انگشتت راه بکسی رو برو. کجا برمی‌گرده، و با چند تا پیچ؟',
      en: 'Your program for the dark corridor works here, too. Before you run it, follow the way with a finger. Where does Bexi turn round, and how many turns does that take?',
    },
    hint: league3Solution(`
      while not on_target:
          if right_is_clear:
              right(); forward()
          elif front_is_clear:
              forward()
          else:
              left()
    `),
    world: drawnMap(
      `
      >..~~
      ##.~~
      V..~~
      ##.~~
      ##..*
      `,
      { signs: { V: 'vase' } },
    ),
    goal: { kind: 'reachTarget' },
    allowedCommands: ['forward', 'turnLeft', 'turnRight'],
  },
  {
    id: 'w3-24c',
    title: { fa: 'زیرزمین قلعه', en: 'The castle cellar' },
    concept: {
      fa: 'چالش هفته — اول هر دور زیر پات رو نگاه کن، بعد راهت رو انتخاب کن.',
      en: 'Challenge of the week — look under Bexi at the top of every round, then choose the way.',
    },
    description: {
      fa: 'زیرزمین قلعه پر از راه‌های فرعیه و دو تا جواهر توشه. حلقه و برداشتن آماده‌ست. فقط قانونی کمه که هیچ‌وقت دیوار رو گم نکنه.',
      en: 'The castle cellar is full of side passages, and there are two gems in it. The loop and the pick-up are ready. All that is missing is the rule that never loses the wall.',
    },
    hint: league3Solution(`
      while not on_target:
          if on_item:
              pick_up()
          if right_is_clear:
              right(); forward()
          elif front_is_clear:
              forward()
          else:
              left()
    `),
    starterCode: withNewLine(
      league3Solution(
        `
        while not on_target:
            if on_item:
                pick_up()
            # write the right-hand rule here
        `,
        { 'write the right-hand rule here': 'قانون دست راست رو این‌جا بنویس' },
      ),
    ),
    world: drawnMap(`
      >......
      ##g###.
      .......
      .###.##
      .#.#.g.
      ##.###.
      *......
    `),
    goal: { kind: 'reachTargetAndCollect' },
    constraints: { requiresLoop: true, requiresIf: true },
    allowedCommands: ['forward', 'turnLeft', 'turnRight', 'pickUp'],
  },
];
