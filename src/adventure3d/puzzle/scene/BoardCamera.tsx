import { OrbitControls } from '@react-three/drei';
import { useFrame, useThree } from '@react-three/fiber';
import { useLayoutEffect, useMemo, useRef } from 'react';
import type { Vector3 } from 'three';
import { usePictureShift } from '../../../models3d/use-picture-shift.ts';
import { BOARD_MIDDLE, TOWARDS_CAMERA, viewOfBoard } from './board-view.ts';

const NEAREST = 5;
/** When a level opens, the camera starts farther away by this share. */
const GLIDE = 0.25;
const GLIDE_MS = 900;

interface BoardCameraProps {
  width: number;
  height: number;
  /** The pixels that lie under cards and buttons. */
  above: number;
  below: number;
  beside?: number;
  /** From the board's middle to where the camera is at first. */
  towards?: Vector3;
  /** How far away the child may zoom, unless the board needs more. */
  farthest?: number;
}

/** Shows the whole board from the start, however the window changes; the child may turn it. */
export function BoardCamera({
  width,
  height,
  above,
  below,
  beside = 0,
  towards = TOWARDS_CAMERA,
  farthest = 16,
}: BoardCameraProps) {
  const camera = useThree((state) => state.camera);
  const size = useThree((state) => state.size);
  const { distance, shift } = useMemo(
    () => viewOfBoard({ width, height }, { ...size, above, below, beside }, towards),
    [width, height, size, above, below, beside, towards],
  );
  /** When the glide towards the board began; none once it is over. */
  const glide = useRef<number | undefined>(
    matchMedia('(prefers-reduced-motion: reduce)').matches ? undefined : performance.now(),
  );

  usePictureShift(shift.x, shift.y);
  useLayoutEffect(() => {
    camera.position.copy(towards).multiplyScalar(distance).add(BOARD_MIDDLE);
    camera.lookAt(BOARD_MIDDLE);
  }, [camera, distance, towards]);
  useFrame(() => {
    if (glide.current === undefined) return;
    const left = Math.max(0, 1 - (performance.now() - glide.current) / GLIDE_MS);
    const away = distance * (1 + GLIDE * left ** 3);
    camera.position.copy(towards).multiplyScalar(away).add(BOARD_MIDDLE);
    if (left === 0) glide.current = undefined;
  });

  return (
    <OrbitControls
      makeDefault
      target={BOARD_MIDDLE}
      enablePan={false}
      enableDamping
      minDistance={NEAREST}
      maxDistance={Math.max(farthest, distance * (1 + GLIDE))}
      maxPolarAngle={Math.PI / 2.2}
      onStart={() => {
        glide.current = undefined;
      }}
    />
  );
}
