import type { GridItem } from './world-config.ts';

/**
 * Every item type, and whether the robot can pick it up. The others receive what the robot puts
 * down: a basket an apple, a rabbit a carrot.
 */
export const ITEM_PICKABLE = {
  ball: true,
  gem: true,
  carrot: true,
  egg: true,
  flower: true,
  fish: true,
  apple: true,
  butterfly: true,
  bearCub: true,
  bone: true,
  wateringCan: true,
  milk: true,
  cherry: true,
  firstAidKit: true,
  fireExtinguisher: true,
  shovel: true,
  candy: true,
  star: true,
  weed: true,
  table: true,
  medal: true,
  shell: true,
  coin: true,
  acorn: true,

  box: false,
  basket: false,
  vase: false,
  rabbit: false,
  cat: false,
  cow: false,
  pigeon: false,
  nest: false,
  bearMom: false,
  dog: false,
  plant: false,
  panda: false,
  pandaCub: false,
  rock: false,
  frog: false,
  polarBear: false,
  fire: false,
  moon: false,
  chick: false,
  child: false,
  mother: false,
  zombie: false,
  piranha: false,
  bomb: false,
  vur: false,

  // Bexi's neighbours.
  messenger: false, // a round red bird
  gardener: false, // a grey squirrel
  drummer: false, // a lion cub
  diver: false, // a small blue fish
  farmhand: false, // with hat and vest
  pilot: false, // in a space suit
} as const satisfies Record<string, boolean>;

export type ItemType = keyof typeof ITEM_PICKABLE;

const PICKABLE_TYPES: ReadonlySet<string> = new Set(
  Object.entries(ITEM_PICKABLE).flatMap(([type, pickable]) => (pickable ? [type] : [])),
);

export const isPickable = (item: GridItem): boolean => PICKABLE_TYPES.has(item.type);

/** The world gives hostile items no behaviour of their own; screens end a run that meets one. */
export const HOSTILE_ITEM_TYPES: ReadonlySet<string> = new Set<ItemType>([
  'zombie',
  'piranha',
  'bomb',
]);

export const isHostileItem = (item: GridItem): boolean => HOSTILE_ITEM_TYPES.has(item.type);
