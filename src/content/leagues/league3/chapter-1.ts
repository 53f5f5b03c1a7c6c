import { drawnMap } from '../../../engine/drawn-map.ts';
import { columnCells, makeCell, rectOutline, rowCells } from '../../lessons/shapes.ts';
import type { LeagueLesson } from '../league-lesson.ts';
import { league3Solution } from '../sample-solutions.ts';

/** Typed commands and the counted loop. */
export const CHAPTER_1: readonly LeagueLesson[] = [
  {
    id: 'w3-01a',
    title: { fa: 'بین دو تا برکه', en: 'Between two ponds' },
    concept: {
      fa: 'برنامه‌ی تایپی — جای هر خط مهمه: «بردار» فقط روی خود جواهر کار می‌کنه.',
      en: 'Typed programs — every line has its place: "pick_up" works only on the gem itself.',
    },
    description: {
      fa: 'از این‌جا به بعد برنامه رو خودت تایپ می‌کنی، هر دستور توی یه خط. وسط راه یه جواهر افتاده. برش دار و برو تا هدف.',
      en: 'From now on you type your programs yourself, one command a line. There is a gem halfway along this path. Pick it up and go on to the target.',
    },
    hint: league3Solution(`
      forward(); forward(); forward()
      pick_up()
      forward(); forward(); forward()
    `),
    starterCode: league3Solution(
      `
      # the first step is here, go on below it
      forward()
      `,
      { 'the first step is here, go on below it': 'قدم اول این‌جاست، بقیه رو زیرش بنویس' },
    ),
    world: drawnMap(`
      .~~~...
      >..g..*
      .....~~
    `),
    goal: { kind: 'reachTargetAndCollect' },
    allowedCommands: ['forward', 'pickUp'],
  },
  {
    id: 'w3-01b',
    title: { fa: 'پشت دکه', en: 'Behind the kiosk' },
    concept: {
      fa: 'پیچیدن — «چپ» بکسی رو جابه‌جا نمی‌کنه، ولی یه خط از برنامه‌ات رو می‌گیره.',
      en: 'Turning — "left" does not move Bexi, but it does take up a line of your program.',
    },
    description: {
      fa: 'هدف پشت دکه‌ست، توی گوشه‌ی بالا. یه راه هشت خط می‌خواد و یه راه نُه خط. کوتاه‌تره رو پیدا کن.',
      en: 'The target is behind the kiosk, in the top corner. One way there takes eight lines, another takes nine. Find the shorter program.',
    },
    hint: league3Solution(`
      forward(); forward(); forward(); forward()
      left()
      forward(); forward(); forward()
    `),
    world: drawnMap(`
      ....*
      .###.
      .....
      >....
    `),
    goal: { kind: 'reachTarget' },
    allowedCommands: ['forward', 'turnLeft', 'turnRight'],
  },
  {
    id: 'w3-01c',
    title: { fa: 'میان‌بر', en: 'The shortcut' },
    concept: {
      fa: 'چالش هفته — عدد توی پرانتز قدم‌ها رو می‌شمره، نه خونه‌ها رو.',
      en: 'Challenge of the week — the number in the parentheses counts steps, not tiles.',
    },
    description: {
      fa: 'چالش این هفته یازده قدم راهه، ولی بیشتر از هفت خط لازم نداری. «جلو(۴)» کار چهار تا «جلو» رو می‌کنه. اول طول هر تکه‌ی صاف رو بشمر.',
      en: 'This challenge is eleven steps long, and yet seven lines are enough: "forward(4)" does the work of four. Count each straight stretch before you type.',
    },
    hint: league3Solution(`
      forward(4)
      left(); forward(2)
      right(); forward(3)
      left(); forward(2)
    `),
    world: drawnMap(`
      ........
      ........
      ....###*
      #####...
      ........
      .....###
      >....###
    `),
    goal: { kind: 'reachTarget' },
    allowedCommands: ['forward', 'turnLeft', 'turnRight'],
  },
  {
    id: 'w3-02a',
    title: { fa: 'اسلالوم', en: 'The slalom' },
    concept: {
      fa: 'راه‌های چندتکه — طول هر تکه رو روی کاغذ بنویس، بعد تایپ کن.',
      en: 'Routes with many legs — note the length of each leg on paper, then type.',
    },
    description: {
      fa: 'از بالای دیوار اول رد شو، از زیر دیوار دوم، و بعد برو بالا. هدف یه گوشه‌ی بسته‌ست و فقط از پهلو می‌شه بهش رسید. راهت شش تا تکه‌ی صاف داره.',
      en: 'Pass above the first wall and below the second, then drive up again. The target is in a tight corner and can only be reached from the side. Your way has six straight legs.',
    },
    hint: league3Solution(`
      left(); forward(3)
      right(); forward(3)
      right(); forward(2)
      left(); forward(2)
      left(); forward(3)
      right(); forward()
    `),
    world: drawnMap(`
      ....#.*
      ....#.#
      ..#.#..
      ..#....
      >.#....
    `),
    goal: { kind: 'reachTarget' },
    allowedCommands: ['forward', 'turnLeft', 'turnRight'],
  },
  {
    id: 'w3-02b',
    title: { fa: 'از هدف رد شو', en: 'Drive past the target' },
    concept: {
      fa: 'نیم‌دور — «راست(۲)» بکسی رو سر جاش برمی‌گردونه.',
      en: 'Half-turns — "right(2)" turns Bexi round on the spot.',
    },
    description: {
      fa: 'یه جواهر قبل از هدفه و یکی بعدش. پس اول از روی هدف رد می‌شی و بعد برمی‌گردی. با نیم‌دور برنامه‌ات کوتاه‌تر می‌شه یا با «عقب»؟',
      en: 'One gem lies before the target, the other beyond it. So you drive across the target first and come back later. Which program is shorter, with a half-turn or with "backward"?',
    },
    hint: league3Solution(`
      forward(2); pick_up()
      forward(3); pick_up()
      right(2); forward(2)
    `),
    world: drawnMap(`
      ..~~~..
      >.g*.g.
      ...~...
    `),
    goal: { kind: 'reachTargetAndCollect' },
    allowedCommands: ['forward', 'backward', 'turnLeft', 'turnRight', 'pickUp'],
  },
  {
    id: 'w3-02c',
    title: { fa: 'سه تا توقف تا خونه', en: 'Three stops before home' },
    concept: {
      fa: 'چالش هفته — بعد از هر «بردار» ببین بکسی کجاست و رو به کدوم طرفه.',
      en: 'Challenge of the week — after each "pick_up", check where Bexi is and which way she faces.',
    },
    description: {
      fa: 'وقت چالشه: سه تا جواهر و یه هدف، همه توی یه اجرا. ترتیبشون با خودته، ولی بعضی ترتیب‌ها راه رو خیلی دراز می‌کنن.',
      en: 'Time for a challenge: three gems and the target, all in one run. You choose the order, but some orders make the way much longer.',
    },
    hint: league3Solution(`
      left(); forward(2); pick_up()
      forward(); right(); forward(3); pick_up()
      right(); forward(); left(); forward(3); pick_up()
      left(); forward(3)
      right(); forward()
    `),
    world: drawnMap(`
      .....#.*
      .....#..
      ...g.#..
      g.#...g.
      ..#.....
      >.#.....
    `),
    goal: { kind: 'reachTargetAndCollect' },
    allowedCommands: ['forward', 'turnLeft', 'turnRight', 'pickUp'],
  },
  {
    id: 'w3-03a',
    title: { fa: 'ته اسکله', en: 'The end of the pier' },
    concept: {
      fa: 'حلقه‌ی «تکرار» — فقط خط‌هایی تکرار می‌شن که زیر دونقطه تو رفته‌ن.',
      en: 'The "repeat" loop — only the lines indented below the colon are repeated.',
    },
    description: {
      fa: 'طول اسکله هشت قدمه، ولی لازم نیست هشت خط بنویسی. سر حلقه آماده‌ست. خطی رو که باید تکرار بشه زیرش بنویس، با چهار تا فاصله اولش.',
      en: 'The pier is eight steps long, but you need not write eight lines. The head of the loop is there already. Below it, write the line to be repeated, indented by four blanks.',
    },
    hint: league3Solution(`
      repeat 8:
          forward()
    `),
    starterCode: league3Solution(
      `
      repeat 8:
          # write here what is repeated
      `,
      { 'write here what is repeated': 'چیزی رو که تکرار می‌شه این‌جا بنویس' },
    ),
    world: drawnMap(`
      ..~~~....
      >.......*
      .....~~..
    `),
    goal: { kind: 'reachTarget' },
    constraints: { requiresLoop: true },
    allowedCommands: ['forward', 'turnLeft', 'turnRight'],
  },
  {
    id: 'w3-03b',
    title: { fa: 'جایگاه تماشاچی‌ها', en: 'Up the grandstand' },
    concept: {
      fa: 'بدنه‌ی حلقه — آخر هر دور رو به همون طرفی باش که اولش بودی.',
      en: 'The body of a loop — end each round facing the way you faced before it.',
    },
    description: {
      fa: 'تا بالای جایگاه پنج تا پله‌ست، همه هم‌اندازه. یکی رو بنویس و پنج بار تکرارش کن. اگه پله‌ی دوم خراب شد، ببین بکسی آخر پله‌ی اول رو به کجا بوده.',
      en: 'Five stairs lead to the top, all of the same size. Write one and repeat it five times. If the second stair goes wrong, check which way Bexi faced at the end of the first.',
    },
    hint: league3Solution(`
      repeat 5:
          forward(); left()
          forward(); right()
    `),
    world: drawnMap(`
      .....*
      ......
      .....#
      ....##
      ...###
      >.####
    `),
    goal: { kind: 'reachTarget' },
    constraints: { requiresLoop: true },
    allowedCommands: ['forward', 'turnLeft', 'turnRight'],
  },
  {
    id: 'w3-03c',
    title: { fa: 'زانویی لوله', en: 'A bend in the pipe' },
    concept: {
      fa: 'چالش هفته — حلقه‌ی دوم از جایی ادامه می‌ده که اولی تموم شده.',
      en: 'Challenge of the week — the second loop goes on from where the first one ended.',
    },
    description: {
      fa: 'این هفته با لوله‌کشی تموم می‌شه: یه لوله‌ی آبی، چهار خونه کنار زمین و بعد سه خونه رو به بالا. اولین خونه‌ش جلوی بکسیه. هر تکه یه حلقه می‌خواد.',
      en: 'The week ends with some plumbing: lay a blue pipe, four tiles along the ground, then three tiles up. It begins on the tile ahead of Bexi. Write one loop for each part.',
    },
    hint: league3Solution(`
      repeat 4:
          forward(); paint("blue")
      left()
      repeat 3:
          forward(); paint("blue")
    `),
    world: drawnMap(`
      ~~....
      ~.....
      ......
      ......
      >.....
    `),
    goal: {
      kind: 'paintTilesAt',
      positions: [...rowCells(4, 1, 4), ...columnCells(4, 1, 3)],
      color: 'blue',
    },
    constraints: { requiresLoop: true },
    allowedCommands: ['forward', 'turnLeft', 'turnRight', 'paint'],
  },
  {
    id: 'w3-04a',
    title: { fa: 'صف فرودگاه', en: 'The airport queue' },
    concept: {
      fa: 'گوشه‌ها — توی راهی که دوراهی نداره، فقط گوشه‌ها رو پیدا کن و بینشون صاف برو.',
      en: 'Corners — where a way never forks, find its corners and drive straight between them.',
    },
    description: {
      fa: 'صف بین نرده‌ها می‌پیچه و بکسی نفر آخره. پنج تا تکه‌ی صاف و چهار تا گوشه جلوشه. سر کدوم گوشه‌ها به چپ می‌پیچه و سر کدوم‌ها به راست؟',
      en: 'The queue winds between the barriers, and Bexi is at the very end of it. There are five straight stretches and four corners. Where does she turn left, and where right?',
    },
    hint: league3Solution(`
      forward(6)
      left(); forward(2)
      left(); forward(6)
      right(); forward(2)
      right(); forward(6)
    `),
    world: drawnMap(`
      ......*
      .######
      .......
      ######.
      >......
    `),
    goal: { kind: 'reachTarget' },
    allowedCommands: ['forward', 'turnLeft', 'turnRight'],
  },
  {
    id: 'w3-04b',
    title: { fa: 'نشونه برای کوهنوردها', en: 'Marks for the hikers' },
    concept: {
      fa: 'علامت گذاشتن — فقط جایی علامت لازمه که راه می‌پیچه.',
      en: 'Marking a route — only the places where it bends need a mark.',
    },
    description: {
      fa: 'سر راه دو تا رودخونه‌ست و هر کدوم فقط یه جای کم‌عمق داره. برای کوهنوردهای پشت سرت، سر هر پیچ و ته راه یه نشونه‌ی زرد بذار. چهار تا کافیه.',
      en: 'Two rivers cross your way, and each can be crossed in one place only. For the hikers behind you, paint a yellow mark at every bend and one at the end. Four marks are enough.',
    },
    hint: league3Solution(`
      forward(6); paint("yellow")
      left(); forward(3); paint("yellow")
      left(); forward(4); paint("yellow")
      right(); forward(2); paint("yellow")
    `),
    world: drawnMap(`
      tt.......
      ...~~~~~~
      .........
      .........
      ~~~~~~.~~
      >........
    `),
    goal: {
      kind: 'paintTilesAt',
      positions: [makeCell(6, 5), makeCell(6, 2), makeCell(2, 2), makeCell(2, 0)],
      color: 'yellow',
    },
    allowedCommands: ['forward', 'turnLeft', 'turnRight', 'paint'],
  },
  {
    id: 'w3-04c',
    title: { fa: 'هزارتوی شمشاد', en: 'The hedge maze' },
    concept: {
      fa: 'چالش هفته — بن‌بست‌ها رو خط بزن؛ راهی که می‌مونه جوابه.',
      en: 'Challenge of the week — cross out the dead ends, and the way that remains is the answer.',
    },
    description: {
      fa: 'به چالش هزارتو خوش اومدی! بن‌بست زیاده و فقط یه راه به هدف می‌رسه. هر سه تا جواهر سر همون راهن.',
      en: 'Welcome to the maze challenge! The hedges are full of dead ends, and only one way leads to the target. All three gems lie on that way.',
    },
    hint: league3Solution(`
      forward(2); pick_up()
      forward(); left(); forward(2); pick_up()
      forward(); right(); forward(3); pick_up()
      forward(); left(); forward(3)
    `),
    world: drawnMap(`
      ###.###*
      ....#...
      .######.
      .##...g.
      ...g#.#.
      ###.#.#.
      >.g.#.#.
    `),
    goal: { kind: 'reachTargetAndCollect' },
    allowedCommands: ['forward', 'turnLeft', 'turnRight', 'pickUp'],
  },
  {
    id: 'w3-05a',
    title: { fa: 'نوک هرم', en: 'Up the pyramid' },
    concept: {
      fa: 'حلقه‌ی تودرتو — حلقه‌ی داخلی توی هر دور حلقه‌ی بیرونی از اول تا آخر اجرا می‌شه.',
      en: 'Nested loops — the inner loop runs from beginning to end in every round of the outer one.',
    },
    description: {
      fa: 'هر پله‌ی هرم دو خونه پهنا و دو خونه بلندی داره و با سه تا پله می‌رسی به نوک. توی حلقه‌ی پله‌ها دو تا حلقه‌ی کوچیک‌تر هم جا می‌شه.',
      en: 'Every stair of the pyramid is two tiles wide and two tiles high. Three of them lead to the top. The loop for the stairs has room for two smaller loops.',
    },
    hint: league3Solution(`
      repeat 3:
          repeat 2:
              forward()
          left()
          repeat 2:
              forward()
          right()
    `),
    world: drawnMap(`
      ......*
      .......
      .......
      .....##
      .....##
      ...####
      >..####
    `),
    goal: { kind: 'reachTarget' },
    constraints: { requiresLoop: true },
    allowedCommands: ['forward', 'turnLeft', 'turnRight'],
  },
  {
    id: 'w3-05b',
    title: { fa: 'مثل عقربه‌ی ساعت', en: 'Like a clock hand' },
    concept: {
      fa: 'ضلع و گوشه — ضلع چهارخونه‌ای سه قدمه؛ خونه‌ی چهارمش مال ضلع بعدیه.',
      en: 'Sides and corners — a side of four tiles takes three steps. Its fourth tile belongs to the next side.',
    },
    description: {
      fa: 'یه مربع قرمز بکش که هر ضلعش چهار خونه باشه. مثل عقربه‌ی ساعت دورش بچرخ: اول برو بالا، بعد سر هر گوشه بپیچ به راست.',
      en: 'Paint a red square whose sides are four tiles long. Go round it like a clock hand: drive up first, then turn right at every corner.',
    },
    hint: league3Solution(`
      left()
      repeat 4:
          repeat 3:
              paint("red"); forward()
          right()
    `),
    world: drawnMap(`
      ......
      ......
      ......
      ......
      .>....
      ......
    `),
    goal: { kind: 'paintTilesAt', positions: rectOutline(1, 1, 4, 4), color: 'red' },
    constraints: { requiresLoop: true },
    allowedCommands: ['forward', 'turnLeft', 'turnRight', 'paint'],
  },
  {
    id: 'w3-05c',
    title: { fa: 'پاگرد چهارم', en: 'The fourth landing' },
    concept: {
      fa: 'چالش هفته — کاری که هر دور فقط یه بار لازمه، بیرون حلقه‌های داخلی می‌مونه.',
      en: 'Challenge of the week — what each round needs only once stays outside the inner loops.',
    },
    description: {
      fa: 'آماده‌ای برای چالش؟ چهار تا پله‌ی بزرگ و روی هر پاگرد یه جواهر. یه پله رو با جواهرش بنویس و بقیه رو به حلقه بسپر.',
      en: 'Ready for the challenge? Four big stairs lie ahead, with a gem on every landing. Write one stair together with its gem and leave the rest to the loop.',
    },
    hint: league3Solution(`
      repeat 4:
          repeat 2:
              forward()
          left()
          repeat 2:
              forward()
          pick_up()
          right()
    `),
    world: drawnMap(
      `
      ........R
      .........
      ......g..
      .......##
      ....g..##
      .....####
      ..g..####
      ...######
      >..######
      `,
      { signs: { R: ['target', 'gem'] } },
    ),
    goal: { kind: 'reachTargetAndCollect' },
    constraints: { requiresLoop: true },
    allowedCommands: ['forward', 'turnLeft', 'turnRight', 'pickUp'],
  },
  {
    id: 'w3-06a',
    title: { fa: 'گشت دور برج', en: 'A round of the tower' },
    concept: {
      fa: 'قبل از حلقه — بکسی رو ببر جایی که همه‌ی دورها مثل هم بشن.',
      en: 'Before the loop — take Bexi to where all rounds can be alike.',
    },
    description: {
      fa: 'دور برج چهار تا جواهر هست، یکی سر هر گوشه. چهار ضلع مثل همن، ولی بکسی هنوز سر هیچ گوشه‌ای نیست. با دو خط برسونش، بعد حلقه رو بنویس.',
      en: 'Four gems lie around the tower, one at each corner. The four sides are alike, but Bexi is not on a corner yet. Take her there in two lines, then write the loop.',
    },
    hint: league3Solution(`
      forward(); right()
      repeat 4:
          pick_up()
          repeat 4:
              forward()
          left()
    `),
    world: drawnMap(`
      .......
      .g...g.
      ..###..
      ..###..
      ..###..
      .g...g.
      .^.....
    `),
    goal: { kind: 'collectAllItems' },
    constraints: { requiresLoop: true },
    allowedCommands: ['forward', 'turnLeft', 'turnRight', 'pickUp'],
  },
  {
    id: 'w3-06b',
    title: { fa: 'اون طرف دریاچه', en: 'Beyond the lake' },
    concept: {
      fa: 'حلقه تا کجا؟ — تا وقتی فاصله‌ها برابرن. بقیه‌ی راه رو خط به خط بنویس.',
      en: 'How far to loop — as long as the distances are equal. Write the rest line by line.',
    },
    description: {
      fa: 'سه تا جواهر با فاصله‌ی برابر لب آبن و هدف اون طرف دریاچه‌ست. حلقه فقط به درد یه تکه از راه می‌خوره. کدوم تکه؟',
      en: 'Three gems lie along the water, all at the same distance. The target is on the far side of the lake. For which part of the way does a loop help?',
    },
    hint: league3Solution(`
      repeat 3:
          forward(2); pick_up()
      forward(2)
      left(); forward(6)
      left(); forward(8)
    `),
    world: drawnMap(`
      *........
      .........
      ~~~~~~~..
      ~~~~~~~~.
      ~~~~~~~..
      .........
      >.g.g.g..
    `),
    goal: { kind: 'reachTargetAndCollect' },
    constraints: { requiresLoop: true },
    allowedCommands: ['forward', 'turnLeft', 'turnRight', 'pickUp'],
  },
  {
    id: 'w3-06c',
    title: { fa: 'سه تا پناهگاه تا قله', en: 'Three shelters to the summit' },
    concept: {
      fa: 'چالش هفته — الگو که عوض شد، نوبت حلقه‌ی بعدیه.',
      en: 'Challenge of the week — when the pattern changes, it is time for the next loop.',
    },
    description: {
      fa: 'چالش آخر این فصل بزرگ‌ترین نقشه‌ی لیگه. سر راه قله سه تا پناهگاهه، توی هر کدوم یه جواهر. سه تای دیگه کنار هم روی خود قله‌ان.',
      en: 'The last challenge of this chapter is the biggest map of the league. On the way up there are three shelters with a gem in each. Three more gems lie side by side on the summit.',
    },
    hint: league3Solution(
      `
      # up the mountain
      repeat 3:
          repeat 2:
              forward()
          pick_up()
          left()
          repeat 3:
              forward()
          right()
      # along the summit
      repeat 3:
          forward(); pick_up()
      `,
      { 'up the mountain': 'بالا رفتن از کوه', 'along the summit': 'روی قله' },
    ),
    world: drawnMap(
      `
      .......ggR
      .......rrr
      .......rrr
      ......grrr
      .....rrrrr
      .....rrrrr
      ....grrrrr
      ...rrrrrrr
      ...rrrrrrr
      >.grrrrrrr
      `,
      { signs: { R: ['target', 'gem'] } },
    ),
    goal: { kind: 'reachTargetAndCollect' },
    constraints: { requiresLoop: true },
    allowedCommands: ['forward', 'turnLeft', 'turnRight', 'pickUp'],
  },
];
