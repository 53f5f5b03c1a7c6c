import { expect, test } from 'vitest';
import { ADVENTURE_THEMES } from '../../../models3d/adventure-theme.ts';
import { isLow } from '../../../models3d/decor/standing.ts';
import { shoreRound, surroundingsOf } from './surroundings.ts';

const BOARDS = [
  { width: 3, height: 3 },
  { width: 3, height: 10 },
  { width: 13, height: 7 },
];

test.each(ADVENTURE_THEMES)(
  'in the world %s everything finds its own place on the land',
  (theme) => {
    for (const board of BOARDS) {
      const things = surroundingsOf(board, theme);
      const coast = shoreRound(board);
      const fromBoard = ({ x, z }: { x: number; z: number }) =>
        Math.hypot(
          Math.max(0, Math.abs(x) - board.width / 2),
          Math.max(0, Math.abs(z) - board.height / 2),
        );
      const shore = Math.min(...coast.map(fromBoard));
      const standing = things.filter(({ kind }) => !isLow(kind));
      // On each side there is something to see.
      for (const side of [-1, 1]) {
        expect(standing.some(({ x }) => side * x > board.width / 2)).toBe(true);
        expect(standing.some(({ z }) => side * z > board.height / 2)).toBe(true);
      }
      for (const thing of things) expect(fromBoard(thing)).toBeGreaterThan(0.8);
      const near = standing.filter((thing) => fromBoard(thing) < shore);
      if (theme !== 'forest' && theme !== 'trash') expect(near).toEqual(standing);
      near.forEach((thing, index) => {
        const others = near
          .slice(index + 1)
          .map(({ x, z }) => Math.hypot(x - thing.x, z - thing.z));
        expect(Math.min(...others)).toBeGreaterThan(1.2);
      });
    }
  },
);
