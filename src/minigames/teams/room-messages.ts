/** What the devices of a team game and the web service tell each other. */
import type { SessionAuth } from '../../account/session.ts';
import type { TeamCommand } from './commands.ts';
import type { TeamOptions } from './setup.ts';

export interface RoomPlayer {
  readonly id: string;
  readonly name: string;
  /** Orders the players, and with them colours and teams. */
  readonly slot: number;
}

export interface TeamRoom {
  readonly code: string;
  readonly game?: string;
  /** The id of the player whose room it is. */
  readonly host: string;
  readonly players: readonly RoomPlayer[];
  readonly max: number;
  readonly opts: TeamOptions;
  readonly phase: string;
}

export type TeamClientMessage =
  | { readonly t: 'hello'; readonly auth: SessionAuth }
  | { readonly t: 'create'; readonly game: string; readonly opts: TeamOptions }
  | { readonly t: 'join'; readonly code: string; readonly game?: string }
  | { readonly t: 'opts'; readonly opts: TeamOptions }
  | { readonly t: 'submit'; readonly round: number; readonly data: readonly TeamCommand[] }
  | { readonly t: 'signal'; readonly data: string }
  | { readonly t: 'start' | 'again' | 'lobby' | 'force' | 'leave' };

interface TeamStart {
  /** Every device builds the same game from it. */
  readonly seed: number;
  readonly round: number;
  readonly opts: TeamOptions;
  readonly players: readonly RoomPlayer[];
}

export type TeamServiceMessage =
  | { readonly t: 'welcome'; readonly id: string; readonly name: string }
  | ({ readonly t: 'room' } & TeamRoom)
  | ({ readonly t: 'start' } & TeamStart)
  | { readonly t: 'ready'; readonly round: number; readonly ids: readonly string[] }
  | {
      readonly t: 'round';
      readonly round: number;
      /** The programs by player id. */
      readonly subs: Readonly<Record<string, unknown>>;
    }
  | { readonly t: 'signal'; readonly from: string; readonly data: string }
  | { readonly t: 'error'; readonly msg: string }
  | { readonly t: 'left' };

/** What children can call to each other; there is no free text. */
export const TEAM_SIGNALS = ['👏', '😂', '🔥', '😮', '🤝', '🏆'] as const;
