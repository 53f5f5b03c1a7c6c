import type { Graphics } from 'pixi.js';
import { hexToInt } from '../customize/hex-color.ts';
import { DEFAULT_ROBOT_CUSTOMIZATION, type RobotCustomization } from '../customize/robot-look.ts';

/** The parts of a robot's picture that move by themselves. */
export interface RobotFigure {
  /** Flattened while it blinks. */
  eyes: Graphics[];
  /** Follow the pointer and vanish while it blinks; the standard look has none. */
  pupils?: Graphics;
}

type ColorField = 'bodyTint' | 'antennaTint' | 'wheelColor' | 'eyeColor';

const defaultColor = (field: ColorField) => hexToInt(DEFAULT_ROBOT_CUSTOMIZATION[field]);

/** A colour of the look; a damaged one counts as the default. */
export const lookColor = (look: RobotCustomization, field: ColorField): number =>
  hexToInt(look[field], defaultColor(field));

/** A tint that the child has chosen: none for the default, which stands for Bexi's own colour. */
export function chosenTint(look: RobotCustomization, field: ColorField): number | undefined {
  const color = lookColor(look, field);
  return color === defaultColor(field) ? undefined : color;
}
