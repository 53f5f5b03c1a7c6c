import { DIALOG_PROPS, STILL_PLAYING_MS, useResultKeys } from '../../kit/dialog-keys.ts';
import { playerStyle } from '../teams/players.ts';
import type { SheetProps } from './CrashIntro.tsx';
import { SIDE_COLORS } from './colors.ts';
import type { CrashScreenState } from './crash-flow.ts';
import { resultText, sideName, TEXTS, winnerText } from './texts.ts';

function headingOf(state: CrashScreenState, lang: SheetProps['lang']): string {
  const winner = state.view.over?.winner ?? null;
  if (winner === null) return TEXTS.draw[lang];
  if (winner === state.own) return TEXTS.won[lang];
  return winnerText(sideName(winner, state, lang), lang);
}

/** How the game ended, and buttons for what comes next. */
export function CrashResult({ flow, state, lang, onExit }: SheetProps & { onExit: () => void }) {
  const { view, isOnline, isHost, status, message } = state;
  const isLost = isOnline && status === 'error';
  const ranked = view.keepers.toSorted((one, other) => other.score - one.score);
  const heading = headingOf(state, lang);
  const isWon = view.over?.winner === state.own;
  const again = () => {
    if (!isOnline) flow.startOffline();
    else if (isHost) flow.net?.again();
  };
  const leave = () => {
    flow.leaveRoom();
    flow.leaveOnline();
  };
  const toIntro = () => !isOnline && flow.showIntro();
  const card = useResultKeys<HTMLElement>(true, again, toIntro, STILL_PLAYING_MS);
  return (
    <div className="team-game crash-sheet">
      <section ref={card} {...DIALOG_PROPS} aria-label={heading} className="card over">
        <p className="kind">
          {(view.over?.reason === 'time' ? TEXTS.timeUp : TEXTS.gameOver)[lang]}
        </p>
        {isWon && <img src="sprites/bexi-cheer.svg" alt="" className="cheer" />}
        <h2>{heading}</h2>
        <ol>
          {ranked.map((keeper) => (
            <li key={keeper.side} style={playerStyle({ color: SIDE_COLORS[keeper.side] })}>
              <b>
                <bdi>{sideName(keeper.side, state, lang)}</bdi>
              </b>
              <span>{resultText(keeper, lang)}</span>
            </li>
          ))}
        </ol>
        <div className="ways">
          {isLost ? (
            <p role="alert" className="note">
              {message?.[lang]}
            </p>
          ) : isOnline && !isHost ? (
            <p className="await">{TEXTS.hostAgain[lang]}</p>
          ) : (
            <button type="button" onClick={again} className="btn-main">
              {TEXTS.again[lang]}
            </button>
          )}
          {isOnline ? (
            <button type="button" onClick={leave} className="btn-quiet">
              {TEXTS.leaveRoomNow[lang]}
            </button>
          ) : (
            <button type="button" onClick={() => flow.showIntro()} className="btn-quiet">
              {TEXTS.settings[lang]}
            </button>
          )}
          <button type="button" onClick={onExit} className="btn-quiet">
            {TEXTS.goHome[lang]}
          </button>
        </div>
      </section>
    </div>
  );
}
