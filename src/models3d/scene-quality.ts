import { useSyncExternalStore } from 'react';
import { readText, writeText } from '../kit/storage.ts';

/**
 * How finely every 3D scene is drawn. This file holds no renderer, so a screen that only shows or
 * changes the setting doesn't fetch one.
 */

export type GraphicsQuality = 'auto' | QualityTier;
export type QualityTier = 'low' | 'mid' | 'high';

interface QualityStep {
  readonly tier: QualityTier;
  /** The most canvas pixels per CSS pixel, along one axis. */
  readonly pixelRatio: number;
  /** The side of the shadow map in pixels; 0 for no shadows. */
  readonly shadowMap: number;
}

/** Down from the best picture. Pixels cost most and are missed least, so they go before shadows. */
export const QUALITY_STEPS: readonly QualityStep[] = [
  { tier: 'high', pixelRatio: 2, shadowMap: 2048 },
  { tier: 'high', pixelRatio: 1.5, shadowMap: 2048 },
  { tier: 'mid', pixelRatio: 1.25, shadowMap: 1024 },
  { tier: 'mid', pixelRatio: 1, shadowMap: 1024 },
  { tier: 'low', pixelRatio: 1, shadowMap: 0 },
  { tier: 'low', pixelRatio: 0.75, shadowMap: 0 },
];

const STORAGE_KEY = 'vimby3d:quality';
export const GRAPHICS_QUALITIES: readonly GraphicsQuality[] = ['auto', 'low', 'mid', 'high'];

/** What the child has chosen. */
export const getGraphicsQuality = (): GraphicsQuality =>
  GRAPHICS_QUALITIES.find((quality) => quality === readText(STORAGE_KEY)) ?? 'auto';

/** Holds for every canvas that is made from now on. */
export function setGraphicsQuality(quality: GraphicsQuality): boolean {
  const isStored = writeText(STORAGE_KEY, quality);
  ({ firstTier, isQualityMeasured, contactShadowResolution } = beginWith(quality));
  goToStep(firstStepOf(firstTier));
  return isStored;
}

function beginWith(quality: GraphicsQuality) {
  const tier = quality === 'auto' ? guessTier() : quality;
  return {
    firstTier: tier,
    /** Whether scenes get lighter by themselves. */
    isQualityMeasured: quality === 'auto',
    /** How finely scenes draw the soft shadow under the things in them. */
    contactShadowResolution: tier === 'high' ? 512 : 256,
  };
}

const firstStepOf = (first: QualityTier) => QUALITY_STEPS.findIndex(({ tier }) => tier === first);

/** These change with the setting; an import always has the latest value. */
export let { firstTier, isQualityMeasured, contactShadowResolution } = beginWith(
  getGraphicsQuality(),
);

let step = firstStepOf(firstTier);
const listeners = new Set<() => void>();

/** A phone or an old computer starts in the middle; if it still can't keep up, it steps down. */
function guessTier(): QualityTier {
  const { hardwareConcurrency = 4 } = navigator;
  return hardwareConcurrency <= 4 || matchMedia('(pointer: coarse)').matches ? 'mid' : 'high';
}

export const qualityStep = (): QualityStep => QUALITY_STEPS[step]!;

/** The tier in use: the one that was set, or the one that "auto" has come to on this device. */
export const effectiveQuality = (): QualityTier => qualityStep().tier;

/** Goes one step lighter, for a scene that is too slow; skips steps that would save nothing. */
export function stepQualityDown(): void {
  const before = qualityStep();
  const pixels = ({ pixelRatio }: QualityStep) => Math.min(pixelRatio, devicePixelRatio);
  const next = QUALITY_STEPS.findIndex(
    (other, index) =>
      index > step && (pixels(other) < pixels(before) || other.shadowMap < before.shadowMap),
  );
  if (next > 0) goToStep(next);
}

/** Fewer frames a second than this are too few. A screen that shows 30 at most still keeps up. */
export const FEWEST_FRAMES = 26;
/** The frame rate is measured so often before it counts, each time for this long and two frames. */
export const FRAME_SAMPLES = { count: 4, ms: 500 };
/** How many times faster a scene usually gets with each step down. */
const GAIN = 1.6;

/** Takes all the steps down that a scene at this frame rate needs at once, not one by one. */
export function lightenFor(frames: number): void {
  for (let hoped = Math.max(1, frames); hoped < FEWEST_FRAMES; hoped *= GAIN) stepQualityDown();
}

/** The lightest picture at once, where there is no graphics card. */
export const drawLightly = (): void => goToStep(QUALITY_STEPS.length - 1);

function goToStep(next: number): void {
  if (next === step) return;
  step = next;
  for (const listener of listeners) listener();
}

function subscribe(listener: () => void): () => void {
  listeners.add(listener);
  return () => listeners.delete(listener);
}

export const useQualityStep = (): QualityStep => useSyncExternalStore(subscribe, qualityStep);

/** Spread these into every canvas. */
export const sceneCanvasProps = {
  /** Read at every render: otherwise a canvas that renders again would undo the steps taken. */
  get dpr(): [number, number] {
    return [0.5, qualityStep().pixelRatio];
  },
  /** The kind must be named: by default fiber asks for one that three no longer has. */
  get shadows() {
    return firstTier === 'low' ? false : ('percentage' as const);
  },
  get gl() {
    return { antialias: firstTier !== 'low', powerPreference: 'high-performance' as const };
  },
};
