import { type ReactNode, useEffect, useState } from 'react';
import { PalettePicker } from '../../account/PalettePicker.tsx';
import { isSiteLook } from '../../account/site-look.ts';
import type { Lesson } from '../../content/lesson.ts';
import { BackButton } from '../../kit/BackButton.tsx';
import { useI18n } from '../../kit/i18n.tsx';
import { makeText } from '../../kit/text.ts';
import { PLAY_MODES, type PlayModeId } from '../../progress/play-modes.ts';
import { formatRunTime } from '../../progress/play-records.ts';
import type { LearnTheme } from '../list/learn-theme.ts';
import type { GridRun } from '../run/grid-run.ts';
import { useRunState } from '../run/use-grid-run.ts';
import type { SpeedClock } from './speed-clock.ts';

const TEXTS = {
  cheatSheet: { fa: 'برگه‌ی راهنما', en: 'Cheat sheet' },
  voice: { fa: 'صدا', en: 'Voice' },
  playMode: { fa: 'حالت بازی', en: 'Play mode' },
  clock: { fa: 'زمان‌سنج چالش سرعتی', en: 'Speed-run timer' },
};

interface Props {
  lesson: Lesson;
  theme: LearnTheme;
  run: GridRun;
  clock: SpeedClock;
  playMode: PlayModeId;
  onPlayMode: (mode: PlayModeId) => void;
  onBack: () => void;
  onTool: (tool: LessonTool) => void;
}

/** The panels that open beside the lesson. */
export type LessonTool = 'cheatSheet' | 'voice' | 'customizer';

/** Where the child is, the way back, and the tools. */
export function LessonBar({ lesson, theme, run, clock, playMode, ...props }: Props) {
  const { lang, t } = useI18n();
  return (
    <header className={`flex flex-wrap items-center gap-x-3 gap-y-1 px-3 py-2 ${theme.headerBar}`}>
      <BackButton onClick={props.onBack} />
      <div className="order-last w-full text-center leading-tight sm:order-none sm:w-auto sm:flex-1">
        <p className={`text-sm font-semibold ${theme.subtitle}`}>
          {t('lessonNumber')} {lesson.order}
        </p>
        <h1 className={`text-xl font-extrabold ${theme.chapterTitle}`}>{lesson.title[lang]}</h1>
      </div>
      <div className="ms-auto flex items-center gap-2 sm:ms-0">
        {isSiteLook() && <PalettePicker />}
        {playMode === 'speed' && <ClockChip key={lesson.id} clock={clock} />}
        <PlayModeSelect run={run} playMode={playMode} onPlayMode={props.onPlayMode} />
        {playMode !== 'noHint' && (
          <ToolButton label={TEXTS.cheatSheet[lang]} onClick={() => props.onTool('cheatSheet')}>
            📖
          </ToolButton>
        )}
        <ToolButton label={TEXTS.voice[lang]} onClick={() => props.onTool('voice')}>
          🎙️
        </ToolButton>
        <CustomizeButton run={run} onClick={() => props.onTool('customizer')} />
      </div>
    </header>
  );
}

const CUSTOMIZE = makeText('دلخواه‌سازی ربات', 'Customize robot');

function CustomizeButton({ run, onClick }: { run: GridRun; onClick: () => void }) {
  const { lang } = useI18n();
  const isRunning = useRunState(run, ({ status }) => status.kind === 'running');
  return (
    <ToolButton label={CUSTOMIZE[lang]} disabled={isRunning} onClick={onClick}>
      🤖
    </ToolButton>
  );
}

interface ToolProps {
  label: string;
  disabled?: boolean;
  onClick: () => void;
  children: ReactNode;
}

const ToolButton = ({ label, disabled, onClick, children }: ToolProps) => (
  <button
    type="button"
    title={label}
    aria-label={label}
    disabled={disabled}
    onClick={onClick}
    className="size-12 rounded-full bg-current/8 text-2xl leading-none hover:bg-current/15 disabled:opacity-50"
  >
    {children}
  </button>
);

function PlayModeSelect({
  run,
  playMode,
  onPlayMode,
}: Pick<Props, 'run' | 'playMode' | 'onPlayMode'>) {
  const { lang } = useI18n();
  const isRunning = useRunState(run, ({ status }) => status.kind === 'running');
  const chosen = PLAY_MODES.find(({ id }) => id === playMode)!;
  // The browser's own list, under a face that has room for the name only on wide screens.
  return (
    <span className="relative flex min-h-12 min-w-12 items-center justify-center gap-2 rounded-full bg-current/8 font-semibold hover:bg-current/15 has-disabled:opacity-50 has-focus-visible:outline-3 has-focus-visible:outline-sky sm:px-4">
      <span aria-hidden="true" className="text-xl">
        {chosen.emoji}
      </span>
      <span aria-hidden="true" className="max-sm:hidden">
        {chosen[lang]} ▾
      </span>
      <select
        aria-label={TEXTS.playMode[lang]}
        title={chosen[lang]}
        value={playMode}
        disabled={isRunning}
        onChange={(event) => onPlayMode(event.target.value as PlayModeId)}
        className="absolute inset-0 cursor-pointer bg-white text-ink opacity-0 disabled:cursor-default"
      >
        {PLAY_MODES.map(({ id, emoji, ...name }) => (
          <option key={id} value={id}>
            {emoji} {name[lang]}
          </option>
        ))}
      </select>
    </span>
  );
}

const CLOCK_TICK_MS = 200;

function ClockChip({ clock }: { clock: SpeedClock }) {
  const { lang } = useI18n();
  const [shown, setShown] = useState(clock.elapsed);
  useEffect(() => {
    const timer = setInterval(() => setShown(clock.elapsed), CLOCK_TICK_MS);
    return () => clearInterval(timer);
  }, [clock]);
  return (
    <span
      title={TEXTS.clock[lang]}
      className="rounded-full bg-sun px-3 py-2 font-extrabold text-ink tabular-nums"
    >
      ⏱️ {formatRunTime(shown, lang)}
    </span>
  );
}
