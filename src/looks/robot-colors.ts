import { hexToInt } from './hex-color.ts';
import { DEFAULT_ROBOT_CUSTOMIZATION, type RobotCustomization } from './robot-customization.ts';

/** Bexi's own cyan, until the child chooses a tint: the same on every page and in 3D. */
export const OWN_BODY = 0x22d3ee;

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
