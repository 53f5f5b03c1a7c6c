/** At midnight the hands of the clock tower are gone, and grey feathers lead over the rooftops. */
import { makeText } from '../../../../kit/text.ts';
import type { StoryChapter, StoryScene, StorySection } from '../../story.ts';
import { DETECTIVE_CH1_LEVEL } from '../scrollers/stopped-clocks.ts';
import { DETECTIVE_ACT } from './act.ts';
import { CLOCK_TOWER_SCENES } from './stopped-clocks/clock-tower.ts';
import { MUSEUM_AND_ALLEYS_SCENES } from './stopped-clocks/museum-and-alleys.ts';
import { ROOFTOPS_SCENES } from './stopped-clocks/rooftops.ts';
import { SEWER_SCENES } from './stopped-clocks/sewer.ts';
import { STATION_AND_CANAL_SCENES } from './stopped-clocks/station-and-canal.ts';

/**
 * The order here is the order of the tale: det-intro, where the first feather is found, opens it,
 * and det-finale, which closes the case, ends it. Moving a group also moves the place where its
 * section begins.
 */
export const DETECTIVE_CH1_SCENES: readonly StoryScene[] = [
  ...ROOFTOPS_SCENES,
  ...MUSEUM_AND_ALLEYS_SCENES,
  ...STATION_AND_CANAL_SCENES,
  ...SEWER_SCENES,
  ...CLOCK_TOWER_SCENES,
];

/**
 * startId has to equal the id of a scene in the list above, as det-g03 does for the museum. An
 * entry stores no end, so the entries keep the order of the scenes, and a new scene put at the
 * front of a group needs its id here.
 */
export const DETECTIVE_CH1_SECTIONS: readonly StorySection[] = [
  {
    startId: 'det-intro',
    title: makeText('بام‌های شهر', 'The rooftops'),
    emoji: '🌃',
    themeColor: '#1e1b4b',
    accentColor: '#a5b4fc',
  },
  {
    startId: 'det-g03',
    title: makeText('موزه و کوچه‌ها', 'The museum and the alleys'),
    emoji: '🏛️',
    themeColor: '#312e81',
    accentColor: '#fbbf24',
  },
  {
    startId: 'det-g07',
    title: makeText('ایستگاه و کانال', 'The station and the canal'),
    emoji: '🚉',
    themeColor: '#0c4a6e',
    accentColor: '#38bdf8',
  },
  {
    startId: 'det-g09',
    title: makeText('فاضلاب', 'The sewer'),
    emoji: '🕳️',
    themeColor: '#14532d',
    accentColor: '#4ade80',
  },
  {
    startId: 'det-g11',
    title: makeText('برج ساعت', 'The clock tower'),
    emoji: '🕰️',
    themeColor: '#4c1d95',
    accentColor: '#e879f9',
  },
];

/**
 * The chapter carries neither its scenes nor its sections, which are exported beside it. Its blurb
 * is the description of the whole act, so editing that text changes this one too.
 */
export const DETECTIVE_CH1: StoryChapter = {
  id: 'ch1',
  title: makeText('شبی که ساعت‌ها ایستادند', 'The Night the Clocks Stopped'),
  blurb: DETECTIVE_ACT.description,
  emoji: '🕰️',
  level: DETECTIVE_CH1_LEVEL,
};
