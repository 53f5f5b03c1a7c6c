import type { CSSProperties } from 'react';

interface Props {
  /** The text before the slider. */
  label: string;
  /** Its name for screen readers, where the label only shows the value. */
  name?: string;
  range: readonly [min: number, max: number, step: number];
  value: number;
  onChange: (value: number) => void;
  /** Runs from left to right in both languages, like the thing it moves. */
  isSideways?: boolean;
  /** More classes, and values for them. */
  className?: string;
  style?: CSSProperties;
}

export const LookSlider = ({ label, name, range, value, onChange, ...look }: Props) => (
  <label style={look.style} className={`look-slider ${look.className ?? ''}`}>
    <span>{label}</span>
    <input
      type="range"
      dir={look.isSideways ? 'ltr' : undefined}
      aria-label={name ?? label}
      min={range[0]}
      max={range[1]}
      step={range[2]}
      value={value}
      onChange={(event) => onChange(Number(event.target.value))}
    />
  </label>
);
