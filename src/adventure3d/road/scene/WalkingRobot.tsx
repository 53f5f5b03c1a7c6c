import { useFrame } from '@react-three/fiber';
import { useRef } from 'react';
import type { Group } from 'three';
import { useLedCamera } from '../../../gamekit/use-led-camera.ts';
import { RobotShade } from '../../../models3d/ContactDiscs.tsx';
import { RobotModel } from '../../../models3d/robot/RobotModel.tsx';
import { isWalking, type Walker } from '../rules.ts';

/** Where the camera stands, seen from the robot, and where it looks. */
export const CAMERA = { height: 7.2, behind: 9.5, looks: { height: 0.7, ahead: 2 } };

/** As high as a pad, which would otherwise bury the robot's shade. */
const GROUND = 0.18;

/** How a walking robot bobs, and how a jumping one stretches. */
function poseOf(walker: Walker, time: number): { height: number; stretch: number } {
  if (walker.height > 0.001) return { height: walker.height, stretch: 1 + 0.012 * walker.vy };
  if (!isWalking(walker)) return { height: 0.03 * Math.sin(2 * time), stretch: 1 };
  const bob = 0.22 * Math.abs(Math.sin(9 * time));
  return { height: bob, stretch: 1 - 0.18 * bob };
}

/** The child's robot, and the camera that follows it. */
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
  useLedCamera(
    [walker.x, 0.6, walker.z - CAMERA.looks.ahead],
    () => ({
      from: [walker.x, CAMERA.height, walker.z + CAMERA.behind],
      at: [walker.x, CAMERA.looks.height, walker.z - CAMERA.looks.ahead],
    }),
    { glide: 0.09, turn: 0.12 },
  );
  return (
    <>
      <RobotShade ref={shade} />
      <group ref={robot}>
        <RobotModel />
      </group>
    </>
  );
}
