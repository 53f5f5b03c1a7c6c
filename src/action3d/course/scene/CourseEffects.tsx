import { useFrame } from '@react-three/fiber';
import { useMemo, useRef } from 'react';
import {
  Color,
  type Group,
  type InstancedMesh,
  type Mesh,
  type MeshBasicMaterial,
  Object3D,
} from 'three';
import { playCourseSound } from '../sounds.ts';
import type { CourseEvent, CourseRun } from '../state.ts';
import { between } from './between.ts';
import { addBurst, COURSE_PARTICLE_LIMIT, type Spark, stepSparks } from './sparks.ts';

/** Enough for a whole road of crates broken by one blow. */
const MOST_DEBRIS = 80;
const MOST_RINGS = 6;
const RING_SECONDS = 0.5;

type Ring = Extract<CourseEvent, { type: 'ring' }> & { age: number };

const one = new Object3D();
const paint = new Color();

/** What flies, flashes and sounds when something has happened. */
export function CourseEffects({ run }: { run: CourseRun }) {
  const cubes = useRef<InstancedMesh>(null);
  const circles = useRef<Group>(null);
  const { sparks, rings } = useMemo(() => ({ sparks: [] as Spark[], rings: [] as Ring[] }), []);

  useFrame((_, delta) => {
    const seconds = Math.min(0.05, delta);
    for (const event of run.events.splice(0)) {
      if (event.type === 'sound') playCourseSound(event.sound, event.step);
      else if (event.type === 'burst') addBurst(sparks, event);
      else rings.push({ ...event, age: 0 });
    }
    stepSparks(sparks, seconds, run.hero.floor);
    drawCubes(cubes.current!, run, sparks);
    for (const ring of rings) ring.age += seconds / RING_SECONDS;
    rings.splice(0, Math.max(0, rings.length - MOST_RINGS, rings.findLastIndex(isOver) + 1));
    circles.current!.children.forEach((circle, index) => {
      drawRing(circle as Mesh, rings[index]);
    });
  });

  return (
    <>
      <instancedMesh
        ref={cubes}
        args={[undefined, undefined, COURSE_PARTICLE_LIMIT + MOST_DEBRIS]}
        frustumCulled={false}
      >
        <boxGeometry />
        <meshBasicMaterial toneMapped={false} />
      </instancedMesh>
      <group ref={circles}>
        {Array.from({ length: MOST_RINGS }, (_, index) => (
          // biome-ignore lint/suspicious/noArrayIndexKey: they are all alike
          <mesh key={index} rotation-x={-Math.PI / 2} visible={false}>
            <ringGeometry args={[0.8, 1, 32]} />
            <meshBasicMaterial transparent depthWrite={false} toneMapped={false} />
          </mesh>
        ))}
      </group>
    </>
  );
}

const isOver = ({ age }: Ring) => age >= 1;

function drawCubes(mesh: InstancedMesh, run: CourseRun, sparks: readonly Spark[]): void {
  let count = 0;
  const draw = (size: number, color: string) => {
    one.scale.setScalar(size);
    one.updateMatrix();
    mesh.setMatrixAt(count, one.matrix);
    mesh.setColorAt(count, paint.set(color));
    count++;
  };
  for (const { x, y, z, age, life, size, color } of sparks) {
    one.position.set(x, y, z);
    one.rotation.set(6 * age, 4 * age, 0);
    draw(size * (1.3 - age / life), color);
  }
  for (const piece of run.debris.slice(-MOST_DEBRIS)) {
    const left = piece.until - run.time;
    one.position.copy(between(run, piece));
    one.rotation.set(5 * left, 3 * left, 0);
    // They shrink at the end, so that nothing vanishes at once.
    draw(piece.size * Math.min(1, 5 * left), piece.color);
  }
  mesh.count = count;
  mesh.instanceMatrix.needsUpdate = true;
  if (mesh.instanceColor) mesh.instanceColor.needsUpdate = true;
}

function drawRing(circle: Mesh, ring: Ring | undefined): void {
  circle.visible = ring !== undefined;
  if (!ring) return;
  const { x, y, z, age, size, color } = ring;
  circle.position.set(x, y + 0.06, z);
  circle.scale.setScalar(0.3 + age * size);
  const material = circle.material as MeshBasicMaterial;
  material.color.set(color);
  material.opacity = 1 - age;
}
