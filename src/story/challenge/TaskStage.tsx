import type { ReactNode } from 'react';
import type { StoryChallenge } from '../../content/story/story.ts';
import { useI18n } from '../../kit/i18n.tsx';
import type { GridRun } from '../../lesson/run/grid-run.ts';
import { RunBoard } from '../../lesson/run/RunWorld.tsx';
import { storyGoalText } from './texts.ts';

interface Props {
  run: GridRun;
  challenge: StoryChallenge;
  /** Shown beside the world, or below it. */
  children?: ReactNode;
}

/** The goal of a task and its world. */
export function TaskStage({ run, challenge, children }: Props) {
  const { lang } = useI18n();
  const goalText = storyGoalText(challenge, lang);
  return (
    <div className="task">
      {goalText && <p className="goal">🎯 {goalText}</p>}
      <div className="place">
        <div className="world">
          <RunBoard run={run} mode="firstStep" goal={challenge.goal} showZoomControls={false} />
        </div>
        {children}
      </div>
    </div>
  );
}
