import { useI18n } from './i18n.tsx';

interface Props {
  onClick: () => void;
  /** What the button reads; "Back" by default. */
  label?: string;
  /** Stays in the window's top corner, above the page. */
  floating?: boolean;
  className?: string;
}

/** Leads back to where the child came from. */
export function BackButton({ onClick, label, floating = false, className = '' }: Props) {
  const { t } = useI18n();
  const text = label ?? t('back');
  return (
    <button
      // A new label makes a new button, so that the second half of a double tap doesn't press it.
      key={text}
      type="button"
      aria-label={text}
      onClick={onClick}
      className={`pill shrink-0 ${floating ? 'fixed start-4 top-4 z-menu' : ''} ${className}`}
    >
      <span aria-hidden="true" className="rtl:-scale-x-100">
        ←
      </span>
      <span className="low:hidden">{text}</span>
    </button>
  );
}
