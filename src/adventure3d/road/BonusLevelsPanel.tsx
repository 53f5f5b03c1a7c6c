import '../../gamekit/game.css';
import { directionOf, type Lang } from '../../kit/text.ts';
import { DropDown } from '../DropDown.tsx';
import type { AdventureLevel } from '../levels/level.ts';

const BONUS = { fa: 'مرحله‌های جایزه', en: 'Bonus levels' };

interface BonusLevelsPanelProps {
  /** Whether its texts are in Persian. */
  fa: boolean;
  levels: readonly AdventureLevel[];
  /** The ids of the finished levels. */
  done: ReadonlySet<string>;
  onPlay: (level: AdventureLevel) => void;
}

/** The levels beside the road. The list hangs under its button, wherever the screen places that. */
export function BonusLevelsPanel({ fa, levels, done, onPlay }: BonusLevelsPanelProps) {
  const lang: Lang = fa ? 'fa' : 'en';
  return (
    <div dir={directionOf(lang)}>
      <DropDown
        label={
          <>
            <span aria-hidden="true">★</span> {BONUS[lang]}
          </>
        }
        look="bg-amber-300"
        className="relative w-fit"
        panel="absolute start-0 top-full z-20 mt-2 max-h-[45dvh] w-60 p-2"
      >
        {levels.map((level) => (
          <button
            key={level.id}
            type="button"
            onClick={() => onPlay(level)}
            className="flex min-h-12 w-full items-center gap-2 rounded-xl px-2 text-start font-semibold hover:bg-amber-100"
          >
            {done.has(level.id) ? '✅' : '⭐'}
            <span>{level.title[lang]}</span>
          </button>
        ))}
      </DropDown>
    </div>
  );
}
