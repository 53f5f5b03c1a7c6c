import { GridWorld } from './world.ts';
import { DIRECTIONS, type GridPos, type WorldConfig } from './world-config.ts';

/**
 * Small worlds for tests, drawn in one line: '>.#/.*~' is two rows with the robot facing east in
 * the first cell, a wall at the end of its row, and a target and water below.
 */
const TILE_SIGNS = {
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

/** In the order of DIRECTIONS. */
const ROBOT_SIGNS = '^>v<';

/** `more` adds what the drawing can't show: what lies under the robot, paint, a follower. */
export function drawnWorld(drawing: string, more: Partial<WorldConfig> = {}): GridWorld {
  const rows = drawing.split('/');
  const cells = (sign: string): GridPos[] =>
    rows.flatMap((row, y) => [...row].flatMap((at, x) => (at === sign ? [{ x, y }] : [])));
  const [robot] = [...ROBOT_SIGNS].flatMap((sign, index) =>
    cells(sign).map((position) => ({ position, direction: DIRECTIONS[index] })),
  );
  return new GridWorld({
    width: rows[0].length,
    height: rows.length,
    robot,
    ...Object.fromEntries(Object.entries(TILE_SIGNS).map(([sign, list]) => [list, cells(sign)])),
    ...more,
    items: [
      ...Object.entries(ITEM_SIGNS).flatMap(([sign, type]) =>
        cells(sign).map((position) => ({ position, item: { type } })),
      ),
      ...(more.items ?? []),
    ],
  });
}
