/*
 * Checks that no name covers the pointer of a robot, at the edges, in a crowd and on small cells.
 * Each case goes through `placeBots` and then `placeNames`, in this order because names are fitted
 * around the final places and sizes.
 */
import { expect, test } from 'vitest';
import { type BotLook, CELL, middleOf, placeBots, placeNames } from './board-look.ts';

/** Where the pointer is on robots that look up, right, down and left. */
const AHEAD = [
  [0, -1],
  [1, 0],
  [0, 1],
  [-1, 0],
] as const;

test.each([
  ['in the corners', 12, ['0 0 2', '11 0 2', '0 11 0', '11 11 0']],
  ['beside each other', 12, ['4 5 1', '5 5 1', '6 5 3', '5 4 2', '5 6 0']],
  ['larger than their cells', 35, ['16 1 2', '18 1 2', '33 17 3', '17 33 0', '1 17 1']],
])('no name hides which way a robot looks: %s', (_, cells, places) => {
  // Each place reads "x y dir": `4 5 1` is column 4, row 5, looking right.
  const looks = places.map((place): BotLook => {
    const [x, y, dir] = place.split(' ').map(Number) as [number, number, 0 | 1 | 2 | 3];
    return { x, y, dir, color: '#fff', hue: 0, label: 'Player 1' };
  });
  // 12 cells give robots of one cell; 35 give about 2.9 cells, so neighbours overlap.
  const scale = cells / 12;
  const bots = placeBots(looks, { w: cells, h: cells, scale, gap: 2 });
  const side = cells * CELL;
  const names = placeNames(bots, {
    width: side,
    height: side,
    font: 14 * scale,
    widthOf: (text) => text.length * 7 * scale,
  });
  for (const bot of bots) {
    const [right, down] = AHEAD[bot.dir]!;
    const { x, y } = middleOf(bot);
    // 21 lies within the pointer, which reaches from 18 to 23 units at size 1.
    const tip = { x: x + right * 21 * bot.size, y: y + down * 21 * bot.size };
    const over = names.find(
      (name) =>
        name &&
        Math.abs(name.x - tip.x) < name.width / 2 &&
        Math.abs(name.y - tip.y) < name.height / 2,
    );
    expect(over, `over the robot at ${bot.x} ${bot.y}`).toBe(undefined);
  }
});
