import { useEffect, useMemo } from 'react';
import { Land } from '../../../models3d/Land.tsx';
import { giveBack } from '../../../models3d/parts/materials.ts';
import { WORLDS } from '../../../models3d/worlds.ts';
import { CHAPTER_SEGMENTS } from '../../levels/chapters.ts';
import { coastOf, LAND_HEIGHT, WATER_HEIGHT, waterSheet } from './land.ts';

/** One of the eight lands, from coast to coast. */
export function RoadLand({ index }: { index: number }) {
  const coast = useMemo(() => coastOf(index), [index]);
  const { ground } = WORLDS[CHAPTER_SEGMENTS[index]!.theme];
  return <Land coast={coast} colors={ground} height={LAND_HEIGHT} />;
}

/** All rivers and seas. */
export function RoadWater() {
  const sheet = useMemo(waterSheet, []);
  useEffect(() => () => sheet.dispose(), [sheet]);
  return (
    <mesh geometry={sheet} position-y={WATER_HEIGHT} receiveShadow>
      <meshStandardMaterial vertexColors roughness={0.6} onBeforeCompile={giveBack} />
    </mesh>
  );
}
