import { useMemo, useState } from 'react';
import { heldFlags } from '../gamekit/held-flags.ts';
import { type KeyTable, useHeldKeys } from '../gamekit/use-held-keys.ts';
import { useLiveView } from '../gamekit/use-live-view.ts';
import { useWin } from '../gamekit/use-win.ts';
import { useIsCovered } from '../kit/key-layers.ts';

interface FightState {
  /** The child has read the first card. */
  started: boolean;
  readonly over: 'none' | 'won' | 'lost';
}

interface Fight<State, Flag extends string, Phase extends string, View> {
  readonly start: () => State;
  /** What the screen shows; the child steers in the phase "fight". */
  readonly viewOf: (state: State) => View & { readonly phase: Phase };
  readonly flags: readonly Flag[];
  readonly keys: KeyTable<Flag>;
  readonly onWin: () => void;
  /** A phase before "won" that already reports the victory. */
  readonly toldIn?: Phase;
  /** Whether nothing can take the victory away any more. */
  readonly isWon?: (state: State) => boolean;
  /** The child is typing in a text field. */
  readonly isTyping?: boolean;
}

/**
 * A fight that is steered by hand: its state, the controls held down, and what the screen shows.
 * It pauses while something covers it or the child types.
 */
export function useFight<
  State extends FightState,
  Flag extends string,
  Phase extends string,
  View extends object,
>({
  start,
  viewOf,
  flags,
  keys,
  onWin,
  toldIn,
  isWon = ({ over }) => over === 'won',
  isTyping = false,
}: Fight<State, Flag, Phase, View>) {
  const [state, setState] = useState(start);
  const input = useMemo(() => heldFlags(flags), [flags]);
  const [view, sync] = useLiveView(state, viewOf);
  const isFighting = view.phase === 'fight';
  const isCovered = useIsCovered();
  const waits = isFighting && (isTyping || isCovered);
  useHeldKeys(keys, input, isFighting && !waits);
  useWin(onWin, view.phase === 'won' || view.phase === toldIn, () => isWon(state));
  const begin = () => {
    state.started = true;
    sync();
  };
  return { state, setState, input, view, sync, waits, begin };
}
