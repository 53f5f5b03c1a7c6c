/*
 * Shows one button that calls showBadgeToast with the fixed id 'comeback', inside the provider
 * that supplies the language.
 */
import { I18nProvider } from '../../../src/kit/i18n.tsx';
import { showBadgeToast } from '../../../src/progress/badge-toast.ts';

/** Announces a badge at each press. */
export default function BadgeToastStage() {
  return (
    <I18nProvider>
      <button type="button" onClick={() => showBadgeToast('comeback')} className="btn-main mt-40">
        Award
      </button>
    </I18nProvider>
  );
}
