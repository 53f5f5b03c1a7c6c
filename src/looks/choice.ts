/** What the tables of looks hold, and how a stored id finds its entry. */
import type { BilingualText } from '../kit/text.ts';

export interface NamedChoice {
  readonly id: string;
  readonly emoji: string;
  readonly fa: string;
  readonly en: string;
}

export interface LabelledChoice {
  readonly id: string;
  readonly emoji: string;
  readonly label: BilingualText;
}

/** Colours are #rrggbb in lower case: stored choices and rewards are compared as text. */
export interface LabelledColor {
  readonly hex: string;
  readonly label: BilingualText;
}

export interface NamedColor {
  readonly hex: string;
  readonly fa: string;
  readonly en: string;
}

/** The entry with this id; for anything else, a damaged record's value included, the first. */
export const choiceOf = <Choice extends { readonly id: string }>(
  table: readonly Choice[],
  id: unknown,
): Choice => table.find((choice) => choice.id === id) ?? table[0]!;
