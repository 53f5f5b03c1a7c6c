import { useThree } from '@react-three/fiber';
import { useLayoutEffect, useRef } from 'react';
import { Color, type Group, type InstancedMesh } from 'three';
import { placementOf } from './leaves.ts';
import { materialsOf } from './materials.ts';
import { meshesOf } from './model-meshes.ts';
import type { InstancePlace, Part } from './part.ts';

interface ModelInstancesProps {
  /** As for `Model`: the same list at every render. */
  parts: readonly Part[];
  places: readonly InstancePlace[];
  castShadow?: boolean;
  receiveShadow?: boolean;
}

/** The same model many times, drawn as if it were one. */
export function ModelInstances({
  parts,
  places,
  castShadow = true,
  receiveShadow = false,
}: ModelInstancesProps) {
  const renderer = useThree((state) => state.gl);
  const materials = materialsOf(renderer);
  const { layers, use } = meshesOf(renderer, parts);
  const group = useRef<Group>(null);
  useLayoutEffect(use, [use]);
  useLayoutEffect(() => {
    for (const mesh of group.current!.children as InstancedMesh[]) placeAll(mesh, places);
  }, [places]);
  return (
    <group ref={group}>
      {layers.map(([layer, geometry]) => (
        <instancedMesh
          // A mesh has a fixed number of places, so another number needs a new mesh.
          key={`${layer} ${places.length}`}
          args={[geometry, materials[layer], places.length]}
          castShadow={castShadow}
          receiveShadow={receiveShadow}
        />
      ))}
    </group>
  );
}

function placeAll(mesh: InstancedMesh, places: readonly InstancePlace[]): void {
  places.forEach((place, index) => {
    mesh.setMatrixAt(index, placementOf(place));
    if (place.color !== undefined) mesh.setColorAt(index, new Color(place.color));
  });
  mesh.instanceMatrix.needsUpdate = true;
  if (mesh.instanceColor) mesh.instanceColor.needsUpdate = true;
  mesh.computeBoundingSphere();
}
