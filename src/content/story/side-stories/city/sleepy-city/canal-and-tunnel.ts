/*
 * Provides three puzzles that build on one another: naming a block of commands, giving a function
 * a number, and keeping a shared length in a variable. Each starter program runs the first part of
 * the job or holds one wrong value, and the solution keeps its commands while adding calls or
 * correcting that value. The map decides the numbers, so resizing a street or moving a parcel also
 * changes the solution, the hint and the spoken counts. Solutions that define a function pass its
 * Persian name along, keyed by the name used in the program; the variable puzzle defines none and
 * passes nothing.
 */
import { drawnMap } from '../../../../../engine/drawn-map.ts';
import { makeText } from '../../../../../kit/text.ts';
import type { StoryScene } from '../../../story.ts';
import { journeyProgram, starter } from '../../program.ts';
import { CITY_ACT } from '../act.ts';

/**
 * Shared by the three scenes here, so they cannot drift into different acts when the number in
 * act.ts changes.
 */
const ACT = CITY_ACT.number;

/**
 * In city-g04 one deliver() goes from (0,1) to (2,1) and faces east again, which is why it can be
 * called unchanged: x runs 0, 2, 4, 6, and 6 is the target. The final right() and forward() are
 * part of the pattern, since without them the next call would start facing the box. In city-g05
 * the calls 3, 2, 3 lead through (3,0) and (3,2) to (0,2). In city-g06 both legs are 4 tiles long;
 * with n = 3 Bexi turns at (3,0), one tile early, and faces the wall at (3,1).
 */
export const CANAL_AND_TUNNEL_SCENES: readonly StoryScene[] = [
  {
    id: 'city-g04',
    act: ACT,
    kind: 'codeChallenge',
    background: 'sprites/story/city-fire.svg',
    title: makeText('سه تا خونه — یه تابع', 'Three houses — one function'),
    dialogue: [
      {
        speaker: 'narrator',
        fa: 'سه تا خونه، سه تا صندوق پست و سه تا بسته که وسط راه افتادن.',
        en: 'Three houses, three letter boxes, and three parcels lying in the road.',
      },
      {
        speaker: 'pigeon',
        fa: 'یه تحویل، هشت تا کاره. سه تا تحویل، بیست و چهار تا. بال‌هام درد گرفت.',
        en: 'One delivery is eight moves. Three deliveries are twenty-four. My wings ache.',
      },
      {
        speaker: 'bexi',
        fa: 'به اون هشت تا یه اسم می‌دم: deliver. بعد سه بار صداش می‌کنم.',
        en: 'I give those eight a name: deliver. Then I call it three times.',
      },
    ],
    challenge: {
      world: drawnMap('.B.B.B. / >g.g.g* / .......', { signs: { B: 'box' } }),
      goal: { kind: 'deliverAndPaint', paintPositions: [], paintColor: 'yellow' },
      starterCode: starter(`
        forward()
        pick_up()
        left()
        forward()
        put_down()
        backward()
        right()
        forward()
      `),
      hint: makeText(
        'هشت خط رو بذار توی def deliver { … } و زیرش سه بار بنویس deliver().',
        'Put the eight lines into def deliver { … } and write deliver() three times below.',
      ),
      solution: journeyProgram(
        `
        def deliver {
          forward()
          pick_up()
          left()
          forward()
          put_down()
          backward()
          right()
          forward()
        }

        deliver()
        deliver()
        deliver()
      `,
        { deliver: 'تحویل' },
      ),
    },
    outro: [
      {
        speaker: 'narrator',
        fa: 'سه تا زنگ، سه تا «ممنون!» و یه بوی کتلت.',
        en: 'Three bells, three times “Thank you!”, and a smell of pancakes.',
      },
      {
        speaker: 'pigeon',
        fa: 'یه بار نوشتی و سه بار کار کرد. کاش بال‌های من هم این‌جوری بود.',
        en: 'Written once, worked three times. If only my wings did that.',
      },
    ],
  },
  {
    id: 'city-g05',
    act: ACT,
    kind: 'codeChallenge',
    background: 'sprites/story/river-bridge.svg',
    title: makeText('پل کانال — تابع با یه عدد', 'The canal bridge — a function with a number'),
    dialogue: [
      {
        speaker: 'narrator',
        fa: 'ربات پل‌بان خوابه و راه کانال، دور خونه‌ها می‌پیچه.',
        en: 'The bridge robot is asleep, and the way along the canal winds round the houses.',
      },
      {
        speaker: 'pigeon',
        fa: 'خیابون‌ها یه اندازه نیستن: سه تا، دو تا، سه تا. ولی ته همه‌شون می‌پیچی به راست.',
        en: 'Each street has its own length: three, two, three. But at the end you always turn right.',
      },
      {
        speaker: 'bexi',
        fa: 'پس street(n) یه تابعه که طولش رو من می‌گم.',
        en: 'So street(n) is one function, and I tell it how long.',
      },
    ],
    challenge: {
      world: drawnMap('>... / .##. / *...'),
      goal: { kind: 'reachTarget' },
      starterCode: starter(`
        def street(n) {
          forward(n)
          right()
        }

        street(3)
      `),
      hint: makeText(
        'دو تا خیابون مونده. خونه‌هاشون رو بشمر و street رو با همون عدد صدا کن.',
        'Two streets are left. Count their tiles and call street with that number.',
      ),
      solution: journeyProgram(
        `
        def street(n) {
          forward(n)
          right()
        }

        street(3)
        street(2)
        street(3)
      `,
        { street: 'خیابون' },
      ),
    },
    outro: [
      {
        speaker: 'narrator',
        fa: 'پل‌بان بیدار می‌شه، کلاهش رو صاف می‌کنه و پل رو پایین میاره.',
        en: 'The bridge robot wakes, straightens its cap and lowers the bridge.',
      },
      {
        speaker: 'beep',
        fa: 'ماهی‌ها هم خوابن! …ماهی‌ها با چشم باز می‌خوابن؟ وای.',
        en: 'The fish are asleep, too! …Fish sleep with their eyes open? Eek.',
      },
    ],
  },
  {
    id: 'city-g06',
    act: ACT,
    kind: 'codeChallenge',
    background: 'sprites/story/cave-dark.svg',
    title: makeText('تونل — یه متغیر، دو تا راه', 'The tunnel — one variable, two routes'),
    dialogue: [
      {
        speaker: 'narrator',
        fa: 'تونل راه‌آهن دو تا تکه داره، هر دو یه اندازه.',
        en: 'The railway tunnel has two stretches, both of the same length.',
      },
      {
        speaker: 'pigeon',
        fa: 'نقشه می‌گه سه. نقشه پارساله. پارسال تونل کوتاه‌تر بود.',
        en: "The map says three. It is last year's map. The tunnel was shorter then.",
      },
      {
        speaker: 'bexi',
        fa: 'طولش رو توی n نوشتن. یه جا عوضش می‌کنم و هر دو تا راه درست می‌شن.',
        en: 'The length is in n. I change it in one place, and both stretches are right.',
      },
    ],
    challenge: {
      world: drawnMap('>.... / ####. / ####. / ####. / ####*'),
      goal: { kind: 'reachTarget' },
      starterCode: starter(`
        n = 3
        forward(n)
        right()
        forward(n)
      `),
      hint: makeText(
        'خونه‌های تا پیچ رو بشمر و همون رو بده به n.',
        'Count the tiles to the bend and give that number to n.',
      ),
      solution: journeyProgram(`
        n = 4
        forward(n)
        right()
        forward(n)
      `),
    },
    outro: [
      {
        speaker: 'narrator',
        fa: 'چراغ‌های تونل یکی‌یکی روشن می‌شن. یه قطار سوت می‌زنه و خمیازه می‌کشه.',
        en: 'The lamps of the tunnel come on one after the other. A train whistles and yawns.',
      },
      {
        speaker: 'bexi',
        fa: 'یه عدد عوض شد و دو تا راه درست شد. متغیرها تنبل‌ها رو دوست دارن!',
        en: 'One number changed and two ways came right. Variables are kind to lazy people!',
      },
    ],
  },
];
