import { useEffect, useMemo } from 'react';
import type { BufferGeometry } from 'three';
import { type GroundColors, groundMaterial } from './ground.ts';
import { giveBack } from './parts/materials.ts';
import { useQualityStep } from './scene-quality.ts';

interface GroundProps extends GroundColors {
  /** How high it lies. */
  height?: number;
  /** For round land. Other land passes a `shape` that already lies flat. */
  radius?: number;
  shape?: BufferGeometry;
}

/** A piece of land, painted where the machine is strong enough for it. */
export function Ground({
  height = 0,
  radius = 1,
  shape,
  color,
  patch,
  flowers: [first, second],
  fleck,
}: GroundProps) {
  const painted = useQualityStep().tier !== 'low';
  const material = useMemo(
    () => (painted ? groundMaterial({ color, patch, flowers: [first, second], fleck }) : undefined),
    [painted, color, patch, first, second, fleck],
  );
  useEffect(() => () => material?.dispose(), [material]);
  return (
    <mesh
      position-y={height}
      rotation-x={shape ? 0 : -Math.PI / 2}
      geometry={shape}
      material={material}
      receiveShadow
    >
      {!shape && <circleGeometry args={[radius, 56]} />}
      {!material && <meshStandardMaterial color={color} onBeforeCompile={giveBack} />}
    </mesh>
  );
}
