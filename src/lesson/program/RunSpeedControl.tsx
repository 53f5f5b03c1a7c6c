import type { Lang } from '../../kit/text.ts';

export const RUN_SPEED_STEPS = [1, 2, 5, 10, 50] as const;

interface Props {
  speed: number;
  onSpeedChange: (step: number) => void;
  lang: Lang;
}

/** Makes the robot run faster or slower, one step at a time. */
export function RunSpeedControl({ speed, onSpeedChange, lang }: Props) {
  const found = RUN_SPEED_STEPS.findIndex((step) => step >= speed);
  const position = found < 0 ? RUN_SPEED_STEPS.length - 1 : found;
  const stepButton = (sign: string, label: string, next: number) => (
    <button
      type="button"
      aria-label={label}
      disabled={RUN_SPEED_STEPS[next] === undefined}
      onClick={() => onSpeedChange(RUN_SPEED_STEPS[next])}
      className="size-11 rounded-full text-lg font-extrabold hover:bg-current/10 disabled:opacity-35"
    >
      {sign}
    </button>
  );
  return (
    <fieldset
      aria-label={lang === 'fa' ? 'سرعت اجرای ربات' : 'Robot run speed'}
      title={lang === 'fa' ? 'سرعت اجرا' : 'Run speed'}
      className="inline-flex items-center rounded-full bg-ink/8"
    >
      {stepButton('−', lang === 'fa' ? 'آهسته‌تر' : 'Slower', position - 1)}
      <span dir="ltr" className="min-w-8 text-center font-semibold tabular-nums">
        {speed >= 50 ? '⚡' : `${speed}×`}
      </span>
      {stepButton('+', lang === 'fa' ? 'تندتر' : 'Faster', position + 1)}
    </fieldset>
  );
}
