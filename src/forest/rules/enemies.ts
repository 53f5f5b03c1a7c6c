import { clampValue } from '../../kit/clamp-number.ts';
import {
  type ForestEnemyDef,
  type ForestEnemyKind,
  TILE,
  type WalkerKind,
} from '../levels/level.ts';
import type { ForestEnemy, ForestInput, ForestState } from '../state.ts';
import { emitEvent, shakeView } from './events.ts';
import { hurtForestPlayer } from './hurt.ts';
import { boxesOverlap, cellAt, cellOf, centreX, isBlocked, isSolid } from './queries.ts';
import { removeSpentShots, shotIn } from './shots.ts';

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

/** An icicle falls when the player is this close to the place below it. */
const ICICLE_REACH = 1.2 * TILE;
/** How long a broken icicle takes to hang there again. */
const ICICLE_RETURN_SECONDS = 4;
/** How long a beaten enemy still lies there to be seen. */
export const FLAT_SECONDS = 0.3;
/** How fast the player leaves an enemy it has jumped on; faster while Jump is held. */
const STOMP_BOUNCE = { usual: 430, held: 580.5 } as const;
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
  if (enemy.def.kind !== 'icicle' || enemy.deadT <= ICICLE_RETURN_SECONDS) return;
  enemy.alive = true;
  enemy.mode = 0;
  enemy.vy = 0;
  enemy.y = restY(enemy.def, enemy.h);
}

function hangOrFall(state: ForestState, icicle: ForestEnemy, dt: number, cx: number): void {
  const middle = centreX(icicle);
  const isBelow = Math.abs(cx - middle) < ICICLE_REACH && state.player.y > icicle.y;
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
  player.vy = -STOMP_BOUNCE[jump ? 'held' : 'usual'];
  player.y = enemy.y - player.h;
  shakeView(state, 0.18);
  emitEvent(state, 'stomp', centreX(enemy), enemy.y);
}

function meetShots(state: ForestState, enemy: ForestEnemy): void {
  if (!enemy.alive || !shotIn(state, enemy, SHOT_MARGIN)) return;
  beat(enemy);
  emitEvent(state, 'pop', centreX(enemy), enemy.y + enemy.h / 2);
}
