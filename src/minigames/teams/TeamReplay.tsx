/*
 * Draws the replay of a round and the break after it: a board, and a bar with progress and
 * buttons. The picture follows `match.frame`; there is no timer here, and the buttons only call
 * `flow`. While the phase is `run` one can start over, or continue once the last frame is reached.
 * In any other phase the bar offers the next round instead.
 */
import { formatCount } from '../../kit/digits.ts';
import { type Lang, makeText } from '../../kit/text.ts';
import type { TeamPlayer } from './players.ts';
import { mySlot, type TeamFlow, type TeamMatch, type TeamState } from './team-flow.ts';
import type { TeamGameDef } from './team-game.ts';

const TEXTS = {
  again: makeText('🔁 از اول ببین', '🔁 Replay'),
  goOn: makeText('ادامه', 'Continue'),
  over: makeText('دور تموم شد', 'Round over'),
  round: makeText('دور', 'Round'),
};

interface Props {
  def: TeamGameDef;
  flow: TeamFlow;
  state: TeamState;
  match: TeamMatch;
  players: readonly TeamPlayer[];
  lang: Lang;
}

/** The mirrored arrow that means “on”. */
const Onward = () => (
  <span aria-hidden="true" className="rtl:-scale-x-100">
    ➜
  </span>
);

/** All programs run together; between rounds the last picture stays. */
export function TeamReplay({ def, flow, state, match, players, lang }: Props) {
  const isRunning = state.phase === 'run';
  // Counts steps, not pictures: 6 frames give 5, and the first frame reads 0 / 5. At least 1,
  // because a progress bar needs a maximum above 0.
  const last = Math.max(1, match.frames.length - 1);
  // Keeps the bar and its numbers within `last`; the board gets `match.frame` as it is.
  const shown = Math.min(last, match.frame);
  // Asked for one less than the number on the button: with `match.round` 3 the button says 3 and
  // the title is for 2. Games without `roundTitle` get the general words.
  const title = def.roundTitle?.(match.world, match.carry, match.round - 1, lang);
  return (
    <main className="cloth replay">
      <div className="board">
        <def.Board
          world={match.world}
          frames={match.frames}
          i={match.frame}
          players={players}
          reveal={false}
          showAnswer={false}
          speed={state.speed}
          me={mySlot(state)}
        />
      </div>
      <div className="run-bar">
        <b>
          {isRunning ? '▶️' : '🏁'} {formatCount(shown, lang)} / {formatCount(last, lang)}
        </b>
        <progress max={last} value={shown} />
        {isRunning ? (
          <>
            <button type="button" onClick={() => flow.replay()} className="btn-quiet">
              {TEXTS.again[lang]}
            </button>
            {match.frame >= last && (
              <button type="button" onClick={() => flow.finishReplay()} className="btn-main">
                {TEXTS.goOn[lang]} <Onward />
              </button>
            )}
          </>
        ) : (
          <>
            <span className="chip round-title">{title ?? TEXTS.over[lang]}</span>
            <button type="button" onClick={() => flow.beginNextRound()} className="btn-main">
              {TEXTS.round[lang]} {formatCount(match.round, lang)} <Onward />
            </button>
          </>
        )}
      </div>
    </main>
  );
}
