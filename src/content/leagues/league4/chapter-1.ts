import { drawnMap } from '../../../engine/drawn-map.ts';
import { columnCells, rectFill, rectOutline } from '../../lessons/shapes.ts';
import type { LeagueLesson } from '../league-lesson.ts';
import { league4Solution } from '../sample-solutions.ts';

/** What a program costs: its length, weighed against the robot's work. */
export const CHAPTER_1: readonly LeagueLesson[] = [
  {
    id: 'w4-01a',
    title: { fa: 'تلگراف گرون', en: 'An expensive telegram' },
    concept: {
      fa: 'طول برنامه — هر تکه‌ی صاف یه دستوره و هر پیچ هم یکی، هر چقدر هم که راه دراز باشه.',
      en: 'The length of a program — one command for each straight stretch and one for each turn.',
    },
    description: {
      fa: 'قدیم‌ها برای هر کلمه‌ی تلگراف پول می‌دادن. این برنامه بکسی رو به هدف می‌رسونه، ولی دوازده تا دستور داره. کوتاه‌ترین برنامه‌ی همین راه چند تا دستوره؟ اول حساب کن، بعد بنویس.',
      en: 'People used to pay for every word of a telegram. This program takes Bexi to the target, but it has twelve commands. How many has the shortest program for the same way? Work it out first, then write it.',
    },
    starterCode: league4Solution(
      `
      # it works, but it is too long
      forward(); forward(); forward(); forward()
      right(); forward(); forward(); forward()
      left(); forward(); forward(); forward()
      `,
      { 'it works, but it is too long': 'کار می‌کنه، ولی زیادی درازه' },
    ),
    hint: league4Solution('forward(4); right(); forward(3); left(); forward(3)'),
    world: drawnMap(`
      >....#..
      ####.#..
      ...#.###
      ...#...*
      ...#####
    `),
    goal: { kind: 'reachTarget' },
    allowedCommands: ['forward', 'turnLeft', 'turnRight'],
  },
  {
    id: 'w4-01b',
    title: { fa: 'چمن‌زن', en: 'The lawnmower' },
    concept: {
      fa: 'چالش هفته — یه راه رو سه جور می‌شه اندازه گرفت. فقط یکیشون طول برنامه‌ی توئه.',
      en: 'Challenge of the week — one route has three lengths, and only one of them is that of your program.',
    },
    description: {
      fa: 'اولین چالش مثل زدن چمن حیاطه: چهار تا ردیف و شش تا پیچ. قبل از نوشتن سه تا عدد پیدا کن. بکسی چند قدم می‌ره؟ اگه هر قدم یه دستور جدا باشه، برنامه چند تا دستور داره؟ کوتاه‌ترین برنامه چند تا؟',
      en: 'Your first challenge is like mowing a lawn: four strips and six turns. Find three numbers before you write. How many steps does Bexi take? How long is the program if each step is a command of its own? And how long is the shortest one?',
    },
    hint: league4Solution(`
      forward(6)
      right(); forward(2); right(); forward(6)
      left(); forward(2); left(); forward(6)
      right(); forward(2); right(); forward(6)
    `),
    world: drawnMap(`
      >......
      ######.
      .......
      .######
      .......
      ######.
      *......
    `),
    goal: { kind: 'reachTarget' },
    allowedCommands: ['forward', 'turnLeft', 'turnRight'],
  },
  {
    id: 'w4-02a',
    title: { fa: 'موج‌شکن', en: 'The breakwater' },
    concept: {
      fa: 'پیدا کردن حلقه — اول دستورها رو ساده پشت هم بنویس، بعد دنبال تکه‌ای بگرد که دوباره میاد.',
      en: 'Finding the loop — write the commands out first, then look for the piece that comes again.',
    },
    description: {
      fa: 'این راه باریک از وسط آب رد می‌شه و چهار تا جواهر روشه. بدون حلقه هشت تا دستور لازم داری. زیر تکه‌ای که تکرار می‌شه خط بکش و اون رو فقط یه بار بنویس، توی حلقه.',
      en: 'Four gems lie on a narrow path with water on both sides. Without a loop you need eight commands. Underline the piece that repeats and write it only once, inside a loop.',
    },
    hint: league4Solution(`
      repeat 4 {
          forward(2)
          pick_up()
      }
    `),
    world: drawnMap(`
      ~~~~~~~~~
      >.g.g.g.g
      ~~~~~~~~~
    `),
    goal: { kind: 'collectAllItems' },
    constraints: { requiresLoop: true },
    allowedCommands: ['forward', 'pickUp'],
  },
  {
    id: 'w4-02b',
    title: { fa: 'دوختن جیب', en: 'Sewing on a pocket' },
    concept: {
      fa: 'یه پیچ اضافه — گاهی دستوری که به درد نمی‌خوره، از یه حالت خاص ارزون‌تره.',
      en: 'One turn too many — a useless command can be cheaper than a special case.',
    },
    description: {
      fa: 'جیب رو از سه طرف می‌دوزن: سه تا ضلع مساوی، و بینشون فقط دو تا پیچ. پس حلقه‌ای که سه بار می‌پیچه، یه پیچ اضافه داره. این پیچ چیزی رو خراب می‌کنه؟ برنامه رو با اون و بی اون بنویس و خط‌ها رو بشمر.',
      en: 'A pocket is sewn on along three sides: all equal, with only two turns between them. So a loop that turns three times makes one turn too many. Does that turn do any harm? Write the program with it and without it, and count the lines.',
    },
    hint: league4Solution(`
      repeat 3 {
          forward(5)
          right()
      }
    `),
    world: drawnMap(`
      >.....
      #####.
      ....#.
      ....#.
      #####.
      *.....
    `),
    goal: { kind: 'reachTarget' },
    constraints: { requiresLoop: true },
    allowedCommands: ['forward', 'turnLeft', 'turnRight'],
  },
  {
    id: 'w4-02c',
    title: { fa: 'شالیزار پله‌ای', en: 'Rice terraces' },
    concept: {
      fa: 'چالش هفته — یه الگو رو از چند جا می‌شه برید. جایی ببرش که هیچ خطی بیرون نمونه.',
      en: 'Challenge of the week — a pattern can be cut in several places. Cut where no line remains outside.',
    },
    description: {
      fa: 'شالیزار پله‌پله بالا می‌ره و سر هر پله یه جواهره. چالشش اینه که هیچ خطی بیرون حلقه نمونه، نه قبلش و نه بعدش. هر پله پنج تا دستور داره. کدومشون اول میاد؟',
      en: 'The rice fields climb the hill in steps, with a gem on each one. What makes it a challenge: no line may stay outside the loop, neither before nor after it. Each step has five commands. Which of them comes first?',
    },
    hint: league4Solution(`
      repeat 3 {
          forward(2)
          left()
          forward(2)
          right()
          pick_up()
      }
    `),
    world: drawnMap(`
      ~~~...g
      ~~~....
      ~~..g..
      .......
      ..g..~~
      ....~~~
      >...~~~
    `),
    goal: { kind: 'collectAllItems' },
    constraints: { requiresLoop: true },
    allowedCommands: ['forward', 'turnLeft', 'turnRight', 'pickUp'],
  },
  {
    id: 'w4-03a',
    title: { fa: 'قفل رمزدار', en: 'The combination lock' },
    concept: {
      fa: 'عددهای حلقه — شکل حلقه همونه، ولی یه عدد می‌تونه همه‌ی راه رو عوض کنه.',
      en: 'The numbers of a loop — its shape stays the same, yet one number can change the whole way.',
    },
    description: {
      fa: 'شکل این حلقه درسته، ولی قفل باز نمی‌شه: یکی از عددها غلطه. برنامه رو اجرا کن و ببین بکسی اولین بار کجا از راه جا می‌مونه. بعد فقط همون یه عدد رو عوض کن.',
      en: 'The shape of this loop is fine, but the lock stays shut: one of the numbers is wrong. Run the program and see where Bexi first falls behind. Then change just that number.',
    },
    starterCode: league4Solution(
      `
      # one of the numbers is wrong
      repeat 3 {
          forward(2)
          right()
          forward(1)
          left()
      }
      `,
      { 'one of the numbers is wrong': 'یکی از عددها غلطه' },
    ),
    hint: league4Solution(`
      repeat 3 {
          forward(2)
          right()
          forward(2)
          left()
      }
    `),
    world: drawnMap(`
      >..#...
      ##.#...
      .#...#.
      .###.#.
      ...#...
      ...###.
      .....#*
    `),
    goal: { kind: 'reachTarget' },
    constraints: { requiresLoop: true },
    allowedCommands: ['forward', 'turnLeft', 'turnRight'],
  },
  {
    id: 'w4-03b',
    title: { fa: 'دودکش داغ', en: 'The hot chimney' },
    concept: {
      fa: 'خونه‌ی آخر — بعد از اون قدمی نیست، پس رنگش بیرون حلقه می‌مونه.',
      en: 'The last tile — no step follows it, so its paint stays outside the loop.',
    },
    description: {
      fa: 'دودکش از پایین داغ می‌شه: هفت تا خونه‌اش رو پشت سر هم نارنجی کن. این برنامه به چهارمی که می‌رسه، تموم می‌شه. عدد حلقه رو عوض کن. کوچیک‌ترین عددی که کافیه چنده، و چرا هفت نیست؟',
      en: 'A chimney gets hot from below: paint its seven tiles orange, one after another. This program stops after the fourth. Change the number of the loop. What is the smallest one that will do, and why is it not seven?',
    },
    starterCode: league4Solution(
      `
      # only four tiles get hot
      repeat 3 {
          paint("orange")
          forward()
      }
      paint("orange")
      `,
      { 'only four tiles get hot': 'فقط چهار تا خونه داغ می‌شه' },
    ),
    hint: league4Solution(`
      repeat 6 {
          paint("orange")
          forward()
      }
      paint("orange")
    `),
    world: drawnMap(`
      ...
      #.#
      #.#
      #.#
      #.#
      #.#
      #.#
      #^#
      ###
    `),
    goal: { kind: 'paintTilesAt', positions: columnCells(1, 1, 7), color: 'orange' },
    constraints: { requiresLoop: true },
    allowedCommands: ['forward', 'paint'],
  },
  {
    id: 'w4-04a',
    title: { fa: 'دور استخر', en: 'Around the pool' },
    concept: {
      fa: 'پیچ اول — از دو تا راه هم‌اندازه، راهی که روبه‌روی بکسیه یه دستور کمتر می‌خواد.',
      en: 'The first turn — of two equal ways, the one that lies straight ahead saves a command.',
    },
    description: {
      fa: 'از هر دو طرف استخر تا هدف ده قدمه، ولی یکی از برنامه‌ها کوتاه‌تر می‌شه. هر دو رو روی کاغذ بشمر و کوتاه‌تره رو بنویس. اگه بکسی اول رو به بالا وایساده بود، کدوم راه می‌برد؟',
      en: 'On both sides of the pool it is ten steps to the target, but one of the programs is shorter. Count both on paper and write the shorter one. Which way would win if Bexi were facing up at first?',
    },
    hint: league4Solution('forward(6); left(); forward(4)'),
    world: drawnMap(`
      ......*
      .~~~~~.
      .~~~~~.
      .~~~~~.
      >......
    `),
    goal: { kind: 'reachTarget' },
    allowedCommands: ['forward', 'turnLeft', 'turnRight'],
  },
  {
    id: 'w4-04b',
    title: { fa: 'خرج یه دیوار', en: 'What a wall costs' },
    concept: {
      fa: 'دو تا خرج — راه دورتر هم قدم می‌خواد و هم دستور، ولی نه به یه اندازه.',
      en: 'Two costs — a detour takes more steps and more commands, but not equally more.',
    },
    description: {
      fa: 'اگه این دیوار نبود، شش قدم و یه دستور کافی بود. حالا باید از بالاش رد بشی. دیوار چند تا قدم به راهت اضافه می‌کنه و چند تا دستور به برنامه‌ات؟ قبل از اجرا بنویسشون.',
      en: 'Without this wall, six steps and one command would be enough. Now you have to pass above it. How many steps does the wall add to the way, and how many commands to the program? Write both numbers down before you run it.',
    },
    hint: league4Solution(`
      left(); forward(2)
      right(); forward(6)
      right(); forward(2)
    `),
    world: drawnMap(`
      .......
      ...#...
      >..#..*
      ...#...
      ...#...
    `),
    goal: { kind: 'reachTarget' },
    allowedCommands: ['forward', 'turnLeft', 'turnRight'],
  },
  {
    id: 'w4-04c',
    title: { fa: 'دو تا رکورد', en: 'Two records to beat' },
    concept: {
      fa: 'ترتیب — راهی که کمترین قدم رو داره، همیشه کوتاه‌ترین برنامه رو نداره.',
      en: 'Order — the way with the fewest steps does not always have the shortest program.',
    },
    description: {
      fa: 'این سه تا جواهر رو به هر ترتیبی می‌شه جمع کرد. یه ترتیب سیزده قدمه و از همه کوتاه‌تره. یکی دیگه چهار قدم بیشتر داره، ولی یه دستور کمتر! هر دو رو پیدا کن و کوتاه‌ترین برنامه رو بنویس.',
      en: 'You can collect these three gems in any order. One order takes only thirteen steps, fewer than all the others. Another takes four steps more, but one command less! Find both and write the shortest program.',
    },
    hint: league4Solution(`
      forward(5); right(); forward(2); pick_up()
      right(2); forward(4); pick_up()
      left(); forward(6); pick_up()
    `),
    world: drawnMap(`
      g.....g
      ..~~~..
      .>.....
      ..~~~..
      ......g
    `),
    goal: { kind: 'collectAllItems' },
    allowedCommands: ['forward', 'turnLeft', 'turnRight', 'pickUp'],
  },
  {
    id: 'w4-04d',
    title: { fa: 'خرید سر راه', en: 'Shopping on the way home' },
    concept: {
      fa: 'چالش هفته — نزدیک‌ترین جا همیشه بهترین جای شروع نیست. اول ببین آخرش کجا باید باشی.',
      en: 'Challenge of the week — the nearest place is not always the best one to begin with. Look where you have to end.',
    },
    description: {
      fa: 'چالش امروز خریده: دو تا جواهر بردار و برو خونه، روی هدف. یه راه هست که هم کمترین قدم رو داره، هم کمترین دستور رو. جواهر نزدیک‌تر وسوسه‌ات می‌کنه. قبل از رفتن، خرج هر دو ترتیب رو حساب کن.',
      en: 'Today you are challenged to go shopping: pick up two gems and go home, to the target. One way has both the fewest steps and the fewest commands. The nearer gem is tempting. Before you set off, work out what each order costs.',
    },
    hint: league4Solution(`
      forward(6); pick_up()
      right(2); forward(5)
      right(); forward(4); pick_up(); forward(2)
    `),
    world: drawnMap(`
      .*.....
      .......
      .g.~~~~
      ...~~~~
      ..~~~~~
      .......
      >.....g
    `),
    goal: { kind: 'reachTargetAndCollect' },
    allowedCommands: ['forward', 'turnLeft', 'turnRight', 'pickUp'],
  },
  {
    id: 'w4-05a',
    title: { fa: 'آسیاب بادی', en: 'The windmill' },
    concept: {
      fa: 'زور حلقه — هر دور رو جوری تموم کن که دور بعد بتونه از همون‌جا شروع کنه.',
      en: 'The power of a loop — end each round so that the next one can begin just there.',
    },
    description: {
      fa: 'بکسی وسط آسیابه و سر هر چهار تا پره‌اش یه جواهره. تا سر یه پره برو، برگرد وسط و رو به پره‌ی بعدی وایسا. بعد بشمر: تو چند خط نوشتی و بکسی چند تا کار انجام داد؟',
      en: 'Bexi is in the middle of a windmill, and there is a gem at the end of each of its four sails. Visit one sail, come back to the middle and face the next. Then count: how many lines did you write, and how many things did Bexi do?',
    },
    hint: league4Solution(`
      repeat 4 {
          forward(2)
          pick_up()
          right(2)
          forward(2)
          left()
      }
    `),
    world: drawnMap(`
      ~~g~~
      ~~.~~
      g.>.g
      ~~.~~
      ~~g~~
    `),
    goal: { kind: 'collectAllItems' },
    constraints: { requiresLoop: true },
    allowedCommands: ['forward', 'turnLeft', 'turnRight', 'pickUp'],
  },
  {
    id: 'w4-05b',
    title: { fa: 'پرچین دور گل‌ها', en: 'The hedge' },
    concept: {
      fa: 'حلقه توی حلقه — از هر ضلع چهارتایی فقط سه تا خونه رنگ کن، چون گوشه مال ضلع بعدیه.',
      en: 'A loop inside a loop — paint only three tiles of each side, since the corner belongs to the next one.',
    },
    description: {
      fa: 'دور گل‌ها یه پرچین سبز بکش که هر ضلعش چهار تا خونه باشه. حلقه‌ی تویی یه ضلع رو می‌کشه و حلقه‌ی بیرونی چهار تا ضلع رو. چهار ضلع چهارتایی می‌شه شونزده تا؛ پس چرا پرچین فقط دوازده تا خونه داره؟',
      en: 'Paint a green hedge around the flowers, four tiles on each side. The inner loop paints one side, the outer loop makes four of them. Four sides of four tiles would be sixteen. So why does the hedge have only twelve?',
    },
    hint: league4Solution(`
      repeat 4 {
          repeat 3 {
              paint("green")
              forward()
          }
          right()
      }
    `),
    world: drawnMap(`
      ......
      .>....
      ......
      ......
      ......
      ......
    `),
    goal: { kind: 'paintTilesAt', positions: rectOutline(1, 1, 4, 4), color: 'green' },
    constraints: { requiresLoop: true },
    allowedCommands: ['forward', 'turnLeft', 'turnRight', 'paint'],
  },
  {
    id: 'w4-05c',
    title: { fa: 'باغبون و بنفشه‌ها', en: 'Planting violets' },
    concept: {
      fa: 'چالش هفته — بعضی خط‌های حلقه کار می‌کنن و بقیه فقط بکسی رو به جای کار می‌رسونن.',
      en: 'Challenge of the week — some lines of a loop do the work, the others only carry Bexi to it.',
    },
    description: {
      fa: 'این چالش باغبونیه: سه ردیف بنفشه بکار، توی هر ردیف سه تا. ته هر ردیف بکسی باید بره سر ردیف بعدی. کدوم خط‌های حلقه بنفشه می‌کارن و کدوم‌ها فقط بکسی رو می‌برن؟',
      en: 'This challenge is for gardeners: plant three rows of purple violets, three in each row. At the end of a row, Bexi has to get to the head of the next. Which commands in your loop plant violets, and which only carry Bexi?',
    },
    hint: league4Solution(`
      repeat 3 {
          repeat 3 {
              paint("purple")
              forward()
          }
          right(2)
          forward(3)
          left()
          forward()
          left()
      }
    `),
    world: drawnMap(`
      .....
      .>...
      .....
      .....
      .....
    `),
    goal: { kind: 'paintTilesAt', positions: rectFill(1, 1, 3, 3), color: 'purple' },
    constraints: { requiresLoop: true },
    allowedCommands: ['forward', 'turnLeft', 'turnRight', 'paint'],
  },
  {
    id: 'w4-06a',
    title: { fa: 'پل توی مه', en: 'A bridge in the fog' },
    concept: {
      fa: 'برنامه‌ی بی‌عدد — وقتی بکسی خودش نگاه می‌کنه، لازم نیست تو بشمری.',
      en: 'A program without numbers — when Bexi looks for herself, you need not count.',
    },
    description: {
      fa: 'مه اومده و ته پل پیدا نیست. برنامه‌ای بنویس که هیچ عددی توش نباشه: تا وقتی راه بازه، بکسی یه قدم دیگه می‌ره. همین دو خط روی پلی که صد تا خونه داره هم کار می‌کنه؟',
      en: 'Fog has come up, and nobody can see the end of the bridge. Write a program with no number in it: as long as the way is clear, drive on. Would the same two lines work on a bridge of a hundred tiles?',
    },
    hint: league4Solution(`
      while front_is_clear {
          forward()
      }
    `),
    world: drawnMap(`
      .~~~~~~.
      >......*
      .~~~~~~.
    `),
    goal: { kind: 'reachTarget' },
    constraints: { requiresWhile: true },
    allowedCommands: ['forward'],
  },
  {
    id: 'w4-06b',
    title: { fa: 'رول دارچینی', en: 'The cinnamon roll' },
    concept: {
      fa: 'حلقه‌ای که اندازه می‌گیره — حسگر طول هر ضلع رو پیدا می‌کنه و عدد فقط ضلع‌ها رو می‌شمره.',
      en: 'A loop that measures — the sensor finds the length of each side, the number only counts the sides.',
    },
    description: {
      fa: 'این راه مثل رول دارچینی می‌پیچه تو و هیچ دو تا ضلعش هم‌اندازه نیستن: پنج، چهار، سه و دو قدم. با این حال یه حلقه برای همه‌شون بسه. توی برنامه‌ات فقط یه عدد بنویس.',
      en: 'This path winds inwards like a cinnamon roll, and no two sides are equal: five, four, three and two steps. Still, one loop does for them all. Use only a single number in your program.',
    },
    hint: league4Solution(`
      repeat 4 {
          while front_is_clear {
              forward()
          }
          right()
      }
    `),
    world: drawnMap(`
      >.....
      #####.
      .##.#.
      .#*.#.
      .#....
      .#####
    `),
    goal: { kind: 'reachTarget' },
    constraints: { requiresLoop: true, requiresWhile: true },
    allowedCommands: ['forward', 'turnLeft', 'turnRight'],
  },
];
