import { useEffect, useMemo } from 'react';
import { BufferAttribute, CylinderGeometry, DoubleSide } from 'three';

const HEIGHT = 3.4;

/** Bright at its foot, gone at its top. */
function column(): CylinderGeometry {
  const tube = new CylinderGeometry(1, 1, HEIGHT, 28, 1, true).translate(0, HEIGHT / 2, 0);
  const position = tube.getAttribute('position');
  const colors = Array.from({ length: position.count }, (_, index) => [
    1,
    1,
    1,
    position.getY(index) > 0 ? 0 : 1,
  ]);
  tube.setAttribute('color', new BufferAttribute(new Float32Array(colors.flat()), 4));
  return tube;
}

const LIGHT = { transparent: true, depthWrite: false, toneMapped: false } as const;

interface GoalLightProps {
  at: { readonly x: number; readonly z: number };
  /** The radius of the column. */
  width?: number;
}

/** Only the place to go to next stands in a column of light. */
export function GoalLight({ at, width = 0.8 }: GoalLightProps) {
  const geometry = useMemo(column, []);
  useEffect(() => () => geometry.dispose(), [geometry]);
  return (
    <group position={[at.x, 0.03, at.z]}>
      <mesh geometry={geometry} scale={[width, 1, width]}>
        <meshBasicMaterial
          {...LIGHT}
          color="#fff3b0"
          vertexColors
          opacity={0.4}
          side={DoubleSide}
        />
      </mesh>
      <mesh rotation-x={-Math.PI / 2}>
        <ringGeometry args={[width, width + 0.14, 40]} />
        <meshBasicMaterial {...LIGHT} color="#ffffff" opacity={0.9} />
      </mesh>
    </group>
  );
}
