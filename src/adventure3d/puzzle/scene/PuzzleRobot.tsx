import { useFrame } from '@react-three/fiber';
import { useRef } from 'react';
import type { Group } from 'three';
import type { GridPos } from '../../../engine/world-config.ts';
import type { AdventureTheme } from '../../../models3d/adventure-theme.ts';
import { RobotModel } from '../../../models3d/robot/RobotModel.tsx';
import type { LevelPiece } from '../../levels/level.ts';
import { type PuzzleRobotAnim, robotPose } from '../robot-anim.ts';
import { PieceModel } from './PieceModel.tsx';

const HEAD = 1.32;

interface PuzzleRobotProps {
  anim: PuzzleRobotAnim;
  /** The middle of the board. */
  half: GridPos;
  carried: LevelPiece | null;
  theme: AdventureTheme | undefined;
}

/** The child's robot on the board, with what it carries on its head. */
export function PuzzleRobot({ anim, half, carried, theme }: PuzzleRobotProps) {
  const place = useRef<Group>(null);
  const body = useRef<Group>(null);
  const landedMove = useRef(0);
  useFrame(({ clock }) => {
    const now = performance.now();
    const pose = robotPose(anim, half, now, clock.elapsedTime);
    place.current!.position.set(pose.x, 0, pose.z);
    place.current!.rotation.y = pose.yaw;
    body.current!.position.y = pose.height;
    body.current!.rotation.set(pose.tilt, pose.spin, pose.roll);
    body.current!.scale.set(pose.width, pose.stretch, pose.width);
    if (pose.isMoving || anim.moveStart === landedMove.current) return;
    landedMove.current = anim.moveStart;
    if (anim.moveStart > 0) anim.landAt = { x: pose.x, z: pose.z, t: now };
  });
  return (
    <group ref={place}>
      <Ahead />
      <group ref={body}>
        <RobotModel />
        {carried && (
          <group position-y={HEAD}>
            <PieceModel piece={carried} theme={theme} scale={theme ? 0.7 : 0.6} />
          </group>
        )}
      </group>
    </group>
  );
}

const TIPS = [
  { size: 0.21, color: '#0b2942' },
  { size: 0.14, color: '#67e8f9' },
];

/**
 * Points on the floor to where "forward" leads. It is seen through whatever hides it, since from
 * behind the robot has no face.
 */
const Ahead = () => (
  <group position={[0, 0.08, 0.62]} rotation-x={-Math.PI / 2}>
    {TIPS.map(({ size, color }, index) => (
      <mesh key={color} renderOrder={index + 1}>
        <circleGeometry args={[size, 3, -Math.PI / 2]} />
        <meshBasicMaterial color={color} transparent depthTest={false} toneMapped={false} />
      </mesh>
    ))}
  </group>
);
