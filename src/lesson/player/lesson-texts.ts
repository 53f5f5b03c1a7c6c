import { starText } from '../../engine/stars.ts';
import type { BilingualText } from '../../kit/text.ts';
import { UI_STRINGS } from '../../kit/ui-strings.ts';
import { formatRunTime } from '../../progress/play-records.ts';
import { errorLine, type TellStatus } from '../run/status-line.ts';
import type { LessonWin } from './lesson-result.ts';

const LOST: BilingualText = {
  fa: '💥 بوم! رفتی روی مین — باختی! مین‌ها رو نگاه کن و از اول امتحان کن 💪',
  en: '💥 Boom! You stepped on a mine — you lose! Look where they are and try again 💪',
};

/** What the console says when a mine was hit. */
export const MINE_LOSS: BilingualText = {
  fa: '💥 بوم! رفتی روی مین — باختی! نگاه کن مین‌ها کجا بودن و از اول امتحان کن 💪',
  en: '💥 Boom! You stepped on a mine — you lose! See where they were and try again 💪',
};

/** The state of the lesson in one line. */
export const lessonLine: TellStatus = (status, bump, lang) => {
  switch (status.kind) {
    case 'idle':
      return { text: UI_STRINGS.statusReady[lang], tone: 'muted' };
    case 'running':
      return bump
        ? { text: `💥 ${bump[lang]}`, tone: 'amber' }
        : { text: UI_STRINGS.statusRunning[lang], tone: 'cyan' };
    case 'success':
      return { text: UI_STRINGS.statusSuccess[lang], tone: 'emerald' };
    case 'goalMissed': {
      const missed = UI_STRINGS.statusGoalNotMet[lang];
      if (status.reason) return { text: `${missed} — ${status.reason[lang]}`, tone: 'amber' };
      return { text: bump ? `💥 ${bump[lang]}` : missed, tone: 'amber' };
    }
    case 'error':
      return errorLine(status, lang);
    case 'lost':
      return { text: LOST[lang], tone: 'rose' };
  }
};

const NO_HINTS = {
  first: {
    fa: '🙈 بدون راهنما حلش کردی! نشان ویژه گرفتی ✨',
    en: '🙈 Solved with no hints! Special mark earned ✨',
  },
  again: { fa: '🙈 بدون راهنما حلش کردی!', en: '🙈 Solved with no hints!' },
};

const ADVICE = {
  shortest: {
    fa: 'عالی! کوتاه‌ترین راه رو پیدا کردی.',
    en: 'Perfect — you found the shortest way.',
  },
  shorter: {
    fa: 'می‌تونی با تکرار یا شرط کوتاه‌ترش کنی؟ «همین‌جا می‌مونم» رو بزن و دوباره امتحان کن.',
    en: 'Can you make it shorter with a loop or an if? Stay here and try again.',
  },
};

const NOT_KEPT: BilingualText = {
  fa: 'این دستگاه دیگه برای ستاره‌هات جا نداره. ولی حلش کردی!',
  en: 'This device has no room left to keep your stars. But you solved it!',
};

/** What the success card says under its stars, line by line. */
export function winLines({
  stars,
  size,
  par,
  best,
  isKept,
  speed,
  noHint,
}: LessonWin): BilingualText[] {
  const lines = [sizeLine(size, par)];
  if (!isKept) lines.push(NOT_KEPT);
  if (speed) lines.push(speedLine(speed));
  if (noHint) lines.push(noHint.fresh ? NO_HINTS.first : NO_HINTS.again);
  lines.push(stars === 3 ? ADVICE.shortest : ADVICE.shorter);
  if (best > stars) {
    lines.push({ fa: `رکوردت: ${starText(best)}`, en: `Your best: ${starText(best)}` });
  }
  return lines;
}

function sizeLine(size: number, par: number | undefined): BilingualText {
  const fa = `با ${size} دستور حلش کردی`;
  const en = `Solved with ${size === 1 ? '1 command' : `${size} commands`}`;
  if (par === undefined) return { fa: `${fa}.`, en: `${en}.` };
  return size < par
    ? {
        fa: `${fa} — حتی کوتاه‌تر از راه‌حل نمونه (${par} دستور)! 🔥`,
        en: `${en} — even shorter than the model answer (${par})! 🔥`,
      }
    : { fa: `${fa} — راه‌حل نمونه ${par} دستوره.`, en: `${en} — the model answer has ${par}.` };
}

function speedLine({ ms, best, isRecord }: NonNullable<LessonWin['speed']>): BilingualText {
  const fa = `⏱️ ${formatRunTime(ms, 'fa')}`;
  const en = `⏱️ ${formatRunTime(ms, 'en')}`;
  return isRecord
    ? { fa: `${fa} — رکورد جدید! 🏆`, en: `${en} — new record! 🏆` }
    : {
        fa: `${fa} · رکوردت: ${formatRunTime(best, 'fa')}`,
        en: `${en} · best: ${formatRunTime(best, 'en')}`,
      };
}
