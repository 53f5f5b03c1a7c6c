/*
 * Parses a written level into segments, one per comma-separated piece, in the same order. The
 * first word picks a builder from a table and the rest are handed to it as strings, which it turns
 * into numbers or flags; signs and owls are built apart because their texts come from the caller.
 * Words are not checked, so a required number left out becomes NaN.
 */
import type { FlyerKind, SignDiagram, WalkerKind } from './level.ts';
import { type ForestSegment, GOAL_SEGMENT } from './level-source.ts';
import type { LevelSigns } from './sign-texts.ts';

const numberOf = (word: string | undefined, usual: number) =>
  word === undefined ? usual : Number(word);
/**
 * Gives 1 for right, -1 for left and 0 for neither: `water 8 left logs` has current -1 and logs
 * true, in whatever order the two words come.
 */
const directionOf = (words: readonly string[]) =>
  Number(words.includes('right')) - Number(words.includes('left'));

const SEGMENTS: Readonly<Record<string, (...words: string[]) => ForestSegment>> = {
  run: (n) => ({ t: 'run', n: Number(n), coins: true }),
  gap: (n) => ({ t: 'gap', n: Number(n) }),
  stairs: (dh) => ({ t: 'stairs', dh: Number(dh) }),
  platforms: (n, rise) => ({ t: 'platforms', n: Number(n), rise: numberOf(rise, 0) }),
  mushroom: (wall) => ({ t: 'mushroom', wall: numberOf(wall, 4) }),
  water: (n, ...words) => ({
    t: 'water',
    n: Number(n),
    current: directionOf(words),
    logs: words.includes('logs'),
  }),
  ladder: (h) => ({ t: 'ladder', h: Number(h) }),
  enemy: (kind, range) => ({ t: 'enemy', kind: kind as WalkerKind, range: numberOf(range, 2) }),
  fly: (kind, h) => ({ t: 'fly', kind: kind as FlyerKind, h: numberOf(h, 3) }),
  gate: (slot) => ({ t: 'gate', slot: Number(slot) }),
  ammo: () => ({ t: 'ammo' }),
  key: () => ({ t: 'key' }),
  door: () => ({ t: 'door' }),
  gem: (h) => ({ t: 'gem', h: numberOf(h, 2) }),
  secret: () => ({ t: 'secret' }),
  mud: (n) => ({ t: 'mud', n: Number(n) }),
  ice: (n) => ({ t: 'ice', n: Number(n) }),
  belt: (n, ...words) => ({ t: 'belt', n: Number(n), dir: directionOf(words) }),
  elevator: (h) => ({ t: 'elevator', h: Number(h) }),
  laser: () => ({ t: 'laser' }),
  train: (n) => ({ t: 'train', n: Number(n) }),
  icicles: (n) => ({ t: 'icicles', n: Number(n) }),
  spikes: (n) => ({ t: 'spikes', n: Number(n) }),
  clouds: (n) => ({ t: 'clouds', n: Number(n) }),
  boss: (...slots) => ({ t: 'boss', slots: slots.map(Number) }),
  // Every level shares this one object, so it must not be changed in place.
  goal: () => GOAL_SEGMENT,
};

/**
 * The segments of a way written in words: `run 6, gap 2, water 8 left logs, enemy crab 3`.
 * The first word of each piece names a function in `SEGMENTS`, the others are its arguments.
 */
export const segmentsOf = (way: string, { sign, owl }: LevelSigns): ForestSegment[] =>
  way.split(',').map((piece) => {
    const [kind, ...words] = piece.trim().split(/\s+/) as [string, ...string[]];
    if (kind === 'sign') return { t: 'sign', text: sign!, diagram: words[0] as SignDiagram };
    if (kind === 'owl') return { t: 'owl', text: owl[0], extra: owl[1] };
    // An unknown first word finds no builder and throws here, as does the empty piece after a
    // trailing comma.
    return SEGMENTS[kind]!(...words);
  });
