import { useResultKeys } from '../../kit/dialog.ts';
import { formatCount } from '../../kit/digits.ts';
import { type Lang, makeText } from '../../kit/text.ts';
import { playerStyle } from '../teams/player-style.ts';
import { TeamRobotIcon } from '../teams/TeamRobotIcon.tsx';
import { shortestPath } from './rules.ts';
import type { PartyState } from './state.ts';
import { partyName } from './texts.ts';

const TEXT = {
  solved: makeText('آفرین! حلش کردی', 'Well done! Solved it'),
  again: makeText('🔁 دوباره، همین نقشه', '🔁 Again, same map'),
  fresh: makeText('🎲 نقشه‌ی تازه', '🎲 New maze'),
  menu: makeText('⚙️ منو', '⚙️ Menu'),
  home: makeText('🏠 خانه', '🏠 Home'),
};

function resultLine(state: PartyState, lang: Lang): string {
  const isFa = lang === 'fa';
  const [moves, throws, seconds] = [state.moves, state.throws, state.seconds].map((count) =>
    formatCount(count, lang),
  );
  if (state.count > 1) {
    return isFa
      ? `با ${moves} حرکت رسید به پرچم وسط.`
      : `Reached the centre flag in ${moves} moves.`;
  }
  if (state.mode === 'dice') {
    return isFa ? `${throws} پرتاب · ${seconds} ثانیه` : `${throws} rolls · ${seconds}s`;
  }
  const shortest = shortestPath(state);
  const length = formatCount(shortest, lang);
  const best = isFa ? ` · کوتاه‌ترین راه ${length} قدم بود` : ` · shortest path was ${length} steps`;
  const own = isFa ? `${moves} قدم · ${seconds} ثانیه` : `${moves} steps · ${seconds}s`;
  return shortest > 0 ? own + best : own;
}

interface Props {
  lang: Lang;
  state: PartyState;
  winner: number;
  onAgain: () => void;
  onNewMaze: () => void;
  onMenu: () => void;
  onHome: () => void;
}

export function PartyWinCard({ lang, state, winner, ...ways }: Props) {
  const card = useResultKeys(true, ways.onAgain, ways.onMenu);
  const player = state.players[winner];
  if (!player) return null;
  const name = partyName(state, winner, lang);
  const title =
    state.count === 1 ? TEXT.solved[lang] : lang === 'fa' ? `${name} برنده شد!` : `${name} wins!`;
  return (
    <div className="party-win">
      <div
        ref={card}
        role="dialog"
        aria-modal="true"
        aria-label={title}
        tabIndex={-1}
        style={playerStyle(player)}
      >
        <span className="face">
          <TeamRobotIcon player={player} size={80} />
        </span>
        <h2>🏆 {title}</h2>
        <p>{resultLine(state, lang)}</p>
        <div className="ways">
          <button type="button" onClick={ways.onAgain} className="btn-main">
            {TEXT.again[lang]}
          </button>
          <button type="button" onClick={ways.onNewMaze} className="pill">
            {TEXT.fresh[lang]}
          </button>
          <button type="button" onClick={ways.onMenu} className="pill">
            {TEXT.menu[lang]}
          </button>
          <button type="button" onClick={ways.onHome} className="pill">
            {TEXT.home[lang]}
          </button>
        </div>
      </div>
    </div>
  );
}
