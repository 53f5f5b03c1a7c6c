import { useThree } from '@react-three/fiber';
import type { ComponentProps } from 'react';
import type { PictureCore } from '../../gamekit/free-room.ts';
import { useFreeRoom } from '../../gamekit/use-free-room.ts';
import { type CameraAim, useLedCamera } from '../../gamekit/use-led-camera.ts';
import type { Triple } from '../../models3d/parts/part.ts';
import { SceneCamera } from '../../models3d/SceneResolution.tsx';

/** From the boss's head down to the robot's wheels. */
const FIGHT: PictureCore = { from: 0.12, to: 1, slim: 1.17 };
/** Cards lie low, so the boss is seen above them. */
const CARD: PictureCore = { ...FIGHT, to: 0.5 };

interface FightCameraProps extends ComponentProps<typeof SceneCamera> {
  phase: string;
  /** What has to be seen while the fight runs. */
  core?: PictureCore;
}

/** Keeps boss and robot in the part of the window that bars and panels leave free. */
export function FightCamera({ phase, core = FIGHT, ...camera }: FightCameraProps) {
  useFreeRoom(['intro', 'won', 'lost'].includes(phase) ? CARD : core);
  return <SceneCamera {...camera} />;
}

/**
 * Makes the camera follow the robot. In an upright window it looks straight ahead: turned aside, it
 * would lose sight of a figure at the end of its line.
 */
export function useFightLead(lookFrom: Triple, aim: () => CameraAim): void {
  const isUpright = useThree(({ size }) => size.height > size.width);
  useLedCamera(lookFrom, () => {
    const { from, at } = aim();
    return { from, at: isUpright ? [from[0], at[1], at[2]] : at };
  });
}
