import type { CSSProperties } from 'react';
import { formatCount } from '../../kit/digits.ts';
import { type BilingualText, type Lang, makeText } from '../../kit/text.ts';

/** 0 plays on the left, 1 on the right. */
export type Team = 0 | 1;

export interface TeamPlayer {
  /** From 0: the order of panels, programs and robots. */
  readonly slot: number;
  readonly name: string;
  readonly color: string;
  /** The hue rotation of the robot's picture, in degrees. */
  readonly hue: number;
  /** In an online room. */
  readonly id?: string;
  readonly team?: Team;
}

export const MAX_PLAYER_NAME = 14;

interface PlayerColor {
  readonly color: string;
  readonly hue: number;
  readonly name: BilingualText;
}

export const TEAM_PLAYER_COLORS: readonly PlayerColor[] = [
  { color: '#22d3ee', hue: 0, name: makeText('آبی', 'Cyan') },
  { color: '#fb7185', hue: 160, name: makeText('قرمز', 'Red') },
  { color: '#fbbf24', hue: 215, name: makeText('زرد', 'Yellow') },
  { color: '#34d399', hue: 330, name: makeText('سبز', 'Green') },
  { color: '#a78bfa', hue: 70, name: makeText('بنفش', 'Purple') },
  { color: '#fb923c', hue: 195, name: makeText('نارنجی', 'Orange') },
  { color: '#f472b6', hue: 135, name: makeText('صورتی', 'Pink') },
  { color: '#60a5fa', hue: 30, name: makeText('نیلی', 'Blue') },
  { color: '#a3e635', hue: 280, name: makeText('لیمویی', 'Lime') },
  { color: '#2dd4bf', hue: 350, name: makeText('فیروزه‌ای', 'Teal') },
];

export function makePlayer(slot: number, name: string, id?: string, team?: Team): TeamPlayer {
  const { color, hue } = TEAM_PLAYER_COLORS[slot % TEAM_PLAYER_COLORS.length] as PlayerColor;
  return {
    slot,
    name,
    color,
    hue,
    ...(id !== undefined && { id }),
    ...(team !== undefined && { team }),
  };
}

const PLAYER = { fa: 'بازیکن', en: 'Player' };

export const defaultPlayerName = (index: number, lang: Lang): string =>
  `${PLAYER[lang]} ${formatCount(index + 1, lang)}`;

/** Hands a player's colour to the style sheet. */
export const playerStyle = ({ color }: { readonly color: string }): CSSProperties =>
  ({ '--player': color }) as CSSProperties;
