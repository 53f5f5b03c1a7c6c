/** What devices and the service say to each other on /ws/crashball. */
import type { CrashChallenge, CrashDifficulty } from './settings.ts';
import type { Side } from './sides.ts';
import type { BallState, CrashEvent, CrashResult, KeeperState } from './state.ts';

export interface CrashSettings {
  readonly diff: CrashDifficulty;
  readonly challenge: CrashChallenge;
}

export interface CrashRoomPlayer {
  readonly id: string;
  readonly name: string;
  readonly side: Side;
}

export interface CrashBallRoom extends CrashSettings {
  readonly code: string;
  /** The id of the player who starts the games. */
  readonly host: string;
  readonly players: readonly CrashRoomPlayer[];
  /** Whether a game is running. */
  readonly started: boolean;
}

export type CrashClientMessage =
  | ({ readonly t: 'create' } & CrashSettings)
  | { readonly t: 'join'; readonly code: string }
  | ({ readonly t: 'settings' } & CrashSettings)
  | { readonly t: 'start' | 'again' | 'leave' }
  | { readonly t: 'input'; readonly dir: number; readonly kick: boolean; readonly dash: boolean };

/**
 * t, vt, score, conceded, alive, kick, cool, hitFlash, canKick, recoil: the last one may be missing.
 */
export type KeeperRow = readonly number[];
/** id, x, z, vx, vz, color. */
export type BallRow = readonly number[];
export const KEEPER_ROW_LENGTH = 9;
export const BALL_ROW_LENGTH = 6;

/** The game at one moment, as the service sends it. */
export interface CrashSnapshot {
  readonly time: number;
  /** By side. */
  readonly k: readonly KeeperRow[];
  readonly b: readonly BallRow[];
  readonly over: CrashResult | null;
}

export type CrashStateMessage = { readonly t: 'state' } & CrashSnapshot & {
    readonly events: readonly CrashEvent[];
  };

/** Three decimals: no eye sees more. */
const short = (value: number): number => Math.round(value * 1000) / 1000;

export const keeperRow = (keeper: KeeperState): KeeperRow => [
  short(keeper.t),
  short(keeper.vt),
  keeper.score,
  keeper.conceded,
  Number(keeper.alive),
  short(keeper.kick),
  short(keeper.cool),
  short(keeper.hitFlash),
  Number(keeper.canKick),
  short(keeper.recoil),
];

export const ballRow = ({ id, x, z, vx, vz, color }: BallState): BallRow => [
  id,
  short(x),
  short(z),
  short(vx),
  short(vz),
  color,
];
