import { useFrame } from '@react-three/fiber';
import { type ReactNode, useMemo, useRef } from 'react';
import { type Group, type InstancedMesh, Vector3 } from 'three';
import { useReducedMotion } from '../../../kit/window-shape.ts';
import { placementOf } from '../../../models3d/parts/leaves.ts';
import type { InstancePlace } from '../../../models3d/parts/part.ts';
import { useNoSoftShadow } from '../../../models3d/use-no-soft-shadow.ts';

/** Things below this are in the way: 0 is beside the board's middle, -1 straight in front of it. */
const BEFORE = -0.12;
const SHRINK_SECONDS = 0.35;
/** Not 0: a thing without any size has no sides that could be lit. */
const NOTHING = 1e-4;

const ahead = new Vector3();

interface GivingWayProps {
  /** The places of the instances in `children`; the same list at every render. */
  places: readonly InstancePlace[];
  children: ReactNode;
}

/** Shrinks away whatever comes between the camera and the board, until it is out of the way. */
export function GivingWay({ places, children }: GivingWayProps) {
  const group = useRef<Group>(null);
  const isStill = useReducedMotion();
  /** The share of its size that each thing has; undefined until the first frame. */
  const shares = useMemo(() => places.map((): number | undefined => undefined), [places]);
  useNoSoftShadow(group);
  useFrame(({ camera }, delta) => {
    camera.getWorldDirection(ahead);
    let isChanged = false;
    places.forEach(({ at }, index) => {
      const [x, , z] = at!;
      const isInWay = (x * ahead.x + z * ahead.z) / Math.hypot(x, z) < BEFORE;
      const goal = isInWay ? 0 : 1;
      const share = shares[index];
      if (share === goal) return;
      const step = isStill ? 1 : delta / SHRINK_SECONDS;
      const next = share === undefined ? goal : share + (isInWay ? -step : step);
      shares[index] = Math.min(1, Math.max(0, next));
      isChanged = true;
    });
    if (!isChanged) return;
    group.current!.traverse((child) => {
      const mesh = child as InstancedMesh;
      if (mesh.isInstancedMesh) placeShares(mesh, places, shares);
    });
  });
  return <group ref={group}>{children}</group>;
}

function placeShares(
  mesh: InstancedMesh,
  places: readonly InstancePlace[],
  shares: readonly (number | undefined)[],
): void {
  places.forEach((place, index) => {
    const scale = Math.max(NOTHING, Number(place.scale) * shares[index]!);
    mesh.setMatrixAt(index, placementOf({ ...place, scale }));
  });
  mesh.instanceMatrix.needsUpdate = true;
}
