import {
  createContext,
  type ReactNode,
  useContext,
  useLayoutEffect,
  useMemo,
  useState,
} from 'react';
import { loadLanguage, storeLanguage } from './language.ts';
import { directionOf, type Lang } from './text.ts';
import { UI_STRINGS, type UiStringKey } from './ui-strings.ts';

interface I18n {
  /** The current language; a `BilingualText` is read as `text[lang]`. */
  lang: Lang;
  /** Switches the language for the whole page and remembers it. */
  setLang: (lang: Lang) => void;
  /** A shared interface text in the current language. */
  t: (key: UiStringKey) => string;
}

const I18nContext = createContext<I18n | null>(null);

/** Owns the language of everything beneath it, and the page's language and writing direction. */
export function I18nProvider({ children }: { children: ReactNode }) {
  const [lang, setLang] = useState(loadLanguage);

  // The language is set before the first paint, so that an English page never shows mirrored.
  useLayoutEffect(() => {
    document.documentElement.lang = lang;
    document.documentElement.dir = directionOf(lang);
  }, [lang]);

  const i18n = useMemo<I18n>(
    () => ({
      lang,
      setLang: (next) => {
        setLang(next);
        storeLanguage(next);
      },
      t: (key) => UI_STRINGS[key][lang],
    }),
    [lang],
  );
  return <I18nContext value={i18n}>{children}</I18nContext>;
}

export function useI18n(): I18n {
  const i18n = useContext(I18nContext);
  if (!i18n) throw new Error('useI18n must be used within I18nProvider');
  return i18n;
}
