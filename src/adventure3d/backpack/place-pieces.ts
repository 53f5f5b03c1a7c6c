import type { CollectedPiece, PieceType } from '../../progress/won-chess-pieces.ts';

/** The columns in which a piece can begin a game, in the order in which they fill. */
export const HOME_FILES: Readonly<Record<PieceType, readonly number[]>> = {
  rook: [0, 7],
  knight: [1, 6],
  bishop: [2, 5],
  queen: [3],
  king: [4],
  pawn: [0, 1, 2, 3, 4, 5, 6, 7],
};

/** A piece with its place on the board: column and row, both counted from 0. */
export interface PlacedPiece extends CollectedPiece {
  readonly x: number;
  readonly z: number;
}

const rowOf = ({ type, tone }: CollectedPiece): number => {
  const isPawn = type === 'pawn';
  return tone === 'light' ? (isPawn ? 6 : 7) : isPawn ? 1 : 0;
};

/**
 * Gives every piece its square, in the order of the list. Pawns that the child has put into a column
 * choose first; a piece whose square is taken goes to the next free one of its kind, and shares a
 * square only if none is free.
 */
export function placePiecesOnBoard(pieces: readonly CollectedPiece[]): PlacedPiece[] {
  const alike = new Map<string, number>();
  const wishes = pieces.map((piece) => {
    const kind = `${piece.tone} ${piece.type}`;
    const count = alike.get(kind) ?? 0;
    alike.set(kind, count + 1);
    const isPut = piece.type === 'pawn' && piece.file !== undefined;
    const homes = HOME_FILES[piece.type];
    return { isPut, homes, first: isPut ? homes.indexOf(piece.file) : count % homes.length };
  });

  const taken = new Set<string>();
  const placed: PlacedPiece[] = [];
  const place = (piece: CollectedPiece, index: number) => {
    const { homes, first } = wishes[index]!;
    const z = rowOf(piece);
    const inOrder = [...homes.slice(first), ...homes.slice(0, first)];
    const x = inOrder.find((file) => !taken.has(`${file},${z}`)) ?? inOrder[0]!;
    taken.add(`${x},${z}`);
    placed[index] = { ...piece, x, z };
  };
  for (const isPut of [true, false]) {
    pieces.forEach((piece, index) => {
      if (wishes[index]!.isPut === isPut) place(piece, index);
    });
  }
  return placed;
}
