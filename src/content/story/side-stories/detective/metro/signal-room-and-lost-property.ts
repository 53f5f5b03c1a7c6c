/*
 * Provides three code puzzles about the conditions themselves: the order in which they are asked,
 * a missing "not", and two conditions joined by "and". Each starting program is close to its
 * solution and differs in what it asks or in which order, while the loop around it runs towards
 * the target. The maps are drawn so that the difference shows: a yellow line leads past the blue
 * fork into a dead end, red tiles count as clear, and some blue tiles have nothing on them. Taking
 * away such a tile could let the starting program succeed and leave the puzzle without a point.
 */
import { drawnMap } from '../../../../../engine/drawn-map.ts';
import { makeText } from '../../../../../kit/text.ts';
import type { StoryScene } from '../../../story.ts';
import { journeyProgram, starter } from '../../program.ts';
import { DETECTIVE_ACT } from '../act.ts';

/**
 * Fills the act field of the three scenes. The section that metro.ts starts at det2-g06 finds its
 * place by scene id, so this number has no part in it.
 */
const ACT = DETECTIVE_ACT.number;

/**
 * In det2-g06 E is both blue and target, because the last step needs front_is_blue; with a plain
 * target no branch would answer there. At the fork yellow lies ahead and blue on the left, so the
 * blue questions must come first. In det2-g07 the three red tiles on the route cause its three
 * turns, east to south to west to north; with front_is_clear asked first, the red branch would not
 * be reached. In det2-g08 tiles 2 and 5, counting from 0, are blue but empty, while 4 and 7 are
 * blue with a coin. forward() comes first, so each test concerns the tile just entered.
 */
export const SIGNAL_ROOM_SCENES: readonly StoryScene[] = [
  {
    id: 'det2-g06',
    act: ACT,
    kind: 'codeChallenge',
    background: 'sprites/story/festival-night.svg',
    title: makeText('اتاق علامت — رد دوشاخه', 'The signal room — a forked trail'),
    dialogue: [
      {
        speaker: 'narrator',
        fa: 'خط زرد ایمنی صاف می‌ره. وسط راه، پنجه‌های آبی ازش جدا می‌شن.',
        en: 'The yellow safety line runs straight on. Half way along, the blue prints leave it.',
      },
      {
        speaker: 'beep',
        fa: 'برنامه دنبال زرد می‌ره و می‌رسه به… هیچ‌جا! بن‌بست! آخ!',
        en: 'The program follows the yellow and gets… nowhere! A dead end! Ouch!',
      },
      {
        speaker: 'bexi',
        fa: 'خط زرد رو همه می‌بینن. ولی رد پنجه مال دزده. پس اول آبی رو می‌پرسم.',
        en: "Anybody may follow a yellow line. The prints are the thief's. So I ask about blue first.",
      },
    ],
    challenge: {
      world: drawnMap('...Y / ...Y / EBBY / ...Y / >YYY', {
        signs: { Y: 'yellow', B: 'blue', E: ['blue', 'target'] },
      }),
      goal: { kind: 'reachTarget' },
      starterCode: starter(`
        while not on_target {
          if front_is_yellow {
            forward()
          }
          elif left_is_yellow {
            left()
          }
          elif right_is_yellow {
            right()
          }
        }
      `),
      hint: makeText(
        'اول آبی رو بپرس: if front_is_blue و elif left_is_blue. بعد if قدیمی می‌شه elif.',
        'Ask about blue first: if front_is_blue, then elif left_is_blue. The old if becomes elif.',
      ),
      solution: journeyProgram(`
        while not on_target {
          if front_is_blue {
            forward()
          }
          elif left_is_blue {
            left()
          }
          elif front_is_yellow {
            forward()
          }
          elif left_is_yellow {
            left()
          }
          elif right_is_yellow {
            right()
          }
        }
      `),
    },
    outro: [
      {
        speaker: 'narrator',
        fa: 'چراغ علامت سبز می‌شه. پنجه‌ها می‌رن طرف انبار نگهبان.',
        en: "The signal turns green. The prints lead to the guard's storeroom.",
      },
      {
        speaker: 'bexi',
        fa: 'ترتیب سؤال‌ها مهمه. سرنخ مطمئن‌تر، اول.',
        en: 'The order of the questions matters. The surer clue comes first.',
      },
    ],
  },
  {
    id: 'det2-g07',
    act: ACT,
    kind: 'codeChallenge',
    background: 'sprites/story/rescue-hq.svg',
    title: makeText('سگ نگهبان — کد خواب‌آلود', 'The guard dog — the sleepy code'),
    dialogue: [
      {
        speaker: 'dog',
        fa: 'هاپ… من بیدار بودم! تمام شب! فقط چشم‌هام بسته بود.',
        en: 'Woof… I was awake! All night! Only my eyes were shut.',
      },
      {
        speaker: 'dog',
        fa: 'برنامه‌ی گشتم رو خودم نوشتم. نصفش رو توی خواب.',
        en: 'I wrote the program for my rounds myself. Half of it asleep.',
      },
      {
        speaker: 'bexi',
        fa: 'حلقه اصلاً شروع نمی‌شه، چون هنوز روی هدف نیستیم. خونه‌ی قرمز هم باز حساب می‌شه.',
        en: 'The loop never starts, as we are not on the target yet. And a red tile counts as clear, too.',
      },
      {
        speaker: 'beep',
        fa: 'پس یه «نه» گم شده و جای دو تا سؤال عوض شده! …کی سگ رو بیدار کرد؟ من نه!',
        en: 'So one "not" is missing and two questions have swapped places! …Who woke the dog? Not me!',
      },
    ],
    challenge: {
      world: drawnMap('>...R / .*... / ..... / R.... / ...R.', { signs: { R: 'red' } }),
      goal: { kind: 'reachTarget' },
      starterCode: starter(`
        while on_target {
          if front_is_clear {
            forward()
          }
          elif front_is_red {
            right()
          }
        }
      `),
      hint: makeText(
        '۱. while not on_target. ۲. اول front_is_red، بعد front_is_clear.',
        '1. while not on_target. 2. First front_is_red, then front_is_clear.',
      ),
      solution: journeyProgram(`
        while not on_target {
          if front_is_red {
            right()
          }
          elif front_is_clear {
            forward()
          }
        }
      `),
    },
    outro: [
      {
        speaker: 'narrator',
        fa: 'در انبار باز می‌شه. توش یه لونه‌ی نصفه‌ست، از دستمال کاغذی و پوست تخمه.',
        en: 'The storeroom opens. Inside is half a nest, made of tissues and sunflower shells.',
      },
      {
        speaker: 'dog',
        beat: 'laugh',
        fa: 'اِ، تخمه‌های من! فکر کردم خودم خوردمشون.',
        en: 'Oh, my sunflower seeds! I thought I had eaten them.',
      },
      {
        speaker: 'bexi',
        beat: 'whisper',
        fa: 'یکی این‌جا خونه می‌سازه. این دزدی معمولی نیست.',
        en: 'Somebody is building a home here. This is no ordinary theft.',
      },
    ],
  },
  {
    id: 'det2-g08',
    act: ACT,
    kind: 'codeChallenge',
    background: 'sprites/story/rescue-hq.svg',
    title: makeText('اشیای گمشده — و', 'Lost and found — and'),
    dialogue: [
      {
        speaker: 'narrator',
        fa: 'قفسه‌ی اشیای گمشده: چتر، دندون مصنوعی، یه لنگه دستکش. و چند تا خونه‌ی آبی.',
        en: 'The lost and found: an umbrella, false teeth, one glove. And some blue tiles.',
      },
      {
        speaker: 'beep',
        fa: 'برنامه روی هر آبی دست دراز می‌کنه. روی اولی هیچی نیست! هوا رو برداشت!',
        en: 'The program reaches out on every blue tile. The first one is empty! It picked up air!',
      },
      {
        speaker: 'bexi',
        fa: 'دو تا شرط لازمه: روی آبی باشم، و چیزی زیرم باشه.',
        en: 'It takes two things: I am on blue, and something lies there.',
      },
    ],
    challenge: {
      world: drawnMap('>.BxCBxC*', { signs: { B: 'blue', x: 'box', C: ['blue', 'coin'] } }),
      goal: { kind: 'reachTargetAndCollect' },
      starterCode: starter(`
        while not on_target {
          forward()
          if on_blue {
            pick_up()
          }
        }
      `),
      hint: makeText('به شرط اضافه کن: and on_item.', 'Add to the condition: and on_item.'),
      solution: journeyProgram(`
        while not on_target {
          forward()
          if on_blue and on_item {
            pick_up()
          }
        }
      `),
    },
    outro: [
      {
        speaker: 'narrator',
        fa: 'روی سکه‌ها جای دندونه، دو تا نقطه‌ی ریز کنار هم.',
        en: 'There are tooth marks on the coins, two tiny dots side by side.',
      },
      {
        speaker: 'beep',
        beat: 'laugh',
        fa: 'سکه رو گاز زده! فکر کرده شکلاته! من هم یه بار… ولش کن.',
        en: 'It bit the coins! It thought they were chocolate! I once, too… Never mind.',
      },
    ],
  },
];
