/** A plane full of guests circles over a dark runway, and the festival waits for it. */
import { makeText } from '../../../../kit/text.ts';
import type { StoryChapter, StoryScene, StorySection } from '../../story.ts';
import { CITY_CH3_LEVEL } from '../scrollers/airport.ts';
import { JET_BRIDGES_SCENES } from './airport/jet-bridges.ts';
import { LOST_BOY_AND_LANDING_SCENES } from './airport/lost-boy-and-landing.ts';
import { TAXI_AND_CAROUSEL_SCENES } from './airport/taxi-and-carousel.ts';
import { TERMINAL_AND_RUNWAY_SCENES } from './airport/terminal-and-runway.ts';

export const CITY_CH3_SCENES: readonly StoryScene[] = [
  ...TERMINAL_AND_RUNWAY_SCENES,
  ...TAXI_AND_CAROUSEL_SCENES,
  ...JET_BRIDGES_SCENES,
  ...LOST_BOY_AND_LANDING_SCENES,
];

export const CITY_CH3_SECTIONS: readonly StorySection[] = [
  {
    startId: 'city3-intro',
    title: makeText('ترمینال', 'The terminal'),
    emoji: '✈️',
    themeColor: '#1e1b4b',
    accentColor: '#818cf8',
  },
  {
    startId: 'city3-g04',
    title: makeText('خط و چمدان', 'Lines & luggage'),
    emoji: '🧳',
    themeColor: '#7c2d12',
    accentColor: '#fb923c',
  },
  {
    startId: 'city3-g07',
    title: makeText('پل‌های هوایی', 'Jet bridges'),
    emoji: '🛫',
    themeColor: '#0f766e',
    accentColor: '#2dd4bf',
  },
  {
    startId: 'city3-g10',
    title: makeText('فرود و جشن', 'Landing & festival'),
    emoji: '🎉',
    themeColor: '#6b21a8',
    accentColor: '#e879f9',
  },
];

export const CITY_CH3: StoryChapter = {
  id: 'ch3',
  title: makeText('فرودگاه و جشن', 'The Airport and the Festival'),
  blurb: makeText(
    'باند رو روشن کن، چمدون‌ها رو برسون و هواپیمای مهمون‌ها رو تا زمین راهنمایی کن',
    "Light the runway, sort the luggage and guide the guests' plane in",
  ),
  emoji: '✈️',
  level: CITY_CH3_LEVEL,
};
