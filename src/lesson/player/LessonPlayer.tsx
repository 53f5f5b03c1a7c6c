import { useEffect, useMemo, useRef, useState } from 'react';
import { useChildState } from '../../account/use-child-state.ts';
import type { Lesson } from '../../content/lesson.ts';
import { lessonSkin } from '../../content/lesson-skin.ts';
import type { SkinId } from '../../content/skin-id.ts';
import { referenceProgramSize } from '../../engine/stars.ts';
import { isHostileItem } from '../../engine/tables.ts';
import { useI18n } from '../../kit/i18n.tsx';
import { directionOf } from '../../kit/text.ts';
import { setLastLesson } from '../../progress/lesson-attempts.ts';
import { loadPlayMode, type PlayModeId, savePlayMode } from '../../progress/play-modes.ts';
import { addPlayTime } from '../../progress/play-time.ts';
import { learnTheme } from '../list/learn-theme.ts';
import { CheatSheet } from '../program/CheatSheet.tsx';
import { ConsolePanel } from '../program/ConsolePanel.tsx';
import { speakPrinted } from '../program/voice-pack.ts';
import type { GridRun, RunHost } from '../run/grid-run.ts';
import { RunCustomizer } from '../run/RunCustomizer.tsx';
import { RunProgram } from '../run/RunProgram.tsx';
import { RunVoice } from '../run/RunVoice.tsx';
import { RunWorld } from '../run/RunWorld.tsx';
import { StatusBar } from '../run/StatusBar.tsx';
import { useGridRun, useRunState } from '../run/use-grid-run.ts';
import { LessonBar, type LessonTool } from './LessonBar.tsx';
import { LessonHeader } from './LessonHeader.tsx';
import { LessonSuccess } from './LessonSuccess.tsx';
import { judgeLesson, type LessonWin } from './lesson-result.ts';
import { lessonLine, MINE_LOSS } from './lesson-texts.ts';
import { PhoneBar } from './PhoneBar.tsx';
import { SpeedClock } from './speed-clock.ts';

/** The command blocks of a lesson with mines. */
const MINE_COMMANDS = [
  'forward',
  'backward',
  'turnLeft',
  'turnRight',
  'defuse',
  'repeat',
  'if',
  'while',
] as const;

const PLAY_TIME_TICK_MS = 30_000;

/** The places of a wide window; on a phone everything stands in one column. */
const BLOCKS_LAYOUT = `
  'task task program' auto
  'world hint program' minmax(16.25rem, 1fr)
  'status status status' auto / minmax(0, 1fr) auto 420px`;
/** The console takes room from the world, so the task lies flat above both columns. */
const TYPED_LAYOUT = `
  'task task task' auto
  'world hint program' minmax(16.25rem, 1fr)
  'console console program' auto
  'status status status' auto / minmax(0, 1fr) auto 420px`;

interface Props {
  lesson: Lesson;
  onBack: () => void;
  /** The child has solved the lesson and wants to go on. */
  onNext: () => void;
  /** Forces the look of the world, which otherwise follows from the lesson. */
  skin?: SkinId;
  /** The week of a league that the lesson belongs to. */
  week?: number;
}

/** The screen on which a child solves a lesson, and then the next one. */
export function LessonPlayer({
  lesson,
  onBack,
  onNext,
  week,
  skin = lessonSkin(lesson, week),
}: Props) {
  const { lang } = useI18n();
  const theme = learnTheme(lesson.mode);
  const par = useMemo(() => referenceProgramSize(lesson.hint), [lesson.hint]);
  // biome-ignore lint/correctness/useExhaustiveDependencies: every lesson has its own time
  const clock = useMemo(() => new SpeedClock(), [lesson.id]);
  const [playMode, setPlayMode] = useChildState(loadPlayMode);
  /** The lesson whose sample solution shows. */
  const [hinted, setHinted] = useState<string | null>(null);
  const [tool, setTool] = useState<LessonTool | null>(null);
  const program = useRef<HTMLDivElement>(null);

  const host: RunHost<LessonWin> = {
    config: lesson.world,
    lang,
    judge: (end) => judgeLesson(end, { lesson, par, playMode, clock, lang }),
    onPrint: (text) => speakPrinted(text, lang),
    afterCommand(world, view) {
      const { x, y } = world.robot.position;
      const item = world.getItem(x, y);
      if (world.isOnLiveMine() || (item && isHostileItem(item))) {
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
    const timer = setInterval(() => {
      if (!document.hidden) addPlayTime(PLAY_TIME_TICK_MS);
    }, PLAY_TIME_TICK_MS);
    return () => clearInterval(timer);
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

  return (
    <div
      dir={directionOf(lang)}
      className={`flex min-h-dvh flex-col ${theme.page}`}
      style={theme.pageStyle}
    >
      <LessonBar
        {...{ lesson, theme, run, clock, playMode, onBack }}
        onPlayMode={changePlayMode}
        onTool={setTool}
      />
      <main
        style={{ gridTemplate: lesson.mode === 'secondary' ? TYPED_LAYOUT : BLOCKS_LAYOUT }}
        className="flex flex-1 flex-col gap-3 px-3 pt-3 wide:grid wide:gap-x-0"
      >
        <LessonHeader
          lesson={lesson}
          skin={skin}
          showHint={hinted === lesson.id}
          hideHint={playMode === 'noHint'}
          onToggleHint={() => setHinted(hinted === lesson.id ? null : lesson.id)}
        />
        {/* On a phone, the world and what Bexi says of it stay in sight above a long program. */}
        <div
          className={`sticky top-0 z-10 -mx-3 px-3 pt-2 wide:contents ${theme.kind === 'pro' ? 'bg-slate-950' : 'bg-sky-50'}`}
        >
          <div className="h-[32dvh] min-h-65 [grid-area:world] wide:h-auto">
            <RunWorld
              key={lesson.mode}
              run={run}
              mode={lesson.mode}
              skin={skin}
              goal={lesson.goal}
            />
          </div>
          <StatusBar
            run={run}
            theme={theme}
            tell={lessonLine}
            className="pointer-events-none [grid-area:status] wide:sticky wide:bottom-0 wide:z-10 wide:-mt-3 wide:pl-38"
          />
        </div>
        {lesson.mode === 'secondary' && (
          <div className="grid h-55 [grid-area:console]">
            <LessonConsole run={run} />
          </div>
        )}
        <div
          ref={program}
          className="h-[calc(100dvh-max(32dvh,16.25rem)-10rem)] min-h-100 scroll-mb-17 text-ink [grid-area:program] wide:ms-3 wide:h-0 wide:min-h-full"
        >
          <RunProgram
            key={lesson.id}
            run={run}
            mode={lesson.mode}
            starterCode={lesson.starterCode?.[lang]}
            levelKey={`lesson:${lesson.id}`}
            levelTitle={lesson.title[lang]}
            allowedBlocks={lesson.world.mines?.length ? MINE_COMMANDS : undefined}
            onReset={reset}
            onNext={onNext}
          />
        </div>
      </main>
      <PhoneBar program={program} theme={theme} />
      <LessonSuccess run={run} onNext={onNext} />
      {tool === 'cheatSheet' && <CheatSheet onClose={() => setTool(null)} />}
      {tool === 'voice' && <RunVoice run={run} onClose={() => setTool(null)} />}
      {tool === 'customizer' && <RunCustomizer run={run} onClose={() => setTool(null)} />}
    </div>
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
