import { drawnMap } from '../../../engine/drawn-map.ts';
import { rectOutline } from '../../lessons/shapes.ts';
import type { LeagueLesson } from '../league-lesson.ts';
import { league4Solution } from '../sample-solutions.ts';

/** Stretches that end on a signal, in programs that know less and less of their map. */
export const CHAPTER_3: readonly LeagueLesson[] = [
  {
    id: 'w4-13a',
    title: { fa: 'پله‌های کج‌وکوله', en: 'The crooked stairs' },
    concept: {
      fa: 'اندازه با حسگر، پیچ با حلقه — طول پله‌ها نظمی نداره، ولی پیچ‌ها همیشه به همون ترتیب میان.',
      en: 'Sensors measure, the loop turns — the lengths follow no pattern, but the turns always do.',
    },
    description: {
      fa: 'این پله‌ها رو کسی با خط‌کش نساخته: هر کدوم یه اندازه‌ست. دنبال الگوی عددها نگرد، چون الگویی نیست. به جاش ببین پیچ‌ها به چه ترتیبی میان. کدوم عدد توی برنامه‌ات می‌مونه؟',
      en: 'Whoever built these stairs had no ruler: they are all of different lengths. Do not look for a pattern in the numbers, there is none. Look at the order of the turns instead. Which number is still needed in your program?',
    },
    hint: league4Solution(`
      repeat 3:
          while front_is_clear:
              forward()
          right()
          while front_is_clear:
              forward()
          left()
    `),
    world: drawnMap(`
      >.#.....
      #.#####.
      #.....#.
      #####...
      ....###*
    `),
    goal: { kind: 'reachTarget' },
    constraints: { requiresLoop: true },
    allowedCommands: ['forward', 'turnLeft', 'turnRight'],
  },
  {
    id: 'w4-13b',
    title: { fa: 'تا نونوایی، بعد راست', en: 'As far as the bakery' },
    concept: {
      fa: 'علامت ایست — «تا دیوار» روی نقشه‌ی بزرگ‌تر هم درسته، «چهار قدم» نه.',
      en: 'Stop signals — "up to the wall" holds on a larger map, too. "Four steps" does not.',
    },
    description: {
      fa: 'هیچ‌کس نمی‌گه «چهل و دو قدم برو». می‌گه «تا نونوایی برو، بعد راست». این برنامه به هدف می‌رسه، ولی پر از عدده. عددها رو بردار و بگو هر تکه‌ی راه کجا تموم می‌شه: سه تا تکه، سه تا علامت.',
      en: 'Nobody tells you to take forty-two steps. They say: “Go as far as the bakery, then turn right.” This program gets to the target, but it is full of numbers. Replace them by what ends each stretch: three stretches, three signals.',
    },
    starterCode: league4Solution(
      `
      # these numbers fit only this map
      forward(4)
      right()
      forward(3)
      pick_up()
      right()
      forward(3)
      `,
      { 'these numbers fit only this map': 'این عددها فقط به این نقشه می‌خورن' },
    ),
    hint: league4Solution(`
      while front_is_clear:
          forward()
      right()
      while not on_item:
          forward()
      pick_up()
      right()
      while not on_target:
          forward()
    `),
    world: drawnMap(
      `
      .....~~
      >....#.
      ..C..~~
      .......
      .*..g..
      ~~~....
      `,
      { signs: { C: 'cat' } },
    ),
    goal: { kind: 'reachTargetAndCollect' },
    constraints: { requiresLoop: true },
    allowedCommands: ['forward', 'turnLeft', 'turnRight', 'pickUp'],
  },
  {
    id: 'w4-13c',
    title: { fa: 'دو تا پل قلعه', en: 'Two drawbridges' },
    concept: {
      fa: 'چالش هفته — همه‌ی گوشه‌ها بسته نیستن. هر تکه‌ی راه علامت خودش رو می‌خواد.',
      en: 'Challenge of the week — not every corner is closed, so each stretch needs a signal of its own.',
    },
    description: {
      fa: 'دور قلعه یه خندق پر از آبه، ولی دو تا پل بازه و اون‌جا آب بکسی رو نگه نمی‌داره. می‌تونی بدون هیچ عددی یه دور کامل بزنی؟ چالش این هفته پنج تا تکه داره. هر تکه رو چی تموم می‌کنه؟',
      en: 'There is a moat around the castle, but two drawbridges are down, and no water stops Bexi there. Can you drive all the way round without a single number? This challenge has five stretches. What ends each of them?',
    },
    hint: league4Solution(`
      while front_is_clear:
          forward()
      right()
      while not on_item:
          forward()
      pick_up()
      right()
      while front_is_clear:
          forward()
      right()
      while not on_item:
          forward()
      pick_up()
      right()
      while not on_target:
          forward()
    `),
    world: drawnMap(`
      ~.~~~~~
      ~g*>..~
      ~.###.~
      ~.###.~
      ~.###.~
      ~....g~
      ~~~~~.~
    `),
    goal: { kind: 'reachTargetAndCollect' },
    constraints: { requiresLoop: true },
    allowedCommands: ['forward', 'turnLeft', 'turnRight', 'pickUp'],
  },
  {
    id: 'w4-14a',
    title: { fa: 'عینک روی پیشونی', en: 'Glasses on your nose' },
    concept: {
      fa: 'خونه‌ی اول — حلقه‌ای که اول می‌ره و بعد نگاه می‌کنه، زیر پای خودش رو نمی‌بینه.',
      en: 'The first tile — a loop that moves first and looks afterwards never looks where it began.',
    },
    description: {
      fa: 'همه‌جا رو دنبال عینکت می‌گردی و عینک روی پیشونیته. این برنامه هم همین کار رو می‌کنه: هر خونه‌ای رو نگاه می‌کنه، جز یکی. اجراش کن و ببین کدوم جواهر جا می‌مونه. یه نگاه دیگه کجا لازمه؟',
      en: 'You look for your glasses everywhere, and they are on your nose. This program is no better: it looks at every tile but one. Run it and see which gem remains. Where does one more look belong?',
    },
    starterCode: league4Solution(
      `
      # one gem always remains
      while front_is_clear:
          forward()
          if on_item:
              pick_up()
      `,
      { 'one gem always remains': 'همیشه یه جواهر جا می‌مونه' },
    ),
    hint: league4Solution(`
      if on_item:
          pick_up()
      while front_is_clear:
          forward()
          if on_item:
              pick_up()
    `),
    world: drawnMap(
      `
      ..C......
      S...g...g
      ......B..
      `,
      { signs: { S: ['east', 'gem'], C: 'cow', B: 'basket' } },
    ),
    goal: { kind: 'collectAllItems' },
    constraints: { requiresLoop: true },
    allowedCommands: ['forward', 'turnLeft', 'turnRight', 'pickUp'],
  },
  {
    id: 'w4-14b',
    title: { fa: 'صفر قدم', en: 'Zero steps' },
    concept: {
      fa: 'حلقه‌ی بی‌دور — اگه شرط از همون اول غلط باشه، حلقه هیچ کاری نمی‌کنه و برنامه می‌ره خط بعد.',
      en: 'A loop without a round — if its condition fails at once, it does nothing, and the program goes on.',
    },
    description: {
      fa: 'قرار اینه: تا دیوار بالا برو، بعد سمت راستت رو تا ته برو و جواهرها رو جمع کن. ولی بکسی از همین الان چسبیده به دیوار بالاست! لازمه برنامه رو برای این نقشه عوض کنی؟ هر دو تکه رو با یه حلقه بنویس و ببین.',
      en: 'The plan: drive up to the wall, then turn right and drive along it, collecting gems. But Bexi is already at the upper wall! Do you have to change the plan for this map? Write both stretches with the same loop and find out.',
    },
    hint: league4Solution(`
      if on_item:
          pick_up()
      repeat 2:
          while front_is_clear:
              forward()
              if on_item:
                  pick_up()
          right()
    `),
    world: drawnMap(
      `
      S..g...g
      .~~~~~~.
      ..R..~~.
      ....B...
      `,
      { signs: { S: ['north', 'gem'], R: 'rabbit', B: 'basket' } },
    ),
    goal: { kind: 'collectAllItems' },
    constraints: { requiresLoop: true, requiresWhile: true, requiresIf: true },
    allowedCommands: ['forward', 'turnLeft', 'turnRight', 'pickUp'],
  },
  {
    id: 'w4-14c',
    title: { fa: 'آخرین خونه‌ی کوچه', en: 'The last house in the lane' },
    concept: {
      fa: 'چالش هفته — اگه اول نگاه کنی و بعد بری، فقط آخرین خونه‌ی راه جا می‌مونه.',
      en: 'Challenge of the week — if you look first and then move, only the very last tile is missed.',
    },
    description: {
      fa: 'پستچی یه چالش برات آورده. خودش جلوی هر خونه اول در می‌زنه و بعد می‌ره سراغ بعدی. تو هم با جواهرها همین کار رو بکن: اول نگاه، بعد قدم. سر پیچ چیزی جا نمی‌مونه. چرا؟ پس نگاه آخر کجا لازمه؟',
      en: 'The postman has brought you a challenge. He rings the bell first and then walks on to the next house. Treat the gems like that: first look, then move. At the bend nothing is missed. Why not? And where is one last look needed?',
    },
    hint: league4Solution(`
      repeat 2:
          while front_is_clear:
              if on_item:
                  pick_up()
              forward()
          right()
      if on_item:
          pick_up()
    `),
    world: drawnMap(
      `
      S..g..g
      .~~~~~.
      .C.~~~g
      ...~~~.
      ..B.~~g
      `,
      { signs: { S: ['east', 'gem'], C: 'cat', B: 'basket' } },
    ),
    goal: { kind: 'collectAllItems' },
    constraints: { requiresLoop: true },
    allowedCommands: ['forward', 'turnLeft', 'turnRight', 'pickUp'],
  },
  {
    id: 'w4-15a',
    title: { fa: 'اسکله‌ی کناری', en: 'The side pier' },
    concept: {
      fa: 'نگاه به کنار — «راست_باز» دری رو پیدا می‌کنه که بکسی از جلوش رد می‌شه.',
      en: 'A look to the side — "right_is_clear" finds the door that Bexi is just passing.',
    },
    description: {
      fa: 'وسط راه، سمت راست بکسی، یه اسکله می‌ره توی آب و جواهر تهشه. قدم‌ها رو تا اون‌جا نشمر. بذار بکسی خودش بفهمه که آب کنارش تموم شده. بعد از برداشتن جواهر برگرد به راه و برو تا هدف.',
      en: "Somewhere on Bexi's right, a pier leads out into the water, with a gem at its end. Do not count the steps to it. Let her find out for herself where the water beside her ends. Then bring the gem back to the road and drive on to the target.",
    },
    hint: league4Solution(`
      while not right_is_clear:
          forward()
      right()
      while front_is_clear:
          forward()
      pick_up()
      right(2)
      while front_is_clear:
          forward()
      right()
      while not on_target:
          forward()
    `),
    world: drawnMap(`
      >.....*
      ~~~~.~~
      ~~~~.~~
      ~~~~.~~
      ~~~~g~~
    `),
    goal: { kind: 'reachTargetAndCollect' },
    constraints: { requiresWhile: true },
    allowedCommands: ['forward', 'turnLeft', 'turnRight', 'pickUp'],
  },
  {
    id: 'w4-15b',
    title: { fa: 'لونه‌های خرگوش', en: 'Down the rabbit holes' },
    concept: {
      fa: 'یه قدم بعد از در — بدون اون، حلقه دوباره همون لونه رو پیدا می‌کنه.',
      en: 'One step past the door — without it, the loop would find the same hole again.',
    },
    description: {
      fa: 'کنار راه چهار تا لونه‌ی خرگوشه و ته هر کدوم یه جواهر. عمقشون یکی نیست، ولی یه حلقه به درد همه‌شون می‌خوره. وقتی از لونه بیرون میای، هنوز جلوی در همونی. یه چیز کوچیک لازمه تا حلقه گیر نکنه.',
      en: 'There are four rabbit holes beside the road, with a gem at the bottom of each. Some are deeper than others, yet one loop does for them all. When you come out of a hole, you are still at its door. One little thing is needed, or the loop gets stuck there.',
    },
    hint: league4Solution(`
      repeat 4:
          while not right_is_clear:
              forward()
          right()
          while front_is_clear:
              forward()
          pick_up()
          right(2)
          while front_is_clear:
              forward()
          right()
          forward()
    `),
    world: drawnMap(`
      >........
      #.#.#.#.#
      #.#.#g#.#
      #g#.###.#
      ###g###g#
    `),
    goal: { kind: 'collectAllItems' },
    constraints: { requiresLoop: true },
    allowedCommands: ['forward', 'turnLeft', 'turnRight', 'pickUp'],
  },
  {
    id: 'w4-15c',
    title: { fa: 'هر چند تا که بود', en: 'However many there are' },
    concept: {
      fa: 'حلقه‌ی بیرونی بی‌عدد — تا هدف می‌ره، پس سه تا اسکله یا سی تا براش فرقی نداره.',
      en: 'An outer loop without a number — it runs to the target, so three piers or thirty are all the same.',
    },
    description: {
      fa: 'هر سال چند تا اسکله‌ی تازه توی این بندر می‌سازن و هیچ‌کس نمی‌خواد هر سال برنامه رو عوض کنه. پس این بار حتی تعداد اسکله‌ها رو هم ننویس. توی هر خونه‌ی راه فقط یه سؤال بپرس، بعد یه قدم برو.',
      en: 'New piers are built in this harbour every year, and nobody wants to change the program each time. So leave out even the number of piers. On every tile of the road, ask just one question and then take one step.',
    },
    hint: league4Solution(`
      while not on_target:
          if right_is_clear:
              right()
              while front_is_clear:
                  forward()
              pick_up()
              right(2)
              while front_is_clear:
                  forward()
              right()
          forward()
    `),
    world: drawnMap(`
      >.....*
      ~.~.~.~
      ~g~.~.~
      ~~~.~.~
      ~~~.~g~
      ~~~g~~~
    `),
    goal: { kind: 'reachTargetAndCollect' },
    constraints: { requiresLoop: true, requiresWhile: true },
    allowedCommands: ['forward', 'turnLeft', 'turnRight', 'pickUp'],
  },
  {
    id: 'w4-15d',
    title: { fa: 'دو تا چاه معدن', en: 'Two mine shafts' },
    concept: {
      fa: 'چالش هفته — وقتی ندونی جواهر کجای چاهه، باید هر خونه رو نگاه کنی؛ اولی و آخری رو هم.',
      en: 'Challenge of the week — if the gems can be anywhere in a shaft, look at every tile: the first and the last one, too.',
    },
    description: {
      fa: 'چالش این هفته زیر زمینه: پنج تا جواهر توی دو تا چاه. ممکنه ته چاه باشن، وسطش یا حتی دم درش. اگه بکسی جایی «بردار» بگه که چیزی نیست، برنامه همون‌جا تموم می‌شه. پس همیشه اول نگاه کن.',
      en: 'This challenge is underground: five gems in two shafts. They can be at the end, halfway down or just at the top. If Bexi tries to pick up where nothing lies, the program ends there and then. So always look first.',
    },
    hint: league4Solution(`
      while not on_target:
          if right_is_clear:
              right()
              while front_is_clear:
                  if on_item:
                      pick_up()
                  forward()
              if on_item:
                  pick_up()
              right(2)
              while front_is_clear:
                  forward()
              right()
          forward()
    `),
    world: drawnMap(`
      >....g.*
      ##.##.##
      ##g##.##
      ##.##g##
      ##g##.##
      #####g##
    `),
    goal: { kind: 'reachTargetAndCollect' },
    constraints: { requiresLoop: true, requiresIf: true },
    allowedCommands: ['forward', 'turnLeft', 'turnRight', 'pickUp'],
  },
  {
    id: 'w4-16a',
    title: { fa: 'حیاط گاو', en: "The cow's yard" },
    concept: {
      fa: 'قاب بی‌اندازه — برنامه می‌دونه حیاط چهار تا دیوار داره، ولی طول هیچ‌کدوم رو نمی‌دونه.',
      en: 'A frame of any size — the program knows that there are four walls, but not how long they are.',
    },
    description: {
      fa: 'دورتادور حیاط، کنار دیوار، یه خط نارنجی بکش. طول و عرض حیاط رو توی برنامه ننویس. بعد حساب کن: اگه حیاط به جای شش در چهار، ده در ده بود، همین برنامه چند تا خونه رو رنگ می‌کرد؟',
      en: 'Paint an orange line all around the yard, along its walls. Do not write down how long or wide the yard is. Then work it out: how many tiles would the same program paint in a yard of ten by ten instead of six by four?',
    },
    hint: league4Solution(`
      start_paint("orange")
      repeat 4:
          while front_is_clear:
              forward()
          right()
    `),
    world: drawnMap(
      `
      ########
      #>.....#
      #..C...#
      #......#
      #......#
      ########
      `,
      { signs: { C: 'cow' } },
    ),
    goal: { kind: 'paintTilesAt', positions: rectOutline(1, 1, 6, 4), color: 'orange' },
    constraints: { requiresLoop: true },
    allowedCommands: ['forward', 'turnLeft', 'turnRight', 'paint'],
  },
  {
    id: 'w4-16b',
    title: { fa: 'از هر جا که باشی', en: 'From wherever you are' },
    concept: {
      fa: 'چالش هفته — اول خودت رو به جایی برسون که می‌شناسی. بعدش برنامه مثل همیشه‌ست.',
      en: 'Challenge of the week — first get to a place that you know. From there on, it is the usual program.',
    },
    description: {
      fa: 'این چالش از جایی شروع می‌شه که کسی به برنامه نمی‌گه. باز هم یه قاب لازمه، زرد و دور کل زمین. اول بکسی رو از وسط زمین به یه گوشه برسون. برای این کار باید به چند تا دیوار برسه؟',
      en: 'This challenge begins at a place that nobody tells your program. Again you need a frame, yellow this time and around the whole field. First take Bexi from the middle of the field to a corner. How many walls does she have to reach for that?',
    },
    hint: league4Solution(`
      repeat 2:
          while front_is_clear:
              forward()
          right()
      start_paint("yellow")
      repeat 4:
          while front_is_clear:
              forward()
          right()
    `),
    world: drawnMap(
      `
      .........
      ..###....
      ..#C.....
      ....>....
      .........
      .........
      `,
      { signs: { C: 'cow' } },
    ),
    goal: { kind: 'paintTilesAt', positions: rectOutline(0, 0, 9, 6), color: 'yellow' },
    constraints: { requiresLoop: true, requiresWhile: true },
    allowedCommands: ['forward', 'turnLeft', 'turnRight', 'paint'],
  },
  {
    id: 'w4-17a',
    title: { fa: 'چادر وسط دشت', en: 'A tent on the plain' },
    concept: {
      fa: 'علامت خونه — قبل از راه افتادن بذارش. بعداً دیگه نمی‌دونی خونه کجا بود.',
      en: 'A mark for home — leave it before you set off. Later you no longer know where home was.',
    },
    description: {
      fa: 'دور چادر هیچ دیواری نیست که موقع برگشتن بکسی رو نگه داره. قبل از رفتن، زیر پاش رو رنگ کن، جواهر رو بردار و برگرد تا رنگ. این‌جا «روی_هدف» هم همین کار رو می‌کنه. روی چه نقشه‌ای نمی‌کنه؟',
      en: 'No wall near the tent will stop Bexi on her way back. Paint the tile under her before she leaves, fetch the gem and come back to the paint. On this map "on_target" would do as well. On which map would it not?',
    },
    hint: league4Solution(`
      paint("green")
      while not on_item:
          forward()
      pick_up()
      right(2)
      while not on_paint:
          forward()
    `),
    world: drawnMap(
      `
      ~~......
      ~..C....
      ...H...g
      .....B..
      ......~~
      `,
      { signs: { H: ['east', 'target'], C: 'cow', B: 'basket' } },
    ),
    goal: { kind: 'reachTargetAndCollect' },
    constraints: { requiresWhile: true },
    allowedCommands: ['forward', 'turnLeft', 'turnRight', 'pickUp', 'paint'],
  },
  {
    id: 'w4-17b',
    title: { fa: 'مار و دمش', en: 'The snake and its tail' },
    concept: {
      fa: 'چالش هفته — یه دور کامل وقتیه که به اولین رنگ خودت برسی، نه وقتی که شمردنت تموم بشه.',
      en: 'Challenge of the week — a lap is complete when you meet your own first paint, not when you have counted enough.',
    },
    description: {
      fa: 'توی قصه‌های قدیمی ماری هست که دم خودش رو گاز می‌گیره. چالش تو هم باید همین کار رو بکنه: یه حلقه‌ی سبز دور ساختمون که درست سر جای شروعش بسته بشه. هیچ عددی ننویس. برنامه از کجا می‌فهمه که دور تموم شده؟',
      en: 'Old tales tell of a snake that bites its own tail. Your challenge has to do the same: a green ring around the building that closes exactly where it began. Use no number. How does the program know that the lap is complete?',
    },
    hint: league4Solution(`
      while not on_paint:
          paint("green")
          if front_is_clear:
              forward()
          else:
              right()
              forward()
    `),
    world: drawnMap(`
      ..>...
      .####.
      .####.
      .####.
      .####.
      ......
    `),
    goal: { kind: 'paintTilesAt', positions: rectOutline(0, 0, 6, 6), color: 'green' },
    constraints: { requiresLoop: true, requiresIf: true },
    allowedCommands: ['forward', 'turnLeft', 'turnRight', 'paint'],
  },
  {
    id: 'w4-18a',
    title: { fa: 'گشت انبار', en: 'The storeroom patrol' },
    concept: {
      fa: 'راه بسته — وقتی آخر راه به اولش می‌رسه، خونه‌ی آخر همون خونه‌ی اوله و نگاه اضافه نمی‌خواد.',
      en: 'A closed way — its last tile is its first one, so no extra look is needed at the end.',
    },
    description: {
      fa: 'نگهبان انبار کنار دیوارها یه دور کامل می‌زنه و هر خونه رو قبل از رد شدن نگاه می‌کنه. پستچی هم همین کار رو می‌کرد، ولی سر خونه‌ی آخر یه نگاه دیگه لازم داشت. این‌جا لازم نیست. فرقش چیه؟',
      en: 'The guard of this warehouse walks all the way round along its walls and looks at every tile before leaving it. The postman, who did the same, needed one more look at his last house. Here none is needed. What makes the difference?',
    },
    hint: league4Solution(`
      repeat 4:
          while front_is_clear:
              if on_item:
                  pick_up()
              forward()
          right()
    `),
    world: drawnMap(
      `
      S...g..g
      ..#.##..
      ..#.##.g
      g.#.##..
      ..#.##..
      g.......
      `,
      { signs: { S: ['east', 'gem'] } },
    ),
    goal: { kind: 'collectAllItems' },
    constraints: { requiresLoop: true, requiresWhile: true, requiresIf: true },
    allowedCommands: ['forward', 'turnLeft', 'turnRight', 'pickUp'],
  },
  {
    id: 'w4-18b',
    title: { fa: 'چشم طوفان', en: 'The eye of the storm' },
    concept: {
      fa: 'چالش هفته — حلقه‌ای که روی هدف تموم می‌شه، دیگه نگاه نمی‌کنه که روی هدف چی هست.',
      en: 'Challenge of the week — a loop that stops on the target no longer looks at what lies there.',
    },
    description: {
      fa: 'شش هفته تمرین برای همین چالش بود: دیوار، پیچ، خونه‌ی اول و خونه‌ی آخر. راه مثل گردباد می‌پیچه و به وسط می‌رسه. هفت تا جواهر سر راهه، از خونه‌ی شروع تا خود هدف. هیچ عددی لازم نیست.',
      en: 'You have practised six weeks for this challenge: walls, turns, the first tile and the last. The way whirls in to the middle like a storm. Seven gems lie on it, from the very first tile to the target itself. You need no numbers.',
    },
    hint: league4Solution(`
      while not on_target:
          if on_item:
              pick_up()
          if front_is_clear:
              forward()
          else:
              left()
      if on_item:
          pick_up()
    `),
    world: drawnMap(
      `
      ...g..S
      .#####~
      .#..g..
      g~.###.
      .~..T#.
      .~~~~~g
      ..g....
      `,
      { signs: { S: ['west', 'gem'], T: ['target', 'gem'] } },
    ),
    goal: { kind: 'reachTargetAndCollect' },
    constraints: { requiresLoop: true, requiresWhile: true, requiresIf: true },
    allowedCommands: ['forward', 'turnLeft', 'turnRight', 'pickUp'],
  },
];
