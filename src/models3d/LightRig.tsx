import { useFrame, useThree } from '@react-three/fiber';
import { useLayoutEffect, useMemo, useRef } from 'react';
import { type DirectionalLight, OrthographicCamera, Vector3 } from 'three';
import { balanceLight, type Light } from './light.ts';
import { materialsOf } from './parts/materials.ts';
import { useQualityStep } from './scene-quality.ts';

/** How strongly things glow by themselves where the sun shines. */
const GLOW_BY_DAY = 0.4;
const SUN_DISTANCE = 30;
/** In shadow map pixels. Any less, and floors cast striped shadows on themselves. */
const SHADOW_GAP = 1.5;
const MIDDLE = new Vector3();

interface LightRigProps {
  light: Light;
  /** The middle of the area with shadows; it may move every frame. */
  target?: Vector3;
  /** How far from the target things cast shadows. */
  reach?: number;
  /** The side of the shadow map in pixels, where the quality doesn't say it. */
  shadowMap?: number;
}

/** All the light of a scene, and the exposure that shows its colours as they were chosen. */
export function LightRig({ light, target = MIDDLE, reach = 22, shadowMap }: LightRigProps) {
  const renderer = useThree((state) => state.gl);
  const sun = useRef<DirectionalLight>(null);
  const quality = useQualityStep();
  const mapSize = shadowMap ?? quality.shadowMap;
  const { sky, ground, exposure } = useMemo(() => balanceLight(light), [light]);
  const camera = useMemo(
    () => new OrthographicCamera(-reach, reach, reach, -reach, 1, 2 * SUN_DISTANCE),
    [reach],
  );
  useLayoutEffect(() => {
    renderer.toneMappingExposure = exposure;
    materialsOf(renderer).glowPower.value = light.glow ?? GLOW_BY_DAY;
  }, [renderer, exposure, light]);
  useFrame(() => {
    if (!sun.current) return;
    // In steps, so that the edges of the shadows don't crawl.
    const step = reach / 64;
    const inSteps = (value: number) => Math.round(value / step) * step;
    const aim = sun.current.target.position;
    aim.set(inSteps(target.x), 0, inSteps(target.z));
    sun.current.position
      .set(...light.sunFrom)
      .setLength(SUN_DISTANCE)
      .add(aim);
    sun.current.target.updateMatrixWorld();
  });
  return (
    <>
      <hemisphereLight color={sky} groundColor={ground} intensity={1} />
      <directionalLight
        // A shadow map keeps the size it was made with.
        key={mapSize}
        ref={sun}
        color={light.sun}
        intensity={light.sunPower}
        castShadow={mapSize > 0}
        shadow-mapSize={[mapSize, mapSize]}
        shadow-bias={-0.0006}
        shadow-normalBias={mapSize > 0 ? Math.max(0.02, (SHADOW_GAP * 2 * reach) / mapSize) : 0}
        shadow-radius={3}
      >
        <primitive object={camera} attach="shadow-camera" />
      </directionalLight>
    </>
  );
}
