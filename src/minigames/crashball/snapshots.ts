/**
 * The game as the service tells it, some twenty times a second, and how it is drawn between two such
 * moments: a little in the past, so that there is always a next one to go to.
 */
import { clampValue } from '../../kit/clamp-number.ts';
import { isRecord } from '../../kit/storage.ts';
import type { RoomMessage } from '../rooms/room-socket.ts';
import {
  BALL_ROW_LENGTH,
  type BallRow,
  type CrashSnapshot,
  KEEPER_ROW_LENGTH,
  type KeeperRow,
} from './room-messages.ts';
import { isSide, SIDES } from './sides.ts';
import type { BallState, CrashEvent, CrashResult, CrashState } from './state.ts';

export interface HeardSnapshot extends CrashSnapshot {
  /** When it came, in milliseconds of `performance.now()`. */
  readonly at: number;
}

const DRAWN_LATE_MS = 80;

const isRow = (value: unknown, length: number): value is readonly number[] =>
  Array.isArray(value) && value.length >= length && value.every(Number.isFinite);

const areRows = (value: unknown, length: number): value is readonly (readonly number[])[] =>
  Array.isArray(value) && value.every((row) => isRow(row, length));

const readResult = (value: unknown): CrashResult | null =>
  isRecord(value)
    ? {
        winner: isSide(value.winner) ? value.winner : null,
        reason: value.reason === 'time' ? 'time' : 'last',
      }
    : null;

/** A moment as the service sent it; nothing if it is incomplete. */
export function readSnapshot(message: RoomMessage, at: number): HeardSnapshot | undefined {
  const { time, k, b, over } = message;
  if (!areRows(k, KEEPER_ROW_LENGTH) || k.length < SIDES.length) return undefined;
  if (!areRows(b, BALL_ROW_LENGTH)) return undefined;
  return { at, time: Number(time) || 0, k, b, over: readResult(over) };
}

export const readEvents = ({ events }: RoomMessage): CrashEvent[] =>
  Array.isArray(events) ? events.filter((event): event is CrashEvent => isRecord(event)) : [];

const between = (from: number, to: number, share: number) => from + (to - from) * share;

/** The two moments around the one to draw, and how far it lies on the way to the newer. */
function momentsAround(snaps: readonly HeardSnapshot[], drawnAt: number) {
  const older = snaps.findLast(({ at }) => at <= drawnAt) ?? snaps[0]!;
  const newer = snaps.find(({ at }) => at >= drawnAt) ?? snaps.at(-1)!;
  const share =
    older === newer ? 1 : clampValue((drawnAt - older.at) / Math.max(1, newer.at - older.at), 0, 1);
  return { older, newer, share };
}

/** Brings a game to how it was shortly before `now`, and gives the newer moment it was drawn from. */
export function drawSnapshots(
  state: CrashState,
  snaps: readonly HeardSnapshot[],
  now: number,
): HeardSnapshot {
  const { older, newer, share } = momentsAround(snaps, now - DRAWN_LATE_MS);
  state.time = between(older.time, newer.time, share);
  state.over = newer.over;
  for (const keeper of state.keepers) {
    const [before, after] = [older.k[keeper.side]!, newer.k[keeper.side]!];
    Object.assign(keeper, readKeeper(after), { t: between(before[0]!, after[0]!, share) });
  }
  const ahead = (now - newer.at) / 1000;
  state.balls = newer.b.map((row) => {
    const ball = readBall(row);
    const before = older.b.find(([id]) => id === ball.id);
    // One that has just come flies on by itself.
    if (!before) return { ...ball, x: ball.x + ball.vx * ahead, z: ball.z + ball.vz * ahead };
    return {
      ...ball,
      x: between(before[1]!, ball.x, share),
      z: between(before[2]!, ball.z, share),
    };
  });
  return newer;
}

function readKeeper(row: KeeperRow) {
  const [, vt, score, conceded, alive, kick, kickCool, hitFlash, canKick, recoil = 0] = row;
  return {
    vt,
    score,
    conceded,
    alive: alive === 1,
    kick,
    kickCool,
    hitFlash,
    canKick: canKick === 1,
    recoil,
  };
}

function readBall(row: BallRow): BallState {
  const [id, x, z, vx, vz, color] = row as [number, number, number, number, number, number];
  return { id, x, z, vx, vz, color };
}
