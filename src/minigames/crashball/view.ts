import { DASH_EVERY_SECONDS, DASH_SECONDS } from './rules.ts';
import type { Side } from './sides.ts';
import type { CrashResult, CrashState, KeeperState } from './state.ts';

/** What the screen shows of a game beside its picture; it changes seldom. */
export interface CrashView {
  readonly secondsLeft: number;
  readonly keepers: readonly Pick<KeeperState, 'side' | 'score' | 'conceded' | 'alive'>[];
  /** Nothing for a keeper without one. */
  readonly turbo: 'ready' | 'on' | undefined;
  readonly over: CrashResult | null;
}

/** The service says when the next turbo may start; the last one ends this much earlier. */
const REST_SECONDS = DASH_EVERY_SECONDS - DASH_SECONDS;

export function viewOf(state: CrashState, own: Side): CrashView {
  const { canKick, alive, dash, kickCool } = state.keepers[own]!;
  const isOn = dash > 0 || kickCool > REST_SECONDS;
  return {
    secondsLeft: Math.max(0, Math.ceil(state.roundSeconds - state.time)),
    keepers: state.keepers.map(({ side, score, conceded, alive }) => ({
      side,
      score,
      conceded,
      alive,
    })),
    turbo: canKick && alive ? (isOn ? 'on' : 'ready') : undefined,
    over: state.over,
  };
}

export const isSameView = (one: CrashView, other: CrashView): boolean =>
  JSON.stringify(one) === JSON.stringify(other);
