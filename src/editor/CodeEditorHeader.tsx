import { useI18n } from '../kit/i18n.tsx';
import type { CodeEditorProps } from './CodeEditor.tsx';

type Props = Pick<
  CodeEditorProps,
  'isRunning' | 'onRun' | 'onStop' | 'onReset' | 'showNext' | 'onNext'
>;

/** The run controls of an editor that is used on its own. */
export function CodeEditorHeader({ isRunning, onRun, onStop, onReset, showNext, onNext }: Props) {
  const { t } = useI18n();
  const button = 'min-h-10 rounded-full px-4 font-semibold text-white';
  return (
    <header className="flex items-center gap-2 bg-slate-900 px-3 py-2 text-slate-100">
      <span aria-hidden className="tracking-widest text-slate-500">
        ●●●
      </span>
      <h2 className="me-auto font-semibold">{t('codePanelTitle')}</h2>
      {isRunning ? (
        <button type="button" className={`${button} bg-rose-600`} onClick={onStop}>
          ■ {t('stop')}
        </button>
      ) : (
        <button type="button" className={`${button} bg-emerald-700`} onClick={onRun}>
          ▶ {t('run')}
        </button>
      )}
      <button
        type="button"
        className={`${button} bg-slate-700 disabled:opacity-40`}
        title={t('actionReset')}
        aria-label={t('actionReset')}
        disabled={isRunning}
        onClick={onReset}
      >
        ⟲
      </button>
      {showNext && onNext && (
        <button type="button" className={`${button} bg-sky-700`} onClick={onNext}>
          {t('lessonNext')} →
        </button>
      )}
    </header>
  );
}
