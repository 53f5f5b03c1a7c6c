import { useFrame } from '@react-three/fiber';
import { useRef } from 'react';
import type { Group } from 'three';
import { Model, modelOf } from '../parts/Model.tsx';
import type { PlacedProps } from '../parts/part.ts';
import { Floating, Turning } from './Moving.tsx';
import {
  BLOCK_TOWER,
  PINWHEEL,
  PINWHEEL_AT,
  SPINNING_TOP,
  TEDDY_BEAR,
  TOY_BLOCKS,
  TOY_TRAIN,
} from './toyland.ts';

export const ToyBlocks = modelOf(TOY_BLOCKS);
export const ToyTrain = modelOf(TOY_TRAIN);
export const TeddyBear = modelOf(TEDDY_BEAR);

/** Wobbles while it spins. */
export function SpinningTop({ position, scale }: PlacedProps) {
  const top = useRef<Group>(null);
  useFrame(({ clock }) => {
    top.current!.rotation.y = 3 * clock.elapsedTime;
    top.current!.rotation.z = 0.06 * Math.sin(1.3 * clock.elapsedTime);
  });
  return (
    <group position={position} scale={scale}>
      <Model ref={top} parts={SPINNING_TOP} />
    </group>
  );
}

export const BlockTower = (props: PlacedProps) => (
  <Floating speed={1.4} rise={0.22} {...props}>
    <Model parts={BLOCK_TOWER} />
    <Turning parts={PINWHEEL} axis="z" speed={1.6} position={PINWHEEL_AT} />
  </Floating>
);
