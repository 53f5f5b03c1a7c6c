import { Color } from 'three';
import type { Triple } from './parts/part.ts';

/** The light of a place: a sun, and what comes from sky and ground all round. */
export interface Light {
  readonly sun: string;
  readonly sunPower: number;
  /** Where the sun stands, seen from the middle. */
  readonly sunFrom: Triple;
  readonly sky: string;
  /** Ideally a deeper tone of the floor, so that undersides aren't grey. */
  readonly ground: string;
  readonly skyPower: number;
  /** Even light from everywhere. */
  readonly fillPower: number;
  /** With 1 the lights tint everything; with 0 colours arrive as chosen and shadows turn blue. */
  readonly tint?: number;
  /** How strongly things glow by themselves: 1 in the dark, less in the sun, or they bleach. */
  readonly glow?: number;
  /** For dark places, which would otherwise be shown as bright as any other. */
  readonly exposure?: number;
}

/** The sunny day that most worlds share. */
export const DAYLIGHT: Light = {
  sun: '#fff1cf',
  sunPower: 1.5,
  sunFrom: [-6, 11, 7],
  sky: '#fff4d6',
  ground: '#5a8a5a',
  skyPower: 0.7,
  fillPower: 0.5,
  tint: 0.35,
};

/** Night and the deep sea: blue, and not shown as bright as a day. */
export const MOONLIGHT: Light = {
  ...DAYLIGHT,
  sun: '#c7d2fe',
  sky: '#a5b4fc',
  ground: '#312e81',
  exposure: 1.25,
  glow: 1,
};

const scaled = (color: string, power: number) => new Color(color).multiplyScalar(power);

/** Sky and fill as one light, and the exposure at which a white floor in the sun is white. */
export function balanceLight(light: Light) {
  const { sunFrom, tint = 1 } = light;
  const height = sunFrom[1] / Math.hypot(...sunFrom);
  const lit = scaled(light.sky, light.skyPower).add(scaled(light.sun, light.sunPower * height));
  const mean = (lit.r + lit.g + lit.b) / 3;
  // The fill brings the colours that sun and sky lack.
  const missing = (channel: number) =>
    Math.max(0.1, light.fillPower + (mean - channel) * (1 - tint));
  const fill = new Color(missing(lit.r), missing(lit.g), missing(lit.b));
  const all = lit.add(fill);
  return {
    sky: scaled(light.sky, light.skyPower).add(fill),
    ground: scaled(light.ground, light.skyPower).add(fill),
    exposure: light.exposure ?? Math.PI / (0.3 * all.r + 0.5 * all.g + 0.2 * all.b),
  };
}
