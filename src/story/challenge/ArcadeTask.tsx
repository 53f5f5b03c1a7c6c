import { useMemo } from 'react';
import type { StoryChallenge } from '../../content/story/story.ts';
import { isGoalMet } from '../../engine/judge.ts';
import type { WorldConfig } from '../../engine/world-config.ts';
import type { Lang } from '../../kit/text.ts';
import { useGridRun, useRunState } from '../../lesson/run/use-grid-run.ts';
import { DirectControlPad } from '../pad/DirectControlPad.tsx';
import { TaskStage } from './TaskStage.tsx';

interface Props {
  challenge: StoryChallenge;
  lang: Lang;
  onSolved: () => void;
}

/** The child steers the robot by hand, without a program. */
export function ArcadeTask({ challenge, lang, onSolved }: Props) {
  const { goal } = challenge;
  const config = challenge.world as WorldConfig;
  // Nothing runs by itself; the run only keeps the world and its view.
  const run = useGridRun({ config, lang, finish: () => ({ kind: 'idle' }) });
  const world = useRunState(run, (state) => state.world);
  const rendererRef = useMemo(
    () => ({
      get current() {
        return run.view;
      },
    }),
    [run],
  );
  const paint = goal?.kind === 'paintTilesAt' ? goal : undefined;
  return (
    <TaskStage run={run} challenge={challenge}>
      <DirectControlPad
        world={world}
        rendererRef={rendererRef}
        showPickup={goal?.kind === 'collectAllItems' || goal?.kind === 'reachTargetAndCollect'}
        showPaint={Boolean(paint)}
        paintColor={paint?.color}
        onAfterAction={() => goal && isGoalMet(world, goal) && onSolved()}
        onReset={() => run.reset()}
        lang={lang}
      />
    </TaskStage>
  );
}
