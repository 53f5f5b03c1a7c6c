import type { Lang } from '../kit/text.ts';
import { ButtonSign } from './ButtonSign.tsx';
import { TEXTS } from './texts.ts';

interface ForestHeaderProps {
  lang: Lang;
  onBack: () => void;
  title: string;
  /** A small badge at the end of the row. */
  right?: string;
}

/** The top row of the chapter list and of a level map. */
export const ForestHeader = ({ lang, onBack, title, right }: ForestHeaderProps) => (
  <header className="forest-header">
    <button type="button" onClick={onBack} aria-label={TEXTS.back[lang]} className="game-pill disc">
      <ButtonSign name="back" turns />
    </button>
    <h1>{title}</h1>
    {right && <p className="badge">{right}</p>}
  </header>
);
