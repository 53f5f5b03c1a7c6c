import { formatCount } from '../../kit/digits.ts';
import { type Lang, makeText } from '../../kit/text.ts';
import { PickRow } from './OptionPicker.tsx';
import { nameOfSeat, recolorSeat, type Seat, seatsFor } from './player-seats.ts';
import { MAX_PLAYER_NAME, playerStyle, type Team } from './players.ts';
import { TeamRobotIcon } from './TeamRobotIcon.tsx';

const TEXTS = {
  howMany: makeText('چند نفر؟', 'How many players?'),
  color: makeText('عوض کردن رنگ', 'Change colour'),
  name: makeText('اسم بازیکن', 'Player name'),
};
const TEAM_SIDES = [makeText('تیم چپ', 'Left'), makeText('تیم راست', 'Right')] as const;

interface Props {
  lang: Lang;
  seats: readonly Seat[];
  onChange: (seats: readonly Seat[]) => void;
  min: number;
  max: number;
  teamOf?: (slot: number) => Team;
  /** Who is signed in: the first seat's name until a child types another. */
  account?: string;
}

/** How many play around this device, and who they are. */
export function PlayerSetup({ lang, seats, onChange, min, max, teamOf, account }: Props) {
  const counts = Array.from({ length: max - min + 1 }, (_, index) => min + index);
  return (
    <>
      <PickRow
        label={TEXTS.howMany[lang]}
        values={counts.map((count) => ({ v: count, label: formatCount(count, lang) }))}
        value={seats.length}
        onPick={(count) => onChange(seatsFor(seats, count))}
        className={counts.length > 4 ? 'many' : ''}
      />
      <ul className="seats">
        {seats.map((seat, slot) => (
          // biome-ignore lint/suspicious/noArrayIndexKey: a seat is its place
          <li key={slot} style={playerStyle(seat)}>
            <button
              type="button"
              title={TEXTS.color[lang]}
              aria-label={`${TEXTS.color[lang]}: ${seat.name || nameOfSeat(slot, lang, account)}`}
              onClick={() => onChange(recolorSeat(seats, slot))}
            >
              <TeamRobotIcon player={seat} size={34} />
            </button>
            <input
              dir="auto"
              value={seat.name}
              placeholder={nameOfSeat(slot, lang, account)}
              maxLength={MAX_PLAYER_NAME}
              aria-label={`${TEXTS.name[lang]} ${formatCount(slot + 1, lang)}`}
              autoComplete="off"
              onChange={({ target }) =>
                onChange(
                  seats.map((other, index) =>
                    index === slot ? { ...other, name: target.value } : other,
                  ),
                )
              }
            />
            {teamOf && <em>{TEAM_SIDES[teamOf(slot)][lang]}</em>}
          </li>
        ))}
      </ul>
    </>
  );
}
