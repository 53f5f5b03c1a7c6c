import type { ReactNode } from 'react';
import { useI18n } from '../../kit/i18n.tsx';
import { DirectionButtons, HandButtons } from './PuzzlePad.tsx';
import type { PuzzleGame } from './puzzle-flow.ts';
import { TEXTS } from './texts.ts';
import { usePuzzle, useTutorialStep } from './use-puzzle.ts';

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
