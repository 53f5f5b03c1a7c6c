import type { ReactNode } from 'react';
import { useI18n } from '../../kit/i18n.tsx';
import type { DirectCommand, PuzzleGame } from './puzzle-flow.ts';
import { TEXTS } from './texts.ts';
import type { TutorialStep } from './tutorial.ts';
import { usePuzzle, useTutorialStep } from './use-puzzle.ts';

interface PadProps {
  game: PuzzleGame;
  /** What the child is told to press. */
  next: TutorialStep['next'] | undefined;
}

interface ButtonProps extends PadProps {
  command: DirectCommand;
  className: string;
  /** What the button shows, if not its name. */
  sign?: string;
  /** Where the arrow pointing at it is placed. */
  arrowAt?: 'top' | 'side';
}

function PadButton({ game, next, command, className, sign, arrowAt = 'top' }: ButtonProps) {
  const { lang } = useI18n();
  const name = TEXTS[command][lang];
  const isNext = next === command;
  return (
    <button
      type="button"
      title={name}
      aria-label={name}
      data-next={isNext || undefined}
      onClick={() => game.control(command)}
      className={`puzzle-button ${className}`}
    >
      <span className="game-key">{sign ?? name}</span>
      {isNext && <StepArrow at={arrowAt} />}
    </button>
  );
}

/** Bounces beside what to press next and points at it. */
export const StepArrow = ({ at }: { at: 'top' | 'side' | 'below' }) => (
  <svg aria-hidden="true" viewBox="0 0 30 30" className="step-arrow" data-at={at}>
    <path d="M11 2h8v12h7L15 28 4 14h7z" />
  </svg>
);

/** Left stays left in both languages. */
const DirectionButtons = (props: PadProps) => (
  <div dir="ltr" className="game-pad">
    <PadButton {...props} command="forward" sign="▲" className="col-start-2" />
    <PadButton {...props} command="turnLeft" sign="↺" className="small col-start-1" />
    <PadButton {...props} command="backward" sign="▼" className="col-start-2" />
    <PadButton {...props} command="turnRight" sign="↻" className="small col-start-3" />
  </div>
);

function HandButtons(props: PadProps): ReactNode {
  if (props.game.setup.map.paintGoal) {
    return <PadButton {...props} command="paint" className="hand paint [--key:#4ade80]" />;
  }
  return (
    <>
      <PadButton {...props} command="pickUp" className="hand [--key:#fcd34d]" />
      <PadButton {...props} command="putDown" className="hand [--key:#fdba74]" arrowAt="side" />
    </>
  );
}

/** Buttons that steer the robot, in the lower corners, with anything urgent between them. */
export function PuzzleHands({ game, children }: { game: PuzzleGame; children: ReactNode }) {
  const { lang } = useI18n();
  const isRunning = usePuzzle(game, (state) => state.isRunning);
  const next = useTutorialStep(game)?.next;
  return (
    <footer data-running={isRunning || undefined} className="hands">
      <div>
        <DirectionButtons game={game} next={next} />
        <p className="game-keys">{TEXTS.keys[lang]}</p>
      </div>
      <div className="urgent">{children}</div>
      <div className="actions">
        <HandButtons game={game} next={next} />
      </div>
    </footer>
  );
}
