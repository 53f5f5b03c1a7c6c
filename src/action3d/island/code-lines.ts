import type { IslandItem } from './state.ts';

/** The lines of code that lie about on the island: where, and what they do. */

const GEM = {
  code: 'javaher = javaher + 1',
  meaning: { fa: 'یه جواهر!', en: 'A gem!' },
  effect: { kind: 'gems', add: 1 },
} as const;

/** A flipped crab also adds this line to the program. */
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
