import { clampValue } from '../../kit/clamp-number.ts';
import { FOREST_MOVER_SPEEDS } from '../rules/moving-platforms.ts';
import { ForestColumnGrid } from './column-grid.ts';
import {
  FOREST_GROUND_BOTTOM,
  FOREST_ROWS,
  type ForestBossDef,
  type ForestEnemyDef,
  type ForestGate,
  type ForestLevel,
  type ForestMoverDef,
  type ForestSign,
} from './level.ts';
import { type ForestLevelSource, type ForestSegment, GOAL_SEGMENT } from './level-source.ts';

const FIRST_GROUND = 12;
const inSight = (row: number): number => clampValue(row, 4, 13);

/** A level under construction. */
class Site {
  readonly grid = new ForestColumnGrid();
  readonly enemies: ForestEnemyDef[] = [];
  readonly movers: ForestMoverDef[] = [];
  readonly signs: ForestSign[] = [];
  readonly gates: ForestGate[] = [];
  boss?: ForestBossDef;
  /** The next free column. */
  x = 0;
  /** The row of the ground's surface. */
  ground = FIRST_GROUND;

  /** Columns of ground; coins hang over every second one. */
  fill(count: number, top = '#', coins = false): void {
    for (let i = 0; i < count; i++, this.x++) {
      this.grid.ground(this.x, this.ground, top);
      if (coins && i % 2 === 1) this.above(2, 'c');
    }
  }

  skip(count: number): void {
    this.x += count;
  }

  /** Puts a cell `rows` above the ground, `ahead` columns after the next free one. */
  above(rows: number, cell: string, ahead = 0): void {
    this.grid.set(this.x + ahead, this.ground - rows, cell);
  }

  raise(rows: number): void {
    this.ground = inSight(this.ground - rows);
  }
}

type SegmentOf<Kind, Segment = ForestSegment> = Segment extends { readonly t: infer Own }
  ? Kind extends Own
    ? Segment
    : never
  : never;

/** How each kind of segment is laid out. */
const LAYERS: {
  readonly [Kind in ForestSegment['t']]: (site: Site, segment: SegmentOf<Kind>) => void;
} = {
  run: (site, { n, coins = true }) => site.fill(n, '#', coins),

  gap(site, { n }) {
    const width = Math.min(3, n);
    for (let i = 0; i < width; i++) site.above(i === 0 ? 3 : 4, 'c', i);
    site.skip(width);
  },

  stairs(site, { dh }) {
    const up = Math.sign(dh);
    for (let step = 0; step < Math.abs(dh); step++) {
      const before = site.ground;
      site.raise(up);
      if (site.ground === before) break;
      // The slope lies in the upper of the two rows.
      const top = Math.min(before, site.ground);
      site.grid.set(site.x, top, up > 0 ? '/' : '\\');
      site.grid.ground(site.x, top + 1);
      site.skip(1);
    }
    site.fill(1);
  },

  wall(site, { dh }) {
    site.raise(dh);
    site.fill(2);
  },

  platforms(site, { n, rise = 0 }) {
    let row = site.ground - 1;
    for (let i = 0; i < n; i++) {
      site.skip(2);
      row = inSight(row - rise);
      for (let column = 0; column < 2; column++, site.x++) {
        site.grid.set(site.x, row, '=');
        site.grid.set(site.x, row - 2, 'c');
      }
    }
    landBehind(site, row);
  },

  mushroom(site, { wall = 4 }) {
    site.fill(1);
    site.fill(1, 'M');
    site.fill(1);
    site.raise(wall);
    site.fill(3, '#', true);
  },

  water(site, { n, current = 0, logs }) {
    const surface = site.ground + 1;
    const bed = Math.min(FOREST_GROUND_BOTTOM, surface + 3);
    const top = current > 0 ? '}' : current < 0 ? '{' : '~';
    for (let i = 0; i < n; i++, site.x++) {
      for (let row = surface; row < bed; row++) {
        site.grid.set(site.x, row, row === surface ? top : '~');
      }
      site.grid.ground(site.x, bed);
      if (i % 3 === 1) site.grid.set(site.x, surface - 2, 'c');
      if (logs && i % 4 === 1 && i + 2 < n) {
        site.movers.push({
          ...{ kind: 'log', x: site.x, y: surface, w: 2 },
          ...{ axis: 'x', range: 1, speed: FOREST_MOVER_SPEEDS.log, phase: (i % 8) / 8 },
        });
      }
    }
    site.fill(2);
  },

  ladder(site, { h }) {
    const foot = site.ground;
    site.raise(h);
    for (let row = site.ground; row < foot; row++) site.grid.set(site.x, row, 'H');
    site.grid.ground(site.x, foot);
    site.skip(1);
    site.fill(3, '#', true);
  },

  enemy(site, { kind, range = 2 }) {
    site.fill(2);
    site.enemies.push({ kind, x: site.x + 1, y: site.ground, range });
    site.fill(4);
  },

  fly(site, { kind, h = 3 }) {
    site.fill(1);
    site.enemies.push({ kind, x: site.x + 1, y: site.ground - h, range: 1 });
    site.fill(3);
  },

  sign(site, { text, diagram }) {
    site.fill(1);
    site.signs.push({ x: site.x, y: site.ground, kind: 'sign', text, diagram });
    site.fill(3);
  },

  owl(site, { text, extra }) {
    site.fill(1);
    site.signs.push({ x: site.x, y: site.ground, kind: 'owl', text, extra });
    site.fill(3);
  },

  gate(site, { slot }) {
    site.fill(2);
    site.gates.push({ x: site.x, slot });
    site.fill(4);
  },

  ammo(site) {
    site.above(2, 'a');
    site.fill(1);
  },

  key(site) {
    site.above(2, 'k');
    site.fill(2);
  },

  door(site) {
    site.fill(1);
    for (let row = 0; row < site.ground; row++) {
      site.grid.set(site.x, row, row < site.ground - 2 ? '#' : 'D');
    }
    site.fill(3);
  },

  gem(site, { h = 2 }) {
    site.above(h, '*');
    site.fill(2);
  },

  secret(site) {
    site.fill(1);
    site.fill(1, 'M');
    const row = inSight(site.ground - 5);
    for (const [column, prize] of [
      [site.x + 1, '*'],
      [site.x + 2, 'c'],
    ] as const) {
      site.grid.set(column, row, '=');
      site.grid.set(column, row - 1, prize);
    }
    site.fill(4);
  },

  mud: (site, { n }) => site.fill(n, 'm'),
  ice: (site, { n }) => site.fill(n, 'i'),
  belt: (site, { n, dir }) => site.fill(n, dir > 0 ? '>' : '<'),

  elevator(site, { h }) {
    const foot = site.ground;
    site.raise(h);
    site.movers.push({
      ...{ kind: 'elevator', x: site.x + 1, y: foot, w: 2 },
      ...{ axis: 'y', range: site.ground - foot, speed: FOREST_MOVER_SPEEDS.elevator },
    });
    site.skip(4);
    site.fill(3);
  },

  laser(site) {
    site.fill(1);
    site.above(3, '#');
    site.above(2, 'L');
    site.above(1, 'L');
    site.fill(3);
  },

  train(site, { n }) {
    const width = Math.max(6, n);
    site.movers.push({
      ...{ kind: 'train', x: site.x + 1, y: site.ground, w: 3 },
      ...{ axis: 'x', range: width - 4, speed: FOREST_MOVER_SPEEDS.train },
    });
    site.skip(width);
    site.fill(3);
  },

  icicles(site, { n }) {
    for (let i = 0; i < n; i++) {
      // The view shows about ten rows: icicles from the level's top would fall out of nowhere.
      site.above(8, '#');
      if (i % 2 === 0) {
        site.enemies.push({ kind: 'icicle', x: site.x, y: site.ground - 7, range: 0 });
      }
      site.fill(1);
    }
  },

  spikes(site, { n }) {
    for (let i = Math.min(3, n); i > 0; i--, site.x++) {
      site.grid.set(site.x, site.ground, '^');
      site.grid.ground(site.x, site.ground + 1);
    }
    site.fill(2);
  },

  clouds(site, { n }) {
    let row = site.ground - 1;
    for (let i = 0; i < n; i++) {
      site.skip(2);
      row = inSight(row - 1);
      site.movers.push({
        ...{ kind: 'cloud', x: site.x, y: row, w: 2 },
        ...{ axis: 'y', range: 1, speed: FOREST_MOVER_SPEEDS.cloud, phase: (i % 2) / 2 },
      });
      site.skip(2);
    }
    landBehind(site, row);
  },

  boss(site, { slots }) {
    for (const column of [5, 6, 15, 16]) site.above(3, '=', column);
    site.boss = { x: site.x + 16, slots };
    site.fill(22);
  },

  goal(site) {
    site.fill(2);
    site.above(1, 'G');
    site.fill(4);
  },
};

/** The ground goes on one row below the last thing that hung over a pit. */
function landBehind(site: Site, row: number): void {
  site.skip(2);
  site.ground = inSight(row + 1);
  site.fill(3);
}

/** Lays a level out from left to right. */
export function buildForestLevel(
  chapter: number,
  index: number,
  { name, segments, dark }: ForestLevelSource,
): ForestLevel {
  const site = new Site();
  site.fill(4);
  const hasGoal = segments.some(({ t }) => t === 'goal');
  for (const segment of hasGoal ? segments : [...segments, GOAL_SEGMENT]) {
    (LAYERS[segment.t] as (site: Site, segment: ForestSegment) => void)(site, segment);
  }

  const { grid, enemies, movers, signs, gates, boss, x: width } = site;
  const rows = Array.from({ length: FOREST_ROWS }, (_, row) =>
    Array.from({ length: width }, (_, column) => grid.get(column, row)).join(''),
  );
  const count = (cell: string) => rows.join('').split(cell).length - 1;
  return {
    ...{ chapter, index, name, rows, width, height: FOREST_ROWS },
    start: { x: 1, y: FIRST_GROUND - 1 },
    ...{ enemies, movers, signs, gates, boss, dark },
    ...{ coins: count('c'), gems: count('*') },
  };
}
