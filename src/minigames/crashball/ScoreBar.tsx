import { BackButton } from '../../kit/BackButton.tsx';
import { formatCount } from '../../kit/digits.ts';
import type { Lang } from '../../kit/text.ts';
import { playerStyle } from '../teams/players.ts';
import { SIDE_COLORS } from './colors.ts';
import type { CrashScreenState } from './crash-flow.ts';
import { concededText, sideName, TEXTS } from './texts.ts';

interface Props {
  state: CrashScreenState;
  lang: Lang;
  onExit: () => void;
}

/** Everybody's points, and the time that is left. */
export const ScoreBar = ({ state, lang, onExit }: Props) => (
  <header className="score-bar">
    <BackButton onClick={onExit} label={TEXTS.home[lang]} />
    <ul>
      {state.view.keepers.map(({ side, score, conceded, alive }) => (
        <li
          key={side}
          className={side === state.own ? 'own' : ''}
          data-out={alive ? undefined : true}
          style={playerStyle({ color: SIDE_COLORS[side] })}
        >
          <b dir="auto" className="text-match-parent">
            {sideName(side, state, lang)}
          </b>
          <small>{alive ? concededText(conceded, lang) : TEXTS.out[lang]}</small>
          <strong>{formatCount(score, lang)}</strong>
        </li>
      ))}
    </ul>
    <p className="clock">
      <span aria-hidden="true">⏱ </span>
      {formatCount(state.view.secondsLeft, lang)}
    </p>
  </header>
);
