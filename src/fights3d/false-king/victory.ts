import type { CollectedPiece, PieceType } from '../../progress/won-chess-pieces.ts';

/** The pieces at the feast: the dark ones won back, and their own king. */
export function victoryPieces(collected: readonly CollectedPiece[]): CollectedPiece[] {
  const dark = collected.filter(({ tone }) => tone === 'dark');
  if (dark.some(({ type }) => type === 'king')) return dark;
  return [...dark, { type: 'king', tone: 'dark', level: 'boss:king' }];
}

const FILES: Readonly<Record<Exclude<PieceType, 'pawn'>, readonly number[]>> = {
  rook: [0, 7],
  knight: [1, 6],
  bishop: [2, 5],
  queen: [3],
  king: [4],
};

interface PlacedPiece {
  readonly x: number;
  readonly z: number;
  readonly piece: CollectedPiece;
}

/** Each piece on its square of the board, as a game begins. */
export function placeFreedPieces(pieces: readonly CollectedPiece[]): PlacedPiece[] {
  const counts = new Map<PieceType, number>();
  return pieces.map((piece) => {
    const before = counts.get(piece.type) ?? 0;
    counts.set(piece.type, before + 1);
    if (piece.type === 'pawn') return { x: (before % 8) - 3.5, z: -2.5, piece };
    const files = FILES[piece.type];
    return { x: files[Math.min(before, files.length - 1)]! - 3.5, z: -3.5, piece };
  });
}
