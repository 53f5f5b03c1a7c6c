/*
 * Defines the last three challenges of the Silent Factory and the cinematic that closes it. The
 * challenges move from a loop with two conditions, through a program with one wrong number, to a
 * task that joins a function, a condition and a loop. In each, the starter stops short of the goal
 * or runs past it, and the solution is worked out for that exact map. The finale has dialogue but
 * no challenge or outro, and it stands last because its lines look back on the finished doors and
 * ahead to the fair.
 */
import { drawnMap } from '../../../../../engine/drawn-map.ts';
import { makeText } from '../../../../../kit/text.ts';
import type { StoryScene } from '../../../story.ts';
import { journeyProgram, starter } from '../../program.ts';
import { INVENTOR_ACT } from '../act.ts';

/**
 * Shared with the finale, so the cinematic can't end up in a different act from the challenges
 * before it.
 */
const ACT = INVENTOR_ACT.number;

/**
 * In inv-g12 the target is at x = 4 and the wall at x = 6, so the starter halts at 5, one tile too
 * far. The solution tests both conditions before each step and stops after four; here on_target
 * ends the loop, not the wall. In inv-g13 two steps turn at (2,0) and end at (2,1), while three
 * end on the target at (3,1). In inv-g14 step() checks its tile before moving on, so calls two and
 * four pick up at (1,0) and (3,0). The tile where the last call ends is not checked, so a bolt on
 * (4,0) would be left lying.
 */
export const MACHINES_SCENES: readonly StoryScene[] = [
  {
    id: 'inv-g12',
    act: ACT,
    kind: 'codeChallenge',
    background: 'sprites/story/rescue-hq.svg',
    title: makeText('آب‌پاش — و / یا', 'The sprinkler — and / or'),
    dialogue: [
      {
        speaker: 'pixel',
        fa: 'دکمه وسط راهه، نه جلوی دیوار. برنامه‌ی قدیمی ازش رد می‌شه و همه خیس می‌شن.',
        en: 'The button is on the way, not at the wall. The old program drives past it, and everybody gets wet.',
      },
      {
        speaker: 'beep',
        fa: 'خیس؟ من و آب؟ بیپ! یه شرط دیگه هم بذار، زود!',
        en: 'Wet? Me and water? Beep! Add another condition, quick!',
      },
    ],
    challenge: {
      world: drawnMap('>...*.#'),
      goal: { kind: 'reachTarget' },
      starterCode: starter(`
        while not front_is_wall {
          forward()
        }
      `),
      hint: makeText(
        'تا وقتی برو که جلوت دیوار نیست و هنوز روی هدف هم نیستی: not on_target',
        "Go on while there's no wall ahead and you're not on the target yet: not on_target",
      ),
      solution: journeyProgram(`
        while not front_is_wall and not on_target {
          forward()
        }
      `),
    },
    outro: [
      {
        speaker: 'narrator',
        fa: 'بکسی درست روی دکمه وایمیسته. آب‌پاش فقط یه گلدون رو آب می‌ده. گلدون عطسه می‌کنه.',
        en: 'Bexi stops right on the button. The sprinkler waters one flowerpot. The pot sneezes.',
      },
      {
        speaker: 'beep',
        beat: 'laugh',
        fa: 'من خشکم! خشکِ خشک! فقط یه قطره. دو قطره.',
        en: "I'm dry! Bone dry! Just one drop. Two drops.",
      },
    ],
  },
  {
    id: 'inv-g13',
    act: ACT,
    kind: 'codeChallenge',
    background: 'sprites/story/rescue-hq.svg',
    title: makeText('دستگاه خراب — باگ‌یابی', 'The broken machine — debugging'),
    dialogue: [
      {
        speaker: 'pixel',
        fa: 'این دستگاه خراب نیست. یه عدد توی برنامه‌اش خرابه.',
        en: 'This machine is not broken. One number in its program is.',
      },
      {
        speaker: 'beep',
        fa: 'یعنی بیست ساله به خاطر یه عدد همه‌چی خوابیده؟',
        en: 'You mean everything has been asleep for twenty years because of one number?',
      },
    ],
    challenge: {
      world: drawnMap('>... / ...*'),
      goal: { kind: 'reachTarget' },
      starterCode: starter(`
        repeat 2 {
          forward()
        }
        right()
        forward()
      `),
      hint: makeText(
        'اجراش کن و ببین بکسی کجا زودتر می‌پیچه. چند قدم مونده بود؟',
        'Run it and see where Bexi turns too soon. How many steps were left?',
      ),
      solution: journeyProgram(`
        repeat 3 {
          forward()
        }
        right()
        forward()
      `),
    },
    outro: [
      {
        speaker: 'narrator',
        fa: 'دستگاه آروغ می‌زنه، سوت می‌کشه و یه فنجون چای می‌ده. هنوز داغه.',
        en: 'The machine burps, whistles and hands out a cup of tea. It is still hot.',
      },
      {
        speaker: 'bexi',
        fa: 'چایِ مادربزرگ! پس می‌خواست از این‌جا چای برداره!',
        en: "Grandma's tea! So this is where she was going to get it!",
      },
    ],
  },
  {
    id: 'inv-g14',
    act: ACT,
    kind: 'codeChallenge',
    background: 'sprites/story/birds-hills.svg',
    title: makeText('ماشین پرنده — همه با هم', 'The flying machine — all together'),
    dialogue: [
      {
        speaker: 'pixel',
        fa: 'در آخر. دو تا پیچ سر راهه. بدون اون‌ها ماشین باتری راه نمی‌افته.',
        en: 'The last door. Two bolts lie on the way. Without them the battery machine will not start.',
      },
      {
        speaker: 'beep',
        beat: 'whisper',
        fa: 'یه درصد… بکسی، اگه خوابم برد، بگو شجاع بودم.',
        en: 'One per cent… Bexi, if I fall asleep, tell them I was brave.',
      },
    ],
    challenge: {
      world: drawnMap('>g.g. / ....*'),
      goal: { kind: 'reachTargetAndCollect' },
      starterCode: starter(`
        def step {
          if on_item {
            pick_up()
          }
          forward()
        }
        n = 4
      `),
      hint: makeText(
        'step خودش پیچ‌ها رو برمی‌داره. چهار بار صداش کن، بعد بپیچ به راست.',
        'step picks the bolts up by itself. Call it four times, then turn right.',
      ),
      solution: journeyProgram(
        `
        def step {
          if on_item {
            pick_up()
          }
          forward()
        }
        n = 4
        repeat 4 {
          step()
        }
        right()
        forward(1)
      `,
        { step: 'قدم' },
      ),
    },
    outro: [
      {
        speaker: 'narrator',
        fa: 'دو تا پیچ سر جاشون می‌رن. ماشین باتری یه چشمش رو باز می‌کنه. بعد اون یکی رو.',
        en: 'Both bolts go in. The battery machine opens one eye. Then the other.',
      },
      {
        speaker: 'beep',
        beat: 'laugh',
        fa: 'دو درصد! ده! پنجاه! بیپ بیپ بیپ! قلقلکم میاد!',
        en: 'Two per cent! Ten! Fifty! Beep beep beep! It tickles!',
      },
    ],
  },
  {
    id: 'inv-finale',
    act: ACT,
    kind: 'cinematic',
    background: 'sprites/story/home-rebuilt.svg',
    title: makeText('کارخونه بیدار می‌شه', 'The factory wakes'),
    dialogue: [
      {
        speaker: 'narrator',
        beat: 'pause',
        fa: 'چراغ‌ها یکی‌یکی روشن می‌شن. جوراب بالاخره از نوار پیاده می‌شه.',
        en: 'One by one the lights come on. At last the sock gets off the belt.',
      },
      {
        speaker: 'beep',
        beat: 'laugh',
        fa: 'صد درصد! من می‌تونم پرواز کنم! می‌تونم تا ماه… آخ. سقف.',
        en: 'A hundred per cent! I can fly! I could fly to the m… ow. Ceiling.',
      },
      {
        speaker: 'pixel',
        fa: 'چهارده در، چهارده برنامه‌ی درست. بایگانی شد.',
        en: 'Fourteen doors, fourteen right programs. Filed.',
      },
      {
        speaker: 'bexi',
        fa: 'مادربزرگ می‌گه هر چی ساختی، باید به یکی نشونش بدی!',
        en: 'Grandma says that whatever you make, you must show it to somebody!',
      },
      {
        speaker: 'pixel',
        beat: 'whisper',
        fa: 'توی شهر نمایشگاه اختراعاته. من یه دعوت‌نامه دارم. بیست ساله‌ست، ولی تمیزه.',
        en: 'There is an invention fair in town. I have an invitation. It is twenty years old, but clean.',
      },
      {
        speaker: 'narrator',
        beat: 'silence',
        fa: 'بیرون، پشت تپه، یکی داره یه چرخ‌دنده‌ی طلایی رو برق می‌اندازه.',
        en: 'Outside, beyond the hill, somebody is polishing a golden gear.',
      },
    ],
  },
];
