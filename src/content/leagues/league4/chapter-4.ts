import { drawnMap } from '../../../engine/drawn-map.ts';
import { checkerCells, rectFill, rectOutline } from '../../lessons/shapes.ts';
import type { LeagueLesson } from '../league-lesson.ts';
import { league4Solution } from '../sample-solutions.ts';
import { drawnPattern } from './drawn-pattern.ts';

/** Memory: colours on the floor, then variables that are 0 or 1. */
export const CHAPTER_4: readonly LeagueLesson[] = [
  {
    id: 'w4-19a',
    title: { fa: 'باستان‌شناس', en: 'The archaeologist' },
    concept: {
      fa: 'رنگ یعنی خبر — قرمز قانونه و سبز استثنا، پس فقط استثناها یه «اگر» می‌خوان.',
      en: 'Colours carry news — red is the rule and green the exception, so only the exceptions need an "if".',
    },
    description: {
      fa: 'باستان‌شناس هیچ چیزی رو برنمی‌داره، فقط جاش رو علامت می‌زنه. هر خونه‌ای که جواهر داره باید سبز بشه و بقیه‌ی ردیف قرمز. لازم نیست برای هر خونه بین دو تا رنگ انتخاب کنی. یه رنگ رو همیشه بزن و فقط بعضی جاها عوضش کن.',
      en: 'An archaeologist takes nothing away. She marks the place where it lies. In this row, each tile with a gem turns green, all the others red. You need not choose between two colours on every tile. Use one of them everywhere and change it only in some places.',
    },
    hint: league4Solution(`
      start_paint("red")
      while front_is_clear:
          if on_item:
              paint("green")
          forward()
    `),
    world: drawnMap(`
      ........
      >.g.gg..
      ........
    `),
    goal: {
      kind: 'paintPattern',
      cells: drawnPattern(`
        ........
        RRGRGGRR
        ........
      `),
      exact: true,
    },
    allowedCommands: ['forward', 'turnLeft', 'turnRight', 'paint'],
  },
  {
    id: 'w4-19b',
    title: { fa: 'سنگ رنگی سر دوراهی', en: 'The painted stone' },
    concept: {
      fa: 'تابلوی راه — برنامه هر دو جواب رو بلده و نقشه یکی رو انتخاب می‌کنه.',
      en: 'A signpost — the program knows both answers, and the map chooses one of them.',
    },
    description: {
      fa: 'کوهنوردها با رنگ به هم خبر می‌دن: سنگ سبز سر دوراهی یعنی راست، بدون رنگ یعنی چپ. برنامه‌ای بنویس که تابلو رو بخونه و خودش تصمیم بگیره. فردا شاید یکی رنگ رو پاک کنه و هدف بره اون طرف. برنامه‌ات باز هم باید درست بره.',
      en: 'Hikers leave each other messages in paint: a green stone at a fork means right, no paint means left. Write a program that reads the sign and decides. Tomorrow the paint may be gone and the target on the other side. Your program should still get there.',
    },
    hint: league4Solution(`
      forward()
      if on_green:
          right()
      else:
          left()
      forward(2)
    `),
    world: drawnMap(
      `
      #####
      ..G.*
      ##^##
      `,
      { signs: { G: 'green' } },
    ),
    goal: { kind: 'reachTarget' },
    constraints: { requiresIf: true },
    allowedCommands: ['forward', 'turnLeft', 'turnRight'],
  },
  {
    id: 'w4-19c',
    title: { fa: 'راهی که خودش حرف می‌زنه', en: 'The talking trail' },
    concept: {
      fa: 'چالش هفته — وقتی پیچ‌ها روی زمین نوشته شدن، توی برنامه فقط معنی رنگ‌ها می‌مونه.',
      en: 'Challenge of the week — with the turns written on the floor, the program holds only what the colours mean.',
    },
    description: {
      fa: 'این برنامه راه رو از حفظ بلده و فقط به درد همین نقشه می‌خوره. ولی جواب این چالش روی زمین نوشته شده: سبز یعنی به راست بپیچ، قرمز یعنی به چپ. دو تا جواهر هم سر راهه. اگه کسی علامت‌ها رو جابه‌جا کنه، چند خط از برنامه‌ات عوض می‌شه؟',
      en: 'This program knows the way by heart, so it is good for this map alone. But the answer to this challenge is written on the floor: green means turn right, red means turn left. Two gems lie on the way as well. If somebody moves the marks, how many lines of your program have to change?',
    },
    starterCode: league4Solution(
      `
      # this route fits only this map
      forward(2)
      pick_up()
      forward()
      right()
      forward(3)
      left()
      forward()
      pick_up()
      forward()
      right()
      forward(2)
      `,
      { 'this route fits only this map': 'این راه فقط به همین نقشه می‌خوره' },
    ),
    hint: league4Solution(`
      while not on_target:
          forward()
          if on_item:
              pick_up()
          elif on_green:
              right()
          elif on_red:
              left()
    `),
    world: drawnMap(
      `
      >.gG..
      ......
      ......
      ...RgG
      ......
      .....*
      `,
      { signs: { G: 'green', R: 'red' } },
    ),
    goal: { kind: 'reachTargetAndCollect' },
    constraints: { requiresIf: true },
    allowedCommands: ['forward', 'turnLeft', 'turnRight', 'pickUp'],
  },
  {
    id: 'w4-20a',
    title: { fa: 'خط قرمز', en: 'The red line' },
    concept: {
      fa: 'دیواری که فقط توی برنامه‌ست — بکسی از رنگ رد می‌شه، مگه این‌که تو نذاری.',
      en: 'A wall that exists only in the program — Bexi can cross paint unless you forbid it.',
    },
    description: {
      fa: 'خط قرمز دیوار نیست و بکسی اگه بخواد ازش رد می‌شه. ولی تو بهش بگو که جلوی خط وایسه، هر جای راه که باشه. «روی_قرمز» این‌جا دیر خبر می‌ده. کدوم حسگر زودتر می‌بینه؟',
      en: 'A red line is no wall: Bexi could drive across it. But tell her to stop in front of the line, wherever it is. Here, "on_red" would tell her too late. Which sensor sees the line in time?',
    },
    hint: league4Solution(`
      while not front_is_red:
          forward()
    `),
    world: drawnMap(
      `
      .....R.
      >...*R.
      .....R.
      `,
      { signs: { R: 'red' } },
    ),
    goal: { kind: 'reachTarget' },
    allowedCommands: ['forward', 'turnLeft', 'turnRight'],
  },
  {
    id: 'w4-20b',
    title: { fa: 'رنگ خیس', en: 'Wet paint' },
    concept: {
      fa: 'رد خودت، دیوار خودت — با یه شرط اضافه، بکسی روی رنگ تازه نمی‌ره و بعد از یه دور وایمیسته.',
      en: 'Her trail is her wall — with one more condition, Bexi keeps off the fresh paint and stops after one lap.',
    },
    description: {
      fa: 'دور ساختمون رو آبی کن، ولی حواست باشه: رنگ خیسه و بکسی نباید دوباره روش بره. چند دور حلقه لازمه؟ لازم نیست دقیق بشمری. وقتی یه دور کامل زد، جلوش رنگه، سمت راستش دیوار، و دیگه جایی نمی‌ره.',
      en: 'Paint a blue lap around the building. But take care: the paint is wet, and Bexi must not drive over it again. How many rounds does the loop need? There is no need to count exactly. After one lap there is paint ahead and a wall on her right, so she stays where she is.',
    },
    hint: league4Solution(`
      start_paint("blue")
      repeat 20:
          if front_is_blue:
              right()
          elif front_is_clear:
              forward()
          else:
              right()
    `),
    world: drawnMap(`
      >....
      .###.
      .###.
      .###.
      .....
    `),
    goal: { kind: 'paintTilesAt', positions: rectOutline(0, 0, 5, 5), color: 'blue' },
    constraints: { requiresLoop: true, requiresIf: true },
    allowedCommands: ['forward', 'turnLeft', 'turnRight', 'paint'],
  },
  {
    id: 'w4-20c',
    title: { fa: 'گیر افتاده وسط رنگ', en: 'Painted into a corner' },
    concept: {
      fa: 'چالش هفته — ساختمون رو بردار و همون برنامه، بی‌اون‌که چیزی ازش عوض بشه، مارپیچ می‌کشه.',
      en: 'Challenge of the week — take the building away, and the very same program draws a spiral.',
    },
    description: {
      fa: 'ساختمون وسط زمین رو برداشتن. برنامه‌ی رنگ خیس رو همین‌جا اجرا کن، فقط با دورهای بیشتر. ولی چالش با حدس زدن شروع می‌شه: بعد از دور اول، بکسی کجا می‌ره؟ و آخرش روی کدوم خونه گیر می‌افته؟',
      en: 'The building in the middle has been taken away. Run your program for the wet paint again, only with more rounds. But the challenge begins with a guess: where does Bexi go after the first lap? And on which tile does she end up, with wet paint on every side?',
    },
    hint: league4Solution(`
      start_paint("blue")
      repeat 32:
          if front_is_blue:
              right()
          elif front_is_clear:
              forward()
          else:
              right()
    `),
    world: drawnMap(`
      >....
      .....
      .....
      .....
      .....
    `),
    goal: { kind: 'paintTilesAt', positions: rectFill(0, 0, 5, 5), color: 'blue' },
    constraints: { requiresLoop: true },
    allowedCommands: ['forward', 'turnLeft', 'turnRight', 'paint'],
  },
  {
    id: 'w4-21a',
    title: { fa: 'یادداشت کف دست', en: 'A note on your hand' },
    concept: {
      fa: 'متغیر — جواب حسگر رو نگه می‌داره، حتی وقتی چیزی که دیده بود دیگه نیست.',
      en: 'A variable — it keeps what a sensor said, even when the thing it saw is gone.',
    },
    description: {
      fa: 'بکسی روی یه خونه‌ی سبزه که یعنی «آخرش بپیچ به راست». ولی همه‌ی راه رو باید آبی کنه، از همین خونه. پس تابلو زیر رنگ گم می‌شه! قبل از رنگ زدن، چیزی رو که روی زمینه یادداشت کن.',
      en: 'Bexi is on a green tile, which means: turn right at the end. But she has to paint her whole way blue, beginning with this very tile. So the sign will be lost under the paint! Take a note of what the floor says before she paints.',
    },
    hint: league4Solution(
      `
      note = 0
      if on_green:
          note = 1
      start_paint("blue")
      forward(4)
      if note:
          right()
      else:
          left()
      forward()
      `,
      { note: 'یادداشت' },
    ),
    world: drawnMap(
      `
      ......
      S.....
      ....*.
      `,
      { signs: { S: ['east', 'green'] } },
    ),
    goal: { kind: 'reachTarget' },
    constraints: { requiresIf: true },
    allowedCommands: ['forward', 'turnLeft', 'turnRight', 'paint'],
  },
  {
    id: 'w4-21b',
    title: { fa: 'پنجره‌ی باز', en: 'The open window' },
    concept: {
      fa: 'یادت بمونه — چیزی که سر راه می‌بینی، وقتی لازمش داری دیگه کنارت نیست.',
      en: 'Keep it in mind — what you see on the way is no longer beside you when you need it.',
    },
    description: {
      fa: 'نشونی اینه: «اگه سمت چپت پنجره‌ی باز دیدی، ته راهرو بپیچ به راست، وگرنه به چپ.» این برنامه تازه ته راهرو دنبال پنجره می‌گرده و اشتباه می‌پیچه. کاری کن که بکسی توی هر قدم نگاه کنه و جواب رو نگه داره.',
      en: 'The directions are: “If you see an open window on your left, turn right at the end of the corridor, else left.” This program looks for the window only at the end and turns the wrong way. Let Bexi look at every step and keep the answer.',
    },
    starterCode: league4Solution(
      `
      # it looks for the window too late
      forward(5)
      seen = 0
      if left_is_clear:
          seen = 1
      forward()
      if seen:
          right()
      else:
          left()
      forward()
      `,
      { 'it looks for the window too late': 'دیر دنبال پنجره می‌گرده', seen: 'دیده' },
    ),
    hint: league4Solution(
      `
      seen = 0
      repeat 5:
          forward()
          if left_is_clear:
              seen = 1
      forward()
      if seen:
          right()
      else:
          left()
      forward()
      `,
      { seen: 'دیده' },
    ),
    world: drawnMap(`
      ##.###.
      >......
      ######*
    `),
    goal: { kind: 'reachTarget' },
    constraints: { requiresIf: true },
    allowedCommands: ['forward', 'turnLeft', 'turnRight'],
  },
  {
    id: 'w4-21c',
    title: { fa: 'گاوصندوق دوکلیده', en: 'A safe with two keys' },
    concept: {
      fa: 'چالش هفته — «اگر» توی «اگر» یعنی هر دو لازمه. یه کلید تنها هیچ دری رو باز نمی‌کنه.',
      en: 'Challenge of the week — an "if" inside an "if" asks for both. One key alone opens nothing.',
    },
    description: {
      fa: 'گاوصندوق ته راهه و این چالش با دو تا کلید باز می‌شه: یه خونه‌ی سبز روی زمین و یه شکاف توی دیوار سمت چپ. فقط اگه بکسی هر دو رو دیده باشه، ته راه به راست می‌پیچه و وارد می‌شه. هر کدوم رو جدا یادت نگه دار.',
      en: 'The safe is at the end of the way, and this challenge opens with two keys: a green tile on the floor and a gap in the wall on the left. Only if Bexi has passed both does she turn right at the end and enter. Remember each of them by itself.',
    },
    hint: league4Solution(
      `
      mark = 0
      gap = 0
      repeat 6:
          forward()
          if on_green:
              mark = 1
          if left_is_clear:
              gap = 1
      forward()
      if mark:
          if gap:
              right()
              forward()
      `,
      { mark: 'علامت', gap: 'شکاف' },
    ),
    world: drawnMap(
      `
      ####.###
      >.G.....
      ~~~~~~~*
      `,
      { signs: { G: 'green' } },
    ),
    goal: { kind: 'reachTarget' },
    constraints: { requiresIf: true },
    allowedCommands: ['forward', 'turnLeft', 'turnRight'],
  },
  {
    id: 'w4-22a',
    title: { fa: 'گاو و خیش', en: 'As the ox ploughs' },
    concept: {
      fa: 'متغیر جهت — ته هر ردیف عوض می‌شه، پس پیچ بعدی همیشه برعکس قبلیه.',
      en: 'A variable for the way — it flips at the end of each row, so the next turn is always the other one.',
    },
    description: {
      fa: 'گاو زمین رو رفت و برگشت شخم می‌زنه: ته یه ردیف به راست دور می‌زنه و ته ردیف بعدی به چپ. یه متغیر بساز که فقط صفر یا یک باشه و نوبت پیچ رو نگه داره. «وگرنه» این‌جا مهمه. اگه به جاش یه «اگر» دوم بنویسی، چی می‌شه؟',
      en: 'An ox ploughs a field back and forth: at the end of one row it turns round to the right, at the end of the next to the left. Make a variable that is only ever 0 or 1 and remembers whose turn it is. The "else" matters here. What would a second "if" do in its place?',
    },
    hint: league4Solution(
      `
      way = 0
      repeat 4:
          repeat 4:
              forward()
              if on_item:
                  pick_up()
          if way:
              left(); forward(); left()
              way = 0
          else:
              right(); forward(); right()
              way = 1
      `,
      { way: 'نوبت' },
    ),
    world: drawnMap(`
      >.g..
      g..g.
      ..g..
      .g...
    `),
    goal: { kind: 'collectAllItems' },
    allowedCommands: ['forward', 'turnLeft', 'turnRight', 'pickUp'],
  },
  {
    id: 'w4-22b',
    title: { fa: 'زمین بی‌اندازه', en: 'A field of any size' },
    concept: {
      fa: 'یه خونه در هر دور — دیوار می‌گه ردیف کی تموم شده و هدف می‌گه کار کی تموم شده.',
      en: 'One tile a round — a wall tells when a row is done, the target tells when the work is done.',
    },
    description: {
      fa: 'همون شخم زدنه، ولی زمین همسایه یه اندازه‌ی دیگه داره. این بار نه ردیف‌ها رو بشمر، نه خونه‌ها رو. توی هر دور حلقه بکسی فقط یه خونه جلو می‌ره یا می‌ره ردیف بعد. هیچ عددی جز صفر و یک لازم نیست.',
      en: "The same ploughing, but the neighbour's field has another size. This time, count neither the rows nor the tiles. In each round of the loop, Bexi moves just one tile ahead or on to the next row. You need no numbers but 0 and 1.",
    },
    hint: league4Solution(
      `
      way = 0
      while not on_target:
          if front_is_clear:
              forward()
          elif way:
              left(); forward(); left()
              way = 0
          else:
              right(); forward(); right()
              way = 1
          if on_item:
              pick_up()
      `,
      { way: 'نوبت' },
    ),
    world: drawnMap(`
      >..g..
      .g....
      .....g
      g.....
      ...g.*
    `),
    goal: { kind: 'reachTargetAndCollect' },
    constraints: { requiresLoop: true, requiresIf: true },
    allowedCommands: ['forward', 'turnLeft', 'turnRight', 'pickUp'],
  },
  {
    id: 'w4-22c',
    title: { fa: 'شطرنج با دو تا کلید', en: 'A chessboard from two switches' },
    concept: {
      fa: 'چالش هفته — یه متغیر ته هر ردیف عوض می‌شه و یکی توی هر قدم. بقیه‌اش خودش درست می‌شه.',
      en: 'Challenge of the week — one variable flips at the end of each row, another at every step. The rest takes care of itself.',
    },
    description: {
      fa: 'زمین رو مثل گاو شخم بزن و یه خونه در میون آبی کن: رنگ، هیچی، رنگ، هیچی. هیچ‌جای برنامه نمی‌گی که زیر خونه‌ی آبی چی باشه. با این حال چالش با یه صفحه‌ی شطرنج تموم می‌شه. چرا ستون‌ها هم درست درمیان؟',
      en: 'Plough the field once more and paint every other tile blue: paint, nothing, paint, nothing. Nowhere does your program say what belongs below a blue tile. And yet the challenge ends with a chessboard. Why do the columns come out well, too?',
    },
    hint: league4Solution(
      `
      way = 0
      dark = 1
      while not on_target:
          if dark:
              paint("blue")
              dark = 0
          else:
              dark = 1
          if front_is_clear:
              forward()
          elif way:
              left(); forward(); left()
              way = 0
          else:
              right(); forward(); right()
              way = 1
      `,
      { way: 'نوبت', dark: 'تیره' },
    ),
    world: drawnMap(`
      >.....
      ......
      ......
      ......
      .....*
    `),
    goal: {
      kind: 'paintPattern',
      cells: checkerCells(0, 0, 6, 5, 'blue'),
      exact: true,
      reachTarget: true,
    },
    constraints: { requiresLoop: true, requiresIf: true },
    allowedCommands: ['forward', 'turnLeft', 'turnRight', 'paint'],
  },
  {
    id: 'w4-23a',
    title: { fa: 'لامپ روشنه یا خاموش؟', en: 'Is the lamp on?' },
    concept: {
      fa: 'زوج یا فرد — لازم نیست بشمری. با هر جواهر، صفر می‌شه یک و یک می‌شه صفر.',
      en: 'Even or odd — there is no need to count. With every gem, 0 becomes 1 and 1 becomes 0.',
    },
    description: {
      fa: 'کلید لامپ رو چند بار می‌زنی؛ اگه تعدادش فرد باشه، لامپ روشنه. هر جواهر این راهرو یعنی یه بار کلید رو زدی. ته راهرو بکسی باید بدونه: روشن بود، بپیچه به راست؛ خاموش بود، به چپ. تعداد جواهرها رو توی برنامه ننویس.',
      en: 'Press a switch several times: if the number is odd, the lamp is on. Every gem in this corridor is one press. At the end Bexi has to know: turn right if the lamp is on, left if it is off. Do not write the number of gems into your program.',
    },
    hint: league4Solution(
      `
      lamp = 0
      while front_is_clear:
          forward()
          if on_item:
              pick_up()
              if lamp:
                  lamp = 0
              else:
                  lamp = 1
      if lamp:
          right()
      else:
          left()
      forward()
      `,
      { lamp: 'لامپ' },
    ),
    world: drawnMap(`
      #######.
      >gg.g.gg
      #######*
    `),
    goal: { kind: 'reachTargetAndCollect' },
    constraints: { requiresIf: true },
    allowedCommands: ['forward', 'turnLeft', 'turnRight', 'pickUp'],
  },
  {
    id: 'w4-23b',
    title: { fa: 'از خط بیرون نزن', en: 'Stay inside the lines' },
    concept: {
      fa: 'داخل یا بیرون؟ — هر بار که از خط رد می‌شی، جواب عوض می‌شه. کامپیوتر هم شکل‌ها رو همین‌جوری پر می‌کنه.',
      en: 'Inside or outside? — the answer flips each time you cross the line. Computers fill shapes in this way, too.',
    },
    description: {
      fa: 'این قلب هنوز فقط یه خط سبزه و نوک نداره. ردیف به ردیف از چپ به راست برو و فقط داخلش رو قرمز کن. ردیف اول دو تا تکه داره و بقیه یکی، ولی یه قانون برای همه‌شون کافیه. اگه نوک قلب یه خونه‌ی تنها بود، چی خراب می‌شد؟',
      en: 'This heart is only a green line so far, and its tip is missing. Go through it row by row, from left to right, and paint just the inside red. The first row has two parts, the others have one, but a single rule does for them all. What would go wrong if the tip were one green tile by itself?',
    },
    hint: league4Solution(
      `
      repeat 4:
          inside = 0
          repeat 7:
              forward()
              if on_green:
                  if inside:
                      inside = 0
                  else:
                      inside = 1
              elif inside:
                  paint("red")
          right(2)
          forward(7)
          left(); forward(); left()
      `,
      { inside: 'داخل' },
    ),
    world: drawnMap(
      `
      >G.G.G.G
      .G.....G
      ..G...G.
      ...G.G..
      ........
      `,
      { signs: { G: 'green' } },
    ),
    goal: {
      kind: 'paintPattern',
      cells: drawnPattern(`
        .GRG.GRG
        .GRRRRRG
        ..GRRRG.
        ...GRG..
        ........
      `),
      exact: true,
    },
    constraints: { requiresLoop: true, requiresIf: true },
    allowedCommands: ['forward', 'turnLeft', 'turnRight', 'paint'],
  },
  {
    id: 'w4-23c',
    title: { fa: 'خراش روی بارکد', en: 'A scratch on the barcode' },
    concept: {
      fa: 'چالش هفته — اگه قرار باشه سبزهای هر ردیف زوج باشن، یه ردیف فرد خودش اشتباه رو لو می‌ده.',
      en: 'Challenge of the week — if all rows should be even, an odd number of green tiles gives the mistake away.',
    },
    description: {
      fa: 'یه چالش کارآگاهی: توی این بارکد، سبزهای هر ردیف زوج بودن، تا وقتی یه خونه خراش برداشت. ردیف خراب رو پیدا کن. هر ردیف رو تا ته برو، برگرد سر ردیف و اگه فرد بود همون‌جا بمون. چرا دو تا خراش توی یه ردیف پیدا نمی‌شن؟',
      en: 'A challenge for detectives: each row of this barcode had an even number of green tiles, until one tile got scratched. Find the damaged row. Drive along each row, come back to where it begins, and stay there if the number was odd. Why would nobody find two scratches in the same row?',
    },
    hint: league4Solution(
      `
      odd = 0
      while not odd:
          right(); forward(); left()
          repeat 5:
              forward()
              if on_green:
                  if odd:
                      odd = 0
                  else:
                      odd = 1
          right(2)
          forward(5)
          right(2)
      `,
      { odd: 'فرد' },
    ),
    world: drawnMap(
      `
      >.....
      .G..G.
      .GG.GG
      ..G..G
      *G.GG.
      ...GG.
      `,
      { signs: { G: 'green' } },
    ),
    goal: { kind: 'reachTarget' },
    constraints: { requiresLoop: true, requiresIf: true },
    allowedCommands: ['forward', 'turnLeft', 'turnRight'],
  },
  {
    id: 'w4-24a',
    title: { fa: 'سه بار گفتم', en: 'I said it three times' },
    concept: {
      fa: 'رأی‌گیری — دو تا پرچم می‌فهمن که دست‌کم دو نفر گفتن سبز، بی‌هیچ شمردنی.',
      en: 'Taking a vote — two flags can tell that at least two of three said green, without any counting.',
    },
    description: {
      fa: 'فضاپیما هر پیام رو سه بار می‌فرسته، چون توی راه بعضی رنگ‌ها عوض می‌شن. سه ردیف رنگی همون سه تا پیامن. توی هر ستون، رنگی رو که رأی بیشتری داره توی ردیف آخر بنویس. پرچم اول یعنی «یه سبز دیدم»، پرچم دوم یعنی «یکی دیگه هم دیدم».',
      en: 'A spacecraft sends each message three times, because some colours change on the way. The three coloured rows are these messages. In each column, write the colour with more votes in the last row. The first flag means “I have seen a green one”, the second means “and then another”.',
    },
    hint: league4Solution(
      `
      repeat 6:
          right()
          one = 0
          two = 0
          repeat 3:
              forward()
              if on_green:
                  if one:
                      two = 1
                  one = 1
          forward()
          if two:
              paint("green")
          else:
              paint("red")
          right(2)
          forward(4)
          right()
          forward()
      `,
      { one: 'یکی', two: 'دوتا' },
    ),
    world: drawnMap(
      `
      >......
      GRRGGR.
      GRGGRR.
      RRRGGG.
      .......
      `,
      { signs: { G: 'green', R: 'red' } },
    ),
    goal: {
      kind: 'paintPattern',
      cells: drawnPattern(`
        .......
        .......
        .......
        .......
        GRRGGR.
      `),
    },
    constraints: { requiresIf: true },
    allowedCommands: ['forward', 'turnLeft', 'turnRight', 'paint'],
  },
  {
    id: 'w4-24b',
    title: { fa: 'بند رخت', en: 'The washing line' },
    concept: {
      fa: 'چالش هفته — فقط همسایه‌ها رو جابه‌جا کن، بارها و بارها. به این می‌گن مرتب‌سازی حبابی.',
      en: 'Challenge of the week — swap only neighbours, again and again. This is called a bubble sort.',
    },
    description: {
      fa: 'این چالش روی بند رخت آویزونه: لباس‌های آبی و قرمز قاطی شدن و باید آبی‌ها اول باشن، قرمزها آخر. فقط دو تا همسایه رو می‌تونی جابه‌جا کنی، وقتی قرمز درست قبل از آبیه. این‌جا سه بار رفتن تا ته بند کافیه. برای هر ترتیب دیگه‌ای، چند بار حتماً بسه؟',
      en: 'This challenge hangs on a washing line: blue and red clothes are mixed up, and the blue ones should come first. You can only swap two neighbours, where red comes just before blue. Here, three trips along the line are enough. How many trips are sure to do for any other order?',
    },
    hint: league4Solution(
      `
      repeat 6:
          repeat 6:
              swap = 0
              if on_red:
                  if front_is_blue:
                      paint("blue")
                      swap = 1
              forward()
              if swap:
                  paint("red")
          right(2)
          forward(6)
          right(2)
      `,
      { swap: 'جابه‌جایی' },
    ),
    world: drawnMap(
      `
      .......
      SRBRBBB
      .......
      `,
      { signs: { S: ['east', 'red'], R: 'red', B: 'blue' } },
    ),
    goal: {
      kind: 'paintPattern',
      cells: drawnPattern(`
        .......
        BBBBRRR
        .......
      `),
    },
    constraints: { requiresLoop: true, requiresIf: true },
    allowedCommands: ['forward', 'turnLeft', 'turnRight', 'paint'],
  },
];
