import { formatCount } from '../../kit/digits.ts';
import { type Lang, makeText } from '../../kit/text.ts';
import { CodePieces } from '../rooms/CodePieces.tsx';
import { OptionPicker } from './OptionPicker.tsx';
import { countsNote, mayStart } from './player-counts.ts';
import { makePlayer, playerStyle } from './players.ts';
import { TeamRobotIcon } from './TeamRobotIcon.tsx';
import type { TeamFlow, TeamState } from './team-flow.ts';
import type { TeamGameDef } from './team-game.ts';
import { SETTINGS, START } from './texts.ts';

const TEXTS = {
  share: makeText('کد اتاق رو به دوستات بده', 'Share the room code'),
  shareNote: makeText(
    'دوستات توی همین بازی «پیوستن با کد» رو می‌زنن و این کد رو می‌نویسن.',
    'Friends tap “Join with code” in this game and type it in.',
  ),
  players: makeText('👥 بازیکن‌ها', '👥 Players'),
  host: makeText('👑 میزبان', '👑 host'),
  hostOnly: makeText('(فقط میزبان عوض می‌کنه)', '(host only)'),
  waiting: makeText('منتظر میزبان تا بازی رو شروع کنه…', 'Waiting for the host to start…'),
  leave: makeText('خروج از اتاق', 'Leave room'),
};
const SIDES = [makeText('چپ', 'L'), makeText('راست', 'R')] as const;

interface Props {
  def: TeamGameDef;
  flow: TeamFlow;
  state: TeamState;
  lang: Lang;
  onLeave: () => void;
}

export function TeamLobby({ def, flow, state, lang, onLeave }: Props) {
  const { room, error, isHost } = state;
  const leave = (
    <button type="button" onClick={onLeave} className="btn-quiet">
      {TEXTS.leave[lang]}
    </button>
  );

  // Without a room there is nobody to wait for: only the error and the way out.
  if (!room && error) {
    return (
      <main className="lobby">
        <section className="lost-room">
          <p className="says" role="alert">
            {error[lang]}
          </p>
          <img src="sprites/bexi-wonders.svg" alt="" />
          {leave}
        </section>
      </main>
    );
  }

  const members = (room?.players ?? []).toSorted((one, other) => one.slot - other.slot);
  const canStart = mayStart(def, members.length);
  return (
    <main className="lobby">
      <section className="card share">
        <h2>{TEXTS.share[lang]}</h2>
        <CodePieces code={room?.code} />
        <p>{TEXTS.shareNote[lang]}</p>
        {error && (
          <p className="note" role="alert">
            {error[lang]}
          </p>
        )}
      </section>
      <section className="card people">
        <h2>
          {TEXTS.players[lang]}
          <span className="chip">
            {formatCount(members.length, lang)} / {formatCount(room?.max || def.maxPlayers, lang)}
          </span>
        </h2>
        <ul>
          {members.map(({ id, name }, place) => {
            const player = makePlayer(place, name);
            return (
              <li key={id} style={playerStyle(player)}>
                <span className="face">
                  <TeamRobotIcon player={player} />
                </span>
                <b dir="auto" className="text-match-parent">
                  {name}
                </b>
                {id === room?.host && <span>{TEXTS.host[lang]}</span>}
                {def.teamOf && <em>{SIDES[def.teamOf(place)][lang]}</em>}
              </li>
            );
          })}
        </ul>
      </section>
      <section className="card settings">
        <h2>
          {SETTINGS[lang]} {!isHost && <small>{TEXTS.hostOnly[lang]}</small>}
        </h2>
        <OptionPicker
          lang={lang}
          defs={def.options}
          value={{ ...state.options, ...room?.opts }}
          onChange={(options) => flow.setOptions(options)}
          disabled={!isHost}
        />
      </section>
      <div className="start">
        {isHost ? (
          <>
            {!canStart && def.allowedCounts && (
              <p className="note">{countsNote(def, lang, true)}</p>
            )}
            <button
              type="button"
              disabled={!canStart}
              onClick={() => flow.startOnline()}
              className="btn-main"
            >
              {START[lang]}
            </button>
          </>
        ) : (
          <p className="await">{TEXTS.waiting[lang]}</p>
        )}
        {leave}
      </div>
    </main>
  );
}
