import { useI18n } from './i18n.tsx';

/** Switches to the other language, whose name it shows. */
export function LanguageToggle() {
  const { lang, setLang, t } = useI18n();
  const other = lang === 'fa' ? 'en' : 'fa';
  return (
    <button
      type="button"
      aria-label="Toggle language"
      onClick={() => setLang(other)}
      className="btn-quiet px-4"
    >
      <span lang={other}>{t('langToggle')}</span>
    </button>
  );
}
