/** The stormy night: Bexi hides in a cave, where somebody has been before her. */
import type { StoryScene } from '../story.ts';
import { mainWorld } from './world.ts';

export const STORM_SCENES: readonly StoryScene[] = [
  {
    id: 'sc-At2',
    act: 3,
    kind: 'cinematic',
    background: 'sprites/story/stormy-night.svg',
    title: { fa: 'آسمون تاریک می‌شه', en: 'The sky darkens' },
    dialogue: [
      {
        speaker: 'narrator',
        beat: 'pause',
        fa: 'توی راه خونه، آسمون یه‌دفعه سیاه می‌شه. یه جایی، خیلی دور، یه نفر زوزه می‌کشه.',
        en: 'On the way home the sky turns black. Somewhere, far away, somebody howls.',
      },
      {
        speaker: 'didirud',
        fa: 'گرگ؟! من که نترسیدم. موهام خودشون سیخ شدن.',
        en: "A wolf?! I'm not scared. My fur does that by itself.",
      },
      {
        speaker: 'bexi',
        beat: 'whisper',
        fa: 'آب داره... از بالا میاد.',
        en: 'Water is coming... from above.',
      },
      {
        speaker: 'didirud',
        fa: 'بهش می‌گن بارون. بدو، اون‌جا یه غار هست!',
        en: "It's called rain. Run, there's a cave!",
      },
    ],
  },
  {
    id: 'sc-A20',
    act: 3,
    kind: 'arcade',
    background: 'sprites/story/stormy-night.svg',
    title: { fa: '🌧️ فرار از بارون', en: '🌧️ Escape the rain' },
    dialogue: [
      {
        speaker: 'narrator',
        fa: 'چاله‌ها دارن پر می‌شن. تا غار فقط چند قدم مونده.',
        en: 'The puddles are filling up. The cave is only a few steps away.',
      },
      {
        speaker: 'didirud',
        fa: 'از جای خشک برو. به فکر دُم من باش!',
        en: 'Keep to the dry bits. Think of my tail!',
      },
    ],
    challenge: {
      world: mainWorld(`
        ...~.
        >.~.*
        .....
      `),
      goal: { kind: 'reachTarget' },
    },
    outro: [
      {
        speaker: 'didirud',
        fa: 'رسیدیم زیر یه سنگ! چکه می‌کنه، ولی فقط روی من.',
        en: "We're under a rock! It drips, but only on me.",
      },
    ],
  },
  {
    id: 'sc-A21',
    act: 3,
    kind: 'arcade',
    background: 'sprites/story/stormy-night.svg',
    title: { fa: '⚡ سه راه — کدومش؟', en: '⚡ Three paths — which?' },
    dialogue: [
      {
        speaker: 'didirud',
        fa: 'سه تا راه هست. یکی دیواره، یکی آبه...',
        en: 'There are three paths. One is a wall, one is water...',
      },
      {
        speaker: 'didirud',
        fa: '...و اون یکی؟ برق که زد، نگاه کن!',
        en: '...and the third? Look when the lightning comes!',
      },
    ],
    challenge: {
      world: mainWorld(`
        .....
        >.#.*
        ..~..
      `),
      goal: { kind: 'reachTarget' },
    },
    outro: [
      {
        speaker: 'didirud',
        fa: 'راه بالایی بود! من هم همین رو گفتم. آخر سر.',
        en: "The upper one! That's what I said. In the end.",
      },
    ],
  },
  {
    id: 'sc-A22',
    act: 3,
    kind: 'arcade',
    background: 'sprites/story/stormy-night.svg',
    title: { fa: '🦴 یه استخون توی غار', en: '🦴 A bone in the cave' },
    dialogue: [
      {
        speaker: 'didirud',
        fa: 'ته غار یه چیزی سفیده. برو ببین، من این‌جا نگهبانی می‌دم.',
        en: "There's something white at the back of the cave. You go and look. I'll guard this end.",
      },
      {
        speaker: 'bexi',
        fa: 'یه استخونه. و یه رد چرخ، درست به پهنی چرخ‌های من.',
        en: "It's a bone. And a wheel track, exactly as wide as mine.",
      },
    ],
    challenge: {
      world: mainWorld(`
        >.#.
        ....
        ...k
      `),
      goal: { kind: 'collectAllItems' },
    },
    outro: [
      {
        speaker: 'didirud',
        fa: 'این استخون مال یه نفره. حتماً دلش براش تنگ شده. بیا امانت نگهش داریم.',
        en: "This bone is somebody's. He must be missing it. Let's look after it for him.",
      },
    ],
  },
];
