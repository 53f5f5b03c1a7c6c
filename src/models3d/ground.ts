import { Color, MeshStandardMaterial } from 'three';
import { giveBack } from './parts/materials.ts';

export interface GroundColors {
  readonly color: string;
  /** The second tone, in large patches. */
  readonly patch: string;
  readonly flowers: readonly [string, string];
  /** What lies on it in place of flowers. */
  readonly fleck?: Fleck;
}

const FLECKS = ['flower', 'star', 'dot', 'sprinkle', 'ring'] as const;
type Fleck = (typeof FLECKS)[number];

/** Patches of a second tone, and clusters of small flecks that fade out with the distance. */
const PAINT = /* glsl */ `
varying vec2 spot;
uniform vec3 patchColor, petalA, petalB;
float chance(vec2 p) {
  p = fract(p * vec2(123.34, 456.21));
  p += dot(p, p + 45.32);
  return fract(p.x * p.y);
}
float cloudy(vec2 p) {
  vec2 i = floor(p), f = smoothstep(0.0, 1.0, fract(p));
  return mix(
    mix(chance(i), chance(i + vec2(1, 0)), f.x),
    mix(chance(i + vec2(0, 1)), chance(i + 1.0), f.x),
    f.y
  );
}
/** How far a point is from the rim of a fleck; below 0 within it. */
float fleckAt(vec2 p, float size, float turn) {
#if FLECK == 2
  return length(p) - 0.5 * size;
#elif FLECK == 3
  vec2 along = vec2(cos(turn), sin(turn));
  return length(p - along * clamp(dot(p, along), -size, size)) - 0.3 * size;
#elif FLECK == 4
  return abs(length(p) - size) - 0.16 * size;
#else
  float wave = FLECK == 1 ? 0.42 : 0.26;
  return length(p) - size * (1.0 - wave + wave * cos(5.0 * atan(p.y, p.x) + turn));
#endif
}
vec3 paint(vec3 c, float away) {
  float tone = cloudy(spot * 0.22) * 0.65 + cloudy(spot * 0.6 + 7.0) * 0.35;
  float edge = 1.5 * fwidth(tone) + 0.0003;
  c = mix(c, patchColor, 0.75 * smoothstep(0.52 - edge, 0.52 + edge, tone));
  vec2 cell = floor(spot * 1.35), p = fract(spot * 1.35);
  float r = chance(cell);
  if (away > 42.0 || r < 0.45 || cloudy(spot * 0.3 + 40.0) < 0.55) return c;
  p -= 0.25 + 0.5 * vec2(chance(cell + 3.1), chance(cell + 9.7));
  float pixel = 0.6 * (fwidth(spot.x) + fwidth(spot.y));
  float size = 0.1 + 0.06 * chance(cell + 5.0), far = smoothstep(42.0, 18.0, away);
  float rim = fleckAt(p, size, r * 40.0);
  c = mix(c, r > 0.72 ? petalA : petalB, 0.9 * far * smoothstep(pixel, -pixel, rim));
#if FLECK == 0
  c = mix(c, vec3(1.0, 0.62, 0.1), far * smoothstep(pixel, -pixel, length(p) - size * 0.3));
#endif
  return c;
}`;

/** A ground painted by its shader: it needs neither a texture nor extra geometry. */
export function groundMaterial({
  color,
  patch,
  flowers,
  fleck = 'flower',
}: GroundColors): MeshStandardMaterial {
  const material = new MeshStandardMaterial({ color });
  material.defines = { ...material.defines, FLECK: FLECKS.indexOf(fleck) };
  material.onBeforeCompile = (shader) => {
    giveBack(shader);
    const [petalA, petalB] = flowers;
    for (const [name, hex] of Object.entries({ patchColor: patch, petalA, petalB })) {
      shader.uniforms[name] = { value: new Color(hex) };
    }
    shader.vertexShader = shader.vertexShader
      .replace('#include <common>', '#include <common>\nvarying vec2 spot;')
      .replace(
        '#include <begin_vertex>',
        '#include <begin_vertex>\nspot = (modelMatrix * vec4(position, 1.0)).xz;',
      );
    shader.fragmentShader = shader.fragmentShader
      .replace('#include <common>', `#include <common>\n${PAINT}`)
      .replace(
        '#include <color_fragment>',
        'diffuseColor.rgb = paint(diffuseColor.rgb, length(vViewPosition));',
      );
  };
  return material;
}
