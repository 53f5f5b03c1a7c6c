import type { BilingualText, Lang } from '../../kit/text.ts';
import type { RunStatus } from './run-status.ts';

export type Tone = 'muted' | 'cyan' | 'amber' | 'emerald' | 'rose';

/** What Bexi says under a world. */
export interface StatusLine {
  readonly text: string;
  readonly tone: Tone;
}

/** Puts a status into words; `bump` is what the robot last ran into. */
export type TellStatus = (status: RunStatus, bump: BilingualText | null, lang: Lang) => StatusLine;
