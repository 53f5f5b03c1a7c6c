import { use } from 'react';
import { OPEN_TRACKS } from '../../content/story/open-tracks.ts';
import type { StoryTrack } from '../../content/story/story.ts';
import type { StoryTrackId } from '../route.ts';

type Registry = typeof import('../../content/story/tracks.ts');
let registry: Promise<Registry> | undefined;

/**
 * The story of a route, by default the main one. Stories that no button opens yet are fetched
 * separately, so that the others don't wait for their texts.
 */
export function useStoryTrack(id: StoryTrackId = 'main'): StoryTrack | undefined {
  if (OPEN_TRACKS[id]) return OPEN_TRACKS[id];
  registry ??= import('../../content/story/tracks.ts');
  return use(registry).STORY_TRACKS[id];
}
