import { useFrame } from '@react-three/fiber';
import { useMemo, useRef } from 'react';
import type { Group, Mesh, MeshBasicMaterial, MeshStandardMaterial } from 'three';
import { createHeroAnim } from '../../../models3d/hero/anim.ts';
import { HeroModel } from '../../../models3d/hero/HeroModel.tsx';
import { DEFAULT_HERO_LOOK } from '../../../models3d/hero/look.ts';
import { Model } from '../../../models3d/parts/Model.tsx';
import { ACCENT } from '../colors.ts';
import { MARKER, PADDLE } from '../models/keeper.ts';
import { ARENA_HALF, PADDLE_DEPTH, RECOIL_SECONDS } from '../rules.ts';
import type { Side } from '../sides.ts';
import type { CrashState } from '../state.ts';

/** How long the ring of a turbo takes to widen. */
const RING_SECONDS = 0.3;
const FULL_RUN = 8;

interface KeeperModelProps {
  /** The game as it is now. */
  st: () => CrashState;
  side: Side;
  color: string;
  /** Whether it is the player's own keeper. */
  human: boolean;
}

/** A keeper on its paddle. Within its side's frame x is its right, and the arena lies at -z. */
export function KeeperModel({ st, side, color, human }: KeeperModelProps) {
  const anim = useRef(createHeroAnim());
  const look = useMemo(() => ({ ...DEFAULT_HERO_LOOK, body: color, heart: color }), [color]);
  const place = useRef<Group>(null);
  const paddle = useRef<Group>(null);
  const band = useRef<MeshStandardMaterial>(null);
  const bumper = useRef<MeshStandardMaterial>(null);
  const ring = useRef<Mesh<never, MeshBasicMaterial>>(null);

  useFrame((_, dt) => {
    const { t, vt, alive, recoil, hitFlash, kick } = st().keepers[side]!;
    place.current!.visible = alive;
    place.current!.position.x = t;
    // A hit throws it back towards its goal and up.
    const thrown = recoil > 0 ? Math.sin((recoil / RECOIL_SECONDS) * Math.PI) : 0;
    const behindFace = (PADDLE_DEPTH / 2) * (1 - thrown);
    paddle.current!.position.set(0, 0.25 * thrown, ARENA_HALF - behindFace);
    paddle.current!.rotation.x = 0.35 * thrown;
    Object.assign(anim.current, {
      // It faces the middle of the arena.
      yaw: Math.PI + Math.atan2(t, ARENA_HALF),
      squash: 1 - 0.25 * thrown,
      run: Math.min(1, Math.abs(vt) / FULL_RUN),
      t: anim.current.t + dt,
    });
    band.current!.emissiveIntensity = 0.7 + 3 * hitFlash;
    bumper.current!.emissiveIntensity = 0.5 + 3 * hitFlash;
    const left = kick / RING_SECONDS;
    ring.current!.visible = kick > 0;
    ring.current!.scale.setScalar(0.4 + (1 - left) * 4.8);
    ring.current!.material.opacity = 0.8 * left;
  });

  return (
    <group rotation-y={(side * Math.PI) / 2}>
      <group ref={place}>
        <group ref={paddle}>
          <Model parts={PADDLE} />
          <mesh position={[0, 0.62, 0]}>
            <boxGeometry args={[3.46, 0.14, 1.86]} />
            <meshStandardMaterial ref={band} color={color} emissive={color} />
          </mesh>
          <mesh position={[0, 0.45, -0.85]}>
            <boxGeometry args={[3.7, 0.6, 0.3]} />
            <meshStandardMaterial ref={bumper} color={color} emissive={color} />
          </mesh>
          <mesh position={[0, 0.04, 0]} rotation-x={-Math.PI / 2}>
            <planeGeometry args={[4, 2.4]} />
            <meshBasicMaterial transparent opacity={0.22} depthWrite={false} color={ACCENT} />
          </mesh>
          <group position-y={0.86} scale={0.85}>
            <HeroModel look={look} anim={anim} />
          </group>
          {human && <Model parts={MARKER} castShadow={false} />}
        </group>
        <mesh
          ref={ring}
          position={[0, 0.3, ARENA_HALF - PADDLE_DEPTH / 2]}
          rotation-x={-Math.PI / 2}
        >
          <ringGeometry args={[0.85, 1, 40]} />
          <meshBasicMaterial transparent depthWrite={false} color={ACCENT} />
        </mesh>
      </group>
    </group>
  );
}
