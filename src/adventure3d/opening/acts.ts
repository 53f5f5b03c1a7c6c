import { type BilingualText, makeText } from '../../kit/text.ts';
import type { Light } from '../../models3d/light.ts';
import type { Triple } from '../../models3d/parts/part.ts';
import type { STORY_SPEAKERS } from './speakers.ts';

/** How the chess pieces went missing, in three acts. */

interface StoryLine extends BilingualText {
  readonly who: keyof typeof STORY_SPEAKERS;
}

export interface StoryAct {
  readonly id: 's1' | 's2' | 's3';
  readonly title: BilingualText;
  readonly light: Light;
  readonly fog: string;
  /** The top of the sky. */
  readonly sky: string;
  /** Where the camera begins, and what it circles. */
  readonly camera: Triple;
  readonly target: Triple;
  readonly dialogue: readonly StoryLine[];
}

/** The sky gives a little more light than the fill, which comes from everywhere. */
const light = (
  sunFrom: Triple,
  sunPower: number,
  sun: string,
  ambient: number,
  [sky, ground]: readonly [string, string],
): Light => ({
  sun,
  sunPower,
  sunFrom,
  sky,
  ground,
  skyPower: ambient + 0.2,
  fillPower: ambient,
  tint: 0.5,
});

export const STORY_ACTS: readonly StoryAct[] = [
  {
    id: 's1',
    title: makeText('پرده‌ی یکم — یک صبحِ معمولی', 'Act One — An Ordinary Morning'),
    light: light([6, 5, -6], 1.5, '#ffd9a0', 0.5, ['#ffe9c7', '#5b6b8c']),
    fog: '#f3d9b5',
    sky: '#8ec5ee',
    camera: [4.5, 3.2, 5.5],
    target: [0, 0.6, 0],
    dialogue: [
      {
        who: 'narrator',
        fa: 'یه صبح آفتابیه. بکسی روی تخت بزرگش بیدار می‌شه.',
        en: 'A sunny morning. Bexi wakes up in her big bed.',
      },
      {
        who: 'bexi',
        fa: 'فقط یه دقیقه‌ی دیگه… خب، دو دقیقه.',
        en: 'Just one more minute… all right, two.',
      },
      {
        who: 'bexi',
        fa: 'بلند شدم! می‌رم پیش دوست‌های شطرنجیم.',
        en: "I'm up! Off to my chess friends.",
      },
    ],
  },
  {
    id: 's2',
    title: makeText('پرده‌ی دوم — دوست‌هام کجان؟', 'Act Two — Where Are My Friends?'),
    light: light([-5, 4, -6], 1.1, '#cbd5ff', 0.45, ['#bcccff', '#2a3550']),
    fog: '#aebbe0',
    sky: '#6d7fc4',
    camera: [5, 4, 6],
    // Around the board's middle, Bexi would soon be behind the card or beside the window.
    target: [-2, 0.4, 2],
    dialogue: [
      {
        who: 'narrator',
        fa: 'بکسی می‌ره روی صفحه‌ی شطرنج. خالیِ خالیه.',
        en: "Bexi rolls onto the chess board. It's empty.",
      },
      {
        who: 'bexi',
        fa: 'دوست‌هام کجان؟ سرباز؟ رخ؟ وزیر؟',
        en: 'Where are my friends? Pawn? Rook? Queen?',
      },
      {
        who: 'bexi',
        fa: 'آهای، کسی نیست؟ ها… هاپچی!',
        en: 'Hello? Anybody there? Ah… atishoo!',
      },
      {
        who: 'narrator',
        fa: 'جوابی نمیاد. مهره‌ها رفته‌ن. فقط یه‌کم بوی فلفل میاد.',
        en: 'No answer. The pieces are gone. It smells a little of pepper.',
      },
    ],
  },
  {
    id: 's3',
    title: makeText('پرده‌ی سوم — دو سربازِ خسته', 'Act Three — Two Weary Soldiers'),
    light: light([4, 7, 3], 1.7, '#fff1cf', 0.6, ['#fff4d6', '#6b8c6b']),
    fog: '#dff0d8',
    sky: '#5cc0f0',
    // Any nearer, and the card would hide the soldiers.
    camera: [5.75, 4.85, 7.35],
    target: [0.5, 0.5, 1.5],
    dialogue: [
      {
        who: 'narrator',
        fa: 'دو تا سرباز می‌رسن، یکی سفید، یکی سیاه. نفس‌نفس می‌زنن.',
        en: 'Two soldiers arrive, one white, one black, out of breath.',
      },
      {
        who: 'pawn',
        fa: 'رسیدیم… وای… بالاخره رسیدیم.',
        en: 'We made it… phew… we made it.',
      },
      {
        who: 'pawn2',
        fa: 'یکی همه‌ی مهره‌ها رو برد! ما به زور در رفتیم.',
        en: 'Somebody took all the pieces! We only just got away.',
      },
      {
        who: 'pawn',
        fa: 'دیدمش! دوست‌هامون رو برد طرف جنگل. بعد عطسه‌ام گرفت.',
        en: 'I saw him! He took our friends to the forest. Then I had to sneeze.',
      },
      {
        who: 'bexi',
        fa: 'نترسید. می‌رم توی جنگل و همه رو برمی‌گردونم. شما هم بیاید!',
        en: "Don't worry. I'll fetch them all from the forest. Come along!",
      },
    ],
  },
];

/** A line of the story, by the indexes of its act and within it. */
export interface StoryPlace {
  readonly act: number;
  readonly line: number;
}

export const STORY_START: StoryPlace = { act: 0, line: 0 };

/** What is said next; nothing after the last line. */
export function nextLine({ act, line }: StoryPlace): StoryPlace | undefined {
  if (line + 1 < STORY_ACTS[act]!.dialogue.length) return { act, line: line + 1 };
  return act + 1 < STORY_ACTS.length ? { act: act + 1, line: 0 } : undefined;
}
