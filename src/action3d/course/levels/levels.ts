import type { CourseDef } from '../level-record.ts';
import { BARREL_VALLEY_COURSE } from './barrel-valley.ts';
import { CLOUD_PEAK_COURSE } from './cloud-peak.ts';
import { TUTORIAL_COURSE } from './tutorial.ts';

/** A level as the child chooses it. */
interface CourseLevelCard extends CourseDef {
  readonly emoji: string;
  readonly blurb: string;
  readonly tone: 'sky' | 'pink' | 'grape';
}

export const COURSE_LEVELS: readonly CourseLevelCard[] = [
  {
    ...TUTORIAL_COURSE,
    emoji: '🏁',
    tone: 'sky',
    blurb: 'همه‌ی حرکت‌ها رو یکی‌یکی یاد بگیر: راه برو، بپر، بچرخ، سُر بخور.',
  },
  {
    ...BARREL_VALLEY_COURSE,
    emoji: '🛢️',
    tone: 'pink',
    blurb: 'بشکه‌ها می‌غلتن، قوطی‌ها پرواز می‌کنن و راه پر از شکافه. سریع و دقیق باش!',
  },
  {
    ...CLOUD_PEAK_COURSE,
    emoji: '☁️',
    tone: 'grape',
    blurb: 'با فنرها تا بالای ابرها برو؛ سکوها تکون می‌خورن و صندوق‌های بزرگ فقط با چکش می‌شکنن.',
  },
];
