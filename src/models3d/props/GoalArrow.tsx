import { useFrame } from '@react-three/fiber';
import { useMemo, useRef } from 'react';
import type { Group } from 'three';
import { Model } from '../parts/Model.tsx';
import type { Triple } from '../parts/part.ts';
import { goalArrow } from './props.ts';

/** Points down at what to reach or take next. */
export function GoalArrow({ position, color = '#fde047' }: { position?: Triple; color?: string }) {
  const arrow = useRef<Group>(null);
  const parts = useMemo(() => goalArrow(color), [color]);
  useFrame(({ clock }) => {
    arrow.current!.position.y = 0.22 * Math.abs(Math.sin(2.6 * clock.elapsedTime));
    arrow.current!.rotation.y = 1.8 * clock.elapsedTime;
  });
  return (
    <group position={position}>
      <Model ref={arrow} parts={parts} castShadow={false} />
    </group>
  );
}
