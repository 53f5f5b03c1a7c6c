import type { ForestEnemyKind, WalkerKind } from '../levels/level.ts';

interface Walker {
  readonly w: number;
  readonly h: number;
  readonly speed: number;
}

export const FOREST_WALKERS: Readonly<Record<WalkerKind, Walker>> = {
  bug: { w: 40, h: 30, speed: 60 },
  snowball: { w: 36, h: 36, speed: 85 },
  crab: { w: 44, h: 28, speed: 70 },
  bot: { w: 36, h: 44, speed: 75 },
};

/** Icicles hang where the others hover. */
export const FOREST_FLYER_KINDS: readonly ForestEnemyKind[] = ['bee', 'jelly', 'drone', 'icicle'];
export const FLYER_SIZE = { w: 34, h: 30 } as const;

export const isWalker = (kind: ForestEnemyKind): kind is WalkerKind => kind in FOREST_WALKERS;
