/** One of the bubbles that rise in a column. */
interface Bubble {
  readonly x: number;
  readonly z: number;
  readonly radius: number;
  /** Cells a second. */
  readonly speed: number;
  /** How far it had risen when the clock began. */
  readonly start: number;
}

const COUNT = 7;
/** How far a bubble rises before it begins anew. */
const RISE = 3;

export const makeBubbles = (random = Math.random): readonly Bubble[] =>
  Array.from({ length: COUNT }, (_, index) => ({
    x: 0.3 * random() - 0.15,
    z: 0.3 * random() - 0.15,
    radius: 0.03 + 0.05 * random(),
    speed: 0.5 + 0.4 * random(),
    start: (RISE * index) / COUNT,
  }));

export const bubbleHeight = ({ speed, start }: Bubble, time: number): number =>
  ((speed * time + start) % RISE) + 0.05;

/** Bubbles shrink on their way up. */
export const bubbleSize = (height: number): number => 0.6 + 0.6 * (1 - height / RISE);
