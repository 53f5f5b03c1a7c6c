/** Tells a child about a teacher's new question, on whatever screen the child is. */
import { refreshMyClasses } from '../account/class-calls.ts';
import type { ClassRecord } from '../account/class-record.ts';
import { isActiveAccount, isTeacher, myClasses } from '../account/session.ts';
import { formatFaNumber } from '../kit/digits.ts';
import { topPanel } from '../kit/key-layers.ts';
import { pageLanguage } from '../kit/language.ts';
import { showNotice } from '../kit/notice.ts';
import { asTextList, readJson, writeJson } from '../kit/storage.ts';
import type { Lang } from '../kit/text.ts';

const SEEN_KEY = 'bexi:seen-questions:v1';
const KEPT_IDS = 200;

const FIRST_CHECK_MS = 4000;
const CHECK_EVERY_MS = 120_000;

/** Sent to the window by a tap on the notice of a question. */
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
    // Beneath a yes-or-no question nobody could tap the notice; the next check will show it.
    if (!isRunning || topPanel()?.role === 'alertdialog') return;
    // Read only now: another check may have announced something while this one waited.
    const seen = loadSeenQuestions();
    const fresh = newQuestions(classes, seen);
    if (fresh.length === 0) return;
    for (const id of fresh) seen.add(id);
    saveSeenQuestions(seen);
    showTeacherQuestionToast(noticeText(fresh.length, pageLanguage()));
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

/** A line that slides up from below; a tap on it leads to the classroom. */
export const showTeacherQuestionToast = (message: string): void =>
  showNotice({
    title: message,
    onPress: () => window.dispatchEvent(new Event(OPEN_CLASSROOM_EVENT)),
  });
