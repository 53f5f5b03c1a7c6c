import type { Position, TeamBot } from '../teams/grid.ts';
import type { Team } from '../teams/players.ts';
import { CENTRE_SPOT, kickoffPositions, PITCH_HEIGHT, PITCH_WIDTH, teamOfSlot } from './rules.ts';

export interface FootballWorld {
  readonly w: number;
  readonly h: number;
  /** By slot. */
  readonly teams: readonly Team[];
  readonly starts: readonly TeamBot[];
}

export function createFootballWorld(players: number): FootballWorld {
  const starts = kickoffPositions(players === 4 ? 4 : 2);
  return {
    w: PITCH_WIDTH,
    h: PITCH_HEIGHT,
    teams: starts.map((_, slot) => teamOfSlot(slot)),
    starts,
  };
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

export const initialFootballState = (world: FootballWorld): FootballState => ({
  bots: kickoffPositions(world.starts.length),
  ball: CENTRE_SPOT,
  score: [0, 0],
  round: 0,
});
