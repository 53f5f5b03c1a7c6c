import { type ReactNode, useState } from 'react';
import { useAppBack } from '../../kit/app-back.ts';
import { SkipButton } from '../../kit/SkipButton.tsx';
import { usePageStart } from '../../kit/use-page-start.ts';
import { getStars } from '../../progress/star-store.ts';
import { type HunterLevel, HunterMap, type HunterMapProps } from './HunterMap.tsx';

interface LevelWays {
  onBack: () => void;
  onNext: () => void;
  /** Missing on the last level. */
  skipButton: ReactNode;
}

interface Props<Level extends HunterLevel> extends Omit<HunterMapProps<Level>, 'onPick'> {
  nextLevel: (id: string) => Level | undefined;
  /** The screen that plays a level. */
  children: (level: Level, ways: LevelWays) => ReactNode;
}

/** A hunter's levels: from their map to one of them, on to the next, and back. */
export function HunterGame<Level extends HunterLevel>(props: Props<Level>) {
  const { nextLevel, children, ...map } = props;
  const [level, setLevel] = useState<Level>();
  const onBack = () => setLevel(undefined);
  usePageStart(level);
  useAppBack(() => {
    if (level) onBack();
    return level !== undefined;
  });
  if (!level) return <HunterMap {...map} onPick={setLevel} />;
  const next = nextLevel(level.id);
  const onNext = () => setLevel(next);
  const skipButton = next && (
    <SkipButton id={level.id} onSkip={onNext} isSolved={() => getStars(level.id) > 0} inline />
  );
  return children(level, { onBack, onNext, skipButton });
}
