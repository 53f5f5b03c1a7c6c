import { LightRig } from '../../../models3d/LightRig.tsx';
import type { Light } from '../../../models3d/light.ts';
import { SceneCamera } from '../../../models3d/SceneResolution.tsx';
import { ACCENT, SIDE_COLORS } from '../colors.ts';
import type { CrashFlow, CrashScreenState } from '../crash-flow.ts';
import type { CrashKeys } from '../crash-keys.ts';
import { SIDES } from '../sides.ts';
import { ArenaView } from './ArenaView.tsx';
import { BallsView, NextBall } from './BallsView.tsx';
import { cameraPos, useAngle } from './camera.ts';
import { Halo } from './glows.tsx';
import { KeeperModel } from './KeeperModel.tsx';
import { OfflineLoop, OnlineLoop } from './loops.tsx';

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
