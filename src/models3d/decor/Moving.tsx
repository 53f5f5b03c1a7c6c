import { type ThreeElements, useFrame } from '@react-three/fiber';
import { type ReactNode, useRef } from 'react';
import type { Group } from 'three';
import { FloatingGroup } from '../FloatingGroup.tsx';
import { Model } from '../parts/Model.tsx';
import type { Part, PlacedProps } from '../parts/part.ts';

/** How the moving pieces of the scenery move. Their angles follow the scene's clock. */

interface TurningProps extends Omit<ThreeElements['group'], 'children'> {
  parts: readonly Part[];
  /** Radians a second, anticlockwise as seen from the axis's positive end. */
  speed: number;
  axis?: 'y' | 'z';
}

/** A model that turns evenly. All that turn at one speed show the same side. */
export function Turning({ parts, speed, axis = 'y', ...group }: TurningProps) {
  const model = useRef<Group>(null);
  useFrame(({ clock }) => {
    model.current!.rotation[axis] = speed * clock.elapsedTime;
  });
  return <Model ref={model} parts={parts} {...group} />;
}

interface FloatingProps extends PlacedProps {
  speed: number;
  /** How far it tilts and how far it rises and sinks. */
  tilt?: number;
  rise: number;
  children: ReactNode;
}

/** Bobs about its place, equally far at any scale, and out of step with its neighbours. */
export const Floating = ({ position, scale, speed, tilt = 0, rise, children }: FloatingProps) => (
  <group position={position}>
    <FloatingGroup speed={speed} rotationIntensity={tilt} floatIntensity={rise}>
      <group scale={scale}>{children}</group>
    </FloatingGroup>
  </group>
);
