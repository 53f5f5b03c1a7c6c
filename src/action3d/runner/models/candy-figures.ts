import { CHESS_PIECES } from '../../../models3d/chess/pieces.ts';
import type { Part } from '../../../models3d/parts/part.ts';
import type { PieceTone, PieceType } from '../../../progress/won-chess-pieces.ts';
import type { RunnerFigures } from '../level-record.ts';

const APPLE: readonly Part[] = [
  { ball: 0.27, color: '#ef4444', glow: 0.3, glowColor: '#7f1d1d', rough: 0.3 },
  { tube: [0.02, 0.025, 0.16], at: [0, 0.32, 0], turn: [0, 0, -0.2], color: '#78350f' },
  { ball: 0.1, at: [0.11, 0.34, 0], scale: [1, 0.35, 0.6], color: '#22c55e' },
];

const JELLY_GUARD: readonly Part[] = [
  { tube: [0.3, 0.42, 0.76], at: [0, 0.38, 0], color: '#f472b6', rough: 0.25 },
  { tube: [0.335, 0.345, 0.1], at: [0, 0.62, 0], color: '#fef3c7' },
  { ball: 0.24, at: [0, 0.92, 0], color: '#f472b6', rough: 0.25 },
  { ball: 0.045, at: [0.09, 0.96, 0.21], paired: true, color: '#2b2150' },
];

/** A little above the road, as on a board. */
const piece = (type: PieceType, tone: PieceTone = 'light'): readonly Part[] => [
  { parts: CHESS_PIECES[tone][type], at: [0, 0.1, 0] },
];

const PAWN = piece('pawn');

export const CANDY_FIGURES: RunnerFigures = {
  coin: APPLE,
  enemy: JELLY_GUARD,
  captives: [PAWN, piece('knight'), piece('bishop'), piece('rook'), piece('queen')],
  friend: PAWN,
  boss: piece('king', 'dark'),
};
