import type { BilingualText } from '../../kit/text.ts';
import type { AdventureTheme } from '../../models3d/adventure-theme.ts';

/** The chapters, and where they lie on the road, which runs from z = 0 towards negative z. */

interface Chapter {
  readonly id: number;
  readonly title: BilingualText;
  readonly theme: AdventureTheme;
}

export const CHAPTERS: readonly Chapter[] = [
  { id: 1, title: { fa: 'فصل ۱ — شطرنج', en: 'Chapter 1 — Chess' }, theme: 'forest' },
  {
    id: 2,
    title: { fa: 'فصل ۲ — دهکده‌ی آبنباتی', en: 'Chapter 2 — Candy Village' },
    theme: 'candy',
  },
  {
    id: 3,
    title: { fa: 'فصل ۳ — کوهستانِ معلق', en: 'Chapter 3 — Floating Mountains' },
    theme: 'mountain',
  },
  {
    id: 4,
    title: { fa: 'فصل ۴ — دهکده‌ی اسباب‌بازی', en: 'Chapter 4 — Toyland' },
    theme: 'toyland',
  },
  { id: 5, title: { fa: 'فصل ۵ — سرزمینِ یخ', en: 'Chapter 5 — Ice Land' }, theme: 'ice' },
  {
    id: 6,
    title: { fa: 'فصل ۶ — شهرِ زیرِ آب', en: 'Chapter 6 — Underwater City' },
    theme: 'sea',
  },
  {
    id: 7,
    title: { fa: 'فصل ۷ — بیابانِ آهن‌قراضه', en: 'Chapter 7 — Scrapyard Desert' },
    theme: 'scrap',
  },
  { id: 8, title: { fa: 'فصل ۸ — ایستگاهِ ماه', en: 'Chapter 8 — Moon Station' }, theme: 'moon' },
];

const LATER_CHAPTERS = CHAPTERS.slice(1);

/** By chapter number, from the second chapter on. */
export const CHAPTER_THEMES: Readonly<Record<number, AdventureTheme>> = Object.fromEntries(
  LATER_CHAPTERS.map(({ id, theme }) => [id, theme]),
);

/** The first chapter's levels, without its boss. */
export const CHAPTER_ONE_LEVEL_COUNT = 15;

/** The levels of a later chapter, with its boss. */
export const chapterLevelCount = (chapter: number): number => (chapter < 5 ? 12 : 10);

export const NODE_SPACING = 3.4;
/** How far to the side a level's pad stands: every chapter's road bends in the same curve. */
export const nodeAside = (index: number): number => Math.sin(0.6 * index) * 4.5;

/** The distance between two chapters, where the river and its bridge lie. */
export const CHAPTER_GAP = 8;

export const chapterLength = (chapter: number): number =>
  (chapterLevelCount(chapter) - 1) * NODE_SPACING;

interface ChapterSegment {
  readonly chapter: number;
  readonly theme: AdventureTheme;
  readonly zStart: number;
  readonly zEnd: number;
}

function laySegments(): ChapterSegment[] {
  const segments: ChapterSegment[] = [
    { chapter: 1, theme: 'forest', zStart: 4, zEnd: -CHAPTER_ONE_LEVEL_COUNT * NODE_SPACING },
  ];
  for (const { id, theme } of LATER_CHAPTERS) {
    const zStart = segments.at(-1)!.zEnd - CHAPTER_GAP;
    segments.push({ chapter: id, theme, zStart, zEnd: zStart - chapterLength(id) });
  }
  return segments;
}

/** From the first level of a chapter to its last; the first chapter begins behind the robot. */
export const CHAPTER_SEGMENTS: readonly ChapterSegment[] = laySegments();

/** In the order of the road: the first one leads to chapter 2. */
export const BRIDGES: readonly { readonly z: number }[] = CHAPTER_SEGMENTS.slice(1).map(
  ({ zStart }) => ({ z: zStart + CHAPTER_GAP / 2 }),
);

/** How many bridges lie behind a place on the road, which is the index of its chapter. */
export const chapterRegionAt = (z: number): number =>
  BRIDGES.findLastIndex((bridge) => bridge.z > z) + 1;
