import { Model, modelOf } from '../parts/Model.tsx';
import type { PlacedProps } from '../parts/part.ts';
import { Floating } from './Moving.tsx';
import { CLOUD, FLOATING_ISLAND, ROCKY_PEAK, SKY_CRYSTAL } from './mountain.ts';

export const RockyPeak = modelOf(ROCKY_PEAK);

/** These three float in the sky; their position is that of their middle. */
export const FloatingIsland = (props: PlacedProps) => (
  <Floating speed={1.1} tilt={0.12} rise={0.6} {...props}>
    <Model parts={FLOATING_ISLAND} />
  </Floating>
);

export const Cloud = (props: PlacedProps) => (
  <Floating speed={0.7} rise={0.5} {...props}>
    <Model parts={CLOUD} />
  </Floating>
);

export const SkyCrystal = (props: PlacedProps) => (
  <Floating speed={2} tilt={0.5} rise={0.8} {...props}>
    <Model parts={SKY_CRYSTAL} />
  </Floating>
);
