import { useMemo } from 'react';
import { MovingInstances } from '../parts/MovingInstances.tsx';
import type { Triple } from '../parts/part.ts';
import { goalArrow } from './props.ts';

interface GoalArrowsProps {
  places: readonly Triple[];
  color: string;
}

/** They point down at what to reach or take next. */
export function GoalArrows({ places, color }: GoalArrowsProps) {
  const parts = useMemo(() => goalArrow(color), [color]);
  const starts = useMemo(() => places.map((at) => ({ at })), [places]);
  return (
    <MovingInstances
      parts={parts}
      places={starts}
      castShadow={false}
      pose={(arrow, index, time) => {
        const [x, y, z] = places[index]!;
        arrow.position.set(x, y + 0.22 * Math.abs(Math.sin(2.6 * time)), z);
        arrow.rotation.set(0, 1.8 * time, 0);
        arrow.scale.setScalar(1);
      }}
    />
  );
}

interface GoalArrowProps {
  position?: Triple;
  color?: string;
}

export const GoalArrow = ({ position = [0, 0, 0], color = '#fde047' }: GoalArrowProps) => (
  <GoalArrows places={[position]} color={color} />
);
