/** How many of `count` floating pictures suit this device and the child's eyes. */
export function scaledParticleCount(count: number): number {
  const prefers = (query: string) => globalThis.matchMedia?.(query).matches ?? false;
  if (prefers('(prefers-reduced-motion: reduce)')) return 0;
  return prefers('(pointer: coarse)') ? Math.ceil(count / 3) : count;
}
