import { pageLanguage, showNotice } from '../kit/notice.ts';
import { findBadge } from './badges.ts';

/** Announces one badge at the top of the window, in the language of the page. */
export function showBadgeToast(id: string): void {
  const badge = findBadge(id);
  if (!badge || typeof document === 'undefined') return;
  const [title, text] =
    pageLanguage() === 'en'
      ? [`New badge: ${badge.en}`, badge.descEn]
      : [`بج جدید: ${badge.fa}`, badge.descFa];
  showNotice({ sign: badge.emoji, title, text });
}
