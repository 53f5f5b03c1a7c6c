import { useI18n } from '../kit/i18n.tsx';
import { makeText } from '../kit/text.ts';
import { choiceOf } from '../looks/choice.ts';
import { EXPRESSIONS, NAME_COLORS } from '../looks/robot-choices.ts';
import { EYE_COLORS } from '../looks/robot-colors.ts';
import { ROBOT_NAME_LENGTH } from '../looks/robot-customization.ts';
import { ChoiceKeys, ColorDots } from './ChoiceKeys.tsx';
import { FontKeys } from './FontKeys.tsx';
import { LookField } from './LookField.tsx';
import { colorOption, optionOf } from './option.ts';
import type { Section, SectionProps } from './section.ts';

/** Who the robot is: its name, its face and the photo on it. */

const ROBOT_NAME = makeText('اسم ربات', 'Robot name');
const NAME_EXAMPLE = makeText('مثلاً: بکسی کوچولو', 'e.g. Little Bexi');
const FONT = makeText('فونت', 'Font');
const NAME_COLOR = makeText('رنگ اسم', 'Name colour');

function NameContent({ draft, robot }: SectionProps) {
  const { lang } = useI18n();
  return (
    <>
      <LookField
        label={ROBOT_NAME[lang]}
        value={robot.robotName}
        placeholder={NAME_EXAMPLE[lang]}
        length={ROBOT_NAME_LENGTH}
        isShort
        onChange={(robotName) => draft.changeRobot({ robotName })}
      />
      <h4>{FONT[lang]}</h4>
      <FontKeys
        text={robot.robotName}
        chosen={robot.nameFont}
        onChoose={(nameFont) => draft.changeRobot({ nameFont })}
      />
      <h4>{NAME_COLOR[lang]}</h4>
      <ColorDots
        options={NAME_COLORS.map(colorOption)}
        chosen={robot.nameColor}
        onChoose={(nameColor) => draft.changeRobot({ nameColor })}
      />
    </>
  );
}

const EYE_COLOR = makeText('رنگ چشم', 'Eye colour');

function FaceContent({ draft, robot }: SectionProps) {
  const { lang } = useI18n();
  return (
    <>
      <ChoiceKeys
        options={EXPRESSIONS.map(optionOf)}
        chosen={choiceOf(EXPRESSIONS, robot.expression).id}
        onChoose={(expression) => draft.changeRobot({ expression })}
      />
      <h4>{EYE_COLOR[lang]}</h4>
      <ColorDots
        options={EYE_COLORS.map(colorOption)}
        chosen={robot.eyeColor}
        onChoose={(eyeColor) => draft.changeRobot({ eyeColor })}
      />
    </>
  );
}

const PHOTO_NOTE = makeText(
  'عکس رو از تب «ربات» انتخاب کن؛ این‌جا انتخاب کن کجا نشون داده بشه:',
  'Pick the photo in the Robot tab; choose where it shows:',
);
const PHOTO_FIRST = makeText('اول یه عکس انتخاب کن', 'Choose a photo first');
const PHOTO_MODES = [
  { id: 'face', emoji: '🙂', fa: 'روی صورت ربات', en: 'On the face' },
  { id: 'full', emoji: '🧑', fa: 'جای کل ربات', en: 'Instead of the robot' },
] as const;

function PhotoPlaceContent({ draft, robot, onTab }: SectionProps) {
  const { lang } = useI18n();
  return (
    <>
      <p className="look-note">{PHOTO_NOTE[lang]}</p>
      <ChoiceKeys
        columns="look-two"
        options={PHOTO_MODES.map(optionOf)}
        chosen={choiceOf(PHOTO_MODES, robot.photoMode).id}
        onChoose={(id) => draft.changeRobot({ photoMode: choiceOf(PHOTO_MODES, id).id })}
      />
      {!robot.facePhoto && (
        <button type="button" onClick={() => onTab('robot')} className="look-link">
          ← {PHOTO_FIRST[lang]}
        </button>
      )}
    </>
  );
}

export const NAME_SECTION: Section = {
  id: 'name',
  sign: '🏷️',
  title: ROBOT_NAME,
  show: (props) => <NameContent {...props} />,
};

export const FACE_SECTION: Section = {
  id: 'face',
  sign: '😄',
  title: makeText('حالت صورت', 'Face'),
  show: (props) => <FaceContent {...props} />,
};

export const PHOTO_PLACE_SECTION: Section = {
  id: 'photo',
  sign: '📷',
  title: makeText('عکس خودم', 'My photo'),
  show: (props) => <PhotoPlaceContent {...props} />,
};
