import { ModelInstances } from '../../../models3d/parts/ModelInstances.tsx';
import type { InstancePlace } from '../../../models3d/parts/part.ts';
import { ALL_LEVELS } from '../../levels/all-levels.ts';
import { BRIDGES } from '../../levels/chapters.ts';
import { BOARD, BRIDGE } from '../models/road.ts';

interface Spot {
  readonly x: number;
  readonly z: number;
}

/** The boards end where a bridge begins. */
const BRIDGE_HALF = 2.2;

/** A board from one spot to another, a little longer than the way. */
function boardBetween(from: Spot, to: Spot): InstancePlace {
  const [dx, dz] = [to.x - from.x, to.z - from.z];
  return {
    at: [(from.x + to.x) / 2, -0.07, (from.z + to.z) / 2],
    turn: [0, Math.atan2(dx, dz), 0],
    scale: [1, 1, Math.hypot(dx, dz) + 0.4],
  };
}

const BOARDS = ALL_LEVELS.slice(1).flatMap(({ node: to }, index) => {
  const from = ALL_LEVELS[index]!.node;
  const bridge = BRIDGES.find(({ z }) => z < from.z && z > to.z);
  if (!bridge) return [boardBetween(from, to)];
  return [
    boardBetween(from, { x: 0, z: bridge.z + BRIDGE_HALF }),
    boardBetween({ x: 0, z: bridge.z - BRIDGE_HALF }, to),
  ];
});

const BRIDGE_PLACES = BRIDGES.map(({ z }): InstancePlace => ({ at: [0, 0, z] }));

/** The boards from pad to pad, and the bridges that the child has come to. */
export function Road({ region }: { region: number }) {
  return (
    <>
      <ModelInstances parts={BOARD} places={BOARDS} castShadow={false} receiveShadow />
      {BRIDGE_PLACES.slice(0, region + 1).map((place) => (
        <ModelInstances key={place.at![2]} parts={BRIDGE} places={[place]} receiveShadow />
      ))}
    </>
  );
}
