/** Random numbers from 0 to 1, always the same for a seed, for worlds that must not change. */
export function chances(seed: number): () => number {
  let state = seed;
  return () => {
    state = (state * 9301 + 49_297) % 233_280;
    return state / 233_280;
  };
}
