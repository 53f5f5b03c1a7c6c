/*
 * Two grid puzzles held as story data: one carries a lamp to a box, the other paints a row of
 * tiles before walking on. Both put a counted repeat into their sample program, and that count
 * comes from the width of the drawn map. Block names and program words differ in spelling, as with
 * pickUp and pick_up(), so a new action has to be added in both forms.
 */
import { drawnMap } from '../../../../../engine/drawn-map.ts';
import { makeText } from '../../../../../kit/text.ts';
import type { StoryScene } from '../../../story.ts';
import { journeyProgram } from '../../program.ts';
import { INVENTOR_ACT } from '../act.ts';

/**
 * Both scenes take the act number from here instead of spelling it out, so they cannot drift apart
 * from INVENTOR_ACT.
 */
const ACT = INVENTOR_ACT.number;

/**
 * In '>g..B' one step reaches g at x 1, and three more reach B at x 4, hence repeat 3 after
 * pick_up(). The signs entry makes B both box and target, and its key has to be the letter used in
 * the drawing. The empty paintPositions leaves no tile to paint in that goal. On the belt, paint
 * comes before forward: x 0, 1 and 2 turn yellow and the walk ends on x 3. Swapping the two would
 * miss x 0 and paint x 3, and the fourth cell gives the last step somewhere to go.
 */
export const SHELVES_AND_BALCONY_SCENES: readonly StoryScene[] = [
  {
    id: 'inv-g04',
    act: ACT,
    kind: 'gridChallenge',
    background: 'sprites/story/toy-room.svg',
    title: makeText('قفسه‌ها — بردار و بذار', 'The shelves — pick up and put down'),
    dialogue: [
      {
        speaker: 'pixel',
        fa: 'لامپ این اتاق روی زمین افتاده. جاش توی جعبه‌ی ته قفسه‌ست.',
        en: 'The lamp of this room lies on the floor. It belongs in the box at the end of the shelves.',
      },
      {
        speaker: 'beep',
        fa: 'تاریکه! یه چیزی به پام خورد! …آها. پای خودمه.',
        en: "It's dark! Something touched my foot! …Oh. It was my other foot.",
      },
    ],
    challenge: {
      world: drawnMap('>g..B', { signs: { B: ['box', 'target'] } }),
      goal: { kind: 'deliverAndPaint', paintPositions: [], paintColor: 'yellow' },
      allowedBlocks: ['forward', 'pickUp', 'putDown', 'repeat'],
      hint: makeText(
        'لامپ رو بردار، ببر تا جعبه و همون‌جا بذارش.',
        'Pick the lamp up, take it to the box and put it down there.',
      ),
      solution: journeyProgram(`
        forward()
        pick_up()
        repeat 3 {
          forward()
        }
        put_down()
      `),
    },
    outro: [
      {
        speaker: 'narrator',
        fa: 'لامپ توی جعبه گرم می‌شه و روشن. قفسه‌ها پر از اسباب‌بازی نصفه‌ست.',
        en: 'In its box the lamp grows warm and bright. The shelves are full of half-made toys.',
      },
      {
        speaker: 'beep',
        beat: 'laugh',
        fa: 'اون یکی شکل منه! فقط سه تا گوش داره.',
        en: 'That one looks like me! Only with three ears.',
      },
    ],
  },
  {
    id: 'inv-g05',
    act: ACT,
    kind: 'gridChallenge',
    background: 'sprites/story/toy-room.svg',
    title: makeText('بالکن — نوار نقاله', 'The balcony — the conveyor belt'),
    dialogue: [
      {
        speaker: 'pixel',
        fa: 'نوار نقاله فقط روی خونه‌های زرد راه می‌ره. رنگ زردش رفته.',
        en: 'The belt runs on yellow tiles only. Its yellow has worn off.',
      },
      {
        speaker: 'beep',
        fa: 'سه تا خونه! من برات سطل رو نگه می‌دارم. سنگینه. بیپ. نگه نمی‌دارم.',
        en: "Three tiles! I'll hold the bucket. It's heavy. Beep. I won't hold the bucket.",
      },
    ],
    challenge: {
      world: drawnMap('>...'),
      goal: {
        kind: 'paintTilesAt',
        positions: [
          { x: 0, y: 0 },
          { x: 1, y: 0 },
          { x: 2, y: 0 },
        ],
        color: 'yellow',
      },
      allowedBlocks: ['forward', 'paint', 'repeat'],
      paintColor: 'yellow',
      hint: makeText(
        'اول جایی رو رنگ کن که وایسادی، بعد برو جلو.',
        'First paint the tile you stand on, then move.',
      ),
      solution: journeyProgram(`
        repeat 3 {
          paint("yellow")
          forward()
        }
      `),
    },
    outro: [
      {
        speaker: 'narrator',
        fa: 'نوار راه می‌افته و یه لنگه جوراب میاره. بعد هیچی. بعد همون جوراب رو دوباره.',
        en: 'The belt starts and brings one sock. Then nothing. Then the same sock again.',
      },
      {
        speaker: 'bexi',
        fa: 'این جوراب بیست ساله داره دور می‌زنه!',
        en: 'That sock has been going round for twenty years!',
      },
    ],
  },
];
