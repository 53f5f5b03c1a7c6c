import type { BilingualText } from '../../kit/text.ts';
import type { TurretAction } from './interpreter.ts';
import type { Lane } from './lanes.ts';
import type { TurretLevelConfig } from './levels.ts';
import { TURRET_HEARTS } from './rules.ts';
import { createTurretProgram } from './run-program.ts';
import { type QueuedBot, startWave } from './waves.ts';

export interface TurretBot {
  alive: boolean;
  lane: Lane;
  /** The distance from the turret. */
  dist: number;
  speed: number;
  hp: number;
  maxHp: number;
  flash: number;
  /** Seconds until a beaten bot is gone; 0 for one that isn't beaten. */
  dying: number;
  wob: number;
}

export interface TurretBolt {
  alive: boolean;
  lane: Lane;
  dist: number;
}

export interface TurretProgram {
  /** The running program; null once it has ended. */
  gen: Iterator<TurretAction, void> | null;
  running: boolean;
  /** Seconds until the next step may be taken. */
  timer: number;
  lastAction: TurretAction['kind'] | null;
  /** How long it has run without a shot while bots were coming. */
  noShotT: number;
  stuck: boolean;
}

export interface TurretFightState {
  started: boolean;
  over: 'none' | 'won' | 'lost';
  hearts: number;
  hurtFlash: number;
  lane: Lane;
  /** The angle that the barrel turns to, whole turns included. */
  barrelTarget: number;
  recoil: number;
  wave: number;
  queue: QueuedBot[];
  spawnT: number;
  spawnEvery: number;
  waveSpeed: number;
  pauseT: number;
  banner: BilingualText | null;
  readonly bots: readonly TurretBot[];
  readonly bolts: readonly TurretBolt[];
  prog: TurretProgram;
  lostWhileRunning: boolean;
  /** What the program has to say; the screen fetches it. */
  events: BilingualText[];
  endT: number;
}

export const createTurretFightState = (): TurretFightState => ({
  started: false,
  over: 'none',
  hearts: TURRET_HEARTS,
  hurtFlash: 0,
  lane: 1,
  barrelTarget: 0,
  recoil: 0,
  wave: 0,
  queue: [],
  spawnT: 0,
  spawnEvery: 1.6,
  waveSpeed: 2,
  pauseT: 0,
  banner: null,
  bots: Array.from({ length: 12 }, () => ({
    alive: false,
    lane: 1,
    dist: 0,
    speed: 0,
    hp: 1,
    maxHp: 1,
    flash: 0,
    dying: 0,
    wob: 0,
  })),
  bolts: Array.from({ length: 10 }, () => ({ alive: false, lane: 1, dist: 0 })),
  prog: createTurretProgram(),
  lostWhileRunning: false,
  events: [],
  endT: 0,
});

/** Restarts the lost wave with all hearts; `rerun` tells whether to start the program again. */
export function restartTurretFight(old: TurretFightState, config: TurretLevelConfig) {
  const state = { ...createTurretFightState(), started: true };
  startWave(state, config, old.wave);
  return { state, rerun: old.prog.running || old.lostWhileRunning };
}
