/** The land under a story's road and what stands on it, always the same for the same story. */
import { alongRoad, JOURNEY_NODE_SIZE, type MapPoint, type NodePlace } from './layout.ts';

/** A thing beside the road: its picture's size, and the room it takes to each side and upwards. */
const THINGS = {
  palm: { scale: 0.8, radius: 34, height: 76 },
  'house-pink': { scale: 0.86, radius: 36, height: 78 },
  'house-orange': { scale: 0.86, radius: 36, height: 78 },
  'house-blue': { scale: 0.86, radius: 36, height: 78 },
  tree: { scale: 0.8, radius: 32, height: 78 },
  pine: { scale: 0.84, radius: 26, height: 84 },
  lighthouse: { scale: 0.9, radius: 20, height: 114 },
  rocket: { scale: 0.66, radius: 20, height: 76 },
  castle: { scale: 0.4, radius: 40, height: 60 },
  bush: { scale: 0.66, radius: 30, height: 26 },
  flower: { scale: 0.4, radius: 14, height: 42 },
  mushroom: { scale: 0.46, radius: 20, height: 36 },
  rock: { scale: 0.7, radius: 24, height: 24 },
};

export type ThingId = keyof typeof THINGS;

const SMALL: readonly ThingId[] = ['bush', 'flower', 'mushroom', 'rock'];
/** These are seen from afar, so two of a kind are far apart. */
const LANDMARKS: readonly ThingId[] = ['lighthouse', 'rocket', 'castle'];

interface Look {
  readonly land: string;
  readonly things: readonly ThingId[];
}

/** Each book has its own land; the sixth starts over with the first. */
const BOOK_LOOKS: readonly Look[] = [
  {
    land: '#1b7f83',
    things: ['palm', 'house-pink', 'lighthouse', 'tree', 'bush', 'flower', 'mushroom'],
  },
  {
    land: '#5a43b4',
    things: ['house-orange', 'tree', 'house-blue', 'flower', 'house-pink', 'bush'],
  },
  { land: '#1f7a50', things: ['palm', 'bush', 'mushroom', 'palm', 'flower', 'house-orange'] },
  { land: '#4340a0', things: ['pine', 'rock', 'pine', 'mushroom', 'rocket', 'pine'] },
  { land: '#84386f', things: ['castle', 'flower', 'house-blue', 'tree', 'bush'] },
];
const ACTS_LOOK: Look = {
  land: '#2f6f86',
  things: ['tree', 'flower', 'house-orange', 'pine', 'house-blue', 'mushroom', 'bush'],
};

export const lookOfMap = (book: number | undefined): Look =>
  book === undefined ? ACTS_LOOK : BOOK_LOOKS[book % BOOK_LOOKS.length]!;

export interface PlacedThing extends MapPoint {
  readonly id: ThingId;
  readonly scale: number;
  readonly radius: number;
}

export interface MapGround {
  /** The outline of the land. */
  readonly land: string;
  readonly things: readonly PlacedThing[];
  readonly lamps: readonly MapPoint[];
  /** Paler patches, and between them tufts. */
  readonly grass: readonly MapPoint[];
}

interface Canvas {
  readonly road: readonly MapPoint[];
  readonly nodes: readonly NodePlace[];
  /** The lower edges of the acts' signs. */
  readonly signs: readonly number[];
  readonly gateY?: number;
  readonly width: number;
  /** Free room on each side of the map. */
  readonly margin: number;
  readonly height: number;
  readonly things: readonly ThingId[];
  readonly seed: number;
}

/** Pseudo-random numbers from 0 to 1, always the same for the same seed. */
function seededNumbers(seed: number): () => number {
  let state = seed + 401;
  return () => {
    state = (state * 16807) % 2147483647;
    return state / 2147483647;
  };
}

const ROW = 90;
const ROWS_FROM = -60;
/** How far the land reaches to each side at the gate. */
const GATE_REACH = 165;

interface LandRow {
  readonly y: number;
  readonly left: number;
  readonly right: number;
}

/** How far the land reaches in each row: its edge keeps away from every bend of the road. */
function landRows({ gateY, width, height }: Canvas, line: readonly MapPoint[], next: () => number) {
  const room = Math.min(118, width * 0.19);
  return Array.from({ length: Math.floor((height - 30) / ROW) + 1 }, (_, index): LandRow => {
    const y = index * ROW + ROWS_FROM;
    const near = line.filter((point) => Math.abs(point.y - y) < 110).map(({ x }) => x);
    if (near.length === 0) near.push(width / 2);
    const gateShare = gateY ? Math.min(1, Math.max(0, (y - gateY + 260) / 200)) : 0;
    const reach = gateShare * (GATE_REACH - room);
    if (reach > 0) near.push(width / 2 - reach, width / 2 + reach);
    return {
      y,
      left: Math.min(...near) - room - next() * 26,
      right: Math.max(...near) + room + next() * 26,
    };
  });
}

/** A line through points, rounded at each of them. */
const softLine = (points: readonly MapPoint[]): string =>
  points
    .map(({ x, y }, index) => {
      const to = points[index + 1];
      if (index === 0 || !to) return `L${x.toFixed()} ${y}`;
      return `Q${x.toFixed()} ${y} ${((x + to.x) / 2).toFixed()} ${(y + to.y) / 2}`;
    })
    .join('');

function outline(rows: readonly LandRow[], height: number): string {
  const left = rows.map((row) => ({ x: row.left, y: row.y }));
  const right = rows.map((row) => ({ x: row.right, y: row.y }));
  const [first, last] = [rows[0]!, rows.at(-1)!];
  const curve = (from: number, to: number, y: number, end: number) =>
    `C${from.toFixed()} ${y} ${to.toFixed()} ${y} ${to.toFixed()} ${end}`;
  return (
    softLine(left).replace('L', 'M') +
    curve(last.left, last.right, height + 60, last.y) +
    softLine(right.reverse()) +
    `${curve(first.right, first.left, -160, first.y)}Z`
  );
}

const STRIP = 50;

/** Tells whether the road comes within `reach` of a place, looking only at its points nearby. */
function findRoad(line: readonly MapPoint[]) {
  const strips = new Map<number, MapPoint[]>();
  for (const point of line) {
    const strip = Math.floor(point.y / STRIP);
    const points = strips.get(strip);
    if (points) points.push(point);
    else strips.set(strip, [point]);
  }
  return (x: number, y: number, reach: number): boolean => {
    const last = Math.floor((y + reach) / STRIP);
    for (let strip = Math.floor((y - reach) / STRIP); strip <= last; strip++) {
      if (strips.get(strip)?.some((point) => Math.hypot(point.x - x, point.y - y) <= reach)) {
        return true;
      }
    }
    return false;
  };
}

/** An occupied area: left, top, right, bottom. */
type Box = readonly [number, number, number, number];

const HALF = JOURNEY_NODE_SIZE / 2;

export function layMapGround(canvas: Canvas): MapGround {
  const { road, nodes, signs, gateY, width, margin, height } = canvas;
  const next = seededNumbers(canvas.seed);
  const line = alongRoad(road);
  const rows = landRows(canvas, line, next);
  const across = ({ xPct }: NodePlace) => (width * xPct) / 100;
  const isOnRoad = findRoad(line);

  // Bexi may stand on any node, with her greeting above her.
  const taken: Box[] = nodes.map((node) => {
    const x = across(node);
    return [x - 64, node.y - 76, x + 64, node.y + 88];
  });
  for (const y of signs) taken.push([width / 2 - 180, y - 62, width / 2 + 180, y + 4]);
  if (gateY) taken.push([width / 2 - 134, gateY - 10, width / 2 + 134, gateY + 200]);
  const isFree = (x: number, y: number, radius: number, high: number) =>
    taken.every(
      ([left, top, right, bottom]) =>
        x + radius <= left || x - radius >= right || y <= top || y - high >= bottom,
    );

  const lamps = road.slice(1).flatMap((to, index) => {
    const from = road[index]!;
    const [x, y] = [(from.x + to.x) / 2, (from.y + to.y) / 2];
    const side = index % 2 ? 1 : -1;
    const spots = [
      { x, y: y - 27 },
      { x: x + side * 40, y: y + 6 },
      { x: x + side * 50, y: y + 26 },
      { x: x - side * 46, y: y + 20 },
    ];
    const spot = spots.find(
      (at) =>
        !isOnRoad(at.x, at.y, 24) &&
        !isOnRoad(at.x, at.y - 55, 26) &&
        nodes.every((node) => {
          const away = across(node) - at.x;
          const down = node.y + HALF - at.y;
          return Math.hypot(away, down) > 52 && Math.hypot(away, down + 55) > 56;
        }),
    );
    return spot ? [spot] : [];
  });
  for (const { x, y } of lamps) taken.push([x - 12, y - 70, x + 12, y + 4]);

  const things: PlacedThing[] = [];
  const size = width < 500 ? 0.84 : 1;
  const fits = (id: ThingId, x: number, y: number, near: readonly LandRow[]) => {
    const { radius: wide, height: tall } = THINGS[id];
    const [radius, high] = [wide * size, tall * size];
    const apart = LANDMARKS.includes(id) ? 800 : radius > 20 ? 230 : 150;
    return (
      near.every(({ left, right }) => x - radius > left && x + radius < right) &&
      x - radius * 0.6 > -margin &&
      x + radius * 0.6 < width + margin &&
      ![y, y - high / 2, y - high].some((at) => isOnRoad(x, at, 18 + radius * 0.8)) &&
      isFree(x, y, radius, high) &&
      !things.some((other) => other.id === id && Math.hypot(other.x - x, other.y - y) < apart)
    );
  };
  const scatter = (kinds: readonly ThingId[], tries: number, most: number) => {
    for (let attempt = 0, count = 0; attempt < tries && count < most; attempt++) {
      const y = next() * (height - 60) + 40;
      const x = next() * (width + 200) - 100;
      const row = Math.round((y - ROWS_FROM) / ROW);
      const near = rows.slice(Math.max(0, row - 1), row + 2);
      if (near.length < 3 || !near.every(({ left, right }) => x > left + 20 && x < right - 20)) {
        continue;
      }
      // The next kind in turn that has room here.
      const turn = kinds.map((_, place) => kinds[(count + place) % kinds.length]!);
      const id = turn.find((kind) => fits(kind, x, y, near));
      if (!id) continue;
      const { scale, radius, height: high } = THINGS[id];
      things.push({ id, x, y, scale: scale * size, radius: radius * size });
      taken.push([x - radius * size, y - high * size + 8, x + radius * size, y + 8]);
      count++;
    }
  };
  const isSmall = (id: ThingId) => SMALL.includes(id);
  scatter(
    canvas.things.filter((id) => !isSmall(id)),
    height * 0.45,
    height / 80,
  );
  scatter(canvas.things.filter(isSmall), height * 0.12, height / 130);
  things.sort((a, b) => a.y - b.y);

  const grass = Array.from({ length: Math.floor(height / 60) }, (_, index) => {
    const y = index * 60 + 20;
    const row = rows[Math.round((y - ROWS_FROM) / ROW)];
    const room = row ? Math.max(0, row.right - row.left - 220) : 0;
    return { x: row ? row.left + 110 + next() * room : width / 2, y };
  });
  return { land: outline(rows, height), things, lamps, grass };
}
