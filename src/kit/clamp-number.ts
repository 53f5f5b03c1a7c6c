export const clampValue = (value: number, low: number, high: number): number =>
  Math.max(low, Math.min(high, value));

/** Brings a stored number into its range; anything but a finite number gives the fallback. */
export const clampNumber = (value: unknown, low: number, high: number, fallback: number): number =>
  typeof value === 'number' && Number.isFinite(value) ? clampValue(value, low, high) : fallback;
