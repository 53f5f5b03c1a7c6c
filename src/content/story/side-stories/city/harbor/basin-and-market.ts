/*
 * Supplies the opening of the harbour chapter: one scene of pure dialogue, then two grid puzzles
 * solved with a small set of blocks. Each puzzle keeps a drawn map, a goal, the permitted blocks,
 * a hint and a model program side by side, and these depend on one another. Move a sign on the map
 * and the goal, the hint and the program may need the same move. The model programs use nothing
 * but commands that have a block in allowedBlocks, with right() standing for turnRight, so a new
 * command in a solution needs its block there too.
 */
import { drawnMap } from '../../../../../engine/drawn-map.ts';
import { makeText } from '../../../../../kit/text.ts';
import type { StoryScene } from '../../../story.ts';
import { parseCells } from '../../cells.ts';
import { journeyProgram } from '../../program.ts';
import { CITY_ACT } from '../act.ts';
import { DELIVERED } from './tasks.ts';

/**
 * Read once from the shared act record, so the three scenes below can't disagree about their act.
 */
const ACT = CITY_ACT.number;

/**
 * Both puzzles rest on a lap that ends ready for the next one. In g01 the lap goes two steps,
 * paints, then turns: from 0,0 facing east it paints 2,0, then 2,2, 0,2 and last 0,0, the order of
 * the goal list. The start corner is therefore painted by the fourth lap, and the '~' in the
 * middle is never entered. In g02 the signs repeat every three cells: fish at 1, 4 and 7, baskets
 * at 3, 6 and 9. One step, pick up, two steps, put down fits all three rounds, so uneven spacing
 * would break the repeat.
 */
export const BASIN_AND_MARKET_SCENES: readonly StoryScene[] = [
  {
    id: 'city2-intro',
    act: ACT,
    kind: 'cinematic',
    background: 'sprites/story/river-bridge.svg',
    title: makeText('کشتیِ باری', 'The cargo ship'),
    dialogue: [
      {
        speaker: 'narrator',
        beat: 'pause',
        fa: 'صبح بندر. یه کشتی باری وسط مه بوق می‌زنه و هیچ‌کس جوابش رو نمی‌ده.',
        en: 'Morning in the harbour. A cargo ship honks in the fog, and nobody answers.',
      },
      {
        speaker: 'pigeon',
        fa: 'نامه از همون کشتیه. نوشته: «بار جشن رو آوردیم. جرثقیل‌ها خرابن. زود بیاین، بستنی‌ها آب می‌شن.»',
        en: "It's from that ship: “The festival cargo is here, the cranes are broken, and the ice cream is melting.”",
      },
      {
        speaker: 'boatman',
        fa: 'صاعقه خورد به بندر هم. من فقط یه پارو دارم. با پارو کانتینر خالی نمی‌کنن.',
        en: "Lightning hit the harbour, too. All I have is an oar. You can't unload containers with an oar.",
      },
      {
        speaker: 'narrator',
        fa: 'روی بلندترین میله یه مرغ دریایی پیر نشسته، با یه کلاه کج.',
        en: 'On the tallest pole sits an old seagull in a crooked cap.',
      },
      {
        speaker: 'bird',
        fa: '⚓ من مرغ دریایی‌ام و توی این بندر ناخدا منم! ربات‌ها فقط بلدن زنگ بزنن. برین خونه‌تون!',
        en: '⚓ I am a seagull, and in this harbour I am the skipper! Robots only know how to rust. Go home!',
      },
      {
        speaker: 'bexi',
        beat: 'laugh',
        fa: 'چه ناخدای بداخلاق قشنگی! یه چیز کوچیک رو درست کنیم، بعد دوباره بپرسیم.',
        en: "What a lovely grumpy skipper! Let's mend one small thing and then ask again.",
      },
      {
        speaker: 'beep',
        fa: 'آب! همه‌جا آبه! …آها، بندره. بندرها همین‌جوری‌ان.',
        en: 'Water! Water everywhere! …Oh, a harbour. Harbours are like that.',
      },
    ],
  },
  {
    id: 'city2-g01',
    act: ACT,
    kind: 'gridChallenge',
    background: 'sprites/story/river-flood.svg',
    title: makeText('فانوس‌های حوضچه — گرم کردن', 'The basin lamps — warm-up'),
    dialogue: [
      {
        speaker: 'narrator',
        fa: 'چهار گوشه‌ی حوضچه چهار تا فانوسه، همه خاموش.',
        en: 'At the four corners of the basin stand four lamps, all dark.',
      },
      {
        speaker: 'pigeon',
        fa: 'هر گوشه که زرد بشه، فانوسش روشن می‌شه. وسط نرو، خیس می‌شی.',
        en: "Paint a corner yellow and its lamp lights up. Keep out of the middle, it's wet.",
      },
      {
        speaker: 'bird',
        fa: 'هه! تا شب هم تموم نمی‌شه.',
        en: "Ha! You won't be done by nightfall.",
      },
    ],
    challenge: {
      world: drawnMap('>.. / .~. / ...'),
      goal: {
        kind: 'paintTilesAt',
        positions: parseCells(['2,0', '2,2', '0,2', '0,0']),
        color: 'yellow',
      },
      allowedBlocks: ['forward', 'turnRight', 'paint', 'repeat'],
      paintColor: 'yellow',
      hint: makeText(
        'از یه گوشه تا گوشه‌ی بعدی: دو قدم، رنگ، پیچ. بعد چهار بار همون.',
        'From one corner to the next: two steps, paint, turn. Then the same four times.',
      ),
      solution: journeyProgram(`
        repeat 4 {
          forward()
          forward()
          paint("yellow")
          right()
        }
      `),
    },
    outro: [
      {
        speaker: 'narrator',
        fa: 'چهار تا فانوس روشن می‌شن. کشتی کم‌کم راهش رو توی مه پیدا می‌کنه.',
        en: 'Four lamps glow. Slowly the ship finds its way through the fog.',
      },
      {
        speaker: 'bird',
        fa: 'شانسی بود. فانوس‌ها خودشون می‌خواستن روشن بشن.',
        en: 'Pure luck. Those lamps wanted to light up anyway.',
      },
    ],
  },
  {
    id: 'city2-g02',
    act: ACT,
    kind: 'gridChallenge',
    background: 'sprites/story/city-plaza.svg',
    title: makeText('جعبه‌های ماهی — واحدِ تحویل', 'Fish crates — the delivery unit'),
    dialogue: [
      {
        speaker: 'narrator',
        fa: 'بازار ماهی. سه تا ماهی، سه تا سبد و یه صف مشتری گرسنه.',
        en: 'The fish market. Three fish, three baskets, and a line of hungry customers.',
      },
      {
        speaker: 'beep',
        fa: 'اون ماهی به من چشمک زد! …نه. ماهی‌ها پلک ندارن.',
        en: 'That fish winked at me! …No. Fish have no eyelids.',
      },
      {
        speaker: 'bexi',
        fa: 'اول یه تحویل کامل: ماهی رو بردار، ببر، بذار توی سبد. بعد همون رو سه بار.',
        en: 'First one whole delivery: pick up the fish, carry it, put it in the basket. Then the same, three times.',
      },
    ],
    challenge: {
      world: drawnMap('>f.bf.bf.E', { signs: { f: 'fish', E: ['basket', 'target'] } }),
      goal: DELIVERED,
      allowedBlocks: ['forward', 'pickUp', 'putDown', 'repeat'],
      hint: makeText(
        'ماهی یه قدم جلوتره و سبد دو قدم بعدش. یه دور رو بنویس و تکرارش کن.',
        'The fish is one step ahead, and the basket two steps after it. Write one round and repeat it.',
      ),
      solution: journeyProgram(`
        repeat 3 {
          forward()
          pick_up()
          forward()
          forward()
          put_down()
        }
      `),
    },
    outro: [
      {
        speaker: 'narrator',
        fa: 'سبدها پرن و بازار باز می‌شه. یکی داد می‌زنه: «ماهی تازه، ربات تازه!»',
        en: 'The baskets are full and the market opens. Somebody shouts: “Fresh fish! Fresh robots!”',
      },
      {
        speaker: 'bird',
        fa: 'یکی از اون ماهی‌ها مال من بود. معمولاً.',
        en: 'One of those fish was mine. Usually.',
      },
    ],
  },
];
