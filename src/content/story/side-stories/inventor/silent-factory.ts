/** The battery of a small drone runs low, and the machine that could fill it sleeps behind 14 doors. */
import { makeText } from '../../../../kit/text.ts';
import type { StoryChapter, StoryScene, StorySection } from '../../story.ts';
import { INVENTOR_CH1_LEVEL } from '../scrollers/silent-factory.ts';
import { INVENTOR_ACT } from './act.ts';
import { LIFT_SCENES } from './silent-factory/dark-room-and-lift.ts';
import { MACHINES_SCENES } from './silent-factory/machines.ts';
import { SENSOR_ROOM_SCENES } from './silent-factory/sensor-room.ts';
import { SHELVES_AND_BALCONY_SCENES } from './silent-factory/shelves-and-balcony.ts';
import { TOOL_ROOM_SCENES } from './silent-factory/tool-room.ts';

/**
 * The order of the spreads is the order of the scenes. LIFT_SCENES holds inv-g09 to inv-g11, and
 * MACHINES_SCENES carries on from inv-g12 and ends with inv-finale, so swapping two lines breaks
 * the numbering, and scenes added after the last spread would come behind the finale.
 */
export const INVENTOR_CH1_SCENES: readonly StoryScene[] = [
  ...TOOL_ROOM_SCENES,
  ...SHELVES_AND_BALCONY_SCENES,
  ...SENSOR_ROOM_SCENES,
  ...LIFT_SCENES,
  ...MACHINES_SCENES,
];

/**
 * A section points at its first scene by id and gives no end. The link is a plain string, so
 * renaming that scene means changing startId as well.
 */
export const INVENTOR_CH1_SECTIONS: readonly StorySection[] = [
  {
    startId: 'inv-intro',
    title: makeText('کارگاهِ مادربزرگ', "Grandma's workshop"),
    emoji: '🔧',
    themeColor: '#7c2d12',
    accentColor: '#f59e0b',
  },
];

/**
 * The blurb is the act's own description, so editing that text in act.ts changes it here too.
 * Scenes and sections are not nested in this object; they are exported beside it and have to be
 * picked up separately.
 */
export const INVENTOR_CH1: StoryChapter = {
  id: 'ch1',
  title: makeText('کارخانه‌ی خاموش', 'The Silent Factory'),
  blurb: INVENTOR_ACT.description,
  emoji: '🔧',
  level: INVENTOR_CH1_LEVEL,
};
