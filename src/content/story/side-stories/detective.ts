/*
 * Joins the three detective chapters into one story track, with their scenes and sections
 * flattened in chapter order.
 */
import type { StoryTrack } from '../story.ts';
import { DETECTIVE_ACT } from './detective/act.ts';
import {
  DETECTIVE_CH3,
  DETECTIVE_CH3_SCENES,
  DETECTIVE_CH3_SECTIONS,
} from './detective/mansion.ts';
import { DETECTIVE_CH2, DETECTIVE_CH2_SCENES, DETECTIVE_CH2_SECTIONS } from './detective/metro.ts';
import {
  DETECTIVE_CH1,
  DETECTIVE_CH1_SCENES,
  DETECTIVE_CH1_SECTIONS,
} from './detective/stopped-clocks.ts';

/**
 * Keep the three spread lists in the same order as chapters. The scroller is the first chapter's
 * own level, so replacing that level changes both.
 */
export const DETECTIVE_TRACK: StoryTrack = {
  id: 'detective',
  acts: [DETECTIVE_ACT],
  scenes: [...DETECTIVE_CH1_SCENES, ...DETECTIVE_CH2_SCENES, ...DETECTIVE_CH3_SCENES],
  sections: [...DETECTIVE_CH1_SECTIONS, ...DETECTIVE_CH2_SECTIONS, ...DETECTIVE_CH3_SECTIONS],
  scroller: DETECTIVE_CH1.level,
  chapters: [DETECTIVE_CH1, DETECTIVE_CH2, DETECTIVE_CH3],
};
