import { type BotStep, isWallAt, stepTeamBot, type TeamBot, type WallGrid } from './grid.ts';
import type { TeamEvent, TeamEventKind, TeamFrame, TeamPrograms } from './team-game.ts';

/** How many steps a round has: as many as the longest program, of which `max` commands count. */
export const stepsOfRound = (programs: TeamPrograms, max: number): number =>
  Math.min(max, Math.max(0, ...programs.map((program) => program?.length ?? 0)));

/** How a command shows in the replay. */
export function stepKind({ moved, bumped }: BotStep<TeamBot>): TeamEventKind {
  if (bumped) return 'bump';
  return moved ? 'step' : 'turn';
}

export interface ArrivalFrame extends TeamFrame {
  /** By slot: the step at which the robot arrived, from 1; -1 if it hasn't. */
  readonly arrived: readonly number[];
}

/**
 * Plays a round in which robots don't block each other, and gives all its pictures. `hasArrived` is
 * asked after each command that a robot carries out; a robot that has arrived stays there. `more`
 * gives whatever else a game keeps with each picture.
 */
export function runToArrival<More extends object>(
  starts: readonly TeamBot[],
  walls: WallGrid,
  programs: TeamPrograms,
  max: number,
  hasArrived: (slot: number, step: BotStep<TeamBot>, events: TeamEvent[]) => boolean,
  more: () => More,
): (ArrivalFrame & More)[] {
  const isBlocked = isWallAt(walls);
  const bots = [...starts];
  const arrived = bots.map(() => -1);
  const picture = (events: TeamEvent[]) => ({
    bots: [...bots],
    arrived: [...arrived],
    events,
    ...more(),
  });
  const frames = [picture([])];
  for (let step = 0; step < stepsOfRound(programs, max); step++) {
    const events: TeamEvent[] = [];
    for (const [slot, bot] of bots.entries()) {
      const command = programs[slot]?.[step];
      if (!command || arrived[slot] !== -1) {
        events.push({ slot, kind: 'idle' });
        continue;
      }
      const result = stepTeamBot(bot, command, isBlocked);
      bots[slot] = result.bot;
      events.push({ slot, kind: stepKind(result) });
      if (!hasArrived(slot, result, events)) continue;
      arrived[slot] = step + 1;
      events.push({ slot, kind: 'arrive' });
    }
    frames.push(picture(events));
  }
  return frames;
}
