import { Model, modelOf } from '../parts/Model.tsx';
import type { PlacedProps } from '../parts/part.ts';
import { Turning } from './Moving.tsx';
import {
  ATMOSPHERE,
  CRATER,
  EARTH,
  MOON_DOME,
  MOON_FLAG,
  MOON_ROCK,
  RADAR_HEAD,
  RADAR_MAST,
} from './moon.ts';

export const MoonRock = modelOf(MOON_ROCK);
export const Crater = modelOf(CRATER);
export const MoonFlag = modelOf(MOON_FLAG);
export const MoonDome = modelOf(MOON_DOME);

export const RadarDish = ({ position, scale }: PlacedProps) => (
  <group position={position} scale={scale}>
    <Model parts={RADAR_MAST} />
    <Turning parts={RADAR_HEAD} speed={0.35} position-y={1.6} />
  </group>
);

/** Floats high in the sky; its position is that of its middle. */
export const PlanetEarth = ({ position = [0, 6, -10], scale }: PlacedProps) => (
  <group position={position} scale={scale}>
    <Turning parts={EARTH} speed={0.05} rotation-x={0.3} rotation-z={0.2} castShadow={false} />
    <Model parts={ATMOSPHERE} castShadow={false} />
  </group>
);
