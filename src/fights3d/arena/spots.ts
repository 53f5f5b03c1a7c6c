import type { Triple } from '../../models3d/parts/part.ts';
import type { Spot } from '../shots.ts';

/** The places of the friends that help from the sides. */
export const ALLY_SPOTS: readonly Spot[] = [
  { x: -6.4, z: 1.4 },
  { x: 6.4, z: 1.4 },
  { x: -6.4, z: -1.6 },
  { x: 6.4, z: -1.6 },
];

/** The plates that are screwed to the rusty robot, measured on its model. */
export const PLATE_SPOTS: readonly { readonly at: Triple; readonly color: string }[] = [
  { at: [-0.4, 0.85, 0.36], color: '#facc15' },
  { at: [0.42, 0.62, 0.36], color: '#38bdf8' },
  { at: [0.02, 1.12, 0.4], color: '#f472b6' },
];

/** The lamps of the city under the sea. */
export const LAMP_SPOTS: readonly Spot[] = [
  { x: -6.5, z: 2.4 },
  { x: 6.5, z: 2.4 },
  { x: -6.5, z: -3.6 },
  { x: 6.5, z: -3.6 },
  { x: -2.6, z: -6 },
  { x: 2.6, z: -6 },
];
