import { useFrame } from '@react-three/fiber';
import { useRef } from 'react';
import type { Group } from 'three';
import { pushOf } from '../../gamekit/held-flags.ts';
import { RobotShade } from '../../models3d/ContactDiscs.tsx';
import { RobotModel } from '../../models3d/robot/RobotModel.tsx';
import type { Fighter } from '../fighter.ts';

interface FightRobotProps {
  fighter: Fighter;
  /** How deep in the scene it stands. */
  depth: () => number;
  input: { readonly left: boolean; readonly right: boolean };
  /** It blinks after a hit only while the fight goes on. */
  isFighting: boolean;
  /** Smaller while it creeps. */
  size?: () => number;
}

/** The child's robot in a fight, seen from behind. */
export function FightRobot({ fighter, depth, input, isFighting, size }: FightRobotProps) {
  const robot = useRef<Group>(null);
  const shade = useRef<Group>(null);
  useFrame(({ clock }) => {
    const time = clock.elapsedTime;
    const { px, py, pflash, invuln } = fighter;
    const z = depth();
    const { position, rotation, scale } = robot.current!;
    position.set(px, py, z);
    shade.current!.position.set(px, 0.03, z);
    rotation.z = 0.12 * pushOf(input.right, input.left);
    const wobble = pflash > 0 ? 1 + 0.08 * Math.sin(60 * time) : 1;
    const isHidden = isFighting && invuln > 0 && Math.sin(40 * time) <= 0;
    scale.setScalar((size?.() ?? 1) * wobble * (isHidden ? 0.35 : 1));
  });
  return (
    <>
      <RobotShade ref={shade} />
      <group ref={robot}>
        <RobotModel facing={Math.PI} />
      </group>
    </>
  );
}
