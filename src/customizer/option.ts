import type { BilingualText } from '../kit/text.ts';
import type { LabelledChoice, LabelledColor, NamedChoice, NamedColor } from '../looks/choice.ts';

/** Something to choose, as keys and colour dots show it. */
export interface Option {
  /** What the look keeps: an id or a colour. */
  readonly value: string;
  readonly name: BilingualText;
  /** An emoji. */
  readonly sign?: string;
}

export const optionOf = (choice: NamedChoice | LabelledChoice): Option => ({
  value: choice.id,
  name: 'label' in choice ? choice.label : choice,
  sign: choice.emoji,
});

export const colorOption = (color: LabelledColor | NamedColor): Option => ({
  value: color.hex,
  name: 'label' in color ? color.label : color,
});
