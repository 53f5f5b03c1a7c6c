/*
 * Teaches picking up, if, else and while in four block puzzles, one idea to each. Instead of a
 * starter program, each puzzle gives the list of blocks that may be used, and that list steers the
 * player to the new idea: the last one leaves out repeat, so the steps cannot simply be counted.
 * The solution has to stay within the allowed blocks and fit the drawn map tile by tile. Numbers
 * spoken in the talk and the hints are counted from the same map, so a longer or shorter path
 * means new numbers in both languages and in the solution.
 */
import { drawnMap } from '../../../../../engine/drawn-map.ts';
import { makeText } from '../../../../../kit/text.ts';
import type { StoryScene } from '../../../story.ts';
import { journeyProgram } from '../../program.ts';
import { DETECTIVE_ACT } from '../act.ts';

/**
 * Shared by the four scenes below, which differ in id and content but belong to one act. The order
 * of play does not come from this number; it follows from the array and from where the chapter
 * spreads it.
 */
const ACT = DETECTIVE_ACT.number;

/**
 * In det-g03 the stone lies 2 steps ahead and the door 3 further, so pick_up() must stand between
 * the two runs. In det-g04 a round may turn but it always steps, so 6 steps take 6 rounds; the
 * turn comes first, or Bexi would walk onto the red tile. In det-g05 a round either steps or
 * turns, so 3 steps, 1 turn and 2 steps also make 6. In det-g06 the loops run 6 tiles east and 2
 * north; neither tests for the target, so it sits on the last tile, where the map's edge ends the
 * second loop.
 */
export const MUSEUM_AND_ALLEYS_SCENES: readonly StoryScene[] = [
  {
    id: 'det-g03',
    act: ACT,
    kind: 'gridChallenge',
    background: 'sprites/story/old-house.svg',
    title: makeText('ورودی موزه — سرنخ رو بردار', 'Museum entrance — pick up the clue'),
    dialogue: [
      {
        speaker: 'beep',
        fa: 'یه چیزی جلوی موزه برق می‌زنه! چشمه؟! …نه، یه سنگ قشنگه.',
        en: 'Something glitters outside the museum! An eye?! …No. A pretty stone.',
      },
      {
        speaker: 'bexi',
        fa: 'وقتی رسیدم روش، برش می‌دارم. از کنارش رد بشم، مدرک جا می‌مونه.',
        en: "I'll pick it up when I'm right on it. A clue left behind proves nothing.",
      },
    ],
    challenge: {
      world: drawnMap('>.g..*'),
      goal: { kind: 'reachTargetAndCollect' },
      allowedBlocks: ['forward', 'pickUp', 'repeat'],
      hint: makeText(
        'سنگ ۲ قدم جلوتره. همون‌جا «بردار»، بعد برو تا در.',
        'The stone is 2 steps away. Use "pick up" there, then go on to the door.',
      ),
      solution: journeyProgram(`
        forward()
        forward()
        pick_up()
        repeat 3 {
          forward()
        }
      `),
    },
    outro: [
      {
        speaker: 'narrator',
        fa: 'در موزه باز می‌شه. روی گردوخاک زمین جای یه پنجه‌ست: سه تا ناخن جلو، یکی عقب.',
        en: 'The museum door opens. There is a print in the dust: three claws in front, one behind.',
      },
      {
        speaker: 'bexi',
        fa: 'بالش پنجه نداره. پس بالش بی‌گناهه.',
        en: 'Pillows have no claws. The pillow is free to go.',
      },
    ],
  },
  {
    id: 'det-g04',
    act: ACT,
    kind: 'gridChallenge',
    background: 'sprites/story/old-house.svg',
    title: makeText(
      'تالار تاریک — اگر خونه‌ی جلو قرمزه',
      'The dark hall — if the tile ahead is red',
    ),
    dialogue: [
      {
        speaker: 'beep',
        fa: 'چراغ نیست! فقط دو تا خونه‌ی قرمز برق می‌زنن. جلوشون باید بپیچی.',
        en: 'No lights! Only two red tiles glow. You have to turn in front of them.',
      },
      {
        speaker: 'bexi',
        fa: 'پس هر قدم یه سؤال داره: جلوم قرمزه؟ اگه آره، می‌پیچم به راست.',
        en: 'So each step has a question: is it red ahead? If so, I turn right.',
      },
      {
        speaker: 'beep',
        fa: 'بلوک «اگر» رو بذار و از فهرستش frontIsRed رو انتخاب کن. توش یه «راست» بذار و زیرش یه «جلو». همه‌اش ۶ بار تکرار!',
        en: 'Take the "if" block and pick frontIsRed from its list. Put a right turn inside and a step below it. Repeat it all 6 times!',
      },
    ],
    challenge: {
      world: drawnMap('>..R / ##.# / *..# / ##R#', { signs: { R: 'red' } }),
      goal: { kind: 'reachTarget' },
      allowedBlocks: ['forward', 'turnRight', 'repeat', 'if'],
      hint: makeText(
        '«جلو» بیرون «اگر» می‌مونه، چون هر بار لازمه. ۶ بار تکرارش کن.',
        '"forward" stays outside "if", as every round needs it. Repeat it 6 times.',
      ),
      solution: journeyProgram(
        `
        repeat 6 {
          if frontIsRed {
            right()
          }
          forward()
        }
      `,
        { frontIsRed: 'frontIsRed' },
      ),
    },
    outro: [
      {
        speaker: 'narrator',
        fa: 'چراغ‌های تالار روشن می‌شن. جای ساعت جیبی توی ویترین خالیه.',
        en: 'The lights of the hall come on. In a glass case a pocket watch is missing.',
      },
      {
        speaker: 'bexi',
        fa: 'دزدمون فقط چیزهایی رو می‌بره که تیک‌تاک می‌کنن. چه عجیب.',
        en: 'Our thief only takes what ticks. How odd.',
      },
    ],
  },
  {
    id: 'det-g05',
    act: ACT,
    kind: 'gridChallenge',
    background: 'sprites/story/night-lawn.svg',
    title: makeText('کوچه‌ی پشتی — وگرنه', 'The back street — else'),
    dialogue: [
      {
        speaker: 'beep',
        fa: 'یه سایه‌ی دراز با دو تا گوش! …سایه‌ی خودمه. گوش‌هام قشنگن.',
        en: 'A long shadow with two ears! …It is mine. I have nice ears.',
      },
      {
        speaker: 'bexi',
        fa: 'اگه جلوم بازه، می‌رم. وگرنه می‌پیچم. یکی از این دو تا همیشه جوابه.',
        en: 'If the way is clear, I go. Else I turn. One of the two always fits.',
      },
    ],
    challenge: {
      world: drawnMap('>... / ###. / ###*'),
      goal: { kind: 'reachTarget' },
      allowedBlocks: ['forward', 'turnRight', 'repeat', 'if'],
      hint: makeText(
        'پیچیدن هم یه دور می‌خواد: ۵ قدم و ۱ پیچ. چند دور می‌شه؟',
        'A turn takes a round, too: 5 steps and 1 turn. How many rounds is that?',
      ),
      solution: journeyProgram(`
        repeat 6 {
          if front_is_clear {
            forward()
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
        fa: 'در کوچه باز می‌شه. سه تا پر به یه سیم گیر کردن، خیلی بالا.',
        en: 'The gate opens. Three feathers hang from a wire, very high up.',
      },
      {
        speaker: 'bexi',
        fa: 'تا اون بالا کسی راه نمی‌ره. دزدمون پرواز می‌کنه!',
        en: 'Nobody walks up there. Our thief flies!',
      },
    ],
  },
  {
    id: 'det-g06',
    act: ACT,
    kind: 'gridChallenge',
    background: 'sprites/story/night-lawn.svg',
    title: makeText('کوچه‌ی دراز — تا وقتی', 'The long alley — while'),
    dialogue: [
      {
        speaker: 'beep',
        fa: 'تهش پیدا نیست! اگه ته نداشته باشه چی؟!',
        en: "I can't see the end! What if there is none?!",
      },
      {
        speaker: 'bexi',
        fa: 'لازم نیست بشمرم. تا وقتی جلوم بازه، می‌رم. دیوار خودش خبرم می‌کنه.',
        en: "I needn't count. While the way is clear, I go. The wall will let me know.",
      },
    ],
    challenge: {
      world: drawnMap('######* / ######. / >......'),
      goal: { kind: 'reachTarget' },
      allowedBlocks: ['forward', 'turnLeft', 'while'],
      hint: makeText(
        'این‌جا ۲ تا راه درازه و بینشون یه پیچ. هر کدوم یه «تا وقتی» می‌خواد.',
        'There are 2 long stretches with a turn between them. Each needs its own "while".',
      ),
      solution: journeyProgram(`
        while front_is_clear {
          forward()
        }
        left()
        while front_is_clear {
          forward()
        }
      `),
    },
    outro: [
      {
        speaker: 'narrator',
        fa: 'ته کوچه یه در آهنیه. پشتش بوی قطار میاد و ذرت بوداده.',
        en: 'At the end an iron gate gives way. It smells of trains and popcorn.',
      },
      {
        speaker: 'bexi',
        fa: 'روی در یه خراش تازه‌ست، سه تا ناخن. داریم نزدیک می‌شیم.',
        en: 'Fresh scratches on the gate, three claws. We are getting close.',
      },
    ],
  },
];
