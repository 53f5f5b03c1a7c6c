import { useMemo } from 'react';
import { ContactDiscs } from '../ContactDiscs.tsx';
import { Ground } from '../Ground.tsx';
import { ModelInstances } from '../parts/ModelInstances.tsx';
import { WORLDS } from '../worlds.ts';
import { MEADOW_HEIGHT, treePlaces, tuftPlaces } from './meadow.ts';
import { TUFT } from './props.ts';
import { TREES } from './trees.ts';

/** How wide the shade under a tree is, and how far above the meadow, to be seen on it. */
const SHADE = { width: 0.85, lift: 0.01 };

interface MeadowProps {
  radius?: number;
  /** How much of its middle stays free. */
  inner?: number;
  tufts?: number;
  trees?: number;
  /** How far away the nearest trees stand; by default, just outside the free middle. */
  woods?: number;
}

/** A round meadow with grass and trees. */
export function Meadow({
  radius = 24,
  inner = 5.5,
  tufts = 80,
  trees = 14,
  woods: edge = inner + 1.5,
}: MeadowProps) {
  const grass = useMemo(() => tuftPlaces(radius, inner, tufts), [radius, inner, tufts]);
  const woods = useMemo(() => {
    const all = treePlaces(radius, edge, trees);
    return {
      kinds: TREES.map((_, variant) => all.filter((tree) => tree.variant === variant)),
      shades: all.map(({ at: [x, y, z], scale }) => ({
        at: [x, y + SHADE.lift, z] as const,
        scale: SHADE.width * scale,
      })),
    };
  }, [radius, edge, trees]);
  return (
    <>
      <Ground height={MEADOW_HEIGHT} radius={radius} {...WORLDS.forest.ground} />
      <ContactDiscs places={woods.shades} />
      <ModelInstances parts={TUFT} places={grass} />
      {TREES.map((parts, variant) => (
        // biome-ignore lint/suspicious/noArrayIndexKey: the three kinds of trees never change
        <ModelInstances key={variant} parts={parts} places={woods.kinds[variant]!} />
      ))}
    </>
  );
}
