import { useFrame } from '@react-three/fiber';
import { useMemo, useRef, useState } from 'react';
import type { Group } from 'three';
import { createHeroAnim } from '../../../models3d/hero/anim.ts';
import { HeroModel } from '../../../models3d/hero/HeroModel.tsx';
import { DEFAULT_HERO_LOOK } from '../../../models3d/hero/look.ts';
import { Model } from '../../../models3d/parts/Model.tsx';
import type { Position } from '../../teams/grid.ts';
import { placeOf, RING_HEIGHT, STAND_HEIGHT, standParts } from './board-parts.ts';

/** Cells a second. */
const GLIDE = 6;
/** How fast a robot that has arrived turns to face the players: the share of the turn a second. */
const LOOK_BACK = 6;

interface PieceProps {
  cell: Position;
  size: number;
  scale: number;
  color: string;
  isActive: boolean;
  isMoving: boolean;
}

/** A player's robot on its stand. */
export function Piece3D({ cell, size, scale, color, isActive, isMoving }: PieceProps) {
  const look = useMemo(() => ({ ...DEFAULT_HERO_LOOK, body: color, heart: color }), [color]);
  const stand = useMemo(() => standParts(color), [color]);
  const anim = useRef(createHeroAnim());
  const piece = useRef<Group>(null);
  const [start] = useState(() => placeOf(cell, size));
  useFrame(({ camera }, dt) => {
    if (!piece.current) return;
    const { position } = piece.current;
    const [x, , z] = placeOf(cell, size);
    const [dx, dz] = [x - position.x, z - position.z];
    const left = Math.hypot(dx, dz);
    const isOnWay = left > 0.01;
    if (isOnWay) {
      const share = Math.min(1, (GLIDE * dt) / left);
      position.x += dx * share;
      position.z += dz * share;
      anim.current.yaw = Math.atan2(dx, dz);
    } else {
      // Faces the lower edge of the picture, wherever the camera is.
      const [upX = 0, , upZ = 0] = camera.matrixWorld.elements.slice(4, 7);
      const turn = Math.atan2(-upX, -upZ) - anim.current.yaw;
      const shortest = Math.atan2(Math.sin(turn), Math.cos(turn));
      anim.current.yaw += shortest * Math.min(1, LOOK_BACK * dt);
    }
    anim.current.run = isOnWay ? 1 : 0;
    anim.current.t += dt;
  });
  return (
    <group ref={piece} position={start}>
      <Model parts={stand} />
      <group scale={scale} position-y={STAND_HEIGHT}>
        <HeroModel look={look} anim={anim} />
        {isActive && (
          <mesh rotation-x={-Math.PI / 2} position-y={(RING_HEIGHT - STAND_HEIGHT) / scale}>
            <ringGeometry args={[0.85, 1.1, 40]} />
            <meshBasicMaterial
              color={color}
              transparent
              opacity={isMoving ? 0.9 : 0.6}
              toneMapped={false}
            />
          </mesh>
        )}
      </group>
    </group>
  );
}
