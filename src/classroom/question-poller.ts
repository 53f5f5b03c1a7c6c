/** Tells a child of a teacher's new question, wherever it is in the program. */
import { refreshMyClasses } from '../account/class-calls.ts';
import type { ClassRecord } from '../account/class-record.ts';
import { isActiveAccount, isTeacher, myClasses } from '../account/session.ts';
import { formatFaNumber } from '../kit/digits.ts';
import { slideIn } from '../kit/slide-in.ts';
import { asTextList, readJson, writeJson } from '../kit/storage.ts';
import { directionOf, type Lang } from '../kit/text.ts';

const SEEN_KEY = 'bexi:seen-questions:v1';
const KEPT_IDS = 200;

const FIRST_CHECK_MS = 4000;
const CHECK_EVERY_MS = 120_000;

/** Sent to the window by a tap on the notice. */
export const OPEN_CLASSROOM_EVENT = 'bexi:open-classroom';

/** The questions that were announced, the oldest first. */
export const loadSeenQuestions = (): Set<string> =>
  readJson(SEEN_KEY, (stored) => new Set(asTextList(stored)));

export const saveSeenQuestions = (ids: ReadonlySet<string>): boolean =>
  writeJson(SEEN_KEY, [...ids].slice(-KEPT_IDS));

const newQuestions = (classes: readonly ClassRecord[], seen: ReadonlySet<string>): string[] =>
  classes
    .flatMap(({ questions }) => questions)
    .filter(({ id, answered }) => !answered && !seen.has(id))
    .map(({ id }) => id);

const noticeText = (count: number, lang: Lang): string => {
  if (lang === 'en') {
    return count === 1
      ? '❓ Your teacher posted a new question — tap to answer'
      : `❓ Your teacher posted ${count} new questions — tap to answer`;
  }
  return count === 1
    ? '❓ معلم یه سوال جدید گذاشت — بزن تا جواب بدی'
    : `❓ معلم ${formatFaNumber(count)} سوال جدید گذاشت — بزن تا جواب بدی`;
};

/** Checks now and then until it is stopped. */
export function startQuestionPoller(): () => void {
  let isRunning = true;
  const check = async () => {
    if (!isRunning || !isActiveAccount() || isTeacher() || myClasses().length === 0) return;
    const classes = await refreshMyClasses();
    if (!isRunning) return;
    // Read only now: another check may have announced something while this one waited.
    const seen = loadSeenQuestions();
    const fresh = newQuestions(classes, seen);
    if (fresh.length === 0) return;
    for (const id of fresh) seen.add(id);
    saveSeenQuestions(seen);
    const lang = document.documentElement.lang === 'en' ? 'en' : 'fa';
    showTeacherQuestionToast(noticeText(fresh.length, lang));
  };
  const first = setTimeout(check, FIRST_CHECK_MS);
  const timer = setInterval(check, CHECK_EVERY_MS);
  window.addEventListener('focus', check);
  return () => {
    isRunning = false;
    clearTimeout(first);
    clearInterval(timer);
    window.removeEventListener('focus', check);
  };
}

/** From below the window. */
const SLIDE = {
  hidden: 'translate(-50%, calc(100% + 130px))',
  shown: 'translate(-50%, 0)',
  hidesMs: 9000,
  goneMs: 9600,
};

/** A line that slides up from below; a tap on it leads to the classroom. */
export function showTeacherQuestionToast(message: string): void {
  if (typeof document === 'undefined') return;
  const notice = document.createElement('button');
  notice.type = 'button';
  notice.textContent = message;
  notice.dir = directionOf(document.documentElement.lang === 'en' ? 'en' : 'fa');
  notice.className =
    'fixed bottom-24 left-1/2 z-toast w-max max-w-[92vw] rounded-[20px] bg-white px-6 py-4 ' +
    'text-lg font-extrabold text-ink shadow-card ring-3 ring-sun ' +
    'transition-transform duration-450 ease-[cubic-bezier(0.2,1.4,0.4,1)] motion-reduce:transition-none';
  notice.addEventListener('click', () => {
    window.dispatchEvent(new Event(OPEN_CLASSROOM_EVENT));
    notice.remove();
  });
  slideIn(notice, SLIDE);
}
