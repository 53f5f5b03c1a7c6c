import {
  isSameCell,
  neighbour,
  type Position,
  type TeamBot,
  turnLeft,
  turnRight,
} from '../teams/grid.ts';
import type { Team } from '../teams/players.ts';
import { stepsOfRound } from '../teams/round.ts';
import type { TeamEvent, TeamFrame, TeamPrograms } from '../teams/team-game.ts';
import { footballSetup } from './setup.ts';
import type { FootballState, FootballWorld } from './state.ts';

export const PITCH_WIDTH = 11;
export const PITCH_HEIGHT = 7;
export const CENTRE_SPOT: Position = { x: 5, y: 3 };

/** Experience points. */
const XP = { won: 40, draw: 20, lost: 10 };

export const teamOfSlot = (slot: number): Team => (slot % 2 === 0 ? 0 : 1);

/** Robots stay on the field; the ball may also lie in a goal. */
const isField = ({ x, y }: Position): boolean => x >= 1 && x <= 9 && y >= 0 && y <= 6;
export const isGoal = ({ x, y }: Position): boolean => (x === 0 || x === 10) && y >= 2 && y <= 4;

const KICKOFF: readonly TeamBot[] = [
  { x: 2, y: 3, dir: 1 },
  { x: 8, y: 3, dir: 3 },
  { x: 2, y: 1, dir: 1 },
  { x: 8, y: 5, dir: 3 },
];

export const kickoffPositions = (bots: number): TeamBot[] => KICKOFF.slice(0, bots);

export function createFootballWorld(players: number): FootballWorld {
  const starts = kickoffPositions(players === 4 ? 4 : 2);
  return {
    w: PITCH_WIDTH,
    h: PITCH_HEIGHT,
    teams: starts.map((_, slot) => teamOfSlot(slot)),
    starts,
  };
}

export const initialFootballState = (world: FootballWorld): FootballState => ({
  bots: kickoffPositions(world.starts.length),
  ball: CENTRE_SPOT,
  score: [0, 0],
  round: 0,
});

export interface FootballFrame extends TeamFrame, FootballState {
  readonly bots: readonly TeamBot[];
}

interface Step {
  readonly bots: TeamBot[];
  readonly ball: Position;
  readonly events: TeamEvent[];
  /** Who has scored. */
  readonly goal?: Team;
}

/** One command of every robot. */
function playStep(
  before: readonly TeamBot[],
  ballBefore: Position,
  programs: TeamPrograms,
  step: number,
): Step {
  const events: TeamEvent[] = [];
  const bots = [...before];
  /** Where each robot means to go; none once its move is called off. */
  const moves: (Position | undefined)[] = before.map(() => undefined);
  const kickers: number[] = [];

  for (const [slot, bot] of before.entries()) {
    const command = programs[slot]?.[step];
    if (!command) events.push({ slot, kind: 'idle' });
    else if (command === 'L' || command === 'R') {
      bots[slot] = { ...bot, dir: command === 'L' ? turnLeft(bot.dir) : turnRight(bot.dir) };
      events.push({ slot, kind: 'turn' });
    } else {
      const goal = neighbour(bot, command === 'F' ? bot.dir : (bot.dir + 2) % 4);
      moves[slot] = goal;
      if (command === 'F' && isSameCell(goal, ballBefore)) kickers.push(slot);
    }
  }

  let ball = ballBefore;
  const kicker = kickers[0];
  if (kicker !== undefined) {
    const next = neighbour(ball, (before[kicker] as TeamBot).dir);
    const isFree = (isField(next) || isGoal(next)) && !before.some((bot) => isSameCell(bot, next));
    if (isFree) ball = next;
    else moves[kicker] = undefined;
    events.push({ slot: kicker, kind: isFree ? 'kick' : 'bump' });
  }

  for (const [slot, move] of moves.entries()) {
    if (!move) continue;
    if (!isField(move) || isSameCell(move, ball)) {
      moves[slot] = undefined;
      events.push({ slot, kind: 'bump' });
    }
  }

  // A single pass: a robot checked before a later pair is sent back keeps its move.
  const cellOf = (slot: number) => moves[slot] ?? (before[slot] as TeamBot);
  for (const slot of moves.keys()) {
    const rival = [...moves.keys()].find((other) => {
      if (!moves[slot] || other === slot) return false;
      if (isSameCell(cellOf(slot), cellOf(other))) return true;
      return (
        moves[other] !== undefined &&
        isSameCell(moves[other], before[slot] as TeamBot) &&
        isSameCell(cellOf(slot), before[other] as TeamBot)
      );
    });
    if (rival === undefined) continue;
    moves[slot] = undefined;
    moves[rival] = undefined;
    events.push({ slot, kind: 'collide' }, { slot: rival, kind: 'collide' });
  }

  for (const [slot, move] of moves.entries()) {
    if (!move) continue;
    bots[slot] = { ...(bots[slot] as TeamBot), ...move };
    events.push({ slot, kind: 'step' });
  }
  if (!isGoal(ball)) return { bots, ball, events };
  const goal: Team = ball.x === 0 ? 1 : 0;
  events.push({ kind: 'goal', team: goal });
  return { bots, ball, events, goal };
}

/** A ball on an outer row can't be pushed back into the field. */
const isOutOfReach = (ball: Position): boolean => ball.y === 0 || ball.y === PITCH_HEIGHT - 1;

export function runFootballRound(
  world: FootballWorld,
  state: FootballState,
  programs: TeamPrograms,
): FootballFrame[] {
  const round = state.round + 1;
  let score = state.score;
  const frames: FootballFrame[] = [
    { bots: state.bots, ball: state.ball, score, round, events: [] },
  ];
  const kickOff = () =>
    frames.push({
      bots: kickoffPositions(world.starts.length),
      ball: CENTRE_SPOT,
      score,
      round,
      events: [],
    });

  for (let step = 0; step < stepsOfRound(programs, footballSetup.maxCmds); step++) {
    const { bots, ball } = frames.at(-1) as FootballFrame;
    const { goal, ...played } = playStep(bots, ball, programs, step);
    if (goal !== undefined)
      score = goal === 0 ? [score[0] + 1, score[1]] : [score[0], score[1] + 1];
    frames.push({ ...played, score, round });
    if (goal === undefined) continue;
    kickOff();
    return frames;
  }
  if (isOutOfReach((frames.at(-1) as FootballFrame).ball)) kickOff();
  return frames;
}

export function footballXp({ score }: Pick<FootballState, 'score'>, team: Team): number {
  const ahead = score[team] - score[team === 0 ? 1 : 0];
  if (ahead === 0) return XP.draw;
  return ahead > 0 ? XP.won : XP.lost;
}
