import { useFrame } from '@react-three/fiber';
import { useEffect, useMemo, useRef } from 'react';
import type { Mesh } from 'three';
import { Ground } from '../../../models3d/Ground.tsx';
import { fadingRing, type RingStop } from './rings.ts';

/** How far the beach reaches: a little beyond where the hero is held. */
const BEACH = 26;

const SAND = { color: '#ffe2ad', patch: '#fff0d0', flowers: ['#fff9ee', '#fda58a'] } as const;

const WET: readonly RingStop[] = [
  [BEACH - 4.6, '#d9a869', 0],
  [BEACH - 2.4, '#d9a869', 0.55],
  [BEACH + 0.4, '#c48f57', 0.9],
];
const SURF: readonly RingStop[] = [
  [BEACH - 0.5, '#ffffff', 0],
  [BEACH - 0.2, '#ffffff', 0.9],
  [BEACH + 0.5, '#ffffff', 0.8],
  [BEACH + 1.6, '#d8fbf6', 0],
];
/** Shallow and bright at the beach, deep further out. */
const WATER: readonly RingStop[] = [
  [BEACH - 1, '#a5f0e2'],
  [BEACH + 2, '#7fe5df'],
  [BEACH + 7, '#3cc8de'],
  [BEACH + 20, '#239fd4'],
  [6 * BEACH, '#2a93cc'],
];

interface RingProps {
  stops: readonly RingStop[];
  height: number;
  /** What is drawn first lies under the others. */
  order: number;
  /** How it moves, in seconds of the scene. */
  move?: (mesh: Mesh, time: number) => void;
}

function Ring({ stops, height, order, move }: RingProps) {
  const mesh = useRef<Mesh>(null);
  const geometry = useMemo(() => fadingRing(stops), [stops]);
  useEffect(() => () => geometry.dispose(), [geometry]);
  useFrame(({ clock }) => move?.(mesh.current!, clock.elapsedTime));
  return (
    <mesh ref={mesh} geometry={geometry} position-y={height} renderOrder={order}>
      <meshBasicMaterial vertexColors transparent depthWrite={false} toneMapped={false} />
    </mesh>
  );
}

const swell = (mesh: Mesh, time: number) => {
  mesh.position.y = -0.08 + 0.03 * Math.sin(0.8 * time);
};
/** The waves come up the beach and go back. */
const lap = (mesh: Mesh, time: number) => {
  const size = 1 + 0.009 * Math.sin(0.8 * time);
  mesh.scale.set(size, 1, size);
};

/** The round beach in its sea. Its sand is the ground that everything stands on. */
export const IslandSea = () => (
  <>
    <Ring stops={WATER} height={-0.08} order={-4} move={swell} />
    <Ground radius={BEACH} {...SAND} />
    <Ring stops={WET} height={0.01} order={-3} />
    <Ring stops={SURF} height={0.02} order={-2} move={lap} />
  </>
);
