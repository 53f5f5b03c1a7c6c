import { useFrame } from '@react-three/fiber';
import { useRef } from 'react';
import type { Group, Mesh, MeshBasicMaterial } from 'three';
import { type PuzzleRobotAnim, shareOf } from '../robot-anim.ts';

const POOL = [0, 1, 2, 3, 4, 5];
const PUFF_MS = 420;
const OPACITY = 0.5;

/** A ring of dust wherever the robot lands. */
export function LandingPuffs({ anim }: { anim: PuzzleRobotAnim }) {
  const rings = useRef<Group>(null);
  const last = useRef({ landing: 0, ring: 0 });
  const starts = useRef(POOL.map(() => 0));
  useFrame(() => {
    const now = performance.now();
    const { x, z, t } = anim.landAt;
    if (t > 0 && t !== last.current.landing) {
      const ring = (last.current.ring + 1) % POOL.length;
      last.current = { landing: t, ring };
      starts.current[ring] = now;
      rings.current!.children[ring]!.position.set(x, 0.03, z);
    }
    for (const [index, start] of starts.current.entries()) {
      const ring = rings.current!.children[index] as Mesh;
      const share = shareOf(start, PUFF_MS, now);
      ring.visible = start > 0 && share < 1;
      ring.scale.setScalar(0.3 + 0.7 * share);
      (ring.material as MeshBasicMaterial).opacity = OPACITY * (1 - share);
    }
  });
  return (
    <group ref={rings}>
      {POOL.map((index) => (
        <mesh key={index} rotation-x={-Math.PI / 2} visible={false}>
          <ringGeometry args={[0.28, 0.42, 20]} />
          <meshBasicMaterial color="#e9dcc2" transparent depthWrite={false} />
        </mesh>
      ))}
    </group>
  );
}
