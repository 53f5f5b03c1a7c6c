import { makeText } from '../../../kit/text.ts';
import type { StoryChapter, StoryTrack } from '../story.ts';
import { DETECTIVE_ACT } from './detective/act.ts';
import {
  DETECTIVE_CH3,
  DETECTIVE_CH3_SCENES,
  DETECTIVE_CH3_SECTIONS,
} from './detective/mansion.ts';
import { DETECTIVE_CH2, DETECTIVE_CH2_SCENES, DETECTIVE_CH2_SECTIONS } from './detective/metro.ts';
import { DETECTIVE_CH1_SCENES, DETECTIVE_CH1_SECTIONS } from './detective/stopped-clocks.ts';
import { DETECTIVE_CH1_LEVEL } from './scrollers/stopped-clocks.ts';

const DETECTIVE_CH1: StoryChapter = {
  id: 'ch1',
  title: makeText('شبی که ساعت‌ها ایستادند', 'The Night the Clocks Stopped'),
  blurb: DETECTIVE_ACT.description,
  emoji: '🕰️',
  level: DETECTIVE_CH1_LEVEL,
};

export const DETECTIVE_TRACK: StoryTrack = {
  id: 'detective',
  acts: [DETECTIVE_ACT],
  scenes: [...DETECTIVE_CH1_SCENES, ...DETECTIVE_CH2_SCENES, ...DETECTIVE_CH3_SCENES],
  sections: [...DETECTIVE_CH1_SECTIONS, ...DETECTIVE_CH2_SECTIONS, ...DETECTIVE_CH3_SECTIONS],
  scroller: DETECTIVE_CH1_LEVEL,
  chapters: [DETECTIVE_CH1, DETECTIVE_CH2, DETECTIVE_CH3],
};
