import { Text } from 'pixi.js';
import { clampValue } from '../kit/clamp-number.ts';
import { hexToInt } from '../looks/hex-color.ts';
import { nameFontStyle } from '../looks/robot-choices.ts';
import { type RobotCustomization, robotNameOf } from '../looks/robot-customization.ts';
import { HALF_BODY } from './robot-body.ts';

/** The usual place of its lower edge, from the robot's middle, and the lowest, above the eyes. */
const NAME_Y = -HALF_BODY - 20;
const NEAREST_Y = -0.6 * HALF_BODY;

/** Darker colours than this need a light outline. */
const DARK_BELOW = 0x404040;

/** The outline that keeps a text of this colour readable on any ground. */
export const textOutline = (color: number): string => (color < DARK_BELOW ? '#ffffff' : '#0b1020');

/** Brings the name down where the upper edge of the view, `top` from the robot, would cut it. */
export function keepNameBelow(label: Text, top: number): void {
  label.y = clampValue(top + label.height, NAME_Y, NEAREST_Y);
}

/** The robot's name above its head; none for a robot without a name. */
export function makeNameLabel(customization: RobotCustomization): Text | undefined {
  const name = robotNameOf(customization);
  if (!name) return undefined;
  const { css, weight } = nameFontStyle(customization.nameFont);
  const fill = hexToInt(customization.nameColor);
  return new Text({
    text: name,
    resolution: 2 * devicePixelRatio,
    anchor: { x: 0.5, y: 1 },
    position: { x: 0, y: NAME_Y },
    style: {
      fontFamily: css,
      fontWeight: weight as '700',
      fontSize: 13,
      fill,
      stroke: { color: textOutline(fill), width: 3, join: 'round' },
      align: 'center',
    },
  });
}
