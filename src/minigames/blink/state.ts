import type { TeamCommand } from '../teams/commands.ts';
import {
  facingToward,
  isSameCell,
  type Position,
  pathToCommands,
  type TeamBot,
  type WallGrid,
} from '../teams/grid.ts';
import { makeTeamRng } from '../teams/seeded-random.ts';
import { offeredNumber } from '../teams/setup.ts';
import { createPath, type Draw } from './path.ts';
import { blinkSetup } from './setup.ts';

export interface BlinkWorld {
  readonly size: number;
  readonly walls: WallGrid;
  /** Where all robots start. */
  readonly start: TeamBot;
  /** The flag: the last cell of the path. */
  readonly target: Position;
  readonly path: readonly Position[];
  /** The program that walks the path. */
  readonly answer: readonly TeamCommand[];
  /** How long the path is shown. */
  readonly seconds: number;
}

/** How many of the cells get a wall, if the path leaves them free. */
const WALL_SHARE = 0.08;

export function createBlinkWorld(seed: number, wantedSize: number, seconds: number): BlinkWorld {
  const size = offeredNumber(blinkSetup, 'size', wantedSize);
  const random = makeTeamRng(seed);
  const draw: Draw = (count) => Math.floor(random() * count);

  const path = createPath(size, random, draw);
  const walls = Array.from({ length: size }, () => new Array<boolean>(size).fill(false));
  for (let left = Math.floor(size * size * WALL_SHARE); left > 0; left--) {
    const cell = { x: draw(size), y: draw(size) };
    if (!path.some((walked) => isSameCell(walked, cell)))
      (walls[cell.y] as boolean[])[cell.x] = true;
  }

  const first = path[0] as Position;
  const dir = path[1] ? facingToward(first, path[1]) : 0;
  return {
    size,
    walls,
    start: { ...first, dir },
    target: path.at(-1) as Position,
    path,
    answer: pathToCommands(path, dir),
    seconds: offeredNumber(blinkSetup, 'seconds', seconds),
  };
}
