import type { BilingualText } from '../../kit/text.ts';

export type OptionValue = number | string;
/** The settings of a game, by their keys. */
export type TeamOptions = Readonly<Record<string, OptionValue>>;

export interface TeamOptionDef {
  readonly key: string;
  readonly label: BilingualText;
  readonly values: readonly { readonly v: OptionValue; readonly label: BilingualText }[];
}

/** What the web service, too, has to know about a team game: who may start it, and with what. */
export interface TeamSetup {
  readonly id: string;
  readonly minPlayers: number;
  readonly maxPlayers: number;
  /** The only numbers of players with which it may start. */
  readonly allowedCounts?: readonly number[];
  /** The longest program of a round. */
  readonly maxCmds: number;
  readonly options: readonly TeamOptionDef[];
  readonly defaults: TeamOptions;
  rounds(options: TeamOptions): number;
}

/** A setting as a number; the default if it is missing or not a number. */
export const numberOption = (setup: TeamSetup, options: TeamOptions, key: string): number =>
  Number(options[key]) || Number(setup.defaults[key]);

/** A number that the game offers for a setting; the default in place of any other. */
export const offeredNumber = (setup: TeamSetup, key: string, wanted: number): number => {
  const option = setup.options.find((def) => def.key === key);
  return option?.values.some(({ v }) => v === wanted) ? wanted : Number(setup.defaults[key]);
};
