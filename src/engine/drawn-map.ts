import { GridWorld } from './world.ts';
import { DIRECTIONS, type GridPos, type WorldConfig } from './world-config.ts';

/** What stands on a cell; a sign that nobody knows, such as `.`, is open floor. */
const CELL_SIGNS = {
  '#': 'walls',
  t: 'trees',
  s: 'snow',
  c: 'crates',
  r: 'rocks',
  '*': 'targets',
  '~': 'water',
  m: 'mines',
} as const satisfies Record<string, keyof WorldConfig>;

const ITEM_SIGNS = { g: 'gem', b: 'basket' } as const;

/** The robot, pointing where it faces; in the order of DIRECTIONS. */
const ROBOT_SIGNS = '^>v<';

/**
 * A world drawn row by row, each row on its own line or parted by a slash: `>.#/.*~` is the robot
 * facing a wall, with a target and water below. `more` sets what a drawing can't show, such as the
 * target under the robot.
 */
export function drawnMap(drawing: string, more: Partial<WorldConfig> = {}): WorldConfig {
  const rows = drawing.trim().split(/[\s/]+/);
  const cells = (sign: string): GridPos[] =>
    rows.flatMap((row, y) => [...row].flatMap((at, x) => (at === sign ? [{ x, y }] : [])));
  const [robot] = [...ROBOT_SIGNS].flatMap((sign, index) =>
    cells(sign).map((position) => ({ position, direction: DIRECTIONS[index] })),
  );
  return {
    width: rows[0].length,
    height: rows.length,
    robot,
    ...Object.fromEntries(Object.entries(CELL_SIGNS).map(([sign, list]) => [list, cells(sign)])),
    items: Object.entries(ITEM_SIGNS).flatMap(([sign, type]) =>
      cells(sign).map((position) => ({ position, item: { type } })),
    ),
    ...more,
  };
}

/** The same as a running world, for tests. */
export const drawnWorld = (drawing: string, more?: Partial<WorldConfig>): GridWorld =>
  new GridWorld(drawnMap(drawing, more));
