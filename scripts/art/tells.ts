/**
 * What a lesson shows beside its texts: Bexi's head as she tells the task, and the stars of a win.
 * The screen draws the ring around the head, from which the antenna sticks out.
 */
import { type BexiPose, bexi } from './bexi.ts';
import { svg } from './icon.ts';
import { part, scene } from './parts.ts';

const VIEW = '-50 -4 100 108';
/** The ring's lower half clips what is in it; above that, everything may stick out. */
const RING = '<clipPath id="ring"><path d="M-50-10H50V56H42A42 42 0 0 1-42 56H-50z"/></clipPath>';

const head = (pose: BexiPose, lean = 0): string =>
  svg(
    VIEW,
    `${RING}<g clip-path="url(#ring)"><g transform="translate(0 10) rotate(${lean} 0 80) scale(1.04)">${bexi(pose)}</g></g>`,
  );

export const TELLING_SPRITES = {
  // She looks at her text, which lies on this side of her.
  'sprites/bexi-tells-left.svg': head({ gaze: [-1, 0.3], antenna: -6 }),
  'sprites/bexi-tells-right.svg': head({ gaze: [1, 0.3], antenna: 6 }),
  'sprites/star.svg': scene(112, 110, part('star', 56, 105, { color: '#ffc928' })),
  'sprites/bexi-puzzled.svg': head({ gaze: [1, -1.6], antenna: 38 }, 11),
};
