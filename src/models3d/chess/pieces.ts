import type { PieceTone, PieceType } from '../../progress/won-chess-pieces.ts';
import { around, type Part, type Surface } from '../parts/part.ts';

const TONES: Readonly<Record<PieceTone, Surface>> = {
  light: { color: '#f1e9d2', rough: 0.35, metal: 0.05 },
  dark: { color: '#3b2f4a', rough: 0.4, metal: 0.1 },
};

/** Two steps, on which every piece stands. */
const BASE: readonly Part[] = [
  { tube: [0.26, 0.32, 0.1], at: [0, 0.05, 0] },
  { tube: [0.2, 0.26, 0.08], at: [0, 0.13, 0] },
];

const UPPER_PARTS: Readonly<Record<PieceType, readonly Part[]>> = {
  pawn: [
    { tube: [0.1, 0.18, 0.22], at: [0, 0.3, 0] },
    { ball: 0.16, at: [0, 0.5, 0] },
  ],
  rook: [
    { tube: [0.2, 0.22, 0.38], at: [0, 0.36, 0] },
    { tube: [0.26, 0.22, 0.1], at: [0, 0.58, 0] },
    ...around(4, { box: [0.1, 0.12, 0.1], at: [0, 0.66, 0.17] }),
  ],
  // Looks like a horse's head from the front as well as from the side; two plain boxes wouldn't.
  knight: [
    { tube: [0.16, 0.2, 0.32], at: [0, 0.34, 0] },
    { box: [0.19, 0.36, 0.24], corner: 0.08, at: [0, 0.57, -0.01], turn: [0.25, 0, 0] },
    { box: [0.17, 0.18, 0.34], corner: 0.07, at: [0, 0.7, 0.11], turn: [0.5, 0, 0] },
    { box: [0.15, 0.14, 0.12], corner: 0.05, at: [0, 0.61, 0.24], turn: [0.5, 0, 0] },
    { box: [0.05, 0.3, 0.1], at: [0, 0.64, -0.1], turn: [0.3, 0, 0] },
    { cone: [0.04, 0.12], sides: 8, at: [0.055, 0.82, 0.01], paired: true },
  ],
  bishop: [
    { tube: [0.1, 0.2, 0.4], at: [0, 0.36, 0] },
    { ball: 0.15, at: [0, 0.62, 0] },
    { ball: 0.05, at: [0, 0.8, 0] },
  ],
  queen: [
    { tube: [0.11, 0.22, 0.5], at: [0, 0.4, 0] },
    { tube: [0.22, 0.13, 0.1], at: [0, 0.68, 0] },
    ...around(8, { ball: 0.045, at: [0, 0.78, 0.18] }),
    { ball: 0.07, at: [0, 0.82, 0] },
  ],
  king: [
    { tube: [0.12, 0.22, 0.54], at: [0, 0.42, 0] },
    { tube: [0.22, 0.14, 0.1], at: [0, 0.72, 0] },
    { box: [0.06, 0.22, 0.06], at: [0, 0.9, 0] },
    { box: [0.16, 0.06, 0.06], at: [0, 0.92, 0] },
  ],
};

const inTone = (tone: PieceTone, parts: readonly Part[]): readonly Part[] => [
  { parts: [...BASE, ...parts], grounded: true, ...TONES[tone] },
];

const allIn = (tone: PieceTone) =>
  Object.fromEntries(
    Object.entries(UPPER_PARTS).map(([type, parts]) => [type, inTone(tone, parts)]),
  ) as Readonly<Record<PieceType, readonly Part[]>>;

export const CHESS_PIECES = { light: allIn('light'), dark: allIn('dark') };

/** Shown for a piece of an unknown type. */
export const BARE_BASES = { light: inTone('light', []), dark: inTone('dark', []) };
