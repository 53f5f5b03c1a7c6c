import { clampValue } from '../../kit/clamp-number.ts';
import { isRecord } from '../../kit/storage.ts';
import { roomCode } from '../rooms/room-code.ts';
import {
  type ConnectFailure,
  fieldText,
  type RoomMessage,
  RoomSocket,
} from '../rooms/room-socket.ts';
import type { CrashBallRoom, CrashClientMessage, CrashRoomPlayer } from './room-messages.ts';
import {
  createCrashState,
  FIRST_BALL_AT,
  KEEPER_RANGE,
  KEEPER_SPEED,
  spawnAtAfter,
} from './rules.ts';
import {
  type CrashChallenge,
  type CrashDifficulty,
  isChallenge,
  isDifficulty,
} from './settings.ts';
import { isSide, type Side } from './sides.ts';
import { drawSnapshots, type HeardSnapshot, readEvents, readSnapshot } from './snapshots.ts';
import type { CrashEvent, CrashState } from './state.ts';

export type CrashNetEvent =
  | { readonly t: 'welcome'; readonly id: string; readonly name: string }
  /** `isStart`: with it a game begins. */
  | { readonly t: 'room'; readonly room: CrashBallRoom; readonly isStart: boolean }
  | { readonly t: 'events'; readonly events: readonly CrashEvent[] }
  | { readonly t: 'error'; readonly msg: string }
  | { readonly t: 'left' }
  | { readonly t: 'closed' };

const SNAPSHOTS_KEPT = 4;
/** How much faster the player's own keeper is drawn while its turbo is held. */
const DASH_AHEAD = 1.9;
/** The share of its error that the player's own keeper loses in a second. */
const PULL = 4;

function readPlayer(value: unknown): CrashRoomPlayer | undefined {
  if (!isRecord(value) || !isSide(value.side)) return undefined;
  return { id: fieldText(value.id), name: fieldText(value.name), side: value.side };
}

/** A room as the service describes it; nothing if one of its players has no valid side. */
function readRoom(message: RoomMessage): CrashBallRoom | undefined {
  const { code, host, players, started, diff, challenge } = message;
  if (!Array.isArray(players)) return undefined;
  const seated = players.map(readPlayer);
  if (!seated.every((player) => player !== undefined)) return undefined;
  return {
    code: fieldText(code),
    host: fieldText(host),
    players: seated,
    started: started === true,
    diff: isDifficulty(diff) ? diff : 'normal',
    challenge: isChallenge(challenge) ? challenge : 'trophy',
  };
}

/**
 * A device's end of a crash ball room. The service plays the game and this draws what it reports.
 * Only the player's own keeper moves ahead of the reports, to answer the keys at once.
 */
export class CrashBallNet {
  /** The player's own id, once the service has said welcome. */
  me = '';
  mySide: Side = 0;
  room: CrashBallRoom | undefined;
  /** The game as it is drawn, always the same record. */
  readonly state: CrashState = createCrashState();
  #snaps: readonly HeardSnapshot[] = [];
  #lastInput = '';
  /** Where the player's own keeper is, as far as this device knows. */
  #predicted = 0;
  readonly #listeners = new Set<(event: CrashNetEvent) => void>();
  readonly #socket = new RoomSocket('/ws/crashball', {
    hear: (message) => this.#hear(message),
    closed: () => this.emit({ t: 'closed' }),
  });

  /** Gives the function that ends the subscription. */
  on(listener: (event: CrashNetEvent) => void): () => void {
    this.#listeners.add(listener);
    return () => this.#listeners.delete(listener);
  }

  emit(event: CrashNetEvent): void {
    for (const listener of [...this.#listeners]) listener(event);
  }

  get isHost(): boolean {
    return this.room !== undefined && this.room.host === this.me;
  }

  #hear(message: RoomMessage): void {
    switch (message.t) {
      case 'welcome':
        this.me = fieldText(message.id);
        this.emit({ t: 'welcome', id: this.me, name: fieldText(message.name) });
        return;
      case 'room':
        this.#hearRoom(message);
        return;
      case 'state':
        this.#hearState(message);
        return;
      case 'error':
        this.emit({ t: 'error', msg: fieldText(message.msg) });
        return;
      case 'left':
        this.#forgetRoom();
        this.emit({ t: 'left' });
        return;
    }
  }

  #hearRoom(message: RoomMessage): void {
    const room = readRoom(message);
    if (!room) return;
    // This message also comes when somebody joins or leaves during a game.
    const isStart = room.started && !this.room?.started;
    this.room = room;
    this.mySide = room.players.find(({ id }) => id === this.me)?.side ?? this.mySide;
    if (isStart) {
      this.#snaps = [];
      this.#predicted = 0;
      this.state.over = null;
      this.state.spawnAt = FIRST_BALL_AT;
    }
    this.emit({ t: 'room', room, isStart });
  }

  #hearState(message: RoomMessage): void {
    const snapshot = readSnapshot(message, performance.now());
    if (!snapshot) return;
    this.#snaps = [...this.#snaps, snapshot].slice(-SNAPSHOTS_KEPT);
    const events = readEvents(message);
    for (const event of events) {
      const { spawnAt } = this.state;
      this.state.spawnAt = spawnAtAfter(event, { spawnAt, time: snapshot.time });
    }
    if (events.length > 0) this.emit({ t: 'events', events });
  }

  #forgetRoom(): void {
    this.room = undefined;
    // Another room has heard nothing yet.
    this.#lastInput = '';
  }

  connect(): Promise<ConnectFailure | undefined> {
    return this.#socket.connect();
  }

  /** Whether the message went out. */
  send(message: CrashClientMessage): boolean {
    return this.#socket.send({ ...message });
  }

  create(diff: CrashDifficulty, challenge: CrashChallenge): void {
    this.send({ t: 'create', diff, challenge });
  }

  join(code: string): void {
    this.send({ t: 'join', code: roomCode(code) });
  }

  settings(diff: CrashDifficulty, challenge: CrashChallenge): void {
    this.send({ t: 'settings', diff, challenge });
  }

  start(): void {
    this.send({ t: 'start' });
  }

  again(): void {
    this.send({ t: 'again' });
  }

  leave(): void {
    this.send({ t: 'leave' });
    this.#forgetRoom();
  }

  close(): void {
    this.#socket.close();
  }

  /** Tells the service what the player's keeper does: every kick, and all that changes. */
  input(dir: number, kick: boolean, dash: boolean): void {
    const now = `${dir}${dash ? 'd' : ''}`;
    if (!kick && now === this.#lastInput) return;
    if (this.send({ t: 'input', dir, kick, dash })) this.#lastInput = now;
  }

  /** The game as it is to be drawn in this frame of `dt` seconds, with the keys held now. */
  render(dt: number, dir: number, dash: boolean): CrashState {
    const { state } = this;
    if (this.#snaps.length === 0) return state;
    const newer = drawSnapshots(state, this.#snaps, performance.now());
    const own = state.keepers[this.mySide]!;
    if (!own.alive || state.over) return state;
    const speed = dir * KEEPER_SPEED * (dash && own.canKick ? DASH_AHEAD : 1);
    const ahead = clampValue(this.#predicted + speed * dt, -KEEPER_RANGE, KEEPER_RANGE);
    const told = newer.k[this.mySide]![0]!;
    this.#predicted = ahead + (told - ahead) * Math.min(1, PULL * dt);
    own.t = this.#predicted;
    own.vt = speed;
    return state;
  }
}
