import { playerStyle } from '../teams/player-style.ts';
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

/** How the game ended, and the ways on. */
export function CrashResult({ flow, state, lang, onExit }: SheetProps & { onExit: () => void }) {
  const { view, isOnline, isHost, message } = state;
  const ranked = view.keepers.toSorted((one, other) => other.score - one.score);
  const isWon = view.over?.winner === state.own;
  return (
    <div className="team-game crash-sheet">
      <section className="card over">
        <p className="kind">
          {(view.over?.reason === 'time' ? TEXTS.timeUp : TEXTS.gameOver)[lang]}
        </p>
        {isWon && <img src="sprites/bexi-cheer.svg" alt="" className="cheer" />}
        <h2>{headingOf(state, lang)}</h2>
        <ol>
          {ranked.map((keeper) => (
            <li key={keeper.side} style={playerStyle({ color: SIDE_COLORS[keeper.side] })}>
              <b dir="auto">{sideName(keeper.side, state, lang)}</b>
              <span>{resultText(keeper, lang)}</span>
            </li>
          ))}
        </ol>
        {message && (
          <p role="alert" className="note">
            {message[lang]}
          </p>
        )}
        <div className="ways">
          {isOnline && !isHost ? (
            <p className="await">{TEXTS.hostAgain[lang]}</p>
          ) : (
            <button
              type="button"
              onClick={() => (isOnline ? flow.net?.again() : flow.startOffline())}
              className="btn-main"
            >
              {TEXTS.again[lang]}
            </button>
          )}
          {isOnline ? (
            <button
              type="button"
              onClick={() => {
                flow.leaveRoom();
                flow.leaveOnline();
              }}
              className="btn-quiet"
            >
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
