import { BONUS_ACT, BONUS_SCENES, BONUS_SECTIONS } from './bonus.ts';
import { CHAPTER2_ACT, CHAPTER2_SCENES, CHAPTER2_SECTIONS } from './chapter2.ts';
import { CITY_TRACK } from './journeys/city.ts';
import { DETECTIVE_TRACK } from './journeys/detective.ts';
import { INVENTOR_TRACK } from './journeys/inventor.ts';
import { MAIN_ACTS, MAIN_SCENES } from './main-story.ts';
import type { StoryTrack } from './story.ts';

/** The stories that can be played, by their ids. */
export const STORY_TRACKS: { readonly [id: string]: StoryTrack | undefined } = {
  main: { id: 'main', acts: MAIN_ACTS, scenes: MAIN_SCENES },
  bonus: { id: 'bonus', acts: [BONUS_ACT], scenes: BONUS_SCENES, sections: BONUS_SECTIONS },
  'bexi-ch2': {
    id: 'bexi-ch2',
    acts: [CHAPTER2_ACT],
    scenes: CHAPTER2_SCENES,
    sections: CHAPTER2_SECTIONS,
  },
  inventor: INVENTOR_TRACK,
  detective: DETECTIVE_TRACK,
  city: CITY_TRACK,
};
