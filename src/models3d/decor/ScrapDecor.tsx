import { Model, modelOf } from '../parts/Model.tsx';
import type { PlacedProps } from '../parts/part.ts';
import { CACTUS, OIL_BARREL, SAND_DUNE, SCRAP_PILE, SIGNPOST, TIRE } from './scrap.ts';

export const ScrapPile = modelOf(SCRAP_PILE);
export const Cactus = modelOf(CACTUS);
export const OilBarrel = modelOf(OIL_BARREL);
export const Tire = modelOf(TIRE);
export const Signpost = modelOf(SIGNPOST);

export const SandDune = ({ position, scale }: PlacedProps) => (
  <Model parts={SAND_DUNE} position={position} scale={scale} castShadow={false} receiveShadow />
);
