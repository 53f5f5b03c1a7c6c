import type { BilingualText } from '../../kit/text.ts';
import { UI_STRINGS } from '../../kit/ui-strings.ts';
import { errorLine, type TellStatus } from '../run/status-line.ts';

const COMPLETE: BilingualText = { fa: '🎉 مرحله تمام شد!', en: '🎉 Level complete!' };
const NOT_YET: BilingualText = {
  fa: 'هنوز نشد — دوباره امتحان کن 💪',
  en: 'Not there yet — try again 💪',
};

/** What the robot ran into shows until the next run. */
export const practiceLine: TellStatus = (status, bump, lang) => {
  if (status.kind === 'error') return errorLine(status, lang);
  const isSolved = status.kind === 'success';
  if (bump) return { text: `💥 ${bump[lang]}`, tone: isSolved ? 'emerald' : 'amber' };
  if (isSolved) return { text: COMPLETE[lang], tone: 'emerald' };
  if (status.kind === 'running') return { text: UI_STRINGS.statusRunning[lang], tone: 'cyan' };
  if (status.kind === 'goalMissed') {
    return { text: (status.reason ?? NOT_YET)[lang], tone: 'amber' };
  }
  return { text: UI_STRINGS.statusReady[lang], tone: 'muted' };
};
