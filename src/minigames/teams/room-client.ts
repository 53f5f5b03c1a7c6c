import { asRecordList, isRecord } from '../../kit/storage.ts';
import { roomCode } from '../rooms/room-code.ts';
import {
  type ConnectFailure,
  fieldText,
  type RoomMessage,
  RoomSocket,
} from '../rooms/room-socket.ts';
import type { TeamCommand } from './commands.ts';
import type {
  RoomPlayer,
  TeamClientMessage,
  TeamRoom,
  TeamServiceMessage,
} from './room-messages.ts';
import type { TeamOptions } from './setup.ts';

export type TeamRoomEvent =
  | Exclude<TeamServiceMessage, { readonly t: 'room' }>
  | { readonly t: 'room'; readonly room: TeamRoom }
  | { readonly t: 'closed' };

const asPlayers = (value: unknown): RoomPlayer[] =>
  asRecordList(value).map(({ id, name, slot }) => ({
    id: fieldText(id),
    name: fieldText(name),
    slot: Number(slot) || 0,
  }));

const asOptions = (value: unknown): TeamOptions => (isRecord(value) ? (value as TeamOptions) : {});

/** A message of the service, with defaults for what is missing. */
function readEvent(message: RoomMessage): TeamRoomEvent | undefined {
  switch (message.t) {
    case 'welcome':
      return { t: 'welcome', id: fieldText(message.id), name: fieldText(message.name) };
    case 'room': {
      const { code, game, host, players, max, opts, phase } = message;
      const room = {
        code: fieldText(code),
        host: fieldText(host),
        players: asPlayers(players),
        max: Number(max) || 0,
        opts: asOptions(opts),
        phase: fieldText(phase),
        ...(game !== undefined && { game: fieldText(game) }),
      };
      return { t: 'room', room };
    }
    case 'start': {
      const { seed, round, opts, players } = message;
      return {
        t: 'start',
        seed: Number(seed),
        round: Number(round),
        opts: asOptions(opts),
        players: asPlayers(players),
      };
    }
    case 'ready': {
      const ids = Array.isArray(message.ids) ? message.ids.map(fieldText) : [];
      return { t: 'ready', round: Number(message.round), ids };
    }
    case 'round': {
      const subs = isRecord(message.subs) ? message.subs : {};
      return { t: 'round', round: Number(message.round), subs };
    }
    case 'signal':
      return { t: 'signal', from: fieldText(message.from), data: fieldText(message.data) };
    case 'error':
      return { t: 'error', msg: fieldText(message.msg) };
    case 'left':
      return { t: 'left' };
    default:
      return undefined;
  }
}

/** A device's side of a team room. It carries seeds, settings and programs; the game is played here. */
export class TeamRoomClient {
  /** The player's own id, once the service has said welcome. */
  me = '';
  myName = '';
  room: TeamRoom | undefined;
  readonly #listeners = new Set<(event: TeamRoomEvent) => void>();
  readonly #socket = new RoomSocket('/ws/teams', {
    hear: (message) => this.#hear(message),
    closed: () => this.emit({ t: 'closed' }),
  });

  /** Gives the function that ends the subscription. */
  on(listener: (event: TeamRoomEvent) => void): () => void {
    this.#listeners.add(listener);
    return () => this.#listeners.delete(listener);
  }

  emit(event: TeamRoomEvent): void {
    for (const listener of [...this.#listeners]) listener(event);
  }

  #hear(message: RoomMessage): void {
    const event = readEvent(message);
    if (!event) return;
    if (event.t === 'welcome') {
      this.me = event.id;
      this.myName = event.name;
    }
    if (event.t === 'room') this.room = event.room;
    if (event.t === 'left') this.room = undefined;
    if (event.t === 'start' && this.room) {
      const { opts, players } = event;
      this.room = { ...this.room, phase: 'playing', opts, players };
    }
    this.emit(event);
  }

  get isHost(): boolean {
    return this.room !== undefined && this.room.host === this.me;
  }

  connect(): Promise<ConnectFailure | undefined> {
    return this.#socket.connect();
  }

  /** Whether the message went out. */
  send(message: TeamClientMessage): boolean {
    return this.#socket.send({ ...message });
  }

  create(game: string, opts: TeamOptions): boolean {
    return this.send({ t: 'create', game, opts });
  }

  /** `game` lets the service refuse the code of a room for another game. */
  join(code: string, game?: string): boolean {
    return this.send({ t: 'join', code: roomCode(code), ...(game && { game }) });
  }

  setOpts(opts: TeamOptions): boolean {
    return this.send({ t: 'opts', opts });
  }

  start(): boolean {
    return this.send({ t: 'start' });
  }

  again(): boolean {
    return this.send({ t: 'again' });
  }

  lobby(): boolean {
    return this.send({ t: 'lobby' });
  }

  submit(round: number, data: readonly TeamCommand[]): boolean {
    return this.send({ t: 'submit', round, data });
  }

  force(): boolean {
    return this.send({ t: 'force' });
  }

  signal(data: string): boolean {
    return this.send({ t: 'signal', data });
  }

  leave(): void {
    this.send({ t: 'leave' });
    this.room = undefined;
  }

  close(): void {
    this.#socket.close();
  }
}
