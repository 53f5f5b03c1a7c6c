import { drawnMap } from '../../../engine/drawn-map.ts';
import { columnCells, rowCells } from '../../lessons/shapes.ts';
import type { LeagueLesson } from '../league-lesson.ts';
import { league3Solution, withNewLine } from '../sample-solutions.ts';

/** Sensors, conditions and while loops. */
export const CHAPTER_3: readonly LeagueLesson[] = [
  {
    id: 'w3-13a',
    title: { fa: 'دروازه‌ی بسته', en: 'The closed gate' },
    concept: {
      fa: 'شرط — خط‌های زیر «اگر» فقط وقتی اجرا می‌شن که حسگر بگه بله.',
      en: 'Conditions — the lines below an "if" run only when its sensor says yes.',
    },
    description: {
      fa: 'یه قدم برو و ببین دروازه بسته‌ست یا نه. اگه بسته بود، از بالا دورش بزن و برگرد توی راه. از اون‌جا تا سبد پیک‌نیک چیزی نمونده.',
      en: 'Take one step and check whether the gate is closed. If so, drive around it on the upper side and return to the path. From there it is not far to the picnic basket.',
    },
    hint: league3Solution(`
      forward()
      if front_is_wall:
          left(); forward()
          right(); forward(2)
          right(); forward()
          left()
      forward(2)
    `),
    starterCode: withNewLine(
      league3Solution(
        `
        forward()
        if front_is_wall:
            # write the way around the gate here
        `,
        { 'write the way around the gate here': 'راه دور زدن دروازه رو این‌جا بنویس' },
      ),
    ),
    world: drawnMap(
      `
      ......
      >.#..*
      ..#..B
      `,
      { signs: { B: 'basket' } },
    ),
    goal: { kind: 'reachTarget' },
    constraints: { requiresIf: true },
    allowedCommands: ['forward', 'turnLeft', 'turnRight'],
  },
  {
    id: 'w3-13b',
    title: { fa: 'گربه رو بیدار نکن', en: "Don't wake the cat" },
    concept: {
      fa: 'لبه‌ی نقشه — «جلو_دیوار» لبه رو هم دیوار حساب می‌کنه.',
      en: 'The edge of the map — "front_is_wall" takes it for a wall, too.',
    },
    description: {
      fa: 'گربه وسط اتاق خوابه، پس از کنار دیوار برو. تا هدف شش قدمه و قبل از یکی‌شون باید بپیچی. بذار حسگر بگه کدوم.',
      en: 'The cat is asleep in the room, so keep close to the wall. The target is six steps away, and before one of them Bexi has to turn. Let the sensor tell her which.',
    },
    hint: league3Solution(`
      for step in range(6):
          if front_is_wall:
              right()
          forward()
    `),
    world: drawnMap(
      `
      >...
      .C..
      ....
      B..*
      `,
      { signs: { C: 'cat', B: 'box' } },
    ),
    goal: { kind: 'reachTarget' },
    constraints: { requiresLoop: true, requiresIf: true },
    allowedCommands: ['forward', 'turnLeft', 'turnRight'],
  },
  {
    id: 'w3-13c',
    title: { fa: 'خفاش توی دره', en: 'A bat in the canyon' },
    concept: {
      fa: 'چالش هفته — یه قانون خوب سر هر دیوار کار می‌کنه؛ لازم نیست جای دیوارها رو بدونی.',
      en: 'Challenge of the week — a good rule works at every wall, and you need not know where they are.',
    },
    description: {
      fa: 'این چالش رو مثل خفاش حل کن: دره رو نمی‌بینی، فقط می‌فهمی کی دیوار جلوته. دوازده قدم تا هدفه و سر هر دیوار باید بپیچی به راست.',
      en: 'Solve this challenge as a bat would: you cannot see the canyon, you only feel when a wall is ahead. It is twelve steps to the target, with a right turn at every wall.',
    },
    hint: league3Solution(`
      for step in range(12):
          if front_is_wall:
              right()
          forward()
    `),
    world: drawnMap(
      `
      >.....#
      .......
      ..*....
      .#.....
      V.~~~#.
      `,
      { signs: { V: 'vase' } },
    ),
    goal: { kind: 'reachTarget' },
    constraints: { requiresLoop: true, requiresIf: true },
    allowedCommands: ['forward', 'turnLeft', 'turnRight'],
  },
  {
    id: 'w3-14a',
    title: { fa: 'توپ بولینگ', en: 'The bowling ball' },
    concept: {
      fa: 'حلقه‌ی «تا_وقتی» — شرط قبل از هر دور پرسیده می‌شه، نه فقط اولش.',
      en: 'The "while" loop — its condition is asked before every round, not just before the first.',
    },
    description: {
      fa: 'توپ بولینگ شمردن بلد نیست؛ تا وقتی راه بازه می‌غلته. تو هم تا ته خط برو، بی‌اون‌که عددی بنویسی.',
      en: 'A bowling ball cannot count. It rolls on while the way is clear. Drive to the end of the lane like that, without writing a single number.',
    },
    hint: league3Solution(`
      while front_is_clear:
          forward()
    `),
    world: drawnMap('>......*'),
    goal: { kind: 'reachTarget' },
    constraints: { requiresLoop: true, requiresWhile: true },
    allowedCommands: ['forward'],
  },
  {
    id: 'w3-14b',
    title: { fa: 'نوار پیشرفت', en: 'The progress bar' },
    concept: {
      fa: 'خونه‌ی اول — اگه حلقه بعد از قدم رنگ می‌زنه، خونه‌ی زیر پات رو قبل از حلقه رنگ کن.',
      en: 'The first tile — if the loop paints after each step, paint the tile under Bexi before it.',
    },
    description: {
      fa: 'نوار پیشرفت باید تا صد درصد پر بشه، یعنی هر شش خونه آبی. بذار حسگر بگه نوار کجا تموم می‌شه.',
      en: 'The progress bar has to reach a hundred per cent: that is six blue tiles. Let the sensor find out where the bar ends.',
    },
    hint: league3Solution(`
      paint("blue")
      while front_is_clear:
          forward(); paint("blue")
    `),
    world: drawnMap('>.....'),
    goal: { kind: 'paintTilesAt', positions: rowCells(0, 0, 5), color: 'blue' },
    constraints: { requiresLoop: true },
    allowedCommands: ['forward', 'paint'],
  },
  {
    id: 'w3-14c',
    title: { fa: 'نعل اسب', en: 'The horseshoe' },
    concept: {
      fa: 'چالش هفته — ضلع‌ها رو بشمر و قدم‌ها رو به حسگر بسپر.',
      en: 'Challenge of the week — count the sides, and leave the steps to the sensor.',
    },
    description: {
      fa: 'راه مثل نعل اسب دور آب می‌پیچه: سه تا ضلع، و بعد هدف. توی چالش این هفته فقط یه عدد می‌نویسی. کدوم عدد؟',
      en: 'The way bends around the water like a horseshoe: three sides, and then the target. For the challenge you write only one number. Which one is it?',
    },
    hint: league3Solution(`
      for side in range(3):
          while front_is_clear:
              forward()
          right()
    `),
    world: drawnMap(`
      >....
      ~~~~.
      ~~~~.
      ~~~~.
      *....
    `),
    goal: { kind: 'reachTarget' },
    constraints: { requiresLoop: true, requiresWhile: true },
    allowedCommands: ['forward', 'turnLeft', 'turnRight'],
  },
  {
    id: 'w3-15a',
    title: { fa: 'سر ایستگاه پیاده شو', en: 'Get off at your stop' },
    concept: {
      fa: 'شرط توقف — اول بگو بکسی کجا وایسه؛ شرط حلقه برعکس همونه.',
      en: 'When to stop — say where Bexi has to stop. The condition of the loop is the opposite.',
    },
    description: {
      fa: 'ایستگاه تو وسط خطه، نه تهش. با «جلو_باز» از کنارش رد می‌شی و می‌ری تا لب آب. چه شرطی درست روی هدف تموم می‌شه؟',
      en: 'Your stop is in the middle of the line, not at its end. With "front_is_clear" you would miss it and go on to the water. Which condition ends on the target?',
    },
    hint: league3Solution(`
      while not on_target:
          forward()
    `),
    world: drawnMap('>...*.~'),
    goal: { kind: 'reachTarget' },
    constraints: { requiresLoop: true, requiresWhile: true },
    allowedCommands: ['forward'],
  },
  {
    id: 'w3-15b',
    title: { fa: 'چادر کنار درخت‌ها', en: 'The tent by the trees' },
    concept: {
      fa: 'دو حلقه، دو شرط — هر تکه‌ی راه دلیل خودش رو برای تموم شدن داره.',
      en: 'Two loops, two conditions — each part of the way has its own reason to end.',
    },
    description: {
      fa: 'تا درخت‌ها برو، بپیچ به راست و برو تا چادر، یعنی هدف. پشت چادر هنوز راه بازه؛ پس شرط دومت نمی‌تونه همون اولی باشه.',
      en: 'Drive up to the trees, turn right and go on to the tent, your target. The way behind it is still clear, so the second loop needs another condition than the first.',
    },
    hint: league3Solution(`
      while front_is_clear:
          forward()
      right()
      while not on_target:
          forward()
    `),
    world: drawnMap(`
      >....tt
      ......t
      ......t
      ....*..
      .......
    `),
    goal: { kind: 'reachTarget' },
    constraints: { requiresLoop: true },
    allowedCommands: ['forward', 'turnLeft', 'turnRight'],
  },
  {
    id: 'w3-15c',
    title: { fa: 'میز پین‌بال', en: 'The pinball table' },
    concept: {
      fa: 'چالش هفته — قبل از هر حلقه بپرس: این تکه به دیوار می‌رسه یا به هدف؟',
      en: 'Challenge of the week — ask before each loop: does this part end at a wall or on the target?',
    },
    description: {
      fa: 'توپ به دو تا مانع می‌خوره، هر بار می‌پیچه و آخرش می‌افته روی هدف. چالش اینه که هر سه تکه‌ی راه رو بدون عدد بنویسی.',
      en: 'The ball hits two bumpers, turns each time and drops onto the target in the end. The challenge is to write all three parts of its way without a number.',
    },
    hint: league3Solution(`
      while front_is_clear:
          forward()
      right()
      while front_is_clear:
          forward()
      left()
      while not on_target:
          forward()
    `),
    world: drawnMap(`
      >...#..
      ....#..
      ....#..
      .....*.
      ..##...
      .......
    `),
    goal: { kind: 'reachTarget' },
    constraints: { requiresLoop: true },
    allowedCommands: ['forward', 'turnLeft', 'turnRight'],
  },
  {
    id: 'w3-16a',
    title: { fa: 'جاروبرقی گیر کرده', en: 'The vacuum cleaner is stuck' },
    concept: {
      fa: 'حلقه‌ی بی‌پایان — بدنه باید همون چیزی رو عوض کنه که شرط می‌پرسه.',
      en: 'Endless loops — the body has to change the very thing that the condition asks about.',
    },
    description: {
      fa: 'بکسی موقع جارو کردن رفته توی گوشه و رو به دیواره. تا وقتی دیوار جلوشه، «جلو» هیچی رو عوض نمی‌کنه. پس چی بنویسی که از گوشه دربیاد و برسه به هدف؟',
      en: 'Bexi was cleaning the floor and ended up in a corner, facing the wall. As long as it is ahead of her, "forward" changes nothing. What will get her out and on to the target?',
    },
    hint: league3Solution(`
      while front_is_wall:
          right()
      while not on_target:
          forward()
    `),
    world: drawnMap(`
      *....
      .....
      ..~~.
      ..~~.
      v....
    `),
    goal: { kind: 'reachTarget' },
    constraints: { requiresLoop: true, requiresWhile: true },
    allowedCommands: ['forward', 'turnLeft', 'turnRight'],
  },
  {
    id: 'w3-16b',
    title: { fa: 'قطره‌ی بنفش', en: 'A purple drop' },
    concept: {
      fa: 'خونه‌ی آخر — حلقه روی هدف تموم می‌شه، قبل از این‌که اون‌جا رو رنگ کنه.',
      en: 'The last tile — the loop ends on the target, before it can paint there.',
    },
    description: {
      fa: 'یه قطره رنگ بنفش از دیوار سر می‌خوره پایین، تا خود هدف. همه‌ی راهش باید بنفش بشه، هدف هم همین‌طور.',
      en: 'A drop of purple paint runs down the wall, all the way to the target. Its whole way has to turn purple, and so does the target itself.',
    },
    hint: league3Solution(`
      while not on_target:
          paint("purple"); forward()
      paint("purple")
    `),
    world: drawnMap(`
      v...
      ....
      ..~.
      ..~.
      ....
      *...
    `),
    goal: { kind: 'paintTilesAt', positions: columnCells(0, 0, 5), color: 'purple' },
    constraints: { requiresLoop: true, requiresWhile: true },
    allowedCommands: ['forward', 'paint'],
  },
  {
    id: 'w3-16c',
    title: { fa: 'ماشین برقی شهربازی', en: 'The bumper car' },
    concept: {
      fa: 'چالش هفته — یه حلقه می‌پیچه تا راه باز بشه، یکی می‌ره تا راه بسته بشه.',
      en: 'Challenge of the week — one loop turns until the way is clear, the other drives until it is not.',
    },
    description: {
      fa: 'ماشین از همون اول رو به دیواره. سه بار «بپیچ و برو» می‌رسونتش به هدف. ولی این بار برنامه‌ات نه تعداد پیچ‌ها رو بگه، نه تعداد قدم‌ها رو.',
      en: 'The car faces a wall from the very beginning. Turn and drive, three times over, and it is on the target. But this time, your program may say neither how many turns nor how many steps.',
    },
    hint: league3Solution(`
      for i in range(3):
          while front_is_wall:
              right()
          while front_is_clear:
              forward()
    `),
    world: drawnMap(`
      ^...#
      .....
      .....
      #*...
      ...#.
    `),
    goal: { kind: 'reachTarget' },
    constraints: { requiresLoop: true },
    allowedCommands: ['forward', 'turnLeft', 'turnRight'],
  },
  {
    id: 'w3-17a',
    title: { fa: 'خط دوچرخه', en: 'The bicycle lane' },
    concept: {
      fa: 'قلم‌مو — بعد از «شروع_رنگ»، هر خونه‌ای که بکسی بره روش رنگ می‌شه.',
      en: 'The brush — after "start_paint", every tile that Bexi drives onto gets painted.',
    },
    description: {
      fa: 'وسط آب یه خط آبی برای دوچرخه‌ها بکش، از این‌جا تا صخره‌ها. قلم‌مو رو یه بار بذار زمین و برو؛ دیگه «رنگ_کن» لازم نیست.',
      en: 'Paint a blue lane for bicycles across the water, from here to the rocks. Put the brush down once and drive: you need no "paint" any more.',
    },
    hint: league3Solution(`
      start_paint("blue")
      while front_is_clear:
          forward()
    `),
    world: drawnMap(`
      ~~~~~~~r
      >......r
      ~~~~~~~r
    `),
    goal: { kind: 'paintTilesAt', positions: rowCells(1, 0, 6), color: 'blue' },
    constraints: { requiresWhile: true },
  },
  {
    id: 'w3-17b',
    title: { fa: 'شیلنگ باغ', en: 'The garden hose' },
    concept: {
      fa: 'قلم‌مو سر پیچ — پیچیدن قلم‌مو رو بلند نمی‌کنه؛ رنگ بعد از گوشه ادامه داره.',
      en: 'The brush at corners — a turn does not lift it, so the paint goes on after the bend.',
    },
    description: {
      fa: 'یه شیلنگ سبز از این‌جا تا دیوار ته حیاط بکش و بعد کنار دیوار ببرش پایین، تا جایی که راه هست. قدم‌ها رو نشمر.',
      en: 'Lay a green hose from here to the wall at the end of the yard. Then take it down along the wall, as far as it will go. There is no need to count steps.',
    },
    hint: league3Solution(`
      start_paint("green")
      while front_is_clear:
          forward()
      right()
      while front_is_clear:
          forward()
    `),
    world: drawnMap(
      `
      >....#
      .....#
      .###.#
      .....#
      V....#
      `,
      { signs: { V: 'vase' } },
    ),
    goal: {
      kind: 'paintTilesAt',
      positions: [...rowCells(0, 0, 4), ...columnCells(4, 1, 4)],
      color: 'green',
    },
    constraints: { requiresLoop: true },
  },
  {
    id: 'w3-17c',
    title: { fa: 'آهن‌ربای آبی', en: 'The blue magnet' },
    concept: {
      fa: 'چالش هفته — «شروع_رنگ» خونه‌ی زیر پات رو هم همون لحظه رنگ می‌کنه.',
      en: 'Challenge of the week — "start_paint" also paints the tile under Bexi, and does so at once.',
    },
    description: {
      fa: 'یه آهن‌ربای آبی دور گلدون و سبد بکش: ردیف بالا، ستون آخر و ردیف پایین. می‌تونی فقط با یه دستور رنگ و بدون هیچ عددی؟',
      en: 'Draw a blue magnet around the vase and the basket: the top row, the last column and the bottom row. Can you do it with one command for the paint and not a single number?',
    },
    hint: league3Solution(`
      start_paint("blue")
      while front_is_clear:
          forward()
      right()
      while front_is_clear:
          forward()
      right()
      while front_is_clear:
          forward()
    `),
    world: drawnMap(
      `
      >.....
      ..V...
      ...B..
      ......
      `,
      { signs: { V: 'vase', B: 'basket' } },
    ),
    goal: {
      kind: 'paintTilesAt',
      positions: [...rowCells(0, 0, 5), ...columnCells(5, 1, 2), ...rowCells(3, 0, 5)],
      color: 'blue',
    },
    constraints: { requiresLoop: true, requiresWhile: true },
  },
  {
    id: 'w3-18a',
    title: { fa: 'حیاط مادربزرگ', en: "Grandma's yard" },
    concept: {
      fa: 'اگر و وگرنه — توی هر دور یا می‌ری یا می‌پیچی، پس پیچیدن هم یه دور می‌گیره.',
      en: 'If and else — Bexi either steps or turns, so a turn takes a round of its own.',
    },
    description: {
      fa: 'از کنار دیوار حیاط برو تا گوشه‌ی روبه‌رو. هشت قدم راهه، ولی هشت دور کم میاد. پس حلقه‌ات چند دور می‌خواد؟',
      en: 'Drive along the wall of the yard to the opposite corner. It is eight steps away, and yet eight rounds are not enough. So how many rounds does your loop need?',
    },
    hint: league3Solution(`
      for i in range(9):
          if front_is_clear:
              forward()
          else:
              right()
    `),
    world: drawnMap(
      `
      >....
      .....
      ..~..
      .V...
      ....*
      `,
      { signs: { V: 'vase' } },
    ),
    goal: { kind: 'reachTarget' },
    constraints: { requiresLoop: true, requiresIf: true },
    allowedCommands: ['forward', 'turnLeft', 'turnRight'],
  },
  {
    id: 'w3-18b',
    title: { fa: 'خرگوش اون طرف آب', en: 'The rabbit across the water' },
    concept: {
      fa: 'حسگر چپ — «چپ_باز» سمت چپ بکسی رو نگاه می‌کنه، نه سمت چپ نقشه رو.',
      en: 'The sensor on the left — "left_is_clear" looks to Bexi\'s left, not to the left of the map.',
    },
    description: {
      fa: 'فقط از یه جا می‌شه رفت اون طرف آب. بکسی توی هر دور سمت چپش رو نگاه می‌کنه و بعد یه قدم می‌ره، یا به همون طرف یا صاف. شش دور بنویس؛ هفتمی از هدف رد می‌شه.',
      en: 'There is only one place to cross the water. In each round Bexi checks her left side, then takes one step, either that way or straight on. Write six rounds: a seventh would miss the target.',
    },
    hint: league3Solution(`
      for i in range(6):
          if left_is_clear:
              left(); forward()
          else:
              forward()
    `),
    world: drawnMap(
      `
      ....*.R
      ~~~~.~~
      >......
      `,
      { signs: { R: 'rabbit' } },
    ),
    goal: { kind: 'reachTarget' },
    constraints: { requiresLoop: true, requiresIf: true },
    allowedCommands: ['forward', 'turnLeft', 'turnRight'],
  },
  {
    id: 'w3-18c',
    title: { fa: 'گاو وسط مزرعه', en: 'A cow in the middle' },
    concept: {
      fa: 'چالش هفته — برنامه‌ای که عدد نداره، با بزرگ‌تر شدن مزرعه هم خراب نمی‌شه.',
      en: 'Challenge of the week — a program without numbers still works when the farm gets bigger.',
    },
    description: {
      fa: 'راه دور مزرعه می‌پیچه و می‌رسه به هدف، درست بالای سر گاو. حلقه آماده‌ست و تا هدف ادامه داره. بقیه‌ی چالش با توئه: توی هر دور چی بشه؟',
      en: 'The way winds around the farm to the target, just above the cow. The loop is there and runs until the target. The rest of the challenge is yours: what happens in each round?',
    },
    hint: league3Solution(`
      while not on_target:
          if front_is_clear:
              forward()
          else:
              right()
    `),
    starterCode: withNewLine(
      league3Solution(
        `
        while not on_target:
            # write here what Bexi does in each round
        `,
        { 'write here what Bexi does in each round': 'این‌جا بنویس بکسی توی هر دور چی کار کنه' },
      ),
    ),
    world: drawnMap(
      `
      >......
      #..B...
      .....#.
      .......
      .#*....
      ..C.#V.
      .......
      `,
      { signs: { B: 'box', C: 'cow', V: 'vase' } },
    ),
    goal: { kind: 'reachTarget' },
    constraints: { requiresLoop: true, requiresWhile: true, requiresIf: true },
    allowedCommands: ['forward', 'turnLeft', 'turnRight'],
  },
];
