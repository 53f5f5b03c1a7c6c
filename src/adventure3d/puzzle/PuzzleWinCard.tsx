import { GameCard } from '../../gamekit/GameCard.tsx';
import { useI18n } from '../../kit/i18n.tsx';
import type { PuzzleGame } from './puzzle-flow.ts';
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
  const toMap = { label: TEXTS.map[lang], onPress: onExit };
  return (
    <GameCard
      kind="won"
      // A puzzle isn't played in a hurry.
      isAfterPlay={false}
      title={`🎉 ${TEXTS.won[lang]}`}
      {...(onNext
        ? { way: { label: `${TEXTS.next[lang]} ›`, onPress: onNext }, other: toMap }
        : { way: toMap })}
    >
      <p className="text">{message?.text[lang]}</p>
    </GameCard>
  );
}
