import { useState } from 'react';
import { toAsciiDigits } from '../../kit/digits.ts';
import { useI18n } from '../../kit/i18n.tsx';
import type { BilingualText } from '../../kit/text.ts';

const LESS: BilingualText = { fa: 'کمتر', en: 'less' };
const MORE: BilingualText = { fa: 'بیشتر', en: 'more' };

interface Props {
  label: string;
  value: number;
  onChange: (value: number) => void;
  min: number;
  max: number;
}

/**
 * A number to type or to step through. Typed digits count only on Enter or when the field is left:
 * otherwise a map on its way to 15 would first be cut to 1.
 */
export function SizeField({ label, value, onChange, min, max }: Props) {
  const { lang } = useI18n();
  const [typed, setTyped] = useState<string>();

  const apply = () => {
    if (typed === undefined) return;
    const number = Number.parseInt(toAsciiDigits(typed), 10) || 0;
    setTyped(undefined);
    onChange(Math.min(max, Math.max(min, number)));
  };
  const step = (by: 1 | -1, name: string) => (
    <button
      type="button"
      aria-label={`${label}: ${name}`}
      disabled={value + by < min || value + by > max}
      onClick={() => onChange(value + by)}
      className="h-full w-9 shrink-0 bg-sky/20 text-2xl font-extrabold hover:bg-sky/40 disabled:opacity-40"
    >
      {by > 0 ? '+' : '−'}
    </button>
  );

  return (
    <div
      dir="ltr"
      className="flex h-12 min-w-0 flex-1 items-center overflow-hidden rounded-2xl ring-2 ring-ink/15"
    >
      {step(-1, LESS[lang])}
      <input
        type="text"
        inputMode="numeric"
        aria-label={label}
        value={typed ?? value}
        onChange={(event) => setTyped(event.target.value)}
        onFocus={(event) => event.target.select()}
        onBlur={apply}
        onKeyDown={(event) => event.key === 'Enter' && apply()}
        className="h-full w-full min-w-0 text-center text-lg font-semibold tabular-nums"
      />
      {step(1, MORE[lang])}
    </div>
  );
}
