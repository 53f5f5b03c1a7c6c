/*
 * Fills the screen with a spinner and "3D…", its digit written for the child's language; the
 * status role announces the text, while the spinner is hidden from screen readers.
 */
import { formatCount } from '../kit/digits.ts';
import { useI18n } from '../kit/i18n.tsx';

/** Shown while a part of the adventure is loading. */
export function AdventureLoading() {
  const { lang } = useI18n();
  return (
    <div
      role="status"
      className="fixed inset-0 grid place-content-center justify-items-center gap-4 bg-night text-night-text"
    >
      <span
        aria-hidden="true"
        className="size-10 rounded-full border-4 border-cyan-400/25 border-t-cyan-400 motion-safe:animate-spin"
      />
      <p className="font-semibold">{formatCount(3, lang)}D…</p>
    </div>
  );
}
