import { drawnMap } from '../../../engine/drawn-map.ts';
import {
  columnCells,
  diagonalCells,
  makeCell,
  rectFill,
  rowCells,
  uniqueCells,
} from '../../lessons/shapes.ts';
import type { LeagueLesson } from '../league-lesson.ts';
import { league3Solution } from '../sample-solutions.ts';

/** Everything once more and put together, up to the last project. */
export const CHAPTER_6: readonly LeagueLesson[] = [
  {
    id: 'w3-31a',
    title: { fa: 'چمن بین دو جوی', en: 'Grass between two brooks' },
    concept: {
      fa: 'حلقه از حفظ — هشت خونه، هشت بار رنگ. قدم آخر به لبه می‌خوره و ضرری نداره.',
      en: 'A loop from memory — eight tiles, eight dabs of paint. The last step hits the edge and does no harm.',
    },
    description: {
      fa: 'این هفته هیچ دستور تازه‌ای نیست؛ همه‌چیز رو از حفظ می‌نویسی. راه بین دو تا جوی رو از سر تا ته سبز کن. سه خط بسه.',
      en: 'There is no new command this week: you write it all from memory. Paint the path between the brooks green, from end to end. Three lines will do.',
    },
    hint: league3Solution(`
      for i in range(8):
          paint("green"); forward()
    `),
    world: drawnMap(`
      ~~~~~~~~
      >.......
      ~~~~~~~~
    `),
    goal: { kind: 'paintTilesAt', positions: rowCells(1, 0, 7), color: 'green' },
    constraints: { requiresLoop: true },
    allowedCommands: ['forward', 'paint'],
  },
  {
    id: 'w3-31b',
    title: { fa: 'ماهی آزاد', en: 'Upstream with the salmon' },
    concept: {
      fa: 'پله از حفظ — بدنه چهار تا دستور داره؛ پیچ آخر همونیه که معمولاً یادمون می‌ره.',
      en: 'Stairs from memory — the body has four commands, and the last turn is the one we forget.',
    },
    description: {
      fa: 'ماهی آزاد خلاف جریان آب بالا می‌ره، پله به پله. از کنار آب چهار تا پله برو بالا و به برنامه‌های قدیمیت نگاه نکن.',
      en: 'A salmon swims against the stream, one stair after another. Climb four stairs along the water, and do not look at your old programs.',
    },
    hint: league3Solution(`
      for stair in range(4):
          forward(); left()
          forward(); right()
    `),
    world: drawnMap(`
      ...~*
      ..~..
      .~...
      ~....
      >....
    `),
    goal: { kind: 'reachTarget' },
    constraints: { requiresLoop: true },
    allowedCommands: ['forward', 'turnLeft', 'turnRight'],
  },
  {
    id: 'w3-31c',
    title: { fa: 'دونات', en: 'The doughnut' },
    concept: {
      fa: 'چالش هفته — سخت‌ترین جاش رفتن از دور بیرونی به دور داخلیه.',
      en: 'Challenge of the week — the hard part is the way from the outer ring to the inner one.',
    },
    description: {
      fa: 'یه دونات نارنجی بپز: دو دور رنگ، یکی بزرگ و یکی کوچیک، با یه سوراخ وسطش. دفترت رو ببند و حلقه‌های تودرتو رو از حفظ بنویس.',
      en: 'Bake an orange doughnut: two rings of paint, a big one and a small one, around a hole in the middle. Close your notebook and write the nested loops from memory.',
    },
    hint: league3Solution(`
      for side in range(4):
          for step in range(4):
              paint("orange"); forward()
          right()
      forward(); right()
      forward(); left()
      for side in range(4):
          for step in range(2):
              paint("orange"); forward()
          right()
    `),
    world: drawnMap(`
      >....
      .....
      .....
      .....
      .....
    `),
    goal: {
      kind: 'paintTilesAt',
      positions: rectFill(0, 0, 5, 5).filter(({ x, y }) => x !== 2 || y !== 2),
      color: 'orange',
    },
    constraints: { requiresLoop: true },
    allowedCommands: ['forward', 'turnLeft', 'turnRight', 'paint'],
  },
  {
    id: 'w3-32a',
    title: { fa: 'تابلوهای رنگی', en: 'Signs on the road' },
    concept: {
      fa: 'شاخه با رنگ — رنگ فقط می‌گه به کدوم طرف. قدم رو بعد از شرط‌ها بنویس.',
      en: 'Branches by colour — the paint only says where to turn. The step comes after the conditions.',
    },
    description: {
      fa: 'توی این شهر قرمز یعنی بپیچ به راست و آبی یعنی بپیچ به چپ. توی هر دور رنگ زیر پات رو نگاه کن و بعد یه قدم برو. روی هدف وایسا.',
      en: 'In this town, red means turn right and blue means turn left. In each round, look at the colour under Bexi, then take one step. Stop on the target.',
    },
    hint: league3Solution(`
      while not on_target:
          if on_red:
              right()
          elif on_blue:
              left()
          forward()
    `),
    world: drawnMap(
      `
      >...R..
      .......
      ~~.....
      ~~..B.*
      `,
      { signs: { R: 'red', B: 'blue' } },
    ),
    goal: { kind: 'reachTarget' },
    constraints: { requiresLoop: true, requiresIf: true },
    allowedCommands: ['forward', 'turnLeft', 'turnRight'],
  },
  {
    id: 'w3-32b',
    title: { fa: 'جاده‌ی آجر زرد', en: 'The yellow brick road' },
    concept: {
      fa: 'شاخه‌ی سوم — «وگرنه» مال خونه‌هاییه که هنوز هیچ رنگی ندارن.',
      en: 'The third branch — "else" is for the tiles that have no colour yet.',
    },
    description: {
      fa: 'راه تا هدف رو با آجر زرد فرش کن. خونه‌ی قرمز و خونه‌ی آبی آجر نمی‌خوان؛ اولی هنوز یعنی بپیچ به راست و دومی یعنی بپیچ به چپ.',
      en: 'Pave the way to the target with yellow bricks. The red tile and the blue one need none: red still means turn right, and blue means turn left.',
    },
    hint: league3Solution(`
      while not on_target:
          if on_red:
              right()
          elif on_blue:
              left()
          else:
              paint("yellow")
          forward()
    `),
    world: drawnMap(
      `
      >.R.~~
      ....~~
      ......
      ......
      ..B..*
      `,
      { signs: { R: 'red', B: 'blue' } },
    ),
    goal: {
      kind: 'paintTilesAt',
      positions: [...rowCells(0, 0, 1), ...columnCells(2, 1, 3), makeCell(3, 4), makeCell(4, 4)],
      color: 'yellow',
    },
    allowedCommands: ['forward', 'turnLeft', 'turnRight', 'paint'],
  },
  {
    id: 'w3-32c',
    title: { fa: 'هر خونه یه پیام', en: 'A message on every tile' },
    concept: {
      fa: 'چالش هفته — هیچ خونه‌ای دو تا پیام نداره، پس یه زنجیره برای همه بسه.',
      en: 'Challenge of the week — no tile has two messages, so a single chain is enough for all.',
    },
    description: {
      fa: 'روی هر خونه‌ی این راه یا جواهره یا یه رنگ. قرمز و آبی رو می‌شناسی، جواهر یعنی بردار. می‌تونی هر سه تا پیام رو توی یه زنجیره جا بدی؟',
      en: 'Every tile on this way holds a gem or a colour. You know red and blue, and a gem means pick it up. Can you fit all three messages into one chain?',
    },
    hint: league3Solution(`
      while not on_target:
          if on_item:
              pick_up()
          elif on_red:
              right()
          elif on_blue:
              left()
          forward()
    `),
    world: drawnMap(
      `
      >gR....
      ..g....
      ..BgR..
      ~~..g..
      ~~..Bg*
      `,
      { signs: { R: 'red', B: 'blue' } },
    ),
    goal: { kind: 'reachTargetAndCollect' },
    constraints: { requiresLoop: true, requiresIf: true },
    allowedCommands: ['forward', 'turnLeft', 'turnRight', 'pickUp'],
  },
  {
    id: 'w3-33a',
    title: { fa: 'خلاف عقربه‌ها', en: 'Against the clock' },
    concept: {
      fa: 'برو یا بپیچ — با پیچ چپ، همون قانون قدیمی خلاف عقربه‌های ساعت می‌چرخه.',
      en: 'Step or turn — with left turns, the old rule goes round against the hands of a clock.',
    },
    description: {
      fa: 'یه قانون قدیمی رو برعکس کن: راه باز بود برو، بسته بود بپیچ به چپ. قبل از اجرا حدس بزن بکسی روی کدوم دو تا خونه می‌پیچه.',
      en: 'Turn an old rule around: go on if the way is clear, turn left if it is not. Before you run it, guess on which two tiles Bexi will turn.',
    },
    hint: league3Solution(`
      while not on_target:
          if front_is_clear:
              forward()
          else:
              left()
    `),
    world: drawnMap(`
      *.....
      ......
      #...rr
      ....rr
      >..#..
    `),
    goal: { kind: 'reachTarget' },
    allowedCommands: ['forward', 'turnLeft', 'turnRight'],
  },
  {
    id: 'w3-33b',
    title: { fa: 'توی رادیاتور', en: 'Inside the radiator' },
    concept: {
      fa: 'قانون دست چپ — اول چپ، بعد جلو، و اگه هر دو بسته بودن بپیچ به راست.',
      en: 'The left-hand rule — first the left side, then ahead; if both are blocked, turn right.',
    },
    description: {
      fa: 'آب گرم توی رادیاتور ردیف به ردیف می‌پیچه. همون راه رو با دست چپ روی دیوار برو. کدوم کلمه‌های برنامه‌ی دست راستت عوض می‌شن؟',
      en: 'Hot water winds through a radiator row by row. Go the same way with the left hand on the wall. Which words of your right-hand program have to change?',
    },
    hint: league3Solution(`
      while not on_target:
          if left_is_clear:
              left(); forward()
          elif front_is_clear:
              forward()
          else:
              right()
    `),
    world: drawnMap(`
      >......
      ######.
      .......
      .######
      ......*
    `),
    goal: { kind: 'reachTarget' },
    constraints: { requiresIf: true },
    allowedCommands: ['forward', 'turnLeft', 'turnRight'],
  },
  {
    id: 'w3-33c',
    title: { fa: 'صفحه‌ی گرامافون', en: 'The vinyl record' },
    concept: {
      fa: 'چالش هفته — اگه اول هر دور زیر پات رو نگاه کنی، هیچ جواهری جا نمی‌مونه.',
      en: 'Challenge of the week — look under Bexi first in every round, and no gem gets missed.',
    },
    description: {
      fa: 'سوزن گرامافون از لبه‌ی صفحه راه می‌افته و دور می‌زنه تا وسطش. توی شیار پنج تا جواهره. دستت رو از دیوار برندار و مواظب باش هیچ‌کدوم جا نمونه.',
      en: 'The needle of a record player begins at the edge and goes round and round to the middle. There are five gems in the groove. Keep your hand on the wall and miss none of them.',
    },
    hint: league3Solution(`
      while not on_target:
          if on_item:
              pick_up()
          if left_is_clear:
              left(); forward()
          elif front_is_clear:
              forward()
          else:
              right()
    `),
    world: drawnMap(`
      >..g...
      ######.
      ..g..#.
      .###.#g
      g#*..#.
      .#####.
      ..g....
    `),
    goal: { kind: 'reachTargetAndCollect' },
    constraints: { requiresIf: true },
    allowedCommands: ['forward', 'turnLeft', 'turnRight', 'pickUp'],
  },
  {
    id: 'w3-34a',
    title: { fa: 'چهار تا دودکش', en: 'Four chimneys' },
    concept: {
      fa: 'مرحله — آخر هر مرحله باید درست سر جای شروع مرحله‌ی بعد باشی.',
      en: 'Stages — each has to end in the very place where the next one can begin.',
    },
    description: {
      fa: 'بالای هر دودکش یه جواهر گیر کرده. برو بالا، برش دار، بیا پایین و برو زیر دودکش بعدی. بلندیشون رو حسگر می‌فهمه؛ تو فقط تعدادشون رو بگو.',
      en: 'A gem is stuck at the top of each chimney. Go up, take it, come down and move on below the next one. A sensor finds out how high they are; you only say how many.',
    },
    hint: league3Solution(`
      for chimney in range(4):
          while front_is_clear:
              forward()
          pick_up()
          right(); right()
          while front_is_clear:
              forward()
          left(); forward(2)
          left()
    `),
    world: drawnMap(`
      g#g#g#g
      .#.#.#.
      .#.#.#.
      ^......
    `),
    goal: { kind: 'collectAllItems' },
    constraints: { requiresLoop: true, requiresWhile: true },
    allowedCommands: ['forward', 'turnLeft', 'turnRight', 'pickUp'],
  },
  {
    id: 'w3-34c',
    title: { fa: 'پیچ‌های جاده‌ی چالوس', en: 'Hairpins down the mountain' },
    concept: {
      fa: 'چالش هفته — سر هر پیچ فقط یه طرف بازه. بپرس کدوم طرف و مرحله رو تکرار کن.',
      en: 'Challenge of the week — at every bend one side is clear. Ask which, and repeat the stage.',
    },
    description: {
      fa: 'جاده با پیچ‌های تند از کوه میاد پایین و شش تا جواهر سر راهه. هر مرحله همینه: تا پیچ برو و بپیچ. بیشتر از این یه مرحله هم لازم نیست بنویسی.',
      en: 'The road comes down the mountain in sharp bends, with six gems along the way. One stage is this: drive up to the bend, then turn. You need to write no more than that.',
    },
    hint: league3Solution(`
      while not on_target:
          while front_is_clear:
              if on_item:
                  pick_up()
              forward()
          if on_item:
              pick_up()
          if right_is_clear:
              right()
          else:
              left()
    `),
    world: drawnMap(`
      >..g...
      ######.
      .g....g
      .######
      g...g..
      ######.
      *.....g
    `),
    goal: { kind: 'reachTargetAndCollect' },
    constraints: { requiresLoop: true, requiresIf: true },
    allowedCommands: ['forward', 'turnLeft', 'turnRight', 'pickUp'],
  },
  {
    id: 'w3-35a',
    title: { fa: 'چهارباغ', en: 'A Persian garden' },
    concept: {
      fa: 'خط به خط — برای هر خط یه حلقه بنویس و بینشون بدون رنگ راه برو.',
      en: 'Stroke by stroke — write one loop for each line, and drive between them without paint.',
    },
    description: {
      fa: 'دو تا راه صورتی وسط باغ از هم رد می‌شن و چهار تا باغچه می‌سازن. اول راهی رو رنگ کن که سرش وایسادی، بعد برو سر اون یکی.',
      en: 'Two pink paths cross in the middle of the garden and divide it into four beds. First paint the path that Bexi is on, then go to the end of the other.',
    },
    hint: league3Solution(`
      for i in range(5):
          paint("pink"); forward()
      right(); forward(2)
      right(); forward(2)
      right()
      for i in range(5):
          paint("pink"); forward()
    `),
    world: drawnMap(`
      t.v.t
      .....
      .....
      .....
      ....t
    `),
    goal: {
      kind: 'paintTilesAt',
      positions: uniqueCells([...columnCells(2, 0, 4), ...rowCells(2, 0, 4)]),
      color: 'pink',
    },
    constraints: { requiresLoop: true },
    allowedCommands: ['forward', 'turnLeft', 'turnRight', 'paint'],
  },
  {
    id: 'w3-35b',
    title: { fa: 'دو تا نورافکن', en: 'Two spotlights' },
    concept: {
      fa: 'دو خط مورب — دومی همون حلقه‌ست با پیچ‌های برعکس، از یه گوشه‌ی دیگه.',
      en: 'Two diagonals — the second is the same loop with its turns swapped, from another corner.',
    },
    description: {
      fa: 'نور دو تا نورافکن بالای صحنه از هم رد می‌شه. هر دو رو زرد کن، از گوشه تا گوشه. بین دو تا حلقه باید بری سر گوشه‌ی تازه.',
      en: 'The beams of two spotlights cross above the stage. Paint both yellow, from corner to corner. Between the two loops, Bexi has to get to a new corner.',
    },
    hint: league3Solution(`
      for i in range(6):
          paint("yellow")
          forward(); right()
          forward(); left()
      left(); forward(5)
      left()
      for i in range(6):
          paint("yellow")
          forward(); left()
          forward(); right()
    `),
    world: drawnMap(`
      >.....
      ......
      ......
      ......
      ......
      ......
    `),
    goal: {
      kind: 'paintTilesAt',
      positions: [...diagonalCells(0, 0, 6), ...diagonalCells(5, 0, 6, -1)],
      color: 'yellow',
    },
    constraints: { requiresLoop: true },
    allowedCommands: ['forward', 'turnLeft', 'turnRight', 'paint'],
  },
  {
    id: 'w3-36a',
    title: { fa: 'ستاره‌های افتاده', en: 'Fallen stars' },
    concept: {
      fa: 'رفت و برگشت — دو تا ردیف با هم اولین تکه‌ی پروژه‌ی آخرن.',
      en: 'There and back — two rows together are the first part of your last project.',
    },
    description: {
      fa: 'دیشب بارون ستاره بود و توی هر ردیف سه تا افتاده. ردیف بالا رو برو و از ردیف پایین برگرد. خونه‌ی آخر هر دو ردیف هم ستاره داره.',
      en: 'Last night it rained stars, and three have dropped into each row. Go along the upper row and come back along the lower one. The last tile of each holds a star, too.',
    },
    hint: league3Solution(`
      while front_is_clear:
          if on_item:
              pick_up()
          forward()
      if on_item:
          pick_up()
      right(); forward(); right()
      while front_is_clear:
          if on_item:
              pick_up()
          forward()
      if on_item:
          pick_up()
    `),
    world: drawnMap(
      `
      >.s.Bs.s
      s..sB.s.
      `,
      { signs: { s: 'star', B: 'brown' } },
    ),
    goal: { kind: 'collectAllItems' },
    constraints: { requiresLoop: true },
    allowedCommands: ['forward', 'turnLeft', 'turnRight', 'pickUp'],
  },
  {
    id: 'w3-36b',
    title: { fa: 'جارو کردن آسمون', en: 'Sweeping the sky' },
    concept: {
      fa: 'تکه‌ای که تکرار می‌شه — دو بار رفت و برگشت یعنی چهار تا ردیف.',
      en: 'A part to repeat — two times there and back make four rows.',
    },
    description: {
      fa: 'حالا چهار تا ردیف داری و هشت تا ستاره. برنامه‌ی رفت و برگشتت رو بذار توی یه حلقه. فقط یه چیز کم داره: از جفت اول چه‌جوری می‌ری سر جفت دوم؟',
      en: 'Now there are four rows and eight stars. Put your program for there and back into a loop. Only one thing is missing: how does Bexi get from the first pair of rows to the second?',
    },
    hint: league3Solution(`
      for pair in range(2):
          while front_is_clear:
              if on_item:
                  pick_up()
              forward()
          if on_item:
              pick_up()
          right(); forward(); right()
          while front_is_clear:
              if on_item:
                  pick_up()
              forward()
          if on_item:
              pick_up()
          left(); forward(); left()
    `),
    world: drawnMap(
      `
      >..s..s.
      .s...s.B
      B.s....s
      s...s...
      `,
      { signs: { s: 'star', B: 'brown' } },
    ),
    goal: { kind: 'collectAllItems' },
    constraints: { requiresLoop: true },
    allowedCommands: ['forward', 'turnLeft', 'turnRight', 'pickUp'],
  },
  {
    id: 'w3-36c',
    title: { fa: 'آسمون فیروزه‌ای', en: 'The whole sky' },
    concept: {
      fa: 'چالش هفته — پروژه‌ی بزرگ همون تکه‌های کوچیکیه که بلدی، به ترتیب.',
      en: 'Challenge of the week — a big project is small parts that you know, put in order.',
    },
    description: {
      fa: 'رسیدی به آخرین چالش لیگ! هر خونه‌ی آسمون رو فیروزه‌ای کن، هر شش تا ستاره رو بردار و روی هدف تمومش کن. برنامه‌ی جاروت سه چیز کم داره: رنگ، یه دور دیگه و راه آخر.',
      en: 'This is the last challenge of the league! Paint every tile of the sky cyan, collect all six stars and finish on the target. Your sweeping program lacks three things: the paint, one more round and the way to the target.',
    },
    hint: league3Solution(`
      for pair in range(3):
          while front_is_clear:
              paint("cyan")
              if on_item:
                  pick_up()
              forward()
          paint("cyan")
          if on_item:
              pick_up()
          right(); forward(); right()
          while front_is_clear:
              paint("cyan")
              if on_item:
                  pick_up()
              forward()
          paint("cyan")
          if on_item:
              pick_up()
          left(); forward(); left()
      left(); forward(3)
      right()
      while not on_target:
          forward()
    `),
    world: drawnMap(
      `
      >..s....
      ......s.
      .s...*..
      .......s
      ..s.....
      .....s..
      `,
      { signs: { s: 'star' } },
    ),
    goal: {
      kind: 'all',
      goals: [
        { kind: 'reachTargetAndCollect' },
        { kind: 'paintPattern', cells: rectFill(0, 0, 8, 6), color: 'cyan' },
      ],
    },
    constraints: { requiresLoop: true, requiresIf: true },
    allowedCommands: ['forward', 'turnLeft', 'turnRight', 'pickUp', 'paint'],
  },
];
