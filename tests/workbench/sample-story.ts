/*
 * Supplies one invented story track whose scenes differ in kind and in the optional fields they
 * carry. A helper fills in what the scenes share, the scenes form one ordered array, and the
 * exported track lays a single act and two sections over it. The sections hold no scenes
 * themselves but name the id at which they start, so ids and array order tie the parts together.
 */
import type { StoryScene, StoryTrack } from '../../src/content/story/story.ts';
import { drawnMap } from '../../src/engine/drawn-map.ts';

/**
 * Spreads `fields` last, so whatever a caller passes replaces the default: without `kind` a scene
 * is a gridChallenge, as 's-starter' is. Whole values are replaced, so a given `dialogue` takes
 * the place of grandma's line and isn't added to it.
 */
const scene = (id: string, fields: Partial<StoryScene>): StoryScene => ({
  id,
  act: 1,
  kind: 'gridChallenge',
  background: 'sprites/story/garden-village.svg',
  title: { fa: `صحنه‌ی ${id}`, en: `Scene ${id}` },
  dialogue: [{ speaker: 'grandma', fa: 'سلام عزیزم.', en: 'Hello, dear.' }],
  ...fields,
});

/** One scene of every kind, in two books; the short real story has neither. */
const SCENES: StoryScene[] = [
  scene('s-talk', {
    kind: 'cinematic',
    inlineCast: true,
    dialogue: [
      { speaker: 'narrator', beat: 'pause', fa: 'یکی بود، یکی نبود.', en: 'Once upon a time.' },
      { speaker: 'didirud', beat: 'laugh', fa: 'من بودم!', en: 'It was me!' },
    ],
  }),
  scene('s-pad', {
    kind: 'arcade',
    challenge: { world: drawnMap('>g.#/...*'), goal: { kind: 'reachTargetAndCollect' } },
    outro: [{ speaker: 'bexi', beat: 'shock', fa: 'رسیدم!', en: 'Here I am!' }],
  }),
  scene('s-paint', {
    kind: 'arcade',
    challenge: {
      world: drawnMap('>..'),
      goal: { kind: 'paintTilesAt', positions: [{ x: 1, y: 0 }], color: 'pink' },
    },
  }),
  scene('s-quiz', {
    kind: 'quiz',
    quiz: {
      question: {
        fa: '«تکرار 3 { جلو جلو }» چند قدم می‌شه؟',
        en: 'How many steps is "repeat 3 { forward forward }"?',
      },
      hint: { fa: 'اول فقط یه دور رو بشمر.', en: 'First count one round.' },
      options: [
        { fa: '۵', en: '5', feedback: { fa: 'این ۳ به‌علاوه‌ی ۲ شد.', en: 'That is 3 plus 2.' } },
        { fa: '۶', en: '6', correct: true },
        { fa: '۳', en: '3' },
      ],
    },
  }),
  scene('s-starter', {
    challenge: {
      world: drawnMap('>...*'),
      goal: { kind: 'reachTarget' },
      starterCode: 'جلو(2)',
      inEnglish: { starterCode: 'forward(2)' },
      hint: { fa: 'دو قدم دیگه مونده.', en: 'Two more steps are missing.' },
      solution: { fa: 'جلو(4)', en: 'forward(4)' },
    },
  }),
  scene('s-danger', {
    kind: 'codeChallenge',
    challenge: {
      world: drawnMap('>z.*/....', { signs: { z: 'zombie' } }),
      goal: { kind: 'reachTarget' },
    },
  }),
  scene('s-print', {
    kind: 'codeChallenge',
    challenge: {
      expectedOutput: ['سلام'],
      starterCode: 'چاپ("نه")',
      inEnglish: { expectedOutput: ['hi'], starterCode: 'print("ho")' },
    },
  }),
  scene('s-end', { kind: 'cinematic' }),
];

const colors = { themeColor: '#4c1d95', accentColor: '#e879f9' };

/**
 * A `startId` has to equal the id of a scene in `scenes`. In array order the first book covers
 * 's-talk' to 's-quiz' and the second 's-starter' to 's-end', four scenes each, so moving a scene
 * across 's-starter' moves it to the other book.
 */
export const SAMPLE_TRACK: StoryTrack = {
  id: 'sample',
  acts: [
    {
      number: 1,
      title: { fa: 'پرده', en: 'Act' },
      description: { fa: 'یه داستان', en: 'A story' },
      emoji: '🎈',
      themeColor: '#0c4a6e',
    },
  ],
  scenes: SCENES,
  sections: [
    {
      startId: 's-talk',
      title: { fa: 'کتاب اول', en: 'First book' },
      emoji: '🌊',
      themeColor: '#0c4a6e',
      accentColor: '#22d3ee',
    },
    { startId: 's-starter', title: { fa: 'کتاب دوم', en: 'Second book' }, emoji: '🌇', ...colors },
  ],
};
