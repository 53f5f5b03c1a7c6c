import '../gamekit/game.css';
import './forest.css';
import { useState } from 'react';
import { syncProgress } from '../account/record-win.ts';
import { useChildState } from '../account/use-child-state.ts';
import { useAppBack } from '../kit/app-back.ts';
import { SkipButton } from '../kit/SkipButton.tsx';
import { directionOf, type Lang } from '../kit/text.ts';
import { usePageStart } from '../kit/use-page-start.ts';
import {
  type ForestResult,
  forestLevelKey,
  loadForestProgress,
  mergeForestProgress,
  saveForestResult,
} from '../progress/forest-progress.ts';
import { ChapterList } from './ChapterList.tsx';
import { ForestLevelScreen } from './ForestLevelScreen.tsx';
import { LevelMap } from './LevelMap.tsx';

type View =
  | { readonly name: 'chapters' }
  | { readonly name: 'map'; readonly chapter: number }
  | { readonly name: 'play'; readonly chapter: number; readonly index: number };

const LAST_LEVEL = 10;

interface ForestGameProps {
  lang: Lang;
  onExit: () => void;
}

/** The forest from the list of its chapters to the level that is played. */
export function ForestGame({ lang, onExit }: ForestGameProps) {
  const [view, setView] = useState<View>({ name: 'chapters' });
  const [progress, setProgress] = useChildState(loadForestProgress);
  usePageStart(view);

  /** Goes one page back; returns false on the first page. */
  const goBack = () => {
    if (view.name === 'chapters') return false;
    setView(view.name === 'play' ? { name: 'map', chapter: view.chapter } : { name: 'chapters' });
    return true;
  };
  useAppBack(goBack);

  if (view.name === 'chapters') {
    return (
      <ChapterList
        lang={lang}
        progress={progress}
        onOpen={(chapter) => setView({ name: 'map', chapter })}
        onBack={onExit}
      />
    );
  }

  const { chapter } = view;
  if (view.name === 'map') {
    return (
      <LevelMap
        lang={lang}
        chapter={chapter}
        progress={progress}
        onPlay={(index) => setView({ name: 'play', chapter, index })}
        onBack={goBack}
      />
    );
  }

  const { index } = view;
  const keepResult = (result: ForestResult) => {
    setProgress(mergeForestProgress(progress, saveForestResult(chapter, index, result)));
    syncProgress();
  };
  const goOn = () =>
    setView(
      index < LAST_LEVEL ? { name: 'play', chapter, index: index + 1 } : { name: 'chapters' },
    );
  const key = forestLevelKey(chapter, index);
  return (
    <main dir={directionOf(lang)}>
      <ForestLevelScreen
        key={key}
        lang={lang}
        chapter={chapter}
        index={index}
        onDone={keepResult}
        onExit={goBack}
        onNext={goOn}
      />
      <SkipButton
        key={`skip ${key}`}
        id={`forest:${chapter}:${index}`}
        onSkip={goOn}
        isSolved={() => key in progress.levels}
      />
    </main>
  );
}
