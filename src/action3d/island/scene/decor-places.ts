/*
 * Works out, once when the module loads, where the unchanging decor of the island stands.
 * Obstacles, terraces and the gate come from the layout, so palms, stones, grass and shades follow
 * when it is edited. Variety comes from ids, list indexes and a seeded generator rather than from
 * `Math.random`. The order of the layout's entries therefore matters too: moving one changes the
 * turns and colours of others.
 */
import { chances } from '../../../gamekit/seeded-random.ts';
import type { InstancePlace, Triple } from '../../../models3d/parts/part.ts';
import { ISLAND_GATES, ISLAND_OBSTACLES, ISLAND_TERRACES, type IslandObstacle } from '../layout.ts';
import type { Spot } from '../state.ts';

/** The places of everything that never changes. */

const ofKind = (kind: IslandObstacle['kind']) =>
  ISLAND_OBSTACLES.filter((obstacle) => obstacle.kind === kind);
/**
 * Turns a place on the ground into a point of the scene; `y` lifts it, as the shades need in order
 * not to flicker against the sand.
 */
const onSand = ({ pos }: { pos: { x: number; z: number } }, y = 0): Triple => [pos.x, y, pos.z];

export interface PalmPlace {
  readonly id: string;
  readonly pos: Spot;
  readonly lean: number;
  readonly turn: number;
  readonly scale: number;
}

/** Palms lean a little to one side or the other, as their number says. */
export const PALM_PLACES: readonly PalmPlace[] = ofKind('palm').map(({ id, pos }, index) => {
  // The fifth character of the id picks one of three kinds. A '1' there has code 49, which leaves
  // 1: upright, scale 1.02. A '2' leaves 2: lean 0.08, scale 1.14. An id with fewer than five
  // characters would give NaN for both.
  const kind = id.charCodeAt(4) % 3;
  return { id, pos, lean: (kind - 1) * 0.08, turn: 1.9 * index, scale: 0.9 + 0.12 * kind };
});

export const STONE_PLACES: readonly InstancePlace[] = ofKind('rock').map((rock, index) => ({
  at: onSand(rock),
  turn: [0, 2 * index, 0],
  scale: 1.3 * rock.r,
}));

/**
 * The layout must hold at least one chest and one sign. Without them this throws while the module
 * loads. Further ones are ignored here.
 */
export const CHEST_PLACE = onSand(ofKind('chest')[0]!);
export const SIGN_PLACE = onSand(ofKind('sign')[0]!);

const PEBBLE_COLORS = ['#fffaf0', '#f7b8bf', '#b9bfca'] as const;
const PEBBLES = { count: 70, seed: 41, radius: 26 };

export const PEBBLE_PLACES: readonly InstancePlace[] = (() => {
  // All pebbles draw from one sequence, in the order angle, distance, scale, turn. One more call,
  // or another order, moves the whole scatter.
  const chance = chances(PEBBLES.seed);
  return Array.from({ length: PEBBLES.count }, (_, index): InstancePlace => {
    const angle = chance() * 2 * Math.PI;
    // With chances from 0 to 1 this runs from 3 to 24, which keeps the middle free and stays 2
    // short of the radius.
    const distance = 3 + chance() * (PEBBLES.radius - 5);
    const scale = 0.08 + chance() * 0.12;
    return {
      at: [Math.cos(angle) * distance, 0.04, Math.sin(angle) * distance],
      turn: [0, chance() * 6, 0],
      scale,
      color: PEBBLE_COLORS[index % 3]!,
    };
  });
})();

const TUFT_COLORS = ['#7cc576', '#57b16a', '#93d07c'] as const;

/** Beach grass grows in the shade of palms and at the foot of the rocks. */
export const TUFT_PLACES: readonly InstancePlace[] = [
  ...ofKind('palm'),
  ...ofKind('rock'),
  ...ISLAND_TERRACES.map(({ id, pos, hw, hd }) => ({ id, pos, r: Math.min(hw, hd) + 0.6 })),
].flatMap(({ pos, r }, spot) =>
  Array.from({ length: 5 }, (_, blade): InstancePlace => {
    // The five blades of a spot cover 2.2 radians, so they form a clump on one side of it, and
    // each next spot has its clump 1.3 radians further round.
    const angle = 1.3 * spot + 0.55 * blade;
    // Blades stand 0.35 to 1.25 outside the radius, in mixed order: for spot 0 the extra distances
    // are 0, 0.9, 0.6, 0.3 and 0.
    const distance = r + 0.35 + 0.3 * ((blade * 3 + spot) % 4);
    const scale = 0.55 + 0.16 * ((blade + spot) % 4);
    return {
      at: [pos.x + distance * Math.cos(angle), 0.16 * scale, pos.z + distance * Math.sin(angle)],
      turn: [0, 2 * blade + spot, 0],
      scale,
      color: TUFT_COLORS[(blade + spot) % 3]!,
    };
  }),
);

/** A jungle lies beyond the gate, across the water, and others in the haze. */
const [gate] = ISLAND_GATES;
/**
 * The direction of the first gate as seen from the centre of the island. A gate at x 0, z -20
 * gives minus a quarter turn, and the jungle stands at z -38, straight behind it.
 */
const beyondGate = Math.atan2(gate!.pos.z, gate!.pos.x);
export const JUNGLE_PLACES: readonly InstancePlace[] = [
  { at: [38 * Math.cos(beyondGate), 0, 38 * Math.sin(beyondGate)], scale: 1 },
  { at: [30, 0, -52], turn: [0, 2, 0], scale: 1.2 },
  { at: [-4, 0, -66], turn: [0, 4, 0], scale: 0.9 },
  { at: [-66, 0, -14], turn: [0, 1, 0], scale: 1.1 },
  { at: [62, 0, -22], turn: [0, 5, 0], scale: 0.9 },
];

/** The soft shade under what stands on the sand. */
export const SHADES: readonly InstancePlace[] = [
  ...ISLAND_OBSTACLES.map((obstacle) => ({ at: onSand(obstacle, 0.015), scale: 1.9 * obstacle.r })),
  ...ISLAND_TERRACES.map((terrace) => ({
    at: onSand(terrace, 0.015),
    scale: [1.5 * terrace.hw, 1, 1.5 * terrace.hd] as const,
  })),
];
