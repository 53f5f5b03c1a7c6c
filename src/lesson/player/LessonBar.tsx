import { type ReactNode, useEffect, useState } from 'react';
import { PalettePicker } from '../../account/PalettePicker.tsx';
import { isSiteLook } from '../../account/site-palettes.ts';
import type { Lesson } from '../../content/lesson.ts';
import { BackButton } from '../../kit/BackButton.tsx';
import { chooseNextByPad } from '../../kit/gamepad.ts';
import { useI18n } from '../../kit/i18n.tsx';
import { makeText } from '../../kit/text.ts';
import { useWindowShape } from '../../kit/window-shape.ts';
import { PLAY_MODES, type PlayModeId } from '../../progress/play-modes.ts';
import { formatRunTime } from '../../progress/play-records.ts';
import type { GridRun } from '../run/grid-run.ts';
import { useRunState } from '../run/use-grid-run.ts';
import './lesson-title.css';
import type { SpeedClock } from './speed-clock.ts';

const TEXTS = {
  cheatSheet: { fa: 'برگه‌ی راهنما', en: 'Cheat sheet' },
  voice: { fa: 'صدا', en: 'Voice' },
  playMode: { fa: 'حالت بازی', en: 'Play mode' },
  clock: { fa: 'زمان‌سنج چالش سرعتی', en: 'Speed-run timer' },
};

interface Props {
  lesson: Lesson;
  run: GridRun;
  clock: SpeedClock;
  playMode: PlayModeId;
  onPlayMode: (mode: PlayModeId) => void;
  onBack: () => void;
  onTool: (tool: LessonTool) => void;
}

/** The panels that open beside the lesson. */
export type LessonTool = 'cheatSheet' | 'voice' | 'customizer';

/** The bar above a lesson: the way back, the title and the tools. */
export function LessonBar({ lesson, run, clock, playMode, ...props }: Props) {
  const { lang } = useI18n();
  const isRoomy = useWindowShape() === 'roomy';
  return (
    <>
      <BackButton onClick={props.onBack} />
      <div className="min-w-0 flex-1">{isRoomy && <LessonTitle lesson={lesson} />}</div>
      {isSiteLook() && <PalettePicker />}
      {playMode === 'speed' && isRoomy && (
        <span
          title={TEXTS.clock[lang]}
          className="rounded-full bg-sun px-3 py-2 font-extrabold whitespace-nowrap text-ink"
        >
          ⏱️ <ClockTime key={lesson.id} clock={clock} />
        </span>
      )}
      <PlayModeSelect run={run} playMode={playMode} onPlayMode={props.onPlayMode}>
        {playMode === 'speed' && !isRoomy && <ClockTime key={lesson.id} clock={clock} />}
      </PlayModeSelect>
      {playMode !== 'noHint' && (
        <ToolButton label={TEXTS.cheatSheet[lang]} onClick={() => props.onTool('cheatSheet')}>
          📖
        </ToolButton>
      )}
      <ToolButton label={TEXTS.voice[lang]} onClick={() => props.onTool('voice')}>
        🎙️
      </ToolButton>
      <CustomizeButton run={run} onClick={() => props.onTool('customizer')} />
    </>
  );
}

/** Shown in the bar of roomy windows, and at the top of Bexi's bubble in others. */
export function LessonTitle({ lesson }: { lesson: Lesson }) {
  const { lang, t } = useI18n();
  return (
    <h1 className="lesson-title">
      <small>
        {t('lessonNumber')} {lesson.order}
      </small>{' '}
      {lesson.title[lang]}
    </h1>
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
    className="pill p-0 text-2xl leading-none"
  >
    <span className="sign">{children}</span>
  </button>
);

function PlayModeSelect({
  run,
  playMode,
  onPlayMode,
  children,
}: Pick<Props, 'run' | 'playMode' | 'onPlayMode'> & {
  /** Shown small under the emoji. */
  children: ReactNode;
}) {
  const { lang } = useI18n();
  const isRunning = useRunState(run, ({ status }) => status.kind === 'running');
  const isRoomy = useWindowShape() === 'roomy';
  const chosen = PLAY_MODES.find(({ id }) => id === playMode)!;
  // An invisible native select lies over a face that shows the name only in roomy windows.
  return (
    <span className="pill relative has-disabled:opacity-40 has-focus-visible:outline-3 has-focus-visible:outline-sky-600">
      <span aria-hidden="true" className="grid justify-items-center">
        <span className={`sign ${children ? 'text-base leading-5' : 'text-xl'}`}>
          {chosen.emoji}
        </span>
        {children && <span className="-mx-4 text-sm leading-4 font-extrabold">{children}</span>}
      </span>
      {isRoomy && (
        <span aria-hidden="true" className="max-[74.99rem]:hidden">
          {chosen[lang]} ▾
        </span>
      )}
      <select
        aria-label={TEXTS.playMode[lang]}
        title={chosen[lang]}
        value={playMode}
        disabled={isRunning}
        onKeyDown={chooseNextByPad}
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

function ClockTime({ clock }: { clock: SpeedClock }) {
  const { lang } = useI18n();
  const [shown, setShown] = useState(clock.elapsed);
  useEffect(() => {
    const timer = setInterval(() => setShown(clock.elapsed), CLOCK_TICK_MS);
    return () => clearInterval(timer);
  }, [clock]);
  return <span className="tabular-nums">{formatRunTime(shown, lang)}</span>;
}
