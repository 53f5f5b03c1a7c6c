import { type ReactNode, useEffect, useState } from 'react';
import { PalettePicker } from '../../account/PalettePicker.tsx';
import { isSiteLook } from '../../account/site-look.ts';
import { celebrate } from '../../celebration/celebration.ts';
import type { LessonMode } from '../../content/lesson.ts';
import type { Goal } from '../../engine/goal.ts';
import { describeGoal, isGoalMet } from '../../engine/judge.ts';
import type { WorldConfig } from '../../engine/world-config.ts';
import { BackButton } from '../../kit/BackButton.tsx';
import { useI18n } from '../../kit/i18n.tsx';
import { Toast, type ToastRecord } from '../../kit/Toast.tsx';
import { directionOf } from '../../kit/text.ts';
import { learnTheme } from '../list/learn-theme.ts';
import { AppMenuBar } from '../menu/AppMenuBar.tsx';
import type { MenuAction, MenuPlace } from '../menu/menu-action.ts';
import { CheatSheet } from '../program/CheatSheet.tsx';
import { SensorsPanel } from '../program/SensorsPanel.tsx';
import type { GridRun } from '../run/grid-run.ts';
import { RunCustomizer } from '../run/RunCustomizer.tsx';
import { RunProgram } from '../run/RunProgram.tsx';
import { RunVoice } from '../run/RunVoice.tsx';
import { RunWorld } from '../run/RunWorld.tsx';
import type { RunEnd, RunStatus } from '../run/run-status.ts';
import { StatusBar } from '../run/StatusBar.tsx';
import { useGridRun, useRunState } from '../run/use-grid-run.ts';
import { PracticeSuccess } from './PracticeSuccess.tsx';
import { practiceLine } from './practice-status.ts';

/** An empty field with the robot in its lower left corner. */
export const DEFAULT_PRACTICE_WORLD: WorldConfig = {
  width: 24,
  height: 16,
  robot: { position: { x: 0, y: 15 }, direction: 'east' },
};

const TEXTS = {
  notYet: (goal: Goal) => ({
    fa: `هنوز نشد — ${describeGoal(goal, 'fa')} 💪`,
    en: `Not there yet — ${describeGoal(goal, 'en')} 💪`,
  }),
  editWorld: { fa: '🛠️ ویرایش همین دنیا', en: '🛠️ Edit this world' },
};

/** What the menu opens over the world of the screen itself. */
const PRACTICE_DIALOGS = ['voice', 'cheat', 'customize'] as const;
type PracticeDialog = (typeof PRACTICE_DIALOGS)[number];

interface Props {
  config?: WorldConfig;
  title?: string;
  /** What a run should reach; without one, a run just ends. */
  goal?: Goal;
  mode?: LessonMode;
  /** Shows the robot's sensors under the typed program. */
  showSensors?: boolean;
  /** Leads on to the next map, which is offered after a success. */
  onNextMap?: () => void;
  onPickMap?: () => void;
  onMenuAction: (action: MenuAction) => void;
  menuLeadsTo?: (place: MenuPlace) => boolean;
  onBack?: () => void;
  onEditWorld?: (config: WorldConfig) => void;
}

/** The laboratory: the child runs programs on a world, and nothing is scored or recorded. */
export function PracticeScreen({
  config = DEFAULT_PRACTICE_WORLD,
  goal,
  mode = 'firstStep',
  showSensors = false,
  ...props
}: Props) {
  const { lang, t } = useI18n();
  const theme = learnTheme(mode);
  const [toast, setToast] = useState<ToastRecord | null>(null);
  const [dialog, setDialog] = useState<PracticeDialog | null>(null);

  const judge = ({ status, world }: RunEnd): RunStatus => {
    if (status.kind === 'error') return status;
    if (!goal) return { kind: 'idle' };
    if (isGoalMet(world, goal)) {
      // The card comes first.
      setTimeout(() => celebrate());
      return { kind: 'success' };
    }
    setToast({ text: TEXTS.notYet(goal)[lang], kind: 'error' });
    return { kind: 'goalMissed' };
  };
  const run = useGridRun({ config, lang, judge });
  // biome-ignore lint/correctness/useExhaustiveDependencies: another world begins afresh
  useEffect(() => run.reset(), [run, config]);

  const onAction = (action: MenuAction) => {
    const own = PRACTICE_DIALOGS.find((type) => type === action.type);
    if (own) setDialog(own);
    else props.onMenuAction(action);
  };

  return (
    <div
      dir={directionOf(lang)}
      className={`flex min-h-dvh flex-col wide:h-dvh wide:min-h-150 ${theme.page}`}
      style={theme.pageStyle}
    >
      <AppMenuBar
        title={props.title ?? t('demoTitle')}
        subtitle={t('lessonFreePractice')}
        enabledMenus={{ file: false, view: true }}
        onAction={onAction}
        leadsTo={props.menuLeadsTo}
      />
      {(props.onBack || props.onEditWorld || goal) && (
        <div className="flex flex-wrap items-center gap-2 px-3 pt-3">
          {props.onBack && <BackButton onClick={props.onBack} />}
          {isSiteLook() && <PalettePicker />}
          {goal && (
            <p className="flex-1 text-center max-sm:order-last max-sm:basis-full">
              <span className="inline-block rounded-full bg-sun px-4 py-1 leading-6 font-extrabold text-ink">
                {t('lessonGoalLabel')}: {describeGoal(goal, lang)}
              </span>
            </p>
          )}
          {props.onEditWorld && (
            <button
              type="button"
              onClick={() => props.onEditWorld?.(config)}
              className="ms-auto min-h-12 rounded-full bg-current/8 px-5 font-semibold hover:bg-current/15"
            >
              {TEXTS.editWorld[lang]}
            </button>
          )}
        </div>
      )}
      <main className="flex min-h-0 flex-1 flex-col gap-2 p-3 wide:grid wide:grid-cols-[420px_minmax(0,1fr)] wide:grid-rows-[minmax(0,1fr)_auto] wide:gap-x-3 wide:pb-0">
        {/* On a phone, the world and what Bexi says of it stay in sight above a long program. */}
        <div className="sticky top-2 z-10 wide:contents">
          <div className="h-[33dvh] min-h-65 wide:col-start-2 wide:row-start-1 wide:h-auto">
            <RunWorld run={run} mode={mode} />
          </div>
          <StatusBar run={run} theme={theme} tell={practiceLine} className="wide:col-span-2" />
        </div>
        <div className="h-[calc(67dvh-10rem)] min-h-100 text-ink wide:row-start-1 wide:h-auto wide:min-h-0">
          <RunProgram
            run={run}
            mode={mode}
            bottomSlot={showSensors ? <PracticeSensors run={run} /> : undefined}
          />
        </div>
      </main>
      <PracticeResult run={run} {...props}>
        {toast && <Toast message={toast.text} kind={toast.kind} onDone={() => setToast(null)} />}
      </PracticeResult>
      {dialog === 'cheat' && <CheatSheet onClose={() => setDialog(null)} />}
      {dialog === 'voice' && <RunVoice run={run} onClose={() => setDialog(null)} />}
      {dialog === 'customize' && <RunCustomizer run={run} onClose={() => setDialog(null)} />}
    </div>
  );
}

function PracticeSensors({ run }: { run: GridRun }) {
  return <SensorsPanel world={useRunState(run, (state) => state.world)} />;
}

interface ResultProps extends Pick<Props, 'onNextMap' | 'onPickMap'> {
  run: GridRun;
  /** The message of a missed goal; a success has no use for it any more. */
  children: ReactNode;
}

function PracticeResult({ run, onNextMap, onPickMap, children }: ResultProps) {
  const isSolved = useRunState(run, ({ status }) => status.kind === 'success');
  if (!isSolved) return children;
  const pickMap = () => {
    // The child may pick the same map again, and then begins it anew.
    run.reset();
    onPickMap?.();
  };
  return (
    <PracticeSuccess
      onNextMap={onNextMap}
      onPickMap={onPickMap && pickMap}
      onStay={() => run.stay()}
    />
  );
}
