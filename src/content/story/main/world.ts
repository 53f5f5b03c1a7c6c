import { drawnMap } from '../../../engine/drawn-map.ts';
import type { WorldConfig } from '../../../engine/world-config.ts';

export type MapNotes = NonNullable<Parameters<typeof drawnMap>[1]>;

/** What the letters of these drawings stand for, besides the signs of all drawn maps. */
const SIGNS: MapNotes['signs'] = {
  a: 'apple',
  o: 'acorn',
  f: 'flower',
  n: 'coin',
  w: 'wateringCan',
  i: 'milk',
  d: 'ball',
  k: 'bone',
  h: 'fish',
  M: 'moon',
  S: 'snow',
  R: 'red',
  Y: 'yellow',
  // The robot, on a tile that is to be painted.
  '@': 'east',
};

/** A world of the main story: the drawing, with free floor added to the east and to the south. */
export function mainWorld(drawing: string, { signs, ...notes }: MapNotes = {}): WorldConfig {
  const world = drawnMap(drawing, { ...notes, signs: { ...SIGNS, ...signs } });
  return { ...world, width: world.width + 4, height: world.height + 2 };
}
