/** The battery of a small drone runs low, and the machine that could fill it sleeps behind 14 doors. */
import type { StoryScene } from '../../story.ts';
import { LIFT_SCENES } from './silent-factory/dark-room-and-lift.ts';
import { MACHINES_SCENES } from './silent-factory/machines.ts';
import { SENSOR_ROOM_SCENES } from './silent-factory/sensor-room.ts';
import { SHELVES_AND_BALCONY_SCENES } from './silent-factory/shelves-and-balcony.ts';
import { TOOL_ROOM_SCENES } from './silent-factory/tool-room.ts';

export const INVENTOR_CH1_SCENES: readonly StoryScene[] = [
  ...TOOL_ROOM_SCENES,
  ...SHELVES_AND_BALCONY_SCENES,
  ...SENSOR_ROOM_SCENES,
  ...LIFT_SCENES,
  ...MACHINES_SCENES,
];
