import { useThree } from '@react-three/fiber';
import { LightRig } from '../../../models3d/LightRig.tsx';
import type { Light } from '../../../models3d/light.ts';
import { usePictureShift } from '../../../models3d/picture-shift.ts';
import { SceneCamera } from '../../../models3d/SceneResolution.tsx';
import { ACCENT, SIDE_COLORS } from '../colors.ts';
import type { CrashFlow, CrashScreenState } from '../crash-flow.ts';
import { SIDES } from '../sides.ts';
import { ArenaView } from './ArenaView.tsx';
import { BallsView } from './BallsView.tsx';
import { Halo, NextBall } from './glows.tsx';
import { KeeperModel } from './KeeperModel.tsx';
import { type CrashKeys, cameraPos, OfflineLoop, OnlineLoop } from './loops.ts';

const BACKGROUND = '#0b1020';

const LIGHT: Light = {
  sun: '#ffffff',
  sunPower: 2.2,
  sunFrom: [8, 18, 6],
  sky: '#dbeafe',
  ground: '#1b1f33',
  skyPower: 1,
  fillPower: 0.35,
  glow: 1,
};

const ANGLE = 45;
/** Half the width to keep in sight, as a share of the distance: upright phones widen the angle. */
const HALF_WIDTH = 0.55;

/** How far the picture is raised to make room for the keys, as a share of the window's height. */
const LIFT = 0.04;

function useAngle(): number {
  const { width, height } = useThree((state) => state.size);
  usePictureShift(0, -LIFT * height);
  const needed = (360 / Math.PI) * Math.atan((HALF_WIDTH * height) / width);
  return Math.max(ANGLE, needed);
}

interface CrashSceneProps {
  flow: CrashFlow;
  state: CrashScreenState;
  heldKeys: CrashKeys;
  /** A game runs, and nothing lies over it. */
  isPlayed: boolean;
}

export function CrashScene({ flow, state, heldKeys, isPlayed }: CrashSceneProps) {
  const { own, view, phase } = state;
  const st = () => flow.game;
  return (
    <>
      <SceneCamera position={cameraPos(0)} fov={useAngle()} />
      <color attach="background" args={[BACKGROUND]} />
      <LightRig light={LIGHT} reach={14} />
      <pointLight color={ACCENT} position={[0, 6, 0]} intensity={30} distance={30} />
      <Halo background={BACKGROUND} />
      <ArenaView keepers={view.keepers} own={own} />
      <NextBall st={st} />
      {SIDES.map((side) => (
        <KeeperModel
          key={side}
          st={st}
          side={side}
          color={SIDE_COLORS[side]}
          human={side === own}
        />
      ))}
      <BallsView st={st} />
      {flow.net ? (
        // An online game goes on behind a dialog.
        <OnlineLoop flow={flow} net={flow.net} heldKeys={heldKeys} running={phase === 'play'} />
      ) : (
        <OfflineLoop flow={flow} heldKeys={heldKeys} running={isPlayed} />
      )}
    </>
  );
}
