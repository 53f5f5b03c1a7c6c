import { useFrame } from '@react-three/fiber';
import { useRef } from 'react';
import type { Group } from 'three';
import { SceneLabel } from '../../../gamekit/SceneLabel.tsx';
import { FloatingGroup } from '../../../models3d/FloatingGroup.tsx';
import { Model } from '../../../models3d/parts/Model.tsx';
import { itemKindColor } from '../code-line-colors.ts';
import { TOKENS } from '../models/code-lines.ts';
import type { IslandItem } from '../state.ts';

const TOKEN_HEIGHT = 0.55;
const LOCKED_SIZE = 0.55;

/** A line of code that lies on the island; small and without its text while something holds it. */
export function CodeLineItem({ item }: { item: IslandItem }) {
  const { code, effect, pos, y, lockedIn } = item;
  const token = useRef<Group>(null);
  const color = itemKindColor(item);
  useFrame(({ clock: { elapsedTime: time } }) => {
    token.current!.rotation.y = 1.2 * time;
    token.current!.position.y = TOKEN_HEIGHT + 0.1 * Math.sin(2.2 * time + pos.x);
  });
  return (
    <group position={[pos.x, y, pos.z]}>
      <Model ref={token} parts={TOKENS[effect.kind]} scale={lockedIn ? LOCKED_SIZE : 1} />
      {!lockedIn && (
        <>
          <mesh rotation-x={-Math.PI / 2} position-y={0.03}>
            <circleGeometry args={[0.7, 32]} />
            <meshBasicMaterial
              color={color}
              transparent
              opacity={0.35}
              depthWrite={false}
              toneMapped={false}
            />
          </mesh>
          <FloatingGroup speed={2} rotationIntensity={0} floatIntensity={0.3}>
            <SceneLabel position={[0, 1.45, 0]}>
              <code
                dir="ltr"
                className="block rounded-xl border-3 bg-white/92 px-3 py-1 text-[22px] leading-tight font-semibold whitespace-nowrap text-slate-900"
                style={{ borderColor: color, boxShadow: `0 0 18px 2px ${color}` }}
              >
                {code}
              </code>
            </SceneLabel>
          </FloatingGroup>
        </>
      )}
    </group>
  );
}
