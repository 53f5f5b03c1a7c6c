import { Html } from '@react-three/drei';
import { useThree } from '@react-three/fiber';
import { type ReactNode, useMemo } from 'react';
import { PerspectiveCamera } from 'three';
import type { Triple } from '../models3d/parts/part.ts';

interface SceneLabelProps {
  position: Triple;
  /** It shrinks with the scene in a low window; other labels stay readable there. */
  isPainted?: boolean;
  children: ReactNode;
}

/** The window's height and the camera's angle at which texts have their given size. */
const USUAL_HEIGHT = 768;
const USUAL_DEGREES = 48;

const spanOf = (degrees: number) => Math.tan((degrees * Math.PI) / 360);

/** A text at a place of the scene that always faces the camera; smaller from afar. */
export function SceneLabel({ position, isPainted = false, children }: SceneLabelProps) {
  const height = useThree((state) => state.size.height);
  const angle = useThree(({ camera }) =>
    camera instanceof PerspectiveCamera ? camera.fov : USUAL_DEGREES,
  );
  const frame = useThree((state) => state.gl.domElement.parentElement!);
  // By default the label changes its parent element while it mounts, and loses its text.
  const portal = useMemo(() => ({ current: frame }), [frame]);
  return (
    <Html
      portal={portal}
      position={position}
      center
      distanceFactor={
        9 * (isPainted ? height / USUAL_HEIGHT : spanOf(angle) / spanOf(USUAL_DEGREES))
      }
      zIndexRange={[20, 0]}
      pointerEvents="none"
    >
      {children}
    </Html>
  );
}
