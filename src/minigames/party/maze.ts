import { carveRooms, openLoops } from '../teams/carve-maze.ts';
import { isSameCell, type Position, teamDistanceField, type WallGrid } from '../teams/grid.ts';
import { makeTeamRng } from '../teams/seeded-random.ts';

/** A square maze: the players start in its corners, the flag stands in its middle. */
export type PartyGrid = WallGrid;

export const PARTY_SIZES = [15, 21, 27, 35, 41] as const;
export const DEFAULT_PARTY_SIZE = 21;

/** Up, down, left, right: not the order in which the team games look around. */
export const PARTY_DIRS: readonly Position[] = [
  { x: 0, y: -1 },
  { x: 0, y: 1 },
  { x: -1, y: 0 },
  { x: 1, y: 0 },
];

/** How often a wall between two cells is opened: several players need ways around each other. */
const PARTY_OPENNESS = 0.12;
const SOLO_OPENNESS = 0.03;

export const partyCentre = (size: number): Position => {
  const middle = Math.floor(size / 2);
  return { x: middle, y: middle };
};

/** Where the players start, by their order. */
export const partyCorners = (size: number): Position[] => [
  { x: 1, y: 1 },
  { x: size - 2, y: 1 },
  { x: 1, y: size - 2 },
  { x: size - 2, y: size - 2 },
];

export const isWall = (grid: PartyGrid, { x, y }: Position): boolean => grid[y]?.[x] !== false;
export const isInGrid = (grid: PartyGrid, { x, y }: Position): boolean =>
  grid[y]?.[x] !== undefined;

/** Whether the editor may change a cell: it leaves the border alone. */
export const isEditable = (grid: PartyGrid, cell: Position): boolean =>
  isInGrid(grid, cell) &&
  cell.x > 0 &&
  cell.y > 0 &&
  cell.x < grid.length - 1 &&
  cell.y < grid.length - 1;

/** The grid with one cell changed. */
export const withCell = (grid: PartyGrid, { x, y }: Position, wall: boolean): PartyGrid =>
  grid.with(y, (grid[y] as readonly boolean[]).with(x, wall));

export function generatePartyMaze(
  size: number,
  seed = Date.now(),
  openness = PARTY_OPENNESS,
): PartyGrid {
  const random = makeTeamRng(seed);
  const walls = Array.from({ length: size }, () => new Array<boolean>(size).fill(true));
  const isInside = ({ x, y }: Position) => x > 0 && y > 0 && x < size - 1 && y < size - 1;
  carveRooms(walls, isInside, PARTY_DIRS, random);
  openLoops(walls, size - 2, openness, random);
  const centre = partyCentre(size);
  for (const y of [-1, 0, 1])
    for (const x of [-1, 0, 1]) (walls[centre.y + y] as boolean[])[centre.x + x] = false;
  for (const { x, y } of partyCorners(size)) (walls[y] as boolean[])[x] = false;
  return walls;
}

export const mazeDistanceField = (grid: PartyGrid, from: Position): number[][] =>
  teamDistanceField(grid, from);

/** The steps from the centre to each of the cells; -1 for those that can't get there. */
export function stepsFromCentre(grid: PartyGrid, cells: readonly Position[]): number[] {
  const field = mazeDistanceField(grid, partyCentre(grid.length));
  return cells.map(({ x, y }) => field[y]?.[x] ?? -1);
}

export const allReachCentre = (grid: PartyGrid, cells: readonly Position[]): boolean =>
  stepsFromCentre(grid, cells).every((steps) => steps >= 0);

/** Which corners can't get to the centre. */
export const cutOffCorners = (grid: PartyGrid): number[] =>
  stepsFromCentre(grid, partyCorners(grid.length)).flatMap((steps, corner) =>
    steps < 0 ? [corner] : [],
  );

/** A map is fairest where the farthest corner is hardly farther than the nearest. */
const unfairness = (grid: PartyGrid): number => {
  const steps = stepsFromCentre(grid, partyCorners(grid.length));
  return Math.max(...steps) / Math.min(...steps);
};

const TRIES = 10;

/** A new maze: any will do for one player; several get the fairest of a few. */
export function newPartyMaze(size: number, players: number, seed = Date.now()): PartyGrid {
  if (players === 1) return generatePartyMaze(size, seed, SOLO_OPENNESS);
  const mazes = Array.from({ length: TRIES }, (_, index) => generatePartyMaze(size, seed + index));
  return mazes.reduce((best, maze) => (unfairness(maze) < unfairness(best) ? maze : best));
}

/**
 * Walls the border, and opens stepped paths to the centre from all corners that can't reach it.
 * `alsoOpen` are the cells of pieces, which are joined in the same way.
 */
export function autoFixMaze(grid: PartyGrid, alsoOpen: readonly Position[] = []): PartyGrid {
  const size = grid.length;
  const last = size - 1;
  const centre = partyCentre(size);
  const starts = [...partyCorners(size), ...alsoOpen];
  const fixed = grid.map((row, y) =>
    row.map((wall, x) => wall || x === 0 || y === 0 || x === last || y === last),
  );
  for (const { x, y } of [centre, ...starts]) (fixed[y] as boolean[])[x] = false;
  for (const start of starts) {
    let { x, y } = start;
    while (!allReachCentre(fixed, [{ x, y }])) {
      const [aside, above] = [Math.abs(x - centre.x), Math.abs(y - centre.y)];
      if (aside > 0 && (above === 0 || aside >= above)) x += Math.sign(centre.x - x);
      else y += Math.sign(centre.y - y);
      (fixed[y] as boolean[])[x] = false;
    }
  }
  return fixed;
}

export const encodeGrid = (grid: PartyGrid): string =>
  grid.map((row) => row.map((wall) => (wall ? '1' : '0')).join('')).join('|');

const SMALLEST = 7;

/** Undefined for a text that isn't a saved maze. */
export function decodeGrid(text: string): PartyGrid | undefined {
  const rows = text.split('|').map((row) => [...row]);
  const size = rows.length;
  const isSquare = rows.every((row) => row.length === size);
  if (size < SMALLEST || size % 2 === 0 || !isSquare) return undefined;
  return rows.map((row) => row.map((cell) => cell === '1'));
}

export const isCorner = (size: number, cell: Position): boolean =>
  partyCorners(size).some((corner) => isSameCell(corner, cell));
