import { BONUS_ACT, BONUS_SCENES, BONUS_SECTIONS } from './bonus.ts';
import type { StoryTrack } from './story.ts';

/** The stories that can be played, by their ids. */
export const STORY_TRACKS: { readonly [id: string]: StoryTrack | undefined } = {
  bonus: { id: 'bonus', acts: [BONUS_ACT], scenes: BONUS_SCENES, sections: BONUS_SECTIONS },
};
