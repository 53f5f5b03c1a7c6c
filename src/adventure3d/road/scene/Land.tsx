import { useEffect, useMemo } from 'react';
import { Ground } from '../../../models3d/Ground.tsx';
import { giveBack } from '../../../models3d/parts/materials.ts';
import { WORLDS } from '../../../models3d/worlds.ts';
import { CHAPTER_SEGMENTS } from '../../levels/chapters.ts';
import { LAND_HEIGHT } from '../scenery.ts';
import { landOf, WATER_HEIGHT, waterSheet } from './land.ts';

/** One of the eight lands, from coast to coast. */
export function Land({ index }: { index: number }) {
  const { ground, shore } = useMemo(() => landOf(index), [index]);
  useEffect(
    () => () => {
      ground.dispose();
      shore.dispose();
    },
    [ground, shore],
  );
  return (
    <group position-y={LAND_HEIGHT}>
      <Ground shape={ground} {...WORLDS[CHAPTER_SEGMENTS[index]!.theme].ground} />
      <mesh geometry={shore} receiveShadow>
        <meshStandardMaterial vertexColors transparent onBeforeCompile={giveBack} />
      </mesh>
    </group>
  );
}

/** All rivers and seas. */
export function Water() {
  const sheet = useMemo(waterSheet, []);
  useEffect(() => () => sheet.dispose(), [sheet]);
  return (
    <mesh geometry={sheet} position-y={WATER_HEIGHT} receiveShadow>
      <meshStandardMaterial vertexColors roughness={0.6} onBeforeCompile={giveBack} />
    </mesh>
  );
}
