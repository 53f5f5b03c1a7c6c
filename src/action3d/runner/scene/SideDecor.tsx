import { useMemo } from 'react';
import { ContactDiscs } from '../../../models3d/ContactDiscs.tsx';
import { BubbleColumn } from '../../../models3d/decor/SeaDecor.tsx';
import { MOUND, SCENERY } from '../../../models3d/decor/standing.ts';
import { ModelInstances } from '../../../models3d/parts/ModelInstances.tsx';
import type { InstancePlace } from '../../../models3d/parts/part.ts';
import { WORLDS } from '../../../models3d/worlds.ts';
import { bubbleSpots, sideDecor } from '../decor.ts';
import type { RunnerLevelConfig } from '../level-record.ts';
import { LAND_HEIGHT } from '../models/track.ts';
import { MoonSky } from './MoonSky.tsx';

/** What is beside the road. */
export function SideDecor({ cfg }: { cfg: RunnerLevelConfig }) {
  const decor = useMemo(() => sideDecor(cfg), [cfg]);
  const shades = useMemo(
    () =>
      [...decor]
        .filter(([kind]) => !['cloud', 'island', 'crater', 'dune'].includes(kind))
        .flatMap(([, places]) => places)
        .map(
          ({ at: [x, , z] = [0, 0, 0], scale }): InstancePlace => ({
            at: [x, LAND_HEIGHT + 0.01, z],
            scale: 0.7 * Number(scale),
          }),
        ),
    [decor],
  );
  return (
    <>
      {[...decor].map(([kind, places]) => (
        <ModelInstances key={kind} parts={SCENERY[kind]} places={places} />
      ))}
      {cfg.theme !== 'mountain' && (
        <>
          <ContactDiscs places={shades} />
          <Mounds cfg={cfg} />
        </>
      )}
      {bubbleSpots(cfg).map((at) => (
        <BubbleColumn key={at[2]} position={at} scale={1.2} />
      ))}
      {cfg.theme === 'moon' && <MoonSky endZ={cfg.endZ} />}
    </>
  );
}

/** Soft hills in which the land ends. */
function Mounds({ cfg }: { cfg: RunnerLevelConfig }) {
  const { ground } = WORLDS[cfg.theme];
  const places = useMemo(
    () =>
      Array.from({ length: Math.ceil((40 - cfg.endZ) / 7) }, (_, index) =>
        [-1, 1].map((side): InstancePlace => {
          const step = index * 2 + (side + 1) / 2;
          const size = 2.2 + 0.8 * ((step * 5) % 4);
          return {
            at: [side * (15 + 2.5 * ((step * 7) % 3)), LAND_HEIGHT - 0.1, 8 - 7 * index - 2 * side],
            scale: [1.3 * size, 0.7 * size, 1.3 * size],
            color: step % 2 ? ground.color : ground.patch,
          };
        }),
      ).flat(),
    [cfg, ground],
  );
  return <ModelInstances parts={MOUND} places={places} castShadow={false} />;
}
