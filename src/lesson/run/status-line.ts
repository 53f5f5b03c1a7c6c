import type { BilingualText, Lang } from '../../kit/text.ts';
import { UI_STRINGS } from '../../kit/ui-strings.ts';
import type { RunStatus } from './run-status.ts';

export type Tone = 'muted' | 'cyan' | 'amber' | 'emerald' | 'rose';

/** What Bexi says under a world. */
export interface StatusLine {
  readonly text: string;
  readonly tone: Tone;
}

/** Puts a status into words; `bump` is what the robot last ran into. */
export type TellStatus = (status: RunStatus, bump: BilingualText | null, lang: Lang) => StatusLine;

/** What is wrong with a program, and on which of its lines. */
export const errorLine = (
  { line, msg }: Extract<RunStatus, { kind: 'error' }>,
  lang: Lang,
): StatusLine => ({
  text: `${UI_STRINGS.errorAtLine[lang]} ${line} — ${msg[lang]}`,
  tone: 'rose',
});
