/** A child connected to the service. Rooms speak to it through `send` alone. */
export interface Member {
  readonly id: string;
  readonly name: string;
  /** A `fleeting` message is dropped while much is still to be sent: a newer one will follow. */
  send(text: string, fleeting?: boolean): void;
}

export interface Heard {
  readonly t: string;
  readonly [field: string]: unknown;
}

/** What every room has: its members in the order in which they came, the first being the host. */
export abstract class Room {
  protected members: Member[] = [];
  /** When somebody last said something here. */
  lastHeard = performance.now();

  constructor(readonly code: string) {}

  /** Why a child can't come in now. */
  protected abstract refusal(asked: Heard): string | undefined;
  /** The room as its members see it. */
  protected abstract described(): object;
  /** Somebody has come who wasn't here; the others hear of it next. */
  protected onSeated(_member: Member): void {}
  abstract hear(member: Member, message: Heard): void;
  /** Somebody has left; others are still there. */
  protected abstract onLeft(member: Member): void;

  get isEmpty(): boolean {
    return this.members.length === 0;
  }

  protected isHost(member: Member): boolean {
    return this.members[0] === member;
  }

  /** Seats a child, or moves its seat here from another page; returns why it can't come in. */
  join(member: Member, asked: Heard): string | undefined {
    const seat = this.members.findIndex(({ id }) => id === member.id);
    const refusal = this.refusal(asked);
    if (refusal && !(refusal === 'room-full' && seat !== -1)) return refusal;
    if (seat === -1) {
      this.onSeated(member);
      this.members.push(member);
    } else this.members[seat] = member;
    this.lastHeard = performance.now();
    this.tellRoom();
    return undefined;
  }

  /** Does nothing for a page whose seat has moved to another one. */
  leave(member: Member): void {
    if (!this.members.includes(member)) return;
    this.members = this.members.filter((other) => other !== member);
    if (this.isEmpty) return;
    this.tellRoom();
    this.onLeft(member);
  }

  tell(message: object, fleeting = false): void {
    const text = JSON.stringify(message);
    for (const member of this.members) member.send(text, fleeting);
  }

  protected tellRoom(): void {
    this.tell({ t: 'room', code: this.code, host: this.members[0]?.id, ...this.described() });
  }

  /** Closes the room; returns those who were in it. */
  close(): Member[] {
    this.tell({ t: 'error', msg: 'room-expired' });
    this.tell({ t: 'left' });
    return this.members.splice(0);
  }
}
