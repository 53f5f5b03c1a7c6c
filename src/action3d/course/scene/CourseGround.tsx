import { useFrame } from '@react-three/fiber';
import { createContext, type ReactNode, use, useEffect, useMemo, useRef } from 'react';
import { type Group, MeshStandardMaterial } from 'three';
import { Ground } from '../../../models3d/Ground.tsx';
import type { GroundColors } from '../../../models3d/ground.ts';
import { Model } from '../../../models3d/parts/Model.tsx';
import { giveBack } from '../../../models3d/parts/materials.ts';
import { WORLDS } from '../../../models3d/worlds.ts';
import { type CourseDef, itemsOf } from '../level-record.ts';
import { ENGINE, slab } from '../models/track.ts';
import { PLATFORM, VERGE } from '../rules/track.ts';
import type { CourseRun, MovingPlatform } from '../state.ts';
import { between } from './between.ts';
import { type Floor, floorGeometry, tileTexture } from './tiles.ts';

/** How far the tiles lie above the slab, or they would flicker. */
const ABOVE = 0.012;

/** What grows beside the road. */
const LAWNS: Readonly<Record<string, GroundColors>> = {
  'barrel-valley': WORLDS.scrap.ground,
  'cloud-peak': {
    color: '#dfe9fb',
    patch: '#f7fbff',
    flowers: ['#ffffff', '#ffd6e8'],
    fleck: 'dot',
  },
};

const Tiles = createContext<MeshStandardMaterial | null>(null);

function useGeometry(floors: readonly Floor[]) {
  const geometry = useMemo(() => floorGeometry(floors), [floors]);
  useEffect(() => () => geometry.dispose(), [geometry]);
  return geometry;
}

const Tiled = ({ floors }: { floors: readonly Floor[] }) => (
  <mesh geometry={useGeometry(floors)} material={use(Tiles)!} receiveShadow />
);

function TileMaterial({ children }: { children: ReactNode }) {
  const material = useMemo(() => {
    const tiles = new MeshStandardMaterial({ map: tileTexture(), roughness: 0.85 });
    tiles.onBeforeCompile = giveBack;
    return tiles;
  }, []);
  useEffect(
    () => () => {
      material.map?.dispose();
      material.dispose();
    },
    [material],
  );
  return <Tiles value={material}>{children}</Tiles>;
}

const roadsOf = (level: CourseDef): Floor[] =>
  itemsOf(level, 'ground').map(({ z, l, w = 8, y = 0 }) => ({ x: 0, y: y + ABOVE, z, w, l }));

const slabsOf = (level: CourseDef): Floor[] =>
  itemsOf(level, 'platform').flatMap(({ x, y, z, w = PLATFORM.side, l = PLATFORM.side, move }) =>
    move ? [] : [{ x, y: y + ABOVE, z, w: w - 0.12, l: l - 0.12 }],
  );

const vergesOf = (level: CourseDef): Floor[] =>
  itemsOf(level, 'ground').flatMap(({ z, l, w = 8, y = 0 }) =>
    [-1, 1].map((side) => ({
      x: side * (w / 2 + 0.24 + VERGE / 2 - 0.12),
      y: y - 0.03,
      z,
      w: VERGE - 0.24,
      l,
    })),
  );

/** All that is walked on. */
export function CourseGround({ run }: { run: CourseRun }) {
  const { level, track } = run;
  const tiled = useMemo(() => [...roadsOf(level), ...slabsOf(level)], [level]);
  const verges = useGeometry(useMemo(() => vergesOf(level), [level]));
  return (
    <TileMaterial>
      <Tiled floors={tiled} />
      <Ground shape={verges} {...(LAWNS[level.id] ?? WORLDS.forest.ground)} />
      {track.platforms.map((platform) => (
        <CoursePlatform key={platform.item.z} run={run} platform={platform} />
      ))}
    </TileMaterial>
  );
}

interface CoursePlatformProps {
  run: CourseRun;
  platform: MovingPlatform;
}

function CoursePlatform({ run, platform }: CoursePlatformProps) {
  const { w = PLATFORM.side, l = PLATFORM.side } = platform.item;
  const group = useRef<Group>(null);
  const parts = useMemo(() => [...slab(w, l), ...ENGINE], [w, l]);
  const floors = useMemo(() => [{ x: 0, y: ABOVE, z: 0, w: w - 0.12, l: l - 0.12 }], [w, l]);
  useFrame(() => {
    group.current!.position.copy(between(run, platform));
  });
  return (
    <group ref={group}>
      <Model parts={parts} />
      <Tiled floors={floors} />
    </group>
  );
}
