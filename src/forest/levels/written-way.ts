import type { FlyerKind, SignDiagram, WalkerKind } from './level.ts';
import {
  AMMO_SEGMENT,
  enemySegment,
  type ForestSegment,
  flyerSegment,
  GOAL_SEGMENT,
  gapSegment,
  gateSegment,
  gemSegment,
  mushroomSegment,
  owlSegment,
  platformsSegment,
  runSegment,
  SECRET_SEGMENT,
  signSegment,
  stairsSegment,
} from './level-source.ts';
import type { LevelSigns } from './sign-texts.ts';

const numberOf = (word?: string) => (word === undefined ? undefined : Number(word));
const directionOf = (words: readonly string[]) =>
  Number(words.includes('right')) - Number(words.includes('left'));

const SEGMENTS: Readonly<Record<string, (...words: string[]) => ForestSegment>> = {
  run: (n) => runSegment(Number(n)),
  gap: (n) => gapSegment(Number(n)),
  stairs: (dh) => stairsSegment(Number(dh)),
  platforms: (n, rise) => platformsSegment(Number(n), numberOf(rise)),
  mushroom: (wall) => mushroomSegment(numberOf(wall)),
  water: (n, ...words) => ({
    t: 'water',
    n: Number(n),
    current: directionOf(words),
    logs: words.includes('logs'),
  }),
  ladder: (h) => ({ t: 'ladder', h: Number(h) }),
  enemy: (kind, range) => enemySegment(kind as WalkerKind, numberOf(range)),
  fly: (kind, h) => flyerSegment(kind as FlyerKind, numberOf(h)),
  gate: (slot) => gateSegment(Number(slot)),
  ammo: () => AMMO_SEGMENT,
  key: () => ({ t: 'key' }),
  door: () => ({ t: 'door' }),
  gem: (h) => gemSegment(numberOf(h)),
  secret: () => SECRET_SEGMENT,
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
  goal: () => GOAL_SEGMENT,
};

/**
 * The segments of a way written in words: `run 6, gap 2, water 8 left logs, enemy crab 3`.
 * The first word of each piece names a function in `SEGMENTS`, the others are its arguments.
 */
export const segmentsOf = (way: string, { sign, owl }: LevelSigns): ForestSegment[] =>
  way.split(',').map((piece) => {
    const [kind, ...words] = piece.trim().split(/\s+/) as [string, ...string[]];
    if (kind === 'sign') return signSegment(sign!.fa, sign!.en, words[0] as SignDiagram);
    if (kind === 'owl') return owlSegment(owl[0].fa, owl[0].en, owl[1].fa, owl[1].en);
    return SEGMENTS[kind]!(...words);
  });
