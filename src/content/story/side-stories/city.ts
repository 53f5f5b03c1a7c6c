import type { StoryTrack } from '../story.ts';
import { CITY_ACT } from './city/act.ts';
import { CITY_CH3, CITY_CH3_SCENES, CITY_CH3_SECTIONS } from './city/airport.ts';
import { CITY_CH2, CITY_CH2_SCENES, CITY_CH2_SECTIONS } from './city/harbor.ts';
import { CITY_CH1, CITY_CH1_SCENES, CITY_CH1_SECTIONS } from './city/sleepy-city.ts';

export const CITY_TRACK: StoryTrack = {
  id: 'city',
  acts: [CITY_ACT],
  scenes: [...CITY_CH1_SCENES, ...CITY_CH2_SCENES, ...CITY_CH3_SCENES],
  sections: [...CITY_CH1_SECTIONS, ...CITY_CH2_SECTIONS, ...CITY_CH3_SECTIONS],
  scroller: CITY_CH1.level,
  chapters: [CITY_CH1, CITY_CH2, CITY_CH3],
};
