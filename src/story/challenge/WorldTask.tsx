import { type ReactNode, useEffect, useEffectEvent } from 'react';
import { type StoryScene, taskIn } from '../../content/story/story.ts';
import type { WorldConfig } from '../../engine/world-config.ts';
import type { Lang } from '../../kit/text.ts';
import { useWindowShape } from '../../kit/window-shape.ts';
import type { SpeedStore } from '../../lesson/run/grid-run.ts';
import { RunProgram } from '../../lesson/run/RunProgram.tsx';
import { useGridRun, useRunState } from '../../lesson/run/use-grid-run.ts';
import { TaskHint } from './TaskHint.tsx';
import { TaskStage } from './TaskStage.tsx';
import { TaskStatus } from './TaskStatus.tsx';
import { judgeStoryRun, meetsDanger } from './task-verdict.ts';

/** After a loss the child sees what happened for this long, then the world as it was. */
const LOSS_PAUSE_MS = 900;

export interface ProgramTaskProps {
  scene: StoryScene;
  lang: Lang;
  speed: SpeedStore;
  /** The task is solved, and ends by itself a little later. */
  onSolved: () => void;
  /** The child goes on without waiting for that. */
  onNext: () => void;
  nextLabel: string;
  /** The button that skips the scene, in windows that have no other place for it. */
  skip?: ReactNode;
}

/** The child writes a program for a world. */
export function WorldTask({ scene, lang, speed, onSolved, ...wayOn }: ProgramTaskProps) {
  const challenge = scene.challenge!;
  const config = challenge.world as WorldConfig;
  const isRoomy = useWindowShape() === 'roomy';
  const run = useGridRun({
    config,
    lang,
    speed,
    lossPauseMs: LOSS_PAUSE_MS,
    finish: (end) => judgeStoryRun(end, challenge),
    afterCommand: meetsDanger,
  });
  const isSolved = useRunState(run, (state) => state.isSolved);
  const reportSolved = useEffectEvent(onSolved);
  useEffect(() => {
    if (isSolved) reportSolved();
  }, [isSolved]);

  const { starterCode } = taskIn(challenge, lang);
  const starter = starterCode?.trim() ? starterCode : undefined;
  return (
    <>
      <TaskStage run={run} challenge={challenge}>
        {!isRoomy && <TaskStatus run={run} />}
      </TaskStage>
      <aside className="side">
        <TaskHint {...challenge} />
        <RunProgram
          run={run}
          mode={challenge.allowedBlocks ? 'firstStep' : 'primary'}
          starterCode={starter}
          // The child must see a given program before running it.
          initialView={starter ? 'code' : scene.kind === 'gridChallenge' ? 'blocks' : undefined}
          allowedBlocks={challenge.allowedBlocks}
          paintColor={challenge.paintColor}
          levelKey={`story:${scene.id}`}
          levelTitle={scene.title[lang]}
          {...wayOn}
        />
        {isRoomy && <TaskStatus run={run} />}
      </aside>
    </>
  );
}
