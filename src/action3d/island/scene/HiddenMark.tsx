import { useFrame } from '@react-three/fiber';
import { useRef } from 'react';
import { GreaterDepth, type Mesh } from 'three';
import type { IslandHero } from '../state.ts';

/** The middle of the robot, and a place so far towards the camera that the robot isn't before it. */
const MIDDLE = 0.6;
const BEFORE = 1;

/** Shows where the robot is, but only on what hides it: behind the cliff a child would else lose it. */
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
