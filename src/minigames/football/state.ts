import type { Position, TeamBot } from '../teams/grid.ts';
import type { Team } from '../teams/players.ts';

export interface FootballWorld {
  readonly w: number;
  readonly h: number;
  /** By slot. */
  readonly teams: readonly Team[];
  readonly starts: readonly TeamBot[];
}

/** What one round leaves to the next. */
export interface FootballState {
  readonly bots: readonly TeamBot[];
  readonly ball: Position;
  /** The left team's goals first. */
  readonly score: readonly [number, number];
  /** How many rounds have been played. */
  readonly round: number;
}
