import { clampValue } from '../../kit/clamp-number.ts';
import { TILE } from '../levels/level.ts';
import type { ForestBoss, ForestInput, ForestState } from '../state.ts';
import { emitEvent, shakeView } from './events.ts';
import { hurtForestPlayer } from './hurt.ts';
import { boxesOverlap, centreX, groundRow } from './queries.ts';
import { addAmmo, removeSpentShots, shotIn } from './shots.ts';

const SPEED = 95;
/** How soon it throws, and how often after that. */
export const FIRST_THROW_SECONDS = 1.2;
export const THROW_SECONDS = 1.5;
/** The greatest speeds of what it throws. */
const THROW_SPEED = { across: 380, up: 520 } as const;
const SIGHT = 16 * TILE;
/** So many shots have to hit it before it asks its next question. */
export const HITS_TO_STUN = 3;
/** A player without shots gets new ones after this time. */
const DRY_SECONDS = 3;
const AMMO_WHEN_DRY = 3;

export function moveBoss(state: ForestState, _: ForestInput, dt: number): void {
  const { boss, player } = state;
  if (boss?.mode !== 'attack') return;
  boss.t += dt;
  walk(state, boss, dt);
  throwAtPlayer(state, boss, dt);
  if (boxesOverlap(player, boss)) hurtForestPlayer(state, centreX(boss));
  refill(state, boss, dt);
  takeShots(state, boss);
  removeSpentShots(state);
}

function walk({ level }: ForestState, boss: ForestBoss, dt: number): void {
  const x = boss.x + boss.dir * SPEED * dt;
  boss.x = clampValue(x, boss.minX, boss.maxX);
  if (boss.x !== x) boss.dir = -boss.dir;
  const ground = groundRow(level, level.boss!.x) * TILE;
  boss.y = ground - boss.h + Math.sin(boss.t * 3) * 6;
}

function throwAtPlayer(state: ForestState, boss: ForestBoss, dt: number): void {
  const distance = centreX(state.player) - centreX(boss);
  if (Math.abs(distance) > SIGHT) return;
  boss.throwT -= dt;
  if (boss.throwT > 0) return;
  boss.throwT = THROW_SECONDS;
  state.shots.push({
    ...{ x: centreX(boss), y: boss.y + 20, life: 3, hostile: true },
    ...{
      vx: clampValue(distance * 0.9, -THROW_SPEED.across, THROW_SPEED.across),
      vy: -THROW_SPEED.up,
    },
  });
}

function takeShots(state: ForestState, boss: ForestBoss): void {
  const shot = shotIn(state, boss);
  if (!shot) return;
  boss.hits++;
  shakeView(state, 0.15);
  emitEvent(state, 'bossHit', shot.x, shot.y);
  if (boss.hits < HITS_TO_STUN || state.status !== 'play') return;
  boss.mode = 'stun';
  state.status = 'boss';
  for (const each of state.shots) if (each.hostile) each.life = 0;
  emitEvent(state, 'bossStun', centreX(boss), boss.y);
}

/** Without shots the boss couldn't be beaten. */
function refill(state: ForestState, boss: ForestBoss, dt: number): void {
  const { player, shots } = state;
  const isDry = player.ammo === 0 && !shots.some(({ hostile }) => !hostile);
  boss.dryT = isDry ? boss.dryT + dt : 0;
  if (boss.dryT < DRY_SECONDS) return;
  boss.dryT = 0;
  addAmmo(state, AMMO_WHEN_DRY);
  emitEvent(state, 'ammo', centreX(player), player.y);
}
