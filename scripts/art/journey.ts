/** What stands beside the road on a story's map, placed by the middle of its lower edge. */
import { svg } from './icon.ts';
import { PARTS, type PartName } from './parts.ts';

/**
 * The key becomes the file name, so one part can serve several pictures: three houses differ just
 * in colour, and `lamp-lit` is the lamp with a bright light.
 */
const THINGS: Readonly<Record<string, readonly [part: PartName, color: string]>> = {
  palm: ['palm', '#43b98c'],
  'house-pink': ['house', '#fb7f97'],
  'house-orange': ['house', '#fdba74'],
  'house-blue': ['house', '#93b4ff'],
  bush: ['bush', '#3fa58a'],
  lighthouse: ['lighthouse', '#fb7185'],
  flower: ['flower', '#ffa3c4'],
  mushroom: ['mushroom', '#fb7185'],
  tree: ['tree', '#3fb08a'],
  pine: ['pine', '#2f9f8a'],
  rock: ['rock', '#7c86d6'],
  rocket: ['rocket', '#fb7185'],
  castle: ['castle', '#a79bf5'],
  balloon: ['balloon', '#fb7185'],
  lamp: ['lamp', '#8d93c9'],
  'lamp-lit': ['lamp', '#fff0b8'],
};

/**
 * `palm` becomes `illustrations/map/palm.svg`. The group's colour is what `currentColor` takes
 * inside the part. The view ends 10 units below the ground line at 0.
 */
export const JOURNEY_PICTURES: Record<string, string> = Object.fromEntries(
  Object.entries(THINGS).map(([name, [part, color]]) => [
    `illustrations/map/${name}.svg`,
    svg('-60 -160 120 170', `<g color="${color}">${PARTS[part]}</g>`),
  ]),
);
