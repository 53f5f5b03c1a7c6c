import { clampValue } from '../../kit/clamp-number.ts';
import { type ForestEnemyDef, TILE } from '../levels/level.ts';
import type { ForestEnemy, ForestInput, ForestState } from '../state.ts';
import { FOREST_WALKERS, isWalker } from './enemy-kinds.ts';
import { hurtForestPlayer } from './hurt.ts';
import {
  boxesOverlap,
  cellAt,
  cellOf,
  centreX,
  emitEvent,
  isBlocked,
  isSolid,
  shakeView,
} from './queries.ts';
import { removeSpentShots, shotIn } from './shots.ts';

const HANGS_AGAIN = 4;
const SHOT_MARGIN = 8;

export function moveEnemies(state: ForestState, input: ForestInput, dt: number, cx: number): void {
  for (const enemy of state.enemies) {
    enemy.t += dt;
    if (!enemy.alive) {
      lieBeaten(enemy, dt);
      continue;
    }
    if (enemy.def.kind === 'icicle') hangOrFall(state, enemy, dt, cx);
    else if (enemy.flyer) fly(enemy);
    else walk(state, enemy, dt);
    if (!enemy.alive) continue;
    meetPlayer(state, enemy, input);
    meetShots(state, enemy);
  }
  removeSpentShots(state);
}

function beat(enemy: ForestEnemy): void {
  enemy.alive = false;
  enemy.deadT = 0;
}

const restY = ({ y }: ForestEnemyDef, height: number): number => y * TILE + (TILE - height) / 2;

function lieBeaten(enemy: ForestEnemy, dt: number): void {
  enemy.deadT += dt;
  if (enemy.def.kind !== 'icicle' || enemy.deadT <= HANGS_AGAIN) return;
  enemy.alive = true;
  enemy.mode = 0;
  enemy.vy = 0;
  enemy.y = restY(enemy.def, enemy.h);
}

function hangOrFall(state: ForestState, icicle: ForestEnemy, dt: number, cx: number): void {
  const middle = centreX(icicle);
  const isBelow = Math.abs(cx - middle) < 1.2 * TILE && state.player.y > icicle.y;
  if (icicle.mode === 0 && isBelow) icicle.mode = 1;
  if (icicle.mode === 0) return;
  icicle.vy = Math.min(900, icicle.vy + 2050 * dt);
  icicle.y += icicle.vy * dt;
  const tip = icicle.y + icicle.h;
  if (!isSolid(state, cellOf(middle), cellOf(tip))) return;
  beat(icicle);
  emitEvent(state, 'pop', middle, tip);
}

function fly(enemy: ForestEnemy): void {
  const { def, t, w, h } = enemy;
  enemy.x = def.x * TILE + (TILE - w) / 2 + Math.sin(t * 1.3) * 1.4 * TILE;
  enemy.y = restY(def, h) + Math.sin(t * 2.2) * def.range * 0.8 * TILE;
  enemy.dir = Math.cos(t * 1.3) >= 0 ? 1 : -1;
}

function walk(state: ForestState, enemy: ForestEnemy, dt: number): void {
  const { def, w, dir } = enemy;
  if (!isWalker(def.kind)) return;
  const left = (def.x - def.range) * TILE;
  const right = (def.x + def.range + 1) * TILE - w;
  enemy.x += dir * FOREST_WALKERS[def.kind].speed * dt;
  const ahead = cellOf(dir > 0 ? enemy.x + w + 2 : enemy.x - 2);
  const feet = enemy.y + enemy.h;
  const below = cellOf(feet + 4);
  const canGoOn =
    enemy.x >= left &&
    enemy.x <= right &&
    (isSolid(state, ahead, below) || cellAt(state.level, ahead, below) === '=') &&
    !isBlocked(state, ahead, cellOf(feet - 4));
  if (canGoOn) return;
  enemy.x = clampValue(enemy.x, left, right);
  enemy.dir = -dir;
}

/** A player who comes down on an enemy beats it; any other touch hurts. */
function meetPlayer(state: ForestState, enemy: ForestEnemy, { jump }: ForestInput): void {
  const { player } = state;
  if (player.invuln > 0 || !boxesOverlap(player, enemy)) return;
  const isFromAbove = player.vy > 80 && player.y + player.h < enemy.y + 0.6 * enemy.h;
  if (!isFromAbove || enemy.def.kind === 'icicle') {
    hurtForestPlayer(state, centreX(enemy));
    return;
  }
  beat(enemy);
  player.vy = jump ? -580.5 : -430;
  player.y = enemy.y - player.h;
  shakeView(state, 0.18);
  emitEvent(state, 'stomp', centreX(enemy), enemy.y);
}

function meetShots(state: ForestState, enemy: ForestEnemy): void {
  if (!enemy.alive || !shotIn(state, enemy, SHOT_MARGIN)) return;
  beat(enemy);
  emitEvent(state, 'pop', centreX(enemy), enemy.y + enemy.h / 2);
}
