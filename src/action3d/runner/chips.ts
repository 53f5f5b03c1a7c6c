import type { ConsoleChip } from '../../gamekit/console-text.ts';
import { firstGear } from './console.ts';
import { hasKnives, type RunnerLevelConfig, runnerMode } from './level-record.ts';
import type { RunnerState } from './state.ts';

const SIGNS = { fins: '🐬', jetpack: '🚀', jump: '⤒' };

/** What can be called by a tap, in the order in which it is needed. */
export function runnerChips(g: RunnerState, cfg: RunnerLevelConfig): ConsoleChip[] {
  const mode = runnerMode(cfg);
  const first = firstGear(cfg);
  const chip = (label: string, sign: string, color?: string, isHad = false): ConsoleChip => ({
    command: `print("${label}")`,
    sign,
    label,
    color,
    isHad,
  });
  const count = (word: string, number: number, sign: string, color: string): ConsoleChip => ({
    command: `${word} = ${number}`,
    sign,
    label: `${word}=${number}`,
    color,
  });
  return [
    chip(first, SIGNS[first], '#67e8f9', first === 'fins' ? g.hasFins : g.canJump),
    chip('gun', '🔫', '#fb7185', g.hasGun),
    count('bullet', 40, '🔸', '#fbbf24'),
    ...(hasKnives(cfg)
      ? [chip('knife', '🔪', '#94a3b8', g.hasKnife), count('knife', 10, '🔪', '#fb923c')]
      : []),
    chip('friend', '🤝', '#34d399'),
    ...(cfg.gate ? [chip('open', cfg.own?.signs.gate ?? '🚪', '#a78bfa', g.doorOpen)] : []),
    ...(mode === 'drive' ? [chip('turbo', '🚀', '#fb923c', g.turboT > 0 || g.turboCd > 0)] : []),
    ...(mode === 'jetpack' ? [chip('fuel', '⛽', '#fb923c', g.fuelBoosted)] : []),
  ];
}

/** Three lines of what can be typed. */
export function runnerExamples(cfg: RunnerLevelConfig): readonly string[] {
  if (cfg.own) return cfg.own.examples;
  const mode = runnerMode(cfg);
  const knives = hasKnives(cfg);
  return [
    `print("${firstGear(cfg)}") · print("gun")`,
    `bullet = 40${knives ? ' · print("knife")' : ''}`,
    [
      ...(knives ? ['knife = 10'] : []),
      'print("friend")',
      ...(cfg.gate ? ['print("open")'] : []),
      ...(mode === 'drive' ? ['print("turbo")'] : []),
      ...(mode === 'jetpack' ? ['print("fuel")'] : []),
    ].join(' · '),
  ];
}
