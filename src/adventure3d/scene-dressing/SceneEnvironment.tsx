import { Stars } from '@react-three/drei';
import { Ground } from '../../models3d/Ground.tsx';
import { LightRig } from '../../models3d/LightRig.tsx';
import { DAYLIGHT, type Light } from '../../models3d/light.ts';
import type { Triple } from '../../models3d/parts/part.ts';
import { MEADOW_HEIGHT } from '../../models3d/props/meadow.ts';
import { SkyDome } from '../../models3d/SkyDome.tsx';
import { WORLDS } from '../../models3d/worlds.ts';
import type { SceneTime, SceneWeather } from './scene-settings.ts';
import { WeatherParticles } from './WeatherParticles.tsx';

interface EnvironmentLighting {
  readonly fog: string;
  /** How strong the lights are, against those of a day. */
  readonly power: number;
  readonly tint: string;
}

export const ENVIRONMENT_LIGHTING: Readonly<Record<SceneTime, EnvironmentLighting>> = {
  day: { fog: '#bfe6c2', power: 1, tint: '#fff1cf' },
  sunset: { fog: '#f2b58a', power: 0.8, tint: '#ffb070' },
  night: { fog: '#0b1026', power: 0.38, tint: '#9db4ff' },
};

const SUN_FROM: Triple = [6, 9, 4];
/** How far the shadows reach: a board of twelve squares, and what stands round it. */
const SHADOWS = 12;

const lightOf = ({ power, tint }: EnvironmentLighting, more?: Partial<Light>): Light => ({
  ...DAYLIGHT,
  sunFrom: SUN_FROM,
  sun: tint,
  sunPower: 1.5 * power,
  sky: '#fff4d6',
  ground: '#3a5a3a',
  skyPower: 0.7 * power,
  fillPower: 0.5 * power,
  ...more,
});

const LIGHTS: Readonly<Record<SceneTime, Light>> = {
  day: lightOf(ENVIRONMENT_LIGHTING.day),
  sunset: lightOf(ENVIRONMENT_LIGHTING.sunset, { tint: 1 }),
  night: lightOf(ENVIRONMENT_LIGHTING.night, { tint: 1, glow: 1, exposure: 2 }),
};

interface SceneEnvironmentProps {
  env: SceneTime;
  weather: SceneWeather;
}

/** Sky, haze, light and weather of a puzzle: all that lies round the board and its meadow. */
export function SceneEnvironment({ env, weather }: SceneEnvironmentProps) {
  const { fog } = ENVIRONMENT_LIGHTING[env];
  return (
    <>
      <color attach="background" args={[fog]} />
      <fog attach="fog" args={[fog, 22, 52]} />
      {env === 'day' && <SkyDome top="#5cc0f0" horizon={fog} land="#5cb36a" />}
      {env === 'sunset' && <SkyDome top="#8a6bb8" horizon={fog} land="#a4508a" />}
      {/* Goes on where the meadow ends, until the haze takes it. */}
      <Ground height={MEADOW_HEIGHT - 0.05} radius={60} {...WORLDS.forest.ground} />
      <LightRig light={LIGHTS[env]} reach={SHADOWS} />
      {env === 'night' && (
        <pointLight position={[0, 6, 0]} intensity={8} distance={22} color="#9db4ff" />
      )}
      {(env === 'night' || weather === 'stars') && (
        <Stars
          // Their number is fixed when they are made.
          key={env}
          radius={70}
          depth={40}
          count={env === 'night' ? 3000 : 1400}
          factor={4}
          saturation={0.4}
          fade
          speed={1}
        />
      )}
      {(weather === 'snow' || weather === 'rain') && (
        <WeatherParticles key={weather} kind={weather} />
      )}
    </>
  );
}
