import '../../gamekit/panels.css';
import type { ReactNode } from 'react';
import { HudSkip } from '../../gamekit/GameHud.tsx';
import { useI18n } from '../../kit/i18n.tsx';
import type { BilingualText } from '../../kit/text.ts';
import { BackpackIcon } from '../backpack/BackpackIcon.tsx';
import { TEXTS } from './texts.ts';

interface PuzzleHeaderProps {
  title: BilingualText;
  /** How many the child has won back. */
  pieces: number;
  onBackpack: () => void;
  onExit: () => void;
  skip: ReactNode;
}

export function PuzzleHeader({ title, pieces, onBackpack, onExit, skip }: PuzzleHeaderProps) {
  const { lang } = useI18n();
  return (
    <header className="game-hud">
      <div className="game-plate">
        <p className="where">{TEXTS.game[lang]}</p>
        <h1>{title[lang]}</h1>
      </div>
      <button
        type="button"
        onClick={onBackpack}
        aria-label={`${TEXTS.backpack[lang]} (${pieces})`}
        className="game-pill"
      >
        <BackpackIcon />
        <span className="max-xl:sr-only">{TEXTS.backpack[lang]}</span>
        <b className="badge">{pieces}</b>
      </button>
      <HudSkip>{skip}</HudSkip>
      <button type="button" onClick={onExit} aria-label={TEXTS.back[lang]} className="game-pill">
        <span aria-hidden="true" className="rtl:-scale-x-100">
          ←
        </span>
        <span className="phone:sr-only low:sr-only">{TEXTS.back[lang]}</span>
      </button>
    </header>
  );
}
