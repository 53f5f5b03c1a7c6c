import { useFrame } from '@react-three/fiber';
import { useRef, useState } from 'react';
import type { Group, Object3D } from 'three';
import { Model, modelOf } from '../parts/Model.tsx';
import { MovingInstances } from '../parts/MovingInstances.tsx';
import type { PlacedProps } from '../parts/part.ts';
import { bubbleHeight, bubbleSize, makeBubbles } from './bubbles.ts';
import { ANEMONE_CROWN, ANEMONE_FOOT, BUBBLE, CORAL, FROND, FRONDS, SHIPWRECK } from './sea.ts';

export const Coral = modelOf(CORAL);
export const Shipwreck = modelOf(SHIPWRECK);

/** A random phase, kept from the first render on, so that neighbours move out of step. */
const usePhase = () => useState(() => 2 * Math.PI * Math.random())[0];

export function Seaweed({ position, scale }: PlacedProps) {
  const phase = usePhase();
  const sway = (frond: Object3D, index: number, time: number) => {
    const { at, scale: size } = FRONDS[index]!;
    frond.position.set(...at!);
    frond.scale.set(...(size as [number, number, number]));
    frond.rotation.set(
      0.08 * Math.cos(0.9 * time + phase + 0.5 * index),
      0,
      0.18 * Math.sin(1.2 * time + phase + 0.8 * index),
    );
  };
  return (
    <group position={position} scale={scale}>
      <MovingInstances parts={FROND} places={FRONDS} pose={sway} />
    </group>
  );
}

export function BubbleColumn({ position, scale }: PlacedProps) {
  const [bubbles] = useState(() => makeBubbles());
  const [places] = useState(() =>
    bubbles.map(({ x, start, z, radius }) => ({ at: [x, start, z], scale: radius }) as const),
  );
  const rise = (one: Object3D, index: number, time: number) => {
    const bubble = bubbles[index]!;
    const height = bubbleHeight(bubble, time);
    one.position.set(bubble.x + 0.06 * Math.sin(2 * time + index), height, bubble.z);
    one.scale.setScalar(bubble.radius * bubbleSize(height));
    one.rotation.set(0, 0, 0);
  };
  return (
    <group position={position} scale={scale}>
      <MovingInstances parts={BUBBLE} places={places} pose={rise} castShadow={false} />
    </group>
  );
}

/** Its arms breathe. */
export function Anemone({ position, scale }: PlacedProps) {
  const phase = usePhase();
  const crown = useRef<Group>(null);
  useFrame(({ clock }) => {
    const time = clock.elapsedTime + phase;
    crown.current!.rotation.y = 0.15 * Math.sin(0.7 * time);
    crown.current!.scale.setScalar(1 + 0.04 * Math.sin(1.6 * time));
  });
  return (
    <group position={position} scale={scale}>
      <Model parts={ANEMONE_FOOT} />
      <Model ref={crown} parts={ANEMONE_CROWN} position-y={0.4} />
    </group>
  );
}
