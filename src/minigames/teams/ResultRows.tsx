import { formatCount } from '../../kit/digits.ts';
import type { Lang } from '../../kit/text.ts';
import { CROWD } from './board-look.ts';
import { playerStyle } from './players.ts';
import { TeamRobotIcon } from './TeamRobotIcon.tsx';
import type { TeamResultRow } from './team-game.ts';

const ME = { fa: ' (من)', en: ' (me)' };
const MEDALS = ['🥇', '🥈', '🥉'];

interface ShownRow extends Omit<TeamResultRow, 'xp'> {
  readonly xp?: number;
  /** The player at this device. */
  readonly me?: boolean;
}

interface Props {
  lang: Lang;
  rows: readonly ShownRow[];
}

export const ResultRows = ({ lang, rows }: Props) => (
  <ol className="rows">
    {rows
      .toSorted((one, other) => one.rank - other.rank)
      .map(({ player, rank, text, xp, me }) => (
        <li key={player.slot} className={rank === 1 ? 'first' : ''} style={playerStyle(player)}>
          <span className="medal">{MEDALS[rank - 1] ?? formatCount(rank, lang)}</span>
          <span className="face">
            <TeamRobotIcon player={player} size={34} />
          </span>
          <span>
            <b>
              {rows.length >= CROWD && (
                <i className="number">{formatCount(player.slot + 1, lang)}</i>
              )}{' '}
              <bdi>{player.name}</bdi>
              {me && ME[lang]}
            </b>
            {text}
          </span>
          {xp !== undefined && xp > 0 && (
            <span className="xp" dir="ltr">
              +{formatCount(xp, lang)} XP
            </span>
          )}
        </li>
      ))}
  </ol>
);
