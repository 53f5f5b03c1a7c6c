import type { Program } from '../../engine/syntax.ts';
import type { GridWorld } from '../../engine/world.ts';
import type { BilingualText } from '../../kit/text.ts';

/** The state of a screen that runs programs. `Win` is what it tells about a success. */
export type RunStatus<Win extends object = object> =
  | { readonly kind: 'idle' }
  | { readonly kind: 'running' }
  | ({ readonly kind: 'success' } & Win)
  /** The run ended without solving the task, or Stop was pressed. */
  | { readonly kind: 'goalMissed'; readonly reason?: BilingualText }
  /** The program can't be read, or a command failed. */
  | { readonly kind: 'error'; readonly line: number; readonly msg: BilingualText }
  /** The robot met a mine, or something that is after it. */
  | { readonly kind: 'lost' };

/** Whether a run has ended without solving its task, and Bexi says what to look at. */
export const isMiss = ({ kind }: RunStatus): boolean =>
  kind === 'goalMissed' || kind === 'error' || kind === 'lost';

/** What a run has left behind when it ended. */
export interface RunEnd {
  readonly program: Program;
  readonly world: GridWorld;
  /** The status at this moment: an error or a Stop during the run shows in it. */
  readonly status: RunStatus;
  /** `afterCommand` cut the run short. */
  readonly lost: boolean;
}
