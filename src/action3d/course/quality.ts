import { getGraphicsQuality } from '../../models3d/scene-quality.ts';

/** How finely the course is drawn; its screen has no control for this. */
export interface CourseQuality {
  /** The most pixels in a frame, and the highest ratio of device pixels to CSS pixels. */
  readonly budget: number;
  readonly pixelRatio: number;
  /** The side of the shadow map in pixels. */
  readonly shadowMap: number;
  readonly hasEffects: boolean;
}

export const COURSE_QUALITY = {
  low: { budget: 1_400_000, pixelRatio: 1, shadowMap: 1024, hasEffects: false },
  normal: { budget: 2_600_000, pixelRatio: 1.75, shadowMap: 1024, hasEffects: false },
  high: { budget: 3_300_000, pixelRatio: 1.75, shadowMap: 2048, hasEffects: true },
} as const satisfies Record<string, CourseQuality>;

/** Holds until the page is reloaded. */
export const isCourseLowQuality =
  getGraphicsQuality() === 'low' || window.location.search.includes('low');

export function pixelRatioForBudget(
  width: number,
  height: number,
  budget: number,
  most: number,
): number {
  const affordable = Math.sqrt(budget / Math.max(1, width * height));
  return Math.max(0.5, Math.min(most, window.devicePixelRatio || 1, affordable));
}
