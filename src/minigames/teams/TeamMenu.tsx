import { useEffect, useRef } from 'react';
import { isSignedIn, sessionToken } from '../../account/session.ts';
import { type Lang, makeText } from '../../kit/text.ts';
import { JoinForm } from '../rooms/JoinForm.tsx';
import { OptionPicker, PickRow } from './OptionPicker.tsx';
import { PlayerSetup } from './PlayerSetup.tsx';
import { countsNote, MOST_AT_CORNERS, mayStart } from './player-counts.ts';
import { accountName, type TeamFlow, type TeamState } from './team-flow.ts';
import type { TeamGameDef } from './team-game.ts';
import { SETTINGS, START } from './texts.ts';

const TEXTS = {
  howTo: makeText('چطوری بازی کنیم؟', 'How to play'),
  where: makeText('🎮 کجا بازی می‌کنیم؟', '🎮 Where do we play?'),
  together: makeText('کنار هم', 'Same screen'),
  togetherNote: makeText(
    'یک کامپیوتر یا تاچ بزرگ. همه دور یک صفحه. بدون نیاز به اینترنت.',
    'One computer or a big touch screen. Everyone around one screen, no internet needed.',
  ),
  online: makeText('آنلاین با دوستان', 'Online with friends'),
  onlineNote: makeText(
    'هر کس روی دستگاه خودش. یک کد ۴ حرفی بده به دوستات. بدون لگ: اجرا روی دستگاه خودته.',
    'Everyone on their own device. Share a 4-letter code. Lag-free: it runs on your device.',
  ),
  programming: makeText('برنامه‌نویسی', 'Programming'),
  corners: makeText('همزمان، چهار گوشه', 'Together, four corners'),
  larger: makeText('صفحه‌ی بزرگ‌تر می‌خواد', 'wants a larger screen'),
  turns: makeText('نوبتی، پنهان', 'Turns, hidden'),
  flip: makeText(
    'میز لمسی: پنل‌های بالا برعکس (برای بچه‌های روبرو)',
    'Touch table: flip the top panels for kids sitting opposite',
  ),
  room: makeText('🌐 اتاق آنلاین', '🌐 Online room'),
  signInNote: makeText('برای بازی آنلاین باید وارد حسابت باشی.', 'Sign in to play online.'),
  signIn: makeText('ورود', 'Sign in'),
  create: makeText('➕ ساختن اتاق', '➕ Create room'),
  join: makeText('🔑 پیوستن با کد', '🔑 Join with code'),
};

interface Props {
  def: TeamGameDef;
  flow: TeamFlow;
  state: TeamState;
  lang: Lang;
  /** From the page's address. */
  code: string;
  isSmallScreen: boolean;
  onLogin?: () => void;
}

export function TeamMenu({ def, flow, state, lang, code, isSmallScreen, onLogin }: Props) {
  const isOnline = state.mode === 'online';
  const count = state.seats.length;
  const isAllowed = mayStart(def, count);
  return (
    <main className="setup">
      <section className="how">
        <span className="teller" aria-hidden="true">
          <img src="sprites/robot.svg" alt="" />
        </span>
        <div className="bubble">
          <h2>
            {def.icon} {TEXTS.howTo[lang]}
          </h2>
          <ol className="steps">
            {def.help.map(({ icon, ...text }) => (
              <li key={icon}>
                <i aria-hidden="true">{icon}</i>
                {text[lang]}
              </li>
            ))}
          </ol>
        </div>
      </section>
      <section className="card where">
        <h2>{TEXTS.where[lang]}</h2>
        <div className="modes">
          <ModeButton
            picture="illustrations/play-together.svg"
            title={TEXTS.together[lang]}
            note={TEXTS.togetherNote[lang]}
            isOn={!isOnline}
            onPick={() => flow.chooseMode('local')}
          />
          <ModeButton
            picture="illustrations/play-online.svg"
            title={TEXTS.online[lang]}
            note={TEXTS.onlineNote[lang]}
            isOn={isOnline}
            onPick={() => flow.chooseMode('online')}
          />
        </div>
      </section>
      <div className="side">
        <section className="card settings">
          <h2>{SETTINGS[lang]}</h2>
          <OptionPicker
            lang={lang}
            defs={def.options}
            value={state.options}
            onChange={(options) => flow.setOptions(options)}
          />
          {!isOnline && (
            <>
              <PlayerSetup
                lang={lang}
                seats={state.seats}
                onChange={(seats) => flow.setSeats(seats)}
                min={def.minPlayers}
                max={def.maxPlayers}
                teamOf={def.teamOf}
                account={accountName()}
              />
              {!isAllowed && (
                <p className="note" role="alert">
                  {countsNote(def, lang)}
                </p>
              )}
              <PickRow
                label={TEXTS.programming[lang]}
                values={[
                  {
                    v: 'corners',
                    label: TEXTS.corners[lang],
                    note: isSmallScreen ? TEXTS.larger[lang] : undefined,
                    isOff: count > MOST_AT_CORNERS,
                  },
                  { v: 'turns', label: TEXTS.turns[lang] },
                ]}
                value={state.entry}
                onPick={(entry) => flow.setEntry(entry === 'turns' ? 'turns' : 'corners')}
              />
              {state.entry === 'corners' && (
                <label className="check">
                  <input
                    type="checkbox"
                    checked={state.flip}
                    onChange={({ target }) => flow.setFlip(target.checked)}
                  />
                  {TEXTS.flip[lang]}
                </label>
              )}
            </>
          )}
        </section>
        {isOnline && (
          <OnlineRoom flow={flow} state={state} lang={lang} code={code} onLogin={onLogin} />
        )}
      </div>
      {!isOnline && (
        <div className="go">
          <button
            type="button"
            disabled={!isAllowed}
            onClick={() => flow.startLocalGame()}
            className="btn-main"
          >
            {START[lang]}
          </button>
        </div>
      )}
    </main>
  );
}

interface ModeProps {
  picture: string;
  title: string;
  note: string;
  isOn: boolean;
  onPick: () => void;
}

const ModeButton = ({ picture, title, note, isOn, onPick }: ModeProps) => (
  <button type="button" aria-pressed={isOn} onClick={onPick} className="mode">
    <img src={picture} alt="" />
    <b>{title}</b>
    <span>{note}</span>
  </button>
);

function OnlineRoom({ flow, state, lang, code, onLogin }: Omit<Props, 'def' | 'isSmallScreen'>) {
  const { error, isSignInMissing, isConnecting } = state;
  const isOut = !isSignedIn();
  const session = sessionToken();
  // biome-ignore lint/correctness/useExhaustiveDependencies: a child that has just signed in isn't asked to do so again
  useEffect(() => flow.forgetError(), [flow, session]);
  const signIn = useRef<HTMLButtonElement>(null);
  /** Who has to sign in first is led to where that is done. */
  const enter = async (room: Promise<void>) => {
    await room;
    signIn.current?.focus();
  };
  return (
    <section className="card room">
      <h2>{TEXTS.room[lang]}</h2>
      {(isOut || error) && (
        <p className="note sign-in" role="alert">
          {(error ?? TEXTS.signInNote)[lang]}
          {onLogin && (isOut || isSignInMissing) && (
            <button
              ref={signIn}
              type="button"
              onClick={onLogin}
              className={error ? 'btn-main' : 'btn-quiet'}
            >
              {TEXTS.signIn[lang]}
            </button>
          )}
        </p>
      )}
      <button
        type="button"
        disabled={isConnecting}
        onClick={() => void enter(flow.createRoom())}
        className="btn-main"
      >
        {TEXTS.create[lang]}
      </button>
      <JoinForm
        lang={lang}
        code={code}
        isOff={isConnecting}
        label={TEXTS.join[lang]}
        onJoin={(typed) => void enter(flow.joinRoom(typed))}
      />
    </section>
  );
}
