import { useRef, useState } from 'react';
import { isSiteLook } from '../../account/site-palettes.ts';
import { focusMenuButton, useDismiss } from '../../kit/dismiss.ts';
import { useI18n } from '../../kit/i18n.tsx';
import { useWindowShape } from '../../kit/window-shape.ts';
import type { ProgramPanelProps } from './ProgramPanel.tsx';
import type { ProgramView } from './program-view.ts';
import { RunSpeedControl } from './RunSpeedControl.tsx';

interface Props extends Pick<ProgramPanelProps, 'isRunning' | 'speed' | 'onSpeedChange'> {
  /** The view shown; undefined where there are no blocks to switch to. */
  view: ProgramView | undefined;
  onView: (view: ProgramView) => void;
  isRecording: boolean;
  isEmpty: boolean;
  onNotebook: () => void;
  /** Opens what children have shared; absent where nothing is shared. */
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

/** The style of a round button that shows only an icon. */
export const ICON_BUTTON =
  'size-12 shrink-0 rounded-full text-xl leading-none hover:bg-current/10 disabled:opacity-40 disabled:hover:bg-transparent';

/** View switch and tools above a program; in small windows also the speed of the robot. */
export function ProgramToolbar(props: Props) {
  const { isRunning } = props;
  const { lang } = useI18n();
  const isRoomy = useWindowShape() === 'roomy';
  return (
    <div className="toolbar">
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
        <span className="sign">🗑</span>
      </button>
      {!isRoomy && <RunSpeedControl {...props} />}
    </div>
  );
}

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
    <div role="tablist" aria-label={SWITCH.label[lang]} className="flex rounded-full bg-ink/7">
      {VIEWS.map(({ id, icon, tip, ...label }) => (
        <button
          key={id}
          type="button"
          role="tab"
          aria-selected={id === view}
          aria-label={label[lang]}
          title={tip[lang]}
          onClick={() => onView(id)}
          className="tab"
        >
          {icon} <span>{label[lang]}</span>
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
        focusMenuButton(area);
        setOpen(false);
        onChoose();
      }}
    >
      {label}
    </button>
  );

  return (
    <div ref={area}>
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
        // Hangs from the toolbar's end: under its button it would stick out of a narrow window.
        <div className="absolute end-2 top-full z-20 grid min-w-56 rounded-2xl bg-white p-2 text-ink shadow-card ring-1 ring-ink/10">
          {onCodes && row(TEXTS.codes[lang], onCodes)}
          {row(TEXTS.notebook[lang], onNotebook, isRunning)}
        </div>
      )}
    </div>
  );
}
