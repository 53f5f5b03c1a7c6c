import { MovingInstances } from '../../../models3d/parts/MovingInstances.tsx';
import type { InstancePlace } from '../../../models3d/parts/part.ts';
import { BUBBLE } from '../models/gear.ts';
import type { RunnerState } from '../state.ts';

const START: readonly InstancePlace[] = Array.from({ length: 8 }, () => ({ at: [0, 0.7, 0.45] }));

/** Bubbles that rise behind a swimmer, for as long as it gets ahead. */
export const BubbleTrail = ({ g }: { g: RunnerState }) => (
  <MovingInstances
    parts={BUBBLE}
    places={START}
    castShadow={false}
    pose={(one, index, time) => {
      const risen = (0.9 * time + 0.37 * index) % 1;
      const aside = ((index % 3) - 1) * 0.12;
      one.position.set(
        aside + 0.05 * Math.sin(3 * time + index),
        0.7 + 1.6 * risen,
        0.45 + 1.4 * risen,
      );
      const radius = 0.035 + 0.012 * (index % 4);
      one.scale.setScalar(g.speed > 0.1 ? radius * (1 - 0.6 * risen) : 0);
    }}
  />
);
