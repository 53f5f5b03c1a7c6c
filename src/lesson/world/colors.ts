/** One cell is 72 renderer units wide and high; a unit is a pixel of the view at zoom 1. */
export const TILE_SIZE = 72;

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
