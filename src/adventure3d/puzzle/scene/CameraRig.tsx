import { useFrame, useThree } from '@react-three/fiber';
import { useMemo, useState } from 'react';
import { Matrix4, Vector3 } from 'three';
import { usePictureShift } from '../../../models3d/use-picture-shift.ts';
import type { SceneCameraMode } from '../../scene-dressing/scene-settings.ts';
import { type PuzzleRobotAnim, robotBoardPosition } from '../robot-anim.ts';
import { boardHalf } from './board-place.ts';
import { type HandsSize, placeAround, placeFromAbove, placeInView } from './board-view.ts';

type RiggedCamera = Exclude<SceneCameraMode, 'orbit'>;

/** Where a camera wants to be and to look, with the robot at x, z and the scene `time` seconds old. */
type Aim = (place: { x: number; z: number; time: number; span: number }) => {
  readonly from: readonly [number, number, number];
  readonly at: readonly [number, number, number];
};

/** How high the camera stands over a board whose longer side is `span`. */
export const heightOver = (span: number): number => 1.25 * span + 4;

/** The radius of the camera's circle around the board's middle. */
const circleRound = (span: number): number => 0.75 * span + 5;

const CAMERA_AIMS: Readonly<Record<RiggedCamera, Aim>> = {
  follow: ({ x, z }) => ({ from: [x + 2.8, 3.4, z + 4], at: [x, 0.4, z] }),
  // A little aside: from straight above, a camera doesn't know which way is up.
  top: ({ span }) => ({ from: [0, heightOver(span), 0.01], at: [0, 0, 0] }),
  cinematic: ({ x, z, time, span }) => {
    const angle = 0.16 * time;
    const radius = circleRound(span);
    return {
      from: [radius * Math.cos(angle), 4.2 + 1.4 * Math.sin(0.7 * angle), radius * Math.sin(angle)],
      at: [x / 2, 0.3, z / 2],
    };
  },
};

/** The direction that is up in the picture, seen from beside the board and from above it. */
const [UP, NORTH] = [new Vector3(0, 1, 0), new Vector3(0, 0, -1)];

interface CameraRigProps {
  mode: RiggedCamera;
  anim: PuzzleRobotAnim;
  /** The board's sides. */
  width: number;
  height: number;
  /** The pixels that lie under cards and buttons. */
  above: number;
  below: number;
  hands: HandsSize;
}

/** Moves the scene's camera in the modes in which the child doesn't. */
export function CameraRig(props: CameraRigProps) {
  const { mode, anim, width, height, above, below, hands } = props;
  const size = useThree((state) => state.size);
  const span = Math.max(width, height);
  const view = { ...size, above, below };
  const board = { width, height };
  const { x, y, share } = {
    follow: () => placeInView(view),
    top: () => placeFromAbove(board, view, heightOver(span), hands),
    cinematic: () => placeAround(board, view, circleRound(span)),
  }[mode]();
  usePictureShift(x, y, share);

  const half = useMemo(() => boardHalf({ width, height }), [width, height]);
  const [{ look, up, goal, turned }] = useState(() => ({
    look: new Vector3(0, 0.3, 0),
    up: UP.clone(),
    goal: new Vector3(),
    turned: new Matrix4(),
  }));
  useFrame(({ camera, clock }, delta) => {
    const robot = robotBoardPosition(anim, half);
    const { from, at } = CAMERA_AIMS[mode]({ ...robot, time: clock.elapsedTime, span });
    const step = 1 - Math.exp(-3 * Math.min(delta, 0.1));
    camera.position.lerp(goal.set(...from), step);
    look.lerp(goal.set(...at), step);
    // Otherwise the board would go on turning long after the camera has arrived above it.
    up.lerp(mode === 'top' ? NORTH : UP, step);
    camera.quaternion.setFromRotationMatrix(turned.lookAt(camera.position, look, up));
  });
  return null;
}
