import { drawnMap } from '../../../engine/drawn-map.ts';
import { makeCell, rectFill, rectOutline } from '../../lessons/shapes.ts';
import type { LeagueLesson } from '../league-lesson.ts';
import { league4Solution } from '../sample-solutions.ts';

/** Rules that find their own way, paint as memory, sweeps, and why a loop ends. */
export const CHAPTER_2: readonly LeagueLesson[] = [
  {
    id: 'w4-07a',
    title: { fa: 'حموم پر از بخار', en: 'The steam bath' },
    concept: {
      fa: 'قانون دست راست — اگه دست از دیوار جدا نشه، رد راه همون شکل دیواره.',
      en: 'The right-hand rule — if the hand never leaves the wall, the trail is the outline of that wall.',
    },
    description: {
      fa: 'حموم پر از بخاره و استخر وسطش پیدا نیست. بکسی با دست راست روی دیوار جلو می‌ره تا به هدف برسه. هر خونه‌ای رو که ازش رد می‌شه آبی کن. قبل از اجرا، رد آبی رو روی نقشه بکش. کدوم شاخه‌ی قانون این‌جا هیچ‌وقت اجرا نمی‌شه؟',
      en: 'The bath is full of steam, and nobody can see the pool in the middle. So Bexi keeps her right hand on the wall until she is on the target. Paint every tile she passes blue. Draw the blue trail on the map before you run it. Which branch of the rule is never used in this room?',
    },
    hint: league4Solution(`
      start_paint("blue")
      while not on_target:
          if right_is_clear:
              right()
              forward()
          elif front_is_clear:
              forward()
          else:
              left()
    `),
    world: drawnMap(`
      ......
      ..~~..
      ..~~..
      *..~..
      ..>...
    `),
    goal: {
      kind: 'paintTilesAt',
      positions: rectOutline(0, 0, 6, 5).filter(({ x, y }) => y < 4 || x > 1),
      color: 'blue',
    },
    constraints: { requiresIf: true },
    allowedCommands: ['forward', 'turnLeft', 'turnRight', 'paint'],
  },
  {
    id: 'w4-07b',
    title: { fa: 'کوچه‌های ونیز', en: 'Venetian alleys' },
    concept: {
      fa: 'شاخه‌ی اول قانون — فقط جایی اجرا می‌شه که سمت راست باز شده.',
      en: 'The first branch of the rule — it runs only where the right side has just opened.',
    },
    description: {
      fa: 'کوچه‌های ونیز بین کانال‌ها می‌پیچن و این برنامه راهش رو تا هدف پیدا می‌کنه. ولی یه چیز کم داره: هر جا آب سمت راست تموم می‌شه، اول باید خونه‌ی زیر بکسی قرمز بشه. شش تا خونه می‌شه. پیداشون کن و بعد برنامه رو کامل کن.',
      en: 'These alleys wind between canals, and this program finds its way through to the target. But one thing is missing: wherever the water on the right ends, the tile under Bexi has to turn red first. There are six such tiles. Find them on the map, then complete the program.',
    },
    starterCode: league4Solution(
      `
      while not on_target:
          if right_is_clear:
              # the water on the right ends here
              right()
              forward()
          elif front_is_clear:
              forward()
          else:
              left()
      `,
      { 'the water on the right ends here': 'آب سمت راست این‌جا تموم می‌شه' },
    ),
    hint: league4Solution(`
      while not on_target:
          if right_is_clear:
              paint("red")
              right()
              forward()
          elif front_is_clear:
              forward()
          else:
              left()
    `),
    world: drawnMap(`
      .>.~.....
      ~~.~.~~~~
      ...~...*.
      .~~~~~.~~
      .....~...
      ~~~~.~~~.
      .........
    `),
    goal: {
      kind: 'paintTilesAt',
      positions: [
        makeCell(2, 0),
        makeCell(2, 2),
        makeCell(6, 2),
        makeCell(4, 4),
        makeCell(6, 4),
        makeCell(4, 6),
      ],
      color: 'red',
    },
    constraints: { requiresIf: true },
    allowedCommands: ['forward', 'turnLeft', 'turnRight', 'paint'],
  },
  {
    id: 'w4-07c',
    title: { fa: 'دور ساختمون', en: 'Around the block' },
    concept: {
      fa: 'چالش هفته — وقتی دور می‌زنی، همون دیوار میاد توی دست چپت.',
      en: 'Challenge of the week — turn round, and the same wall is at your other hand.',
    },
    description: {
      fa: 'با دست راست دور ساختمون برو تا جواهر توی دست بکسی باشه. حالا نوبت چالشه: اون طرف آبه و باید از همون راه برگردی خونه. بعد از دور زدن، کدوم کلمه‌های قانون عوض می‌شن؟',
      en: 'Follow the building with your right hand until Bexi is holding the gem. Now comes the challenge: there is water beyond it, so she has to go home the same way. Which words of the rule change once she has turned round?',
    },
    hint: league4Solution(`
      while not holding:
          if on_item:
              pick_up()
          elif right_is_clear:
              right()
              forward()
          elif front_is_clear:
              forward()
          else:
              left()
      right(2)
      while not on_target:
          if left_is_clear:
              left()
              forward()
          elif front_is_clear:
              forward()
          else:
              right()
    `),
    world: drawnMap(`
      ~.....g
      ~.###~~
      ...##~~
      .####~~
      ....<*~
    `),
    goal: { kind: 'reachTargetAndCollect' },
    constraints: { requiresLoop: true, requiresWhile: true },
    allowedCommands: ['forward', 'turnLeft', 'turnRight', 'pickUp'],
  },
  {
    id: 'w4-08a',
    title: { fa: 'چهارراهی با یه راه', en: 'A crossroads with one way out' },
    concept: {
      fa: 'شاخه‌ی چهارم — راست، جلو و چپ بسته‌ست؟ پس فقط برگشتن می‌مونه.',
      en: 'The fourth branch — closed on the right, ahead and on the left? Then only the way back remains.',
    },
    description: {
      fa: 'کوچه‌های این چهارراه بن‌بستن، جز اونی که هدف تهشه. به قانون دست راست یه شاخه‌ی چهارم بده: اگه هیچ طرفی باز نبود، دور بزن. قبل از اجرا بگو: بکسی کوچه‌ها رو به چه ترتیبی امتحان می‌کنه؟',
      en: 'The alleys of this crossroads are dead ends, but for the one with the target. Give the right-hand rule a fourth branch: if no side is open, turn round. Before you run it, say in which order Bexi will try the alleys.',
    },
    hint: league4Solution(`
      while not on_target:
          if right_is_clear:
              right()
              forward()
          elif front_is_clear:
              forward()
          elif left_is_clear:
              left()
              forward()
          else:
              right(2)
    `),
    world: drawnMap(`
      ###.###
      ###.###
      *......
      ###.###
      ###^###
    `),
    goal: { kind: 'reachTarget' },
    constraints: { requiresIf: true },
    allowedCommands: ['forward', 'turnLeft', 'turnRight'],
  },
  {
    id: 'w4-08b',
    title: { fa: 'قانون توی آینه', en: 'The rule in the mirror' },
    concept: {
      fa: 'قانون دست چپ — یا همه‌ی شاخه‌ها رو آینه کن، یا هیچ‌کدوم. با قانون نصفه، بکسی گم می‌شه.',
      en: 'The left-hand rule — mirror every branch or none. With half a mirror, Bexi gets lost.',
    },
    description: {
      fa: 'سه تا جواهر توی گودی‌های دیوار سمت چپن، پس این بار دست چپ باید روی دیوار باشه. قانون رو جلوی آینه بگیر و چهار تا شاخه‌اش رو از نو بنویس. کدوم شاخه‌ها توی آینه هم همون می‌مونن؟',
      en: 'Three gems are in the niches on the left, so this time the left hand has to feel the wall. Hold the rule up to a mirror and write its four branches anew. Which of them look the same in the mirror?',
    },
    hint: league4Solution(`
      while not on_target:
          if on_item:
              pick_up()
          if left_is_clear:
              left()
              forward()
          elif front_is_clear:
              forward()
          elif right_is_clear:
              right()
              forward()
          else:
              right(2)
    `),
    world: drawnMap(`
      ####g###
      ##g#.#g#
      >.......
      ~~~~~~~*
    `),
    goal: { kind: 'reachTargetAndCollect' },
    allowedCommands: ['forward', 'turnLeft', 'turnRight', 'pickUp'],
  },
  {
    id: 'w4-08c',
    title: { fa: 'صخره‌ی وسط حیاط', en: 'The rock in the yard' },
    concept: {
      fa: 'چالش هفته — قانون دست راست دیوار می‌خواد. بدون دیوار، بکسی فقط دور خودش می‌چرخه.',
      en: 'Challenge of the week — the right-hand rule needs a wall. Without one, Bexi only drives in circles.',
    },
    description: {
      fa: 'جواهرها و هدف همه کنار صخره‌ی وسط حیاطن، ولی بکسی از اون دوره. اگه قانون دست راست رو همین‌جا شروع کنی، چی می‌شه؟ پس این چالش دو قسمت داره: اول رسیدن به صخره، بعد دور زدنش.',
      en: 'The gems and the target all lie beside the rock in the middle of the yard, but Bexi is not there yet. What happens if the right-hand rule begins on this very tile? So this challenge has two parts: first get to the rock, then follow it.',
    },
    hint: league4Solution(`
      while front_is_clear:
          forward()
      left()
      while not on_target:
          if on_item:
              pick_up()
          if right_is_clear:
              right()
              forward()
          elif front_is_clear:
              forward()
          else:
              left()
    `),
    world: drawnMap(`
      ........
      ...##g..
      >..####.
      ...###g.
      ...*....
      ........
    `),
    goal: { kind: 'reachTargetAndCollect' },
    constraints: { requiresWhile: true, requiresIf: true },
    allowedCommands: ['forward', 'turnLeft', 'turnRight', 'pickUp'],
  },
  {
    id: 'w4-09a',
    title: { fa: 'نشونه‌ی لای کتاب', en: 'The bookmark' },
    concept: {
      fa: 'علامت روی زمین — بکسی رو جایی نگه می‌داره که هیچ دیواری نگهش نمی‌داره.',
      en: 'A mark on the floor — it stops Bexi where no wall would.',
    },
    description: {
      fa: 'لای کتاب یه نشونه می‌ذاری تا بدونی کجا بودی. سر دوراهی یه علامت قرمز بذار، جواهر رو از ته راه فرعی بیار و تا علامت برگرد. بدون علامت، بکسی کجا وایمیسته؟',
      en: 'A bookmark tells you where you were. Leave a red mark at the junction and fetch the gem from the end of the side passage. Then come back to the mark. Where would Bexi stop without it?',
    },
    hint: league4Solution(`
      forward(); right(); forward()
      paint("red")
      right()
      while not on_item:
          forward()
      pick_up()
      right(2)
      while not on_red:
          forward()
      right()
      forward()
    `),
    world: drawnMap(`
      ##>.###
      g......
      ###*###
    `),
    goal: { kind: 'reachTargetAndCollect' },
    constraints: { requiresWhile: true },
    allowedCommands: ['forward', 'turnLeft', 'turnRight', 'pickUp', 'paint'],
  },
  {
    id: 'w4-09b',
    title: { fa: 'پشت‌بوم و زیرزمین', en: 'Attic and cellar' },
    concept: {
      fa: 'یه علامت، دو تا سفر — وقتی از بالا برمی‌گردی، رو به پایینی؛ همون حلقه دوباره کار می‌کنه.',
      en: 'One mark, two trips — coming back from above, Bexi already faces down, so the same loop works again.',
    },
    description: {
      fa: 'یه جواهر بالای پله‌هاست و یکی پایین پله‌ها. سر پله‌ها علامت بذار و از هر سفر برگرد همون‌جا. برنامه‌ی سفر رو فقط یه بار بنویس: بین دو تا سفر حتی یه پیچ هم لازم نیست. چرا؟',
      en: 'One gem is up the stairs, the other is down. Leave a mark where the stairs begin and return to it after each trip. Write the trip only once: not even a turn is needed between the two. Why is that so?',
    },
    hint: league4Solution(`
      while not left_is_clear:
          forward()
      paint("red")
      left()
      repeat 2:
          while not on_item:
              forward()
          pick_up()
          right(2)
          while not on_red:
              forward()
      right()
      while not on_target:
          forward()
    `),
    world: drawnMap(`
      ###g###
      ###.###
      >.....*
      ###.###
      ###g###
    `),
    goal: { kind: 'reachTargetAndCollect' },
    constraints: { requiresWhile: true },
    allowedCommands: ['forward', 'turnLeft', 'turnRight', 'pickUp', 'paint'],
  },
  {
    id: 'w4-09c',
    title: { fa: 'تابلوی بن‌بست', en: 'Dead-end signs' },
    concept: {
      fa: 'چالش هفته — جایی که همه‌ی طرف‌ها بسته‌ست، برنامه یه بن‌بست پیدا کرده. توی همون شاخه بنویسش.',
      en: 'Challenge of the week — where every side is closed, the program has found a dead end. Say so in that branch.',
    },
    description: {
      fa: 'شهرداری یه چالش برات فرستاده: ته هر بن‌بست یه تابلوی قرمز بذار. بکسی با دست راست روی دیوار می‌ره و ردش سبز می‌مونه. چهار تا بن‌بست سر راهشه، ولی جای هیچ‌کدوم نباید توی برنامه باشه.',
      en: 'The town hall has sent you a challenge: put up a red sign in every dead end. Bexi goes along with her right hand on the wall and leaves a green trail. There are four dead ends on her way, and your program should not know where.',
    },
    hint: league4Solution(`
      start_paint("green")
      while not on_target:
          if right_is_clear:
              right()
              forward()
          elif front_is_clear:
              forward()
          elif left_is_clear:
              left()
              forward()
          else:
              paint("red")
              right(2)
              forward()
    `),
    world: drawnMap(`
      ...#...
      ##.###.
      *.>....
      ##.###.
      ...#...
    `),
    goal: {
      kind: 'paintTilesAt',
      positions: [makeCell(0, 0), makeCell(4, 0), makeCell(0, 4), makeCell(4, 4)],
      color: 'red',
    },
    allowedCommands: ['forward', 'turnLeft', 'turnRight', 'paint'],
  },
  {
    id: 'w4-10a',
    title: { fa: 'برگشت دست‌خالی', en: 'Coming back with nothing' },
    concept: {
      fa: 'جاروی ساده — هر ردیف دو بار طی می‌شه و نصف قدم‌ها هیچ کاری نمی‌کنن.',
      en: 'The simple sweep — every row is crossed two times, and half of the steps do nothing.',
    },
    description: {
      fa: 'جواهرها ممکنه هر جای اتاق باشن. هر ردیف رو تا ته برو و هر خونه رو نگاه کن، بعد برگرد سر ردیف و برو ردیف پایین. بکسی روی هم چند قدم می‌ره؟ چند تاشون برای برگشتنه؟',
      en: 'The gems could be anywhere in this room. Drive along each row and look at every tile, then go back to the beginning of the row and move down. How many steps does Bexi take in all? How many of them only bring her back?',
    },
    hint: league4Solution(`
      repeat 4:
          repeat 5:
              forward()
              if on_item:
                  pick_up()
          right(2)
          forward(5)
          left()
          forward()
          left()
    `),
    world: drawnMap(`
      >..g..
      .....g
      ..g...
      .g..g.
    `),
    goal: { kind: 'collectAllItems' },
    constraints: { requiresLoop: true, requiresIf: true },
    allowedCommands: ['forward', 'turnLeft', 'turnRight', 'pickUp'],
  },
  {
    id: 'w4-10b',
    title: { fa: 'ردیف تک', en: 'The odd row' },
    concept: {
      fa: 'جاروی رفت و برگشت — هر دور حلقه دو تا ردیف می‌ره، پس ردیف تکی بیرون می‌مونه.',
      en: 'The back-and-forth sweep — each round takes two rows, so a single row remains outside.',
    },
    description: {
      fa: 'همه‌ی کف این اتاق باید بنفش بشه. این بار دست‌خالی برنگرد: یه ردیف به طرف راست برو و بعدی به طرف چپ. اتاق پنج تا ردیف داره، ولی حلقه دو تا دو تا جلو می‌ره. با ردیف پنجم چی کار می‌کنی؟',
      en: 'The whole floor of this room has to be purple. This time, no empty way back: take one row to the right and the next one to the left. The room has five rows, but the loop takes two at a time. What becomes of the fifth?',
    },
    hint: league4Solution(`
      start_paint("purple")
      repeat 2:
          forward(6)
          right()
          forward()
          right()
          forward(6)
          left()
          forward()
          left()
      forward(6)
    `),
    world: drawnMap(`
      >......
      .......
      .......
      .......
      .......
    `),
    goal: { kind: 'paintTilesAt', positions: rectFill(0, 0, 7, 5), color: 'purple' },
    constraints: { requiresLoop: true },
    allowedCommands: ['forward', 'turnLeft', 'turnRight', 'paint'],
  },
  {
    id: 'w4-10c',
    title: { fa: 'خونه‌تکونی', en: 'Spring cleaning' },
    concept: {
      fa: 'چالش هفته — تعداد ردیف‌ها معلوم می‌کنه که جارو توی کدوم گوشه تموم می‌شه.',
      en: 'Challenge of the week — the number of rows decides in which corner a sweep ends.',
    },
    description: {
      fa: 'خونه‌تکونی خودش یه چالشه: یه خونه هم نباید جا بمونه. همه‌ی کف رو بنفش کن و شش تا جواهر رو بردار؛ آخری روی هدفه. اگه اتاق یه ردیف بیشتر داشت، بکسی توی کدوم گوشه تموم می‌کرد؟',
      en: 'Spring cleaning is a challenge in itself: no tile may be forgotten. Paint the whole floor purple and pick up all six gems, the last one on the target. In which corner would Bexi finish if the room had one more row?',
    },
    hint: league4Solution(`
      start_paint("purple")
      repeat 2:
          repeat 7:
              forward()
              if on_item:
                  pick_up()
          right(); forward(); right()
          repeat 7:
              forward()
              if on_item:
                  pick_up()
          left(); forward(); left()
      repeat 7:
          forward()
          if on_item:
              pick_up()
    `),
    world: drawnMap(
      `
      >..g....
      .g...g..
      ......g.
      ..g.....
      .......T
      `,
      { signs: { T: ['target', 'gem'] } },
    ),
    goal: {
      kind: 'all',
      goals: [
        { kind: 'reachTargetAndCollect' },
        { kind: 'paintPattern', cells: rectFill(0, 0, 8, 5), color: 'purple' },
      ],
    },
    constraints: { requiresLoop: true, requiresIf: true },
    allowedCommands: ['forward', 'turnLeft', 'turnRight', 'pickUp', 'paint'],
  },
  {
    id: 'w4-11a',
    title: { fa: 'قطره روی شیشه', en: 'A drop on the window' },
    concept: {
      fa: 'چرا حلقه تموم می‌شه؟ — چون هر دورش بکسی رو یه خونه به هدف نزدیک‌تر می‌کنه.',
      en: 'Why does the loop end? — because every round brings Bexi one tile nearer to the target.',
    },
    description: {
      fa: 'قطره از روی شیشه پایین میاد و اگه چیزی جلوش باشه، یه ذره می‌ره کنار. بکسی هم همین‌طور: پایین باز بود، پایین؛ نبود، یه خونه سمت راست نقشه. از همین‌جا تا هدف چند دور طول می‌کشه؟ ممکنه این حلقه تا ابد بچرخه؟',
      en: 'A drop runs down a window and moves aside where something is in its way. Do the same with Bexi: down if that is clear, else one tile to the right on the map. How many rounds will it take to the target? Could this loop go on for ever?',
    },
    hint: league4Solution(`
      while not on_target:
          if front_is_clear:
              forward()
          else:
              left()
              forward()
              right()
    `),
    world: drawnMap(`
      v.....
      ~..~..
      .~...~
      ..~~..
      .....*
    `),
    goal: { kind: 'reachTarget' },
    constraints: { requiresLoop: true, requiresIf: true },
    allowedCommands: ['forward', 'turnLeft', 'turnRight'],
  },
  {
    id: 'w4-11b',
    title: { fa: 'شمارش معکوس', en: 'Countdown' },
    concept: {
      fa: 'عددی که کم می‌شه — «جلو_فاصله» با هر قدم یکی پایین میاد و حلقه روی صفر تموم می‌شه.',
      en: 'A number that falls — "distance_front" drops by one with every step, and the loop stops at zero.',
    },
    description: {
      fa: '«جلو_فاصله» می‌گه چند تا خونه‌ی باز جلوی بکسیه. حلقه‌ای بنویس که تا وقتی این عدد از صفر بزرگ‌تره ادامه بده و سر راه جواهرها رو برداره. توی ضلع اول عدد از شش شروع می‌شه. توی ضلع دوم از چند؟',
      en: '"distance_front" tells how many clear tiles there are ahead of Bexi. Write a loop that goes on while this number is greater than zero, and pick up the gems on the way. On the first side it begins with six. And on the second?',
    },
    hint: league4Solution(`
      repeat 3:
          while distance_front > 0:
              forward()
              if on_item:
                  pick_up()
          right()
    `),
    world: drawnMap(
      `
      >..g...
      ~~~~~~.
      ~~~~~~g
      ~~~~~~.
      T...g..
      `,
      { signs: { T: ['target', 'gem'] } },
    ),
    goal: { kind: 'reachTargetAndCollect' },
    constraints: { requiresLoop: true, requiresWhile: true, requiresIf: true },
    allowedCommands: ['forward', 'turnLeft', 'turnRight', 'pickUp'],
  },
  {
    id: 'w4-11c',
    title: { fa: 'ورزش صبحگاهی', en: 'The morning lap' },
    concept: {
      fa: 'چالش هفته — وقتی می‌دونی کار از چند دور بیشتر نمی‌شه، حلقه‌ی شمرده حتماً تموم می‌شه.',
      en: 'Challenge of the week — if you know a limit for the rounds, a counted loop is sure to end.',
    },
    description: {
      fa: 'چالش صبحگاهی: یه دور کامل دور آب، از خونه تا خونه. با «تا_وقتی نه روی_هدف» حتی یه قدم هم نمی‌ری. چرا؟ به جاش از یه عدد کمک بگیر: هیچ ضلعی بیشتر از شش قدم نیست، و خوردن به دیوار برنامه رو نگه نمی‌داره.',
      en: 'A challenge for early risers: one lap around the water, from home and back home. With "while not on_target" you would not take a single step. Why? Rely on a number instead: no side has more than six steps, and a bump does not stop the program.',
    },
    hint: league4Solution(`
      repeat 4:
          repeat 6:
              forward()
              if on_item:
                  pick_up()
          right()
    `),
    world: drawnMap(
      `
      H..g...
      .~~~~~.
      .~~~~~g
      g~~~~~.
      ...g...
      `,
      { signs: { H: ['east', 'target'] } },
    ),
    goal: { kind: 'reachTargetAndCollect' },
    constraints: { requiresLoop: true, requiresIf: true },
    allowedCommands: ['forward', 'turnLeft', 'turnRight', 'pickUp'],
  },
  {
    id: 'w4-12a',
    title: { fa: 'نقشه توی جیب', en: 'The map in your pocket' },
    concept: {
      fa: 'برنامه‌ی یه نقشه — وقتی شکل راه رو می‌دونی، لازم نیست بکسی چیزی رو ببینه.',
      en: 'A plan for one map — when you know the shape of the way, Bexi need not look at anything.',
    },
    description: {
      fa: 'از این هزارتوی پله‌ای یه نقشه‌ی کامل داری. راه رو با انگشت برو، الگوش رو پیدا کن و بدون هیچ حسگری بنویسش. بعد فکر کن: اگه فقط یه دیوار جابه‌جا بشه، برنامه‌ات چی می‌شه؟',
      en: 'You have a perfect map of this maze of stairs. Follow the way with your finger, find its pattern and write it down without a single sensor. Then think: what becomes of your program if only one wall is moved?',
    },
    hint: league4Solution(`
      repeat 6:
          forward()
          right()
          forward()
          left()
    `),
    world: drawnMap(`
      >.#....
      #..#...
      .#..#..
      ..#..#.
      ...#..#
      ....#..
      .....#*
    `),
    goal: { kind: 'reachTarget' },
    constraints: { requiresLoop: true },
    allowedCommands: ['forward', 'turnLeft', 'turnRight'],
  },
  {
    id: 'w4-12b',
    title: { fa: 'بدون نقشه', en: 'Without a map' },
    concept: {
      fa: 'قانون برای همه‌ی نقشه‌ها — توی این برنامه نه اندازه‌ای از هزارتو هست، نه جایی از اون.',
      en: 'A rule for all maps — the program holds no length and no place of this maze.',
    },
    description: {
      fa: 'وانمود کن نقشه رو ندیدی. فقط می‌دونی که سه تا جواهر جایی سر راهه. قانونی بنویس که هیچ عددی از این هزارتو توش نباشه. بعد با برنامه‌ی پله‌ها مقایسه کن: کدومشون توی هزارتوی بعدی هم کار می‌کنه؟',
      en: 'Pretend that you have not seen the map. You only know that three gems lie somewhere on the way. Write a rule that holds not one number of this maze. Then compare it with your program for the stairs: which of the two will also work in the next maze?',
    },
    hint: league4Solution(`
      while not on_target:
          if on_item:
              pick_up()
          if right_is_clear:
              right()
              forward()
          elif front_is_clear:
              forward()
          else:
              left()
    `),
    world: drawnMap(`
      g....#...
      .#######.
      ...#.....
      .#^#.####
      .#.#*#g#.
      .#.#.#.#.
      .#.....g.
    `),
    goal: { kind: 'reachTargetAndCollect' },
    constraints: { requiresLoop: true, requiresIf: true },
    allowedCommands: ['forward', 'turnLeft', 'turnRight', 'pickUp'],
  },
  {
    id: 'w4-12c',
    title: { fa: 'نقشه‌بردار غار', en: 'The cave surveyor' },
    concept: {
      fa: 'چالش هفته — چند تا کار توی یه حلقه جا می‌شن، اگه هر کدوم فقط با همین خونه کار داشته باشه.',
      en: 'Challenge of the week — many jobs fit into one loop if each of them asks only about this tile.',
    },
    description: {
      fa: 'هیچ‌کس از این غار نقشه نداره، و چالش همینه: بکسی باید بکشدش. ردش سبز باشه، ته هر بن‌بست قرمز، و سه تا جواهر هم جمع بشن. همه‌ی این‌ها توی یه حلقه جا می‌شه. اول کدوم رو می‌پرسی؟',
      en: 'Nobody has a map of this cave, and that is the challenge: Bexi has to draw one. Her trail is green, each dead end is red, and she brings back three gems. All of that fits into a single loop. What does she ask first?',
    },
    hint: league4Solution(`
      start_paint("green")
      while not on_target:
          if on_item:
              pick_up()
          if right_is_clear:
              right()
              forward()
          elif front_is_clear:
              forward()
          elif left_is_clear:
              left()
              forward()
          else:
              paint("red")
              right(2)
              forward()
    `),
    world: drawnMap(`
      .......#g
      ######.#.
      .#.g.#*#.
      ^#.#.#.#.
      ...#.#...
      .###.###.
      ..g#.....
    `),
    goal: { kind: 'reachTargetAndCollect' },
    constraints: { requiresLoop: true, requiresIf: true },
    allowedCommands: ['forward', 'turnLeft', 'turnRight', 'pickUp', 'paint'],
  },
];
