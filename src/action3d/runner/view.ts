import { type RunnerLevelConfig, runnerMode } from './level-record.ts';
import { BOSS_RANGE } from './rules.ts';
import type { RunnerState } from './state.ts';

const countOf = (flags: readonly boolean[]) => flags.filter(Boolean).length;

/** In steps of five per cent, so that a bar isn't redrawn with every frame. */
const percent = (share: number) => 5 * Math.round(20 * Math.min(1, Math.max(0, share)));
const FULL_SPEED = 18;

/** What the screen shows of a run. */
export const viewOfRunner = (g: RunnerState, cfg: RunnerLevelConfig) => ({
  phase: g.phase,
  hp: g.hp,
  coins: countOf(g.coins),
  freed: g.followers.length,
  hasGun: g.hasGun,
  ammo: g.ammo,
  hasKnife: g.hasKnife,
  knives: g.knives,
  hasFins: g.hasFins,
  canJump: g.canJump,
  respawnZ: g.respawnZ,
  bossHp: Math.max(0, g.bossHp),
  isBossNear: g.phase === 'play' && g.pz < cfg.endZ + BOSS_RANGE,
  thrusting: g.thrusting,
  turbo: g.turboT > 0,
  fuel: runnerMode(cfg) === 'jetpack' ? percent(g.fuel / g.fuelMax) : 0,
  speed: runnerMode(cfg) === 'drive' ? percent(g.speed / FULL_SPEED) : 0,

  // Nobody reads these, but when one changes, the console's chips have to be drawn again.
  doorOpen: g.doorOpen,
  isTurboHot: g.turboCd > 0,
  fuelBoosted: g.fuelBoosted,
});

export type RunnerView = ReturnType<typeof viewOfRunner>;
