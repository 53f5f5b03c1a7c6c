import { readText, writeText } from './storage.ts';
import type { Lang } from './text.ts';

const LANGUAGE_KEY = 'vorel-dune:lang';

const isLang = (text: string | null): text is Lang => text === 'fa' || text === 'en';

/** The language chosen on this device; Persian until one was chosen. */
export function loadLanguage(): Lang {
  const stored = readText(LANGUAGE_KEY);
  return isLang(stored) ? stored : 'fa';
}

/**
 * Whether the child has chosen a language. Also true where storage can't be read: otherwise the
 * question would come back at every start.
 */
export const hasChosenLanguage = (): boolean => isLang(readText(LANGUAGE_KEY, 'fa'));

export const storeLanguage = (lang: Lang): boolean => writeText(LANGUAGE_KEY, lang);

/** The language that the page shows now, for code outside React. */
export const pageLanguage = (): Lang => (document.documentElement.lang === 'en' ? 'en' : 'fa');
