/** Lengths are cells; x points to the side, y up, and the course runs towards -z. */

/** Swings back and forth along an axis; `speed` is in radians a second. */
export interface CourseMove {
  readonly axis: 'x' | 'y' | 'z';
  readonly amp: number;
  readonly speed: number;
  readonly phase?: number;
}

export type CrateKind = 'coin' | 'question' | 'iron' | 'big';

export type CourseDecorKind =
  'tree' | 'bush' | 'rock' | 'hill' | 'pill' | 'lamp' | 'balloon' | 'cloud';

/** The fields of each kind; if an item stands on something, `y` is the height of that surface. */
interface ItemFields {
  /** A piece of road: its middle, width and length. */
  ground: { z: number; l: number; w?: number; y?: number };
  /** A slab whose top is at `y`. */
  platform: { x: number; y: number; z: number; w?: number; l?: number; move?: CourseMove };
  wall: { x: number; z: number; w: number; h: number; l: number; y?: number };
  /** A row of coins, `dx` and `dz` apart; with `arc` it rises and falls in a bow. */
  coins: { x: number; y: number; z: number; n: number; dx?: number; dz?: number; arc?: boolean };
  crate: { x: number; z: number; kind: CrateKind; y?: number };
  spring: { x: number; z: number; power: number; y?: number };
  /** Hangs over the road, a little above `y`. */
  bar: { z: number; y?: number };
  checkpoint: { z: number; x?: number; y?: number };
  sign: { x: number; z: number; key: string; text: string; y?: number };
  /** Sends a barrel or can every `every` seconds down one of its lanes, towards the hero. */
  barrels: {
    z: number;
    every: number;
    speed: number;
    lanes: readonly number[];
    kind: 'roll' | 'fly';
    count: number;
    y?: number;
  };
  pickup: { z: number; weapon: 'paint' | 'hammer'; x?: number; y?: number };
  heart: { x: number; z: number; y?: number };
  finish: { z: number };
  deco: { kind: CourseDecorKind; x: number; z: number; y: number; s: number; color: string };
}

type ItemKind = keyof ItemFields;

export type CourseItem<Kind extends ItemKind = ItemKind> = {
  [Name in Kind]: { readonly t: Name } & Readonly<ItemFields[Name]>;
}[Kind];

export interface CourseDef {
  readonly id: string;
  readonly title: string;
  readonly spawn: readonly [x: number, y: number, z: number];
  readonly items: readonly CourseItem[];
}

export const itemsOf = <Kind extends ItemKind>({ items }: CourseDef, kind: Kind) =>
  items.filter(({ t }) => t === kind) as readonly CourseItem[] as readonly CourseItem<Kind>[];
