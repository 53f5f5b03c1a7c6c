import type { BilingualText, Lang } from '../../kit/text.ts';
import type { OptionValue, TeamOptionDef, TeamOptions } from './setup.ts';

interface Choice<Value extends OptionValue> {
  readonly v: Value;
  readonly label: string;
  /** What to know before choosing it. */
  readonly note?: string | undefined;
  readonly isOff?: boolean | undefined;
}

interface PickProps<Value extends OptionValue> {
  label: string;
  values: readonly Choice<Value>[];
  value: Value;
  onPick: (value: Value) => void;
  className?: string;
}

/** The name of a setting, and its values in one pill. */
export const PickRow = <Value extends OptionValue>(props: PickProps<Value>) => (
  <fieldset className="option">
    <legend className="sr-only">{props.label}</legend>
    <span aria-hidden="true">{props.label}</span>
    <span className={`pick ${props.className ?? ''}`}>
      {props.values.map(({ v, label, note, isOff }) => (
        <button
          key={v}
          type="button"
          disabled={isOff}
          aria-pressed={v === props.value}
          onClick={() => props.onPick(v)}
        >
          {label} {note && <small>{note}</small>}
        </button>
      ))}
    </span>
  </fieldset>
);

interface Props {
  lang: Lang;
  defs: readonly TeamOptionDef[];
  value: TeamOptions;
  onChange: (value: TeamOptions) => void;
  disabled?: boolean;
}

export const OptionPicker = ({ lang, defs, value, onChange, disabled }: Props) =>
  defs.map(({ key, label, values }) => (
    <PickRow
      key={key}
      label={label[lang]}
      values={values.map((choice: { v: OptionValue; label: BilingualText }) => ({
        v: choice.v,
        label: choice.label[lang],
        isOff: disabled,
      }))}
      value={value[key] ?? ''}
      onPick={(next) => onChange({ ...value, [key]: next })}
    />
  ));
