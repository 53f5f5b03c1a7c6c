import { randomInt } from 'node:crypto';
import { foldKeyboard } from '../clean-text.ts';
import type { Attempts } from '../rate-limits.ts';
import type { Heard, Member, Room } from './room-base.ts';

/** Without vowels, so that no code is a word, and without characters that look like others. */
const CODE_LETTERS = 'BCDFGHJKMNPQRTVWXYZ2346789';
const CODE_LENGTH = 4;

/** A room in which nobody does anything for this long is closed. */
const IDLE_MS = 30 * 60_000;
const SWEPT_EVERY_MS = 60_000;

const say = (member: Member, message: object): void => member.send(JSON.stringify(message));

/** All rooms of one kind, and who is in which. They live in memory: a restart ends the games. */
export class Rooms {
  readonly #rooms = new Map<string, Room>();
  /** By account: a child sits in one room, whatever pages it has open. */
  readonly #seats = new Map<string, { member: Member; room: Room }>();
  readonly #sweeper = setInterval(() => this.#closeIdle(), SWEPT_EVERY_MS).unref();

  constructor(
    readonly attempts: Attempts,
    /** Makes the room that was asked for; nothing where that makes no sense. */
    readonly open: (code: string, asked: Heard) => Room | undefined,
  ) {}

  hear(member: Member, message: Heard): void {
    if (message.t === 'create') this.#create(member, message);
    else if (message.t === 'join') this.#join(member, message);
    else if (message.t === 'leave') this.leave(member);
    else {
      const seat = this.#seatOf(member);
      if (!seat) return;
      seat.room.lastHeard = performance.now();
      seat.room.hear(member, message);
    }
  }

  #seatOf(member: Member) {
    const seat = this.#seats.get(member.id);
    return seat?.member === member ? seat : undefined;
  }

  #create(member: Member, asked: Heard): void {
    const room = this.open(this.#freeCode(), asked);
    if (!room) return;
    this.#rooms.set(room.code, room);
    this.#sit(member, room, asked);
  }

  #freeCode(): string {
    for (;;) {
      const letters = Array.from(
        { length: CODE_LENGTH },
        () => CODE_LETTERS[randomInt(CODE_LETTERS.length)],
      );
      const code = letters.join('');
      if (!this.#rooms.has(code)) return code;
    }
  }

  #join(member: Member, asked: Heard): void {
    if (typeof asked.code !== 'string') return;
    // Strangers must not find children by trying codes: beyond the limit, none is right.
    const isSpent = this.attempts.isSpent('code', member.id);
    const room = isSpent
      ? undefined
      : this.#rooms.get(foldKeyboard(asked.code).trim().toUpperCase());
    const refusal = room ? this.#sit(member, room, asked) : 'no-room';
    if (refusal === 'no-room' && !isSpent) this.attempts.count('code', member.id);
    if (refusal) say(member, { t: 'error', msg: refusal });
  }

  /** Takes a seat and leaves the old one; returns why it can't. */
  #sit(member: Member, room: Room, asked: Heard): string | undefined {
    const old = this.#seats.get(member.id);
    const refusal = room.join(member, asked);
    if (refusal) return refusal;
    this.#seats.set(member.id, { member, room });
    if (old) {
      if (old.room !== room) this.#vacate(old.member, old.room);
      if (old.member !== member) say(old.member, { t: 'left' });
    }
    return undefined;
  }

  #vacate(member: Member, room: Room): void {
    room.leave(member);
    if (room.isEmpty) this.#rooms.delete(room.code);
  }

  leave(member: Member): void {
    const seat = this.#seatOf(member);
    if (!seat) return;
    this.#seats.delete(member.id);
    this.#vacate(member, seat.room);
    say(member, { t: 'left' });
  }

  #closeIdle(): void {
    for (const room of this.#rooms.values()) {
      if (performance.now() - room.lastHeard < IDLE_MS) continue;
      this.#rooms.delete(room.code);
      for (const { id } of room.close()) this.#seats.delete(id);
    }
  }

  end(): void {
    clearInterval(this.#sweeper);
  }
}
