import './choice-keys.css';
import { type CSSProperties, Fragment, type MouseEvent, type ReactNode, useState } from 'react';
import { useI18n } from '../kit/i18n.tsx';
import { makeText } from '../kit/text.ts';
import type { RewardLock } from '../progress/locked-looks.ts';
import type { Option } from './option.ts';
import { rewardLockMessage } from './reward-locks.ts';

interface ChoicesProps {
  options: readonly Option[];
  /** The value that is worn now. */
  chosen: string | undefined;
  onChoose: (value: string) => void;
  lockOf?: (value: string) => RewardLock | undefined;
}

interface GridProps extends ChoicesProps {
  /** Classes of the whole grid, and of each button in it. */
  className: string;
  buttonClass: string;
  /** The button doesn't show the choice's name, so a tooltip does. */
  isNameHidden?: boolean;
  styleOf?: (option: Option) => CSSProperties;
  children?: (option: Option, lock?: RewardLock) => ReactNode;
  /** Shown after the last choice. */
  more?: ReactNode;
}

/** An answer below the last row would otherwise be hidden by the edge of the list. */
const bringIntoSight = (answer: HTMLElement | null) =>
  answer?.scrollIntoView({ block: 'nearest', behavior: 'smooth' });

/** Choices in rows. Pressing a locked one explains, below its row, how to unlock it. */
export function ChoiceGrid({ options, chosen, onChoose, lockOf, ...look }: GridProps) {
  const { lang } = useI18n();
  /** The locked choice that was pressed, and its middle in pixels from the grid's left edge. */
  const [asked, setAsked] = useState<{ value: string; at: number }>();

  const press = ({ currentTarget }: MouseEvent<HTMLElement>, value: string, lock?: RewardLock) => {
    if (!lock) {
      setAsked(undefined);
      onChoose(value);
      return;
    }
    const button = currentTarget.getBoundingClientRect();
    const { left } = currentTarget.parentElement!.getBoundingClientRect();
    setAsked({ value, at: button.left + button.width / 2 - left });
  };

  return (
    <div className={look.className}>
      {options.map((option) => {
        const { value, name } = option;
        const lock = lockOf?.(value);
        const why = lock && rewardLockMessage(lock, lang);
        return (
          <Fragment key={value}>
            <button
              type="button"
              aria-pressed={value === chosen}
              // Not `disabled`: it must hear the press that asks how to open it.
              aria-disabled={lock && true}
              aria-label={look.isNameHidden ? name[lang] : undefined}
              title={why ?? (look.isNameHidden ? name[lang] : undefined)}
              onClick={(event) => press(event, value, lock)}
              style={look.styleOf?.(option)}
              className={look.buttonClass}
            >
              {look.children?.(option, lock)}
            </button>
            {why && asked?.value === value && (
              <p
                ref={bringIntoSight}
                role="alert"
                style={{ '--at': `${asked.at}px` } as CSSProperties}
                className="look-why"
              >
                {why}
              </p>
            )}
          </Fragment>
        );
      })}
      {look.more}
    </div>
  );
}

const WEEK = makeText('هفته', 'wk');

interface KeysProps extends ChoicesProps {
  /** Classes that say how many stand in a row; four by default. */
  columns?: string;
  /** A picture above the sign. */
  pictureOf?: (value: string) => ReactNode;
}

/** Keys with a sign above its name; the chosen one stays pressed. */
export function ChoiceKeys({ columns = '', pictureOf, ...choices }: KeysProps) {
  const { lang } = useI18n();
  return (
    <ChoiceGrid {...choices} className={`look-keys ${columns}`} buttonClass="look-key">
      {({ value, sign, name }, lock) => (
        <>
          {pictureOf?.(value)}
          {sign && <i aria-hidden="true">{lock ? '🔒' : sign}</i>}
          <span>
            {lock && !sign && '🔒 '}
            {name[lang]}
            {lock && (
              <small>
                {WEEK[lang]} {lock.week}
              </small>
            )}
          </span>
        </>
      )}
    </ChoiceGrid>
  );
}

/** Keys one line high. */
export const FlatKeys = (choices: ChoicesProps) => {
  const { lang } = useI18n();
  return (
    <ChoiceGrid {...choices} className="look-row" buttonClass="look-key look-flat">
      {({ sign, name }) => (
        <>
          {sign && <i aria-hidden="true">{sign}</i>}
          {name[lang]}
        </>
      )}
    </ChoiceGrid>
  );
};

interface ColorsProps extends ChoicesProps {
  /** The colour to show for a value that stands for another one. */
  fillOf?: (value: string) => string;
  /** Offers every other colour too. */
  custom?: CustomColorPickerProps;
}

/** Round colours to choose from. */
export const ColorDots = ({ fillOf = (value) => value, custom, ...choices }: ColorsProps) => (
  <ChoiceGrid
    {...choices}
    className="look-dots"
    buttonClass="look-dot"
    styleOf={({ value }) => ({ '--color': fillOf(value) }) as CSSProperties}
    isNameHidden
    more={custom && <CustomColorPicker {...custom} />}
  />
);

interface CustomColorPickerProps {
  label: string;
  /** The colour worn now, as #rrggbb. */
  value: string;
  onChange: (color: string) => void;
}

/** Opens the system's colour chooser. */
const CustomColorPicker = ({ label, value, onChange }: CustomColorPickerProps) => (
  <label title={label} style={{ '--color': value } as CSSProperties} className="look-dot look-any">
    <input
      type="color"
      aria-label={label}
      value={value}
      onChange={(event) => onChange(event.target.value)}
    />
  </label>
);
