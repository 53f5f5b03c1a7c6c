import { FloatingGroup } from '../FloatingGroup.tsx';
import { Model } from '../parts/Model.tsx';
import type { PlacedProps } from '../parts/part.ts';
import { TREES } from './trees.ts';

interface TreeProps extends PlacedProps {
  /** 0 a fir, 1 a leafy tree, 2 a slim fir. */
  variant?: number;
}

/** A tree that breathes a little. */
export const Tree = ({ position, scale, variant = 0 }: TreeProps) => (
  <group position={position}>
    <FloatingGroup speed={1.4} rotationIntensity={0} floatIntensity={0.22}>
      <Model parts={TREES[variant] ?? TREES[0]!} scale={scale} />
    </FloatingGroup>
  </group>
);
