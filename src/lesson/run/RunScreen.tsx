import type { ReactNode } from 'react';
import type { SkinId } from '../../content/skin-id.ts';
import { useI18n } from '../../kit/i18n.tsx';
import { directionOf } from '../../kit/text.ts';
import { useMediaQuery, useWindowShape } from '../../kit/window-shape.ts';
import type { LearnTheme } from '../list/learn-theme.ts';
import './run-screen.css';

interface Props {
  theme: LearnTheme;
  skin?: SkinId;
  /** Lies over both columns, in low windows over that of the world. */
  menu?: ReactNode;
  bar?: ReactNode;
  says: ReactNode;
  world: ReactNode;
  program: ReactNode;
  console?: ReactNode;
  /** In wide windows the program stands where reading begins. */
  programFirst?: boolean;
  /** Bexi speaks beside the world instead of above it. */
  saysBeside?: boolean;
  /** What opens over the screen. */
  children?: ReactNode;
}

/** On a phone lower than this, as with its keyboard open, a pinned world would cover the program. */
const LOW = '(max-height: 37.99rem)';

/**
 * Where programs run: Bexi and the board in their place, and the program. On a phone they stand
 * below each other and the page grows with the program; in a window on its side they are neighbours.
 */
export function RunScreen({ theme, skin = 'none', programFirst, saysBeside, ...parts }: Props) {
  const { lang } = useI18n();
  const shape = useWindowShape();
  const isLowPhone = useMediaQuery(LOW) && shape === 'phone';
  return (
    <div
      dir={directionOf(lang)}
      data-window={shape}
      data-low={isLowPhone || undefined}
      data-beside={saysBeside || undefined}
      data-look={theme.kind}
      data-skin={skin}
      className={`run-screen ${programFirst ? 'program-first' : ''} ${theme.page}`}
    >
      {parts.menu && <div className="menu">{parts.menu}</div>}
      {parts.bar && (
        // More of the sky shows through than of the cards on other pages.
        <header className={`bar ${theme.headerBar} in-data-[look=playful]:bg-white/60!`}>
          {parts.bar}
        </header>
      )}
      <main className="contents">
        {parts.says}
        {parts.world}
        <div className="side">
          {parts.program}
          {parts.console}
        </div>
      </main>
      {parts.children}
    </div>
  );
}
