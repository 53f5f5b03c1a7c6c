import { type ThreeElements, useThree } from '@react-three/fiber';
import { useLayoutEffect } from 'react';
import { materialsOf } from './materials.ts';
import { meshesOf } from './model-meshes.ts';
import type { Part, PlacedProps } from './part.ts';

interface ModelProps extends Omit<ThreeElements['group'], 'children'> {
  /** The table of its parts. It is merged once, so it must be the same list at every render. */
  parts: readonly Part[];
  /** Lights up the parts that have `aglow`. */
  glow?: boolean;
}

/** Draws a table of parts as one mesh, with one more for its metal and one for its clear parts. */
export function Model({
  parts,
  glow = false,
  castShadow = true,
  receiveShadow = false,
  ...group
}: ModelProps) {
  const renderer = useThree((state) => state.gl);
  const materials = materialsOf(renderer);
  const { layers, use } = meshesOf(renderer, parts);
  useLayoutEffect(use, [use]);
  return (
    <group {...group}>
      {layers.map(([layer, geometry]) => (
        <mesh
          key={layer}
          geometry={geometry}
          material={glow && layer === 'solid' ? materials.aglow : materials[layer]}
          castShadow={castShadow}
          receiveShadow={receiveShadow}
        />
      ))}
    </group>
  );
}

/** Makes a component of a model that doesn't move. */
export const modelOf =
  (parts: readonly Part[]) =>
  ({ position, scale }: PlacedProps) => <Model parts={parts} position={position} scale={scale} />;
