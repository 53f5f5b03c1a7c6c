import { readText, removeKey, writeText } from '../../kit/storage.ts';

/** Whether the child has seen the opening story. */

const STORY_KEY = 'bexi3d:story-seen:v1';

export const isStorySeen = (): boolean => readText(STORY_KEY) === '1';
export const markStorySeen = (): boolean => writeText(STORY_KEY, '1');
export const clearStorySeen = (): boolean => removeKey(STORY_KEY);
