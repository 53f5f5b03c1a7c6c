import { useMemo } from 'react';
import { loadRobotCustomization } from '../looks/robot-customization.ts';
import { Drawing } from './Drawing.tsx';
import type { Brush } from './scene/brush.ts';
import { type Pose, robotPose } from './scene/pose.ts';
import { drawRobot, robotLookOf } from './scene/robot.ts';

const posed = (vx: number, walkPhase: number) =>
  robotPose(
    {
      onGround: true,
      facing: 1,
      climbing: false,
      walkPhase,
      landTimer: 0,
      landImpact: 0,
      vx,
      vy: 0,
      inWater: false,
      invuln: 0,
    },
    0,
  );

const STANDING = posed(0, 0);

const armsAt = (a: number): Pose['arms'] => [
  { a: -a, len: 42 },
  { a, len: 42 },
];

const MOODS = {
  cheer: { ...STANDING, arms: armsAt(2.5), eyes: 'happy', mouth: 'open' },
  dizzy: { ...STANDING, arms: armsAt(0.7), eyes: 'hurt', mouth: 'round', antenna: 14 },
  run: posed(290, 0.36),
} satisfies Record<string, Pose>;

interface BexiPictureProps {
  mood: keyof typeof MOODS;
  className?: string;
}

/** Bexi in the child's own colours. */
export function BexiPicture({ mood, className = 'bexi' }: BexiPictureProps) {
  const draw = useMemo(() => {
    const look = robotLookOf(loadRobotCustomization());
    return (c: Brush) => {
      c.translate(0, 47);
      drawRobot(c, MOODS[mood], look);
    };
  }, [mood]);
  return <Drawing draw={draw} width={84} height={104} className={className} />;
}
