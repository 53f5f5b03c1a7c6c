import { drawnMap } from '../../../engine/drawn-map.ts';
import { lShapeCells, makeCell, rectFill, rectOutline, rowCells } from '../../lessons/shapes.ts';
import type { LeagueLesson } from '../league-lesson.ts';
import { leagueSolution } from '../sample-solutions.ts';

/** Picking up, putting down and painting. */
export const CHAPTER_2: readonly LeagueLesson[] = [
  {
    id: 'w1-07a',
    title: { fa: 'گردن‌بند پاره', en: 'The broken necklace' },
    concept: {
      fa: 'چند تا جواهر — هر کدوم «بردار» خودش رو می‌خواد.',
      en: 'More than one gem — each needs its own "pick_up".',
    },
    description: {
      fa: 'گردن‌بند مادربزرگ پاره شده و دو تا جواهرش افتاده توی راه. هر دو رو بردار و برو تا هدف.',
      en: "Grandma's necklace has snapped, and two gems have rolled onto the road. Pick up both and drive on to the target.",
    },
    hint: leagueSolution(`
      forward(); forward(); pick_up()
      forward(); forward(); pick_up()
      forward()
    `),
    world: drawnMap('>.g.g*'),
    goal: { kind: 'reachTargetAndCollect' },
    allowedCommands: ['forward', 'pickUp'],
  },
  {
    id: 'w1-07c',
    title: { fa: 'زاغی چی انداخته؟', en: 'What the magpie dropped' },
    concept: {
      fa: 'چالش هفته — «بردار» قدم نیست. بعدش راهت رو ادامه بده.',
      en: 'Challenge of the week — "pick_up" takes no step. Drive on after it.',
    },
    description: {
      fa: 'این چالش کار زاغیه! یه جواهر قبل از پیچ انداخته و یکی بعد از پیچ. هر دو رو سر راهت به هدف بردار.',
      en: 'The magpie has made this challenge! She dropped one gem before the corner and one after it. Pick up both on your way to the target.',
    },
    hint: leagueSolution(`
      forward(); forward(); pick_up()
      forward(); forward()
      left(); forward(); forward(); pick_up()
      forward()
    `),
    world: drawnMap(`
      ....*
      ....g
      .....
      >.g..
    `),
    goal: { kind: 'reachTargetAndCollect' },
    allowedCommands: ['forward', 'turnLeft', 'pickUp'],
  },
  {
    id: 'w1-08a',
    title: { fa: 'گوشه‌ی برق‌برقی', en: 'The sparkling corner' },
    concept: {
      fa: 'بردار و بپیچ — سر گوشه هر کدوم رو خواستی، اول بذار.',
      en: 'Picking up and turning — in a corner, either of them may come first.',
    },
    description: {
      fa: 'یه جواهر درست سر گوشه برق می‌زنه و یکی پایین‌تر. هر دو رو جمع کن و برو روی هدف.',
      en: 'One gem sparkles in the very corner, another one further down. Collect both and drive to the target.',
    },
    hint: leagueSolution(`
      forward(); forward(); forward(); pick_up()
      right(); forward(); forward(); pick_up()
      forward()
    `),
    world: drawnMap(`
      >..g
      ....
      ...g
      ...*
    `),
    goal: { kind: 'reachTargetAndCollect' },
    allowedCommands: ['forward', 'turnRight', 'pickUp'],
  },
  {
    id: 'w1-08b',
    title: { fa: 'سیب‌های زیر درخت', en: 'Apples under the tree' },
    concept: {
      fa: 'جمع کردن همه — این‌جا هدفی نیست. با سیب آخر کارت تمومه.',
      en: 'Collecting everything — there is no target here. With the last apple you are done.',
    },
    description: {
      fa: 'باد سه تا سیب انداخته پایین. همه رو جمع کن. اولی نزدیکه، بقیه یه کم دورترن.',
      en: 'The wind has blown down three apples. Collect them all. The first one is near, the others are a little further apart.',
    },
    hint: leagueSolution(`
      forward(); pick_up()
      forward(); forward(); pick_up()
      forward(); forward(); pick_up()
    `),
    world: drawnMap('>a.a.a', { signs: { a: 'apple' } }),
    goal: { kind: 'collectAllItems' },
    allowedCommands: ['forward', 'pickUp'],
  },
  {
    id: 'w1-09a',
    title: { fa: 'کادوی خرگوش', en: 'A present for the rabbit' },
    concept: {
      fa: 'بردن و دادن — با «بگذار»، چیزی که توی دست بکسیه می‌رسه به خرگوش.',
      en: 'Bringing things — "put_down" gives the rabbit what Bexi is holding.',
    },
    description: {
      fa: 'امروز تولد خرگوشه! جواهر رو بردار، ببر پیشش و بده بهش.',
      en: "It is the rabbit's birthday! Pick up the gem, take it to him and put it down.",
    },
    hint: leagueSolution(`
      forward(); pick_up()
      forward(); forward(); forward(); put_down()
    `),
    world: drawnMap('>g..R', { signs: { R: ['target', 'rabbit'] } }),
    goal: { kind: 'reachTargetAndCollect' },
    allowedCommands: ['forward', 'pickUp', 'putDown'],
  },
  {
    id: 'w1-09b',
    title: { fa: 'سیب برای سبد', en: 'An apple for the basket' },
    concept: {
      fa: 'جای درست — اگه زود بذاریش زمین، سیب همون‌جا می‌مونه.',
      en: 'The correct place — if Bexi puts the apple down too soon, it stays there.',
    },
    description: {
      fa: 'سبد ته راهه، یه ردیف بالاتر. سیب رو بردار و بذارش توی سبد.',
      en: 'The basket is at the end of the road, one row up. Pick up the apple and put it in.',
    },
    hint: leagueSolution(`
      forward(); forward(); pick_up()
      forward(); forward()
      left(); forward(); put_down()
    `),
    world: drawnMap(
      `
      ....B
      >.a..
      `,
      { signs: { a: 'apple', B: ['target', 'basket'] } },
    ),
    goal: { kind: 'reachTargetAndCollect' },
    allowedCommands: ['forward', 'turnLeft', 'pickUp', 'putDown'],
  },
  {
    id: 'w1-09c',
    title: { fa: 'خرگوش گرسنه', en: 'The hungry rabbit' },
    concept: {
      fa: 'چالش هفته — توی دست بکسی فقط یه چیز جا می‌شه: آخری.',
      en: 'Challenge of the week — Bexi can hold only one thing: the last one.',
    },
    description: {
      fa: 'شکم خرگوش قار و قور می‌کنه، پس بدو سراغ چالش! هر دو تا هویج رو سر راه بردار. اونی رو که آخرش توی دستته، بده به خرگوش.',
      en: "The rabbit's tummy is rumbling, so hurry with this challenge! Pick up both carrots on the way. Give him the one that Bexi is still holding.",
    },
    hint: leagueSolution(`
      forward(); forward(); pick_up()
      forward(); forward(); pick_up()
      forward(); left(); forward(); forward(); put_down()
    `),
    world: drawnMap(
      `
      .....R
      ......
      >.c.c.
      `,
      { signs: { c: 'carrot', R: ['target', 'rabbit'] } },
    ),
    goal: { kind: 'reachTargetAndCollect' },
    allowedCommands: ['forward', 'turnLeft', 'pickUp', 'putDown'],
  },
  {
    id: 'w1-10a',
    title: { fa: 'قطار قرمز', en: 'The red train' },
    concept: {
      fa: 'رنگ کردن — «رنگ_کن» خونه‌ی زیر بکسی رو رنگ می‌کنه، نه خونه‌ی جلوش رو.',
      en: 'Painting — "paint" colours the tile under Bexi, not the one ahead.',
    },
    description: {
      fa: 'این قطار سه تا واگن داره و باید سرتاسر قرمز بشه. بکسی همین حالا روی واگن اوله.',
      en: 'This train has three carriages, and all of them should be red. Bexi is already on the first one.',
    },
    hint: leagueSolution(`
      paint("red")
      forward(); paint("red")
      forward(); paint("red")
    `),
    world: drawnMap('>..'),
    goal: { kind: 'paintTilesAt', positions: rowCells(0, 0, 2), color: 'red' },
    allowedCommands: ['forward', 'paint'],
  },
  {
    id: 'w1-10b',
    title: { fa: 'دو تا جوجه', en: 'Two little chicks' },
    concept: {
      fa: 'جای خالی — از روی بعضی خونه‌ها فقط رد شو.',
      en: 'Gaps — some tiles you only drive over.',
    },
    description: {
      fa: 'دو تا جوجه می‌خوان توی این ردیف بشینن، ولی نه کنار هم. جای هر کدوم رو زرد کن.',
      en: 'Two chicks want to sit in this row, but not side by side. Paint a yellow tile for each of them.',
    },
    hint: leagueSolution(`
      forward(); paint("yellow")
      forward(); forward(); paint("yellow")
    `),
    world: drawnMap('>....'),
    goal: { kind: 'paintTilesAt', positions: [makeCell(1, 0), makeCell(3, 0)], color: 'yellow' },
    allowedCommands: ['forward', 'paint'],
  },
  {
    id: 'w1-10c',
    title: { fa: 'چکمه‌ی آبی', en: 'The blue boot' },
    concept: {
      fa: 'چالش هفته — بکسی رو به پایینه. برای نوک چکمه به کدوم طرفش می‌پیچه؟',
      en: 'Challenge of the week — Bexi is facing down. Which way does she turn to paint the toes?',
    },
    description: {
      fa: 'داره بارون میاد و چالش تو یه چکمه‌ی آبیه! از بالا تا پایین رنگش کن، بعد بپیچ و برو تا نوکش.',
      en: 'It is raining, and your challenge is a blue boot! Paint it from top to bottom, then turn and go on to the toes.',
    },
    hint: leagueSolution(`
      paint("blue")
      forward(); paint("blue"); forward(); paint("blue"); forward(); paint("blue")
      left()
      forward(); paint("blue"); forward(); paint("blue")
    `),
    world: drawnMap(`
      v...
      ....
      ....
      ....
    `),
    goal: { kind: 'paintTilesAt', positions: lShapeCells(0, 0, 4, 3), color: 'blue' },
    allowedCommands: ['forward', 'turnLeft', 'paint'],
  },
  {
    id: 'w1-11a',
    title: { fa: 'طناب‌بازی', en: 'The skipping rope' },
    concept: {
      fa: 'پاک کردن — «پاک_رنگ» رنگ خونه‌ی زیر بکسی رو پاک می‌کنه.',
      en: 'Erasing — "erase_paint" takes the colour off the tile under Bexi.',
    },
    description: {
      fa: 'این طناب دو تا دسته‌ی صورتی می‌خواد، هر سرش یکی. زیادی رنگ کردی؟ پاکش کن.',
      en: 'This rope needs two pink handles, one at each end. Did you paint too much? Erase it.',
    },
    hint: leagueSolution(`
      paint("pink")
      forward(); forward(); forward()
      paint("pink")
    `),
    world: drawnMap('>...'),
    goal: { kind: 'paintTilesAt', positions: [makeCell(0, 0), makeCell(3, 0)], color: 'pink' },
    allowedCommands: ['forward', 'paint', 'erasePaint'],
  },
  {
    id: 'w1-11b',
    title: { fa: 'یه تکه پنیر', en: 'A piece of cheese' },
    concept: {
      fa: 'مربع کوچولو — سر هر گوشه بپیچ به راست.',
      en: 'A little square — turn right at every corner.',
    },
    description: {
      fa: 'موش کوچولو پنیر می‌خواد! یه تکه‌ی زرد براش بکش: دو تا خونه بالا، دو تا پایین.',
      en: 'The little mouse would love some cheese! Paint her a yellow piece: two tiles above, two below.',
    },
    hint: leagueSolution(`
      paint("yellow"); forward(); paint("yellow")
      right(); forward(); paint("yellow")
      right(); forward(); paint("yellow")
    `),
    world: drawnMap(`
      >..
      ...
      ...
    `),
    goal: { kind: 'paintTilesAt', positions: rectFill(0, 0, 2, 2), color: 'yellow' },
    allowedCommands: ['forward', 'turnRight', 'paint', 'erasePaint'],
  },
  {
    id: 'w1-11c',
    title: { fa: 'سبزه‌ی دور برکه', en: 'Grass around the pond' },
    concept: {
      fa: 'چالش هفته — چهار تا گوشه، ولی فقط سه تا پیچ.',
      en: 'Challenge of the week — four corners, but only three turns.',
    },
    description: {
      fa: 'قورباغه برات یه چالش داره: دور برکه‌اش سبزه بکار. هر هشت تا خونه رو سبز کن.',
      en: 'The frog has a challenge for you: plant grass around her pond. Paint all eight tiles green.',
    },
    hint: leagueSolution(`
      paint("green"); forward(); paint("green"); forward(); paint("green")
      left(); forward(); paint("green"); forward(); paint("green")
      left(); forward(); paint("green"); forward(); paint("green")
      left(); forward(); paint("green")
    `),
    world: drawnMap(`
      ...
      ...
      >..
    `),
    goal: { kind: 'paintTilesAt', positions: rectOutline(0, 0, 3, 3), color: 'green' },
    allowedCommands: ['forward', 'turnLeft', 'paint', 'erasePaint'],
  },
  {
    id: 'w1-12a',
    title: { fa: 'جواهرهای دوقلو', en: 'The twin gems' },
    concept: {
      fa: 'همسایه‌ها — از یه خونه تا خونه‌ی بغلی فقط یه قدمه.',
      en: 'Neighbours — from one tile to the next is only one step.',
    },
    description: {
      fa: 'این دو تا جواهر همیشه کنار هم‌ان. اول یکی رو بردار، بعد اون یکی رو، و برو تا هدف.',
      en: 'These two gems always stay side by side. Pick up one, then the other, and drive on to the target.',
    },
    hint: leagueSolution(`
      forward(); forward(); forward(); pick_up()
      forward(); pick_up()
      forward(); forward()
    `),
    world: drawnMap('>..gg.*'),
    goal: { kind: 'reachTargetAndCollect' },
    allowedCommands: ['forward', 'pickUp'],
  },
  {
    id: 'w1-12b',
    title: { fa: 'کرم بنفش', en: 'The purple caterpillar' },
    concept: {
      fa: 'رنگ و قدم — چهار تا خونه رنگ می‌خواد، ولی فقط سه قدم راهه.',
      en: 'Paint and steps — four tiles to paint, but only three steps to take.',
    },
    description: {
      fa: 'رنگ کرم کوچولو پریده! از دم تا سرش رو دوباره بنفش کن.',
      en: 'The caterpillar has lost her colour! Paint her purple again, from tail to head.',
    },
    hint: leagueSolution(`
      paint("purple")
      forward(); paint("purple")
      forward(); paint("purple")
      forward(); paint("purple")
    `),
    world: drawnMap('>...'),
    goal: { kind: 'paintTilesAt', positions: rowCells(0, 0, 3), color: 'purple' },
    allowedCommands: ['forward', 'paint', 'erasePaint'],
  },
  {
    id: 'w1-12c',
    title: { fa: 'دو تا حیاط، یه دیوار', en: 'Two gardens, one wall' },
    concept: {
      fa: 'چالش هفته — با دو تا «راست» پشت سر هم، بکسی برمی‌گرده.',
      en: 'Challenge of the week — two right turns in a row turn Bexi around.',
    },
    description: {
      fa: 'برای این چالش می‌ری حیاط همسایه! یه جواهر این‌ور دیواره و یکی اون‌ور. هدف اون گوشه‌ی بالاست.',
      en: "For this challenge, you visit the neighbours' garden! One gem is on this side of the wall, the other one behind it. The target is up in the corner.",
    },
    hint: leagueSolution(`
      forward(); pick_up()
      left(); forward(); forward()
      right(); forward(); forward(); forward()
      right(); forward(); forward(); pick_up()
      right(); right(); forward(); forward(); forward()
      right(); forward()
    `),
    world: drawnMap(`
      .....*
      ......
      ..#...
      >g#.g.
    `),
    goal: { kind: 'reachTargetAndCollect' },
    allowedCommands: ['forward', 'turnLeft', 'turnRight', 'pickUp'],
  },
];
