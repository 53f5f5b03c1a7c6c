import { useFrame } from '@react-three/fiber';
import { useRef } from 'react';
import type { Group } from 'three';
import type { GridPos } from '../../../engine/world-config.ts';
import type { AdventureTheme } from '../../../models3d/adventure-theme.ts';
import { RobotModel } from '../../../models3d/robot/RobotModel.tsx';
import type { LevelPiece } from '../../levels/level.ts';
import { type PuzzleRobotAnim, robotPose } from '../robot-anim.ts';
import { ForwardArrow } from './ForwardArrow.tsx';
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
      <ForwardArrow />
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
