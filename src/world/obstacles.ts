/*
 * Draws walls and other obstacles as stacks of flat shapes, where each later shape covers the
 * earlier ones. The two wall functions take the decor, because a wall's colours follow the theme
 * or the child's choice. The remaining painters use fixed colours and are looked up by tile type
 * in a record, whose type demands a painter for each tile type but empty, target and wall. The
 * functions only add to the Graphics they get; clearing and placing it is up to the caller.
 */
import type { Graphics } from 'pixi.js';
import type { TileType } from '../engine/tile-types.ts';
import { hexToInt } from '../looks/hex-color.ts';
import { darkenColor, lightenColor } from './mix-colors.ts';
import type { WorldDecor } from './world-decor.ts';

/**
 * What stands in the robot's way. Each function draws into a cell whose corner is the origin, so
 * every length is an offset inside the cell of 72 units.
 */

type DrawObstacle = (cell: Graphics) => void;

/** A wall without decoration, in the child's own wall colour or, without one, the theme's. */
export function drawPlainWall(cell: Graphics, { theme, map }: WorldDecor): void {
  const own = map.wallColor ? hexToInt(map.wallColor) : undefined;
  // An own colour brings its two shades along: 0x808080 gets the border 0x4d4d4d, from 128 * 0.6,
  // and the top 0xa0a0a0, from 128 + 127 * 0.25.
  const [body, border, top] =
    own === undefined
      ? [theme.wallFill, theme.wallBorder, theme.wallTop]
      : [own, darkenColor(own, 0.4), lightenColor(own, 0.25)];
  // The shadow comes first and ends at y = 70, so it peeks out 2 units below the wall, which ends
  // at 68.
  cell
    .roundRect(6, 10, 60, 60, 8)
    .fill({ color: 0x000000, alpha: 0.45 })
    .roundRect(4, 4, 64, 64, 8)
    .fill(body)
    .stroke({ color: border, width: 2 })
    .rect(6, 6, 60, 27)
    .fill({ color: top, alpha: 0.7 })
    .rect(8, 8, 56, 3)
    .fill({ color: 0xcbd5e1, alpha: 0.55 });
  // Rivets.
  for (const y of [12, 60]) for (const x of [12, 60]) cell.circle(x, y, 2.5);
  // One fill colours all four circles, as they were added to the same path.
  cell.fill(0x334155);
}

export function drawStickerWall(cell: Graphics, { theme, map, ink }: WorldDecor): void {
  // The ink slab has the wall's size but lies 4 units lower, which leaves a thick edge below; it
  // ends at 71, still inside the cell.
  cell
    .roundRect(5, 9, 62, 62, 12)
    .fill(ink)
    .roundRect(5, 5, 62, 62, 12)
    .fill(map.wallColor ? hexToInt(map.wallColor) : theme.wallFill)
    .stroke({ color: ink, width: 3 })
    .roundRect(10, 10, 52, 19.76, 8)
    .fill({ color: 0xffffff, alpha: 0.35 })
    .circle(21.6, 48.96, 3)
    .circle(50.4, 48.96, 3)
    .fill({ color: ink, alpha: 0.35 });
}

/**
 * A wave's crest lies halfway to its control point: the upper one peaks at y = (25.2 + 18) / 2 =
 * 21.6.
 */
const drawWater: DrawObstacle = (cell) =>
  cell
    .roundRect(2, 2, 68, 68, 6)
    .fill(0x0c4a6e)
    .roundRect(4, 4, 64, 64, 5)
    .fill({ color: 0x0ea5e9, alpha: 0.6 })
    .moveTo(8, 25.2)
    .quadraticCurveTo(36, 18, 64, 25.2)
    .stroke({ color: 0x7dd3fc, alpha: 0.85, width: 2.2 })
    .moveTo(10, 43.2)
    .quadraticCurveTo(36, 36, 62, 43.2)
    .stroke({ color: 0xbae6fd, alpha: 0.7, width: 1.8 })
    .circle(14, 58, 1.6)
    .fill({ color: 0xffffff, alpha: 0.85 })
    .circle(54, 16, 1.4)
    .fill({ color: 0xffffff, alpha: 0.7 })
    .roundRect(3, 3, 66, 66, 5)
    .stroke({ color: 0x0369a1, alpha: 0.6, width: 1.5 });

/**
 * The trunk is drawn before the crown, which reaches down over its top edge at y = 39.6.
 */
const drawTree: DrawObstacle = (cell) =>
  cell
    .ellipse(36, 64, 24.48, 8.64)
    .fill({ color: 0x166534, alpha: 0.55 })
    .ellipse(36, 63, 15.84, 5.04)
    .fill({ color: 0x000000, alpha: 0.3 })
    .roundRect(30.96, 39.6, 10.08, 23.04, 3)
    .fill(0x92400e)
    .stroke({ color: 0x5b270a, width: 1.5 })
    // The crown, back to front.
    .circle(36, 24.48, 18.72)
    .fill(0x15803d)
    .circle(21.6, 34.56, 14.4)
    .fill(0x16a34a)
    .circle(50.4, 34.56, 14.4)
    .fill(0x16a34a)
    .circle(36, 30.24, 17.28)
    .fill(0x22c55e)
    .circle(30.24, 23.04, 4.32)
    .fill({ color: 0xbbf7d0, alpha: 0.7 })
    .circle(44.64, 33.12, 3.6)
    .fill({ color: 0x86efac, alpha: 0.6 });

/**
 * The mounds stay within the frame from 3 to 69: the left one begins at 21.6 - 17.28 = 4.32, the
 * right one ends at 66.24.
 */
const drawSnow: DrawObstacle = (cell) =>
  cell
    .roundRect(3, 3, 66, 66, 8)
    .fill(0xdbeafe)
    .circle(21.6, 41.76, 17.28)
    .fill(0xffffff)
    .circle(51.84, 43.2, 14.4)
    .fill(0xffffff)
    .circle(36, 30.24, 20.16)
    .fill(0xf8fbff)
    .roundRect(3, 3, 66, 66, 8)
    .stroke({ color: 0x93c5fd, alpha: 0.8, width: 1.5 })
    .circle(10, 12, 1.6)
    .fill({ color: 0xffffff, alpha: 0.9 })
    .circle(58, 16, 1.3)
    .fill({ color: 0xffffff, alpha: 0.8 });

/**
 * The second moveTo lifts the pen between the diagonals, so one stroke draws both without a line
 * joining them.
 */
const drawCrate: DrawObstacle = (cell) =>
  cell
    .roundRect(4, 4, 64, 64, 4)
    .fill(0xb45309)
    .stroke({ color: 0x713f12, width: 2.5 })
    .rect(6, 23.76, 60, 2.5)
    .rect(6, 45.36, 60, 2.5)
    .fill({ color: 0x713f12, alpha: 0.6 })
    .moveTo(7, 7)
    .lineTo(65, 65)
    .moveTo(65, 7)
    .lineTo(7, 65)
    .stroke({ color: 0x92400e, width: 3.5 })
    .rect(6, 6, 60, 3)
    .fill({ color: 0xfcd34d, alpha: 0.3 });

/**
 * The lit facet shares the peak at 32, 10 with the outline, so the two have to move together.
 */
const drawRock: DrawObstacle = (cell) =>
  cell
    .ellipse(36, 62, 25.92, 7.2)
    .fill({ color: 0x000000, alpha: 0.28 })
    .poly([8, 64, 12, 28.8, 32, 10, 46, 21.6, 64, 39.6, 62, 64])
    .fill(0x94a3b8)
    .stroke({ color: 0x475569, width: 2 })
    .poly([32, 10, 38, 63, 12, 30.24])
    .fill({ color: 0xcbd5e1, alpha: 0.5 })
    .circle(45, 44.64, 2)
    .fill({ color: 0x475569, alpha: 0.6 });

/** The obstacles that are the same in every skin and theme. */
export const OBSTACLES: Readonly<
  Record<Exclude<TileType, 'empty' | 'target' | 'wall'>, DrawObstacle>
> = {
  water: drawWater,
  tree: drawTree,
  snow: drawSnow,
  crate: drawCrate,
  rock: drawRock,
};
