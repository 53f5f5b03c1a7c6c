import { cutText, type Lang } from '../../kit/text.ts';
import {
  defaultPlayerName,
  MAX_PLAYER_NAME,
  makePlayer,
  TEAM_PLAYER_COLORS,
  type Team,
  type TeamPlayer,
} from './players.ts';

/** A place at this device, before the game begins. */
export interface Seat {
  /** Empty until a child types a name. */
  readonly name: string;
  readonly color: string;
  readonly hue: number;
}

/** The next colour after the given one that nobody has; nothing if all are taken. */
function nextFreeColor(
  seats: readonly Seat[],
  after: number,
): Pick<Seat, 'color' | 'hue'> | undefined {
  const count = TEAM_PLAYER_COLORS.length;
  const found = Array.from(
    { length: count },
    (_, step) => TEAM_PLAYER_COLORS[(after + 1 + step) % count],
  ).find((entry) => entry && !seats.some(({ hue }) => hue === entry.hue));
  return found && { color: found.color, hue: found.hue };
}

/** As many seats as asked for; new ones get colours of their own. */
export function seatsFor(
  seats: readonly Seat[],
  count: number,
  names: readonly string[] = [],
): Seat[] {
  const next = seats.slice(0, count);
  while (next.length < count) {
    const slot = next.length;
    const { color, hue } = nextFreeColor(next, slot - 1) ?? makePlayer(slot, '');
    next.push({ name: cutText(names[slot] ?? '', MAX_PLAYER_NAME), color, hue });
  }
  return next;
}

export function recolorSeat(seats: readonly Seat[], slot: number): Seat[] {
  const now = TEAM_PLAYER_COLORS.findIndex(({ hue }) => hue === seats[slot]?.hue);
  const color = nextFreeColor(seats, now);
  return seats.map((seat, index) => (index === slot ? { ...seat, ...color } : seat));
}

/** A player's name until a child types one: the first seat is for whoever is signed in. */
export const nameOfSeat = (slot: number, lang: Lang, account?: string): string =>
  (slot === 0 && account) || defaultPlayerName(slot, lang);

export const playersOf = (
  seats: readonly Seat[],
  lang: Lang,
  account?: string,
  teamOf?: (slot: number) => Team,
): TeamPlayer[] =>
  seats.map(({ name, color, hue }, slot) => ({
    ...makePlayer(slot, name.trim() || nameOfSeat(slot, lang, account), undefined, teamOf?.(slot)),
    color,
    hue,
  }));
