import { CRITTERS } from '../../../models3d/critters/bodies.ts';
import { looksAngry } from '../../../models3d/critters/kinds.ts';
import type { Part } from '../../../models3d/parts/part.ts';
import type { RunnerFigures, RunnerLevelConfig } from '../level-record.ts';
import type { RunnerTheme } from '../themes.ts';
import { coinParts } from './coins.ts';

export function figuresOf(cfg: RunnerLevelConfig, colors: RunnerTheme): RunnerFigures {
  if (cfg.own) return cfg.own.figures;
  const rescued = CRITTERS[cfg.rescueKind].calm;
  return {
    coin: coinParts(cfg.theme, colors),
    enemy: CRITTERS[cfg.enemyKind][looksAngry(cfg.enemyKind) ? 'angry' : 'calm'],
    captives: cfg.rescues.map(() => rescued),
    friend: rescued,
    boss: CRITTERS[cfg.boss.kind].angry,
  };
}

/** A runner that nobody can choose yet. */
export const CAT: readonly Part[] = [
  { ball: 0.5, at: [0, 0.44, 0], scale: [0.42, 0.5, 0.62], color: '#fb923c' },
  { ball: 0.26, at: [0, 0.84, -0.22], color: '#fb923c' },
  { cone: [0.09, 0.18], at: [0.13, 1.1, -0.2], paired: true, color: '#fb923c' },
  { ball: 0.035, at: [0.1, 0.88, -0.46], paired: true, color: '#1f2937' },
  { ball: 0.08, at: [0.13, 0.08, -0.26], paired: true, color: '#ffedd5' },
];
export const CAT_TAIL: readonly Part[] = [
  { capsule: [0.05, 0.4], at: [0, 0.24, 0], color: '#fb923c' },
];
