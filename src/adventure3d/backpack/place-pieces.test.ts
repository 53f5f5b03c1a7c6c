/*
 * Checks which square each won piece gets, written as "x,z" with both counted from 0. The table
 * covers shared squares, pawns with a chosen column and the two sides; the last test runs over the
 * real levels of chapter one.
 */
import { expect, test } from 'vitest';
import type { CollectedPiece, PieceTone, PieceType } from '../../progress/won-chess-pieces.ts';
import { ALL_LEVELS } from '../levels/all-levels.ts';
import { placePiecesOnBoard } from './place-pieces.ts';

/** Pieces of one kind; a number is the column that a pawn was put into. */
const won = (tone: PieceTone, type: PieceType, files: readonly (number | undefined)[]) =>
  files.map(
    (file, index): CollectedPiece => ({
      ...{ type, tone, level: `${tone}-${type}:${index}` },
      ...(file !== undefined && { file }),
    }),
  );

/**
 * For these, `won` leaves out the `file` key altogether instead of setting it to undefined.
 */
const none = undefined;

test.each([
  [
    'knights fill both homes, then share',
    won('light', 'knight', [none, none, none]),
    '1,7 6,7 1,7',
  ],
  [
    'a pawn stands where it was put, whoever came before',
    won('dark', 'pawn', [none, 0]),
    '1,1 0,1',
  ],
  ['two pawns put into one column part', won('light', 'pawn', [5, 5, 5]), '5,6 6,6 7,6'],
  [
    'the ninth pawn shares',
    won('dark', 'pawn', [7, 6, 5, 4, 3, 2, 1, 0, 3]),
    '7,1 6,1 5,1 4,1 3,1 2,1 1,1 0,1 3,1',
  ],
  [
    'both sides face each other',
    [...won('dark', 'king', [none]), ...won('light', 'king', [none])],
    '4,0 4,7',
  ],
])('%s', (_, pieces, squares) => {
  const placed = placePiecesOnBoard(pieces);
  expect(placed.map(({ x, z }) => `${x},${z}`).join(' ')).toBe(squares);
  // The result keeps the order of the input, even where a later pawn's chosen column has pushed an
  // earlier pawn aside.
  expect(placed.map(({ level }) => level)).toEqual(pieces.map(({ level }) => level));
});

test('each piece of the first chapter has a square of its own, wherever its pawns were put', () => {
  // Pawns from every second level are all put into column 3, so they compete for one square and
  // have to spread out.
  const pieces = ALL_LEVELS.filter(({ chapter }) => chapter === 1).flatMap((level, index) =>
    level.pieces.map((piece) => ({
      ...{ ...piece, level: level.id },
      ...(piece.type === 'pawn' && index % 2 && { file: 3 }),
    })),
  );
  const squares = new Set(placePiecesOnBoard(pieces).map(({ x, z }) => `${x},${z}`));
  expect(squares.size).toBe(15);
});
