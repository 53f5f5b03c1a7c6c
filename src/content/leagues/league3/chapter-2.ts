import { drawnMap } from '../../../engine/drawn-map.ts';
import {
  columnRun,
  diagonalCells,
  rectFill,
  rectOutline,
  rowRun,
  withColor,
} from '../../lessons/shapes.ts';
import type { LeagueLesson } from '../league-lesson.ts';
import { league3Solution } from '../sample-solutions.ts';

/** The for loop, pictures drawn with it, and large tasks taken apart. */
export const CHAPTER_2: readonly LeagueLesson[] = [
  {
    id: 'w3-07a',
    title: { fa: 'سه تا آبشار', en: 'Three waterfalls' },
    concept: {
      fa: 'شکل تازه‌ی تکرار — «تکرار(۳):» یعنی همون سه دور، فقط عدد توی پرانتزه.',
      en: 'The for loop — "for i in range(3):" makes three rounds, just as "repeat 3:" does.',
    },
    description: {
      fa: 'آب سه بار می‌ریزه پایین و تو هم کنارش می‌ری: هر بار دو قدم جلو، بعد دو قدم پایین. فقط یه بارش رو بنویس و بذارش توی حلقه.',
      en: 'The water falls three times, and you follow it: two steps ahead, then two steps down. Write that once and put it inside a loop.',
    },
    hint: league3Solution(`
      for i in range(3):
          for step in range(2):
              forward()
          right()
          for step in range(2):
              forward()
          left()
    `),
    world: drawnMap(`
      >..~...
      ~~.~...
      .....~.
      ..~~.~.
      .......
      ....~~.
      ......*
    `),
    goal: { kind: 'reachTarget' },
    constraints: { requiresLoop: true },
    allowedCommands: ['forward', 'turnLeft', 'turnRight'],
  },
  {
    id: 'w3-07b',
    title: { fa: 'ماشین تحریر', en: 'The typewriter' },
    concept: {
      fa: 'برگشت سر خط — حلقه‌ی داخلی یه ردیف می‌نویسه، حلقه‌ی بیرونی می‌ره سر ردیف بعدی.',
      en: 'Back to the margin — the inner loop writes a row, the outer one goes to the next.',
    },
    description: {
      fa: 'ماشین تحریر بعد از هر خط می‌ره سر خط بعدی. دو تا ردیف آبی بنویس، هر کدوم چهار خونه. یادت باشه بکسی سر ردیف دوم هم باید رو به همون طرف باشه.',
      en: 'After every line, a typewriter goes back to the margin. Write two blue rows of four tiles each. Make sure that Bexi faces the same way at the head of both rows.',
    },
    hint: league3Solution(`
      for row in range(2):
          for i in range(4):
              paint("blue"); forward()
          right(); forward()
          right(); forward(4)
          right(2)
    `),
    world: drawnMap(`
      >....
      .....
      .....
    `),
    goal: { kind: 'paintTilesAt', positions: rectFill(0, 0, 4, 2), color: 'blue' },
    constraints: { requiresLoop: true },
    allowedCommands: ['forward', 'turnLeft', 'turnRight', 'paint'],
  },
  {
    id: 'w3-07c',
    title: { fa: 'پیچک‌های روی دیوار', en: 'Ivy on the wall' },
    concept: {
      fa: 'چالش هفته — ستون همون ردیفه، اگه از پهلو نگاهش کنی.',
      en: 'Challenge of the week — a column is a row that you look at from the side.',
    },
    description: {
      fa: 'چالش این هفته سبزه: سه تا پیچک از بالای دیوار آویزونن، هر کدوم چهار خونه. برنامه‌ی ماشین تحریر رو برای ستون‌ها از نو بنویس.',
      en: 'The challenge is green this week: three strands of ivy hang down a wall, each four tiles long. Take your program for the typewriter and change it for columns.',
    },
    hint: league3Solution(`
      for i in range(3):
          for step in range(4):
              paint("green"); forward()
          left(); forward()
          left(); forward(4)
          left(2)
    `),
    world: drawnMap(`
      v...
      ....
      ....
      ....
      ....
    `),
    goal: { kind: 'paintTilesAt', positions: rectFill(0, 0, 3, 4), color: 'green' },
    allowedCommands: ['forward', 'turnLeft', 'turnRight', 'paint'],
  },
  {
    id: 'w3-08a',
    title: { fa: 'رینگ بوکس', en: 'The boxing ring' },
    concept: {
      fa: 'مربع به هر اندازه — فقط عدد حلقه‌ی داخلی می‌گه مربع چقدر بزرگه.',
      en: 'Squares of any size — the count of the inner loop alone says how big they are.',
    },
    description: {
      fa: 'طناب‌های دور رینگ رو قرمز کن؛ هر ضلع چهار خونه‌ست. اگه رینگ ده‌خونه‌ای بود، کدوم عدد برنامه‌ات عوض می‌شد؟',
      en: 'Paint the ropes around the boxing ring red. Each side is four tiles long. If it were ten tiles long, which number in your program would change?',
    },
    hint: league3Solution(`
      for side in range(4):
          for step in range(3):
              paint("red"); forward()
          right()
    `),
    world: drawnMap(`
      >...
      ....
      ....
      ....
    `),
    goal: { kind: 'paintTilesAt', positions: rectOutline(0, 0, 4, 4), color: 'red' },
    constraints: { requiresLoop: true },
    allowedCommands: ['forward', 'turnLeft', 'turnRight', 'paint'],
  },
  {
    id: 'w3-08b',
    title: { fa: 'مجسمه‌ی وسط تالار', en: 'The statue in the hall' },
    concept: {
      fa: 'کار سر هر گوشه — یه بار توی حلقه‌ی ضلع‌ها بنویسش تا چهار بار انجام بشه.',
      en: 'A job at every corner — write it once in the loop of the sides, and it is done four times.',
    },
    description: {
      fa: 'توی هر گوشه‌ی تالار یه جواهره و اولی زیر پای خودته. مجسمه وسط تالار رو گرفته، پس از کنار دیوارها دور بزن.',
      en: 'There is a gem in every corner of the hall, and the first one is under Bexi. The statue fills the middle, so drive around it along the walls.',
    },
    hint: league3Solution(`
      for side in range(4):
          pick_up()
          for step in range(4):
              forward()
          right()
    `),
    world: drawnMap(
      `
      S...g
      .###.
      .###.
      .###.
      g...g
      `,
      { signs: { S: ['east', 'gem'] } },
    ),
    goal: { kind: 'collectAllItems' },
    constraints: { requiresLoop: true },
    allowedCommands: ['forward', 'turnLeft', 'turnRight', 'pickUp'],
  },
  {
    id: 'w3-08c',
    title: { fa: 'دو همسایه، یه باغچه', en: 'Two neighbours, one flower bed' },
    concept: {
      fa: 'نصفه‌های یه شکل — حلقه‌ی دوضلعی رو یه بار با هر رنگ بنویس.',
      en: 'Halves of a shape — write a loop of two sides, once for each colour.',
    },
    description: {
      fa: 'باغچه‌ی دور گلدون مال دو نفره. دو ضلع اول سبز می‌شه و دو ضلع بعدی زرد، هر کدوم هشت خونه. هیچ خونه‌ی دیگه‌ای نباید رنگ بشه.',
      en: 'Two neighbours share the flower bed around the vase. The first two sides are green, the other two are yellow, eight tiles for each of them. No other tile may be painted.',
    },
    hint: league3Solution(
      `
      # the green half
      for side in range(2):
          for step in range(4):
              paint("green"); forward()
          right()
      # the yellow half
      for side in range(2):
          for step in range(4):
              paint("yellow"); forward()
          right()
      `,
      { 'the green half': 'نصفه‌ی سبز', 'the yellow half': 'نصفه‌ی زرد' },
    ),
    world: drawnMap(
      `
      >....
      .....
      ..V..
      .....
      .....
      `,
      { signs: { V: 'vase' } },
    ),
    goal: {
      kind: 'paintPattern',
      cells: [
        ...withColor([...rowRun(0, 0, 4), ...columnRun(4, 0, 4)], 'green'),
        ...withColor([...rowRun(1, 4, 4), ...columnRun(0, 1, 4)], 'yellow'),
      ],
      exact: true,
    },
    constraints: { requiresLoop: true },
    allowedCommands: ['forward', 'turnLeft', 'turnRight', 'paint'],
  },
  {
    id: 'w3-09a',
    title: { fa: 'سرسره‌ی نارنجی', en: 'The orange slide' },
    concept: {
      fa: 'خط مورب — پنج خونه فقط چهار تا حرکت می‌خواد. خونه‌ی آخر رو بعد از حلقه رنگ کن.',
      en: 'Diagonal lines — five tiles take only four moves, so paint the last one after the loop.',
    },
    description: {
      fa: 'یه سرسره‌ی نارنجی بکش، از این گوشه تا گوشه‌ی روبه‌رو. بکسی کج نمی‌ره؛ خونه‌ی بعدی همیشه یه قدم جلوتر و یه قدم پایین‌تره.',
      en: 'Paint an orange slide from this corner to the opposite one. Bexi cannot drive at a slant: the next tile is always one step ahead and one step down.',
    },
    hint: league3Solution(`
      for i in range(4):
          paint("orange")
          forward(); right()
          forward(); left()
      paint("orange")
    `),
    world: drawnMap(`
      >....
      .....
      .....
      .....
      .....
    `),
    goal: { kind: 'paintTilesAt', positions: diagonalCells(0, 0, 5), color: 'orange' },
    constraints: { requiresLoop: true },
    allowedCommands: ['forward', 'turnLeft', 'turnRight', 'paint'],
  },
  {
    id: 'w3-09b',
    title: { fa: 'جواهرهای معبد', en: 'Down the temple steps' },
    concept: {
      fa: 'پله‌ی رو به پایین — اول جلو، بعد پایین. برعکسش می‌خوره به سنگ.',
      en: 'Stairs going down — ahead first, then down. The other way round, Bexi hits the stone.',
    },
    description: {
      fa: 'معبد چهار تا پله داره و روی هر کدوم یه جواهر جا مونده. یه پله رو با جواهرش بنویس. بقیه‌ی پله‌ها با اون مو نمی‌زنن.',
      en: 'Somebody has lost four gems on the temple steps, one on each. Write a single step together with its gem. The others are exactly like it.',
    },
    hint: league3Solution(`
      for i in range(4):
          forward(); pick_up()
          right(); forward()
          left()
    `),
    world: drawnMap(`
      >g...
      r.g..
      rr.g.
      rrr.g
      rrrr.
    `),
    goal: { kind: 'collectAllItems' },
    constraints: { requiresLoop: true },
    allowedCommands: ['forward', 'turnLeft', 'turnRight', 'pickUp'],
  },
  {
    id: 'w3-09c',
    title: { fa: 'روبان هدیه', en: 'The ribbon on the parcel' },
    concept: {
      fa: 'برنامه‌ی آینه‌ای — هر «راست» می‌شه «چپ»، هر «چپ» می‌شه «راست»، بقیه همونه.',
      en: 'Mirrored programs — "left" and "right" change places, and all the rest stays.',
    },
    description: {
      fa: 'یه روبان صورتی از این گوشه‌ی بسته تا گوشه‌ی روبه‌رو بکش. بکسی این بار از اون طرف شروع می‌کنه، پس برنامه‌ی سرسره رو توی آینه نگاه کن.',
      en: 'Tie a pink ribbon from this corner of the parcel to the opposite one. This time Bexi comes from the other side. Look at your program for the slide in a mirror.',
    },
    hint: league3Solution(`
      for i in range(5):
          paint("pink")
          forward(); left()
          forward(); right()
      paint("pink")
    `),
    world: drawnMap(`
      .....<
      ......
      ......
      ......
      ......
      ......
    `),
    goal: { kind: 'paintTilesAt', positions: diagonalCells(5, 0, 6, -1), color: 'pink' },
    constraints: { requiresLoop: true },
    allowedCommands: ['forward', 'turnLeft', 'turnRight', 'paint'],
  },
  {
    id: 'w3-10a',
    title: { fa: 'سه تا کمد', en: 'Three lockers' },
    concept: {
      fa: 'خرد کردن مسئله — کار یه کمد رو کامل کن و برگرد توی راهرو، بعد برو سر بعدی.',
      en: 'Breaking a problem down — finish one locker and come back to the corridor before the next.',
    },
    description: {
      fa: 'ته هر کمد یه جواهره و کمدها مثل همن. کار هر کدوم سه تکه داره: برو تو، جواهر رو بردار، بیا بیرون.',
      en: 'There is a gem at the back of every locker, and the lockers are all alike. Each takes three small jobs: go in, take the gem, come out.',
    },
    hint: league3Solution(`
      for i in range(3):
          forward(); left()
          forward(2); pick_up()
          right(2); forward(2)
          left(); forward()
    `),
    world: drawnMap(`
      #g#g#g#
      #.#.#.#
      >......
    `),
    goal: { kind: 'collectAllItems' },
    constraints: { requiresLoop: true },
    allowedCommands: ['forward', 'turnLeft', 'turnRight', 'pickUp'],
  },
  {
    id: 'w3-10b',
    title: { fa: 'دو طرف گلدون', en: 'Both sides of the vase' },
    concept: {
      fa: 'اسم تکه‌ها — بالای هر تکه یه خط با # بنویس که بگه کارش چیه.',
      en: 'Naming the parts — a line that begins with # says what the next part does.',
    },
    description: {
      fa: 'گلدون بین دو تا پنجره‌ست. هر پنجره یه قاب زرد ۳ در ۳ داره. برنامه‌ات سه تکه می‌شه؛ به هر تکه یه اسم بده.',
      en: 'The vase stands between two windows. Each has a yellow frame of 3 by 3 tiles. Your program gets three parts: give each of them a name.',
    },
    hint: league3Solution(
      `
      # the first window
      for side in range(4):
          for step in range(2):
              paint("yellow"); forward()
          right()
      # past the vase
      forward(4)
      # the second window
      for side in range(4):
          for step in range(2):
              paint("yellow"); forward()
          right()
      `,
      {
        'the first window': 'پنجره‌ی اول',
        'past the vase': 'رد شدن از کنار گلدون',
        'the second window': 'پنجره‌ی دوم',
      },
    ),
    world: drawnMap(
      `
      >......
      ...V...
      .......
      `,
      { signs: { V: 'vase' } },
    ),
    goal: {
      kind: 'paintTilesAt',
      positions: [...rectOutline(0, 0, 3, 3), ...rectOutline(4, 0, 3, 3)],
      color: 'yellow',
    },
    allowedCommands: ['forward', 'turnLeft', 'turnRight', 'paint'],
  },
  {
    id: 'w3-10c',
    title: { fa: 'راهروهای کتابخونه', en: 'The aisles of the library' },
    concept: {
      fa: 'چالش هفته — اول یه راهرو رو تنها امتحان کن. درست که شد، حلقه رو دورش بذار.',
      en: 'Challenge of the week — test one aisle by itself. Once it works, put the loop around it.',
    },
    description: {
      fa: 'چالش این هفته توی کتابخونه‌ست: سه تا راهروی بن‌بست بین قفسه‌ها، توی هر کدوم دو تا جواهر. هدف اون سر سالنه.',
      en: 'This time the challenge is in the library: three aisles between the shelves, all dead ends, with two gems each. The target is at the far end of the hall.',
    },
    hint: league3Solution(`
      for i in range(3):
          forward(); left()
          for gem in range(2):
              forward(2); pick_up()
          right(2); forward(4)
          left(); forward()
    `),
    world: drawnMap(`
      #g#g#g#
      #.#.#.#
      #g#g#g#
      #.#.#.#
      >.....*
    `),
    goal: { kind: 'reachTargetAndCollect' },
    constraints: { requiresLoop: true },
    allowedCommands: ['forward', 'turnLeft', 'turnRight', 'pickUp'],
  },
  {
    id: 'w3-11a',
    title: { fa: 'صدف‌های لب آب', en: "Shells at the water's edge" },
    concept: {
      fa: 'قدم دوتایی — «جلو(۲)» خونه‌ی وسط رو رد می‌کنه و روی بعدی وایمیسته.',
      en: 'Double steps — "forward(2)" passes one tile and stops on the next.',
    },
    description: {
      fa: 'موج پنج تا صدف روی ساحل جا گذاشته، یه خونه در میون. اولی زیر پاته. چند تا قدم دوتایی تا آخری مونده؟',
      en: 'The waves have dropped five shells on the beach, one on every other tile. The first is under Bexi. How many double steps take her to the last?',
    },
    hint: league3Solution(`
      for i in range(4):
          pick_up(); forward(2)
      pick_up()
    `),
    world: drawnMap(
      `
      ~~~~~~~~~
      S.s.s.s.s
      .t.t.t.t.
      `,
      { signs: { S: ['east', 'shell'], s: 'shell' } },
    ),
    goal: { kind: 'collectAllItems' },
    constraints: { requiresLoop: true },
    allowedCommands: ['forward', 'turnLeft', 'turnRight', 'pickUp'],
  },
  {
    id: 'w3-11b',
    title: { fa: 'دندونه‌های زیپ', en: 'The teeth of a zip' },
    concept: {
      fa: 'ردیف جابه‌جا — همون حلقه‌ی ردیف اول، فقط یه خونه جلوتر شروع می‌شه.',
      en: 'Shifted rows — the loop of the first row, only begun one tile further on.',
    },
    description: {
      fa: 'دندونه‌های زیپ روبه‌روی هم نیستن؛ هر کدوم جای خالی روبه‌روش رو پر می‌کنه. هر دو ردیف رو بنفش کن، توی هر ردیف سه تا دندونه.',
      en: 'The teeth of a zip are never face to face: each one fits the gap opposite. Paint both rows purple, with three teeth in each.',
    },
    hint: league3Solution(`
      for i in range(2):
          paint("purple"); forward(2)
      paint("purple")
      right(); forward()
      right(); forward(3)
      right(2)
      for i in range(2):
          paint("purple"); forward(2)
      paint("purple")
    `),
    world: drawnMap(`
      >.....
      ......
    `),
    goal: {
      kind: 'paintTilesAt',
      positions: [...diagonalCells(0, 0, 3, 2, 0), ...diagonalCells(1, 1, 3, 2, 0)],
      color: 'purple',
    },
    allowedCommands: ['forward', 'turnLeft', 'turnRight', 'paint'],
  },
  {
    id: 'w3-11c',
    title: { fa: 'گربه روی صحنه', en: 'The cat on the stage' },
    concept: {
      fa: 'چالش هفته — ضلع هفت‌خونه‌ای سه تا قدم دوتاییه و درست روی گوشه تموم می‌شه.',
      en: 'Challenge of the week — a side of seven tiles is three double steps and ends on the corner.',
    },
    description: {
      fa: 'گربه امشب کنسرت داره! دور صحنه یه خونه در میون چراغ فیروزه‌ای بذار، گوشه‌ها هم حسابن. این چالش با پنج خط حل می‌شه.',
      en: 'The cat gives a concert tonight! Put a cyan lamp on every other tile around the stage, corners included. Five lines are enough for this challenge.',
    },
    hint: league3Solution(`
      for side in range(4):
          for lamp in range(3):
              paint("cyan"); forward(2)
          right()
    `),
    world: drawnMap(
      `
      >......
      .......
      .......
      ...C...
      .......
      .......
      .......
      `,
      { signs: { C: 'cat' } },
    ),
    goal: {
      kind: 'paintTilesAt',
      positions: rectOutline(0, 0, 7, 7).filter(({ x, y }) => (x + y) % 2 === 0),
      color: 'cyan',
    },
    constraints: { requiresLoop: true },
    allowedCommands: ['forward', 'turnLeft', 'turnRight', 'paint'],
  },
  {
    id: 'w3-12a',
    title: { fa: 'پارک ممنوع', en: 'The no-parking sign' },
    concept: {
      fa: 'تکه‌های مستقل — هر تکه رو جایی تموم کن که تکه‌ی بعدی شروع می‌شه.',
      en: 'Independent parts — end each part in the place where the next one begins.',
    },
    description: {
      fa: 'این تابلو یه قاب آبیه با یه خط نارنجی از گوشه تا گوشه. دو سر خط هم باید نارنجی باشن. پس اول کدوم رو می‌کشی؟',
      en: 'The sign is a blue frame with an orange line from corner to corner. Both ends of the line have to be orange, too. So which part do you paint first?',
    },
    hint: league3Solution(
      `
      # the frame
      for side in range(4):
          for step in range(4):
              paint("blue"); forward()
          right()
      # the line across
      for i in range(4):
          paint("orange")
          forward(); right()
          forward(); left()
      paint("orange")
      `,
      { 'the frame': 'قاب', 'the line across': 'خط مورب' },
    ),
    world: drawnMap(`
      >....
      .....
      .....
      .....
      .....
    `),
    goal: {
      kind: 'paintPattern',
      cells: [
        ...withColor(
          rectOutline(0, 0, 5, 5).filter(({ x, y }) => x !== y),
          'blue',
        ),
        ...withColor(diagonalCells(0, 0, 5), 'orange'),
      ],
      exact: true,
    },
    constraints: { requiresLoop: true },
    allowedCommands: ['forward', 'turnLeft', 'turnRight', 'paint'],
  },
  {
    id: 'w3-12b',
    title: { fa: 'صندلی‌های سینما', en: 'Every other seat' },
    concept: {
      fa: 'ردیفی که می‌مونه — پنج ردیف یعنی دو تا جفت و یه ردیف تنها، بعد از حلقه.',
      en: 'The odd row out — five rows are two pairs and one more, which comes after the loop.',
    },
    description: {
      fa: 'این سینما صندلی‌ها رو یکی در میون می‌فروشه و هر صندلی فروخته‌شده قرمزه. هر ردیف نسبت به ردیف قبلی یه خونه جابه‌جاست تا جلوی هیچ‌کس پر نباشه.',
      en: 'This cinema sells every other seat, and a sold seat is red. Each row is shifted by one against the row before, so that nobody sits behind somebody else.',
    },
    hint: league3Solution(
      `
      # two rows at a time
      for pair in range(2):
          for seat in range(2):
              paint("red"); forward(2)
          paint("red")
          forward(); right(); forward(); right()
          for seat in range(2):
              paint("red"); forward(2)
          paint("red")
          forward(); left(); forward(); left()
      # the last row
      paint("red"); forward(2)
      paint("red"); forward(2)
      paint("red")
      `,
      { 'two rows at a time': 'هر بار دو تا ردیف', 'the last row': 'ردیف آخر' },
    ),
    world: drawnMap(`
      >.....
      ......
      ......
      ......
      ......
    `),
    goal: {
      kind: 'paintTilesAt',
      positions: rectFill(0, 0, 6, 5).filter(({ x, y }) => (x + y) % 2 === 0),
      color: 'red',
    },
    constraints: { requiresLoop: true },
    allowedCommands: ['forward', 'turnLeft', 'turnRight', 'paint'],
  },
];
