import { BackButton } from '../../kit/BackButton.tsx';
import { CodePieces } from '../rooms/CodePieces.tsx';
import { JoinForm, ROOM_CODE } from '../rooms/JoinForm.tsx';
import { PickRow } from '../teams/OptionPicker.tsx';
import { playerStyle } from '../teams/players.ts';
import type { SheetProps } from './CrashIntro.tsx';
import { SIDE_COLORS } from './colors.ts';
import type { CrashBallRoom } from './room-messages.ts';
import { DIFFICULTIES } from './settings.ts';
import { ROOM_DIFFICULTY_NAMES, TEXTS } from './texts.ts';

/** On a phone the answer to a press would appear below the visible part of the page. */
const bringIntoSight = (note: HTMLElement | null) => note?.scrollIntoView({ block: 'nearest' });

/** From the first call to the service to the start of a game with friends. */
export function OnlinePart(props: SheetProps) {
  const { flow, state, lang } = props;
  const { status, room, message } = state;
  return (
    <div className="online">
      {status === 'connecting' && <p className="await">{TEXTS.connecting[lang]}</p>}
      {status === 'ready' && (room ? <Lobby {...props} room={room} /> : <Entrance {...props} />)}
      {message && (
        <p key={message.en} ref={bringIntoSight} role="alert" className="note">
          {message[lang]}
        </p>
      )}
      <BackButton onClick={() => flow.leaveOnline()} label={TEXTS.offline[lang]} />
    </div>
  );
}

const Entrance = ({ flow, state: { difficulty, challenge }, lang }: SheetProps) => (
  <>
    <p>{TEXTS.createOrJoin[lang]}</p>
    <button
      type="button"
      onClick={() => flow.net?.create(difficulty, challenge)}
      className="btn-main"
    >
      {TEXTS.create[lang]}
    </button>
    <JoinForm
      lang={lang}
      label={TEXTS.join[lang]}
      hint={ROOM_CODE[lang]}
      onJoin={(code) => flow.net?.join(code)}
    />
  </>
);

function Lobby({ flow, state, lang, room }: SheetProps & { room: CrashBallRoom }) {
  const { net } = flow;
  return (
    <>
      <div className="code-box">
        <p>{ROOM_CODE[lang]}</p>
        <CodePieces code={room.code} />
      </div>
      <ul className="players">
        {room.players.map(({ id, name, side }) => (
          <li key={id} style={playerStyle({ color: SIDE_COLORS[side] })}>
            <bdi>{id === net?.me ? TEXTS.you[lang] : name}</bdi>
            {id === room.host && ' 👑'}
          </li>
        ))}
      </ul>
      {state.isHost ? (
        <>
          <div className="settings">
            <PickRow
              label={TEXTS.difficulty[lang]}
              values={DIFFICULTIES.map((v) => ({ v, label: ROOM_DIFFICULTY_NAMES[v][lang] }))}
              value={room.diff}
              onPick={(picked) => net?.settings(picked, room.challenge)}
            />
          </div>
          <button type="button" onClick={() => net?.start()} className="btn-main">
            {(room.players.length > 1 ? TEXTS.start : TEXTS.startAlone)[lang]}
          </button>
        </>
      ) : (
        <p className="await">{TEXTS.waiting[lang]}</p>
      )}
      <button type="button" onClick={() => flow.leaveRoom()} className="btn-quiet">
        {TEXTS.leaveRoom[lang]}
      </button>
    </>
  );
}
