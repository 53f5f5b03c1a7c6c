import type { Part } from '../parts/part.ts';

/** What all creatures share: eyes, mouths, and how strongly they shine when they are lit up. */

/** The `aglow` of the large parts. */
export const LIT = 0.35;

const BLACK = '#111827';

/** A creature with its angry or its calm face. */
export type Body = (angry: boolean) => readonly Part[];

interface Eyes {
  y: number;
  z: number;
  /** How far each eye is from the middle. */
  gap?: number;
  r?: number;
  angry?: boolean;
}

export const critterEyes = ({ y, z, gap = 0.1, r = 0.045, angry = false }: Eyes): Part => ({
  parts: [
    { ball: r, sides: 10, color: BLACK, rough: 0.25 },
    // The light in the eye makes it look alive.
    { ball: 0.32 * r, sides: 5, at: [0.3 * r, 0.4 * r, 0.85 * r], color: '#ffffff', glow: 0.4 },
    ...(angry ? [brow(0.08)] : []),
  ],
  at: [gap, y, z],
  paired: true,
});

/** It slants down to the nose. Deep enough to reach a round head. */
export const brow = (height: number, width = 0.12): Part => ({
  box: [width, 0.03, 0.07],
  at: [0, height, -0.015],
  turn: [0, 0, 0.5],
  color: BLACK,
});

interface Mouth {
  y: number;
  z: number;
  r?: number;
  angry?: boolean;
}

/** A smile; upside down when angry. */
export const critterMouth = ({ y, z, r = 0.07, angry = false }: Mouth): Part => ({
  ring: [r, 0.018],
  arc: Math.PI,
  at: [0, angry ? y - r : y, z],
  turn: [0.2, 0, angry ? 0 : Math.PI],
  color: BLACK,
});

interface Rivets {
  w: number;
  h: number;
  y: number;
  z: number;
  color?: string;
}

/** At the four corners of a plate. */
export const cornerRivets = ({ w, h, y, z, color = '#78350f' }: Rivets): Part => ({
  parts: [h / 2, -h / 2].map((up) => ({
    ball: 0.03,
    sides: 6,
    at: [w / 2, y + up, z],
    paired: true,
  })),
  color,
  rough: 0.6,
});
