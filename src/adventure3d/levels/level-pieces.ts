import type { PieceType } from '../../progress/won-chess-pieces.ts';

/** What the first chapter's levels give back, in their order. The False King keeps the last one. */
export const CHAPTER_ONE_PIECES: readonly PieceType[] = [
  ...Array<PieceType>(8).fill('pawn'),
  'rook',
  'rook',
  'knight',
  'knight',
  'bishop',
  'bishop',
  'queen',
  'king',
];

/** What the levels of a later chapter give back, in their order. */
export const CHAPTER_PIECE_ORDER: readonly PieceType[] = [
  'pawn',
  'pawn',
  'pawn',
  'pawn',
  'rook',
  'rook',
  'knight',
  'knight',
  'bishop',
  'bishop',
  'queen',
  'king',
];

export const PIECE_NAMES_FA: Readonly<Record<PieceType, string>> = {
  pawn: 'سرباز',
  rook: 'رخ',
  knight: 'اسب',
  bishop: 'فیل',
  queen: 'وزیر',
  king: 'شاه',
};
