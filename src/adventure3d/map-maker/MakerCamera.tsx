import { OrbitControls } from '@react-three/drei';
import { useFrame, useThree } from '@react-three/fiber';
import { type RefObject, useLayoutEffect, useMemo } from 'react';
import { Vector3 } from 'three';
import { SceneCamera } from '../../models3d/SceneResolution.tsx';
import { BOARD_MIDDLE, FOV, viewOfBoard } from '../puzzle/scene/board-view.ts';

const NEAREST = 5;
const FARTHEST = 28;
/** The pixels under the texts that lie over the picture. */
const COVERED = { above: 56, below: 56 };

interface MakerCameraProps {
  width: number;
  height: number;
  /** Is told from which of the board's sides the child looks (`useBoardKeys`). */
  side: RefObject<number>;
}

/** Shows the whole board whenever its size or the window has changed; the child may turn it. */
export function MakerCamera({ width, height, side }: MakerCameraProps) {
  const camera = useThree((state) => state.camera);
  const size = useThree((state) => state.size);
  const place = useMemo(() => {
    const wanted = new Vector3(0.7 * width + 3, height + 4, 0.9 * height + 4).sub(BOARD_MIDDLE);
    const view = { ...size, ...COVERED };
    const { distance } = viewOfBoard({ width, height }, view, wanted.clone().normalize());
    return wanted.setLength(Math.max(distance, wanted.length())).add(BOARD_MIDDLE);
  }, [width, height, size]);
  useLayoutEffect(() => {
    camera.position.copy(place);
    camera.lookAt(BOARD_MIDDLE);
  }, [camera, place]);
  useFrame(() => {
    const { x, z } = camera.position;
    side.current = Math.round(Math.atan2(x, z) / (Math.PI / 2));
  });
  return (
    <>
      <SceneCamera position={[8.6, 12, 11.2]} fov={FOV} />
      <OrbitControls
        makeDefault
        target={BOARD_MIDDLE}
        enablePan={false}
        enableDamping
        minDistance={NEAREST}
        maxDistance={FARTHEST}
        maxPolarAngle={Math.PI / 2.2}
      />
    </>
  );
}
