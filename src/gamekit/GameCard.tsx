import './game.css';
import './panels.css';
import { type ReactNode, useEffect } from 'react';
import { STILL_PLAYING_MS, useResultKeys } from '../kit/dialog-keys.ts';

interface Way {
  label: ReactNode;
  onPress: () => void;
}

interface GameCardProps {
  /** Bexi cheers on the edge of a won card; behind a lost one the picture pales. */
  kind: 'intro' | 'won' | 'lost';
  where?: string;
  title: string;
  /** A white bubble over the card's edge: what the boss says. */
  says?: ReactNode;
  children?: ReactNode;
  /** The main button; Enter and Space press it. */
  way: Way;
  /** A second button; Escape presses it unless `onEscape` is given. */
  other?: Way;
  onEscape?: () => void;
  /** A third button, without a key of its own. */
  also?: Way;
  /** A program stands beside the card, and can be changed while it shows. */
  isBeside?: boolean;
  /** There is something to look at: a key pressed once too often doesn't close it. */
  isSlow?: boolean;
  /** It ends or interrupts a game, whose keys the child may still be pressing. */
  isAfterPlay?: boolean;
}

/** Announces the beginning or the end of a game. It lies low, so that the boss stays in sight. */
export function GameCard(props: GameCardProps) {
  const {
    kind,
    where,
    title,
    says,
    children,
    way,
    other,
    also,
    onEscape,
    isBeside = false,
    isSlow = false,
    isAfterPlay = kind !== 'intro',
  } = props;
  const card = useResultKeys<HTMLElement>(
    !isBeside && !isSlow,
    way.onPress,
    onEscape ?? (other ?? way).onPress,
    isAfterPlay ? STILL_PLAYING_MS : 0,
  );
  useEffect(() => {
    if (isBeside) card.current?.querySelector('button')?.focus({ preventScroll: true });
  }, [card, isBeside]);
  return (
    <>
      <div className={`game-shade ${kind}`} />
      <section
        ref={card}
        role="dialog"
        aria-label={title}
        className={`game-card ${isBeside ? 'beside' : ''}`}
      >
        {kind === 'won' && <img src="sprites/bexi-cheer.svg" alt="" className="cheer" />}
        <div className={says ? '' : 'whole'}>
          {where && <p className="where">{where}</p>}
          <h2>{title}</h2>
        </div>
        {says && <GameSays>{says}</GameSays>}
        {children}
        <div className="ways">
          <button
            type="button"
            onClick={way.onPress}
            // A key still held from the game that just ended is no answer to the card.
            onKeyDown={(event) => {
              if (event.repeat && event.key !== 'Tab') event.preventDefault();
            }}
            className="go"
          >
            {way.label}
          </button>
          {other && (
            <button type="button" onClick={other.onPress} className="quiet">
              {other.label}
            </button>
          )}
          {also && (
            <button type="button" onClick={also.onPress} className="quiet">
              {also.label}
            </button>
          )}
        </div>
      </section>
    </>
  );
}

interface GameSaysProps {
  /** Who speaks, if the picture doesn't show it. */
  by?: string;
  children: ReactNode;
}

export const GameSays = ({ by, children }: GameSaysProps) => (
  <p className="game-says">
    {by && <b>{by}</b>}
    {children}
  </p>
);

/** Bexi's own words on a card. */
export const BexiLine = ({ children }: { children: ReactNode }) => (
  <p className="bexi">
    <img src="sprites/robot.svg" alt="" />
    <span>{children}</span>
  </p>
);
