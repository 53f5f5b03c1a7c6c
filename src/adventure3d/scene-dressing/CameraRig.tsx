import { useFrame } from '@react-three/fiber';
import { useMemo } from 'react';
import { Vector3 } from 'three';
import type { GridPos } from '../../engine/world-config.ts';
import { type PuzzleRobotAnim, robotBoardPosition } from '../puzzle/robot-anim.ts';
import type { SceneCameraMode } from './scene-settings.ts';

type RiggedCamera = Exclude<SceneCameraMode, 'orbit'>;

/** Where a camera wants to be and to look, with the robot at x, z and the scene `time` seconds old. */
type Aim = (place: { x: number; z: number; time: number; span: number }) => {
  readonly from: readonly [number, number, number];
  readonly at: readonly [number, number, number];
};

export const CAMERA_AIMS: Readonly<Record<RiggedCamera, Aim>> = {
  follow: ({ x, z }) => ({ from: [x + 2.8, 3.4, z + 4], at: [x, 0.4, z] }),
  // A little aside: from straight above, a camera doesn't know which way is up.
  top: ({ span }) => ({ from: [0, 1.25 * span + 4, 0.01], at: [0, 0, 0] }),
  cinematic: ({ x, z, time, span }) => {
    const angle = 0.16 * time;
    const radius = 0.75 * span + 5;
    return {
      from: [radius * Math.cos(angle), 4.2 + 1.4 * Math.sin(0.7 * angle), radius * Math.sin(angle)],
      at: [x / 2, 0.3, z / 2],
    };
  },
};

interface CameraRigProps {
  mode: RiggedCamera;
  anim: PuzzleRobotAnim;
  /** The middle of the board (`boardHalf`). */
  half: GridPos;
  /** The board's longer side. */
  span: number;
}

/** Leads the scene's camera where the child doesn't. */
export function CameraRig({ mode, anim, half, span }: CameraRigProps) {
  const { look, goal } = useMemo(() => ({ look: new Vector3(0, 0.3, 0), goal: new Vector3() }), []);
  useFrame(({ camera, clock }, delta) => {
    const { x, z } = robotBoardPosition(anim, half);
    const { from, at } = CAMERA_AIMS[mode]({ x, z, time: clock.elapsedTime, span });
    const share = 1 - Math.exp(-3 * Math.min(delta, 0.1));
    camera.position.lerp(goal.set(...from), share);
    camera.lookAt(look.lerp(goal.set(...at), share));
  });
  return null;
}
