import { drawnMap } from '../../../engine/drawn-map.ts';
import { columnCells, makeCell } from '../../lessons/shapes.ts';
import type { LeagueLesson } from '../league-lesson.ts';
import { leagueSolution } from '../sample-solutions.ts';

/** Walls, water and planning a way. */
export const CHAPTER_5: readonly LeagueLesson[] = [
  {
    id: 'w1-25a',
    title: { fa: 'خونه‌ی بغلی', en: 'The house next door' },
    concept: {
      fa: 'راه باز — بکسی خودش رو به راه بازه. هنوز نپیچ.',
      en: 'The open way — Bexi is already facing it. No turn yet.',
    },
    description: {
      fa: 'دوستت خونه‌ی بغلیه، ولی یه دیوار بینتونه. از بالای دیوار رد شو و برو پیشش.',
      en: 'Your friend lives next door, but there is a wall in between. Pass above it and pay her a visit.',
    },
    hint: leagueSolution(`
      forward(); forward(); forward()
      right(); forward(); forward()
      right(); forward(); forward(); forward()
      left(); forward(); forward()
    `),
    world: drawnMap(`
      .....
      .#...
      .#...
      ^#..*
    `),
    goal: { kind: 'reachTarget' },
    allowedCommands: ['forward', 'turnLeft', 'turnRight'],
  },
  {
    id: 'w1-25b',
    title: { fa: 'درِ باغ', en: 'The garden gate' },
    concept: {
      fa: 'یه خونه‌ی باز — دیوار هر چی هم دراز باشه، همین یکی بسه.',
      en: 'One open tile — however long the wall is, you need no more.',
    },
    description: {
      fa: 'دیوار باغ از بالا تا پایین رفته و فقط یه در داره. از در رد شو و برو تا هدف.',
      en: 'The garden wall goes from top to bottom and has only one gate. Drive through it and on to the target.',
    },
    hint: leagueSolution(`
      right(); forward()
      left(); forward(); forward(); forward(); forward()
      left(); forward()
    `),
    world: drawnMap(`
      ..#..
      ..#..
      >.#.*
      .....
      ..#..
    `),
    goal: { kind: 'reachTarget' },
    allowedCommands: ['forward', 'turnLeft', 'turnRight'],
  },
  {
    id: 'w1-25c',
    title: { fa: 'لای قفسه‌ها', en: 'Between the shelves' },
    concept: {
      fa: 'چالش هفته — سر هر گوشه انگشتت رو نگه دار و پیچ رو بلند بگو.',
      en: 'Challenge of the week — stop your finger at every corner and say the turn aloud.',
    },
    description: {
      fa: 'چالش این هفته توی کتابخونه‌ست. از لای قفسه‌ها برو تا برسی به هدف. هیس، یواش!',
      en: 'The challenge of the week is in the library. Find your way between the shelves to the target. Shh, quietly!',
    },
    hint: leagueSolution(`
      left(); forward(); forward(); forward(); forward()
      right(); forward(); forward()
      right(); forward(); forward(); forward(); forward()
      left(); forward(); forward()
      left(); forward(); forward(); forward(); forward()
      right(); forward()
    `),
    world: drawnMap(`
      ...#.*
      .#.#..
      .#.#..
      .#.#..
      >#....
    `),
    goal: { kind: 'reachTarget' },
    allowedCommands: ['forward', 'turnLeft', 'turnRight'],
  },
  {
    id: 'w1-26a',
    title: { fa: 'قبل از خونه رفتن', en: 'Before you go home' },
    concept: {
      fa: 'همه‌ی نقشه — هدف بالاست، ولی راهت از پایین شروع می‌شه.',
      en: 'The whole map — the target is up, but your way begins downwards.',
    },
    description: {
      fa: 'خونه همون هدف بالاییه، ولی دو تا جواهر این پایین جا مونده. اول برو سراغ اون‌ها.',
      en: 'Home is the target up there, but two gems are still down here. Fetch them first.',
    },
    hint: leagueSolution(`
      right(); forward(); forward(); pick_up()
      left(); forward(); forward(); forward(); pick_up()
      forward(); forward()
      left(); forward(); forward(); forward()
    `),
    world: drawnMap(`
      .....*
      >.....
      ......
      g..g..
    `),
    goal: { kind: 'reachTargetAndCollect' },
    allowedCommands: ['forward', 'turnLeft', 'turnRight', 'pickUp'],
  },
  {
    id: 'w1-26b',
    title: { fa: 'این‌قدر نزدیک، این‌قدر دور', en: 'So near, so far' },
    concept: {
      fa: 'نزدیک یا دور؟ — قدم‌ها رو بشمر. از وسط دیوار راهی نیست.',
      en: 'Near or far? — count the steps. No way leads through a wall.',
    },
    description: {
      fa: 'این دو تا جواهر فقط یه دیوار بینشونه. ولی از یکی تا اون یکی چهار قدم راهه! هر دو رو بردار و برو روی هدف.',
      en: 'These two gems have only a wall between them. But from one to the other it takes four steps! Pick up both and finish on the target.',
    },
    hint: leagueSolution(`
      forward(); pick_up()
      right(); forward()
      left(); forward(); forward()
      left(); forward(); pick_up(); forward()
      right(); forward()
    `),
    world: drawnMap(`
      ..#.*
      >g#g.
      .....
    `),
    goal: { kind: 'reachTargetAndCollect' },
    allowedCommands: ['forward', 'turnLeft', 'turnRight', 'pickUp'],
  },
  {
    id: 'w1-27a',
    title: { fa: 'اون‌ور رودخونه', en: 'On the other bank' },
    concept: {
      fa: 'آب — بکسی شنا بلد نیست. دنبال پل بگرد.',
      en: "Water — Bexi can't swim. Look for the bridge.",
    },
    description: {
      fa: 'هدف همین پایینه، ولی یه رودخونه جلوشه. از روی پل رد شو و اون‌ور آب برگرد.',
      en: 'The target is just below, but there is a river in between. Cross the bridge and come back on the other side.',
    },
    hint: leagueSolution(`
      forward(); forward(); forward()
      right(); forward(); forward()
      right(); forward(); forward(); forward()
    `),
    world: drawnMap(`
      >.....
      ~~~.~~
      *.....
    `),
    goal: { kind: 'reachTarget' },
    allowedCommands: ['forward', 'turnRight'],
  },
  {
    id: 'w1-27b',
    title: { fa: 'ماهی پرید بیرون', en: 'The fish that jumped out' },
    concept: {
      fa: 'پل باریک — دو طرفت آبه، پس فقط صاف برو.',
      en: 'A narrow bridge — with water on both sides, just drive straight on.',
    },
    description: {
      fa: 'یه ماهی از آب پریده وسط راه! از پل رد شو، ماهی رو بردار و ببرش تا هدف.',
      en: 'A fish has jumped out of the water and onto the road! Cross the bridge, pick up the fish and take it to the target.',
    },
    hint: leagueSolution(`
      forward(); forward(); forward(); forward(); pick_up()
      forward(); forward()
    `),
    world: drawnMap(
      `
      ..~....
      >...f.*
      ..~....
      `,
      { signs: { f: 'fish' } },
    ),
    goal: { kind: 'reachTargetAndCollect' },
    allowedCommands: ['forward', 'pickUp'],
  },
  {
    id: 'w1-27c',
    title: { fa: 'چرخ‌های خشک', en: 'Dry wheels' },
    concept: {
      fa: 'چالش هفته — آب هم مثل دیوار جلوی بکسی رو می‌گیره.',
      en: 'Challenge of the week — water stops Bexi just like a wall.',
    },
    description: {
      fa: 'چالش این هفته دو تا رودخونه داره و چرخ‌های بکسی نباید خیس بشن! از پایین اولی رد شو و از بالای دومی.',
      en: "There are two rivers in this challenge, and Bexi's wheels must stay dry! Go around the first one at the bottom and the second one at the top.",
    },
    hint: leagueSolution(`
      forward()
      right(); forward(); forward(); forward(); forward()
      left(); forward(); forward()
      left(); forward(); forward(); forward(); forward()
      right(); forward(); forward()
      right(); forward(); forward(); forward(); forward()
      left(); forward()
    `),
    world: drawnMap(`
      >.~....
      ..~.~..
      ..~.~..
      ..~.~..
      ....~.*
    `),
    goal: { kind: 'reachTarget' },
    allowedCommands: ['forward', 'turnLeft', 'turnRight'],
  },
  {
    id: 'w1-28a',
    title: { fa: 'بلیت سیرک', en: 'A ticket to the circus' },
    concept: {
      fa: 'دو تا کار — اگه جواهر جا بمونه، رسیدن به هدف کافی نیست.',
      en: 'Two jobs — without the gem, reaching the target is not enough.',
    },
    description: {
      fa: 'سیرک پشت دیواره و بلیتش این جواهره! اول بلیت رو بردار، بعد راه رو پیدا کن.',
      en: 'The circus is behind the wall, and this gem is your ticket! Pick it up first, then find the way in.',
    },
    hint: leagueSolution(`
      forward(); forward(); pick_up()
      right(); forward(); forward(); forward()
      left(); forward(); forward(); forward()
      left(); forward()
    `),
    world: drawnMap(`
      >.g#..
      ...#..
      ...#.*
      ......
    `),
    goal: { kind: 'reachTargetAndCollect' },
    allowedCommands: ['forward', 'turnLeft', 'turnRight', 'pickUp'],
  },
  {
    id: 'w1-28b',
    title: { fa: 'دماسنج', en: 'The thermometer' },
    concept: {
      fa: 'راه و رنگ — اول برس، بعد رنگ کن.',
      en: 'Driving and painting — first get there, then begin to paint.',
    },
    description: {
      fa: 'پشت دیوار هوا داره گرم می‌شه! برو اون‌ور و دماسنج رو از پایین تا بالا قرمز کن.',
      en: 'It is getting warm behind the wall! Go around it and paint the thermometer red, from the bottom to the top.',
    },
    hint: leagueSolution(`
      right(); forward(); forward()
      left(); forward(); forward(); forward(); forward()
      paint("red"); left()
      forward(); paint("red"); forward(); paint("red")
    `),
    world: drawnMap(`
      >.#..
      ..#..
      .....
    `),
    goal: { kind: 'paintTilesAt', positions: columnCells(4, 0, 2), color: 'red' },
    allowedCommands: ['forward', 'turnLeft', 'turnRight', 'paint'],
  },
  {
    id: 'w1-29a',
    title: { fa: 'اتوبوس سه‌ایستگاهه', en: 'A bus with three stops' },
    concept: {
      fa: 'تکه به تکه — فقط به ایستگاه بعدی فکر کن.',
      en: 'One part at a time — think only of the next stop.',
    },
    description: {
      fa: 'بکسی امروز اتوبوسه. سر هر ایستگاه یه جواهر سوار کن. آخر خط هدفه.',
      en: 'Today Bexi is a bus. Pick up a gem at every stop. The target is the end of the line.',
    },
    hint: leagueSolution(`
      forward(); forward(); pick_up()
      right(); forward(); forward(); forward(); pick_up()
      left(); forward(); forward(); forward(); pick_up()
      right(); forward(); forward()
    `),
    world: drawnMap(`
      >.g...
      ......
      ......
      ..g..g
      ......
      .....*
    `),
    goal: { kind: 'reachTargetAndCollect' },
    allowedCommands: ['forward', 'turnLeft', 'turnRight', 'pickUp'],
  },
  {
    id: 'w1-29b',
    title: { fa: 'سه تا آفتابگردون', en: 'Three sunflowers' },
    concept: {
      fa: 'تکه‌های مثل هم — یکی رو بساز و بقیه رو بده به «تکرار».',
      en: 'Parts that are alike — build one and let repeat do the others.',
    },
    description: {
      fa: 'توی این باغچه سه تا آفتابگردون درمیاد، یکی در میون. جای هر کدوم رو زرد کن.',
      en: 'Three sunflowers are coming up in this flower bed, one on every second tile. Paint them yellow.',
    },
    hint: leagueSolution(`
      forward(); paint("yellow")
      repeat 2:
        forward(); forward(); paint("yellow")
    `),
    world: drawnMap('>.....'),
    goal: {
      kind: 'paintTilesAt',
      positions: [makeCell(1, 0), makeCell(3, 0), makeCell(5, 0)],
      color: 'yellow',
    },
    constraints: { requiresLoop: true },
    allowedCommands: ['forward', 'paint'],
  },
  {
    id: 'w1-29c',
    title: { fa: 'سفر دور و دراز', en: 'The long journey' },
    concept: {
      fa: 'چالش هفته — یه تکه از راه رو بچین و اجرا کن. بعد برو سراغ تکه‌ی بعدی.',
      en: 'Challenge of the week — build one part and run it, then build the next.',
    },
    description: {
      fa: 'کوله‌ات رو بردار، چالش این هفته یه سفر درازه! اول جواهر نزدیک، بعد جواهر دور، و آخر سر هدف.',
      en: 'Pack your rucksack, for this challenge is a long journey! First comes the near gem, then the far one, and last of all the target.',
    },
    hint: leagueSolution(`
      forward()
      right(); forward(); forward(); forward(); forward(); pick_up()
      right(); right(); forward(); forward(); forward()
      right(); forward(); forward()
      right(); forward(); forward(); forward()
      left(); forward(); forward(); forward(); pick_up()
      left(); forward(); forward(); forward(); forward()
    `),
    world: drawnMap(`
      >....#*
      .....#.
      ..#..#.
      ..#....
      .g#...g
    `),
    goal: { kind: 'reachTargetAndCollect' },
    allowedCommands: ['forward', 'turnLeft', 'turnRight', 'pickUp'],
  },
  {
    id: 'w1-30a',
    title: { fa: 'شیرجه‌ی اردک', en: "The duck's dive" },
    concept: {
      fa: 'بن‌بست — کوچه‌ی وسط به هیچ‌جا نمی‌رسه.',
      en: 'A dead end — the lane in the middle leads nowhere.',
    },
    description: {
      fa: 'مثل اردک شیرجه بزن: تا پایین برو، از زیر دیوارها رد شو و اون‌ور بیا بالا.',
      en: 'Dive like a duck: all the way down, along below the walls and up again on the other side.',
    },
    hint: leagueSolution(`
      forward(); forward(); forward()
      left(); forward(); forward(); forward(); forward()
      left(); forward(); forward(); forward()
    `),
    world: drawnMap(`
      v#.#*
      .#.#.
      .#.#.
      .....
    `),
    goal: { kind: 'reachTarget' },
    allowedCommands: ['forward', 'turnLeft'],
  },
  {
    id: 'w1-30b',
    title: { fa: 'ماهی روی پل', en: 'The fish on the bridge' },
    concept: {
      fa: 'وسط پل — بعد از «بردار» هنوز رو به همون طرفی. صاف برو.',
      en: 'Halfway across — after "pick_up" Bexi still faces the same way. Drive straight on.',
    },
    description: {
      fa: 'یه ماهی روی پل دراز کشیده و آفتاب می‌گیره! برش دار و با خودت ببر تا هدف.',
      en: 'A fish is sunbathing on the bridge! Pick it up and take it along to the target.',
    },
    hint: leagueSolution(`
      forward(); forward(); forward()
      right(); forward(); pick_up(); forward()
      left(); forward(); forward()
    `),
    world: drawnMap(
      `
      >.....
      .~~f~~
      .....*
      `,
      { signs: { f: 'fish' } },
    ),
    goal: { kind: 'reachTargetAndCollect' },
    allowedCommands: ['forward', 'turnLeft', 'turnRight', 'pickUp'],
  },
  {
    id: 'w1-30c',
    title: { fa: 'نقشه‌ی گنج', en: 'The treasure map' },
    concept: {
      fa: 'چالش هفته — هدف نزدیکه، ولی یه جواهر دیگه هنوز مونده.',
      en: 'Challenge of the week — the target is near, but there is one more gem to fetch.',
    },
    description: {
      fa: 'دیوار، رودخونه، دو تا جواهر: این چالش یه نقشه‌ی گنج درست‌وحسابیه! هر دو جواهر رو پیدا کن و برو روی هدف.',
      en: 'A wall, a river and two gems: this challenge is a proper treasure map! Find both gems and finish on the target.',
    },
    hint: leagueSolution(`
      forward(); forward(); forward()
      left(); forward(); forward(); forward(); pick_up()
      right(); right(); forward(); forward(); forward()
      left(); forward(); forward(); forward(); pick_up()
      left(); forward(); forward(); forward(); forward()
    `),
    world: drawnMap(`
      ..#...*
      ..#g.~.
      ..#..~.
      .....~.
      >.....g
    `),
    goal: { kind: 'reachTargetAndCollect' },
    allowedCommands: ['forward', 'turnLeft', 'turnRight', 'pickUp'],
  },
];
