import { slideIn } from '../kit/slide-in.ts';
import { directionOf } from '../kit/text.ts';
import { findBadge } from './badges.ts';

const BANNER =
  'pointer-events-none fixed inset-x-4 top-[18px] z-toast flex justify-center ' +
  'transition-transform duration-450 ease-[cubic-bezier(0.2,1.4,0.4,1)] motion-reduce:transition-none';
/** From above the window. */
const SLIDE = { hidden: 'translateY(-140%)', shown: '', hidesMs: 2300, goneMs: 2900 };

function makeElement(className: string, ...content: (Node | string)[]): HTMLElement {
  const element = document.createElement('div');
  element.className = className;
  element.append(...content);
  return element;
}

/** Announces one badge at the top of the window, in the language of the page. */
export function showBadgeToast(id: string): void {
  const badge = findBadge(id);
  if (!badge || typeof document === 'undefined') return;
  const lang = document.documentElement.lang === 'en' ? 'en' : 'fa';
  const [title, description] =
    lang === 'en'
      ? [`New badge: ${badge.en}`, badge.descEn]
      : [`بج جدید: ${badge.fa}`, badge.descFa];

  const emoji = makeElement('text-[34px] leading-none', badge.emoji);
  emoji.ariaHidden = 'true';
  const card = makeElement(
    'flex items-center gap-4 rounded-card bg-white py-3 ps-4 pe-6 text-ink shadow-card ring-2 ring-sun',
    emoji,
    makeElement(
      '',
      makeElement('text-lg font-extrabold', title),
      makeElement('text-ink-soft', description),
    ),
  );
  const banner = makeElement(BANNER, card);
  banner.dir = directionOf(lang);
  banner.role = 'status';
  slideIn(banner, SLIDE);
}
