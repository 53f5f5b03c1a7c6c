/*
 * Brings the case of the stopped clocks to its end, with three code puzzles followed by a scene of
 * pure talk. The puzzles build on each other: first a given program with two wrong words, then a
 * given function that has to be called often enough, then a function that still needs its loop.
 * The starter and solution of a puzzle share their text apart from that gap, so an edit to the
 * common part belongs in both. Where a program defines a function, its name is also the key in the
 * object passed to journeyProgram, so renaming stair or step has to touch both places as well as
 * the talk and the hint.
 */
import { drawnMap } from '../../../../../engine/drawn-map.ts';
import { makeText } from '../../../../../kit/text.ts';
import type { StoryScene } from '../../../story.ts';
import { journeyProgram, starter } from '../../program.ts';
import { DETECTIVE_ACT } from '../act.ts';

/**
 * The talk-only finale needs the act number as much as the puzzles do, so it is read once here and
 * a renumbered act needs no edit in the scenes.
 */
const ACT = DETECTIVE_ACT.number;

/**
 * In det-g11 front_is_wall is false at the start, so the starter skips its loop; front_is_clear
 * gives four steps, with the target then below. In det-g12 a stair ends one tile right and one up,
 * facing east again, so three calls reach the top. In det-g13 a step() is one move or one turn: 8
 * moves and 3 turns make 11 rounds. The trail passes the star once, so on_item is tested after
 * each step. S and E list yellow beside star and target because step() follows colour alone and
 * would turn back where the yellow stops.
 */
export const CLOCK_TOWER_SCENES: readonly StoryScene[] = [
  {
    id: 'det-g11',
    act: ACT,
    kind: 'codeChallenge',
    background: 'sprites/story/night-lawn.svg',
    title: makeText('کلبه‌ی نگهبان — حرف شاهد', "The watchman's hut — the witness's words"),
    dialogue: [
      {
        speaker: 'pigeon',
        fa: 'من همه‌چی رو دیدم! تا وقتی دیواره برو، بعد بپیچ به چپ! یا… برعکس؟',
        en: 'I saw it all! Go on while there is a wall, then turn left! Or… the other way round?',
      },
      {
        speaker: 'beep',
        fa: 'شاهد! شاهد داریم! …شاهدمون داره خواب می‌بینه.',
        en: 'A witness! We have a witness! …Our witness is half asleep.',
      },
      {
        speaker: 'bexi',
        fa: 'دو تا کلمه‌اش غلطه. به نقشه نگاه کن، نه فقط به حرف.',
        en: 'Two of his words are wrong. Look at the map, not only at what is said.',
      },
    ],
    challenge: {
      world: drawnMap('>.... / ####*'),
      goal: { kind: 'reachTarget' },
      starterCode: starter(`
        while front_is_wall {
          forward()
        }
        left()
        forward()
      `),
      hint: makeText(
        'جلوی بکسی دیوار نیست، بازه: front_is_clear. در هم سمت راستشه: right().',
        'There is no wall ahead of Bexi: front_is_clear. And the door is on her right: right().',
      ),
      solution: journeyProgram(`
        while front_is_clear {
          forward()
        }
        right()
        forward()
      `),
    },
    outro: [
      {
        speaker: 'narrator',
        fa: 'در کلبه باز می‌شه. نگهبان خوابه و روغن‌دونش پر و دست‌نخورده‌ست.',
        en: "The hut's door opens. The watchman sleeps, his oil can full and untouched.",
      },
      {
        speaker: 'bexi',
        fa: 'پس ساعت رو ماه‌هاست کسی روغن نزده. حتماً خیلی بلند تیک‌تاک می‌کرده.',
        en: 'So nobody has oiled that clock for months. It must have ticked very loudly.',
      },
    ],
  },
  {
    id: 'det-g12',
    act: ACT,
    kind: 'codeChallenge',
    background: 'sprites/story/stormy-night.svg',
    title: makeText('پله‌های برج — تابع', 'The tower stairs — a function'),
    dialogue: [
      {
        speaker: 'narrator',
        fa: 'برج ساعت. پله‌ها توی تاریکی بالا می‌رن، همه یه شکل.',
        en: 'The clock tower. The stairs climb into the dark, each like the last.',
      },
      {
        speaker: 'bexi',
        fa: 'یه پله رو یاد می‌گیرم و اسمش رو می‌ذارم stair. بعد فقط صداش می‌کنم.',
        en: 'I learn one stair and name it stair. After that I only call it.',
      },
      {
        speaker: 'beep',
        fa: 'پله! پله! …چرا نمیاد؟ آها، تو باید صداش کنی.',
        en: "Stair! Stair! …Why won't it come? Oh. You have to call it.",
      },
    ],
    challenge: {
      world: drawnMap('###* / ##.. / #..# / >.##'),
      goal: { kind: 'reachTarget' },
      starterCode: starter(`
        def stair {
          forward()
          left()
          forward()
          right()
        }

        stair()
      `),
      hint: makeText(
        'یه stair() یه پله بالا می‌ره. پله‌ها رو بشمر و repeat رو بیار.',
        'One stair() climbs one stair. Count the stairs and bring in repeat.',
      ),
      solution: journeyProgram(
        `
        def stair {
          forward()
          left()
          forward()
          right()
        }

        repeat 3 {
          stair()
        }
      `,
        { stair: 'پله' },
      ),
    },
    outro: [
      {
        speaker: 'narrator',
        fa: 'در بالای برج باز می‌شه. پشت صفحه‌ی ساعت یه چیزی خش‌خش می‌کنه.',
        en: 'The door at the top opens. Something rustles behind the clock face.',
      },
      {
        speaker: 'beep',
        beat: 'whisper',
        fa: 'من پشتت وایمیستم. نه که بترسم. پشتت گرم‌تره.',
        en: "I'll stand behind you. Not because I'm afraid. It's warmer there.",
      },
    ],
  },
  {
    id: 'det-g13',
    act: ACT,
    kind: 'codeChallenge',
    background: 'sprites/story/stormy-night.svg',
    title: makeText('پشت صفحه‌ی ساعت — همه با هم', 'Behind the clock face — all together'),
    dialogue: [
      {
        speaker: 'narrator',
        fa: 'رد روغن زرد بین چرخ‌دنده‌ها می‌پیچه. یه چیز طلایی روش برق می‌زنه.',
        en: 'The yellow oil winds between the gears. Something golden gleams on it.',
      },
      {
        speaker: 'bexi',
        fa: 'یه قدم بلدم و اسمش رو گذاشتم step. تا وقتی به هدف نرسیدم، قدم. چیزی زیر پام بود؟ برش می‌دارم.',
        en: 'I know one step, and I call it step. Until I am there: step. Something under me? I pick it up.',
      },
      {
        speaker: 'beep',
        fa: 'تابع و حلقه و حسگر، همه با هم! و یه خش‌خش! خش‌خش توی برنامه نبود!',
        en: "A function, a loop and sensors, all together! And a rustle! The rustle wasn't in the program!",
      },
    ],
    challenge: {
      world: drawnMap('>YYY. / ...S. / .YYY. / .E...', {
        signs: { Y: 'yellow', S: ['yellow', 'star'], E: ['yellow', 'target'] },
      }),
      goal: { kind: 'reachTargetAndCollect' },
      starterCode: starter(`
        def step {
          if front_is_yellow {
            forward()
          }
          elif left_is_yellow {
            left()
          }
          else {
            right()
          }
        }
      `),
      hint: makeText(
        'while not on_target، و توش step(). اگه on_item بود، pick_up().',
        'while not on_target, and inside it step(). If on_item, then pick_up().',
      ),
      solution: journeyProgram(
        `
        def step {
          if front_is_yellow {
            forward()
          }
          elif left_is_yellow {
            left()
          }
          else {
            right()
          }
        }

        while not on_target {
          step()
          if on_item {
            pick_up()
          }
        }
      `,
        { step: 'قدم' },
      ),
    },
    outro: [
      {
        speaker: 'narrator',
        fa: 'صفحه‌ی ساعت کنار می‌ره. توی لونه‌ای از پر خاکستری سه تا جوجه چشم باز می‌کنن.',
        en: 'The clock face swings aside. In a nest of grey feathers three chicks open their eyes.',
      },
      {
        speaker: 'bird',
        beat: 'whisper',
        fa: '🦉 هیس! من جغد برجم. عقربه‌ها رو من برداشتم. تیک‌تاک نمی‌ذاشت بچه‌هام بخوابن.',
        en: '🦉 Hush! I am the owl of this tower. I took the hands. The ticking kept my little ones awake.',
      },
      {
        speaker: 'bexi',
        fa: 'یه مادر خسته… این که دزد نیست.',
        en: "A tired mother… That's no thief.",
      },
    ],
  },
  {
    id: 'det-finale',
    act: ACT,
    kind: 'cinematic',
    background: 'sprites/story/celebration.svg',
    title: makeText('آشتی با جغد', 'Peace with the owl'),
    dialogue: [
      {
        speaker: 'bird',
        beat: 'cry',
        fa: 'سه شبه نخوابیدن. من هم نخوابیدم. جغدها روز می‌خوابن، ولی روز هم تیک‌تاک بود!',
        en: "They haven't slept for three nights. Nor have I. Owls sleep by day, but it ticked by day, too!",
      },
      {
        speaker: 'beep',
        fa: 'گریه نکن! اگه تو گریه کنی من هم… بیپ… گریه می‌کنم.',
        en: "Don't cry! If you cry, I will… beep… cry as well.",
      },
      {
        speaker: 'bexi',
        fa: 'ساعت فقط روغن می‌خواد. نگهبان روغنش بزنه، یواش تیک‌تاک می‌کنه.',
        en: 'The clock only wants oil. If the watchman oils it, it will tick softly.',
      },
      {
        speaker: 'bird',
        beat: 'laugh',
        fa: 'یواش، مثل لالایی؟ پس عقربه‌ها رو بگیر. زیر جوجه‌ی وسطی‌ان.',
        en: 'Softly, like a lullaby? Then take the hands. They are under the middle chick.',
      },
      {
        speaker: 'narrator',
        beat: 'pause',
        fa: 'عقربه‌ها سر جاشون برمی‌گردن. تیک. تاک. جوجه‌ها خوابن.',
        en: 'The hands go back to their place. Tick. Tock. The chicks are asleep.',
      },
      {
        speaker: 'bexi',
        fa: 'شما که شب‌ها بیدارین، نگهبان شب برج می‌شین؟',
        en: "You're up at night anyway. Will you be the tower's night guards?",
      },
      {
        speaker: 'moon',
        beat: 'whisper',
        fa: 'آخیش. حالا می‌تونم برم پشت ابر.',
        en: 'At last. Now I can go behind my cloud.',
      },
      {
        speaker: 'narrator',
        beat: 'silence',
        fa: '🔍 پایان «شبی که ساعت‌ها ایستادند». پرونده‌ی بعدی زیر زمینه: توی مترو.',
        en: '🔍 The end of “The Night the Clocks Stopped”. The next case waits underground: in the metro.',
      },
    ],
  },
];
