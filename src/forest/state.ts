import {
  type Cell,
  type ForestEnemyDef,
  type ForestLevel,
  type ForestMoverDef,
  TILE,
} from './levels/level.ts';
import { FIRST_THROW_SECONDS } from './rules/boss.ts';
import { FLYER_SIZE, FOREST_FLYER_KINDS, FOREST_WALKERS, isWalker } from './rules/enemies.ts';
import { updateMovers } from './rules/moving-platforms.ts';
import { groundRow } from './rules/queries.ts';

/** What the player starts with; it never has more hearts. */
export const MOST_HEARTS = 3;
const START_AMMO = 3;
const PLAYER_WIDTH = 28;
export const PLAYER_HEIGHT = 60;

/** All places are in pixels, y growing downwards; speeds in pixels a second, times in seconds. */
export interface Box {
  x: number;
  y: number;
  w: number;
  h: number;
}

export interface ForestPlayer extends Box {
  vx: number;
  vy: number;
  onGround: boolean;
  /** 1 right, -1 left. */
  facing: number;
  /** Time left in which a jump still counts after walking off an edge. */
  coyote: number;
  /** Time left in which a press of Jump waits for the ground. */
  jumpBuf: number;
  /** Letting go of Jump still cuts this jump short. */
  jumpHeld: boolean;
  climbing: boolean;
  inWater: boolean;
  onIce: boolean;
  onMud: boolean;
  /** Grows with the distance walked, and moves the legs. */
  walkPhase: number;
  landTimer: number;
  /** How hard the last landing was, 0.3 to 1. */
  landImpact: number;
  invuln: number;
  hearts: number;
  ammo: number;
  hasKey: boolean;
  skid: number;
  bump: number;
  /** How long it has been running; more makes it faster. */
  runHold: number;
  fireCooldown: number;
  wasFire: boolean;
  wasJump: boolean;
}

export interface ForestEnemy extends Box {
  readonly def: ForestEnemyDef;
  readonly flyer: boolean;
  dir: number;
  alive: boolean;
  /** Time since it was beaten. */
  deadT: number;
  t: number;
  /** Icicles: 0 hangs, 1 falls. */
  mode: number;
  vy: number;
}

export interface ForestMover extends Box {
  readonly def: ForestMoverDef;
  /** How far it moved in the last step. */
  dx: number;
  dy: number;
}

export interface ForestBoss extends Box {
  hp: number;
  /** Shots taken since the last question. */
  hits: number;
  dir: number;
  t: number;
  /** Time until its next throw. */
  throwT: number;
  mode: 'attack' | 'stun' | 'dead';
  /** How long the player has had nothing left to shoot with. */
  dryT: number;
  readonly minX: number;
  readonly maxX: number;
}

/** Its place is its centre. */
export interface ForestShot {
  x: number;
  y: number;
  vx: number;
  vy: number;
  life: number;
  /** Thrown by the boss. */
  readonly hostile: boolean;
}

/** The buttons held during a step. */
export interface ForestInput {
  left: boolean;
  right: boolean;
  up: boolean;
  down: boolean;
  jump: boolean;
  fire: boolean;
}

export type ForestEventKind =
  | 'jump'
  | 'land'
  | 'splash'
  | 'skid'
  | 'dust'
  | 'bump'
  | 'bounce'
  | 'hurt'
  | 'dead'
  | 'coin'
  | 'gem'
  | 'ammo'
  | 'key'
  | 'door'
  | 'gate'
  | 'gateOpen'
  | 'checkpoint'
  | 'shoot'
  | 'stomp'
  | 'pop'
  | 'bossHit'
  | 'bossStun'
  | 'bossDead'
  | 'win';

/** What happened in a step, for effects and sounds. */
export interface ForestEvent {
  readonly kind: ForestEventKind;
  readonly x: number;
  readonly y: number;
}

/** `gate` and `boss` wait for an answer; `win` and `dead` are final. */
export type ForestStatus = 'play' | 'gate' | 'boss' | 'win' | 'dead';

/** One attempt at a level. */
export interface ForestState {
  readonly level: ForestLevel;
  time: number;
  readonly player: ForestPlayer;
  readonly enemies: ForestEnemy[];
  readonly movers: ForestMover[];
  shots: ForestShot[];
  readonly boss?: ForestBoss;
  /** Cells whose pickup is taken, as row × width + column. */
  readonly collected: Set<number>;
  /** By their place in the level's list. */
  readonly gatesOpen: Set<number>;
  doorOpen: boolean;
  status: ForestStatus;
  /** The gate whose question is open, or -1. */
  pendingGate: number;
  coins: number;
  gems: number;
  wrong: number;
  /** Where the player comes back after a fall. */
  checkpoint: Cell;
  /** The events of the last step; the next step empties the list in place. */
  readonly events: ForestEvent[];
  /** How long the view still shakes. */
  shake: number;
  /** The sign or owl beside the player, or -1. */
  nearSign: number;
}

const newPlayer = (x: number, y: number): ForestPlayer => ({
  ...{ x, y, w: PLAYER_WIDTH, h: PLAYER_HEIGHT, vx: 0, vy: 0, onGround: false, facing: 1 },
  ...{ coyote: 0, jumpBuf: 0, jumpHeld: false, climbing: false },
  ...{ inWater: false, onIce: false, onMud: false },
  ...{ walkPhase: 0, landTimer: 0, landImpact: 0, invuln: 0, skid: 0, bump: 0, runHold: 0 },
  ...{
    hearts: MOST_HEARTS,
    ammo: START_AMMO,
    hasKey: false,
    fireCooldown: 0,
    wasFire: false,
    wasJump: false,
  },
});

function newEnemy(def: ForestEnemyDef): ForestEnemy {
  const walker = isWalker(def.kind) ? FOREST_WALKERS[def.kind] : undefined;
  const { w, h } = walker ?? FLYER_SIZE;
  return {
    def,
    flyer: FOREST_FLYER_KINDS.includes(def.kind),
    x: def.x * TILE + (TILE - w) / 2,
    // Walkers stand on the ground's row, all others are in the middle of theirs.
    y: def.y * TILE + (walker ? -h : (TILE - h) / 2),
    ...{ w, h, dir: -1, alive: true, deadT: 0, t: 0, mode: 0, vy: 0 },
  };
}

const newMover = (def: ForestMoverDef): ForestMover => ({
  ...{ def, x: def.x * TILE, y: def.y * TILE, w: def.w * TILE, h: 14, dx: 0, dy: 0 },
});

function newBoss(level: ForestLevel): ForestBoss | undefined {
  if (!level.boss) return undefined;
  const { x, slots } = level.boss;
  const [w, h] = [2.4 * TILE, 2.6 * TILE];
  return {
    ...{ x: x * TILE, y: groundRow(level, x) * TILE - h, w, h },
    ...{
      hp: slots.length,
      hits: 0,
      dir: -1,
      t: 0,
      throwT: FIRST_THROW_SECONDS,
      mode: 'attack',
      dryT: 0,
    },
    minX: (x - 13) * TILE,
    // There its right side touches the arena's wall.
    maxX: (x + 0.6) * TILE,
  };
}

/** A fresh attempt at a level. */
export function createForestState(level: ForestLevel): ForestState {
  const x = level.start.x * TILE + 10;
  const y = (level.start.y + 1) * TILE - PLAYER_HEIGHT;
  const state: ForestState = {
    ...{ level, time: 0, status: 'play', player: newPlayer(x, y) },
    enemies: level.enemies.map(newEnemy),
    movers: level.movers.map(newMover),
    ...{ shots: [], boss: newBoss(level) },
    ...{ collected: new Set(), gatesOpen: new Set(), doorOpen: false, pendingGate: -1 },
    ...{ coins: 0, gems: 0, wrong: 0 },
    ...{ checkpoint: { x, y }, events: [], shake: 0, nearSign: -1 },
  };
  updateMovers(state);
  return state;
}

export const restartForest = ({ level }: ForestState): ForestState => createForestState(level);
