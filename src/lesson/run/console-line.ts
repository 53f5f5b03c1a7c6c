/** What a program printed, ran into or failed with, as the console shows it. */
export interface ConsoleLine {
  readonly id: string;
  readonly text: string;
  readonly kind: 'print' | 'bump' | 'error';
  /** The program line (from 1) it came from; 0 where there is none, as for a step on a mine. */
  readonly line?: number;
}

/** The most lines that the console keeps; the oldest go first. */
export const CONSOLE_LINE_LIMIT = 300;
