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
      // Once it leads elsewhere it is another button, for which no second half of a double tap is meant.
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
