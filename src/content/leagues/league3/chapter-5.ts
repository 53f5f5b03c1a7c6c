import { drawnMap } from '../../../engine/drawn-map.ts';
import { rectOutline } from '../../lessons/shapes.ts';
import type { LeagueLesson } from '../league-lesson.ts';
import { league3Solution, withNewLine } from '../sample-solutions.ts';

/** Variables, sensors that give numbers, and messages that tell what a program does. */
export const CHAPTER_5: readonly LeagueLesson[] = [
  {
    id: 'w3-25a',
    title: { fa: 'دفتر سفر', en: 'The travel log' },
    concept: {
      fa: 'متغیر — یه اسم که عددی رو نگه می‌داره تا هر وقت خواستی بخونیش.',
      en: 'Variables — a name keeps a number, so that you can read it whenever you like.',
    },
    description: {
      fa: 'دفتر سفر با دو تا متغیر باز می‌شه: شش قدم راه و یه جواهر. قبل از راه افتادن چاپشون کن. جواهر رو بردار، برو به هدف و اون‌جا دوباره چاپشون کن.',
      en: 'The travel log opens with two variables: a way of six steps, and one gem. Print them before you set out. Fetch the gem, reach the target and print them once more.',
    },
    hint: league3Solution(
      `
      steps = 6
      gems = 1
      print("ahead:", steps, "steps,", gems, "gem")

      forward(2); pick_up()
      forward(2); left(); forward(2)

      print("done:", steps, "steps,", gems, "gem")
      `,
      {
        steps: 'قدم',
        gems: 'جواهر',
        'ahead:': 'در پیش:',
        'done:': 'تموم شد:',
        'steps,': 'قدم،',
        gem: 'جواهر',
      },
    ),
    starterCode: withNewLine(
      league3Solution(
        `
        steps = 6
        gems = 1
        `,
        { steps: 'قدم', gems: 'جواهر' },
      ),
    ),
    world: drawnMap(`
      ~~....
      .~~.*.
      ......
      >.g...
    `),
    goal: { kind: 'reachTargetAndCollect' },
  },
  {
    id: 'w3-25b',
    title: { fa: 'کامیون وسط راه', en: 'A lorry in the way' },
    concept: {
      fa: 'متغیر توی شرط — عددی که بالای برنامه نوشتی می‌گه کدوم شاخه اجرا بشه.',
      en: 'Variables in conditions — the number at the top of the program decides which branch runs.',
    },
    description: {
      fa: 'هم از بالای کامیون می‌شه رد شد، هم از پایینش. هر دو راه رو بنویس و بذار یه متغیر انتخاب کنه. بعد عددش رو عوض کن و دوباره اجرا کن.',
      en: 'You can pass the lorry above or below. Write both ways and let a variable choose between them. Then change its number and run the program again.',
    },
    hint: league3Solution(
      `
      way = 1
      print("taking way", way)

      if way == 1:
          left(); forward()
          right(); forward(6)
          right(); forward()
      else:
          right(); forward()
          left(); forward(6)
          left(); forward()
      `,
      { way: 'راه', 'taking way': 'می‌رم از راه' },
    ),
    world: drawnMap(`
      .ttt...
      .......
      >.####*
      .......
    `),
    goal: { kind: 'reachTarget' },
    constraints: { requiresIf: true },
  },
  {
    id: 'w3-25c',
    title: { fa: 'بعد از تونل', en: 'Out of the tunnel' },
    concept: {
      fa: 'چالش هفته — تنظیم‌ها رو بالای برنامه بذار تا برای سفر بعدی فقط همون‌ها عوض بشن.',
      en: 'Challenge of the week — keep the settings at the top, and the next trip changes nothing else.',
    },
    description: {
      fa: 'بعد از تونل دو تا راه به هدف می‌رسه. یه متغیر بگه از کدوم بری، یکی هم بگه جای جواهر سبز بشه یا نه. امتحانشون کن: هر چهار حالت باید به هدف برسن.',
      en: 'Beyond the tunnel, two ways lead to the target. One variable chooses the way, another says whether the tile of the gem turns green. Try them out: all four cases have to reach the target.',
    },
    hint: league3Solution(
      `
      way = 1
      mark = 1
      print("way", way, "mark", mark)

      forward(3); pick_up()
      if mark == 1:
          paint("green")

      if way == 1:
          forward(3); left(); forward(2)
      else:
          forward(2); left(); forward(2)
          right(); forward()
      `,
      { way: 'راه', mark: 'نشونه' },
    ),
    world: drawnMap(`
      ......*
      ..###..
      >..g...
      ..###..
      .......
    `),
    goal: { kind: 'reachTargetAndCollect' },
    constraints: { requiresIf: true },
  },
  {
    id: 'w3-26a',
    title: { fa: 'تابلوی امتیاز', en: 'The scoreboard' },
    concept: {
      fa: 'شمارنده — عدد خودش زیاد نمی‌شه؛ بعد از هر جواهر مقدار تازه رو بنویس.',
      en: 'Counters — the number does not grow by itself. After every gem, write its new value.',
    },
    description: {
      fa: 'بازی با امتیاز صفر شروع می‌شه و سر راه هدف دو تا جواهره. بعد از هر کدوم تابلو رو عوض کن و چاپش کن. آخر بازی نتیجه رو هم اعلام کن.',
      en: 'The game opens with a score of 0, and two gems lie on the way to the target. After each of them, change the score and print it. At the end, announce the result.',
    },
    hint: league3Solution(
      `
      score = 0
      print("score:", score)

      forward(2); pick_up()
      score = 1
      print("score:", score)

      forward(3); pick_up()
      score = 2
      print("score:", score)

      forward(2)
      print("final score:", score)
      `,
      { score: 'امتیاز', 'score:': 'امتیاز:', 'final score:': 'امتیاز آخر:' },
    ),
    starterCode: withNewLine(league3Solution('score = 0', { score: 'امتیاز' })),
    world: drawnMap(`
      ...~~...
      >.g..g.*
      ........
    `),
    goal: { kind: 'reachTargetAndCollect' },
  },
  {
    id: 'w3-26b',
    title: { fa: 'نمونه‌برداری از رود', en: 'Samples from the stream' },
    concept: {
      fa: 'گزارش آخر — شمارنده چیزی رو یادشه که دیگه روی نقشه نیست.',
      en: 'The final report — a counter remembers what can no longer be seen on the map.',
    },
    description: {
      fa: 'یه نمونه این طرف آبه و دو تا اون طرف. همه رو سر راه هدف بردار و بشمر. آخر کار گزارش بده که روی هم چند تا شد.',
      en: 'One sample is on this side of the stream, two are on the other. Pick them up on your way to the target, and keep count. At the end, report how many there were.',
    },
    hint: league3Solution(
      `
      samples = 0
      print("samples:", samples)

      forward(2); pick_up()
      samples = 1
      print("samples:", samples)

      forward(2); left(); forward(2); pick_up()
      samples = 2
      print("samples:", samples)

      forward(2); right(); forward(); pick_up()
      samples = 3
      print("samples:", samples)

      forward()
      print("report:", samples, "samples")
      `,
      { samples: 'نمونه', 'samples:': 'نمونه:', 'report:': 'گزارش:' },
    ),
    world: drawnMap(`
      ..~~.g*
      ...~...
      ...~g..
      ...~...
      >.g....
    `),
    goal: { kind: 'reachTargetAndCollect' },
  },
  {
    id: 'w3-27a',
    title: { fa: 'جی‌پی‌اس بکسی', en: "Bexi's GPS" },
    concept: {
      fa: 'شماره‌ی ستون — «positionX» ستون بکسی رو می‌گه و از صفر شروع می‌شه.',
      en: 'The number of the column — "positionX" tells where Bexi is, counted from 0.',
    },
    description: {
      fa: 'هدف رو توی ستون ۸ گذاشته‌ن. تا وقتی جی‌پی‌اس کمتر از ۸ نشون می‌ده، بکسی یه قدم دیگه می‌ره. چرا با «کمتر از ۸» درست روی خود ۸ وایمیسته؟',
      en: 'The target is in column 8. While the GPS shows less than 8, Bexi takes another step. Why does "less than 8" stop her exactly on 8?',
    },
    hint: league3Solution(
      `
      print("looking for column 8")
      while positionX < 8:
          forward()
      print("column 8 reached")
      `,
      { 'looking for column 8': 'دنبال ستون ۸', 'column 8 reached': 'رسیدم به ستون ۸' },
    ),
    starterCode: withNewLine(
      league3Solution(
        `
        print("looking for column 8")
        while positionX < 8:
        `,
        { 'looking for column 8': 'دنبال ستون ۸' },
      ),
    ),
    world: drawnMap(`
      ....~~...
      >.......*
      ....~~...
    `),
    goal: { kind: 'reachTarget' },
    constraints: { requiresLoop: true, requiresWhile: true },
  },
  {
    id: 'w3-27b',
    title: { fa: 'ستون ۶، ردیف ۴', en: 'Column 6, row 4' },
    concept: {
      fa: 'شماره‌ی ردیف — «positionY» از پایین می‌شمره و هر چی بالاتر بری بیشتر می‌شه.',
      en: 'The number of the row — "positionY" counts from the bottom and grows as Bexi drives up.',
    },
    description: {
      fa: 'نشونی بسته رو داری: ستون ۶، ردیف ۴. ته ردیف پایین آبه، پس یه ستون زودتر بپیچ به بالا. قدم نشمر؛ هر تکه رو تا وقتی برو که شماره‌اش درست بشه.',
      en: 'Your parcel goes to column 6, row 4. There is water at the end of the bottom row, so drive up one column early. Count no steps: drive each part until its number is correct.',
    },
    hint: league3Solution(
      `
      print("to column 5")
      while positionX < 5:
          forward()

      left()
      print("to row 4")
      while positionY < 4:
          forward()

      right()
      print("to column 6")
      while positionX < 6:
          forward()

      print("delivered")
      `,
      {
        'to column 5': 'تا ستون ۵',
        'to row 4': 'تا ردیف ۴',
        'to column 6': 'تا ستون ۶',
        delivered: 'بسته رسید',
      },
    ),
    world: drawnMap(`
      tt.....
      ......*
      .......
      ..##...
      ..##..~
      >.....~
    `),
    goal: { kind: 'reachTarget' },
    constraints: { requiresLoop: true, requiresWhile: true },
  },
  {
    id: 'w3-27c',
    title: { fa: 'حسگر پارک', en: 'The parking sensor' },
    concept: {
      fa: 'چالش هفته — «جلو_فاصله» خونه‌های باز جلوی بکسی رو می‌شمره؛ صفر یعنی بسته‌ست.',
      en: 'Challenge of the week — "distanceFront" counts the free tiles ahead, and 0 means blocked.',
    },
    description: {
      fa: 'ماشین‌ها با حسگر پارک می‌فهمن تا مانع بعدی چقدر مونده. این چالش رو فقط با همین حسگر برو. سه تا جواهر سر راهه، و از هر تکه‌ی راه یه پیام بده.',
      en: 'With a parking sensor, a car knows how far it is to the next obstacle. Drive this challenge by such a sensor alone. Pick up three gems on the way, and print a message on every leg.',
    },
    hint: league3Solution(
      `
      print("first leg")
      while distanceFront > 0:
          forward()
          if on_item:
              pick_up()
              print("a gem")

      left()
      print("second leg")
      while distanceFront > 0:
          forward()
          if on_item:
              pick_up()
              print("a gem")

      right()
      print("last leg")
      while distanceFront > 0:
          forward()

      print("parked")
      `,
      {
        'first leg': 'تکه‌ی اول',
        'second leg': 'تکه‌ی دوم',
        'last leg': 'تکه‌ی آخر',
        'a gem': 'یه جواهر',
        parked: 'پارک شد',
      },
    ),
    world: drawnMap(`
      .......*
      .....#..
      ......g.
      ........
      ........
      >.g..g.#
    `),
    goal: { kind: 'reachTargetAndCollect' },
    constraints: { requiresLoop: true, requiresWhile: true },
  },
  {
    id: 'w3-28a',
    title: { fa: 'کلید رو برداشتی؟', en: 'Have you got the key?' },
    concept: {
      fa: 'پرچم — متغیری که فقط ۰ یا ۱ می‌شه و یادش می‌مونه چیزی اتفاق افتاده یا نه.',
      en: 'Flags — a variable that is only ever 0 or 1 remembers whether something has happened.',
    },
    description: {
      fa: 'جواهر این راهرو کلید دره. پرچم صفره تا وقتی کلید رو برداری، بعد می‌شه یک. ته راهرو فقط اگه پرچم یک بود بپیچ به طرف هدف.',
      en: 'The gem in this corridor is the key to the door. The flag is 0 until you pick it up, then it becomes 1. At the end, turn towards the target only if the flag is 1.',
    },
    hint: league3Solution(
      `
      key = 0

      while front_is_clear:
          forward()
          if on_item:
              pick_up()
              key = 1

      print("key:", key)
      if key == 1:
          left(); forward()
          print("the door is open")
      `,
      { key: 'کلید', 'key:': 'کلید:', 'the door is open': 'در باز شد' },
    ),
    starterCode: withNewLine(league3Solution('key = 0', { key: 'کلید' })),
    world: drawnMap(`
      ......*
      >..g...
      ..~~~..
    `),
    goal: { kind: 'reachTargetAndCollect' },
    constraints: { requiresIf: true },
  },
  {
    id: 'w3-28b',
    title: { fa: 'رد پای خودت', en: 'Your own tracks' },
    concept: {
      fa: 'رنگ به جای حافظه — خونه‌ی رنگی یعنی «قبلاً این‌جا بودم».',
      en: 'Paint as memory — a painted tile says: I have been here before.',
    },
    description: {
      fa: 'دور دیوارها رو آبی کن و وقتی رسیدی به رد خودت، وایسا. خونه‌ی اول رو قبل از حلقه رنگ کن و ازش برو بیرون. وگرنه حلقه شروع نشده تموم می‌شه.',
      en: 'Paint a blue line around the walls and stop when you meet your own tracks. Paint the first tile before the loop and drive off it. Otherwise the loop is over before it has begun.',
    },
    hint: league3Solution(
      `
      paint("blue"); forward()

      while not on_paint:
          paint("blue")
          if front_is_wall:
              right()
          forward()

      print("once around")
      `,
      { 'once around': 'یه دور کامل' },
    ),
    world: drawnMap(`
      >....
      .###.
      .###.
      .###.
      .....
    `),
    goal: { kind: 'paintTilesAt', positions: rectOutline(0, 0, 5, 5), color: 'blue' },
    constraints: { requiresIf: true },
  },
  {
    id: 'w3-28c',
    title: { fa: 'شیفت نظافت', en: 'The cleaning shift' },
    concept: {
      fa: 'چالش هفته — دو تا پرچم یعنی دو تا «اگر» تو در تو.',
      en: 'Challenge of the week — two flags take two ifs, one inside the other.',
    },
    description: {
      fa: 'چالش این هفته درازه: دو تا راهرو رو با قلم‌مو برو و جواهرهاشون رو بردار. هر راهرو که تموم شد پرچمش رو یک کن. فقط با هر دو پرچم برو به هدف.',
      en: 'A long challenge: go through two corridors with the brush and pick up the gems. When a corridor is done, set its flag to 1. Go to the target only if both flags are up.',
    },
    hint: league3Solution(
      `
      first = 0
      second = 0

      start_paint("blue")
      while front_is_clear:
          forward()
          if on_item:
              pick_up()
      stop_paint()
      first = 1

      right(2); forward()
      right(); forward(2)
      left()

      start_paint("blue")
      while front_is_clear:
          forward()
          if on_item:
              pick_up()
      stop_paint()
      second = 1

      right(2); forward(6)
      left(); forward(2)
      if first == 1:
          if second == 1:
              right(); forward()
              print("both corridors are clean")
      `,
      { first: 'اول', second: 'دوم', 'both corridors are clean': 'هر دو راهرو تمیز شد' },
    ),
    world: drawnMap(`
      .......*
      ######.#
      ...g....
      ######.#
      >.g.....
    `),
    goal: { kind: 'reachTargetAndCollect' },
  },
  {
    id: 'w3-29a',
    title: { fa: 'گزارش زنده', en: 'Live on the radio' },
    concept: {
      fa: 'ردیابی — آخرین پیامی که چاپ شده نشون می‌ده برنامه تا کجا رسیده.',
      en: 'Tracing — the last message that was printed shows how far the program has come.',
    },
    description: {
      fa: 'مثل گزارشگر رادیو، سر هر تکه‌ی راه بگو بکسی داره کجا می‌ره. سه تا تکه‌ست و هر کدوم تا وقتی راه بازه ادامه داره.',
      en: 'Be the reporter: at the head of each part of the way, say where Bexi is going. There are three parts, and each lasts as long as the way is clear.',
    },
    hint: league3Solution(
      `
      print("along the water")
      while front_is_clear:
          forward()

      left()
      print("up to the top")
      while front_is_clear:
          forward()

      right()
      print("the last stretch")
      while front_is_clear:
          forward()

      print("she is there")
      `,
      {
        'along the water': 'به طرف آب',
        'up to the top': 'رو به بالا',
        'the last stretch': 'تکه‌ی آخر',
        'she is there': 'رسید به هدف',
      },
    ),
    starterCode: withNewLine(
      league3Solution('print("along the water")', { 'along the water': 'به طرف آب' }),
    ),
    world: drawnMap(`
      .......*
      ........
      ....~~..
      >...~~..
    `),
    goal: { kind: 'reachTarget' },
    constraints: { requiresLoop: true, requiresWhile: true },
  },
  {
    id: 'w3-29b',
    title: { fa: 'جعبه‌ی سیاه', en: 'The black box' },
    concept: {
      fa: 'پیام توی هر شاخه — این‌جوری می‌بینی شرط کجا درست بوده و کجا نه.',
      en: 'A message in each branch — it shows you where the condition was true and where it was not.',
    },
    description: {
      fa: 'جعبه‌ی سیاه هواپیما همه‌چیز رو ثبت می‌کنه. تو هم بعد از هر قدم یه پیام چاپ کن، یکی برای جواهر و یکی برای خونه‌ی خالی. بعد پیام‌ها رو با نقشه مقایسه کن.',
      en: 'The black box of an aeroplane records everything. After each step, print a message, too: one for a gem, another for an empty tile. Then compare the messages with the map.',
    },
    hint: league3Solution(
      `
      while front_is_clear:
          forward()
          if on_item:
              pick_up()
              print("gem")
          else:
              print("empty")

      print("end of the record")
      `,
      { gem: 'جواهر', empty: 'خالی', 'end of the record': 'پایان ضبط' },
    ),
    world: drawnMap(`
      ...~~...
      >.g..g..
      ...~~...
    `),
    goal: { kind: 'collectAllItems' },
    constraints: { requiresIf: true },
  },
  {
    id: 'w3-29c',
    title: { fa: 'آسانسور خرابه', en: 'The lift is broken' },
    concept: {
      fa: 'چالش هفته — پیام سر هر تکه می‌گه باگ کجاست، شمارنده می‌گه کدوم جواهر.',
      en: 'Challenge of the week — messages tell on which leg the bug is, and the counter at which gem.',
    },
    description: {
      fa: 'آسانسور خرابه، پس از پله برو: سه تا طبقه، توی هر کدوم یه جواهر. این چالش سی تا دستور داره. پس سر هر تکه‌ی راه پیام بده و بعد از هر جواهر شمارنده رو چاپ کن.',
      en: 'The lift is broken, so take the stairs: three floors, with a gem on each. This challenge takes some thirty commands. Print a message on every leg, and the count after every gem.',
    },
    hint: league3Solution(
      `
      gems = 0

      print("first floor")
      while front_is_clear:
          forward()
          if on_item:
              pick_up()
              gems = 1
              print("gems:", gems)

      print("up the stairs")
      right(); forward(2); right()

      print("second floor")
      while front_is_clear:
          forward()
          if on_item:
              pick_up()
              gems = 2
              print("gems:", gems)

      print("up the stairs again")
      left(); forward(2); left()

      print("third floor")
      while front_is_clear:
          forward()
          if on_item:
              pick_up()
              gems = 3
              print("gems:", gems)
      `,
      {
        gems: 'جواهر',
        'gems:': 'جواهر:',
        'first floor': 'طبقه‌ی اول',
        'second floor': 'طبقه‌ی دوم',
        'third floor': 'طبقه‌ی سوم',
        'up the stairs': 'بالا رفتن از پله',
        'up the stairs again': 'باز هم پله',
      },
    ),
    world: drawnMap(`
      *...g..
      ######.
      ...g...
      .######
      ...g..<
    `),
    goal: { kind: 'reachTargetAndCollect' },
    constraints: { requiresIf: true },
  },
  {
    id: 'w3-30a',
    title: { fa: 'کنار دیوار شهر', en: 'Along the town wall' },
    concept: {
      fa: 'شمارنده توی حلقه — «وگرنه اگر» نمی‌ذاره یه جواهر دو بار حساب بشه.',
      en: 'A counter in a loop — "elif" keeps one gem from being counted two times.',
    },
    description: {
      fa: 'کنار دیوار برو و جواهرها رو بشمر، ولی شمارنده این بار توی حلقه‌ست: صفر بود یک بشه، یک بود دو. اگه دو تا «اگر» جدا بنویسی، جواهر اول دو تا حساب می‌شه. چرا؟',
      en: 'Drive along the wall and count the gems, this time inside a loop: 0 becomes 1, and 1 becomes 2. With two separate ifs, the first gem would count as two. Why?',
    },
    hint: league3Solution(
      `
      gems = 0

      while front_is_clear:
          forward()
          if on_item:
              pick_up()
              if gems == 0:
                  gems = 1
              elif gems == 1:
                  gems = 2
              print("gems:", gems)

      left()
      while front_is_clear:
          forward()

      if gems == 2:
          print("none is missing")
      `,
      { gems: 'جواهر', 'gems:': 'جواهر:', 'none is missing': 'هیچ‌کدوم جا نمونده' },
    ),
    starterCode: withNewLine(league3Solution('gems = 0', { gems: 'جواهر' })),
    world: drawnMap(`
      ........*
      ########.
      >.g..g...
      .........
    `),
    goal: { kind: 'reachTargetAndCollect' },
    constraints: { requiresLoop: true, requiresIf: true },
  },
  {
    id: 'w3-30b',
    title: { fa: 'جزیره‌ی بی‌نقشه', en: 'An island without a map' },
    concept: {
      fa: 'همه با هم — حسگر می‌گه تا کجا، شرط می‌گه چی، شمارنده می‌گه چند تا.',
      en: 'All together — sensors say how far, conditions say what, and the counter says how many.',
    },
    description: {
      fa: 'این جزیره نقشه نداره، پس نمی‌تونی هیچ فاصله‌ای رو بنویسی. سه تکه راه برو، جواهرها رو جمع کن و سر هدف بگو چند تا شد.',
      en: 'Nobody has a map of this island, so you cannot write down a single distance. Drive three legs, collect the gems and report on the target how many there were.',
    },
    hint: league3Solution(
      `
      gems = 0

      print("along the beach")
      while distanceFront > 0:
          forward()
          if on_item:
              pick_up()
              if gems == 0:
                  gems = 1
              elif gems == 1:
                  gems = 2
              print("gems:", gems)

      left()
      print("across the island")
      while distanceFront > 0:
          forward()
          if on_item:
              pick_up()
              gems = 3
              print("gems:", gems)

      right()
      print("to the far shore")
      while distanceFront > 0:
          forward()

      print("found in all:", gems)
      `,
      {
        gems: 'جواهر',
        'gems:': 'جواهر:',
        'along the beach': 'کنار ساحل',
        'across the island': 'از وسط جزیره',
        'to the far shore': 'تا ساحل روبه‌رو',
        'found in all:': 'روی هم:',
      },
    ),
    world: drawnMap(`
      ......*
      tt.g...
      ....#..
      ....#..
      >g.g#~~
    `),
    goal: { kind: 'reachTargetAndCollect' },
    constraints: { requiresIf: true },
  },
];
