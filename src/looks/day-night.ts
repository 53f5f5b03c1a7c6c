const NIGHT_FROM_HOUR = 19;
const NIGHT_UNTIL_HOUR = 6;

/** The time between two checks of the clock, where night comes by itself. */
export const NIGHT_CHECK_SECONDS = 60;

/** Whether the map is shown at night; "auto" follows the device's clock. */
export function isNightNow(mode: unknown, now = new Date()): boolean {
  if (mode !== 'auto') return mode === 'night';
  const hour = now.getHours();
  return hour >= NIGHT_FROM_HOUR || hour < NIGHT_UNTIL_HOUR;
}
