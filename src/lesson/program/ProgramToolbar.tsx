import { type MouseEvent, useRef, useState } from 'react';
import { isSiteLook } from '../../account/site-look.ts';
import { useDismiss } from '../../kit/dismiss.ts';
import { useI18n } from '../../kit/i18n.tsx';
import type { ProgramPanelProps } from './ProgramPanel.tsx';
import type { ProgramView } from './program-view.ts';
import { RunSpeedControl } from './RunSpeedControl.tsx';

type PanelProps = Pick<
  ProgramPanelProps,
  'isRunning' | 'onRun' | 'onStop' | 'onReset' | 'showNext' | 'onNext' | 'speed' | 'onSpeedChange'
>;

interface Props extends PanelProps {
  /** The view shown; undefined where there are no blocks to switch to. */
  view: ProgramView | undefined;
  onView: (view: ProgramView) => void;
  isRecording: boolean;
  isEmpty: boolean;
  onNotebook: () => void;
  /** Opens what children have shared; absent where nothing is. */
  onCodes?: () => void;
  onDeleteAll: () => void;
}

const TEXTS = {
  deleteAll: { fa: 'حذف همه', en: 'Delete all' },
  deleteAllTip: { fa: 'حذف همه‌ی کد و بلوک‌ها', en: 'Delete all code and blocks' },
  more: { fa: 'بیشتر', en: 'More' },
  codes: { fa: '💬 کدها و نظرها', en: '💬 Codes & comments' },
  notebook: { fa: '📒 دفترچه‌ی کد من', en: '📒 My code notebook' },
};

const ICON_BUTTON =
  'size-12 shrink-0 rounded-full text-xl hover:bg-ink/10 disabled:opacity-35 disabled:hover:bg-transparent';

const RUN_BUTTON = 'btn-main max-w-64 flex-1 whitespace-nowrap px-4';

/** Run and Stop take each other's place: who clicks twice means the first of them alone. */
const onFirstClick = (action: () => void) => (event: MouseEvent) => {
  if (event.detail < 2) action();
};

/** View switch, tools and run controls above a program: two rows, or one where there is room. */
export function ProgramToolbar(props: Props) {
  const { isRunning, speed = 1, onSpeedChange } = props;
  const { lang, t } = useI18n();
  return (
    <div className="flex flex-wrap items-center gap-2 border-b border-ink/10 p-2">
      <div className="flex grow items-center gap-1">
        {props.view && <ViewSwitch view={props.view} onView={props.onView} />}
        <span className="flex-1" />
        <MoreMenu
          isRunning={isRunning}
          isRecording={props.isRecording}
          onNotebook={props.onNotebook}
          onCodes={props.onCodes}
        />
        <button
          type="button"
          className={ICON_BUTTON}
          title={TEXTS.deleteAllTip[lang]}
          aria-label={TEXTS.deleteAll[lang]}
          disabled={isRunning || props.isEmpty}
          onClick={props.onDeleteAll}
        >
          🗑
        </button>
      </div>
      <div className="flex grow flex-wrap items-center justify-end gap-1">
        {onSpeedChange && (
          <RunSpeedControl speed={speed} onSpeedChange={onSpeedChange} lang={lang} />
        )}
        {isRunning ? (
          <button
            type="button"
            className={`${RUN_BUTTON} [--accent:#ff8fae]`}
            onClick={onFirstClick(props.onStop)}
          >
            ■ {t('stop')}
          </button>
        ) : (
          <button
            type="button"
            className={`${RUN_BUTTON} [--accent:var(--color-mint)]`}
            onClick={onFirstClick(props.onRun)}
          >
            ▶ {t('run')}
          </button>
        )}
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
        {props.showNext && props.onNext && (
          <button
            type="button"
            className="btn-main grow whitespace-nowrap px-4"
            onClick={props.onNext}
          >
            {t('lessonNext')} <NextArrow />
          </button>
        )}
      </div>
    </div>
  );
}

/** Points to where reading goes on. */
const NextArrow = () => <span className="inline-block rtl:-scale-x-100">→</span>;

const VIEWS = [
  {
    id: 'blocks',
    icon: '🧩',
    fa: 'بلوک',
    en: 'Blocks',
    tip: { fa: 'بکش و بنداز', en: 'Drag & drop' },
  },
  { id: 'code', icon: '⌨️', fa: 'کد', en: 'Code', tip: { fa: 'تایپ کن', en: 'Type it' } },
] as const;

const SWITCH = {
  label: { fa: 'حالت برنامه‌نویسی', en: 'Programming mode' },
  siteLabel: { fa: 'بلوک یا کد', en: 'Blocks or code' },
  toCode: { fa: 'برگرد به کد', en: 'Back to code' },
  toBlocks: { fa: 'با بلوک بچین', en: 'Use blocks' },
};

function ViewSwitch({ view, onView }: { view: ProgramView; onView: (view: ProgramView) => void }) {
  const { lang } = useI18n();
  if (isSiteLook()) {
    const blocks = view === 'blocks';
    return (
      <button
        type="button"
        className={ICON_BUTTON}
        aria-pressed={blocks}
        aria-label={SWITCH.siteLabel[lang]}
        title={(blocks ? SWITCH.toCode : SWITCH.toBlocks)[lang]}
        onClick={() => onView(blocks ? 'code' : 'blocks')}
      >
        {blocks ? '⌨️' : '🧩'}
      </button>
    );
  }
  return (
    <div role="tablist" aria-label={SWITCH.label[lang]} className="flex rounded-full bg-ink/8 p-1">
      {VIEWS.map(({ id, icon, tip, ...label }) => (
        <button
          key={id}
          type="button"
          role="tab"
          aria-selected={id === view}
          title={tip[lang]}
          onClick={() => onView(id)}
          className={`min-h-10 rounded-full px-3 font-semibold ${id === view ? 'bg-white shadow' : 'text-ink-soft'}`}
        >
          {icon} {label[lang]}
        </button>
      ))}
    </div>
  );
}

interface MoreProps {
  isRunning: boolean;
  isRecording: boolean;
  onNotebook: () => void;
  onCodes?: () => void;
}

function MoreMenu({ isRunning, isRecording, onNotebook, onCodes }: MoreProps) {
  const { lang } = useI18n();
  const [open, setOpen] = useState(false);
  const area = useRef<HTMLDivElement>(null);
  useDismiss(area, open, () => setOpen(false));

  const row = (label: string, onChoose: () => void, isDisabled = false) => (
    <button
      type="button"
      disabled={isDisabled}
      className="min-h-12 w-full rounded-xl px-3 text-start hover:bg-ink/5 disabled:opacity-40"
      onClick={() => {
        setOpen(false);
        onChoose();
      }}
    >
      {label}
    </button>
  );

  return (
    <div ref={area} className="relative">
      <button
        type="button"
        className={ICON_BUTTON}
        title={TEXTS.more[lang]}
        aria-label={TEXTS.more[lang]}
        aria-expanded={open}
        onClick={() => setOpen(!open)}
      >
        {isRecording ? '🔴' : '⋯'}
      </button>
      {open && (
        <div className="absolute end-0 top-full z-20 min-w-56 rounded-2xl bg-white p-2 shadow-card ring-1 ring-ink/10">
          {onCodes && row(TEXTS.codes[lang], onCodes)}
          {row(TEXTS.notebook[lang], onNotebook, isRunning)}
        </div>
      )}
    </div>
  );
}
