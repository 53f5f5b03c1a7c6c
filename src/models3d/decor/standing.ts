import type { Part, Triple } from '../parts/part.ts';
import { BUSH, CRYSTALS, MUSHROOM, TUFT } from '../props/props.ts';
import { TREES } from '../props/trees.ts';
import {
  CANDY_CANE,
  CANDY_TREE,
  CANDY_TREE_TOP,
  DONUT,
  GUMDROP,
  LOLLIPOP_HEAD,
  LOLLIPOP_STICK,
} from './candy.ts';
import { ICE_BLOCK, ICE_SPIRE, IGLOO, SNOWMAN, SNOWY_PINE } from './ice.ts';
import { CRATER, MOON_DOME, MOON_FLAG, MOON_ROCK, RADAR_HEAD, RADAR_MAST } from './moon.ts';
import { CLOUD, FLOATING_ISLAND, ROCKY_PEAK, SKY_CRYSTAL } from './mountain.ts';
import { CACTUS, OIL_BARREL, SAND_DUNE, SCRAP_PILE, SIGNPOST, TIRE } from './scrap.ts';
import { ANEMONE_CROWN, ANEMONE_FOOT, CORAL, FROND, FRONDS, SHIPWRECK } from './sea.ts';
import {
  BLOCK_TOWER,
  PINWHEEL,
  PINWHEEL_AT,
  SPINNING_TOP,
  TEDDY_BEAR,
  TOY_BLOCKS,
  TOY_TRAIN,
} from './toyland.ts';

/**
 * The scenery beside long roads. There is so much of it that all pieces of one kind are drawn as
 * one; for that, even those that turn elsewhere stand still here.
 */

const withTop = (foot: readonly Part[], top: readonly Part[], at: Triple): readonly Part[] => [
  ...foot,
  { parts: top, at },
];

export const SCENERY = {
  fir: TREES[0]!,
  tree: TREES[1]!,
  slimfir: TREES[2]!,
  bush: BUSH,
  mushroom: MUSHROOM,
  crystals: CRYSTALS,

  lollipop: withTop(LOLLIPOP_STICK, LOLLIPOP_HEAD, [0, 1, 0]),
  candycane: CANDY_CANE,
  gumdrop: GUMDROP,
  donut: DONUT,
  candytree: withTop(CANDY_TREE, CANDY_TREE_TOP, [0, 2.6, 0]),

  crag: ROCKY_PEAK,
  cloud: CLOUD,
  crystal: SKY_CRYSTAL,
  island: FLOATING_ISLAND,

  toyblock: TOY_BLOCKS,
  toytrain: TOY_TRAIN,
  teddybear: TEDDY_BEAR,
  spinningtop: SPINNING_TOP,
  toytree: withTop(BLOCK_TOWER, PINWHEEL, PINWHEEL_AT),

  snowpine: SNOWY_PINE,
  snowman: SNOWMAN,
  iceblock: ICE_BLOCK,
  igloo: IGLOO,
  icespike: ICE_SPIRE,

  coral: CORAL,
  seaweed: FRONDS.map((place): Part => ({ ...place, parts: FROND })),
  anemone: withTop(ANEMONE_FOOT, ANEMONE_CROWN, [0, 0.4, 0]),
  shipwreck: SHIPWRECK,

  scrappile: SCRAP_PILE,
  cactus: CACTUS,
  oilbarrel: OIL_BARREL,
  tire: TIRE,
  brokensign: SIGNPOST,
  dune: SAND_DUNE,

  moonrock: MOON_ROCK,
  crater: CRATER,
  antenna: withTop(RADAR_MAST, RADAR_HEAD, [0, 1.6, 0]),
  flag: MOON_FLAG,
  dome: MOON_DOME,
} as const satisfies Record<string, readonly Part[]>;

export type SceneryKind = keyof typeof SCENERY;

/** A soft hill at the edge of the land, in the colour of its place. */
export const MOUND: readonly Part[] = [
  { dome: 1, sides: 14, open: true, scale: [1, 0.72, 1], airy: true, grounded: true },
];

/** Three pebbles or puffs that lie together. */
const PUFFS: readonly Part[] = [
  {
    parts: [
      { ball: 0.22, sides: 8, at: [0, 0.06, 0] },
      { ball: 0.16, sides: 8, at: [0.3, 0.04, 0.08] },
      { ball: 0.13, sides: 8, at: [0.06, 0.03, 0.3] },
    ],
    airy: true,
  },
];

/** Too low for a shadow of their own. */
const LOW = { mound: MOUND, puffs: PUFFS, tuft: TUFT } as const;

export type StandingKind = SceneryKind | keyof typeof LOW;

export const isLow = (kind: StandingKind): kind is keyof typeof LOW => kind in LOW;

export const standingParts = (kind: StandingKind): readonly Part[] =>
  isLow(kind) ? LOW[kind] : SCENERY[kind];
