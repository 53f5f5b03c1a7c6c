/*
 * Supplies three puzzles in which the program reads its surroundings instead of counting tiles:
 * stopping before an item, following a coloured line, and combining conditions. Each starter has
 * the right loop but lacks commands, branches or parts of a condition, and the solution fills just
 * those gaps. The conditions depend on what the map's signs put on a tile, so the letters in the
 * drawing, the signs table and the sensor words in the code have to agree. Map edges count as
 * walls here, and the routes make use of that.
 */
import { drawnMap } from '../../../../../engine/drawn-map.ts';
import { makeText } from '../../../../../kit/text.ts';
import type { StoryScene } from '../../../story.ts';
import { journeyProgram, starter } from '../../program.ts';
import { CITY_ACT } from '../act.ts';

/**
 * Taken from the act's own data, so these scenes need no edit when the acts are renumbered.
 */
const ACT = CITY_ACT.number;

/**
 * In city-g07 the loop stops at x 2, before the parcel at x 3; without forward() and pick_up() it
 * would still be ahead and the second round would not move. In city-g08 a turn and the next step
 * take separate passes. The bend at (3,0) has yellow neither ahead nor left, so else turns right;
 * at (3,2) the left branch finds the line. The target tile must be yellow too, or the last
 * forward() would not happen. In city-g09 the second if looks again after the turn, so at (2,0)
 * Bexi turns away from red and steps south in one pass.
 */
export const POST_OFFICE_SCENES: readonly StoryScene[] = [
  {
    id: 'city-g07',
    act: ACT,
    kind: 'codeChallenge',
    background: 'sprites/story/city-fire.svg',
    title: makeText('اداره‌ی پست — حس کن، نشمار', "The post office — sense, don't count"),
    dialogue: [
      {
        speaker: 'narrator',
        fa: 'روی نوار اداره‌ی پست دو تا بسته مونده، هر کدوم یه جا.',
        en: 'Two parcels are left on the post office belt, each in a place of its own.',
      },
      {
        speaker: 'pigeon',
        fa: 'هر روز یه جای دیگه‌ان. کسی که بشمره، فردا اشتباه می‌کنه.',
        en: 'They lie somewhere else every day. If you count today, you are wrong tomorrow.',
      },
      {
        speaker: 'bexi',
        fa: 'می‌رم تا جلوم یه چیزی باشه. بعد؟ یه قدم دیگه و برش می‌دارم.',
        en: 'I go until something is ahead. And then? One more step, and I pick it up.',
      },
    ],
    challenge: {
      world: drawnMap('>..g...g.'),
      goal: { kind: 'collectAllItems' },
      starterCode: starter(`
        repeat 2 {
          while not front_is_item {
            forward()
          }

        }
      `),
      hint: makeText(
        'خط خالی جای دو تا دستوره: forward() و pick_up().',
        'The empty line wants two commands: forward() and pick_up().',
      ),
      solution: journeyProgram(`
        repeat 2 {
          while not front_is_item {
            forward()
          }
          forward()
          pick_up()
        }
      `),
    },
    outro: [
      {
        speaker: 'narrator',
        fa: 'نوار راه می‌افته. ربات پست تمبر می‌چسبونه: یکی روی نامه، یکی روی خودش.',
        en: 'The belt starts. The post robot sticks on stamps: one on a letter, one on itself.',
      },
      {
        speaker: 'pigeon',
        fa: 'بالاخره یکی هست که کمک کنه. من یه چرت می‌زنم. پنج ثانیه.',
        en: "At last somebody to help. I'll take a nap. Five seconds.",
      },
    ],
  },
  {
    id: 'city-g08',
    act: ACT,
    kind: 'codeChallenge',
    background: 'sprites/story/stormy-night.svg',
    title: makeText('اتوبوس — دنبال خط زرد', 'The bus — follow the yellow line'),
    dialogue: [
      {
        speaker: 'narrator',
        fa: 'اتوبوس بیداره، ولی راه گاراژ رو یادش رفته. خط زرد می‌رسه همون‌جا.',
        en: 'The bus is awake but has forgotten the way to its garage. The yellow line leads there.',
      },
      {
        speaker: 'pigeon',
        fa: 'جلو زرده؟ صاف برو. چپ زرده؟ بپیچ به چپ. وگرنه فقط راست می‌مونه.',
        en: 'Yellow ahead: straight on. Yellow on the left: left. Else only right remains.',
      },
      {
        speaker: 'bexi',
        fa: 'برنامه فقط جلو رو نگاه می‌کنه. سر پیچ اول وایمیسته و بوق می‌زنه.',
        en: 'The program only looks ahead. At the first bend it stops and honks.',
      },
    ],
    challenge: {
      world: drawnMap('SYYY.. / ...Y.. / ...YYE', {
        signs: { S: ['east', 'yellow'], Y: 'yellow', E: ['yellow', 'target'] },
      }),
      goal: { kind: 'reachTarget' },
      starterCode: starter(`
        while not on_target {
          if front_is_yellow {
            forward()
          }
        }
      `),
      hint: makeText(
        'به if دو تا شاخه بده: elif left_is_yellow و else.',
        'Give the if two more branches: elif left_is_yellow, and else.',
      ),
      solution: journeyProgram(`
        while not on_target {
          if front_is_yellow {
            forward()
          } elif left_is_yellow {
            left()
          } else {
            right()
          }
        }
      `),
    },
    outro: [
      {
        speaker: 'narrator',
        fa: 'اتوبوس سوت‌زنان می‌ره. سه تا گربه هم سوارش شدن.',
        en: 'The bus drives off, humming. Three cats got on, too.',
      },
      {
        speaker: 'beep',
        beat: 'laugh',
        fa: 'من هم سوار شدم! …یه ایستگاه. بعد ترسیدم و پیاده شدم.',
        en: 'I got on as well! …For one stop. Then I was afraid and got off.',
      },
    ],
  },
  {
    id: 'city-g09',
    act: ACT,
    kind: 'codeChallenge',
    background: 'sprites/story/city-fire.svg',
    title: makeText('چهارراه — و / یا', 'The crossing — and / or'),
    dialogue: [
      {
        speaker: 'narrator',
        fa: 'چراغ راهنما فقط قرمز می‌زنه. یه خونه جلوتر از قرمز، آبه.',
        en: 'The traffic light shows only red. One tile past the red there is water.',
      },
      {
        speaker: 'pigeon',
        fa: 'قرمز دیوار نیست. برنامه از روش رد می‌شه. برنامه گواهینامه نداره.',
        en: 'Red is no wall. The program drives right over it. The program has no licence.',
      },
      {
        speaker: 'bexi',
        fa: 'دیوار یا قرمز: بپیچ. باز و نه قرمز: برو. دو تا قانون، دو تا کلمه‌ی کوچیک.',
        en: 'A wall or red: turn. Clear and not red: go. Two rules, two little words.',
      },
    ],
    challenge: {
      world: drawnMap('>..R~ / ##.## / *..##', { signs: { R: 'red' } }),
      goal: { kind: 'reachTarget' },
      starterCode: starter(`
        while not on_target {
          if front_is_wall {
            right()
          }
          if front_is_clear {
            forward()
          }
        }
      `),
      hint: makeText(
        'شرط اول or front_is_red می‌خواد و شرط دوم and not front_is_red.',
        'The first condition wants or front_is_red, the second and not front_is_red.',
      ),
      solution: journeyProgram(`
        while not on_target {
          if front_is_wall or front_is_red {
            right()
          }
          if front_is_clear and not front_is_red {
            forward()
          }
        }
      `),
    },
    outro: [
      {
        speaker: 'narrator',
        fa: 'چراغ پلک می‌زنه و سبز می‌شه. یه صف اردک از خیابون رد می‌شه.',
        en: 'The light blinks and turns green. A row of ducks crosses the road.',
      },
      {
        speaker: 'pigeon',
        fa: 'اردک‌ها همیشه منتظر سبز می‌مونن. از کبوترها باادب‌ترن.',
        en: 'Ducks always wait for green. They have better manners than pigeons.',
      },
    ],
  },
];
