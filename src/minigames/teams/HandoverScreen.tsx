import { useEffect, useRef } from 'react';
import { type Lang, makeText } from '../../kit/text.ts';
import { playerStyle, type TeamPlayer } from './players.ts';
import { TeamRobotIcon } from './TeamRobotIcon.tsx';

const TEXTS = {
  handOver: makeText(
    'صفحه رو بده به این بازیکن. بقیه نگاه نکنن! 🙈',
    'Hand the screen to this player. No peeking! 🙈',
  ),
  turn: (name: string) => makeText(`نوبت ${name}`, `${name}'s turn`),
  ready: makeText('آماده‌ام، شروع!', "I'm ready!"),
};

interface Props {
  player: TeamPlayer;
  lang: Lang;
  onGo: () => void;
  title?: string;
  /** An empty text shows nothing. */
  text?: string;
}

/** A curtain in the next child's colour hides board and programs while the device changes hands. */
export function HandoverScreen({ player, lang, onGo, title, text }: Props) {
  const go = useRef<HTMLButtonElement>(null);
  useEffect(() => go.current?.focus({ preventScroll: true }), []);
  const note = text ?? TEXTS.handOver[lang];
  return (
    <main className="curtain" style={playerStyle(player)}>
      <section className="next">
        <span className="face">
          <TeamRobotIcon player={player} size={90} />
        </span>
        <h2>{title ?? TEXTS.turn(player.name)[lang]}</h2>
        {note && <p>{note}</p>}
        <button ref={go} type="button" onClick={onGo} className="btn-main">
          {TEXTS.ready[lang]}
        </button>
      </section>
    </main>
  );
}
