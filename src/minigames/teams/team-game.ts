import type { ComponentType, ReactNode } from 'react';
import type { BilingualText, Lang } from '../../kit/text.ts';
import type { TeamCommand } from './commands.ts';
import type { TeamBot } from './grid.ts';
import type { Team, TeamPlayer } from './players.ts';
import type { ReplaySpeed } from './replay-speed.ts';
import type { TeamOptions, TeamSetup } from './setup.ts';

export type TeamEventKind =
  'idle' | 'turn' | 'step' | 'bump' | 'arrive' | 'wrong' | 'kick' | 'collide' | 'goal';

/** What happened to a player, or without a slot to the whole game. */
export interface TeamEvent {
  readonly slot?: number;
  readonly kind: TeamEventKind;
  /** Who has scored. */
  readonly team?: Team;
}

/** One picture of the replay; a game adds what its board draws. */
export interface TeamFrame {
  /** By slot. */
  readonly bots: readonly TeamBot[];
  /** What led to this picture; nothing led to the first. */
  readonly events: readonly TeamEvent[];
}

/** By slot; nothing for a player who has sent none. */
export type TeamPrograms = readonly (readonly TeamCommand[] | undefined)[];

export interface TeamResultRow {
  readonly player: TeamPlayer;
  /** From 1; players who tie share it. */
  readonly rank: number;
  readonly xp: number;
  /** Under the name. */
  readonly text: string;
}

export interface TeamSummary {
  readonly heading: string;
  readonly rows: readonly TeamResultRow[];
  readonly stat?: ReactNode;
  readonly showAnswer?: boolean;
  readonly xpFor: (slot: number) => number;
}

export interface TeamBoardProps<World, Frame extends TeamFrame> {
  readonly world: World;
  readonly frames: readonly Frame[];
  /** The frame to draw. */
  readonly i: number;
  readonly players: readonly TeamPlayer[];
  readonly reveal: boolean;
  readonly showAnswer: boolean;
  readonly speed: ReplaySpeed;
  /** The slot of the child at this device, if only one has a panel there. */
  readonly me?: number;
}

export interface TeamScreenProps {
  readonly lang: Lang;
  readonly onExit: () => void;
  /** Opens the sign-in. */
  readonly onLogin?: () => void;
}

/**
 * What a team game hands the shell that runs it. Online, every device builds the game for itself:
 * `create` and `run` follow from what they are given, and from nothing else.
 */
export interface TeamGameDef<World = unknown, Carry = unknown, Frame extends TeamFrame = TeamFrame>
  extends TeamSetup {
  readonly title: BilingualText;
  readonly icon: string;
  readonly tagline: BilingualText;
  readonly help: readonly ({ readonly icon: string } & BilingualText)[];
  teamOf?(slot: number): Team;
  create(seed: number, options: TeamOptions, players: readonly TeamPlayer[]): World;
  /** What the first round starts from. */
  initCarry?(world: World): Carry;
  /** How long everybody may look before the programming, in ms. */
  revealMs?(world: World, options: TeamOptions): number;
  run(
    world: World,
    carry: Carry,
    programs: TeamPrograms,
    players: readonly TeamPlayer[],
  ): { readonly frames: readonly Frame[]; readonly carry: Carry };
  readonly Board: ComponentType<TeamBoardProps<World, Frame>>;
  /** The board's width divided by its height; by default it is square. */
  readonly ratio?: number;
  /** A line above the board during play. */
  status?(world: World, carry: Carry, round: number, lang: Lang): ReactNode;
  /** Between rounds; `round` is the one just played. */
  roundTitle?(world: World, carry: Carry, round: number, lang: Lang): string;
  summary(
    world: World,
    carry: Carry,
    frames: readonly Frame[],
    programs: TeamPrograms,
    players: readonly TeamPlayer[],
    lang: Lang,
  ): TeamSummary;
  /** Shown in an empty program. */
  readonly programHint?: BilingualText;
}

/** Drops a game's own types: the shell hands each game only the worlds and frames it has made. */
export const teamGame = <World, Carry, Frame extends TeamFrame>(
  def: TeamGameDef<World, Carry, Frame>,
): TeamGameDef => def as unknown as TeamGameDef;
