import { describeProgress } from '../../engine/goal-texts.ts';
import type { Goal, SolutionConstraints } from '../../engine/goal-types.ts';
import { checkConstraints, goalProgress, isGoalMet } from '../../engine/judge.ts';
import type { RunEnd, RunStatus } from './run-status.ts';

interface Task {
  readonly goal: Goal;
  readonly constraints?: SolutionConstraints;
}

/** Why a run has not solved its task; nothing when it has. */
export function failureOf(
  { program, world, status }: RunEnd,
  { goal, constraints }: Task,
): Extract<RunStatus, { kind: 'error' | 'goalMissed' }> | undefined {
  if (status.kind === 'error') return status;
  if (!isGoalMet(world, goal)) {
    const progress = goalProgress(world, goal);
    const reason = progress && {
      fa: describeProgress(progress, 'fa'),
      en: describeProgress(progress, 'en'),
    };
    return { kind: 'goalMissed', reason };
  }
  const rules = checkConstraints(program, constraints);
  return rules.ok ? undefined : { kind: 'goalMissed', reason: rules.reason };
}
