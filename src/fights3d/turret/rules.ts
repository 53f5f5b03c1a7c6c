import { countDown } from '../../gamekit/frame-steps.ts';
import type { TurretLevelConfig } from './levels.ts';
import { runTurretProgram, stopTurretProgram } from './run-program.ts';
import type { TurretBot, TurretFightState } from './state.ts';
import { isComing, sendBots } from './waves.ts';

/** The fight at the turret: bots come down three lanes, and the child's program turns and fires. */

export const TURRET_HEARTS = 5;
/** How near a bot comes to the turret before it costs a heart. */
const ARRIVAL_DISTANCE = 1.5;
/** How long a beaten bot takes to fall over. */
export const FALL_SECONDS = 0.4;
/** Long enough to see the last bot go. */
export const ENDING_SECONDS = 1.4;

type TurretEvent = 'wave' | 'hurt' | 'ended';

export function updateTurretFight(
  state: TurretFightState,
  config: TurretLevelConfig,
  dt: number,
  tell: (event: TurretEvent) => void,
): void {
  const isActive = () => state.started && state.over === 'none';
  if (isActive()) sendBots(state, config, dt, tell);
  if (isActive() && state.prog.running) runTurretProgram(state, dt);
  flyBolts(state, dt);
  for (const bot of state.bots) {
    if (!bot.alive) continue;
    bot.flash = countDown(bot.flash, dt);
    if (bot.dying > 0) {
      bot.dying -= dt;
      bot.alive = bot.dying > 0;
    } else if (isActive()) {
      bot.dist -= bot.speed * dt;
      if (bot.dist <= ARRIVAL_DISTANCE) arrive(state, bot, tell);
    }
  }
  if (state.over === 'won') {
    const before = state.endT;
    state.endT += dt;
    if (before <= ENDING_SECONDS && state.endT > ENDING_SECONDS) tell('ended');
  }
  state.hurtFlash = countDown(state.hurtFlash, dt);
  state.recoil = countDown(state.recoil, 5 * dt);
}

function flyBolts(state: TurretFightState, dt: number): void {
  for (const bolt of state.bolts) {
    if (!bolt.alive) continue;
    bolt.dist += 22 * dt;
    const [nearest] = state.bots
      .filter((bot) => isComing(bot) && bot.lane === bolt.lane && bot.dist <= bolt.dist + 0.3)
      .sort((one, other) => one.dist - other.dist);
    if (nearest) {
      bolt.alive = false;
      nearest.hp--;
      nearest.flash = 0.18;
      if (nearest.hp <= 0) nearest.dying = FALL_SECONDS;
    } else if (bolt.dist > 15) {
      bolt.alive = false;
    }
  }
}

/** A bot at the turret costs a heart. */
function arrive(state: TurretFightState, bot: TurretBot, tell: (event: TurretEvent) => void): void {
  bot.alive = false;
  state.hearts = Math.max(0, state.hearts - 1);
  state.hurtFlash = 0.6;
  if (state.hearts === 0) {
    state.over = 'lost';
    state.lostWhileRunning = state.prog.running;
    stopTurretProgram(state);
  }
  tell('hurt');
}
