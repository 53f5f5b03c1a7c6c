import type { AdventureTheme } from '../../models3d/adventure-theme.ts';
import { DAYLIGHT, type Light } from '../../models3d/light.ts';
import { mixedColor } from '../../models3d/mixed-color.ts';
import type { Triple } from '../../models3d/parts/part.ts';
import { isForest, WORLDS, type WorldColors } from '../../models3d/worlds.ts';
import type { SceneTime } from './scene-settings.ts';

/** The light of each time of day, and the colours that it leaves to a world. */

interface EnvironmentLighting {
  /** The forest's haze; other worlds mix their own into it. */
  readonly fog: string;
  /** How strong the lights are, against those of a day. */
  readonly power: number;
  readonly tint: string;
}

const ENVIRONMENT_LIGHTING: Readonly<Record<SceneTime, EnvironmentLighting>> = {
  day: { fog: '#bfe6c2', power: 1, tint: '#fff1cf' },
  sunset: { fog: '#f2b58a', power: 0.8, tint: '#ffb070' },
  night: { fog: '#0b1026', power: 0.38, tint: '#9db4ff' },
};

const SUN_FROM: Triple = [6, 9, 4];

const lightOf = (time: SceneTime, more?: Partial<Light>): Light => {
  const { power, tint } = ENVIRONMENT_LIGHTING[time];
  return {
    ...DAYLIGHT,
    sunFrom: SUN_FROM,
    sun: tint,
    sunPower: 1.5 * power,
    sky: '#fff4d6',
    skyPower: 0.7 * power,
    fillPower: 0.5 * power,
    ...more,
  };
};

export const LIGHTS: Readonly<Record<SceneTime, Light>> = {
  day: lightOf('day'),
  sunset: lightOf('sunset', { tint: 1 }),
  night: lightOf('night', { tint: 1, glow: 1, exposure: 2 }),
};

/** When it gets dark: how much of a world's own air is left, and what lies over pale land. */
const DARK_HOURS = {
  sunset: { own: 0.3, sky: '#8a6bb8', far: '#a4508a', veil: '#ff8f7a', veiled: 0.16 },
  night: { own: 0.12, sky: '#0b1026', far: '#0b1026', veil: '#3d46a6', veiled: 0.7 },
} as const;

/** Under water and on the moon there are no clouds, and no evening turns the air to gold. */
export const isSkyless = (theme: AdventureTheme): boolean => theme === 'sea' || theme === 'moon';

interface Air extends WorldColors {
  /** The hills that are painted on its sky. */
  readonly far: string;
}

export function airOf(theme: AdventureTheme, time: SceneTime): Air {
  const world = WORLDS[theme];
  const { fog } = ENVIRONMENT_LIGHTING[time];
  if (time === 'day') {
    return { ...world, haze: isForest(theme) ? fog : world.haze, far: world.ground.color };
  }
  const { sky, far, veil, veiled, ...dark } = DARK_HOURS[time];
  const own = isForest(theme) ? 0 : isSkyless(theme) ? dark.own + 0.3 : dark.own;
  const air = { sky: mixedColor(sky, world.sky, own), haze: mixedColor(fog, world.haze, own), far };
  // Their land is dark enough by itself.
  if (isForest(theme) || isSkyless(theme)) return { ...world, ...air };
  const under = (color: string) => mixedColor(color, veil, veiled);
  const { color, patch, flowers, fleck } = world.ground;
  return {
    ...world,
    ...air,
    ground: {
      color: under(color),
      patch: under(patch),
      flowers: [under(flowers[0]), under(flowers[1])],
      fleck,
    },
    hills: [under(world.hills[0]), under(world.hills[1])],
    water: under(world.water),
  };
}
