import type { ForestEventKind, ForestState } from '../state.ts';

/** What a step tells the page, for effects and sounds. */

export function emitEvent(state: ForestState, kind: ForestEventKind, x: number, y: number): void {
  state.events.push({ kind, x, y });
}

export function shakeView(state: ForestState, time: number): void {
  state.shake = Math.max(state.shake, time);
}
