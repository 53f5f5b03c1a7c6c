import { makeText } from '../../../kit/text.ts';
import type { StoryChapter, StorySection, StoryTrack } from '../story.ts';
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
import { INVENTOR_CH1_SCENES } from './inventor/silent-factory.ts';
import { INVENTOR_CH1_LEVEL } from './scrollers/silent-factory.ts';

const WORKSHOP: StorySection = {
  startId: 'inv-intro',
  title: makeText('کارگاهِ مادربزرگ', "Grandma's workshop"),
  emoji: '🔧',
  themeColor: '#7c2d12',
  accentColor: '#f59e0b',
};

const INVENTOR_CH1: StoryChapter = {
  id: 'ch1',
  title: makeText('کارخانه‌ی خاموش', 'The Silent Factory'),
  blurb: INVENTOR_ACT.description,
  emoji: '🔧',
  level: INVENTOR_CH1_LEVEL,
};

export const INVENTOR_TRACK: StoryTrack = {
  id: 'inventor',
  acts: [INVENTOR_ACT],
  scenes: [...INVENTOR_CH1_SCENES, ...INVENTOR_CH2_SCENES, ...INVENTOR_CH3_SCENES],
  sections: [WORKSHOP, ...INVENTOR_CH2_SECTIONS, ...INVENTOR_CH3_SECTIONS],
  scroller: INVENTOR_CH1_LEVEL,
  chapters: [INVENTOR_CH1, INVENTOR_CH2, INVENTOR_CH3],
};
