import { LEVEL_NAMES } from '../content/lesson.ts';
import type { BilingualText } from '../kit/text.ts';

interface LevelCard {
  readonly id: string;
  readonly emoji: string;
  readonly name: BilingualText;
  readonly age: BilingualText;
  readonly tag: BilingualText;
  readonly desc: BilingualText;
}

/** The four levels in their order, which the cards show as a number. */
export const LEVEL_CARDS = [
  {
    id: 'firstStep',
    emoji: '🐣',
    name: LEVEL_NAMES.firstStep,
    age: { fa: '۵ تا ۸ سال', en: 'Ages 5–8' },
    tag: { fa: 'جلو، چپ، راست', en: 'Move, turn, explore' },
    desc: {
      fa: 'با چند دستور ساده، بکسی رو راه بنداز.',
      en: 'Get Bexi moving with simple commands.',
    },
  },
  {
    id: 'primary',
    emoji: '🧩',
    name: LEVEL_NAMES.primary,
    age: { fa: '۹ تا ۱۳ سال', en: 'Ages 9–13' },
    tag: { fa: 'پل به پایتون', en: 'A bridge to Python' },
    desc: {
      fa: 'با حلقه‌ها و شرط‌ها، راه‌حل خودت رو بساز.',
      en: 'Build solutions with loops and conditions.',
    },
  },
  {
    id: 'secondary',
    emoji: '🐍',
    name: LEVEL_NAMES.secondary,
    age: { fa: '۱۴ تا ۱۶ سال', en: 'Ages 14–16' },
    tag: { fa: 'پایتون واقعی', en: 'Real Python' },
    desc: { fa: 'پایتون بنویس و ایده‌هات رو اجرا کن.', en: 'Write Python and bring ideas to life.' },
  },
  {
    id: 'advanced',
    emoji: '🔬',
    name: { fa: 'ادونس', en: 'Advanced' },
    age: { fa: 'برای حرفه‌ای‌ها', en: 'For experienced coders' },
    tag: { fa: 'آزمایشگاه آزاد', en: 'Open laboratory' },
    desc: {
      fa: 'با سنسورها توی زمین آزاد آزمایش کن.',
      en: 'Experiment with sensors in the sandbox.',
    },
  },
] as const satisfies readonly LevelCard[];
export type LevelId = (typeof LEVEL_CARDS)[number]['id'];
