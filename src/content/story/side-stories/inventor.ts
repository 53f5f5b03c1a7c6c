/*
 * Joins the inventor story's three chapters into one track, taking scenes, sections and a level
 * from each chapter's module.
 */
import type { StoryTrack } from '../story.ts';
import { INVENTOR_ACT } from './inventor/act.ts';
import {
  INVENTOR_CH3,
  INVENTOR_CH3_SCENES,
  INVENTOR_CH3_SECTIONS,
} from './inventor/cloud-station.ts';
import {
  INVENTOR_CH2,
  INVENTOR_CH2_SCENES,
  INVENTOR_CH2_SECTIONS,
} from './inventor/invention-fair.ts';
import {
  INVENTOR_CH1,
  INVENTOR_CH1_SCENES,
  INVENTOR_CH1_SECTIONS,
} from './inventor/silent-factory.ts';

/**
 * Scenes and sections are spread in the same chapter order, since a section marks its beginning by
 * a scene id. The scroller is the first chapter's level.
 */
export const INVENTOR_TRACK: StoryTrack = {
  id: 'inventor',
  acts: [INVENTOR_ACT],
  scenes: [...INVENTOR_CH1_SCENES, ...INVENTOR_CH2_SCENES, ...INVENTOR_CH3_SCENES],
  sections: [...INVENTOR_CH1_SECTIONS, ...INVENTOR_CH2_SECTIONS, ...INVENTOR_CH3_SECTIONS],
  scroller: INVENTOR_CH1.level,
  chapters: [INVENTOR_CH1, INVENTOR_CH2, INVENTOR_CH3],
};
