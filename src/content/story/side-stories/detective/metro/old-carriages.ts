/*
 * Brings the metro chapter to its end with two search puzzles and a closing cinematic. The first
 * puzzle follows a winding corridor and picks up whatever lies underfoot; the second walks a main
 * passage and calls a function for the side rows that have a blue mark. Both loops run until the
 * player stands on the target, so each round has to move or turn, or the program would go on
 * without getting anywhere. That is what happens to the first starting program: at the end of the
 * bottom carriage its only condition fails, and nothing changes from then on.
 */
import { drawnMap } from '../../../../../engine/drawn-map.ts';
import { makeText } from '../../../../../kit/text.ts';
import type { StoryScene } from '../../../story.ts';
import { journeyProgram, starter } from '../../program.ts';
import { DETECTIVE_ACT } from '../act.ts';

/**
 * Used by both puzzles and by det2-finale, which has dialogue alone and needs the act all the
 * same.
 */
const ACT = DETECTIVE_ACT.number;

/**
 * In det2-g11 the on_item check is an if of its own, since a round must both pick up and move on.
 * In det2-g12 row() makes four right turns in all and comes back to its first tile with its first
 * heading. Its way back runs until something blocks it, so the tile opposite a marked row must be
 * a wall or the edge. The mark stays blue, so the step after row() needs its own if: with elif,
 * the row would be searched again and again. The starting text ends with a line break, which
 * leaves room to write below the function.
 */
export const OLD_CARRIAGES_SCENES: readonly StoryScene[] = [
  {
    id: 'det2-g11',
    act: ACT,
    kind: 'codeChallenge',
    background: 'sprites/story/cave-dark.svg',
    title: makeText('قطار ماری — بگرد، نشمر', "The snake train — search, don't count"),
    dialogue: [
      {
        speaker: 'narrator',
        fa: 'واگن‌ها مثل مار پیچیدن. روی زمین کاغذ شکلات ریخته، چند تاش هنوز پره.',
        en: 'The carriages lie coiled like a snake. Sweet wrappers everywhere, some still full.',
      },
      {
        speaker: 'beep',
        fa: 'برنامه ته واگن اول وایمیسته و فکر می‌کنه. من هم همین‌طورم وقتی می‌ترسم.',
        en: 'The program stops at the end of the first carriage and thinks. So do I when I am afraid.',
      },
      {
        speaker: 'bexi',
        fa: 'اول: چیزی زیرم هست؟ برش می‌دارم. بعد: جلو بازه؟ چپ بازه؟ وگرنه راست.',
        en: 'First: is something under me? I pick it up. Then: clear ahead? Clear on the left? Else right.',
      },
    ],
    challenge: {
      world: drawnMap('....c* / c##### / ...c.. / #####c / >.c...', { signs: { c: 'candy' } }),
      goal: { kind: 'reachTargetAndCollect' },
      starterCode: starter(`
        while not on_target {
          if front_is_clear {
            forward()
          }
        }
      `),
      hint: makeText(
        'اول if on_item با pick_up()، و بعد از front_is_clear: elif left_is_clear و else.',
        'Begin with if on_item and pick_up(), and after front_is_clear add elif left_is_clear and else.',
      ),
      solution: journeyProgram(`
        while not on_target {
          if on_item {
            pick_up()
          }
          if front_is_clear {
            forward()
          }
          elif left_is_clear {
            left()
          }
          else {
            right()
          }
        }
      `),
    },
    outro: [
      {
        speaker: 'narrator',
        fa: 'در واگن آخر بازه. از توش یه صدای ریز میاد: جیر.',
        en: 'The door of the last carriage stands open. From inside comes a very small sound: squeak.',
      },
      {
        speaker: 'beep',
        beat: 'whisper',
        fa: 'هیولاست. یه هیولای خیلی خیلی کوچولو.',
        en: 'A monster. A very, very small monster.',
      },
    ],
  },
  {
    id: 'det2-g12',
    act: ACT,
    kind: 'codeChallenge',
    background: 'sprites/story/cave-dark.svg',
    title: makeText('واگن کهنه — نتیجه‌گیری آخر', 'The old carriage — the final deduction'),
    dialogue: [
      {
        speaker: 'bexi',
        fa: 'کوتاه. پنجه‌ی ریز. تخمه، بلوط، شکلات. و عاشق چیزهای براق. کیه؟',
        en: 'Short. Tiny claws. Seeds, acorns, sweets. And fond of shiny things. Who is it?',
      },
      {
        speaker: 'beep',
        beat: 'shock',
        fa: 'یه… موش؟! موش! موش!! …موش‌ها از من می‌ترسن، نه؟',
        en: 'A… mouse?! A mouse! A mouse!! …Mice are afraid of me, right?',
      },
      {
        speaker: 'narrator',
        fa: 'لونه‌اش پشت ردیف صندلی‌هاست. سر ردیف‌هایی که باید گشت یه علامت آبیه.',
        en: 'Its nest is behind the rows of seats. The rows worth searching have a blue mark.',
      },
      {
        speaker: 'bexi',
        fa: 'تابع row آماده‌ست: می‌ره تو، برمی‌داره، برمی‌گرده. فقط جایی صداش می‌کنم که راستم آبیه.',
        en: 'The function row is ready: in, pick up, back out. I call it only where my right is blue.',
      },
    ],
    challenge: {
      world: drawnMap('>...... / #B#.##. / #.#.#.. / #c####. / ###g.B. / ######E', {
        signs: { B: 'blue', c: 'coin', E: ['nest', 'target'] },
      }),
      goal: { kind: 'reachTargetAndCollect' },
      starterCode: `${starter(`
        def row {
          right()
          while front_is_clear {
            forward()
          }
          pick_up()
          right()
          right()
          while front_is_clear {
            forward()
          }
          right()
        }
      `)}\n`,
      hint: makeText(
        'while not on_target، و توش if right_is_blue با row()، بعد if front_is_clear و else.',
        'while not on_target, and inside it if right_is_blue with row(), then if front_is_clear and else.',
      ),
      solution: journeyProgram(
        `
        def row {
          right()
          while front_is_clear {
            forward()
          }
          pick_up()
          right()
          right()
          while front_is_clear {
            forward()
          }
          right()
        }

        while not on_target {
          if right_is_blue {
            row()
          }
          if front_is_clear {
            forward()
          }
          else {
            right()
          }
        }
      `,
        { row: 'ردیف' },
      ),
    },
    outro: [
      {
        speaker: 'narrator',
        fa: 'یه موش کوچولو، با یه نورافکن از قوطی کبریت. دور و برش سکه، دکمه و جواهر ماه.',
        en: 'A little mouse with a spotlight made from a matchbox. Around it coins, buttons and the Moon Jewel.',
      },
      {
        speaker: 'narrator',
        beat: 'cry',
        fa: 'موش می‌گه: «موزه می‌ساختم. از موزه‌ی بزرگ بیرونم کردن. گفتن ورود موش ممنوع.»',
        en: 'The mouse says: “I was making a museum. They sent me out of the big one. No mice, they said.”',
      },
      {
        speaker: 'beep',
        fa: 'یه موزه با یه بازدیدکننده… من دومی‌ام! بلیت چنده؟',
        en: "A museum with one visitor… I'll be the second! How much is a ticket?",
      },
    ],
  },
  {
    id: 'det2-finale',
    act: ACT,
    kind: 'cinematic',
    background: 'sprites/story/celebration.svg',
    title: makeText('موزه‌ی کوچولوی موش', "The mouse's tiny museum"),
    dialogue: [
      {
        speaker: 'bexi',
        fa: 'جواهر باید برگرده. ولی موزه‌ی تو هم باید بمونه. یه جای بهتر.',
        en: 'The jewel has to go back. But your museum should stay. In a better place.',
      },
      {
        speaker: 'narrator',
        beat: 'whisper',
        fa: 'موش یواش می‌پرسه: «جایی که مردم هم ببینن؟»',
        en: 'The mouse asks softly: “Where people can see it?”',
      },
      {
        speaker: 'bexi',
        beat: 'laugh',
        fa: 'کنار گیت‌ها یه ویترین خالیه. هر روز هزار نفر از جلوش رد می‌شن!',
        en: 'There is an empty glass case by the gates. A thousand people pass it every day!',
      },
      {
        speaker: 'beep',
        fa: 'من هم یه پیچ براق هدیه می‌دم! …امیدوارم لازمش نداشته باشم. بیپ؟',
        en: "I'll give a shiny screw! …I hope I don't need it. Beep?",
      },
      {
        speaker: 'narrator',
        beat: 'laugh',
        fa: 'موزه‌ی موش باز می‌شه. سگ نگهبان، نگهبانشه. بیدارِ بیدار، با چشم بسته.',
        en: "The mouse's museum opens. The guard dog guards it. Wide awake, with his eyes shut.",
      },
      {
        speaker: 'moon',
        fa: 'جواهر من برگشت سر جاش. امشب دو تا ماه داریم.',
        en: 'My jewel is back in its place. Tonight there are two moons.',
      },
      {
        speaker: 'bexi',
        fa: '«تا وقتی نه»، زنجیر elif، «و»، «یا» و تابع جست‌وجو. ولی قبل از قضاوت، خوب نگاه کن.',
        en: '"While not", the elif chain, "and", "or" and a search function. But look well before you judge.',
      },
      {
        speaker: 'narrator',
        beat: 'silence',
        fa: '🔍 پرونده بسته شد. ولی از عمارت بالای تپه صداهای عجیبی میاد…',
        en: '🔍 Case closed. But strange noises come from the mansion on the hill…',
      },
    ],
  },
];
