import type { ComponentType, ReactNode } from 'react';
import * as candy from '../../src/models3d/decor/CandyDecor.tsx';
import * as mountain from '../../src/models3d/decor/MountainDecor.tsx';
import * as toyland from '../../src/models3d/decor/ToylandDecor.tsx';
import type { PlacedProps } from '../../src/models3d/parts/part.ts';

const THEMES: Readonly<Record<string, Readonly<Record<string, ComponentType<PlacedProps>>>>> = {
  candy,
  mountain,
  toyland,
};

/** The scenery of the adventure's worlds, for the `models` stage. */
export const DECOR_MODELS: Readonly<Record<string, ReactNode>> = Object.fromEntries(
  Object.entries(THEMES).flatMap(([theme, pieces]) =>
    Object.entries(pieces).map(([name, Piece]): [string, ReactNode] => [
      `decor ${theme} ${name}`,
      <Piece key={name} />,
    ]),
  ),
);
