import type { Lang } from '../../kit/text.ts';
import type { TutorialStep } from './tutorial.ts';

/** A text in pieces; those with a look stand out. */
export interface StepWord {
  readonly text: string;
  readonly look?: 'move' | 'pickUp' | 'putDown';
}

const WORDS = {
  forward: { look: 'move', fa: '▲ جلو', en: '▲ Forward' },
  turnLeft: { look: 'move', fa: '↺ چپ', en: '↺ Left' },
  turnRight: { look: 'move', fa: '↻ راست', en: '↻ Right' },
  pickUp: { look: 'pickUp', fa: 'بردار', en: 'Pick up' },
  putDown: { look: 'putDown', fa: 'بگذار', en: 'Put down' },
  piece: { look: 'pickUp', fa: 'مهره', en: 'the piece' },
  slot: { look: 'putDown', fa: 'خانه‌ی نارنجی', en: 'the orange slot' },
} as const;

/** `{}` is what the robot goes to. */
const STEPS = {
  toPiece: {
    fa: 'دکمه‌ی {forward} رو بزن تا بکسی کنارِ {} برسه.',
    en: 'Press {forward} until Bexi is next to {}.',
  },
  toSlot: {
    fa: 'دکمه‌ی {forward} رو بزن تا بکسی به {} برسه.',
    en: 'Press {forward} until Bexi is at {}.',
  },
  turnLeft: {
    fa: '{turnLeft} رو بزن تا بکسی رو به {} بشه.',
    en: 'Press {turnLeft} so Bexi faces {}.',
  },
  turnRight: {
    fa: '{turnRight} رو بزن تا بکسی رو به {} بشه.',
    en: 'Press {turnRight} so Bexi faces {}.',
  },
  pickUp: {
    fa: 'رسیدی! حالا {pickUp} رو بزن تا مهره بیاد روی سرِ بکسی.',
    en: "You made it! Now press {pickUp} so the piece hops onto Bexi's head.",
  },
  putDown: {
    fa: 'حالا {putDown} رو بزن تا مهره سرِ جاش قرار بگیره.',
    en: 'Now press {putDown} to set the piece on its spot.',
  },
} as const;

/** Tells the next step of a tutorial. */
export function stepText({ next, isCarrying }: TutorialStep, lang: Lang): StepWord[] {
  const step = next === 'forward' ? (isCarrying ? 'toSlot' : 'toPiece') : next;
  return STEPS[step][lang].split(/\{(\w*)\}/).map((text, index) => {
    if (index % 2 === 0) return { text };
    const word = WORDS[(text || (isCarrying ? 'slot' : 'piece')) as keyof typeof WORDS];
    return { text: word[lang], look: word.look };
  });
}
