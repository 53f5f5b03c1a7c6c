/** How a program in a story is judged. */
import type { StoryChallenge } from '../../content/story/story.ts';
import { isGoalMet } from '../../engine/judge.ts';
import type { GridWorld } from '../../engine/world.ts';
import type { RunView } from '../../lesson/run/grid-run.ts';
import type { RunEnd, RunStatus } from '../../lesson/run/run-status.ts';

/** A met goal counts, whatever went wrong on the way. */
export function judgeStoryRun(end: RunEnd, { goal }: StoryChallenge): RunStatus {
  if (end.lost) return { kind: 'lost' };
  if (goal && isGoalMet(end.world, goal)) return { kind: 'success' };
  return end.status.kind === 'error' ? end.status : { kind: 'goalMissed' };
}

/** Whether the robot has met something that ends the run. */
export function meetsDanger(world: GridWorld, view: RunView): boolean {
  const { x, y } = world.robot.position;
  const { follower } = world;
  if (world.isOnHostileItem()) return true;
  if (follower?.hostile && follower.position.x === x && follower.position.y === y) return true;
  // It has just left a bomb behind.
  if (follower?.dropsBombs) view.refreshItems();
  return false;
}

/** Whether the printed lines begin with the expected ones; blanks at a line's ends don't count. */
export const outputMatches = (
  printed: readonly string[],
  expected?: readonly string[] | null,
): boolean => (expected ?? []).every((line, index) => printed[index]?.trim() === line.trim());
