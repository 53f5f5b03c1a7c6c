/**
 * What a screen shows of a game that plays by itself: each change makes a new record. React reads
 * it by `useSyncExternalStore(game.watch, game.getState)`.
 */
export abstract class LiveState<State extends object> {
  protected state: State;
  readonly #watchers = new Set<() => void>();

  constructor(state: State) {
    this.state = state;
  }

  readonly getState = (): State => this.state;

  readonly watch = (watcher: () => void): (() => void) => {
    this.#watchers.add(watcher);
    return () => this.#watchers.delete(watcher);
  };

  protected set(changes: Partial<State>): void {
    this.state = { ...this.state, ...changes };
    for (const watcher of this.#watchers) watcher();
  }
}
