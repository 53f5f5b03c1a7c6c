/** Where the scenes of a story stand on its map. Distances are in px, columns in % of its width. */
import type { StoryAct, StoryScene } from '../../content/story/story.ts';

export const JOURNEY_NODE_SIZE = 78;
export const JOURNEY_NODE_STEP = 130;
export const JOURNEY_ACT_GAP = 70;
export const JOURNEY_COLUMNS = [22, 50, 78] as const;
const ACT_HEADER = 60;

export interface NodePlace {
  readonly scene: StoryScene;
  /** The upper edge. */
  readonly y: number;
  /** The middle. */
  readonly xPct: number;
  /** The scene's place in the whole story. */
  readonly index: number;
}

export interface JourneyLayout {
  readonly nodes: readonly NodePlace[];
  readonly actHeaders: readonly { readonly y: number; readonly act: StoryAct }[];
  readonly totalHeight: number;
}

export interface BookLayout {
  readonly nodes: readonly NodePlace[];
  readonly totalHeight: number;
  /** The upper edge of the gate below the last scene. */
  readonly gateY?: number;
}

/** All scenes under the headers of their acts. */
export function layoutJourneyByActs(
  scenes: readonly StoryScene[],
  acts: readonly StoryAct[],
): JourneyLayout {
  const nodes: NodePlace[] = [];
  const actHeaders: { y: number; act: StoryAct }[] = [];
  let y = JOURNEY_ACT_GAP;
  let column = 0;
  for (const [index, scene] of scenes.entries()) {
    const previous = scenes[index - 1];
    const act = scene.act !== previous?.act && acts.find(({ number }) => number === scene.act);
    if (act) {
      if (previous) y += JOURNEY_ACT_GAP;
      actHeaders.push({ y, act });
      y += ACT_HEADER;
      column = 0;
    }
    nodes.push({ scene, y, xPct: JOURNEY_COLUMNS[column % 3]!, index });
    y += JOURNEY_NODE_STEP;
    column++;
  }
  return { nodes, actHeaders, totalHeight: y + JOURNEY_ACT_GAP + 80 };
}

/** The scenes of one book on a wave; `from` is the level of the first one. */
export function layoutJourneySection(
  scenes: readonly StoryScene[],
  from: number,
  withGate: boolean,
): BookLayout {
  const nodes = scenes.map((scene, place) => ({
    scene,
    y: 40 + place * JOURNEY_NODE_STEP,
    xPct: 50 + 27 * Math.sin(1.15 * place),
    index: from - 1 + place,
  }));
  const end = 40 + scenes.length * JOURNEY_NODE_STEP;
  const gateY = withGate ? end + 40 : undefined;
  return { nodes, gateY, totalHeight: (gateY === undefined ? end : gateY + 170) + 90 };
}

export interface MapPoint {
  readonly x: number;
  readonly y: number;
}

/** One curve through all points, straight down at each of them. */
export const roadPath = (points: readonly MapPoint[]): string =>
  points
    .map(({ x, y }, index) => {
      const from = points[index - 1];
      if (!from) return `M${x.toFixed(1)} ${y}`;
      const middle = (from.y + y) / 2;
      return `C${from.x.toFixed(1)} ${middle} ${x.toFixed(1)} ${middle} ${x.toFixed(1)} ${y}`;
    })
    .join('');

const STEPS = 9;

/** Points along that curve, some 15 px apart. */
export const alongRoad = (points: readonly MapPoint[]): MapPoint[] =>
  points.slice(1).flatMap((to, index) => {
    const from = points[index]!;
    return Array.from({ length: STEPS }, (_, step) => {
      const t = (step + 1) / STEPS;
      // Both control points lie half-way down, straight below and above the ends.
      const across = t * t * (3 - 2 * t);
      const down = 1.5 * t - 1.5 * t * t + t * t * t;
      return { x: from.x + (to.x - from.x) * across, y: from.y + (to.y - from.y) * down };
    });
  });
