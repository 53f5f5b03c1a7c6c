import { useMemo } from 'react';
import { Ground } from '../../models3d/Ground.tsx';
import type { GroundColors } from '../../models3d/ground.ts';
import { LightRig } from '../../models3d/LightRig.tsx';
import type { Light } from '../../models3d/light.ts';
import { Model } from '../../models3d/parts/Model.tsx';
import { ModelInstances } from '../../models3d/parts/ModelInstances.tsx';
import type { Part, Triple } from '../../models3d/parts/part.ts';
import { MOUND, moundsOf } from './grounds.ts';

/** The colours of a place's light, sky and haze. */
interface PlaceColors {
  readonly bg: string;
  readonly fog: string;
  readonly hemi: readonly [sky: string, ground: string];
  readonly sun: string;
}

interface PlaceLight {
  readonly sunFrom: Triple;
  readonly sunPower: number;
  readonly skyPower: number;
  readonly fillPower: number;
}

const lightOf = ({ hemi: [sky, ground], sun }: PlaceColors, light: PlaceLight): Light => ({
  sun,
  sky,
  ground,
  ...light,
  tint: 0.1,
});

interface FightPlaceProps {
  colors: PlaceColors;
  light: PlaceLight;
  /** Where the haze begins, and where it hides everything. */
  haze: readonly [near: number, far: number];
  ground: GroundColors;
  /** How high the land lies around the floor. */
  groundHeight?: number;
  /** How far away the hills begin, for floors that reach farther than an arena's. */
  hillsFrom?: number;
  floor?: readonly Part[];
}

/** The light of a fight, the land around it, and the floor that it is fought on. */
export function FightPlace(props: FightPlaceProps) {
  const { colors, light, haze, ground, groundHeight = -0.34, hillsFrom, floor } = props;
  const rig = useMemo(() => lightOf(colors, light), [colors, light]);
  const mounds = useMemo(() => moundsOf(ground.color, hillsFrom), [ground.color, hillsFrom]);
  return (
    <>
      <color attach="background" args={[colors.bg]} />
      <fog attach="fog" args={[colors.fog, ...haze]} />
      <LightRig light={rig} reach={14} />
      <Ground {...ground} height={groundHeight} radius={46} />
      <ModelInstances parts={MOUND} places={mounds} castShadow={false} />
      {floor && <Model parts={floor} position={[0, -0.16, 0]} castShadow={false} receiveShadow />}
    </>
  );
}
