import { useI18n } from '../kit/i18n.tsx';
import { directionOf } from '../kit/text.ts';

const PREPARING = { fa: 'در حال آماده‌سازی دنیای سه‌بعدی…', en: 'Preparing the 3D world…' };

/** Covers the page while the 3D adventure, the largest of all screens, is fetched. */
export function WorldLoading() {
  const { lang } = useI18n();
  return (
    <p
      dir={directionOf(lang)}
      role="status"
      className="fixed inset-0 z-dialog grid place-content-center bg-night p-4 text-center text-xl font-semibold text-night-text"
    >
      {PREPARING[lang]}
    </p>
  );
}
