/*
 * Draws the reveal and the writing of programs in one round. The component keeps no state: what is
 * on the page follows from `state` and `match`, and each press goes to `flow`. It first settles
 * whether one slot owns the screen, may then return early with a handover screen, and otherwise
 * builds one board that goes either beside a single panel or together with a panel for each
 * player. Both layouts take their panel props from `panelOf`, so programs and readiness are
 * handled alike.
 */
import { formatCount } from '../../kit/digits.ts';
import { type Lang, makeText } from '../../kit/text.ts';
import { CROWD } from './board-look.ts';
import { HandoverScreen } from './HandoverScreen.tsx';
import { makePlayer, playerStyle, type TeamPlayer } from './players.ts';
import { RevealCountdown } from './RevealCountdown.tsx';
import { TeamProgramPanel } from './TeamProgramPanel.tsx';
import { mySlot, type TeamFlow, type TeamMatch, type TeamState } from './team-flow.ts';
import type { TeamGameDef } from './team-game.ts';

const TEXTS = {
  look: makeText('خوب نگاه کن!', 'Look closely!'),
  send: makeText('✅ بفرست', '✅ Send'),
  force: makeText('بدون بقیه اجرا کن', 'Run without the rest'),
  syncing: makeText('در حال همگام‌سازی…', 'Syncing…'),
};

interface Props {
  def: TeamGameDef;
  flow: TeamFlow;
  state: TeamState;
  match: TeamMatch;
  players: readonly TeamPlayer[];
  lang: Lang;
}

/** Whose panel is the only one, beside the board; undefined if each has one at a corner. */
function panelSlot(state: TeamState, match: TeamMatch, players: number): number | undefined {
  // Asked first, so `entry` has no say in an online game.
  if (state.mode === 'online') return mySlot(state);
  if (state.entry === 'turns') return match.turn;
  // A lone player needs no corners: 1 player gives slot 0 and the layout beside the board, 3
  // players give undefined and a panel each.
  return players === 1 ? 0 : undefined;
}

/** Everybody looks, then writes a program: at the corners, one after another, or each at home. */
export function TeamPlay({ def, flow, state, match, players, lang }: Props) {
  const isReveal = state.phase === 'reveal';
  const isOnline = state.mode === 'online';
  const own = panelSlot(state, match, players.length);
  const player = own === undefined ? undefined : players[own];

  // After this check, an online game outside the reveal has a player in slot `own`. `onGo` does
  // nothing because the screen only fills the wait.
  if (!isReveal && isOnline && !player) {
    const nobody = { player: makePlayer(0, '…'), title: TEXTS.syncing[lang], text: '' };
    return <HandoverScreen {...nobody} lang={lang} onGo={() => {}} />;
  }
  // Returning here keeps board and panel off the page until `takeOver()` has led to a match
  // without `isHandover`.
  if (!isReveal && !isOnline && match.isHandover && player) {
    return <HandoverScreen player={player} lang={lang} onGo={() => flow.takeOver()} />;
  }

  // Made once for both layouts. `i` is the last index of `frames`: 3 frames give 2, and an empty
  // list gives 0 instead of -1.
  const board = (
    <div className="board">
      <def.Board
        world={match.world}
        frames={match.frames}
        i={Math.max(0, match.frames.length - 1)}
        players={players}
        reveal={isReveal}
        showAnswer={false}
        speed={state.speed}
        me={own}
      />
      {isReveal && def.revealMs && (
        <RevealCountdown ms={def.revealMs(match.world, match.options)} label={TEXTS.look[lang]} />
      )}
    </div>
  );
  // Call it only with a slot that has a player, since the cast hides a missing one. A slot without
  // a program gets an empty one.
  const panelOf = (slot: number) => ({
    lang,
    player: players[slot] as TeamPlayer,
    program: match.programs[slot] ?? [],
    max: def.maxCmds,
    hint: def.programHint?.[lang],
    ready: match.sent[slot] === true,
    disabled: isReveal || (isOnline && !state.room),
    onChange: (program: TeamMatch['programs'][number]) => flow.setProgram(slot, program ?? []),
    // `sendProgram` takes no slot because online only one's own panel is in use; on a shared
    // device `markReady` must be told whose it was.
    onReady: () => (isOnline ? flow.sendProgram() : flow.markReady(slot)),
  });

  // Where `own` is set as well, this means one child alone: the panel can be hidden and lists no
  // others.
  const isAtCorners = !isOnline && state.entry === 'corners';
  if (own !== undefined) {
    // Online the ids count only for the round they were collected in: with `ready.round` 2 and
    // `match.round` 3, everybody is unsent again.
    const isSent = (slot: number) => {
      const id = players[slot]?.id;
      if (!isOnline) return match.sent[slot] === true;
      return state.ready.round === match.round && id !== undefined && state.ready.ids.includes(id);
    };
    // Without a room this is undefined, so nobody is marked as gone while the room isn't there.
    const hasLeft = (slot: number) =>
      isOnline && state.room?.players.every(({ id }) => id !== players[slot]?.id);
    const signOf = (slot: number) => {
      // Asked before `hasLeft`, so a friend who sent a program and then left keeps the tick.
      if (isSent(slot)) return '✅ ';
      // Nobody waits for a friend who has gone.
      return hasLeft(slot) ? '👋 ' : '⏳ ';
    };
    // The host must have sent first. Players who left without sending still count as missing, so
    // the host can go on without them.
    const isForceable =
      isOnline && state.isHost && match.sent[own] && !players.every((_, slot) => isSent(slot));
    return (
      <main className="cloth beside">
        {board}
        {!(isOnline && isReveal) && (
          <TeamProgramPanel
            // A new child begins with its program shown.
            key={own}
            {...panelOf(own)}
            readyLabel={isOnline ? TEXTS.send[lang] : undefined}
            hideable={isAtCorners}
            extra={
              !isAtCorners && (
                <>
                  <ul className="who">
                    {players.map((other, slot) => (
                      <li
                        key={other.slot}
                        style={playerStyle(other)}
                        className={`chip ${isSent(slot) ? '' : 'wait'}`}
                      >
                        {signOf(slot)}
                        {players.length >= CROWD && (
                          <i className="number">{formatCount(slot + 1, lang)}</i>
                        )}
                        <bdi>{other.name}</bdi>
                      </li>
                    ))}
                  </ul>
                  {isForceable && (
                    <button type="button" onClick={() => flow.force()} className="btn-quiet force">
                      {TEXTS.force[lang]}
                    </button>
                  )}
                </>
              )
            }
          />
        )}
      </main>
    );
  }
  // With `flip` on, the even slots are turned round: of 4 players, 0 and 2 are, 1 and 3 aren't.
  return (
    <main className={`cloth corners players-${players.length}`}>
      {players.map((other, slot) => (
        <TeamProgramPanel
          key={other.slot}
          {...panelOf(slot)}
          hideable
          flipped={state.flip && players.length > 1 && slot % 2 === 0}
        />
      ))}
      {board}
    </main>
  );
}
