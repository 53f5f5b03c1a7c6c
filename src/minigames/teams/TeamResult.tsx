/*
 * Shows how a game ended: the board, a heading with the players' rows, and the buttons for what
 * comes next. `def.summary` turns the match into heading, rows and the wish to show the answer,
 * while mode and host role decide which buttons appear. The board still follows `match.frame`, so
 * the answer is drawn only on the last frame. Online there are also emoji signals, sent through
 * `flow` and read back from `state.signals`.
 */
import { useMemo } from 'react';
import { type Lang, makeText } from '../../kit/text.ts';
import { countsNote, mayStart } from './player-counts.ts';
import { makePlayer, playerStyle, type TeamPlayer } from './players.ts';
import { ResultRows } from './ResultRows.tsx';
import { TEAM_SIGNALS } from './room-messages.ts';
import { mySlot, type TeamFlow, type TeamMatch, type TeamState } from './team-flow.ts';
import type { TeamGameDef } from './team-game.ts';

const TEXTS = {
  again: makeText('🔁 دور بعد، نقشه‌ی جدید', '🔁 Again, new map'),
  waiting: makeText('منتظر میزبان برای دور بعد…', 'Waiting for the host…'),
  watch: makeText('🎬 دوباره ببین', '🎬 Watch again'),
  menu: makeText('منو', 'Menu'),
  call: makeText('یه شکلک بفرست', 'Send an emoji'),
};
/**
 * Only the newest ones are drawn; the older ones stay in `state.signals`.
 */
const SIGNALS_SHOWN = 8;

/**
 * Kept outside the component so that it is the same function on each render. React calls a ref
 * again when the function changes, so one written inline would pull the focus back to the heading
 * with each new signal. It gets null when the heading goes away, hence the `?.`.
 */
const takeFocus = (heading: HTMLElement | null) => heading?.focus({ preventScroll: true });

interface Props {
  def: TeamGameDef;
  flow: TeamFlow;
  state: TeamState;
  match: TeamMatch;
  players: readonly TeamPlayer[];
  lang: Lang;
  onLeave: () => void;
}

export function TeamResult({ def, flow, state, match, players, lang, onLeave }: Props) {
  const { world, carry, frames, programs, frame } = match;
  // A shared device has no host to wait for and no room to fill, so its button for a new map is
  // always there and enabled. Online only the host gets it, and it stays disabled until `mayStart`
  // accepts the number of players in the room; a missing room counts as 0.
  const isOnline = state.mode === 'online';
  const me = mySlot(state);
  // Takes all `frames` but not the current `frame`, so stepping through the pictures doesn't work
  // the summary out again. A new array for `players` or `frames` does, even with the same content.
  const summary = useMemo(
    () => def.summary(world, carry, frames, programs, players, lang),
    [def, world, carry, frames, programs, players, lang],
  );
  // In an empty room there is nobody to play with.
  const isEnough = !isOnline || mayStart(def, state.room?.players.length ?? 0);
  return (
    <main className="cloth beside">
      <div className="board">
        <def.Board
          world={world}
          frames={frames}
          i={frame}
          players={players}
          reveal={false}
          showAnswer={summary.showAnswer === true && frame === frames.length - 1}
          speed={state.speed}
          me={me}
        />
      </div>
      <div className="column">
        <section className="result">
          <img src="sprites/bexi-cheer.svg" alt="" className="cheer" />
          {/* The focus gets it read out, and the next Tab leads to the buttons. */}
          <h2 tabIndex={-1} ref={takeFocus} className="outline-none">
            {summary.heading}
          </h2>
          {summary.stat}
          <ResultRows
            lang={lang}
            rows={summary.rows.map(({ xp, ...row }) => {
              const isMine = row.player.slot === me;
              // `xp` was taken out of the row and returns only where it may be seen. Online with
              // `me` 1, only the row of slot 1 has it; on a shared device each row does. Spreading
              // false adds nothing, so the other rows lack the field altogether.
              return { ...row, me: isMine, ...((!isOnline || isMine) && { xp }) };
            })}
          />
          <div className="acts">
            {!isOnline || state.isHost ? (
              <>
                {!isEnough && def.allowedCounts && (
                  <p className="note">{countsNote(def, lang, true)}</p>
                )}
                <button
                  type="button"
                  disabled={!isEnough}
                  onClick={() => flow.again()}
                  className="btn-main"
                >
                  {TEXTS.again[lang]}
                </button>
              </>
            ) : (
              <p className="await">{TEXTS.waiting[lang]}</p>
            )}
            <button type="button" onClick={() => flow.replay()} className="btn-quiet">
              {TEXTS.watch[lang]}
            </button>
            <button type="button" onClick={onLeave} className="btn-quiet">
              {TEXTS.menu[lang]}
            </button>
          </div>
        </section>
        {isOnline && (
          <section className="card signals" aria-label={TEXTS.call[lang]}>
            <div>
              {TEAM_SIGNALS.map((signal) => (
                <button key={signal} type="button" onClick={() => flow.signal(signal)}>
                  {signal}
                </button>
              ))}
            </div>
            <ul aria-live="polite">
              {state.signals.slice(-SIGNALS_SHOWN).map(({ from, data, time }) => {
                // Someone who has left may no longer be in `players`. The signal is then still
                // shown, with an empty name and the look of a player made for slot 0.
                const sender = players.find(({ id }) => id === from) ?? makePlayer(0, '');
                return (
                  <li key={time} title={sender.name} className="signal" style={playerStyle(sender)}>
                    {data}
                  </li>
                );
              })}
            </ul>
          </section>
        )}
      </div>
    </main>
  );
}
