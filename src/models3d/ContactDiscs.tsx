import { type Ref, useLayoutEffect, useMemo, useRef } from 'react';
import { BufferAttribute, CircleGeometry, type Group, type InstancedMesh } from 'three';
import { placementOf } from './parts/leaves.ts';
import type { InstancePlace } from './parts/part.ts';

const SHADE = { color: '#2a1f5c', opacity: 0.34 };

/** A disc that fades out towards its rim. */
function softDisc(): CircleGeometry {
  const disc = new CircleGeometry(1, 24).rotateX(-Math.PI / 2);
  const count = disc.getAttribute('position').count;
  const colors = Array.from({ length: count }, (_, index) => [1, 1, 1, index === 0 ? 1 : 0]);
  disc.setAttribute('color', new BufferAttribute(new Float32Array(colors.flat()), 4));
  return disc;
}

/**
 * A soft shade under each thing, as wide as its `scale`: it holds things to the ground where there
 * are no shadows, and costs one draw call for all.
 */
export function ContactDiscs({ places }: { places: readonly InstancePlace[] }) {
  const discs = useRef<InstancedMesh>(null);
  const geometry = useMemo(softDisc, []);
  useLayoutEffect(() => () => geometry.dispose(), [geometry]);
  useLayoutEffect(() => {
    places.forEach((place, index) => void discs.current!.setMatrixAt(index, placementOf(place)));
    discs.current!.instanceMatrix.needsUpdate = true;
    discs.current!.computeBoundingSphere();
  }, [places]);
  return (
    <instancedMesh key={places.length} ref={discs} args={[geometry, undefined, places.length]}>
      <meshBasicMaterial vertexColors transparent depthWrite={false} {...SHADE} />
    </instancedMesh>
  );
}

const ROBOT = [{ at: [0, 0, 0], scale: 0.62 }] as const;

/** The shade under a robot. The caller moves it along with the robot. */
export const RobotShade = ({ ref }: { ref?: Ref<Group> }) => (
  <group ref={ref}>
    <ContactDiscs places={ROBOT} />
  </group>
);
