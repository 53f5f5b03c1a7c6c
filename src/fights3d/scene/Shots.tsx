import { useMemo } from 'react';
import { MovingInstances } from '../../models3d/parts/MovingInstances.tsx';
import type { InstancePlace, Part } from '../../models3d/parts/part.ts';
import type { ShotPool } from '../shots.ts';

/** All the shots of one kind, drawn as if they were one thing. */
export function Shots({ pool, parts }: { pool: ShotPool; parts: readonly Part[] }) {
  const places = useMemo(
    () => Array.from({ length: pool.length }, (): InstancePlace => ({ at: [0, 0, 0] })),
    [pool.length],
  );
  return (
    <MovingInstances
      parts={parts}
      places={places}
      castShadow={false}
      pose={(one, index) => {
        const { alive, x, y, z } = pool[index]!;
        one.position.set(x, y, z);
        one.scale.setScalar(alive ? 1 : 0);
      }}
    />
  );
}
