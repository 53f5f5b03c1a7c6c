import { useEffect, useState } from 'react';
import type { GridWorld } from '../../engine/world.ts';

const sameValues = (one: object | undefined, other: object): boolean =>
  one !== undefined &&
  Object.entries(other).every(([key, value]) => Reflect.get(one, key) === value);

/**
 * The result of `read` for a world: taken when the world or `live` changes, and on every frame
 * while `live`. Only a changed result renders again. Define `read` outside the component.
 */
export function useWorldReading<Reading extends object>(
  world: GridWorld | null | undefined,
  live: boolean,
  read: (world: GridWorld) => Reading,
): Reading | undefined {
  const [reading, setReading] = useState(() => (world ? read(world) : undefined));

  useEffect(() => {
    if (!world) {
      setReading(undefined);
      return;
    }
    const refresh = () =>
      setReading((last) => {
        const next = read(world);
        return sameValues(last, next) ? last : next;
      });
    refresh();
    if (!live) return;
    let frame = requestAnimationFrame(function again() {
      refresh();
      frame = requestAnimationFrame(again);
    });
    return () => cancelAnimationFrame(frame);
  }, [world, live, read]);

  return reading;
}
