/** How many of `count` pictures to show: a third on touch screens, none with reduced motion. */
export function scaledParticleCount(count: number): number {
  const prefers = (query: string) => globalThis.matchMedia?.(query).matches ?? false;
  if (prefers('(prefers-reduced-motion: reduce)')) return 0;
  return prefers('(pointer: coarse)') ? Math.ceil(count / 3) : count;
}
