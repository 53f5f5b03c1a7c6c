import { modelOf } from '../parts/Model.tsx';
import type { PlacedProps } from '../parts/part.ts';
import { ICE_BLOCK, ICE_SPIRE, IGLOO, SNOWMAN, SNOWY_PINE } from './ice.ts';
import { Turning } from './Moving.tsx';

export const IceBlock = modelOf(ICE_BLOCK);
export const Snowman = modelOf(SNOWMAN);
export const SnowyPine = modelOf(SNOWY_PINE);
export const Igloo = modelOf(IGLOO);

export const IceSpire = (props: PlacedProps) => (
  <Turning parts={ICE_SPIRE} speed={0.3} {...props} />
);
