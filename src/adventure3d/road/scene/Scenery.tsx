import { useMemo } from 'react';
import { ContactDiscs } from '../../../models3d/ContactDiscs.tsx';
import { isLow, standingParts } from '../../../models3d/decor/standing.ts';
import { ModelInstances } from '../../../models3d/parts/ModelInstances.tsx';
import { MovingInstances } from '../../../models3d/parts/MovingInstances.tsx';
import type { InstancePlace, Part } from '../../../models3d/parts/part.ts';
import type { Walker } from '../rules.ts';
import { LAND_HEIGHT } from './land.ts';
import { type PlacedThing, ROAD_SCENERY } from './scenery.ts';
import { isInStretch, type Stretch } from './stretch.ts';

const placeOf = ({ at, turn = 0, scale, color }: PlacedThing): InstancePlace => ({
  at,
  turn: [0, turn, 0],
  scale,
  color,
});

interface SceneryProps {
  /** The last chapter whose things show. */
  chapters: number;
  stretch: Stretch;
  walker: Walker;
}

/** What stands and hangs beside the road, as far as the child can see it. */
export function Scenery({ chapters, stretch, walker }: SceneryProps) {
  const kinds = useMemo(() => {
    const byKind = new Map<string, PlacedThing[]>();
    for (const thing of ROAD_SCENERY) {
      if (thing.chapter > chapters || !isInStretch(thing.at[2], stretch)) continue;
      const name = `${thing.kind}${thing.hangs ? ' above' : ''}`;
      byKind.set(name, [...(byKind.get(name) ?? []), thing]);
    }
    return byKind;
  }, [chapters, stretch]);
  const shades = useMemo(
    () =>
      [...kinds.values()]
        .flat()
        .filter(({ kind, hangs }) => !hangs && !isLow(kind))
        .map(
          ({ at: [x, , z], scale }): InstancePlace => ({
            at: [x, LAND_HEIGHT + 0.012, z],
            scale: 0.75 * scale,
          }),
        ),
    [kinds],
  );
  return (
    <>
      <ContactDiscs places={shades} />
      {[...kinds].map(([name, things]) => {
        const { kind, hangs } = things[0]!;
        return hangs ? (
          <Hanging key={name} parts={standingParts(kind)} things={things} walker={walker} />
        ) : (
          <Standing
            key={name}
            parts={standingParts(kind)}
            things={things}
            castShadow={!isLow(kind)}
          />
        );
      })}
    </>
  );
}

interface ThingsProps {
  parts: readonly Part[];
  things: readonly PlacedThing[];
}

function Standing({ parts, things, castShadow }: ThingsProps & { castShadow: boolean }) {
  const places = useMemo(() => things.map(placeOf), [things]);
  return <ModelInstances parts={parts} places={places} castShadow={castShadow} />;
}

/** How far around the robot, and on the way to the camera, nothing hangs. */
const CLEAR = { aside: 3.4, ahead: 3.5, fades: 2 };

/** Bobs a little, and shrinks away where it would come between the child and its robot. */
function Hanging({ parts, things, walker }: ThingsProps & { walker: Walker }) {
  const places = useMemo(() => things.map(placeOf), [things]);
  return (
    <MovingInstances
      parts={parts}
      places={places}
      pose={(one, index, time) => {
        const { at, scale } = things[index]!;
        const aside = Math.abs(at[0] - walker.x) - CLEAR.aside;
        const ahead = walker.z - CLEAR.ahead - at[2];
        const shown = Math.min(1, Math.max(0, Math.max(aside, ahead) / CLEAR.fades));
        one.position.set(at[0], at[1] + 0.1 * Math.sin(1.2 * time + 2 * index), at[2]);
        one.rotation.set(0, 0, 0);
        one.scale.setScalar(scale * shown);
      }}
    />
  );
}
