import './teams.css';
import './menu.css';
import './lobby.css';
import './panel.css';
import './play.css';
import './result.css';
import { type CSSProperties, useEffect, useMemo, useState, useSyncExternalStore } from 'react';
import { useAppBack } from '../../kit/app-back.ts';
import { BackButton } from '../../kit/BackButton.tsx';
import { formatCount } from '../../kit/digits.ts';
import { makeText } from '../../kit/text.ts';
import { usePageStart } from '../../kit/use-page-start.ts';
import { useMediaQuery } from '../../kit/window-shape.ts';
import { clearRoomInAddress, roomInAddress } from '../rooms/room-code.ts';
import { LeaveDialog } from './LeaveDialog.tsx';
import type { ReplaySpeed } from './replay-speed.ts';
import { TeamLobby } from './TeamLobby.tsx';
import { TeamMenu } from './TeamMenu.tsx';
import { TeamPlay } from './TeamPlay.tsx';
import { TeamReplay } from './TeamReplay.tsx';
import { TeamResult } from './TeamResult.tsx';
import { keyboardSlot, playersInPlay, TeamFlow, type TeamPhase } from './team-flow.ts';
import type { TeamGameDef, TeamScreenProps } from './team-game.ts';
import { useTeamKeys } from './team-keys.ts';

const TEXTS = {
  exit: makeText('خروج', 'Exit'),
  menu: makeText('منو', 'Menu'),
  room: makeText('اتاق', 'Room'),
  round: (round: string, of: string) =>
    makeText(`دور ${round} از ${of}`, `Round ${round} of ${of}`),
  askNote: makeText('برنامه‌ها و امتیاز این بازی پاک می‌شن.', 'Its programs and score will be gone.'),
};

const SPEEDS: readonly { speed: ReplaySpeed; icon: string; name: ReturnType<typeof makeText> }[] = [
  { speed: 'slow', icon: '🐢', name: makeText('آهسته', 'Slow') },
  { speed: 'normal', icon: '🚶', name: makeText('معمولی', 'Normal') },
  { speed: 'fast', icon: '🐇', name: makeText('تند', 'Fast') },
];

/** Phones, upright and on their side. */
const SMALL_SCREEN = '(max-width: 35.99rem), (max-height: 29.99rem)';

/** Leaving in one of these phases would lose a game. */
const PLAYING: readonly TeamPhase[] = ['reveal', 'program', 'run', 'between'];

interface Props extends TeamScreenProps {
  def: TeamGameDef;
}

/** The one screen of all team games, from the menu to the result. */
export function TeamGameShell({ def, lang, onExit, onLogin }: Props) {
  const isSmallScreen = useMediaQuery(SMALL_SCREEN);
  const [flow] = useState(() => new TeamFlow(def, isSmallScreen));
  const state = useSyncExternalStore(flow.watch, () => flow.state);
  const [code] = useState(roomInAddress);
  const [isAsking, setAsking] = useState(false);
  const { phase, match, room } = state;
  const players = useMemo(() => playersInPlay(def, state, lang), [def, state, lang]);
  usePageStart(phase);

  useEffect(() => {
    if (code) flow.chooseMode('online');
    clearRoomInAddress();
    return () => flow.destroy();
  }, [flow, code]);

  const leave = () => {
    if (match?.isBegun && PLAYING.includes(phase)) setAsking(true);
    else flow.leaveToMenu();
  };
  useAppBack(() => {
    if (phase === 'menu') return false;
    leave();
    return true;
  });

  const writer = keyboardSlot(state);
  const program = writer === undefined ? [] : (match?.programs[writer] ?? []);
  useTeamKeys({
    isWriting:
      phase === 'program' &&
      writer !== undefined &&
      match !== undefined &&
      !match.isHandover &&
      !match.sent[writer],
    onCommand: (command) => writer !== undefined && flow.addCommand(writer, command),
    onUndo: () => writer !== undefined && flow.setProgram(writer, program.slice(0, -1)),
    onSend: () => {
      if (writer === undefined || program.length === 0) return;
      if (state.mode === 'online') flow.sendProgram();
      else flow.markReady(writer);
    },
  });

  const rounds = match ? def.rounds(match.options) : 1;
  const status = match && def.status?.(match.world, match.carry, match.round, lang);
  const shared = { def, flow, state, lang };
  return (
    <div
      className="team-game"
      data-phase={phase}
      data-has-status={status || state.error ? true : undefined}
      style={{ '--ratio': def.ratio ?? 1 } as CSSProperties}
    >
      {(phase === 'menu' || phase === 'lobby') && (
        <img src="illustrations/team-meadow.svg" alt="" className="meadow" />
      )}
      <header className="bar">
        <BackButton
          onClick={phase === 'menu' ? onExit : leave}
          label={(phase === 'menu' ? TEXTS.exit : TEXTS.menu)[lang]}
        />
        <h1>
          {def.icon} {def.title[lang]}
        </h1>
        <p>{def.tagline[lang]}</p>
        {room && (
          <span className="chip">
            🌐 {TEXTS.room[lang]} <bdi dir="ltr">{room.code}</bdi>
          </span>
        )}
        {match && rounds > 1 && (
          <span className="chip">
            {TEXTS.round(formatCount(match.round, lang), formatCount(rounds, lang))[lang]}
          </span>
        )}
        {phase === 'run' && (
          <div className="speeds">
            {SPEEDS.map(({ speed, icon, name }) => (
              <button
                key={speed}
                type="button"
                aria-label={name[lang]}
                aria-pressed={speed === state.speed}
                onClick={() => flow.setSpeed(speed)}
              >
                {icon}
              </button>
            ))}
          </div>
        )}
      </header>
      {phase !== 'menu' && phase !== 'lobby' && (status || state.error) && (
        <div className="status">
          {status}
          {state.error && (
            <p className="note" role="alert">
              {state.error[lang]}
            </p>
          )}
        </div>
      )}
      {phase === 'menu' && (
        <TeamMenu {...shared} code={code} isSmallScreen={isSmallScreen} onLogin={onLogin} />
      )}
      {phase === 'lobby' && <TeamLobby {...shared} onLeave={() => flow.leaveToMenu()} />}
      {match && (phase === 'reveal' || phase === 'program') && (
        <TeamPlay {...shared} match={match} players={players} />
      )}
      {match && (phase === 'run' || phase === 'between') && (
        <TeamReplay {...shared} match={match} players={players} />
      )}
      {match && phase === 'result' && (
        <TeamResult {...shared} match={match} players={players} onLeave={leave} />
      )}
      {state.gained !== undefined && (
        <p role="status" dir="ltr" className="xp-toast">
          +{formatCount(state.gained, lang)} XP
        </p>
      )}
      {isAsking && (
        <LeaveDialog
          lang={lang}
          note={TEXTS.askNote[lang]}
          onStay={() => setAsking(false)}
          onLeave={() => {
            setAsking(false);
            flow.leaveToMenu();
          }}
        />
      )}
    </div>
  );
}
