import { useFrame } from '@react-three/fiber';
import { useMemo } from 'react';
import { Vector3 } from 'three';
import type { HeldFlags } from '../../../gamekit/held-flags.ts';
import type { HeroLook } from '../../../models3d/hero/look.ts';
import { LightRig } from '../../../models3d/LightRig.tsx';
import type { Light } from '../../../models3d/light.ts';
import { Model } from '../../../models3d/parts/Model.tsx';
import { SkyDome } from '../../../models3d/SkyDome.tsx';
import type { CourseFlag } from '../course.ts';
import { stretchesOf } from '../models/track.ts';
import type { CourseQuality } from '../quality.ts';
import type { CourseRun, CourseState } from '../rules/run.ts';
import { advanceCourse } from '../rules/step.ts';
import { CourseEffects } from './CourseEffects.tsx';
import { CourseGround } from './CourseGround.tsx';
import { CourseCamera, CourseHero } from './CourseHero.tsx';
import { CourseThings } from './CourseThings.tsx';

const HAZE = '#d9ecff';

const LIGHT: Light = {
  sun: '#fff3df',
  sunPower: 2.4,
  sunFrom: [-6, 14, 6],
  sky: '#cfe8ff',
  ground: '#b8a98a',
  skyPower: 0.6,
  fillPower: 0.4,
  tint: 0.35,
};

interface CourseSceneProps {
  /** Stepped in place, frame by frame; there is none until the physics engine has come. */
  run: CourseRun | undefined;
  state: CourseState;
  look: HeroLook;
  flags: HeldFlags<CourseFlag>;
  quality: CourseQuality;
  isUpright: boolean;
  /** Called after every frame. */
  onFrame: () => void;
}

export function CourseScene({ run, quality, ...rest }: CourseSceneProps) {
  const shadeAt = useMemo(() => new Vector3(), []);
  return (
    <>
      <color attach="background" args={[HAZE]} />
      <fog attach="fog" args={[HAZE, 45, 140]} />
      <SkyDome top="#5cb6f5" horizon={HAZE} land="#8fbfae" />
      <LightRig light={LIGHT} target={shadeAt} reach={20} shadowMap={quality.shadowMap} />
      {run && <RunScene key={run.id} run={run} shadeAt={shadeAt} {...rest} />}
    </>
  );
}

interface RunSceneProps extends Omit<CourseSceneProps, 'run' | 'quality'> {
  run: CourseRun;
  shadeAt: Vector3;
}

function RunScene({ run, state, look, flags, isUpright, onFrame, shadeAt }: RunSceneProps) {
  const stretches = useMemo(() => stretchesOf(run.level), [run]);
  useFrame((_, delta) => {
    advanceCourse(run, flags, delta);
    onFrame();
  });
  return (
    <>
      {stretches.map((parts, index) => (
        // biome-ignore lint/suspicious/noArrayIndexKey: they stay where they are
        <Model key={index} parts={parts} receiveShadow />
      ))}
      <CourseGround run={run} />
      <CourseThings run={run} />
      <CourseHero
        run={run}
        look={look}
        weapon={state.weapon}
        speech={state.speech?.text}
        shadeAt={shadeAt}
      />
      <CourseCamera run={run} isUpright={isUpright} />
      <CourseEffects run={run} />
    </>
  );
}
