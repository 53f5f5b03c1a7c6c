import { Model, modelOf } from '../parts/Model.tsx';
import type { PlacedProps } from '../parts/part.ts';
import {
  CANDY_CANE,
  CANDY_TREE,
  CANDY_TREE_TOP,
  DONUT,
  GUMDROP,
  LOLLIPOP_HEAD,
  LOLLIPOP_STICK,
} from './candy.ts';
import { Floating, Turning } from './Moving.tsx';

export const CandyCane = modelOf(CANDY_CANE);
export const Donut = modelOf(DONUT);

export const Gumdrop = ({ position, scale }: PlacedProps) => (
  <Model parts={GUMDROP} position={position} scale={scale} castShadow={false} />
);

export const Lollipop = ({ position, scale }: PlacedProps) => (
  <group position={position} scale={scale}>
    <Model parts={LOLLIPOP_STICK} />
    <Turning parts={LOLLIPOP_HEAD} speed={-0.8} position-y={1} />
  </group>
);

export const CandyTree = (props: PlacedProps) => (
  <Floating speed={1.4} rise={0.22} {...props}>
    <Model parts={CANDY_TREE} />
    <Turning parts={CANDY_TREE_TOP} speed={0.5} position-y={2.6} />
  </Floating>
);
