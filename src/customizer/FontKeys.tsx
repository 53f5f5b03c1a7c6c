import { useI18n } from '../kit/i18n.tsx';
import { choiceOf } from '../looks/choice.ts';
import { NAME_FONTS } from '../looks/robot-choices.ts';
import { ChoiceGrid } from './ChoiceKeys.tsx';

type FontId = (typeof NAME_FONTS)[number]['id'];

interface Props {
  /** Written in each font; without a text, each font shows its own name. */
  text: string | undefined;
  chosen: string;
  onChoose: (id: FontId) => void;
}

export function FontKeys({ text = '', chosen, onChoose }: Props) {
  const { lang } = useI18n();
  return (
    <ChoiceGrid
      options={NAME_FONTS.map((font) => ({ value: font.id, name: font }))}
      chosen={chosen}
      onChoose={(id) => onChoose(choiceOf(NAME_FONTS, id).id)}
      styleOf={({ value }) => {
        const { css, weight } = choiceOf(NAME_FONTS, value);
        return { fontFamily: css, fontWeight: weight };
      }}
      className="look-row"
      buttonClass="look-key look-flat text-xl"
      isNameHidden
    >
      {({ name }) => <bdi>{text.trim() || name[lang]}</bdi>}
    </ChoiceGrid>
  );
}
