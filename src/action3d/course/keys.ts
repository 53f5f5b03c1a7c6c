import { WAY_KEYS } from '../../gamekit/game-keys.ts';

export const COURSE_FLAGS = [
  'up',
  'down',
  'left',
  'right',
  'jump',
  'slide',
  'attack',
  'cycle',
] as const;
export type CourseFlag = (typeof COURSE_FLAGS)[number];

/** What each key does, by its place on the keyboard. */
export const COURSE_KEY_MAP: Readonly<Record<string, CourseFlag>> = {
  ...WAY_KEYS,
  Space: 'jump',
  ShiftLeft: 'slide',
  ShiftRight: 'slide',
  KeyC: 'slide',
  // A gamepad has no Shift.
  Enter: 'slide',
  KeyE: 'attack',
  KeyJ: 'attack',
  KeyF: 'attack',
  KeyQ: 'cycle',
  Tab: 'cycle',
};
