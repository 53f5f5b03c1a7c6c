import { useEffect, useState } from 'react';
import { PalettePicker } from '../../account/PalettePicker.tsx';
import { isSiteLook } from '../../account/site-palettes.ts';
import { celebrate } from '../../celebration/celebration.ts';
import type { LessonMode } from '../../content/lesson.ts';
import { describeGoal } from '../../engine/goal-texts.ts';
import type { Goal } from '../../engine/goal-types.ts';
import { isGoalMet } from '../../engine/judge.ts';
import type { WorldConfig } from '../../engine/world-config.ts';
import { BackButton } from '../../kit/BackButton.tsx';
import { useI18n } from '../../kit/i18n.tsx';
import { useWindowShape } from '../../kit/window-shape.ts';
import { learnTheme } from '../list/learn-theme.ts';
import { AppMenuBar } from '../menu/AppMenuBar.tsx';
import type { MenuAction } from '../menu/menu-action.ts';
import { SensorsPanel } from '../program/SensorsPanel.tsx';
import { BexiSays } from '../run/BexiSays.tsx';
import type { GridRun } from '../run/grid-run.ts';
import { RunCheatSheet } from '../run/RunCheatSheet.tsx';
import { RunCustomizer } from '../run/RunCustomizer.tsx';
import { RunProgram } from '../run/RunProgram.tsx';
import { RunScreen } from '../run/RunScreen.tsx';
import { RunVoice } from '../run/RunVoice.tsx';
import { RunWorld } from '../run/RunWorld.tsx';
import type { RunEnd, RunStatus } from '../run/run-status.ts';
import { StatusLine } from '../run/StatusLine.tsx';
import { useGridRun, useRunState } from '../run/use-grid-run.ts';
import { PracticeSuccess } from './PracticeSuccess.tsx';
import { practiceLine } from './practice-line.ts';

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

/** The menu's dialogs that this screen opens itself, over its own world. */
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
  const shape = useWindowShape();
  const isRoomy = shape === 'roomy';
  const theme = learnTheme(mode);
  const [dialog, setDialog] = useState<PracticeDialog | null>(null);

  const finish = ({ status, world }: RunEnd): RunStatus => {
    if (status.kind === 'error') return status;
    if (!goal) return { kind: 'idle' };
    if (isGoalMet(world, goal)) {
      // The card comes first.
      setTimeout(() => celebrate());
      return { kind: 'success' };
    }
    return { kind: 'goalMissed', reason: TEXTS.notYet(goal) };
  };
  const run = useGridRun({ config, lang, finish });
  // biome-ignore lint/correctness/useExhaustiveDependencies: another world begins afresh
  useEffect(() => run.reset(), [run, config]);

  const onAction = (action: MenuAction) => {
    const own = PRACTICE_DIALOGS.find((type) => type === action.type);
    if (own) setDialog(own);
    else props.onMenuAction(action);
  };

  // Without a goal, Bexi's bubble shows the status.
  const status = goal && <StatusLine run={run} tell={practiceLine} />;
  const back = props.onBack && <BackButton onClick={props.onBack} />;
  const edit = props.onEditWorld && (
    <button type="button" onClick={() => props.onEditWorld?.(config)} className="pill">
      {TEXTS.editWorld[lang]}
    </button>
  );

  return (
    <RunScreen
      theme={theme}
      programFirst
      menu={
        <AppMenuBar
          title={props.title ?? t('demoTitle')}
          subtitle={t('lessonFreePractice')}
          enabledMenus={{ file: false, view: true }}
          onAction={onAction}
          // In low windows it shares a row, and its look, with the bar.
          transparent={shape === 'low'}
        />
      }
      bar={
        (back || edit) && (
          <>
            {back}
            {isSiteLook() && <PalettePicker />}
            <span className="flex-1" />
            {edit}
          </>
        )
      }
      says={
        <BexiSays
          run={run}
          tell={practiceLine}
          task={goal && `${t('lessonGoalLabel')}: ${describeGoal(goal, lang)}`}
        />
      }
      world={
        <RunWorld run={run} mode={mode} isEmpty={config === DEFAULT_PRACTICE_WORLD}>
          {isRoomy && status}
        </RunWorld>
      }
      program={
        <RunProgram
          run={run}
          mode={mode}
          about={!isRoomy && status}
          bottomSlot={showSensors ? <PracticeSensors run={run} /> : undefined}
        />
      }
    >
      <PracticeResult run={run} {...props} />
      {dialog === 'cheat' && <RunCheatSheet onClose={() => setDialog(null)} />}
      {dialog === 'voice' && <RunVoice run={run} onClose={() => setDialog(null)} />}
      {dialog === 'customize' && <RunCustomizer run={run} onClose={() => setDialog(null)} />}
    </RunScreen>
  );
}

function PracticeSensors({ run }: { run: GridRun }) {
  return <SensorsPanel world={useRunState(run, (state) => state.world)} />;
}

interface ResultProps extends Pick<Props, 'onNextMap' | 'onPickMap'> {
  run: GridRun;
}

function PracticeResult({ run, onNextMap, onPickMap }: ResultProps) {
  const isSolved = useRunState(run, ({ status }) => status.kind === 'success');
  if (!isSolved) return null;
  const pickMap = () => {
    // The child may pick the same map again, which then starts over.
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
