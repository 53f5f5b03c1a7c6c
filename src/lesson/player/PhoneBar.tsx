import { type RefObject, useEffect, useState } from 'react';
import { useI18n } from '../../kit/i18n.tsx';
import type { BilingualText } from '../../kit/text.ts';
import type { LearnTheme } from '../list/learn-theme.ts';

/** The blocks to choose from lie at the lower end of the program. */
const IN_SIGHT = 0.9;

const BUILD: BilingualText = { fa: '🧩 برنامه‌ات رو بساز ⬇', en: '🧩 Build your program ⬇' };

interface Props {
  /** The program, which lies below the task and the world. */
  program: RefObject<HTMLElement | null>;
  theme: LearnTheme;
}

/**
 * The lower edge of a lesson on a phone. It names the next step while the program is out of sight,
 * and leaves its left corner to the button that skips a lesson.
 */
export function PhoneBar({ program, theme }: Props) {
  const { lang } = useI18n();
  const [isInSight, setInSight] = useState(true);

  useEffect(() => {
    const observer = new IntersectionObserver(
      ([entry]) => setInSight(entry!.intersectionRatio >= IN_SIGHT),
      { threshold: IN_SIGHT },
    );
    observer.observe(program.current!);
    return () => observer.disconnect();
  }, [program]);

  return (
    <div
      className={`sticky bottom-0 z-10 flex h-17 items-center px-3 wide:hidden ${theme.kind === 'pro' ? 'bg-slate-950/90' : 'bg-white/95'}`}
    >
      {!isInSight && (
        <button
          type="button"
          onClick={() => program.current?.scrollIntoView({ behavior: 'smooth', block: 'end' })}
          className="btn-main ml-auto px-4 [--accent:var(--color-mint)]"
        >
          {BUILD[lang]}
        </button>
      )}
    </div>
  );
}
