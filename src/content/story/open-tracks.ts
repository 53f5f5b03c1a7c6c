import { CHAPTER2_ACT, CHAPTER2_SCENES, CHAPTER2_SECTIONS } from './chapter2.ts';
import { MAIN_ACTS, MAIN_SCENES } from './main-story.ts';
import { BONUS_ACT, BONUS_SCENES, BONUS_SECTIONS } from './star-island.ts';
import type { StoryTrack } from './story.ts';

/** The stories that are fetched with the screens of a story. */
export const OPEN_TRACKS: { readonly [id: string]: StoryTrack | undefined } = {
  main: { id: 'main', acts: MAIN_ACTS, scenes: MAIN_SCENES },
  'bexi-ch2': {
    id: 'bexi-ch2',
    acts: [CHAPTER2_ACT],
    scenes: CHAPTER2_SCENES,
    sections: CHAPTER2_SECTIONS,
  },
  bonus: { id: 'bonus', acts: [BONUS_ACT], scenes: BONUS_SCENES, sections: BONUS_SECTIONS },
};
