export const clampValue = (value: number, low: number, high: number): number =>
  Math.max(low, Math.min(high, value));

/** A stored number brought into its range; what is no finite number gives the fallback. */
export const clampNumber = (value: unknown, low: number, high: number, fallback: number): number =>
  typeof value === 'number' && Number.isFinite(value) ? clampValue(value, low, high) : fallback;
