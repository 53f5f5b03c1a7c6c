import { useResultKeys } from '../../kit/dialog.ts';
import { useI18n } from '../../kit/i18n.tsx';
import type { PuzzleGame } from './puzzle-game.ts';
import { TEXTS } from './texts.ts';
import { usePuzzle } from './use-puzzle.ts';

interface PuzzleWinCardProps {
  game: PuzzleGame;
  onNext: (() => void) | undefined;
  onExit: () => void;
}

export function PuzzleWinCard({ game, onNext, onExit }: PuzzleWinCardProps) {
  const { lang } = useI18n();
  const message = usePuzzle(game, (state) => state.message);
  const card = useResultKeys(true, onNext, onExit);
  return (
    <div ref={card} role="dialog" className="won">
      <h2>🎉 {TEXTS.won[lang]}</h2>
      <p>{message?.text[lang]}</p>
      {onNext && (
        <button type="button" onClick={onNext} className="btn-main">
          {TEXTS.next[lang]} ›
        </button>
      )}
      <button type="button" onClick={onExit} className="btn-quiet">
        {TEXTS.map[lang]}
      </button>
    </div>
  );
}
