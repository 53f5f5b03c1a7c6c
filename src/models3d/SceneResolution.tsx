import { ContactShadows, PerformanceMonitor, PerspectiveCamera } from '@react-three/drei';
import { useThree } from '@react-three/fiber';
import { useLayoutEffect } from 'react';
import { NeutralToneMapping } from 'three';
import { isSoftwareRenderer } from './graphics-card.ts';
import type { Triple } from './parts/part.ts';
import {
  drawLightly,
  FEWEST_FRAMES,
  FRAME_SAMPLES,
  isQualityMeasured,
  lightenFor,
  sceneCanvasProps,
  useQualityStep,
} from './scene-quality.ts';

/** The exposure of a scene without a `LightRig`. */
const PLAIN_EXPOSURE = 1.25;

/** Must come first in every canvas: sets resolution and colours, and lightens slow scenes. */
export function SceneResolution() {
  const renderer = useThree((state) => state.gl);
  const setDpr = useThree((state) => state.setDpr);
  // A scene that draws only on demand has few frames without being slow.
  const isMeasured = useThree((state) => state.frameloop === 'always') && isQualityMeasured;
  const { pixelRatio } = useQualityStep();
  // biome-ignore lint/correctness/useExhaustiveDependencies: the canvas's ratio follows the step's
  useLayoutEffect(() => setDpr(sceneCanvasProps.dpr), [setDpr, pixelRatio]);
  useLayoutEffect(() => {
    if (isQualityMeasured && isSoftwareRenderer(renderer.getContext())) drawLightly();
  }, [renderer]);
  useLayoutEffect(() => {
    renderer.toneMapping = NeutralToneMapping;
    renderer.toneMappingExposure = PLAIN_EXPOSURE;
  }, [renderer]);
  return (
    isMeasured && (
      <PerformanceMonitor
        iterations={FRAME_SAMPLES.count}
        ms={FRAME_SAMPLES.ms}
        bounds={() => [FEWEST_FRAMES, Number.POSITIVE_INFINITY]}
        onDecline={({ fps }) => lightenFor(fps)}
      />
    )
  );
}

interface SceneCameraProps {
  position: Triple;
  /** From the lower to the upper edge, in degrees. */
  fov: number;
}

export const SceneCamera = ({ position, fov }: SceneCameraProps) => (
  <PerspectiveCamera makeDefault position={position} fov={fov} />
);

interface SceneContactShadowsProps {
  position?: Triple;
  opacity?: number;
  scale?: number;
  blur?: number;
  far?: number;
  resolution?: number;
  /** How many times it is drawn, each as costly as the whole scene; 1 where nothing moves. */
  frames?: number;
}

export function SceneContactShadows({ position = [0, 0, 0], ...shadow }: SceneContactShadowsProps) {
  const { shadowMap } = useQualityStep();
  return shadowMap > 0 && <ContactShadows position={position} {...shadow} />;
}
