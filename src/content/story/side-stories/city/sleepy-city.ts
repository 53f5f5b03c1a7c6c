/** Lightning puts a whole city's robots to sleep, and a mail pigeon knows every door. */
import { makeText } from '../../../../kit/text.ts';
import type { StoryChapter, StoryScene, StorySection } from '../../story.ts';
import { CITY_CH1_LEVEL } from '../scrollers/sleepy-city.ts';
import { CITY_ACT } from './act.ts';
import { BAKERY_AND_PARK_SCENES } from './sleepy-city/bakery-and-park.ts';
import { CANAL_AND_TUNNEL_SCENES } from './sleepy-city/canal-and-tunnel.ts';
import { MAYORS_OFFICE_SCENES } from './sleepy-city/mayors-office-and-crosswalk.ts';
import { POST_OFFICE_SCENES } from './sleepy-city/post-office.ts';

/**
 * Story order is fixed by these spreads: the arrival and city-g01 to g03, then g04 to g06, g07 to
 * g09, and g10 to the finale.
 */
export const CITY_CH1_SCENES: readonly StoryScene[] = [
  ...MAYORS_OFFICE_SCENES,
  ...CANAL_AND_TUNNEL_SCENES,
  ...POST_OFFICE_SCENES,
  ...BAKERY_AND_PARK_SCENES,
];

/**
 * Each startId must equal the id of a scene in CITY_CH1_SCENES. These four are the first scenes of
 * the four spread arrays, so moving a scene across that border means changing the startId too.
 */
export const CITY_CH1_SECTIONS: readonly StorySection[] = [
  {
    startId: 'city-intro',
    title: makeText('رسیدن به شهر', 'Arriving in the city'),
    emoji: '🌧️',
    themeColor: '#075985',
    accentColor: '#38bdf8',
  },
  {
    startId: 'city-g04',
    title: makeText('الگو و تابع', 'Patterns & functions'),
    emoji: '📦',
    themeColor: '#3f6212',
    accentColor: '#a3e635',
  },
  {
    startId: 'city-g07',
    title: makeText('حس کن، نشمار', "Sense, don't count"),
    emoji: '🚌',
    themeColor: '#92400e',
    accentColor: '#fbbf24',
  },
  {
    startId: 'city-g10',
    title: makeText('کد تمیز', 'Clean code'),
    emoji: '🎉',
    themeColor: '#6b21a8',
    accentColor: '#e879f9',
  },
];

/**
 * The blurb is taken from the act's description, so editing that text changes both. Scenes and
 * sections are not held here but exported beside it.
 */
export const CITY_CH1: StoryChapter = {
  id: 'ch1',
  title: makeText('شهرِ خواب‌آلود', 'The Sleepy City'),
  blurb: CITY_ACT.description,
  emoji: '🌧️',
  level: CITY_CH1_LEVEL,
};
