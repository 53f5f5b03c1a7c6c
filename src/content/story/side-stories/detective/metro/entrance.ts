/*
 * Opens the metro chapter with a cinematic about the missing jewel, then two block puzzles on
 * loops that run while a condition is not met. The cinematic has dialogue only, with no challenge
 * and no outro. Both solutions depend on a coloured tile that the player does not step on: the
 * loop stops as soon as that colour lies straight ahead, so the tile must face the player at the
 * target and at no earlier point of the route. The narrator speaks of twelve doors, which agrees
 * with puzzle ids that run up to det2-g12, so adding or dropping a puzzle makes that line wrong.
 */
import { drawnMap } from '../../../../../engine/drawn-map.ts';
import { makeText } from '../../../../../kit/text.ts';
import type { StoryScene } from '../../../story.ts';
import { journeyProgram } from '../../program.ts';
import { DETECTIVE_ACT } from '../act.ts';

/**
 * The cinematic carries this number just as the puzzles do, so what sets the scenes apart is their
 * kind and id, not their act.
 */
const ACT = DETECTIVE_ACT.number;

/**
 * In det2-g01 the target is tile 4 and the yellow tile 5, counting from 0, so the loop takes four
 * steps and stops. In det2-g02 the route goes 4 steps east, 3 south, 4 west and 1 north, with
 * right turns only, which is why turnRight is the one turn allowed. On reaching the target the
 * player still faces north, towards a wall; one more right turn brings the blue tile ahead and
 * ends the loop. The colour conditions are mapped to their own spelling, which the Persian hints
 * use as well, so both must change together.
 */
export const ENTRANCE_SCENES: readonly StoryScene[] = [
  {
    id: 'det2-intro',
    act: ACT,
    kind: 'cinematic',
    background: 'sprites/story/city-plaza.svg',
    title: makeText('جواهر ماه نیست', 'The Moon Jewel is gone'),
    dialogue: [
      {
        speaker: 'narrator',
        beat: 'shock',
        fa: 'یه هفته بعد. توی موزه بالش مخملی هست، جواهر ماه نیست!',
        en: 'A week later. In the museum the velvet cushion is there. The Moon Jewel is not!',
      },
      {
        speaker: 'moon',
        fa: 'اون آبیه که شکل منه! این بار پشت ابر نبودم. فقط پلک زدم.',
        en: 'The blue one that looks like me! I was behind no cloud this time. I only blinked.',
      },
      {
        speaker: 'bird',
        fa: '🦉 جغد برج همه‌چی رو می‌بینه: یه سایه‌ی خیلی کوچولو، با یه چیز براق. رفت توی مترو.',
        en: '🦉 The tower owl sees everything: a very small shadow with something shiny. It went down into the metro.',
      },
      {
        speaker: 'bexi',
        beat: 'laugh',
        fa: 'سایه‌ی کوچولو، جواهر گنده. حتماً هن‌هن هم می‌کرده!',
        en: 'A small shadow and a big jewel. It must have puffed a good deal!',
      },
      {
        speaker: 'beep',
        fa: 'زیر زمین؟! تاریکه! …چراغ داره؟ خب، از اول می‌گفتی.',
        en: 'Underground?! It is dark there! …It has lights? You could have said so.',
      },
      {
        speaker: 'narrator',
        beat: 'pause',
        fa: 'متروی شبانه دوازده تا در داره، با پرتوهای قرمز. هر در وقتی باز می‌شه که برنامه‌اش درست باشه.',
        en: 'The night metro has twelve doors behind red beams. Each opens when its program is right.',
      },
    ],
  },
  {
    id: 'det2-g01',
    act: ACT,
    kind: 'gridChallenge',
    background: 'sprites/story/city-plaza.svg',
    title: makeText('کرکره‌ی مترو — تا وقتی نه', 'The metro shutter — while not'),
    dialogue: [
      {
        speaker: 'beep',
        fa: 'خط زرد رو می‌بینی؟ از خط زرد رد نشو! همیشه همین رو می‌گن!',
        en: "See the yellow line? Mind the yellow line! That's what they always say!",
      },
      {
        speaker: 'bexi',
        fa: 'پس می‌رم تا وقتی جلوم زرد نیست.',
        en: 'So I go on while it is not yellow ahead.',
      },
      {
        speaker: 'beep',
        fa: 'تیک بلوک «تا وقتی» رو بزن که بشه «نه». بعد از فهرستش frontIsYellow رو بردار.',
        en: 'Tap the ✓ on the "while" block so that it reads "not". Then pick frontIsYellow from its list.',
      },
    ],
    challenge: {
      world: drawnMap('>...*Y..', { signs: { Y: 'yellow' } }),
      goal: { kind: 'reachTarget' },
      allowedBlocks: ['forward', 'while'],
      hint: makeText('تا_وقتی نه frontIsYellow { جلو }', 'while not frontIsYellow { forward }'),
      solution: journeyProgram(
        `
        while not frontIsYellow {
          forward()
        }
      `,
        { frontIsYellow: 'frontIsYellow' },
      ),
    },
    outro: [
      {
        speaker: 'narrator',
        fa: 'کرکره بالا می‌ره. پشتش یه ژتون مترو افتاده، هنوز داره می‌چرخه.',
        en: 'The shutter goes up. Behind it lies a metro token, still spinning.',
      },
      {
        speaker: 'bexi',
        fa: '«نه» شرط رو برعکس می‌کنه: زرد نیست؟ پس برو.',
        en: '"not" turns a condition round: not yellow? Then go.',
      },
    ],
  },
  {
    id: 'det2-g02',
    act: ACT,
    kind: 'gridChallenge',
    background: 'sprites/story/festival-night.svg',
    title: makeText('گیت‌های بلیت — تا وقتی نه + اگر', 'The ticket gates — while not + if'),
    dialogue: [
      {
        speaker: 'narrator',
        fa: 'گیت‌ها بسته‌ان. تنها راه، دور سالن می‌پیچه تا یه کاشی آبی.',
        en: 'The gates are shut. The only way winds round the hall to a blue tile.',
      },
      {
        speaker: 'beep',
        fa: 'کاشی آبی! نکنه گاز بگیره؟ …کاشی‌ها گاز نمی‌گیرن. پرسیدم.',
        en: "A blue tile! Does it bite? …Tiles don't bite. I asked.",
      },
      {
        speaker: 'bexi',
        fa: 'تا وقتی جلوم آبی نیست: اگه بازه می‌رم، وگرنه می‌پیچم به راست.',
        en: 'While it is not blue ahead: if the way is clear I go, else I turn right.',
      },
    ],
    challenge: {
      world: drawnMap('>.... / ####. / *B.#. / .....', { signs: { B: 'blue' } }),
      goal: { kind: 'reachTarget' },
      allowedBlocks: ['forward', 'turnRight', 'while', 'if'],
      hint: makeText(
        'تا_وقتی نه frontIsBlue { اگر جلو_باز { جلو } وگرنه { راست } }',
        'while not frontIsBlue { if frontIsClear { forward } else { right } }',
      ),
      solution: journeyProgram(
        `
        while not frontIsBlue {
          if frontIsClear {
            forward()
          }
          else {
            right()
          }
        }
      `,
        { frontIsBlue: 'frontIsBlue' },
      ),
    },
    outro: [
      {
        speaker: 'narrator',
        fa: 'گیت باز می‌شه. روی دستگاه بلیت نوشته: «آخرین مسافر: قد، خیلی کوتاه».',
        en: 'The gate opens. The ticket machine says: “Last passenger: height, very short”.',
      },
      {
        speaker: 'beep',
        beat: 'shock',
        fa: 'از من کوتاه‌تر؟! مگه می‌شه؟',
        en: 'Shorter than me?! Can anybody be?',
      },
    ],
  },
];
