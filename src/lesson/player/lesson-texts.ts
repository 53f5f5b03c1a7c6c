import { starText } from '../../engine/stars.ts';
import type { BilingualText, Lang } from '../../kit/text.ts';
import { UI_STRINGS } from '../../kit/ui-strings.ts';
import { formatRunTime } from '../../progress/play-records.ts';
import { errorLine, type TellStatus } from '../run/status-line.ts';
import type { LessonWin } from './lesson-result.ts';

const LOST: BilingualText = {
  fa: '💥 بوم! رفتی روی مین — باختی! مین‌ها رو نگاه کن و از اول امتحان کن 💪',
  en: '💥 Boom! You stepped on a mine — you lose! Look where they are and try again 💪',
};

/** The same in the console. */
export const MINE_LOSS: BilingualText = {
  fa: '💥 بوم! رفتی روی مین — باختی! نگاه کن مین‌ها کجا بودن و از اول امتحان کن 💪',
  en: '💥 Boom! You stepped on a mine — you lose! See where they were and try again 💪',
};

/** How the lesson stands. */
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

/** What the success card says under its stars, from the size of the program to an advice. */
export function winLines({ stars, size, par, best, speed, noHint }: LessonWin, lang: Lang) {
  const fa = lang === 'fa';
  const lines = [sizeLine(size, par, fa)];
  if (speed) {
    const bestTime = formatRunTime(speed.best, lang);
    const record = fa ? ' — رکورد جدید! 🏆' : ' — new record! 🏆';
    const other = fa ? ` · رکوردت: ${bestTime}` : ` · best: ${bestTime}`;
    lines.push(`⏱️ ${formatRunTime(speed.ms, lang)}${speed.isRecord ? record : other}`);
  }
  if (noHint) {
    const fresh = fa ? ' نشان ویژه گرفتی ✨' : ' Special mark earned ✨';
    const solved = fa ? 'بدون راهنما حلش کردی!' : 'Solved with no hints!';
    lines.push(`🙈 ${solved}${noHint.fresh ? fresh : ''}`);
  }
  lines.push(adviceLine(stars, fa));
  if (best > stars) lines.push(`${fa ? 'رکوردت' : 'Your best'}: ${starText(best)}`);
  return lines;
}

function sizeLine(size: number, par: number | undefined, fa: boolean): string {
  const commands = size === 1 ? '1 command' : `${size} commands`;
  if (par === undefined) {
    return fa ? `با ${size} دستور حلش کردی.` : `Solved with ${commands}.`;
  }
  if (size < par) {
    return fa
      ? `با ${size} دستور حلش کردی — حتی کوتاه‌تر از راه‌حل نمونه (${par} دستور)! 🔥`
      : `Solved with ${commands} — even shorter than the model answer (${par})! 🔥`;
  }
  return fa
    ? `با ${size} دستور حلش کردی — راه‌حل نمونه ${par} دستوره.`
    : `Solved with ${commands} — the model answer has ${par}.`;
}

function adviceLine(stars: number, fa: boolean): string {
  if (stars === 3) {
    return fa ? 'عالی! کوتاه‌ترین راه رو پیدا کردی.' : 'Perfect — you found the shortest way.';
  }
  return fa
    ? 'می‌تونی با تکرار یا شرط کوتاه‌ترش کنی؟ «همین‌جا می‌مونم» رو بزن و دوباره امتحان کن.'
    : 'Can you make it shorter with a loop or an if? Stay here and try again.';
}
