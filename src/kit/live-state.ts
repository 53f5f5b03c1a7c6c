/**
 * What a screen shows of a game, a run or a draft: each change makes a new record. React reads it
 * with `useSyncExternalStore(game.watch, () => game.state)`.
 */
export abstract class LiveState<State extends object> {
  /** Read by everyone, and replaced by `set` alone. */
  state: State;
  readonly #watchers = new Set<() => void>();

  constructor(state: State) {
    this.state = state;
  }

  readonly watch = (watcher: () => void): (() => void) => {
    this.#watchers.add(watcher);
    return () => this.#watchers.delete(watcher);
  };

  protected set(changes: Partial<State>): void {
    this.state = { ...this.state, ...changes };
    if (this.#watchers.size > 0) this.tell();
  }

  protected tell(): void {
    for (const watcher of this.#watchers) watcher();
  }
}
