import { drawnMap } from '../../../engine/drawn-map.ts';
import type { LeagueLesson } from '../league-lesson.ts';
import { leagueSolution } from '../sample-solutions.ts';

/** Driving and turning. */
export const CHAPTER_1: readonly LeagueLesson[] = [
  {
    id: 'w1-01a',
    title: { fa: 'تا ته کوچه', en: 'To the end of the lane' },
    concept: {
      fa: 'شمردن قدم‌ها — هر «جلو» یه قدمه.',
      en: 'Counting steps — each "forward" is one step.',
    },
    description: {
      fa: 'با انگشتت تا هدف برو و قدم‌ها رو بشمر. همون‌قدر «جلو» لازم داری.',
      en: 'Walk to the target with your finger and count the steps. You need just as many "forward" commands.',
    },
    hint: leagueSolution('forward(); forward(); forward(); forward()'),
    world: drawnMap('>...*'),
    goal: { kind: 'reachTarget' },
    allowedCommands: ['forward'],
  },
  {
    id: 'w1-01c',
    title: { fa: 'جاده‌ی هفت‌خونه‌ای', en: 'The road of seven tiles' },
    concept: {
      fa: 'چالش هفته — خونه‌ای که روش وایسادی، قدم نمی‌خواد.',
      en: 'Challenge of the week — the tile under Bexi needs no step.',
    },
    description: {
      fa: 'رسیدی به اولین چالش! این جاده هفت تا خونه داره. پس چند تا قدم لازمه؟',
      en: 'Here is your first challenge! This road has seven tiles. So how many steps does it take?',
    },
    hint: leagueSolution('forward(); forward(); forward(); forward(); forward(); forward()'),
    world: drawnMap('>.....*'),
    goal: { kind: 'reachTarget' },
    allowedCommands: ['forward'],
  },
  {
    id: 'w1-02a',
    title: { fa: 'اون گوشه‌ی پایین', en: 'Down in the corner' },
    concept: {
      fa: 'راست بکسی — خودت رو بذار جای بکسی، بعد بپیچ.',
      en: "Bexi's right — imagine you are Bexi, then choose the turn.",
    },
    description: {
      fa: 'دو قدم برو تا بالای هدف. حالا بپیچ به راست و برو پایین.',
      en: 'Take two steps, until you are above the target. Now turn right and drive down.',
    },
    hint: leagueSolution(`
      forward(); forward()
      right()
      forward(); forward()
    `),
    world: drawnMap(`
      >..
      ...
      ..*
    `),
    goal: { kind: 'reachTarget' },
    allowedCommands: ['forward', 'turnRight'],
  },
  {
    id: 'w1-02c',
    title: { fa: 'توی لاک حلزون', en: 'Inside the shell' },
    concept: {
      fa: 'چالش هفته — فقط با «راست» هم می‌رسی به وسط.',
      en: 'Challenge of the week — "right" alone can take you to the middle.',
    },
    description: {
      fa: 'چالش این هفته مثل لاک حلزون می‌پیچه و می‌رسه به وسط. تا ته ردیف بالا برو و بعد هر بار بپیچ به راست.',
      en: 'This challenge winds its way to the middle like the shell of a snail. Drive to the end of the top row. After that, every turn is a right turn.',
    },
    hint: leagueSolution(`
      forward(); forward(); forward(); forward()
      right(); forward(); forward()
      right(); forward(); forward()
    `),
    world: drawnMap(`
      >....
      .....
      ..*..
      .....
      .....
    `),
    goal: { kind: 'reachTarget' },
    allowedCommands: ['forward', 'turnRight'],
  },
  {
    id: 'w1-03a',
    title: { fa: 'هدف اون بالاست', en: 'Up there' },
    concept: {
      fa: 'چپ یا راست؟ — اول ببین هدف کدوم طرف بکسیه.',
      en: 'Left or right? — first see on which side of Bexi the target is.',
    },
    description: {
      fa: 'این بار هدف بالاست، نه پایین. زیرش که رسیدی، بپیچ به چپ و برو بالا.',
      en: 'This time the target is up, not down. Stop just below it, turn left and drive up.',
    },
    hint: leagueSolution(`
      forward(); forward()
      left()
      forward(); forward()
    `),
    world: drawnMap(`
      ..*
      ...
      >..
    `),
    goal: { kind: 'reachTarget' },
    allowedCommands: ['forward', 'turnLeft'],
  },
  {
    id: 'w1-03c',
    title: { fa: 'گوشه‌ی بسته', en: 'The blocked corner' },
    concept: {
      fa: 'چالش هفته — هم «چپ» می‌خوای، هم «راست».',
      en: 'Challenge of the week — you need "left" and "right".',
    },
    description: {
      fa: 'چالش هفته یه دیوار داره، درست همون گوشه‌ای که می‌خوای بپیچی! زودتر برو بالا و بقیه‌ی راه رو از اون‌جا برو.',
      en: 'This challenge has a wall in the very corner where you want to turn! Drive up earlier and go on from there.',
    },
    hint: leagueSolution(`
      forward(); forward()
      left(); forward()
      right(); forward(); forward()
      left(); forward(); forward()
    `),
    world: drawnMap(`
      ....*
      .....
      .....
      >...#
    `),
    goal: { kind: 'reachTarget' },
    allowedCommands: ['forward', 'turnLeft', 'turnRight'],
  },
  {
    id: 'w1-04a',
    title: { fa: 'مثل زنبور', en: 'Like a bee' },
    concept: {
      fa: 'زیگزاگ — یه بار «راست»، یه بار «چپ»، و بعد از هر پیچ یه قدم.',
      en: 'A zigzag — "right", then "left", with one step after every turn.',
    },
    description: {
      fa: 'زنبور هیچ‌وقت صاف نمی‌ره! تو هم یه قدم برو جلو و یه قدم پایین، باز جلو، باز پایین.',
      en: 'A bee never goes straight! Take one step ahead and one step down, ahead again, and down again.',
    },
    hint: leagueSolution(`
      forward(); right(); forward(); left()
      forward(); right(); forward(); left()
      forward(); right(); forward()
    `),
    world: drawnMap(`
      >...
      ....
      ....
      ...*
    `),
    goal: { kind: 'reachTarget' },
    allowedCommands: ['forward', 'turnLeft', 'turnRight'],
  },
  {
    id: 'w1-04b',
    title: { fa: 'برو و برگرد', en: 'There and back' },
    concept: {
      fa: 'دور زدن — دو تا «چپ»، با یه قدم بینشون.',
      en: 'A U-turn — two lefts with one step between them.',
    },
    description: {
      fa: 'تا ته خیابون برو و دور بزن. از ردیف بالایی برگرد تا برسی به هدف.',
      en: 'Drive to the end of the street and make a U-turn. Come back along the upper row, all the way to the target.',
    },
    hint: leagueSolution(`
      forward(); forward(); forward(); forward(); forward()
      left(); forward(); left()
      forward(); forward(); forward(); forward(); forward()
    `),
    world: drawnMap(`
      *.....
      >.....
    `),
    goal: { kind: 'reachTarget' },
    allowedCommands: ['forward', 'turnLeft'],
  },
  {
    id: 'w1-04c',
    title: { fa: 'پنج تا پله', en: 'Five stairs' },
    concept: {
      fa: 'چالش هفته — یه پله رو درست بساز. بقیه هم مثل همونن.',
      en: 'Challenge of the week — build one stair well. The others are just like it.',
    },
    description: {
      fa: 'چالش هفته اون بالای پله‌هاست. هر پله همینه: «جلو»، «چپ»، «جلو»، «راست». پنج تا بساز!',
      en: 'The challenge of the week waits at the top of the stairs. Each stair is "forward", "left", "forward", "right". Build five!',
    },
    hint: leagueSolution(`
      forward(); left(); forward(); right()
      forward(); left(); forward(); right()
      forward(); left(); forward(); right()
      forward(); left(); forward(); right()
      forward(); left(); forward()
    `),
    world: drawnMap(`
      .....*
      ......
      ......
      ......
      ......
      >.....
    `),
    goal: { kind: 'reachTarget' },
    allowedCommands: ['forward', 'turnLeft', 'turnRight'],
  },
  {
    id: 'w1-05a',
    title: { fa: 'دیوار جلوی در', en: 'A wall at the door' },
    concept: {
      fa: 'اول نگاه — ببین کدوم طرف دیوار بازه.',
      en: 'Look first — find the side where the wall is open.',
    },
    description: {
      fa: 'هنوز راه نیفتادی و دیوار جلوته! اول با چشمت راه باز رو پیدا کن، بعد برنامه‌ات رو بچین.',
      en: 'There is a wall ahead before you even set off! Find the open way with your eyes, then build your program.',
    },
    hint: leagueSolution(`
      left(); forward(); forward()
      right(); forward(); forward(); forward()
      right(); forward(); forward()
    `),
    world: drawnMap(`
      ....
      .#..
      >#.*
    `),
    goal: { kind: 'reachTarget' },
    allowedCommands: ['forward', 'turnLeft', 'turnRight'],
  },
  {
    id: 'w1-05b',
    title: { fa: 'از زیر دیوار', en: 'The way below' },
    concept: {
      fa: 'خوندن نقشه — راهت سه تکه داره: پایین، صاف، بالا.',
      en: 'Reading the map — your way has three parts: down, along and up.',
    },
    description: {
      fa: 'بالای این دیوار بسته‌ست. از پایینش رد شو و اون طرف بیا بالا.',
      en: 'This wall is closed at the top. Pass below it and come up on the other side.',
    },
    hint: leagueSolution(`
      forward()
      right(); forward(); forward()
      left(); forward(); forward(); forward()
      left(); forward(); forward()
    `),
    world: drawnMap(`
      >.#.*
      ..#..
      .....
    `),
    goal: { kind: 'reachTarget' },
    allowedCommands: ['forward', 'turnLeft', 'turnRight'],
  },
  {
    id: 'w1-06a',
    title: { fa: 'گوشه به گوشه', en: 'Corner to corner' },
    concept: {
      fa: 'راه خودت — خیلی راه‌ها درستن. کوتاه‌ترینشون یه پیچ داره.',
      en: 'Your own way — many ways lead to the target. The shortest has one turn.',
    },
    description: {
      fa: 'هیچ دیواری نیست، پس از هر راهی که دوست داری برو. می‌تونی فقط با یه پیچ برسی؟',
      en: 'There are no walls, so go any way you like. Can you do it with only one turn?',
    },
    hint: leagueSolution(`
      forward(); forward(); forward(); forward()
      left()
      forward(); forward(); forward(); forward()
    `),
    world: drawnMap(`
      ....*
      .....
      .....
      .....
      >....
    `),
    goal: { kind: 'reachTarget' },
    allowedCommands: ['forward', 'turnLeft', 'turnRight'],
  },
  {
    id: 'w1-06b',
    title: { fa: 'قایم‌موشک', en: 'Hide-and-seek' },
    concept: {
      fa: 'قبل از هر پیچ — ببین بکسی الان رو به کدوم طرفه.',
      en: 'Before every turn — check which way Bexi is facing now.',
    },
    description: {
      fa: 'هدف پشت این دیوار بلند قایم شده. فقط بالای دیوار بازه. پیداش کن!',
      en: 'The target is hiding behind this long wall. Only the top is open. Go and find it!',
    },
    hint: leagueSolution(`
      forward(); forward()
      left(); forward(); forward(); forward()
      right(); forward(); forward()
      right(); forward(); forward()
    `),
    world: drawnMap(`
      ......
      ...#..
      ...#*.
      >..#..
    `),
    goal: { kind: 'reachTarget' },
    allowedCommands: ['forward', 'turnLeft', 'turnRight'],
  },
  {
    id: 'w1-06c',
    title: { fa: 'هزارتوی مار', en: 'The snake maze' },
    concept: {
      fa: 'چالش هفته — همه‌ی حرکت‌ها توی یه راه پیچ‌پیچی.',
      en: 'Challenge of the week — all your moves on one winding way.',
    },
    description: {
      fa: 'این چالش رو مثل مار برو: بالا، پایین و باز بالا. دیوار اول از بالا بازه و دومی از پایین.',
      en: 'Wind through this challenge like a snake: up, down and up again. The first wall is open at the top, the second at the bottom.',
    },
    hint: leagueSolution(`
      left(); forward(); forward(); forward()
      right(); forward(); forward(); forward()
      right(); forward(); forward(); forward()
      left(); forward(); forward(); forward()
      left(); forward(); forward(); forward()
    `),
    world: drawnMap(`
      ....#.*
      ..#.#..
      ..#.#..
      >.#....
    `),
    goal: { kind: 'reachTarget' },
    allowedCommands: ['forward', 'turnLeft', 'turnRight'],
  },
];
