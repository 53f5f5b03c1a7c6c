import { intToHex } from '../looks/hex-color.ts';
import { OWN_BODY } from '../looks/robot-colors.ts';
import { DEFAULT_ROBOT_CUSTOMIZATION } from '../looks/robot-customization.ts';

/** The body tint that stands for Bexi's own colour: it is stored as white. */
export const OWN_TINT = DEFAULT_ROBOT_CUSTOMIZATION.bodyTint;

/** Real white, one step off so that it isn't taken for `OWN_TINT`. */
const WHITE = '#fffffe';

/** The tint to store for a colour that the child has chosen. */
export const tintOf = (color: string): string => (color === OWN_TINT ? WHITE : color);

/** The colour in which a stored tint shows. */
export const shownTint = (tint: string): string => (tint === OWN_TINT ? intToHex(OWN_BODY) : tint);
