import './end.css';
import type { ReactNode } from 'react';
import { useResultKeys } from '../kit/dialog-keys.ts';
import { directionOf, type Lang } from '../kit/text.ts';
import type { ForestResult } from '../progress/forest-progress.ts';
import { BexiPicture } from './BexiPicture.tsx';
import { ButtonSign } from './ButtonSign.tsx';
import { ThingIcon } from './Drawing.tsx';
import type { ForestLevel } from './levels/level.ts';
import { TEXTS } from './texts.ts';

interface Way {
  readonly name: 'retry' | 'map' | 'next';
  readonly onPress: () => void;
}

interface EndCardProps {
  lang: Lang;
  kind: 'lost' | 'won';
  title: string;
  /** In the order in which they stand. */
  ways: readonly Way[];
  /** Enter and Space take it, Escape takes the way to the map. */
  main: Way['name'];
  /** How many milliseconds keys don't count: a child still jumping would close the card at once. */
  deafFor: number;
  children?: ReactNode;
}

/** The end of an attempt. It needs no reading. */
function EndCard({ lang, kind, title, ways, main, deafFor, children }: EndCardProps) {
  const take = (name: Way['name']) => () => ways.find((way) => way.name === name)?.onPress();
  const card = useResultKeys<HTMLElement>(true, take(main), take('map'), deafFor);
  return (
    <>
      <div className="forest-veil" />
      <section
        ref={card}
        role="dialog"
        aria-label={title}
        dir={directionOf(lang)}
        className={`forest-end ${kind}`}
      >
        <BexiPicture mood={kind === 'won' ? 'cheer' : 'dizzy'} />
        {/* It has the focus at first: a button would take the key that is still pressed. */}
        <h2
          tabIndex={-1}
          ref={(heading) => heading?.focus({ preventScroll: true })}
          className={kind === 'lost' ? 'sr-only' : ''}
        >
          {title}
        </h2>
        {children}
        <div className="discs">
          {ways.map(({ name, onPress }) => (
            <button
              key={name}
              type="button"
              aria-label={TEXTS[name][lang]}
              onClick={onPress}
              className={`${name} ${name === main ? 'main' : ''}`}
            >
              <ButtonSign name={name} turns={name === 'next'} />
            </button>
          ))}
        </div>
      </section>
    </>
  );
}

interface LostCardProps {
  lang: Lang;
  onRetry: () => void;
  onMap: () => void;
}

export const LostCard = ({ lang, onRetry, onMap }: LostCardProps) => (
  <EndCard
    lang={lang}
    kind="lost"
    title={TEXTS.lost[lang]}
    ways={[
      { name: 'retry', onPress: onRetry },
      { name: 'map', onPress: onMap },
    ]}
    main="retry"
    deafFor={500}
  >
    <span className="dizzy" aria-hidden="true">
      💫
    </span>
  </EndCard>
);

const STARS = [1, 2, 3];
const STARS_POP_MS = 1100;

interface WonCardProps extends LostCardProps {
  level: ForestLevel;
  view: { coins: number; gems: number };
  result: ForestResult;
  onNext: () => void;
}

export const WonCard = ({ lang, level, view, result, onRetry, onMap, onNext }: WonCardProps) => (
  <EndCard
    lang={lang}
    kind="won"
    title={level.name[lang]}
    ways={[
      { name: 'retry', onPress: onRetry },
      { name: 'map', onPress: onMap },
      { name: 'next', onPress: onNext },
    ]}
    main="next"
    deafFor={STARS_POP_MS}
  >
    <p role="img" aria-label={`${TEXTS.stars[lang]}: ${result.stars}/3`} className="stars">
      {STARS.map((star) => (
        <span key={star} className={star <= result.stars ? 'earned' : ''}>
          ★
        </span>
      ))}
    </p>
    <p dir="ltr" className="sums">
      <span>⏱ {result.time}s</span>
      <span>
        <ThingIcon thing="coin" label={TEXTS.coins[lang]} /> {view.coins}/{level.coins}
      </span>
      {level.gems > 0 && (
        <span>
          <ThingIcon thing="gem" label={TEXTS.gems[lang]} /> {view.gems}/{level.gems}
        </span>
      )}
      <span role="img" aria-label={`${TEXTS.hearts[lang]}: ${result.hearts}`}>
        {STARS.slice(0, result.hearts).map((heart) => (
          <ThingIcon key={heart} thing="heart" />
        ))}
      </span>
    </p>
  </EndCard>
);
