import {
  DataTexture,
  DoubleSide,
  EquirectangularReflectionMapping,
  LinearFilter,
  MeshStandardMaterial,
  SRGBColorSpace,
  type WebGLProgramParametersWithUniforms,
  type WebGLRenderer,
} from 'three';
import { type Layer, MAX_GLOW } from './merge.ts';

/** One material for each layer of all models, and how strongly things glow in this place. */
interface PartMaterials extends Readonly<Record<Layer, MeshStandardMaterial>> {
  /** The solid layer of a model that is told to glow. */
  readonly aglow: MeshStandardMaterial;
  readonly glowPower: { value: number };
}

/** A material holds on to every renderer that has drawn it, so each renderer has its own. */
const known = new WeakMap<WebGLRenderer, PartMaterials>();

export function materialsOf(renderer: WebGLRenderer): PartMaterials {
  const found = known.get(renderer);
  if (found) return found;
  const glowPower = { value: 1 };
  const materials: PartMaterials = {
    solid: paintedMaterial(glowPower, 0),
    aglow: paintedMaterial(glowPower, 1),
    clear: paintedMaterial(glowPower, 0),
    metal: paintedMaterial(glowPower, 0),
    glowPower,
  };
  materials.clear.transparent = true;
  materials.clear.depthWrite = false;
  materials.metal.envMap = surroundings();
  known.set(renderer, materials);
  return materials;
}

/** The standard material, which takes colour and surface from the vertices of `mergeParts`. */
function paintedMaterial(glowPower: { value: number }, aglow: number): MeshStandardMaterial {
  // Both sides of open and thin parts cast shadows.
  const material = new MeshStandardMaterial({
    roughness: 1,
    metalness: 1,
    shadowSide: DoubleSide,
  });
  material.onBeforeCompile = (shader) => {
    shader.uniforms.glowPower = glowPower;
    shader.uniforms.aglow = { value: aglow };
    shader.vertexShader = shader.vertexShader
      .replace('#include <common>', `#include <common>\n${VERTEX_HEAD}`)
      .replace('#include <begin_vertex>', `#include <begin_vertex>\n${VERTEX_BODY}`);
    shader.fragmentShader = shader.fragmentShader
      .replace('#include <common>', `#include <common>\n${FRAGMENT_HEAD}`)
      .replace('#include <color_fragment>', '#include <color_fragment>\ndiffuseColor *= vPaint;')
      .replace(
        '#include <metalnessmap_fragment>',
        '#include <metalnessmap_fragment>\nroughnessFactor *= vGrain.x; metalnessFactor *= vGrain.y;',
      )
      .replace('#include <emissivemap_fragment>', `#include <emissivemap_fragment>\n${GLOW}`);
    giveBack(shader);
  };
  material.customProgramCacheKey = () => 'parts';
  return material;
}

const VERTEX_HEAD = /* glsl */ `
attribute vec4 paint, shine;
attribute vec2 grain;
varying vec4 vPaint, vShine;
varying vec2 vGrain;`;

const VERTEX_BODY = 'vPaint = paint; vShine = shine; vGrain = grain;';

const FRAGMENT_HEAD = /* glsl */ `
varying vec4 vPaint, vShine;
varying vec2 vGrain;
uniform float glowPower, aglow;`;

/** A model that is told to glow is as bright by day as by night: its glow is a signal. */
const GLOW = /* glsl */ `
totalEmissiveRadiance += ${MAX_GLOW.toFixed(1)} * (glowPower * vShine.rgb + aglow * vShine.a * diffuseColor.rgb);`;

/**
 * The neutral tone mapping takes 0.04 off every colour, which turns grass dull and trunks black.
 * Called in a lit material's `onBeforeCompile`, this gives it back.
 */
export function giveBack(shader: Pick<WebGLProgramParametersWithUniforms, 'fragmentShader'>): void {
  shader.fragmentShader = shader.fragmentShader.replace(
    '#include <lights_fragment_begin>',
    `#ifdef TONE_MAPPING
    totalEmissiveRadiance += 0.04 / toneMappingExposure;
    #endif
    #include <lights_fragment_begin>`,
  );
}

/** What metal mirrors: a pale sky over a warm floor, with a window on either side. */
function surroundings(): DataTexture {
  const [width, height] = [128, 64];
  const pixels = new Uint8Array(4 * width * height);
  for (let y = 0; y < height; y++) {
    for (let x = 0; x < width; x++) {
      const up = y / height;
      const window = up > 0.55 && up < 0.8 && x % (width / 2) < width / 6;
      const sky = [150 + 70 * up, 175 + 60 * up, 215 + 30 * up];
      const color = window ? [255, 255, 250] : up < 0.5 ? [120, 105, 95] : sky;
      pixels.set([...color, 255], 4 * (y * width + x));
    }
  }
  const texture = new DataTexture(pixels, width, height);
  texture.mapping = EquirectangularReflectionMapping;
  texture.colorSpace = SRGBColorSpace;
  texture.minFilter = texture.magFilter = LinearFilter;
  texture.needsUpdate = true;
  return texture;
}
