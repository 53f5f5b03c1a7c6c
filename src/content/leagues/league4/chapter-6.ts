import { drawnMap } from '../../../engine/drawn-map.ts';
import type { LeagueLesson } from '../league-lesson.ts';
import { league4Solution, withNewLine } from '../sample-solutions.ts';
import { drawnPattern } from './drawn-pattern.ts';

/** Shorter programs, ways back, threads through mazes, and what to do where a rule fails. */
export const CHAPTER_6: readonly LeagueLesson[] = [
  {
    id: 'w4-31a',
    title: { fa: 'همون هزارتو، هفت خط', en: 'The same maze in seven lines' },
    concept: {
      fa: 'کوتاه کردن — کاری که همه‌ی شاخه‌ها می‌کنن، یه بار بعد از همه‌شون نوشته می‌شه.',
      en: 'Making it shorter — what every branch does is written once, after all of them.',
    },
    description: {
      fa: 'این برنامه هیچ اشتباهی نداره و تا حالا از همه‌ی هزارتوها رد شده. فقط نوزده تا دستور داره. هفت تا کافیه! دنبال چیزی بگرد که توی همه‌ی شاخه‌ها تکرار شده. بعد فکر کن: اگه بکسی اول به راست بپیچه، با تکرار کدوم پیچ همیشه راه باز رو پیدا می‌کنه؟',
      en: 'There is nothing wrong with this program, and it has got through every maze so far. It only has nineteen commands, where seven would do! Look for what comes in every branch. Then think: if Bexi turns right first, which turn does she have to repeat until she finds the open way?',
    },
    starterCode: league4Solution(
      `
      # it works, but it says everything four times
      while not on_target:
          if right_is_clear:
              right()
              forward()
              if on_item:
                  pick_up()
          elif front_is_clear:
              forward()
              if on_item:
                  pick_up()
          elif left_is_clear:
              left()
              forward()
              if on_item:
                  pick_up()
          else:
              right(2)
              forward()
              if on_item:
                  pick_up()
      `,
      {
        'it works, but it says everything four times': 'کار می‌کنه، ولی همه‌چیز رو چهار بار می‌گه',
      },
    ),
    hint: league4Solution(`
      while not on_target:
          right()
          while not front_is_clear:
              left()
          forward()
          if on_item:
              pick_up()
    `),
    world: drawnMap(`
      .........
      .#.#.###*
      .#.#g#g#.
      .#.###.##
      .#.#^..#g
      ##.#.#.#.
      .....#...
    `),
    goal: { kind: 'reachTargetAndCollect' },
    constraints: { requiresWhile: true },
    allowedCommands: ['forward', 'turnLeft', 'turnRight', 'pickUp'],
  },
  {
    id: 'w4-31b',
    title: { fa: 'کاشی اصفهان', en: 'A tile from Isfahan' },
    concept: {
      fa: 'چالش هفته — شکلی که با یه ربع چرخش همون می‌مونه، فقط یه ربع برنامه می‌خواد.',
      en: 'Challenge of the week — a pattern that looks the same after a quarter turn needs only a quarter of the program.',
    },
    description: {
      fa: 'چالش این هفته از اصفهان اومده: نقشی که یه‌سره کشیده می‌شه و چهل قدم داره. ولی همه‌ش رو ننویس. برگه رو یه ربع دور بچرخون: نقش همونه. پس فقط یه ربعش رو پیدا کن، طوری که بکسی آخرش سر یه گوشه باشه و رو به ضلع بعدی.',
      en: 'This challenge comes from Isfahan: a pattern of forty steps, drawn in a single line. But do not write all of it. Give the page a quarter turn: it looks the same. So find just one quarter of the line, such that Bexi ends in a corner and faces along the next side.',
    },
    hint: league4Solution(`
      start_paint("blue")
      repeat 4:
          forward(2); right(); forward(2); left()
          forward(2); left(); forward(2); right()
          forward(2); right()
    `),
    world: drawnMap(`
      >......
      .......
      .......
      .......
      .......
      .......
      .......
    `),
    goal: {
      kind: 'paintPattern',
      cells: drawnPattern(`
        BBB.BBB
        B.B.B.B
        BBBBBBB
        ..B.B..
        BBBBBBB
        B.B.B.B
        BBB.BBB
      `),
      exact: true,
    },
    constraints: { requiresLoop: true },
    allowedCommands: ['forward', 'turnLeft', 'turnRight', 'paint'],
  },
  {
    id: 'w4-32a',
    title: { fa: 'جوراب و کفش', en: 'Socks and shoes' },
    concept: {
      fa: 'برگردوندن یه برنامه — از آخر به اول بخونش و جای «چپ» و «راست» رو عوض کن.',
      en: 'Undoing a program — read it from the last line to the first, and swap "left" and "right".',
    },
    description: {
      fa: 'اول جوراب می‌پوشی، بعد کفش. موقع درآوردن، اول کفش درمیاد. راه برگشت هم همین‌طوره. این برنامه بکسی رو تا جواهر می‌بره و رو به عقب می‌چرخونه. بقیه‌اش رو بنویس تا برسه خونه، بی‌اون‌که حتی یه خونه رو از نو بشمری.',
      en: 'First you put on your socks, then your shoes. When you take them off, the shoes come first. A way back is just like that. This program takes Bexi to the gem and turns her round. Write the rest, until she is home, without counting a single tile again.',
    },
    starterCode: withNewLine(
      league4Solution(
        `
        # the way there
        forward(3)
        left()
        forward(2)
        right()
        forward(3)
        left()
        forward(2)
        pick_up()
        right(2)
        # the way back
        `,
        { 'the way there': 'راه رفت', 'the way back': 'راه برگشت' },
      ),
    ),
    hint: league4Solution(`
      forward(3); left(); forward(2); right()
      forward(3); left(); forward(2)
      pick_up()
      right(2)
      forward(2); right(); forward(3)
      left(); forward(2); right(); forward(3)
    `),
    world: drawnMap(
      `
      ~~~~~~g
      ~~~~~~.
      ~~~....
      ~~~.~~~
      H...~~~
      `,
      { signs: { H: ['east', 'target'] } },
    ),
    goal: { kind: 'reachTargetAndCollect' },
    allowedCommands: ['forward', 'turnLeft', 'turnRight', 'pickUp'],
  },
  {
    id: 'w4-32b',
    title: { fa: 'بلیت رفت و برگشت', en: 'A return ticket' },
    concept: {
      fa: 'چالش هفته — بعضی راه‌ها رو از آخر به اول هم که بخونی، باز همون برنامه‌ان.',
      en: 'Challenge of the week — some ways have the very same program when you read them backwards.',
    },
    description: {
      fa: 'بلیت این چالش نصفه‌قیمته: رفت رو می‌نویسی و برگشت مجانیه. راه رفت رو از آخر به اول بخون و چپ و راستش رو عوض کن. چی می‌بینی؟ یه جواهر ته راهه و یکی زیر بکسی که آخر از همه برداشته می‌شه. روی راهی به شکل نعل اسب هم همین می‌شد؟',
      en: 'You get this challenge for half the money: you write the way there, and the way back is free. Read the way there from its end and swap left and right. What do you see? One gem is at the far end, the other exactly under Bexi, to be picked up last. Would it also work on a way bent like a horseshoe?',
    },
    hint: league4Solution(`
      repeat 2:
          forward(3); left(); forward(2); right(); forward(3)
          pick_up()
          right(2)
    `),
    world: drawnMap(
      `
      ~~~...g
      ~~~.~~~
      H...~~~
      `,
      { signs: { H: ['east', 'target', 'gem'] } },
    ),
    goal: { kind: 'reachTargetAndCollect' },
    constraints: { requiresLoop: true },
    allowedCommands: ['forward', 'turnLeft', 'turnRight', 'pickUp'],
  },
  {
    id: 'w4-33a',
    title: { fa: 'نخ توی هزارتو', en: 'The thread in the labyrinth' },
    concept: {
      fa: 'نخ و بن‌بست — اگه خونه‌ی بعدی آبیه، داری برمی‌گردی؛ پس این خونه به هدف نمی‌رسه.',
      en: 'Thread and dead end — blue ahead means that you are going back, so this tile does not lead to the target.',
    },
    description: {
      fa: 'توی یه افسانه‌ی یونانی، قهرمان با یه کلاف نخ وارد هزارتو می‌شه. بکسی با دست راست روی دیوار می‌ره و خونه‌ها رو آبی می‌کنه؛ وقتی از بن‌بست برمی‌گرده، قرمز. آخرش فقط راه درست آبی می‌مونه. قبل از هر قدم به خونه‌ی جلویی نگاه کن.',
      en: 'In a Greek legend, the hero enters the labyrinth with a ball of thread. Bexi keeps her right hand on the wall and paints her tiles blue. Coming back out of a dead end, she paints them red. In the end, only the true way is blue. Look at the tile ahead before each step.',
    },
    hint: league4Solution(`
      while not on_target:
          right()
          while not front_is_clear:
              left()
          if front_is_blue:
              paint("red")
          else:
              paint("blue")
          forward()
    `),
    world: drawnMap(`
      *....#...
      .#.#####.
      .#.......
      .###.###.
      .#..^#.#.
      ##.#.#.#.
      ...#...#.
    `),
    goal: {
      kind: 'paintPattern',
      cells: drawnPattern(`
        .BBRR.RRR
        ..B.....R
        ..BBBRRRR
        ....B...R
        ....B...R
        ........R
        ........R
      `),
      exact: true,
      reachTarget: true,
    },
    constraints: { requiresWhile: true, requiresIf: true },
    allowedCommands: ['forward', 'turnLeft', 'turnRight', 'paint'],
  },
  {
    id: 'w4-33b',
    title: { fa: 'جمع کردن نخ', en: 'Winding up the thread' },
    concept: {
      fa: 'چالش هفته — موقع برگشتن نخ رو پشت سرت جمع کن، وگرنه دوباره به طرف جواهر می‌کشوندت.',
      en: 'Challenge of the week — wind up the thread behind you, or it will lead you back to where you came from.',
    },
    description: {
      fa: 'رفتن قسمت آسون این چالشه: با نخ آبی بگرد تا جواهر توی دست بکسی باشه. برای برگشتن فقط نخ رو دنبال کن. بکسی توی هر خونه می‌چرخه تا آبی رو جلوش ببینه. ولی پشت سرش هم آبیه! با اون چی کار می‌کنی؟',
      en: 'Going in is the easy part of this challenge: explore with the blue thread until Bexi is holding the gem. To get home, follow only the thread. On each tile she turns until she sees blue ahead. But the tile behind her is blue, too! What will you do about that?',
    },
    hint: league4Solution(`
      while not holding:
          right()
          while not front_is_clear:
              left()
          if front_is_blue:
              paint("red")
          else:
              paint("blue")
          forward()
          if on_item:
              pick_up()
      while not on_target:
          paint("red")
          while not front_is_blue:
              right()
          forward()
    `),
    world: drawnMap(
      `
      .........
      .#######g
      .#.#..H#.
      .#.#.#.#.
      .#.#.#...
      ##.###.##
      .........
      `,
      { signs: { H: ['north', 'target'] } },
    ),
    goal: { kind: 'reachTargetAndCollect' },
    constraints: { requiresWhile: true, requiresIf: true },
    allowedCommands: ['forward', 'turnLeft', 'turnRight', 'pickUp', 'paint'],
  },
  {
    id: 'w4-34a',
    title: { fa: 'مستقیم تا قطب', en: 'Straight to the Pole' },
    concept: {
      fa: 'دور زدن مانع — از خط جدا شو، کنار مانع برو و روی خط که رسیدی، همون جهت قبلی رو بگیر.',
      en: 'Around an obstacle — leave the line, follow the obstacle, and once on the line again, take up the old direction.',
    },
    description: {
      fa: 'کاوشگرها از روی پرچم‌های سبز مستقیم به طرف قطب می‌رن، ولی تخته‌های یخ راهشون رو بسته. یکی کوچیکه و یکی بزرگ، و برنامه‌ات نباید اندازه‌ی هیچ‌کدوم رو بدونه. از کجا می‌فهمی که یخ رو رد کردی؟ وقتی دوباره روی سبزی، بکسی رو به کدوم طرفه؟',
      en: 'The explorers head straight for the Pole along a line of green flags, but blocks of ice lie in their way. One is small and one is large, and your program should not know their sizes. How do you tell that you are past the ice? And which way does Bexi face when she is on green again?',
    },
    hint: league4Solution(`
      while not on_target:
          if front_is_clear:
              forward()
          else:
              left()
              forward()
              while not on_green:
                  right()
                  while not front_is_clear:
                      left()
                  forward()
              left()
    `),
    world: drawnMap(
      `
      .........
      ....###..
      ....###..
      SG#G###G*
      ....###..
      .........
      .........
      `,
      { signs: { S: ['east', 'green'], G: 'green' } },
    ),
    goal: { kind: 'reachTarget' },
    constraints: { requiresWhile: true, requiresIf: true },
    allowedCommands: ['forward', 'turnLeft', 'turnRight'],
  },
  {
    id: 'w4-34b',
    title: { fa: 'چرخ‌وفلک', en: 'The merry-go-round' },
    concept: {
      fa: 'چالش هفته — قانون دست راست فقط جاهایی رو پیدا می‌کنه که به همون دیوار وصلن.',
      en: 'Challenge of the week — the right-hand rule finds only what belongs to the wall it follows.',
    },
    description: {
      fa: 'از این چالش سرگیجه می‌گیری: دست بکسی روی دیوار قلعه‌ست، ولی هدف کنار دیوار بیرونیه. پس قانون دست راست تا ابد دور قلعه می‌چرخه. بکسی باید خودش بفهمه که یه دور کامل زده و بره سراغ یه دیوار دیگه. رد رنگش بهش خبر می‌ده.',
      en: "This challenge can make you dizzy: Bexi's hand is on the wall of the castle, but the target lies by the outer wall. So the right-hand rule would take her round and round for ever. She has to find out that she has made a full lap, and look for another wall. Her own paint will tell her.",
    },
    hint: league4Solution(`
      while not on_target:
          if on_paint:
              left()
              while front_is_clear:
                  forward()
              left()
          paint("blue")
          right()
          while not front_is_clear:
              left()
          forward()
    `),
    world: drawnMap(`
      .........
      .........
      ...###...
      ...###...
      ...###...
      ...<.....
      ........*
    `),
    goal: { kind: 'reachTarget' },
    constraints: { requiresWhile: true, requiresIf: true },
    allowedCommands: ['forward', 'turnLeft', 'turnRight', 'paint'],
  },
  {
    id: 'w4-35a',
    title: { fa: 'آسانسور', en: 'The lift' },
    concept: {
      fa: 'نزدیک‌ترین اول؟ — هر قدم خوب به نظر میاد، ولی همه‌ی راه با هم درازتر می‌شه.',
      en: 'The nearest first? — every single step looks good, and yet the whole way is longer.',
    },
    description: {
      fa: 'توی چهار تا طبقه کسی منتظر آسانسوره. یه آسانسور همیشه می‌ره سراغ نزدیک‌ترین نفر و چهارده طبقه راه می‌ره. آسانسور باهوش همین کار رو با ده طبقه تموم می‌کنه. چطوری؟ برنامه‌اش کوتاه‌تر هم هست و لازم نیست بدونه کی کجا منتظره.',
      en: 'On four floors, people are waiting for the lift. One kind of lift always goes to the nearest person, and travels fourteen floors in all. A clever lift needs only ten. How? Its program is shorter, too, and need not know where anybody is waiting.',
    },
    hint: league4Solution(`
      repeat 2:
          while front_is_clear:
              forward()
              if on_item:
                  pick_up()
          right(2)
    `),
    world: drawnMap(`
      #g#
      #.#
      #.#
      #g#
      #.#
      #g#
      #v#
      #.#
      #g#
    `),
    goal: { kind: 'collectAllItems' },
    constraints: { requiresLoop: true, requiresIf: true },
    allowedCommands: ['forward', 'turnLeft', 'turnRight', 'pickUp'],
  },
  {
    id: 'w4-35b',
    title: { fa: 'سه رنگ راه رو بلدن', en: 'Three colours know the way' },
    concept: {
      fa: 'چالش هفته — کوتاه‌ترین راه از هر خونه، فقط با سه تا رنگ روی زمین نوشته شده.',
      en: 'Challenge of the week — the shortest way from every tile is written on the floor in just three colours.',
    },
    description: {
      fa: 'چالش این هفته رو می‌شه بدون نقشه حل کرد. یکی فاصله‌ی هر خونه تا هدف رو شمرده و رنگ زده: آبی، قرمز، سبز، باز آبی، قرمز، سبز. پس راه هدف برعکسه: از سبز به قرمز، از قرمز به آبی، از آبی به سبز یا خود هدف. از آبی به هر خونه‌ی بازی برو که قرمز نیست.',
      en: 'This challenge can be solved without looking at the map. Somebody has counted the steps from each tile to the target and painted it: blue, red, green, and again blue, red, green. So the way to the target runs backwards: from green to red, from red to blue, from blue to green or the target itself. From blue, go to any clear tile that is not red.',
    },
    hint: league4Solution(
      `
      while not on_target:
          go = 0
          if on_green:
              if front_is_red:
                  go = 1
          elif on_red:
              if front_is_blue:
                  go = 1
          elif front_is_clear:
              if not front_is_red:
                  go = 1
          if go:
              forward()
          else:
              right()
      `,
      { go: 'برو' },
    ),
    world: drawnMap(
      `
      RBGRBG#BR
      G###GR#*B
      BRG#RB##R
      SGB#BGRBG
      BRG#####B
      G###GRBGR
      RBGRBGRBG
      `,
      { signs: { S: ['east', 'red'], R: 'red', G: 'green', B: 'blue' } },
    ),
    goal: { kind: 'reachTarget' },
    constraints: { requiresIf: true },
    allowedCommands: ['forward', 'turnLeft', 'turnRight'],
  },
  {
    id: 'w4-36a',
    title: { fa: 'هزارتوی شیر یا خط', en: 'A maze from tossed coins' },
    concept: {
      fa: 'ساختن هزارتو — هر اتاق فقط یه راه باز می‌کنه، به راست یا به بالا. شانس بقیه‌اش رو درست می‌کنه.',
      en: 'Building a maze — each room opens just one passage, to the right or up, and chance does the rest.',
    },
    description: {
      fa: 'برای هر اتاق یه سکه انداختیم: سبز یعنی راهی به راست باز کن، قرمز یعنی راهی به بالا. بکسی راه‌ها رو آبی می‌کنه. سکه‌ها هر جور بیفتن، از هر اتاق درست یه راه به خیابون بالا می‌رسه. چرا؟ آخرین اتاق هر ردیف همیشه قرمزه. اون هم چرا؟',
      en: 'We tossed a coin for every room: green means open a passage to the right, red means open one upwards. Bexi paints the passages blue. However the coins fall, there is exactly one way from each room to the road at the top. Why? The last room of each row is always red. Why is that?',
    },
    hint: league4Solution(
      `
      repeat 3:
          repeat 4:
              coin = 0
              if on_green:
                  coin = 1
              else:
                  left(); forward(); paint("blue")
                  right(2); forward(); left()
              forward()
              if coin:
                  paint("blue")
              forward()
          right(2); forward(8)
          right(); forward(2); right()
      `,
      { coin: 'سکه' },
    ),
    world: drawnMap(
      `
      BBBBBBB..
      .........
      R.G.G.R..
      .........
      G.R.G.R..
      .........
      S.G.R.R..
      `,
      { signs: { S: ['east', 'green'], R: 'red', G: 'green', B: 'blue' } },
    ),
    goal: {
      kind: 'paintPattern',
      cells: drawnPattern(`
        BBBBBBB..
        B.....B..
        R.GBGBR..
        ..B...B..
        GBR.GBR..
        ....B.B..
        GBGBR.R..
      `),
      exact: true,
    },
    constraints: { requiresLoop: true, requiresIf: true },
    allowedCommands: ['forward', 'turnLeft', 'turnRight', 'paint'],
  },
  {
    id: 'w4-36b',
    title: { fa: 'عکس رمزی', en: 'The secret picture' },
    concept: {
      fa: 'رمز — کلید می‌گه رنگ کدوم ستون‌ها برعکس شده. همون برنامه هم رمز می‌کنه، هم باز.',
      en: 'A cipher — the key tells which columns have swapped their colours. One program both locks and unlocks.',
    },
    description: {
      fa: 'یه نفر برات عکس فرستاده، ولی رمزیه. ردیف اول کلیده: زیر هر خونه‌ی قرمز، سبز و قرمز همه‌ی ستون جابه‌جا شدن. ستون به ستون برو پایین و اون‌ها رو برگردون. یادت باشه: وقتی بکسی پایین رفت، دیگه کلید رو نمی‌بینه.',
      en: 'Somebody has sent you a picture, but it is in code. The first row is the key: below each red tile, green and red are swapped in the whole column. Go down column by column and swap them back. Remember that Bexi no longer sees the key once she is on her way down.',
    },
    hint: league4Solution(
      `
      repeat 7:
          key = 0
          if on_red:
              key = 1
          right()
          repeat 5:
              forward()
              if key:
                  if on_green:
                      paint("red")
                  else:
                      paint("green")
          right(2)
          forward(5)
          right()
          forward()
      `,
      { key: 'کلید' },
    ),
    world: drawnMap(
      `
      SRBRRBR.
      RGGGRRG.
      RGGGRRG.
      RGRGGRG.
      GGRGGRR.
      RRGRRGG.
      `,
      { signs: { S: ['east', 'blue'], R: 'red', G: 'green', B: 'blue' } },
    ),
    goal: {
      kind: 'paintPattern',
      cells: drawnPattern(`
        ........
        RRGRGRR.
        RRGRGRR.
        RRRRRRR.
        GRRRRRG.
        RGGGGGR.
      `),
    },
    constraints: { requiresLoop: true, requiresIf: true },
    allowedCommands: ['forward', 'turnLeft', 'turnRight', 'paint'],
  },
  {
    id: 'w4-36c',
    title: { fa: 'آخرین در', en: 'The last door' },
    concept: {
      fa: 'چالش هفته — قانون، رنگ و متغیر با هم: هر کدوم یه سؤال رو جواب می‌ده.',
      en: 'Challenge of the week — a rule, a colour and a variable together, each of them answering one question.',
    },
    description: {
      fa: 'این آخرین چالش ساله. از هزارتویی که نمی‌شناسی رد شو و همه‌ی جواهرهای سر راهت رو بردار، تا خط قرمز جلوت باشه. اون‌جا دو تا در هست: اگه تعداد جواهرها فرد بود، در سمت راست، وگرنه در سمت چپ. همه‌ی تکه‌های این برنامه رو قبلاً یه جایی نوشتی.',
      en: 'This is the last challenge of the year. Find your way through an unknown maze and pick up every gem you meet, until there is red ahead. There you will see two doors: take the one on the right if the number of gems was odd, else the one on the left. You have written every part of this program before.',
    },
    hint: league4Solution(
      `
      odd = 0
      while not front_is_red:
          right()
          while not front_is_clear:
              left()
          forward()
          if on_item:
              pick_up()
              if odd:
                  odd = 0
              else:
                  odd = 1
      if odd:
          right()
      else:
          left()
      while not on_target:
          forward()
      `,
      { odd: 'فرد' },
    ),
    world: drawnMap(
      `
      .#..g#.#
      .#.#.#.#
      ...#...R
      ##.###.#
      ...#g#.#
      .#.#.#.#
      ^#g..#*#
      `,
      { signs: { R: 'red' } },
    ),
    goal: { kind: 'reachTargetAndCollect' },
    constraints: { requiresWhile: true, requiresIf: true },
    allowedCommands: ['forward', 'turnLeft', 'turnRight', 'pickUp'],
  },
];
