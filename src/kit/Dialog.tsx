import { type ReactNode, useId } from 'react';
import { DIALOG_PROPS, useDialog } from './dialog-keys.ts';
import { useI18n } from './i18n.tsx';
import { type BilingualText, directionOf } from './text.ts';

const CLOSE: BilingualText = { fa: 'بستن', en: 'Close' };

interface DialogProps {
  title: ReactNode;
  onClose: () => void;
  /** Sizes and places the panel: "max-w-3xl", or "h-full justify-self-end" for the end side. */
  className?: string;
  /** The sign-in dialog lies above the others. */
  level?: 'dialog' | 'signin';
  children: ReactNode;
}

/** A modal dialog: a titled panel on a dimmed window, closed by ✕, Escape or a click beside it. */
export function Dialog({ title, onClose, className, level = 'dialog', children }: DialogProps) {
  const { lang } = useI18n();
  const panel = useDialog(onClose, level);
  const titleId = useId();

  return (
    <div
      dir={directionOf(lang)}
      className={`fixed inset-0 grid place-items-center p-4 ${level === 'signin' ? 'z-signin' : 'z-dialog'}`}
    >
      <DialogBackdrop onClose={onClose} />
      <div
        {...DIALOG_PROPS}
        ref={panel}
        role="dialog"
        aria-labelledby={titleId}
        className={`relative flex max-h-full w-full flex-col overflow-hidden rounded-card bg-white text-ink shadow-card outline-none transition duration-200 motion-safe:starting:scale-95 motion-safe:starting:opacity-0 ${className ?? 'max-w-lg'}`}
      >
        <header className="flex items-center justify-between gap-4 px-6 pt-4 pb-2">
          <h2 id={titleId} className="text-xl font-extrabold">
            {title}
          </h2>
          <button
            type="button"
            onClick={onClose}
            aria-label={CLOSE[lang]}
            className="-me-2 size-12 shrink-0 rounded-full text-lg text-ink-soft hover:bg-ink/5"
          >
            ✕
          </button>
        </header>
        <div className="min-h-0 overflow-y-auto px-6 pb-6">{children}</div>
      </div>
    </div>
  );
}

interface BackdropProps {
  onClose: () => void;
  className?: string;
}

/**
 * Dims the window behind a panel; a click on it closes the dialog. It is a sibling of the panel, so
 * that a drag which ends beside the panel doesn't close it.
 */
export const DialogBackdrop = ({ onClose, className = 'bg-ink/60' }: BackdropProps) => (
  // biome-ignore lint/a11y/noStaticElementInteractions: Escape and the panel's buttons serve the keyboard
  // biome-ignore lint/a11y/useKeyWithClickEvents: Escape and the panel's buttons serve the keyboard
  <div className={`absolute inset-0 ${className}`} onClick={onClose} />
);
