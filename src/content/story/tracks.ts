import { OPEN_TRACKS } from './open-tracks.ts';
import { CITY_TRACK } from './side-stories/city.ts';
import { DETECTIVE_TRACK } from './side-stories/detective.ts';
import { INVENTOR_TRACK } from './side-stories/inventor.ts';
import type { StoryTrack } from './story.ts';

/** The stories that can be played, by their ids. */
export const STORY_TRACKS: { readonly [id: string]: StoryTrack | undefined } = {
  ...OPEN_TRACKS,
  inventor: INVENTOR_TRACK,
  detective: DETECTIVE_TRACK,
  city: CITY_TRACK,
};
