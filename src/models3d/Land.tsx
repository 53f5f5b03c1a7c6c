import { useEffect, useMemo } from 'react';
import { type CoastPoint, landWithin } from './coast.ts';
import { Ground } from './Ground.tsx';
import type { GroundColors } from './ground.ts';
import { giveBack } from './parts/materials.ts';

interface LandProps {
  /** The same list at every render. */
  coast: readonly CoastPoint[];
  colors: GroundColors;
  height: number;
}

/** A painted land with its shore. */
export function Land({ coast, colors, height }: LandProps) {
  const { land, shore } = useMemo(() => landWithin(coast, colors), [coast, colors]);
  useEffect(
    () => () => {
      land.dispose();
      shore.dispose();
    },
    [land, shore],
  );
  return (
    <group position-y={height}>
      <Ground shape={land} {...colors} />
      <mesh geometry={shore} receiveShadow>
        <meshStandardMaterial vertexColors transparent onBeforeCompile={giveBack} />
      </mesh>
    </group>
  );
}
