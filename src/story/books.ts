/** The books and lessons of a story. Its books are its sections, or its acts where it has none. */
import type { StoryAct, StoryScene, StorySection } from '../content/story/story.ts';
import { toPersianDigits } from '../kit/digits.ts';
import type { BilingualText } from '../kit/text.ts';

/** A section with the levels it covers, counted from 1 through the whole story. */
export interface SectionRange extends StorySection {
  readonly from: number;
  readonly to: number;
}

export interface BookEntry {
  readonly scene: StoryScene;
  readonly level: number;
}

export interface StoryBook {
  readonly key: string;
  readonly title: BilingualText;
  readonly subtitle: BilingualText;
  readonly emoji: string;
  readonly themeColor: string;
  readonly accentColor: string;
  readonly entries: readonly BookEntry[];
}

const ACT_ACCENT = '#fbbf24';

/** The sections in the order of play; one that begins at no scene of the story is left out. */
export function sectionRanges(
  sections: readonly StorySection[],
  scenes: readonly Pick<StoryScene, 'id'>[],
): SectionRange[] {
  const found = sections
    .map((section) => ({
      section,
      from: scenes.findIndex(({ id }) => id === section.startId) + 1,
    }))
    .filter(({ from }) => from > 0)
    .sort((a, b) => a.from - b.from);
  return found.map(({ section, from }, index) => ({
    ...section,
    from,
    to: (found[index + 1]?.from ?? scenes.length + 1) - 1,
  }));
}

export const sectionOfLevel = (
  ranges: readonly SectionRange[],
  level: number,
): SectionRange | undefined => ranges.find(({ from, to }) => from <= level && level <= to);

export function storyBooks(
  scenes: readonly StoryScene[],
  acts: readonly StoryAct[],
  sections: readonly StorySection[] = [],
): StoryBook[] {
  const entries = scenes.map((scene, index) => ({ scene, level: index + 1 }));
  const ranges = sectionRanges(sections, scenes);
  if (ranges.length === 0) {
    return acts.map(({ number, title, description, emoji, themeColor }) => ({
      key: `act-${number}`,
      title,
      subtitle: description,
      emoji,
      themeColor,
      accentColor: ACT_ACCENT,
      entries: entries.filter(({ scene }) => scene.act === number),
    }));
  }
  return ranges.map(({ title, emoji, themeColor, accentColor, from, to }, index) => ({
    key: `sec-${index}`,
    title,
    subtitle: {
      fa: `مرحله‌های ${toPersianDigits(from)} تا ${toPersianDigits(to)}`,
      en: `Levels ${from}–${to}`,
    },
    emoji,
    themeColor,
    accentColor,
    entries: entries.slice(from - 1, to),
  }));
}

/** The lessons of a story, each with its scenes, in the order of their first scenes. */
export function lessonsOf(scenes: readonly StoryScene[]): StoryScene[][] {
  const lessons = new Map<unknown, StoryScene[]>();
  for (const scene of scenes) {
    const key = scene.lesson ?? scene.id;
    lessons.set(key, [...(lessons.get(key) ?? []), scene]);
  }
  return [...lessons.values()];
}
