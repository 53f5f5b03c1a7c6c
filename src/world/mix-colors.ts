/** Mixes two 24-bit colours channel by channel: 0 gives `from`, 1 gives `to`. */
export function lerpColor(from: number, to: number, amount: number): number {
  const mix = (shift: number) => {
    const start = (from >> shift) & 0xff;
    const end = (to >> shift) & 0xff;
    return Math.round(start + (end - start) * amount) << shift;
  };
  return mix(16) | mix(8) | mix(0);
}

/** The colour mixed toward black: 0 keeps it, 1 gives black. */
export const darkenColor = (color: number, amount: number): number =>
  lerpColor(color, 0x000000, amount);

/** The colour mixed toward white: 0 keeps it, 1 gives white. */
export const lightenColor = (color: number, amount: number): number =>
  lerpColor(color, 0xffffff, amount);

/** A colour by its hue in degrees, any number of turns either way. */
export function hslColor(hue: number, saturation = 0.85, lightness = 0.6): number {
  const swing = saturation * Math.min(lightness, 1 - lightness);
  // A channel stays high for a third of the circle, from 60 degrees before its own hue to 60
  // after, stays low opposite to it, and slopes over 60 degrees in between.
  const channel = (ownHue: number) => {
    const away = Math.abs(((((hue - ownHue) % 360) + 540) % 360) - 180);
    return Math.round(255 * (lightness + swing * Math.min(1, Math.max(-1, 3 - away / 30))));
  };
  return (channel(0) << 16) | (channel(120) << 8) | channel(240);
}
