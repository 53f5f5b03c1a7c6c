import { useState } from 'react';
import { PAINT_COLOR_WORDS } from './block-words.ts';
import { BLOCK_BASIC_COLORS, BLOCK_MORE_COLORS, paintSwatchCss } from './paint-swatch.ts';

interface Props {
  color: string;
  disabled: boolean;
  label: string;
  onChange: (color: string) => void;
}

const colorName = (color: string): string => {
  const words = PAINT_COLOR_WORDS.get(color);
  return words ? `${words.fa} · ${words.en}` : color;
};

/** A round swatch that opens the box of paints. */
export function PaintColorPicker({ color, disabled, label, onChange }: Props) {
  const [open, setOpen] = useState(false);
  const swatches = (colors: readonly string[]) => (
    <div className="grid grid-cols-6 gap-1.5">
      {colors.map((id) => (
        <button
          key={id}
          type="button"
          title={colorName(id)}
          aria-label={colorName(id)}
          aria-pressed={id === color}
          className="size-9 rounded-full border-2 border-ink/25 aria-pressed:border-4 aria-pressed:border-ink"
          style={{ background: paintSwatchCss(id) }}
          onClick={() => {
            onChange(id);
            setOpen(false);
          }}
        />
      ))}
    </div>
  );
  return (
    <span className="relative inline-flex">
      <button
        type="button"
        disabled={disabled}
        aria-expanded={open}
        aria-label={`${label}: ${colorName(color)}`}
        title={colorName(color)}
        className="size-9 rounded-full border-2 border-white shadow ring-1 ring-ink/30"
        style={{ background: paintSwatchCss(color) }}
        onClick={() => setOpen(!open)}
      />
      {open && !disabled && (
        <div className="absolute top-full left-1/2 z-20 mt-2 w-max -translate-x-1/2 rounded-2xl bg-white p-3 shadow-card ring-1 ring-ink/15">
          {swatches(BLOCK_BASIC_COLORS)}
          <hr className="my-2 border-ink/15" />
          {swatches(BLOCK_MORE_COLORS)}
        </div>
      )}
    </span>
  );
}
