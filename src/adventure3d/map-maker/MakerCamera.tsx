import { useFrame } from '@react-three/fiber';
import type { RefObject } from 'react';
import { Vector3 } from 'three';
import { SceneCamera } from '../../models3d/SceneResolution.tsx';
import { BoardCamera } from '../puzzle/scene/BoardCamera.tsx';
import { FOV } from '../puzzle/scene/board-view.ts';

const FIRST_PLACE = [8.6, 12, 11.2] as const;
/** Steeper than in a game, so that things hide few squares. */
const TOWARDS_CAMERA = new Vector3(...FIRST_PLACE).normalize();

interface MakerCameraProps {
  width: number;
  height: number;
  /** Receives the side of the board from which the child looks, for `useBoardKeys`. */
  side: RefObject<number>;
}

/** Shows the whole board whenever its size or the window has changed; the child may turn it. */
export function MakerCamera({ width, height, side }: MakerCameraProps) {
  useFrame(({ camera: { position } }) => {
    side.current = Math.round(Math.atan2(position.x, position.z) / (Math.PI / 2));
  });
  return (
    <>
      <SceneCamera position={FIRST_PLACE} fov={FOV} />
      <BoardCamera
        width={width}
        height={height}
        above={48}
        below={8}
        towards={TOWARDS_CAMERA}
        farthest={28}
      />
    </>
  );
}
