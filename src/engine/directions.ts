import type { Direction, GridPos } from './world-config.ts';

/** The unit step of each direction. */
export const DIRECTION_DELTA: Readonly<Record<Direction, GridPos>> = {
  north: { x: 0, y: -1 },
  east: { x: 1, y: 0 },
  south: { x: 0, y: 1 },
  west: { x: -1, y: 0 },
};

export const TURN_RIGHT: Readonly<Record<Direction, Direction>> = {
  north: 'east',
  east: 'south',
  south: 'west',
  west: 'north',
};

export const TURN_LEFT: Readonly<Record<Direction, Direction>> = {
  north: 'west',
  west: 'south',
  south: 'east',
  east: 'north',
};
