import { useFrame } from '@react-three/fiber';
import { useMemo } from 'react';
import { Color, LinearSRGBColorSpace, Vector3 } from 'three';
import type { HeldFlags } from '../../../gamekit/held-flags.ts';
import type { HeroLook } from '../../../models3d/hero/look.ts';
import { LightRig } from '../../../models3d/LightRig.tsx';
import { balanceLight, type Light } from '../../../models3d/light.ts';
import { Model } from '../../../models3d/parts/Model.tsx';
import { SkyDome } from '../../../models3d/SkyDome.tsx';
import type { CourseFlag } from '../keys.ts';
import { stretchesOf } from '../models/track.ts';
import type { CourseQuality } from '../quality.ts';
import { STEP } from '../rules/clock.ts';
import { heightOf } from '../rules/player.ts';
import { advanceCourse } from '../rules/run.ts';
import type { CourseRun, CourseState } from '../state.ts';
import { CourseCamera } from './CourseCamera.tsx';
import { CourseEffects } from './CourseEffects.tsx';
import { CourseGround } from './CourseGround.tsx';
import { CourseHero } from './CourseHero.tsx';
import { CourseThings } from './CourseThings.tsx';
import { HighEffects } from './HighEffects.tsx';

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

/** With effects, tone mapping also changes sky and fog; this undoes it in advance. */
const beforeEffects = (color: string): Color =>
  new Color(color).addScalar(0.04).multiplyScalar(1 / balanceLight(LIGHT).exposure);

interface CourseSceneProps {
  /** Stepped in place, frame by frame; undefined until the physics engine has loaded. */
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
  const { hasEffects } = quality;
  const haze = hasEffects ? beforeEffects(HAZE) : new Color(HAZE);
  // The sky's own shader shows colour values without converting them.
  const skyColor = (color: string) =>
    hasEffects ? `#${beforeEffects(color).getHexString(LinearSRGBColorSpace)}` : color;
  return (
    <>
      <color attach="background" args={[haze]} />
      <fog key={haze.getHex()} attach="fog" args={[haze, 45, 140]} />
      <SkyDome top={skyColor('#5cb6f5')} horizon={skyColor(HAZE)} land={skyColor('#8fbfae')} />
      <LightRig light={LIGHT} target={shadeAt} reach={20} shadowMap={quality.shadowMap} />
      {hasEffects && <HighEffects />}
      {run && <RunScene key={run.id} run={run} shadeAt={shadeAt} {...rest} />}
    </>
  );
}

declare global {
  interface Window {
    /** Where the hero is, for browser tests. */
    __v3?: object;
  }
}

function showToInspectors({ hero, time }: CourseRun): void {
  const { pos, vy, grounded, slide, spin, pound, yaw } = hero;
  window.__v3 = {
    ...pos,
    frames: Math.round(time / STEP),
    vy,
    grounded,
    sliding: slide > 0,
    spinning: spin > 0,
    pounding: pound,
    h: heightOf(hero),
    yaw,
  };
}

interface RunSceneProps extends Omit<CourseSceneProps, 'run' | 'quality'> {
  run: CourseRun;
  shadeAt: Vector3;
}

function RunScene({ run, state, look, flags, isUpright, onFrame, shadeAt }: RunSceneProps) {
  const stretches = useMemo(() => stretchesOf(run.level), [run]);
  useFrame((_, delta) => {
    advanceCourse(run, flags, delta);
    showToInspectors(run);
    onFrame();
  });
  return (
    <>
      {stretches.map((parts, index) => (
        // biome-ignore lint/suspicious/noArrayIndexKey: they stay where they are
        <Model key={index} parts={parts} />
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
      <CourseCamera
        run={run}
        isUpright={isUpright}
        isUnderCard={!state.started || state.finished !== null || state.question !== null}
      />
      <CourseEffects run={run} />
    </>
  );
}
