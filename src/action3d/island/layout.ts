import type {
  IslandBoulder,
  IslandClam,
  IslandCrab,
  IslandGate,
  IslandItem,
  Spot,
} from './state.ts';

/** Where everything lies when nobody has been on the island yet. */

/** The hero gets no further from the middle. */
export const ISLAND_EDGE = 25;

export const HERO_START: Spot = { x: 0, z: 4 };
export const ISLAND_BASE_SPEED = 5.5;

const GEM = {
  code: 'javaher = javaher + 1',
  meaning: { fa: 'یه جواهر!', en: 'A gem!' },
  effect: { kind: 'gems', add: 1 },
} as const;

/** What a crab is worth is also a line of the program. */
export const GEM_LINE = GEM.code;

/** The first arrows. They lie there again when they are spent too early. */
export const FIRST_ARROWS = {
  id: 'tir10',
  code: 'tir = 10',
  pos: { x: 2.5, z: -4 },
  y: 0,
  meaning: {
    fa: 'متغیر «تیر» شد ۱۰ — حالا ۱۰ تا تیر داری!',
    en: 'tir is now 10 — you have 10 arrows!',
  },
  effect: { kind: 'arrows', set: 10 },
} as const satisfies IslandItem;

export const ISLAND_ITEMS: readonly Readonly<IslandItem>[] = [
  FIRST_ARROWS,
  {
    id: 'jump',
    code: 'jump()',
    pos: { x: -7, z: -10 },
    y: 3.2,
    lockedIn: 'boulder1',
    meaning: {
      fa: 'تابع «پرش» رو گرفتی — دکمه‌ی پرش باز شد!',
      en: 'You got the jump() function — the jump button is unlocked!',
    },
    effect: { kind: 'ability', ability: 'jump' },
  },
  {
    id: 'tir+5',
    code: 'tir = tir + 5',
    pos: { x: 8, z: -9 },
    y: 0,
    lockedIn: 'clam2',
    meaning: { fa: '۵ تا به تیرهات اضافه شد', en: '5 more arrows' },
    effect: { kind: 'arrows', add: 5 },
  },
  {
    id: 'sorat',
    code: 'sorat = 8',
    pos: { x: -11, z: 2 },
    y: 0,
    lockedIn: 'clam4',
    meaning: {
      fa: 'متغیر «سرعت» شد ۸ — تندتر می‌دوی!',
      en: 'sorat is now 8 — you run faster!',
    },
    effect: { kind: 'speed', value: 8 },
  },
  {
    id: 'repeat',
    code: 'repeat 3 { jump() }',
    pos: { x: 12, z: -16 },
    y: 2.6,
    meaning: {
      fa: 'حلقه‌ی تکرار — تا ۳۰ ثانیه می‌تونی ۳ بار پشت‌سرهم بپری!',
      en: 'A loop — triple jump for 30 seconds!',
    },
    effect: { kind: 'multiJump', count: 3, seconds: 30 },
  },
  { id: 'gem1', ...GEM, pos: { x: 6, z: 3 }, y: 0, lockedIn: 'clam1' },
  { id: 'gem2', ...GEM, pos: { x: -3, z: -15 }, y: 0, lockedIn: 'clam3' },
  {
    id: 'gem3',
    ...GEM,
    pos: { x: 0, z: -20.5 },
    y: 4.2,
    meaning: { fa: 'جواهرِ بالای صخره!', en: 'The gem on top of the cliff!' },
  },
  {
    id: 'dar',
    code: 'dar = true',
    pos: { x: -14, z: -14 },
    y: 0,
    meaning: {
      fa: '«در» شد true — دروازه‌ی جنگل باز شد!',
      en: 'dar is true — the jungle gate is open!',
    },
    effect: { kind: 'gate', gate: 'gate1' },
  },
];

/** Each clam lies where the line does that it holds. */
export const ISLAND_CLAMS: readonly Omit<IslandClam, 'open'>[] = [
  { id: 'clam1', pos: { x: 6, z: 3 }, facing: 2.4 },
  { id: 'clam2', pos: { x: 8, z: -9 }, facing: 0.6 },
  { id: 'clam3', pos: { x: -3, z: -15 }, facing: 3.4 },
  { id: 'clam4', pos: { x: -11, z: 2 }, facing: 1.2 },
];

export const ISLAND_CRABS: readonly Pick<IslandCrab, 'id' | 'home' | 'dir' | 't'>[] = [
  { id: 'crab1', home: { x: 4, z: -13 }, dir: 0, t: 0 },
  { id: 'crab2', home: { x: -9, z: -5 }, dir: 2, t: 1.3 },
  { id: 'crab3', home: { x: 14, z: -3 }, dir: 4, t: 2.1 },
];

export const ISLAND_BOULDERS: readonly Readonly<IslandBoulder>[] = [
  { id: 'boulder1', pos: { x: -7, z: -10 }, hp: 3, r: 1.3, h: 2.8 },
];

export const ISLAND_GATES: readonly Omit<IslandGate, 'open'>[] = [
  { id: 'gate1', pos: { x: -16, z: -17 }, facing: Math.PI / 4 },
];

export interface IslandObstacle {
  readonly id: string;
  readonly pos: Spot;
  readonly r: number;
  readonly kind: 'palm' | 'rock' | 'chest' | 'sign';
}

/** They stop the hero and arrows. */
export const ISLAND_OBSTACLES: readonly IslandObstacle[] = [
  { id: 'palm1', pos: { x: 5, z: 7 }, r: 0.5, kind: 'palm' },
  { id: 'palm2', pos: { x: -6, z: 6 }, r: 0.5, kind: 'palm' },
  { id: 'palm3', pos: { x: 11, z: -1 }, r: 0.5, kind: 'palm' },
  { id: 'palm4', pos: { x: -12, z: -8 }, r: 0.5, kind: 'palm' },
  { id: 'palm5', pos: { x: 16, z: -11 }, r: 0.5, kind: 'palm' },
  { id: 'palm6', pos: { x: -4, z: -6 }, r: 0.5, kind: 'palm' },
  { id: 'palm7', pos: { x: 7.5, z: -20.5 }, r: 0.5, kind: 'palm' },
  { id: 'rock1', pos: { x: 9, z: -14 }, r: 0.7, kind: 'rock' },
  { id: 'rock2', pos: { x: -15, z: -2 }, r: 0.8, kind: 'rock' },
  { id: 'rock3', pos: { x: 2, z: -9 }, r: 0.55, kind: 'rock' },
  { id: 'chest', pos: { x: 15, z: -18 }, r: 0.8, kind: 'chest' },
  { id: 'sign', pos: { x: -1.6, z: 1.5 }, r: 0.3, kind: 'sign' },
];

/** A raised block: half as wide and half as deep as it says, and how high. */
export interface IslandTerrace {
  readonly id: string;
  readonly pos: Spot;
  readonly hw: number;
  readonly hd: number;
  readonly h: number;
}

/** They carry the hero and stop it at their sides. Arrows pass through. */
export const ISLAND_TERRACES: readonly IslandTerrace[] = [
  { id: 'step1', pos: { x: 3.5, z: -21 }, hw: 1.4, hd: 1.4, h: 1.1 },
  { id: 'step2', pos: { x: 1.8, z: -23 }, hw: 1.4, hd: 1.2, h: 2.2 },
  { id: 'cliff', pos: { x: -0.5, z: -21.5 }, hw: 2.2, hd: 2, h: 3.4 },
  { id: 'ledge', pos: { x: 12, z: -16 }, hw: 1.6, hd: 1.3, h: 1.8 },
];
