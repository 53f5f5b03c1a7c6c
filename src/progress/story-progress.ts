/**
 * The scenes that a child has completed, and where it is in each story: the scene last open, and the
 * one chosen on the story's map.
 */
import { asTextList, readJson, readText, removeKey, writeJson, writeText } from '../kit/storage.ts';
import type { StorageKey } from '../kit/storage-keys.ts';

const COMPLETED_KEY = 'vorel-dune:story-completed';

/** The ids stored as a list under a key, in their order. */
export const loadIdSet = (key: StorageKey): Set<string> =>
  readJson(key, (stored) => new Set(asTextList(stored)));

export const saveIdSet = (key: StorageKey, ids: ReadonlySet<string>): boolean =>
  writeJson(key, [...ids]);

/** The completed scenes of all story tracks together. */
export const completedScenes = (): Set<string> => loadIdSet(COMPLETED_KEY);

/** Adds a scene to the completed ones and returns them all. */
export function markSceneCompleted(sceneId: string): Set<string> {
  const completed = completedScenes().add(sceneId);
  saveIdSet(COMPLETED_KEY, completed);
  return completed;
}

interface SceneId {
  readonly id: string;
}

/** What completing a scene is worth. */
export const scenePieces = (_scene: SceneId): number => 1;

/** The pieces collected in a list of scenes. */
export const countPieces = (scenes: readonly SceneId[], completed: ReadonlySet<string>): number =>
  scenes.reduce((sum, scene) => sum + (completed.has(scene.id) ? scenePieces(scene) : 0), 0);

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

/**
 * Starts the main story again. All stories have their completed scenes in one list, which goes with it:
 * to keep the others, put theirs back.
 */
export function resetStoryProgress(): void {
  removeKey(COMPLETED_KEY);
  removeKey(storyProgressKey('main'));
  removeKey(journeyKey('main'));
}
