/*
 * Supplies three coding puzzles in which the program reads the map instead of counting: it walks
 * while the front is clear, then chooses a side by colour, then steers by coloured signs until it
 * stands on the target. The starters cover half of the behaviour, such as the way out without the
 * way back, or one colour without the other. What joins the puzzles is the heading. A loop round
 * works again only if the one before left the robot facing the way the next expects, so the
 * closing turns matter as much as the delivery itself.
 */
import { drawnMap } from '../../../../../engine/drawn-map.ts';
import { makeText } from '../../../../../kit/text.ts';
import type { StoryScene } from '../../../story.ts';
import { journeyProgram, starter } from '../../program.ts';
import { CITY_ACT } from '../act.ts';
import { DELIVERED, NAMES } from './tasks.ts';

/**
 * Taken from the act record, so a change of number there reaches these three scenes without an
 * edit here.
 */
const ACT = CITY_ACT.number;

/**
 * In g06 the piers are 3, 6 and 4 steps long, so one fixed number can't serve them. The second
 * while brings the robot back to column 0 facing west; left, forward(2), left then faces it east
 * on the next pier. In g07 red cells at 1 and 4 have their boxes above, blue cells at 2 and 3
 * below. Each branch undoes its own turn after backing out, or the next forward() would leave the
 * lane. In g08 the sign is read before the step: right at 2,0, left at 2,2, right at 4,2, left at
 * 4,4, then the target at 5,4.
 */
export const PIERS_AND_YARD_SCENES: readonly StoryScene[] = [
  {
    id: 'city2-g06',
    act: ACT,
    kind: 'codeChallenge',
    background: 'sprites/story/river-bridge.svg',
    title: makeText('اسکله‌ها — حس کن، نشمار', "The piers — sense, don't count"),
    dialogue: [
      {
        speaker: 'narrator',
        fa: 'سه تا اسکله، سه تا طول. جعبه‌ی اول زیر پای بکسیه، بقیه سر اسکله‌هان.',
        en: 'Three piers of three lengths. The first crate is under Bexi, the others where the piers begin.',
      },
      {
        speaker: 'pigeon',
        fa: 'deliver تا ته اسکله می‌ره و جعبه رو می‌ذاره. بعد برمی‌گرده… نه. بعد همون‌جا می‌مونه.',
        en: 'deliver goes to the end of the pier and puts the crate down. Then it comes back… No. Then it stays there.',
      },
      {
        speaker: 'bexi',
        fa: 'رفتن رو حس می‌کنه، تا وقتی جلو بازه. برگشتن هم باید همین رو بکنه.',
        en: 'It senses its way out, while the front is clear. It should come back the same way.',
      },
    ],
    challenge: {
      world: drawnMap('S..B### / .###### / g.....B / .###### / E...B##', {
        signs: { S: ['east', 'gem'], B: 'box', E: ['gem', 'target'] },
      }),
      goal: DELIVERED,
      starterCode: starter(`
        def deliver {
          pick_up()
          while front_is_clear {
            forward()
          }
          put_down()
          left()
          left()
        }

        repeat 3 {
          deliver()
          left()
          forward(2)
          left()
        }
      `),
      hint: makeText(
        'جعبه‌ی اول زیر بکسیه. ته deliver دوباره همون while رو بذار، برای برگشت.',
        'The first crate is under Bexi. End deliver with the same while again, for the way back.',
      ),
      solution: journeyProgram(
        `
        def deliver {
          pick_up()
          while front_is_clear {
            forward()
          }
          put_down()
          left()
          left()
          while front_is_clear {
            forward()
          }
        }

        repeat 3 {
          deliver()
          left()
          forward(2)
          left()
        }
      `,
        NAMES,
      ),
    },
    outro: [
      {
        speaker: 'narrator',
        fa: 'همه‌ی جعبه‌ها ته اسکله‌هان. قایق‌ها صف می‌کشن.',
        en: 'All the crates are at the ends of the piers. The boats line up.',
      },
      {
        speaker: 'bird',
        fa: 'هوم. حتی نشمردی. من هم هیچ‌وقت نمی‌شمرم. فقط حس می‌کنم.',
        en: "Hmph. You didn't even count. I never count either. I sense.",
      },
      {
        speaker: 'bexi',
        beat: 'laugh',
        fa: 'ناخدا ازمون تعریف کرد! تقریباً!',
        en: 'The skipper praised us! Almost!',
      },
    ],
  },
  {
    id: 'city2-g07',
    act: ACT,
    kind: 'codeChallenge',
    background: 'sprites/story/rescue-hq.svg',
    title: makeText('قرمز یا آبی — مرتب کن', 'Red or blue — sort it'),
    dialogue: [
      {
        speaker: 'narrator',
        fa: 'سالن مرتب‌سازی. بسته‌های روی قرمز می‌رن چپ، بسته‌های روی آبی می‌رن راست.',
        en: 'The sorting hall. Parcels on red go left, parcels on blue go right.',
      },
      {
        speaker: 'pigeon',
        fa: 'ربات قبلی همه رو چپ می‌ذاشت. یه کوه چپ، یه هیچ راست.',
        en: 'The last robot put them all on the left. A mountain here, nothing there.',
      },
      {
        speaker: 'beep',
        beat: 'laugh',
        fa: 'مثل جوراب‌های من! البته من جوراب ندارم.',
        en: 'Like my socks! Not that I have any.',
      },
    ],
    challenge: {
      world: drawnMap('.B..B / >RUUE / ..BB.', {
        signs: { B: 'box', R: ['red', 'gem'], U: ['blue', 'gem'], E: ['red', 'gem', 'target'] },
      }),
      goal: DELIVERED,
      starterCode: starter(`
        repeat 4 {
          forward()
          pick_up()
          left()
          forward()
          put_down()
          backward()
          right()
        }
      `),
      hint: makeText(
        'بعد از pick_up() بپرس: if on_red چپ، else راست. آخر هر کدوم بکسی باید دوباره رو به جلو باشه.',
        'After pick_up() ask: if on_red left, else right. At the end of each, Bexi should face ahead again.',
      ),
      solution: journeyProgram(`
        repeat 4 {
          forward()
          pick_up()
          if on_red {
            left()
            forward()
            put_down()
            backward()
            right()
          } else {
            right()
            forward()
            put_down()
            backward()
            left()
          }
        }
      `),
    },
    outro: [
      {
        speaker: 'narrator',
        fa: 'دو تا قرمز این طرف، دو تا آبی اون طرف. سالن نفس راحت می‌کشه.',
        en: 'Two reds on this side, two blues on that. The hall breathes again.',
      },
      {
        speaker: 'boatman',
        fa: 'کاش قلاب‌های ماهی‌گیریم رو هم یکی مرتب می‌کرد.',
        en: 'I wish somebody would sort my fishing hooks.',
      },
    ],
  },
  {
    id: 'city2-g08',
    act: ACT,
    kind: 'codeChallenge',
    background: 'sprites/story/rescue-hq.svg',
    title: makeText('سوزن‌بانی — اگر، وگرنه اگر', 'The switch yard — if, elif'),
    dialogue: [
      {
        speaker: 'narrator',
        fa: 'ریل‌های بندر دو جور علامت دارن: آبی و قرمز.',
        en: 'The rails of the harbour have two kinds of signs: blue and red.',
      },
      {
        speaker: 'pigeon',
        fa: 'آبی یعنی راست، قرمز یعنی چپ. برنامه فقط نصفش رو می‌دونه.',
        en: 'Blue means right, red means left. The program knows half of it.',
      },
      {
        speaker: 'bexi',
        fa: 'سؤال دوم رو با elif می‌پرسم: فقط وقتی اولی «نه» بود.',
        en: 'I ask the second question with elif: only when the first was a no.',
      },
    ],
    challenge: {
      world: drawnMap('>.U... / ...... / ..R.U. / ...... / ....R*', {
        signs: { U: 'blue', R: 'red' },
      }),
      goal: { kind: 'reachTarget' },
      starterCode: starter(`
        while not on_target {
          if on_blue {
            right()
          }
          forward()
        }
      `),
      hint: makeText(
        'برای قرمز یه شاخه کمه: elif on_red و توش left().',
        'Red has no branch yet: elif on_red, and left() inside.',
      ),
      solution: journeyProgram(`
        while not on_target {
          if on_blue {
            right()
          } elif on_red {
            left()
          }
          forward()
        }
      `),
    },
    outro: [
      {
        speaker: 'narrator',
        fa: 'قطار باری سوت می‌زنه و راه می‌افته. از زیر یه واگن صدای ریزی میاد: جیک.',
        en: 'The goods train whistles and sets off. From under a wagon comes a small sound: cheep.',
      },
      {
        speaker: 'bird',
        beat: 'whisper',
        fa: 'اون صدا… هیچی. باد بود.',
        en: 'That sound… Nothing. It was the wind.',
      },
    ],
  },
];
