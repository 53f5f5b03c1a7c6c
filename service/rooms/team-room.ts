import { randomInt } from 'node:crypto';
import { sanitizeProgram, type TeamCommand } from '../../src/minigames/teams/commands.ts';
import { TEAM_SETUPS } from '../../src/minigames/teams/online-games.ts';
import { TEAM_SIGNALS, type TeamServiceMessage } from '../../src/minigames/teams/room-messages.ts';
import type { TeamOptions, TeamSetup } from '../../src/minigames/teams/setup.ts';
import { type Heard, type Member, Room } from './room-base.ts';

const LAST_SEED = 2147483646;

/** The current settings, changed to those that were sent, where the game offers them. */
function takeOptions(setup: TeamSetup, now: TeamOptions, sent: unknown): TeamOptions {
  if (typeof sent !== 'object' || sent === null) return now;
  const taken = setup.options.flatMap(({ key, values }) => {
    const wanted = (sent as Record<string, unknown>)[key];
    const value = values.find(({ v }) => v === wanted);
    return value && Object.hasOwn(sent, key) ? [[key, value.v] as const] : [];
  });
  return { ...now, ...Object.fromEntries(taken) };
}

/**
 * A room in which a team game is played. The devices play the game; the room draws the seed, keeps
 * the programs of a round to itself until the round closes, and then hands them to everybody.
 */
export class TeamRoom extends Room {
  #phase: 'lobby' | 'playing' | 'result' = 'lobby';
  #options: TeamOptions;
  /** Who plays the running game, or has played the last one. */
  #players: readonly Member[] = [];
  #round = 1;
  #programs = new Map<string, TeamCommand[]>();

  private constructor(
    code: string,
    readonly setup: TeamSetup,
    options: unknown,
  ) {
    super(code);
    this.#options = takeOptions(setup, setup.defaults, options);
  }

  static open(code: string, { game, opts }: Heard): TeamRoom | undefined {
    const setup = TEAM_SETUPS.get(game);
    return setup && new TeamRoom(code, setup, opts);
  }

  protected refusal({ t, game }: Heard): string | undefined {
    // Older pages don't say which game they are.
    if (t === 'join' && game !== undefined && game !== this.setup.id) return 'no-room';
    if (this.#phase === 'playing') return 'started';
    return this.members.length >= this.setup.maxPlayers ? 'room-full' : undefined;
  }

  protected described(): object {
    return {
      game: this.setup.id,
      players: this.#listed(),
      max: this.setup.maxPlayers,
      opts: this.#options,
      phase: this.#phase,
    };
  }

  #listed() {
    return this.members.map(({ id, name }, slot) => ({ id, name, slot }));
  }

  #tell(message: TeamServiceMessage): void {
    this.tell(message);
  }

  hear(member: Member, message: Heard): void {
    const isOpen = this.#phase !== 'playing';
    switch (message.t) {
      case 'opts':
        if (!isOpen || !this.isHost(member)) return;
        this.#options = takeOptions(this.setup, this.#options, message.opts);
        this.tellRoom();
        return;
      case 'start':
      case 'again':
        if (isOpen && this.isHost(member)) this.#start();
        return;
      case 'submit':
        this.#submit(member, message);
        return;
      case 'force':
        if (!isOpen && this.isHost(member) && this.#programs.has(member.id)) this.#closeRound();
        return;
      case 'signal': {
        const data = TEAM_SIGNALS.find((signal) => signal === message.data);
        if (data) this.#tell({ t: 'signal', from: member.id, data });
        return;
      }
    }
  }

  #start(): void {
    const { minPlayers, allowedCounts } = this.setup;
    const count = this.members.length;
    if (count < minPlayers || allowedCounts?.includes(count) === false) return;
    this.#phase = 'playing';
    this.#players = [...this.members];
    this.#round = 1;
    this.#programs.clear();
    this.#tell({
      t: 'start',
      seed: randomInt(1, LAST_SEED + 1),
      round: 1,
      opts: this.#options,
      players: this.#listed(),
    });
  }

  #submit(member: Member, { round, data }: Heard): void {
    if (this.#phase !== 'playing' || round !== this.#round || this.#programs.has(member.id)) return;
    if (!this.#players.some(({ id }) => id === member.id)) return;
    this.#programs.set(member.id, sanitizeProgram(data, this.setup.maxCmds));
    this.#tell({ t: 'ready', round: this.#round, ids: [...this.#programs.keys()] });
    this.#closeWhenAllSent();
  }

  protected onLeft(): void {
    if (this.#phase === 'playing') this.#closeWhenAllSent();
  }

  #closeWhenAllSent(): void {
    if (this.members.every(({ id }) => this.#programs.has(id))) this.#closeRound();
  }

  #closeRound(): void {
    this.#tell({ t: 'round', round: this.#round, subs: Object.fromEntries(this.#programs) });
    this.#programs.clear();
    if (this.#round < this.setup.rounds(this.#options)) this.#round++;
    else this.#phase = 'result';
  }
}
