import type { TeamCommand } from './commands.ts';

export interface Position {
  readonly x: number;
  readonly y: number;
}

/** A robot on the grid; `dir` is a place in `TEAM_DIRS`. A game may give it more fields. */
export interface TeamBot extends Position {
  readonly dir: number;
}

/** Rows of cells, `grid[y][x]`; true is a wall. */
export type WallGrid = readonly (readonly boolean[])[];

/** Everything outside the grid is wall. */
export const isWallAt =
  (walls: WallGrid) =>
  (x: number, y: number): boolean =>
    walls[y]?.[x] !== false;

/** North, east, south, west; y grows downwards. */
export const TEAM_DIRS: readonly Position[] = [
  { x: 0, y: -1 },
  { x: 1, y: 0 },
  { x: 0, y: 1 },
  { x: -1, y: 0 },
];

export const turnLeft = (dir: number): number => (dir + 3) % 4;
export const turnRight = (dir: number): number => (dir + 1) % 4;

/** The cell beside one, in a direction. */
export function neighbour({ x, y }: Position, dir: number): Position {
  const step = TEAM_DIRS[dir] as Position;
  return { x: x + step.x, y: y + step.y };
}

export const isSameCell = (one: Position, other: Position): boolean =>
  one.x === other.x && one.y === other.y;

export interface BotStep<Bot extends TeamBot> {
  readonly bot: Bot;
  readonly moved: boolean;
  /** The way was blocked. */
  readonly bumped: boolean;
}

/** One command of a robot that nobody else disturbs. */
export function stepTeamBot<Bot extends TeamBot>(
  bot: Bot,
  command: TeamCommand,
  isBlocked: (x: number, y: number) => boolean,
): BotStep<Bot> {
  if (command === 'L' || command === 'R') {
    const dir = command === 'L' ? turnLeft(bot.dir) : turnRight(bot.dir);
    return { bot: { ...bot, dir }, moved: false, bumped: false };
  }
  const { x, y } = neighbour(bot, command === 'F' ? bot.dir : (bot.dir + 2) % 4);
  if (isBlocked(x, y)) return { bot, moved: false, bumped: true };
  return { bot: { ...bot, x, y }, moved: true, bumped: false };
}

/** The direction that points most nearly from one cell to another; sideways in a tie. */
export function facingToward(from: Position, to: Position): number {
  const dx = to.x - from.x;
  const dy = to.y - from.y;
  if (Math.abs(dx) >= Math.abs(dy)) return dx >= 0 ? 1 : 3;
  return dy >= 0 ? 2 : 0;
}

const TURNS: readonly (readonly TeamCommand[])[] = [[], ['R'], ['R', 'R'], ['L']];

/** The program that walks a path of neighbouring cells. */
export function pathToCommands(path: readonly Position[], startDir: number): TeamCommand[] {
  const program: TeamCommand[] = [];
  let dir = startDir;
  for (const [index, cell] of path.slice(1).entries()) {
    const wanted = facingToward(path[index] as Position, cell);
    program.push(...(TURNS[(wanted - dir + 4) % 4] as readonly TeamCommand[]), 'F');
    dir = wanted;
  }
  return program;
}

/** How many steps each cell is from the target; -1 for walls and cells that can't reach it. */
export function teamDistanceField(walls: WallGrid, target: Position): number[][] {
  const field = walls.map(() => new Array<number>((walls[0] ?? []).length).fill(-1));
  const isOpen = ({ x, y }: Position) => walls[y]?.[x] === false;
  if (!isOpen(target)) return field;
  (field[target.y] as number[])[target.x] = 0;
  const queue = [target];
  for (const cell of queue) {
    const steps = (field[cell.y] as number[])[cell.x] as number;
    for (const dir of TEAM_DIRS.keys()) {
      const next = neighbour(cell, dir);
      if (!isOpen(next) || field[next.y]?.[next.x] !== -1) continue;
      (field[next.y] as number[])[next.x] = steps + 1;
      queue.push(next);
    }
  }
  return field;
}
