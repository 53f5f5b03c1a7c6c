import { useFrame } from '@react-three/fiber';
import { useLayoutEffect, useRef } from 'react';
import { Color, type InstancedMesh, Object3D } from 'three';
import type { GridPos } from '../../../engine/world-config.ts';
import { type PuzzleRobotAnim, robotBoardPosition } from '../robot-anim.ts';

export const TRAIL_PARTICLES = 42;

const LIFE_MS = 900;
const PAUSE_MS = 40;
const SIZE = 0.11;

interface Spark {
  x: number;
  y: number;
  z: number;
  /** By `performance.now()`. */
  born: number;
}

const carrier = new Object3D();

const around = (middle: number, reach: number) => middle + (2 * Math.random() - 1) * reach;

interface SparkleTrailProps {
  anim: PuzzleRobotAnim;
  /** The middle of the board (`boardHalf`). */
  half: GridPos;
}

/** Sparks in all colours of the rainbow that the robot leaves behind on its way. */
export function SparkleTrail({ anim, half }: SparkleTrailProps) {
  const mesh = useRef<InstancedMesh>(null);
  const trail = useRef({ next: 0, last: 0, sparks: [] as Spark[] });
  useLayoutEffect(() => {
    for (let index = 0; index < TRAIL_PARTICLES; index++) {
      mesh.current!.setColorAt(index, new Color().setHSL(index / TRAIL_PARTICLES, 0.9, 0.62));
    }
  }, []);
  useFrame(() => {
    const now = performance.now();
    const { sparks, next, last } = trail.current;
    const { x, z, moving } = robotBoardPosition(anim, half, now);
    if (moving && now - last >= PAUSE_MS) {
      sparks[next] = {
        x: around(x, 0.125),
        y: around(0.325, 0.175),
        z: around(z, 0.125),
        born: now,
      };
      trail.current = { sparks, next: (next + 1) % TRAIL_PARTICLES, last: now };
    }
    for (let index = 0; index < TRAIL_PARTICLES; index++) {
      const spark = sparks[index];
      const age = spark ? Math.min(1, (now - spark.born) / LIFE_MS) : 1;
      if (spark) carrier.position.set(spark.x, spark.y + 0.5 * age, spark.z);
      carrier.rotation.y = 6 * age;
      carrier.scale.setScalar((1 - age) * SIZE);
      carrier.updateMatrix();
      mesh.current!.setMatrixAt(index, carrier.matrix);
    }
    mesh.current!.instanceMatrix.needsUpdate = true;
  });
  return (
    <instancedMesh ref={mesh} args={[undefined, undefined, TRAIL_PARTICLES]} frustumCulled={false}>
      <octahedronGeometry />
      <meshBasicMaterial toneMapped={false} />
    </instancedMesh>
  );
}
