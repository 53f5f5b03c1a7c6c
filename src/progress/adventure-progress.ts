import { asTextList, readJson, writeJson } from '../kit/storage.ts';
import { loadCollected } from './won-chess-pieces.ts';

const DONE_KEY = 'bexi3d:done:v1';

/** The ids of the 3D adventure's levels that were won or skipped. */
export const loadDoneLevels = (): ReadonlySet<string> => new Set(readJson(DONE_KEY, asTextList));

export const saveDoneLevels = (done: ReadonlySet<string>): boolean =>
  writeJson(DONE_KEY, [...done]);

export const hasAdventureProgress = (): boolean =>
  loadDoneLevels().size > 0 || loadCollected().length > 0;
