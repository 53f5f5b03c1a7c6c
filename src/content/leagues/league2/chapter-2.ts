import { drawnMap } from '../../../engine/drawn-map.ts';
import {
  columnRun,
  makeCell,
  rectFill,
  rectOutline,
  rowRun,
  stairCells,
} from '../../lessons/shapes.ts';
import type { LeagueLesson } from '../league-lesson.ts';
import { leagueSolution } from '../sample-solutions.ts';

/** Shapes painted with loops. */
export const CHAPTER_2: readonly LeagueLesson[] = [
  {
    id: 'w2-13',
    title: { fa: 'پله‌های قصر', en: 'The palace stairs' },
    concept: {
      fa: 'پله — آخر هر دور، بکسی باید باز رو به همون طرف اول باشه.',
      en: 'Stairs — after each round, Bexi has to face the same way as before it.',
    },
    description: {
      fa: 'ملکه داره از این پله‌ها میاد بالا! از پایین تا بالا برو و همه‌ی پله‌ها رو بنفش کن.',
      en: 'The queen is about to come up these stairs! Drive from the bottom to the top and paint every stair purple.',
    },
    hint: leagueSolution(`
      repeat 6 {
        paint("purple")
        forward()
        paint("purple")
        left()
        forward()
        right()
      }
      paint("purple")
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
    goal: { kind: 'paintTilesAt', positions: stairCells(0, 6, 6), color: 'purple' },
    constraints: { requiresLoop: true },
    allowedCommands: ['forward', 'turnLeft', 'turnRight', 'paint'],
  },
  {
    id: 'w2-14',
    title: { fa: 'حاشیه‌ی قالیچه', en: 'The border of the rug' },
    concept: {
      fa: 'مربع بزرگ‌تر — عدد حلقه‌ی تویی عوض می‌شه، عدد بیرونی همون ۴ می‌مونه.',
      en: 'A larger square — the inner number changes, and the outer one is still 4.',
    },
    description: {
      fa: 'وسط این قالیچه بافته شده و فقط حاشیه‌اش مونده. دورتادورش رو قرمز کن؛ هر طرف پنج تا خونه داره.',
      en: 'The middle of this rug is done, and only the border is missing. Paint it red all around: each side is five tiles long.',
    },
    hint: leagueSolution(`
      repeat 4 {
        repeat 4 {
          paint("red")
          forward()
        }
        left()
      }
    `),
    world: drawnMap(`
      .....
      .....
      .....
      .....
      >....
    `),
    goal: { kind: 'paintTilesAt', positions: rectOutline(0, 0, 5, 5), color: 'red' },
    constraints: { requiresLoop: true },
    allowedCommands: ['forward', 'turnLeft', 'paint'],
  },
  {
    id: 'w2-15',
    title: { fa: 'صندوق چوبی', en: 'The wooden chest' },
    concept: {
      fa: 'چالش هفته — یه طرف دراز و یه طرف کوتاه یه جفتن. جفت رو دو بار بکش.',
      en: 'Challenge of the week — a long and a short side make a pair. Repeat the pair.',
    },
    description: {
      fa: 'کلاه نقاب‌دار توی صندوق منتظرته، ولی صندوق هنوز کشیده نشده! چالشت همینه: دورتادورش رو قهوه‌ای کن.',
      en: 'A cap is waiting for you in a chest, but nobody has drawn the chest! That is your challenge: paint its outline brown, all the way round.',
    },
    hint: leagueSolution(`
      repeat 2 {
        repeat 5 {
          paint("brown")
          forward()
        }
        left()
        repeat 3 {
          paint("brown")
          forward()
        }
        left()
      }
    `),
    world: drawnMap(`
      ......
      ......
      ......
      >.....
    `),
    goal: { kind: 'paintTilesAt', positions: rectOutline(0, 0, 6, 4), color: 'brown' },
    constraints: { requiresLoop: true },
    allowedCommands: ['forward', 'turnLeft', 'paint'],
  },
  {
    id: 'w2-16',
    title: { fa: 'ستون‌های تخت جمشید', en: 'Pillars of Persepolis' },
    concept: {
      fa: 'ستون به ستون — یکی رو موقع بالا رفتن بکش، بعدی رو موقع پایین اومدن.',
      en: 'Column by column — paint one on the way up and the next on the way down.',
    },
    description: {
      fa: 'سه تا ستون سنگی زرد بکش، هر کدوم با یه حلقه. بین ستون‌ها فقط هواست، پس اون‌جا رو رنگ نکن.',
      en: 'Paint three pillars of yellow stone, each with a loop of its own. Between them there is only air, so keep those tiles clean.',
    },
    hint: leagueSolution(`
      forward(); left()
      repeat 2 {
        paint("yellow")
        forward()
      }
      paint("yellow")
      right(); forward(2); right()
      repeat 2 {
        paint("yellow")
        forward()
      }
      paint("yellow")
      left(); forward(2); left()
      repeat 2 {
        paint("yellow")
        forward()
      }
      paint("yellow")
    `),
    world: drawnMap(`
      .......
      .......
      >......
    `),
    goal: {
      kind: 'paintPattern',
      cells: [...columnRun(1, 0, 3), ...columnRun(3, 0, 3), ...columnRun(5, 0, 3)],
      color: 'yellow',
      exact: true,
    },
    constraints: { requiresLoop: true },
    allowedCommands: ['forward', 'turnLeft', 'turnRight', 'paint'],
  },
  {
    id: 'w2-17',
    title: { fa: 'بیسکویت کرم‌دار', en: 'The cream biscuit' },
    concept: {
      fa: 'یه برنامه، دو ردیف — خط‌ها همونن، فقط بکسی برعکس می‌ره.',
      en: 'One program, two rows — the lines are the same, only Bexi drives the other way.',
    },
    description: {
      fa: 'این بیسکویت دو تا لایه‌ی کاکائویی داره و وسطش کرمه. لایه‌ی بالا و لایه‌ی پایین رو قهوه‌ای کن.',
      en: 'This biscuit has two layers of chocolate, with cream in the middle. Paint the top layer and the bottom layer brown.',
    },
    hint: leagueSolution(`
      repeat 7 {
        paint("brown")
        forward()
      }
      paint("brown")
      right(); forward(2); right()
      repeat 7 {
        paint("brown")
        forward()
      }
      paint("brown")
    `),
    world: drawnMap(`
      >.......
      ........
      ........
    `),
    goal: {
      kind: 'paintTilesAt',
      positions: [...rowRun(0, 0, 8), ...rowRun(0, 2, 8)],
      color: 'brown',
    },
    allowedCommands: ['forward', 'turnLeft', 'turnRight', 'paint'],
  },
  {
    id: 'w2-18',
    title: { fa: 'نردبون آتش‌نشانی', en: "The fire engine's ladder" },
    concept: {
      fa: 'چالش هفته — اول دو تا میله؛ پله‌ها می‌مونن برای راه برگشت.',
      en: 'Challenge of the week — first both poles, then the rungs on your way back.',
    },
    description: {
      fa: 'بچه‌گربه روی پشت‌بوم گیر کرده! چالش آتش‌نشان‌ها یه نردبون نارنجیه، با دو تا میله و دو تا پله. پای نردبون رنگ آبنباتی منتظرته.',
      en: 'A kitten is stuck on the roof! The firefighters challenge you to paint an orange ladder with two poles and two rungs. A candy tint is waiting at its foot.',
    },
    hint: leagueSolution(`
      repeat 4 {
        paint("orange")
        forward()
      }
      paint("orange")
      right(); forward(2); right()
      repeat 4 {
        paint("orange")
        forward()
      }
      paint("orange")
      right(); forward(); right(); forward(); paint("orange")
      forward(2); paint("orange")
    `),
    world: drawnMap(`
      .....
      .....
      .....
      .....
      .^...
    `),
    goal: {
      kind: 'paintTilesAt',
      positions: [...columnRun(1, 0, 5), ...columnRun(3, 0, 5), makeCell(2, 1), makeCell(2, 3)],
      color: 'orange',
    },
    allowedCommands: ['forward', 'turnLeft', 'turnRight', 'paint'],
  },
  {
    id: 'w2-19',
    title: { fa: 'عکس دسته‌جمعی', en: 'The class photo' },
    concept: {
      fa: 'ردیف‌های جابه‌جا — یه قدم خالی ته هر ردیف، ردیف بعدی رو جابه‌جا می‌کنه.',
      en: 'Shifted rows — one empty step at the end of a row shifts the next.',
    },
    description: {
      fa: 'از هشت تا بچه عکس می‌گیریم. هر ردیف توی جاهای خالی ردیف قبل وایمیسته تا همه دیده بشن. جاشون رو سبز کن.',
      en: 'Eight children are in the photo. Each row stands in the gaps of the row before, so that nobody is hidden. Paint their places green.',
    },
    hint: leagueSolution(`
      repeat 2 {
        paint("green"); forward(2)
        paint("green"); forward()
        right(); forward(); right()
        paint("green"); forward(2)
        paint("green"); forward()
        left(); forward(); left()
      }
    `),
    world: drawnMap(`
      >...
      ....
      ....
      ....
    `),
    goal: {
      kind: 'paintTilesAt',
      positions: rectFill(0, 0, 4, 4).filter(({ x, y }) => (x + y) % 2 === 0),
      color: 'green',
    },
    allowedCommands: ['forward', 'turnLeft', 'turnRight', 'paint'],
  },
  {
    id: 'w2-20',
    title: { fa: 'جای فرود هلیکوپتر', en: 'Where helicopters land' },
    concept: {
      fa: 'نقاشی یک‌سره — از روی خونه‌های رنگی هم می‌تونی برگردی.',
      en: 'Drawing in one go — you may drive back over tiles that are painted.',
    },
    description: {
      fa: 'هلیکوپتر بیمارستان جا برای نشستن نداره! یه H آبی روی پشت‌بوم بکش: دو تا ستون و یه خط کوتاه بینشون.',
      en: 'The hospital helicopter has nowhere to land! Paint a blue H on the roof: two columns and a short line between them.',
    },
    hint: leagueSolution(`
      repeat 4 {
        paint("blue")
        forward()
      }
      paint("blue")
      right(); right(); forward(2); left()
      repeat 3 {
        forward()
        paint("blue")
      }
      forward(); left()
      repeat 2 {
        paint("blue")
        forward()
      }
      paint("blue")
      right(); right(); forward(2)
      repeat 2 {
        forward()
        paint("blue")
      }
    `),
    world: drawnMap(`
      .......
      .......
      .......
      .......
      .......
      .^.....
      .......
    `),
    goal: {
      kind: 'paintTilesAt',
      positions: [...columnRun(1, 1, 5), ...rowRun(2, 3, 3), ...columnRun(5, 1, 5)],
      color: 'blue',
    },
    constraints: { requiresLoop: true },
    allowedCommands: ['forward', 'turnLeft', 'turnRight', 'paint'],
  },
  {
    id: 'w2-21',
    title: { fa: 'نون و مربا', en: 'Jam on toast' },
    concept: {
      fa: 'چالش هفته — هر دور حلقه دو تا ردیفه: یکی رفت، یکی برگشت.',
      en: 'Challenge of the week — each round of the loop is two rows, there and back.',
    },
    description: {
      fa: 'این چالش صبحونه‌ست! مربای قرمز رو روی همه‌ی نون بمال، تا خود گوشه‌ها. بعد از این همه مربا، بدنه‌ی گرد منتظرته.',
      en: 'This challenge is breakfast! Spread red jam all over the toast, into every corner. After so much jam, a round body is waiting for you.',
    },
    hint: leagueSolution(`
      repeat 2 {
        repeat 4 {
          paint("red")
          forward()
        }
        paint("red")
        right(); forward(); right()
        repeat 4 {
          paint("red")
          forward()
        }
        paint("red")
        left(); forward(); left()
      }
    `),
    world: drawnMap(`
      >....
      .....
      .....
      .....
    `),
    goal: { kind: 'paintTilesAt', positions: rectFill(0, 0, 5, 4), color: 'red' },
    constraints: { requiresLoop: true },
    allowedCommands: ['forward', 'turnLeft', 'turnRight', 'paint'],
  },
];
