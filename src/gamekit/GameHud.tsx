import './game.css';
import './panels.css';
import type { CSSProperties, ReactNode } from 'react';
import { useI18n } from '../kit/i18n.tsx';
import type { BilingualText } from '../kit/text.ts';

interface GameHudProps {
  /** The small line over the title: the land, or what kind of level this is. */
  where: string;
  title: string;
  /** The boss's bar. */
  foe?: ReactNode;
  /** Hearts and gear. */
  children: ReactNode;
  /** The button that skips the level. */
  skip?: ReactNode;
  onExit: () => void;
  /** The label of the exit button, if it isn't "Back". */
  exitLabel?: BilingualText;
}

/** What every fight and run is given. */
export interface GameWays {
  /** Called once, when nothing can take the victory away any more. */
  onWin: () => void;
  onExit: () => void;
  skip?: ReactNode;
}

const BACK = { fa: '→ بازگشت', en: '← Back' };

/** The top row of a fight or a run. */
export function GameHud({
  where,
  title,
  foe,
  children,
  skip,
  onExit,
  exitLabel = BACK,
}: GameHudProps) {
  const { lang } = useI18n();
  return (
    <header className="game-hud">
      <div className="game-plate">
        <p className="where">{where}</p>
        <h1>{title}</h1>
      </div>
      {foe}
      <div className="game-strip">{children}</div>
      <HudSkip>{skip}</HudSkip>
      <button type="button" onClick={onExit} className="game-pill">
        {exitLabel[lang]}
      </button>
    </header>
  );
}

/**
 * Holds the button that skips the level. Up here its question opens downwards; on phones, where the
 * button may stand anywhere, below the whole row.
 */
export const HudSkip = ({ children }: { children?: ReactNode }) =>
  children && (
    <div className="game-skip shrink-0 [--pill:rgb(255_255_255/0.94)] **:[[role=dialog]]:pointer-events-auto **:[[role=dialog]]:inset-[auto] **:[[role=dialog]]:end-0 max-sm:*:static **:[[role=dialog]]:top-full **:[[role=dialog]]:mt-2">
      {children}
    </div>
  );

interface HeartsProps {
  left: number;
  of: number;
  label: string;
}

export const Hearts = ({ left, of, label }: HeartsProps) => (
  <span role="img" aria-label={`${label}: ${left}/${of}`} title={label} className="hearts">
    {Array.from({ length: of }, (_, index) =>
      // biome-ignore lint/suspicious/noArrayIndexKey: hearts have no identity but their place
      index < left ? <span key={index}>♥</span> : <s key={index}>♥</s>,
    )}
  </span>
);

interface GearProps {
  sign: string;
  /** How much of it is left. */
  count: number | string;
  label: string;
  isMissing?: boolean;
}

export const Gear = ({ sign, count, label, isMissing = false }: GearProps) => (
  <span title={label} className={isMissing ? 'missing' : ''}>
    <span aria-hidden="true">{sign}</span>
    <span className="sr-only">{label}</span> {count}
  </span>
);

interface FoeBarProps {
  name: string;
  left: number;
  of: number;
  /** A note on the state of the fight, such as its second phase. */
  badge?: string;
  /** The ends of the bar's gradient, if it isn't the usual one. */
  colors?: readonly [string, string];
}

export const FoeBar = ({ name, left, of, badge, colors }: FoeBarProps) => (
  <section className="game-foe" aria-label={name}>
    <span>{name}</span>
    {badge && <span className="badge">{badge}</span>}
    <span className="left">
      {left}/{of}
    </span>
    <span
      className="bar"
      style={
        { '--fill': colors && `linear-gradient(90deg, ${colors.join(', ')})` } as CSSProperties
      }
    >
      <span style={{ width: `${(100 * left) / of}%` }} />
    </span>
  </section>
);
