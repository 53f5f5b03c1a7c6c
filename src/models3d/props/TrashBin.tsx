import { useFrame } from '@react-three/fiber';
import { useRef } from 'react';
import type { Group } from 'three';
import { Model } from '../parts/Model.tsx';
import type { PlacedProps } from '../parts/part.ts';
import { binWobble } from './bin-wobble.ts';
import { TRASH_BIN } from './props.ts';

/** Shakes when it is filled. */
export function TrashBin({ position, scale, filled = false }: PlacedProps & { filled?: boolean }) {
  const bin = useRef<Group>(null);
  /** When it was filled, by the scene's clock; none while it is empty. */
  const filledAt = useRef<number | undefined>(undefined);
  useFrame(({ clock }) => {
    filledAt.current = filled ? (filledAt.current ?? clock.elapsedTime) : undefined;
    const age = clock.elapsedTime - (filledAt.current ?? Number.NEGATIVE_INFINITY);
    const wobble = binWobble(age);
    bin.current!.scale.set(...wobble.scale);
    bin.current!.rotation.z = wobble.tilt;
  });
  return (
    <group position={position} scale={scale}>
      <Model ref={bin} parts={TRASH_BIN} />
    </group>
  );
}
