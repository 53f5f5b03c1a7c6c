import { asTextList, readJson, removeKey, writeJson } from '../kit/storage.ts';
import type { StorageKey } from '../kit/storage-keys.ts';
import type { BilingualText } from '../kit/text.ts';

const COMPLETED_KEY = 'vorel-dune:story-completed';

/** Where the main story stands: its current scene, and the scene chosen on its journey map. */
const MAIN_STORY_KEYS = ['vorel-dune:story-progress', 'vorel-dune:journey-bexi-idx:main'] as const;

/** A number of story pieces worth a cheer. */
export interface PieceMilestone extends BilingualText {
  readonly pieces: number;
  readonly emoji: string;
}

export const PIECE_MILESTONES: readonly PieceMilestone[] = [
  { pieces: 10, emoji: '🌱', fa: '۱۰ تکه — اولین قدم‌ها', en: '10 pieces — first steps' },
  { pieces: 25, emoji: '🌳', fa: '۲۵ تکه — سفری پرماجرا', en: '25 pieces — a true adventure' },
  { pieces: 50, emoji: '🏔️', fa: '۵۰ تکه — قهرمانی واقعی', en: '50 pieces — a true hero' },
  { pieces: 80, emoji: '🏆', fa: '۸۰ تکه — صفحه کامل شد!', en: '80 pieces — the board is whole!' },
  {
    pieces: 100,
    emoji: '🚑',
    fa: '۱۰۰ تکه — امدادگر افتخاری',
    en: '100 pieces — honorary rescuer',
  },
  { pieces: 130, emoji: '🌟', fa: '۱۳۰ تکه — افسانه‌ی بکسی', en: '130 pieces — Bexi legend' },
];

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

/** The milestone reached on the way from one number of pieces to another, if any. */
export const crossedMilestone = (before: number, after: number): PieceMilestone | undefined =>
  PIECE_MILESTONES.find(({ pieces }) => before < pieces && pieces <= after);

/** Starts the main story again; the places reached in the other tracks stay. */
export function resetStoryProgress(): void {
  removeKey(COMPLETED_KEY);
  for (const key of MAIN_STORY_KEYS) removeKey(key);
}
