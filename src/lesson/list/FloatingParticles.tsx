import { type CSSProperties, useState } from 'react';

const PARTICLE_COUNT = 14;

/** How many of `count` pictures to show: a third on touch screens, none with reduced motion. */
function scaledParticleCount(count: number): number {
  const prefers = (query: string) => globalThis.matchMedia?.(query).matches ?? false;
  if (prefers('(prefers-reduced-motion: reduce)')) return 0;
  return prefers('(pointer: coarse)') ? Math.ceil(count / 3) : count;
}

const between = (least: number, most: number) => least + Math.random() * (most - least);

function scatter(emoji: readonly string[]) {
  return Array.from({ length: scaledParticleCount(PARTICLE_COUNT) }, (_, index) => {
    const style: CSSProperties = {
      left: `${between(0, 100)}%`,
      fontSize: between(13, 29),
      animationDelay: `${between(0, 9)}s`,
      animationDuration: `${between(10, 18)}s`,
    };
    return { index, picture: emoji[index % emoji.length], style };
  });
}

/** Small pictures that rise behind a page. They are chosen once: a new `key` gives new ones. */
export function FloatingParticles({ emoji }: { emoji: readonly string[] }) {
  const [particles] = useState(() => (emoji.length > 0 ? scatter(emoji) : []));
  return (
    <div aria-hidden="true" className="pointer-events-none fixed inset-0 z-1 overflow-hidden">
      {particles.map(({ index, picture, style }) => (
        <span key={index} style={style} className="absolute top-full animate-rise opacity-60">
          {picture}
        </span>
      ))}
    </div>
  );
}
