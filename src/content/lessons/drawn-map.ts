import { DIRECTIONS, type GridPos, type WorldConfig } from '../../engine/world-config.ts';

/**
 * A world drawn row by row: `#` is a wall, `~` water, `*` a target, `g` a gem, `.` open floor, and
 * one of `^>v<` the robot, pointing where it faces. `more` adds what a drawing can't show, such as
 * the target under the robot.
 */
export function drawnMap(drawing: string, more: Partial<WorldConfig> = {}): WorldConfig {
  const rows = drawing.trim().split(/\s+/);
  const cells = (sign: string): GridPos[] =>
    rows.flatMap((row, y) => [...row].flatMap((at, x) => (at === sign ? [{ x, y }] : [])));
  const [robot] = [...'^>v<'].flatMap((sign, index) =>
    cells(sign).map((position) => ({ position, direction: DIRECTIONS[index] })),
  );
  return {
    width: rows[0].length,
    height: rows.length,
    robot,
    walls: cells('#'),
    water: cells('~'),
    targets: cells('*'),
    items: cells('g').map((position) => ({ position, item: { type: 'gem' } })),
    ...more,
  };
}
