import { type ReactNode, useEffect, useMemo, useState } from 'react';
import { useChildState } from '../../account/use-child-state.ts';
import type { Lesson } from '../../content/lesson.ts';
import { lessonSkin } from '../../content/lesson-skin.ts';
import { MINE_COMMANDS } from '../../content/mine-commands.ts';
import type { SkinId } from '../../content/skin-id.ts';
import { referenceProgramSize } from '../../engine/stars.ts';
import { useI18n } from '../../kit/i18n.tsx';
import { useMediaQuery, useWindowShape } from '../../kit/window-shape.ts';
import { setLastLesson } from '../../progress/lesson-attempts.ts';
import { loadPlayMode, type PlayModeId, savePlayMode } from '../../progress/play-modes.ts';
import { countPlayTime } from '../../progress/play-time.ts';
import { learnTheme } from '../list/learn-theme.ts';
import { ConsolePanel } from '../program/ConsolePanel.tsx';
import type { GridRun, RunHost } from '../run/grid-run.ts';
import { RunCheatSheet } from '../run/RunCheatSheet.tsx';
import { RunCustomizer } from '../run/RunCustomizer.tsx';
import { RunProgram } from '../run/RunProgram.tsx';
import { RunScreen } from '../run/RunScreen.tsx';
import { RunVoice } from '../run/RunVoice.tsx';
import { RunWorld } from '../run/RunWorld.tsx';
import { StatusLine } from '../run/StatusLine.tsx';
import { useGridRun, useRunState } from '../run/use-grid-run.ts';
import { speakPrinted } from '../voice/voice-pack.ts';
import { LessonBar, type LessonTool } from './LessonBar.tsx';
import { LessonSuccess } from './LessonSuccess.tsx';
import { HintBox, LessonFacts, LessonTask } from './LessonTask.tsx';
import { finishLesson, type LessonWin, meetsDanger } from './lesson-result.ts';
import { lessonLine, MINE_LOSS } from './lesson-texts.ts';
import { SpeedClock } from './speed-clock.ts';

/** Above a console, task and world have little height left here. */
const LOW_WINDOW = '(max-height: 53.99rem)';
/** Even less height, but room for the task beside the world. */
const LOW_WIDE_WINDOW = '(min-width: 75rem) and (max-height: 43.99rem)';

interface Props {
  lesson: Lesson;
  onBack: () => void;
  /** The child has solved the lesson and wants to go on. */
  onNext: () => void;
  /** A run has just solved the lesson, maybe not for the first time. */
  onSolved?: () => void;
  /** Forces the look of the world, which otherwise follows from the lesson. */
  skin?: SkinId;
  /** The week of a league that the lesson belongs to. */
  week?: number;
  /** The button that skips the lesson, where that is offered. */
  skipButton?: ReactNode;
}

/** The screen on which a child solves a lesson, and then the next one. */
export function LessonPlayer({
  lesson,
  onBack,
  onNext,
  onSolved,
  week,
  skin = lessonSkin(lesson, week),
  skipButton,
}: Props) {
  const { lang } = useI18n();
  const isRoomy = useWindowShape() === 'roomy';
  const hasConsole = lesson.mode === 'secondary';
  const isTight = useMediaQuery(LOW_WINDOW) && isRoomy && hasConsole;
  const isBeside = useMediaQuery(LOW_WIDE_WINDOW) && isTight;
  /** Whether facts and status are shown around the world; otherwise they are with the program. */
  const isSpacious = isRoomy && !isTight;
  const theme = learnTheme(lesson.mode);
  const par = useMemo(() => referenceProgramSize(lesson.hint), [lesson.hint]);
  // biome-ignore lint/correctness/useExhaustiveDependencies: every lesson has its own time
  const clock = useMemo(() => new SpeedClock(), [lesson.id]);
  const [playMode, setPlayMode] = useChildState(loadPlayMode);
  /** The lesson whose sample solution shows. */
  const [hinted, setHinted] = useState<string | null>(null);
  const [tool, setTool] = useState<LessonTool | null>(null);

  const host: RunHost<LessonWin> = {
    config: lesson.world,
    lang,
    finish(end) {
      const status = finishLesson(end, { lesson, par, playMode, clock, lang });
      if (status.kind === 'success') onSolved?.();
      return status;
    },
    onPrint: (text) => speakPrinted(text, lang),
    afterCommand(world, view) {
      if (meetsDanger(world)) {
        view.exposeMines();
        run.log('error', MINE_LOSS[lang], 0);
        return true;
      }
      // The robot reads off each new cell how many mines lie around it.
      if (world.mineCount > 0) view.refreshItems();
      return false;
    },
  };
  const run = useGridRun(host, lesson.id);

  useEffect(() => {
    setLastLesson(lesson.id);
    return countPlayTime();
  }, [lesson.id]);

  const changePlayMode = (mode: PlayModeId) => {
    setPlayMode(mode);
    savePlayMode(mode);
    if (mode === 'noHint') setHinted(null);
    clock.restart();
  };
  const reset = () => {
    run.reset();
    if (clock.isStopped) clock.restart();
  };

  const showHint = hinted === lesson.id && playMode !== 'noHint';

  return (
    <RunScreen
      theme={theme}
      skin={skin}
      isTight={isTight}
      saysBeside={isBeside}
      bar={
        <LessonBar
          {...{ lesson, run, clock, playMode, onBack }}
          onPlayMode={changePlayMode}
          onTool={setTool}
        />
      }
      says={
        <LessonTask
          {...{ run, lesson, skin, showHint, isSpacious }}
          hideHint={playMode === 'noHint'}
          onToggleHint={() => setHinted(showHint ? null : lesson.id)}
        />
      }
      world={
        <RunWorld key={lesson.mode} run={run} mode={lesson.mode} skin={skin} goal={lesson.goal}>
          {isRoomy && skipButton}
          {isSpacious && <StatusLine run={run} tell={lessonLine} />}
          {isTight && <span className="flex-1" />}
        </RunWorld>
      }
      program={
        <RunProgram
          key={lesson.id}
          run={run}
          mode={lesson.mode}
          starterCode={lesson.starterCode?.[lang]}
          // The child has to see a program that it is given.
          initialView={lesson.starterCode?.[lang].trim() ? 'code' : undefined}
          levelKey={`lesson:${lesson.id}`}
          levelTitle={lesson.title[lang]}
          allowedBlocks={lesson.world.mines?.length ? MINE_COMMANDS : undefined}
          onReset={reset}
          onNext={onNext}
          skip={skipButton}
          about={
            (showHint || !isSpacious) && (
              <>
                {!isSpacious && <StatusLine run={run} tell={lessonLine} />}
                {showHint ? (
                  <HintBox lesson={lesson} />
                ) : (
                  <p>
                    <LessonFacts lesson={lesson} skin={skin} />
                  </p>
                )}
              </>
            )
          }
        />
      }
      console={hasConsole && <LessonConsole key={`console:${lesson.id}`} run={run} />}
    >
      <LessonSuccess run={run} onNext={onNext} />
      {tool === 'cheatSheet' && <RunCheatSheet onClose={() => setTool(null)} />}
      {tool === 'voice' && <RunVoice run={run} onClose={() => setTool(null)} />}
      {tool === 'customizer' && <RunCustomizer run={run} onClose={() => setTool(null)} />}
    </RunScreen>
  );
}

function LessonConsole({ run }: { run: GridRun }) {
  const world = useRunState(run, (state) => state.world);
  const lines = useRunState(run, (state) => state.lines);
  const bumped = useRunState(run, (state) => state.bumped);
  const isRunning = useRunState(run, ({ status }) => status.kind === 'running');
  return (
    <ConsolePanel {...{ world, lines, bumped, isRunning }} onClear={() => run.clearConsole()} />
  );
}
