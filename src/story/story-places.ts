/** Where a child is in each story: the scene last open, and the one chosen on its map. */
import { readText, writeText } from '../kit/storage.ts';
import type { StorageKey } from '../kit/storage-keys.ts';

interface SceneId {
  readonly id: string;
}

export const storyProgressKey = (trackId: string): StorageKey =>
  trackId === 'main' ? 'vorel-dune:story-progress' : `vorel-dune:story-progress:${trackId}`;

/** The place of the scene last open, within the story. */
export function loadStoryIndex(key: StorageKey, scenes: readonly SceneId[]): number {
  const stored = Number.parseInt(readText(key) ?? '', 10) || 0;
  return Math.min(Math.max(stored, 0), scenes.length - 1);
}

export const saveStoryIndex = (key: StorageKey, index: number): void => {
  writeText(key, String(index));
};

export const journeyKey = (trackId: string): StorageKey => `vorel-dune:journey-bexi-idx:${trackId}`;

/** The place of the chosen scene; without one, that of the first scene still to be done. */
export function loadJourneyIndex(
  key: StorageKey,
  scenes: readonly SceneId[],
  completed: ReadonlySet<string>,
): number {
  const stored = Number.parseInt(readText(key) ?? '', 10);
  if (scenes[stored]) return stored;
  return Math.max(
    0,
    scenes.findIndex(({ id }) => !completed.has(id)),
  );
}

export const saveJourneyIndex = saveStoryIndex;
