import { useI18n } from '../../kit/i18n.tsx';
import { RUN_SPEED_STEPS } from '../../looks/run-speed.ts';
import type { ProgramPanelProps } from './ProgramPanel.tsx';

const TEXTS = {
  label: { fa: 'سرعت اجرای ربات', en: 'Robot run speed' },
  title: { fa: 'سرعت اجرا', en: 'Run speed' },
  slower: { fa: 'آهسته‌تر', en: 'Slower' },
  faster: { fa: 'تندتر', en: 'Faster' },
};

/** From this speed on, a flash shows in place of the number. */
const FLASH_FROM = 50;

type Props = Pick<ProgramPanelProps, 'speed' | 'onSpeedChange'>;

/** Makes the robot run faster or slower, one step at a time; hidden without `onSpeedChange`. */
export function RunSpeedControl({ speed = 1, onSpeedChange }: Props) {
  const { lang } = useI18n();
  if (!onSpeedChange) return null;
  const found = RUN_SPEED_STEPS.findIndex((step) => step >= speed);
  const position = found < 0 ? RUN_SPEED_STEPS.length - 1 : found;
  const stepButton = (sign: string, label: string, next: number) => (
    <button
      type="button"
      aria-label={label}
      disabled={RUN_SPEED_STEPS[next] === undefined}
      onClick={() => onSpeedChange(RUN_SPEED_STEPS[next]!)}
      className="size-12 rounded-full text-lg font-extrabold hover:bg-current/10 disabled:opacity-35"
    >
      {sign}
    </button>
  );
  return (
    <fieldset
      aria-label={TEXTS.label[lang]}
      title={TEXTS.title[lang]}
      dir="ltr"
      className="pill gap-0 p-0"
    >
      {stepButton('−', TEXTS.slower[lang], position - 1)}
      <span className="min-w-7 text-center tabular-nums">
        {speed >= FLASH_FROM ? '⚡' : `${speed}×`}
      </span>
      {stepButton('+', TEXTS.faster[lang], position + 1)}
    </fieldset>
  );
}
