/** The piece of the road that is drawn, by its two ends. It moves on in steps. */
export interface Stretch {
  readonly near: number;
  readonly far: number;
}

const STEP = 7;
/** How far behind the robot the camera sees, and how far ahead before all ends in fog. */
const BEHIND = 9;
const AHEAD = 56;

/** The stretch around a robot at this place along the road. */
export function stretchAt(z: number): Stretch {
  const step = Math.round(z / STEP) * STEP;
  return { near: step + BEHIND, far: step - AHEAD };
}

export const isInStretch = (z: number, { near, far }: Stretch): boolean => z <= near && z >= far;
