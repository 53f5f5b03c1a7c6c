import type { SceneryKind } from '../../models3d/decor/standing.ts';
import type { InstancePlace, Triple } from '../../models3d/parts/part.ts';
import type { DecorRow, Placed, RunnerLevelConfig, RunnerThemeId } from './level-record.ts';
import { LAND_HEIGHT, roadSegments } from './models/track.ts';

/** What stands beside the road, kind by kind. Every 16 units there is a place for one of each. */

interface Row {
  readonly kind: SceneryKind;
  readonly stands: (anchor: number) => boolean;
  /** `turn` is the index within the row, whose things alternate between the sides. */
  readonly place: (z: number, anchor: number, turn: number) => Placed;
}

const all = () => true;
const even = (index: number) => index % 2 === 0;
const odd = (index: number) => index % 2 === 1;
const nth =
  (every: number, rest: number) =>
  (index: number): boolean =>
    index % every === rest;

/** `away` from the middle, on alternating sides; below 0 the left comes first. */
const beside =
  (away: number, ahead: number, scale: number, more = 0): Row['place'] =>
  (z, _, turn) => [even(turn) ? away : -away, z - ahead, scale + more * (turn % 2)];

/** A dense row on each side, of varying size and distance from the road. */
const lined = (kind: SceneryKind, away: number, scale: number, grown: number, off = 1): Row[] => [
  {
    kind,
    stands: all,
    place: (z, index) => [-away - off * (index % 2), z, scale + grown * (index % 3)],
  },
  {
    kind,
    stands: all,
    place: (z, index) => [
      away + off * (index % 2),
      z - 8,
      scale - (scale > 1.05 ? 0.05 : 0) + grown * ((index + 1) % 3),
    ],
  },
];

const ROWS: Readonly<Record<RunnerThemeId, readonly Row[]>> = {
  candy: [
    ...lined('candytree', 7.5, 1.15, 0.15),
    { kind: 'lollipop', stands: even, place: beside(-6.6, 12, 1, 0.3) },
    { kind: 'gumdrop', stands: nth(3, 1), place: beside(6.2, 4, 0.9) },
    { kind: 'donut', stands: nth(4, 2), place: beside(-7, 10, 1) },
  ],
  mountain: [
    {
      kind: 'cloud',
      stands: all,
      place: (z, index) => [even(index) ? -11 : 11, z, 1.6 + 0.5 * (index % 2), 2.5 + (index % 3)],
    },
    {
      kind: 'cloud',
      stands: all,
      place: (z, index) => [even(index) ? 14 : -14, z - 8, 2.2, 5 + 1.5 * (index % 2)],
    },
    { kind: 'crag', stands: even, place: beside(-7.4, 6, 1.2, 0.3) },
    { kind: 'crystal', stands: odd, place: beside(6.6, 3, 0.9) },
  ],
  ice: [
    ...lined('snowpine', 7.4, 1.2, 0.2),
    { kind: 'snowman', stands: even, place: beside(6.4, 4, 0.9) },
    { kind: 'iceblock', stands: odd, place: beside(-6.6, 3, 1.1, 0.3) },
    { kind: 'igloo', stands: nth(3, 1), place: beside(-9.5, 12, 1.3) },
    { kind: 'icespike', stands: nth(3, 2), place: beside(6.8, 11, 1.1) },
  ],
  sea: [
    ...lined('coral', 6.9, 1.3, 0.25, 0.8),
    {
      kind: 'seaweed',
      stands: all,
      place: (z, index) => [even(index) ? -7.8 : 7.8, z - 4, 1.4 + 0.4 * (index % 2)],
    },
    { kind: 'seaweed', stands: odd, place: beside(6.4, 12, 1.2) },
    { kind: 'anemone', stands: nth(3, 2), place: beside(6.6, 10, 1.1) },
    { kind: 'shipwreck', stands: nth(4, 1), place: beside(-10.5, 9, 1.4) },
  ],
  scrap: [
    {
      kind: 'scrappile',
      stands: all,
      place: (z, index) => [-7.6 - (index % 2), z, 1.2 + 0.2 * (index % 3)],
    },
    {
      kind: 'scrappile',
      stands: even,
      place: (z, _, turn) => [7.6 + (turn % 2), z - 8, 1.1 + 0.2 * ((turn + 1) % 3)],
    },
    {
      kind: 'cactus',
      stands: all,
      place: (z, index) => [even(index) ? 8.6 : -8.8, z - 5, 1.1 + 0.4 * (index % 2)],
    },
    { kind: 'oilbarrel', stands: odd, place: beside(6.3, 3, 1) },
    { kind: 'tire', stands: nth(3, 0), place: beside(-6.6, 11, 1) },
    { kind: 'dune', stands: even, place: beside(11.5, 10, 2) },
  ],
  moon: [
    ...lined('moonrock', 7.4, 1.3, 0.3),
    {
      kind: 'crater',
      stands: all,
      place: (z, index) => [even(index) ? 6.4 : -6.4, z - 4, 1.2 + 0.5 * (index % 2), 0.03],
    },
    { kind: 'antenna', stands: nth(3, 1), place: beside(-8.6, 11, 1.3) },
    { kind: 'dome', stands: nth(4, 2), place: beside(11.5, 9, 1.6) },
  ],
  toyland: [
    ...lined('toytree', 7.6, 1.1, 0.15),
    { kind: 'toyblock', stands: even, place: beside(6.4, 4, 0.9) },
    { kind: 'toytrain', stands: nth(3, 1), place: beside(-7.2, 11, 0.8) },
  ],
};

const anchorsOf = (endZ: number): number[] =>
  Array.from({ length: Math.ceil((8 - endZ) / 16) }, (_, index) => 2 - 16 * index);

/** Islands carry the road where it hangs in the air, and the crags beside it. */
function islandsOf(cfg: RunnerLevelConfig, crags: readonly InstancePlace[]): InstancePlace[] {
  const under = roadSegments(cfg).flatMap(([from, to]) => {
    const count = Math.max(1, Math.round((from - to) / 14));
    return Array.from({ length: count }, (_, index): InstancePlace => {
      const z = from - ((from - to) / (count + 1)) * (index + 1);
      return { at: [even(index) ? -2 : 2, -7, z], scale: 4.2 };
    });
  });
  const besides = crags.map(({ at = [0, 0, 0] }): InstancePlace => {
    const [x, , z] = at;
    return { at: [x, -1.1, z], scale: 1.5 };
  });
  return [...under, ...besides];
}

export type SideDecor = ReadonlyMap<SceneryKind, readonly InstancePlace[]>;

const rowsOf = ({ theme, endZ }: RunnerLevelConfig): readonly DecorRow[] =>
  ROWS[theme].map(({ kind, stands, place }) => [
    kind,
    anchorsOf(endZ)
      .map((z, index) => ({ z, index }))
      .filter(({ index }) => stands(index))
      .map(({ z, index }, turn) => place(z, index, turn)),
  ]);

export function sideDecor(cfg: RunnerLevelConfig): SideDecor {
  const ground = cfg.theme === 'mountain' ? 0 : LAND_HEIGHT;
  const places = new Map<SceneryKind, InstancePlace[]>();
  for (const [kind, row] of cfg.own?.decor ?? rowsOf(cfg)) {
    const stand = row.map(([x, z, scale, height = 0]): InstancePlace => {
      const spot: Triple = [x, ground + height, z];
      // Most things have a front, and would all face the same way.
      return { at: spot, scale, turn: [0, 0.6 * Math.sin(0.23 * z + x), 0] };
    });
    places.set(kind, [...(places.get(kind) ?? []), ...stand]);
  }
  if (cfg.theme === 'mountain') {
    places.set('island', islandsOf(cfg, places.get('crag') ?? []));
  }
  return places;
}

/** Where bubbles rise, under water only. */
export const bubbleSpots = ({ theme, endZ }: RunnerLevelConfig): Triple[] =>
  theme === 'sea'
    ? anchorsOf(endZ)
        .filter((_, index) => even(index))
        .map((z, turn) => [even(turn) ? -5.6 : 5.6, LAND_HEIGHT, z - 6])
    : [];
