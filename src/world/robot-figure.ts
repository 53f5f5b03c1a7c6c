import type { Graphics } from 'pixi.js';
import { hexToInt } from '../customize/hex-color.ts';
import {
  DEFAULT_ROBOT_CUSTOMIZATION,
  type RobotCustomization,
} from '../customize/robot-customization.ts';

/** The parts of a robot's picture that move by themselves. */
export interface RobotFigure {
  /** The eyes are flattened while the robot blinks. */
  eyes: Graphics[];
  /** The pupils follow the pointer and vanish during a blink; only the sticker robot has them. */
  pupils?: Graphics;
}

type ColorField = 'bodyTint' | 'antennaTint' | 'wheelColor' | 'eyeColor';

const defaultColor = (field: ColorField) => hexToInt(DEFAULT_ROBOT_CUSTOMIZATION[field]);

/** A colour that the child has chosen; a damaged one counts as the default. */
export const colorOf = (customization: RobotCustomization, field: ColorField): number =>
  hexToInt(customization[field], defaultColor(field));

/** A tint that the child has chosen: none for the default, which stands for Bexi's own colour. */
export function chosenTint(
  customization: RobotCustomization,
  field: ColorField,
): number | undefined {
  const color = colorOf(customization, field);
  return color === defaultColor(field) ? undefined : color;
}
