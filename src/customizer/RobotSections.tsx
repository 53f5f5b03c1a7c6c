import { useState } from 'react';
import { useI18n } from '../kit/i18n.tsx';
import { makeText } from '../kit/text.ts';
import { choiceOf, type LabelledChoice, type LabelledColor } from '../looks/choice.ts';
import { imageToAvatar } from '../looks/photo.ts';
import { ACCESSORIES, BODY_SHAPES } from '../looks/robot-choices.ts';
import {
  ANTENNA_COLORS,
  BODY_COLORS,
  OWN_TINT,
  REWARD_TINTS,
  shownTint,
  tintOf,
  WHEEL_COLORS,
} from '../looks/robot-colors.ts';
import { ChoiceKeys, ColorDots } from './ChoiceKeys.tsx';
import { colorOption, type Option, optionOf } from './option.ts';
import { PictureButton } from './PictureButton.tsx';
import type { Section, SectionProps } from './section.ts';

const CHOOSE_PHOTO = makeText('انتخاب عکس', 'Choose photo');
const REMOVE_PHOTO = makeText('حذف عکس', 'Remove');
const PHOTO_NOTE = makeText(
  'عکس فقط روی همین دستگاه ذخیره می‌شود.',
  'Your photo stays only on this device.',
);
const PHOTO_FAULT = makeText('این عکس قابل استفاده نیست.', 'This photo cannot be used.');

function PhotoContent({ draft, robot }: SectionProps) {
  const { lang } = useI18n();
  const [failed, setFailed] = useState(false);
  const choose = async (file: File) => {
    try {
      await draft.take(imageToAvatar(file), (facePhoto) => draft.changeRobot({ facePhoto }));
      setFailed(false);
    } catch {
      setFailed(true);
    }
  };
  return (
    <>
      <div className="look-row items-center">
        {robot.facePhoto && (
          <img
            src={robot.facePhoto}
            alt=""
            className="size-16 rounded-full border-4 border-white object-cover shadow-card"
          />
        )}
        <PictureButton onChoose={choose}>{CHOOSE_PHOTO[lang]}</PictureButton>
        {robot.facePhoto && (
          <button
            type="button"
            onClick={() => draft.changeRobot({ facePhoto: undefined })}
            className="look-key look-flat"
          >
            {REMOVE_PHOTO[lang]}
          </button>
        )}
      </div>
      <p className="look-note">{PHOTO_NOTE[lang]}</p>
      {failed && (
        <p role="alert" className="font-semibold text-red-700">
          {PHOTO_FAULT[lang]}
        </p>
      )}
    </>
  );
}

interface LockedKeysProps extends SectionProps {
  field: 'bodyShape' | 'accessory';
  table: readonly LabelledChoice[];
}

/** Keys of one table, some of which are still locked. */
const LockedKeys = ({ draft, robot, locks, field, table }: LockedKeysProps) => (
  <ChoiceKeys
    columns="look-three look-wide-four"
    options={table.map(optionOf)}
    chosen={choiceOf(table, robot[field]).id}
    onChoose={(id) => draft.changeRobot({ [field]: id })}
    lockOf={(id) => locks(field, id)}
  />
);

const CUSTOM = makeText('رنگ دلخواه', 'Custom');
const REWARDS = makeText('🏆 رنگ‌های جایزه‌ی هفتگی', '🏆 Weekly reward tints');

const TINTS: readonly Option[] = [
  { value: OWN_TINT, name: makeText('بکسی', 'Bexi') },
  ...BODY_COLORS.map(colorOption).map(({ value, name }) => ({ value: tintOf(value), name })),
];

function TintContent({ draft, robot, locks }: SectionProps) {
  const { lang } = useI18n();
  const choose = (tint: string) => draft.changeTint(tint);
  return (
    <>
      <ColorDots
        options={TINTS}
        chosen={robot.bodyTint}
        onChoose={choose}
        fillOf={shownTint}
        custom={{
          label: CUSTOM[lang],
          value: shownTint(robot.bodyTint),
          onChange: (color) => choose(tintOf(color)),
        }}
      />
      <h4>{REWARDS[lang]}</h4>
      <ColorDots
        options={REWARD_TINTS.map(colorOption)}
        chosen={robot.bodyTint}
        onChoose={choose}
        lockOf={(hex) => locks('bodyTint', hex)}
      />
    </>
  );
}

interface PartColorProps extends SectionProps {
  field: 'antennaTint' | 'wheelColor';
  colors: readonly LabelledColor[];
}

function PartColor({ draft, robot, field, colors }: PartColorProps) {
  const { lang } = useI18n();
  const choose = (color: string) => draft.changeRobot({ [field]: color });
  return (
    <ColorDots
      options={colors.map(colorOption)}
      chosen={robot[field]}
      onChoose={choose}
      custom={{ label: CUSTOM[lang], value: robot[field], onChange: choose }}
    />
  );
}

export const ROBOT_SECTIONS: readonly Section[] = [
  {
    sign: '📷',
    title: makeText('چهرهٔ خودت', 'Your face'),
    show: (props) => <PhotoContent {...props} />,
  },
  {
    sign: '🔷',
    title: makeText('شکل بدنه', 'Body shape'),
    show: (props) => <LockedKeys {...props} field="bodyShape" table={BODY_SHAPES} />,
  },
  {
    id: 'tint',
    sign: '🎨',
    title: makeText('رنگ بدنه', 'Body color'),
    show: (props) => <TintContent {...props} />,
  },
  {
    sign: '💡',
    title: makeText('رنگ آنتن', 'Antenna color'),
    show: (props) => <PartColor {...props} field="antennaTint" colors={ANTENNA_COLORS} />,
  },
  {
    sign: '🛞',
    title: makeText('رنگ چرخ', 'Wheel color'),
    show: (props) => <PartColor {...props} field="wheelColor" colors={WHEEL_COLORS} />,
  },
  {
    sign: '🎩',
    title: makeText('لوازم جانبی', 'Accessories'),
    show: (props) => <LockedKeys {...props} field="accessory" table={ACCESSORIES} />,
  },
];
