import type { Side } from './sides.ts';

/** Lengths are in units of the arena, times in seconds, speeds in units a second. */
export interface KeeperState {
  readonly side: Side;
  /** Where along its side the middle of the paddle is, and how fast it moves there. */
  t: number;
  vt: number;
  /** Goals let in. */
  conceded: number;
  /** Points left; at 0 the keeper is out. */
  score: number;
  alive: boolean;
  /** Time left of a turbo, and until the next one may start. */
  dash: number;
  cool: number;
  /** Time left of the visible effects of a hit and of a turbo. */
  hitFlash: number;
  kick: number;
  recoil: number;
  /** Set only in an online game. */
  kickCool: number;
  /** Whether it has a turbo at all. */
  canKick: boolean;
}

export interface BallState {
  readonly id: number;
  x: number;
  z: number;
  vx: number;
  vz: number;
  readonly color: number;
}

export type CrashEvent =
  | { readonly kind: 'spawn'; readonly ball: number }
  | { readonly kind: 'kick'; readonly side: Side; readonly x: number; readonly z: number }
  | { readonly kind: 'hit'; readonly side: Side; readonly x: number; readonly z: number }
  | { readonly kind: 'goal'; readonly side: Side; readonly ball: number }
  | { readonly kind: 'out'; readonly side: Side };

export interface CrashResult {
  /** Nobody in a draw. */
  readonly winner: Side | null;
  /** One keeper was left, or the time was up. */
  readonly reason: 'last' | 'time';
}

export interface CrashState {
  time: number;
  readonly roundSeconds: number;
  /** By side. */
  readonly keepers: readonly KeeperState[];
  /** In the order in which they came into play. */
  balls: BallState[];
  /** The id of the next ball. */
  nextBall: number;
  /** The game's time from which the next ball may come. */
  spawnAt: number;
  over: CrashResult | null;
  /** What happened in the last step. */
  events: CrashEvent[];
}

export interface CrashOptions {
  /** By side. */
  readonly scores?: readonly (number | undefined)[];
  /** The sides whose keepers have no turbo. */
  readonly noKickFor?: readonly Side[];
  readonly roundSeconds?: number;
}
