import { CRITTERS } from '../../../models3d/critters/bodies.ts';
import { looksAngry } from '../../../models3d/critters/kinds.ts';
import type { RunnerLevelConfig } from '../level-record.ts';
import type { RunnerFigures } from '../own.ts';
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
