/**
 * Numbers from 0 to 1 that follow from the seed alone. Every player's device builds the game from
 * them, and some run an older version for days: the numbers for a seed must never change.
 */
export function makeTeamRng(seed: number): () => number {
  let state = seed >>> 0 || 1;
  return () => {
    state = (state ^ (state << 13)) >>> 0;
    state = (state ^ (state >>> 17)) >>> 0;
    state = (state ^ (state << 5)) >>> 0;
    return state / 2 ** 32;
  };
}
