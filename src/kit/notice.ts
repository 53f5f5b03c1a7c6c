import { pageLanguage } from './language.ts';
import { makeElement } from './make-element.ts';
import { directionOf } from './text.ts';

interface Notice {
  /** An emoji before the words. */
  readonly sign?: string;
  readonly title: string;
  readonly text?: string;
  /** What a press does; without it, presses go through the notice to what lies under it. */
  readonly onPress?: () => void;
}

const MOVES =
  'fixed z-toast transition-transform duration-450 ease-[cubic-bezier(0.2,1.4,0.4,1)] ' +
  'motion-reduce:transition-none ';
const CARD = 'rounded-card bg-white text-ink shadow-card ring-sun ';

/** Notices that only inform slide in from above the window, those to press from below it. */
const TOLD = {
  place: 'pointer-events-none inset-x-4 top-[18px] flex justify-center',
  card: 'flex items-center gap-4 py-3 ps-4 pe-6 ring-2',
  hidden: 'translateY(-140%)',
  showsMs: 2300,
};
const PRESSED = {
  place: 'inset-x-4 bottom-24 mx-auto w-fit',
  card: 'px-6 py-4 ring-3',
  hidden: 'translateY(calc(100% + 130px))',
  showsMs: 9000,
};
const SLIDE_MS = 600;

/** Puts a notice on the page that slides in, stays for a while and slides out again. */
export function showNotice({ sign, title, text, onPress }: Notice): void {
  if (typeof document === 'undefined') return;
  const { place, card, hidden, showsMs } = onPress ? PRESSED : TOLD;
  const words = makeElement('span', '', makeElement('b', 'block text-lg font-extrabold', title));
  if (text) words.append(makeElement('span', 'text-ink-soft', text));
  const face = makeElement(onPress ? 'button' : 'div', CARD + card, words);
  if (sign) {
    const emoji = makeElement('span', 'text-[34px] leading-none', sign);
    emoji.ariaHidden = 'true';
    face.prepend(emoji);
  }
  const notice = makeElement('div', MOVES + place, face);
  notice.dir = directionOf(pageLanguage());
  // What can be pressed has to be heard in time. Other news would only cut off what a screen reader is
  // reading, such as the card of a win.
  notice.role = onPress ? 'alert' : 'status';
  // A press leaves the focus where it is: the child may say no to what it leads to, and type on.
  face.addEventListener('mousedown', (event) => event.preventDefault());
  face.addEventListener('click', () => {
    onPress?.();
    notice.remove();
  });

  notice.style.transform = hidden;
  document.body.append(notice);
  requestAnimationFrame(() => {
    notice.getBoundingClientRect(); // Without a first layout there is nothing to slide from.
    notice.style.transform = '';
  });
  setTimeout(() => {
    notice.style.transform = hidden;
  }, showsMs);
  setTimeout(() => notice.remove(), showsMs + SLIDE_MS);
}
