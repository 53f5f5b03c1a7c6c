import { useFrame } from '@react-three/fiber';
import { useRef } from 'react';
import { GreaterDepth, type Mesh } from 'three';
import type { IslandHero } from '../state.ts';

/** The robot's middle, and how far in front the mark is, so that it never shows on the robot. */
const MIDDLE = 0.6;
const BEFORE = 1;

/** Marks the robot's place on whatever hides it: a child would lose it behind the cliff. */
export function HiddenMark({ hero }: { hero: IslandHero }) {
  const mark = useRef<Mesh>(null);
  useFrame(({ camera }) => {
    const { position, quaternion } = mark.current!;
    position.set(hero.x, hero.y + MIDDLE, hero.z);
    const away = position.distanceTo(camera.position);
    position.lerp(camera.position, BEFORE / away);
    quaternion.copy(camera.quaternion);
  });
  return (
    <mesh ref={mark} renderOrder={1}>
      <circleGeometry args={[0.5, 32]} />
      <meshBasicMaterial
        color="#22d3ee"
        transparent
        opacity={0.75}
        depthFunc={GreaterDepth}
        depthWrite={false}
        toneMapped={false}
        fog={false}
      />
    </mesh>
  );
}
