/** Chances from 0 to 1 that are the same at every start, for worlds that are laid out by numbers. */
export function chances(seed: number): () => number {
  let state = seed;
  return () => {
    state = (state * 9301 + 49_297) % 233_280;
    return state / 233_280;
  };
}
