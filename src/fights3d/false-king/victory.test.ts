import { expect, test } from 'vitest';
import type { CollectedPiece } from '../../progress/won-chess-pieces.ts';
import { placeFreedPieces, victoryPieces } from './victory.ts';

test('the dark pieces won back and their king each get their own square', () => {
  const collected: CollectedPiece[] = [
    { type: 'pawn', tone: 'dark', level: 'a' },
    { type: 'rook', tone: 'light', level: 'b' },
    { type: 'rook', tone: 'dark', level: 'c' },
  ];
  const places = placeFreedPieces(victoryPieces(collected));
  expect(places.map(({ x, z, piece: { type } }) => [type, x, z])).toEqual([
    ['pawn', -3.5, -2.5],
    ['rook', -3.5, -3.5],
    ['king', 0.5, -3.5],
  ]);
});
