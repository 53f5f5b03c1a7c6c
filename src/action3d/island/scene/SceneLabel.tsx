import { Html } from '@react-three/drei';
import { useThree } from '@react-three/fiber';
import { type ReactNode, useMemo } from 'react';
import type { Triple } from '../../../models3d/parts/part.ts';

/** A text that stands at a place of the scene and faces whoever looks; smaller from afar. */
export function SceneLabel({ position, children }: { position: Triple; children: ReactNode }) {
  const frame = useThree((state) => state.gl.domElement.parentElement!);
  // Left to itself the label moves to another place while it is made, and loses its text on the way.
  const portal = useMemo(() => ({ current: frame }), [frame]);
  return (
    <Html
      portal={portal}
      position={position}
      center
      distanceFactor={9}
      zIndexRange={[20, 0]}
      pointerEvents="none"
    >
      {children}
    </Html>
  );
}
