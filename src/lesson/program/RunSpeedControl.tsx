import type { Lang } from '../../kit/text.ts';

export const RUN_SPEED_STEPS = [1, 2, 5, 10, 50] as const;

const TEXTS = {
  label: { fa: 'سرعت اجرای ربات', en: 'Robot run speed' },
  title: { fa: 'سرعت اجرا', en: 'Run speed' },
  slower: { fa: 'آهسته‌تر', en: 'Slower' },
  faster: { fa: 'تندتر', en: 'Faster' },
};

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
      aria-label={TEXTS.label[lang]}
      title={TEXTS.title[lang]}
      className="inline-flex items-center rounded-full bg-ink/8"
    >
      {stepButton('−', TEXTS.slower[lang], position - 1)}
      <span dir="ltr" className="min-w-8 text-center font-semibold tabular-nums">
        {speed >= 50 ? '⚡' : `${speed}×`}
      </span>
      {stepButton('+', TEXTS.faster[lang], position + 1)}
    </fieldset>
  );
}
