import { useThree } from '@react-three/fiber';
import { useLedCamera } from '../../../gamekit/use-led-camera.ts';
import type { Triple } from '../../../models3d/parts/part.ts';
import { usePictureShift } from '../../../models3d/use-picture-shift.ts';
import { inArena, type Side } from '../sides.ts';

const ANGLE = 45;
/** Half the width to keep in sight, as a share of the distance: upright phones widen the angle. */
const HALF_WIDTH = 0.55;

/** How far the picture is raised to make room for the keys, as a share of the window's height. */
const LIFT = 0.04;

const at = (side: Side, depth: number, height: number): Triple => {
  const { x, z } = inArena(side, { depth, lateral: 0 });
  return [x, height, z];
};

/** Behind a side's goal. */
export const cameraPos = (side: Side): Triple => at(side, 21, 23);
/** A little beyond the centre. */
const lookedAt = (side: Side): Triple => at(side, -1.5, 0);

export const useCameraBehind = (side: Side) =>
  useLedCamera(lookedAt(side), () => ({ from: cameraPos(side), at: lookedAt(side) }), {
    glide: 0.05,
    turn: 1,
  });

export function useAngle(): number {
  const { width, height } = useThree((state) => state.size);
  usePictureShift(0, -LIFT * height);
  const needed = (360 / Math.PI) * Math.atan((HALF_WIDTH * height) / width);
  return Math.max(ANGLE, needed);
}
