import 'vazirmatn/Vazirmatn-font-face.css';
import { useState } from 'react';
import { ALL_LEVELS, BONUS_LEVELS } from '../../../src/adventure3d/levels/all-levels.ts';
import { Bexi3DPlayground } from '../../../src/adventure3d/puzzle/PuzzleScreen.tsx';
import { I18nProvider } from '../../../src/kit/i18n.tsx';
import { SkipButton } from '../../../src/kit/SkipButton.tsx';
import '../picture-quality.ts';

const LEVELS = [...ALL_LEVELS, ...BONUS_LEVELS];

/** Any puzzle of the 3D adventure by its id: `&level=c1-15`, and `&low` to draw it quickly. */
function Stage() {
  const [id, setId] = useState(new URLSearchParams(location.search).get('level') ?? 'c1-1');
  const index = LEVELS.findIndex((level) => level.id === id);
  const level = LEVELS[index]!;
  return (
    <Bexi3DPlayground
      map={level.map}
      levelId={id}
      title={level.title}
      awardOnWin={level.pieces[0]}
      solution={level.solution}
      onWin={() => document.body.setAttribute('data-won', id)}
      onNext={() => setId(LEVELS[index + 1]!.id)}
      skip={
        <SkipButton
          id={`3d:${id}`}
          onSkip={() => document.body.replaceChildren('skipped')}
          inline
        />
      }
      onExit={() => document.body.replaceChildren('out')}
    />
  );
}

export default () => (
  <I18nProvider>
    <Stage />
  </I18nProvider>
);
