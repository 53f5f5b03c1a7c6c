import { useMemo } from 'react';

const STARS = 150;

/** Moon and stars, which stay while the map scrolls over them. */
export function NightSky() {
  const stars = useMemo(
    () =>
      // The golden ratio spreads them without a visible pattern.
      Array.from({ length: STARS }, (_, index) => ({
        x: (index * 61.8034) % 100,
        y: (index * index * 7.31 + index * 3.7) % 100,
        size: 1 + ((index * 7) % 5) * 0.45,
      })),
    [],
  );
  return (
    <div aria-hidden="true" className="night-sky">
      <span className="moon" />
      {stars.map(({ x, y, size }) => (
        <i key={x} style={{ left: `${x}%`, top: `${y}%`, width: size, height: size }} />
      ))}
    </div>
  );
}
