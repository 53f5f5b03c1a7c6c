/**
 * The line to a room of the web service: one text frame a message, each a JSON object whose `t`
 * names its type. The first message says who is playing; the service's answer opens the line.
 */
import { SERVICE_BASE_URL } from '../../account/service-call.ts';
import { sessionAuth } from '../../account/session.ts';
import { isRecord } from '../../kit/storage.ts';

export interface RoomMessage {
  readonly t: string;
  readonly [field: string]: unknown;
}

/** A field of a message as text; empty if it is missing. */
export const fieldText = (value: unknown): string =>
  value === undefined || value === null ? '' : `${value}`;

/** Nobody is signed in; the service can't be reached; it doesn't know the account. */
export type ConnectFailure = 'login' | 'connect' | 'auth';

/** A child doesn't wait longer for the service. */
const CONNECT_LIMIT_MS = 10_000;

const socketUrl = (path: string): string => `${SERVICE_BASE_URL.replace(/^http/, 'ws')}${path}`;

function readMessage(data: unknown): RoomMessage | undefined {
  try {
    const message: unknown = JSON.parse(`${data}`);
    if (isRecord(message) && typeof message.t === 'string') return message as RoomMessage;
  } catch {
    // Not JSON, so not from the service.
  }
  return undefined;
}

interface Listener {
  hear(message: RoomMessage): void;
  closed(): void;
}

export class RoomSocket {
  readonly #path: string;
  readonly #listener: Listener;
  #socket: WebSocket | undefined;

  constructor(path: string, listener: Listener) {
    this.#path = path;
    this.#listener = listener;
  }

  /** Gives what went wrong, or nothing once the service has said welcome. */
  connect(): Promise<ConnectFailure | undefined> {
    const auth = sessionAuth();
    if (!auth) return Promise.resolve('login');
    let socket: WebSocket;
    try {
      socket = new WebSocket(socketUrl(this.#path));
    } catch {
      return Promise.resolve('connect');
    }
    this.#socket = socket;

    return new Promise((settle) => {
      const giveUp = setTimeout(() => {
        settle('connect');
        socket.close();
      }, CONNECT_LIMIT_MS);
      const end = (failure?: ConnectFailure) => {
        clearTimeout(giveUp);
        settle(failure);
      };
      socket.onopen = () => this.send({ t: 'hello', auth });
      socket.onerror = () => end('connect');
      socket.onclose = () => {
        end('connect');
        if (this.#socket === socket) this.#socket = undefined;
        this.#listener.closed();
      };
      socket.onmessage = ({ data }) => {
        const message = readMessage(data);
        if (!message) return;
        this.#listener.hear(message);
        if (message.t === 'welcome') end();
        if (message.t === 'error' && message.msg === 'auth') end('auth');
      };
    });
  }

  /** Whether the message went out; nothing is queued while the line is closed. */
  send(message: RoomMessage): boolean {
    if (this.#socket?.readyState !== WebSocket.OPEN) return false;
    this.#socket.send(JSON.stringify(message));
    return true;
  }

  close(): void {
    this.#socket?.close();
    this.#socket = undefined;
  }
}
