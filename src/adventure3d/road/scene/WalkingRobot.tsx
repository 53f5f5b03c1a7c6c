import { useFrame } from '@react-three/fiber';
import { useRef } from 'react';
import type { Group } from 'three';
import { RobotShade } from '../../../models3d/ContactDiscs.tsx';
import { RobotModel } from '../../../models3d/robot/RobotModel.tsx';
import { isWalking, type Walker } from '../rules.ts';

/** As high as a pad, which would otherwise bury the robot's shade. */
const GROUND = 0.18;

/** How a walking robot bobs, and how a jumping one stretches. */
function poseOf(walker: Walker, time: number): { height: number; stretch: number } {
  if (walker.height > 0.001) return { height: walker.height, stretch: 1 + 0.012 * walker.vy };
  if (!isWalking(walker)) return { height: 0.03 * Math.sin(2 * time), stretch: 1 };
  const bob = 0.22 * Math.abs(Math.sin(9 * time));
  return { height: bob, stretch: 1 - 0.18 * bob };
}

/** The child's robot on the road. */
export function WalkingRobot({ walker }: { walker: Walker }) {
  const robot = useRef<Group>(null);
  const shade = useRef<Group>(null);
  useFrame(({ clock }) => {
    const { x, z, facing } = walker;
    const { height, stretch } = poseOf(walker, clock.elapsedTime);
    robot.current!.position.set(x, GROUND + height, z);
    robot.current!.rotation.y = facing;
    robot.current!.scale.y = Math.min(1.18, Math.max(0.8, stretch));
    shade.current!.position.set(x, GROUND + 0.01, z);
  });
  return (
    <>
      <RobotShade ref={shade} />
      <group ref={robot}>
        <RobotModel />
      </group>
    </>
  );
}
