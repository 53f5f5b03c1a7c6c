/**
 * A short story by itself: stars have leaned out of the sky to see a paper boat, and fallen. Whoever
 * found one has put it to use, and gives it back for a little help.
 */
import { drawnMap } from '../../engine/drawn-map.ts';
import { storySolution } from './sample-solutions.ts';
import type { StoryAct, StoryScene, StorySection } from './story.ts';

const BONUS_BLOCKS_MOVE = ['forward', 'turnLeft', 'turnRight'] as const;
const BONUS_BLOCKS_REPEAT = [...BONUS_BLOCKS_MOVE, 'repeat'] as const;
const BONUS_BLOCKS_PICK_UP = [...BONUS_BLOCKS_REPEAT, 'pickUp'] as const;

export const BONUS_ACT: StoryAct = {
  number: 1,
  title: { fa: '★ فصلِ جایزه — جزیره‌ی ستاره‌ها', en: '★ Bonus Chapter — Star Island' },
  description: {
    fa: 'بکسی با قایقِ کاغذی به جزیره‌ای می‌رسد که ستاره‌هایش خاموش شده‌اند.',
    en: 'Bexi sails a paper boat to an island whose stars have gone dark.',
  },
  emoji: '🏝️',
  themeColor: '#78350f',
};

export const BONUS_SECTIONS: readonly StorySection[] = [
  {
    startId: 'pb-arrival',
    title: { fa: 'جزیره‌ی ستاره‌ها', en: 'Star Island' },
    emoji: '🌟',
    themeColor: '#78350f',
    accentColor: '#fbbf24',
  },
];

const SCENES: readonly Omit<StoryScene, 'act' | 'lesson'>[] = [
  {
    id: 'pb-arrival',
    kind: 'cinematic',
    background: 'sprites/story/ocean-reef.svg',
    title: { fa: 'رسیدن به جزیره', en: 'Landing on the Island' },
    dialogue: [
      {
        speaker: 'narrator',
        beat: 'pause',
        fa: 'قایق کاغذی بکسی به یه جزیره می‌رسه. از دیشب توی آسمون این‌جا یه ستاره هم نمونده.',
        en: "Bexi's paper boat lands on an island. Since last night there has not been one star left in its sky.",
      },
      {
        speaker: 'bird',
        fa: 'ستاره‌ها خم شدن قایقت رو ببینن و تالاپ، افتادن پایین! حالا هر گوشه‌ی جزیره یکی‌شون خاموش نشسته.',
        en: 'The stars leaned out to see your boat. Plop, down they came! Now they sit all over the island, switched off.',
      },
      {
        speaker: 'bexi',
        fa: 'پس کار قایق منه. بیا یکی‌یکی پیداشون کنیم!',
        en: 'So it was my boat! Come on, let’s find them, one by one.',
      },
    ],
  },
  {
    id: 'pb-bridge',
    kind: 'gridChallenge',
    background: 'sprites/story/river-bridge.svg',
    title: { fa: 'پل دراز', en: 'The Long Bridge' },
    dialogue: [
      {
        speaker: 'bird',
        fa: 'اولین ستاره اون سر پل نشسته. صاف برو جلو، این پل نرده نداره.',
        en: 'The first star is at the far end of the bridge. Go straight on: there is no railing.',
      },
    ],
    challenge: {
      world: drawnMap(`
        ..~~~~~..
        >.......*
        ..~~~~~..
      `),
      goal: { kind: 'reachTarget' },
      allowedBlocks: BONUS_BLOCKS_REPEAT,
      hint: {
        fa: 'تا سر پل هشت قدم راهه. «جلو» رو بذار توی یه «تکرار ۸».',
        en: 'It is eight steps to the far end. Put "forward" into a repeat of 8.',
      },
      solution: storySolution(`
        repeat 8 {
          forward
        }
      `),
    },
    outro: [
      {
        speaker: 'bexi',
        fa: 'یکی روشن شد! هشت قدم، ولی «جلو» رو فقط یه بار گفتی.',
        en: 'One is shining again! Eight steps, and you said "forward" only once.',
      },
    ],
  },
  {
    id: 'pb-stairs',
    kind: 'gridChallenge',
    background: 'sprites/story/birds-hills.svg',
    title: { fa: 'پله‌های تپه', en: 'Hill Stairs' },
    dialogue: [
      {
        speaker: 'narrator',
        fa: 'ستاره‌ی دوم بالای تپه خوابش برده. همه‌ی پله‌ها یه جورن: یه قدم اون‌ورتر، یه قدم بالاتر.',
        en: 'The second star has fallen asleep on top of the hill. All the stairs are alike: one step along, one step up.',
      },
    ],
    challenge: {
      world: drawnMap(`
        ....*.
        .....r
        ....rr
        ...rrr
        >.rrrr
      `),
      goal: { kind: 'reachTarget' },
      allowedBlocks: BONUS_BLOCKS_REPEAT,
      hint: {
        fa: 'هر پله اینه: جلو، چپ، جلو، راست. چهار بار تکرارش کن.',
        en: 'Each stair is forward, left, forward, right. Repeat that four times.',
      },
      solution: storySolution(`
        repeat 4 {
          forward; left; forward; right
        }
      `),
    },
  },
  {
    id: 'pb-gem-row',
    kind: 'gridChallenge',
    background: 'sprites/story/cave-dark.svg',
    title: { fa: 'صف جواهرها', en: 'The Gem Row' },
    dialogue: [
      {
        speaker: 'bexi',
        fa: 'توی غار شش تا جواهر برق می‌زنن. پس یکی داره بهشون نور می‌ندازه!',
        en: 'Six gems are glittering in the cave. So somebody must be shining at them!',
      },
    ],
    challenge: {
      world: drawnMap(`
        ........
        >gggggg.
        ........
      `),
      goal: { kind: 'collectAllItems' },
      allowedBlocks: BONUS_BLOCKS_PICK_UP,
      hint: {
        fa: 'شش بار این دو تا: یه قدم جلو، بعد بردار.',
        en: 'Six times the same two: one step forward, then pick up.',
      },
      solution: storySolution(`
        repeat 6 {
          forward; pick_up
        }
      `),
    },
  },
  {
    id: 'pb-puddle',
    kind: 'gridChallenge',
    background: 'sprites/story/garden-day.svg',
    title: { fa: 'دور برکه', en: 'Around the Pond' },
    dialogue: [
      {
        speaker: 'frog',
        fa: 'من روی یه ستاره نشستم، تنها جای خشک این‌جاست. برکه رو دور بزن و بیا، مال تو!',
        en: 'I am sitting on a star: it is the only dry place here. Come round the pond, and it is yours!',
      },
    ],
    challenge: {
      world: drawnMap(`
        ...~...
        >..~..*
        .......
        .......
      `),
      goal: { kind: 'reachTarget' },
      allowedBlocks: BONUS_BLOCKS_MOVE,
      hint: {
        fa: 'دو قدم جلو، راست، جلو، چپ، دو قدم جلو: حالا از آب رد شدی. برای برگشتن به راه بگو چپ، جلو، راست و دو قدم جلو.',
        en: 'Two steps, right, forward, left, two steps: now the water is behind you. To get back to the path, go left, forward, right and two more steps.',
      },
      solution: storySolution(`
        forward; forward; right
        forward; left
        forward; forward; left
        forward; right
        forward; forward
      `),
    },
  },
  {
    id: 'pb-apple-square',
    kind: 'gridChallenge',
    background: 'sprites/story/garden-bloom.svg',
    title: { fa: 'باغ مربعی', en: 'The Square Orchard' },
    dialogue: [
      {
        speaker: 'farmer',
        fa: 'یه ستاره افتاده روی کلاه مترسکم. چه بهش میاد! سه تا سیبم رو بچین تا پسش بدیم.',
        en: 'A star has landed on my scarecrow’s hat. How it suits him! Pick my three apples and he will give it back.',
      },
    ],
    challenge: {
      world: drawnMap(
        `
        ......
        .>..a.
        ..tt..
        ..tt..
        .a..a.
        ......
      `,
        { signs: { a: 'apple' } },
      ),
      goal: { kind: 'collectAllItems' },
      allowedBlocks: BONUS_BLOCKS_PICK_UP,
      hint: {
        fa: 'سه بار: سه قدم جلو، بردار، راست. یعنی یه تکرار توی یه تکرار دیگه.',
        en: 'Three times: three steps, pick up, turn right. That is a repeat inside a repeat.',
      },
      solution: storySolution(`
        repeat 3 {
          repeat 3 {
            forward
          }
          pick_up; right
        }
      `),
    },
  },
  {
    id: 'pb-forest-zigzag',
    kind: 'gridChallenge',
    background: 'sprites/story/forest-dark.svg',
    title: { fa: 'جنگل زیگزاگ', en: 'Zigzag Forest' },
    dialogue: [
      {
        speaker: 'narrator',
        fa: 'ته جنگل یه چیز کوچیک چشمک می‌زنه. راهش فقط همین رو بلده: راست، چپ، راست، چپ.',
        en: 'Deep in the forest, something small is blinking. The path there knows only one trick: right, left, right, left.',
      },
    ],
    challenge: {
      world: drawnMap(`
        >.ttt
        ...tt
        t...t
        tt...
        ttt.*
      `),
      goal: { kind: 'reachTarget' },
      allowedBlocks: BONUS_BLOCKS_REPEAT,
      hint: {
        fa: 'چهار بار بگو: جلو، راست، جلو، چپ.',
        en: 'Say it four times: forward, right, forward, left.',
      },
      solution: storySolution(`
        repeat 4 {
          forward; right; forward; left
        }
      `),
    },
  },
  {
    id: 'pb-fish-dock',
    kind: 'gridChallenge',
    background: 'sprites/story/ocean-reef.svg',
    title: { fa: 'یه ماهی برای اسکله', en: 'A Fish for the Dock' },
    dialogue: [
      {
        speaker: 'cat',
        fa: 'این ستاره بالش منه. با یه ماهی عوضش می‌کنم، بیارش سر اسکله. نه، ماهی کاغذی نه!',
        en: 'This star is my pillow. I will swap it for a fish, delivered to the dock. No, not a paper one.',
      },
    ],
    challenge: {
      world: drawnMap(
        `
        ......*.
        ........
        >..f~~~.
        ....~~..
      `,
        { signs: { f: 'fish' } },
      ),
      goal: { kind: 'reachTargetAndCollect' },
      allowedBlocks: BONUS_BLOCKS_PICK_UP,
      hint: {
        fa: 'سه قدم جلو و ماهی رو بردار. بعد چپ، دو قدم، راست و سه قدم دیگه.',
        en: 'Three steps, and pick up the fish. Then left, two steps, right and three more steps.',
      },
      solution: storySolution(`
        repeat 3 {
          forward
        }
        pick_up; left
        forward; forward; right
        repeat 3 {
          forward
        }
      `),
    },
  },
  {
    id: 'pb-carrot-snake',
    kind: 'gridChallenge',
    background: 'sprites/story/farm-sunset.svg',
    title: { fa: 'مار هویجی', en: 'The Carrot Snake' },
    dialogue: [
      {
        speaker: 'rabbit',
        fa: 'ستاره رو کاشتم که درخت ستاره بشه! زیر یکی از این نُه تا هویجه. همه رو دربیار.',
        en: 'I planted the star to grow a star tree! It is under one of these nine carrots. Pull them all up.',
      },
    ],
    challenge: {
      world: drawnMap(
        `
        >cccc
        ccccc
      `,
        { signs: { c: 'carrot' } },
      ),
      goal: { kind: 'collectAllItems' },
      allowedBlocks: BONUS_BLOCKS_PICK_UP,
      hint: {
        fa: 'چهار بار «جلو، بردار». بعد راست، جلو، بردار، راست و دوباره چهار بار «جلو، بردار».',
        en: 'Four times forward and pick up. Then right, forward, pick up, right, and the same four times again.',
      },
      solution: storySolution(`
        repeat 4 {
          forward; pick_up
        }
        right; forward; pick_up; right
        repeat 4 {
          forward; pick_up
        }
      `),
    },
  },
  {
    id: 'pb-flower-path',
    kind: 'gridChallenge',
    background: 'sprites/story/garden-village.svg',
    title: { fa: 'گل‌های راه دهکده', en: 'Flowers on the Village Path' },
    dialogue: [
      {
        speaker: 'grandma',
        fa: 'سه تا گل کنار راه باز شده، عزیزم. برام می‌چینیشون؟ ستاره‌ات زیر قوریه، چای رو گرم نگه می‌داره.',
        en: 'Three flowers have opened along the path, dear. Will you pick them for me? Your star is under the teapot, keeping it warm.',
      },
    ],
    challenge: {
      world: drawnMap(
        `
        ......
        ....f.
        ......
        >.f.f~
      `,
        { signs: { f: 'flower' } },
      ),
      goal: { kind: 'collectAllItems' },
      allowedBlocks: BONUS_BLOCKS_PICK_UP,
      hint: {
        fa: 'دو قدم برو و گل رو بردار. یه بار دیگه هم همین، بعد چپ، دو قدم و بردار.',
        en: 'Go two steps and pick the flower up. Do the same once more, then left, two steps and pick up.',
      },
      solution: storySolution(`
        forward; forward; pick_up
        forward; forward; pick_up
        left; forward; forward; pick_up
      `),
    },
  },
  {
    id: 'pb-egg-hunt',
    kind: 'gridChallenge',
    background: 'sprites/story/night-lawn.svg',
    title: { fa: 'شکار تخم‌مرغ درخشان', en: 'The Glowing Egg Hunt' },
    dialogue: [
      {
        speaker: 'chick',
        fa: 'دو تا تخم‌مرغ برق می‌زنن! توی یکیش داداشمه، توی اون یکی ستاره. هر دو رو بیار به لونه.',
        en: 'Two eggs are glowing! My brother is in one, a star in the other. Bring them both to the nest.',
      },
    ],
    challenge: {
      world: drawnMap(
        `
        >....e
        ......
        ......
        ......
        ......
        *....e
      `,
        { signs: { e: 'egg' } },
      ),
      goal: { kind: 'reachTargetAndCollect' },
      allowedBlocks: BONUS_BLOCKS_PICK_UP,
      hint: {
        fa: 'دو بار: پنج قدم جلو، بردار، راست. بعد فقط پنج قدم تا لونه مونده.',
        en: 'Twice: five steps, pick up, turn right. Then it is only five more steps to the nest.',
      },
      solution: storySolution(`
        repeat 2 {
          repeat 5 {
            forward
          }
          pick_up; right
        }
        repeat 5 {
          forward
        }
      `),
    },
  },
  {
    id: 'pb-starlight',
    kind: 'cinematic',
    background: 'sprites/story/festival-night.svg',
    title: { fa: 'آسمون پر از ستاره', en: 'A Sky Full of Stars' },
    dialogue: [
      {
        speaker: 'narrator',
        beat: 'pause',
        fa: 'ستاره‌ها یکی‌یکی برمی‌گردن سر جاشون و جزیره روشن می‌شه. یکی‌شون هنوز بوی چای می‌ده.',
        en: 'One by one the stars go home, and the whole island lights up. One of them still smells of tea.',
      },
      {
        speaker: 'bexi',
        beat: 'laugh',
        fa: 'هر ده تا برگشتن! این بار یواش پارو می‌زنم که کسی خم نشه.',
        en: 'All ten are back! This time I will row very quietly, so that nobody leans out.',
      },
    ],
  },
];

export const BONUS_SCENES: readonly StoryScene[] = SCENES.map((scene, index) => ({
  ...scene,
  act: BONUS_ACT.number,
  lesson: index + 1,
}));
