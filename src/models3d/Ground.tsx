import { useEffect, useMemo } from 'react';
import { type GroundColors, groundMaterial } from './ground.ts';
import { giveBack } from './parts/materials.ts';
import { useQualityStep } from './scene-quality.ts';

interface GroundProps extends GroundColors {
  /** How high it lies. */
  height?: number;
  radius: number;
}

/** A round piece of land, painted where the machine is strong enough for it. */
export function Ground({
  height = 0,
  radius,
  color,
  patch,
  flowers: [first, second],
}: GroundProps) {
  const painted = useQualityStep().tier !== 'low';
  const material = useMemo(
    () => (painted ? groundMaterial({ color, patch, flowers: [first, second] }) : undefined),
    [painted, color, patch, first, second],
  );
  useEffect(() => () => material?.dispose(), [material]);
  return (
    <mesh position-y={height} rotation-x={-Math.PI / 2} material={material} receiveShadow>
      <circleGeometry args={[radius, 56]} />
      {!material && <meshStandardMaterial color={color} onBeforeCompile={giveBack} />}
    </mesh>
  );
}
