/** Cargo for a festival, broken cranes, and a grumpy old seagull whom the harbour calls its skipper. */
import { makeText } from '../../../../kit/text.ts';
import type { StoryChapter, StoryScene, StorySection } from '../../story.ts';
import { CITY_CH2_LEVEL } from '../scrollers/harbor.ts';
import { BASIN_AND_MARKET_SCENES } from './harbor/basin-and-market.ts';
import { CUSTOMS_AND_CRANE_SCENES } from './harbor/customs-and-crane.ts';
import { LIGHTHOUSE_SCENES } from './harbor/lighthouse.ts';
import { PIERS_AND_YARD_SCENES } from './harbor/piers-and-yard.ts';

/**
 * The spread order sets the order of the chapter: city2-intro to g02, then g03 to g05, g06 to g08,
 * and g09 to the finale. The imports are sorted by path instead, so don't copy their order here.
 */
export const CITY_CH2_SCENES: readonly StoryScene[] = [
  ...BASIN_AND_MARKET_SCENES,
  ...CUSTOMS_AND_CRANE_SCENES,
  ...PIERS_AND_YARD_SCENES,
  ...LIGHTHOUSE_SCENES,
];

/**
 * Each startId repeats the id of the first scene in one of the four spread arrays, in the same
 * order. Rename or move such a scene and its startId has to change with it, for example
 * 'city2-g06' when another scene comes to lead the piers.
 */
export const CITY_CH2_SECTIONS: readonly StorySection[] = [
  {
    startId: 'city2-intro',
    title: makeText('صبح بندر', 'Harbor morning'),
    emoji: '⚓',
    themeColor: '#0c4a6e',
    accentColor: '#38bdf8',
  },
  {
    startId: 'city2-g03',
    title: makeText('لیفتراک و جرثقیل', 'Forklifts & cranes'),
    emoji: '🏗️',
    themeColor: '#78350f',
    accentColor: '#fbbf24',
  },
  {
    startId: 'city2-g06',
    title: makeText('حس کن و مرتب کن', 'Sense & sort'),
    emoji: '📦',
    themeColor: '#14532d',
    accentColor: '#4ade80',
  },
  {
    startId: 'city2-g09',
    title: makeText('دوستِ ناخدا', "The Captain's friend"),
    emoji: '🐦',
    themeColor: '#4c1d95',
    accentColor: '#c4b5fd',
  },
];

/**
 * Holds the chapter's card and its level. Scenes and sections aren't referenced from here, so code
 * that has this object still needs the two arrays above.
 */
export const CITY_CH2: StoryChapter = {
  id: 'ch2',
  title: makeText('بندر', 'The Harbor'),
  blurb: makeText(
    'کشتی باری با بار جشن رسیده، جرثقیل‌ها خرابن و ناخدا یه مرغ دریایی بداخلاقه',
    'The cargo ship has brought the festival cargo, the cranes are broken, and the skipper is a grumpy seagull',
  ),
  emoji: '⚓',
  level: CITY_CH2_LEVEL,
};
