/**
 * Grandma's flying machine lies scattered over the clouds. The programs ask their sensors here, as
 * nobody can count steps in the fog.
 *
 * - Bexi and Beep find the propeller, a bolt, the headlamp, the wings, the engine's sparks and the rudder.
 * - Dr. Screw wants to build the machine alone, crashes, is rescued and joins them.
 * - Beep's sock, which always knew where the wind blew, turns out to be the one he left behind as
 *   Grandma's apprentice.
 */
import { makeText } from '../../../../kit/text.ts';
import type { StoryChapter, StoryScene, StorySection } from '../../story.ts';
import { INVENTOR_CH3_LEVEL } from '../scrollers/cloud-station.ts';
import { ASSEMBLY_LINE_SCENES } from './cloud-station/assembly-line.ts';
import { HANGAR_SCENES } from './cloud-station/hangar-and-engine-room.ts';
import { MAZE_SCENES } from './cloud-station/mazes.ts';
import { RAINBOW_SCENES } from './cloud-station/rainbow-and-fog.ts';

export const INVENTOR_CH3_SCENES: readonly StoryScene[] = [
  ...MAZE_SCENES,
  ...RAINBOW_SCENES,
  ...HANGAR_SCENES,
  ...ASSEMBLY_LINE_SCENES,
];

export const INVENTOR_CH3_SECTIONS: readonly StorySection[] = [
  {
    startId: 'inv3-intro',
    title: makeText('بالای ابرها', 'Above the clouds'),
    emoji: '☁️',
    themeColor: '#0c4a6e',
    accentColor: '#7dd3fc',
  },
  {
    startId: 'inv3-g04',
    title: makeText('ردِ رنگین‌کمون', 'The rainbow trail'),
    emoji: '🌈',
    themeColor: '#4c1d95',
    accentColor: '#c084fc',
  },
  {
    startId: 'inv3-g07',
    title: makeText('یه دوستِ تازه', 'A new friend'),
    emoji: '🤝',
    themeColor: '#7c2d12',
    accentColor: '#fdba74',
  },
  {
    startId: 'inv3-g10',
    title: makeText('پرواز به خانه', 'Flying home'),
    emoji: '🛩️',
    themeColor: '#14532d',
    accentColor: '#86efac',
  },
];

export const INVENTOR_CH3: StoryChapter = {
  id: 'ch3',
  title: makeText('ایستگاهِ ابری', 'The Cloud Station'),
  blurb: makeText(
    'قطعه‌های ماشینِ پرنده روی جزیره‌های ابری پخش شده — جمعشون کن و پرواز کن',
    'The flying machine is scattered across the cloud islands — gather it and fly',
  ),
  emoji: '🛩️',
  level: INVENTOR_CH3_LEVEL,
};
