import { useRef } from 'react';
import { useI18n } from '../../kit/i18n.tsx';
import { useWindowShape } from '../../kit/window-shape.ts';
import type { ProgramPanelProps } from './ProgramPanel.tsx';
import { ICON_BUTTON } from './ProgramToolbar.tsx';
import { RunSpeedControl } from './RunSpeedControl.tsx';

type Props = Pick<
  ProgramPanelProps,
  | 'isRunning'
  | 'onRun'
  | 'onStop'
  | 'onReset'
  | 'showNext'
  | 'onNext'
  | 'nextLabel'
  | 'speed'
  | 'onSpeedChange'
  | 'skip'
>;

/** Run and Stop share one place: a double tap counts only for the one shown first. */
const DOUBLE_TAP_MS = 500;

/** Run or Stop, Reset, and the way on from a solved level. */
export function RunControls({ isRunning, ...props }: Props) {
  const { t } = useI18n();
  const isRoomy = useWindowShape() === 'roomy';
  const lastPress = useRef(Number.NEGATIVE_INFINITY);

  const press = () => {
    const now = performance.now();
    if (now - lastPress.current < DOUBLE_TAP_MS) return;
    lastPress.current = now;
    if (isRunning) props.onStop();
    else props.onRun();
  };

  const leadsOn = props.showNext && props.onNext;

  return (
    <div className="run-controls">
      {isRoomy && <RunSpeedControl {...props} />}
      {/* At the left end in both languages, until the button that leads on takes its room. */}
      {props.skip && !leadsOn && <div className="rtl:order-1">{props.skip}</div>}
      {/* "Stop" is longer than "Run": with wider edges it would push the next button down. */}
      <button
        type="button"
        onClick={press}
        className={`btn-main run px-2 ${isRunning ? '[--accent:#ff8fae]' : '[--accent:var(--color-mint)]'}`}
      >
        <span>{isRunning ? '■' : '▶'}</span> {t(isRunning ? 'stop' : 'run')}
      </button>
      <button
        type="button"
        className={ICON_BUTTON}
        title={t('actionReset')}
        aria-label={t('actionReset')}
        disabled={isRunning}
        onClick={props.onReset}
      >
        ⟲
      </button>
      {leadsOn && (
        <button
          type="button"
          className="pill font-extrabold whitespace-nowrap roomy:basis-full"
          onClick={props.onNext}
        >
          {props.nextLabel ?? t('lessonNext')} <NextArrow />
        </button>
      )}
    </div>
  );
}

/** Points in the reading direction. */
const NextArrow = () => <span className="inline-block rtl:-scale-x-100">→</span>;
