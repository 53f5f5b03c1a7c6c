import { celebrate } from '../celebration/celebration.ts';
import { playWinSoundFor, previewSoundStyle } from '../celebration/win-sounds.ts';
import { paintSwatchCss } from '../editor/paint-swatch.ts';
import { PAINT_COLORS } from '../engine/paint-colors.ts';
import { useI18n } from '../kit/i18n.tsx';
import { type BilingualText, makeText } from '../kit/text.ts';
import { choiceOf, type NamedChoice } from '../looks/choice.ts';
import {
  ANIMATED_SKINS,
  BLOCK_THEME_CHOICES,
  CELEBRATIONS,
  MUSIC_CHOICES,
  PETS,
  ROBOT_SOUNDS,
  TRAILS,
  WIN_SOUNDS,
} from '../looks/robot-choices.ts';
import { WIN_MESSAGE_LENGTH } from '../looks/robot-customization.ts';
import { ChoiceKeys } from './ChoiceKeys.tsx';
import { FLAIR_SECTION, FRAME_SECTION } from './LeaderboardSections.tsx';
import { LookField } from './LookField.tsx';
import { FACE_SECTION, NAME_SECTION, PHOTO_PLACE_SECTION } from './NameAndFaceSections.tsx';
import { optionOf } from './option.ts';
import type { Section, SectionProps } from './section.ts';

/** The fields that hold the id of a choice from a table; a missing id means the first choice. */
type ChoiceField = 'celebration' | 'trail' | 'music' | 'sound' | 'pet' | 'winSound';

interface FieldKeysProps extends SectionProps {
  field: ChoiceField;
  table: readonly NamedChoice[];
  columns?: string;
  note?: BilingualText;
  /** Lets the child see or hear the choice. */
  tryOut?: (id: string) => void;
}

/** Keys that fill one field of the robot's look. */
function FieldKeys({ draft, robot, field, table, columns, note, tryOut }: FieldKeysProps) {
  const { lang } = useI18n();
  return (
    <>
      <ChoiceKeys
        columns={columns}
        options={table.map(optionOf)}
        chosen={choiceOf(table, robot[field]).id}
        onChoose={(id) => {
          draft.changeRobot({ [field]: id });
          tryOut?.(id);
        }}
      />
      {note && <p className="look-note">{note[lang]}</p>}
    </>
  );
}

/** Lets the key look pressed before confetti fills the window. */
const CELEBRATION_DELAY_MS = 50;

function tryCelebration(effect: string) {
  if (effect !== 'none') setTimeout(() => celebrate(effect), CELEBRATION_DELAY_MS);
}

const MESSAGE = makeText('پیام برد من', 'My win message');
const MESSAGE_EXAMPLE = makeText(
  'مثلاً: من قهرمان کدنویسی‌ام! 🏆',
  'e.g. I am a coding champion! 🏆',
);
const MESSAGE_NOTE = makeText(
  'بعد از هر برد، بزرگ وسط صفحه نشون داده می‌شه.',
  'Shown big in the middle of the screen after every win.',
);

function MessageContent({ draft, robot }: SectionProps) {
  const { lang } = useI18n();
  return (
    <>
      <LookField
        label={MESSAGE[lang]}
        value={robot.winMessage}
        placeholder={MESSAGE_EXAMPLE[lang]}
        length={WIN_MESSAGE_LENGTH}
        onChange={(winMessage) => draft.changeRobot({ winMessage })}
      />
      <p className="look-note">{MESSAGE_NOTE[lang]}</p>
    </>
  );
}

function BlockThemeContent({ draft, robot }: SectionProps) {
  return (
    <ChoiceKeys
      columns="look-two look-wide-three"
      options={BLOCK_THEME_CHOICES.map((theme) => ({ value: theme.id, name: theme }))}
      chosen={choiceOf(BLOCK_THEME_CHOICES, robot.blockTheme).id}
      onChoose={(blockTheme) => draft.changeRobot({ blockTheme })}
      pictureOf={(id) => (
        <span aria-hidden="true" className="look-bits">
          {choiceOf(BLOCK_THEME_CHOICES, id).swatch.map((color) => (
            <b key={color} style={{ background: color }} />
          ))}
        </span>
      )}
    />
  );
}

function SkinContent({ draft, robot }: SectionProps) {
  return (
    <ChoiceKeys
      columns="look-five"
      options={ANIMATED_SKINS.map(optionOf)}
      chosen={choiceOf(ANIMATED_SKINS, robot.animatedSkin).id}
      onChoose={(animatedSkin) => draft.changeRobot({ animatedSkin })}
      pictureOf={(id) => (
        <span
          aria-hidden="true"
          style={{ background: choiceOf(ANIMATED_SKINS, id).css }}
          className="look-skin"
        />
      )}
    />
  );
}

const PAINT_EXAMPLE = makeText(
  'مثلاً: رنگ_کن("رنگین‌کمان") یا رنگ_کن("طلایی") — توی بلوک رنگ هم هست.',
  'e.g. paint("rainbow") or paint("gold") — also in the paint block.',
);
const BASIC_PAINTS = 12;

/** The colours that programs can paint with; there is nothing to choose. */
function PaintsContent() {
  const { lang } = useI18n();
  return (
    <>
      <ul className="flex flex-wrap gap-1.5">
        {PAINT_COLORS.map(({ id, ...name }, index) => {
          const title = index < BASIC_PAINTS ? name[lang] : `${name.fa} · ${name.en}`;
          return (
            <li
              key={id}
              title={title}
              style={{ background: paintSwatchCss(id) }}
              className="size-7 rounded-full inset-ring-2 inset-ring-ink/15"
            >
              <span className="sr-only">{title}</span>
            </li>
          );
        })}
      </ul>
      <p dir="auto" className="look-note">
        {PAINT_EXAMPLE[lang]}
      </p>
    </>
  );
}

const MUSIC_NOTE = makeText('بعد از «ذخیره» پخش می‌شه.', 'Plays after you press Save.');
const PET_NOTE = makeText('همه‌جا دنبال بکسی راه می‌افته!', 'Follows Bexi everywhere!');

export const EXTRAS_SECTIONS: readonly Section[] = [
  NAME_SECTION,
  FACE_SECTION,
  PHOTO_PLACE_SECTION,
  {
    id: 'celebration',
    sign: '🎉',
    title: makeText('جشن بعد از برد', 'Win celebration'),
    show: (props) => (
      <FieldKeys {...props} field="celebration" table={CELEBRATIONS} tryOut={tryCelebration} />
    ),
  },
  {
    id: 'trail',
    sign: '👣',
    title: makeText('ردپای ربات', 'Robot trail'),
    show: (props) => <FieldKeys {...props} field="trail" table={TRAILS} columns="look-three" />,
  },
  { id: 'message', sign: '💬', title: MESSAGE, show: (props) => <MessageContent {...props} /> },
  {
    id: 'music',
    sign: '🎵',
    title: makeText('موسیقی پس‌زمینه', 'Background music'),
    show: (props) => <FieldKeys {...props} field="music" table={MUSIC_CHOICES} note={MUSIC_NOTE} />,
  },
  {
    id: 'blocks',
    sign: '🧩',
    title: makeText('رنگ بلاک‌ها', 'Block colours'),
    show: (props) => <BlockThemeContent {...props} />,
  },
  {
    id: 'sound',
    sign: '🔊',
    title: makeText('صدای ربات', 'Robot sound'),
    show: (props) => (
      <FieldKeys
        {...props}
        field="sound"
        table={ROBOT_SOUNDS}
        columns="look-three"
        tryOut={previewSoundStyle}
      />
    ),
  },
  {
    sign: '🐾',
    title: makeText('همراه ربات', 'Robot pet'),
    show: (props) => <FieldKeys {...props} field="pet" table={PETS} note={PET_NOTE} />,
  },
  {
    sign: '🌈',
    title: makeText('پوسته‌ی متحرک', 'Animated skin'),
    show: (props) => <SkinContent {...props} />,
  },
  {
    sign: '🎺',
    title: makeText('صدای برد', 'Win sound'),
    show: (props) => (
      <FieldKeys
        {...props}
        field="winSound"
        table={WIN_SOUNDS}
        tryOut={(id) => playWinSoundFor(props.robot.sound, id)}
      />
    ),
  },
  {
    sign: '🎨',
    title: makeText('رنگ‌های رنگ‌آمیزی (رنگ_کن)', 'Paint colours (paint)'),
    show: () => <PaintsContent />,
  },
  FRAME_SECTION,
  FLAIR_SECTION,
];
