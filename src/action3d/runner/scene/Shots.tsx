import { useMemo } from 'react';
import { MovingInstances } from '../../../models3d/parts/MovingInstances.tsx';
import type { InstancePlace, Part } from '../../../models3d/parts/part.ts';
import { FOE_BOLT, KNIFE, OWN_BOLT } from '../models/gear.ts';
import type { KnifeShot, RunnerBolt, RunnerState } from '../state.ts';

interface PoolProps {
  parts: readonly Part[];
  pool: readonly (RunnerBolt | KnifeShot)[];
}

function Pool({ parts, pool }: PoolProps) {
  const start = useMemo(() => pool.map((): InstancePlace => ({ at: [0, 0, 0] })), [pool]);
  return (
    <MovingInstances
      parts={parts}
      places={start}
      castShadow={false}
      pose={(one, index) => {
        const shot = pool[index]!;
        one.position.set(shot.x, shot.y, shot.z);
        one.rotation.set('spin' in shot ? -shot.spin : 0, 0, 0);
        one.scale.setScalar(shot.live ? 1 : 0);
      }}
    />
  );
}

/** All bolts and knives in flight. */
export const Shots = ({ g }: { g: RunnerState }) => (
  <>
    <Pool parts={OWN_BOLT} pool={g.pBolts} />
    <Pool parts={FOE_BOLT} pool={g.eBolts} />
    {g.kniveProj.length > 0 && <Pool parts={KNIFE} pool={g.kniveProj} />}
  </>
);
