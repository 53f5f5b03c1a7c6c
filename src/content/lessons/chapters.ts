import type { BilingualText } from '../../kit/text.ts';

/** A heading of the lesson list; a lesson names it by its number. */
export interface LessonChapter {
  readonly number: number;
  readonly emoji: string;
  readonly title: BilingualText;
  readonly description: BilingualText;
}

export const LESSON_CHAPTERS: readonly LessonChapter[] = [
  {
    number: 1,
    emoji: '🚶',
    title: { fa: 'حرکت و آشنایی', en: 'Movement & basics' },
    description: {
      fa: 'حرکت پایه‌ی ربات: جلو، چپ، راست، برداشتن و رنگ — بدون حلقه و بدون شرط.',
      en: 'Basic robot moves: forward, left, right, pick up and paint — no loops, no conditions.',
    },
  },
  {
    number: 2,
    emoji: '🔁',
    title: { fa: 'تکرار', en: 'Repeat (loops)' },
    description: {
      fa: 'حلقه‌ی «تکرار» — یک کار را چند بار بدون نوشتن دوباره انجام بده.',
      en: 'The "repeat" loop — do the same thing many times without rewriting it.',
    },
  },
  {
    number: 3,
    emoji: '❓',
    title: { fa: 'شرط', en: 'If (conditions)' },
    description: {
      fa: 'دستور «اگر» و حسگرها — تصمیم گرفتن بر اساس آنچه ربات می‌بیند.',
      en: 'The "if" command and sensors — decide based on what the robot sees.',
    },
  },
  {
    number: 4,
    emoji: '🧩',
    title: { fa: 'ترکیب if و تکرار', en: 'If + Repeat' },
    description: {
      fa: 'ترکیب شرط و حلقه — «تا_وقتی» و اگرهای داخل تکرار برای حل ماز خودکار.',
      en: 'Combine conditions and loops — "while" and ifs inside repeat to solve mazes automatically.',
    },
  },
];
