import type { Position, TeamBot } from '../teams/grid.ts';
import type { Team } from '../teams/players.ts';

export const PITCH_WIDTH = 11;
export const PITCH_HEIGHT = 7;
export const CENTRE_SPOT: Position = { x: 5, y: 3 };

export const teamOfSlot = (slot: number): Team => (slot % 2 === 0 ? 0 : 1);

/** Robots stay on the field; the ball may also lie in a goal. */
export const isField = ({ x, y }: Position): boolean => x >= 1 && x <= 9 && y >= 0 && y <= 6;
export const isGoal = ({ x, y }: Position): boolean => (x === 0 || x === 10) && y >= 2 && y <= 4;

const KICKOFF: readonly TeamBot[] = [
  { x: 2, y: 3, dir: 1 },
  { x: 8, y: 3, dir: 3 },
  { x: 2, y: 1, dir: 1 },
  { x: 8, y: 5, dir: 3 },
];

export const kickoffPositions = (bots: number): TeamBot[] => KICKOFF.slice(0, bots);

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
