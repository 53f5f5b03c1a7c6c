import type { ComponentType, ReactNode } from 'react';
import * as candy from '../../src/models3d/decor/CandyDecor.tsx';
import * as ice from '../../src/models3d/decor/IceDecor.tsx';
import * as moon from '../../src/models3d/decor/MoonDecor.tsx';
import * as mountain from '../../src/models3d/decor/MountainDecor.tsx';
import * as scrap from '../../src/models3d/decor/ScrapDecor.tsx';
import * as sea from '../../src/models3d/decor/SeaDecor.tsx';
import * as toyland from '../../src/models3d/decor/ToylandDecor.tsx';
import type { PlacedProps } from '../../src/models3d/parts/part.ts';

const THEMES: Readonly<Record<string, Readonly<Record<string, ComponentType<PlacedProps>>>>> = {
  candy,
  mountain,
  toyland,
  ice,
  sea,
  scrap,
  moon,
};

/** Pieces that float in the sky, placed by their middle. */
const IN_THE_SKY = ['FloatingIsland', 'Cloud', 'SkyCrystal', 'PlanetEarth'];

/** The scenery of the adventure's worlds, for the `models` stage. */
export const DECOR_MODELS: Readonly<Record<string, ReactNode>> = Object.fromEntries(
  Object.entries(THEMES).flatMap(([theme, pieces]) =>
    Object.entries(pieces).map(([name, Piece]): [string, ReactNode] => [
      `decor ${theme} ${name}`,
      <Piece key={name} position={[0, IN_THE_SKY.includes(name) ? 2.6 : 0, 0]} />,
    ]),
  ),
);
