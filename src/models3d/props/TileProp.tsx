import type { ReactNode } from 'react';
import type { Triple } from '../parts/part.ts';
import { Bush, CrystalCluster, House, Mushroom, Rock, Wall, WaterTile } from './Props.tsx';
import { Tree } from './Tree.tsx';

type Draw = (seed: number, at: (height: number) => Triple) => ReactNode;

/** What stands on a map's cell, by its kind; the seed varies shape and size. */
const KINDS: Readonly<Record<string, Draw>> = {
  tree: (seed, at) => <Tree position={at(0)} variant={seed % 3} scale={1 + 0.1 * (seed % 4)} />,
  rock: (seed, at) => <Rock position={at(0.1)} scale={0.85 + 0.22 * (seed % 3)} />,
  wall: (_, at) => <Wall position={at(0)} />,
  // Its surface just above the board: higher, it would be a blue wall.
  water: (_, at) => <WaterTile position={at(-0.16)} />,
  bush: (seed, at) => <Bush position={at(0)} scale={0.95 + 0.12 * (seed % 3)} />,
  crystal: (seed, at) => <CrystalCluster position={at(0.05)} scale={0.9 + 0.2 * (seed % 2)} />,
  mushroom: (seed, at) => <Mushroom position={at(0)} scale={0.9 + 0.15 * (seed % 3)} />,
  // As large as its cell: the robot passes close by.
  house: (_, at) => <House position={at(0)} scale={0.85} />,
};

interface TilePropProps {
  kind: string;
  position: Triple;
  /** A whole number, not below 0. */
  seed?: number;
}

/** The prop of one cell; nothing for a kind that has none. */
export const TileProp = ({ kind, position: [x, y, z], seed = 0 }: TilePropProps) =>
  Object.hasOwn(KINDS, kind) ? KINDS[kind]!(seed, (height) => [x, y + height, z]) : null;
