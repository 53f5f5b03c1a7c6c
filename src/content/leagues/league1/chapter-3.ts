import { drawnMap } from '../../../engine/drawn-map.ts';
import { columnCells, rectOutline, stairCells } from '../../lessons/shapes.ts';
import type { LeagueLesson } from '../league-lesson.ts';
import { leagueSolution } from '../sample-solutions.ts';

/** The counted repeat. */
export const CHAPTER_3: readonly LeagueLesson[] = [
  {
    id: 'w1-13a',
    title: { fa: 'لاک‌پشت عجله نداره', en: 'The slow tortoise' },
    concept: {
      fa: 'عدد «تکرار» — قدم‌ها رو بشمر، نه خونه‌ها رو.',
      en: 'The number on "repeat" — count the steps, not the tiles.',
    },
    description: {
      fa: 'لاک‌پشت یواش‌یواش می‌ره و قدم‌هاش همه مثل همن. یه «جلو» بذار توی «تکرار» و بگو چند بار.',
      en: 'A tortoise takes her time, and all her steps are alike. Put one "forward" into a repeat and say how many times.',
    },
    hint: leagueSolution(`
      repeat 6:
        forward()
    `),
    world: drawnMap('>.....*'),
    goal: { kind: 'reachTarget' },
    constraints: { requiresLoop: true },
    allowedCommands: ['forward'],
  },
  {
    id: 'w1-13c',
    title: { fa: 'سوراخ موش', en: 'The mouse hole' },
    concept: {
      fa: 'چالش هفته — ۱۴ قدم راهه، ولی فقط دو تا «جلو» لازم داری.',
      en: 'Challenge of the week — it is 14 steps, but you need only two "forward" commands.',
    },
    description: {
      fa: 'توی این چالش بکسی یه موشه و این‌جا کف آشپزخونه‌ست! سوراخش توی دورترین گوشه‌ست. بدو خونه.',
      en: 'In this challenge, Bexi is a mouse on the kitchen floor! Her hole is in the farthest corner. Run home.',
    },
    hint: leagueSolution(`
      repeat 7:
        forward()
      right()
      repeat 7:
        forward()
    `),
    world: drawnMap(`
      >.......
      ........
      ........
      ........
      ........
      ........
      ........
      .......*
    `),
    goal: { kind: 'reachTarget' },
    constraints: { requiresLoop: true },
    allowedCommands: ['forward', 'turnRight'],
  },
  {
    id: 'w1-14a',
    title: { fa: 'جیب سوراخ', en: 'A hole in the pocket' },
    concept: {
      fa: 'اول هر دور — هر بار بکسی باید یه قدم قبل از جواهر باشه.',
      en: 'Where a round begins — every time, Bexi must be one step before a gem.',
    },
    description: {
      fa: 'یکی با جیب سوراخ از این‌جا رد شده و جواهرهاش افتاده! با یه «تکرار» همه رو جمع کن و برو تا هدف.',
      en: 'Somebody with a hole in his pocket has walked by and lost his gems! Collect them all with one repeat and go on to the target.',
    },
    hint: leagueSolution(`
      repeat 3:
        forward(); pick_up(); forward()
    `),
    world: drawnMap('>g.g.g*'),
    goal: { kind: 'reachTargetAndCollect' },
    constraints: { requiresLoop: true },
    allowedCommands: ['forward', 'pickUp'],
  },
  {
    id: 'w1-14c',
    title: { fa: 'لی‌لی', en: 'Hopscotch' },
    concept: {
      fa: 'چالش هفته — پیچ فقط یه بار میاد، پس بیرون «تکرار» می‌مونه.',
      en: 'Challenge of the week — the turn comes only once, so it stays outside the repeats.',
    },
    description: {
      fa: 'لی‌لی‌کنان برو توی این چالش: هر دو قدم یه جواهر هست! بعد از جواهر دوم، راهت می‌ره بالا.',
      en: 'Hop through this challenge: there is a gem at every second step! After the second gem, your way leads up.',
    },
    hint: leagueSolution(`
      repeat 2:
        forward(); forward(); pick_up()
      left()
      repeat 2:
        forward(); forward(); pick_up()
    `),
    world: drawnMap(`
      ....g
      .....
      ....g
      .....
      >.g.g
    `),
    goal: { kind: 'collectAllItems' },
    constraints: { requiresLoop: true },
    allowedCommands: ['forward', 'turnLeft', 'pickUp'],
  },
  {
    id: 'w1-15a',
    title: { fa: 'گردن زرافه', en: "The giraffe's neck" },
    concept: {
      fa: 'خونه‌ی اول — بکسی از اول روشه. قبل از «تکرار» رنگش کن.',
      en: 'The first tile — Bexi is already on it. Paint it before the repeat.',
    },
    description: {
      fa: 'این زرافه گردنش رو صاف گرفته تا رنگش کنی. از بالا تا پایین زردش کن.',
      en: 'This giraffe is holding her neck very still for you. Paint it yellow, from top to bottom.',
    },
    hint: leagueSolution(`
      paint("yellow")
      repeat 5:
        forward(); paint("yellow")
    `),
    world: drawnMap('v/././././.'),
    goal: { kind: 'paintTilesAt', positions: columnCells(0, 0, 5), color: 'yellow' },
    constraints: { requiresLoop: true },
    allowedCommands: ['forward', 'paint'],
  },
  {
    id: 'w1-16a',
    title: { fa: 'قاب عکس', en: 'The photo frame' },
    concept: {
      fa: 'گوشه‌ها — «چپ» بعد از «تکرار» کوچیک میاد، نه توی اون.',
      en: 'Corners — "left" comes after the small repeat, not inside it.',
    },
    description: {
      fa: 'عکس پدربزرگ یه قاب قرمز می‌خواد. یه طرفش رو بساز و چهار بار تکرارش کن.',
      en: "Grandpa's photo needs a red frame. Build one side of it and repeat that four times.",
    },
    hint: leagueSolution(`
      repeat 4:
        repeat 3:
          paint("red"); forward()
        left()
    `),
    world: drawnMap(`
      ....
      ....
      ....
      >...
    `),
    goal: { kind: 'paintTilesAt', positions: rectOutline(0, 0, 4, 4), color: 'red' },
    constraints: { requiresLoop: true },
    allowedCommands: ['forward', 'turnLeft', 'paint'],
  },
  {
    id: 'w1-16c',
    title: { fa: 'قلعه وسط آب', en: 'The castle in the water' },
    concept: {
      fa: 'چالش هفته — قاب بزرگ‌تر همون برنامه‌ست، با یه عدد دیگه.',
      en: 'Challenge of the week — a bigger frame is the same program with another number.',
    },
    description: {
      fa: 'چالش این هفته یه قلعه‌ست. دورتادورش رو آبی کن تا اژدها نزدیک نشه! هر طرفش پنج تا خونه داره.',
      en: 'An old castle is your challenge this week. Paint blue water all around it to keep the dragon out! Each side is five tiles long.',
    },
    hint: leagueSolution(`
      repeat 4:
        repeat 4:
          paint("blue"); forward()
        left()
    `),
    world: drawnMap(`
      .....
      .....
      .....
      .....
      >....
    `),
    goal: { kind: 'paintTilesAt', positions: rectOutline(0, 0, 5, 5), color: 'blue' },
    constraints: { requiresLoop: true },
    allowedCommands: ['forward', 'turnLeft', 'paint'],
  },
  {
    id: 'w1-17a',
    title: { fa: 'تا پشت‌بوم', en: 'Up to the roof' },
    concept: {
      fa: 'پله‌ی بعدی — آخر هر پله، بکسی باید رو به همون طرف اول باشه.',
      en: 'The next stair — after each one, Bexi must face the same way as before.',
    },
    description: {
      fa: 'از پشت‌بوم همه‌ی شهر پیداست! چهار تا پله برو بالا تا برسی.',
      en: 'From the roof you can see the whole town! Climb the four stairs that lead up there.',
    },
    hint: leagueSolution(`
      repeat 4:
        forward(); left(); forward(); right()
    `),
    world: drawnMap(`
      ....*
      .....
      .....
      .....
      >....
    `),
    goal: { kind: 'reachTarget' },
    constraints: { requiresLoop: true },
    allowedCommands: ['forward', 'turnLeft', 'turnRight'],
  },
  {
    id: 'w1-17b',
    title: { fa: 'لوبیای سحرآمیز', en: 'The magic beanstalk' },
    concept: {
      fa: 'پله‌ی رنگی — هر پله دو تا خونه داره و هر دو رنگ می‌خوان.',
      en: 'Painted stairs — every stair has two tiles, and both need paint.',
    },
    description: {
      fa: 'لوبیای سحرآمیز پله‌پله می‌ره بالا. ساقه‌اش رو از روی زمین تا نوکش سبز کن.',
      en: 'The magic beanstalk climbs up like stairs. Paint it green, from the ground to the very top.',
    },
    hint: leagueSolution(`
      paint("green")
      repeat 3:
        forward(); paint("green"); left()
        forward(); paint("green"); right()
    `),
    world: drawnMap(`
      ....
      ....
      ....
      >...
    `),
    goal: { kind: 'paintTilesAt', positions: stairCells(0, 3, 3), color: 'green' },
    allowedCommands: ['forward', 'turnLeft', 'turnRight', 'paint'],
  },
  {
    id: 'w1-18a',
    title: { fa: 'بادبادک', en: 'Flying a kite' },
    concept: {
      fa: 'دو تا راه صاف — هر کدوم «تکرار» خودش رو داره، با عدد خودش.',
      en: 'Two straight runs — each has its own repeat, with its own number.',
    },
    description: {
      fa: 'برای بادبادک اول می‌دوی، بعد می‌ره هوا. تو هم برو تا ته ردیف، بعد تا بالای بالا.',
      en: 'To fly a kite you run first, and then up it goes. Drive to the end of the row, then all the way up.',
    },
    hint: leagueSolution(`
      repeat 7:
        forward()
      left()
      repeat 4:
        forward()
    `),
    world: drawnMap(`
      .......*
      ........
      ........
      ........
      >.......
    `),
    goal: { kind: 'reachTarget' },
    constraints: { requiresLoop: true },
    allowedCommands: ['forward', 'turnLeft'],
  },
  {
    id: 'w1-18b',
    title: { fa: 'گنج موش کور', en: "The mole's treasure" },
    concept: {
      fa: 'اولی فرق داره — فقط یه قدم جلوتره. قبل از «تکرار» برش دار.',
      en: 'The odd one — the first gem is only one step away. Take it before the repeat.',
    },
    description: {
      fa: 'موش کور زمین رو کنده و سه تا جواهر درآورده. همه رو جمع کن، ولی «تکرار» یادت نره!',
      en: 'The mole has been digging and has brought up three gems. Collect them all, but remember the repeat!',
    },
    hint: leagueSolution(`
      forward(); pick_up()
      repeat 2:
        forward(); forward(); pick_up()
    `),
    world: drawnMap(`
      ......
      ......
      >g.g.g
    `),
    goal: { kind: 'collectAllItems' },
    constraints: { requiresLoop: true },
    allowedCommands: ['forward', 'pickUp'],
  },
  {
    id: 'w1-18c',
    title: { fa: 'با آسانسور تا بالا', en: 'Up in the lift' },
    concept: {
      fa: 'چالش هفته — «بردار» بین دو تا «تکرار» میاد، نه توی اون‌ها.',
      en: 'Challenge of the week — "pick_up" comes between two repeats, not inside them.',
    },
    description: {
      fa: 'چالش این هفته تا طبقه‌ی آخر می‌ره، پس آسانسور لازم داری! یه جواهر توی راهروی پایینه و یکی وسط راه بالا. هر دو رو بردار.',
      en: 'The challenge goes all the way to the top floor, so you need the lift! One gem is in the hall downstairs, the other one halfway up. Pick up both on the way.',
    },
    hint: leagueSolution(`
      repeat 2:
        forward()
      pick_up()
      repeat 3:
        forward()
      left()
      repeat 3:
        forward()
      pick_up()
      repeat 2:
        forward()
    `),
    world: drawnMap(`
      .....*
      ......
      .....g
      ......
      ......
      >.g...
    `),
    goal: { kind: 'reachTargetAndCollect' },
    constraints: { requiresLoop: true },
    allowedCommands: ['forward', 'turnLeft', 'pickUp'],
  },
];
