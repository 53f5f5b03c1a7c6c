import { type BilingualText, makeText } from '../../kit/text.ts';

/** Forward, back, and a quarter turn to the left or right; in the order of the keys. */
export const TEAM_COMMANDS = ['F', 'B', 'L', 'R'] as const;
export type TeamCommand = (typeof TEAM_COMMANDS)[number];

export const TEAM_COMMAND_WORDS: Readonly<Record<TeamCommand, BilingualText>> = {
  F: makeText('جلو', 'Forward'),
  B: makeText('عقب', 'Back'),
  L: makeText('چپ', 'Left'),
  R: makeText('راست', 'Right'),
};

const isCommand = (value: unknown): value is TeamCommand =>
  (TEAM_COMMANDS as readonly unknown[]).includes(value);

/** The program in what another player has sent: its first `max` commands. */
export function sanitizeProgram(value: unknown, max: number): TeamCommand[] {
  return Array.isArray(value) ? value.filter(isCommand).slice(0, max) : [];
}
