import { drawnMap } from '../../../engine/drawn-map.ts';
import type { LeagueLesson } from '../league-lesson.ts';
import { leagueSolution } from '../sample-solutions.ts';

/** Conditions and sensors. */
export const CHAPTER_3: readonly LeagueLesson[] = [
  {
    id: 'w2-22',
    title: { fa: 'شتر وسط جاده', en: 'A camel on the road' },
    concept: {
      fa: 'اولین «اگر» — «جلو_مانع» فقط خونه‌ی جلویی رو می‌بینه، نه دورتر.',
      en: 'The first "if" — "front_is_obstacle" sees only the very next tile.',
    },
    description: {
      fa: 'شتر وسط جاده خوابیده و بلند نمی‌شه! یه قدم برو و نگاه کن. اگه راه بسته بود، برو توی ردیف بالا، پیش هدف.',
      en: 'A camel is lying on the road and will not get up! Take one step and look. If the way is blocked, go to the upper row, where the target is.',
    },
    hint: leagueSolution(`
      forward()
      if front_is_obstacle {
        left(); forward(); right()
      }
      forward(4)
    `),
    world: drawnMap(`
      .....*
      >.#...
    `),
    goal: { kind: 'reachTarget' },
    constraints: { requiresIf: true },
    allowedCommands: ['forward', 'turnLeft', 'turnRight'],
  },
  {
    id: 'w2-23',
    title: { fa: 'کوره‌راه جنگلی', en: 'The forest trail' },
    concept: {
      fa: 'چالش هفته — هر تکه‌ی راه دو تا دستوره: یه پیچ و یه «جلو» با عدد.',
      en: 'Challenge of the week — each part of the way is a turn and one "forward".',
    },
    description: {
      fa: 'چالش این هفته از وسط جنگل رد می‌شه. راه شش تا تکه داره؛ هر تکه رو جدا بشمر. ته راه، رنگ جنگلی منتظرته.',
      en: "This week's challenge leads through the forest. The trail has six parts: count each one separately. At the end of it, a forest tint is waiting.",
    },
    hint: leagueSolution(`
      left(); forward(3)
      right(); forward(2)
      right(); forward(2)
      left(); forward(3)
      left(); forward(3)
      right(); forward()
    `),
    world: drawnMap(`
      ....#.*
      ....#..
      .#..#.#
      .#....#
      >#.....
    `),
    goal: { kind: 'reachTarget' },
    allowedCommands: ['forward', 'turnLeft', 'turnRight'],
  },
  {
    id: 'w2-24',
    title: { fa: 'زیر برگ‌های پاییز', en: 'Under the autumn leaves' },
    concept: {
      fa: 'حسگر زیر پا — با «روی_آیتم» لازم نیست جای جواهرها رو بدونی.',
      en: 'The sensor below — with "on_item" you need not know where the gems are.',
    },
    description: {
      fa: 'امروز دو تا جواهر زیر برگ‌هاست و فردا باد جاشون رو عوض می‌کنه. برنامه‌ای بنویس که فردا هم پیداشون کنه.',
      en: 'Today there are two gems under the leaves. Tomorrow the wind will move them. Write a program that will find them tomorrow, too.',
    },
    hint: leagueSolution(`
      repeat 7 {
        forward()
        if on_item {
          pick_up()
        }
      }
    `),
    world: drawnMap('>.g..g.*'),
    goal: { kind: 'reachTargetAndCollect' },
    constraints: { requiresIf: true },
    allowedCommands: ['forward', 'pickUp'],
  },
  {
    id: 'w2-25',
    title: { fa: 'سنجاب فراموش‌کار', en: 'The forgetful squirrel' },
    concept: {
      fa: 'چالش هفته — فقط «بردار» می‌ره توی «اگر»؛ قدم‌ها و پیچ‌ها بیرون می‌مونن.',
      en: 'Challenge of the week — only the pick-up goes into the "if", no step and no turn.',
    },
    description: {
      fa: 'سنجاب یادش نیست کدوم سوراخ‌هاش جواهر دارن و تو رو به چالش می‌کشه: اول نگاه کن، بعد بردار. یه پاپیون هم برات نگه داشته.',
      en: 'The squirrel forgets which of his holes have gems, so he challenges you to find out: look first, then pick up. He has a bow waiting for you.',
    },
    hint: leagueSolution(`
      forward()
      if on_item {
        pick_up()
      }
      forward(); right(); forward(); left(); forward()
      if on_item {
        pick_up()
      }
      forward(); left(); forward(); right(); forward()
      if on_item {
        pick_up()
      }
    `),
    world: drawnMap(`
      >g...g
      ...g..
    `),
    goal: { kind: 'collectAllItems' },
    constraints: { requiresIf: true },
    allowedCommands: ['forward', 'turnLeft', 'turnRight', 'pickUp'],
  },
  {
    id: 'w2-26',
    title: { fa: 'کارگرها توی جاده', en: 'Roadworks' },
    concept: {
      fa: '«وگرنه» — از این دو تا تکه برنامه، هر بار فقط یکی اجرا می‌شه.',
      en: '"else" — of the two pieces of program, only one runs each time.',
    },
    description: {
      fa: 'جاده بازه یا بسته؟ بکسی تازه وقتی برسه می‌فهمه. پس هر دو راه رو بنویس: یکی صاف، یکی از کنار کارگرها.',
      en: 'Is the road open or closed? Bexi will know only when she gets there. So write both ways: one straight on, one around the workers.',
    },
    hint: leagueSolution(`
      forward(2)
      if front_is_clear {
        forward(2)
      } else {
        left(); forward()
        right(); forward(2)
        right(); forward()
      }
    `),
    world: drawnMap(`
      .....
      >..#*
      .....
    `),
    goal: { kind: 'reachTarget' },
    constraints: { requiresIf: true },
    allowedCommands: ['forward', 'turnLeft', 'turnRight'],
  },
  {
    id: 'w2-27',
    title: { fa: 'دریا رفته عقب', en: 'Low tide' },
    concept: {
      fa: 'گشتن — بعد از هر قدم نگاه کن، نه فقط ته ردیف.',
      en: 'Searching — look after every step, not just at the end of a row.',
    },
    description: {
      fa: 'دریا عقب رفته و سه تا ماهی روی شن جا موندن. توی این مه دیده نمی‌شن؛ زیگزاگ برو و همه‌جا رو نگاه کن.',
      en: 'The sea has gone out and left three fish on the sand. You cannot see them in this fog, so zigzag along the beach and check every tile.',
    },
    hint: leagueSolution(`
      repeat 3 {
        forward()
        if on_item {
          pick_up()
        }
        right(); forward()
        if on_item {
          pick_up()
        }
        left(); forward()
        if on_item {
          pick_up()
        }
        left(); forward()
        if on_item {
          pick_up()
        }
        right()
      }
    `),
    world: drawnMap(
      `
      >...f..
      .f...f.
      `,
      { signs: { f: 'fish' } },
    ),
    goal: { kind: 'collectAllItems' },
    constraints: { requiresIf: true },
    allowedCommands: ['forward', 'turnLeft', 'turnRight', 'pickUp'],
  },
  {
    id: 'w2-28',
    title: { fa: 'چشم‌بسته', en: 'Blindfolded' },
    concept: {
      fa: 'چالش هفته — اگه یه خونه زودتر بپرسی، بکسی نمی‌پیچه.',
      en: 'Challenge of the week — ask one tile too early, and Bexi does not turn.',
    },
    description: {
      fa: 'بکسی این چالش رو چشم‌بسته می‌ره! سر هر گوشه اول با حسگر مطمئن شو که دیواره، بعد بپیچ. چشمش رو که باز کنه، رنگ نیمه‌شب منتظرشه.',
      en: 'Bexi takes this challenge blindfolded! At every corner, let her feel for the wall before she turns. When she looks again, a midnight tint will be waiting.',
    },
    hint: leagueSolution(`
      if front_is_obstacle {
        left()
      }
      forward(2)
      if front_is_obstacle {
        right()
      }
      forward(2)
      if front_is_obstacle {
        right()
      }
      forward(2)
      if front_is_obstacle {
        left()
      }
      forward(2)
      if front_is_obstacle {
        left()
      }
      forward(6)
      if front_is_obstacle {
        left()
      }
      forward(4)
    `),
    world: drawnMap(`
      v..#..*
      ##.#...
      ...#...
      .####..
      .......
    `),
    goal: { kind: 'reachTarget' },
    constraints: { requiresIf: true },
    allowedCommands: ['forward', 'turnLeft', 'turnRight'],
  },
  {
    id: 'w2-29',
    title: { fa: 'توی سایه‌ی دیوار', en: 'In the shade' },
    concept: {
      fa: 'کنار دیوار — دیوار سمت چپ بکسیه، پس جلوش همیشه بازه.',
      en: "Along a wall — it is on Bexi's left, so the way ahead stays clear.",
    },
    description: {
      fa: 'ظهر تابستونه و فقط کنار دیوار سایه‌ست! ازش دور نشو و با یه حلقه خودت رو برسون به هدف.',
      en: 'It is a hot summer day, and the only shade is along the wall! Stay beside it and reach the target with one loop.',
    },
    hint: leagueSolution(`
      repeat 7 {
        forward()
      }
    `),
    world: drawnMap(`
      .######.
      >......*
      ........
    `),
    goal: { kind: 'reachTarget' },
    constraints: { requiresLoop: true },
    allowedCommands: ['forward'],
  },
  {
    id: 'w2-30',
    title: { fa: 'گشت باغ', en: 'The garden watch' },
    concept: {
      fa: 'چالش هفته — ته آلاچیق، دو تا «چپ» بکسی رو برمی‌گردونه.',
      en: 'Challenge of the week — in the summer house, two lefts turn Bexi round.',
    },
    description: {
      fa: 'بکسی هر شب به آلاچیق، گوشه و درِ باغ سر می‌زنه و امشب چالش توئه. هر جا جواهر بود، بردار. کنار در یه گل سر منتظرته.',
      en: 'Every night Bexi checks the summer house, the corner and the gate. Tonight this is your challenge: pick up what you find. By the gate, a flower is waiting.',
    },
    hint: leagueSolution(`
      forward(2); left(); forward(2)
      if on_item {
        pick_up()
      }
      left(); left(); forward(2)
      left(); forward(4)
      if on_item {
        pick_up()
      }
      left(); forward(2)
      if on_item {
        pick_up()
      }
      forward(2)
    `),
    world: drawnMap(`
      ......*
      ..#....
      .#g#.#g
      .......
      >.....g
    `),
    goal: { kind: 'reachTargetAndCollect' },
    constraints: { requiresIf: true },
    allowedCommands: ['forward', 'turnLeft', 'turnRight', 'pickUp'],
  },
  {
    id: 'w2-31',
    title: { fa: 'لوله ترکیده!', en: 'A burst pipe' },
    concept: {
      fa: 'حسگر آب — «جلو_مانع» آب رو نمی‌بینه؛ برای آب «جلو_آب» رو بپرس.',
      en: 'The water sensor — "front_is_obstacle" misses water. Ask "front_is_water".',
    },
    description: {
      fa: 'لوله ترکیده و نصف جاده زیر آبه. اگه جلوی بکسی آب بود، از بالا دورش بزن و برگرد توی ردیف خودت.',
      en: 'A pipe has burst, and half the road is under water. If there is water ahead, drive around it above and come back to your own row.',
    },
    hint: leagueSolution(`
      forward()
      if front_is_water {
        left(); forward()
        right(); forward(2)
        right(); forward(); left()
      }
      forward(2)
    `),
    world: drawnMap(`
      ......
      >.~..*
      ..~...
    `),
    goal: { kind: 'reachTarget' },
    constraints: { requiresIf: true },
    allowedCommands: ['forward', 'turnLeft', 'turnRight'],
  },
  {
    id: 'w2-32',
    title: { fa: 'راه کندو', en: 'The way to the beehive' },
    concept: {
      fa: 'چالش هفته — توی هر دور دو بار نگاه کن: اول جلوت، بعد زیر پات.',
      en: 'Challenge of the week — look twice in each round: first ahead, then below.',
    },
    description: {
      fa: 'زنبورها راه خونه‌شون رو پر از چالش کردن: آب، دیوار و سه تا جواهر که باید جمع کنی! توی کندو یه بدنه‌ی شش‌ضلعی منتظرته.',
      en: 'The bees have made the way to their hive a challenge: water, walls and three gems to collect! Inside, a hex body is waiting for you.',
    },
    hint: leagueSolution(`
      repeat 3 {
        if front_is_water {
          left(); forward()
          right(); forward(2)
          right(); forward(); left()
        }
        forward()
        if on_item {
          pick_up()
        }
      }
      left()
      repeat 4 {
        if front_is_obstacle {
          left(); forward(); right()
        }
        forward()
        if on_item {
          pick_up()
        }
      }
      right(); forward(2)
    `),
    world: drawnMap(`
      .......*
      .....g#.
      .......#
      .......g
      >.~.g~..
    `),
    goal: { kind: 'reachTargetAndCollect' },
    constraints: { requiresIf: true },
    allowedCommands: ['forward', 'turnLeft', 'turnRight', 'pickUp'],
  },
];
