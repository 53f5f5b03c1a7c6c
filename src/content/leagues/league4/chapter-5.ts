import { drawnMap } from '../../../engine/drawn-map.ts';
import { makeCell, rectFill } from '../../lessons/shapes.ts';
import type { LeagueLesson } from '../league-lesson.ts';
import { league4Solution } from '../sample-solutions.ts';
import { drawnPattern } from './drawn-pattern.ts';

/** Maps of any size, edge cases, hidden assumptions, and small rules with large results. */
export const CHAPTER_5: readonly LeagueLesson[] = [
  {
    id: 'w4-25a',
    title: { fa: 'وسط روبان', en: 'The middle of the ribbon' },
    concept: {
      fa: 'وسط بدون شمردن — راه رو از هر دو سر کوتاه کن. چیزی که می‌مونه، وسطه.',
      en: 'The middle without counting — shorten the way from both ends, and what remains is the middle.',
    },
    description: {
      fa: 'بین این دو تا خونه‌ی قرمز، خونه‌ی وسط باید سبز بشه، و شمردن ممنوعه. هر بار تا قرمز برو، یه خونه به قرمزها اضافه کن و برگرد. بکسی کی می‌فهمه که رسیده؟ اگه تعداد خونه‌ها زوج بود، کجا تموم می‌کرد؟',
      en: 'The tile halfway between these two red ones should turn green, and counting is forbidden. Drive up to the red each time, add one more red tile and turn back. How does Bexi know that she is there? And where would she stop if the number of tiles were even?',
    },
    hint: league4Solution(`
      while not front_is_red:
          while not front_is_red:
              forward()
          paint("red")
          right(2)
      paint("green")
    `),
    world: drawnMap(
      `
      .........
      R>......R
      .........
      `,
      { signs: { R: 'red' } },
    ),
    goal: { kind: 'paintTilesAt', positions: [makeCell(4, 1)], color: 'green' },
    constraints: { requiresWhile: true },
    allowedCommands: ['forward', 'turnLeft', 'turnRight', 'paint'],
  },
  {
    id: 'w4-25b',
    title: { fa: 'کلاف کاموا', en: 'The ball of wool' },
    concept: {
      fa: 'مارپیچی که بزرگ می‌شه — هیچ عددی زیاد نمی‌شه. بکسی فقط هر بار می‌پرسه که می‌تونه بپیچه یا نه.',
      en: 'A growing spiral — no number grows in the program. Bexi only keeps asking whether she can turn.',
    },
    description: {
      fa: 'کلاف از وسط شروع می‌شه و نخ دور خودش می‌پیچه: ضلع‌ها یک، یک، دو، دو، سه، سه خونه‌ان. ولی برنامه‌ات هیچ عددی لازم نداره. توی هر خونه به چپ بپیچ و ببین جلوت نخ آبی هست یا نه. اگه بود، از پیچیدن پشیمون شو.',
      en: 'A ball of wool begins in the middle, and the thread winds around itself: its sides are one, one, two, two, three, three tiles long. Yet your program needs no number. On every tile, turn left and see if there is blue thread ahead. If so, take the turn back.',
    },
    hint: league4Solution(`
      start_paint("blue")
      while not on_target:
          left()
          if front_is_blue:
              right()
          forward()
    `),
    world: drawnMap(`
      ......*
      .......
      .......
      ...>...
      .......
      .......
      .......
    `),
    goal: { kind: 'paintTilesAt', positions: rectFill(0, 0, 7, 7), color: 'blue' },
    constraints: { requiresLoop: true, requiresIf: true },
    allowedCommands: ['forward', 'turnLeft', 'turnRight', 'paint'],
  },
  {
    id: 'w4-25c',
    title: { fa: 'میز بیلیارد', en: 'The billiard table' },
    concept: {
      fa: 'چالش هفته — یه قانون برای هر میزی. این‌که توپ به کدوم گوشه می‌رسه، فقط از اندازه‌ی میز میاد.',
      en: 'Challenge of the week — one rule for every table. Only its size decides which corner the ball will reach.',
    },
    description: {
      fa: 'چالش این هفته با یه ضربه شروع می‌شه. توپ کج می‌ره: یه خونه جلو، یه خونه پهلو، باز جلو. به لبه که بخوره، برمی‌گرده و پیچ بعدیش برعکس می‌شه. رد زردش رو تا گوشه بکش. به کدوم گوشه می‌رسه؟ روی میز نه در هفت، همین برنامه سر از یه گوشه‌ی دیگه درمیاره.',
      en: 'This challenge begins with a single shot. The ball rolls at a slant: one tile ahead, one tile to the side, ahead again. At an edge it turns back, and its next turn is the other one. Draw its yellow track all the way into a corner. Which corner will it be? On a table of nine by seven, the same program ends in another.',
    },
    hint: league4Solution(
      `
      start_paint("yellow")
      side = 1
      while not on_target:
          if front_is_wall:
              right(2)
              if side:
                  side = 0
              else:
                  side = 1
          forward()
          if side:
              right()
              side = 0
          else:
              left()
              side = 1
      `,
      { side: 'پهلو' },
    ),
    world: drawnMap(`
      >......
      .......
      .......
      .......
      *......
    `),
    goal: {
      kind: 'paintPattern',
      cells: drawnPattern(`
        YY.YY..
        .YYYYY.
        .YYY.YY
        YY.YYYY
        Y...YY.
      `),
      exact: true,
      reachTarget: true,
    },
    constraints: { requiresLoop: true, requiresIf: true },
    allowedCommands: ['forward', 'turnLeft', 'turnRight', 'paint'],
  },
  {
    id: 'w4-26a',
    title: { fa: 'جای پارک', en: 'A place to park' },
    concept: {
      fa: 'حالت‌های مرزی — «جلو_فاصله» صفر یعنی دیوار، یک یعنی زیادی کوتاه. از دو به بعد، جای پارکه.',
      en: 'Edge cases — if "distance_front" is 0, there is a wall. At 1, the place is too short. From 2 on, it will do.',
    },
    description: {
      fa: 'هر ماشین تا جایی می‌ره که فقط یه خونه جلوش خالی بمونه، و اون‌جا خونه‌ی زیرش زرد می‌شه. یکی از این جاها برای پارک زیادی کوتاهه. مواظب باش که بکسی وسط خیابون پارک نکنه! برای هر خونه‌ی خیابون یه سؤال کافیه.',
      en: 'Each car drives in until only one free tile is ahead of it, and there the tile under it turns yellow. One of these places is too short for that. Take care that Bexi does not park in the middle of the road! For every tile of the road, one question is enough.',
    },
    hint: league4Solution(`
      while front_is_clear:
          forward()
          right()
          if distance_front > 1:
              while distance_front > 1:
                  forward()
              paint("yellow")
              right(2)
              while front_is_clear:
                  forward()
              right()
          else:
              left()
    `),
    world: drawnMap(`
      >........
      #.#.#.#.#
      #.###.#.#
      #.#####.#
      #.#######
    `),
    goal: {
      kind: 'paintPattern',
      cells: [makeCell(1, 3), makeCell(5, 1), makeCell(7, 2)],
      color: 'yellow',
      exact: true,
    },
    constraints: { requiresWhile: true, requiresIf: true },
    allowedCommands: ['forward', 'turnLeft', 'turnRight', 'paint'],
  },
  {
    id: 'w4-26b',
    title: { fa: 'دو تا خبر با هم', en: 'Two things at once' },
    concept: {
      fa: '«وگرنه اگر» — توی هر دور فقط یه جواب می‌ده. اگه دو تا شرط با هم درست باشن، دومی پرسیده نمی‌شه.',
      en: '"elif" — it gives only one answer a round. If two conditions hold together, the second is never asked.',
    },
    description: {
      fa: 'این برنامه جواهرها رو برمی‌داره و سر هر پیچ به راست می‌پیچه. توی همه‌ی آزمایش‌ها هم کار کرده. ولی این‌جا یه جواهر درست سر پیچه و بکسی پیچ رو رد می‌کنه. فقط یه کلمه رو باید عوض کنی. کدوم؟',
      en: 'This program picks up gems and turns right at every bend. It has passed all its tests so far. But on this map one gem lies exactly in a bend, and Bexi drives straight on. You only have to change one word. Which?',
    },
    starterCode: league4Solution(
      `
      # one bend is missed
      while not on_target:
          if on_item:
              pick_up()
          elif right_is_clear:
              right()
          forward()
      `,
      { 'one bend is missed': 'یه پیچ رد می‌شه' },
    ),
    hint: league4Solution(`
      while not on_target:
          if on_item:
              pick_up()
          if right_is_clear:
              right()
          forward()
    `),
    world: drawnMap(`
      >.g..g..
      #####.##
      ###*#.##
      ###.#.##
      ...g..##
    `),
    goal: { kind: 'reachTargetAndCollect' },
    constraints: { requiresIf: true },
    allowedCommands: ['forward', 'turnLeft', 'turnRight', 'pickUp'],
  },
  {
    id: 'w4-26c',
    title: { fa: 'درهای روبه‌رو', en: 'Doors facing each other' },
    concept: {
      fa: 'چالش هفته — برنامه‌ای که برای هر در جدا کار می‌کنه، با دو تا در روبه‌رو گیر می‌کنه.',
      en: 'Challenge of the week — what works for every single door may fail where two of them face each other.',
    },
    description: {
      fa: 'این چالش پر از دره: بعضی اتاق‌ها خالی‌ان و دو تاشون روبه‌روی همن. اگه بکسی موقع برگشتن فقط «تا_وقتی جلو_باز» بره، سر از اتاق روبه‌رو درمیاره! کاری کن که همیشه توی راهرو وایسه. یه کلک هم هست: دور بزن، و سمت چپ می‌شه سمت راست.',
      en: 'This challenge is full of doors. Some rooms are empty, and two are just across from each other. If Bexi comes back with "while front_is_clear" alone, she ends up in the room across! Make her stop in the corridor each time. And there is a trick: turn round, and her left side becomes her right.',
    },
    hint: league4Solution(`
      while not on_target:
          forward()
          paint("red")
          repeat 2:
              if right_is_clear:
                  right()
                  while front_is_clear:
                      forward()
                  if on_item:
                      pick_up()
                  right(2)
                  while not on_red:
                      forward()
                  right()
              right(2)
    `),
    world: drawnMap(`
      ####g#.##
      ####.#.##
      >.......*
      ##.#.####
      ##g#g####
    `),
    goal: { kind: 'reachTargetAndCollect' },
    constraints: { requiresWhile: true, requiresIf: true },
    allowedCommands: ['forward', 'turnLeft', 'turnRight', 'pickUp', 'paint'],
  },
  {
    id: 'w4-27a',
    title: { fa: 'دنبال رد خودش', en: 'Following her own tracks' },
    concept: {
      fa: 'فرض پنهان — «روی_رنگ» یعنی هر رنگی، حتی رنگی که خود بکسی همین الان زده.',
      en: 'A hidden assumption — "on_paint" means any paint, even what Bexi has just painted herself.',
    },
    description: {
      fa: 'کارآگاه رد پایی رو دنبال می‌کنه و ساعت‌ها دور خودش می‌چرخه، چون رد پای خودشه. بکسی این‌جا سر تابلوهای سبز به راست می‌پیچه و رد آبی می‌ذاره. ولی جایی که راه از روی خودش رد می‌شه، گم می‌شه. برنامه چه فرضی کرده که نوشته نشده؟',
      en: 'A detective follows footprints for hours, in circles, because they are his own. Here, Bexi turns right at green signs and leaves a blue trail. But where her way crosses itself, she gets lost. What does the program take for granted without saying so?',
    },
    starterCode: league4Solution(
      `
      # she never gets out of the circle
      while not on_target:
          if on_paint:
              right()
          paint("blue")
          forward()
      `,
      { 'she never gets out of the circle': 'هیچ‌وقت از دور خودش بیرون نمیاد' },
    ),
    hint: league4Solution(`
      while not on_target:
          if on_green:
              right()
          paint("blue")
          forward()
    `),
    world: drawnMap(
      `
      ..G...*
      .......
      >....G.
      .......
      ..G..G.
      `,
      { signs: { G: 'green' } },
    ),
    goal: { kind: 'reachTarget' },
    constraints: { requiresIf: true },
    allowedCommands: ['forward', 'turnLeft', 'turnRight', 'paint'],
  },
  {
    id: 'w4-27b',
    title: { fa: 'سه تا باور غلط', en: 'Three wrong beliefs' },
    concept: {
      fa: 'چالش هفته — چیزی که برنامه بدیهی می‌دونه، هیچ‌جا نوشته نشده. نقشه‌ای پیدا کن که خلافش باشه.',
      en: 'Challenge of the week — what a program takes for granted is written nowhere. Look for the map that proves it wrong.',
    },
    description: {
      fa: 'برای این چالش باید شک کنی. برنامه روی ده تا نقشه کار کرده، ولی سه تا باور داره: روی خونه‌ی شروع جواهری نیست، فقط دیوار راه رو می‌بنده، و همه‌ی پیچ‌ها به راستن. این نقشه هر سه رو رد می‌کنه. برنامه‌ای بنویس که به هیچ‌کدوم باور نداشته باشه.',
      en: 'For this challenge you need some doubt. The program has worked on ten maps, but it believes three things: no gem lies where Bexi begins, only walls can block the way, and every bend is a right bend. This map disproves all three. Write a program that believes none of them.',
    },
    starterCode: league4Solution(
      `
      # it worked on ten maps, but not on this one
      while not on_target:
          while not front_is_wall:
              forward()
              if on_item:
                  pick_up()
          right()
      `,
      {
        'it worked on ten maps, but not on this one': 'روی ده تا نقشه کار کرده، ولی روی این یکی نه',
      },
    ),
    hint: league4Solution(`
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
    world: drawnMap(
      `
      S.g..#..
      ####.###
      ####..g.
      ..##~##.
      ...#~~#*
      `,
      { signs: { S: ['east', 'gem'] } },
    ),
    goal: { kind: 'reachTargetAndCollect' },
    constraints: { requiresIf: true },
    allowedCommands: ['forward', 'turnLeft', 'turnRight', 'pickUp'],
  },
  {
    id: 'w4-28a',
    title: { fa: 'نوار تاخورده', en: 'The folded strip' },
    concept: {
      fa: 'دو برابر شدن — هر تای کاغذ، تعداد پیچ‌ها رو دو برابر می‌کنه و یکی هم اضافه.',
      en: 'Doubling — each fold of the paper doubles the number of bends and adds one more.',
    },
    description: {
      fa: 'یه نوار کاغذ بردار و سه بار از وسط تا کن، همیشه به یه طرف. بعد بازش کن، طوری که هر تا یه گوشه‌ی قائمه بشه، و بذارش روی میز. این همون راهه! روی کاغذ هفت تا پیچ می‌بینی. کدوم تکه‌ی راه پشت سر هم دو بار میاد؟',
      en: 'Take a strip of paper and fold it in half three times, always the same way. Then open it so that each fold becomes a square corner, and stand it on the table. It is this very path! You can see seven bends. Which piece of the path comes two times in a row?',
    },
    hint: league4Solution(`
      repeat 2:
          forward(2)
          right()
          forward(2)
          right()
          forward(2)
          left()
      forward(2)
      left()
      forward(2)
    `),
    world: drawnMap(`
      ~~~~>..
      ~~~~~~.
      ...~...
      .~.~.~~
      *~...~~
    `),
    goal: { kind: 'reachTarget' },
    constraints: { requiresLoop: true },
    allowedCommands: ['forward', 'turnLeft', 'turnRight'],
  },
  {
    id: 'w4-28b',
    title: { fa: 'اتل متل توتوله', en: 'Eeny, meeny, out' },
    concept: {
      fa: 'چالش هفته — هر دور نصف بازیکن‌ها رو بیرون می‌کنه، پس دو برابر بازیکن فقط یه دور بیشتره.',
      en: 'Challenge of the week — each lap sends out half of the players, so twice as many need only one lap more.',
    },
    description: {
      fa: 'چالش این هفته یه بازیه و شونزده نفر دور میز نشستن. بکسی دور می‌زنه و از سبزها یکی در میون یکی رو قرمز می‌کنه: اولی می‌مونه، دومی بیرونه. بازی وقتی تمومه که فقط یه سبز مونده باشه. کی برنده می‌شه و بعد از چند دور؟ برای سی و دو نفر چند دور لازمه؟',
      en: 'This challenge is a game for sixteen players around a table. Bexi drives round and turns every other green one red: the first stays, the second is out. The game ends when only one is green. Who wins, and after how many laps? How many would it take for thirty-two players?',
    },
    hint: league4Solution(
      `
      out = 0
      repeat 64:
          if on_green:
              if out:
                  paint("red")
                  out = 0
              else:
                  out = 1
          if front_is_wall:
              right()
          forward()
      `,
      { out: 'بیرون' },
    ),
    world: drawnMap(
      `
      SGGGG
      G###G
      G###G
      G###G
      GGGGG
      `,
      { signs: { S: ['east', 'green'], G: 'green' } },
    ),
    goal: {
      kind: 'paintPattern',
      cells: drawnPattern(`
        GRRRR
        R...R
        R...R
        R...R
        RRRRR
      `),
    },
    constraints: { requiresLoop: true, requiresIf: true },
    allowedCommands: ['forward', 'turnLeft', 'turnRight', 'paint'],
  },
  {
    id: 'w4-29a',
    title: { fa: 'پیانوی گرد', en: 'The round piano' },
    concept: {
      fa: 'پرش روی حلقه — با پرش هفت‌تایی روی هر دوازده تا خونه می‌افتی، تا دوباره به اولی برسی.',
      en: 'Jumps on a ring — in jumps of seven, you land on all twelve tiles before you are back on the first.',
    },
    description: {
      fa: 'پیانو از هر نت تا نت هم‌اسم بعدی دوازده تا کلید داره، و این‌جا کلیدها دور یه حوض چیده شدن. خونه‌ی زیرت رو زرد کن و هفت تا خونه جلو برو؛ هفت بار. بعد به شکل نگاه کن: زردها کلیدهای سفید پیانوئن و بقیه کلیدهای سیاه. هیچ‌کس جاشون رو بهت نگفته بود!',
      en: 'From one note to the next of the same name, a piano has twelve keys. Here they lie around a pond. Paint the tile under Bexi yellow and drive seven tiles on, seven times in all. Then look: the yellow tiles are the white keys of the piano, the others are the black ones. Nobody told you where they belong!',
    },
    hint: league4Solution(`
      repeat 7:
          paint("yellow")
          repeat 7:
              if front_is_wall:
                  right()
              forward()
    `),
    world: drawnMap(`
      >...
      .~~.
      .~~.
      ....
    `),
    goal: {
      kind: 'paintPattern',
      cells: drawnPattern(`
        Y.Y.
        Y..Y
        ....
        Y.YY
      `),
      exact: true,
    },
    constraints: { requiresLoop: true, requiresIf: true },
    allowedCommands: ['forward', 'turnLeft', 'turnRight', 'paint'],
  },
  {
    id: 'w4-29b',
    title: { fa: 'نود و نه به‌علاوه‌ی یک', en: 'Ninety-nine plus one' },
    concept: {
      fa: 'عدد دودویی — یک‌های آخر صفر می‌شن تا اولین صفری که جا داره یک بشه.',
      en: 'Binary numbers — the last ones all turn to zero, up to the first zero, which becomes a one.',
    },
    description: {
      fa: 'وقتی ۰۹۹ یکی بیشتر می‌شه، نُه‌ها صفر می‌شن و صفر می‌شه یک. کامپیوتر هم همین کار رو با دو تا رقم می‌کنه: این‌جا سبز یعنی یک و قرمز یعنی صفر. از سمت راست شروع کن و یکی به این عدد اضافه کن. ۱۰۱۱۱ چی می‌شه؟',
      en: 'When 099 goes up by one, the nines turn to zero and the zero becomes a one. Computers do the same with only two digits: here, green is 1 and red is 0. Begin at the right-hand end and add one to this number. What becomes of 10111?',
    },
    hint: league4Solution(`
      while on_green:
          paint("red")
          forward()
      paint("green")
    `),
    world: drawnMap(
      `
      .....
      GRGGS
      .....
      `,
      { signs: { S: ['west', 'green'], G: 'green', R: 'red' } },
    ),
    goal: {
      kind: 'paintPattern',
      cells: drawnPattern(`
        .....
        GGRRR
        .....
      `),
    },
    constraints: { requiresWhile: true },
    allowedCommands: ['forward', 'paint'],
  },
  {
    id: 'w4-29c',
    title: { fa: 'شمارنده‌ی کف اتاق', en: 'A counter on the floor' },
    concept: {
      fa: 'چالش هفته — متغیر تو فقط صفر و یک بلده، ولی سه تا خونه‌ی رنگی تا هفت می‌شمرن.',
      en: 'Challenge of the week — your variables know only 0 and 1, but three coloured tiles can count to seven.',
    },
    description: {
      fa: 'این چالش شمردنه، بدون عدد. سه تا خونه‌ی سمت چپ یه عدد دودویی‌ان که الان صفره. با هر جواهر برگرد، یکی به عدد اضافه کن و برو سراغ بعدی. توی برنامه هیچ‌جا ننویس چند تا جواهر هست. آخرش روی زمین چی نوشته شده؟',
      en: 'The challenge is to count without numbers. The three tiles on the left are a binary number, and it is zero now. With each gem, come back, add one to the number and go for the next. Nowhere does your program say how many gems there are. What stands on the floor in the end?',
    },
    hint: league4Solution(`
      while not on_target:
          forward()
          if on_item:
              pick_up()
              right(2)
              while not on_paint:
                  forward()
              while on_green:
                  paint("red")
                  forward()
              paint("green")
              right(2)
    `),
    world: drawnMap(
      `
      .........
      RRR>ggggT
      .........
      `,
      { signs: { R: 'red', T: ['target', 'gem'] } },
    ),
    goal: {
      kind: 'all',
      goals: [
        { kind: 'reachTargetAndCollect' },
        {
          kind: 'paintPattern',
          cells: drawnPattern(`
            .........
            GRG......
            .........
          `),
        },
      ],
    },
    constraints: { requiresWhile: true, requiresIf: true },
    allowedCommands: ['forward', 'turnLeft', 'turnRight', 'pickUp', 'paint'],
  },
  {
    id: 'w4-30a',
    title: { fa: 'مورچه‌ی نقاش', en: 'The painting ant' },
    concept: {
      fa: 'قانون کوچیک — دو تا جمله برای این مورچه کافیه، و با این حال کسی نمی‌تونه راهش رو حدس بزنه.',
      en: 'A small rule — two sentences are all this ant has, and yet nobody can guess where it will go.',
    },
    description: {
      fa: 'مورچه فقط دو تا قانون داره. روی سبز: قرمزش کن و بپیچ به چپ. روی هر چیز دیگه: سبزش کن و بپیچ به راست. بعدش یه قدم برو. بذار نود و شش دور بره و ببین چی کشیده. آخرش حتی برمی‌گرده سر جای اولش، با این‌که هیچ‌جای برنامه این رو نگفته.',
      en: 'The ant has just two rules. On green: paint it red and turn left. On anything else: paint it green and turn right. Then take one step. Let it run ninety-six rounds and look at its picture. It even comes back home in the end, though nothing in the program says so.',
    },
    hint: league4Solution(`
      repeat 96:
          if on_green:
              paint("red")
              left()
          else:
              paint("green")
              right()
          forward()
    `),
    world: drawnMap(`
      .........
      .........
      .........
      ....>....
      .........
      .........
      .........
    `),
    goal: {
      kind: 'paintPattern',
      cells: drawnPattern(`
        ..GG.....
        .GRRG....
        GRRRRRRG.
        GRGGRGGRG
        .GRRRRRRG
        ....GRRG.
        .....GG..
      `),
      exact: true,
    },
    constraints: { requiresLoop: true, requiresIf: true },
    allowedCommands: ['forward', 'turnLeft', 'turnRight', 'paint'],
  },
  {
    id: 'w4-30b',
    title: { fa: 'مثلث توی مثلث', en: 'Triangles inside triangles' },
    concept: {
      fa: 'چالش هفته — هر خونه فقط به دو تا همسایه نگاه می‌کنه. شکل بزرگ رو هیچ‌کس نکشیده.',
      en: 'Challenge of the week — each tile looks at only two neighbours. Nobody has drawn the large picture.',
    },
    description: {
      fa: 'ردیف اول آبیه. از اون به بعد، هر خونه به خونه‌ی بالا و خونه‌ی سمت چپش نگاه می‌کنه: اگه درست یکیشون آبی بود، خودش هم آبی می‌شه. شش تا ردیف بعدی چالش توئن. سه تاش رو روی کاغذ حساب کن و بعد بذار بکسی همه رو بکشه.',
      en: 'The first row is blue. From there on, each tile looks at the tile above it and the one on its left: if exactly one of them is blue, it turns blue as well. The next six rows are your challenge. Work out three of them on paper, then let Bexi paint them all.',
    },
    hint: league4Solution(
      `
      repeat 6:
          right(2)
          forward()
          right(2)
          last = 0
          repeat 8:
              if front_is_blue:
                  if last:
                      last = 0
                  else:
                      last = 1
                      paint("blue")
              elif last:
                  paint("blue")
              right(); forward(); left()
          left()
          forward(8)
          right()
      `,
      { last: 'قبلی' },
    ),
    world: drawnMap(
      `
      SBBBBBBB.
      .........
      .........
      .........
      .........
      .........
      .........
      `,
      { signs: { S: ['north', 'blue'], B: 'blue' } },
    ),
    goal: {
      kind: 'paintPattern',
      cells: drawnPattern(`
        BBBBBBBB.
        B.B.B.B..
        BB..BB...
        B...B....
        BBBB.....
        B.B......
        BB.......
      `),
      exact: true,
    },
    constraints: { requiresLoop: true, requiresIf: true },
    allowedCommands: ['forward', 'turnLeft', 'turnRight', 'paint'],
  },
];
