import { useMemo } from 'react';
import { Model } from '../../../models3d/parts/Model.tsx';
import { SIDE_COLORS } from '../colors.ts';
import { ARENA, CORNER_MARKS, crossbar, openGoal, SHUT_GOAL } from '../models/arena.ts';
import type { Side } from '../sides.ts';
import type { KeeperState } from '../state.ts';
import { GoalGlow } from './glows.tsx';

/** Goals stand a little behind their line. */
const GOAL_AT = 10.4;
const NET_BEHIND = 0.55;

interface ArenaViewProps {
  /** As the screen last saw them. */
  keepers: readonly Pick<KeeperState, 'side' | 'alive'>[];
  own: Side;
}

export const ArenaView = ({ keepers, own }: ArenaViewProps) => (
  <>
    <Model parts={ARENA} receiveShadow />
    <CornerMarks />
    {keepers.map(({ side, alive }) => (
      <group key={side} rotation-y={(side * Math.PI) / 2}>
        <group position-z={GOAL_AT}>
          {alive ? (
            <OpenGoal color={SIDE_COLORS[side]} isOwn={side === own} />
          ) : (
            <Model parts={SHUT_GOAL} receiveShadow />
          )}
        </group>
        {alive && <GoalGlow color={SIDE_COLORS[side]} isOwn={side === own} />}
      </group>
    ))}
  </>
);

export const CornerMarks = () => <Model parts={CORNER_MARKS} castShadow={false} />;

function OpenGoal({ color, isOwn }: { color: string; isOwn: boolean }) {
  const goal = useMemo(() => openGoal(color), [color]);
  // A solid one would hide the player's own robot.
  const bar = useMemo(() => crossbar(color, isOwn ? 0.32 : 1), [color, isOwn]);
  return (
    <>
      <Model parts={goal} castShadow={false} />
      <Model parts={bar} castShadow={false} />
      <mesh position={[0, 1.1, NET_BEHIND]}>
        <planeGeometry args={[15.6, 2.2, 26, 4]} />
        <meshBasicMaterial wireframe transparent opacity={0.35} color={color} depthWrite={false} />
      </mesh>
    </>
  );
}
